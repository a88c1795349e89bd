import type { Component } from '~/engine';
import LogPanel from '~/ui/kit/GameLog';

/** Who has shaken the most from the treasure tree. */
export default class rewardLog extends LogPanel {
  type = 7;

  init(_page?: Component): void {}
}
