import attrData from '~/data/attr/AttrData';
import type { AttrLine } from '~/data/attr/lines';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type EquipVo from '~/data/vo/EquipVo';
import type { Thing } from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import Lang from '~/words/Lang';

/** Equipment as the panels tell it in which it grows. */

/** Ten steps of refining make a piece excellent, twenty perfect. */
function refinement(level: number): string {
  if (level >= 20) return Lang[100739];
  if (level >= 10) return Lang[100738] + (level % 10 || '');
  return level > 0 ? ` · +${level}` : '';
}

/** A piece with its marks, and what it was raised to in its name; `between` stands before the grade. */
export function pieceFace(equip: EquipVo, between = '·'): Thing {
  const { xmlInfo, xmlId, enchantLevel, breachLevel } = equip;
  const grade = breachLevel ? modelData.getEquipBreachModel(xmlId, breachLevel)?.name : '';
  return { ...ownedThing(equip), name: xmlInfo.name + refinement(enchantLevel) + (grade && between + grade) };
}

/** What a piece is for, and what it gives to all attributes. Enchantment has a panel of its own. */
export function pieceLines(equip: EquipVo): AttrLine[] {
  const [main = '', all = Lang[100740]] = attrData.converAttr2DescStr(
    attrData.getEquipBaseAttr([equip], true),
  );
  return [main, all].map(line => {
    const [name = '', value = ''] = line.split('：');
    // Numbers count up when they grow
    return { name, value: Number(value) || value };
  });
}

/** The piece as the bag has it now. */
export const fresh = (equip: EquipVo): EquipVo => packageData.findEquipVoById(equip.id) ?? equip;
