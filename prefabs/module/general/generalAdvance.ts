/*
 * Lays out the hero advance page, built on newGeneralUI under 'otherNode'. The upper part shows
 * the hero; the lower 500 holds the names before and after, the growth step and two text links
 * about material. The component is reached through handler names, such as tuihuaBtn for turning
 * the hero back.
 */
import { prefab } from '~/engine';
import NewGeneralAdvance from '~/heroes/NewGeneralAdvance';
import { button, column, flow, label, row, sprite, tapArea, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import { heroHeader } from '~/ui/kit/HeroHeader';
import Lang from '~/words/Lang';
import generalAdvance_jinjie from './generalAdvance_jinjie';
import newGeneralUI from './newGeneralUI';

/**
 * rebirthNode starts hidden and is placed by at in the bottom right corner, so showing it adds an
 * arrow and a second hero without pushing the first aside. The second header has its voice set to
 * 'never', while the first keeps the default.
 */
export default prefab(
  NewGeneralAdvance,
  column(
    {},
    column(
      { grow: 1, justify: 'end', align: 'center' },
      heroHeader('header', { h: 244, size: 0.95 }),
      row(
        { name: 'rebirthNode', hidden: true, at: { right: 0, bottom: 0 } },
        sprite('', 'ui:arrowRight', { at: { left: -30, top: 130 } }),
        heroHeader('reborn', { w: 280, h: 244, voice: 'never' }),
      ),
    ),
    column(
      { h: 500, pad: [14, 20, 14, 20], justify: 'between', align: 'center' },
      row(
        { w: 540, justify: 'between', align: 'center' },
        use('JJNode', () => generalAdvance_jinjie),
        button('', Lang[101146], 'tuihuaBtn', { look: 'Blue', h: 52, size: 22 }),
      ),
      growthStep('step', { bar: true, lines: 5, price: true }),
      flow(
        { gap: 40 },
        tapArea('@btn_change', 'changeMaterial', {}, label('', Lang[101370], { size: 20, quality: 3 })),
        tapArea('@btn_getWay', 'getMore', {}, label('', Lang[101154], { size: 20, quality: 3 })),
      ),
    ),
  ),
  newGeneralUI,
  'otherNode',
);
