/*
 * Builds the level page of a hero, which is put into otherNode of newGeneralUI. The upper part
 * grows and pushes the hero down to its lower edge, while the lower part keeps a fixed height of
 * 500 for level, growth step and stock of experience. Taps go by name to rebirth and getMore.
 */
import { prefab } from '~/engine';
import NewGeneralLvUp from '~/heroes/NewGeneralLvUp';
import { button, column, flow, label, row } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import { heroHeader } from '~/ui/kit/HeroHeader';
import Lang from '~/words/Lang';
import newGeneralUI from './newGeneralUI';

/**
 * Picture for the notes of the growth step, which are paid in hero experience here.
 */
const exp = 'icon/item/heroexp';

export default prefab(
  NewGeneralLvUp,
  column(
    {},
    column({ grow: 1, justify: 'end', align: 'center' }, heroHeader('header', { h: 244, size: 0.95 })),
    column(
      { h: 500, pad: [14, 20, 20, 20], justify: 'between', align: 'center' },
      row(
        { w: 540, justify: 'between', align: 'center' },
        label('lv', '', { size: 26, quality: 5, w: 200 }),
        button('', '重生', 'rebirth', { look: 'Blue', h: 52, size: 22 }),
      ),
      growthStep('step', { bar: true, lines: 4, many: Lang[101373], notes: exp }),
      flow(
        { gap: 8 },
        label('', Lang[101375], { size: 22 }),
        label('haveExp', '', { size: 22, quality: 2 }),
        button('@btn_getWay', Lang[101154], 'getMore', { look: 'Blue', h: 52, size: 20 }),
      ),
    ),
  ),
  newGeneralUI,
  'otherNode',
);
