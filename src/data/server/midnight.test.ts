import { expect, test } from 'vitest';
import ItemXmlId from '~/data/ItemXmlId';
import { enter } from '~/testing';

test('dialogs that sell for today keep no price of yesterday', async () => {
  const { open, nextDay } = await enter('max');
  const token = open('showBuyPanel', ItemXmlId.XUYUAN);
  const price = () => token.price.amounts[0]!.num;
  const first = price();
  for (let i = 0; i < 5; i++) token.buy();
  expect(price()).toBeGreaterThan(first);
  const dialogs = [open('showBuyCountUI', 2, 1), open('showKillGeneralSurePanel', undefined, 1, 3)];
  nextDay();
  expect(price()).toBe(first);
  expect(dialogs.map(({ isValid }) => isValid)).toEqual([false, false]);
});
