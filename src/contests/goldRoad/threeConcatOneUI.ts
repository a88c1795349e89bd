/*
 * Serves three purposes with one panel: the own ship with its pay, another's ship to plunder, and
 * a line of the fight log to avenge. `init` picks the blocks for the mode and keeps the record,
 * and `act` later decides by that record alone whether to attack or to claim. Own data comes from
 * goldLoadData plus a request for the fight log, while foreign data comes from the record. A
 * finished battle or claim closes the panel, and a battle also makes the open map ask again.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { type Button, Component, type Label, type Node, type Sprite } from '~/engine';
import type { GoldenRoadFightLogVo, GoldenRoadShipVo, SimplePlayerVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import goldLoadData, { Ship } from './goldLoadData';
import { isDoubleHour } from './hours';
import { payOf, shipName, unmarked } from './ships';
import type ThreeConcatOneItem from './ThreeConcatOneItem';

/** A line of the sea-fight log, with the enemy as others see him. */
export type Grudge = GoldenRoadFightLogVo & { playerVo?: SimplePlayerVo };

const Mode = { OWN: 0, PLUNDER: 1, REVENGE: 2 } as const;

const looks = [
  { title: '工作奖励', hint: '掠夺情况' },
  { title: '掠 夺', hint: '掠夺奖励', action: '掠夺' },
  { title: '复 仇', hint: '复仇奖励', action: '复仇' },
];
const states = { [Ship.IDLE]: '待命中', [Ship.AT_SEA]: '工作中', [Ship.HOME]: '领 取' };

/** What a plunder of that ship brings now, or what a revenge brings back. */
function spoilsOf(record: GoldenRoadShipVo | Grudge): string {
  // Log lines carry `shipId` and ships of the map carry `quality`; this difference tells the two
  // kinds apart.
  const isRevenge = 'shipId' in record;
  const ship = unmarked(isRevenge ? record.shipId : record.quality);
  const row = goldLoadData.getOneMapInfo(ship.value);
  if (!row) return '';
  // The next plunder is the one that counts: a ship plundered once already pays its second share.
  // Whether it is doubled depends on the present moment, not on when the ship sailed.
  if (!isRevenge) return payOf(row, goldLoadData.judgeIsInTime(), 'plunder', record.bePlunderingTimes + 1);
  // The number of the plunder may carry the double mark as well: 1002 means the second plunder,
  // doubled. A mark on either number is enough for the double row.
  const taken = unmarked(record.bePlunderingRewardId);
  return payOf(row, ship.isDouble || taken.isDouble, 'plunder', taken.value);
}

/** A ship: the own one with its pay, another's to plunder, or the way to take revenge. */
export default class threeConcatOneUI extends Component {
  title!: Label;
  ship!: Sprite;
  shipTitle!: Label;
  shipBlock!: Node;
  /** Of the own ship. */
  pay!: RewardStrip;
  list!: tableView<ThreeConcatOneItem>;
  safe!: Node;
  ownBlock!: Node;
  /** Of the one who is attacked. */
  ownerBlock!: Node;
  head!: Sprite;
  owner!: Label;
  power!: Label;
  legion!: Label;
  revengeBlock!: Node;
  hint!: Label;
  spoils!: RewardStrip;
  plunders!: Label;
  action!: Label;
  actionButton!: Button;
  private record?: GoldenRoadShipVo | Grudge;

  /**
   * `mode` is an index into `looks`. Modes 1 and 2 need a record: without one the texts stay
   * unfilled, and `act` would treat the panel as the own ship's.
   */
  init(_opener?: unknown, mode = 0, record?: GoldenRoadShipVo | Grudge): void {
    this.record = record;
    const look = looks[mode]!;
    this.title.string = look.title;
    this.hint.string = look.hint;
    const isOwn = mode === Mode.OWN;
    this.shipBlock.active = mode !== Mode.REVENGE;
    this.ownBlock.active = this.pay.node.active = isOwn;
    this.ownerBlock.active = this.spoils.node.active = !isOwn;
    this.revengeBlock.active = mode === Mode.REVENGE;
    this.plunders.node.active = mode === Mode.PLUNDER;
    if (isOwn) this.showOwn();
    else if (record) this.showOther(record, look.action ?? '');
  }

