/*
 * Lets players storm a city held by guards and see how the storm goes. The city's state is shared
 * by both sides: attacks, inspiration and the guards' skills change it, and the info and log
 * handlers read it. The handlers that act first pass `stormed`, which refuses outside the fight
 * phase and after the fall. For attacks and skills `guardOf` then tells the sides apart, since
 * guards use skills while the others attack and inspire.
 */
import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import type { KindomAttackerRankVo, KindomDefenderVo } from '~/net/messages.generated';
import { damageIn } from '../battle';
import { cardOf } from '../card';
import { type Handlers, RESULT } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { ranked } from '../shared/ladders';
import { phaseOf } from '../shared/phases';
import {
  type City,
  cityOf,
  goOn,
  inspire,
  lastOutcome,
  Skill,
  siege,
  storm,
  timesOf,
  useSkill,
} from '../shared/siege';
import { DIAMONDS } from '../tables/kit';
import { give, payOne } from '../things';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

const SIEGE = 15;
const OVER = -1;
const TOO_SOON = -2;
/** Seconds that an attack adds to the wait. */
const REST = 30;
/** For each attack: the currency of the siege's shop. */
const EARNED = '10011_10';
const SHOWN = 50;

/** The city while it is stormed; refuses at any other time. */
function stormed(me: Player, world: World): City {
  const phase = phaseOf(world, siege);
  const city = cityOf(world, phase);
  if (!functionOpen(me, SIEGE) || phase.name !== 'fight' || city.fell) refuse(OVER);
  return city;
}

const guardOf = (city: City, me: Player) => city.guards.find(({ userId }) => userId === me.userId);

/** The siege of the imperial city. */
export const sieges: Handlers = {
  getKindomBattleInfo(me, _, world) {
    const phase = phaseOf(world, siege);
    const city = cityOf(world, phase);
    // Runs before the city's fields are read, so that the answer shows what it changes.
    goOn(world, city, phase);
    const { players } = world.state;
    const { chosen, begin, end } = timesOf(phase);
    // Ids without a player are dropped before the places are given, so ranks have no gaps and
    // `myRank` agrees with the list. Who isn't in the ranking gets -1 + 1 = 0; a place past 50 is
    // still told.
    const attackers = ranked(city.damage).filter(([id]) => players[id]);
    return {
      selectDefenderTime: chosen,
      beginTime: begin,
      // It ends with the fall of the palace
      endTime: city.fell ? city.fell - 1 : end,
      defenderVoList: city.guards.map(
        ({ post, userId, life, most, used }): KindomDefenderVo => ({
          ...cardOf('KindomDefenderVo', players[userId], world),
          type: post,
          curHp: life,
          maxHp: most,
          lastSkill1Time: used[0],
          lastSkill2Time: used[1],
          lastSkill3Time: used[2],
        }),
      ),
      curLocation: city.post,
      atkAddDamage: city.bonus,
      lastInspireTime: city.inspired[me.userId] ?? 0,
      cdEndTime: city.rests[me.userId] ?? 0,
      rankList: attackers.slice(0, SHOWN).map(
        ([id, rankValue], i): KindomAttackerRankVo => ({
          ...cardOf('KindomAttackerRankVo', players[id], world),
          rank: i + 1,
          rankValue,
        }),
      ),
      myRank: attackers.findIndex(([id]) => id === me.userId) + 1,
      myDamage: city.damage[me.userId] ?? 0,
      skill1BeginTime: city.joint.begun,
      skill1ActiveTime: city.joint.worked,
      lastSeasonResult: lastOutcome(city),
      candidateVo: city.candidates.flatMap(id =>
        players[id] ? cardOf('SimplePlayerVo', players[id], world) : [],
      ),
    };
  },

  kindomBattleFight(me, _, world) {
    const city = stormed(me, world);
    const now = world.seconds();
    const rested = city.rests[me.userId] ?? 0;
    if (guardOf(city, me)) refuse(OVER);
    // A wait may still be running: it bars the attack once what is left of it reaches the
    // configured limit.
    if (rested - now >= configured(10_149)) refuse(TOO_SOON);
    // `post` counts from 1, the array from 0.
    const guard = world.state.players[city.guards[city.post - 1].userId];
    const fightData = battle(me, guard, FightType.FIGHT_TYPE_KINDOM_BATTLE);
    // Waits add up: with 45 seconds left an attack makes it 75, with none left 30.
    city.rests[me.userId] = Math.max(rested, now) + REST;
    const done = storm(world, city, me.userId, damageIn(fightData), now);
    return { fightData: { ...fightData, rewardItemList: give(me, EARNED) }, ...done };
  },

  kindomRefreshFightCd(me, _, world) {
    const city = stormed(me, world);
    // With no wait left there is nothing to buy, so it refuses before the payment.
    if ((city.rests[me.userId] ?? 0) <= world.seconds()) refuse(TOO_SOON);
    payOne(me, DIAMONDS, configured(10_148));
    city.rests[me.userId] = 0;
    return {};
  },

  kindomBattleSkill(me, { skill }, world) {
    const city = stormed(me, world);
    const now = world.seconds();
    const guard = guardOf(city, me);
    // Skill 0 or none is inspiration, for players who aren't guards and with a wait of each
    // player's own. The default of 0 counts as long ago, which lets the first one through.
    if (!skill) {
      if (guard) refuse(OVER);
      if (now - (city.inspired[me.userId] ?? 0) < configured(10_150)) refuse(TOO_SOON);
      city.inspired[me.userId] = now;
      inspire(city);
      return {};
    }
    if (!guard || ![1, 2, 3].includes(skill)) refuse();
    // Of the results just `TOO_SOON` becomes a refusal; the others are answered as a result code.
    const result = useSkill(world, city, guard, skill, now);
    return result === Skill.TOO_SOON ? refuse(TOO_SOON) : { [RESULT]: result };
  },

  getKindomBattleLog(_, __, world) {
    // The three logs are told apart by their position alone.
    const [outerLogs, innerLogs, kingLogs] = cityOf(world).logs;
    return { outerLogs, innerLogs, kingLogs };
  },
};
