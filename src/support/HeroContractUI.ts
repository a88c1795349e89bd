/*
 * Spreads the contracts over tabs and shows the cards of the open one with their counts. start
 * builds the tabs, chooseTab fills the cards. Each list gets this panel along, which is how
 * HeroContractLvUp finds its way back to refreshMainInfo.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import heroContractData from '~/data/stores/heroContractData';
import { Component, type Label } from '~/engine';
import type TabStrip from '~/ui/kit/TabStrip';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type HeroContractItem from './HeroContractItem';

const GROUPS = [1, 2, 3, 4, 5, 6, 7];

/** All hero contracts, a star on each tab. */
export default class HeroContractUI extends Component {
  readonly topBar = 'common_deed';
  tabs!: TabStrip;
  cards!: tableView<HeroContractItem>;
  experience!: Label;
  activated!: Label;
  /** The open tab. */
  showStar = 1;

  init(tab = 1): void {
    // A tab of 0 also means the first one, which the default value alone would let through.
    this.showStar = tab || 1;
  }

  start(): void {
    // Groups without contracts get no tab. If the wanted one is missing, the first that remains
    // opens: with groups 1, 3 and 5, a wish for 2 ends at 1.
    const groups = GROUPS.filter(group => heroContractData.getListByStar(group).length);
    const open = groups.includes(this.showStar) ? this.showStar : groups[0];
    const tabs = groups.map(type => ({
      type,
      icon: `heroContract/star_${type}`,
      // A function rather than a value, so each call reads the red list as it is then.
      dot: () => !!heroContractData.redList[type],
    }));
    this.tabs.show(tabs, open);
  }

  chooseTab(group: number): void {
    this.showStar = group;
    this.cards.show({ array: heroContractData.getListByStar(group), panel: this });
    this.refreshCountInfo();
  }

  /** After a contract has changed. */
  refreshMainInfo(): void {
    this.cards.reload();
    this.tabs.refresh();
    this.refreshCountInfo();
  }

  refreshCountInfo(): void {
    const contracts = heroContractData.getListByStar(this.showStar);
    const active = contracts.filter(({ level }) => level > 0).length;
    this.experience.string = String(gameRoleDataManager.roleVo.deedExp ?? 0);
    this.activated.string = format(Lang[101547], active, contracts.length);
  }

  dissolve(): void {
    const spare = heroContractData.getCanResolveList();
    if (spare.length) uicreator.showHeroContractResolve(spare, this);
    else uicreator.showToast(Lang[101544]);
  }

  showRules(): void {
    uicreator.showHowToPlay(Lang[101548]);
  }
}
