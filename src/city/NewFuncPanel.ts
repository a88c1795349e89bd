import packageData from '~/data/packageData';
import type { FunctionOpenRow } from '~/data/rows';
import {
  backOut,
  bezierTo,
  Component,
  call,
  delay,
  ease,
  type Figure,
  fadeIn,
  fadeTo,
  type Label,
  moveBy,
  type Node,
  type Sprite,
  scaleTo,
  sequence,
  together,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import uiUtils from '~/ui/uiUtils';

/** Taps count from then on; without one it closes by itself. */
const DEAF = 2;
const SHOWN = 4;
/** Where the icon's flight begins. */
const START = { x: -245, y: 120 };

/** Tells of one function that has just opened. */
export default class NewFuncPanel extends Component {
  mask!: Node;
  icon!: Sprite;
  nameT!: Label;
  funcDescT!: Label;
  effectDown!: Figure;
  effectUp!: Node;
  dataVo?: FunctionOpenRow;
  canClose = false;

  init(row: FunctionOpenRow, _index?: number): void {
    this.dataVo = row;
    this.nameT.string = row.describe;
    this.funcDescT.string = row.openDescribe;
    uiUtils.loadgetFunctionOpenIcon(row.icon, this.icon);
  }

  start(): void {
    this.mask.opacity = 0;
    this.mask.runAction(fadeTo(0.15, 210));
    this.schedule(this.onClose, SHOWN);
    this.scheduleOnce(() => {
      this.canClose = true;
    }, DEAF);
    this.fly();
  }

  /** The icon pops up, shakes and flies to its place, where light receives it. */
  private fly(): void {
    const { node } = this.icon;
    const end = { x: node.x, y: node.y };
    const middle = { x: (START.x + end.x) / 2, y: (START.y + end.y) / 2 + 60 };
    const light = this.effectDown.node;
    light.active = this.effectUp.active = false;
    light.scale = 0.1;
    node.setPosition(START.x, START.y);
    node.scale = 0.1;
    node.opacity = 0;
    node.runAction(
      sequence(
        together(scaleTo(0.25, 1), fadeIn(0.25)),
        delay(0.4),
        moveBy(0.04, 10, 0),
        moveBy(0.04, -20, 0),
        moveBy(0.04, 10, 0),
        delay(0.2),
        bezierTo(0.4, START, middle, end),
        call(() => {
          light.active = true;
          light.runAction(ease(scaleTo(0.15, 1), backOut));
        }),
        delay(0.15),
        call(() => {
          this.effectUp.active = true;
        }),
      ),
    );
  }

  onClose = (): void => {
    if (!this.canClose) return;
    this.canClose = false;
    gameContext.closePanel(this.node);
  };

  /** It has been told, also when the bottom bar closed it. */
  afterClose(): void {
    const at = packageData.funcOpenList.findIndex(row => row.id === this.dataVo?.id);
    if (at >= 0) packageData.funcOpenList.splice(at, 1);
  }
}
