/*
 * Builds the contract page: a tab strip calling `chooseTab`, the list of contract cells, and a
 * bottom row with experience, the activated text, help and dissolve. The list is the part that
 * grows, so the bottom row keeps its 64 height.
 */
import { prefab } from '~/engine';
import HeroContractUI from '~/support/HeroContractUI';
import { button, column, iconButton, label, list, page, pair, row, skin } from '~/ui/kit';
import { tabStrip } from '~/ui/kit/TabStrip';
import Lang from '~/words/Lang';

export default prefab(
  HeroContractUI,
  page(
    '',
    { underBar: true, pad: [12, 16, 8, 16] },
    tabStrip('tabs', 'chooseTab'),
    skin(
      'panel',
      { grow: 1, pad: [14, 0, 10, 0], align: 'center' },
      list('cards', 'module/heroContract/heroContractItem', { w: 592 }),
    ),
    row(
      { h: 64, gap: 12, align: 'center' },
      column(
        { grow: 1, gap: 4 },
        pair(`${Lang[101546]}：`, 'experience'),
        label('activated', '', { size: 20 }),
      ),
      iconButton('', 'ui:btnHelp', 'showRules'),
      button('', Lang[101541], 'dissolve', { look: 'Blue' }),
    ),
  ),
);
