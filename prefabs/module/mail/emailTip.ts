/*
 * Builds a message dialog whose title, text and button caption all have names, so the script
 * EmailTip can replace the words set here.
 */
import { prefab } from '~/engine';
import EmailTip from '~/net/EmailTip';
import { button, column, label, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The text area keeps a height of 120, enough for three lines of 36.
 */
export default prefab(
  EmailTip,
  modal(
    Lang[100224],
    { w: 520, title: 'T_title', close: 'closePanel', stays: true, gap: 24 },
    column(
      { h: 120, justify: 'center' },
      label('tipT', ' ', { size: 24, lineHeight: 36, align: 'center', wrap: true }),
    ),
    button('', Lang[100225], 'close', { caption: 'btnT', w: 200, self: 'center' }),
  ),
);
