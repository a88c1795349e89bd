/*
 * Fills a list with the aide sites and hands its cells the usable heroes and the panel itself.
 * start and reInit share one path, so calling reInit again is enough after a change.
 */
import { getAideUseHeroList } from '~/data/bag/heroLists';
import modelData from '~/data/modelData';
import type { HeroPanel } from '~/data/stanceData';
import { Component, isValid } from '~/engine';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import type HeroAideItem from './HeroAideItem';

/** The sites for aides, and who serves there. */
export default class HeroAideUI extends Component {
  sites!: tableView<HeroAideItem>;
  opener?: HeroPanel;

  init(opener?: HeroPanel): void {
    this.opener = opener;
  }

  start(): void {
    this.reInit();
  }

  /** Reads all anew. */
  reInit(): void {
    const array = Object.values(modelData.getGeneralAideSiteById() ?? {});
    this.sites.show({ array, usable: getAideUseHeroList(), panel: this });
  }

  showBonus(): void {
    uicreator.showHeroAidePanel();
  }

  onDestroy(): void {
    // The opener may be gone by the time this panel closes, so its node is checked before
    // refreshMainPanel, which itself is optional.
    if (this.opener && isValid(this.opener.node)) this.opener.refreshMainPanel?.();
  }
}
