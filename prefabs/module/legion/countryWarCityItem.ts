/*
 * Lays out one city on the war map: a tappable picture with its name plate, and layers for
 * fighting, siege progress, the holding legion and the reward box.
 */
import { prefab } from '~/engine';
import { legionFlag } from '~/legion/LegionFlag';
import CountryWarCityItem from '~/legion/wars/CountryWarCityItem';
import { bar, column, label, skin, sprite, tapArea } from '~/ui/kit';

const W = 180;

/**
 * `progressBar` and `holder` occupy the same strip under the name plate, so one should give way to
 * the other. The two boxes, `can_recive` and `recived`, likewise share the upper right.
 */
export default prefab(
  CountryWarCityItem,
  column(
    { w: W, h: 210 },
    tapArea('', 'onClicked', { w: W, h: 210, pressed: 0.96 }, sprite('cityIcon', '', { w: W, h: 162 })),
    sprite('@fightAni', 'sign/war', { w: 52, h: 52, at: { left: 64, top: 46 } }),
    skin(
      'panelInset',
      { w: 120, h: 38, at: { left: 30, top: 134 }, justify: 'center' },
      label('cityNameT', '', { size: 24, align: 'center', quality: 5 }),
    ),
    bar('progressBar', 'Red', { w: 140, h: 24, at: { left: 20, top: 176 }, text: 'progressT' }),
    column(
      { name: 'holder', w: W, h: 60, at: { left: 0, top: 170 } },
      legionFlag('flag', { w: 36, at: { left: 0, top: -14 } }),
      label('occupyCorpsNameT', '', { size: 20, w: 138, h: 28, fit: true, at: { left: 42, top: 4 } }),
    ),
    sprite('@can_recive', 'bg/box/box_3_ready', { w: 72, h: 72, at: { left: 112, top: 30 } }),
    sprite('@recived', 'bg/box/box_3_1', { w: 60, h: 60, at: { left: 118, top: 40 } }),
  ),
);
