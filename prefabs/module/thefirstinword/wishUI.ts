/*
 * Lays out a modal for `WishUI`: a field for a message of at most 24 characters, which reports
 * edits to `msgChange`, a reward, and the button for `wishBtn`. Closing goes through the handler
 * `close`.
 */
import WishUI from '~/contests/rankings/WishUI';
import { prefab } from '~/engine';
import { button, edit, label, modal, row, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

export default prefab(
  WishUI,
  modal(
    Lang[102248],
    { close: 'close' },
    skin(
      'panelInset',
      { pad: 20, gap: 16 },
      edit('message', Lang[102240], { w: 464, h: 60, maxLength: 24, size: 18, changed: 'msgChange' }),
      row(
        { gap: 12, align: 'center' },
        label('', Lang[100616], { size: 22 }),
        rewardStrip('reward', { w: 80, size: 72 }),
      ),
    ),
    button('', Lang[102240], 'wishBtn', { w: 200, self: 'center' }),
  ),
);
