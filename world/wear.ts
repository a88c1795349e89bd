import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { StanceVo } from '~/net/messages.generated';
import type { Player } from './player';
import { refuse } from './refusal';
import { type Kind, type Piece, piecesOf, rowOf, single } from './things';

/** The same sort of gear is worn as often as allowed already, or the team has three heroes of a row. */
const FULL = { hero: -2, gear: -3 };

type Places = 'equipment' | 'gem' | 'rune' | 'magic';
type Single = 'generalId' | 'relic' | 'magicWeapon';

/** One way of wearing things: the field of the slot, the kind, and what must hold beside the others worn. */
interface Way {
  kind: Kind;
  /** Row of `Configs` with the officer title that opens each place. */
  opens?: number;
  /** Tells whether a thing suits the place, given the rows of the others that the slot wears. */
  suits?: (xmlId: number, place: number, others: number[]) => boolean;
}

const RAGE = 5;
const gemType = (id: number) => modelData.getGemXmlInfo(id)?.gemType;
const runeSign = (id: number) => modelData.getRuneXmlInfoById(id)?.attribute;
const magicType = (id: number) => modelData.getMagicXmlInfo(id)?.type;

const ways: Record<Places | Single, Way> = {
  generalId: { kind: 4, opens: 10037 },
  equipment: { kind: 3, suits: (id, place) => modelData.getEquipXmlInfo(id)?.type === place + 1 },
  gem: {
    kind: 6,
    opens: 10061,
    suits: (id, _, others) =>
      gemType(id) !== RAGE && others.filter(other => gemType(other) === gemType(id)).length < 2,
  },
  rune: {
    kind: 5,
    opens: 10060,
    suits: (id, _, others) => !others.some(other => runeSign(other) === runeSign(id)),
  },
  magic: { kind: 11, suits: (id, _, others) => !others.some(other => magicType(other) === magicType(id)) },
  relic: { kind: 9 },
  magicWeapon: { kind: 13 },
};

/** Whether the player's title opens a place; heroes take the slots themselves as places. */
export function isOpen(me: Player, field: Places | 'generalId', place: number): boolean {
  const { opens } = ways[field];
  return !opens || me.title >= (readIds(modelData.getConfigById(opens)?.value)[place] ?? Infinity);
}

export const slotAt = (me: Player, location: number): StanceVo => me.stanceList[location] ?? refuse();

const find = (me: Player, kind: Kind, id: number): Piece | undefined =>
  id > 0 ? piecesOf(me, kind).find(piece => piece.id === id) : undefined;

/** The piece that may be worn, or a refusal: it must be the player's own and free. */
function free(me: Player, kind: Kind, id: number): Piece {
  const piece = find(me, kind, id);
  return piece && !piece.status ? (single(me, kind, id) ?? refuse()) : refuse();
}

/** Puts a piece into one of a slot's places; 0 takes off what is there. */
export function wearAt(me: Player, location: number, field: Places, place: number, id: number): void {
  const worn = slotAt(me, location)[field];
  const { kind, suits } = ways[field];
  if (!(place in worn) || !isOpen(me, field, place)) refuse();
  const old = find(me, kind, worn[place]);
  if (id) {
    const piece = free(me, kind, id);
    const others = worn.filter((_, at) => at !== place).flatMap(one => find(me, kind, one) ?? []);
    if (suits && !suits(rowOf(piece), place, others.map(rowOf))) refuse(FULL.gear);
    piece.status = 1;
  }
  if (old) old.status = 0;
  worn[place] = id;
}

/** The same for what a slot has one of: its hero, a relic, a magic weapon. */
export function wear(me: Player, location: number, field: Single, id: number): void {
  const slot = slotAt(me, location);
  const { kind } = ways[field];
  const old = find(me, kind, slot[field]);
  if (id) free(me, kind, id).status = 1;
  if (old) old.status = 0;
  slot[field] = id;
}

/** Sends a hero into a slot. Three of a row stand at most, and no hero twice, in whatever form. */
export function deploy(me: Player, location: number, id: number): void {
  const infoOf = (heroId: number) => {
    const hero = find(me, 4, heroId);
    return hero && modelData.getHeroXmlInfo(rowOf(hero));
  };
  const info = infoOf(id) ?? refuse();
  if (!isOpen(me, 'generalId', location)) refuse();
  const team = me.stanceList.flatMap(slot =>
    slot.location === location ? [] : (infoOf(slot.generalId) ?? []),
  );
  if (team.some(other => other.srcId === info.srcId)) refuse();
  if (team.filter(other => other.type2 === info.type2).length >= 3) refuse(FULL.hero);
  wear(me, location, 'generalId', id);
}
