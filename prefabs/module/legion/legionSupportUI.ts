/*
 * Lays out the hero support page: a heading strip, five places in two rows, a captioned remainder
 * and the support button. LegionSupportUI handles the places as a group under one repeated name.
 */
import { prefab } from '~/engine';
import LegionSupportUI from '~/legion/days/LegionSupportUI';
import { supportPlace } from '~/legion/days/SupportPlace';
import { button, column, flow, iconButton, label, page, row, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * A function and not a constant, so that each position in the tree gets a place of its own.
 */
const place = () => supportPlace<LegionSupportUI>('places[]');

/**
 * The places come in reading order, two in the upper row and then three in the lower, so places[]
 * has five entries. Reordering the rows would change which place an index means.
 */
export default prefab(
  LegionSupportUI,
  page(
    '',
    { underBar: true, ground: 'bg/legion/legion_support_bg' },
    skin(
      'panelInset',
      { dir: 'row', h: 60, pad: [0, 20], gap: 12, align: 'center' },
      label('', Lang[101739], { size: 20, quality: 5, grow: 1 }),
      iconButton('', 'ui:btnHelp', 'showTips'),
    ),
    column(
      { grow: 1, justify: 'center', gap: 24 },
      row({ justify: 'center', gap: 40 }, place(), place()),
      row({ justify: 'between' }, place(), place(), place()),
    ),
    flow(
      { name: 'restNode', h: 36, gap: 8, align: 'center' },
      label('', Lang[101740], { size: 20 }),
      label('restT', '', { size: 22, quality: 2 }),
    ),
    column(
      { h: 76, align: 'center' },
      button('supportBtn', '', 'supported', { w: 200, look: 'Blue', caption: 'supportT' }),
    ),
  ),
);
