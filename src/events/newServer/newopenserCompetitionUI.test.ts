import { expect, test, vi } from 'vitest';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

test('each day has its ranking, in which the own deeds count; its prizes come by letter the night after', async () => {
  const game = await enter('max');
  populate(game.world);
  game.world.setDay(2);
  const ui = game.open('openSerComprtitionUI');
  const rows = () => ui.ranks.getData().array;
  expect([ui.days.chosen, rows().length, ui.desc.string]).toEqual([2, 11, '今日挑战关卡次数排行']);
  ui.days.choose(5);
  expect([ui.days.chosen, toast.mock.lastCall?.[0]]).toEqual([2, '活动暂未开启，敬请期待']);

  // The fourth day's contest is what is spent
  game.world.setDay(4);
  const { userId, userName, own } = game.me();
  game.world.edit(userId, me => {
    me.own.ledger.push({ day: me.own.today, paid: [], spent: { shop_Buy: 50_000 }, done: {}, isThere: true });
  });
  ui.getInfos();
  expect([ui.myRank.string, rows()[0]]).toMatchObject([
    '我的排名：1',
    { who: userName, value: '50000', userId },
  ]);
  const rest = rows().at(-1)!;
  expect([rest.ranking, rest.who]).toEqual(['参与', expect.stringMatching(/^(\d+人|达到\d+可上榜)$/)]);

  game.world.state.ahead += 86_400_000;
  ui.getInfos();
  const letters = () =>
    game
      .me()
      .own.letters.slice(own.letters.length)
      .filter(({ title }) => title.endsWith('##62'));
  expect([ui.days.chosen, letters().length]).toEqual([5, 1]);
  ui.getInfos(4);
  expect(letters()).toHaveLength(1);
});
