import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import modelData from '~/data/modelData';
import type { AbstractItemVo } from '~/net/messages.generated';
import { bag } from './commands/bag';
import { playerOf } from './login';
import type { Player } from './player';
import { Refusal } from './refusal';
import { tables } from './tables';
import { countOf, giveOne } from './things';
import { World } from './world';

const { data } = modelData;
let world: World;
let me: Player;

beforeAll(() => modelData.addData(structuredClone(tables)));
afterAll(() => {
  modelData.data = data;
});
beforeEach(() => {
  world = new World();
  me = structuredClone(playerOf(world, 'mid'));
});

/** What the use of an item gives, "id×count", or the result with which it is refused. */
function use(itemId: number, num: number): string[] | number {
  try {
    const { itemVoList = [] } = bag.useItemSend!(me, { itemId, num }, world) as {
      itemVoList?: AbstractItemVo[];
    };
    return itemVoList.map(line => `${line.itemId}×${line.num}`);
  } catch (error) {
    if (error instanceof Refusal) return error.result;
    throw error;
  }
}

it.each<[string, item: number, owned: number, num: number, given: string[] | number]>([
  ['opens several at once', 20001, 3, 2, ['10001×20000']],
  ['gives the chosen thing', 20052, 2, -2, ['30702×1']],
  ['has no fourth choice', 20052, 2, -4, -1],
  ['opens only one a time', 20906, 2, 2, -1],
  ['joins whole sets only', 20094, 40, 40, -1],
  ['opens no more than there are', 20001, 1, 2, -1000],
  ['leaves keepsakes alone', 20701, 1, 1, -9999],
])('%s', (_, item, owned, num, given) => {
  giveOne(me, item, owned);
  expect(use(item, num)).toEqual(given);
  if (typeof given !== 'number') expect(countOf(me, item)).toBe(owned - Math.max(1, num));
});

it('draws what a chest promises, and heroes for whole sets of their souls', () => {
  const stars = (lines: string[] | number) =>
    (lines as string[]).map(line => modelData.getHeroXmlInfo(Number.parseInt(line, 10))?.star);
  giveOne(me, 20803, 2);
  expect(stars(use(20803, 2))).toEqual([4, 4]);
  giveOne(me, 20094, 60);
  expect(stars(use(20094, 60))).toEqual([3, 3]);
});

it('refuses what has gone off', () => {
  giveOne(me, 20905, 1);
  me.backpackList.at(-1)!.gainTime = world.seconds() - 4 * 86_400;
  expect(use(20905, 1)).toBe(-1);
});
