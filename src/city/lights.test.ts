/*
 * Checks that the red dots, the tabs and the turn counts agree with the state of the player and
 * the clock. Most tests prepare a sample player in a world set to a chosen time, then change the
 * player or let hours pass while the game stays open. What shines afterwards is compared with
 * fixed values or with what a fresh sign-in to the same world shows. The helpers at the top do the
 * preparing, move both clocks together and gather everything that is lit into one list of strings.
 */
import { expect, it, vi } from 'vitest';
import { contests, enterContest, isOpen } from '~/contests/contests';
import { listContests } from '~/contests/Empowerment';
import EmpowermentItem from '~/contests/EmpowermentItem';
import GloryTeamUI from '~/contests/glory/GloryTeamUI';
import IntegralArenaUI from '~/contests/integral/IntegralArenaUI';
import ModePanel from '~/contests/ModePanel';
import rankMainData from '~/contests/rankMainData';
import type TurnsLine from '~/contests/TurnsLine';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import altarData from '~/data/stores/altarData';
import welfareData from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';
import { type Component, type ComponentClass, director, findPrefab, type Label, type Node } from '~/engine';
import NewGeneralUI from '~/heroes/NewGeneralUI';
import { enter, enterCity, lights } from '~/testing';
import { wildBoss } from '../../world/commands/wildBosses';
import { control } from '../../world/control';
import { setEvent } from '../../world/events/schedule';
import type { Player } from '../../world/player';
import type { Field } from '../../world/shared/openBosses';
import { phaseOf, sharedIn } from '../../world/shared/phases';
import { Counts } from '../../world/tables/Tasks';
import { count } from '../../world/tasks';
import { morning } from '../../world/testing';
import { giveOne, payOne } from '../../world/things';
import {
  contestTurns,
  gloryTurns,
  revoltTurns,
  runeTurns,
  treasureTurns,
  wildBossTurns,
} from '../../world/turns';

/** A sample player in the city, without the offers of the start. */
async function play(login: string, prepare: (me: Player, now: number) => void, world = morning()) {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The first sign-in provides a player to edit. The second loads the client from the edited
  // state, so that nothing from before the preparation remains.
  const { me } = await enter(login, undefined, world);
  world.edit(me().userId, player => prepare(player, world.seconds()));
  const game = await enter(login, undefined, world);
  const city = enterCity(2);
  city.panels.leaveAll();
  director.run(0.1);
  return {
    ...game,
    city,
    /** The game stays open meanwhile. */
    pass(hours: number): void {
      // The world's clock moves first and the client's is then set to it. Running a little over
      // one second lets timers that tick once a second notice the jump.
      world.state.ahead += hours * 3_600_000;
      timeUtil.initServerTime(world.seconds());
      director.run(1.1);
    },
  };
}

const TREE = 59;
const SPARE_HERO = 21;
/** What sacrifices take. */
const SPICE = 20_164;

type Game = Awaited<ReturnType<typeof play>>;
/**
 * Returns a reader and not a value, so that the same dot can be looked at before and after a
 * change.
 */
const lit = (dot: Node) => () => dot.active;
const text = (label: Label) => () => label.string;

/** A world at that time of a day of the week: 1 is Monday. */
function on(weekday: number, hour: number, minute: number) {
  const world = morning();
  const date = new Date(world.now());
  // Goes forward to the wanted day, or stays if it is today. From a Friday to a Monday this gives
  // (1 + 7 - 5) % 7 = 3 days; Sunday is 0.
  date.setDate(date.getDate() + ((weekday + 7 - date.getDay()) % 7));
  // setHours returns the new time in milliseconds, and the distance to now is added. It is
  // negative when the wanted hour of today has already passed.
  world.state.ahead += date.setHours(hour, minute, 0, 0) - world.now();
  return world;
}

