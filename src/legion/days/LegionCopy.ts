/*
 * Lists the dungeon's stages and sends the two requests that its rows hand up to it, the strike
 * and the chest. Each row gets this panel as `fatherUI` and reads the same
 * `legionData.corpsDungeonInfo` that the state request fills. A strike asks for the state again,
 * while a claimed chest is noted in `legionData` and only drawn again.
 */
import ModePanel, { state } from '~/contests/ModePanel';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import legionData from '~/data/stores/legionData';
import type { Label } from '~/engine';
import { act } from '~/ui/kit/act';
import { playBattle } from '~/ui/kit/playBattle';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type LegionCopyItem from './LegionCopyItem';

const FIGHTS = 10;
/** Stages that are seen without scrolling. */
const SEEN = 4;

/** Bosses that the whole legion strikes: when one falls its chest is for every member. */
export default class LegionCopy extends ModePanel {
  readonly mode = {
    title: 'legion_copy',
    state: state(
      ['getCorpsDungeonInfo'],
      body => {
        legionData.corpsDungeonInfo = body;
      },
      { says: Lang[100100], closes: true },
    ),
    // The others strike as well
    again: 15,
  };
  countT!: Label;
  list!: tableView<LegionCopyItem>;
  private isShown = false;

  draw(): void {
    const { id, count } = legionData.corpsDungeonInfo;
    this.countT.string = `${Lang[101678]}${count}/${FIGHTS}`;
    const data = { array: modelData.getAllCorpsDungeons(), fatherUI: this };
    this.list.renew(data);
    // Only the first draw scrolls, as later ones would pull the list away from whoever is reading
    // it. With ids counted from 1, stage 7 of 20 scrolls to index 5, the row just before it; an id
    // of 21 is capped to 20 and gives 18.
    if (!this.isShown && id > SEEN) this.list.scrollToIndex(Math.min(id, data.array.length) - 2, true);
    this.isShown = true;
  }

  showTips(): void {
    uicreator.showHowToPlay(Lang[101679]);
  }

  fight(): void {
    playBattle(this, {
      send: ['corpsDungeonFight'],
      ended: () => this.isValid && this.ask(),
      failed: () => this.isValid && this.ask(),
      toasts: { [-2]: Lang[101050] },
    });
  }

  getReward(id: number): void {
    act(
      this,
      {
        send: ['getCorpsDungeonReward', { id }],
        ok: ({ itemVoList }) => {
          // Has to come before the redraw, since the rows decide by `rewardLog` whether a chest is
          // still to be had.
          legionData.upDataLegionCopyInfo(id);
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.draw(),
        toasts: { [-3]: Lang[101683] },
      },
      id,
    );
  }
}
