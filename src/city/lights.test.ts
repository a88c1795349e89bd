import { expect, it, vi } from 'vitest';
import { contests, isOpen } from '~/contests/contests';
import { listContests } from '~/contests/Empowerment';
import EmpowermentItem from '~/contests/EmpowermentItem';
import ModePanel from '~/contests/ModePanel';
import rankMainData from '~/contests/rankMainData';
import type TurnsLine from '~/contests/TurnsLine';
import modelData from '~/data/modelData';
import { director, findPrefab, type Label, type Node } from '~/engine';
import { enter, lights } from '~/testing';
import gameContext from '~/ui/gameContext';
import timeUtil from '~/ui/timeUtil';
import { control } from '../../world/control';
import { setEvent } from '../../world/events/schedule';
import type { Player } from '../../world/player';
import { morning } from '../../world/testing';
import {
  contestTurns,
  gloryTurns,
  revoltTurns,
  runeTurns,
  treasureTurns,
  wildBossTurns,
} from '../../world/turns';
import type MainCityNew from './MainCityNew';

/** A sample player in the city, without the offers of the start. */
async function play(login: string, prepare: (me: Player, now: number) => void, world = morning()) {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { me } = await enter(login, undefined, world);
  world.edit(me().userId, player => prepare(player, world.seconds()));
  const game = await enter(login, undefined, world);
  director.setScene(findPrefab('scene/mainCityNew')!.instantiate());
  director.run(2);
  const city = gameContext.mainCity as unknown as MainCityNew;
  city.panels.leaveAll();
  director.run(0.1);
  return {
    ...game,
    city,
    /** The game stays open meanwhile. */
    pass(hours: number): void {
      world.state.ahead += hours * 3_600_000;
      timeUtil.initServerTime(world.seconds());
      director.run(1.1);
    },
  };
}

type Game = Awaited<ReturnType<typeof play>>;
const lit = (dot: Node) => () => dot.active;
const text = (label: Label) => () => label.string;

it('turns that were played out come back: the hub, the city and the panel agree', async () => {
  const { city, open, pass } = await play('max', (me, now) => {
    const spent = [revoltTurns, treasureTurns, runeTurns, wildBossTurns, contestTurns, gloryTurns];
    for (const turns of spent) me.own.turns[turns().mode] = { count: 0, since: now };
  });
  pass(3);
  for (const id of [5, 6, 9, 12, 15, 19]) {
    const hub = open('showEmpowerment', 1, id);
    const place = listContests(hub.type).findIndex(entry => entry.id === id);
    let tile: EmpowermentItem | undefined;
    hub.list.getCells(cells => {
      tile = cells[place]!.getComponent(EmpowermentItem)!;
    });
    const { turns } = city.moduleList.at(-1)!.getComponent(ModePanel) as ModePanel & { turns: TurnsLine };
    const [, left] = /(\d+)\/\d+/.exec(turns.count.string)!;
    expect([id, tile!.state.string, rankMainData.empowermentList[id - 1]]).toEqual([
      id,
      `剩余次数：${left}`,
      true,
    ]);
    expect(Number(left)).toBeGreaterThan(0);
    city.panels.leaveAll();
  }
});

/** The red dots of the city, and what is left of each mode. */
function told(): string[] {
  const counts = Object.values(contests).map(contest => contest && isOpen(contest) && contest.count?.());
  return [...lights(), ...rankMainData.empowermentList.map(String), ...counts.map(String)];
}

it.each([15, 35, 68, 98, 100])('level %i opens what a fresh sign-in knows', async level => {
  const { city, world } = await play('new', me => {
    Object.assign(me, { userName: '阿云', new: false, firstBattle: 0, title: 40, level: level - 1 });
  });
  control('level', { world, query: new URLSearchParams({ login: 'new', level: `${level}` }), body: {} });
  director.run(1);
  city.panels.leaveAll();
  director.run(0.1);
  const reached = told();
  await play('new', () => {}, world);
  expect(reached).toEqual(told());
});

it.each([
  ['superLotto_btn', 64, '20196'],
  ['childActive_btn', 84, '20305'],
])('%s is lit as soon as there is a ticket', async (button, event, id) => {
  const world = morning();
  setEvent(world, event, { days: 3 });
  const withoutTickets = (me: Player) => {
    me.backpackList = me.backpackList.filter(({ itemId }) => itemId !== Number(id));
  };
  const { city } = await play('mid', withoutTickets, world);
  const isLit = lit(city.controlAllActive!.dot(button)!);
  const before = isLit();
  control('money', { world, query: new URLSearchParams({ login: 'mid', id, num: '1' }), body: {} });
  expect([before, isLit()]).toEqual([false, true]);
});

it.each<[what: string, open: (game: Game) => () => unknown, yesterday: unknown, today: unknown]>([
  ['the salary', ({ open }) => lit(open('showNewOfficer').salaryDot), false, true],
  ['quick sweeps', ({ open }) => text(open('showHangUpUI').times), '11/13', '13/13'],
  [
    'sweeps of a dungeon',
    ({ open }) => text(open('showSweepingUI', modelData.getDailyDungeonsByID(1)[0]!).turns),
    '今日可购买次数(12/13)',
    '今日剩余免费次数(2/2)',
  ],
  ['honour for the first of a ranking', ({ open }) => lit(open('showRankMain').wishDot), false, true],
  ['voyages', () => () => contests[20]!.count!(), 0, 3],
])('midnight comes while a panel is open: %s', async (_, open, yesterday, today) => {
  const game = await play('max', me => {
    Object.assign(me.playerLog!, {
      getSalaryLog: 1,
      moppingTimes: 2,
      rankWorshipLogList: [1, 2, 3, 4, 5, 6],
      dailyDungeonList: [{ id: 1, residueTimes: 0, buyCount: 1, logList: [1], firstRewardLogList: [1] }],
    });
    me.own.runs.voyage = 3;
  });
  const shown = open(game);
  expect(shown()).toBe(yesterday);
  game.nextDay();
  expect(shown()).toBe(today);
});