it('turns that were played out come back: the hub, the city and the panel agree', async () => {
  const { city, open, pass } = await play(
    'max',
    (me, now) => {
      const spent = [revoltTurns, treasureTurns, runeTurns, wildBossTurns, contestTurns, gloryTurns];
      // Leaves no turns in any of these modes and starts their recovery at this moment, so
      // whatever is counted later has come back during the hours that pass.
      for (const turns of spent) me.own.turns[turns().mode] = { count: 0, since: now };
    },
    // All of them have their season then
    on(3, 10, 0),
  );
  pass(3);
  for (const id of [5, 6, 9, 12, 15, 19]) {
    const hub = open('showEmpowerment', 1, id);
    // The tile's place in the hub depends on the list of its type, so it is looked up by id.
    const place = listContests(hub.type).findIndex(entry => entry.id === id);
    let tile: EmpowermentItem | undefined;
    hub.list.getCells(cells => {
      tile = cells[place]!.getComponent(EmpowermentItem)!;
    });
    // The last module in the list is the panel of the mode itself, which was opened along with the
    // hub.
    const { turns } = city.moduleList.at(-1)!.getComponent(ModePanel) as ModePanel & { turns: TurnsLine };
    // Takes the number before the slash: from 3/10 it takes 3. The same number has to stand on the
    // tile of the hub.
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

/** What calls the player: the red dots of the city, the tabs behind them, and what is left of each mode. */
function told(): string[] {
  // A closed mode becomes the text false and one without a count undefined, so the comparison also
  // notices a mode that opens or closes.
  const counts = Object.entries(contests).map(
    ([id, contest]) => `${id}: ${contest && isOpen(contest) && contest.count?.()}`,
  );
  const lit = {
    mode: rankMainData.empowermentList.map((isLit, slot) => [slot + 1, isLit]),
    welfare: Object.entries(welfareData.statusList),
    event: activeData.statusList.map(({ type, state }) => [type, state]),
  };
  // Keeps only what is lit, named by its hub: a lit slot 11 of the modes becomes "mode 12".
  const tabs = Object.entries(lit).flatMap(([hub, list]) =>
    list.flatMap(([tab, isLit]) => (isLit ? `${hub} ${tab}` : [])),
  );
  return [...lights(), ...tabs, ...counts];
}

it.each([15, 35, 68, 98, 100])('level %i opens what a fresh sign-in knows', async level => {
  const { city, world } = await play('new', me => {
    Object.assign(me, { userName: '阿云', new: false, firstBattle: 0, title: 40, level: level - 1 });
  });
  // The player was prepared one level lower, so this raises the level while the game is running.
  // The result is then held against a sign-in that starts at the new level.
  control('level', { world, query: new URLSearchParams({ login: 'new', level: `${level}` }), body: {} });
  director.run(1);
  city.panels.leaveAll();
  director.run(0.1);
  const reached = told();
  await play('new', () => {}, world);
  expect(reached).toEqual(told());
});

it('an hour later what shines is what a fresh sign-in would light', async () => {
  const world = on(1, 9, 30);
  setEvent(world, TREE, { days: 3 });
  const { me, pass } = await play(
    'late',
    (me, now) => {
      giveOne(me, SPARE_HERO, 5);
      Object.assign(me.playerLog!, { getSalaryLog: 1 });
      Object.assign(me, {
        title: modelData.getTitlesLong(),
        prestige: modelData.getLvUpXmlInfo(me.level)!.prestigeMax - 1,
        diamond: 0,
      });
      // The first month card ends after half an hour, so it runs out within the hour that the test
      // lets pass.
      Object.assign(me.own.recharge, {
        monthcard1EndTime: now + 1800,
        monthcard1DailyFlag: 0,
        monthcard2EndTime: 0,
      });
      Object.assign(me.own.welfare, { lastNormalTunFreeTime: now - 1800, lastSuperTunFreeTime: now });
    },
    world,
  );
  const before = told();
  world.edit(me().userId, player => {
    Object.assign(player, { coins: 0, diamond: 5000 });
    giveOne(player, SPICE, 1000);
    count(player, Counts.ARENA, 5);
  });
  pass(1);
  const after = told();
  // Guards the comparison below: if nothing had changed, an outdated display would match as well.
  expect(after).not.toEqual(before);
  await play('late', () => {}, world);
  expect(after).toEqual(told());
});

it.each([
  ['跨服排位赛', 1, 15, IntegralArenaUI],
  ['荣耀战队', 2, 19, GloryTeamUI],
] as const)(
  '%s opens by itself when its season begins, and calls nobody before',
  async (_, day, id, type) => {
    const { city, panel, pass } = await play('max', () => {}, on(day, 9, 30));
    const mode = contests[id]!;
    const tap = () => {
      // Stands in for the hub that would otherwise make this call, with just the two members given
      // here.
      enterContest(mode, { isValid: true, initList: () => {} });
      return !!panel(type as ComponentClass<Component>);
    };
    const shown = () => [mode.count!(), rankMainData.empowermentList[id - 1], tap()];
    expect(shown()).toEqual([undefined, false, false]);
    // Moves from 9:30 to 10:30, past the beginning of the season. Count, dot and entry must all
    // change without a new sign-in.
    pass(1);
    expect(shown()).toEqual([10, true, true]);
    city.panels.leaveAll();
  },
);

it('野外BOSS calls nobody while all bosses are gone, and again with the next ones; at night nor do those of all servers', async () => {
  const { city, open, pass } = await play('max', () => {}, on(3, 22, 5));
  open('showWildBossUI');
  city.panels.leaveAll();
  const shown = () => [11, 15].map(slot => rankMainData.empowermentList[slot]);
  const seen = [shown()];
  // From 22:05 these steps lead to 22:11, 22:32, 22:50, 2:05 and 8:05. The two slots belong to the
  // modes with ids 12 and 16, as the list starts at 0.
  for (const hours of [0.1, 0.35, 0.3, 3.25, 6]) {
    pass(hours);
    seen.push(shown());
  }
  expect(seen).toEqual([
    [true, true],
    [false, true],
    // The next ones have come at half past ten
    [true, true],
    [false, true],
    // Five minutes after two, and after eight
    [false, false],
    [true, true],
  ]);
});

it('a wild boss that the player is too weak for calls nobody', async () => {
  const { city, open, world } = await play('mid', () => {}, on(3, 10, 5));
  // Called only if the shared field does not exist yet. Failing here makes sure that the bosses
  // edited below are those the player sees.
  const blank = () => expect.fail('the bosses have come');
  const { bosses } = sharedIn(world, phaseOf(world, wildBoss), blank) as Field;
  const seen = [1, 2].map(() => {
    open('showWildBossUI');
    city.panels.leaveAll();
    const isLit = rankMainData.empowermentList[11];
    // The dot is read before the three bosses fall, so the first value is taken with them alive
    // and the second with only the others left.
    for (const id of [1, 2, 3]) bosses[id]!.fell = world.seconds();
    return isLit;
  });
  expect(seen).toEqual([true, false]);
});

it('the free sweep of the day lights its own button', async () => {
  const { city, open } = await play('max', () => {});
  const lit = () => lights().filter(path => /hangUp/.test(path));
  expect(lit()).toEqual([expect.stringContaining('hangUpBtn')]);
  // Uses up the free sweep, after which the button has to go dark.
  open('showHangUpUI').sweep();
  city.panels.leaveAll();
  expect(lit()).toEqual([]);
});

it('the last season of 巅峰 calls nobody while it is settled', async () => {
  // Day 0 is Sunday, half an hour before midnight.
  await play('max', () => {}, on(0, 23, 30));
  expect([contests[17]!.count!(), rankMainData.empowermentList[16]]).toEqual([undefined, false]);
});

it('heroes who can grow still call when their panel was built ahead', async () => {
  const { city } = await play('late', () => {});
  city.refreshGeneralRed();
  const isLit = lit(city.red_general!);
  const before = isLit();
  const panel = findPrefab('module/general/newGeneralUI')!.instantiate().getComponent(NewGeneralUI)!;
  // Runs the early drawing to its end without putting the panel on the screen. This must not put
  // out the dot of the city.
  for (const _ of panel.drawEarly());
  expect([before, isLit()]).toEqual([true, true]);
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
  // The ticket arrives while the game runs, and the dot is read right after it without another
  // frame.
  control('money', { world, query: new URLSearchParams({ login: 'mid', id, num: '1' }), body: {} });
  expect([before, isLit()]).toEqual([false, true]);
});

it('阵容推荐 is lit as long as one of its heroes is there', async () => {
  const { city, me, world } = await play('mid', player => {
    // Each lineup is marked as rewarded for every hero but the spare one, who is also taken from
    // the player. Only that hero can then light the button.
    player.own.lineups = Object.values(modelData.data!.TeamRecommends!).map(({ id, generalId }) => ({
      teamId: id,
      singleLog: generalId.filter(hero => hero !== SPARE_HERO),
      rewardLog: 1,
    }));
    player.generalList = player.generalList.filter(hero => hero.generalXmlId !== SPARE_HERO);
  });
  const isLit = lit(city.controlAllActive!.dot('accessWay_btn')!);
  const before = isLit();
  world.edit(me().userId, player => void giveOne(player, SPARE_HERO, 1));
  const between = isLit();
  // Taking the hero away again has to put the light out, so the dot may not simply stay on once
  // lit.
  world.edit(me().userId, player => payOne(player, SPARE_HERO, 1));
  expect([before, between, isLit()]).toEqual([false, true, false]);
});

it('a box of the altar calls also when its answer comes after the player has left', async () => {
  const world = morning();
  // On the first of a month nothing of yesterday's is left
  const date = new Date(world.now());
  // Moves to the first of the next month; a December rolls over into January of the next year.
  world.state.ahead += date.setMonth(date.getMonth() + 1, 1) - world.now();
  const { city, late, open } = await play(
    'late',
    player => {
      player.own.altar.month = 0;
      count(player, Counts.MATERIALS, 2);
    },
    world,
  );
  const isLit = lit(city.red_kingdomAltar!);
  const before = isLit();
  const tasks = open('showAltarTaskUI');
  // Answers now take a second. The panels are closed right after the claim, and the 1.5 seconds
  // that follow let the answer arrive when its panel is gone.
  late(1);
  tasks.claim(altarData.tasksOf(true).find(({ status }) => status === 1)!.taskId);
  city.panels.leaveAll();
  director.run(1.5);
  expect([before, isLit()]).toEqual([false, true]);
});

// Each case opens its panel and returns a reader for it. The expected values follow from what was
// used up: 2 of 13 quick sweeps leave 11, and 3 voyages leave 0.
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
  // The panel is not opened again, so the new value shows that it was refreshed in place or that
  // the count follows the day.
  game.nextDay();
  expect(shown()).toBe(today);
});
