import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { assistantOpens, assistantSockets } from '~/data/sockets';
import { BEARER_STAR } from '~/data/vo/MagicWeaponVo';
import type { StanceVo } from '~/net/messages.generated';
import type { Player } from './player';
import { refuse } from './refusal';
import { type Kind, type Piece, piecesOf, rowOf, single } from './things';

/** Results of wearing what is worn as often as allowed already. */
const ROW_IS_FULL = -2;
const SORT_IS_FULL = -3;
/** Results for aides and magic weapons. */
const CLOSED = -1;
const BUSY = -2;
const UNFIT = -3;
const SAME_HERO = -4;
const WEAK_HERO = -4;

/** What keeps a piece, as its `status` says. */
const FREE = 0;
const WORN = 1;
const ASSISTANT = 2;
const PARTNER = 3;
const AIDE = 4;

const RAGE = 5;
const BEST_STAR = 7;
const AIDE_RARITY = 2;

/** Functions that open the posts outside the formation, and the places for its stones. */
const ASSISTANTS = 9;
const MATRIX = 32;
const PARTNERS = 34;
const AIDES = 40;

/** Fields of a slot with several places, and those with one. */
type Places = 'equipment' | 'gem' | 'rune' | 'magic';
type Field = Places | 'relic' | 'magicWeapon';

interface Way {
  kind: Kind;
  /** The function that opens all places. */
  opens?: number;
  /** Row of `Configs` with the officer title that opens each place. */
  titles?: number;
  /** Whether a thing suits a place beside the others that the slot wears, all given by their rows. */
  suits?: (row: number, place: number, others: number[]) => boolean;
}

const gemType = (id: number) => modelData.getGemXmlInfo(id)?.gemType;
const runeSign = (id: number) => modelData.getRuneXmlInfoById(id)?.attribute;
const magicType = (id: number) => modelData.getMagicXmlInfo(id)?.type;

const ways: Record<Field, Way> = {
  equipment: { kind: 3, suits: (row, place) => modelData.getEquipXmlInfo(row)?.type === place + 1 },
  gem: {
    kind: 6,
    titles: 10061,
    suits: (row, _, others) =>
      gemType(row) !== RAGE && others.filter(other => gemType(other) === gemType(row)).length < 2,
  },
  rune: {
    kind: 5,
    opens: 13,
    titles: 10060,
    suits: (row, _, others) => !others.some(other => runeSign(other) === runeSign(row)),
  },
  magic: {
    kind: 11,
    opens: 46,
    suits: (row, _, others) => !others.some(other => magicType(other) === magicType(row)),
  },
  relic: { kind: 9, opens: 31 },
  magicWeapon: { kind: 13, opens: 52 },
};

/** The role level from which a function is open. */
export const opensAt = (id: number): number => modelData.getFunctionOpen(id)?.finishNum ?? 0;

/** Has the role come far enough for a function? */
export function functionOpen(me: Player, id: number): boolean {
  const { finishNum, titles } = modelData.getFunctionOpen(id) ?? { finishNum: 0, titles: 0 };
  return me.level >= finishNum && me.title >= titles;
}

const titleOpens = (me: Player, config: number, place: number) =>
  me.title >= (readIds(modelData.getConfigById(config)?.value)[place] ?? Number.POSITIVE_INFINITY);

export function isOpen(me: Player, field: Field, place: number): boolean {
  const { opens, titles } = ways[field];
  return (!opens || functionOpen(me, opens)) && (!titles || titleOpens(me, titles, place));
}

/** May a hero stand in this slot of the formation? */
export const isSlotOpen = (me: Player, location: number): boolean => titleOpens(me, 10037, location);

export const slotAt = (me: Player, location: number): StanceVo => me.stanceList[location] ?? refuse();

const find = (me: Player, kind: Kind, id: number): Piece | undefined =>
  id > 0 ? piecesOf(me, kind).find(piece => piece.id === id) : undefined;

/** Takes a piece off, wherever it is worn. */
function takeOff(me: Player, field: Field, id: number): void {
  for (const slot of me.stanceList) {
    const worn = slot[field];
    if (typeof worn === 'number') {
      if (worn === id) Object.assign(slot, { [field]: 0 });
    } else if (worn.includes(id)) worn[worn.indexOf(id)] = 0;
  }
}

