import type { Container, Texture } from 'pixi.js';

/** One picture as the layer draws it. Sizes are design units, whatever the screen's pixel ratio. */
export interface Picture {
  texture: Texture;
  width: number;
  height: number;
  /** Widths that a nine-slice keeps unstretched. */
  border?: { left: number; top: number; right: number; bottom: number };
}

/** Where pictures come from. Answers at once; a name without a picture answers nothing. */
export interface PictureSource {
  /** A picture of its own, by path ("bag/gold"). */
  picture(path: string): Picture | undefined;
  /** A frame of a named atlas. */
  frame(atlas: string, name: string): Picture | undefined;
  /** The same picture without its colours. */
  grey?(picture: Picture): Picture;
  /** Draws one of the pictures that were asked for in spare time; false when none is left. */
  paintAhead?(): boolean;
}

/** A playing jointed figure: its parts hang in `view`, its feet stand on the view's origin. */
export interface FigureView {
  readonly view: Container;
  /** Size of the figure at rest. */
  readonly width: number;
  readonly height: number;
  readonly clips: readonly string[];
  /** Starts a clip on a track; a clip that the figure lacks falls back to "idle". */
  play(clip: string, loop: boolean, track?: number): void;
  /** Multiplies the time given to `update`. */
  speed: number;
  paused: boolean;
  /** Drawn without its colours. */
  grey?: boolean;
  /** Key events inside clips ("hp", "action_over", "effect"). */
  onEvent?: (event: string, clip: string) => void;
  /** The end of a clip, also of each turn of a looping one. */
  onComplete?: (clip: string) => void;
  /** Moves the figure on by so many seconds. */
  update(seconds: number): void;
  destroy(): void;
}

export interface FigureSource {
  /** A fresh figure for a path ("fight/spine/101"); nothing for a path without one. */
  figure(path: string): FigureView | undefined;
}

/** Samples of one sound, made when first asked for. */
export interface SoundData {
  rate: number;
  /** One array a channel, values from -1 to 1. */
  channels: Float32Array<ArrayBuffer>[];
}

export interface SoundSource {
  /** A sound by path ("audio/button_click"), or the promise of it; nothing for a path without one. */
  sound(path: string): SoundData | Promise<SoundData> | undefined;
}
