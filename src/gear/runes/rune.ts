import attrData from '~/data/attr/AttrData';
import { type AttrLine, readLine } from '~/data/attr/lines';
import { runes } from '~/data/bag/stores';
import runeData from '~/data/player/RuneData';
import type RuneVo from '~/data/vo/RuneVo';
import type { Thing } from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import Lang from '~/words/Lang';

/** Runes as the panels tell them in which they grow. */

/** From this star on they have grades and seals. */
export const SEALED_STAR = 6;

/** The rune as the bag has it now. */
export const fresh = (rune: RuneVo): RuneVo => runes.find(rune.id) ?? rune;

export function runeFace(rune: RuneVo): Thing {
  const { enhanceLevel, xmlInfo } = rune;
  return { ...ownedThing(rune), name: xmlInfo.name + (enhanceLevel ? `+${enhanceLevel}` : '') };
}

/** What it raises. */
export function runeLines(rune: RuneVo): AttrLine[] {
  const told = attrData.converAttr2DescStr(attrData.getRuneAttr([rune]));
  return readLine(runeData.getMainAttrAndAllAttr(told, rune.xmlInfo.attribute));
}

/** The same below a level. */
export const levelLines = (level: number, rune: RuneVo): AttrLine[] => [
  { name: Lang[100299].replace('：', ''), value: level },
  ...runeLines(rune),
];
