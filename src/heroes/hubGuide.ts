import { slots } from '~/data/bag/formation';
import taskData from '~/data/stores/TaskData';
import type { Node } from '~/engine';
import Lang from '~/words/Lang';
import type NewGeneralUI from './NewGeneralUI';

/** Tasks of the first days that are done in the hero panel: where the hand points, from which side, what it says. */

type Hint = readonly [target: Node | undefined, side: number, text: string];

const LAST = 1012;
const LEVELS = 1009;
const TITLE = 1011;
/** What the first title asks for. */
const LEVEL_TASK = 42_003;
const SKILL_TASK = 42_004;

const onOverview: { readonly [task: number]: ((hub: NewGeneralUI) => Hint) | undefined } = {
  // The place that waits for a hero
  1002: hub => [hub.topCells[slots.list.findIndex(slot => !slot.generalId)]?.node, 0, Lang[101407]],
  1005: hub => [hub.guide_btn_oneKey, 0, Lang[101408]],
  1007: hub => [hub.guide_btn_QH, 1, Lang[101409]],
};

const task = () => {
  const [first] = taskData.ordinaryTask;
  return first && first.taskId <= LAST ? first : undefined;
};

const back = (): Hint => [taskData.newTask?.returnNode, 3, Lang[100717]];

const isToDo = (id: number) => taskData.getOfficeTaskInfoById(id)?.status === 0;

export function overviewHint(hub: NewGeneralUI): Hint | undefined {
  const first = task();
  const hint = first && onOverview[first.taskId];
  return hint && (first.status ? back() : hint(hub));
}

/** `stays` when the hand doesn't belong to the page. */
export function tabHint({ otherUI }: NewGeneralUI, tab: number): { hint: Hint; stays?: boolean } | undefined {
  const first = task();
  if (first?.taskId === LEVELS && tab === 1)
    return { hint: first.status ? back() : [otherUI?.guide_btn_1, 0, Lang[101410]] };
  if (first?.taskId !== TITLE) return undefined;
  if (first.status) return { hint: back(), stays: true };
  if (isToDo(LEVEL_TASK)) return tab === 1 ? { hint: [otherUI?.guide_btn_5, 0, Lang[101410]] } : undefined;
  if (tab === 3 && isToDo(SKILL_TASK)) return { hint: [otherUI?.guide_btn_skillUp, 0, Lang[101411]] };
  return { hint: back() };
}
