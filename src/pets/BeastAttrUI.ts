/*
 * Shows one pet with its level, its description and the attributes its level gives. `init` only
 * keeps the pet; the labels are filled in `start`, so `init` has to come first.
 */
import attrData from '~/data/attr/AttrData';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component, type Label } from '~/engine';
import type Attributes from '~/ui/kit/Attributes';
import type ItemFace from '~/ui/kit/ItemFace';
import type BeastNormal from './BeastNormal';
import { teamLines } from './summary';

/** What a pet's level gives to all heroes. */
export default class BeastAttrUI extends Component {
  face!: ItemFace;
  petName!: Label;
  told!: Label;
  attributes!: Attributes;
  private pet!: FightBeastVo;

  init(pet: FightBeastVo, _card?: BeastNormal): void {
    this.pet = pet;
  }

  start(): void {
    const { level, xmlInfo } = this.pet;
    this.face.show({ info: xmlInfo });
    // The level is read once here, so a later level-up does not change an open panel.
    this.petName.string = `${xmlInfo.name}  ${level}级`;
    this.told.string = xmlInfo.desc;
    this.attributes.show(teamLines(attrData.getPetVoLevelUpAttr(this.pet)));
  }
}
