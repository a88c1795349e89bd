/*
 * Builds the tasks of the pass from two short lists, one for the day and one for the season; a
 * shared helper turns both into full rows.
 */
import { Label } from '~/data/events/pass';
import type { ActivityPermitTaskRow } from '~/data/rows';
import { table } from './kit';
import { Counts } from './Tasks';

type Short = readonly [desc: string, counts: number, target: number, exp: number];

/** What a day asks for, and the season. */
const daily: readonly Short[] = [
  ['挂机扫荡%s次', Counts.IDLE, 1, 20],
  ['许愿%s次', Counts.LEVY, 3, 20],
  ['召唤英雄%s次', Counts.RECRUIT, 2, 40],
  ['竞技场挑战%s次', Counts.ARENA, 3, 40],
  ['强化装备%s次', Counts.STRENGTHEN, 5, 30],
  ['通关%s个材料副本', Counts.MATERIALS, 2, 40],
];
/**
 * Counters of the daily list come back here with higher targets: RECRUIT asks for 50 instead of 2.
 */
const season: readonly Short[] = [
  ['累计召唤英雄%s次', Counts.RECRUIT, 50, 300],
  ['累计寻得%s件装备', Counts.SEEK_EQUIPMENT, 50, 300],
  ['累计许愿%s次', Counts.LEVY, 60, 300],
  ['累计竞技场挑战%s次', Counts.ARENA, 50, 300],
  ['累计强化装备%s次', Counts.STRENGTHEN, 100, 200],
  ['累计挑战主线%s次', Counts.ANY_STAGE, 20, 300],
];

/**
 * The id is 100 times the label plus the place from 1, so an insertion renumbers what follows.
 * Only the first %s is filled.
 */
const rows = (tasks: readonly Short[], label: number) =>
  tasks.map(([desc, type, param, exp], i) => ({
    id: 100 * label + i + 1,
    label,
    desc: desc.replace('%s', String(param)),
    type,
    logicType: 0,
    param,
    exp,
  }));

/** Tasks that raise the pass. */
export default table<ActivityPermitTaskRow>([...rows(daily, Label.DAY), ...rows(season, Label.SEASON)]);
