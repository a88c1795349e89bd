import { type Growth, growth, isPaid, type Keeper, type Price, returnedBy } from '~/data/growth';
import { type Amount, Costs } from '~/data/kit/costs';
import RelicVo from '~/data/vo/RelicVo';
import RuneVo from '~/data/vo/RuneVo';
import type { AbstractItemVo } from '~/net/messages.generated';
import { ballForm, equipForm, type Form, heroForm, relicForm, runeForm } from './forms';
import type { Player } from './player';
import { refuse } from './refusal';
import { countOf, giveOne, type Kind, payOne, piecesOf, remove, SHORT, single } from './things';
import { functionOpen } from './wear';

/** How a player's things grow: by the same records as the game's panels, and for what they ask. */

export type Way = keyof typeof growth;

/** There is no step left to take back. */
const AT_BOTTOM = -2;

const recordOf = <Thing>(way: Way) => growth[way] as unknown as Growth<Thing>;

/** The functions that open some of the ways. */
const functions: { [W in Way]?: number } = {
  awakening: 18,
  breach: 19,
  contract: 26,
  shield: 27,
  petLevel: 29,
  petStar: 29,
  petEvolution: 29,
  dragonBall: 29,
  relicLevel: 31,
  relicAdvance: 31,
  starPower: 37,
  enchantment: 43,
  runeSeal: 47,
  gemSoul: 51,
  magicWeapon: 52,
  research: 55,
  specialisation: 55,
  sacrifice: 62,
};

export const isWayOpen = (me: Player, way: Way): boolean => functionOpen(me, functions[way] ?? 0);

/** Whose things grow. Spare pieces are looked at one by one. */
export const keeperOf = (me: Player, spare: Partial<Keeper> = {}): Keeper => ({
  level: me.level,
  title: me.title,
  count: id => countOf(me, id),
  functionOpen: id => functionOpen(me, id),
  heroes: [],
  equips: [],
  runes: [],
  relics: [],
  dragonBalls: [],
  ...spare,
});

/** What a command answers when the way is not open or a condition doesn't hold, at the top, or when something is short. */
interface Results {
  gate?: number;
  top?: number;
  short?: number;
  spares?: number;
}

/** What can be used up for a step, and where the rules look for it. */
const spareForms = {
  3: ['equips', equipForm],
  4: ['heroes', heroForm],
  5: ['runes', runeForm],
  9: ['relics', relicForm],
  12: ['dragonBalls', ballForm],
} as const;

/** Pays with experience items, the small ones first. Answers what was given too much. */
function feed(me: Player, { missing, from }: NonNullable<Price['experience']>): number {
  let left = missing;
  for (const { id, num: worth } of from.toSorted((a, b) => a.num - b.num)) {
    const used = Math.min(countOf(me, id), Math.ceil(Math.max(0, left) / worth));
    payOne(me, id, used);
    left -= used * worth;
  }
  return -left;
}

/** Takes what the next step costs, without spare pieces; refuses when it can't be made. Answers experience left over. */
export function payStep<Thing>(
  me: Player,
  way: Way,
  thing: Thing,
  results: Results = {},
  spare: Partial<Keeper> = {},
): number {
  const record = recordOf<Thing>(way);
  const { gate = -1, top = -1, short = SHORT } = results;
  if (record.level(thing) >= record.top(thing)) refuse(top);
  const price = record.price(thing) ?? refuse(top);
  const keeper = keeperOf(me, spare);
  const conditions = record.gates?.(thing, keeper) ?? [];
  if (!isWayOpen(me, way) || !conditions.every(({ holds }) => holds)) refuse(gate);
  // All or nothing: whoever takes many steps keeps those before the one that is refused
  if (!isPaid({ ...price, spares: 0 }, keeper)) refuse(short);
  for (const { id, num } of price.items) payOne(me, id, num);
  return price.experience ? feed(me, price.experience) : 0;
}

/** Uses up spare pieces, which must be just as many as the step asks for. What they had cost comes back. */
function useUp<Thing>(
  me: Player,
  way: Way,
  thing: Thing & { id: number },
  kind: number,
  ids: readonly number[],
  result: number,
): Amount[] {
  const record = recordOf<Thing>(way);
  if (ids.length !== (record.price(thing)?.spares ?? 0)) refuse(result);
  const [list, form] = spareForms[kind as keyof typeof spareForms] ?? [];
  return ids.flatMap(id => {
    const piece = piecesOf(me, kind as Kind).find(one => one.id === id) ?? refuse(result);
    // A stack can spare a copy for the one of it that grows
    const isOwn = id === thing.id;
    const vo = form!.of({ ...piece, id: isOwn ? 0 : id, num: 1 } as never);
    if ((isOwn && piece.num < 2) || !record.spares?.(thing, keeperOf(me, { [list!]: [vo] }))) refuse(result);
    remove(me, kind as Kind, id);
    return spentOn(vo);
  });
}

/** All that was spent on a thing. */
export function spentOn(vo: object): Amount[] {
  const { runeLevel, runeGrade, runeSeal, relicLevel } = growth;
  if (vo instanceof RuneVo)
    return new Costs().addItems([runeLevel, runeGrade, runeSeal].flatMap(way => way.refund(vo))).list();
  if (vo instanceof RelicVo) return relicLevel.refund(vo);
  return 'getAllCostList' in vo ? (vo as { getAllCostList(): Amount[] }).getAllCostList() : [];
}

/** Gives amounts back, whatever they are of. */
export const giveAll = (me: Player, given: Amount[]): AbstractItemVo[] =>
  given.filter(({ num }) => num > 0).map(({ id, num }) => giveOne(me, id, num));

/** One step of a piece. Answers what comes back to the player. */
export function step<Data, Vo extends { id: number }>(
  me: Player,
  form: Form<Data, Vo>,
  way: Way,
  id: number,
  results: Results = {},
  spares: readonly number[] = [],
): AbstractItemVo[] {
  const kind = form.kind as Kind;
  const piece = piecesOf(me, kind).find(one => one.id === id) ?? refuse();
  const vo = form.of(piece as Data);
  const surplus = payStep(me, way, vo, results);
  const given = useUp(me, way, vo, kind, spares, results.spares ?? SHORT);
  const record = single(me, kind, id)!;
  form.enter(record as Data, recordOf<Vo>(way).next(vo));
  if (surplus) Object.assign(record, { enchantmentExp: surplus });
  return giveAll(me, given);
}

/** Takes back the last step of a piece, or all steps where they are given up at once. Answers what comes back. */
export function stepBack<Data, Vo extends object>(
  me: Player,
  form: Form<Data, Vo>,
  way: Way,
  id: number,
): AbstractItemVo[] {
  const piece = (single(me, form.kind as Kind, id) ?? refuse()) as Data;
  const record = recordOf<Vo>(way);
  const now = form.of(piece);
  const then = record.before?.(now) ?? refuse();
  if (record.level(then) < 0 || record.level(then) >= record.level(now)) refuse(AT_BOTTOM);
  form.enter(piece, then);
  return giveAll(me, returnedBy(record, now));
}
