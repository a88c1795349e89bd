import config from '~/boot/config';
import modelData from '~/data/modelData';
import type { OnhookMapRow } from '~/data/rows';

/** Weak phones keep to one ground and two foes. */
const light = { mapName: '10001', monsterIds: '1003,1004', seniorMonsterIds: '1003,1004' };

/** The row of an idle road, as this phone shows it. */
export function roadRow(id: number): OnhookMapRow | undefined {
  const row = modelData.getOnhookMapXmlInfo(id);
  return row && config.isQQMinigameAndorid ? { ...row, ...light } : row;
}
