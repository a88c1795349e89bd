/*
 * Shows the stones of a formation, either the player's own from `lawMasterData` or those of a team
 * handed to `init`, and opens the panels that change them. `init` has to come before `start`,
 * which reads `teamVo` to decide whether the buttons are there. From then on `initList` redraws
 * seats, texts and dot, and is handed as a callback to the panels for the bag, talents, joining
 * and melting.
 */
import config from '~/boot/config';
import lawMasterData from '~/data/stores/LawMasterData';
import type TeamVo from '~/data/vo/TeamVo';
import { Component, type Label, type Node } from '~/engine';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type MeridiansItem from './MeridiansItem';

/** The nine stones of the formation, each for the hero at its place, and what all of them add; or another player's. */
export default class MeridiansUI extends Component {
  seats: MeridiansItem[] = [];
  bonus!: Label;
  level!: Label;
  limit!: Label;
  /** What leads to the bag, to better stones, and to more of them. */
  buttons!: Node;
  joinDot!: Node;
  more!: Node;
  private callback?: () => void;
  private teamVo?: TeamVo;

  init(callback?: () => void, team?: TeamVo): void {
    Object.assign(this, { callback, teamVo: team });
  }

  start(): void {
    this.buttons.active = !this.teamVo;
    this.more.active = !config.isAudit;
    this.initList();
  }

  /**
   * An arrow function in a field keeps `this` when other panels call it.
   */
  initList = (): void => {
    // Such a call may come after this panel has been destroyed.
    if (!this.isValid) return;
    const { teamVo, seats } = this;
    const stones = teamVo?.equipMatrixStoneVoArray;
    for (const [place, seat] of seats.entries()) {
      const id = lawMasterData.equipMatrixStone[place] ?? 0;
      // No dot and no handler are passed here, so the seat is drawn closed and a tap does nothing.
      if (stones) seat.show(stones[place]);
      else
        seat.show(lawMasterData.findStoneVoById(id), lawMasterData.isHaveBatterStone(id), () =>
          this.choose(place, id),
        );
    }
    // Another player's places may be empty at the end
    const master = lawMasterData.getStoneLimitLevel(stones && seats.map((_, place) => stones[place]));
    // Without a master each of the three labels falls back to a fixed text of its own.
    this.bonus.string = master ? format(Lang[101837], master.description) : Lang[101834];
    this.level.string = master ? master.name : Lang[101835];
    this.limit.string = master ? format(Lang[101838], master.id) : Lang[101836];
    this.joinDot.active = lawMasterData.compoundRedAll();
  };

  private choose(place: number, id: number): void {
    const list = lawMasterData.replaceableStoneList(place);
    // The seats are redrawn before `showfetterUI` is called.
    const chosen = () => {
      this.initList();
      uicreator.showfetterUI();
    };
    // The id now in the place goes along with the list; with nothing to swap in, a toast says so.
    if (list.length) uicreator.createChoiceGeneral(22, place, chosen, id, undefined, list);
    else uicreator.showToast(Lang[101293]);
  }

  /** Of the front, the middle or the back: 1 to 3. */
  openTalents(_button: unknown, tree: number): void {
    uicreator.showTalentTreeUI(tree, this.initList, this.teamVo);
  }
  openBag(): void {
    const list = lawMasterData.getStoneList();
    if (list.length) uicreator.createChoiceGeneral(20, undefined, undefined, undefined, this.initList, list);
    else uicreator.showToast(Lang[101293]);
  }
  openJoining(): void {
    uicreator.showMeridiansCompound(this, this.initList);
  }
  openMelting(): void {
    uicreator.showStoneMelt(0, this.initList);
  }
  getMore(): void {
    uicreator.showActiveUI(41, undefined, 40, 12);
  }
  helpBtn(): void {
    uicreator.showHowToPlay(
      [Lang[101839], Lang[101840], Lang[101841], Lang[101842], Lang[103015]].join('\n'),
    );
  }

  afterClose(): void {
    this.callback?.();
  }
}
