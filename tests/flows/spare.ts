/*
 * Runs one player through joining, breaking up and rebirth of heroes, and compares page and world
 * at the main stops. `free` and `me` read the world directly, while `agree` waits until the page's
 * own modules give the same numbers. `before` is read anew ahead of a step, so that the later
 * count of free heroes has something to be measured against.
 */
import { playerOf } from '../../world/login';
import { powerOf } from '../../world/power';
import type { Flow } from '../play';

/** Spare heroes are joined, broken up and made new; the line is cut while some are joined. All holds after a reload. */
const spare: Flow = async (play, { world }) => {
  const me = () => playerOf(world, 'max');
  // Entries with a truthy status count as nothing: 3 at status 0 and 2 at status 1 make 3.
  const free = () => me().generalList.reduce((sum, { status, num }) => sum + (status ? 0 : num), 0);
  const agree = () =>
    play.until('heroes, coins and power as the world counts them', async () => {
      const role = async (field: string) => play.value('gameRoleDataManager', `roleVo.${field}`);
      const heroes = (await play.page.evaluate("getModule('packageData').listHero(0).length")) as number;
      const { coins } = me();
      return (
        heroes === free() && (await role('money')) === coins && (await role('capacity')) === powerOf(me())
      );
    });
  const seen = async () => {
    await play.tap('awardLayer/确定');
    await play.gone('awardLayer');
  };

  await play.signIn('max');
  await play.see('挑战');
  await play.tap('center/合成');
  let before = free();
  await play.tap('compoundUI/一键添加');
  await play.tap('compoundUI/join');
  await seen();
  if (free() >= before) throw new Error('nothing was joined');
  await agree();

  // The world joins them, but the answer never comes
  before = free();
  const line = world.lines.get(me().userId)!;
  // Has to be set before the tap, or the answer could still get through.
  line.silent = ['all'];
  await play.tap('compoundUI/一键添加');
  await play.tap('compoundUI/join');
  await play.until('another compound', () => free() < before);
  line.cut();
  // After the cut the map may hold no line or still the old one; only a different one means a new
  // login.
  await play.until('another login', () => ![undefined, line].includes(world.lines.get(me().userId)));
  await agree();
  // What was being joined is over, and its panel with it
  await play.gone('compoundUI');
  await play.tap('center/合成');
  await play.see('compoundUI/plus');
  before = free();
  await play.tap('compoundUI/join');
  await play.see('合成所需数量不足');

  await play.tap('compoundUI/分解');
  await play.tap('resolveUI/一键添加');
  await play.tap('resolveUI/go');
  await seen();
  // `before` was read ahead of the refused join, so that must have cost nothing either: from 12
  // free heroes exactly 7 have to be left.
  if (free() !== before - 5) throw new Error('nothing was broken up');
  await play.tap('resolveUI/close');

  await play.tap('compoundUI/重生');
  await play.tap('rebirthMainUI/slot');
  await play.tap('choiceGeneral/sure');
  await play.tap('rebirthMainUI/go');
  await seen();
  await agree();

  await play.page.reload();
  await play.tap('enterBtn');
  await play.see('挑战');
  await agree();
};

export default spare;
