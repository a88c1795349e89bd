import { expect, test, vi } from 'vitest';
import { Button, director, type Node, touch } from '~/engine';
import { buttonsIn, enter, named, plainPanels } from '~/testing';
import gameContext from './gameContext';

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
