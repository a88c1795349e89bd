import packageData from '~/data/packageData';
import type EquipVo from '~/data/vo/EquipVo';
import { Component } from '~/engine';
import type SlotCell from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';

/** Tabs of the panel that the cell stands in. */
const REFINING = 2;
const ENCHANTMENT = 3;
/** From this star on equipment is enchanted. */
const BEST = 7;

interface Owner {
  refreshRed(): void;
  initList(): void;
}

/** One of the six pieces that a hero wears; a tap leads to where it grows. */
export default class PublicEquipItem extends Component {
  slot!: SlotCell;
  dataVo?: EquipVo;
  curType = 0;
  /** 1 to 6. */
  pos = 0;
  private fatherUI!: Owner;

  /** Without a kind the last one stays. */
  init(equip: EquipVo | undefined, kind: number, owner: Owner, place = 0): void {
    this.dataVo = equip;
    this.curType = kind || this.curType;
    this.fatherUI = owner;
    this.pos = place;
    this.slot.show({ thing: equip && ownedThing(equip), gear: place || 1 });
  }

  clicked(): void {
    const { dataVo: equip, curType } = this;
    if (!equip) return;
    if (curType === REFINING) uicreator.createEquipment(equip, false, () => this.redraw(equip.id));
    if (curType === ENCHANTMENT && equip.xmlInfo.star >= BEST)
      uicreator.showEnchantmentUI(equip, () => this.redraw(equip.id));
  }

  /** It has grown: so may the bonus of all six. */
  private redraw(id: number): void {
    if (!this.isValid) return;
    const { curType, fatherUI, pos } = this;
    fatherUI.refreshRed();
    fatherUI.initList();
    this.init(packageData.findEquipVoById(id), curType, fatherUI, pos);
  }
}
