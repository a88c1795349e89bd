import { aides, aiding, heroAt, slots, standing } from './bag/formation';
import {
  aideQuality,
  dragonBallQuality,
  equipQuality,
  gemQuality,
  heroQuality,
  magicQuality,
  magicWeaponQuality,
  relicQuality,
  runeQuality,
} from './bag/orders';
import { isFree } from './bag/pieces';
import { dragonBalls, equips, gems, heroes, magics, magicWeapons, relics, runes } from './bag/stores';
import { perRow } from './kit/perRow';
import type { Place, Sockets } from './kit/socket';
import { readIds } from './kit/textLists';
import modelData from './modelData';
import type { ConfigRow, FightFriendRow } from './rows';
import type DragonBallVo from './vo/DragonBallVo';
import type EquipVo from './vo/EquipVo';
import type FightBeastVo from './vo/FightBeastVo';
import type GemVo from './vo/GemVo';
import type HeroVo from './vo/HeroVo';
import type MagicVo from './vo/MagicVo';
import type MagicWeaponVo from './vo/MagicWeaponVo';
import { BEARER_STAR } from './vo/MagicWeaponVo';
import { owner } from './vo/owner';
import type RelicVo from './vo/RelicVo';
import type RuneVo from './vo/RuneVo';

/** Everything that is worn, and where: one record for each system of sockets. */

/** The most heroes of one row, front, middle or back. */
const mostOfRow = 3;
/** A hero wears two gems of each of these attributes at most. */
const limitedGems = ['10022,10028', '10025', '10031', '10041'];
const mostOfGem = 2;
const rageGem = 5;
/** Aides are heroes from this rarity on. */
const aideRarity = 2;
/** Assistant slots; the last ones open with the strength of the formation. */
const assistantSlots = 16;
export const strengthSlots = 12;

const title = () => owner.role?.()?.title ?? 0;
const functionOpen = (id: number) => owner.functionOpen?.(id) ?? true;

/** Positions open one by one with the officer title; such a row lists the title for each. */
const titlesOf = perRow((row: ConfigRow) => readIds(row.value));
const titles = (config: number): readonly number[] => {
  const row = modelData.getConfigById(config);
  return row ? titlesOf(row) : [];
};
const titleOpens = (config: number, position: number) => title() >= (titles(config)[position] ?? Infinity);
const HERO_TITLES = 10037;
const ASSISTANT_TITLES = 10042;
const RUNE_TITLES = 10060;
const GEM_TITLES = 10061;

/** What the other positions of a list hold. */
const others = <T>(list: readonly T[] = [], position: number): T[] => list.filter((_, at) => at !== position);

/** The heroes in assistant slots, without the one in a slot. */
export const assisting = (except?: number): HeroVo[] =>
  (owner.assistants?.() ?? []).flatMap((id, slot) => (slot === except ? [] : (heroes.find(id) ?? [])));

const sources = (list: readonly HeroVo[]) => new Set(list.map(hero => hero.srcId));

/** One hero of a kind stands in the formation, helps or serves as an aide, and three of a row stand at most. */
export const heroSockets: Sockets<HeroVo> = {
  positions: 1,
  isOpen: ({ location }) => titleOpens(HERO_TITLES, location),
  title: ({ location }) => titles(HERO_TITLES)[location],
  worn: ({ location }) => heroAt(location),
  pool: () => heroes.list.filter(isFree),
  fits({ location }) {
    const current = heroAt(location);
    const team = standing(location);
    const taken = sources([...team, ...assisting(), ...aiding()]);
    const rowFull = (row: number) =>
      current?.xmlInfo.type2 !== row && team.filter(hero => hero.xmlInfo.type2 === row).length >= mostOfRow;
    return hero => !rowFull(hero.xmlInfo.type2) && (hero.srcId === current?.srcId || !taken.has(hero.srcId));
  },
  isBetter: heroQuality.beats,
  request: ({ location }, id) => ['generalBattle', { id, location }],
};

/** Position p takes equipment of type p + 1. */
export const equipSockets: Sockets<EquipVo> = {
  positions: 6,
  isOpen: ({ location }) => !!heroAt(location),
  worn: ({ location, position }) => equips.find(slots.find(location)?.equipment[position] ?? 0),
  pool: ({ position }) => equips.list.filter(equip => isFree(equip) && equip.xmlInfo.type === position + 1),
  fits: () => () => true,
  isBetter: equipQuality.beats,
  request: ({ location }, id) => ['equipEquipmentSend', { location, ids: [id] }],
};

