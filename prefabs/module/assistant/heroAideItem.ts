/*
 * Builds one square aide site that is tappable as a whole. A plus, a lock and a note share the
 * upper middle with the hero figure, while name, awakening and bonus stack up from the bottom.
 */
import { prefab } from '~/engine';
import HeroAideItem from '~/support/HeroAideItem';
import { column, dot, label, skin, sprite, tapArea } from '~/ui/kit';

const WIDTH = 288;
const HEIGHT = 288;
/**
 * `as const` keeps 'center' a literal type, so the spread still fits the label options.
 */
const text = { w: WIDTH - 32, align: 'center', fit: true } as const;

export default prefab(
  HeroAideItem,
  column(
    { w: WIDTH, h: HEIGHT, pad: [10, 6, 0, 6] },
    tapArea(
      '',
      'tap',
      { grow: 1, pressed: 0.97 },
      skin(
        'card',
        { grow: 1, justify: 'end', align: 'center', pad: [0, 0, 12, 0] },
        column({ name: 'figure', at: { left: WIDTH / 2 - 4, top: 178 }, scale: 0.88 }),
        sprite('@plus', 'ui:btnPlus', { at: { left: WIDTH / 2 - 32, top: 76 }, w: 56, h: 56 }),
        sprite('@lock', 'ui:lock', { at: { left: WIDTH / 2 - 26, top: 76 } }),
        label('note', '', { ...text, size: 20, h: 28, at: { left: 12, top: 150 } }),
        label('heroName', '', { ...text, size: 22, h: 30 }),
        label('awoken', '', { ...text, size: 18, h: 26 }),
        label('bonus', '', { ...text, size: 18, h: 26, quality: 2 }),
      ),
      dot('dot'),
    ),
  ),
);
