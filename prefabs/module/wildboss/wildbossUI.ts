/*
 * Gives the shared field boss page its item prefab and the wording for wild bosses.
 */
import { fieldBossPage } from '~/contests/bosses/FieldBossesUI';
import WildBossUI from '~/contests/bosses/WildBossUI';
import { prefab } from '~/engine';

export default prefab(
  WildBossUI,
  fieldBossPage('module/wildboss/wildbossItem', {
    hours: '每天早上8点-凌晨2点每30分钟刷新一次BOSS',
    before: '次数回复：',
    none: '野外暂时没有BOSS',
  }),
);
