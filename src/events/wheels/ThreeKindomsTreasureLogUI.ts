import type { Component } from '~/engine';
import LogPanel from '~/ui/kit/GameLog';

/** Who has won what among those who spend diamonds. */
export default class ThreeKindomsTreasureLogUI extends LogPanel {
  type = 6;

  init(_page?: Component): void {}
}
