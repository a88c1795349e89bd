/*
 * Runs the mode in which players catch those of other servers, put them to work, and revolt or ask
 * friends for rescue. The season object holds the shared state: bonds between lord and captive,
 * calls for help, and lists of the beaten and of robbers; daily counts and spirits stand with each
 * player. Commands that act get the season through `playing`, which refuses when the mode is
 * closed, then check the bond, use up a turn or a daily run, and only then fight or pay. The two
 * overviews for the client, `getMySlaveInfo` and `getSlaveRankInfo`, answer without a season, too.
 */
import { configured } from '~/data/configured';
import { midnight } from '~/data/kit/days';
import type { SlaveFightVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import {
  type Bond,
  season as calendar,
  callForHelp,
  captivesOf,
  capture,
  catching,
  duel,
  EARNED,
  fullyNamed,
  incomes,
  isLordOf,
  isLucky,
  leftToday,
  MOST_FOES,
  named,
  OPENS,
  payWork,
  ROOM,
  ranking,
  rescue,
  revolting,
  SCORE,
  type Season,
  seasonOf,
  setFree,
  spiritIds,
  tell,
  workOf,
  workTime,
  worth,
} from '../shared/captives';
import { keepNewest } from '../shared/logs';
import { anyOf } from '../shared/odds';
import { phaseOf } from '../shared/phases';
import { countRun, runsToday, spendTurns, turnsOf } from '../shared/runs';
import { DIAMONDS } from '../tables/kit';
import { payOne } from '../things';
import { functionOpen } from '../wear';
import type { World } from '../world';

/** How often a day, by what `own.runs` calls it. */
const daily = { orders: 10, rescues: 5, 'calls for help': 5, spirits: Number.POSITIVE_INFINITY };
/**
 * Stops at 0 even when more runs were counted than the limit allows.
 */
const left = (me: Player, what: keyof typeof daily): number => Math.max(0, daily[what] - runsToday(me, what));

/** Seconds: a new captive can't be taken away, he rests after an order, and a friend isn't asked again. */
const SAFE = 600;
const BUSY = 600;
const ASKED = 1800;
/** The last order brings nothing but a toast. */
const ORDERS = 5;
/**
 * The first of five messages in a row: order 0 tells 15_001, order 4 tells 15_005.
 */
const ORDERED = 15_001;
const LISTED = 10;
const RANKED = 50;
const NO_TURN = -2;
const HELPER_AWAY = -3;

/**
 * Called first by every command that needs a running season, even where its result isn't used, for
 * the sake of its refusals.
 */
const playing = (me: Player, world: World): Season => {
  if (!functionOpen(me, OPENS)) refuse();
  return seasonOf(world) ?? refuse();
};

const card = (world: World, userId: number) => cardOf('SimplePlayerVo', world.state.players[userId], world);

/** A player as the lists of this mode show him. */
function target(world: World, season: Season, userId: number): Partial<SlaveFightVo> {
  // For a free player there is no bond: the times and the score become 0 and `master` stays
  // undefined. The real number of captives must come after the spread, which brings a 0 of its
  // own.
  const bond = workOf(season, userId);
  return {
    slaver: {
      ...captive(world, bond, userId),
      haveSlavers: captivesOf(season, userId).length,
    },
    master: bond && card(world, bond.lord),
  };
}

const captive = (world: World, bond: Bond | undefined, userId: number) => ({
  player: card(world, userId),
  isLucky: Number(isLucky(world, userId)),
  startTime: bond?.since ?? 0,
  getScore: bond?.score ?? 0,
  protectEndTime: bond?.busy ?? 0,
  haveSlavers: 0,
});

/** The lords who are strongest together with their captives. */
function ladder(world: World, season: Season) {
  // A lord has one bond for each captive, so the set keeps him from being listed several times.
  const lords = new Set(season.bonds.map(({ lord }) => lord));
  return [...lords]
    .map(lord => {
      const master = card(world, lord);
      const slaver = captivesOf(season, lord).map(bond => card(world, bond.captive));
      // A lord of 500 with captives of 200 and 100 counts as 800. He may be somebody's captive
      // himself and still be listed.
      const power = slaver.reduce((sum, { capacity }) => sum + capacity, master.capacity);
      return { master, slaver, power, isSlave: !!workOf(season, lord) };
    })
    .sort((a, b) => b.power - a.power)
    .slice(0, LISTED);
}

/** Whom the player can hunt. Against his own lord he revolts. */
const isPrey = (me: Player, world: World, season: Season, userId: number): boolean =>
  !!world.state.players[userId] && !isLordOf(season, userId, me.userId);

/** Players of other servers, those about as strong as the player first; somewhat different ones each time. */
function rivals(me: Player, world: World, season: Season): number[] {
  // The logarithm makes twice as strong and half as strong equally far, about 0.69. The random
  // factor from 0.5 to 1.5 turns that into 0.35 to 1.04, so neighbours change places between
  // calls, while an equal stays at 0 and comes first. The player's lord and his own captives are
  // left out.
  return world
    .players()
    .filter(
      one =>
        one.own.zone !== me.own.zone &&
        functionOpen(one, OPENS) &&
        one.userName &&
        isPrey(me, world, season, one.userId) &&
        !isLordOf(season, me.userId, one.userId),
    )
    .map(({ userId, capacity }) => ({
      userId,
      far: Math.abs(Math.log(capacity / me.capacity)) * (0.5 + Math.random()),
    }))
    .sort((a, b) => a.far - b.far)
    .slice(0, LISTED)
    .map(({ userId }) => userId);
}

const beat = (list: Record<number, number[]>, winner: number, loser: number): void => {
  // The earlier entry is dropped first, so somebody beaten again is listed once, as the latest.
  list[winner] = (list[winner] ?? []).filter(id => id !== loser);
  keepNewest(list[winner], loser, MOST_FOES);
};

export const captives: Handlers = {
  getMySlaveInfo(me, _, world) {
    const now = world.seconds();
    const season = seasonOf(world);
    const phase = phaseOf(world, calendar);
    // Outside a season the answer is only a time, the start of the present phase; during one it is
    // the phase's end.
    if (!season) return { functionEndTime: phase.since };
    const [fights, revolts] = [turnsOf(me, catching(), now), turnsOf(me, revolting(), now)];
    const work = workOf(season, me.userId);
    // One count serves twice: above 0 the free spirit is gone, and the number itself is sent
    // along.
    const refreshed = runsToday(me, 'spirits');
    return {
      functionEndTime: phase.until,
      fightTimes: fights.count,
      buyFightCount: me.own.bought.buySlaveFightCount ?? 0,
      freshFightTime: fights.since,
      revoltTimes: revolts.count,
      buyRevoltCount: me.own.bought.buySlaveRevoltCount ?? 0,
      freshRevoltTime: revolts.since,
      interatTimes: left(me, 'orders'),
      saveTimes: left(me, 'rescues'),
      sosTimes: left(me, 'calls for help'),
      todayScore: runsToday(me, EARNED),
      scoreLimit: configured(10291),
      isLucky: Number(isLucky(world, me.userId)),
      master: work && card(world, work.lord),
      masterIsLucky: Number(!!work && isLucky(world, work.lord)),
      myStartTime: work?.since ?? 0,
      slaves: captivesOf(season, me.userId).map(bond => captive(world, bond, bond.captive)),
      rankInfo: ladder(world, season),
      newestLog: me.own.logs[15]?.toSorted((a, b) => a.time - b.time).at(-1),
      fightBuff: me.own.spirit.id,
      userFightBuff: Number(me.own.spirit.isOn),
      hadFreeFightBuff: Number(refreshed > 0),
      refreshFightBuffTimes: refreshed,
    };
  },

  // Players who no longer exist are dropped before the cut to 50, so they take nobody's place on
  // the list.
  getSlaveRankInfo(_, __, world) {
    const season = seasonOf(world);
    if (!season) return {};
    return {
      rankInfo: ranking(season)
        .filter(([id]) => world.state.players[id])
        .slice(0, RANKED)
        .map(([id, power]) => ({ master: card(world, id), power, isSlave: !!workOf(season, id) })),
    };
  },

  getSlaveList(me, _, world) {
    const season = playing(me, world);
    // Keeps the time of the first look or hunt in the season; later ones don't change it.
    season.hunted[me.userId] ??= world.seconds();
    return { slaves: rivals(me, world, season).map(id => target(world, season, id)) };
  },
  getSlaveMyLoserList(me, _, world) {
    const season = playing(me, world);
    // Checked again at each reading, since the list holds bare ids: a player who has become the
    // reader's lord since then is left out.
    const beaten = (season.beaten[me.userId] ?? []).filter(id => isPrey(me, world, season, id));
    return { loserList: beaten.toReversed().map(id => target(world, season, id)) };
  },
  /** Revenge is for the same day. */
  getSlaveMyWinerList(me, _, world) {
    const season = playing(me, world);
    const today = midnight(world.seconds());
    const robbers = (season.robbers[me.userId] ?? []).filter(
      ({ id, at }) => at >= today && isPrey(me, world, season, id),
    );
    // Reversed before the set, so each robber stands where he struck last: 5, 8, 5, 6 becomes 6,
    // 5, 8.
    return {
      winerList: [...new Set(robbers.toReversed().map(({ id }) => id))].map(id => target(world, season, id)),
    };
  },
  getToMeSosSlaveList(me, _, world) {
    const season = playing(me, world);
    const calls = season.calls.filter(({ to }) => to === me.userId);
    return { helpList: calls.map(({ from }) => target(world, season, from)) };
  },

  /** Catches a player of another server, or takes him away from his lord. */
  huntSlave(me, { slaveUserId }, world) {
    const season = playing(me, world);
    const now = world.seconds();
    const them = world.state.players[slaveUserId];
    // `isPrey` has to come first: it refuses an unknown id, so `functionOpen` gets a real player.
    if (!isPrey(me, world, season, slaveUserId) || !functionOpen(them, OPENS)) refuse();
    if (them.own.zone === me.own.zone) refuse(-3);
    const held = workOf(season, slaveUserId);
    if (held?.lord === me.userId) refuse(-14);
    if (captivesOf(season, me.userId).length >= ROOM) refuse(-10);
    // A captive taken at 1000 can be taken away from 1600 on.
    if (held && held.since + SAFE > now) refuse(-11);
    // Spent after all refusals but before the duel, so a lost fight costs a turn and a refused one
    // doesn't.
    spendTurns(me, catching(), now, 1, NO_TURN);
    season.hunted[me.userId] ??= now;
    const fightData = duel(me, them);
    // A truthy `winResult` means that the challenger lost; the code below is for his victory. The
    // other fights here read it the same way.
    if (fightData.fightResult.winResult) return { fightData };
    beat(season.beaten, me.userId, slaveUserId);
    // Only a lucky target gets this chance: half of the time he slips away, and both sides are
    // told. The victory still counts in the list of the beaten.
    const slaveLuckyWin = Number(isLucky(world, slaveUserId) && Math.random() < 0.5);
    if (slaveLuckyWin) {
      tell(world, me.userId, 15_008, fullyNamed(them), now);
      tell(world, slaveUserId, 15_009, fullyNamed(me), now);
    } else capture(world, season, me, them, now);
    return { fightData, slaveLuckyWin };
  },

  /** Fights the player's own lord. */
  slaveFight(me, _, world) {
    const season = playing(me, world);
    const now = world.seconds();
    const work = workOf(season, me.userId) ?? refuse(-12);
    // Revolts have turns of their own, apart from those for hunting.
    spendTurns(me, revolting(), now, 1, NO_TURN);
    const lord = world.state.players[work.lord];
    const fightData = duel(me, lord);
    // A victory ends the bond, and the former lord joins the list of those whom the player has
    // beaten.
    if (!fightData.fightResult.winResult) {
      setFree(season, work);
      beat(season.beaten, me.userId, work.lord);
      tell(world, me.userId, 15_011, [named(lord)], now);
      tell(world, work.lord, 15_012, [named(me)], now);
    }
    return { fightData };
  },

  /** Fights the lord of a friend who has asked for it. */
  saveSlave(me, { slaveUserId }, world) {
    const season = playing(me, world);
    const call = season.calls.find(({ from, to }) => from === slaveUserId && to === me.userId);
    const work = workOf(season, slaveUserId);
    // A call alone isn't enough, for the friend may have become free since he asked.
    if (!call || !work) refuse();
    if (!left(me, 'rescues')) refuse(NO_TURN);
    // Counted before the duel, so a failed rescue uses up one of the day's runs.
    countRun(me, 'rescues');
    const fightData = duel(me, world.state.players[work.lord]);
    if (!fightData.fightResult.winResult) rescue(world, season, me, work, world.seconds());
    return { fightData };
  },

  /** Gives a captive some order, as the mood takes the lord. */
  interactSlave(me, { slaveUserId }, world) {
    const season = playing(me, world);
    const now = world.seconds();
    const work = workOf(season, slaveUserId);
    // A free player has no bond and is refused here just like another lord's captive.
    if (work?.lord !== me.userId) refuse(-2);
    if (!left(me, 'orders')) refuse();
    if (work.busy > now) refuse(-11);
    countRun(me, 'orders');
    work.busy = now + BUSY;
    const order = Math.floor(Math.random() * ORDERS);
    // `incomes` names a field of the player for orders that earn something; an order without an
    // entry sets no field and pays no score.
    if (incomes[order]) me[incomes[order]] = 1;
    // Asks for 10, 20 or 30: a draw of 0.5 is rounded up from 1.5 to 2 and makes 20. The client
    // gets what `payWork` returns, not what was asked.
    const score = incomes[order] ? payWork(world, season, work, 10 * Math.ceil(3 * Math.random())) : 0;
    // Must come before the answer, which takes the last entry of the log.
    tell(world, me.userId, ORDERED + order, [named(world.state.players[slaveUserId])], now);
    return { log: me.own.logs[15].at(-1), score, protectEndTime: work.busy };
  },

  /** Pays to have the rest of a captive's work at once, as far as it still counts today; then he may go. */
  pressSlave(me, { slaveUserId }, world) {
    const season = playing(me, world);
    const now = world.seconds();
    const work = workOf(season, slaveUserId);
    if (!work) refuse(-2);
    if (work.lord !== me.userId) refuse(-11);
    // Two different spans: `rest` is the time still to wait, from now on, and sets the price;
    // `minutes` runs from the last payment and sets the score. With a work time of 7200, a start
    // at 0, a payment at 3600 and now 5400, that is 1800 seconds and 60 minutes.
    const rest = Math.max(0, work.since + workTime() - now);
    const minutes = Math.ceil((work.since + workTime() - work.paid) / 60);
    const score = worth(world, season, work, minutes);
    const counted = Math.min(score, leftToday(me));
    // Refusing 0 also keeps the division below from having a score of 0.
    if (!counted) refuse();
    // The price covers only the share that counts today. With a rest of 1800, 40 of 80 points
    // counted, and settings of 5 (10295) and 60 (10294), it is 75 diamonds; fractions are rounded
    // up.
    payOne(me, DIAMONDS, Math.ceil((rest * counted * configured(10295)) / (score * configured(10294))), -3);
    // Paid while the bond still stands; the captive is set free only afterwards.
    const num = payWork(world, season, work, counted);
    setFree(season, work);
    tell(world, me.userId, 15_018, [named(world.state.players[slaveUserId]), `0|${num}`], now);
    tell(world, slaveUserId, 15_017, [named(me)], now);
    return { itemVoList: [{ type: 2, itemId: SCORE, num }] };
  },

  /** Asks a friend of the same server to fight the player's lord. */
  sosSlave(me, { helpUseId }, world) {
    const season = playing(me, world);
    const now = world.seconds();
    const friend = world.state.players[helpUseId];
    if (!workOf(season, me.userId) || !left(me, 'calls for help')) refuse();
    // An unknown id gives no zone and is refused as well.
    if (friend?.own.zone !== me.own.zone) refuse(HELPER_AWAY);
    // The wait is for this friend alone; another one can be asked at once, as long as calls are
    // left today.
    if (season.calls.some(({ from, to, at }) => from === me.userId && to === helpUseId && at + ASKED > now))
      refuse(-2);
    countRun(me, 'calls for help');
    callForHelp(world, season, me, helpUseId, now);
    return undefined;
  },
  getMySosSlaveList(me, _, world) {
    const calls = playing(me, world).calls.filter(({ from }) => from === me.userId);
    // `param` is the time from which the same friend can be asked again: a call at 1000 gives
    // 2800.
    return { helpList: calls.map(({ to, at }) => ({ id: to, param: at + ASKED })) };
  },

  /** The day's first new spirit is free. */
  refreshFightBuff(me, _, world) {
    playing(me, world);
    const refreshed = runsToday(me, 'spirits');
    // This setting is the real limit of the day, as `daily` has none for spirits.
    if (refreshed >= configured(10319)) refuse(-2);
    if (refreshed) payOne(me, DIAMONDS, configured(10318), -1);
    countRun(me, 'spirits');
    // The 0 among the choices means that a draw can leave the player without a spirit, even a paid
    // one.
    me.own.spirit.id = anyOf([...spiritIds, 0])!;
    return { id: me.own.spirit.id };
  },
  switchFightBuff(me, { use }, world) {
    playing(me, world);
    // Without a spirit there is nothing to switch. A new draw changes the id alone and leaves the
    // switch as it was.
    if (!me.own.spirit.id) refuse();
    me.own.spirit.isOn = use === 1;
    return undefined;
  },
};
