/*
 * Shows the rewards written in one row of the config and decides what its buttons do. `init` has
 * to come before `start`, which reads the row's id. Most closings just close the panel; a
 * confirmed review goes through `ask`, a wait of some seconds and `claim`, and the panel closes
 * after that.
 */
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { stores } from '~/data/stores';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import type NewEarningsItem from '~/ui/items/NewEarningsItem';
import { act } from '~/ui/kit/act';
import { fillGrid } from '~/ui/kit/grid';
import type tableView from '~/ui/list/tableView';
import uiUtils from '~/ui/uiUtils';

/** The row of `Configs` with what a review brings. */
const REVIEW = 10178;
/** The player is writing the review meanwhile. */
const WRITING = 8;
const SURE = 1;

/** A gift for a passed stage, or for a review. */
export default class FinshCheckpoint extends Component {
  list!: tableView<NewEarningsItem>;
  cofigId = 0;
  private isAsked = false;

  init(id: number): void {
    this.cofigId = id;
  }

  start(): void {
    // A missing row counts as empty text, so the split still has something to work on.
    const text = String(modelData.getConfigById(this.cofigId)?.value ?? '');
    fillGrid(this.list, { array: uiUtils.getTableAwardList(text.split(',')) }, [4, 1]);
  }

  onClose(_event?: unknown, button?: string | number): void {
    // The button may come as text, hence the `Number`. Without a button it becomes NaN, which is
    // not `SURE`, and the panel closes.
    if (this.cofigId !== REVIEW || Number(button) !== SURE) gameContext.closePanel(this.node);
    else if (!this.isAsked) this.ask();
  }

  private ask(): void {
    // Set before the wait, so pressing again meanwhile doesn't start a second claim.
    this.isAsked = true;
    // The panel may be gone by the time this is called back, and then no claim is scheduled.
    const wait = () => this.isValid && this.scheduleOnce(() => this.claim(), WRITING);
    const { dorvGame } = stores;
    if (dorvGame?.evaluationGift) dorvGame.evaluationGift(wait);
    else wait();
  }

  private claim(): void {
    this.isAsked = false;
    act(this, {
      send: ['getCollectReward'],
      ok: ({ itemVoList }) => {
        summonVo.collectTime = 1;
        globalManager.receiveAndShow(itemVoList);
        gameContext.mainCity?.controlAllActive?.init?.();
      },
      redraw: () => gameContext.closePanel(this.node),
    });
  }
}
