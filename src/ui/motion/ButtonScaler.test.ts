import { afterEach, expect, test, vi } from 'vitest';
import { Button, director, HandClock, Node, touch, useClock } from '~/engine';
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
  expect(press(100)).toEqual([-1, 0]);
  expect(press(100)).toEqual([-0.9, 1]);
  expect(press(100)).toEqual([-1, 1]);
  expect(press(50)).toEqual([-0.9, 2]);
  expect(taps).toBe(4);
});
