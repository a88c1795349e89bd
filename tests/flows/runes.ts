/*
 * Works on one rune slot of the first hero and then on the gems, through the panels a player would
 * use. Each change goes through `after`, which waits for the world's state first and for the power
 * on the page second. The steps build on each other: a rune must be worn again before it can be
 * replaced, fed, advanced and sealed.
 */
import { playerOf } from '../../world/login';
import { powerOf } from '../../world/power';
import type { Flow } from '../play';

/** Runes are changed, fed, advanced and sealed, and gems joined: the power is what the world counts, each time. */
const runes: Flow = async (play, { world }) => {
  const me = () => playerOf(world, 'max');
  // A list's name stands for the last one drawn
  const LAST = 5;
  // The slot holds a rune's id, or something falsy when it is empty; `rune` therefore has a result
  // only while one is worn.
  const worn = () => me().stanceList[0]!.rune[LAST]!;
  const rune = () => me().runeList.find(({ id }) => id === worn())!;
  const after = async (what: string, holds: () => unknown) => {
    await play.until(what, holds);
    await play.until(`the power after ${what}`, async () => {
      return (await play.value('gameRoleDataManager', 'roleVo.capacity')) === powerOf(me());
    });
  };

  await play.signIn('max');
  await play.hurry(3);
  await play.tap('英雄');
  const seat = 'runeUI/seats';
  await play.tap('newGeneralUI/符文');
  await play.tap(seat);
  await play.tap('choiceGeneral/卸下');
  await after('a rune taken off', () => !worn());
  await play.tap(seat);
  await play.tap('choiceGeneral/穿戴');
  await after('a rune put on', worn);
  // Remembered before the exchange, because any worn rune would satisfy a plain check of the slot.
  const first = worn();
  await play.tap(seat);
  await play.tap('choiceGeneral/grid/1/face');
  await play.tap('choiceGeneral/替换');
  await after('another rune', () => worn() !== first);

  await play.tap(seat);
  await play.tap('choiceGeneral/培养');
  const { level } = rune();
  await play.tap('runesCultivateUI/oneKey');
  await play.tap('levelStep/grow');
  // Any rise will do, as one tap may bring several levels.
  await after('a rune fed', () => rune().level > level);
  await play.tap('runesCultivateUI/tab2');
  await play.tap('gradeStep/grow');
  await after('a grade', () => rune().enhanceLevel === 1);
  await play.tap('runesCultivateUI/tab3');
  await play.tap('runesSealCutting/grow');
  await after('a seal', () => rune().enchantmentLv === 1);
  await play.tap('runesCultivateUI/close');
  await play.tap('choiceGeneral/close');
  await play.tap('runeUI/close');

  await play.tap('newGeneralUI/宝石');
  await play.tap('gemUI/宝石合成');
  // Counts only the stack whose status is falsy, and gives 0 if there is none.
  const gems = (id: number) => me().gemList.find(({ xmlId, status }) => xmlId === id && !status)?.num ?? 0;
  const held = [gems(60_001), gems(60_002)] as const;
  await play.tap('gemCompound/合成');
  // Four gems become one: from 9 and 2 held, 5 and 3 must remain.
  await after('a better gem', () => gems(60_001) === held[0] - 4 && gems(60_002) === held[1] + 1);
};

export default runes;
