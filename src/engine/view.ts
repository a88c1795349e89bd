import { Container, GlLimitsSystem, type Renderer, WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import { director } from './director';
import { screen } from './screen';
import { spendRest } from './spare';

/** Backgrounds that weren't drawn for so long are painted anew when they are wanted again. */
const FORGET_MS = 300_000;

/**
 * So many textures each graphics card takes at once, and more save no calls here. To find out how many more there are,
 * the renderer would try shaders until one works: for good where the graphics were just lost.
 */
const TEXTURES = 8;
GlLimitsSystem.prototype.contextChange = function () {
  this.maxTextures = this.maxBatchableTextures = TEXTURES;
};

/** Device pixels a CSS pixel. */
const pixelRatio = () => window.devicePixelRatio || 1;

export interface ViewOptions {
  /** The element that the canvas will fill. */
  parent: HTMLElement;
  /** Shown around the scene before anything is drawn. */
  background?: number;
}

/** A keyboard has left by then, once nothing is written any more. */
const LEAVING_MS = 500;

/** Tells the screen its size. Keyboards lie over the page or make it lower: both cover the game, which keeps its size. */
function watchSize(parent: HTMLElement): void {
  const seen = window.visualViewport;
  let isWriting = false;
  const cover = () => {
    const bottom = seen ? seen.offsetTop + seen.height : parent.clientHeight;
    screen.cover(screen.windowHeight - bottom);
  };
  const measure = () => {
    const { clientWidth: width, clientHeight: height } = parent;
    const isKeyboard = isWriting && width === screen.windowWidth && height < screen.windowHeight;
    if (!isKeyboard) screen.measure(width, height, pixelRatio());
    cover();
  };
  const rest = () => {
    isWriting = parent.contains(document.activeElement);
    measure();
  };
  parent.addEventListener('focusin', () => {
    isWriting = true;
  });
  parent.addEventListener('focusout', () => setTimeout(rest, LEAVING_MS));
  new ResizeObserver(measure).observe(parent);
  measure();
  for (const change of ['resize', 'scroll']) seen?.addEventListener(change, cover);
}

/** Draws the running scene into a page and turns the game by the display's frames. */
export class View {
  readonly stage = new Container();
  renderer!: Renderer;
  private last = 0;
  private request = 0;
  private stale = true;

  static async open({ parent, background = 0x141d36 }: ViewOptions): Promise<View> {
    const view = new View();
    const renderer = new WebGLRenderer();
    await renderer.init({
      background,
      antialias: false,
      autoDensity: true,
      resolution: Math.min(3, pixelRatio()),
      powerPreference: 'high-performance',
      preference: 'webgl',
      gcMaxUnusedTime: FORGET_MS,
      // Else it fetches its own handling of touches and screen readers first.
      skipExtensionImports: true,
    } as Parameters<WebGLRenderer['init']>[0]);
    view.renderer = renderer as unknown as Renderer;
    renderer.runners.contextChange.add({ contextChange: () => view.comeBack(renderer) });
    view.stage.addChild(director.scene.view);
    screen.events.on('changed', view.resize, view);
    watchSize(parent);
    return view;
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas as HTMLCanvasElement;
  }

  /** Nothing can be drawn for now. */
  get isLost(): boolean {
    return (this.renderer as unknown as WebGLRenderer).context.isLost;
  }

  /** The graphics were lost and are there again. What the renderer learnt of shaders meanwhile is wrong. */
  private comeBack({ uniformGroup }: WebGLRenderer): void {
    Object.assign(uniformGroup, { _uniformGroupSyncHash: {} });
    this.stale = true;
  }

  private resize(): void {
    const { width, height, scale, pixelRatio } = screen;
    this.renderer.resize(width * scale, height * scale, Math.min(3, pixelRatio));
    this.stage.scale.set(scale);
    this.stage.position.set((width * scale) / 2, (height * scale) / 2);
    this.stale = true;
  }

  start(): void {
    const frame = (now: number) => {
      this.request = requestAnimationFrame(frame);
      const seconds = this.last ? (now - this.last) / 1000 : 0;
      this.last = now;
      // The window was moved to another display
      if (pixelRatio() !== screen.pixelRatio)
        screen.measure(screen.windowWidth, screen.windowHeight, pixelRatio());
      // The frame's own time is later where the graphics card is behind
      const begun = performance.now();
      if (director.frame(seconds) || this.stale) this.draw();
      spendRest(begun);
    };
    this.request = requestAnimationFrame(frame);
  }

  draw(): void {
    this.stale = false;
    this.renderer.render(this.stage);
  }

  stop(): void {
    cancelAnimationFrame(this.request);
    this.last = 0;
  }
}
