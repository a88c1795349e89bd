/*
 * Takes a magic weapon back by running the ordinary growth step with its way reversed. After a
 * step the panel reads the weapon from the bag again and redraws itself and the panel that opened
 * it, until no level is left to take back.
 */
import { backwards, growth, returnedBy } from '~/data/growth';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { Component } from '~/engine';
import { closePanel } from '~/ui/kit';
import type GrowthStep from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';
import type MagicWeaponJJ from './MagicWeaponJJ';
import { fresh, washLine, weaponFace, weaponLines } from './weapons';

/** Takes back steps of a magic weapon, one after the other. */
export default class MagicWeaponReturn extends Component {
  step!: GrowthStep;
  private dataVo!: MagicWeaponVo;
  private fatherUI!: MagicWeaponJJ;

  init(weapon: MagicWeaponVo, fatherUI: MagicWeaponJJ): void {
    Object.assign(this, { dataVo: weapon, fatherUI });
  }

  start(): void {
    this.refreshInfo();
  }

  refreshInfo(): void {
    const weapon = fresh(this.dataVo);
    this.dataVo = weapon;
    // The step from level 1 to 0 ends here through redraw: there is nothing further to show, so
    // the panel closes itself.
    if (weapon.enhanceLevel <= 0) {
      closePanel(this);
      return;
    }
    this.step.show({
      way: backwards(growth.magicWeapon),
      thing: weapon,
      face: weaponFace,
      lines: shown => [...weaponLines(shown), washLine(shown)],
      returned: returnedBy(growth.magicWeapon, weapon),
      caption: Lang[101275],
      dot: false,
      send: () => ['levelDownMagicWeapon', { id: weapon.id }],
      redraw: () => {
        this.refreshInfo();
        // Still runs when the line above has closed this panel, so the parent shows level 0 too.
        if (this.fatherUI.isValid) this.fatherUI.refreshInfo();
      },
    });
  }
}
