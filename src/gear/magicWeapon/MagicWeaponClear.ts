/*
 * Lets the player pick one filled place of a magic weapon and washes it in one of two ways.
 * Choosing a place and the redraw after a wash both go through refresh, which takes the weapon
 * from the bag again, rebuilds the list of filled places and shows both prices. The choice is an
 * index into that list, while the request carries the place's own index on the weapon, because
 * empty places are left out of the list.
 */
import { STONES, type Wash, type WashedPlace, washedPlaces, washPrice } from '~/data/growth/washing';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { Component } from '~/engine';
import { closePanel } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type CostLine from '~/ui/kit/CostLine';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type MagicWeaponClearItem from './MagicWeaponClearItem';
import type MagicWeaponWash from './MagicWeaponWash';
import { coloured, fresh } from './weapons';

/** From this quality on another value may well be a worse one. */
const PRECIOUS = 5;
const VALUE: Wash = 0;

/** Washes an attribute of a magic weapon: for another value, or for another attribute. */
export default class MagicWeaponClear extends Component {
  list!: tableView<MagicWeaponClearItem>;
  /** Of both washes. */
  costs: CostLine[] = [];
  /** Place of the chosen one among those that hold something. */
  choiceIndex?: number;
  private places: WashedPlace[] = [];
  private dataVo!: MagicWeaponVo;
  private fatherUI!: MagicWeaponWash;

  init(weapon: MagicWeaponVo, fatherUI: MagicWeaponWash): void {
    Object.assign(this, { dataVo: weapon, fatherUI });
  }

  start(): void {
    for (const cost of this.costs) cost.left = () => closePanel(this);
    this.refresh();
  }

  refresh(): void {
    const weapon = fresh(this.dataVo);
    const places = washedPlaces(weapon);
    // Compared before the assign below, which replaces the old list that this count belongs to.
    const isSame = places.length === this.places.length;
    Object.assign(this, { dataVo: weapon, places });
    if (isSame) this.list.reload({ array: places, fatherUI: this });
    else this.list.show({ array: places, fatherUI: this });
    this.showCosts();
  }

  private showCosts(): void {
    const { choiceIndex, dataVo } = this;
    this.costs.forEach((cost, wash) => {
      // Until something is chosen the price is asked for -1. The position in costs doubles as the
      // kind of wash, so the order of costs must follow Wash.
      const price = washPrice(dataVo.xmlInfo.star, choiceIndex ?? -1, wash as Wash);
      cost.show([price]);
    });
  }

  choose(index: number): void {
    this.choiceIndex = index;
    this.refresh();
  }

  /** The touch, and which of the two washes. */
  btn_wash(_touch: unknown, wash: Wash): void {
    // Index -1 finds nothing in the array, so a press without a choice ends in the toast.
    const chosen = this.places[this.choiceIndex ?? -1];
    if (!chosen) uicreator.showToast(Lang[104241]);
    else if (wash === VALUE && chosen.attr.color >= PRECIOUS) {
      const text = coloured(
        ['当前属性附加值为', 'WHITE'],
        ['黄色', 'YELLOW'],
        ['或者', 'WHITE'],
        ['橙色', 'ORANGE'],
        ['是否继续洗练？', 'WHITE'],
      );
      // The wash waits in the callback. Only a new value for quality 5 or more asks; a wash for
      // another attribute goes straight on.
      uicreator.showImperialCityRefreshAtkPanel(() => this.wash(chosen, wash), Lang[104321], text);
    } else this.wash(chosen, wash);
  }

  private wash({ index }: WashedPlace, wash: Wash): void {
    const { fatherUI, dataVo } = this;
    act(this, {
      check: () => this.costs[wash]!.missing(),
      send: ['clearMagicWeapon', { id: dataVo.id, index, type: wash }],
      toasts: { [-1]: Lang[100246], [-4]: Lang[104287], [-7]: Lang[104288] },
      ok: () => {
        uicreator.showfetterUI();
        // The parent may have been closed while the request was under way.
        if (fatherUI.isValid) fatherUI.refreshAllInfo();
      },
      redraw: () => this.refresh(),
      failed: result => {
        if (result === -3) uicreator.showInsufficientPanel(STONES[wash], () => closePanel(this));
      },
    });
  }

  btn_detial(): void {
    uicreator.showHowToPlay(Lang[104283]);
  }
}
