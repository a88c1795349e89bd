/*
 * Pairs each kind of legion event with the sentence that tells of it. The rows take their ids from
 * Deed, so a number is written in one place only.
 */
import type { CorpsLogRow } from '~/data/rows';
import { table } from './kit';

/** What a legion remembers. */
export const Deed = {
  FOUNDED: 1,
  JOINED: 2,
  LEFT: 3,
  PUT_OUT: 4,
  LEADS: 5,
  VICE: 6,
  PLAIN: 7,
  GAVE: 8,
  GREW: 9,
  RENAMED: 10,
  IMPEACHED: 11,
} as const;

/**
 * Each $$ is a gap for one value, and the number of gaps differs by text: GREW has one, PUT_OUT
 * two, GAVE and IMPEACHED three.
 */
export default table<CorpsLogRow>([
  { id: Deed.FOUNDED, text: '$$创建了公会' },
  { id: Deed.JOINED, text: '$$加入了公会' },
  { id: Deed.LEFT, text: '$$离开了公会' },
  { id: Deed.PUT_OUT, text: '$$被$$请出了公会' },
  { id: Deed.LEADS, text: '$$将会长之位交给了$$' },
  { id: Deed.VICE, text: '$$任命$$为副会长' },
  { id: Deed.PLAIN, text: '$$免去了$$的副会长之职' },
  { id: Deed.GAVE, text: '$$为公会捐献，公会经验+$$，捐献进度+$$' },
  { id: Deed.GREW, text: '公会升到了$$级' },
  { id: Deed.RENAMED, text: '$$将公会更名为$$' },
  { id: Deed.IMPEACHED, text: '$$弹劾了会长$$，$$成为新会长' },
]);
