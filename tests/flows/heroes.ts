import { playerOf } from '../../world/login';
import { powerOf } from '../../world/power';
import { giveOne } from '../../world/things';
import type { Flow } from '../play';

const REBIRTH_STONE = 20_102;
const GEAR = [30_601, 30_602, 30_603, 30_604, 30_605, 30_606];
const EMPTY = 4;

/** A hero joins, is equipped, learns, advances and is reborn; the next day it is all still so. */
const heroes: Flow = async (play, { world }) => {
  const me = () => playerOf(world, 'late');
  const { userId } = me();
  const heroAt = (place: number) => {
    const { generalId } = me().stanceList.find(({ location }) => location === place)!;
    return me().generalList.find(({ id }) => id === generalId);
  };
  world.edit(userId, player => {
    for (const id of GEAR) giveOne(player, id, 1);
  });

  await play.signIn('late');
  await play.tap('英雄');
  const hub = 'newGeneralUI';
  // The last place is free
  await play.tap(`${hub}/topCells`);
  await play.tap('choiceGeneral/sure');
  await play.until('a hero in the empty place', () => heroAt(EMPTY));
  await play.gone('choiceGeneral');
  await play.tap(`${hub}/一键装备`);
  await play.until('its gear', () => me().stanceList[EMPTY]!.equipment.every(id => id));

  await play.tap(`${hub}/升级`);
  await play.tap('generalLvUp/升5级');
  await play.tap('generalLvUp/升5级');
  await play.see('generalLvUp/等级11');

  await play.tap(`${hub}/进阶`);
  await play.tap('generalAdvance/进阶');
  if (await play.find('imperialCityRefreshAtkPanel')) await play.tap('imperialCityRefreshAtkPanel/确定');
  await play.until('its first step', () => heroAt(EMPTY)!.intensifyLevel === 1);

  // What a rebirth lacks leads away from here
  await play.call('stanceData', 'refreshnewGeneralUI', 0);
  // Who just taps on doesn't mean a rebirth
  await play.goOn(40);
  await play.tap('generalAdvance/一转');
  // Taps that were meant for the panel below are swallowed at first
  await play.until('the way there', async () => {
    if (await play.find('insufficientPanel')) await play.tap('insufficientPanel/前往');
    return !(await play.find(hub));
  });
  world.edit(userId, player => {
    giveOne(player, REBIRTH_STONE, 10);
  });
  await play.tap('英雄');
  await play.tap(`${hub}/进阶`);
  await play.tap('generalAdvance/一转');
  await play.see('转生成功');
  // The celebration doesn't hear the first taps either
  await play.until('the page again', async () => {
    if (await play.find('generalAdvanceEffect')) await play.tap('generalAdvanceEffect');
    return !(await play.find('generalAdvanceEffect'));
  });
  await play.see('generalAdvance/真·苍狼+1');

  const power = () => play.value('gameRoleDataManager', 'roleVo.capacity');
  await play.until('the power that the world counts', async () => (await power()) === powerOf(me()));
  await play.page.reload();
  await play.tap('enterBtn');
  await play.tap('英雄');
  await play.see(`${hub}/真·苍狼`);
};

export default heroes;
