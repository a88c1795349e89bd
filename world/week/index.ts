/*
 * Plays a world of its own for some days through one Guest and answers a text table of how the
 * role stood, followed by what ran short, piled up, opened unused or was missed. playWeek owns the
 * world and moves its clock from hour to hour; at each hour visit signs the guest in, lets him
 * collect, grow, fight and collect again, and signs him out. Each evening adds to the table lines,
 * the holdings and the guest's counts, which the closing lists then compare by day.
 */
import { infoOf } from '~/data/itemKinds';
import { DAY, midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { CommandName } from '~/net/cmdConfig';
import { populate } from '../accounts/others';
import type { Player } from '../player';
import { arenaLadder } from '../shared/arena';
import { placeOn } from '../shared/ladders';
import { chanceOf } from '../shared/moments';
import { tables } from '../tables';
import { BEFORE_FIRST, powerAt } from '../tables/road';
import { currencies } from '../things';
import { World } from '../world';
import { Guest } from './Guest';
import { Missed } from './missed';
import { type Short, useAll } from './outfit';
import { claimAll, draw, playAll, travel } from './rounds';

/** When a diligent player comes: after the night, to the bosses, to the siege, and before he sleeps. */
const HOURS = [8, 12.5, 20.5, 22.5];

/** What is done with each function that opens on the way. */
const uses: Record<number, CommandName> = {
  1: 'killGeneral',
  2: 'levySend',
  3: 'dailyDungeon',
  4: 'arenaDare',
  5: 'equipGem',
  6: 'corpsDonate',
  7: 'lookFor',
  8: 'revoltFight',
  9: 'changeHelpBattleGeneral',
  10: 'btFight',
  11: 'hdFight',
  12: 'worldBossFight',
  13: 'equipRune',
  14: 'robRuneFight',
  15: 'kindomBattleFight',
  16: 'troopEquipLevelUp',
  18: 'generalAwaken',
  19: 'equipBreach',
  21: 'talentLevelUp',
  22: 'wildBossFight',
  24: 'eliteDungeonFight',
  25: 'getFieldGuideReward',
  26: 'deedLevelUp',
  27: 'generalShieldLevelUp',
  28: 'secretAreaFight',
  29: 'petActivate',
  30: 'scoreArenaFight',
  31: 'equipRelic',
  32: 'equipMatrixStone',
  33: 'topBattlefieldFight',
  34: 'equipBattlePartner',
  36: 'mineFight',
  37: 'levelUpStarForceBead',
  38: 'gloryTeamFight',
  39: 'goldenRoadStartWorking',
  40: 'equipAide',
  43: 'equipEnchantment',
  46: 'equipMagic',
  47: 'runeEnchantment',
  51: 'gemSoulLevelUp',
  52: 'equipMagicWeapon',
  55: 'magicTrain',
  61: 'bossCommingFight',
  63: 'huntSlave',
};

/** One visit. Answers what was short at its end. */
function visit(guest: Guest, missed: Missed): Short {
  guest.signIn();
  // Compares with the list of the last leaving before anything is claimed; on the first visit that
  // list is still empty and nothing is found.
  missed.back(guest.me, guest.world);
  claimAll(guest);
  draw(guest);
  useAll(guest);
  travel(guest);
  playAll(guest);
  // A second turn, as the fights may have brought more to collect, draw and use.
  claimAll(guest);
  draw(guest);
  const short = useAll(guest);
  travel(guest);
  claimAll(guest);
  // After the last claim, so that what was just claimed isn't noted in an older state.
  missed.leave(guest.me, guest.world);
  guest.signOut();
  return short;
}

/**
 * Three digits are kept: 1234567 becomes 1.23M.
 */
const compact = (value: number): string =>
  value.toLocaleString('en', { notation: 'compact', maximumSignificantDigits: 3 });

/**
 * Headings and cells both follow the order of these entries, so a new column needs no change
 * elsewhere.
 */
const columns: Record<string, (me: Player, world: World) => string | number> = {
  level: me => me.level,
  power: me => compact(me.capacity),
  'of pace': me => (me.capacity / powerAt(me.level)).toFixed(2),
  stage: me => me.instanceVo!.instanceCityId - BEFORE_FIRST,
  // A place of 0 is shown as a dash.
  arena: (me, world) => placeOn(arenaLadder(world, me.own.zone), me.userId) || '-',
  title: me => me.title,
  diamonds: me => compact(me.diamond),
  coins: me => compact(me.coins),
  'hero exp': me => compact(me.generalExp),
};

/**
 * Takes both sorts of a Short: a name such as 'spare heroes' is no number, and is shown as it
 * stands when no info is found.
 */
const nameOf = (id: number | string): string => infoOf(Number(id))?.name ?? String(id);

/** All that lies there, by id. */
const heldBy = (me: Player): Map<number, number> =>
  new Map([
    ...me.backpackList.map(({ itemId, num }): [number, number] => [itemId, num]),
    ...Object.entries(currencies).map(([id, name]): [number, number] => [Number(id), me[name]]),
  ]);

/** Fewer than this are no heap. */
const HEAP = 100;

/** Plays a role's first days in a world of its own, which a file may keep. Answers how the role stood after each. */
export function playWeek(login: string, days: number, file?: string): string {
  // Hands over a copy, so that the imported tables stay as they are whatever becomes of
  // modelData's.
  modelData.addData(structuredClone(tables));
  // The same week each time
  Math.random = chanceOf(login);
  const world = new World(file, true);
  const today = midnight(Date.now() / 1000);
  // Day 0 is today, and hours may have fractions: 12.5 adds 45000 seconds, which is half past
  // twelve.
  const setClock = (day: number, hour: number) => {
    world.state.ahead = 1000 * (today + day * DAY + hour * 3600) - Date.now();
  };
  // Comes before populate and the guest, so that both start at eight in the morning of day 0 by
  // the world's clock.
  setClock(0, HOURS[0]!);
  populate(world);
  const guest = new Guest(world, login);

  const row = (cells: (string | number)[]) => cells.map(cell => String(cell).padStart(9)).join('');
  const stand = () => Object.values(columns).map(of => of(guest.me, world));
  const lines = [row([login, ...Object.keys(columns)]), row(['', ...stand()])];
  const opened = new Map<number, number>();
  // The first entry is from before any visit, so held[n] goes with the row "day n".
  const held = [heldBy(guest.me)];
  const missed = new Missed();
  let lacks: Short = new Set();
  for (let day = 0; day < days; day++) {
    // Taken before the visits, to tell what this day's levels opened: from level 10 to 14 a
    // finishNum of 11 to 14 counts, one of 10 doesn't.
    const { level } = guest.me;
    for (const hour of HOURS) {
      setClock(day, hour);
      lacks = visit(guest, missed);
    }
    for (const { id, finishNum } of Object.values(modelData.data?.FunctionOpens ?? {}))
      if (finishNum > level && finishNum <= guest.me.level) opened.set(id, day);
    lines.push(row([`day ${day + 1}`, ...stand()]));
    held.push(heldBy(guest.me));
    // done[day] belongs to that day, so a new map is needed before the next one begins; after the
    // last day an empty one remains.
    guest.done.push(new Map());
  }

  // Compares evenings only, with 0 for what wasn't there yet: 0, 60, 120 is a heap, while 60, 130,
  // 120 isn't, as it shrank once.
  const heaps = [...held.at(-1)!].filter(
    ([id, num]) =>
      num >= HEAP && held.every((then, day) => !day || (then.get(id) ?? 0) >= (held[day - 1]!.get(id) ?? 0)),
  );
  // What opens in the evening is looked at the next morning
  const idle = [...opened].filter(
    ([id, day]) => uses[id] && day < days - 1 && ![day, day + 1].some(one => guest.done[one]?.has(uses[id]!)),
  );
  lines.push(`  short at the end: ${[...lacks].map(nameOf).join(' ') || '-'}`);
  lines.push(
    `  only ever grew: ${heaps.map(([id, num]) => `${nameOf(id)} ${compact(num)}`).join(', ') || '-'}`,
  );
  lines.push(
    `  opened with nothing to do: ${idle.map(([id]) => modelData.getFunctionOpen(id)?.describe).join(' ') || '-'}`,
  );
  // Whoever goes on from there finds a new day
  setClock(days, HOURS[0]!);
  // The clock already stands on the next morning, so tasks whose event ended after the last visit
  // are found too.
  missed.back(guest.me, world);
  for (const [says, isLate] of [
    ['asked for and not reached', false],
    ['the same of events that had begun before', true],
  ] as const)
    lines.push(`  ${says}: ${missed.lines(isLate).join(', ') || '-'}`);
  world.flush();
  return lines.join('\n');
}
