import type { Flow } from '../play';

/**
 * The regional edition, whose host stands around the page: it signs the player in, counts money in hundredths, reports
 * a payment, and signs him out in the middle of a battle. The next sign-in begins in the city.
 */
const regional: Flow = async play => {
  const host = (text: string) =>
    play.page.locator('details button', { hasText: new RegExp(`^${text}$`) }).click();
  const diamonds = async () => Number(await play.value('gameRoleDataManager', 'roleVo.gold'));

  await play.signIn('mid&host=dorvGame&calls');
  await play.see('挑战');

  const before = await diamonds();
  await play.call('RechargeInfo', 'choseRecharge');
  await play.see('rechargeUI/再充680元可成为VIP3');
  await play.tap('rechargeUI/6元');
  await play.page.locator('li', { hasText: 'AppActivity.pay' }).waitFor();
  await host('paid');
  await play.until('the diamonds', async () => (await diamonds()) === before + 62);
  await play.tap('确定');
  await play.tap('rechargeUI/close');
  await play.gone('rechargeUI');

  await play.hurry(10);
  await play.until('a cleared wave', () => play.value('gameContext', 'mainCity.isCanFight'));
  await play.tap('fubenNode');
  await play.tap('fightPanel/challenge_btn');
  await play.until(
    'the first blows',
    async () => Number(await play.value('gameContext', 'fight.fightContext.curRoundIndex')) > 0,
  );
  const start = play.page.waitForEvent('load');
  await host('signed out');
  await start;
  await play.tap('enterBtn');
  await play.see('挑战');
};

export default regional;
