/*
 * Lists the diamond packs with the bonus that each would bring now, above all whether it is
 * doubled, and shows the progress towards the next VIP level. start asks for the purchase logs and
 * draws the list from the answer; activeData.follow draws it again from the stored logs. draw ends
 * in refresh, which needs only the role data and so can also run before an answer is there.
 */
import config from '~/boot/config';
import { bonusOf, type ChargeLogs, doubledBy } from '~/data/bonus';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import { Component, type Digits, type Label, type Node, type ProgressBar } from '~/engine';
import { act } from '~/ui/kit/act';
import { pay } from '~/ui/kit/buyPack';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type RechargeItem from './RechargeItem';

const DIAMONDS = 1;
/** The event in which each row is doubled once more. */
const DOUBLE = 4;

/** Diamonds for money, and what they bring towards the next VIP level. */
export default class RechargeUI extends Component {
  vip!: Digits;
  next!: Label;
  reached!: ProgressBar;
  reachedText!: Label;
  hint!: Label;
  look!: Node;
  rows!: tableView<RechargeItem>;
  private closed?: () => void;

  init(closed?: () => void): void {
    this.closed = closed;
    this.look.active = this.hint.node.active = !config.isAudit;
  }

  start(): void {
    act(this, {
      send: ['getRechargeActivityInfo'],
      ok: body => {
        // The answer can come after the panel was closed, when there are no labels left to fill.
        if (this.isValid) this.draw(body);
      },
      toasts: { other: Lang[100348] },
    });
    this.refresh();
    activeData.follow(this, () => this.draw(activeData.serverData.rechargeInfo));
  }

  afterClose(): void {
    this.closed?.();
  }

  /**
   * Without logs the rows are drawn as for a player who has never bought one.
   */
  private draw(logs: ChargeLogs = {}): void {
    const isEventOn = activeData.judgeActiveOnByType(DOUBLE);
    const array = modelData.getChargesByType(DIAMONDS).map(row => {
      const isDoubled = !!doubledBy(row.id, logs, isEventOn);
      return { row, isDoubled, bonus: bonusOf(row, isDoubled) };
    });
    this.rows.renew({ array, fatherUI: this });
    this.refresh();
  }

  /** The way to the next VIP level. */
  refresh(): void {
    const { totalRecharge: total, vipLv } = gameRoleDataManager.roleVo;
    // Undefined at the highest level. The total then stands on both sides of the slash, the bar is
    // full and the line about the next level is hidden. Below that, 6 paid of 60 reads 6/60 and
    // fills a tenth.
    const needed = modelData.getVipItemByVipLv(vipLv + 1)?.rexp;
    const [has, needs] = [total, needed ?? total].map(price => commonUtil.moneyTransfer(price));
    this.vip.text = `-${vipLv}`;
    this.reached.progress = needed ? Math.min(1, total / needed) : 1;
    this.reachedText.string = `${has}/${needs}`;
    this.next.string = needed
      ? format(Lang[102083], commonUtil.moneyTransfer(needed - total), vipLv + 1)
      : '';
    this.next.node.active = !!needed && !config.isAudit;
  }

  buy(row: ChargeRow): void {
    // No callback closes the panel after a payment, so several packs can be bought in a row.
    pay(this, row);
  }

  lookVip(): void {
    uicreator.showVipUI();
  }
}
