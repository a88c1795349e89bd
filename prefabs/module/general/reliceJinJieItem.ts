/*
 * One line of text for a relic's talent list, shrunk to fit 232 when longer.
 */
import { prefab } from '~/engine';
import ReliceJinJieItem from '~/gear/relics/ReliceJinJieItem';
import { column, label } from '~/ui/kit';

export default prefab(
  ReliceJinJieItem,
  column({ w: 240, h: 32, justify: 'center' }, label('contentT', '', { size: 19, w: 232, h: 28, fit: true })),
);
