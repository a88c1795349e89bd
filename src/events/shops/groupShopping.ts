/*
 * Runs the group offers and their boxes on the shared summonData.groupShopData, which holds the
 * purchase counts and the log of emptied boxes. refreshMsg loads it from the server, while draw,
 * standOf and boxesOf derive from it what is shown. A purchase first raises the counts locally and
 * then asks anew, because other players change the totals too. Emptying a box goes through a
 * dialog, which sends the request and closes when it is done.
 */
import type { Good } from '~/data/events/eventShops';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { type Offer, offerState } from '~/data/kit/offer';
import { addId, hasId, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ActivityGrouponBoxRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import summonData from '~/data/stores/SummonData';
import gameContext from '~/ui/gameContext';
import type FutureAward from '~/ui/items/FutureAward';
import { act } from '~/ui/kit/act';
import { buyer } from '~/ui/kit/costs';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import GoodsPage from './GoodsPage';

const GROUP_BUYING = 23;

/** A box of an offer, as it stands for the player. */
interface GroupBox extends ActivityGrouponBoxRow {
  state: Claim;
}

/** Bargains with boxes: the more players buy one, the more of its boxes open for all of them. */
export default class groupShopping extends GoodsPage {
  override start(): void {
    super.start();
    this.refreshMsg();
  }

  /** Asks anew who has bought what. */
  refreshMsg(): void {
    act(this, {
      send: ['getActivityGrouponInfo'],
      ok: body => summonData.initGroupShop(body),
      redraw: () => this.draw(),
    });
  }

  protected draw(): void {
    this.showTime(GROUP_BUYING);
    const { grouponList } = summonData.groupShopData;
    // Before the first answer there is no list, and drawing would show each offer as not yet
    // bought.
    if (!grouponList) return;
    this.showGoods(
      Object.values(modelData.getAllActivityGroupons() ?? {}).map(
        ({ id, vip, times, costItem, oldCost, itemInfo }) => {
          // However often the player bought it, the offer is logged here at most once; only the
          // difference between none and some counts.
          const bought = this.standOf(id).myBuyTimes > 0 ? [id] : [];
          const limits = format(Lang[100470], bought.length, times);
          const good = { id, vip, price: costItem, oldPrice: oldCost, things: itemInfo, limits };
          return { ...good, ...offerState({ ...good, asks: readItems(costItem) }, buyer(), bought, 0) };
        },
      ),
    );
  }

  /** How often an offer was bought, by the player and by all. */
  standOf(offer: number) {
    // An offer that the list doesn't name gets a fresh record of zeros, which is not added to the
    // list.
    const told = summonData.groupShopData.grouponList?.find(({ id }) => id === offer);
    return told ?? { id: offer, myBuyTimes: 0, AllBuyTimes: 0 };
  }

  boxesOf(offer: number): GroupBox[] {
    const { myBuyTimes, AllBuyTimes } = this.standOf(offer);
    // Both conditions must hold: with needTimes at 10, a total of 12 opens the box for a buyer,
    // but for somebody who bought nothing it stays below.
    const isOpen = ({ needTimes }: ActivityGrouponBoxRow) => myBuyTimes > 0 && AllBuyTimes >= needTimes;
    return Object.values(modelData.getAllActivityGrouponBoxs() ?? {})
      .filter(({ grouponId }) => grouponId === offer)
      .map(box => ({
        ...box,
        state: hasId(summonData.groupShopData.boxLog, box.id)
          ? Claim.Taken
          : isOpen(box)
            ? Claim.Ready
            : Claim.Below,
      }));
  }

  protected override lockText(): string {
    return Lang[100475];
  }

  protected override lacks(): void {
    uicreator.showToast(Lang[100474]);
  }

  protected purchase({ id }: Offer<Good>): void {
    act(
      this,
      {
        send: ['buyActivityGroupon', { id }],
        ok: ({ itemVoList }) => {
          // Looked up only when the answer comes, as a refresh may have replaced the list in the
          // meantime.
          const stand = this.standOf(id);
          stand.myBuyTimes++;
          stand.AllBuyTimes++;
          globalManager.receiveAndShow(itemVoList);
          if (this.isValid) this.refreshMsg();
        },
        failed: () => this.isValid && this.refreshMsg(),
        redraw: () => this.draw(),
        toasts: { ...this.refusals, [-1]: Lang[100473] },
      },
      id,
    );
  }

  /** Shows what is in a box; one that is open is emptied there. */
  lookInto({ id, grouponId, itemInfo, state }: GroupBox): void {
    // The callback below is a plain function because its own this is the dialog, so the page needs
    // another name.
    const page = this;
    const isBuyer = this.standOf(grouponId).myBuyTimes > 0;
    uicreator.showFutureAward(
      itemInfo.split(','),
      Lang[100463],
      state,
      function () {
        page.emptyBox(id, this);
      },
      true,
      { [Claim.Below]: isBuyer ? Lang[100465] : Lang[100464], [Claim.Ready]: Lang[100462] },
    );
  }

  private emptyBox(id: number, dialog: FutureAward): void {
    act(dialog, {
      send: ['getActivityGrouponBox', { id }],
      ok: ({ itemVoList }) => {
        const { groupShopData: told } = summonData;
        // Logged before the dot is refreshed and the page drawn, as boxesOf tells a taken box by
        // this log.
        told.boxLog = addId(told.boxLog, id);
        activeData.refresh_22();
        globalManager.receiveAndShow(itemVoList);
        if (this.isValid) this.draw();
      },
      redraw: () => gameContext.closePanel(dialog.node),
      toasts: { [-1]: Lang[100243], [-2]: Lang[100465] },
    });
  }
}
