/*
 * Shows the tournament as far as it has gone, and takes stakes, likes, cheers and claims for it.
 * Nearly all requests first build one view of the present phase, season, course and stage, and
 * read everything from that. The course can hold bouts ahead of the present stage, so results and
 * replays are held back until a bout's stage is over. Stakes and likes are entered in the season
 * that all share, while claims and cheers are kept with the player.
 */
import { configured } from '~/data/configured';
import { addCount, countOf, hasId, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { HeroKingFightInfo, HeroKingPlayerVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { chanceOf } from '../shared/moments';
import { personOf } from '../shared/people';
import { type Phase, phaseOf } from '../shared/phases';
import { countRun, runsToday } from '../shared/runs';
import { COINS } from '../tables/kit';
import { give, giveOne, pay, payOne } from '../things';
import { backers } from '../tournaments/backers';
import {
  courseIn,
  heroKing as mode,
  oddsOf,
  price,
  Rewards,
  replayOf,
  type Season,
  seasonOf,
  strengthOf,
} from '../tournaments/heroKing';
import { type Course, type KingBout, type Standing, shareOf } from '../tournaments/kingBouts';
import { GROUPS, Stage } from '../tournaments/kingStages';
import type { World } from '../world';

/** How an offer is refused. */
const USED_UP = -3;
/**
 * Handed to the payment of an offer as its result for a failure to pay.
 */
const LACKS = -4;
const CHEER = 10_268;
const LIKES = 10_271;
/** Coins for a like. */
const THANKS = 5000;
const CHEERED = 'kingCheer';
/** Stakes and likes of the world's people. */
const CROWD = 400;
/**
 * The basis for the crowd's likes; the draw makes it 0.3 to 1.3 times as many.
 */
const ADMIRERS = 900;
const HOUR = 3600;

// Why a reward can't be had
const TAKEN = -2;
const NOT_YET = -3;

/**
 * One moment of the tournament as a player sees it. It is built per request and handed on, so that
 * all parts of an answer speak of the same stage.
 */
interface Now {
  world: World;
  me: Player;
  phase: Phase;
  season: Season;
  course: Course;
  stage: number;
}

function now(me: Player, world: World): Now {
  const phase = phaseOf(world, mode);
  const season = seasonOf(world, phase);
  // Phases of this mode are named by their stage number, so that stages can be compared by size.
  return { world, me, phase, season, course: courseIn(season), stage: Number(phase.name) };
}

/** Nobody has come yet while the groups are drawn. */
const standings = ({ course, stage }: Now): Map<number, Standing> => course.standings[stage] ?? new Map();

/**
 * Likes of the crowd grow evenly over the first twelve hours after the end, on top of those from
 * players. With a draw of 0.7, six hours in, that is 900 * 1 * 0.5 = 450. The seed holds season
 * and id, so the number does not jump between requests.
 */
function likesOf({ season, phase, world, stage }: Now, id: number): number {
  if (stage < Stage.OVER) return 0;
  const time = Math.min(1, (world.seconds() - phase.since) / (12 * HOUR));
  const crowd = ADMIRERS * (0.3 + chanceOf(`${season.name} likes ${id}`)()) * time;
  return Math.floor(crowd) + season.likes.filter(({ on }) => on === id).length;
}

/**
 * Gives nothing for who is unknown or has no standing at this stage; callers must allow for that.
 * The power shown is the one recorded in the season's groups, in place of the card's own.
 */
function contestant(at: Now, id: number): HeroKingPlayerVo | undefined {
  const { world, season, stage } = at;
  const person = personOf(world, id);
  const standing = standings(at).get(id);
  if (!person || !standing) return undefined;
  const { group: groupId, rank, score, rise: riseStatus } = standing;
  return {
    playerVo: {
      ...cardOf('SimplePlayerVo', person, world),
      capacity: season.groups[groupId - 1].find(one => one.id === id)!.power,
    },
    groupId,
    rank,
    score,
    riseStatus,
    prop: shareOf(season.charms, id, stage),
    likeNum: likesOf(at, id),
  };
}

/** What is staked on a side: by players, and by the world's people. */
function stakesOn({ season, phase, world, stage }: Now, bout: KingBout, side: 0 | 1): number {
  // The inner stage is that of the stake, not the present one. It has to be compared as well,
  // since the same fighter can be staked on in several rounds.
  const own = season.stakes.filter(({ stage, on }) => stage === bout.stage && on === bout.ids[side]).length;
  const crowd = backers(world, phase, {
    bout: `${season.name} ${bout.stage} ${bout.index}`,
    usual: CROWD,
    powers: bout.ids.map(id => strengthOf(season, id, bout.stage)),
    side,
    isOver: stage > bout.stage,
  });
  return crowd + own;
}

/**
 * Stage 2, group 3, index 4 gives 20304. Group and index must stay below 100, or numbers would run
 * into each other.
 */
const videoOf = ({ stage, group, index }: KingBout): number => 10_000 * stage + 100 * group + index;
/**
 * Only the stage is taken out of the number; the bout is then found by building the number of each
 * bout of that stage.
 */
const boutAt = ({ course }: Now, video: number): KingBout | undefined =>
  course.bouts[Math.floor(video / 10_000)]?.find(bout => videoOf(bout) === video);

function told(at: Now, bout: KingBout): HeroKingFightInfo {
  // Until the stage has passed, winner and video are told as 0, which keeps the result from being
  // known early.
  const isOver = at.stage > bout.stage;
  const [atk, def] = bout.ids.map(id => contestant(at, id));
  const info = { status: bout.stage + 1, atk, def, winResult: isOver ? bout.winner : 0 };
  const videoId = isOver ? videoOf(bout) : 0;
  // Group bouts take no stakes, so they carry neither sums nor odds.
  if (bout.stage < Stage.QUARTERS)
    return { ...info, videoId, atkBetOnNum: 0, defBetOnNum: 0, atkOdds: 0, defOdds: 0 };
  const [atkOdds, defOdds] = oddsOf(at.season, bout);
  return {
    ...info,
    videoId,
    atkBetOnNum: stakesOn(at, bout, 0),
    defBetOnNum: stakesOn(at, bout, 1),
    atkOdds,
    defOdds,
  };
}

/** The bouts of the finals that are known by now. */
const finals = (at: Now): KingBout[] =>
  [Stage.QUARTERS, Stage.SEMIS, Stage.FINAL]
    .filter(stage => stage <= at.stage)
    .flatMap(stage => at.course.bouts[stage] ?? []);

function groupsOf(at: Now) {
  const { me, world, stage } = at;
  const all = [...standings(at).values()];
  return Array.from({ length: GROUPS }, (_, i) => {
    // Still in are those whose rise equals the present stage. The bouts stay empty here and are
    // filled in only when a single group is asked for.
    const left = all.filter(({ group, rise }) => group === i + 1 && rise === stage);
    const first = left.find(({ rank }) => rank === 1);
    const isNear = ({ id }: Standing) => personOf(world, id)?.own.zone === me.own.zone;
    return {
      groupId: i + 1,
      firstPlayerVo: first && contestant(at, first.id),
      sameServerNum: left.filter(isNear).length,
      fightInfoList: [],
    };
  });
}

/**
 * Reads as season, space, stage, bar, id. The info request cuts off the season with its space, so
 * both must keep the same form.
 */
const claimed = ({ season }: Now, stage: number, id: number) => `${season.name} ${stage}|${id}`;

/** The king of heroes: two weeks of bouts in groups, then a knock-out on which all can place stakes. */
export const heroKing: Handlers = {
  getHeroKingInfo(me, _, world) {
    const at = now(me, world);
    const { season, phase, stage } = at;
    const mine = standings(at).get(me.userId);
    const prefix = `${season.name} `;
    return {
      status: stage,
      nextStatusTime: phase.until,
      lastCheerTime: me.own.king.cheered,
      groupId: mine?.group ?? 0,
      rank: mine?.rank ?? -1,
      score: mine?.score ?? 0,
      riseStatus: mine?.rise ?? 0,
      seasonId: phase.begun,
      seasonEndTime: stage === Stage.OVER ? phase.since : phase.next,
      alreadyLikeNum: season.likes.filter(({ by }) => by === me.userId).length,
      betOnLogs: season.stakes
        .filter(({ by }) => by === me.userId)
        .map(({ stage, atk, on }) => `${stage}_${atk}|${on}`)
        .join(),
      sameServerLogs: me.own.king.claimed
        .filter(one => one.startsWith(prefix))
        .map(one => one.slice(prefix.length))
        .join(),
      groupInfoList: groupsOf(at),
      outStageFightInfoList: finals(at).map(bout => told(at, bout)),
    };
  },

  getHeroKingGroupInfo(me, { groupId, status }, world) {
    const at = now(me, world);
    // Status 0 stands for the present stage. A later one is refused below, before any of its bouts
    // are told.
    const bouts = at.course.bouts[status || at.stage]?.filter(({ group }) => group === groupId) ?? [];
    if (status > at.stage) refuse();
    const group = groupsOf(at)[groupId - 1] ?? refuse();
    return { groupInfoList: [{ ...group, fightInfoList: bouts.map(bout => told(at, bout)) }] };
  },

  getMyHeroKingGameInfo(me, _, world) {
    const at = now(me, world);
    // Bouts are indexed by stage, so the cut leaves out rounds that have not begun.
    const mine = at.course.bouts
      .slice(0, at.stage + 1)
      .flat()
      .filter(({ ids }) => ids.includes(me.userId));
    return { fightInfoList: mine.map(bout => told(at, bout)) };
  },

  getMyServerHeroKingPlayerInfo(me, _, world) {
    const at = now(me, world);
    const near = [...standings(at).values()].filter(
      ({ id }) => personOf(world, id)?.own.zone === me.own.zone,
    );
    return { playerInfoList: near.flatMap(({ id }) => contestant(at, id) ?? []) };
  },

  getHeroKingVideo(me, { videoId }, world) {
    const at = now(me, world);
    const bout = boutAt(at, videoId);
    // A replay would give away the winner, so it is had only after the stage.
    if (!bout || bout.stage >= at.stage) refuse();
    return { fightData: replayOf(world, at.season, bout!) ?? refuse() };
  },

  getHeroKingReward(me, { status, sameServerUserId: id }, world) {
    const at = now(me, world);
    const risen = standings(at).get(id);
    const isNear = personOf(world, id)?.own.zone === me.own.zone;
    const row = Object.values(modelData.getAllGeneralKingRewards() ?? {}).find(
      ({ type, param }) => type === Rewards.SERVER && param === status,
    );
    // The reward can be had only during the very stage that the fighter has risen to, and only for
    // one from the player's own zone.
    if (!row || status !== at.stage || risen?.rise !== status || !isNear) refuse(NOT_YET);
    const entry = claimed(at, status, id);
    // Entries name the fighter, so a player can claim once per stage for each one that has risen.
    if (me.own.king.claimed.includes(entry)) refuse(TAKEN);
    // Earlier seasons are over
    me.own.king.claimed = [...me.own.king.claimed.filter(one => one.startsWith(at.season.name)), entry];
    return { itemVoList: give(me, row!.reward) };
  },

  betOnHeroKing(me, { status, atkUserId: atk, betOnUserId: on }, world) {
    const at = now(me, world);
    const { season, stage } = at;
    // A bout is known by its stage and its first fighter. Since it must belong to the present
    // stage, nobody can stake on a round that is over.
    const bout = finals(at).find(({ stage: fought, ids }) => fought === stage && ids[0] === atk);
    // One stake for each bout, whichever side it was on.
    const hasStaked = season.stakes.some(
      one => one.by === me.userId && one.stage === stage && one.atk === atk,
    );
    if (status !== stage || !bout?.ids.includes(on) || hasStaked) refuse();
    const { id, num } = price();
    payOne(me, id, num);
    season.stakes.push({ by: me.userId, stage, atk, on });
    // The stake is entered in the season, outside the player's own record, and is saved at once.
    world.save();
    return undefined;
  },

  getHeroKingTopInfo: (me, _, world) => ({ topVoList: now(me, world).season.kings }),

  heroKingCheer(me, _, world) {
    // Whether a cheer is left today rests on the count of runs; the time noted below is only told
    // to the player.
    if (runsToday(me, CHEERED)) refuse();
    countRun(me, CHEERED);
    me.own.king.cheered = world.seconds();
    const [{ id, num }] = readItems(modelData.getConfigById(CHEER)?.value);
    return { itemVoList: [giveOne(me, id, num)] };
  },

  heroKingLike(me, { likeUserId: on }, world) {
    const at = now(me, world);
    const given = at.season.likes.filter(({ by }) => by === me.userId).length;
    // Who has no standing counts as 0. Likes are for those who came at least to the semi-finals,
    // and only once all is over.
    const isLiked = (standings(at).get(on)?.rise ?? 0) >= Stage.SEMIS;
    if (at.stage !== Stage.OVER || !isLiked || given >= configured(LIKES)) refuse();
    at.season.likes.push({ by: me.userId, on });
    return { itemVoList: [giveOne(me, COINS, THANKS)] };
  },

  /** An offer for who has risen, as long as it stands. */
  bugGeneralKingGift(me, { id }, world) {
    // An offer must be among the player's own. If it isn't, has run out or was bought as often as
    // allowed, the refusal is the same. An offer begun at 1000 with a time of 600 is gone from
    // 1600 on.
    const row = hasId(me.generalKingGiftIds, id, ',') ? modelData.getHeroKingGiftById(id) : undefined;
    const isOver = !row || me.generalKingGiftStartTime + row.time <= world.seconds();
    if (isOver || countOf(me.generalKingGiftLogs, id) >= row.times) refuse(USED_UP);
    pay(me, row.price, LACKS);
    me.generalKingGiftLogs = addCount(me.generalKingGiftLogs, id);
    return { itemVoList: give(me, row.rewardItem) };
  },
};
