/*
 * Builds the cross-server boss page from the shared field boss page, giving it the row path and
 * two texts.
 */
import CrossServerWildbossUI from '~/contests/bosses/CrossServerWildbossUI';
import { fieldBossPage } from '~/contests/bosses/FieldBossesUI';
import { prefab } from '~/engine';

export default prefab(
  CrossServerWildbossUI,
  fieldBossPage('module/crossServerWildboss/crossServerWildbossItem', {
    hours: '每天8点-次日2点开放跨服BOSS',
    none: '暂时没有跨服BOSS',
  }),
);
