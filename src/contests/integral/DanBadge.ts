/*
 * Builds the badge of a dan once per look and fills it from a Dan record. The layout always holds
 * five star slots, each with a lit star inside it; show decides how many slots are visible and how
 * many of them shine. Panels place it through danBadge and then call show.
 */
import {
  Component,
  type Label,
  type Name,
  type Node,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { column, flow, label, skin, sprite, use } from '~/ui/kit';
import { perLook } from '~/ui/kit/perLook';
import { type Dan, Tier } from './integralArenaData';

const SIDE = 132;
/** Stars that there are in a dan of each kind. */
const stars: { readonly [tier: number]: number | undefined } = {
  [Tier.None]: 5,
  [Tier.Five]: 5,
  [Tier.Three]: 3,
};

/** A dan: its crest, its name, and how many of its stars shine. */
export default class DanBadge extends Component {
  icon!: Sprite;
  danName!: Label;
  row!: Node;
  stars: Node[] = [];
  /**
   * Runs parallel to stars: lit[i] lies inside stars[i], so hiding a slot hides its light too.
   */
  lit: Node[] = [];

  show({ rankIcon, rankName, rankStatus, starCount }: Dan, title = rankName): void {
    this.icon.setPicture(`bg/integral/${rankIcon}`);
    this.danName.string = title;
    // A status without an entry counts as zero and hides the row. Tier.Three with a starCount of 2
    // shows three slots, two of them lit.
    const count = stars[rankStatus] ?? 0;
    this.row.active = count > 0;
    this.stars.forEach((star, i) => {
      star.active = i < count;
      this.lit[i]!.active = i < starCount;
    });
  }
}

const badgePrefab = perLook(() =>
  prefab(
    DanBadge,
    column(
      { w: 190, h: 190, align: 'center' },
      sprite('icon', '', { w: SIDE, h: SIDE }),
      label('danName', '', { size: 26, quality: 5, w: 190, h: 32, align: 'center' }),
      flow(
        { name: 'row', h: 26, gap: 2 },
        [1, 2, 3, 4, 5].map(() =>
          skin<DanBadge>(
            'starOff',
            { name: 'stars[]', w: 26, h: 26 },
            skin('star', { name: 'lit[]', w: 26, h: 26, at: { left: 0, top: 0 } }),
          ),
        ),
      ),
    ),
  ),
);

/** A dan of the contest: `this.dan.show(integralArenaData.getInfoByRank(place))`. */
export const danBadge = <C>(name: Name<C, DanBadge>, options: Options = {}): Tree<C> =>
  use<C, DanBadge>(name, () => badgePrefab({}), options);
