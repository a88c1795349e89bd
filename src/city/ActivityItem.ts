/*
 * Shows one activity's button with its icon, caption and countdown, and passes clicks to the main
 * city. An owner may call show repeatedly: the last icon path and deadline are remembered, so only
 * a change reloads the picture or restarts the clock.
 */
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { countDown } from '~/ui/kit/countDown';
import uiUtils from '~/ui/uiUtils';
import type { ActivityButton } from './activityButtons';

const valueOf = (text: string | (() => string)) => (typeof text === 'string' ? text : text());

/** The button of an activity. */
export default class ActivityItem extends Component {
  icon!: Sprite;
  caption!: Label;
  time!: Label;
  red!: Node;
  private button?: ActivityButton;
  private path = '';
  private deadline = 0;
  private stop?: () => void;

  /** Draws what has changed: neither picture nor clock begin anew. Answers the end of the clock, 0 without one. */
  show(button: ActivityButton): number {
    this.button = button;
    this.caption.string = valueOf(button.caption);
    const path = valueOf(button.icon);
    if (path !== this.path) uiUtils.loadItemIcon(path, this.icon);
    this.path = path;
    const end = button.until?.() ?? 0;
    // An end that has passed counts as none: at time 1000, 1060 stays 1060 but 990 becomes 0.
    this.countTo(end > timeUtil.getCurTime() ? end : 0);
    return this.deadline;
  }

  private countTo(deadline: number): void {
    if (deadline === this.deadline) return;
    // The old countdown must stop first, or two would write to the same label.
    this.stop?.();
    this.deadline = deadline;
    this.stop = countDown(this, deadline, left => {
      this.time.string = left ? timeUtil.second2Str(left, true) : '';
    });
  }

  onClicked(): void {
    // Does nothing until show has set a button.
    if (this.button) gameContext.mainCity?.clickBtnHandler?.(undefined, this.button.code);
  }
}
