/*
 * Checks what is read off a tournament's record without a running game: replays, places, stakes,
 * cells, a server's people and rewards, and beside them the dates of seasons. Most cases share one
 * finals, built below from plain objects, in which 8 beats 2. The stakes get bouts of their own,
 * since openBouts writes yaZhuName into the objects it is given.
 */
import { expect, test } from 'vitest';
import type { HeroKingFightInfo, HeroKingPlayerVo } from '~/net/messages.generated';
import {
  cellsOf,
  idOf,
  lastEight,
  NO_VIDEO,
  openBouts,
  reached,
  standingOf,
  type Tournament,
  videoOf,
} from './finals';
import { nextSeason, timeLeft } from './seasons';
import { inOrder, rewardFor } from './server';

/** The winner of a group has its number as id. */
const player = (groupId: number, more: Partial<HeroKingPlayerVo> = {}) =>
  ({ groupId, riseStatus: 28, playerVo: { userId: groupId }, ...more }) as HeroKingPlayerVo;
/**
 * A winResult of 0 leaves the bout undecided and its videoId 0 as well. Otherwise the number tells
 * round and attacker: bout(29, 5, 6, 5) has 100 * 29 + 5 = 2905.
 */
const bout = (status: number, atk: number, def: number, winResult = 0) =>
  ({
    status,
    atk: player(atk),
    def: player(def),
    winResult,
    videoId: winResult && 100 * status + atk,
  }) as HeroKingFightInfo;

const quarters = [bout(29, 1, 2, 2), bout(29, 3, 4, 3), bout(29, 5, 6, 5), bout(29, 7, 8, 8)];
const semis = [bout(30, 2, 5, 2), bout(30, 3, 8, 8)];
const played = [...quarters, ...semis, bout(31, 2, 8, 8)];
const record = (more: Partial<Tournament>): Tournament =>
  ({
    status: 28,
    groupId: 0,
    riseStatus: 0,
    betOnLogs: '',
    sameServerLogs: '',
    groupInfoList: [],
    outStageFightInfoList: [],
    ...more,
  }) as unknown as Tournament;

// Slots 0 and 8 have no entry in reach and match nothing. Slot 5 takes stage 30 and an attacker of
// group 1, 2, 5 or 6, which gives 3002. Of two decided bouts in one slot the last in the list
// counts.
test.each([
  ['no such place', played, 0, NO_VIDEO],
  ['nor this one', played, 8, NO_VIDEO],
  ['groups 1 and 2', played, 1, 2901],
  ['groups 5 and 6', played, 3, 2905],
  ['the later of two', [...quarters, { ...bout(29, 2, 1, 1), videoId: 7 }], 1, 7],
  ['left half', played, 5, 3002],
  ['right half', played, 6, 3003],
  ['the final', played, 7, 3102],
  ['the final before it is decided', [...semis, bout(31, 2, 8)], 7, NO_VIDEO],
  ['an undecided bout', [bout(29, 1, 2)], 1, NO_VIDEO],
])('replay: %s', (_, bouts, slot, video) => {
  expect(videoOf(bouts, slot)).toBe(video);
});

test('the last eight: king, second, who lost before the final, who lost first', () => {
  expect(lastEight(played).map(idOf)).toEqual([8, 2, 5, 3, 1, 4, 6, 7]);
  expect([8, 2, 3, 7].map(id => reached(played, id))).toEqual(['', '二强', '四强', '八强']);
});

// Index 0 is the final's winner, 1 and 2 the semis', 3 to 6 the quarters'. The status serves the
// expectations alone; standingOf gets just the bouts.
test.each([
  [
    'before the quarter-finals',
    28,
    [bout(29, 1, 2), bout(29, 3, 4), bout(29, 5, 6), bout(29, 7, 8)],
    [0, 0, 0],
  ],
  ['after them', 29, [...quarters, bout(30, 2, 5), bout(30, 3, 8)], [0, 0, 0]],
  ['before the final', 30, [...quarters, ...semis, bout(31, 2, 8)], [0, 2, 8]],
  ['after it', 31, played, [8, 2, 8]],
])('who stands where %s', (_, status, bouts, top) => {
  const standing = standingOf(bouts);
  expect(standing.slice(0, 3)).toEqual(top);
  expect(standing.slice(3, 7)).toEqual(status > 28 ? [2, 5, 3, 8] : [0, 0, 0, 0]);
  expect(standing.slice(7)).toEqual([1, 2, 5, 6, 3, 4, 7, 8]);
});

