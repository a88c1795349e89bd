// What benchmarks compare the layer with: the frames that it has drawn, drawn again by the renderer alone.
import {
  type Container,
  Graphics,
  Matrix,
  NineSliceSprite,
  Container as Plain,
  type Renderer,
  Sprite,
  Texture,
  type WebGLRenderer,
} from 'pixi.js';
import { director } from './director';
import { GlyphText } from './text/glyphText';

type Change = () => void;

/** One drawing of the copy, and how it looked last. */
interface Copy {
  view: Sprite | NineSliceSprite | Plain;
  place?: { x: number; y: number };
  look: string;
  seen: number;
}

/** Records frames as changes to a flat picture without nodes. Each text is one drawing, as the renderer's own are. */
class Film {
  readonly stage = new Plain({ isRenderGroup: true });
  readonly frames: Change[][] = [];
  private readonly copies = new Map<Container, Copy>();
  private changes: Change[] = [];

  record(scene: Container): void {
    this.changes = [];
    this.frames.push(this.changes);
    this.look(scene, this.stage, 1, 0xffffff);
    for (const copy of this.copies.values()) {
      if (copy.seen === this.frames.length || !copy.look) continue;
      copy.look = '';
      this.change(() => {
        copy.view.visible = false;
      });
    }
  }

  /** The first look counts at once, so that all drawings are there. */
  private change(change: Change): void {
    change();
    this.changes.push(change);
  }

  private look(view: Container, into: Plain, alpha: number, tint: number): void {
    if (!view.visible || !view.renderable || !view.includeInBuild) return;
    const shownAlpha = alpha * view.alpha;
    if (!shownAlpha) return;
    const shownTint = tint === 0xffffff ? view.tint : tint;
    const mask = view.mask as Container | null;
    const holder = mask ? (this.copy(mask, into, shownAlpha, shownTint).view as Plain) : into;
    if (view instanceof Sprite || view instanceof NineSliceSprite || view instanceof GlyphText)
      this.copy(view, holder, shownAlpha, shownTint);
    for (const child of view.children) this.look(child, holder, shownAlpha, shownTint);
  }

  private copy(of: Container, into: Plain, alpha: number, tint: number): Copy {
    let copy = this.copies.get(of);
    if (!copy) {
      copy = { view: make(of), look: '', seen: 0 };
      into.addChild(copy.view);
      this.copies.set(of, copy);
    }
    const { view, place } = copy;
    copy.seen = this.frames.length;
    if (of instanceof Graphics) return copy;
    const { texture = Texture.WHITE } = of as Sprite;
    const look = `${texture.uid} ${alpha} ${tint}`;
    if (look !== copy.look) {
      copy.look = look;
      this.change(() => {
        Object.assign(view, { visible: true, alpha, tint });
        if (!(of instanceof GlyphText)) Object.assign(view, { texture });
      });
    }
    // What turns is only moved: the least that any way of drawing it takes
    const { a, b, c, d, tx, ty } = of.worldTransform;
    if (!place) view.setFromMatrix(new Matrix(a, b, c, d, tx, ty));
    else if (place.x !== tx || place.y !== ty) this.change(() => view.position.set(tx, ty));
    copy.place = { x: tx, y: ty };
    return copy;
  }
}

/** A plain drawing like one of the layer's; for a mask the container of what it cuts off. */
function make(of: Container): Copy['view'] {
  if (of instanceof NineSliceSprite) {
    const { texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height } = of;
    return new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height });
  }
  if (of instanceof Sprite) return new Sprite({ texture: of.texture, anchor: of.anchor });
  if (of instanceof GlyphText) return new Sprite(Texture.WHITE);
  const holder = new Plain();
  const area = new Graphics().rect(0, 0, 1, 1).fill(0xffffff);
  area.setFromMatrix(of.worldTransform);
  holder.mask = area;
  holder.addChild(area);
  return holder;
}

const TURNS = 10;

const average = (times: readonly number[]) => times.reduce((sum, time) => sum + time, 0) / times.length;

/**
 * Milliseconds a frame, step and drawing together, and of the same frames drawn by the renderer alone. Of each frame
 * the quickest of several turns counts, in which nothing else kept the machine. `draw` draws the scene once more.
 */
export function compareFrames(
  renderer: Renderer,
  count: number,
  step: (i: number) => void = () => {},
): { ours: number; alone: number; draw: () => void } {
  // Few pixels: the processor would have to fill them where there is no graphics card
  renderer.resize(64, 114);
  const stage = new Plain();
  stage.scale.set(0.1);
  stage.position.set(32, 57);
  stage.addChild(director.scene.view);
  const { gl } = renderer as unknown as WebGLRenderer;
  const pixel = new Uint8Array(4);
  const time = (run: (i: number) => void, least: number[]): void => {
    // What the graphics card still has to do isn't counted twice
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    for (let i = 0; i < count; i++) {
      const begun = performance.now();
      run(i);
      least[i] = Math.min(least[i] ?? Number.POSITIVE_INFINITY, performance.now() - begun);
    }
  };
  const turn = (i: number) => {
    step(i);
    director.step();
    renderer.render(stage);
  };
  const film = new Film();
  for (let i = 0; i < count; i++) {
    turn(i);
    film.record(stage);
  }
  const replay = (i: number) => {
    for (const change of film.frames[i]!) change();
    renderer.render(film.stage);
  };
  const ours: number[] = [];
  const alone: number[] = [];
  for (let turns = 0; turns < TURNS; turns++) {
    time(turn, ours);
    time(replay, alone);
  }
  film.stage.destroy({ children: true });
  return { ours: average(ours), alone: average(alone), draw: () => renderer.render(stage) };
}
