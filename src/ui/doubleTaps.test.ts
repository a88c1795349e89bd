import { expect, test, vi } from 'vitest';
import { Button, director, type Node, touch } from '~/engine';
import { enter, named } from '~/testing';
import gameContext from './gameContext';
import { type Opener, openers } from './openers';
import uicreator from './uicreator';

const panelOf = (node: Node): Node => (node.resName || !node.parent ? node : panelOf(node.parent));

/** Where the buttons of a panel are that a finger reaches. */
function placesOf(panel: Node): { x: number; y: number }[] {
  const { x, y } = panel.toWorld(panel.left + panel.width / 2, panel.bottom + panel.height / 2);
  const own = panel.live && panel.getComponent(Button) && touch.at(x, y) === panel ? [{ x, y }] : [];
  return [...own, ...panel.children.flatMap(placesOf)];
}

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
  const shows = uicreator as unknown as Record<string, () => void>;
  const panels = Object.entries<Opener>(openers).filter(
    ([, row]) => !row.args && row.place.startsWith('stack'),
  );

  const counts = { within: 0, back: 0, withheld: 0 };
  const wrong: string[] = [];
  panels.forEach(([show, { path }], i) => {
    /** With another panel below, which comes to light once this one is left. */
    const open = () => {
      gameContext.mainCity!.removeAllModule!();
      shows[panels.at(i - 1)![0]]!();
      director.run(0.2);
      shows[show]!();
      director.run(0.5);
      return named(path, director.canvas);
    };
    const panel = open();
    for (const { x, y } of panel ? placesOf(panel) : []) {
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
        wrong.push(`${show}: ${first.name}, then ${next!.name}`);
    }
  });
  expect(wrong).toEqual([]);
  expect(Object.values(counts).every(Boolean), JSON.stringify(counts)).toBe(true);
});
