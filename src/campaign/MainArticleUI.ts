import modelData from '~/data/modelData';
import type { InstanceCityRow } from '~/data/rows';
import { Component, call, delay, fadeOut, type Node, type RichText, type Sprite, sequence } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import instanceData from './InstanceData';

const AUTOMATIC = 3;
const PICTURES = 4;

/** After a chapter's box: how much more the chapter raises now than before. */
export default class MainArticleUI extends Component {
  content!: Node;
  before!: Sprite;
  now!: Sprite;
  beforeT!: RichText;
  nowT!: RichText;
  private stage?: InstanceCityRow;
  private isClosing = false;

  init(): void {
    this.content.active = false;
    this.stage = modelData.getInstancesInfoById(instanceData.rewardCityId);
  }

  start(): void {
    instanceData.receiveProp(before => {
      if (!this.isValid) return;
      if (before && this.stage) this.fill(this.stage, before);
      else this.onClose();
    });
    if (gameContext.mainCity?.isAutoFight) this.scheduleOnce(() => this.onClose(), AUTOMATIC);
  }

  private fill({ icon, propType }: InstanceCityRow, before: string): void {
    const chapter = Number(icon);
    const type = Number(propType);
    const what = modelData.getInstancePropById(type)?.propDesc ?? '';
    const share = (list?: string) =>
      `+${Math.trunc(100 * Number(instanceData.getParsentByIndex(type, list)) + 1e-6)}%`;
    uiUtils.loadItemIcon(`chapter/${chapter - 1 || PICTURES}`, this.before);
    uiUtils.loadItemIcon(`chapter/${chapter}`, this.now);
    this.beforeT.string = `${what} ${share(before)}`;
    this.nowT.string = `${what} <color=${ColorType.RICH_TAVRIN_YELLOW}>${share()}</c>`;
    this.content.active = true;
  }

  /** Goes on to the new stage's income. */
  onClose(): void {
    if (this.isClosing) return;
    this.isClosing = true;
    const next = call(() => {
      instanceData.instanceRewordType = 0;
      uicreator.showMainHookOn();
      this.node.destroy();
    });
    this.node.runAction(sequence(delay(0.3), fadeOut(0.3), next));
  }
}
