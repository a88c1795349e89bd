/*
 * Builds one line of the friend list, a player line with three groups of buttons, so that a single
 * prefab serves friends, requests and blocked players.
 */
import { prefab } from '~/engine';
import FriendItem from '~/social/FriendItem';
import { playerLine } from '~/social/PlayerLine';
import { button, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * All three groups take this same place, so the component has to show only the one that fits.
 */
const place = { gap: 8, at: { right: 14, top: 34 } };
const small = { w: 92, minW: 92, h: 56, size: 22 };

/**
 * The order of the groups sets their index: 0 sends and takes prestige, 1 refuses or accepts, 2
 * lifts a block.
 */
export default prefab(
  FriendItem,
  playerLine(
    'player',
    { w: 608, on: 'checkPlayerInfo' },
    row(
      { name: 'groups[]', ...place },
      button('send', '赠送', 'btn_sendPrestige', { ...small, look: 'Blue' }),
      button('take', '领取', 'btn_getPrestige', small),
    ),
    row(
      { name: 'groups[]', ...place },
      button('', Lang[101214], 'btn_refuse', { ...small, look: 'Blue' }),
      button('', Lang[101215], 'btn_pass', small),
    ),
    row(
      { name: 'groups[]', ...place },
      button('', Lang[101216], 'btn_removeBlack', { ...small, look: 'Blue' }),
    ),
  ),
);
