/*
 * Runs the score stage for the player: it shows rivals, fights them, changes them for others and
 * sells further turns. The numbers live in the shared model, filled by the state request, while
 * the rivals come from a request of their own and are kept in the panel. Successful actions adjust
 * the model's counts on the spot and then draw, without asking the server again. Fights, refreshes
 * and purchases first check by the clock that the stage still lasts.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { canClaim } from '~/data/kit/ladder';
import { readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import type { Label, Node } from '~/engine';
import type { getTopBattlefieldInfoBack, TopBattlefieldRivalVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import { countDown } from '~/ui/kit/countDown';
import { playBattle } from '~/ui/kit/playBattle';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import ModePanel, { type Mode, state } from '../ModePanel';
import type PeakBattleScoreChallengeItem from './PeakBattleScoreChallengeItem';
import model from './PealBattleModel';
import { Stage } from './season';

/**
 * Ids of config rows: the first holds the number shown behind the slash of the turns, the second
 * the prices of the refreshes.
 */
const TURNS = 10_187;
const REFRESHES = 10_189;
/** What the panel that sells turns calls these. */
const BUYING = 12;

/** The score stage: rivals to be challenged for score and star stones. */
export default class PeakBattleScoreChallengeUI extends ModePanel {
  readonly mode: Mode = {
    state: state(['getTopBattlefieldInfo'], body => model.store(body)),
  };

  score!: Label;
  stones!: Label;
  turns!: Label;
  refreshes!: Label;
  price!: Label;
  refreshButton!: Node;
  spent!: Node;
  taskDot!: Node;
  list!: tableView<PeakBattleScoreChallengeItem>;
  empty!: Node;
  /**
   * Replaced as a whole and never changed in place; the cells hand its very objects back to
   * challenge.
   */
  rivals: readonly TopBattlefieldRivalVo[] = [];
  private stopWatching?: () => void;

  init(_: undefined, hub?: ContestHub): void {
    super.init(hub);
  }

  start(): void {
    super.start();
    // The state request brings no rivals, so they are asked for here, once; initList leaves them
    // as they are.
    this.findRivals();
  }

  /** Asks anew, once something changed in a panel above. */
  initList(): void {
    this.ask();
  }

  private findRivals(): void {
    act(this, { send: ['getTopBattlefieldRival'], ok: body => this.meet(body.rivalList) });
  }

  private get info(): getTopBattlefieldInfoBack {
    // Needs a stored answer: before the model's first store this is undefined, and reading a field
    // of it throws.
    return model.allInfo!;
  }
  /** Refreshes that are left today. */
  private get left(): number {
    const vip = modelData.getVipItemByVipLv(gameRoleDataManager.roleVo.vipLv);
    // The limit goes by VIP level, and a level without a row counts as 0. With a limit of 5 and 2
    // used, 3 are left; the lower bound keeps the result from turning negative.
    return Math.max(0, Number(vip?.topBattlefieldRefreshTimes ?? 0) - this.info.refreshTimes);
  }
  private get cost(): number | undefined {
    // The refreshes already used are the index of the next price: after 2 of them the third price,
    // at index 2, is due. Past the end of the list the result is undefined.
    return readPrices(modelData.getConfigById(REFRESHES)?.value)[this.info.refreshTimes];
  }

  draw(): void {
    const { score, starStone, count } = this.info;
    const { vipLv } = gameRoleDataManager.roleVo;
    this.score.string = String(score);
    this.stones.string = String(starStone);
    this.turns.string = `${count}/${modelData.getConfigById(TURNS)?.value}`;
    this.refreshes.string = format(Lang[102046], vipLv, this.left);
    writePrice(this.price, this.cost, '0');
    this.refreshButton.active = this.left > 0;
    this.spent.active = !this.left;
    this.taskDot.active = canClaim(model.tasks);
    // draw runs again after each fight, refresh and purchase, so the former countdown has to end
    // first, or they would pile up.
    this.stopWatching?.();
    this.stopWatching = countDown(
      this,
      model.scoreGameEndTime,
      () => {},
      () => void this.isOver(),
    );
  }

  private meet(rivals: readonly TopBattlefieldRivalVo[]): void {
    // Kept even if the panel is gone; only the nodes below need it to be valid.
    this.rivals = rivals;
    if (!this.isValid) return;
    this.list.show({ array: rivals, fatherUI: this });
    this.empty.active = !rivals.length;
  }

  /** The stage has ended under the panel: it says so and closes. */
  private isOver(): boolean {
    // The model's status is as old as its last reckoning, so it is worked out from the clock
    // before it is compared.
    model.setStatus();
    if (model.status === Stage.SCORE) return false;
    uicreator.showToast(Lang[102035]);
    if (this.isValid) gameContext.closePanel(this.node);
    return true;
  }

  challenge(rival: TopBattlefieldRivalVo): void {
    playBattle(this, {
      check: () => {
        // isOver has already shown its own message by then.
        if (this.isOver()) return '';
        return this.info.count > 0 ? undefined : Lang[101050];
      },
      send: ['topBattlefieldFight', { targetUserId: rival.userId }],
      ok: ({ score, starStone }, isWon) => {
        const { info } = this;
        // A lost fight costs a turn too and counts for the day's tasks; score, stones and the
        // rival's place change only with a win.
        info.count--;
        info.dailyCount++;
        if (!isWon) return;
        info.score += score;
        info.starStone += starStone;
        // The comparison is by identity, so the rival must come from the present list. The new
        // array reaches the screen in ended.
        this.rivals = this.rivals.filter(one => one !== rival);
      },
      ended: ({ score, starStone }, isWon) => {
        if (isWon) uicreator.showToast(format(Lang[102036], score, starStone));
        // The toast above needs no panel, but the labels and the list do.
        if (!this.isValid) return;
        this.draw();
        if (!isWon) return;
        this.meet(this.rivals);
        if (!this.rivals.length) uicreator.showToast(Lang[102047]);
      },
    });
  }

  refresh(): void {
    act(this, {
      check: () => {
        if (this.isOver()) return '';
        if (!this.left) return Lang[102045];
        // Without a price the refresh counts as free, and the gold is enough in any case.
        return gameRoleDataManager.roleVo.gold < (this.cost ?? 0) ? Lang[100011] : undefined;
      },
      send: ['refreshTopBattlefieldRival'],
      ok: ({ rivalList }) => {
        // Raising the count moves both left and cost on, which redraw then shows: 2 used become 3,
        // and the fourth price is next.
        this.info.refreshTimes++;
        this.meet(rivalList);
      },
      redraw: () => this.draw(),
    });
  }

  buyTurns(): void {
    if (this.isOver()) return;
    uicreator.showBuyCountUI(BUYING, this.info.buyCount, count => {
      // The info is read from the model when the purchase comes through, so bought turns are
      // counted even if this panel has closed.
      this.info.count += count;
      this.info.buyCount += count;
      if (this.isValid) this.draw();
    });
  }

  showRules(): void {
    uicreator.showHowToPlay(Lang[102044]);
  }
  showTasks(): void {
    uicreator.showPeakBattleScoreChallengeTaskUI(undefined, this);
  }
  showRanking(): void {
    uicreator.showPeakBattleScoreChallengeRankUI(1, this);
  }
  showLog(): void {
    uicreator.showPeakBattleScoreChallengeBattleLogUI(undefined, this);
  }
}
