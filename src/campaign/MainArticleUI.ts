/*
 * Sets the chapter's bonus from before beside the one of now, each with its picture. `start` asks
 * `instanceData` for the old values, and the content stays hidden until they are there. Without
 * them, or without a row for the stage, the panel closes at once. Either way `afterClose` clears
 * the reward type and opens the next panel.
 */
import { whole } from '~/data/attr/numbers';
import modelData from '~/data/modelData';
import type { InstanceCityRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import { Component, type Node, type RichText, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';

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

  init(): void {
    this.content.active = false;
    this.stage = modelData.getInstancesInfoById(instanceData.rewardCityId);
  }

  start(): void {
    const close = () => gameContext.closePanel(this.node);
    instanceData.receiveProp(before => {
      // The panel can be closed before the answer comes, and then there is nothing left to fill.
      if (!this.isValid) return;
      if (before && this.stage) this.fill(this.stage, before);
      else close();
    });
    // This clock starts with the request, not with the answer.
    if (gameContext.mainCity?.isAutoFight) this.scheduleOnce(close, AUTOMATIC);
  }

  private fill({ icon, propType }: InstanceCityRow, before: string): void {
    const chapter = Number(icon);
    const type = Number(propType);
    const what = modelData.getInstancePropById(type)?.propDesc ?? '';
    // A share of 0.2 reads `+20%`. Called without a list, it gives the share of now.
    const share = (list?: string) => `+${whole(100 * Number(instanceData.getParsentByIndex(type, list)))}%`;
    // Chapter 3 has picture 2 before it. For chapter 1 the subtraction gives 0, and the last
    // picture is taken.
    uiUtils.loadItemIcon(`chapter/${chapter - 1 || PICTURES}`, this.before);
    uiUtils.loadItemIcon(`chapter/${chapter}`, this.now);
    this.beforeT.string = `${what} ${share(before)}`;
    this.nowT.string = `${what} <color=${ColorType.RICH_TAVRIN_YELLOW}>${share()}</c>`;
    this.content.active = true;
  }

  /** Goes on to the new stage's income. */
  afterClose(): void {
    instanceData.instanceRewordType = 0;
    uicreator.showMainHookOn();
  }
}
