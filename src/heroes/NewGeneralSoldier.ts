/*
 * Shows the four emblems of a hero's troops and raises them, one step or MANY at a time. draw asks
 * the hero which slot is next and uses that one answer for the gain, the dot and the check, so the
 * three agree. The shared step sends the request and then runs initGeneral, while getMore leads to
 * the material for the coming level.
 */
import config from '~/boot/config';
import { canGrow, growth } from '~/data/growth';
import { player } from '~/data/growth/player';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { Node } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type HeroHeader from '~/ui/kit/HeroHeader';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type Emblem from './Emblem';
import HubTab, { type Ground } from './HubTab';

/** What one of the four gives at a level. */
function given(slot: number, level: number): number {
  // Level 0 is not looked up, so an emblem not yet raised gives 0.
  const row = level ? modelData.getEmblemLevelsByLevel(level) : undefined;
  if (!row) return 0;
  const { phyAtk = 0, magAtk = 0, hpMax, phyDef, magDef } = row;
  // Slot 0 takes the higher of the two attacks: with 0 and 120.7 it gives 120.
  return Math.floor([Math.max(phyAtk, magAtk), hpMax, phyDef, magDef][slot] ?? 0);
}

/** In place of an emblem: as many steps as the server takes at once, from a level of the role on. */
const MANY = 100;
const MANY_FROM = 100;

/** Raises the emblems of a hero's troops, always the lowest. */
export default class NewGeneralSoldier extends HubTab {
  header!: HeroHeader;
  emblems: Emblem[] = [];
  step!: GrowthStep;
  getAway_btn!: Node;

  protected ground(): Ground {
    return [690, 232.3, 'bg/general/tavrin_general_lv'];
  }

  protected draw(): void {
    const { heroInfo: hero, step } = this;
    const next = hero.getTroopEquipLevel();
    const last = modelData.getLastEmblemLevel();
    this.getAway_btn.active = !config.isAudit;
    this.header.show(hero);
    this.emblems.forEach((emblem, slot) => {
      const level = hero.troopEquipLevel[slot] ?? 0;
      const value = given(slot, level);
      // Only the slot that comes next tells a gain; with 30 now and 42 a level higher that is 12.
      const gain = slot === next ? given(slot, level + 1) - value : undefined;
      emblem.show({ level, value, gain, isTop: level >= last });
    });
    step.price!.left = this.closeHub;
    step.show({
      way: growth.emblems,
      thing: hero,
      caption: Lang[100693],
      dot: next >= 0 && canGrow(growth.emblems, hero, player),
      check(many) {
        if (many && player.level < MANY_FROM) return Lang[104363];
        return next < 0 ? Lang[101392] : step.price!.missing();
      },
      send: many => ['troopEquipLevelUp', { id: hero.id, equipIndex: many ? MANY : undefined }],
      toasts: { [-2]: Lang[101392] },
      redraw: () => this.initGeneral(this.generalId),
    });
  }

  getMore(): void {
    // Capped at the last level, so the lookup doesn't run past the end of the table.
    const next = Math.min(growth.emblems.level(this.heroInfo) + 1, modelData.getLastEmblemLevel());
    const [material] = readItems(modelData.getEmblemLevelsByLevel(next)?.cost);
    if (material) uicreator.showInsufficientPanel(material.id, this.closeHub);
  }
}
