/*
 * Builds the modal that lists hero sets with their multiples. Two headings stand over the list,
 * whose rows come from the talentSeeItem prefab.
 */
import { prefab } from '~/engine';
import TalentSeeUI from '~/events/wheels/TalentSeeUI';
import { label, list, modal, row } from '~/ui/kit';
import Lang from '~/words/Lang';

const head = { size: 22, quality: 5 } as const;

export default prefab(
  TalentSeeUI,
  modal(
    Lang[103010],
    { h: 800 },
    row(
      { h: 32, justify: 'between', pad: [0, 30, 0, 70] },
      label('', Lang[103009], head),
      label('', Lang[103010], head),
    ),
    list('list', 'module/activity/talentAward/talentSeeItem'),
  ),
);
