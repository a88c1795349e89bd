import MainFunctionOpen from '~/city/MainFunctionOpen';
import { prefab } from '~/engine';
import { dot, label, skin, sprite, tapArea } from '~/ui/kit';

/** The function that opens next. */
export default prefab(
  MainFunctionOpen,
  tapArea(
    '',
    'onClicked',
    { w: 250, h: 44, dir: 'row', pad: [0, 12, 0, 6], gap: 8 },
    skin('tip', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    sprite('icon', '', { w: 38, h: 38 }),
    label('nameT', ' ', { size: 20, grow: 1 }),
    label('unlockT', ' ', { size: 18, quality: 5, align: 'right' }),
    dot('red'),
  ),
);
