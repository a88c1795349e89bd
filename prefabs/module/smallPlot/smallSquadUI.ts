/*
 * Builds the screen on which two groups of five figures meet, for `PlotSquad`. Both groups are
 * made by `side`, which walks `places` and hands each index to a callback; `stand` turns that
 * index into a position. A `Catcher` spans the screen beneath the content, and the button calls
 * `closeSquadUI`. The strip `tipNode` starts hidden and is laid over the rest.
 */
import PlotSquad from '~/campaign/story/PlotSquad';
import { Catcher, prefab, type Tree, tree } from '~/engine';
import { column, figure, iconButton, label, row, skin, sprite, title } from '~/ui/kit';

type Squad = Tree<PlotSquad>;
const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/** Where the own people stand; the others face them as in a mirror. */
const places = [
  [214, 292],
  [122, 250],
  [150, 352],
  [50, 302],
  [60, 376],
] as const;
/**
 * Matched to `places` by index, so both need the same length. Index 2 gives `fight/spine/102`.
 */
const foes = [103, 101, 102, 101, 102];

/**
 * Both calls give the same coordinates and the same name. Index 3 yields `#o7` for a hero and
 * `#o8` for a foe, so the ids never collide.
 */
const side = (who: (i: number) => Squad) =>
  column<PlotSquad>(
    { name: 'campNode[]', w: 640, h: 400, at: { left: 0, top: 0 } },
    places.map((_, i) => who(i)),
  );
/**
 * Using `top` as `z` puts a figure lower on the screen in front of one higher up: 376 covers 250.
 */
const stand = (i: number) => {
  // The `!` checks nothing at run time; an index outside 0 to 4 would throw here.
  const [left, top] = places[i]!;
  return { at: { left, top }, scale: 0.8, z: top };
};

/** The squad meets before its first steps. */
export default prefab(
  PlotSquad,
  column(
    {},
    tree('', EVERYWHERE, [{ type: Catcher }]),
    column(
      { name: 'content', ...EVERYWHERE, justify: 'center', align: 'center', gap: 24 },
      skin('dark', { ...EVERYWHERE, opacity: 190 }),
      title('', '小队集结！', { size: 60, outline: 4 }),
      column(
        { w: 640, h: 400 },
        sprite('', 'plot/squad', { at: { left: 0, top: 0 } }),
        side(i => figure([`#o${2 * i + 1}`, 'heroes[]'], '', stand(i))),
        side(i => figure(`#o${2 * i + 2}`, `fight/spine/${foes[i]}`, stand(i))),
      ),
      label('', '灯一灭，山贼也出来拦路了。\n带上伙伴，把路走通！', {
        size: 26,
        lineHeight: 38,
        align: 'center',
      }),
      column(
        { h: 110 },
        iconButton(
          'skipBtn',
          'tavrin_guide:start_normal',
          'closeSquadUI',
          { w: 280, h: 104, dir: 'row', justify: 'center', align: 'center' },
          label('', '出 发', { size: 38, style: 8, align: 'center' }),
        ),
      ),
    ),
    row(
      {
        name: 'tipNode',
        at: { left: 0, right: 0, top: '38%' },
        h: 84,
        justify: 'center',
        gap: 3,
        hidden: true,
      },
      skin('tip', { at: { left: 130, right: 130, top: 0, bottom: 0 } }),
      [...'小队巡路中'].map(sign => title('@tip_text[]', sign, { size: 36 })),
      [1, 2, 3].map(() => title('@tip_point[]', '·', { size: 44 })),
    ),
  ),
);
