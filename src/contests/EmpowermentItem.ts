/*
 * Fills a tile of the contest hub from one entry of its list and hands a tap back to the hub.
 * `stateOf` puts the entry's opening state or its count into words, and `init` adds picture, title
 * and hours.
 */
import type { ListData } from '~/ui/list/viewCell';
import { loadExperiences } from '~/ui/uiUtils/pictures';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type Empowerment from './Empowerment';
import type { Entry } from './Empowerment';
import ModeTile, { type TileText } from './ModeTile';

const ATLAS = 'tavrin_empowermentAtlas';

function stateOf({ contest, open }: Entry): Omit<TileText, 'when'> {
  const { isOpen, openDays, finishNum } = open;
  if (!isOpen)
    return {
      locked: true,
      state: openDays ? format(Lang[100919], openDays) : format(Lang[100185], finishNum),
    };
  // A mode with a `record` shows its count in that text only, and its turns stay 0. Without one a
  // count of 3 gives both the usual text with 3 and 3 turns.
  const { record, dot } = contest;
  const count = contest.count?.();
  return {
    state: count === undefined ? '' : format(record ?? Lang[100385], count),
    turns: record ? 0 : count,
    dot: dot?.(),
  };
}

/** A mode's tile in the contest hub. */
export default class EmpowermentItem extends ModeTile {
  private entry?: Entry;
  private panel?: Empowerment;

  init(index: number, { array, fatherUI }: ListData<Entry> & { fatherUI: Empowerment }): void {
    const entry = array[index];
    this.node.active = !!entry;
    // Done before the return, so a place past the end of the list also clears `entry`, and a tap
    // can't enter the mode shown there before.
    Object.assign(this, { entry, panel: fatherUI });
    if (!entry) return;
    const { schedule = '全天开启' } = entry.contest;
    loadExperiences(entry.icon, this.picture);
    this.title.setFrame(ATLAS, `title_${entry.icon}`);
    this.tell({ when: typeof schedule === 'string' ? schedule : schedule(), ...stateOf(entry) });
  }

  enter(): void {
    if (this.entry) this.panel?.enter(this.entry);
  }
}
