/*
 * Runs a slider, a count-down and a pair of tabs on a clock that moves only when a test advances
 * it. Each test begins with a new clock and scene, and hangs its widgets on `director.canvas`. The
 * slider and the count-down log what they report, and the whole log is compared, so a report too
 * many fails as well as one missing.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { director, HandClock, Label, loadLayout, Node, useClock } from '~/engine';
import mySlider from '~prefabs/cell/mySlider';
import toggleItem from '~prefabs/cell/toggleItem';
import type MySlider from './MySlider';
import TimeCountDown from './TimeCountDown';
import type Tab from './toggleItem';

let clock: HandClock;

beforeAll(loadLayout);
beforeEach(() => {
  clock = new HandClock(1_700_000_000_000);
  useClock(clock);
  director.setScene(new Node('test'));
});
afterAll(() => useClock());

const slides =
  (...shares: number[]) =>
  (slider: MySlider): void => {
    for (const share of shares) {
      slider.slider.progress = share;
      slider.sliderHandler();
    }
  };

// The first count told is the 5 that `init` reports. With steps of 10 up to 25, a share of 0.3 is
// 7.5 and is told as 10, and a share of 1 gives 25, though that is no multiple of 10. A third
// `jiaHandler` at 25 tells 25 again.
test.each<[step: number, max: number, what: (slider: MySlider) => void, told: number[]]>([
  [10, 25, slides(0.01, 0.3, 0.7, 1), [5, 0, 10, 20, 25]],
  [10, 25, s => [s.jiaHandler(), s.jiaHandler(), s.jiaHandler(), s.jianHandler()], [5, 15, 25, 25, 15]],
  [1, 7, slides(0.5), [5, 4]],
  [1, 7, s => [s.maxHandler(), s.jianHandler()], [5, 7, 6]],
])('a slider with steps of %i up to %i', (step, max, what, told) => {
  const slider = director.canvas.addChild(mySlider.instantiate()).components[0] as unknown as MySlider;
  const log: number[] = [];
  slider.init(max, count => log.push(count), 5, step);
  what(slider);
  expect(log).toEqual(told);
  expect([slider.jianBtn.interactable, slider.maxBtn.interactable]).toEqual([true, log.at(-1)! < max]);
});

/** What a count-down shows every second, and when it ends. */
function count(text: string, start: (timer: TimeCountDown) => void, seconds: number): string[] {
  const node = director.canvas.addChild(new Node('timer'));
  const label = node.addComponent(Label);
  // Set before the start, because `startCount` without a number counts from this text.
  label.string = text;
  const timer = node.addComponent(TimeCountDown);
  const log: string[] = [];
  timer.init(() => log.push('end'));
  start(timer);
  for (let second = 0; second < seconds; second++) {
    // Read before the second passes: `startCount(3)` shows '00:00:02' at once, and 'end' comes
    // after '00:00:00' has stood for a second.
    log.push(label.string);
    for (let step = 0; step < 20; step++) {
      clock.advance(50);
      director.run(0.05);
    }
  }
  return log;
}

test.each<[how: string, text: string, start: (timer: TimeCountDown) => void, shown: string[]]>([
  ['of 3 seconds', '', t => t.startCount(3), ['00:00:02', '00:00:01', '00:00:00', 'end', '00:00:00']],
  [
    'without hours',
    '',
    t => Object.assign(t, { showHour: false }).startCount(3),
    ['00:02', '00:01', '00:00:00', 'end', '00:00:00'],
  ],
  ['from its own text', '01:00:00', t => t.startCount(), ['01:00:00', '00:59:59', '00:59:58', '00:59:57']],
  [
    'begun anew',
    '',
    t => [t.startCount(1), t.startCount(9)],
    ['00:00:08', '00:00:07', '00:00:06', '00:00:05'],
  ],
  ['that is stopped', '', t => [t.startCount(2), t.stop()], ['00:00:01', '00:00:01', '00:00:01', '00:00:01']],
  ['of nothing', 'soon', t => t.startCount(0), ['end', 'soon', 'soon', 'soon', 'soon']],
  [
    'begun anew by the end of one of nothing, and stopped',
    '',
    t => {
      // This replaces the callback that logs 'end'. `startCount(0)` calls it at once, so `stop`
      // has to halt the count of 5 begun inside it, which stays at '00:00:04'.
      t.init(() => t.startCount(5));
      t.startCount(0);
      t.stop();
    },
    ['00:00:04', '00:00:04', '00:00:04', '00:00:04'],
  ],
])('a count-down %s', (_, text, start, shown) => {
  expect(count(text, start, 4)).toEqual(shown);
});

test('a tap on another tab moves the light and fills the panel once', () => {
  let filled = 0;
  const panel = { type: 1, initList: () => void filled++ };
  const data = { array: [1, 2], toggleNames: ['a', 'b'], fatherUI: panel };
  const tabs = [0, 1].map(index => {
    const tab = director.canvas.addChild(toggleItem.instantiate()).components[0] as unknown as Tab;
    tab.init(index, data);
    return tab;
  });
  const lights = () => tabs.map(({ light }) => light.active);
  // The panel already has type 1, the first tab's entry in `array`, so this tap only moves the
  // light.
  tabs[0]!.onClickToggleHandler();
  expect([lights(), filled]).toEqual([[true, false], 0]);
  tabs[1]!.onClickToggleHandler();
  expect([lights(), filled, panel.type]).toEqual([[false, true], 1, 2]);
});
