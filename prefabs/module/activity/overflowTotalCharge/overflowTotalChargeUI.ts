/*
 * Builds a recharge ladder tab with a gold bar, three slots, a sentence about what is still
 * missing for the next reward, and a bottom row with a box and the main button.
 */
import { tabPage } from '~/events/hub/TabPage';
import { overflowSlot } from '~/events/ladders/OverflowTotalChargeItem';
import OverflowTotalChargeUI from '~/events/ladders/OverflowTotalChargeUI';
import { bar, button, column, dot, flow, label, row } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';
import Lang from '~/words/Lang';

const BAR = 580;

/**
 * The three slots share the name slots[] and so form one group. missingLine names the whole
 * sentence, which lets its four labels be switched as one. The claim and go buttons are each 220
 * wide inside a flow of 220, so there is room for just one at a time.
 */
export default tabPage(
  OverflowTotalChargeUI,
  { title: '超值累充', picture: 'banner/treasure', time: Lang[100507], help: true },
  bar('bar', 'Gold', { w: BAR, h: 28, self: 'center' }),
  row({ gap: 10 }, overflowSlot('slots[]'), overflowSlot('slots[]'), overflowSlot('slots[]')),
  flow(
    { name: 'missingLine', h: 34, gap: 6, justify: 'center', align: 'center' },
    label('', '再充值', { size: 22 }),
    label('missing', '', { size: 24, quality: 5 }),
    label('', '即可获得', { size: 22 }),
    label('next', '', { size: 24, quality: 4 }),
  ),
  row(
    { h: 120, gap: 24, align: 'center' },
    column(
      { w: 176, align: 'center' },
      flow(
        { h: 26, gap: 4, justify: 'center', align: 'center' },
        label('', Lang[105035], { size: 18 }),
        label('days', '', { size: 20, quality: 5 }),
      ),
      rewardBox('box'),
    ),
    flow(
      { h: 72, w: 220, justify: 'center', align: 'center' },
      button('@claimButton', '领 取', 'take', { w: 220, h: 68, size: 30 }, dot('', { hidden: false })),
      button('@goButton', '充 值', 'go', { look: 'Blue', w: 220, h: 68, size: 30 }),
    ),
  ),
);
