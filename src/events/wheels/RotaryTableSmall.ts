import { pointRewards } from '~/data/events/roulette';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import { Claim, claimOf } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import welfareData from '~/data/stores/welfareData';
import { Component, type Label, type Node } from '~/engine';
import type ShoppingItem2 from '~/shop/ShoppingItem2';
import type { ShopGood } from '~/shop/ShoppingUI';
import { act } from '~/ui/kit/act';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type RotaryTableUI from './RotaryTableUI';

const SHOP = 51;
const TAB = 12;
const order = [Claim.Ready, Claim.Below, Claim.Taken];

/** What the wheel's points are rewarded with, and a shop for its coins. */
export default class RotaryTableSmall extends Component {
  points!: Label;
  coins!: Label;
  rewards!: RewardList;
  goods!: tableView<ShoppingItem2>;
  dots: Node[] = [];
  private wheel?: RotaryTableUI;
  private tab = 1;

  init(wheel?: RotaryTableUI): void {
    this.wheel = wheel;
  }

  start(): void {
    this.showTab(undefined, 1);
  }

  afterClose(): void {
    if (this.wheel?.isValid) this.wheel.initList();
  }

  showTab(_tab: unknown, number: number): void {
    this.tab = number;
    this.draw();
  }

  private rows() {
    const { luckSource } = gameRoleDataManager.roleVo;
    const taken = welfareData.luckRouletteSourceRewardLogList;
    return pointRewards().map(row => ({
      ...row,
      needed: row.weight ?? 0,
      state: claimOf(luckSource, row.weight ?? 0, taken.includes(row.id)),
    }));
  }

  private draw(): void {
    const { luckSource, luckCoins } = gameRoleDataManager.roleVo;
    const rows = this.rows();
    this.points.string = `${Lang[100545]}${luckSource}`;
    this.coins.string = `${Lang[100546]}${luckCoins}`;
    this.dots[0]!.active = rows.some(({ state }) => state === Claim.Ready);
    this.rewards.node.active = this.tab === 1;
    this.goods.node.active = this.tab === 2;
    if (this.tab === 2) {
      this.goods.renew({ array: modelData.getAllShopItemsByType(SHOP), fatherUI: this });
      return;
    }
    showInPlace(
      this.rewards,
      rows
        .sort((a, b) => order.indexOf(a.state) - order.indexOf(b.state))
        .map(({ id, needed, reward, state }) => ({
          id,
          text: `${needed}积分`,
          progress: [Math.min(luckSource, needed), needed],
          rewards: reward,
          state,
          claim: () => this.claim(id),
        })),
    );
  }

  private claim(id: number): void {
    act(
      this,
      {
        send: ['getLuckRouletteScoreReward', { id }],
        ok: ({ itemVoList }) => {
          welfareData.luckRouletteSourceRewardLogList = [...welfareData.luckRouletteSourceRewardLogList, id];
          welfareData.look(TAB);
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.draw(),
      },
      id,
    );
  }

  /** A good of the shop was tapped. */
  choose(good: ShopGood): void {
    uicreator.showShoppingPanel(SHOP, good, infoOf(good.itemId), () => {
      if (this.isValid) this.draw();
    });
  }
}