/** Puts a piece into a place of a slot; 0 only takes off what is there. A piece that another hero wears changes over. */
export function wear(me: Player, location: number, field: Field, id: number, place = 0): void {
  const slot = slotAt(me, location);
  const { kind, suits } = ways[field];
  const current = slot[field];
  if (typeof current !== 'number' && !(place in current)) refuse();
  if (id && !isOpen(me, field, place)) refuse();

  const old = find(me, kind, typeof current === 'number' ? current : current[place]);
  if (old) {
    takeOff(me, field, old.id);
    old.status = FREE;
  }
  if (!id) return;
  const piece = single(me, kind, id) ?? refuse();
  takeOff(me, field, id);
  const others = typeof current === 'number' ? [] : current.flatMap(one => find(me, kind, one) ?? []);
  if (suits && !suits(rowOf(piece), place, others.map(rowOf))) refuse(SORT_IS_FULL);
  if (field === 'magicWeapon' && (heroRow(me, slot.generalId)?.star ?? 0) < BEARER_STAR) refuse(WEAK_HERO);
  piece.status = WORN;
  if (typeof current === 'number') Object.assign(slot, { [field]: id });
  else current[place] = id;
}

/** Table row of one of the player's heroes. */
export function heroRow(me: Player, id: number) {
  const hero = find(me, 4, id);
  return hero && modelData.getHeroXmlInfo(rowOf(hero));
}

const STONES = 9;
const MOST_OF_TITLE = 2;

/** Sets a stone of the formation, two of a title at most; 0 takes off what is there. */
export function setStone(me: Player, place: number, id: number): void {
  if (!functionOpen(me, MATRIX) || !(place >= 0 && place < STONES)) refuse();
  const set = Array.from({ length: STONES }, (_, at) => me.equipMatrixStone[at] ?? 0);
  const old = set[place];
  if (id) {
    const stone = single(me, 10, id) ?? refuse();
    const titleOf = (one: number) => {
      const held = find(me, 10, one);
      return held && modelData.getMatrixStoneById(rowOf(held))?.title;
    };
    const others = set.filter((one, at) => at !== place && one !== id && titleOf(one) === titleOf(id));
    if (others.length >= MOST_OF_TITLE) refuse(SORT_IS_FULL);
    if (set.includes(id)) set[set.indexOf(id)] = 0;
    stone.status = WORN;
  }
  set[place] = id;
  const gone = old !== id && find(me, 10, old);
  if (gone) gone.status = FREE;
  me.equipMatrixStone = set;
}

/** One free hero for a post, or a refusal. */
function recruit(me: Player, id: number, status: number, result?: number): void {
  if (find(me, 4, id)?.status !== FREE) refuse(result);
  single(me, 4, id)!.status = status;
}

function dismiss(me: Player, id: number): void {
  const hero = find(me, 4, id);
  if (hero) hero.status = FREE;
}

const sameHero = (me: Player, id: number, others: readonly number[]) =>
  others.some(other => heroRow(me, other)?.srcId === heroRow(me, id)?.srcId);
const standing = (me: Player, except?: number) =>
  me.stanceList.flatMap(slot => (slot.location !== except && slot.generalId) || []);

/** The grid of a battle: three rows of as many cells, from 1; the middle of a row is taken first. */
const ROW = 3;
const rowOfCell = (cell: number): number => Math.ceil(cell / ROW);
const cellsOf = (row: number): number[] => [2, 1, 3].map(place => ROW * (row - 1) + place);

/** Puts a slot's hero on a cell of the row in which it fights; whoever has that cell changes over. */
export function stand(me: Player, slot: StanceVo, cell: number): void {
  if (!cell || rowOfCell(cell) !== heroRow(me, slot.generalId)?.type2) refuse();
  const other = me.stanceList.find(one => one.formation === cell);
  if (other) other.formation = slot.formation;
  slot.formation = cell;
}

