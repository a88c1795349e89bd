import type { Component } from '~/engine';

/** What happens one after the other. Each number that it yields is a wait in seconds. */
export type Script = Generator<number, void>;

/** Plays one script at a time on a component's clock; the next one ends the one before, wherever it stands. */
export class Player {
  private script?: Script;

  constructor(private readonly owner: Component) {}

  play(script: Script): void {
    this.script = script;
    const next = () => {
      if (this.script !== script) return;
      const { done, value } = script.next();
      // The script itself may have set off another one
      if (!done && this.script === script) this.owner.scheduleOnce(next, value);
    };
    next();
  }
}
