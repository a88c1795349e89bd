import modelData from '~/data/modelData';
import type { EquipmentRow } from '~/data/rows';
import type EquipVo from '~/data/vo/EquipVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type AttrBag from './AttrBag';
import { attrOfId, isRateProp } from './AttrBag';
import { nearest, percent, whole } from './numbers';

export const names: { [attribute: string]: string | undefined } = {
  phyAtk: Lang[100019],
  magAtk: Lang[100019],
  phyDef: Lang[100020],
  magDef: Lang[100021],
  hpMax: Lang[100022],
  hitRat: Lang[100023],
  evdRat: Lang[100024],
  crtRat: Lang[100025],
  atcRat: Lang[100026],
  addDmg: Lang[100027],
  subDmg: Lang[100028],
  rage: Lang[100029],
};

/** Name of an attribute by its key or number. */
export const getAttrName = (key: string | number): string | undefined =>
  names[(Number.parseInt(`${key}`, 10) ? attrOfId(Number.parseInt(`${key}`, 10)) : key) ?? ''];

/** One line: a text with a place for its value, or a name and a value. */
type Line = { text: 'attack' | 'all' | 'attackShare'; value: string } | { name: string; value: string };

const isAttack = (name: string) => name === 'phyAtk' || name === 'magAtk';

/** The lines of a record in order: attack first, as one; then all else that has a name and a value. */
function lines(bag: AttrBag, flatOnly = false): Line[] {
  const found: Line[] = [];
  const attack = bag.getAtk();
  if (attack) found.push({ text: 'attack', value: `${nearest(attack)}` });
  for (const [key, value] of Object.entries(bag)) {
    const name = names[key];
    if (!name || isAttack(key) || !(value > 0)) continue;
    found.push({ name, value: isRateProp(key) ? `${percent(value)}%` : `${nearest(value)}` });
  }
  if (bag.allAttr) found.push({ text: 'all', value: percent(bag.allAttr) });
  if (flatOnly) return found;

  const { phyAtk = 0, magAtk = 0, ...others } = bag.addPulEffectMap;
  const share = Math.max(phyAtk, magAtk);
  if (share) found.push({ text: 'attackShare', value: percent(share) });
  for (const [key, value = 0] of Object.entries(others)) {
    const name = names[key];
    if (name && value > 0) found.push({ name, value: `${percent(value)}%` });
  }
  return found;
}

const sentences = { attack: Lang[100051], all: Lang[100052], attackShare: Lang[100053] };
const phrases = { attack: Lang[100054], all: Lang[100055], attackShare: Lang[100056] };

/** A record as lines of text. */
export const converAttr2DescStr = (bag: AttrBag, flatOnly = false): string[] =>
  lines(bag, flatOnly).map(line =>
    'text' in line ? format(sentences[line.text], line.value) : `${line.name}：${line.value}`,
  );

/** The same in columns: name and value, or one text alone. */
export const converAttr2StrArray = (bag: AttrBag): string[][] =>
  lines(bag).map(line =>
    'text' in line ? [format(phrases[line.text], line.value)] : [line.name, line.value],
  );

/** What each type of equipment is for. */
const mainAttrs = {
  1: ['phyAtk', Lang[100047]],
  2: ['hpMax', Lang[100050]],
  3: ['hpMax', Lang[100050]],
  4: ['phyDef', Lang[100048]],
  5: ['magDef', Lang[100049]],
  6: ['phyAtk', Lang[100047]],
} as const;

export interface MainAttr {
  attrName?: string;
  attrNum?: number;
}

/** The main attribute of a piece of equipment at a level and refining level. */
export function getEquipAttNameAndNumByLv(row: EquipmentRow, level: number, refineLevel: number): MainAttr {
  const main = mainAttrs[row.type as keyof typeof mainAttrs];
  if (!main) return {};
  const [name, attrName] = main;
  const ratio = modelData.getRefiningInfoByStarAndLevel(row.star, refineLevel)?.ratio ?? 1;
  const value = (row[name] ?? 0) + (row[`${name}Eg`] ?? 0) * (level - 1);
  return { attrName, attrNum: whole(value * ratio ** refineLevel) };
}

export const getEquipAttNameAndNum = (equip: EquipVo): MainAttr =>
  getEquipAttNameAndNumByLv(equip.xmlInfo, equip.LV, equip.enchantLevel);
