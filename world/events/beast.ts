import { Tab, Token, WEAPONS } from '~/data/events/festival';
import modelData from '~/data/modelData';
import { type Handlers, instead } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { blowsOf, type Giant, payRanks, rankingOf, strike } from '../shared/giants';
import { readers, sendLetter } from '../shared/letters';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from '../shared/phases';
import { COINS, DIAMONDS, items } from '../tables/kit';
import { give, payOne } from '../things';
import type { World } from '../world';
import { festivalWith } from './festival';
import { notesOf } from './notes';
import type { Period } from './schedule';
import { shopsIn } from './shops';
import { claim, type Waiting, waitingIn } from './verbs';

/** The beast of the festival: prey of everybody, from eight in the morning to half past nine in the evening. */

const HOUR = 3600;
const OPENS = 8 * HOUR;
const LASTS = 13.5 * HOUR;
/** Seconds until it is back. */
const REST = 60;
/** Others strike once in so many seconds, and alone they need so long to kill it. */
const EVERY = 12;
const ALONE = 3 * HOUR;
/** Its life where nobody else is. */
const LIFE = 1_000_000_000;
const SHOWN = 50;
const letters = { ranks: 66, kill: 67 };
const PREY = items([DIAMONDS, 20], [COINS, 50_000]);

/** `open` as the game is told of it. */
const open: Record<string, number> = { before: 0, alive: 1, over: 2 };

/** What a weapon does, by the strength of who throws it, and what it brings. */
const weapons = [
  { least: 2, more: 2, score: 50, tokens: 5 },
  { least: 10, more: 10, score: 300, tokens: 30 },
] as const;
/** Chance of a throw that misses. */
const MISS = 0.05;

interface Beast extends Giant {
  /** Second of the round at which it lives again. */
  wakes: number;
}

/** Each day is a round. */
export const beast: Mode = {
  name: 'beast',
  round: startingAt(() => ['00:00']),
  phases: () => ({ before: OPENS, alive: LASTS, over: 0 }),
  begins: {
    over: (world, phase) => {
      // It was there on days on which no player came, too
      if (!isHunted(world, phase) && !festivalWith(Tab.BEAST, world, undefined, phase.since)) return;
      payRanks(world, preyOf(world, phase), modelData.getFestivalBossRanks() ?? {}, {
        mail: letters.ranks,
        time: phase.since,
      });
    },
  },
  goesOn: (world, phase) => {
    if (open[phase.name] && festivalWith(Tab.BEAST, world)) preyOf(world, phase);
  },
};

const isHunted = (world: World, { mode, round }: Phase): boolean => world.state.rounds[mode]?.round === round;

const endOf = ({ name, begun, since }: Phase): number =>
  name === 'before' ? 0 : name === 'over' ? since - begun : Number.POSITIVE_INFINITY;

/** It pays everybody, and comes back. */
function fall(world: World, prey: Beast, at: number, { begun }: Phase): void {
  prey.wakes = at + REST;
  const time = begun + at;
  sendLetter(world, readers(world, time), { mail: letters.kill, rewards: PREY, time });
}

/** The beast after all that the others have done to it. */
function preyOf(world: World, phase: Phase): Beast {
  const name = `beast ${phase.round}`;
  const now = world.seconds() - phase.begun;
  const prey = sharedIn(world, phase, (): Beast => {
    const alone = blowsOf(world, { name, every: EVERY }, 0, ALONE);
    const life = alone.reduce((sum, { damage }) => sum + damage, 0) || LIFE;
    return { life, most: life, seen: OPENS, wakes: 0, damage: {} };
  });
  const wake = (at: number) => {
    if (!prey.life && at >= prey.wakes) prey.life = prey.most;
  };
  const until = Math.min(now, endOf(phase));
  if (until <= prey.seen) return prey;
  for (const { at, userId, damage } of blowsOf(world, { name, every: EVERY }, prey.seen, until)) {
    wake(at);
    if (!prey.life) continue;
    strike(prey, userId, damage);
    if (!prey.life) fall(world, prey, at, phase);
  }
  wake(until);
  prey.seen = until;
  return prey;
}

/** For development: leaves it so much life; without any it has just been killed. */
export function woundBeast(world: World, share: number): number {
  const phase = phaseOf(world, beast);
  const prey = preyOf(world, phase);
  prey.life = Math.round(prey.most * Math.min(1, Math.max(0, share)));
  if (!prey.life) fall(world, prey, world.seconds() - phase.begun, phase);
  world.save();
  return prey.life;
}

const hunterOf = (me: Player, festival: Period) => notesOf(me, festival, () => ({ score: 0 }));

function hunt(me: Player, world: World) {
  const festival = festivalWith(Tab.BEAST, world, me) ?? refuse(-3);
  const phase = phaseOf(world, beast);
  return { festival, phase, prey: preyOf(world, phase), hunter: hunterOf(me, festival) };
}

/** Ids of the boxes that a hunter has opened; other tables of the festival have none below a hundred. */
const boxes = () => Object.values(modelData.getAllFestivalBossBoxs() ?? {});

export const unclaimedPrey = (me: Player, festival: Period): Waiting[] =>
  waitingIn(
    me,
    festival,
    boxes()
      .filter(({ need }) => hunterOf(me, festival).score >= need)
      .map(({ id, award }) => ({ id, rewards: award })),
  );

export const beastHunt: Handlers = {
  getActivityFestivalBossInfo: instead((me, _, world) => {
    const { phase, prey, hunter } = hunt(me, world);
    const { begun, next, name } = phase;
    const { rankList, rank } = rankingOf(world, prey, me.userId, SHOWN);
    return {
      open: open[name],
      openTime: name === 'over' ? next + OPENS : begun + OPENS,
      endTime: begun + OPENS + LASTS,
      reviveTime: prey.life ? 0 : begun + prey.wakes,
      hp: prey.life,
      hpMax: prey.most,
      killScore: hunter.score,
      damage: prey.damage[me.userId] ?? 0,
      myRank: rank,
      rankList,
      rewardLog: boxes()
        .flatMap(({ id }) => (hunter.taken.includes(id) ? id : []))
        .join('|'),
      ...shopsIn('getActivityFestivalBossInfo', me, world),
    };
  }),

  festivalBossFight(me, { type }, world) {
    const { phase, prey, hunter } = hunt(me, world);
    const weapon = weapons[type] ?? refuse();
    if (phase.name !== 'alive') refuse(-3);
    // Somebody else was quicker
    if (!prey.life) refuse();
    payOne(me, WEAPONS[type]!, 1);
    const force = Math.random() < MISS ? 0 : weapon.least + weapon.more * Math.random();
    hunter.score += weapon.score;
    const itemVoList = give(me, items([Token.BEAST, weapon.tokens]));
    // What all share stays changed after a refusal: it comes last
    const damage = strike(prey, me.userId, force * me.capacity);
    if (!prey.life) fall(world, prey, world.seconds() - phase.begun, phase);
    world.save();
    return { damage, hp: prey.life, killScore: hunter.score, itemVoList };
  },

  getFestivalBossReward(me, { id }, world) {
    const { festival, hunter } = hunt(me, world);
    const box = modelData.getFestivalBossBoxs(id) ?? refuse(-2);
    return claim(me, festival, { id, rewards: box.award }, hunter.score >= box.need);
  },
};
