/*
 * Runs the ranking panel against a populated world, from opening it to honouring the first place
 * and choosing an empty ranking. Toasts and awards are replaced by spies, so the words shown can
 * be checked.
 */
import { expect, test, vi } from 'vitest';
import summonVo from '~/data/player/SummonVo';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { awakened } from './rankingTabs';
import WishUI from './WishUI';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

async function visit() {
  const game = await enter('max', populate);
  return game;
}

test('names a hero by the stage of its awakening', () => {
  // 27 is two stages and 7 steps. From 30 on the stage is capped at the third and the steps are
  // dropped, so 30 and 52 read alike.
  const names = [0, 4, 10, 27, 30, 52].map(level => awakened('苍狼', level));
  expect(names).toEqual(['苍狼', '苍狼+4', '真·苍狼', '神·苍狼+7', '入魔·苍狼', '入魔·苍狼']);
});

test('the first of a ranking is honoured once a day, and the next ranking waits', async () => {
  const game = await visit();
  summonVo.rankWorshipLogList = [1, 2];
  const panel = game.open('showRankMain');
  expect([panel.index, panel.people_info.string, panel.wishDot.active]).toEqual([3, '致 敬', true]);
  // Copied before the honour, because WishUI adds to this very entry.
  const { fame } = panel.firstInfo!;
  panel.wishBtn();
  game.panel(WishUI)!.wishBtn();
  expect(game.panel(WishUI)).toBeUndefined();
  expect([panel.people_info.string, panel.fame.string]).toEqual(['已致敬', `人气: ${fame + 10}`]);
  expect([summonVo.rankWorshipLogList, panel.wishDot.active]).toEqual([[1, 2, 3], false]);
  // The second try opens no window and ends in the toast.
  panel.wishBtn();
  expect(toast).toHaveBeenLastCalledWith('你今日已经致敬过了');
});

test('a ranking without anybody leaves the one before, and its tab', async () => {
  const game = await visit();
  const panel = game.open('showRankMain', 2);
  const first = panel.firstInfo;
  // With no pets left in the world, the ranking of tab 8 comes back empty.
  for (const player of game.world.players())
    game.world.edit(player.userId, me => {
      me.petList = [];
    });
  // The strip goes to 8, the empty answer sends it back to 2, and the first place is still the
  // same object.
  panel.tabs.choose(8);
  expect([panel.tabs.chosen, panel.index, panel.firstInfo]).toEqual([2, 2, first]);
  expect(toast).toHaveBeenLastCalledWith('当前无玩家上榜 请您查看别的排行榜');
});
