import { CARD } from '~/data/events/talents';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import type { ItemInfo } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import type { Label, Toggle } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { type Quantities, QuantityPanel } from '~/ui/kit/quantity';
import type ThingPane from '~/ui/kit/ThingPane';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

const MOST = 1000;

/** Cards for diamonds, and whether missing ones are bought along from now on. */
export default class TalentBuy extends QuantityPanel {
  pane!: ThingPane;
  diamonds!: Label;
  buys!: Toggle;
  private info?: ItemInfo;
  private price = 0;
  private missing = 1;
  private toggled?: () => void;

  init(info: ItemInfo | undefined, price: number, toggled?: () => void, missing = 1): void {
    Object.assign(this, { info, price, toggled, missing });
  }

  start(): void {
    const { info } = this;
    const held = convertMoneyNum2Str(packageData.getItemNumByXmlId(CARD));
    this.pane.show({ info }, { name: info?.name ?? '', text: info?.desc, note: format(Lang[102154], held) });
    this.diamonds.string = format(Lang[103008], gameRoleDataManager.roleVo.gold);
    this.buys.isChecked = activeData.isTalentAward;
    this.refreshCountAndMoney(this.missing);
  }

  quantities(): Quantities {
    return { price: () => this.price, held: gameRoleDataManager.roleVo.gold, limit: MOST, least: 1 };
  }

  protected override stopped(by: 'least' | 'held' | 'limit', count: number): void {
    const { showCount } = this;
    if (by === 'limit') uicreator.showToast(Lang[102157]);
    // Only a step that leads nowhere needs a word
    else if (showCount && count <= showCount && (by === 'held' || showCount === 1))
      uicreator.showToast(Lang[by === 'held' ? 100324 : 102156]);
  }

  btn_toggle(): void {
    activeData.isTalentAward = this.buys.isChecked;
    this.toggled?.();
  }

  onBuy(): void {
    const { showCount, price, toggled } = this;
    if (showCount * price > gameRoleDataManager.roleVo.gold) {
      uicreator.showInsufficientPanel(ItemXmlId.GOLD, () => this.leave());
      return;
    }
    act(this, {
      send: ['buyConnectedCoins', { nums: showCount }],
      ok: ({ itemVoList }) => {
        globalManager.receiveNoShow(itemVoList);
        uicreator.showObtainList(itemVoList.slice(0, 1));
        this.leave();
        toggled?.();
      },
      toasts: { [-3]: Lang[100077], [-1000]: Lang[100324] },
    });
  }

  private leave(): void {
    if (this.isValid) gameContext.closePanel(this.node);
  }
}
