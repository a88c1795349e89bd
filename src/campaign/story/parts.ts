/*
 * Turns the story's words into layout trees. A bubble is a picture that gives the size, with the
 * text laid over its whole area and centred, while written stacks its lines in a column driven by
 * a TextReveal. That component measures the first child of each line, so a clip has to hold its
 * label first.
 */
import { type Name, type Options, type Tree, tree } from '~/engine';
import { clip, column, label, sprite, type TextOptions } from '~/ui/kit';
import type { Speech } from './pieces';
import TextReveal from './TextReveal';

/**
 * The check against the voices makes a new voice without a look here a type error.
 */
const looks = {
  folk: { color: 0x3a2030, outline: 0 },
  shade: { color: 0xe9d4ff, outline: 0 },
  shout: { outline: 5, font: 'title' },
} satisfies Record<Speech['voice'], TextOptions>;

/** Words in their bubble. */
export function bubble<C>(name: string, speech: Speech, options: Options = {}): Tree<C> {
  // The picture's name is made of voice, size and tail: shade, 166 by 84 with tail 20 gives
  // plot/shade_166x84_20. A changed size therefore needs a picture of that very name.
  const { voice, text, width, height, tail = 0, size = 26 } = speech;
  return column<C>(
    { name: `#${name}` as never, justify: 'center', align: 'center', ...options },
    sprite<C>('', `plot/${voice}_${width}x${height}_${tail}`),
    column<C>(
      { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' },
      label<C>('', text, { size, align: 'center', lineHeight: size * 1.25, ...looks[voice] }),
    ),
  );
}

/** Lines that can be written one after the other. */
export const written = <C>(
  name: Name<C, TextReveal>,
  lines: readonly string[],
  options: Options & TextOptions = {},
): Tree<C> => {
  // Text options go to the labels, and what is left shapes the column.
  const { size = 24, color, outline, ...box } = options;
  return tree<C>(
    name as string,
    { gap: 6, align: 'start', ...(box as Options) },
    [{ type: TextReveal }],
    lines.map(text =>
      clip<C>({ h: size * 1.4, anchor: [0, 0.5], dir: 'row' }, label<C>('', text, { size, color, outline })),
    ),
  );
};
