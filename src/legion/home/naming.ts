/*
 * Builds the node tree of a naming panel: flag, name and sign inputs, an optional row of flags, a
 * price and a confirm button. The strings given here, such as `nameEdit`, `touchEvent` and
 * `sureBtn`, tie nodes and events to members of `LegionNaming`, so renaming one side alone breaks
 * the link.
 */
import { longest } from '~/data/legions';
import type { Tree } from '~/engine';
import { button, column, edit, flow, label, modal, row, skin, sprite, tapArea } from '~/ui/kit';
import Lang from '~/words/Lang';
import { flagPicture, legionFlag } from '../LegionFlag';
import type LegionNaming from './LegionNaming';

/**
 * Spread into both inputs, so each reports the end of editing to the same handler. The sign adds
 * `editBoxChange` on top, for each change of its text.
 */
const field = { w: 300, ended: 'editingDidEnded' } as const;

/** One of the flags to choose from. */
const color = (icon: number): Tree<LegionNaming> =>
  tapArea(
    '',
    'touchEvent',
    { arg: icon, w: 76, h: 96, pressed: 0.94, justify: 'center', align: 'center' },
    skin('selected', { name: 'marks[]', hidden: true, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    sprite('', flagPicture(icon), { w: 54, h: 72 }),
  );

interface Texts {
  title: string;
  hint: string;
  sure: string;
  /**
   * Left out, it counts as false and the row of flags is not built. With it, flags 0 to 3 are
   * offered and each passes its number as `arg`.
   */
  hasColors?: boolean;
}

/** The tree of a `LegionNaming`. */
export const naming = <C extends LegionNaming>({ title, hint, sure, hasColors }: Texts): Tree<C> =>
  modal<LegionNaming>(
    title,
    { gap: 16 },
    row(
      { gap: 20, align: 'center' },
      legionFlag('flag', { w: 120 }),
      column(
        { grow: 1, gap: 6 },
        label('', Lang[101685], { size: 20 }),
        edit('nameEdit', Lang[104360], { ...field, maxLength: longest.name }),
        label('', Lang[101686], { size: 20 }),
        edit('signEdit', Lang[104361], {
          ...field,
          maxLength: longest.iconTitle,
          changed: 'editBoxChange',
        }),
        label('', hint, { size: 18 }),
      ),
    ),
    !!hasColors && row({ justify: 'center', gap: 12 }, [0, 1, 2, 3].map(color)),
    flow({ h: 30, self: 'center' }, label('price', '', { size: 20 })),
    button('', sure, 'sureBtn', { self: 'center', w: 200, dear: true }),
  ) as Tree<C>;