/** Leads the heroes that stand elsewhere to their rows. */
export function lineUp(me: Player): void {
  for (const slot of me.stanceList) {
    const row = heroRow(me, slot.generalId)?.type2;
    if (!row || rowOfCell(slot.formation) === row) continue;
    const isTaken = (cell: number) =>
      me.stanceList.some(one => one.formation === cell && heroRow(me, one.generalId)?.type2 === row);
    const free = cellsOf(row).find(cell => !isTaken(cell));
    if (free) stand(me, slot, free);
  }
}

/** Sends a hero into a slot. Three of a row stand at most, and no hero twice, in whatever form. */
export function deploy(me: Player, location: number, id: number): void {
  const slot = slotAt(me, location);
  if (slot.generalId === id) return;
  const row = heroRow(me, id)?.type2 ?? refuse();
  const team = standing(me, location);
  if (!isSlotOpen(me, location) || sameHero(me, id, team)) refuse();
  if (team.filter(other => heroRow(me, other)?.type2 === row).length >= 3) refuse(ROW_IS_FULL);
  recruit(me, id, WORN);
  dismiss(me, slot.generalId);
  slot.generalId = id;
  // Whoever stood by the one before stays only where he fits this one, too
  slot.battlePartner.forEach((partner, place) => {
    if (partner && !isCompanion(me, id, place, partner)) appoint(me, slot.battlePartner, place, 0, PARTNER);
  });
  lineUp(me);
}

/** Gives a post outside the formation to a hero, or with 0 to nobody. */
function appoint(me: Player, posts: number[], post: number, id: number, status: number, busy?: number): void {
  while (posts.length <= post) posts.push(0);
  dismiss(me, posts[post]);
  if (id) recruit(me, id, status, busy);
  posts[post] = id;
}

const advancement = (me: Player, id: number): number => {
  const hero = me.generalList.find(one => one.id === id);
  return hero ? 10 * hero.reincarnateLevel + hero.intensifyLevel : 0;
};

export function assist(me: Player, place: number, id: number): void {
  const posts = me.helpBattleGeneralId;
  if (place < 0 || place >= assistantSockets.positions) refuse();
  if (id) {
    const levels = standing(me).map(one => advancement(me, one));
    // Who helps there already may be exchanged, also when the formation has become weaker
    const isOpen = !!posts[place] || assistantOpens(place, me.title, levels);
    if (!functionOpen(me, ASSISTANTS) || !isOpen) refuse();
    if (sameHero(me, id, [...standing(me), ...posts.filter((_, at) => at !== place)])) refuse();
  }
  appoint(me, posts, place, id, ASSISTANT);
}

export function aide(me: Player, site: number, id: number): void {
  const conditions = modelData.getGeneralAideSiteById()?.[site + 1]?.condition ?? refuse(CLOSED);
  const known = (me.playerLog?.generalLogList ?? []).map(one => modelData.getHeroXmlInfo(one));
  const holds = ({ c, p1, p2 = 0 }: (typeof conditions)[number]) =>
    c === 1
      ? me.level >= p1
      : known.filter(row => row?.generalRank === BEST_STAR && row.rarity === p1).length >= p2;
  if (id) {
    if (!functionOpen(me, AIDES) || !conditions.every(holds)) refuse(CLOSED);
    if ((heroRow(me, id)?.rarity ?? 0) < AIDE_RARITY) refuse(UNFIT);
    const others = me.aideHeroIdList.filter((_, at) => at !== site);
    if (sameHero(me, id, [...standing(me), ...others])) refuse(SAME_HERO);
  }
  appoint(me, me.aideHeroIdList, site, id, AIDE, BUSY);
}

/** Each place at a hero's side is for one companion, in whatever form. */
function isCompanion(me: Player, heroId: number, place: number, id: number): boolean {
  const wanted = modelData.getFightFriendById(heroRow(me, heroId)?.fightFriend?.[place] ?? 0)?.partner;
  return !!wanted && heroRow(me, id)?.srcId === wanted;
}

/** Sends a hero to another's side. */
export function befriend(me: Player, heroId: number, place: number, id: number): void {
  const slot = me.stanceList.find(one => heroId && one.generalId === heroId) ?? refuse();
  if (!(place in slot.battlePartner)) refuse();
  if (id && !(functionOpen(me, PARTNERS) && isCompanion(me, heroId, place, id))) refuse();
  appoint(me, slot.battlePartner, place, id, PARTNER);
}
