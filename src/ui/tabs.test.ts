/*
 * Checks in several windows that a tab can be chosen again after leaving it. Each case enters the
 * game as a given role, opens its window and taps the listed captions in turn; the first caption
 * returns at the end of the list.
 */
import { expect, test } from 'vitest';
import { director, Toggle } from '~/engine';
import { buttonsIn, enter, tap, textsIn } from '~/testing';
import { setPhase } from '../../world/shared/phases';
import { peakBattle } from '../../world/tournaments/peakBattle';
import uicreator from './uicreator';

test.each<[string, string, () => void, string[]]>([
  ['the pass', 'max', () => uicreator.showSecretOrderUI(), ['任务', '终极试炼', '每日任务', '终极试炼']],
  [
    'packs for a short time',
    'mid',
    () => uicreator.showVipLimitShopUI(),
    ['198元', '98元', '648元', '198元'],
  ],
  [
    'a ranking',
    'max',
    () => uicreator.showPeakBattleScoreChallengeRankUI(1),
    ['积分奖励', '排行榜', '积分奖励'],
  ],
  ['funds', 'max', () => uicreator.showActiveUI(64), ['98元基金', '328元基金', '98元基金']],
])('a tab that one has left can be chosen again: %s', async (_, role, open, captions) => {
  const game = await enter(role);
  // Set for every case, though it concerns the peak battle, and done before the window opens.
  setPhase(game.world, peakBattle, 'score', 500);
  game.late(0.15);
  open();
  director.run(1);
  const chosen = captions.map(caption => {
    const tabs = buttonsIn(director.canvas).filter(({ node }) => node.getComponent(Toggle));
    // Matching the start of the text keeps '98元' from finding the '198元' tab, which contains it.
    const { node } = tabs.find(({ node }) => textsIn(node).startsWith(caption))!;
    tap(node);
    director.run(0.7);
    // Gives the caption if the tab is checked after its tap and false if not, so a failure shows
    // which step went wrong.
    return node.getComponent(Toggle)!.isChecked && caption;
  });
  expect(chosen).toEqual(captions);
});
