import config from '~/boot/config';
import attrData from '~/data/attr/AttrData';
import type ShownHero from '~/data/attr/ShownHero';
import stanceData from '~/data/stanceData';
import timeUtil from '~/data/timeUtil';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import { Component, type Node, type RichText } from '~/engine';
import { canJoin } from '~/gear/fourToOne/FourToOne';
import { gemJoining, WORN_KINDS } from '~/gear/fourToOne/gem';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { bonusText, mainValues } from './mainValues';
import type SeatBoard from './SeatBoard';

const SOULS = 51;

/** The gems of a hero of the formation: the player's own, or another's to look at. */
export default class GeneralGemUI extends Component {
  board!: SeatBoard;
  /** What gems and their souls add to all attributes. */
  bonus!: RichText;
  /** What leads to the bag, to better gems, to their souls, and to more of them. */
  buttons!: Node;
  joinDot!: Node;
  souls!: Node;
  soulDot!: Node;
  more!: Node;
  private others?: readonly BattleHeroVo[];
  private location = 0;

  /** With the heroes of another player's team it shows one of those. */
  init(others?: readonly BattleHeroVo[], _opener?: unknown, location = 0, _title?: number): void {
    Object.assign(this, { others, location });
  }

  start(): void {
    const { others, location } = this;
    this.buttons.active = !others;
    this.souls.active = timeUtil.functionOpen(SOULS).isOpen;
    this.more.active = !config.isAudit;
    this.board.show({
      location,
      team: others?.[0]?.teamVo,
      worn: 'gem',
      values: mainValues,
      drawn: shown => this.tell(shown),
    });
  }

  private tell({ place }: ShownHero): void {
    const { allAttr } = attrData.getGemAttr(place);
    const share = allAttr + attrData.getGemSoulAttr(place.gemSoulArray).allAttr;
    this.bonus.string = bonusText([[Lang[104346], Lang[104347], share]]);
    this.joinDot.active = WORN_KINDS.some(kind => canJoin(gemJoining, kind));
    this.soulDot.active = stanceData.getGeneralGemSoulUp(this.board.location);
  }

  /** Reads all anew, as after the panel of souls. */
  refreshCount = (): void => {
    if (this.isValid) this.board.draw();
  };

  openBag(): void {
    uicreator.createChoiceGeneral(10, undefined, undefined, undefined, this.refreshCount);
  }
  openJoining(): void {
    uicreator.showGeneralGemCompound(this, this.refreshCount);
  }
  openSouls(): void {
    uicreator.showGeneralGemSoulUI(this, this.board.location);
  }
  getMore(): void {
    uicreator.showActiveUI(41, undefined, 40, 2);
  }
}
