/*
 * Shows a modal with a line of text above a centred strip of named rewards, its wording taken from
 * Lang by number.
 */
import ImperialCityLockAward from '~/contests/siege/ImperialCityLockAward';
import { prefab } from '~/engine';
import { label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

export default prefab(
  ImperialCityLockAward,
  modal(
    Lang[100935],
    { gap: 20 },
    label('', Lang[100978], { size: 22, align: 'center' }),
    rewardStrip('content', { size: 96, named: true, side: 'center' }),
  ),
);
