import { equips } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { FormationPanel } from '~/data/stanceData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import type StanceVo from '~/data/vo/StanceVo';
import { Component } from '~/engine';
import type SlotCell from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** The panel that the cell stands in. */
type Panel = Pick<FormationPanel, 'refreshPanel'> & Partial<FormationPanel>;

interface Shared {
  listUI: Panel;
  /** Slot or piece that the panel shows, or the place of this piece. */
  choiceLocation: number;
}
interface OfHero extends Shared {
  /** Title that opens the slot. */
  openlv: number;
}
interface OfGear extends Shared {
  /** It belongs to a suit that works. */
  showEffectList?: boolean;
}

export type CellRecord =
  | (OfHero & { type: 1; data: StanceVo })
  | (OfGear & { type: 2; data: number })
  | (OfHero & { type: 3; data?: BattleHeroVo; title: number })
  | (OfGear & { type: 4; data?: EquipVo });

/** A place of a hero panel: a hero of the formation or a piece of gear, one's own or another player's. */
export default class GeneralCommonUse extends Component {
  slot!: SlotCell;
  private callback = () => {};

  init(_index: number, record: CellRecord): void {
    this.callback = () => {};
    if (record.type === 1) this.ownHero(record);
    else if (record.type === 3) this.otherHero(record);
    else {
      const isOwn = record.type === 2;
      this.gear(record, isOwn ? equips.find(record.data) : record.data);
      if (isOwn) this.callback = () => this.changeGear(record);
    }
  }

  clickSelf(): void {
    this.callback();
  }

  // Heroes

  private ownHero({ data, listUI, openlv, choiceLocation }: OfHero & { data: StanceVo }): void {
    const { location, generalId } = data;
    if (this.lock(openlv, gameRoleDataManager.roleVo.title)) {
      const name = modelData.getTitlesById(openlv)?.name ?? '';
      this.callback = () => uicreator.showToast(Lang[101337] + name + Lang[101338]);
      return;
    }
    const hero = packageData.findGeneralVoById(generalId);
    this.showHero(hero, !!hero && location === choiceLocation);
    this.callback = () => {
      if (!hero) chooseHero(listUI, location);
      else if (listUI.location !== location) listUI.refreshPanel(location, -1);
    };
  }

  private otherHero({
    data,
    listUI,
    openlv,
    title,
    choiceLocation,
  }: OfHero & { data?: BattleHeroVo; title: number }): void {
    if (this.lock(openlv, title)) return;
    this.showHero(data?.heroVo, data?.location === choiceLocation, true);
    if (!data) return;
    this.callback = () => {
      if (listUI.location !== data.location) listUI.refreshPanel(data.location);
    };
  }

  /** A slot that waits for a title names it. */
  private lock(openlv: number, title: number): boolean {
    if (openlv <= title) return false;
    this.show({ locked: modelData.getTitlesById(openlv)?.name2 ?? Lang[105265] });
    return true;
  }

  private showHero(hero: HeroVo | undefined, chosen: boolean, closed = false): void {
    // The dot stands where its row would
    this.show({ thing: hero && { ...ownedThing(hero), mark: '' }, chosen, closed });
  }

  /** The dot is the panel's business. */
  private show(state: SlotCell['state']): void {
    this.slot.show({ ...state, dot: this.slot.dot.active });
  }

  // Gear

  private gear({ choiceLocation, showEffectList }: OfGear, piece: EquipVo | undefined): void {
    const { slot } = this;
    slot.show({ thing: piece && ownedThing(piece), gear: choiceLocation + 1 });
    slot.face.shine(!!piece && !!showEffectList);
  }

  private changeGear({ data, listUI, choiceLocation }: OfGear & { data: number }): void {
    if (!packageData.listSortedEquip(choiceLocation + 1).length) {
      uicreator.showToast(Lang[101339]);
      return;
    }
    const { location } = listUI;
    const putOn = (id: number) => listUI.oneKeyEquipSend?.([id], location);
    uicreator.createChoiceGeneral(3, choiceLocation, putOn, data);
  }
}

/** Lets the player choose who stands in a slot of the formation. */
export function chooseHero({ changeHero }: Partial<FormationPanel>, location: number): void {
  const offered = packageData.listHeroStance(location);
  if (offered.length) uicreator.createChoiceGeneral(1, location, changeHero, undefined, undefined, offered);
  else uicreator.showToast(Lang[101324]);
}
