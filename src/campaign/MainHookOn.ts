import ItemXmlId from '~/data/ItemXmlId';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import instanceData from '~/data/stores/InstanceData';
import {
  Component,
  delay,
  fadeIn,
  fadeOut,
  type Label,
  type Node,
  removeSelf,
  type Sprite,
  sequence,
} from '~/engine';
import { format } from '~/ui/format';
import Lang from '~/ui/Lang';
import { convertMoneyNum2Str } from '~/ui/texts/shortNumbers';
import uiUtils from '~/ui/uiUtils';

/** How much more a passed stage lets the player earn an hour. It goes by itself. */
export default class MainHookOn extends Component {
  beforeMoneyT!: Label;
  beforeEXPT!: Label;
  afterMoneyT!: Label;
  afterEXPT!: Label;
  bg!: Node;
  picture!: Sprite;

  onLoad(): void {
    uiUtils.getLabelListColor([
      { Label: this.beforeMoneyT },
      { Label: this.beforeEXPT },
      { Label: this.afterMoneyT, star: 2 },
      { Label: this.afterEXPT, star: 2 },
    ]);
    this.bg.opacity = 0;
    uiUtils.loadItemIcon('bg/main_hookOn_bg', this.picture, () => this.bg.runAction(fadeIn(0.5)));
  }

  init(): void {
    this.initList();
    this.scheduleOnce(() => this.close(), 2);
  }

  /** The road's first stage has none before it. */
  private initList(): void {
    const now = modelData.getInstancesInfoById(instanceData.cityID);
    const before = modelData.getInstancesInfoById(instanceData.cityID - 1) ?? now;
    const show = (label: Label, income: string | undefined, id: number) => {
      const amount = readItems(income).findLast(entry => entry.id === id)?.num ?? 0;
      label.string = format(Lang[101903], convertMoneyNum2Str(amount));
    };
    show(this.beforeMoneyT, before?.fixedReward, ItemXmlId.MONEY);
    show(this.beforeEXPT, before?.fixedReward, ItemXmlId.EXP);
    show(this.afterMoneyT, now?.fixedReward, ItemXmlId.MONEY);
    show(this.afterEXPT, now?.fixedReward, ItemXmlId.EXP);
  }

  private close(): void {
    this.node.runAction(sequence(delay(0.3), fadeOut(0.3), removeSelf()));
  }
}
