import ItemXmlId from '~/data/ItemXmlId';
import { firstShort } from '~/ui/kit/costs';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';

/** What a search costs, as it is written. */
export const priceText = (price: number): string => (price ? String(price) : Lang[100390]);

/** For the check of `act`: tells where diamonds can be had when there are too few. */
export function shortOf(price: number): string | undefined {
  if (!firstShort([{ id: ItemXmlId.GOLD, num: price }])) return undefined;
  uicreator.showInsufficientPanel(ItemXmlId.GOLD);
  return '';
}
