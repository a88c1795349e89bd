/*
 * Builds the renaming panel from the same naming form as legionCreatePanel, without the colour
 * choice.
 */
import { prefab } from '~/engine';
import LegionReNamePanel from '~/legion/home/LegionReNamePanel';
import { naming } from '~/legion/home/naming';
import Lang from '~/words/Lang';

export default prefab(
  LegionReNamePanel,
  naming({ title: '公会更名', hint: Lang[101736], sure: Lang[101735] }),
);
