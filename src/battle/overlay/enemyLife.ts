/** The life of a whole side is shown in so many bars, one behind the other. */
export const PIPES = 3;

export interface ShownLife {
  /** Bars left, the one in use included. */
  count: number;
  /** What is left of the one in use. */
  share: number;
}

export function pipesOf(hp: number, hpMax: number): ShownLife {
  const pipe = Math.ceil(hpMax / PIPES) || 1;
  const rest = hp % pipe;
  return { count: Math.ceil(hp / pipe), share: rest || hp <= 0 ? rest / pipe : 1 };
}

/** Life of a boss that runs down with the rounds instead of the blows: what is left of its share. */
export function shareLeft(start: number, round: number, lifeTime: number, isEnding: boolean): number {
  const left = Math.max(0, start - round / lifeTime / 10);
  return isEnding && left < 0.01 ? 0 : left;
}
