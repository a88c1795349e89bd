/** A loss of health, or a gain where it is less than nothing. `order` is its place in the battle's record. */
export interface Loss {
  readonly hp: number;
  readonly order: number;
}

const within = (hp: number, full: number) => Math.max(0, Math.min(full, hp));

/**
 * Health of one unit. Blows may land in another order than the record has them: a healing can overtake an arrow.
 * What is left is always counted in the record's order, so that every battle ends as it was computed.
 */
export class Life {
  private readonly losses: Loss[] = [];

  constructor(
    private readonly start: number,
    private readonly full: number,
  ) {}

  /** Takes a loss and answers the health that is left. */
  take(loss: Loss): number {
    const { losses } = this;
    let at = losses.length;
    while (at > 0 && losses[at - 1].order > loss.order) at--;
    losses.splice(at, 0, loss);
    return losses.reduce((hp, { hp: lost }) => (lost ? within(hp - lost, this.full) : hp), this.start);
  }
}
