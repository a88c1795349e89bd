/*
 * Lays out the lucky bag page, where a number between two bounds is guessed. The upper panel shows
 * the bounds with two digit wheels between them, and below these the guess button or the guessed
 * text. The lower panel shows a title with a double mark, the awards and the claim button.
 * LegionWelfareUI reads the wheels and fills the named parts.
 */
import { prefab } from '~/engine';
import { digitWheel } from '~/legion/days/DigitWheel';
import LegionWelfareUI from '~/legion/days/LegionWelfareUI';
import { button, column, flow, iconButton, label, page, row, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Look shared by the lower and upper bounds; the equal width of 90 keeps the wheels centred
 * between them.
 */
const END = { size: 44, font: 'title', quality: 5, w: 90, align: 'center' } as const;

/**
 * The help icon sits in a 140 wide column to balance the 140 wide record button, which keeps the
 * wave label in the middle. The guess button is centred by hand in its 440 wide box: (440 - 200) /
 * 2 = 120. guessed lies across the same box, so the two are not meant to show together.
 */
export default prefab(
  LegionWelfareUI,
  page(
    '',
    { underBar: true, ground: 'bg/legion/Legion_Donate_bg' },
    skin(
      'panel',
      { pad: [16, 20, 20, 20], gap: 14, align: 'center' },
      row(
        { h: 48, justify: 'between', align: 'center' },
        button('', '竞猜记录', 'detailBtn', { look: 'Blue', w: 140, size: 20 }),
        label('wave', '', { size: 28, quality: 5, w: 240, align: 'center' }),
        column({ w: 140, align: 'end' }, iconButton('', 'ui:btnHelp', 'showTips')),
      ),
      sprite('', 'icon/item/bag', { w: 150, h: 150 }),
      label('', '福袋里的数字在两数之间', { size: 20 }),
      row(
        { align: 'center', justify: 'center', gap: 16 },
        label('lower', '', END),
        digitWheel('tens'),
        digitWheel('units'),
        label('upper', '', END),
      ),
      column(
        { w: 440, h: 64, align: 'center' },
        button('@guessButton', Lang[101754], 'guessBtn', { w: 200, at: { left: 120, top: 0 } }),
        label('guessed', '', { size: 22, quality: 2, align: 'center', at: { left: 0, right: 0, top: 16 } }),
      ),
    ),
    skin(
      'panel',
      { pad: [16, 20, 20, 20], gap: 12, align: 'center' },
      flow(
        { h: 32, gap: 12, align: 'center' },
        label('bottomTitle', '', { size: 24, quality: 5 }),
        column({ name: 'double', w: 132, h: 32 }, stamp('猜中双倍', { at: { left: 0, top: -12 } })),
      ),
      rewardStrip('awards', { size: 84, named: true, side: 'center', w: 560 }),
      button('claimButton', Lang[100240], 'getAwardBtn', { w: 200 }),
    ),
  ),
);
