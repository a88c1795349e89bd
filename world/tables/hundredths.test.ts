/*
 * Buys everything on offer in two worlds, one with the usual tables and one with those in
 * hundredths, and expects the same outcome. `sold` plays one world through and returns orders,
 * role and event totals, with money put through `moneyOf` so that the two can be compared.
 */
import { afterAll, expect, test } from 'vitest';
import { moneyOf } from '~/data/kit/money';
import { useGame } from '~/data/lookups/game';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import { known, setEvent } from '../events/schedule';
import { morning, visit } from '../testing';
import { checkTables } from './check';
import { countInHundredths, inHundredths } from './hundredths';
import { tables } from './index';

// The settings of the game are shared by the module, so the usual ones are put back at the end.
afterAll(() => useGame({ unit: 1, channel: 'default', rechargeLevel: 'default' }));

/** What becomes of each charge, and of all that goes by money. */
function sold(all: TablesRecord) {
  // The world gets a copy, so nothing it does to its rows can reach the tables that the test reads
  // again.
  modelData.addData(structuredClone(all));
  const world = morning();
  const player = visit(world, 'mid');
  for (const event of known) setEvent(world, event, { days: 3 });
  // `inHundredths` keeps only the charges of the default channel, so those of this other channel
  // would have no counterpart.
  const orders = Object.values(modelData.getChargeData())
    .filter(({ channel }) => channel !== 'miniGame')
    .map(({ id, name }) => [id, name, player.ask('rechargeOrder', { id }).result]);
  // Only orders that were accepted are paid; the refused ones stay in `orders` and are compared
  // too.
  const ids = orders.flatMap(([id, , result]) => (result === 1 ? Number(id) : []));
  for (const id of ids) player.ask('recharge', { id });
  const { vipLv, diamond, totalRecharge } = player.me();
  const told = player.ask('getActivityData', {}).body;
  return {
    orders,
    role: [vipLv, diamond, moneyOf(totalRecharge)],
    events: [told.hasBreakEggNum, moneyOf(told.total), moneyOf(told.total2), told.totalSpecialId],
  };
}

test('in hundredths everything is sold and counted as it is otherwise', () => {
  const usual = sold(tables);
  // Has to come after the first run, which counts in the usual unit, and before the second.
  countInHundredths();
  const regional = inHundredths(tables);
  expect(checkTables(regional)).toEqual([]);
  // The price is scaled, but `firstNum` is not among the money columns and stays as it was.
  expect(regional.Charges![1]).toMatchObject({ price: 600, firstNum: 60 });
  const here = sold(regional);
  expect(here).toEqual(usual);
  // Two worlds that refused every order would be equal as well, so a good number must have gone
  // through.
  expect(here.orders.filter(([, , result]) => result === 1).length).toBeGreaterThan(50);
});
