import type { Tagged } from '../bag/runeLists';

/** Pieces that are picked out of a list. Copies of one stack are told apart by their keys. */
export class Picks<Vo> {
  private readonly picked = new Map<string, Tagged<Vo>>();

  constructor(
    private readonly changed: () => void = () => {},
    /** Beyond so many a tap picks nothing more. */
    readonly most = Number.POSITIVE_INFINITY,
  ) {}

  get list(): Tagged<Vo>[] {
    return [...this.picked.values()];
  }

  has({ logo }: Tagged<Vo>): boolean {
    return this.picked.has(logo);
  }

  /** Only these from now on. */
  set(pieces: readonly Tagged<Vo>[]): void {
    this.picked.clear();
    for (const piece of pieces) this.picked.set(piece.logo, piece);
    this.changed();
  }

  /** Takes one out, or picks it. */
  toggle(piece: Tagged<Vo>): void {
    if (!this.picked.delete(piece.logo)) {
      if (this.picked.size >= this.most) return;
      this.picked.set(piece.logo, piece);
    }
    this.changed();
  }
}
