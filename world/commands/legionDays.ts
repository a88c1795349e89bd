/*
 * Answers the requests of a legion's members: bosses fought alone, a common boss that all wear
 * down, a stage for lent heroes, and a number guessed for bags. Each handler finds the legion
 * through mine and its shared record through daysOf, while a player's own part lies in his run
 * counts and me.own.legionDays. Checks come first and end in refuse, on which the code after them
 * relies not to return. Only then are runs counted, records changed and rewards given.
 */
import FightType from '~/data/enums/FightType';
import { midnight } from '~/data/kit/days';
import { BAGS } from '~/data/legions';
import modelData from '~/data/modelData';
import { Call } from '~/data/talk';
import { damageIn, foes, titan } from '../battle';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import { RESULT } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import {
  bagFor,
  bossOf,
  chestsOf,
  daysOf,
  dungeonRows,
  guess,
  isCleared,
  lend,
  lentBy,
  levelOf,
  openChests,
  PLACES,
  sharesBags,
  strikeBoss,
  weekNotes,
} from '../shared/legionDays';
import { type Legion, legionOf } from '../shared/legions';
import { channels, circles, say } from '../shared/messages';
import { countRun, runsToday } from '../shared/runs';
import { CONTRIBUTION } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give, giveOne } from '../things';
import { battle } from '../verbs';
import type { World } from '../world';

const NO_LEGION = -1;
/** Strength of a boss beside a team of the level for which it is made, and once somebody has beaten it today. */
const EASE = 0.7;
const EASED = 0.45;
const BOSS_LEVEL = 2;
/** Who stands beside the boss. */
const folk = [1004, 1005, 1006, 1004];

const FIGHTS = 10;
/**
 * Refusal codes have a meaning only within one request, so numbers repeat: -3 is ALIVE for chests,
 * OCCUPIED for the hero stage and NO_BAGS for a guess.
 */
const NO_FIGHTS = -2;
const ALIVE = -3;

const STANDS = -2;
const OCCUPIED = -3;
const FULL = 2;
const CALL_PAUSE = 30;

const GUESSED = -2;
const NO_BAGS = -3;
const OUTSIDE = -4;
const CLOSED = -3;

const mine = (me: Player, world: World): Legion => legionOf(world, me) ?? refuse(NO_LEGION);

