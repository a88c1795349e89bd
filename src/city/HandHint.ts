import gameRoleDataManager from '~/data/gameRoleDataManager';
import taskData, { LAST_GUIDED } from '~/data/stores/TaskData';
import {
  Component,
  call,
  delay,
  type Figure,
  fadeOut,
  forever,
  type Label,
  moveTo,
  type Node,
  type Point,
  place,
  type Sprite,
  scaleTo,
  screen,
  sequence,
  together,
  touch,
} from '~/engine';
import gameContext from '~/ui/gameContext';

/** A panel that takes part in the guide. */
interface Guided {
  /** The pointing hand, while the panel is registered. */
  hand?: Node;
  /** Points the hand at what matters in this panel. */
  refreshGuide?(): void;
}

/** How the hand lies when it points from a side: its turn, the flame, and the text's place on that. */
const sides = [
  { rotation: -20, flame: [66.8, -72.3], frame: 'hand_flame_2', text: [0, -5] },
  { rotation: 60, flame: [-33, -105], frame: 'hand_flame_2', text: [0, -5] },
  { rotation: -120, flame: [32, 110], frame: 'hand_flame_1', text: [0.5, 5.8] },
  { rotation: 160, flame: [-68, 74.3], frame: 'hand_flame_1', text: [0, 10] },
] as const;
const ABOVE = 2;
const UPPER_LEFT = 3;
/** Room that the hand and its text need on the left. */
const ROOM = 150;
/** Least distance between what it says and the screen's edge. */
const EDGE = 8;

/** Units a second. */
const PACE = 1400;

const RESTORE = call(ring => {
  ring.opacity = 255;
  ring.scaleX = ring.scaleY = 0.01;
});

/** The hand that shows a new player what to press. */
export default class HandHint extends Component {
  /** Turns round the finger's tip. */
  hand!: Node;
  glove!: Node;
  flame!: Sprite;
  rings: Node[] = [];
  light!: Figure;
  text!: Label;

  /** The last one is guided now. */
  private panels: Guided[] = [];
  private target?: Node;
  private side = 0;
  /** On its way to the target. */
  private isFlying = false;

  onLoad(): void {
    this.hand.setPosition(0, 0);
    const press = sequence(moveTo(0.32, 12, -26), moveTo(0.18, 0, 0), delay(0.16));
    this.glove.runAction(sequence(place(0, 0), forever(press)));
    this.rings.forEach((ring, i) => {
      const wave = sequence(scaleTo(0, 0.4), together(scaleTo(0.9, 1.25), fadeOut(0.9)), RESTORE);
      ring.setPosition(0, 0);
      ring.runAction(sequence(delay(i * 0.45), forever(wave)));
    });
  }

  /** Points at a node of a panel; side 0 lies to the lower right of it, 1 below, 2 above, 3 to the upper left. */
  addList(panel?: Guided, _action?: unknown, target?: Node, side = 0, text = ''): void {
    if (!panel || !target?.isValid) return;
    this.target = target;
    const spot = this.spotOf(target);
    const isKnown = this.panels.includes(panel);
    if (!isKnown) {
      this.panels.push(panel);
      panel.hand = this.node;
    }
    if (!isKnown || !this.isCovered(panel)) this.node.active = true;

    const task = taskData.ordinaryTask[0];
    if (!task || task.taskId > LAST_GUIDED) {
      this.node.active = false;
      return;
    }
    const isAtEdge = spot.x - ROOM < -screen.width / 2;
    this.side = side === UPPER_LEFT && isAtEdge ? ABOVE : side;
    this.turn(this.side);
    this.node.stopAllActions();
    this.isFlying = false;
    if (this.mustWait()) this.node.active = false;
    if (!this.node.active) {
      this.node.setPosition(spot.x, spot.y);
      this.point(text);
      return;
    }
    this.show(false);
    this.isFlying = true;
    const way = Math.hypot(spot.x - this.node.x, spot.y - this.node.y);
    this.node.runAction(
      sequence(
        moveTo(way / PACE, spot.x, spot.y),
        call(() => {
          this.isFlying = false;
          this.point(text);
        }),
      ),
    );
  }

  private spotOf(target: Node): Point {
    const { left, bottom, width, height } = target;
    return this.node.parent!.toLocal(target.toWorld(left + width / 2, bottom + height / 2));
  }

  /**
   * Stays with a target that moves, and is not seen while that isn't, nor over a battle that began by itself, nor through
   * what covers it.
   */
  lateUpdate(): void {
    const { target, node } = this;
    if (!target) return;
    const { isFightBehind, isFightCovered } = gameContext.mainCity ?? {};
    const isInFight = isFightBehind && !isFightCovered;
    node.opacity = !isInFight && target.isValid && target.live && !this.isBehind() ? 255 : 0;
    if (!node.opacity || this.isFlying) return;
    const { x, y } = this.spotOf(target);
    if (Math.hypot(x - node.x, y - node.y) < 1) return;
    node.setPosition(x, y);
    this.turn(this.side);
    this.keepInside();
  }

  /** An award, or another panel over the whole city, lies where it points. */
  private isBehind(): boolean {
    const { x, y } = this.node.toWorld();
    let over = touch.at(x, y);
    while (over && over.parent !== this.node.parent) over = over.parent;
    return !!over?.resName;
  }

  removeList(panel: Guided): void {
    this.panels = this.panels.filter(one => one !== panel);
    this.panels.at(-1)?.refreshGuide?.();
  }

  /** Other panels lie above this one. */
  private isCovered(panel: Guided): boolean {
    const open = gameContext.mainCity?.moduleList ?? [];
    const own = (panel as { node?: Node }).node?.resName;
    return this.panels.length > 1 || open.length > 1 || (open.length === 1 && open[0]!.resName !== own);
  }

  /** Nothing is to be pressed during a battle, nor before the story points at the first one. */
  private mustWait(): boolean {
    if (gameContext.mainCity?.isFighting) return true;
    return !!gameRoleDataManager.roleVo.firstBattle && !gameContext.isFocussing;
  }

  private turn(side: number): void {
    const { rotation, flame, frame, text } = sides[side] ?? sides[0];
    this.hand.rotation = rotation;
    this.flame.node.setPosition(flame[0], flame[1]);
    this.flame.setFrame('tavrin_mainCity', frame);
    this.text.node.setPosition(flame[0] + text[0], flame[1] + text[1]);
  }

  /** The hand has arrived. */
  private point(text: string): void {
    this.text.string = text;
    this.keepInside();
    this.show(true);
    this.light.play('hand');
  }

  /** What it says stays on the screen, also beside a target at the edge. */
  private keepInside(): void {
    const { text, flame } = this;
    const { x } = flame.node.toWorld();
    const room = (screen.width - Math.max(flame.node.width, text.node.width)) / 2 - EDGE;
    const shift = Math.max(-room, Math.min(x, room)) - x;
    flame.node.x += shift;
    text.node.x += shift;
  }

  private show(isShown: boolean): void {
    this.light.paused = !isShown;
    const { flame, text, light, rings } = this;
    for (const node of [flame.node, text.node, light.node, ...rings]) node.active = isShown;
  }
}
