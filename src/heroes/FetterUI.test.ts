/*
 * Drives the power notice through uicreator and reads what it shows. The notice compares the
 * capacity with the value kept on mainCity, so the steps build on each other and their order
 * matters.
 */
import { expect, test, vi } from 'vitest';
import { heroes } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import assistantData from '~/data/stores/AssistantData';
import { director } from '~/engine';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';
import uicreator from '~/ui/uicreator';
import { enter } from '../testing';
import FetterItem from './FetterItem';
import FetterUI from './FetterUI';

test('the power is told by its change since the last notice, with the bonds that a hero completes', async () => {
  const game = await enter('max');
  // An empty hub has no lastFight yet, so the first notice has nothing to compare with.
  gameContext.mainCity = {} as Hub;
  const { roleVo } = gameRoleDataManager;
  const tell = (change: number, ...told: Parameters<typeof uicreator.showfetterUI>) => {
    roleVo.capacity += change;
    uicreator.showfetterUI(...told);
    const notice = game.panel(FetterUI);
    const lines = notice?.lines.children.map(line => line.getComponent(FetterItem)!.bond.string);
    return notice && [notice.power.prefix, notice.power.text, notice.hint.string, lines!.length];
  };
  // The hero must complete at least one bond, or the count of lines would prove nothing.
  const partner = heroes.list.find(({ srcId }) => assistantData.getHelpHeroList(srcId).length)!;
  const bonds = assistantData.getHelpHeroList(partner.srcId).length;
  // The first call stores the capacity and the second finds it unchanged: both notices go at once.
  expect([tell(5), tell(0, partner)]).toEqual([undefined, undefined]);
  expect(tell(120, partner)).toEqual(['green-', 'F+120', '', bonds]);
  expect(tell(-20, '洗炼条数+1', 13)).toEqual(['red-', 'F-20', '洗炼条数+1', 0]);
  // The notice destroys itself two seconds after it starts.
  director.run(2);
  expect(game.panel(FetterUI)).toBeUndefined();
  // Where the power stays as it is, the text comes alone
  const toast = vi.spyOn(uicreator, 'showToast');
  expect([tell(0, '精炼成功', 13), toast.mock.calls]).toEqual([undefined, [['精炼成功']]]);
  // The hub is shared state outside this test, so it is taken away again.
  gameContext.mainCity = undefined;
});
