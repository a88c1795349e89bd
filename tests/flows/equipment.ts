import { playerOf } from '../../world/login';
import { powerOf } from '../../world/power';
import type { Flow } from '../play';

/** The guide's hand leads from the city to the key that strengthens all pieces of a hero, and out again. */
const equipment: Flow = async (play, { world }) => {
  const me = () => playerOf(world, 'guide');
  /** The hand says what to tap, and is followed. */
  const follow = async (hint: string, place: string) => {
    await play.see(hint);
    await play.tap(place);
  };
  const agree = () =>
    play.until('coins and power as the world counts them', async () => {
      const coins = await play.value('gameRoleDataManager', 'roleVo.money');
      const power = await play.value('gameRoleDataManager', 'roleVo.capacity');
      return coins === me().coins && power === powerOf(me());
    });

  await play.signIn('guide');
  await follow('装备强化', 'newTask');
  await follow('打开英雄界面', '英雄');
  await follow('点击强化大师', 'newGeneralUI/强化大师');
  await follow('点击一键强化', 'newEquipMasterUI/一键强化');
  await play.until('stronger pieces', () => me().equipmentList.some(({ level }) => level > 5));
  await agree();
  await follow('关闭界面', 'newEquipMasterUI/close');
  await play.see('点击返回');

  await play.page.reload();
  await play.tap('enterBtn');
  await play.see('领取奖励');
  await agree();
};

export default equipment;
