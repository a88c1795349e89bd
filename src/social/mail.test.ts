import { expect, test, vi } from 'vitest';
import packageData from '~/data/packageData';
import { askReadInfo } from '~/data/server/information';
import type { RewardVo } from '~/data/server/rewards';
import type { Label } from '~/engine';
import { director } from '~/engine';
import type { GameMessageVo } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import { sendLetter } from '../../world/shared/letters';
import { enter } from '../testing';
import type EmailItemItem from './EmailItemItem';
import mailData, { isNew } from './mailData';
import mailItem, { mailTime } from './mailItem';

const cells = (list: { getCells(then: (nodes: import('~/engine').Node[]) => void): void }): mailItem[] => {
  let found: mailItem[] = [];
  list.getCells(nodes => {
    found = nodes.filter(({ active }) => active).map(node => node.getComponent(mailItem)!);
  });
  return found;
};

test('letters are collected and deleted, one or all; what comes meanwhile shows at once', async () => {
  const game = await enter('mid');
  const panel = game.open('showEmailUI');
  const titles = () => cells(panel.list).map(({ title }) => title.string);
  const before = mailData.mailList.length;
  const { userId } = game.me();
  sendLetter(game.world, userId, { title: '刚到的信', text: '快看', rewards: '20016_2' });
  director.run(0.1);
  expect([mailData.mailList.length, titles()[0]]).toEqual([before + 1, '刚到的信']);

  const orbs = packageData.getItemNumByXmlId(20016);
  const [first] = cells(panel.list);
  first!.btn_Delete();
  expect(mailData.mailList).toHaveLength(before + 1);
  first!.btn_Award();
  expect(packageData.getItemNumByXmlId(20016)).toBe(orbs + 2);
  director.run(0.1);
  expect([first!.award.active, first!.yilingqu.active]).toEqual([false, true]);
  first!.btn_Delete();
  director.run(0.1);
  expect(titles()).not.toContain('刚到的信');

  const souls = packageData.getItemNumByXmlId(20094);
  for (const rewards of ['20094_2,4_9_1', '20094_3,4_9_1'])
    sendLetter(game.world, userId, { title: '又一封', text: '快看', rewards });
  const award = vi.spyOn(uicreator, 'showAwardLayer');
  panel.oneKeyToGet();
  const shown = award.mock.lastCall![0] as readonly RewardVo[];
  // Heroes stand one by one
  expect([20094, 9].map(id => shown.flatMap(({ xmlId, num }) => (xmlId === id ? num : [])))).toEqual([
    [5],
    [1, 1],
  ]);
  expect([packageData.getItemNumByXmlId(20094) - souls, mailData.getAwardCount()]).toEqual([5, []]);
  // The same after a new sign-in
  askReadInfo(() => {});
  director.run(0.1);
  expect([mailData.getAwardCount(), panel.dot.active, mailData.mailList.length]).toEqual([
    [],
    false,
    before + 2,
  ]);
  expect(mailData.mailList.filter(isNew)).toEqual([]);
  panel.oneKeyToRemove();
  director.run(0.1);
  expect([mailData.mailList.length, panel.empty.active, game.me().own.letters]).toEqual([0, true, []]);
});

test('what letters say and bring', async () => {
  const game = await enter('mid');
  const panel = game.open('showEmailUI');
  const shown = (mail: Partial<GameMessageVo>) => {
    mailData.initEmailData([
      { id: 1, title: '信', content: '', sendTime: 1, status: 0, rewards: '', ...mail },
      { id: 2, title: '另一封', content: '', sendTime: 0, status: 0, rewards: '' },
    ]);
    director.run(0.1);
    const [letter] = cells(panel.list);
    const text = (label: Label) => label.string;
    const things = letter!.rewards.filter(({ node }: EmailItemItem) => node.active);
    return {
      words: [letter!.title, letter!.under, letter!.text].map(text),
      things: things.map(({ face }) => text(face.caption!)),
      waits: letter!.award.active,
    };
  };
  const hero = (param: number) => JSON.stringify([{ itemId: 3, num: 1, param }]);
  const name = shown({ rewards: hero(0) }).things[0];
  expect(shown({ title: '竞技场奖励##2', content: '7|8' }).words).toEqual([
    '竞技场奖励',
    '竞技场',
    '今晚结算，你排名第7，这是你的奖励。',
  ]);
  expect(shown({ title: '没有这样的信##9999' }).words[0]).not.toBe('没有这样的信');
  expect(shown({ content: '<b>你好</b>' }).words).toEqual(['信', '', '<b>你好</b>']);
  expect([5, 12, 25, 30, 31].map(level => shown({ rewards: hero(level) }).things[0])).toEqual([
    `${name}+5`,
    `真·${name}+2`,
    `入魔·${name}+5`,
    `入魔·${name}`,
    `入魔·${name}+11`,
  ]);
  const six = JSON.stringify([1, 2, 3, 4, 5, 6].map(itemId => ({ itemId, num: 1 })));
  expect(shown({ rewards: six }).things).toHaveLength(4);
  for (const rewards of ['null', '[{', '7'])
    expect(shown({ rewards })).toMatchObject({ things: [], waits: false });
  expect(mailTime(new Date(2024, 2, 5, 8, 7, 9).getTime() / 1000)).toBe('2024-03-05  08:07:09');
});
