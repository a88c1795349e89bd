import { down, order, up } from '~/data/kit/order';
import { Post } from '~/data/legions';
import type { CorpsPlayerVo } from '~/net/messages.generated';

/** The leader, then who is there: vice leaders and high levels first. Of the others whoever left last. */
const byRank = order<CorpsPlayerVo>(
  down(({ post }) => post === Post.LEADER),
  up(({ logoutTime }) => logoutTime > 0),
  down(({ logoutTime }) => logoutTime),
  down(({ post, lv }) => 200 * (4 - post) + lv),
);

export const inOrder = (members: readonly CorpsPlayerVo[]): CorpsPlayerVo[] => members.toSorted(byRank);

/** What the card of a member offers. */
export type Offer = 'friend' | 'mute' | 'impeach' | 'manage' | 'kick' | 'leave';

/** By the own post and that of the member; `isMe` for the own card. */
export function offersOf(own: number, theirs: number, isMe: boolean): readonly Offer[] {
  if (isMe) return ['leave'];
  if (own === Post.LEADER) return ['friend', 'manage'];
  if (theirs === Post.LEADER) return ['friend', 'impeach'];
  return own === Post.VICE && theirs === Post.MEMBER ? ['friend', 'kick'] : ['friend', 'mute'];
}
