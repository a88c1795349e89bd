// How a picture is drawn, and how its recipe is found by name.

export type Ctx = CanvasRenderingContext2D;
export type Border = { left: number; top: number; right: number; bottom: number };
export interface Box {
  width: number;
  height: number;
}

type Size = number | ((args: readonly string[]) => number);

export interface Recipe {
  /** Size in design units; may follow from the name's parts. */
  width: Size;
  height: Size;
  /** Widths that a nine-slice keeps unstretched; one number for all four sides. */
  border?: number | Border;
  /**
   * Draws into a box whose corner is the origin, in design units. `args` are the groups of the pattern
   * ([0] is the whole match), or the name alone. Drawing one or two units beyond the edge is allowed.
   */
  draw(ctx: Ctx, args: readonly string[], box: Box): void;
  /** Whether it can only guess what the name means: that counts as a picture without a recipe. */
  guesses?(args: readonly string[]): boolean;
}

export interface Found {
  recipe: Recipe;
  args: readonly string[];
}

const exact = new Map<string, Recipe>();
const patterns: { pattern: RegExp; recipe: Recipe }[] = [];

/**
 * Adds a recipe for one name or for a family of names.
 * A picture with a path is named by it ("icon/item/key"); a frame of an atlas by "atlas/frame" or, in
 * whatever atlas it is asked for, by "frame" alone. Exact names win over patterns, earlier patterns over
 * later ones. Patterns see the path, or "atlas/frame".
 */
export function recipe(name: string | RegExp, made: Recipe): void {
  if (typeof name === 'string') exact.set(name, made);
  else patterns.push({ pattern: name, recipe: made });
}

export function findRecipe(path: string, frame?: string): Found | undefined {
  const full = frame === undefined ? path : `${path}/${frame}`;
  const own = exact.get(full) ?? (frame === undefined ? undefined : exact.get(frame));
  if (own) return { recipe: own, args: [frame ?? full] };
  for (const { pattern, recipe } of patterns) {
    const match = pattern.exec(full);
    if (match) return { recipe, args: match };
  }
  return undefined;
}

export const sizeOf = (size: Size, args: readonly string[]) => (typeof size === 'number' ? size : size(args));

export function borderOf(border: Recipe['border']): Border | undefined {
  if (typeof border !== 'number') return border;
  return { left: border, top: border, right: border, bottom: border };
}
