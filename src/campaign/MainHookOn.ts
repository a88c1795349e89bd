/*
 * Sets the income of the reached stage beside that of a stage one chapter earlier. `onLoad`
 * colours the labels and keeps the background unseen until its picture is loaded. `init` fills the
 * four labels and starts the clock that ends in `close`, so the panel needs nobody to shut it.
 */
import ItemXmlId from '~/data/ItemXmlId';
import { readItems } from '~/data/kit/textLists';
import { PER_CHAPTER } from '~/data/lookups/worldRows';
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
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

/** How much more a passed chapter lets the player earn an hour. It goes by itself. */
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
    // The fade waits for the picture, so the panel doesn't appear without its background.
    uiUtils.loadItemIcon('bg/main_hookOn_bg', this.picture, () => this.bg.runAction(fadeIn(0.5)));
  }

  init(): void {
    this.initList();
    // Two seconds here, then 0.3 s of waiting and 0.3 s of fading in `close`: about 2.6 s in all.
    this.scheduleOnce(() => this.close(), 2);
  }

  /** The stage passed last pays, as the last one of the chapter before did. The first chapter goes by its own first. */
  private initList(): void {
    const { taskCityId } = instanceData;
    const now = modelData.getInstancesInfoById(taskCityId);
    // In the first chapter the subtraction would fall below the lowest stage id, so it is held
    // there.
    const before = modelData.getInstancesInfoById(Math.max(ItemXmlId.FUBENMIN, taskCityId - PER_CHAPTER));
    const show = (label: Label, income: string | undefined, id: number) => {
      // If an id is listed twice, the last entry counts: 5 and then 8 gives 8. A missing row or
      // entry shows as 0.
      const amount = readItems(income).findLast(entry => entry.id === id)?.num ?? 0;
      label.string = format(Lang[101903], convertMoneyNum2Str(amount));
    };
    show(this.beforeMoneyT, before?.fixedReward, ItemXmlId.MONEY);
    show(this.beforeEXPT, before?.fixedReward, ItemXmlId.EXP);
    show(this.afterMoneyT, now?.fixedReward, ItemXmlId.MONEY);
    show(this.afterEXPT, now?.fixedReward, ItemXmlId.EXP);
  }

  private close(): void {
    // The node removes itself last, since it has to be there for the fade.
    this.node.runAction(sequence(delay(0.3), fadeOut(0.3), removeSelf()));
  }
}
