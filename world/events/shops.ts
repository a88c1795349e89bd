import { type EventShop, type Good, shops } from '~/data/events/eventShops';
import { type ClaimLadder, ladders } from '~/data/events/ladders';
import { eventDay } from '~/data/events/spans';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import type { CommandName } from '~/net/cmdConfig';
import type { AbstractItemVo } from '~/net/messages.generated';
import { type Handler, type Handlers, instead } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import type { World } from '../world';
import { claimStep } from './ladders';
import { notesOf } from './notes';
import { dayOf, type Period, periodOf, setOf, standing } from './schedule';
import { soldIn } from './stock';
import { buy } from './verbs';

/** Shops of events: all of them follow from the table of shops. */

/** How most of them refuse. */
const REFUSES = { locked: -2, out: -4 };
const CLOSED = -3;
const all = Object.values<EventShop>(shops);
type Fieldset = Readonly<Record<string, unknown>>;

const setIn = ({ sets, turnsDaily }: EventShop, period: Period, world: World): number =>
  period.param || (sets ? setOf(turnsDaily ? dayOf(world, period) : period, sets()) : 1);

/** The period in which a shop sells now. */
function sellingIn({ event, days, opens, log }: EventShop, me: Player, world: World): Period | undefined {
  if (!days) return periodOf(world, event, me);
  const from = modelData.getFunctionOpen(opens ?? 0)?.days ?? 0;
  return world.day(me) >= from ? standing(world, `shop ${log}`, days) : undefined;
}

const goodsOf = (me: Player, shop: EventShop, world: World, period: Period): readonly Good[] =>
  shop.goods({ set: setIn(shop, period, world), day: eventDay(period, world.seconds()), level: me.level });

/** What was bought, as logs tell it. */
export const boughtIn = (me: Player, period: Period, isOnce = false): string =>
  Object.entries(notesOf(me, period).bought)
    .map(pair => (isOnce ? pair[0] : pair.join('_')))
    .join('|');

/** The span for which a shop's limits hold: the event, or its present day. */
const spanOf = (world: World, { isDaily }: EventShop, period: Period): Period =>
  isDaily ? dayOf(world, period) : period;

/** How much of its goods all players together have bought. */
export const soldBy = (me: Player, shop: EventShop, world: World, period: Period) =>
  soldIn(world, period, goodsOf(me, shop, world, period));

/** What the shops add to a command's answer. Some are asked for by the type of their event. */
export function shopsIn(command: CommandName, me: Player, world: World, type?: number): object {
  const told = all.flatMap((shop): object[] => {
    const isMeant = shop.record === command && (!type || shop.event === type);
    const period = isMeant && sellingIn(shop, me, world);
    if (!period) return [];
    return [
      {
        ...(shop.log && { [shop.log]: boughtIn(me, spanOf(world, shop, period), shop.isOnce) }),
        ...(shop.listed && { [shop.listed]: goodsOf(me, shop, world, period).map(({ id }) => id) }),
        ...(shop.set && { [shop.set]: setIn(shop, period, world) }),
        ...(shop.sold && { [shop.sold]: soldBy(me, shop, world, period) }),
      },
    ];
  });
  return Object.assign({}, ...told);
}

/** The pack that a charge stands for is noted and given; what is sold out or over is refused before anything is paid. */
export function packFor(me: Player, { buyType, price, type2 }: ChargeRow, world: World): AbstractItemVo[] {
  const shop = all.find(one => one.buyType === buyType);
  if (!shop) return [];
  const period = sellingIn(shop, me, world) ?? refuse(CLOSED);
  const good =
    goodsOf(me, shop, world, period).find(
      ({ money, charge = type2 }) => money === price && charge === type2,
    ) ?? refuse();
  return buy(me, world, spanOf(world, shop, period), good, { ...REFUSES, ...shop.refuses }).itemVoList;
}

/**
 * Buys a good of a shop. Answers nothing when the command means none of them, as where it claims something else, too:
 * `buyGood('…', me, body, world) ?? …`.
 */
export function buyGood(
  command: CommandName,
  me: Player,
  body: { id: number; num?: number },
  world: World,
): ReturnType<typeof buy> | undefined {
  const meant = all.filter(
    one =>
      one.buy === command &&
      Object.entries(one.with ?? {}).every(([name, value]) => (body as Fieldset)[name] === value),
  );
  const open = meant.flatMap(shop => {
    const period = sellingIn(shop, me, world);
    return period ? { shop, period } : [];
  });
  if (!meant.length) return undefined;
  if (!open.length) refuse(CLOSED);
  // Events share a command: the good tells whose it is
  for (const { shop, period } of open) {
    const good = goodsOf(me, shop, world, period).find(({ id }) => id === body.id);
    const refuses = { ...REFUSES, ...shop.refuses };
    if (good) return buy(me, world, spanOf(world, shop, period), good, { num: body.num || 1, ...refuses });
  }
  return refuse();
}

const buying = all.flatMap(({ buy: command }) => {
  if (!command) return [];
  // An event can have ladders, too, which share the command
  const handler = (me: Player, body: { id: number }, world: World) =>
    buyGood(command, me, body, world) ?? claimStep(command, me, body, world) ?? refuse();
  return [[command, instead(handler as Handler<CommandName>)] as const];
});

/** Answers that tell of ladders as well: `records.ts` gives them. */
const common = new Set(Object.values<ClaimLadder>(ladders).map(({ record }) => record));
/** Commands that tell of one shop alone. */
const own = all.flatMap(shop => {
  const { record } = shop;
  if (common.has(record)) return [];
  const handler = (me: Player, _: unknown, world: World) => {
    if (!sellingIn(shop, me, world)) refuse(CLOSED);
    return shopsIn(record, me, world);
  };
  return [[record, handler as Handler<CommandName>] as const];
});

export const eventShops: Handlers = Object.fromEntries([...buying, ...own]);
