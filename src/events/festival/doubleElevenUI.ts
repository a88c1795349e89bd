/*
 * Lists group gifts with how many have joined each, and above them one box for all players. The
 * page draws at once from what is known, and draws again whenever ask has fetched newer figures.
 * Buying goes through the payment flow, and a failed payment asks for the figures again.
 */
import type { Good } from '~/data/events/eventShops';
import { Claim } from '~/data/kit/ladder';
import { type Offer, Sale } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import { keepUpToDate } from '~/data/payments';
import playerTitleData from '~/data/player/PlayerTitleData';
import type { ActivityElevenRow } from '~/data/rows';
import GoodsPage from '~/events/shops/GoodsPage';
import type { RewardBox } from '~/ui/kit/BoxBar';
import { buyPack } from '~/ui/kit/buyPack';
import { yuan } from '~/ui/kit/yuan';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/**
 * Serves both as the event whose time is shown and as the buyType of the payment.
 */
const GROUPS = 82;

/** Gifts that a group buys: what they hold comes by letter, once enough players have joined. */
export default class doubleElevenUI extends GoodsPage {
  box!: RewardBox;
  protected override readonly rules = Lang[105351];

  override start(): void {
    super.start();
    // Marks the gifts as seen, which puts out the dot that led here.
    playerTitleData.seeGroups();
    keepUpToDate(this, () => this.ask());
  }

  private ask(): void {
    playerTitleData.initDoubleElevenData(() => {
      // The answer may come after the page was closed.
      if (this.isValid) this.draw();
    });
  }

  protected draw(): void {
    this.showTime(GROUPS);
    const rows = modelData.getActivityElevenInfoById(0, false, true) as ActivityElevenRow[];
    // canGet is used as a number: 0 leaves one to buy and the sale open, 1 leaves none and marks
    // the gift as bought. The limits show how many have joined out of how many are needed.
    this.showGoods(
      playerTitleData
        .getShowIdList(playerTitleData.doubleElevenData, rows)
        .map(({ dataList: { id, money, value, discount, reward, people }, ElevenVoInfo: told }) => ({
          id,
          name: `${yuan(money)}礼包`,
          things: reward,
          price: '',
          money,
          oldPrice: value,
          discount,
          limits: format(Lang[105472], told.people, people),
          sale: told.canGet ? Sale.Bought : Sale.Open,
          left: 1 - told.canGet,
        })),
    );
    this.drawBox();
  }

  /** The box for all players, which comes by letter. */
  private drawBox(): void {
    // Until the figures have come there is no info, and the box stays hidden.
    const { info = [] } = playerTitleData.doubleElevenData;
    // Takes the first entry that has a row of its own and skips ids without one.
    const [found] = info.flatMap(({ id, people }) => {
      const row = modelData.getActivityElevenInfoById(id, true) as ActivityElevenRow | undefined;
      return row ? { row, people } : [];
    });
    this.box.node.active = !!found;
    if (!found) return;
    const { row, people } = found;
    // There is no Ready state, as nothing is claimed here: 80 of 100 buyers is Below, and 100 is
    // Taken.
    this.box.show(people < row.people ? Claim.Below : Claim.Taken, 'red', `${people}/${row.people}`);
    this.box.tapped = () => uicreator.showDoubleElevenBoxUI(row);
  }

  protected purchase({ money }: Offer<Good>): void {
    // The charge is found by its price, which must equal the gift's money.
    buyPack(
      this,
      { buyType: GROUPS, match: ({ price }) => price === money },
      { done: Lang[105483], failed: () => this.ask() },
    );
  }
}
