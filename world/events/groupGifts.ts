import { moneyOf } from '~/data/kit/money';
import modelData from '~/data/modelData';
import type { ActivityElevenRow, ChargeRow } from '~/data/rows';
import type { ElevenVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { readers, sendLetter } from '../shared/letters';
import { moments } from '../shared/moments';
import { DIAMONDS, items } from '../tables/kit';
import type { World } from '../world';
import { notesOf, sharedOf } from './notes';
import { type Period, periodOf, runningPeriod } from './schedule';

/** Gifts that a group buys. Paying for one is a promise: what it holds comes by letter when the event is over. */

const GROUPS = 82;
const letters = { full: 68, back: 69, box: 77 };
/** Diamonds that come back for each unit of money, when a group stays too small. */
const BACK = 8;
/** What part of a group the others are in the end: most need no more than some help. The gifts take turns. */
const shares = [1.2, 1.05, 0.5, 1.1, 1.15];

const gifts = (): ActivityElevenRow[] =>
  modelData.getActivityElevenInfoById(0, false, true) as ActivityElevenRow[];
const box = (): ActivityElevenRow | undefined =>
  Object.values(modelData.data?.ActivityElevens ?? {}).find(({ isBigBox }) => isBigBox);

const joinedIn = (world: World, period: Period) =>
  sharedOf(world, period, 'groups', () => ({ sizes: {} as Record<number, number> }));

/** How many players have a gift by now. */
function sizeOf(world: World, period: Period, { id, people }: ActivityElevenRow): number {
  const { name, round, beginTime, endTime, turn } = period;
  const share = shares[(id + turn) % shares.length]!;
  const others = moments(
    `${name} ${round} ${id}`,
    (endTime - beginTime) / (share * people),
    beginTime,
    Math.min(world.seconds(), endTime),
  );
  return others.length + (joinedIn(world, period).sizes[id] ?? 0);
}

const sum = (numbers: readonly number[]): number => numbers.reduce((all, one) => all + one, 0);

/** A player pays for a gift, once. */
export function joinGroup(me: Player, { price }: ChargeRow, world: World): [] {
  const period = runningPeriod(world, GROUPS, me);
  const gift = gifts().find(({ money }) => money === price) ?? refuse();
  // Ordered in time and paid later: the letters are out
  if (world.isHonouring && world.state.running[GROUPS]?.round !== period.round) refuse();
  const { taken } = notesOf(me, period);
  if (taken.includes(gift.id)) refuse(-1);
  taken.push(gift.id);
  const { sizes } = joinedIn(world, period);
  sizes[gift.id] = (sizes[gift.id] ?? 0) + 1;
  world.save();
  return [];
}

export const groupGifts: Handlers = {
  getActivityElevenInfo(me, _, world) {
    const period = periodOf(world, GROUPS, me);
    if (!period) return {};
    const { taken } = notesOf(me, period);
    const info: ElevenVo[] = gifts().map(gift => ({
      id: gift.id,
      canGet: Number(taken.includes(gift.id)),
      people: sizeOf(world, period, gift),
    }));
    const all = box();
    // The box counts all of them, and nobody buys it
    if (all) info.unshift({ id: all.id, canGet: 0, people: sum(info.map(({ people }) => people)) });
    return { info };
  },
};

/** Brings what was promised, or diamonds for it, and the box of the whole server. */
export function endGroups(world: World, period: Period): void {
  const time = Math.min(period.endTime, world.seconds());
  const sizes = new Map(gifts().map(gift => [gift, sizeOf(world, period, gift)]));
  for (const me of world.players()) {
    if (!me.own.login) continue;
    const { taken } = notesOf(me, period);
    for (const [gift, size] of sizes) {
      if (!taken.includes(gift.id)) continue;
      const isFull = size >= gift.people;
      const price = moneyOf(gift.money);
      sendLetter(world, me.userId, {
        mail: isFull ? letters.full : letters.back,
        values: [price],
        rewards: isFull ? gift.reward : items([DIAMONDS, BACK * price]),
        time,
      });
    }
  }
  const all = box();
  if (all && sum([...sizes.values()]) >= all.people)
    sendLetter(world, readers(world), { mail: letters.box, values: [all.people], rewards: all.reward, time });
}
