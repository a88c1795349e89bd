/*
 * Runs the one boss that all players fight together, from the fight through the awards to the
 * rest. roundOf brings the shared round up to date with the others' strikes, and both the phase
 * hooks and the commands start from it. Commands that change something go through enter, which
 * gathers the player's state and hands back note to store changes. They call note only after their
 * checks and payments.
 */
import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import { DAY } from '~/data/kit/days';
import { priceAfter, readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import { damageIn, titan } from '../battle';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { blowsOf, type Giant, goOn, payRanks, rankingOf, strike } from '../shared/giants';
import { readers, sendLetter } from '../shared/letters';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from '../shared/phases';
import { DIAMONDS } from '../tables/kit';
import { give, payOne } from '../things';
import { battle } from '../verbs';
import { functionOpen, opensAt } from '../wear';
import type { World } from '../world';

const FUNCTION = 12;
/** Seconds from one attack of the others to the next, and of a player's own. */
const EVERY = 5;
const REST = 30;
/** The others alone bring it down in this part of the time. */
const PART = 0.8;
/** Its life where nobody else is. */
const LIFE = 1_000_000_000;
const SOULS = '10009_30';
const SHOWN = 10;
const letters = { ranks: 21, kill: 22, unclaimed: 25 };

/** Results: the panel asks anew; no more steps can be bought. */
const TOO_EARLY = -2;
/**
 * The same number as TOO_EARLY, but each is the answer to a different command.
 */
const NO_MORE = -2;

const config = (id: number): string => String(modelData.getConfigById(id)?.value ?? '');
const fightTime = (): number => configured(10_065);

interface Fighter {
  /** Second of the last attack; 0 when the next one is free at once. */
  fought: number;
  /**
   * Bonuses bought so far, which is also the index of the next price.
   */
  inspired: number;
  revived: number;
  /**
   * Set when the share is fetched, and keeps the letter for unclaimed shares from being sent as
   * well.
   */
  isPaid: boolean;
}

interface Round extends Giant {
  bossId: number;
  fighters: Record<number, Fighter>;
}

/** The boss that all players fight together. */
export const worldBoss: Mode = {
  name: 'worldBoss',
  round: startingAt(() => config(10_064).split('|')),
  phases: () => ({ fight: fightTime(), awards: configured(10_066), rest: 0 }),
  begins: {
    awards: (world, phase) =>
      payRanks(world, roundOf(world, phase), modelData.getAllWorldBossRankAwards(), {
        mail: letters.ranks,
        time: phase.since,
      }),
    /** Who struck and hasn't come for his share gets it by letter. */
    rest(world, phase) {
      const { life, bossId, damage, fighters } = roundOf(world, phase);
      // A boss that survived pays no shares.
      if (life) return;
      const rewards = modelData.getWorldBosssInfoById(bossId)?.reward2;
      for (const id of readers(world))
        if (damage[id] && !fighters[id]?.isPaid)
          sendLetter(world, id, { mail: letters.unclaimed, rewards, time: phase.since });
    },
  },
};

/** The present boss, after all that the others have done to it. */
function roundOf(world: World, phase: Phase): Round {
  const strikes = { name: `worldBoss ${phase.round}`, every: EVERY };
  const round = sharedIn(world, phase, (): Round => {
    // The others' blows in the first 80% of the fight add up to its life. With a fight of 600
    // seconds, those of the first 480 count, so it falls even if no player strikes.
    const blows = blowsOf(world, strikes, 0, PART * fightTime());
    // Without blows the sum is 0, and LIFE stands in so that the boss doesn't start out dead.
    const life = blows.reduce((sum, { damage }) => sum + damage, 0) || LIFE;
    const count = Object.keys(modelData.data?.WorldBosss ?? {}).length;
    // The boss changes every half day and the ids go round from 1: with 3 bosses, half day 7 gives
    // 1 + 7 % 3 = 2.
    const bossId = 1 + (Math.floor(phase.begun / (DAY / 2)) % count);
    return { bossId, life, most: life, seen: 0, damage: {}, fighters: {} };
  });
  // Capped at the fight's length, so the others stop striking once the awards begin.
  goOn(world, round, strikes, Math.min(fightTime(), world.seconds() - phase.begun));
  return round;
}

function enter(me: Player, world: World) {
  if (!functionOpen(me, FUNCTION)) refuse();
  const phase = phaseOf(world, worldBoss);
  const round = roundOf(world, phase);
  // A newcomer gets a blank record that isn't stored until note is called; merely entering leaves
  // no trace.
  const fighter = round.fighters[me.userId] ?? { fought: 0, inspired: 0, revived: 0, isPaid: false };
  /** Called once nothing can be refused any more. */
  const note = (changes: Partial<Fighter>) => {
    // Builds on the fighter as read on entering. A second call in the same command would drop the
    // changes of the first, so pass everything at once.
    round.fighters[me.userId] = { ...fighter, ...changes };
  };
  // Resting lasts 30 seconds from the last attack: after one at second 1000, the next is free at
  // 1030. A fought of 0 means no rest.
  return {
    phase,
    round,
    fighter,
    note,
    isOn: phase.name === 'fight' && round.life > 0,
    isResting: world.seconds() < fighter.fought + REST,
  };
}

export const worldBossFights: Handlers = {
  getWorldBossInfo({ userId }, _, world) {
    const phase = phaseOf(world, worldBoss);
    const round = roundOf(world, phase);
    // Whoever hasn't taken part is shown zeros, without a record being made.
    const { fought = 0, inspired = 0, revived = 0, isPaid = false } = round.fighters[userId] ?? {};
    return {
      bossId: round.bossId,
      activityTime: phase.begun,
      nextTime: phase.next,
      curHP: round.life,
      maxHP: round.most,
      lastFightTime: fought,
      inspireTimes: inspired,
      times: revived,
      rewardFlag: Number(isPaid),
      damage: round.damage[userId] ?? 0,
      ...rankingOf(world, round, userId, SHOWN),
    };
  },

  worldBossFight(me, _, world) {
    const { round, fighter, note, isOn, isResting } = enter(me, world);
    if (!isOn || isResting) refuse(TOO_EARLY);
    const { showHero, reward3 } = modelData.getWorldBosssInfoById(round.bossId)!;
    const record = battle(me, titan(showHero, opensAt(FUNCTION), round), FightType.FIGHT_TYPE_WORLD_BOSS);
    // Each bonus adds the configured percentage to the base, not to the bonuses before it: at 10
    // percent, three of them give 1.3.
    const bonus = 1 + (fighter.inspired * configured(10_068)) / 100;
    const damage = strike(round, me.userId, damageIn(record) * bonus);
    note({ fought: world.seconds() });
    // The boss was alive when the attack was let through, so life at 0 here means this strike
    // finished it.
    if (!round.life) sendLetter(world, me.userId, { mail: letters.kill, rewards: reward3 });
    return {
      damage,
      percent: damage / round.most,
      fightData: { ...record, rewardItemList: give(me, SOULS) },
    };
  },

  getWorldBossRewrad(me, _, world) {
    const { phase, round, fighter, note } = enter(me, world);
    // The share can be fetched once, after the boss is down and before the rest begins; from then
    // on the letter brings it.
    if (phase.name === 'rest' || round.life || fighter.isPaid) refuse();
    note({ isPaid: true });
    return { itemVoList: give(me, modelData.getWorldBosssInfoById(round.bossId)!.reward2) };
  },

  buyWorldBossInspire(me, _, world) {
    const { fighter, note, isOn } = enter(me, world);
    const prices = readPrices(config(10_067));
    if (!isOn) refuse();
    // The list of prices is the limit, too: with three prices, a fourth bonus is refused.
    if (fighter.inspired >= prices.length) refuse(NO_MORE);
    payOne(me, DIAMONDS, prices[fighter.inspired]);
    note({ inspired: fighter.inspired + 1 });
    return undefined;
  },

  reviveWorldBoss(me, _, world) {
    const { fighter, note, isOn, isResting } = enter(me, world);
    // Only a running rest can be bought off.
    if (!isOn || !isResting) refuse();
    payOne(me, DIAMONDS, priceAfter(readPrices(config(10_069)), fighter.revived));
    // Clearing fought ends the rest at once, and the raised count goes into the next price.
    note({ fought: 0, revived: fighter.revived + 1 });
    return undefined;
  },
};
