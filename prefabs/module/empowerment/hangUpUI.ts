/*
 * Builds the sweep window: the rewards for six hours, a breakdown of experience by source, the
 * sweeps left, and the sweep button with its price.
 */
import HangUp from '~/contests/income/HangUp';
import { prefab, type Tree } from '~/engine';
import { button, column, dot, flow, gap, label, modal, row, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * These double as label names in the tree, so the class must use the same words to fill in the
 * values.
 */
type Line = 'base' | 'month' | 'lifetime' | 'wings';

/** Shown once it is known which cards the player has. */
const card = { look: 'Blue', size: 22, h: 50, hidden: true } as const;

/**
 * Lays out one source as caption, value and an optional button that the gap pushes to the right.
 * Without a button the last child is undefined. The extra options are spread last, so they can
 * override the height or alignment.
 */
const line = (caption: string, name: Line, way?: Tree<HangUp>, more = {}) =>
  row<HangUp>(
    { h: 56, align: 'center', ...more },
    label('', caption, { size: 22, w: 160 }),
    label(name, '', { size: 22, w: 130 }),
    gap(),
    way,
  );

/**
 * Both card buttons call buyCard without an arg, so the call itself doesn't say which card is
 * meant. The wings button reuses the card style but sets hidden to false after the spread; the
 * whole wings line is named instead.
 */
export default prefab(
  HangUp,
  modal(
    '挂机扫荡',
    { w: 604 },
    label('', '直接领取6小时奖励', { size: 24, h: 34, align: 'center', quality: 5 }),
    rewardStrip('rewards', { size: 96, side: 'center' }),
    skin(
      'panelInset',
      { pad: [10, 20], gap: 2 },
      label('', '其中经验', { size: 20, h: 30 }),
      line('关卡收益', 'base'),
      line('月卡加成', 'month', button('@monthButton', '购买月卡', 'buyCard', card)),
      line('终身卡加成', 'lifetime', button('@lifetimeButton', '购买终身卡', 'buyCard', card)),
      line('金翼加成', 'wings', button('', Lang[100245], 'toWings', { ...card, hidden: false }), {
        name: 'wingsLine',
      }),
    ),
    flow(
      { h: 34, gap: 6, align: 'center' },
      label('', '当前可扫荡', { size: 22 }),
      label('times', '', { size: 22, quality: 5 }),
      label('', '次', { size: 22 }),
    ),
    column(
      { h: 96, align: 'center' },
      button('', '扫荡', 'sweep', { w: 220 }, dot('free')),
      flow(
        { name: 'priceLine', h: 32, gap: 6, align: 'center', at: { left: 0, right: 0, top: 66 } },
        sprite('', 'icon/gold', { w: 30, h: 30 }),
        label('price', '', { size: 22 }),
      ),
    ),
  ),
);
