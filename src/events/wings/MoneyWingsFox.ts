import { Component, type Figure } from '~/engine';
import { glide, play } from '~/ui/motion/feel';
import type MoneyWingsGetOrAwakeUI from './MoneyWingsGetOrAwakeUI';

/** Where it comes from, and how long it runs. */
const FAR = 420;
const RUNS = 1.1;

/** The fox that brings the news. */
export default class MoneyWingsFox extends Component {
  fox!: Figure;
  private panel?: MoneyWingsGetOrAwakeUI;

  init(panel?: MoneyWingsGetOrAwakeUI): void {
    this.panel = panel;
    this.fox.play('run');
    play('rise');
    glide(
      this.node,
      RUNS,
      share => {
        this.node.x = -FAR * (1 - share);
      },
      { reveals: true, done: () => this.moveMoneyFoxThis() },
    );
  }

  moveMoneyFoxThis(): void {
    this.panel?.moveMoneyFox();
  }
  initListThis(): void {
    this.panel?.initList();
  }
}