// 28_3|4 reads as stage 28, attacker 3, backed 4, hence def. At stage 29 the bout of 2 against 5
// is open, and 28_2|2 would fit its attacker but for the stage.
test.each([
  ['none', 28, '', ['no', 'no']],
  ['on the attacker', 28, '28_1|1', ['atk', 'no']],
  ['on the defender, and one of another stage', 28, '27_1|1,28_3|4', ['no', 'def']],
  ['of the stage before', 29, '28_2|2', ['no']],
])('stakes: %s', (_, status, betOnLogs, expected) => {
  const outStageFightInfoList = [bout(29, 1, 2), bout(29, 3, 4), bout(30, 2, 5)];
  const open = openBouts(record({ status, betOnLogs, outStageFightInfoList }));
  expect(open.map(({ yaZhuName }) => yaZhuName)).toEqual(expected);
});

test('the eight cells: empty, then groups with their leaders, then the last eight', () => {
  const groups = [1, 2, 3, 4, 5, 6, 7].map(groupId => ({
    groupId,
    firstPlayerVo: player(groupId),
    sameServerNum: 0,
    fightInfoList: [],
  }));
  const told = (more: Partial<Tournament>) =>
    cellsOf(record({ groupInfoList: groups, ...more }), 2).map(
      ({ player: one, isMe, out }) => `${idOf(one)}${isMe ? ' me' : ''}${out}`,
    );
  expect(told({ status: 1 })).toEqual(Array(8).fill('0'));
  // Before the finals the mark comes from the record's groupId and riseStatus, not from the id 2
  // that is passed; in the finals it goes by that id.
  expect(told({ status: 9, groupId: 3, riseStatus: 9 })).toEqual(['1', '2', '3 me', '4', '5', '6', '7', '0']);
  expect(told({ status: 9, groupId: 3, riseStatus: 5 })[2]).toBe('3');
  const finals = { status: 30, outStageFightInfoList: [...quarters, ...semis] };
  expect(told(finals)).toEqual(['1八强', '2 me', '3四强', '4八强', '5四强', '6八强', '7八强', '8']);
});

test('people of the server: who is still there comes first, and the player before the others', () => {
  const out = { riseStatus: 5 };
  const people = [player(1, out), player(2), player(3, out), player(4), player(2)];
  // Being out weighs 2 and being somebody else 1: with 3 as the player, 2 and 4 get 1, 3 gets 2
  // and 1 gets 3. The second 2 is dropped.
  expect(inOrder(people, 3, 28).map(idOf)).toEqual([2, 4, 3, 1]);
  expect(inOrder(people, 4, 28).map(idOf)).toEqual([4, 2, 1, 3]);
  const rows = [{ id: 1, type: 1, param: 28, reward: '' }];
  const claim = (one: HeroKingPlayerVo, sameServerLogs = '') =>
    rewardFor(record({ sameServerLogs }), one, rows);
  expect([
    claim(player(2)),
    claim(player(2), '28|22,28|2'),
    claim(player(2), '28|22'),
    claim(player(1, out)),
  ]).toEqual(['open', 'taken', 'open', undefined]);
});

test.each([
  ['2026-12-15T12:00', '12.16-12.27'],
  ['2026-12-16T00:00', '1.1-1.12'],
  ['2026-05-16T00:00', '6.1-6.12'],
])('at %s the next season is %s', (at, days) => {
  expect(nextSeason(new Date(at).getTime() / 1000)).toBe(days);
});

// Rounding comes before the split, so 3580 seconds are 60 minutes and carry into the hour;
// negative time counts as 0.
test('time left is told to the nearest minute', () => {
  expect([-40, 40, 3580, 2 * 86_400 + 3600, 4 * 86_400 - 20].map(timeLeft)).toEqual([
    '0天0小时0分',
    '0天0小时1分',
    '0天1小时0分',
    '2天1小时0分',
    '4天0小时0分',
  ]);
});
