/*
 * Shows a hero's runes by handing nearly everything to the seat board and adding one text of
 * further bonuses. `init` stores the team, location and callback, and `start` reads them, so it
 * has to run first. Without a team the board shows the player's own hero.
 */
import config from '~/boot/config';
import attrData from '~/data/attr/AttrData';
import type ShownHero from '~/data/attr/ShownHero';
import type TeamVo from '~/data/vo/TeamVo';
import { Component, type Node, type RichText } from '~/engine';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { bonusText, mainValues } from './mainValues';
import type SeatBoard from './SeatBoard';

/** The runes of a hero of the formation: the player's own, or another's to look at. */
export default class RuneUI extends Component {
  board!: SeatBoard;
  /** What else raises all attributes. */
  bonus!: RichText;
  more!: Node;
  private team?: TeamVo;
  private location = 0;
  private callback?: (hasChanged: boolean) => void;

  init(team?: TeamVo, location = 0, callback?: (hasChanged: boolean) => void): void {
    Object.assign(this, { team, location, callback });
  }

  start(): void {
    const { team, location } = this;
    this.more.active = !config.isAudit && !team;
    this.board.show({
      location,
      team,
      worn: 'rune',
      values: mainValues,
      // The board calls this on each draw that finds a hero, so the bonuses follow both a turn to
      // the next hero and a change of runes.
      drawn: shown => {
        this.bonus.string = this.tell(shown);
      },
    });
  }

  private tell({ team, place }: ShownHero): string {
    // The help bonus is taken from the whole team, the other two from this hero's place.
    return bonusText([
      [Lang[104334], `${Lang[104335]}+ `, attrData.getEquipAttr(place).allAttr],
      [Lang[104331], `${Lang[104335]}+ `, attrData.getHelpAttr(team)],
      [Lang[104332], `${Lang[104335]}+ `, attrData.getGemAttr(place).allAttr],
    ]);
  }

  getMore(): void {
    uicreator.showActiveUI(41, undefined, 40, 5);
  }

  afterClose(): void {
    // The callback gets `true` on every close.
    this.callback?.(true);
  }
}
