/*
 * Shows the sea map in three pages of six places and carries the own voyage from joining to
 * payment. The answer to `goldenRoadInfo` goes into the shared goldLoadData, and drawing reads
 * from there. `claim` and `finish` both end in `earn`, which clears the voyage, hands out the
 * rewards and asks for the state again. The places call back when their count-downs end, either to
 * claim or to ask once more after a pause.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import timeUtil from '~/data/timeUtil';
import type { Button, Label, Node, Sprite } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import { act, requestsOf } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import ModePanel, { state } from '../ModePanel';
import goldLoadData, { Ship } from './goldLoadData';
import type goldLoadItem from './goldLoadItem';
import { OWN_PLACE, priceIn } from './ships';

const PAGES = 3;
/** Ships on a page. */
const PLACES = 6;
/** Seconds until the next question after a count-down: the server's clock may be behind. */
const PAUSE = 3;

const joins = { [Ship.IDLE]: '加入商路', [Ship.AT_SEA]: '工作中', [Ship.HOME]: '领 取' };

/** The sea map of the golden road: the own ship among those of others. */
export default class goldLoadUI extends ModePanel {
  readonly mode = {
    title: 'common_goldLoad',
    slot: 19,
    state: state(['goldenRoadInfo'], body => goldLoadData.initData(body)),
  } as const;

  sea!: Sprite;
  ships!: Label;
  works!: Label;
  plunders!: Label;
  places: goldLoadItem[] = [];
  page!: Label;
  join!: Label;
  joinButton!: Button;
  finishButton!: Node;
  private shown = 1;

  onLoad(): void {
    super.onLoad();
    goldLoadData.goldLoadUI = this;
  }

  draw(): void {
    const { isOk } = goldLoadData.judgeIsHaveAward();
    this.join.string = joins[isOk];
    this.joinButton.isIdle = isOk === Ship.AT_SEA;
    this.finishButton.active = isOk === Ship.AT_SEA;
    this.drawCounts();
    this.drawPage();
    // Drawing also acts: a ship that is home is claimed at once, without a tap on the button.
    if (isOk === Ship.HOME) this.claim();
    // By this clock it is home already, by the server's not yet
    else if (isOk === Ship.IDLE && goldLoadData.isWorking) this.askSoon();
  }

  drawCounts(): void {
    const { lastWorkingTimes, maxWorkTimes, lastPlunderTimes, maxAtkTimes } = goldLoadData;
    const now = timeUtil.getCurTime();
    const atSea = goldLoadData.goldenRoadShipVoList.filter(ship => ship && ship.endTime > now);
    this.ships.string = format('%s条', atSea.length);
    this.works.string = `${lastWorkingTimes}/${maxWorkTimes}`;
    this.plunders.string = `${lastPlunderTimes}/${maxAtkTimes}`;
  }

  private drawPage(): void {
    const { shown } = this;
    this.page.string = `${shown}/${PAGES}`;
    this.sea.setPicture(`goldLoad/area_${shown}`);
    this.places.forEach((place, i) => {
      // Place 5 of the first page belongs to the own ship, so entry 5 of the list isn't drawn.
      // Page 2 begins with entry 6, page 3 with entry 12.
      if (shown === 1 && i === OWN_PLACE) place.showOwn(this);
      else place.show(this, goldLoadData.goldenRoadShipVoList[i + PLACES * (shown - 1)]);
    });
  }

  turn(_touch: unknown, by: number): void {
    // Wraps around at both ends: from page 1 a step of -1 gives (0 - 1 + 3) % 3 + 1 = 3, and from
    // page 3 a step of 1 gives 1. Adding PAGES keeps the remainder from going negative.
    this.shown = ((this.shown - 1 + by + PAGES) % PAGES) + 1;
    this.drawPage();
  }
  /** A voyage has begun: the own ship lies on the first page. */
  sailed(): void {
    this.shown = 1;
    this.ask();
  }

  /** A count-down is over. */
  askSoon(): void {
    // Several ships may come home close together; dropping the waiting question first leaves a
    // single one, three seconds after the last of them.
    this.unschedule(this.asks);
    this.scheduleOnce(this.asks, PAUSE);
  }
  /**
   * Kept as a field because `unschedule` needs the very function that was scheduled.
   */
  private readonly asks = () => this.ask();

  joinRoad(): void {
    // Which ship it is, and what a better one costs, is about to be told
    if (requestsOf(this).isBusy) return;
    const { isOk } = goldLoadData.judgeIsHaveAward();
    if (isOk === Ship.AT_SEA) uicreator.showToast('正在工作中···');
    else if (isOk === Ship.HOME) this.claim();
    else uicreator.showChoseShipUI(this);
  }

  /** Takes what a finished voyage pays. */
  claim(then?: () => void): void {
    // `then` runs only after the rewards have arrived; the ship's panel passes its own closing
    // here.
    act(this, {
      send: ['goldenRoadGetReward'],
      ok: ({ itemVoList }) => {
        this.earn(itemVoList);
        then?.();
      },
      // The voyage stays as it is after a refusal, and the state is asked for again after the
      // pause. The map may have been closed in the meantime.
      failed: () => this.isValid && this.askSoon(),
    });
  }

  private earn(rewards: AbstractItemVo[]): void {
    // The local voyage is cleared before the new question, so the finished one isn't kept until
    // its answer. The rewards are handed out even if the map is gone; only the question needs a
    // living panel.
    Object.assign(goldLoadData, { canGetReward: false, isWorking: false, shipId: 1, itemVoList: [] });
    globalManager.receiveAndShow(rewards);
    if (this.isValid) this.ask();
  }

  /** Brings the ship home at once, for diamonds. */
  finish(): void {
    const price = priceIn(goldLoadData.getOneMapInfo(goldLoadData.shipId)?.quicklyCost ?? '');
    // Checked before the confirmation is shown: with a cost of "10002_50", 49 diamonds are refused
    // and 50 are enough.
    if (gameRoleDataManager.roleVo.gold < price) {
      uicreator.showToast('钻石不足');
      return;
    }
    const { RICH_TAVRIN_WHITE: white, RICH_SPECIAL_PINK: pink } = ColorType;
    const send = () =>
      act(this, {
        send: ['goldenRoadQuicklyWorked'],
        ok: ({ itemVoList }) => this.earn(itemVoList),
      });
    uicreator.showImperialCityRefreshAtkPanel(
      send,
      '提 示',
      `<color=${white}>花费</color><color=${pink}>${price}</color> ` +
        `<color=${white}>钻石可立即完成本次工作，确定吗？</color>`,
    );
  }

  showLog(): void {
    uicreator.showSeaFightLogUI(this);
  }
  help(): void {
    uicreator.showHowToPlay(Lang[103104]);
  }

  onDestroy(): void {
    // Another map may have registered itself already, and closing this one mustn't remove that
    // entry.
    if (goldLoadData.goldLoadUI === this) goldLoadData.goldLoadUI = undefined;
  }
}
