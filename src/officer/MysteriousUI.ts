import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { type Button, Component, type Label, type Node, type Sprite } from '~/engine';
import type { getMysteriousInfoBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act, requestsOf } from '~/ui/kit/act';
import { colorPrice, tellPrice } from '~/ui/kit/costs';
import type ItemFace from '~/ui/kit/ItemFace';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

const ROBBERY = 1;
const WEAK = -1;
const GONE = -2;
const SHORT = -1000;

type Encounter = Partial<getMysteriousInfoBack>;

/** Somebody on the road: bandits who give way to the stronger, or a pedlar with a bargain. More may wait behind. */
export default class MysteriousUI extends Component {
  heading!: Label;
  ground!: Sprite;
  story!: Label;
  face!: ItemFace;
  // Bandits
  fight!: Node;
  theirs!: Label;
  mine!: Label;
  // A pedlar
  sale!: Node;
  full!: Label;
  price!: Label;
  discount!: Label;
  time!: TimeLine;
  sure!: Button;
  sureText!: Label;
  red!: Node;
  nextText!: Label;
  body: Encounter = {};
  /** The thing can be had. */
  isGet = false;
  /** The player has taken something here, and may just tap on. */
  private hasTaken = false;

  init(encounter?: Encounter): void {
    this.body = encounter ?? {};
  }

  start(): void {
    this.refresh();
  }

  refresh(): void {
    const { id, count = 0, power = 0, endTime = 0 } = this.body;
    const row = id ? modelData.getMysterioussById(id) : undefined;
    if (!row) {
      gameContext.closePanel(this.node);
      return;
    }
    const isFight = row.type === ROBBERY;
    const { capacity } = gameRoleDataManager.roleVo;
    this.isGet = !isFight || capacity >= power;
    this.heading.string = Lang[isFight ? 101887 : 101890];
    this.story.string = Lang[isFight ? 101888 : 101891];
    uiUtils.loadImg(`bg/Mysterious/${isFight ? 'fight' : 'buy'}_icon`, this.ground);
    const [thing] = readItems(row.fixReward);
    this.face.show(thing && { id: thing.id, count: thing.num });

    this.fight.active = isFight;
    this.theirs.string = convertMoneyNum2Str(power);
    this.mine.string = convertMoneyNum2Str(capacity);
    this.mine.node.color = this.isGet ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    this.red.active = isFight && this.isGet;

    const [full = 0, price = 0] = row.showCost.split(',').map(Number);
    this.sale.active = !isFight;
    this.full.string = String(full);
    this.price.string = String(price);
    const asked = [{ id: ItemXmlId.GOLD, num: price }];
    tellPrice(this.sure, asked);
    colorPrice(this.price, asked);
    this.discount.string = format(Lang[101889], Math.floor((10 * price) / (full || 1)));
    this.time.until(isFight ? undefined : endTime, () => this.leave());
    this.time.node.active = !isFight;

    this.sureText.string = Lang[isFight ? 100350 : 100384];
    this.nextText.string = Lang[count > 1 ? 101893 : 101892];
  }

  /** The next one waiting, here and in the city. */
  private turnTo(encounter: getMysteriousInfoBack): void {
    const city = gameContext.mainCity;
    city?.setMysteriousNodeVisible?.(!!encounter.id);
    if (encounter.id) {
      if (city) city.mysteriousInfo = encounter;
      city?.refreshMysteriousCount?.(encounter.count);
    }
    this.body = encounter;
  }

  /** No request says whom it means: while one is awaited, another could mean the one behind. */
  private get isAsked(): boolean {
    return requestsOf(this).isBusy;
  }

  /** The pedlar's time is over. Where the server has sent him away already, whoever waited behind him stays. */
  private leave(): void {
    if (this.isAsked) return;
    const { id, endTime } = this.body;
    act(this, {
      send: ['getMysteriousInfo'],
      ok: body => this.turnTo(body),
      redraw: () => {
        if (this.body.id === id && this.body.endTime === endTime) this.btn_next();
        else this.refresh();
      },
    });
  }

  btn_next(): void {
    if (this.isAsked) return;
    act(this, {
      send: ['nextMysterious'],
      ok: body => this.turnTo(body),
      redraw: () => this.refresh(),
    });
  }

  btn_sure(): void {
    if (this.isAsked) return;
    const { body, hasTaken, sale, price } = this;
    // Another one may have come by the time the player agrees
    const take = () => this.body === body && this.take();
    if (hasTaken && sale.active)
      uicreator.showConfirmLayer(`花费${price.string}钻石购买？`, take, undefined, undefined, this.node);
    else take();
  }

  private take(): void {
    if (this.isAsked) return;
    act(this, {
      check: () => (this.isGet ? undefined : Lang[101894]),
      send: ['getMysteriousReward'],
      ok: ({ itemVoList, ...next }) => {
        globalManager.receiveAndShow(itemVoList);
        this.hasTaken = true;
        this.turnTo(next);
      },
      redraw: () => this.refresh(),
      failed: result => {
        if (result === SHORT) uicreator.showInsufficientPanel(ItemXmlId.GOLD);
        // His time ran out while that was asked
        if (result === GONE) this.leave();
      },
      toasts: { [WEAK]: Lang[101894] },
    });
  }
}
