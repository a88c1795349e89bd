import type { Component } from '~/engine';
import { guard } from '~/engine/guard';

/** Panels that are drawn anew whenever something has changed, as long as they are there. */
export class Followers {
  private readonly draws = new Map<Component, () => void>();

  readonly follow = (panel: Component, draw: () => void): void => {
    // Its first drawing may have closed it
    if (!panel.isValid) return;
    // A closed panel must not be kept until the next change, which may never come
    if (!this.draws.has(panel)) panel.node.once('destroyed', () => this.draws.delete(panel));
    this.draws.set(panel, draw);
  };

  readonly tell = (): void => {
    for (const [panel, draw] of [...this.draws]) if (panel.isValid) guard(draw, undefined);
  };
}
