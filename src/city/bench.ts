import type { Renderer, WebGLRenderer } from 'pixi.js';
import { loadScene } from '~/boot/scenes';
import { openFromAddress, signInAs } from '~/dev/devPage';
import { director, doPieces, Node } from '~/engine';
import { compareFrames } from '~/engine/film';
import gameContext from '~/ui/gameContext';
import { rehearse } from './rehearse';

const FRAMES = 30;
/** Seconds in which all offers of a start have come. */
const OFFERS = 10;
/** How long a panel stands until the next one opens. */
const STAY = 20;

const TOUR = [
  'showSetUpPanel()',
  'showChoseHead(1)',
  'showFightPanel()',
  'showFunctionOpenUI()',
  'showJumpCopyUI()',
  'showJumpCopyAward()',
  'showJumpShowAward()',
  'showJumpSureUI()',
  'showMainArticleUI()',
  'showSelectNameUI()',
  "showConfirmLayer('第一次打开的面板')",
  "showCommonTipUI(null, '说 明', '每天重置一次')",
  "showHowToPlay('每天重置一次')",
  "showGameNotice('今日更新公告')",
  'showBuyCountUI(2, 0)',
  'showInsufficientPanel(1)',
  'showUpgraderPanle(59, 60)',
  'showRecordHighUI({"rank": 5, "rankChange": 3, "maxRank": 8})',
  'showSmallDialogueUI()',
];

/** Counts the pixels that go to the graphics card, in bytes. */
function countUploads(renderer: Renderer): { bytes: number; end(): void } {
  const { gl } = renderer as unknown as WebGLRenderer;
  const count = {
    bytes: 0,
    end(): void {
      // Back to the context's own
      for (const name of ['texImage2D', 'texSubImage2D']) Reflect.deleteProperty(gl, name);
    },
  };
  for (const name of ['texImage2D', 'texSubImage2D'] as const) {
    const send = gl[name] as (...args: unknown[]) => void;
    (gl as unknown as Record<string, unknown>)[name] = (...args: unknown[]) => {
      const picture = args.at(-1) as { width?: number; height?: number } | null;
      count.bytes += (picture?.width ?? 0) * (picture?.height ?? 0) * 4;
      send.apply(gl, args);
    };
  }
  return count;
}

const pause = (ms = 0) => new Promise(done => setTimeout(done, ms));

/** Opened after the rehearsal for them. */
const REHEARSED = ['createNewGeneral()', 'createBag()', 'createChoiceGeneral(1, 0)', 'showTaskUI()'];

/** Opens each panel of the tour; answers its longest frame. */
async function tour(draw: () => void, panels = TOUR): Promise<number[]> {
  const longest: number[] = [];
  for (const open of panels) {
    const before = new Set(director.canvas.children);
    let most = 0;
    for (let i = 0; i < STAY; i++) {
      const begun = performance.now();
      if (!i) openFromAddress(new URLSearchParams({ open }));
      director.step();
      draw();
      most = Math.max(most, performance.now() - begun);
      await pause();
    }
    longest.push(most);
    gameContext.mainCity?.removeAllModule?.();
    for (const node of [...director.canvas.children]) if (!before.has(node)) node.destroy();
    director.step();
    draw();
  }
  return longest;
}

/** How long each piece takes. */
function* timed(work: Iterator<unknown>): Iterable<number> {
  for (;;) {
    const begun = performance.now();
    if (doPieces(work)) return;
    yield performance.now() - begun;
  }
}

/** The city as it stands, and a walk through panels that nobody has opened yet. */
export async function benchCity(renderer: Renderer) {
  // The game runs on while it asks the world for what it needs
  const running = setInterval(() => director.step(), 10);
  await signInAs('max');
  loadScene('mainCityNew');
  while (!gameContext.mainCity) await pause(50);
  // Offers open one after the other, and cover the road
  for (let i = 0; i < OFFERS; i++) {
    await pause(1000);
    gameContext.mainCity.removeAllModule?.();
  }
  clearInterval(running);
  const { ours, alone, draw } = compareFrames(renderer, FRAMES);
  // Whoever comes first pays for what all panels share
  await tour(draw, ["showToast('first')", 'showMainHookOn()']);
  const sent = countUploads(renderer);
  const first = await tour(draw);
  const { bytes } = sent;
  sent.end();
  const [second, third] = [await tour(draw), await tour(draw)];
  const later = second.map((most, i) => Math.min(most, third[i]!));
  const pieces = [...timed(rehearse())];
  const rehearsed = await tour(draw, REHEARSED);
  director.setScene(new Node());
  const slowest = (times: number[], panels = TOUR) =>
    panels[times.indexOf(Math.max(...times))]!.replace(/\(.*/, '');
  return [
    { name: 'the city: a frame, step and drawing', value: ours, unit: 'ms' },
    { name: 'the same by the renderer alone', value: alone, unit: 'ms' },
    { name: 'ratio (aim 3)', value: ours / alone, unit: '' },
    {
      name: `${TOUR.length} panels opened: longest frame (aim 50)`,
      value: Math.max(...first),
      unit: `ms, ${slowest(first)}`,
    },
    { name: 'opened again (aim 16)', value: Math.max(...later), unit: `ms, ${slowest(later)}` },
    {
      name: 'rehearsal for the panels used most: longest piece (aim 8)',
      value: Math.max(...pieces),
      unit: 'ms',
    },
    {
      name: 'those opened then: longest frame (aim 16)',
      value: Math.max(...rehearsed),
      unit: `ms, ${slowest(rehearsed, REHEARSED)}`,
    },
    { name: 'sent to the graphics card for a new panel', value: bytes / TOUR.length / 2 ** 20, unit: 'MB' },
  ];
}
