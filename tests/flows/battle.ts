import { playerOf } from '../../world/login';
import { standAt } from '../../world/progress';
import { comparePictures } from '../picture';
import type { Flow, Play } from '../play';

/** Foes before whom this player wins after a while, and others that are too strong. */
const FAIR = 400_121;
const HARD = 400_151;

const fight = (play: Play, path: string) => play.value('gameContext', `fight.${path}`);

/** From the stage panel into the next battle, until it could be skipped. */
async function challenge(play: Play): Promise<void> {
  await play.tap('fubenNode');
  await play.tap('fightPanel/challenge_btn');
  await play.hurry(8);
  await play.until(
    'the first blows',
    async () => Number(await fight(play, 'fightContext.curRoundIndex')) > 0,
  );
  await play.hurry(1);
  await play.until('the skip button', () => fight(play, 'fightUI.skipBtn.interactable'));
  // With life bars that are no longer full
  await comparePictures(play.page, 'battle');
}

/**
 * A stage is won at double speed, which only some may skip; another one is lost at single speed and skipped. Where
 * another player's strength comes from is told too.
 */
const battle: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'guide');
  const expect = async (passed: number) => {
    const stage = await play.value('InstanceData', 'taskCityId');
    if (stage !== passed) throw new Error(`${stage} is passed instead of ${passed}`);
  };
  const heard = async (...clips: string[]) => {
    for (const clip of clips) {
      const path = `audio/${clip}`;
      const kept = await play.value('audioPlayer', `soundCache.${path}.path`);
      if (kept !== path) throw new Error(`${clip} was not heard`);
    }
  };
  const coins = () => play.value('gameRoleDataManager', 'roleVo.money');
  world.edit(userId, me => standAt(me, FAIR));

  await play.signIn('guide');
  await play.see('fubenNode');
  const before = Number(await coins());
  await challenge(play);
  await play.see('jiasuBtn/×2');
  await play.tap('skipBtn');
  await play.tap('confirmLayer/取消');
  await play.tap('jiasuBtn');
  await play.see('jiasuBtn/×1');
  await play.hurry(8);
  await play.see('fightResult/点击屏幕任意地方继续');
  await play.hurry(1);
  await heard('sword', 'success');
  await play.tap('fightResult');
  await play.gone('fightResult');
  await expect(FAIR + 1);
  if (!(Number(await coins()) > before)) throw new Error('the victory brought nothing');

  world.edit(userId, me => {
    standAt(me, HARD);
    me.vipLv = 1;
  });
  await play.page.reload();
  await play.tap('enterBtn');
  await challenge(play);
  await play.see('jiasuBtn/×1');
  await play.tap('skipBtn');
  await play.see('fightResult/首充豪礼');
  await heard('failure');
  await play.gone('fightResult/blocker');
  // The words take no touch themselves: anywhere means what lies below them
  const { x, y } = await play.see('fightResult/点击屏幕任意地方继续');
  await play.page.mouse.click(x, y, { delay: 100 });
  await play.gone('fightResult');
  await play.see('fubenNode');
  await expect(HARD);

  await play.call('uicreator', 'showFightShowAttrUI', playerOf(world, 'max').userId);
  const { text } = await play.see('fightShowAttr/titleT');
  if (!/\d/.test(text)) throw new Error(`strength out of nothing: ${text}`);
};

export default battle;
