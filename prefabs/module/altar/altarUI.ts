/*
 * Lays out the altar page in three bands. The top inset shows emblem and level with buttons for
 * rewards and help. The growing middle holds the theme, its saying and a line with the theme's
 * title. The bottom panel shows experience and casts, a bar of boxes that calls openBox, and the
 * build and cast buttons.
 */
import { prefab } from '~/engine';
import AltarUI from '~/legion/altar/AltarUI';
import { button, column, dot, flow, iconButton, label, page, row, skin, sprite } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';
import Lang from '~/words/Lang';

/**
 * The theme node has no size and serves as an anchor at half the width, 96 from the bottom. The
 * title line below it ends at 8 + 64 = 72, so the theme starts 24 above that line. The change
 * button and the locked notice lie in the same flow, so both take up room in that line when shown
 * together.
 */
export default prefab(
  AltarUI,
  page(
    Lang[100620],
    { ground: 'bg/altar/altar_bg' },
    skin(
      'panelInset',
      { dir: 'row', h: 76, pad: [0, 16], gap: 12, align: 'center' },
      sprite('emblem', '', { w: 56, h: 56 }),
      column(
        { grow: 1, gap: 2 },
        label('level', '', { size: 26, quality: 5 }),
        label('', Lang[100621], { size: 18 }),
      ),
      button('', '奖励一览', 'showAwards', { look: 'Blue', w: 150, size: 22 }),
      iconButton('', 'ui:btnHelp', 'showHelp'),
    ),
    column(
      { grow: 1 },
      column({ name: 'theme', w: 0, h: 0, at: { left: '50%', bottom: 96 } }),
      skin(
        'tip',
        { at: { left: 40, right: 40, top: 8 }, h: 52, justify: 'center' },
        label('saying', '', { size: 20, align: 'center' }),
      ),
      flow(
        { at: { left: 0, right: 0, bottom: 8 }, h: 64, gap: 12, align: 'center' },
        label('', Lang[100622], { size: 22 }),
        label('title', '', { size: 24, quality: 5 }),
        button('@changeButton', Lang[100626], 'changeTheme', { look: 'Blue', w: 120, minW: 112 }),
        column({ name: 'locked', w: 220, h: 28 }, label('', Lang[100623], { size: 18, quality: 2 })),
      ),
    ),
    skin(
      'panel',
      { pad: [16, 20, 20, 20], gap: 10 },
      row(
        { h: 32, justify: 'between', align: 'center' },
        label('exp', '', { size: 22, quality: 5, w: 260 }),
        label('casts', '', { size: 20, w: 240, align: 'right' }),
      ),
      boxBar('boxes', 'openBox', { w: 560 }),
      row(
        { justify: 'center', gap: 40 },
        button('', Lang[100612], 'build', { look: 'Blue', w: 200 }, dot('buildDot')),
        button('castButton', Lang[100625], 'cast', { w: 200 }),
      ),
    ),
  ),
);
