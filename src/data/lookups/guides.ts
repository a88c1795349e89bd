/*
 * Tells which reward box of a collection comes next and whether it can be claimed. Each chain
 * describes one collection; `step` compares it with the claimed boxes, and `answer` adds the count
 * of owned pieces when asked. Everything is read from the tables and `game.collection` on each
 * call, so a claim shows at once.
 */
import type { FieldGuideRow } from '../rows';
import { type Album, catalogue } from './catalogue';
import { type Collection, game } from './game';
import { store } from './store';

/** A reward box of the collection: state 1 all taken, 2 the next to reach. */
export interface GuideStep {
  fieldInfo: FieldGuideRow;
  state: 1 | 2;
}

interface Chain {
  album: Album;
  type: number;
  from: number;
  to: number;
  progress: keyof Collection;
  /** Rows among which the next step is looked for. */
  among: (type: number) => boolean;
}

const equipment: Chain = {
  album: 1,
  type: 2,
  from: 111,
  to: 119,
  progress: 'equipLogList',
  // Wider than the chain's own type 2. The search takes the first fitting row in key order, so
  // boxes 111 to 119 must come before those of types 3 and 4.
  among: type => type !== 1,
};
const heroes: Chain = {
  album: 2,
  type: 1,
  from: 100,
  to: 106,
  progress: 'generalLogList',
  among: type => type !== 2,
};
const relics: Chain = {
  album: 3,
  type: 3,
  from: 120,
  to: 124,
  progress: 'relicLogList',
  among: type => type === 3,
};
const weapons: Chain = {
  album: 4,
  type: 4,
  from: 131,
  to: 133,
  progress: 'magicLogList',
  among: type => type === 4,
};

function step({ type, from, to, among }: Chain): GuideStep | undefined {
  const boxes = store.table('FieldGuides') ?? {};
  // The log mixes the boxes of all chains, and ids without a row are dropped too.
  const taken = game.collection.fieldGuideLogList.filter(id => boxes[id]?.type === type);
  // The highest id counts, not the latest entry. With nothing taken, `Math.max` gives -Infinity,
  // no row is found, and the chain starts at `from`.
  const last = boxes[Math.max(...taken)];
  if (last?.id === to) return { fieldInfo: last, state: 1 };
  const next = last
    ? store.rows('FieldGuides').find(row => among(row.type) && row.needNum > last.needNum)
    : boxes[from];
  return next && { fieldInfo: next, state: 2 };
}

function answer(chain: Chain): GuideStep | undefined;
function answer(chain: Chain, claimable: boolean): GuideStep | undefined | boolean;
function answer(chain: Chain, claimable = false) {
  const at = step(chain);
  if (!claimable) return at;
  const owned = catalogue.listedIn(chain.album, game.collection[chain.progress]);
  // A finished chain or a missing row gives false, however much is owned.
  return at?.state === 2 && owned.length >= at.fieldInfo.needNum;
}

function getFieldGuideByType(kind: number): GuideStep | undefined;
function getFieldGuideByType(kind: number, claimable: true): boolean;
function getFieldGuideByType(kind: number, claimable = false) {
  return answer(kind === 1 ? equipment : heroes, claimable);
}

function getFieldGuideOfRelic(kind: number): GuideStep | undefined;
function getFieldGuideOfRelic(kind: number, claimable: true): boolean;
function getFieldGuideOfRelic(kind: number, claimable = false) {
  return answer(kind === 3 ? relics : weapons, claimable);
}

/** The next reward box of a collection; with the flag, whether it can be claimed. */
export const guides = { getFieldGuideByType, getFieldGuideOfRelic };
