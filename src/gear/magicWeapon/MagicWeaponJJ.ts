import { growth } from '~/data/growth';
import { openPlaces } from '~/data/growth/washing';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { Component, type Label, type Node } from '~/engine';
import { closePanel } from '~/ui/kit';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { fresh, tellSkill, washLine, weaponFace, weaponLines } from './weapons';

const SHARD = 20233;
/** The offer that sells them. */
const OFFER = 22;
/** The advance has opened a place to wash, too. */
const OPENED = 2;

/** Chance in percent that a step to there fills one more place: what it held before a step back is there again. */
const chanceOf = (next: MagicWeaponVo): number =>
  next.propAttr[openPlaces(next) - 1] ? 0 : (next.getEnhanceInfo()?.clear ?? 0);

/** Advances a magic weapon, which now and then opens a place to wash. */
export default class MagicWeaponJJ extends Component {
  step!: GrowthStep;
  skill!: Label;
  serves!: Node;
  hint!: Label;
  dataVo!: MagicWeaponVo;

  init(weapon: MagicWeaponVo): void {
    this.dataVo = weapon;
  }

  start(): void {
    const price = this.step.price!;
    price.quick = { [SHARD]: OFFER };
    price.left = () => closePanel(this);
    this.refreshInfo();
  }

  refreshInfo(): void {
    const way = growth.magicWeapon;
    const weapon = fresh(this.dataVo);
    this.dataVo = weapon;
    const isTop = way.level(weapon) >= way.top(weapon);
    const chance = isTop ? 0 : chanceOf(way.next(weapon));
    tellSkill(this, weapon);
    this.hint.string = chance ? format(Lang[104188], chance).replace('\n', '') : '';
    this.step.show({
      way,
      thing: weapon,
      face: weaponFace,
      lines: shown => [...weaponLines(shown), washLine(shown, shown === weapon ? 0 : chance)],
      caption: Lang[101397],
      topCaption: Lang[101162],
      send: () => ['levelUpMagicWeapon', { id: weapon.id }],
      news: { [OPENED]: Lang[104298] },
      toasts: { [-1]: Lang[100246], [-4]: Lang[104290], [-5]: Lang[104289] },
      redraw: () => this.refreshInfo(),
    });
  }

  btn_detial(): void {
    uicreator.showHowToPlay2(Lang[104284]);
  }

  btn_return(): void {
    if (this.dataVo.enhanceLevel > 0) uicreator.showMagicWeaponReturn(this.dataVo, this);
    else uicreator.showToast(Lang[101333]);
  }
}
