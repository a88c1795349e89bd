/*
 * Splits a reward text at commas and fills a new `ItemVo` from each id and count, in order.
 */
import ItemVo from '~/data/vo/ItemVo';

/** Reads rewards of the form "id_count,id_count". */
const gameUtil = {
  conver2ItemData(text: string): ItemVo[] {
    return text.split(',').map(entry => {
      const [itemId, num] = entry.split('_').map(Number);
      const item = new ItemVo();
      item.init({ itemId, num });
      return item;
    });
  },
};
export default gameUtil;