export const gemSockets: Sockets<GemVo> = {
  get positions() {
    return titles(GEM_TITLES).length;
  },
  isOpen: ({ position }) => titleOpens(GEM_TITLES, position),
  title: ({ position }) => titles(GEM_TITLES)[position],
  worn: ({ location, position }) => gems.find(slots.find(location)?.gem[position] ?? 0),
  pool: () => gems.list.filter(isFree),
  fits({ location, position }) {
    const set = others(slots.find(location)?.gem, position).map(id =>
      String(gems.find(id)?.xmlInfo.attribute),
    );
    const barred = limitedGems.filter(limited => set.filter(gem => gem === limited).length >= mostOfGem);
    return ({ xmlInfo }) => xmlInfo.gemType !== rageGem && !barred.includes(String(xmlInfo.attribute));
  },
  isBetter: (gem, worn) => gem.xmlInfo.gemType === worn.xmlInfo.gemType && gemQuality.beats(gem, worn),
  request: ({ location, position }, gemId) => [
    'equipGem',
    { stanceLocation: location, gemLocation: position, gemId },
  ],
};

/** A hero wears one rune of each attribute. */
export const runeSockets: Sockets<RuneVo> = {
  get positions() {
    return titles(RUNE_TITLES).length;
  },
  isOpen: ({ position }) => functionOpen(13) && titleOpens(RUNE_TITLES, position),
  title: ({ position }) => titles(RUNE_TITLES)[position],
  worn: ({ location, position }) => runes.find(slots.find(location)?.rune[position] ?? 0),
  pool: () => runes.list.filter(isFree),
  fits({ location, position }) {
    const taken = others(slots.find(location)?.rune, position).map(id => runes.find(id)?.xmlInfo.attribute);
    return rune => !taken.includes(rune.xmlInfo.attribute);
  },
  isBetter: (rune, worn) =>
    rune.xmlInfo.attribute === worn.xmlInfo.attribute && runeQuality.beats(rune, worn),
  request: ({ location, position }, runeId) => [
    'equipRune',
    { stanceLocation: location, runeLocation: position, runeId },
  ],
};

/** Tells which magic may join a hero's: one of each type. */
export function magicFits(worn: readonly (MagicVo | 0 | undefined)[], position: number) {
  const taken = others(worn, position).map(magic => (magic ? magic.xmlInfo.type : 0));
  return (magic: MagicVo): boolean => !taken.includes(magic.xmlInfo.type);
}

export const magicSockets: Sockets<MagicVo> = {
  positions: 4,
  isOpen: () => functionOpen(46),
  worn: ({ location, position }) => slots.find(location)?.magic[position] || undefined,
  pool: () => magics.list.filter(isFree),
  fits: ({ location, position }) => magicFits(slots.find(location)?.magic ?? [], position),
  isBetter: (magic, worn) => magic.xmlInfo.type === worn.xmlInfo.type && magicQuality.beats(magic, worn),
  request: ({ location, position }, magicId) => [
    'equipMagic',
    { stanceLocation: location, magicLocation: position, magicId },
  ],
};

export const relicSockets: Sockets<RelicVo> = {
  positions: 1,
  isOpen: ({ location }) => functionOpen(31) && !!heroAt(location),
  worn: ({ location }) => relics.find(slots.find(location)?.relice ?? 0),
  pool: () => relics.list.filter(isFree),
  fits: () => () => true,
  isBetter: relicQuality.beats,
  request: ({ location }, relicId) => ['equipRelic', { location, relicId }],
};

export const magicWeaponSockets: Sockets<MagicWeaponVo> = {
  positions: 1,
  isOpen: ({ location }) => functionOpen(52) && (heroAt(location)?.xmlInfo.star ?? 0) >= BEARER_STAR,
  worn: ({ location }) => magicWeapons.find(slots.find(location)?.magicWeapon ?? 0),
  pool: () => magicWeapons.list.filter(isFree),
  fits: () => () => true,
  isBetter: magicWeaponQuality.beats,
  request: ({ location }, id) => ['equipMagicWeapon', { location, id }],
};

/** Days after its opening from which a server has dragon balls. */
export const BALL_DAYS = 11;

/** The places for dragon balls that pets of a quality have, with the star that opens each. */
export const ballPlaces = ({ xmlInfo }: FightBeastVo) =>
  Object.values(modelData.getAllDragonBallLocation() ?? {}).filter(
    ({ needStar }) => xmlInfo.star >= needStar,
  );

const ballAt = (kind: number, position: number) =>
  dragonBalls.find(owner.pet?.(kind)?.dragoBallList[position] ?? 0);

