/*
 * Turns a contest entry into the texts and marks of its tile. tileOf works these out without
 * touching a node, and init puts them on the screen. The entry and the hub panel are kept from
 * init, so that a tap can pass the entry on to the panel.
 */
import type { Label, Node, Sprite } from '~/engine';
import { format } from '~/ui/format';
import Lang from '~/ui/Lang';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { loadExperiences } from '~/ui/uiUtils/pictures';
import { isBuilt } from './contests';
import type Empowerment from './Empowerment';
import type { Entry } from './Empowerment';

const ATLAS = 'tavrin_empowermentAtlas';
const WHITE = 0xffffff;
const SHADED = 0x70737f;

/** What opens a closed mode. */
const lockText = ({ finishNum, openDays }: Entry['open']): string =>
  openDays ? format(Lang[100919], openDays) : format(Lang[100185], finishNum);

/** What the tile of a mode tells below its picture, and whether it calls. */
export function tileOf({ contest, open }: Entry): {
  schedule: string;
  count: string;
  /**
   * Number for the badge. It stays 0 for a mode with its own record text, whose count is told
   * there alone.
   */
  turns: number;
  dot: boolean;
} {
  const { schedule = '全天开启', record } = contest;
  const told = {
    schedule: typeof schedule === 'string' ? schedule : schedule(),
    count: '',
    turns: 0,
    dot: false,
  };
  // Closed comes before unbuilt, and both return before count and dot are asked. Such a tile has
  // no dot and 0 turns.
  if (!open.isOpen) return { ...told, count: lockText(open) };
  if (!isBuilt(contest)) return { ...told, count: Lang[100246] };
  // A mode without a count gets an empty text, while a count of 0 is still written out.
  const count = contest.count?.();
  return {
    ...told,
    count: count === undefined ? '' : format(record ?? Lang[100385], count),
    turns: record ? 0 : (count ?? 0),
    dot: !!contest.dot?.(),
  };
}

/** A mode's tile in the contest hub. */
export default class EmpowermentItem extends viewCell {
  picture!: Sprite;
  title!: Sprite;
  when!: Label;
  count!: Label;
  locked!: Node;
  dot!: Node;
  badge!: Node;
  turns!: Label;
  private entry?: Entry;
  private panel?: Empowerment;

  init(index: number, { array, fatherUI }: ListData<Entry> & { fatherUI: Empowerment }): void {
    const entry = array[index];
    this.node.active = !!entry;
    // Stands before the return so that an empty row also drops its former entry; enter then does
    // nothing.
    Object.assign(this, { entry, panel: fatherUI });
    if (!entry) return;
    const { schedule, count, turns, dot } = tileOf(entry);
    loadExperiences(entry.icon, this.picture);
    this.title.setFrame(ATLAS, `title_${entry.icon}`);
    this.when.string = schedule;
    this.count.string = count;
    const { isOpen } = entry.open;
    this.locked.active = !isOpen;
    this.picture.node.color = this.title.node.color = isOpen ? WHITE : SHADED;
    this.dot.active = dot;
    // The dot wins over the number: 3 turns show a badge with 3 unless the dot is lit.
    this.badge.active = !dot && turns > 0;
    this.turns.string = String(turns);
  }

  enter(): void {
    if (this.entry) this.panel?.enter(this.entry);
  }
}
