/** Seconds that a battle has left. It stands still with the rounds. */
export class Countdown {
  running = false;
  private wait = 0;

  constructor(
    /** What is shown. */
    public left: number,
    private readonly changed: (left: number) => void,
    private readonly over: () => void,
  ) {}

  /** The first second counts as soon as it runs. */
  step(seconds: number): void {
    if (!this.running) return;
    this.wait -= seconds;
    while (this.running && this.wait < 1e-6) {
      this.wait += 1;
      if (--this.left >= 0) this.changed(this.left);
      else {
        this.left = 0;
        this.running = false;
        this.over();
      }
    }
  }
}
