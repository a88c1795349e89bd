/*
 * Lays out the shop page: a strip with the exploit amount on the left and a fixed remark on the
 * right, above the list of goods.
 */
import { prefab } from '~/engine';
import LegionCrossServerShopUI from '~/legion/wars/LegionCrossServerShopUI';
import { flow, label, list, page, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The caption and the exploit value sit in one flow, so the value follows its caption however long
 * the translated text is.
 */
export default prefab(
  LegionCrossServerShopUI,
  page(
    '',
    { underBar: true },
    skin(
      'panelInset',
      { dir: 'row', h: 56, pad: [0, 16], justify: 'between', align: 'center' },
      flow(
        { h: 36, gap: 8, justify: 'start', align: 'center' },
        label('', Lang[101696], { size: 22 }),
        label('exploit', '', { size: 24, quality: 5 }),
      ),
      label('', Lang[101697], { size: 18, w: 240, align: 'right' }),
    ),
    list('list', 'module/legion/legionCrossServerShopItem'),
  ),
);
