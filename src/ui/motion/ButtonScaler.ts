import { Component, scaleTo, wallClock } from '~/engine';
import audioPlayer from '../sound/audioPlayer';

/** Presses that follow one another faster look and sound like one. */
const PRESS_GAP = 150;

/** Gives its node the feel of a button: it shrinks under the finger and clicks. Taps are not its business. */
export default class ButtonScaler extends Component {
  pressedScale = 1;
  /** Seconds for shrinking and for growing back. */
  transDuration = 0;
  needClickSound = true;
  initScale = 1;
  lastClickTime = 0;
  private press = scaleTo(0, 1);
  private release = this.press;

  start(): void {
    const { node, transDuration } = this;
    const { scaleX, scaleY } = node;
    this.initScale = node.scale;
    // A mirrored button stays mirrored.
    const pressed = this.pressedScale;
    this.press = scaleTo(transDuration, Math.sign(scaleX) * pressed, Math.sign(scaleY) * pressed);
    this.release = scaleTo(transDuration, scaleX, scaleY);
    this.lastClickTime = wallClock.now();
    node.on('touchstart', this.pressed, this);
    node.on('touchend', this.released, this);
    node.on('touchcancel', this.released, this);
  }

  private pressed(): void {
    const now = wallClock.now();
    if (now - this.lastClickTime < PRESS_GAP) return;
    this.lastClickTime = now;
    this.node.stopAllActions();
    this.node.runAction(this.press);
    if (this.needClickSound) audioPlayer.loadSound('audio/button_click');
  }

  private released(): void {
    this.node.stopAllActions();
    this.node.runAction(this.release);
  }
}
