import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import { foes } from '../battle';
import { periodOf } from '../events/schedule';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { claimBox, jumpFrom, passStage, payHours, payRest } from '../progress';
import { refuse } from '../refusal';
import { isWinged } from '../shared/wings';
import { RACE_TOKEN } from '../tables/GodsActivitys';
import { DIAMONDS } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give, giveOne, payOne } from '../things';
import { battle } from '../verbs';
import { tellLimited } from './limited';

const TAKEN = -1;
const TOO_FEW = -2;
const NO_BOX = -10_000;

/** Prices of quick sweeps in `Configs`, and the hours that one brings. */
const SWEEPS = 10_054;
const SWEPT = 6;
/** The event during which they bring its token, too: one an hour. */
const RACE = 66;

/** The story's shadows, who can't win yet. */
const SHADOWS = [1013, 1011, 1012];
const GENTLE = 0.3;

/** The album and the log behind each type of its boxes. */
const albums = {
  1: [2, 'generalLogList'],
  2: [1, 'equipLogList'],
  3: [3, 'relicLogList'],
  4: [4, 'magicWeaponLogList'],
} as const;

/** How many things of an album were collected. */
function collected({ playerLog }: Player, type: number, day: number): number {
  const [album, log] = albums[type as keyof typeof albums];
  return modelData.listedIn(album, playerLog![log], day).length;
}

/** The main road beside its battles. */
export const campaign: Handlers = {
  /** The heroes earn on while their player looks on. */
  heart_beat(me, _, world) {
    payRest(me, world.seconds(), isWinged(me, world));
    tellLimited(me, world);
    return undefined;
  },

  /** The battle of the opening story; it comes but once. */
  firstBattleFightData(me) {
    if (!me.firstBattle) refuse();
    return { fightData: battle(me, foes(SHADOWS, 1, GENTLE), FightType.FIRST_BATTLE) };
  },

  /** Takes some hours of the road's income at once. VIP levels allow more of it a day; each costs more. */
  mopping(me, _, world) {
    const log = me.playerLog!;
    if (log.moppingTimes >= (modelData.getVipItemByVipLv(me.vipLv)?.buyMoppingTimes ?? 0)) refuse();
    const prices = String(modelData.getConfigById(SWEEPS)?.value).split('|');
    payOne(me, DIAMONDS, Number(prices[log.moppingTimes] ?? prices.at(-1)));
    log.moppingTimes++;
    count(me, Counts.IDLE);
    const found = payHours(me, SWEPT, world.seconds(), isWinged(me, world));
    return { itemVoList: periodOf(world, RACE, me) ? [...found, giveOne(me, RACE_TOKEN, SWEPT)] : found };
  },

  getInstanceReward: me => ({ itemVoList: claimBox(me) ?? refuse() }),

  getInstanceProp: me => ({ prop: me.instanceVo?.prop }),

  /** All stages up to the jump's end are passed, with their rewards. */
  jumpInstance(me, _, world) {
    const to = jumpFrom(me, world.seconds()) || refuse();
    while (me.instanceVo!.instanceCityId < to) passStage(me);
    return undefined;
  },

  /** Boxes of the album are opened in their order. */
  getFieldGuideReward(me, { id }, world) {
    const rows = Object.values(modelData.data?.FieldGuides ?? {});
    const box = rows.find(row => row.id === id) ?? refuse(NO_BOX);
    const taken = me.playerLog!.fieldGuideLogList;
    if (taken.includes(id)) refuse(TAKEN);
    const isNext = rows.every(row => row.type !== box.type || row.id >= id || taken.includes(row.id));
    if (!isNext || collected(me, box.type, world.day(me)) < box.needNum) refuse(TOO_FEW);
    taken.push(id);
    return { itemVoList: give(me, box.reward) };
  },
};
