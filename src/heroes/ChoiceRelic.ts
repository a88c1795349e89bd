/*
 * Shows the relics that a hero may wear, with the own one chosen at first and a dot on a better
 * free one, and sends the choice to the server. `init` must run before `start`, which builds the
 * list from its values. The chosen relic decides which buttons show: another relic can be put in,
 * the own one can be levelled or advanced. The panel that asked is redrawn after a change, and
 * closed when the player leaves to raise the relic.
 */
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { FormationPanel, HeroPanel } from '~/data/stanceData';
import type RelicVo from '~/data/vo/RelicVo';
import { Component, type Node } from '~/engine';
import { tellRelic } from '~/gear/choiceDetails';
import { closePanel } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type Chooser from '~/ui/kit/Chooser';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** The notice that a relic has come to the hero that it is bound to. */
const BOUND = 5;

/** Chooses the relic of a hero; the one that it has can be raised from here. */
export default class ChoiceRelic extends Component {
  chooser!: Chooser;
  putIn!: Node;
  /** Holds the two buttons for the hero's own relic. */
  grow!: Node;

  /** The relic that the slot holds, 0 for none. */
  private worn = 0;
  /**
   * Ranks the list, judges which relic is better and tells which is bound to the hero.
   */
  private heroXmlId = 0;
  private position = 0;
  /**
   * The panel that asked; it may be closed before the server answers.
   */
  private fatherUI!: HeroPanel & FormationPanel;
  private dataList?: readonly RelicVo[];

  init(
    worn = 0,
    heroXmlId: number,
    position: number,
    fatherUI: HeroPanel & FormationPanel,
    dataList?: readonly RelicVo[],
  ): void {
    // Copied by name, so the parameters must be called as the fields are.
    Object.assign(this, { worn, heroXmlId, position, fatherUI, dataList });
  }

  start(): void {
    const { worn, heroXmlId } = this;
    const array = packageData.openReliceList(
      this.dataList ?? packageData.rankListReliceList(true, heroXmlId),
    );
    if (!array.length) {
      uicreator.showToast(Lang[101313]);
      closePanel(this);
      return;
    }
    // With `worn` 0 nothing matches, so the hero counts as having no relic.
    const own = array.find(({ id }) => worn && id === worn);
    // Those in use come first
    const free = array.findIndex(({ status }) => status !== 1);
    // Compares only the first free relic with the own one. With the own at 0 and the first free at
    // 2, the dot goes to 2 if that is better, else to -1, which marks none. Without an own relic
    // the first free one gets it.
    const isBetter = free >= 0 && (!own || own.judgeOtherBetter(array[free]!, heroXmlId));
    this.chooser.show({
      array,
      first: Math.max(0, own ? array.indexOf(own) : free),
      dot: isBetter ? free : -1,
      tell: tellRelic,
      mark: relic => (this.isBound(relic) ? 'relicePartner' : undefined),
      chosen: relic => {
        // Exactly one of `grow` and `putIn` shows, also when nothing is chosen.
        this.grow.active = relic?.id === worn;
        this.putIn.active = !this.grow.active;
      },
      explain: relic => uicreator.showReliceDetial(relic, heroXmlId),
    });
  }

  private get relic(): RelicVo {
    return this.chooser.chosen as RelicVo;
  }

  private isBound({ xmlInfo }: RelicVo): boolean {
    return xmlInfo.fetterHero === this.heroXmlId;
  }

  sureBtn(): void {
    // Taken before sending, so `ok` speaks of the relic that was sent even if another is chosen
    // meanwhile.
    const { relic, position, fatherUI } = this;
    act(this, {
      send: ['equipRelic', { location: position, relicId: relic.id }],
      ok: () => {
        // False for a relic that is not bound to this hero; then the notice is called without a
        // bond.
        const heroVo = this.isBound(relic) && modelData.getHeroXmlInfo(this.heroXmlId);
        if (heroVo) uicreator.showfetterUI([{ heroVo, fetterVo: relic.xmlInfo }], BOUND);
        else uicreator.showfetterUI();
        if (fatherUI.node.isValid) fatherUI.refreshPanel(position);
      },
      redraw: () => closePanel(this),
    });
  }

  lvUpBtn(): void {
    this.leaveFor('showReliceLvUp');
  }
  JJBtn(): void {
    this.leaveFor('showReliceJinJie');
  }

  private leaveFor(show: 'showReliceLvUp' | 'showReliceJinJie'): void {
    // The relic is read first, because both panels are closed before the next one opens.
    const { relic, heroXmlId, fatherUI } = this;
    fatherUI.close();
    closePanel(this);
    uicreator[show](relic, heroXmlId);
  }
}
