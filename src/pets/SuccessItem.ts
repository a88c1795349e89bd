import modelData from '~/data/modelData';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component, type Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import ColorType from '~/ui/uiUtils/ColorType';

const BEFORE = 21;
const lines = ['全军攻击: ', '全军物防: ', '全军法防: ', '全军生命: '];

/** A bond of two pets, and what it gives to all heroes: nothing before it is activated (side 21), then its values. */
export default class SuccessItem extends Component {
  faces: ItemFace[] = [];
  values: Label[] = [];

  /** The pet with fewer stars comes first: these are the bond's level. */
  initPrefab(pets: readonly FightBeastVo[], partnerId: number, side: 21 | 22): void {
    this.faces.forEach((face, i) => {
      const pet = pets[i];
      face.show(pet && { info: pet.xmlInfo, grey: pet.level <= 0 });
    });
    const isGained = side !== BEFORE;
    const values = isGained ? bondValues(partnerId, pets[0]?.intensifyLevel ?? 0) : [0, 0, 0, 0];
    this.values.forEach((label, i) => {
      label.string = `${lines[i]}${values[i]}`;
      label.node.color = isGained ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_WHITE;
    });
  }
}

/** Attack, both defences and life that a bond gives to all heroes at a level. */
export function bondValues(partnerId: number, level: number): [number, number, number, number] {
  const row = modelData.getPetPartnerById(partnerId);
  const at = (values = '') => Number(String(values).split('|')[level] ?? 0);
  return [Math.max(at(row?.phyAtk), at(row?.magAtk)), at(row?.phyDef), at(row?.magDef), at(row?.hpMax)];
}
