import { type EventShop, type Good, shops } from '~/data/events/eventShops';
import { eventDay } from '~/data/events/spans';
import type { ChargeRow } from '~/data/rows';
import type { CommandName } from '~/net/cmdConfig';
import type { AbstractItemVo } from '~/net/messages.generated';
import type { Handler, Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import type { World } from '../world';
import { notesOf } from './notes';
import { type Period, periodOf, runningPeriod, setOf } from './schedule';
import { soldIn } from './stock';
import { buy } from './verbs';

/** Shops of events: all of them follow from the table of shops. */

/** How most of them refuse. */
const REFUSES = { locked: -2, out: -4 };
const all = Object.values<EventShop>(shops);

const setIn = ({ sets }: EventShop, period: Period): number =>
  period.param || (sets ? setOf(period, sets()) : 1);

const goodsOf = (me: Player, shop: EventShop, world: World, period: Period): readonly Good[] =>
  shop.goods({ set: setIn(shop, period), day: eventDay(period, world.seconds()), level: me.level });

/** What the shops add to a command's answer. */
export function shopsIn(command: CommandName, me: Player, world: World): object {
  const told = all.flatMap((shop): object[] => {
    const period = shop.record === command && periodOf(world, shop.event, me);
    if (!period) return [];
    const bought = Object.entries(notesOf(me, period).bought).map(pair => pair.join('_'));
    return [
      {
        [shop.log]: bought.join('|'),
        ...(shop.set && { [shop.set]: setIn(shop, period) }),
        ...(shop.sold && { [shop.sold]: soldIn(world, period, goodsOf(me, shop, world, period)) }),
      },
    ];
  });
  return Object.assign({}, ...told);
}

/** The pack that a charge stands for is noted and given; what is sold out or over is refused before anything is paid. */
export function packFor(me: Player, { buyType, price }: ChargeRow, world: World): AbstractItemVo[] {
  const shop = all.find(one => one.buyType === buyType);
  if (!shop) return [];
  const period = runningPeriod(world, shop.event, me);
  const good = goodsOf(me, shop, world, period).find(({ money }) => money === price) ?? refuse();
  return buy(me, world, period, good, { ...REFUSES, ...shop.refuses }).itemVoList;
}

const buying = all.flatMap(shop => {
  const { buy: command, event, refuses } = shop;
  if (!command) return [];
  const handler = (me: Player, { id, num }: { id: number; num?: number }, world: World) => {
    const period = runningPeriod(world, event, me);
    const good = goodsOf(me, shop, world, period).find(one => one.id === id) ?? refuse();
    return buy(me, world, period, good, { num: num || 1, ...REFUSES, ...refuses });
  };
  return [[command, handler as Handler<CommandName>] as const];
});

/** Commands that tell of one shop alone. */
const own = all.flatMap(({ record, event }) => {
  if (record === 'getActivityData' || record === 'getActivityData2') return [];
  const handler = (me: Player, _: unknown, world: World) => {
    runningPeriod(world, event, me);
    return shopsIn(record, me, world);
  };
  return [[record, handler as Handler<CommandName>] as const];
});

export const eventShops: Handlers = Object.fromEntries([...buying, ...own]);
