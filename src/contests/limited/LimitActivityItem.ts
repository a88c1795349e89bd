/*
 * Shows one timed mode as a list cell and leads into its contest. The mode brings its texts,
 * picture and status, while the contest is looked up by the mode's id and decides the red dot and
 * where the button goes.
 */
import type { Label, Node, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { loadLimitActivities } from '~/ui/uiUtils/pictures';
import { type Contest, type ContestHub, calls, contests, enterContest } from '../contests';
import type { LimitedMode } from './LimitActivitiesData';

const ATLAS = 'tavrin_limitActivities';

/**
 * A mode that no contest names as its function yields undefined, and btn_goto then does nothing.
 */
const contestOf = (id: number): Contest | undefined =>
  Object.values(contests).find(contest => contest?.function === id);

/** A mode with its hours, how it stands now, and the way into it. */
export default class LimitActivityItem extends viewCell {
  picture!: Sprite;
  nameT!: Label;
  desc!: Label;
  state!: Sprite;
  red!: Node;
  private contest?: Contest;
  private panel?: ContestHub;

  init(index: number, { array, fatherUI }: ListData<LimitedMode> & { fatherUI: ContestHub }): void {
    const mode = array[index];
    this.node.active = !!mode;
    if (!mode) return;
    this.contest = contestOf(mode.id);
    this.panel = fatherUI;
    loadLimitActivities(mode.icon, this.picture);
    this.nameT.string = mode.name;
    this.desc.string = mode.desc;
    // Status 0 hides the sign and loads no frame; status 2 shows status_2.
    this.state.node.active = mode.status > 0;
    if (mode.status) this.state.setFrame(ATLAS, `status_${mode.status}`);
    this.red.active = calls(this.contest);
  }

  btn_goto(): void {
    if (this.contest && this.panel) enterContest(this.contest, this.panel);
  }
}
