/*
 * Lets the player try for a better ship and then send it out. The panel draws from the shared
 * `goldLoadData`; `raise` changes the ship there after the server's answer, and `sail` asks for
 * consent before it starts the voyage. The map that opened the panel is told of both, provided
 * that it still exists.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { onNewDay } from '~/data/server/newDay';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import type choseShipItem from './choseShipItem';
import goldLoadData from './goldLoadData';
import type goldLoadUI from './goldLoadUI';
import { priceIn } from './ships';

const RAISED = 1;
const FAILED = 2;
const BEST = 5;
const NO_WORKS = '工作次数已用完，请明天再来';

/** Before a voyage: a better ship earns more, if the try to get it succeeds. */
export default class choseShipUI extends Component {
  list!: tableView<choseShipItem>;
  priceRow!: Node;
  price!: Label;
  works!: Label;
  private map!: goldLoadUI;

  init(map: goldLoadUI): void {
    this.map = map;
  }

  start(): void {
    this.draw();
    // A new day changes the works left, so the record is fetched again before drawing; the panel
    // may be gone by then.
    onNewDay(this, () => goldLoadData.refreshOneItemInfo(() => this.isValid && this.draw()));
  }

  /** Diamonds for a better ship; nothing for the best one. */
  private get cost(): number {
    return priceIn(goldLoadData.getOneMapInfo(goldLoadData.shipId)?.cost ?? '');
  }

  private draw(): void {
    const { shipId, lastWorkingTimes, maxWorkTimes } = goldLoadData;
    this.list.renew({ array: Object.values(modelData.getAllGoldenRoad() ?? {}) });
    // Ships count from 1 and rows from 0, so ship 3 is found at index 2.
    this.list.scrollToIndex(shipId - 1);
    this.priceRow.active = this.cost > 0;
    writePrice(this.price, this.cost, 'MAX');
    this.works.string = `${lastWorkingTimes}/${maxWorkTimes}`;
  }

  raise(): void {
    // The ship is read before the request, and the outcome is reckoned from that value.
    const { shipId, lastWorkingTimes } = goldLoadData;
    act(this, {
      check: () => {
        if (lastWorkingTimes <= 0) return NO_WORKS;
        if (shipId >= BEST) return '已经是最高品质：橙色商船';
        return this.cost > gameRoleDataManager.roleVo.gold ? '所需钻石不足' : undefined;
      },
      send: ['goldenRoadLevelUpShip'],
      good: [RAISED, FAILED],
      ok: (_, { head }) => {
        // From ship 3 a success leads to 4 and a failure to 2; ship 1 can't sink lower and only
        // gets the toast.
        if (head.result === RAISED) goldLoadData.shipId = shipId + 1;
        else if (shipId === 1) uicreator.showToast('提升品质失败');
        else {
          uicreator.showToast('商船品质降低');
          goldLoadData.shipId = shipId - 1;
        }
        if (this.map.isValid) this.map.drawCounts();
      },
      redraw: () => this.draw(),
    });
  }

  sail(): void {
    if (goldLoadData.lastWorkingTimes <= 0) {
      uicreator.showToast(NO_WORKS);
      return;
    }
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_GREEN: green } = ColorType;
    // The hour is judged when the question is put; outside the double hours the text warns that
    // the voyage pays less.
    const question = goldLoadData.judgeIsInTime()
      ? `<color=${white}>确定加入商路？</color>`
      : `<color=${white}>现在不是双倍时间，确定出航吗？</color><br/>` +
        `<color=${green}>11:00-13:00和23:00-01:00奖励翻倍</color>`;
    const send = () =>
      act(this, {
        send: ['goldenRoadStartWorking'],
        ok: () => {
          // Map and panel are checked separately, since either may have been closed before the
          // answer came.
          if (this.map.isValid) this.map.sailed();
          if (this.isValid) gameContext.closePanel(this.node);
        },
      });
    uicreator.showImperialCityRefreshAtkPanel(send, '提 示', question);
  }
}
