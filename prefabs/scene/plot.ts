/*
 * Turns the story data into a tree for the prologue: every act becomes a hidden group in acts[],
 * in story order, and drawn makes a node of each piece. All groups share an origin in the middle
 * of the screen. The full-screen tap area and the button both call skipPlotAni.
 */
import { acts } from '~/campaign/story/acts';
import PlotPrologue from '~/campaign/story/PlotPrologue';
import { bubble } from '~/campaign/story/parts';
import type { Piece } from '~/campaign/story/pieces';
import { Mask, prefab, type Tree, tree } from '~/engine';
import { button, column, figure, label, sprite, tapArea } from '~/ui/kit';

type Plot = Tree<PlotPrologue>;
const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/** The story itself puts everything in its place. */
const HERE = { at: { left: 0, top: 0 } };

/**
 * The first field that is set decides: speech wins over verse, and verse over inside. A piece with
 * none of them is a plain picture named after itself.
 */
function drawn({ name, speech, verse, inside = [] }: Piece): Plot {
  if (speech) return bubble(name, speech, HERE);
  if (verse)
    return label(`#${name}`, verse, { size: 36, font: 'title', outline: 3, align: 'center', ...HERE });
  if (!inside.length) return sprite(`#${name}`, `plot/${name}`, HERE);
  // The piece's own picture comes first and the inner pieces follow it under the same mask; the
  // function calls itself, so pieces can be nested further.
  return tree(`#${name}`, HERE, [{ type: Mask }], [sprite('', `plot/${name}`), ...inside.map(drawn)]);
}

/** What a new player sees first. */
export default prefab(
  PlotPrologue,
  column(
    {},
    sprite('', 'plot/page', { at: { left: -40, right: -40, top: -132, bottom: -132 } }),
    column(
      { name: 'content', at: { left: '50%', top: '50%' }, w: 0, h: 0 },
      acts.map(({ pieces }) =>
        column({ name: 'acts[]', hidden: true, w: 0, h: 0, ...HERE }, ...pieces.map(drawn)),
      ),
    ),
    figure('', 'vfx/embers', { at: { left: '50%', top: '50%' } }),
    tapArea('mask', 'skipPlotAni', { ...EVERYWHERE, silent: true, harmless: true }),
    button('skipBtn', '跳过', 'skipPlotAni', {
      look: 'Blue',
      caption: 'skipT',
      w: 140,
      h: 54,
      at: { right: 16, bottom: 12 },
    }),
  ),
);
