/*
 * Tries the messages of the server against a handful of table rows and one server, loaded once
 * before the tests. Values are written plain and as rich text, and `parseMarkup` reads the latter
 * back, so that words and colours are checked apart. Whole templates with their gaps and places
 * follow, and at the end the helpers of `activeData` that write values in the words of the logs.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import { parseMarkup } from '~/engine/text/markup';
import { fillMessage, fillPlaces, inBubble, inLog, onDark, returnMsg, writeValue } from './logs';

beforeAll(() => {
  // The hero's star 5 and rank 6 differ on purpose: kind 1 takes its colour from the star, kind 12
  // from the rank. The item 20002 has no quality at all and so falls back to the colour of the
  // pieces.
  modelData.addData({
    Generals: { 101: { id: 101, name: '苍狼', star: 5, generalRank: 6 } },
    Equipments: { 30001: { id: 30001, name: '长剑', star: 3 } },
    Items: { 10001: { id: 10001, name: '金币', borderColor: 4 }, 20002: { id: 20002, name: '旧币' } },
    Titles: { 3: { id: 3, name: '骑士', name2: '忠勇骑士' } },
    KillGeneralTypes: { 1: { id: 1, degree: '简单' } },
    LuckyRoulettes: { 8: { id: 8, reward: '4_101_2' } },
    Mines: { 5: { id: 5, page: 2, type: 3 } },
    GameLogs: { 7: { id: 7, value: ['征召', '成功'] } },
  } as unknown as TablesRecord);
  gameRoleDataManager.serverList = [{ zoneid: 4, name: '云海' }] as never;
});

/** Text and colour of each stretch. */
const runs = (markup: string) =>
  parseMarkup(markup).map(({ text, color }) => [text, color?.toString(16).padStart(6, '0')]);

describe('a value of a message', () => {
  // Levels count ten to a grade: 25 is the second grade and "+5", while 20 shows no "+0". A value
  // without "|" has no kind and reads as empty.
  test.each([
    ['0|甲', '甲'],
    ['0|甲|乙', '甲|乙'],
    ['12|101_0', '苍狼'],
    ['12|101_13', '真·苍狼+3'],
    ['12|101_20', '神·苍狼'],
    ['12|101_25', '神·苍狼+5'],
    ['12|101_30', '入魔·苍狼'],
    ['13|30001_9', '长剑+9'],
    ['13|30001_10', '卓越·长剑'],
    ['13|30001_12', '卓越·长剑+2'],
    ['13|30001_21', '完美·长剑+1'],
    ['14|0.125', '12.50%'],
    ['15|10001_1', '金币'],
    ['15|10001_3', '金币x3'],
    ['16|30', '30钻石'],
    ['1|101_30001_10001', '苍狼,长剑,金币'],
    ['5|8', '苍狼 X 2'],
    ['7|3', '忠勇骑士'],
    ['10|1', '简单'],
    ['11|{"itemId":10001,"num":5}', '金币x5'],
    ['18|4', '云海'],
    ['19|5', '2号矿山的金矿'],
    ['20|[{"name":"阿云","serverId":4},null]', '阿云(云海)  '],
    // What can't be known is left out
    ['99|1_2', ''],
    ['15|4', ''],
    ['11|{', ''],
    ['7', ''],
    ['', ''],
  ])('%s reads %s', (value, text) => {
    expect(writeValue(value, onDark, false)).toBe(text);
    // Read back from its markup, the rich text must give the same words as the plain one.
    expect(
      runs(writeValue(value, onDark))
        .map(([run]) => run)
        .join(''),
    ).toBe(text);
  });

  test('is coloured by its quality or kind, as its place has it', () => {
    // The comma is a run of its own in the style's colour, which on dark ground happens to be that
    // of star 5 too.
    expect(runs(writeValue('1|101_10001', onDark))).toEqual([
      ['苍狼', 'eabf58'],
      [',', 'eabf58'],
      ['金币', 'd268ec'],
    ]);
    expect(runs(writeValue('12|101_1', onDark))).toEqual([['苍狼+1', 'f07757']]);
    expect(runs(writeValue('12|101_1', inBubble))).toEqual([['苍狼+1', 'c82b1f']]);
    expect(runs(writeValue('15|20002_1', inBubble))).toEqual([['旧币', '502f1d']]);
  });

  test('shows markup that a player typed as it is', () => {
    // The whole name must come back as one run in the colour of people, its tags unread.
    // Zero-width blanks are taken out before comparing.
    const [[text, colour]] = runs(writeValue('6|<color=#ff0000>红</c>', onDark)) as [[string, string]];
    expect([text.replaceAll('\u200b', ''), colour]).toEqual(['<color=#ff0000>红</c>', '67f6fe']);
  });
});

test('values stand between the pieces; what has no gap or no value is left out', () => {
  // Two pieces have one gap, so the second value is dropped; below, three pieces have two gaps and
  // the second stays empty.
  expect(fillMessage(['得到', '！'], '15|10001_1&0|多余', onDark, false)).toBe(' 得到 金币 ！ ');
  expect(fillMessage(['得到', '和', '！'], '15|10001_1', onDark, false)).toBe(' 得到 金币 和  ！ ');
  expect(returnMsg({ cid: 7, param: '0|甲 乙' })).toContain('> 征召 </c>');
  expect([returnMsg(undefined), returnMsg({ cid: 8 })]).toEqual(['', '']);
  // The tight style strips blanks from the finished text, those inside a value too.
  expect(runs(fillMessage(['征召', '成功'], '0|甲 乙', inLog))).toEqual([
    ['征召', 'e7e5dd'],
    ['甲乙', 'faff76'],
    ['成功', 'e7e5dd'],
  ]);
  expect(fillPlaces('{1}送给{0}：{2}', ['甲', '乙'])).toBe('乙送给甲：');
  expect(fillPlaces('每天{times}次', {}, 0)).toBe('每天0次');
});

test('the events write values in the words of their logs', () => {
  // Taken off their object, these are called without `this` and must not need it.
  const { checkTwoMsg, getColorByStar, getInfoById, getName } = activeData;
  expect([checkTwoMsg('7|3'), checkTwoMsg('10|1_2'), checkTwoMsg(99)]).toEqual(['骑士', '普通场,大师场', '']);
  expect(checkTwoMsg('0|甲', true)).toBe('<color=#FAFF76>甲</c>');
  expect([getColorByStar(2), getColorByStar(7), getColorByStar(8)]).toEqual([
    '#64ED88',
    '#EE4545',
    undefined,
  ]);
  expect([getInfoById(30001)?.name, getName(2, 20, '剑')]).toEqual(['长剑', '完美·剑']);
});
