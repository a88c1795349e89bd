/*
 * Draws one site for an aide and opens the choice of heroes when it is tapped. The list hands init
 * a row, from which the slot is set; who serves there is then asked of aideSockets each time
 * instead of being stored. The panel is kept for HeroAideChoice, which redraws or closes it
 * through this cell.
 */
import { getAideHeroList } from '~/data/bag/heroLists';
import type { GeneralAideSiteRow } from '~/data/rows';
import { aideSockets } from '~/data/sockets';
import stanceData from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import type { Label, Node } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { aideBonus } from './aides';
import type HeroAideUI from './HeroAideUI';

type Sites = ListData<GeneralAideSiteRow> & { usable: HeroVo[]; panel: HeroAideUI };

/** A site for an aide: who serves there and what that brings, or what opens it. */
export default class HeroAideItem extends viewCell {
  /** Holds the figure. */
  figure!: Node;
  heroName!: Label;
  awoken!: Label;
  bonus!: Label;
  plus!: Node;
  lock!: Node;
  note!: Label;
  dot!: Node;
  panel!: HeroAideUI;
  private slot = 0;
  private usable: HeroVo[] = [];
  /**
   * The model last asked for, which may still be loading; undefined for no figure.
   */
  private model?: number | string;

  private get aide(): HeroVo | undefined {
    return aideSockets.worn({ location: 0, position: this.slot });
  }

  init(index: number, { array, usable, panel }: Sites): void {
    const site = array[index];
    this.node.active = !!site;
    if (!site) return;
    // Slots lie one below the site ids, so site 3 has slot 2. This has to precede the reading of
    // aide, which depends on the slot.
    Object.assign(this, { slot: site.id - 1, usable, panel });
    const { aide } = this;
    const isOpen = aideSockets.isOpen({ location: 0, position: this.slot });
    this.showFigure(aide?.xmlInfo.model);
    this.heroName.string = aide?.getShowName() ?? '';
    showheroHeadAndLabel(aide?.xmlInfo.rarity, this.heroName, aide?.xmlInfo.star);
    this.awoken.string = aide ? `${Lang[100678]} +${aide.awakenLevel}` : '';
    this.bonus.string = aide ? `${Lang[100682]} ${aideBonus(aide)}` : '';
    // An open site without an aide shows the plus and a note, a closed one the lock and its
    // description, a filled one neither sign nor note.
    this.plus.active = isOpen && !aide;
    this.lock.active = !isOpen;
    this.note.string = isOpen ? (aide ? '' : Lang[100683]) : site.desc;
    this.dot.active = isOpen && stanceData.getAideBestHero(site.id, aide, usable);
  }

  private showFigure(model?: number | string): void {
    // A redraw with the same model keeps the figure instead of loading it again.
    if (model === this.model) return;
    this.model = model;
    this.figure.clear();
    if (model === undefined) return;
    uiUtils.loadGeneralAnimation(model, this.figure, made => {
      // Loading may end after the cell has moved on. If model 5 arrives when 8 is already wanted,
      // it is destroyed, so that two figures don't share the place.
      if (this.model !== model) made.destroy();
    });
  }

  tap(): void {
    const { aide, slot, usable } = this;
    const offered = getAideHeroList(slot, aide?.id, usable);
    if (offered.length) uicreator.showHeroAideChoice(aide?.id ?? 0, slot, this, offered);
    else uicreator.showToast(Lang[100684]);
  }
}
