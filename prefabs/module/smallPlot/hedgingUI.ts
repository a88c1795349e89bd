/*
 * Lays out a short story scene in which two faces call out, each with a speech bubble. A Catcher
 * lies under the whole scene to take touches, and the class finds the two dialogues by name and
 * the bubbles and lines by order.
 */
import HedgingUI from '~/campaign/story/HedgingUI';
import { written } from '~/campaign/story/parts';
import { calls } from '~/campaign/story/talk';
import { Catcher, prefab, type Tree, tree } from '~/engine';
import { column, sprite } from '~/ui/kit';

const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * One size for both faces; a left of -186 is half the width, which centres the first face on its
 * point.
 */
const FACE = { w: 372, h: 400 };

/** What is called, in a bubble as large as the call. */
const call = (
  voice: 'folk' | 'shade',
  text: readonly string[],
  left: number,
  tail: number,
): Tree<HedgingUI> =>
  column(
    { name: 'bubbles[]', w: 304, h: 144, justify: 'center', at: { left, top: -60 } },
    sprite('', `plot/${voice}_260x100_${tail}`, { at: { left: 0, top: 0 } }),
    written('lines[]', text, {
      size: 26,
      outline: 0,
      color: voice === 'folk' ? 0x3a2030 : 0xe9d4ff,
      margin: [0, 0, 0, 48],
    }),
  );

/**
 * The dialogues hang from points without size, set by percentages, so they keep their place on
 * screens of other shapes. The folk call is built first and the shade call second, which fixes the
 * order of their bubbles and lines.
 */
export default prefab(
  HedgingUI,
  column(
    {},
    tree('', EVERYWHERE, [{ type: Catcher }]),
    column(
      { name: 'dialogue_first', at: { left: '50%', top: '46%' }, w: 0, h: 0 },
      sprite('', 'Face/luochuan', { ...FACE, at: { left: -186, top: 0 } }),
      call('folk', calls.own, 90, 150),
    ),
    column(
      { name: 'dialogue_second', at: { left: '50%', top: '30%' }, w: 0, h: 0 },
      sprite('', 'Face/shadeWitch', { ...FACE, at: { left: -20, top: 0 } }),
      call('shade', calls.other, -270, 20),
    ),
  ),
);
