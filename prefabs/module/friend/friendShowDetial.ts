/*
 * Shows one player in a dialog: the player card with a designation image, then two rows of buttons
 * for friendship, chat, blocking and details.
 */
import { prefab } from '~/engine';
import FriendShowDetial from '~/social/FriendShowDetial';
import { playerCard } from '~/social/playerCard';
import { button, flow, modal, row, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The Blue look holds unless a key after the spread replaces it, as Gold and Red do.
 */
const wide = { w: 232, look: 'Blue' } as const;

/**
 * The main and part buttons both call btn_remove, so a change to that handler reaches both. The
 * names mainT and blockT let the component reword those captions.
 */
export default prefab(
  FriendShowDetial,
  modal(
    Lang[101229],
    { w: 580, gap: 16 },
    playerCard(row({ h: 36 }, sprite('designation', '', { w: 116, h: 36 }))),
    flow(
      { h: 60, gap: 24, self: 'center' },
      button('@main', Lang[101235], 'btn_remove', { ...wide, look: 'Gold', caption: 'mainT' }),
      button('@part', Lang[101234], 'btn_remove', { ...wide, look: 'Red' }),
      button('@chat', Lang[102288], 'btn_chat', wide),
    ),
    flow(
      { h: 60, gap: 24, self: 'center' },
      button('@block', Lang[101238], 'btn_pingbi', { ...wide, caption: 'blockT' }),
      button('', Lang[101230], 'btn_checkDetial', wide),
    ),
  ),
);
