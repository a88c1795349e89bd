import { current, isDraft } from 'immer';
import { kindOf } from '~/data/itemKinds';
import { readGifts, readItems } from '~/data/kit/textLists';
import type { AbstractItemVo } from '~/net/messages.generated';
import { noteSpent } from './events/ledger';
import { blank, type Player } from './player';
import { refuse } from './refusal';
import { DIAMONDS } from './tables/kit';

/** What a player owns. */

/** Currencies and counters of the role by their item ids. */
export const currencies = {
  10001: 'coins',
  10002: 'diamond',
  10003: 'exp',
  10004: 'generalExp',
  10005: 'feats',
  10006: 'honor',
  10007: 'troops',
  10008: 'prestige',
  10009: 'devil',
  10010: 'btPoint',
  10011: 'emperorPoint',
  10012: 'kingPoint',
  10013: 'luckCoins',
  10014: 'luckSource',
  10015: 'corpsContribution',
  10016: 'wangzheCoins',
  10017: 'militaryExploit',
  10018: 'deedExp',
  10019: 'secretAreaScore',
  10020: 'scoreArenaCoins',
  10022: 'helpCoins',
  10023: 'beHelpCoins',
  10024: 'gloryScore',
  10030: 'superStone',
} as const satisfies Record<number, keyof Player>;

type Currency = (typeof currencies)[keyof typeof currencies];
const currencyOf = (id: number): Currency | undefined => currencies[id as keyof typeof currencies];

/** One entry of a list: a piece, or a stack of equal ones. `status` 0 is free. */
export interface Piece {
  id: number;
  num: number;
  status: number;
  level?: number;
  xmlId?: number;
  equipmentId?: number;
  generalXmlId?: number;
  /** Of a stone of the formation: the one that was melted into it. */
  secondaryAttr1?: number;
}

/** The lists of things that have ids of their own, by kind. */
export const lists = {
  3: 'equipmentList',
  4: 'generalList',
  5: 'runeList',
  6: 'gemList',
  9: 'relicList',
  10: 'matrixStone',
  11: 'magicList',
  12: 'dragonBallList',
  13: 'magicWeaponList',
} as const satisfies Record<number, keyof Player>;
export type Kind = keyof typeof lists;

export const piecesOf = (me: Player, kind: Kind): Piece[] => me[lists[kind]];
export const rowOf = (piece: Piece): number => piece.equipmentId ?? piece.generalXmlId ?? piece.xmlId ?? 0;

/** The message that carries a piece of each kind. */
const messages: Record<Kind, string> = {
  3: 'EquipmentVo',
  4: 'GeneralVo',
  5: 'RuneVo',
  6: 'GemVo',
  9: 'RelicVo',
  10: 'MatrixStoneVo',
  11: 'MagicVo',
  12: 'DragonBallVo',
  13: 'MagicWeaponVo',
};

/** A piece as it is given out: nothing was done to it yet. */
export function fresh(kind: Kind, xmlId: number): Piece {
  const piece = blank(messages[kind]) as Piece;
  if (kind === 3) return { ...piece, equipmentId: xmlId, level: 1 };
  if (kind === 4) {
    const hero = {
      skillLevel: Array(6).fill(1),
      troopEquipLevel: Array(4).fill(0),
      starForceBead: Array(11).fill(0),
    };
    return { ...piece, generalXmlId: xmlId, level: 1, ...hero };
  }
  return kind === 5 || kind === 9 ? { ...piece, xmlId, level: 1 } : { ...piece, xmlId };
}

/** Two pieces are one stack when nothing but id and count tells them apart. */
const likeness = ({ id: _id, num: _num, ...rest }: Piece): string =>
  JSON.stringify(Object.entries(rest).filter(([, value]) => value));

/** Separates one copy of a stack: it keeps the id, and the others get a new one. */
export function single(me: Player, kind: Kind, id: number): Piece | undefined {
  const piece = piecesOf(me, kind).find(one => one.id === id);
  if (piece && piece.num > 1) {
    // With lists of its own: what one copy learns, the others don't
    const rest = structuredClone(isDraft(piece) ? current(piece) : piece);
    piecesOf(me, kind).push({ ...rest, id: ++me.own.lastId, num: piece.num - 1 });
    piece.num = 1;
  }
  return piece;
}

/** Takes copies out of a stack. */
export function remove(me: Player, kind: Kind, id: number, num = 1): void {
  const pieces = piecesOf(me, kind);
  const at = pieces.findIndex(one => one.id === id);
  if (at < 0) return;
  pieces[at].num -= num;
  if (pieces[at].num <= 0) pieces.splice(at, 1);
}

