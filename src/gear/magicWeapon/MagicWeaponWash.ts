/*
 * Shows all places of a magic weapon, open or not, and leads on to washing or to a rebirth. The
 * panel that washes gets this one as its parent and calls refreshAllInfo after a success; a
 * rebirth redraws through the same method.
 */
import { washedPlaces } from '~/data/growth/washing';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { Component } from '~/engine';
import { act } from '~/ui/kit/act';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import type ThingPane from '~/ui/kit/ThingPane';
import { ownedThing } from '~/ui/kit/things';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type MagicWeaponWashItem from './MagicWeaponWashItem';
import { coloured, fresh, nameOf, placesOf, weaponLines } from './weapons';

const WEAPON = 13;

/** What the places of a magic weapon hold. From here they are washed, or the weapon is made new. */
export default class MagicWeaponWash extends Component {
  pane!: ThingPane;
  places!: tableView<MagicWeaponWashItem>;
  private dataVo!: MagicWeaponVo;

  init(weapon: MagicWeaponVo): void {
    this.dataVo = weapon;
  }

  start(): void {
    this.refreshAllInfo();
  }

  refreshAllInfo(): void {
    const weapon = fresh(this.dataVo);
    // Kept for the buttons, which judge the level and the filled places by this field and don't
    // look into the bag themselves.
    this.dataVo = weapon;
    const lines = weaponLines(weapon);
    this.pane.show(ownedThing(weapon), { name: nameOf(weapon), lines, text: Lang[104192].replace('\n', '') });
    this.places.show({ array: placesOf(weapon) });
  }

  btn_wash(): void {
    // The washing panel lists filled places only, so without one there would be nothing to choose.
    if (washedPlaces(this.dataVo).length) uicreator.showMagicWeaponClear(this.dataVo, this);
    else uicreator.showToast(Lang[104247]);
  }

  btn_birth(): void {
    const { id, enhanceLevel } = this.dataVo;
    // A weapon at level 0 is turned away before the question is put.
    if (enhanceLevel <= 0) {
      uicreator.showToast(Lang[102285]);
      return;
    }
    const text = coloured(
      ['重生消耗', 'WHITE'],
      ['1', 'PINK'],
      ['钻石 神兵进阶等级重置为0，神兵洗炼重置为初始化状态，仅返回神兵进阶时消耗的神兵碎片。', 'WHITE'],
    );
    // The id was read before the question, so the answer applies to the weapon that was asked
    // about.
    uicreator.showImperialCityRefreshAtkPanel(() => this.rebirth(id), Lang[101434], text);
  }

  private rebirth(id: number): void {
    act(this, {
      diamonds: 1,
      send: ['rebirth', { type: WEAPON, id }],
      ok: ({ itemVoList }) => tellGrowth(itemVoList),
      redraw: () => this.refreshAllInfo(),
      toasts: { [-2]: Lang[102285] },
    });
  }

  btn_detial(): void {
    uicreator.showHowToPlay2(Lang[104284]);
  }
}
