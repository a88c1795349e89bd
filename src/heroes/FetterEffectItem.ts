/*
 * Fills one row of a list of bonds. The row picks its entry by index, looks the partner up among
 * heroes or equipment by the bond's type, and words the gain from the first captioned attribute
 * that the bond raises.
 */
import { exact } from '~/data/attr/numbers';
import modelData from '~/data/modelData';
import type { GeneralRow } from '~/data/rows';
import type { Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang, { type TextId } from '~/words/Lang';
import { type Bond, WITH_HERO } from './Fetter';

/** A bond with the hero whose it is. */
export interface BondOfHero {
  fetterList: Bond;
  itemList: GeneralRow;
}

/**
 * The order counts: the first attribute with a share gives both caption and number, so a bond that
 * raises physical and magic attack alike is told once.
 */
const captions: readonly [attribute: string, text: TextId][] = [
  ['hpMax', 100669],
  ['magAtk', 100670],
  ['phyAtk', 100670],
  ['phyDef', 100671],
  ['magDef', 100672],
];

/** A bond in a list: the hero and its partner, what both gain, whether the bond is complete. */
export default class FetterEffectItem extends viewCell {
  hero!: ItemFace;
  partner!: ItemFace;
  fetterName!: Label;
  bonus!: Label;
  state!: Label;

  init(index: number, { array }: ListData<BondOfHero>): void {
    const bond = array[index];
    // A row past the end of the array is hidden, and its old texts stay untouched.
    this.node.active = !!bond;
    if (!bond) return;
    const { fetterVo, isActive } = bond.fetterList;
    const { name, type, partner, effect } = fetterVo;
    const isHero = type === WITH_HERO;
    const info = isHero ? modelData.getHeroXmlInfo(partner) : modelData.getEquipXmlInfo(partner);
    // Without a match the caption is undefined, and the gain becomes an empty text.
    const [attribute = '', caption] = captions.find(([key]) => effect[key]) ?? [];
    // Shares are fractions: 0.15 is multiplied to 15 before it is written after the caption.
    const gain = caption ? Lang[caption] + exact(100 * effect[attribute]!) : '';
    this.fetterName.string = name;
    this.bonus.string = isHero
      ? format(Lang[100667], info?.name ?? '', gain)
      : format(Lang[100668], (info?.name ?? '') + gain);
    this.bonus.node.color = isActive ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
    this.state.string = isActive ? Lang[100665] : Lang[100666];
    this.state.node.color = isActive ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
    // The hero isn't greyed, whatever the state of the bond; the partner is while the bond is
    // incomplete.
    this.hero.show({ info: bond.itemList, kind: 4 });
    this.partner.show({ info, kind: isHero ? 4 : 3, grey: !isActive });
  }
}
