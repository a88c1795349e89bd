/*
 * Builds the gem soul dialog: four soul slots on a background, a panel of attributes, a line of
 * text and a growth area. The growth step, the waiting label and the label for the highest level
 * overlap in that last area, so the component has to show the one that applies.
 */
import { prefab } from '~/engine';
import GemSoulUI from '~/gear/souls/GemSoulUI';
import { clip, column, label, modal, row, skin, sprite, title } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { growthStep } from '~/ui/kit/GrowthStep';
import { slotCell } from '~/ui/kit/SlotCell';
import Lang from '~/words/Lang';

const WIDTH = 548;
const HALL = 200;
/**
 * Four slots of 108 take 432 of the 548, and the row spreads the other 116 around them.
 */
const SOULS = 4;
const told = { size: 20, w: WIDTH, h: 28, fit: true, align: 'center' } as const;

export default prefab(
  GemSoulUI,
  modal<GemSoulUI>(
    Lang[104133],
    { w: 604 },
    clip<GemSoulUI>(
      { w: WIDTH, h: HALL },
      sprite('', 'bg/general/gemSoul_bg', { cover: true, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      row<GemSoulUI>(
        { grow: 1, justify: 'around', align: 'center' },
        ...Array.from({ length: SOULS }, () =>
          slotCell<GemSoulUI>('souls[]', '', { size: 108, named: true }),
        ),
      ),
    ),
    skin<GemSoulUI>(
      'panelInset',
      { w: WIDTH, pad: [8, 16] },
      attributes('rows', { w: WIDTH - 32, lines: 3 }),
    ),
    label('', Lang[104135], { ...told, quality: 5 }),
    column<GemSoulUI>(
      { w: WIDTH, h: 136 },
      growthStep('step', { w: WIDTH, price: { digits: 7 }, at: { left: 0, top: 0 } }),
      label('@waits', Lang[104156], { ...told, at: { left: 0, top: 40 } }),
      label('@maxNode', Lang[100737], { ...told, size: 24, quality: 5, at: { left: 0, top: 40 } }),
      // Rises over the souls: the new power is told below them
      column<GemSoulUI>(
        { w: 0, h: 0, at: { left: WIDTH / 2, top: -170 }, z: 9 },
        title('@woken', '激活成功', { hidden: true, size: 48 }),
      ),
    ),
  ),
);
