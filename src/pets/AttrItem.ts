import type { BaseAttr } from '~/data/attr/AttrBag';
import attrData from '~/data/attr/AttrData';
import type { PetIntensifyRow } from '~/data/rows';
import FightBeastVo from '~/data/vo/FightBeastVo';
import { Component, type Label, type Node } from '~/engine';

type Given = { readonly [name in BaseAttr]?: number };

/** A tab of the pet panel. */
export interface PetTab {
  dataVo: FightBeastVo;
}

const LEVEL_NOW = 11;
const LEVEL_NEXT = 12;
const STAR_NEXT = 22;
const TOP_LEVEL = 200;

/** The pet one level on; at the top it stays as it is. */
function grown({ level, exp, intensifyLevel, id, evoLevel }: FightBeastVo): FightBeastVo {
  const pet = new FightBeastVo();
  const next = level < TOP_LEVEL ? level + 1 : level;
  pet.init({ level: next, exp, intensifyLevel, petId: id, evoLevel, dragoBallList: [] });
  return pet;
}

/** What a pet gives the whole team: now or one step on, by level or by star. */
export default class AttrItem extends Component {
  caption!: Label;
  /** The level or the number of stars. */
  step!: Label;
  star!: Node;
  /** Attack, both defences, life. */
  values: Label[] = [];

  initPrefab(type: number, row: PetIntensifyRow | undefined, _isTop: boolean, tab: PetTab): void {
    const isLevel = type === LEVEL_NOW || type === LEVEL_NEXT;
    const pet = type === LEVEL_NEXT ? grown(tab.dataVo) : tab.dataVo;
    this.caption.string = type === LEVEL_NEXT || type === STAR_NEXT ? '提升后' : '当前';
    this.step.string = isLevel ? `${pet.level}级` : String(row?.intensifyLevel ?? 0);
    this.star.active = !isLevel;
    const given: Given = (isLevel ? attrData.getPetVoLevelUpAttr(pet) : row) ?? {};
    const { phyAtk = 0, magAtk = 0, phyDef = 0, magDef = 0, hpMax = 0 } = given;
    [Math.max(phyAtk, magAtk), phyDef, magDef, hpMax].forEach((value, i) => {
      this.values[i]!.string = String(Math.trunc(value));
    });
  }
}
