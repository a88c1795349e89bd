/*
 * Checks how the canvas fits windows of many shapes and how nodes keep clear of a notch or adapt
 * to short screens. The tests share one `util`, one `screen` and one `config`, so state has to be
 * put back between them. Most tests begin with `open`, which sets the kind of device and the
 * window and then runs the fitting; the last two set the fields of `util` by hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Node, screen, Widget } from '~/engine';
import util from './ajustPhoneXUtil';
import config from './config';

// `checkPhoneX` writes `isPhoneX` only for windows more than twice as high as wide, so a notch
// found by one test would otherwise last into the next.
beforeEach(() => {
  util.isPhoneX = false;
  util.isFitHeightAndWidth = globalThis.systemInfo = undefined;
});

function open(width: number, height: number, mobile = true): void {
  // Replaced before measuring, since a change of the screen may already ask for it.
  vi.spyOn(util, 'isMobile').mockReturnValue(mobile);
  screen.measure(width, height, 2);
  util.checkPhoneX();
}

// Two limits decide the rows: the tablet's 1024 / 768 = 1.33 is just above 1.3 and fits by width,
// while 812 / 375 = 2.17 is above 2 and means a notch.
test.each([
  ['desktop', 1280, 720, false, 'both', false],
  ['phone of the design', 360, 640, true, 'width', false],
  ['tall phone with a notch', 375, 812, true, 'width', true],
  ['phone with the bars of its browser', 360, 560, true, 'width', false],
  ['tablet', 768, 1024, true, 'width', false],
  ['phone held across', 812, 375, true, 'both', false],
] as const)('%s', (_, width, height, mobile, fit, notch) => {
  open(width, height, mobile);
  expect([screen.fit, util.isPhoneX, !!util.isFitHeightAndWidth]).toEqual([fit, notch, fit === 'both']);
  expect([util.getGameScale(), util.isShort()]).toEqual([1, false]);
  // Nothing of the design is cut off
  expect(screen.width * screen.scale).toBeLessThanOrEqual(width + 1e-9);
  // The tiny margin allows for rounding of fractions.
  expect(screen.height * screen.scale).toBeLessThanOrEqual(height + 1e-9);
  expect(screen.height).toBeGreaterThanOrEqual(1136);
});

test('a page opened sideways fills the phone once that stands upright; turning back keeps what is seen', () => {
  const height = () => Math.round(screen.height);
  open(812, 375);
  screen.measure(375, 812);
  expect([screen.fit, util.isPhoneX, height()]).toEqual(['width', true, 1386]);
  // `turned` does nothing here, because the first turn has already cleared `isFitHeightAndWidth`.
  screen.measure(812, 375);
  expect([screen.fit, height()]).toEqual(['width', 1386]);
});

// The last number is the pixel ratio 2 times the larger of the present scale and the one that
// fills the device. For the small window that is 2 × 900 / 1136 = 1.58; the large one is already
// at scale 1, which gives 2.
test.each([
  ['phone held across, then upright', 812, 375, true, { width: 812, height: 375 }, 1.17],
  ['phone that tells its screen upright', 812, 375, true, { width: 375, height: 812 }, 1.17],
  ['small window of a desktop', 400, 300, false, { width: 1440, height: 900 }, 1.58],
  ['window larger than its screen', 1280, 1136, false, { width: 800, height: 600 }, 2],
])('pictures stay sharp: %s', (_, width, height, mobile, device, pixels) => {
  open(width, height, mobile);
  expect(util.finestPixels(device)).toBeCloseTo(pixels, 2);
});

test('phones of one maker hide the notch by themselves in one edition', () => {
  const { evn } = config;
  // The mixed case checks that the brand is compared in lower case; the model must not be empty,
  // or the brand is not looked at.
  globalThis.systemInfo = { brand: 'XiaoMi', model: 'x' };
  open(375, 812);
  expect(util.isPhoneX).toBe(true);
  config.evn = config.ostrelH5;
  open(375, 812);
  expect([util.isPhoneX, screen.fit]).toEqual([false, 'width']);
  // Later tests read the same `config`.
  config.evn = evn;
});

test('what is bound to an edge leaves the notch, once; what fills the screen hands that on', () => {
  const bound = (edges: Partial<Widget>, ...kids: Node[]) => {
    const node = new Node();
    Object.assign(node.addComponent(Widget), edges);
    for (const kid of kids) node.addChild(kid);
    return node;
  };
  const bar = bound({ top: 0 });
  const buttons = bound({ bottom: 10 });
  const ground = bound({ top: 0, bottom: 0, left: 0, right: 0 }, bar, buttons);
  const canvas = new Node('Canvas');
  canvas.addChild(ground);
  // Without a notch this changes nothing and leaves the nodes unmarked, so the calls below can
  // still move them.
  util.resetWidget(canvas);
  expect(bar.getComponent(Widget)!.top).toBe(0);
  util.isPhoneX = true;
  util.resetWidget(canvas);
  // The second call must add nothing: the upper edge stays at 54 instead of 108, and the lower at
  // 10 + 34 = 44.
  util.resetWidget(canvas);
  const edges = [ground, bar, buttons].map(node => node.getComponent(Widget)!);
  expect(edges.map(({ top, bottom }) => [top, bottom])).toEqual([
    [0, 0],
    [54, undefined],
    [undefined, 44],
  ]);
});

test('short screens shrink a node, mirrored or not, or free it from the lower edge', () => {
  util.gameScale = { x: 1, y: 0.75 };
  const node = new Node();
  node.setScale(-1, 1);
  util.shortHeightWidget(node, true);
  // The ratio 0.75 replaces the size but keeps the sign, so a mirrored node stays mirrored.
  expect([node.scaleX, node.scaleY].map(n => n.toFixed(2))).toEqual(['-0.75', '0.75']);
  const widget = node.addComponent(Widget);
  Object.assign(widget, { top: 5, bottom: 5 });
  util.shortHeightWidget(node);
  expect([widget.top, widget.bottom]).toEqual([undefined, undefined]);
});
