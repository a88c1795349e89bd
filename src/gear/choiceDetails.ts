/*
 * Turns things of the player into the name, lines and note that a chooser shows. Each kind has its
 * own teller, which gathers attributes from the data layer and brings them into caption and value
 * through shared helpers. The note names the wearer, looked up by the id of the thing.
 * `showDetails` stands apart: it opens a panel instead of answering text.
 */
import attrData from '~/data/attr/AttrData';
import { type AttrLine, attrLines, cut, decimals, readLine } from '~/data/attr/lines';
import { exact } from '~/data/attr/numbers';
import ShownHero from '~/data/attr/ShownHero';
import { heroes } from '~/data/bag/stores';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import runeData from '~/data/player/RuneData';
import type { GemRow } from '~/data/rows';
import stanceData from '~/data/stanceData';
import type EquipVo from '~/data/vo/EquipVo';
import type GemVo from '~/data/vo/GemVo';
import type HeroVo from '~/data/vo/HeroVo';
import type LawMasterVo from '~/data/vo/LawMasterVo';
import type MagicVo from '~/data/vo/MagicVo';
import type RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';
import type { Told } from '~/ui/kit/Chooser';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang, { type TextId } from '~/words/Lang';
import { relicLines } from './relics/relics';

/** What a chooser tells of one of the player's things, by its kind. */

/** What a melted stone keeps of its strength. */
const MELTED = 0.8;

/**
 * Colons of full width and blanks at the caption's end are cut off, so that texts written as
 * "caption：" serve as bare names.
 */
const line = (caption: string, value: number | string): AttrLine => ({
  name: caption.replace(/[：\s]+$/, ''),
  value,
});

/**
 * The share is a fraction, so 0.05 stands for 5%. None or 0 gives an empty list, which callers can
 * spread without a check.
 */
const forAll = (share: number | undefined): AttrLine[] =>
  share ? [line(Lang[100119], `+${exact(100 * share)}%`)] : [];

/**
 * Empty when nobody wears the thing. A hero who isn't found leaves the name blank in the text.
 */
const wornBy = (hero: number | false, text: TextId = 101305): string =>
  hero ? format(Lang[text], heroes.find(hero)?.xmlInfo.name ?? '') : '';

/** A hero by itself, with nothing on. */
export const tellHero = (hero: HeroVo): Told => ({
  name: packageData.getGeneralName(hero.id, 1),
  lines: ShownHero.of(stanceData.buildTeamVo(hero.id), 0, true)?.lines,
});

/** All about a hero of the bag: in the formation with all that it wears there. */
export function showDetails({ id, status }: HeroVo): void {
  // A hero in the formation is shown within the whole team; another gets a team built for him
  // alone.
  const team = status === 1 ? attrData.buildTeamVo() : stanceData.buildTeamVo(id);
  uicreator.showNewGeneralDetailsUI(team, team.getLocatonByHeroId(id) ?? 0);
}

export function tellEquip(equip: EquipVo): Told {
  const bag = attrData.getEquipBaseAttr([equip]);
  const attack = [100047, bag.getAtk()] as const;
  const life = [100050, bag.hpMax] as const;
  // Ordered by the type of the piece, which starts at 1: type 4 reads index 3, physical defence. A
  // type outside 1 to 6 falls back to attack.
  const main = [attack, life, life, [100048, bag.phyDef], [100049, bag.magDef], attack] as const;
  const [caption, value] = main[equip.xmlInfo.type - 1] ?? attack;
  return {
    name: equip.xmlInfo.name,
    lines: [line(Lang[caption], Math.round(value))],
    note: wornBy(stanceData.getWearInfoByEquipId(equip.id), 101315),
  };
}

/**
 * The key is the whole attribute text of the row, so a pair joined by a comma is one key with one
 * caption.
 */
const gemCaptions: { readonly [attribute: string]: TextId | undefined } = {
  '10022,10028': 100047,
  10025: 100048,
  10031: 100049,
  10041: 100114,
  10021: 101534,
};

export function gemLines({ attribute, value, allProp }: GemRow): AttrLine[] {
  const caption = gemCaptions[attribute];
  // The value can be a list joined by commas; its first entry speaks for the gem. An attribute
  // without a caption gives no line of its own, but the share for all still shows.
  const [first = ''] = String(value).split(',');
  return [...(caption ? [line(Lang[caption], first)] : []), ...forAll(allProp)];
}

export const tellGem = ({ id, xmlInfo }: GemVo): Told => ({
  name: xmlInfo.name,
  lines: gemLines(xmlInfo),
  note: wornBy(stanceData.getWearInfoByGemId(id)),
});

export function tellMagic({ id, xmlInfo }: MagicVo): Told {
  // Rage and the share for all have captions of their own, so they are taken out before the rest
  // goes to `attrLines`.
  const { rage, allAttr, ...rates } = xmlInfo.attr;
  return {
    name: xmlInfo.name,
    lines: [
      ...(rage ? [line(Lang[104020], rage)] : []),
      ...attrLines(rates, { rate: share => `${exact(100 * share)}%` }),
      ...forAll(allAttr),
    ],
    note: wornBy(stanceData.getWearInfoByMagicId(id)),
  };
}

export function tellRune(rune: RuneVo): Told {
  const { name, attribute } = rune.xmlInfo;
  const told = attrData.converAttr2DescStr(attrData.getRuneAttr([rune]));
  return {
    name,
    lines: runeData.getMainAttrAndAllAttr(told, attribute, false, true).reverse().flatMap(readLine),
    note: wornBy(stanceData.getWearInfoByRuneId(rune.id)),
  };
}

/**
 * The second attribute is the id of the stone melted in. Its values count at 0.8, so 100 becomes
 * 80. The two lists are joined, not summed: an attribute of both stones stands twice.
 */
export function tellStone({ xmlInfo, secondaryAttr1 }: LawMasterVo): Told {
  const melted = secondaryAttr1 ? modelData.getMatrixStoneById(secondaryAttr1)?.prop : undefined;
  const lines = [
    ...uiUtils.returnShowAttr(xmlInfo.prop, 1, 0, false),
    ...uiUtils.returnShowAttr(melted, MELTED, 0, false),
  ];
  return { name: xmlInfo.name, lines: lines.map(({ key, value }) => line(key, value)) };
}

export function tellRelic(relic: RelicVo): Told {
  // A relic knows its owner itself, so no lookup by id is needed here.
  const owner = relic.getOwner();
  return {
    name: relic.getName(),
    lines: relicLines(relic, { flat: cut, rate: decimals(2) }),
    note: owner && format(Lang[101315], owner),
  };
}
