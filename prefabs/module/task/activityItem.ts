/*
 * Makes a prefab of the shared `boxTree`, which `taskUI` places along its bar.
 */
import ActivityTaskItem from '~/city/ActivityTaskItem';
import { prefab } from '~/engine';
import { boxTree } from '~/ui/kit/BoxBar';

export default prefab(ActivityTaskItem, boxTree());
