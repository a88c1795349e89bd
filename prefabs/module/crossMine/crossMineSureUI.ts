/*
 * Builds the confirmation shown before taking a mine, with its picture, a question and the same
 * turns line as the mine window.
 */
import CrossMineSureUI from '~/contests/mine/CrossMineSureUI';
import { mineTurnsLine } from '~/contests/mine/mineTurnsLine';
import { prefab } from '~/engine';
import { button, flow, label, modal, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The warning that the present mine will be lost has a name, unlike the fixed question above it,
 * so the class can reach it.
 */
export default prefab(
  CrossMineSureUI,
  modal(
    Lang[100832],
    {},
    skin(
      'panelInset',
      { pad: 20, align: 'center' },
      flow(
        { dir: 'column', gap: 14, align: 'center' },
        sprite('ore', 'crossMine/ore_1', { w: 170, h: 122 }),
        label('', Lang[100833], { size: 22, w: 460, align: 'center', wrap: true }),
        label('@loses', '占据后将失去现在的矿山', { size: 20, quality: 5, align: 'center' }),
      ),
    ),
    mineTurnsLine(),
    button('', Lang[100834], 'fight', { w: 200, self: 'center' }),
  ),
);
