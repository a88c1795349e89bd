import VSAnimation from '~/battle/VSAnimation';
import { Catcher, prefab, type Tree, tree } from '~/engine';
import { column, row, skin, sprite, title } from '~/ui/kit';

const all = { left: 0, right: 0, top: 0, bottom: 0 };
const FACE = { w: 390, h: 420 };

/** One leader on a band of the side's colour, the name beside it. */
function half(side: 'att' | 'def'): Tree<VSAnimation> {
  const isOwn = side === 'att';
  const edge = isOwn ? 'left' : 'right';
  const far = isOwn ? 'right' : 'left';
  return column(
    { name: `${side}Face`, at: { left: -40, right: -40, top: isOwn ? '52%' : '14%' }, h: 300, rotation: -4 },
    skin(isOwn ? 'barBlue' : 'barRed', { at: all }),
    sprite(`#${side}Canying`, '', { ...FACE, opacity: 70, at: { [edge]: 96, bottom: 0 } }),
    sprite(`#${side}Face`, '', { ...FACE, at: { [edge]: 40, bottom: 0 } }),
    row(
      { at: { [far]: 70, [isOwn ? 'bottom' : 'top']: 26 } },
      title(isOwn ? 'attName' : 'defName', '', { size: 40, quality: 1, align: far }),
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
    row({ at: { left: 0, right: 0, top: '38%' }, justify: 'center' }, title('@vsAni', 'VS', { size: 150 })),
  ),
);
