import { prefab } from '~/engine';
import { column, iconButton, label, row, skin, slider, tapArea } from '~/ui/kit';
import MySlider from '~/ui/widgets/MySlider';

/** A number chosen on a slider; panels take it in with `use`. */
export default prefab(
  MySlider,
  column(
    { w: 480, h: 84, gap: 8, align: 'center' },
    label('numT', '0', { size: 24, align: 'center' }),
    row(
      { gap: 26, align: 'center' },
      iconButton('jianBtn', 'ui:btnMinus', 'jianHandler', { w: 48, h: 48 }),
      slider('slider', 'sliderHandler', { w: 250, filling: 'progressNode' }),
      iconButton('jiaBtn', 'ui:btnPlus', 'jiaHandler', { w: 48, h: 48 }),
      tapArea(
        'maxBtn',
        'maxHandler',
        { pressed: 0.94 },
        skin(
          'btnBlue',
          { w: 76, h: 52, justify: 'center', align: 'center', pad: [0, 0, 6, 0] },
          label('', '最多', { size: 20, style: 7, align: 'center' }),
        ),
      ),
    ),
  ),
);
