/*
 * Builds the window for changing the player's head: a list of choseHeadItem cells that takes up
 * the free height, with a line of explanation beneath.
 */
import ChoseHead from '~/city/player/ChoseHead';
import { prefab } from '~/engine';
import { label, list, modal, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  ChoseHead,
  modal(
    '更换头像',
    { w: 608, h: 860, pad: [56, 16, 24, 16] },
    skin('panelInset', { grow: 1, pad: 12 }, list('heads', 'panel/choseHeadItem')),
    label('', Lang[100207], { size: 20, align: 'center', quality: 5 }),
  ),
);
