/*
 * Each case asks for one command three times: once to learn its price, then with one less than
 * that, then with exactly that. The price is read off as the difference in the player's purse, so
 * no amounts are written down here. Player and world are rewound before the second and the third
 * ask. A reply that is a number counts as a refusal.
 */
import { expect, it } from 'vitest';
import modelData from '~/data/modelData';
import type { CommandName } from '~/net/cmdConfig';
import { setEvent } from './events/schedule';
import type { Player } from './player';
import { desk } from './testing';
import { countOf, currencies, giveOne } from './things';

const here = desk('max');

/** How many there are of all that can be counted. */
const purse = (me: Player): [id: number, num: number][] =>
  [...Object.keys(currencies), ...me.backpackList.map(({ itemId }) => itemId)].map(id => [
    Number(id),
    countOf(me, Number(id)),
  ]);

/** The first that is at least at that level. */
const grown = (list: readonly object[], key: string, level: number) => ({
  id: (list as Record<string, number>[]).find(one => one[key]! >= level)?.id,
});

// A body that depends on what the player owns is a function, and the last entry sets up what the
// command needs before the snapshot.
it.each<[CommandName, body?: object | ((me: Player) => object), prepare?: (me: Player) => void]>([
  ['corpsDonate', { type: 3 }],
  ['corpsRename', { name: '新名', iconTitle: '新' }],
  ['createCorps', { name: '新名', iconTitle: '新' }, me => Object.assign(me, { corpsId: 0 })],
  ['refreshCorpsShop'],
  ['buyCorpsShop', { location: 0 }, () => here.ask('getCorpsShopInfo')],
  ['shop_Buy', { id: 20_016, num: 2 }],
  ['buyLevy', { count: 1 }],
  ['buySuperKac', { kacId: 5 }],
  ['buyGrowthFund', {}, ({ own }) => Object.assign(own.recharge, { growthFundFlag: 0 })],
  ['buyDailyDungeonCount', { id: 1, count: 2 }],
  ['buyArenaCount', { count: 2 }],
  ['resetKillGeneral', { type: 1 }],
  ['changeName', { name: '新名' }],
  ['magicTrainMedalReset'],
  [
    'petActivate',
    { petId: 1 },
    me => [Object.assign(me, { petList: [] }), giveOne(me, modelData.getPetById(1)!.fragmentId, 999)],
  ],
  ['goldenRoadLevelUpShip', {}, ({ own }) => Object.assign(own.voyage, { quality: 1, isOut: false })],
  ['generalRebirth', me => grown(me.generalList, 'level', 2)],
  ['generalDegeneration', me => grown(me.generalList, 'intensifyLevel', 1)],
  ['equipBreachReturn', me => grown(me.equipmentList, 'breachLevel', 1)],
  ['relicLevelUpReturn', me => grown(me.relicList, 'level', 2)],
  ['exchangeActivity', { id: 8011, num: 1 }, () => setEvent(here.world, 8, {})],
  ['buyActivityGroupon', { id: 1 }, () => setEvent(here.world, 23, {})],
  ['skyDragonActivity', {}, () => setEvent(here.world, 59, {})],
])('%s takes its price, and nothing from who has less', (name, body = {}, prepare) => {
  const { world } = here;
  prepare?.(here.me);
  // Taken after the preparation, so that every rewind keeps it.
  const [rich, state] = structuredClone([here.me, world.state]);
  // Built from the snapshot, so all three asks name the same hero or item even after the first has
  // changed it.
  const ask = () => here.ask(name, (typeof body === 'function' ? body(rich) : body) as never);
  expect(ask()).not.toBeTypeOf('number');
  // Only what went down counts; things gained are left out.
  const price = purse(rich).filter(([id, num]) => countOf(here.me, id) < num);
  expect(price).toHaveLength(1);
  const [[id, had]] = price as [[number, number]];
  const paid = had - countOf(here.me, id);

  /** All stands as before, but for how many there are to pay with. */
  const hold = (num: number) => {
    here.me = structuredClone(rich);
    // Cloned anew each time, since an ask may change the state and the snapshot serves twice.
    Object.assign(world.state, structuredClone(state));
    // With 500 had and a price of 20, `hold(19)` gives -481 and leaves 19.
    giveOne(here.me, id, num - had);
    // The two clones hold separate copies of the player; this makes them one again.
    world.state.players[here.me.userId] = here.me;
  };
  hold(paid - 1);
  const before = structuredClone(world.state.players);
  expect(ask()).toBeTypeOf('number');
  // Compares all players, not just the one who asks.
  expect(world.state.players).toEqual(before);
  hold(paid);
  expect(ask()).not.toBeTypeOf('number');
  expect(countOf(here.me, id)).toBe(0);
});
