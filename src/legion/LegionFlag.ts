import { Component, type Label, type Name, type Options, prefab, type Sprite, type Tree } from '~/engine';
import { column, label, sprite, use } from '~/ui/kit';
import { find } from '~/ui/kit/blocks/pictures';
import { perLook } from '~/ui/kit/perLook';

/** The colours of flags by their numbers. */
const colors = ['red', 'purple', 'green', 'blue'];

/** The flag of a colour, with a griffin where no sign will stand: atlas and frame. */
export function flagPicture(icon: number, hasSign = false): string {
  const color = colors[icon] ?? colors[0];
  return `tavrin_legion:${hasSign ? `Legion_icon_${color}` : `legion_${color}_big`}`;
}

/** What a legion is known by. */
export interface Flag {
  icon: number;
  iconTitle: string;
}

/** A legion's flag with its sign. */
export default class LegionFlag extends Component {
  banner!: Sprite;
  sign!: Label;

  show({ icon, iconTitle }: Flag): void {
    this.banner.show(find(flagPicture(icon, !!iconTitle)));
    this.sign.string = iconTitle;
  }
}

const flagPrefab = perLook(({ w }: { w: number }) =>
  prefab(
    LegionFlag,
    column(
      { w, h: Math.round((w * 4) / 3) },
      sprite('banner', flagPicture(0), { w, h: Math.round((w * 4) / 3) }),
      label('sign', '', {
        size: Math.round(w * 0.5),
        w: Math.round(w * 0.7),
        h: Math.round(w * 0.7),
        fit: true,
        align: 'center',
        quality: 5,
        outline: 3,
        at: { left: Math.round(w * 0.15), top: Math.round(w * 0.28) },
      }),
    ),
  ),
);

/** `this.flag.show(legion)`; a third higher than wide. */
export const legionFlag = <C>(
  name: Name<C, LegionFlag>,
  { w = 90, ...box }: Omit<Options, 'w'> & { w?: number } = {},
): Tree<C> => use<C, LegionFlag>(name, () => flagPrefab({ w }), box);
