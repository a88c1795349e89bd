import { getPower, petPower } from '~/data/attr/power';
import TeamVo from '~/data/vo/TeamVo';
import type { RankVo } from '~/net/messages.generated';
import { awakening, cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { ladderFor } from '../shared/arena';
import { COINS, items } from '../tables/kit';
import { teamOf } from '../team';
import { give } from '../things';
import type { World } from '../world';
import { contestLadder } from './integral';
import { legendStars } from './legends';

/** A place of a ranking besides what a card tells. */
type Ranked = Pick<RankVo, 'rankValue'> & Partial<RankVo>;
/** What a ranking knows of a player; 0 leaves him out. */
type Rule = (player: Player) => Ranked;

const MOST_RANKS = 50;
const by =
  (value: (player: Player) => number): Rule =>
  player => ({ rankValue: value(player) });
const highest = (type: number): Rule =>
  by(({ own }) => own.towers.find(tower => tower.type === type)?.maxLayer ?? 0);

/** The strongest hero of the formation. */
function bestHero(player: Player): Ranked {
  const team = TeamVo.coverTeamObj2TeamVo(teamOf(player));
  let best: Ranked = { rankValue: 0 };
  for (const hero of team.battleHeroList) {
    const rankValue = getPower(team, hero);
    if (rankValue > best.rankValue)
      best = { rankValue, generalXmlId: hero.heroVo.xmlId, generalIntensifyLevel: awakening(hero.heroVo) };
  }
  return best;
}

function bestPet(player: Player): Ranked {
  const { petVoList, dragonBallList } = TeamVo.coverTeamObj2TeamVo(teamOf(player));
  let best: Ranked = { rankValue: 0 };
  for (const pet of petVoList) {
    const worn = dragonBallList.filter(({ id }) => pet.dragoBallList.includes(id));
    const rankValue = pet.level ? petPower(pet, worn) : 0;
    if (rankValue > best.rankValue) best = { rankValue, petId: pet.petId };
  }
  return best;
}

/** Rankings that are ladders: whoever has a place there has won it. */
const ladders: { readonly [type: number]: ((world: World, me: Player) => readonly number[]) | undefined } = {
  4: ladderFor,
  13: contestLadder,
};

const rules: { readonly [type: number]: Rule | undefined } = {
  1: by(({ level }) => level),
  2: by(({ capacity }) => capacity),
  3: by(({ title }) => title),
  5: by(({ instanceVo }) => instanceVo?.instanceCityId ?? 0),
  6: bestHero,
  7: highest(1),
  8: highest(2),
  9: by(legendStars),
  11: by(({ own }) => own.elite.curDungeonId),
  12: by(({ own }) => own.secret.maxStar),
  14: bestPet,
  15: highest(3),
};

/** Everybody on a ranking, the first in front. But for the contest of all servers it is that of the player's own. */
function rankingOf(me: Player, type: number, world: World): { player: Player; ranked: Ranked }[] {
  const ladder = ladders[type]?.(world, me);
  if (ladder)
    return ladder.flatMap(id => {
      const player = world.state.players[id];
      return player ? { player, ranked: { rankValue: player.capacity } } : [];
    });
  const rule = rules[type] ?? refuse(UNKNOWN);
  return world
    .players()
    .filter(({ userName, own }) => userName && own.zone === me.own.zone)
    .map(player => ({ player, ranked: rule(player) }))
    .filter(({ ranked }) => ranked.rankValue)
    .sort((a, b) => b.ranked.rankValue - a.ranked.rankValue);
}

/** The first of these rankings can be honoured; he gets so much fame by it. */
const WORSHIPPED = 6;
const FAME = 10;
const THANKS = items([COINS, 100_000]);
const ONCE = -1;

/** Who is the first of the server in what. */
export const rankings: Handlers = {
  getRankInfo(me, { type }, world) {
    const all = rankingOf(me, type, world);
    const mine = all.findIndex(({ player }) => player.userId === me.userId);
    return {
      myRank: mine + 1,
      myRankValue: all[mine]?.ranked.rankValue ?? 0,
      rankList: all
        .slice(0, MOST_RANKS)
        .map(({ player, ranked }, i) => ({ ...cardOf('RankVo', player, world), rank: i + 1, ...ranked })),
    };
  },

  /** The first of each ranking can be honoured once a day. */
  worship(me, { type }, world) {
    const log = me.playerLog!.rankWorshipLogList;
    if (!(type >= 1 && type <= WORSHIPPED)) refuse(UNKNOWN);
    if (log.includes(type)) refuse(ONCE);
    const [first] = rankingOf(me, type, world);
    if (!first) refuse(UNKNOWN);
    log.push(type);
    world.edit(first.player.userId, ({ own }) => {
      own.fame += FAME;
    });
    return { itemVoList: give(me, THANKS), addFame: FAME };
  },
};
