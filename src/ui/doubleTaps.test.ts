import { expect, test, vi } from 'vitest';
import { Button, director, type Node, touch } from '~/engine';
import { buttonsIn, enter, named, plainPanels, textsIn } from '~/testing';
import { gloryTeam } from '../../world/commands/glory';
import { setPhase } from '../../world/shared/phases';
import { peakBattle } from '../../world/tournaments/peakBattle';
import gameContext from './gameContext';
import uicreator from './uicreator';

const panelOf = (node: Node): Node => (node.resName || !node.parent ? node : panelOf(node.parent));

const tap = (x: number, y: number): void => {
  touch.begin(1, x, y);
  touch.end(1);
};

test('of two quick taps the second leaves alone what the first has opened or uncovered', async () => {
  await enter('max');
  // Some panels lack what they are opened for, and say so
  vi.spyOn(console, 'error').mockImplementation(() => {});
  let pressed: Button[] = [];
  const { click } = Button.prototype;
  vi.spyOn(Button.prototype, 'click').mockImplementation(function (this: Button, finger) {
    pressed.push(this);
    click.call(this, finger);
  });

  const counts = { within: 0, back: 0, withheld: 0 };
  const wrong: string[] = [];
  plainPanels.forEach(({ name, path, show }, i) => {
    /** With another panel below, which comes to light once this one is left. */
    const open = () => {
      gameContext.mainCity!.removeAllModule!();
      plainPanels.at(i - 1)!.show();
      director.run(0.2);
      show();
      director.run(0.5);
      return named(path, director.canvas);
    };
    const panel = open();
    for (const { x, y } of panel ? buttonsIn(panel) : []) {
      open();
      const first = touch.at(x, y)!;
      const panelBefore = panelOf(first);
      pressed = [];
      tap(x, y);
      director.run(0.15);
      const next = touch.at(x, y);
      const button = next?.getComponent(Button);
      if (!pressed.length || !button?.interactable) continue;
      const isBack = first.name === 'close' && next!.name === 'close';
      const kind = panelOf(next!) === panelBefore ? 'within' : isBack ? 'back' : 'withheld';
      counts[kind]++;
      pressed = [];
      tap(x, y);
      if (pressed.includes(button) === (kind === 'withheld'))
        wrong.push(`${name}: ${first.name}, then ${next!.name}`);
    }
  });
  expect(wrong).toEqual([]);
  expect(Object.values(counts).every(Boolean), JSON.stringify(counts)).toBe(true);
});

test.each([
  ['coins', /兑换1次/, () => uicreator.WelfareUI(5)],
  ['mates', /再次寻找/, () => uicreator.showGloryTeamSelectFriendUI(1)],
  ['rivals', /刷新对手/, () => uicreator.showPeakBattleScoreChallengeUI(undefined)],
])('a quick tap on what was free does not pay the price that has just come: %s', async (_, caption, open) => {
  const game = await enter('max');
  setPhase(game.world, gloryTeam, 'season', 5 * 86_400);
  setPhase(game.world, peakBattle, 'score', 500);
  open();
  director.run(1);
  const button = buttonsIn(director.canvas).find(({ node }) => caption.test(textsIn(node.parent!)))!;
  const price = () => textsIn(button.node.parent!);
  const { diamond } = game.me();
  for (const free = price(); price() === free; director.run(0.15)) tap(button.x, button.y);
  tap(button.x, button.y);
  expect(game.me().diamond).toBe(diamond);
  director.run(0.3);
  tap(button.x, button.y);
  expect(game.me().diamond).toBeLessThan(diamond);
});
