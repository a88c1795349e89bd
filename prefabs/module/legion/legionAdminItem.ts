/*
 * Shows a member through `playerLine`, which calls `look`, and adds a `post` picture on the right.
 */
import { prefab } from '~/engine';
import LegionAdminItem from '~/legion/home/LegionAdminItem';
import { playerLine } from '~/social/PlayerLine';
import { sprite } from '~/ui/kit';

export default prefab(
  LegionAdminItem,
  playerLine('player', { w: 608, on: 'look' }, sprite('post', '', { at: { right: 60, top: 56 } })),
);
