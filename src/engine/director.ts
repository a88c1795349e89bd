import { Events } from './events';
import { guard } from './guard';
import { Node } from './node';
import { refit } from './prefab';
import { actions, timers } from './running';
import { screen } from './screen';
import { updates } from './updates';

export const STEP = 1 / 60;
/** Steps that one slow frame may catch up on. */
const MOST_STEPS = 4;

/** Turns the game: one scene at a time, 60 steps a second whatever the display does. */
class Director {
  readonly events = new Events();
  /** How much time a step stands for; timers, actions and animations follow it. */
  timeScale = 1;
  /** Steps a turn of the clock, 1 to 20: for looking through long flows quickly. */
  speed = 1;
  paused = false;
  /** Steps since the start. */
  steps = 0;
  scene = new Node('scene');
  /** The node on which everything stands: panels and toasts go on it, above the scene's own content. */
  canvas = new Node('Canvas');
  private left = 0;

  constructor() {
    this.scene.wake();
    screen.events.on('changed', this.fitCanvas, this);
    screen.events.on('covered', this.sink, this);
    this.setScene(new Node('empty'));
  }

  /** Ends the running scene and starts another; the new one's root becomes the canvas. */
  setScene(root: Node): void {
    for (const child of this.scene.children.slice()) child.destroy();
    this.canvas = root;
    root.name = 'Canvas';
    root.setSize(screen.width, screen.height);
    this.scene.addChild(root);
    this.events.emit('scene', root);
  }

  private fitCanvas(): void {
    refit(this.canvas);
    this.canvas.setSize(screen.width, screen.height);
  }

  /** The field that is written in has raised the canvas; it comes down once the keyboard has gone. */
  private sink(): void {
    if (!screen.covered) this.canvas.y = 0;
  }

  /** One display frame that took so many seconds. Answers how many steps it ran. */
  frame(seconds: number): number {
    if (this.paused) return 0;
    this.left = Math.min(this.left + seconds, MOST_STEPS * STEP + 1e-9);
    let ran = 0;
    while (this.left >= STEP - 1e-6) {
      this.left -= STEP;
      for (let i = 0; i < this.speed; i++) this.step();
      ran += this.speed;
    }
    return ran;
  }

  step(): void {
    const seconds = STEP * this.timeScale;
    this.steps++;
    updates.start();
    updates.update(seconds);
    guard(timers.step, timers, seconds);
    guard(actions.step, actions, seconds);
    if (this.events.has('step')) this.events.emit('step', seconds);
    // What came with this step is filled and laid out before it is drawn
    updates.start();
    updates.lateUpdate(seconds);
  }

  /** Runs game time without drawing: for tests and for skipping ahead. */
  run(seconds: number): void {
    for (let n = Math.round(seconds / STEP); n > 0; n--) this.step();
  }
}

export const director = new Director();
