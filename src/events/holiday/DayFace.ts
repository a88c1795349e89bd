import { imageOf } from '~/data/itemKinds';
import type { GeneralRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import { Component, type Label, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { column, label, use } from '~/ui/kit';
import { perLook } from '~/ui/kit/perLook';
import { thingsOf } from '~/ui/kit/things';

/** Room in which a hero stands in full size. */
const WHOLE = 340;
/** The name above him takes so much of it. */
const NAME = 60;

/** The hero of a day, or what else its gift gives first, large and in its glow. */
export default class DayFace extends Component {
  who!: Label;
  figure!: Node;
  private shown?: string;

  show(rewards = ''): void {
    if (rewards === this.shown) return;
    this.shown = rewards;
    const info = thingsOf(rewards)[0]?.info;
    this.figure.clear();
    this.who.string = info?.name ?? '';
    if (!info) return;
    const size = (1.2 * (this.node.height - NAME)) / (WHOLE - NAME);
    if ('model' in info)
      activeData.heroEffect({ xmlInfo: info as GeneralRow }, this.figure, info.star, 2, size);
    else {
      this.figure.scale = size;
      activeData.imgEffect(imageOf(info), this.figure, 2);
    }
  }
}

const facePrefab = perLook(({ h }: { h: number }) =>
  prefab(
    DayFace,
    column(
      { w: 320, h, align: 'center' },
      label('who', '', { size: 30, font: 'title', quality: 6, align: 'center' }),
      column({ name: 'figure', w: 0, h: 0, at: { left: '50%', bottom: 40 } }),
    ),
  ),
);

export const dayFace = <C>(
  name: Name<C, DayFace>,
  { h = WHOLE, ...box }: Omit<Options, 'h'> & { h?: number } = {},
): Tree<C> => use<C, DayFace>(name, () => facePrefab({ h }), box);