  private showShip(quality: number): void {
    this.ship.setPicture(`goldLoad/ship_${unmarked(quality).value}`);
    this.shipTitle.string = shipName(quality);
  }

  private showOwn(): void {
    const { shipId, bePlunderingTimes, endWorkingTime } = goldLoadData;
    this.showShip(shipId);
    const { isOk } = goldLoadData.judgeIsHaveAward();
    this.action.string = states[isOk];
    this.actionButton.isIdle = isOk !== Ship.HOME;
    const row = goldLoadData.getOneMapInfo(shipId);
    if (!row) return;
    // The hour of sailing has settled the pay
    const sailed = endWorkingTime - row.time;
    // With an end at 14:00 and a voyage of 3600 seconds the ship sailed at 13:00, so a window up
    // to 13:00 still doubles the pay. Each plunder suffered moves on to the next reward, up to the
    // third.
    this.pay.show(payOf(row, isDoubleHour(sailed), 'reward', bePlunderingTimes));
    serviceProxy.goldenRoadFightLog(({ head, body }) => {
      // The panel may be closed before the log arrives.
      if (!this.isValid) return;
      // Keeps the fights in which the own ship was attacked, from sailing to coming home, both
      // ends included. The log also holds own attacks and earlier voyages. A failed answer counts
      // as an empty list.
      const array = (head.result === 1 ? body.fightLogList : []).filter(
        ({ isAttacker, fightTime }) => !isAttacker && fightTime >= sailed && fightTime <= endWorkingTime,
      );
      this.list.show({ array });
      this.safe.active = !array.length;
    });
  }

  private showOther(record: GoldenRoadShipVo | Grudge, action: string): void {
    // A log line has no quality, and the ship's block is hidden for revenge anyway.
    if ('quality' in record) this.showShip(record.quality);
    const { name = '', capacity = 0, corpsName, head = 0 } = record.playerVo ?? {};
    this.owner.string = format('名字：%s', name);
    this.power.string = format('战力：%s', convertMoneyNum2Str(capacity));
    this.legion.string = format('公会：%s', corpsName || '未加入公会');
    uiUtils.loadPlayerIcon(head, this.head);
    this.spoils.show(spoilsOf(record));
    const { lastPlunderTimes, maxAtkTimes } = goldLoadData;
    this.plunders.string = format('掠夺次数：%s/%s', lastPlunderTimes, maxAtkTimes);
    this.action.string = action;
  }

  act(): void {
    if (this.record) this.attack(this.record);
    else this.askOwn();
  }

  private askOwn(): void {
    const { isOk } = goldLoadData.judgeIsHaveAward();
    const close = () => this.isValid && gameContext.closePanel(this.node);
    // The panel closes only once the claim has succeeded. The claim goes through the open map, so
    // without a map nothing happens.
    if (isOk === Ship.HOME) goldLoadData.goldLoadUI?.claim(close);
    else uicreator.showToast(isOk === Ship.AT_SEA ? '工作中···' : '待命中···');
  }

  private attack(record: GoldenRoadShipVo | Grudge): void {
    const { playerVo, bePlunderingTimes } = record;
    const isRevenge = 'fightLogid' in record;
    const { lastPlunderTimes, maxUnAtkTimes } = goldLoadData;
    goldLoadData.requestGoldenRoadBattle(
      this,
      { battleType: isRevenge ? record.fightLogid : 0, enemyUserId: playerVo?.userId ?? 0 },
      () => {
        const map = goldLoadData.goldLoadUI;
        // Map and panel are tested separately, since either may have been closed during the
        // battle.
        if (map?.isValid) map.ask();
        if (this.isValid) gameContext.closePanel(this.node);
      },
      () => {
        // Gives the reason for a refusal, or undefined when the attack may go ahead. The order
        // decides which text wins: used-up tries first, then an emptied ship, then the common
        // server.
        if (lastPlunderTimes <= 0) return isRevenge ? '次数已用完，明天可复仇' : '次数已用完，明天可继续掠夺';
        if (bePlunderingTimes >= maxUnAtkTimes) return '已被掠夺殆尽';
        return gameRoleDataManager.getIsSameServer(playerVo?.serverId ?? 0) ? '不能掠夺同服玩家' : undefined;
      },
    );
  }
}
