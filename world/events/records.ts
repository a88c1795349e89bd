import { type ClaimLadder, ladders } from '~/data/events/ladders';
import type { CommandName } from '~/net/cmdConfig';
import type { Fields } from '~/net/codec';
import { comingHero } from '../commands/bosses';
import { rechargeOf } from '../commands/paying';
import type { Handler, Handlers } from '../handler';
import type { Player } from '../player';
import type { World } from '../world';
import { dailyOf } from './dailyRecharge';
import { eggsOf } from './eggs';
import { laddersIn } from './ladders';
import { rollsOf } from './luckyRolls';
import { catOf } from './moneyCat';
import { onlineGiftsOf } from './onlineGifts';
import { cardsOf, poolsIn } from './pools';
import { rechargingOf } from './recharging';
import { shopsIn } from './shops';
import { boxesOf, todaysSpecial, voucherOf } from './singleRewards';
import { talentsOf } from './talents';
import { thanksOf } from './thanks';
import { diceOf } from './tower';
import { vipShopOf } from './vipShop';
import { cheersOf } from './wings';

/** Answers that many events share: each adds its own fields. */

type Part<N extends CommandName> = (me: Player, world: World, type?: number) => Fields<`${N}Back`>;

/** One a line, whoever comes next. Ladders and shops add theirs by themselves. */
const parts: { readonly [N in CommandName]?: readonly Part<N>[] } = {
  getActivityData: [
    (me, world) => ({ rechargeInfo: rechargeOf(me, world) }),
    // What was recharged at once, and spent
    rechargingOf,
    comingHero,
    onlineGiftsOf,
    rollsOf,
    talentsOf,
    thanksOf,
    voucherOf,
    vipShopOf,
    cardsOf,
    eggsOf,
    diceOf,
    cheersOf,
  ],
  getActivityData2: [dailyOf, catOf, boxesOf],
  getTotalRechargeActivityInfo: [(me, world, type) => (type === 3 ? todaysSpecial(me, world) : {})],
};

/** The answer to a command that tells of many events at once, or of one by its type. */
const recordOf = <N extends CommandName>(
  name: N,
  me: Player,
  world: World,
  type?: number,
): Fields<`${N}Back`> =>
  Object.assign(
    laddersIn(name, me, world, type),
    shopsIn(name, me, world, type),
    poolsIn(name, me, world),
    ...((parts[name] ?? []) as readonly Part<N>[]).map(part => part(me, world, type)),
  );

/** Commands that ask for nothing but such a record. */
export const eventRecords: Handlers = Object.fromEntries(
  [
    ...new Set([...Object.keys(parts), ...Object.values<ClaimLadder>(ladders).map(({ record }) => record)]),
  ].map(name => [
    name,
    ((me, body: { type?: number }, world) =>
      recordOf(name as CommandName, me, world, body.type)) as Handler<CommandName>,
  ]),
);
