import config from '~/boot/config';
import uiUtils from '~/ui/uiUtils';
import { getValidDecimals } from '~/words/shortNumbers';

/** A reward or cost as tables and panels pass it on. */
export interface Item {
  /** Kind: 1 and 2 items, 3 equipment, 4 heroes, 5 runes, 6 gems … */
  type: number;
  itemId: number;
  num: number;
  param?: number;
}

const whole = (text: string | undefined) => Number.parseInt(text ?? '', 10) || 0;

/** Reads "id_count", "kind_id_count" or "kind_id_count_param". */
export function convertStr2Item(text: string): Item {
  const parts = text.split('_');
  if (parts.length < 2) return { type: 2, itemId: 0, num: 0 };
  if (parts.length === 2) return { type: 2, itemId: whole(parts[0]), num: whole(parts[1]) };
  const [type, itemId, num] = parts.map(whole);
  return { type: type!, itemId: itemId!, num: num!, ...(parts[3] && { param: whole(parts[3]) }) };
}

/** The table row of an item; nothing without one. */
export function getXmlInfoByItem(item: { itemId?: number } | undefined) {
  return item?.itemId ? uiUtils.getItemInfoByXmlId(item.itemId) : undefined;
}

/** Reads "3|7|12". */
export function convertStr2NumberAtrray(text: string): number[] {
  return text.split('|').map(Number);
}

/** An amount of money as this edition shows it: one of them keeps its prices in cents. */
export function moneyTransfer(amount: number | string): number {
  const value = Number(amount);
  return config.evn === config.dorvGame ? getValidDecimals(value / 100) : value;
}
