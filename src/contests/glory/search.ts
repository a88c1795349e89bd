import ItemXmlId from '~/data/ItemXmlId';
import { firstShort } from '~/ui/kit/costs';
import uicreator from '~/ui/uicreator';

/** For the check of `act`: tells where diamonds can be had when there are too few. */
export function shortOf(price: number): string | undefined {
  if (!firstShort([{ id: ItemXmlId.GOLD, num: price }])) return undefined;
  uicreator.showInsufficientPanel(ItemXmlId.GOLD);
  return '';
}
