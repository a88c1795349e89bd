/** Length of a round in seconds. */
export const ROUND = 0.1;
/** Sums of steps never meet a round time exactly. */
const SLACK = 1e-6;

/** What the beat drives. */
export interface Beaten {
  /** Plays the next round, or ends the battle when none is left. */
  tick(): void;
  /** Goes on with what a pause has left of the round at play. */
  resume(): void;
}

/** The beat of a battle: a tick every tenth of a second, whatever its animations are doing. */
export class Rounds {
  /** Begun and not stopped for good. */
  running = false;
  private paused = false;
  private left = 0;

  constructor(private readonly beaten: Beaten) {}

  start(): void {
    this.running = true;
    this.left = 0;
  }

  /** Nothing more happens; resuming doesn't help. */
  stop(): void {
    this.running = false;
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    if (!this.paused) return;
    this.paused = false;
    if (this.running) this.beaten.resume();
  }

  step(seconds: number): void {
    if (this.paused) return;
    this.left -= seconds;
    while (this.running && !this.paused && this.left < SLACK) {
      this.left += ROUND;
      this.beaten.tick();
    }
    if (this.left < 0) this.left = 0;
  }
}
