import type { Flow } from '../play';

const ACTS = 4;
const TAPS_AN_ACT = 2;

/** A new player goes through the story and its battle into the city; leaving on the way loses nothing. */
const opening: Flow = async play => {
  await play.signIn('new', true);
  for (let tap = 0; tap < ACTS * TAPS_AN_ACT; tap++) await play.tap('skipBtn');
  // The one that is offered may be somebody else's
  await play.write('selectNameUI/nameEdit', '初行人');
  await play.tap('selectNameUI/出发');
  await play.see('小队集结！');

  await play.page.reload();
  await play.tap('notice/确定');
  await play.gone('notice');
  await play.tap('enterBtn');
  // The way to the battle is lit, and a touch anywhere goes on
  await play.tap('focussing');
  await play.hurry(10);
  await play.tap('迎战');
  await play.tap('继续上路');
  await play.gone('smallDialogueUI');
  await play.hurry(1);
  await play.see('handHint/打开召唤界面');
};

export default opening;
