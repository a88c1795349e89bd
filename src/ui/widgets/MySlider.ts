import { type Button, Component, type Label, type Node, type Slider } from '~/engine';

/** Chooses a number on a slider, with buttons for less, more and all. */
export default class MySlider extends Component {
  jianBtn!: Button;
  jiaBtn!: Button;
  maxBtn!: Button;
  /** The filled part of the bar. */
  progressNode!: Node;
  numT?: Label;
  slider!: Slider;
  maxNum = 0;
  currentNum = 0;
  /** Step of the slider and of the buttons. */
  intervalNum = 1;
  /** Told the number whenever it is shown. */
  callback?: (count: number) => void;

  init(max: number, callback?: (count: number) => void, start = 0, step = 1): void {
    this.currentNum = start;
    this.maxNum = max;
    this.callback = callback;
    this.intervalNum = step;
    this.setSldierPercent();
  }

  /** Another maximum. The number stays until the player changes it. */
  resetMaxNum(max: number): void {
    if (max === this.maxNum) return;
    this.maxNum = max;
    this.draw();
  }

  setSldierPercent(): void {
    this.draw();
    this.callback?.(this.currentNum);
    if (this.numT) this.numT.string = String(this.currentNum);
  }

  private draw(): void {
    const { currentNum, maxNum } = this;
    const share = maxNum ? currentNum / maxNum : 0;
    this.slider.progress = share;
    this.progressNode.scaleX = Math.min(1, share);
    this.jianBtn.interactable = currentNum > 0;
    this.jiaBtn.interactable = this.maxBtn.interactable = currentNum < maxNum;
  }

  private choose(count: number): void {
    this.currentNum = Math.max(0, Math.min(count, this.maxNum));
    this.setSldierPercent();
  }

  sliderHandler(): void {
    const whole = Math.round(this.maxNum * this.slider.progress);
    this.choose(Math.ceil(whole / this.intervalNum) * this.intervalNum);
  }
  jianHandler(): void {
    this.choose(this.currentNum - this.intervalNum);
  }
  jiaHandler(): void {
    this.choose(this.currentNum + this.intervalNum);
  }
  maxHandler(): void {
    this.choose(this.maxNum);
  }
}
