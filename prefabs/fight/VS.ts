/*
 * Builds the screen in layers from back to front: a catcher, a dark skin, the defender's band, the
 * attacker's band and the VS sign. One function makes both bands and mirrors them by side.
 */
import VSAnimation from '~/battle/VSAnimation';
import { Catcher, prefab, type Tree, tree } from '~/engine';
import { column, label, row, skin, sprite, title } from '~/ui/kit';

const all = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * The band is only 300 high, so a leader standing on its lower edge rises 165 above it.
 */
const FACE = { w: 480, h: 465 };

/** One leader on a band of the side's colour, the name beside it. */
function half(side: 'att' | 'def'): Tree<VSAnimation> {
  const isOwn = side === 'att';
  // For 'att' the leader stands 40 from the left and the name ends 76 from the right; 'def' swaps
  // the two edges.
  const edge = isOwn ? 'left' : 'right';
  const far = isOwn ? 'right' : 'left';
  // The band is tilted, so it runs 40 past the screen on both sides to keep its slanted ends out
  // of view. The faint Canying picture comes before the face, 56 further in, and so shows behind
  // it.
  return column(
    { name: `${side}Face`, at: { left: -40, right: -40, top: isOwn ? '50%' : '17%' }, h: 300, rotation: -4 },
    sprite('', `tavrin_fight:band_${isOwn ? 'blue' : 'red'}_300`, { at: all }),
    sprite(`#${side}Canying`, '', { ...FACE, opacity: 70, at: { [edge]: 96, bottom: 0 } }),
    sprite(`#${side}Face`, '', { ...FACE, at: { [edge]: 40, bottom: 0 } }),
    column(
      { at: { [far]: 76, [isOwn ? 'bottom' : 'top']: 30 }, align: isOwn ? 'end' : 'start' },
      label(isOwn ? 'attName' : 'defName', '', { size: 36, outline: 4, align: far }),
      label(isOwn ? 'attLevel' : 'defLevel', '', { size: 24, quality: 5, align: far }),
    ),
  );
}

/** Shown before a battle. */
export default prefab(
  VSAnimation,
  column(
    {},
    tree('', { at: all }, [{ type: Catcher }]),
    skin('dark', { at: all, opacity: 200 }),
    half('def'),
    half('att'),
    row(
      { at: { left: 0, right: 0, top: '40%' }, justify: 'center' },
      column(
        { name: 'vsAni', w: 300, h: 160, justify: 'center', align: 'center' },
        skin('glow', { at: { left: -10, top: -80 }, w: 320, h: 320 }),
        title('', 'VS', { size: 170, outline: 6 }),
      ),
    ),
  ),
);
