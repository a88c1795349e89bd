/*
 * Shows a card that compares idle money and experience before and after a rise, over a faint
 * picture.
 */
import MainHookOn from '~/campaign/MainHookOn';
import { type Label, type Name, prefab } from '~/engine';
import { column, label, row, skin, sprite } from '~/ui/kit';

/**
 * Parts and gaps add up to 40 + 160 + 28 + 180 + 3 × 12 = 444, well inside the card of 560. The
 * name types accept just Label fields of MainHookOn.
 */
const line = (icon: string, before: Name<MainHookOn, Label>, after: Name<MainHookOn, Label>) =>
  row<MainHookOn>(
    { gap: 12, align: 'center' },
    sprite('', icon, { w: 40, h: 40 }),
    label(before, '', { size: 22, w: 160, h: 32, fit: true }),
    sprite('', 'ui:arrowRight', { w: 28, h: 28 }),
    label(after, '', { size: 24, w: 180, h: 34, fit: true }),
  );

export default prefab(
  MainHookOn,
  column(
    { justify: 'center', align: 'center' },
    skin(
      'card',
      { name: 'bg', w: 560, h: 200, justify: 'center', align: 'center', gap: 12 },
      sprite('picture', '', { at: { left: 6, right: 6, top: 6, bottom: 6 }, opacity: 32 }),
      label('', '挂机收益提升', { size: 24, quality: 5 }),
      line('icon/money', 'beforeMoneyT', 'afterMoneyT'),
      line('icon/exp', 'beforeEXPT', 'afterEXPT'),
    ),
  ),
);
