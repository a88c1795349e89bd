/*
 * Feeds `linkBonuses` rows of holders and compares place by place; 0 and undefined both stand for
 * a free mine.
 */
import { expect, it } from 'vitest';
import { linkBonuses } from './rules';

it.each([
  ['free mines have none', [0, 0, undefined], [0, 0, 0]],
  ['neighbours of one server help each other', [7, 7, 8, 0, 8], [1000, 1000, 0, 0, 0]],
  ['the longer the row the more', [8, 7, 7, 7, 8, 8], [0, 2000, 2000, 2000, 1000, 1000]],
])('%s', (_, holders, bonuses) => expect(linkBonuses(holders)).toEqual(bonuses));
