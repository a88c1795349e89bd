/*
 * Checks the press effect in time that is moved by hand. Two clocks are at work: director.run
 * advances the animations, while the HandClock decides whether a press comes too soon after the
 * last one. Each test sets up its own clock, scene and silent sound player, and afterEach lets go
 * of the clock and the mock.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Button, director, HandClock, moveBy, Node, scaleTo, touch, useClock } from '~/engine';
import audioPlayer from '../sound/audioPlayer';
import ButtonScaler from './ButtonScaler';

afterEach(() => {
  useClock();
  vi.restoreAllMocks();
});

test('presses in quick succession shrink and sound once, yet every tap counts', () => {
  const clock = new HandClock(1000);
  useClock(clock);
  const sound = vi.spyOn(audioPlayer, 'loadSound').mockImplementation(() => {});
  director.setScene(new Node());
  const node = director.canvas.addChild(new Node('button', 100, 50).setScale(-1, 1));
  node.addComponent(ButtonScaler).pressedScale = 0.9;
  let taps = 0;
  node.addComponent(Button).clickEvents.push(() => taps++);
  director.run(0.02);

  /** The width while pressed, and the sounds so far. */
  const press = (wait: number) => {
    clock.advance(wait);
    touch.begin(1, 0, 0);
    director.run(0.02);
    const seen = [node.scaleX, sound.mock.calls.length];
    touch.end(1);
    director.run(0.02);
    expect(node.scaleX).toBe(-1);
    return seen;
  };
  // Counting starts at 1000, when the button starts, and the gap is 150. The presses come at 1100,
  // 1200, 1300 and 1350: too early, counted, only 100 after that one, and exactly 150 after it,
  // which is enough.
  expect(press(100)).toEqual([-1, 0]);
  expect(press(100)).toEqual([-0.9, 1]);
  expect(press(100)).toEqual([-1, 1]);
  expect(press(50)).toEqual([-0.9, 2]);
  expect(taps).toBe(4);
});

/** A button that takes five steps to shrink to 90%, and as many to grow back. */
function slowButton() {
  const clock = new HandClock(1000);
  useClock(clock);
  vi.spyOn(audioPlayer, 'loadSound').mockImplementation(() => {});
  director.setScene(new Node());
  touch.forget();
  const node = director.canvas.addChild(new Node('button', 100, 50));
  Object.assign(node.addComponent(ButtonScaler), { pressedScale: 0.9, transDuration: 5 / 60 });
  const button = node.addComponent(Button);
  director.run(0.1);
  const press = () => {
    // More than the gap between presses, so that none of them is ignored.
    clock.advance(200);
    touch.begin(1, node.x, node.y);
  };
  const steps = (count: number) => {
    director.run(count / 60);
    return node.scale;
  };
  return { node, button, press, steps };
}

test('what else moves or sizes a button goes on under the finger', () => {
  const { node, press, steps } = slowButton();
  node.runAction(moveBy(0.2, 12, 0));
  press();
  expect(steps(6)).toBe(0.9);
  touch.end(1);
  expect([steps(6), node.x]).toEqual([1, 12]);

  // The press falls into the growth. The 2 that scaleTo reaches becomes the button's own size, so
  // the next press shrinks it to 2 * 0.9 = 1.8.
  node.scale = 0;
  node.runAction(scaleTo(0.2, 2));
  steps(3);
  press();
  steps(2);
  touch.end(1);
  expect(steps(12), 'it was growing').toBe(2);
  press();
  expect(steps(6)).toBe(1.8);
  touch.end(1);
  expect(steps(6)).toBe(2);
});

test('a button finds back to its own size, also where the finger is never seen to go', () => {
  const { node, button, press, steps } = slowButton();
  node.scale = 0.5;
  press();
  steps(6);
  touch.end(1);
  expect(steps(2)).toBeLessThan(0.5);
  press();
  expect(steps(6)).toBeCloseTo(0.45);
  // Switching the node off while it is pressed has to bring back 0.5, as the touchend after it
  // goes unheard.
  node.active = false;
  touch.end(1);
  node.active = true;
  expect(steps(6)).toBe(0.5);

  button.interactable = false;
  press();
  expect(steps(6), 'nothing to press yet').toBe(0.5);
});
