/*
 * One player in the list of possible mates, with a button that calls choose. The stamp for a
 * present mate is laid over the row's right end.
 */
import GloryTeamSelectFriendItem from '~/contests/glory/GloryTeamSelectFriendItem';
import { prefab } from '~/engine';
import { column } from '~/ui/kit';
import { playerRow } from '~/ui/kit/PlayerRow';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

export default prefab(
  GloryTeamSelectFriendItem,
  column(
    { w: 608, h: 112 },
    playerRow('player', { text: Lang[101446], on: 'choose', look: 'look', unplaced: true }),
    stamp('已是队友', { name: 'chosen', at: { right: 16, top: 20 } }),
  ),
);
