/*
 * Lists magic weapons in a chooser and shows the buttons that suit the chosen one. `init` only
 * stores what the opener passes, `start` draws it through `refresh`, and the chooser then reports
 * each choice to `drawButtons`. Confirming either hands the id to the opener's callback or asks
 * the server to equip the weapon at `position`. For the hero's own weapon, two buttons lead on to
 * other panels instead.
 */
import { isFree, pieces } from '~/data/bag/pieces';
import { washedPlaces } from '~/data/growth/washing';
import type { HeroPanel } from '~/data/stanceData';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { Component, type Node, type Toggle } from '~/engine';
import { closePanel } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type Chooser from '~/ui/kit/Chooser';
import type { Told } from '~/ui/kit/Chooser';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { skillOf, weaponLines } from './weapons';

/** So many washed attributes are called full. */
const FULL = 6;
/**
 * Weapons with fewer stars than this are listed without the text of a skill.
 */
const SKILLED = 7;

/**
 * What the chooser writes about a weapon. With five washed attributes the last line ends in a bare
 * 5, from six on the word for full follows; the note appears only if the weapon has an owner.
 */
function tell(weapon: MagicWeaponVo): Told {
  const washed = washedPlaces(weapon).length;
  const owner = weapon.getOwner();
  return {
    name: weapon.xmlInfo.name,
    lines: [
      ...weaponLines(weapon),
      { name: Lang[104176].trim(), value: `${washed}${washed >= FULL ? Lang[104348] : ''}` },
    ],
    text: weapon.xmlInfo.star < SKILLED ? '' : skillOf(weapon),
    note: owner && format(Lang[101315], owner),
  };
}

/** Chooses the magic weapon of a hero, or one for whoever asks. The one that the hero has can be raised from here. */
export default class ChoiceMagicWeapon extends Component {
  chooser!: Chooser;
  empty!: Node;
  /** Leaves out what is worn. */
  toggle!: Toggle;
  info!: Node;
  putIn!: Node;
  /** Holds the two buttons for the hero's own weapon. */
  grow!: Node;

  /** The weapon that the hero wears, 0 for none. */
  private Id = 0;
  private position = 0;
  private fatherUI?: HeroPanel;
  private dataList: readonly MagicWeaponVo[] = [];
  private callBack?: (id: number) => void;
  /** Equal ones stand there once. */
  private unOpen = false;

  init(
    Id = 0,
    position = 0,
    fatherUI: HeroPanel | undefined,
    dataList: readonly MagicWeaponVo[] = [],
    callBack?: (id: number) => void,
    unOpen = false,
  ): void {
    // The keys must be spelled like the fields, since they are copied by name.
    Object.assign(this, { Id, position, fatherUI, dataList, callBack, unOpen });
  }

  start(): void {
    this.refresh();
  }

  refresh(): void {
    const { Id, unOpen, dataList } = this;
    const offered = this.toggle.isChecked ? dataList.filter(isFree) : dataList;
    const array = unOpen ? offered : pieces(offered);
    // Searched in the whole list, because the toggle may have taken the worn weapon out of
    // `array`. Its index is then -1, which `Math.max` below turns into the first entry.
    const worn = Id ? dataList.find(({ id }) => id === Id) : undefined;
    // Worn ones come first, and the best of the free ones after them
    const free = array.findIndex(isFree);
    // The dot marks the first free weapon if the hero wears none, or if the worn one judges it
    // better. With no free weapon `free` is -1, and so is the dot.
    const isBetter = free >= 0 && (!worn || worn.judgeIsBetter(array[free]!));
    const first = worn ? array.indexOf(worn) : free;
    this.empty.active = !array.length;
    this.chooser.show({
      array,
      first: Math.max(0, first),
      dot: isBetter ? free : -1,
      tell,
      chosen: weapon => this.drawButtons(weapon),
      explain: weapon => uicreator.showMagicWeaponInfo(weapon, true),
    });
  }

  /**
   * The worn weapon can be raised but not put in again, any other the reverse; with nothing chosen
   * all three are hidden.
   */
  private drawButtons(weapon?: MagicWeaponVo): void {
    const isWorn = !!weapon && weapon.id === this.Id;
    this.info.active = !!weapon;
    this.grow.active = isWorn;
    this.putIn.active = !!weapon && !isWorn;
  }

  private get showInfo(): MagicWeaponVo | undefined {
    return this.chooser.chosen as MagicWeaponVo | undefined;
  }

  btn_toggle(): void {
    this.refresh();
  }

  infoBtn(): void {
    if (this.showInfo) uicreator.showMagicWeaponInfo(this.showInfo, true);
  }

  sureBtn(): void {
    const { showInfo, position, fatherUI, callBack } = this;
    if (!showInfo) return;
    // With a callback nothing is sent from here; the opener decides what the id is used for.
    if (callBack) {
      callBack(showInfo.id);
      closePanel(this);
      return;
    }
    act(this, {
      send: ['equipMagicWeapon', { location: position, id: showInfo.id }],
      toasts: { [-1]: Lang[100246], [-4]: Lang[104291] },
      ok: () => {
        uicreator.showfetterUI();
        // The hero's panel may have been closed before the answer arrives.
        if (fatherUI?.node.isValid) fatherUI.refreshPanel?.(position);
      },
      redraw: () => closePanel(this),
    });
  }

  JJBtn(): void {
    this.leaveFor('showMagicWeaponJJ');
  }
  washBtn(): void {
    this.leaveFor('showMagicWeaponWash');
  }

  /**
   * The weapon is read before anything closes, since it comes from this panel's chooser. The
   * hero's panel closes as well, so that the next one does not open over it.
   */
  private leaveFor(show: 'showMagicWeaponJJ' | 'showMagicWeaponWash'): void {
    const { showInfo, fatherUI } = this;
    if (!showInfo) return;
    fatherUI?.close();
    closePanel(this);
    uicreator[show](showInfo);
  }
}
