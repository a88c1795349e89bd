/*
 * Builds the rights of the three legion ranks by spreading shared sets of flags into each row,
 * where later keys win.
 */
import type { CorpsPositionRow } from '~/data/rows';
import { table } from './kit';

/** What everybody may do. */
const plain = {
  status: 1,
  statusCount: 0,
  audit: 0,
  rename: 0,
  dismissZL: 0,
  setJoin: 0,
  leave: 1,
  giveLeader: 0,
  giveZL: 0,
  dismissLeader: 1,
  donate: 1,
  kick: 0,
  dissolveGroup: 0,
  guard: 0,
  image: 0,
};
/** What a leader alone may. */
const leading = {
  statusCount: 1,
  audit: 1,
  rename: 1,
  dismissZL: 1,
  setJoin: 1,
  leave: 0,
  giveLeader: 1,
  giveZL: 1,
  dismissLeader: 0,
  kick: 1,
  dissolveGroup: 1,
};

/**
 * leading must follow plain, or its leave: 0 and dismissLeader: 0 would be overwritten with 1. The
 * deputy starts from plain and changes three flags.
 */
export default table<CorpsPositionRow>([
  { ...plain, ...leading, id: 1, name: '会长' },
  { ...plain, id: 2, name: '副会长', statusCount: 2, audit: 1, kick: 1 },
  { ...plain, id: 3, name: '成员' },
]);
