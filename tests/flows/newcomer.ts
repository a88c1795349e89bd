/*
 * Takes an account without a character through two sign-ins on different servers, and so through
 * naming twice. The page is reloaded in between, which shows that the agreement and the chosen
 * server are remembered. On the second server it goes on to close panels out of order and to
 * redeem a wrong and a right gift code.
 */
import type { Flow } from '../play';

const NAME = '云上旅人';
const OTHER_NAME = '雪岭来客';

/** Runs in the page: closes a panel of the city, wherever it lies. */
function closePanel(name: string): string[] {
  // The function is sent to the page as source, so it can use only its argument and the page's
  // globals, nothing from this module.
  const { getModule } = globalThis as unknown as {
    getModule(name: string): {
      mainCity: { moduleList: { name: string }[]; removeModule(panel: unknown): void };
    };
  };
  const city = getModule('gameContext').mainCity;
  city.removeModule(city.moduleList.find(panel => panel.name === name));
  return city.moduleList.map(panel => panel.name);
}

/** A new player agrees, chooses a server by its group, takes a name, and later begins anew on another server. */
const newcomer: Flow = async play => {
  await play.open('as=newcomer');
  await play.tap('notice/同意');
  await play.gone('notice');
  await play.tap('serverGroup');
  await play.tap('newSelectSerUI/雪岭51~晨光100服');
  await play.tap('newSelectSerUI/晨光100服');
  await play.see('serverGroup/晨光100服');
  await play.tap('enterBtn');
  await play.write('selectNameUI/nameEdit', NAME);
  await play.tap('selectNameUI/出发');
  await play.see(NAME);
  await play.tap('headIcon');
  await play.see('userInfoPanel');

  await play.page.reload();
  await play.tap('notice/确定');
  await play.see('serverGroup/晨光100服');
  await play.tap('serverGroup');
  // A server is listed as the player's own once he has a character there.
  await play.see('newSelectSerUI/ownList/晨光100服');
  await play.tap('newSelectSerUI/海风101~121服');
  await play.tap('newSelectSerUI/晨光120服');
  await play.tap('enterBtn');
  // The name proposed may be another player's.
  await play.write('selectNameUI/nameEdit', OTHER_NAME);
  await play.tap('selectNameUI/出发');
  await play.gone('selectNameUI');

  // The order matters for the check below: it opens userInfoPanel, functionOpenUI and choseHead,
  // and closes the middle one first.
  for (const show of ['showUserInfoPanel', 'showFunctionOpenUI', 'showChoseHead'])
    await play.call('uicreator', show);
  await play.see('choseHead');
  const open = async (name: string) => (await play.page.evaluate(closePanel, name)).join();
  const left = [await open('functionOpenUI'), await open('userInfoPanel'), await open('choseHead')];
  // Each part lists what stays open after one closing: first userInfoPanel and choseHead, then
  // choseHead alone, then nothing. The empty last part is why the expected text ends in a bar.
  if (left.join('|') !== 'userInfoPanel,choseHead|choseHead|')
    throw new Error(`closing panels left ${left.join('|')}`);

  await play.call('uicreator', 'showSetUpPanel');
  await play.write('setUpPanel/codeEdit', 'nonsense');
  await play.tap('setUpPanel/兑换');
  await play.see('CDK礼包不存在');
  await play.write('setUpPanel/codeEdit', 'hello');
  await play.tap('setUpPanel/兑换');
  await play.see('兑换成功，请查看邮件领取');
};

export default newcomer;