/** What the members of a legion do together, day by day. */
export const legionDays: Handlers = {
  // The bosses that each fights alone

  getCorpsBossInfo(me, _, world) {
    const { firsts } = daysOf(world, mine(me, world));
    return {
      myProgress: runsToday(me, 'legion boss'),
      corpsProgress: firsts.length,
      firstPlayerVoList: firsts.map(id => cardOf('CorpsBossFirstVo', world.state.players[id], world)),
    };
  },
  corpsBossFight(me, _, world) {
    const home = mine(me, world);
    const { firsts } = daysOf(world, home);
    // Only a fight that passes the winResult check below counts as a run, so after two of them
    // next is 3. Past the last row the lookup finds nothing and the request is refused.
    const next = runsToday(me, 'legion boss') + 1;
    const row = modelData.data?.CorpsBosss?.[next];
    if (!row || home.level < BOSS_LEVEL) return refuse(-2);
    const team = foes(
      [bossOf(row.bossTeamId), ...folk],
      row.level,
      next > firsts.length ? EASE : EASED,
      true,
    );
    const record = battle(me, team, FightType.FIGHT_TYPE_CORPS_BOSS);
    // Any winResult but zero ends here: no run is counted and no reward given, so the same boss
    // can be tried again.
    if (record.fightResult.winResult) return record;
    countRun(me, 'legion boss');
    // The length of firsts also sets the strength above. With two entries, boss 3 is met at 0.7
    // and boss 2 at 0.45, and beating boss 2 again adds no entry.
    if (next > firsts.length) firsts.push(me.userId);
    world.save();
    return { ...record, rewardItemList: give(me, row.fixReward) };
  },

  // The one that all fight

  getCorpsDungeonInfo(me, _, world) {
    const home = mine(me, world);
    const days = daysOf(world, home);
    const { stage, boss, best } = days;
    return {
      id: stage,
      hpPercent: boss.most ? boss.life / boss.most : 0,
      count: Math.max(0, FIGHTS - runsToday(me, 'legion dungeon')),
      rewardLog: chestsOf(me, days),
      dungeonVoList: best.flatMap((id, i) => {
        // An id without a known player is dropped, but the number comes from the place in best, so
        // the third entry stays 3 even if the second is missing.
        const maxDamageUserName = world.state.players[id]?.userName;
        return maxDamageUserName ? { id: i + 1, maxDamageUserName } : [];
      }),
    };
  },
  corpsDungeonFight(me, _, world) {
    const home = mine(me, world);
    const { stage, boss } = daysOf(world, home);
    if (runsToday(me, 'legion dungeon') >= FIGHTS) refuse(NO_FIGHTS);
    // Must come before the row lookup, which asserts that a row exists. Stages count from 1, rows
    // from 0.
    if (isCleared(home)) refuse(UNKNOWN);
    const { bossTeamId } = dungeonRows()[stage - 1]!;
    const record = battle(
      me,
      titan(bossOf(bossTeamId), levelOf(world, home), boss),
      FightType.FIGHT_TYPE_CORPS_DUNGEON,
    );
    countRun(me, 'legion dungeon');
    count(me, Counts.LEGION_DUNGEON);
    // Even a fight without damage takes at least 1 from the boss.
    const done = strikeBoss(world, home, me.userId, Math.max(1, damageIn(record)));
    world.save();
    // Uses the stage read before the strike, so the fight is paid for the stage it was fought on:
    // stage 3 brings 20 + 30 = 50.
    const rewardItemList = [giveOne(me, CONTRIBUTION, 20 + 10 * stage)];
    return { fightData: { ...record, rewardItemList }, ...done };
  },
  getCorpsDungeonReward(me, { id }, world) {
    const days = daysOf(world, mine(me, world));
    const row = dungeonRows()[id - 1] ?? refuse(UNKNOWN);
    // Only stages already passed have a chest to open: at stage 4 these are 1 to 3.
    if (id >= days.stage) refuse(ALIVE);
    if (chestsOf(me, days).includes(id)) refuse(UNKNOWN);
    openChests(me, days, id);
    return { itemVoList: give(me, row.fixReward) };
  },

  // The stage of five heroes

  getCorpsHeroStageInfo: (me, _, world) => ({
    voList: daysOf(world, mine(me, world)).lent.map(({ userId: _, ...hero }) => hero),
  }),
  corpsHeroStage(me, { location }, world) {
    const home = mine(me, world);
    const { lent } = daysOf(world, home);
    // Written as a negated range so that a missing or non-numeric location is refused too.
    if (!(location >= 0 && location < PLACES)) refuse(UNKNOWN);
    if (lent.some(one => one.userId === me.userId)) refuse(STANDS);
    if (lent.some(one => one.location === location)) refuse(OCCUPIED);
    const hero = lentBy(me, location) ?? refuse(UNKNOWN);
    const isFull = lend(world, home, hero, world.seconds());
    world.save();
    return isFull ? { [RESULT]: FULL } : undefined;
  },
  corpsHeroStageRequestSupport(me, _, world) {
    const home = mine(me, world);
    const now = world.seconds();
    const days = daysOf(world, home);
    if (!days.lent.some(({ userId }) => userId === me.userId)) refuse(-2);
    // The pause is the player's own: after a call at second 1000, 1029 is refused and 1030 passes.
    if (now < me.own.legionDays.called + CALL_PAUSE) refuse(UNKNOWN);
    me.own.legionDays.called = now;
    days.called = now;
    const msg = '公会驻地缺一位援军！';
    say(world, circles.legion(home.id), {
      channel: channels.tasks,
      type: Call.Legion,
      userId: me.userId,
      msg,
    });
    return undefined;
  },

  // Lucky bags

  getCorpsFortuneLog: (me, _, world) => ({ voList: daysOf(world, mine(me, world)).guesses }),
  guessCorpsFortune(me, { digital }, world) {
    const home = mine(me, world);
    const days = daysOf(world, home);
    if (me.own.legionDays.guessed >= midnight(world.seconds())) refuse(GUESSED);
    if (days.waves > BAGS) refuse(NO_BAGS);
    // Others may have narrowed it down meanwhile: the day's guess isn't lost
    if (!(digital > days.lowerLimit && digital < days.upperLimit)) refuse(OUTSIDE);
    Object.assign(me.own.legionDays, { ...weekNotes(me, days.week), guessed: world.seconds() });
    const hit = guess(world, home, me.userId, digital);
    // Read after guess, so the reply carries whatever it changed in the shared record.
    const { waves, lowerLimit, upperLimit } = days;
    return { hit, waves, lowerLimit, upperLimit };
  },
  getCorpsFortuneReward(me, _, world) {
    const home = mine(me, world);
    const days = daysOf(world, home);
    const notes = weekNotes(me, days.week);
    // Bags are taken one per request and in order. With waves at 3 and one bag taken, wave 2 is
    // given; the next request asks for 3 and is refused until waves grows.
    const wave = notes.bags + 1;
    if (wave >= days.waves) refuse(CLOSED);
    if (!sharesBags(days, notes)) refuse(GUESSED);
    me.own.legionDays = { ...notes, bags: wave };
    return { itemVoList: give(me, bagFor(home, me.userId, wave)) };
  },
};
