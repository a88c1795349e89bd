/*
 * Builds the siege report window: a scroll area for the lines and a notice for when there are
 * none. The scroll is given no row path here, unlike the lists elsewhere.
 */
import ImperialCityFightDailyUI from '~/contests/siege/ImperialCityFightDailyUI';
import { prefab } from '~/engine';
import { column, modal, scroll } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  ImperialCityFightDailyUI,
  modal(
    Lang[100943],
    { w: 620, h: 860 },
    column({ grow: 1 }, scroll('log', { gap: 6 }), nothing('empty', '这里还没有战报', { icon: 'sign/task' })),
  ),
);
