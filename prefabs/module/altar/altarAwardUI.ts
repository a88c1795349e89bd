/*
 * Builds the altar reward modal. The upper part shows a theme between two arrows, which both call
 * turn, with -1 for left and 1 for right. Emblem and level follow, then one inset with two box
 * rewards and another with the rewards for casts.
 */
import { prefab } from '~/engine';
import AltarAwardUI from '~/legion/altar/AltarAwardUI';
import { column, flow, iconButton, label, modal, row, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * Each call adds one entry to needs[] and one to boxes[], so a requirement and its reward share an
 * index: 0 on the left, 1 on the right.
 */
const box = () =>
  column<AltarAwardUI>(
    { grow: 1, gap: 8, align: 'center' },
    label('needs[]', '', { size: 18, w: 270, h: 26, fit: true, align: 'center' }),
    rewardStrip('boxes[]', { size: 84, named: 200, side: 'center', w: 260 }),
  );
/**
 * Spread into both arrows so that they match in size and only side and argument differ.
 */
const ARROW = { w: 56, h: 64 };

export default prefab(
  AltarAwardUI,
  modal(
    '祭坛奖励',
    { w: 620, gap: 12 },
    column(
      { h: 250 },
      column({ name: 'theme', w: 0, h: 0, at: { left: 282, bottom: 20 } }),
      iconButton('@left', 'ui:arrowLeft', 'turn', { arg: -1, ...ARROW, at: { left: 0, top: 96 } }),
      iconButton('@right', 'ui:arrowRight', 'turn', { arg: 1, ...ARROW, at: { right: 0, top: 96 } }),
    ),
    flow(
      { h: 44, gap: 10, align: 'center' },
      sprite('emblem', '', { w: 44, h: 44 }),
      label('levelT', '', { size: 26, quality: 5 }),
      label('@full', Lang[100596], { size: 20, quality: 2 }),
    ),
    skin(
      'panelInset',
      { pad: [12, 8], gap: 8 },
      label('', Lang[100597], { size: 22, quality: 5, align: 'center' }),
      row({ gap: 0 }, box(), box()),
    ),
    skin(
      'panelInset',
      { pad: [12, 8], gap: 8, align: 'center' },
      label('', Lang[100598], { size: 22, quality: 5, align: 'center' }),
      rewardStrip('casts', { size: 84, named: 140, side: 'center', w: 500 }),
    ),
    label('', Lang[100599], { size: 18, align: 'center' }),
  ),
);