/** What pets wear: `location` is the pet's kind. One ball of each type. */
export const ballSockets: Sockets<DragonBallVo> = {
  get positions() {
    return Object.keys(modelData.getAllDragonBallLocation() ?? {}).length;
  },
  isOpen({ location, position }) {
    const pet = owner.pet?.(location);
    const place = pet && ballPlaces(pet)[position];
    return (
      !!place && pet.intensifyLevel >= place.needEnhanceLv && (owner.role?.()?.openDays ?? 0) >= BALL_DAYS
    );
  },
  worn: ({ location, position }) => ballAt(location, position),
  pool: () => dragonBalls.list.filter(isFree),
  fits({ location, position }) {
    const ids = others(owner.pet?.(location)?.dragoBallList, position);
    const taken = ids.map(id => dragonBalls.find(id)?.xmlInfo.type);
    return ({ xmlInfo }) => !taken.includes(xmlInfo.type);
  },
  isBetter: (ball, worn) => ball.xmlInfo.type === worn.xmlInfo.type && dragonBallQuality.beats(ball, worn),
  request: ({ location, position }, dragonBallId) => [
    'equipDragonBall',
    { petId: location, location: position + 1, dragonBallId },
  ],
};

/** The kind of hero that fights beside another in a place, and what it brings; no row for a place without one. */
export const partnerRow = ({ location, position }: Place): FightFriendRow | undefined =>
  modelData.getFightFriendById(heroAt(location)?.xmlInfo.fightFriend?.[position] ?? 0) || undefined;

/** Rebirths of a partner that count. */
const partnerGrades = 3;
export const partnerGrade = (partner: HeroVo | undefined): number =>
  Math.min(partnerGrades, partner?.reincarnateLevel ?? 0);

/** Who fights beside the heroes of the formation. */
export const partnerSockets: Sockets<HeroVo> = {
  positions: 6,
  isOpen: place => functionOpen(34) && !!partnerRow(place),
  worn: ({ location, position }) => heroes.find(slots.find(location)?.friendList[position] ?? 0),
  pool: () => heroes.list.filter(isFree),
  fits(place) {
    const wanted = partnerRow(place)?.partner;
    return hero => hero.srcId === wanted;
  },
  isBetter: (hero, worn) => partnerGrade(hero) > partnerGrade(worn),
  request: ({ location, position }, battlePartnerId) => [
    'equipBattlePartner',
    { generalId: heroAt(location)?.id ?? 0, battlePartnerId, location: position },
  ],
};

/** Aides stand at sites of their own; `position` counts them from 0. */
export const aideSockets: Sockets<HeroVo> = {
  get positions() {
    return Object.keys(modelData.getGeneralAideSiteById() ?? {}).length;
  },
  isOpen({ position }) {
    const site = modelData.getGeneralAideSiteById()?.[position + 1];
    const isUsed = typeof aides[position] === 'object';
    return functionOpen(40) && (isUsed || (!!site && !!owner.formation?.aideIsOpen(site).status));
  },
  worn({ position }) {
    const aide = aides[position];
    return typeof aide === 'object' ? aide : undefined;
  },
  pool() {
    const team = sources(standing());
    return heroes.list.filter(
      ({ status, srcId, xmlInfo }) =>
        (status === 0 || status === 4) && (xmlInfo.rarity ?? 0) >= aideRarity && !team.has(srcId),
    );
  },
  fits({ position }) {
    const taken = sources(aiding(position));
    return hero => !taken.has(hero.srcId);
  },
  isBetter: aideQuality.beats,
  request: ({ position }, id) => ['equipAide', { site: position, id }],
};

/** Is an assistant slot open for this title, and these advancement levels of the formation's heroes? */
export function assistantOpens(slot: number, title: number, levels: readonly number[]): boolean {
  if (slot < strengthSlots) return title >= (titles(ASSISTANT_TITLES)[slot] ?? Infinity);
  const rule = modelData.getConfigById(10307)?.value.split('|')[slot - strengthSlots];
  const [level = 0, num = 0] = (rule ?? '').split('_').map(Number);
  return !!rule && levels.filter(reached => reached >= level).length >= num;
}

/** Heroes that help from outside the formation; `position` counts their slots. Any hero is as good there. */
export const assistantSockets: Sockets<HeroVo> = {
  positions: assistantSlots,
  isOpen: ({ position }) =>
    functionOpen(9) &&
    assistantOpens(
      position,
      title(),
      standing().map(hero => hero.getCountIntensifyLevel()),
    ),
  title: ({ position }) => titles(ASSISTANT_TITLES)[position],
  worn: ({ position }) => heroes.find(owner.assistants?.()[position] ?? 0),
  pool: () => heroes.list.filter(isFree),
  fits({ position }) {
    const taken = sources([...standing(), ...assisting(position)]);
    return hero => !taken.has(hero.srcId);
  },
  isBetter: () => false,
  request: ({ position }, generalId) => ['changeHelpBattleGeneral', { location: position, generalId }],
};
