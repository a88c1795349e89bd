/*
 * Builds the batch compound window. Tabs pick a kind, four star cards pick a grade, and a stepper
 * with a price tag sets the amount before the compound button is pressed.
 */
import { prefab } from '~/engine';
import CompoundAll from '~/gear/spare/CompoundAll';
import { button, flow, label, modal, skin, tabs, tapArea } from '~/ui/kit';
import { priceTag, stepper } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * Shared by the tap area, its skin and the row height. The content fills it exactly: 8 + 28 + 2 +
 * 30 + 8 = 76.
 */
const CARD = { w: 118, h: 76 };

/**
 * Makes one star card and hands its arg, 0 to 3, to toggleHandler. Names ending in [] repeat per
 * card, so position in stars, names, counts and chosen should match that arg.
 */
const star = (arg: number) =>
  tapArea<CompoundAll>(
    '@stars[]',
    'toggleHandler',
    { ...CARD, pressed: 0.95, arg },
    skin(
      'cardLight',
      { ...CARD, gap: 2, pad: [8, 4], align: 'center' },
      label('names[]', '', { size: 20, quality: 5, w: 108, h: 28, fit: true, align: 'center' }),
      label('counts[]', '', { size: 22, w: 108, h: 30, fit: true, align: 'center' }),
    ),
    skin('selected', { name: 'chosen[]', hidden: true, at: { left: -5, right: -5, top: -5, bottom: -5 } }),
  );

/**
 * Four cards and three gaps take 4 * 118 + 3 * 12 = 508 of the 516 row.
 */
export default prefab(
  CompoundAll,
  modal<CompoundAll>(
    '批量合成',
    { w: 604 },
    tabs('tabs', [Lang[100603], Lang[100604], Lang[100789]], 'topChoiceHandler', { w: 548 }),
    skin(
      'panelInset',
      { w: 548, pad: [14, 16, 20, 16], gap: 10, align: 'center' },
      label('', Lang[100790], { size: 22, quality: 5, align: 'center' }),
      label('title', '', { size: 20, h: 28, align: 'center' }),
      flow<CompoundAll>({ gap: 12, w: 516, h: CARD.h }, ...[0, 1, 2, 3].map(star)),
    ),
    skin(
      'panelInset',
      { w: 548, pad: 16, gap: 14, align: 'center' },
      label('', Lang[100791], { size: 22, quality: 5, align: 'center' }),
      stepper(),
      priceTag('picNum', { icon: 'icon/item/money' }),
    ),
    button('', Lang[100700], 'compoundBtn', { w: 200, self: 'center' }),
  ),
);
