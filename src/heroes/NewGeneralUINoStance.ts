/*
 * Shows one hero from outside the formation, with tab 1 drawn here and higher tabs opened as pages
 * inside `otherNode`. `init` only stores its arguments, and `onEnable` reads them, so it has to
 * come first. While the panel is enabled it stands in `stanceData.newGeneralUI`, and on disabling
 * it hands that place back to the panel below. Each change of tab goes through `choose`, which
 * leaves the old page before it draws or opens the new one.
 */
import ShownHero from '~/data/attr/ShownHero';
import { heroes } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import stanceData, { type HeroPanel, type HeroTab } from '~/data/stanceData';
import TeamVo from '~/data/vo/TeamVo';
import { isValid, type Node, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import HeroSheet from './HeroSheet';
import { leavePage, openPage } from './heroPages';

const TABS = 5;
const DETAILS = 14;
/** The hero panel's button for assistants. */
const ASSISTANTS = 19;
/** Tabs that open with the player's level. */
const waits: { readonly [tab: number]: readonly [level: number, text: string] | undefined } = {
  3: [10, Lang[101413]],
  5: [70, Lang[101412]],
};

/** One hero who doesn't stand in the formation, with the pages to raise it. */
export default class NewGeneralUINoStance extends HeroSheet implements HeroPanel {
  readonly topBar = 'common_general';
  /** Holds the overview. */
  showNode!: Node;
  tabs!: ToggleGroup;
  /** Holds the page of growth. */
  otherNode!: Node;

  model?: number | string;
  otherUI?: HeroTab;
  private generalId = 0;
  private tab = 1;
  private callBack?: () => void;
  /** Whoever closes it goes on with the assistants. */
  private isOpenGeneral = false;
  /** The hero panel that lies below. */
  private below?: HeroPanel;

  /** `showIndex` is the tab, from 1. */
  init(showIndex = 1, generalId = 0, callBack?: () => void, isOpenGeneral = false): void {
    // The default covers only an omitted tab, so `|| 1` also turns a passed 0 into tab 1.
    Object.assign(this, { tab: showIndex || 1, generalId, callBack, isOpenGeneral });
  }

  onEnable(): void {
    this.below = stanceData.newGeneralUI;
    stanceData.newGeneralUI = this;
    this.choose(this.tab);
  }

  onDisable(): void {
    const { below } = this;
    // If another panel has registered itself since, its entry stays. The panel below gets the
    // place back only while its node is valid and live, otherwise the entry is emptied.
    if (stanceData.newGeneralUI === this)
      stanceData.newGeneralUI = below && isValid(below.node) && below.node.live ? below : undefined;
    this.leaveTab();
    // Runs last, when the registration is already restored and the open page has been left.
    this.callBack?.();
  }

  close(): void {
    const { isOpenGeneral } = this;
    gameContext.closePanel(this.node);
    const hub = stanceData.formationUI;
    if (!isOpenGeneral) return;
    // With a formation panel registered, the assistants open for it. Without one, a hero panel is
    // created that is told to go to its assistants' button.
    if (hub) uicreator.showAssistant(undefined, hub);
    else uicreator.createNewGeneral(0, 0, undefined, 0, ASSISTANTS);
  }

  btnHandler(_event: unknown, number: number): void {
    if (number === DETAILS) uicreator.showNewGeneralDetailsUI(TeamVo.buildNoStanceHeroTeamVo(this.generalId));
    if (number > TABS) return;
    // A tab without an entry needs level 0. Tab 5 needs 70: at level 69 the toast appears and
    // `tab` stays as it was, at 70 `choose(5)` runs.
    const [level = 0, text = ''] = waits[number] ?? [];
    if (gameRoleDataManager.roleVo.level < level) uicreator.showToast(text);
    else if (number !== this.tab) this.choose(number);
    // A page that is refused isn't marked either
    commonUtil.resetToggleState(TABS, this.tabs, this.tab);
  }

  private choose(tab: number): void {
    // Set before anything is drawn, because `refreshMainPanel` decides by it what to refresh.
    this.tab = tab;
    commonUtil.resetToggleState(TABS, this.tabs, tab);
    this.leaveTab();
    this.showNode.active = tab === 1;
    const hero = heroes.find(this.generalId);
    // Pages are numbered one below their tabs, so tab 3 opens page 2. If the bag has no such hero,
    // no page opens.
    if (tab === 1) this.refreshMainPanel();
    else if (hero) openPage(this.otherNode, tab - 1, hero);
  }

  private leaveTab(): void {
    leavePage(this.otherNode);
    this.otherUI = undefined;
  }

  refreshMainPanel(): void {
    if (this.tab !== 1) {
      // On the other tabs a refresh goes to the open page instead of the overview, which is hidden
      // then.
      this.otherUI?.initGeneral(this.generalId);
      return;
    }
    this.refreshBG(356, 125, 'bg/general/general_unStance');
    const shown = ShownHero.held(this.generalId);
    if (!shown) return;
    // Partner ids without a table row are dropped. No bond counts as active here, since this hero
    // isn't in the formation.
    const bonds = shown.hero.xmlInfo.partner.flatMap(id => {
      const fetterVo = modelData.getPartnersById(Number(id));
      return fetterVo ? { fetterVo, isActive: false } : [];
    });
    this.drawHero(shown, bonds);
  }
}
