/*
 * Builds the smaller player line listed by friendUISmall, with an apply button and a tick.
 */
import { prefab } from '~/engine';
import FriendItemSmall from '~/social/FriendItemSmall';
import { playerLine } from '~/social/PlayerLine';
import { button, check } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The button and the tick both sit at right 14 and nearly the same height, so they are meant to be
 * shown one at a time.
 */
export default prefab(
  FriendItemSmall,
  playerLine(
    'player',
    { w: 532 },
    button('@apply', Lang[101226], 'btn_apply', {
      w: 100,
      minW: 100,
      h: 56,
      size: 22,
      at: { right: 14, top: 34 },
    }),
    check('tick', '', 'toggleClick', { at: { right: 14, top: 36 }, pad: 8 }),
  ),
);
