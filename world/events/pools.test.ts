/*
 * Checks the pools twice over: first each pool's tables against its told odds, then the commands
 * that draw from them. The later tests start an event in the shared world, set what the player
 * holds, draw until nothing is left, and compare answers, refusal codes and the log.
 */
import { expect, it, test } from 'vitest';
import { type PoolEvent, poolEvents, poolOdds, poolOf } from '~/data/events/pools';
import modelData from '~/data/modelData';
import { seeded } from '~/engine/random';
import { desk, visit } from '../testing';
import { countOf, giveOne } from '../things';
import { setEvent } from './schedule';
import { drawLeft } from './verbs';

const here = desk();

it.each(poolEvents)('the pool of event $event is as large as its tiers, and its odds are told', event => {
  const rules: PoolEvent = event;
  const { rewards, key } = poolOf(modelData.getFlipCardsById(rules.event));
  const odds = poolOdds(rules);
  expect(rewards).toHaveLength(odds.length);
  // All keys that the last draws need can be earned
  const row = modelData.getFlipCardsById(rules.event)!;
  // Adds up only the key in a list of id_num pairs: with key 7, '7_2,3_50,7_1' makes 3.
  const sum = (list: string) =>
    list
      .split(',')
      .map(one => one.split('_').map(Number))
      .reduce((all, [id, num]) => all + (id === key ? num! : 0), 0);
  const earned = modelData.getFlipCardTasks(rules.event).reduce((all, one) => all + sum(one.rewards), 0);
  // Exact on purpose: a key too many fails as well as one too few.
  expect(earned).toBe(sum(row.costs));

  // A fixed seed gives the same draws in each run, so the tolerance below cannot fail by chance.
  const chance = seeded(rules.event);
  const draws = Array.from({ length: 10_000 }, () => drawLeft(odds, [], chance)!.id);
  let from = 0;
  for (const [size, told] of rules.tiers) {
    // Tiers take up ids one after another, so sizes 1 and 3 would cover id 0 and ids 1 to 3. Of
    // 10,000 draws, 250 hits divided by 100 are 2.5 percent.
    const found = draws.filter(id => id >= from && id < from + size).length / 100;
    expect(Math.abs(found - told)).toBeLessThan(1.5);
    from += size;
  }
});

test('boxes cost diamonds, then keys; each opens once and holds another reward', () => {
  const { world } = here;
  const player = visit(world, 'max');
  setEvent(world, 71, { days: 3 });
  const open = (pos: number, type = 71) => player.ask('dropBoxActivity', { type, pos });
  const told = () => player.ask('getActivityData2', {}).body;
  const { key } = poolOf(modelData.getFlipCardsById(71));
  world.edit(player.me().userId, me => {
    me.backpackList = me.backpackList.filter(({ itemId }) => itemId !== key);
  });
  const { diamond } = player.me();
  const first = [9, 1, 2, 3].map(pos => open(pos).body.rewardIndex);
  // Box 9 is open already, 0 and 10 lie outside the nine, 4 is closed but there is no key to pay
  // for it, and 99 is no event with boxes.
  expect([open(9).result, open(0).result, open(10).result, open(4).result, open(4, 99).result]).toEqual([
    -1, -1, -1, -2, -3,
  ]);
  // Nine keys pay for exactly the five boxes left, which is why none remains below.
  world.edit(player.me().userId, me => void giveOne(me, key, 9));
  const all = [...first, ...[4, 5, 6, 7, 8].map(pos => open(pos).body.rewardIndex)];
  expect(all.toSorted()).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8]);
  expect([open(5).result, countOf(player.me(), key)]).toEqual([-1, 0]);
  expect(told()).toMatchObject({
    luckBoxIndex: 71,
    luckBoxLog: all.map((reward, i) => `${[9, 1, 2, 3, 4, 5, 6, 7, 8][i]}_${reward}`).join('|'),
  });
  // Prizes of diamonds lie in it, too
  expect(player.me().diamond).toBe(diamond - 2000 + 6500);
  setEvent(world, 71, { days: 3 });
  expect(told().luckBoxLog).toBe('');
});

test('a card also brings the coins that it sells, and a shot needs no place', () => {
  const { world } = here;
  const player = visit(world, 'max');
  for (const type of [19, 20]) setEvent(world, type, { days: 3 });
  world.edit(player.me().userId, me => void giveOne(me, 20_321, 8));
  const { coins } = player.me();
  const { itemVoList } = player.ask('flipCardActivity', { pos: 3 }).body;
  // The card's prize may hold coins itself, and the 1000 sold with it are not in the list, so both
  // are added up.
  const shown = itemVoList.filter(({ itemId }) => itemId === 10_001).reduce((sum, { num }) => sum + num, 0);
  expect(player.me().coins).toBe(coins + 1000 + shown);
  const shots = Array.from({ length: 8 }, () => player.ask('shootArrowActivity', {}).body.rewardIndex);
  expect(shots.toSorted()).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  // An empty pool is noticed before payment, hence -1 and not the code for lacking the price.
  expect(player.ask('shootArrowActivity', {}).result).toBe(-1);
  expect(player.ask('getActivityData', {}).body.shootArrowLog).toBe(shots.join('|'));
});
