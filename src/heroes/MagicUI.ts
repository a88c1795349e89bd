import config from '~/boot/config';
import attrData from '~/data/attr/AttrData';
import { exact, whole } from '~/data/attr/numbers';
import type ShownHero from '~/data/attr/ShownHero';
import activeData from '~/data/stores/activeData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import { Component, type Node } from '~/engine';
import { canJoin } from '~/gear/fourToOne/FourToOne';
import { magicJoining } from '~/gear/fourToOne/magic';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type SeatBoard from './SeatBoard';

const TREASURE_SHOP = 40;
const FIRST_MAGIC = 85_001;

const rate = (share = 0): string => `${exact(100 * share)}%`;

function tell({ place }: ShownHero): string[] {
  const { allAttr = 0, rage = 0, hitRat, evdRat, crtRat, atcRat } = attrData.getMagicAttr(place.magicList);
  return [
    `${Lang[101276]}${whole(100 * allAttr)}%`,
    `${Lang[104020]}${rage}`,
    Lang[101528] + rate(hitRat),
    Lang[101529] + rate(evdRat),
    Lang[101530] + rate(crtRat),
    Lang[101531] + rate(atcRat),
  ];
}

/** The magic that a hero of the formation carries, one of each kind: the player's own, or another's to look at. */
export default class MagicUI extends Component {
  board!: SeatBoard;
  /** What leads to the bag, to better magic, and to more of it. */
  buttons!: Node;
  joinDot!: Node;
  more!: Node;
  private others?: readonly BattleHeroVo[];
  private location = 0;

  /** With the heroes of another player's team it shows one of those. */
  init(others?: readonly BattleHeroVo[], _opener?: unknown, location = 0): void {
    Object.assign(this, { others, location });
  }

  start(): void {
    const { others, location } = this;
    this.buttons.active = !others;
    this.more.active = !config.isAudit;
    this.board.show({
      location,
      team: others?.[0]?.teamVo,
      worn: 'magic',
      values: tell,
      drawn: () => {
        this.joinDot.active = canJoin(magicJoining);
      },
    });
  }

  private again = (): void => {
    if (this.isValid) this.board.draw();
  };

  openBag(): void {
    uicreator.createChoiceGeneral(42, undefined, undefined, undefined, this.again);
  }
  openJoining(): void {
    uicreator.showMagicCompound(this, this.again);
  }
  /** The treasure shop has magic while it is open and anything is sold; a dungeon always has some. */
  getMore(): void {
    if (activeData.judgeActiveOnByType(TREASURE_SHOP) && !config.isCloseCharge)
      uicreator.showActiveUI(41, undefined, TREASURE_SHOP, 16);
    else uicreator.showInsufficientPanel(FIRST_MAGIC);
  }
}
