/*
 * Shows a summary for `NewArenaShow` in a modal: three captioned values, `fights`, `wins` and
 * `spent`, then a strip of named rewards. The button closes the panel through `closePanel`,
 * without a handler of its own.
 */
import NewArenaShow from '~/contests/arena/NewArenaShow';
import { prefab } from '~/engine';
import { button, closePanel, label, modal, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { pair } from '~/ui/kit/templates';
import Lang from '~/words/Lang';

export default prefab(
  NewArenaShow,
  modal(
    Lang[102223],
    {},
    skin(
      'panelInset',
      { pad: 20, gap: 12 },
      pair(Lang[100864], 'fights'),
      pair(Lang[102224], 'wins'),
      pair(Lang[102225], 'spent'),
      label('', Lang[102226], { size: 20 }),
      rewardStrip('reward', { size: 88, named: true, side: 'center' }),
    ),
    button('', Lang[102227], closePanel, { w: 200, self: 'center' }),
  ),
);
