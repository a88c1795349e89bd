/*
 * Checks the game's handling of panels, toasts and sound by comparing its internal lists with what
 * can be seen. Panels are opened through the game's own creator and closed partly by taps, partly
 * by a function run in the page. The sound comes last, since its check needs a reload that
 * discards everything opened before.
 */
import type { Flow } from '../play';

interface City {
  moduleList: object[];
  removeModule(panel?: object): void;
}

/** Runs in the page: closes the panel that lies lowest. */
function closeLowest(): void {
  const { getModule } = globalThis as unknown as { getModule(name: string): { mainCity: City } };
  const { mainCity } = getModule('gameContext');
  mainCity.removeModule(mainCity.moduleList[0]);
}

/** A kept panel stands once, panels close out of order, toasts climb, and the sound stays off after a reload. */
const panels: Flow = async play => {
  const city = (member: string) => play.value('gameContext', `mainCity.${member}`);
  const open = (count: number) =>
    play.until(`${count} panels`, async () => (await city('moduleList.length')) === count);
  await play.signIn('mid');
  await play.see('挑战');

  await play.call('uicreator', 'showFightPanel');
  await play.see('fightPanel');
  await play.call('uicreator', 'showConfirmLayer', '下面的');
  await play.see('下面的');
  await play.call('uicreator', 'showFightPanel');
  // The fight panel was asked for twice, with a dialog in between, yet two panels are expected,
  // not three. The list and the drawn layer are counted separately, as one could be right while
  // the other holds a duplicate.
  await open(2);
  if ((await city('moduleLayer.children.length')) !== 2) throw new Error('a kept panel stands twice');
  await play.call('uicreator', 'showConfirmLayer', '上面的');
  await play.see('上面的');
  await play.page.evaluate(closeLowest);
  await play.gone('下面的');
  // Both dialogs are called confirmLayer, so the lower one must be gone before this tap can only
  // mean the upper one.
  await play.tap('confirmLayer/取消');
  await play.gone('上面的');
  await play.see('fightPanel');
  await play.page.evaluate(closeLowest);
  await play.gone('fightPanel');

  for (const text of ['一', '二', '三']) await play.call('uicreator', 'showToast', text, 60);
  const heights = async () => Promise.all(['一', '二', '三'].map(async text => (await play.see(text)).y));
  // Polled, because the toasts are still moving at first. Heights of 100, 144 and 188 would pass:
  // the oldest has the smallest y.
  await play.until('three toasts, 44 apart', async () => {
    const [first = 0, second = 0, third = 0] = await heights();
    return third - second === 44 && second - first === 44;
  });

  const track = (member: string) => play.value('audioPlayer', member);
  const music = async () => (await track('bgMusicAudio.path')) === 'audio/BgmCity';
  await play.until('the music', async () => (await music()) && (await track('bgId')) !== undefined);
  await play.call('uicreator', 'showSetUpPanel');
  await play.tap('setUpPanel/musicToggle');
  await play.page.reload();
  await play.tap('enterBtn');
  // The path is set even with the sound off, so waiting for it shows that the city has chosen its
  // music. Only then does a missing `bgId` mean silence rather than a page that is still loading.
  await play.until('the city', music);
  if ((await track('bgId')) !== undefined) throw new Error('music plays although it was switched off');
};

export default panels;
