import { actions, Button, Component, type Running, tween, wallClock } from '~/engine';
import audioPlayer from '../sound/audioPlayer';

/** Presses that follow one another faster look and sound like one. */
const PRESS_GAP = 150;
const AXES = ['scaleX', 'scaleY'] as const;

/**
 * Gives its node the feel of a button: it shrinks under the finger and clicks. Taps are not its business, nor is anything
 * else that moves the node.
 */
export default class ButtonScaler extends Component {
  /** The share of its size that is left under the finger. */
  pressedScale = 1;
  /** Seconds for shrinking and for growing back. */
  transDuration = 0;
  needClickSound = true;
  lastClickTime = 0;
  /** The share that is left now. */
  private share = 1;
  private readonly own = { scaleX: 1, scaleY: 1 };
  private readonly shown = { scaleX: 1, scaleY: 1 };
  private run?: Running;

  start(): void {
    const { node } = this;
    this.lastClickTime = wallClock.now();
    node.on('touchstart', this.pressed, this);
    node.on('touchend', this.released, this);
    node.on('touchcancel', this.released, this);
  }

  /** Closed under the finger, it never hears that go. */
  onDisable(): void {
    this.stop();
    if (this.share !== 1) this.show(1);
  }

  private pressed(): void {
    if (this.getComponent(Button)?.interactable === false) return;
    const now = wallClock.now();
    if (now - this.lastClickTime < PRESS_GAP) return;
    this.lastClickTime = now;
    this.resize(this.pressedScale);
    if (this.needClickSound) audioPlayer.loadSound('audio/button_click');
  }

  private released(): void {
    this.resize(1);
  }

  private resize(share: number): void {
    this.stop();
    const from = this.share;
    if (from === share) return;
    const set = (part: number) => this.show(part < 1 ? from + (share - from) * part : share);
    this.run = actions.run(
      this.node,
      tween(this.transDuration, () => set),
    );
  }

  private stop(): void {
    if (this.run) actions.stop(this.run);
    this.run = undefined;
  }

  private show(share: number): void {
    const { node, own, shown } = this;
    for (const axis of AXES) {
      // Another size than it was left with has been given to it by something else
      if (node[axis] !== shown[axis]) own[axis] = node[axis];
      shown[axis] = node[axis] = own[axis] * share;
    }
    this.share = share;
  }
}
