import { configured } from '~/data/configured';
import modelData from '~/data/modelData';
import type { GoldenRoadRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { Component } from '~/engine';
import { good } from '~/net/good';
import type { AbstractItemVo, GoldenRoadShipVo, goldenRoadInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { type BattleAction, playBattle } from '~/ui/kit/playBattle';
import type goldLoadUI from './goldLoadUI';
import { isDoubleHour } from './hours';
import { shipsInOrder } from './ships';

/** Rows of `Configs`: works a day, plunders a day, and how often one ship can be plundered. */
const WORKS = 10_213;
const PLUNDERS = 10_214;
const PLUNDERED = 10_215;

/** How it stands with the own ship. */
export const Ship = { IDLE: 0, AT_SEA: 1, HOME: 2 } as const;
type ShipState = (typeof Ship)[keyof typeof Ship];

/** The golden road: the player's ship, and those of others. */
class GoldRoad {
  /** A voyage waits to be paid. The login tells it first. */
  canGetReward = false;
  /** Left today. */
  lastWorkingTimes = 0;
  lastPlunderTimes = 0;
  isWorking = false;
  endWorkingTime = 0;
  shipId = 1;
  bePlunderingTimes = 0;
  /** What a finished voyage will pay. */
  itemVoList: AbstractItemVo[] = [];
  goldenRoadShipVoList: (GoldenRoadShipVo | undefined)[] = [];
  /** The map while it is open. */
  goldLoadUI?: goldLoadUI;

  get maxWorkTimes(): number {
    return configured(WORKS);
  }
  get maxAtkTimes(): number {
    return configured(PLUNDERS);
  }
  get maxUnAtkTimes(): number {
    return configured(PLUNDERED);
  }

  initLogin(canGetReward = false, lastWorkingTimes = 0): void {
    Object.assign(this, { canGetReward, lastWorkingTimes });
  }

  initData(body: goldenRoadInfoBack): void {
    const { goldenRoadShipVoList, shipId, ...rest } = body;
    Object.assign(this, rest, {
      canGetReward: body.itemVoList.length > 0,
      shipId: shipId || 1,
      goldenRoadShipVoList: shipsInOrder(goldenRoadShipVoList, timeUtil.getCurTime()),
    });
  }

  refreshOneItemInfo(done?: () => void): void {
    serviceProxy.goldenRoadInfo(
      good(body => {
        this.initData(body);
        done?.();
      }),
    );
  }

  /** A voyage waits to be paid, or the ship could sail. */
  isRed(): boolean {
    const isHome = this.isWorking && this.endWorkingTime <= timeUtil.getCurTime();
    return this.canGetReward || isHome || (this.lastWorkingTimes > 0 && !this.isWorking);
  }

  judgeIsInTime(): boolean {
    return isDoubleHour(timeUtil.getCurTime());
  }

  judgeIsHaveAward(): { isOk: ShipState; doTime?: number } {
    const doTime = this.endWorkingTime - timeUtil.getCurTime();
    if (this.isWorking && doTime > 0) return { isOk: Ship.AT_SEA, doTime };
    return { isOk: this.itemVoList.length ? Ship.HOME : Ship.IDLE };
  }

  getOneMapInfo(quality: number): GoldenRoadRow | undefined {
    return modelData.getAllGoldenRoad()?.[quality];
  }

  /** Fights for a ship's goods; `done` runs once the battle was left. */
  requestGoldenRoadBattle(
    panel: Component,
    body: { battleType: number; enemyUserId: number },
    done: () => void,
    check?: BattleAction<'goldenRoadBattle'>['check'],
  ): void {
    playBattle(panel, {
      check,
      send: ['goldenRoadBattle', body],
      // The battle's end shows the spoils
      as: ({ itemVoList }) => ({ rewardItemList: itemVoList }),
      ended: done,
      toasts: { [-3]: '该船已被掠夺殆尽' },
    });
  }
}

export default new GoldRoad();