/** Result when something to be paid is short. */
export const SHORT = -1000;

/** What can be used up: neither worn pieces nor stones that hold a second one. */
const spendable = (me: Player, kind: Kind, id: number): Piece[] =>
  piecesOf(me, kind).filter(piece => rowOf(piece) === id && !piece.status && !piece.secondaryAttr1);

/** How many of a thing the player has to spend. */
export function countOf(me: Player, id: number): number {
  const currency = currencyOf(id);
  if (currency) return me[currency];
  const kind = kindOf(id) as Kind;
  if (!(kind in lists)) return me.backpackList.find(item => item.itemId === id)?.num ?? 0;
  return spendable(me, kind, id).reduce((sum, piece) => sum + piece.num, 0);
}

/** Takes an amount of a thing, or refuses when there is less. */
export function payOne(me: Player, id: number, num: number, result = SHORT): void {
  if (!(num >= 0) || countOf(me, id) < num) refuse(result);
  const currency = currencyOf(id);
  const kind = kindOf(id) as Kind;
  if (id === DIAMONDS) noteSpent(me, num);
  if (currency) me[currency] -= num;
  else if (kind in lists) {
    let left = num;
    for (const piece of spendable(me, kind, id)) {
      const part = Math.min(left, piece.num);
      left -= part;
      remove(me, kind, piece.id, part);
    }
  } else {
    const at = me.backpackList.findIndex(item => item.itemId === id);
    if (at < 0) return;
    me.backpackList[at].num -= num;
    if (!me.backpackList[at].num) me.backpackList.splice(at, 1);
  }
}

/** Takes all things of a price such as "10001_5000,2_20112_3". */
export function pay(me: Player, price: string, result?: number): void {
  for (const { id, num } of readItems(price)) payOne(me, id, num, result);
}

/** The logs of what a player has ever had, by kind. */
const collections = {
  3: 'equipLogList',
  4: 'generalLogList',
  9: 'relicLogList',
  13: 'magicWeaponLogList',
} as const;

function collect(me: Player, kind: number, id: number): void {
  const log = me.playerLog?.[collections[kind as keyof typeof collections]];
  if (log && !log.includes(id)) log.push(id);
}

/** Gives a thing of any kind and answers its line for the reply. Heroes may come grown, as `readGifts` tells. */
export function giveOne(me: Player, id: number, num: number, grown = 0): AbstractItemVo {
  const currency = currencyOf(id);
  const kind = kindOf(id);
  const line = { type: kind ?? 2, itemId: id, num } as AbstractItemVo;
  if (currency) me[currency] += num;
  else if (kind === 7) {
    const deed = me.deedList.find(one => one.xmlId === id);
    if (deed) deed.num += num;
    else me.deedList.push({ xmlId: id, level: 0, num, enhanceLevel: 0, status: 0 });
    return { ...line, xmlId: id };
  } else if (kind && kind in lists) {
    collect(me, kind, id);
    const pieces = piecesOf(me, kind as Kind);
    const one = fresh(kind as Kind, id);
    if (grown) Object.assign(one, { reincarnateLevel: Math.floor(grown / 10), intensifyLevel: grown % 10 });
    const like = likeness(one);
    const stack = pieces.find(piece => rowOf(piece) === id && likeness(piece) === like);
    if (stack) stack.num += num;
    else pieces.push({ ...one, id: ++me.own.lastId, num });
    return { ...one, ...line, id: stack?.id ?? me.own.lastId } as AbstractItemVo;
  } else {
    const item = me.backpackList.find(one => one.itemId === id);
    // The time is noted when all of the change is done
    if (item) Object.assign(item, { num: item.num + num, gainTime: 0 });
    else me.backpackList.push({ itemId: id, num, gainTime: 0 });
  }
  return line;
}

/** Gives all things of a list such as "10002_100,4_9_1,4_22_1_25". */
export const give = (me: Player, list: string, times = 1): AbstractItemVo[] =>
  readGifts(list).map(({ id, num, grown }) => giveOne(me, id, num * times, grown));

/** Gives what several lists hold, and answers each thing once. */
export function giveTogether(me: Player, lists: readonly string[]): AbstractItemVo[] {
  const found: ReturnType<typeof readGifts> = [];
  for (const gift of readGifts(lists.join())) {
    const same = found.find(({ id, grown }) => id === gift.id && grown === gift.grown);
    if (same) same.num += gift.num;
    else found.push(gift);
  }
  return found.map(({ id, num, grown }) => giveOne(me, id, num, grown));
}
