/*
 * Walks through the renaming of a role: first each refusal, then the accepted name, and last what
 * the open profile shows of it. Toasts and the shortage panel are replaced by spies, so their
 * texts and arguments can be compared without opening anything.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import ChoseName from './ChoseName';
import UserInfoPanel from './UserInfoPanel';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const shortage = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});

// This forgets the recorded calls but leaves the empty implementations in place.
beforeEach(() => vi.clearAllMocks());

test('a role takes another name for diamonds, if nothing speaks against it', async () => {
  const game = await enter('mid');
  const told = vi.fn();
  const panel = game.open('showChoseName', told);
  const { roleVo } = gameRoleDataManager;
  const ask = (name: string) => {
    panel.newName.string = name;
    panel.request();
    // The last toast of the whole test so far: an attempt that brings no toast returns the text of
    // an earlier one.
    return toast.mock.lastCall?.[0];
  };
  expect([panel.newName.string, panel.costNumT.string]).toEqual(['半路人', '200']);
  expect(ask('半路人')).toBe('请输入新的昵称');
  expect([ask('云 舟'), panel.newName.string]).toEqual(['昵称不能含有空格', '半路人']);
  ask('云舟子');
  expect(shortage).toHaveBeenCalledWith(10_002, expect.anything());

  game.world.edit(game.me().userId, me => {
    // Enough for the price of 200, with 50 left over. From here on names get past the check of the
    // price.
    me.diamond = 250;
  });
  expect(ask('')).toBe('昵称不能为空');
  expect(ask('七个字的名字呀')).toBe('昵称不能超过6个字符');
  expect(told).not.toHaveBeenCalled();
  expect(ask('云舟子')).toBe('修改成功');
  expect([roleVo.userName, roleVo.gold, game.me().userName]).toEqual(['云舟子', 50, '云舟子']);
  expect(told).toHaveBeenCalledWith('云舟子');
});

test('the profile tells the new name, and what it has left of the diamonds', async () => {
  const game = await enter('max');
  uicreator.showUserInfoPanel();
  const profile = game.panel(UserInfoPanel)!;
  // Read before the renaming, because the price is gone from the role afterwards.
  const { gold } = gameRoleDataManager.roleVo;
  profile.rename();
  const panel = game.panel(ChoseName)!;
  panel.newName.string = '云舟子';
  panel.request();
  game.panel(ChoseName);
  expect([profile.nameT.string, profile.goldT.string]).toEqual(['云舟子', `钻石：${gold - 200}`]);
});
