import FightPanelItem from '~/battle/FightPanelItem';
import { prefab } from '~/engine';
import { column, figure, label, row, skin, sprite, tapArea } from '~/ui/kit';

/** A medal on the map of a chapter. */
export default prefab(
  FightPanelItem,
  tapArea(
    '',
    'onClicked',
    { w: 84, h: 110, align: 'center', pressed: 0.94 },
    column(
      { w: 84, h: 80, justify: 'center', align: 'center' },
      skin('glow', { name: 'fadeFlag', at: { left: -23, top: -25 }, w: 130, h: 130 }),
      figure('effectNode', 'vfx/vortex', {
        at: { left: 42, top: 40 },
        scale: 0.62,
        opacity: 150,
        hidden: true,
      }),
      sprite('fighted', 'ui:btnRound', { w: 68, h: 68 }),
      sprite('bossFlag', 'icon/fight', { at: { left: 20, top: 16 }, w: 44, h: 44 }),
      row({ name: 'passed', at: { right: 2, bottom: 2 } }, skin('checkOn', { w: 32, h: 32 })),
    ),
    skin(
      'tip',
      { w: 88, h: 28, justify: 'center', align: 'center' },
      label('pointT', '0-0', { size: 20, align: 'center' }),
    ),
  ),
);
