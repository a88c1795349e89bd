/*
 * Lets two speakers slide in one after the other, say their line and slide out again, then removes
 * itself and reports back. progress is the index shared by speakers, bubbles, lines and places, so
 * these have to keep the same order. speak runs once for each speaker and is called again when
 * that one has left; when no speaker remains, it closes.
 */
import { Component, call, ease, elasticIn, isValid, moveTo, type Node, quintIn, sequence } from '~/engine';
import gameContext from '~/ui/gameContext';
import type TextReveal from './TextReveal';

const MOVE = 0.6;
/** Seconds to read what was said. */
const READING = 1;
/** Where the two wait outside, and where they speak. */
const places = [
  { outside: -520, inside: -172 },
  { outside: 602, inside: 37 },
] as const;

/** Both sides call something across the field before the first battle begins. */
export default class HedgingUI extends Component {
  dialogue_first!: Node;
  dialogue_second!: Node;
  /** Their bubbles, and what is written there. */
  bubbles: Node[] = [];
  lines: TextReveal[] = [];
  /** Who speaks. */
  progress = 0;
  private done?: () => void;

  init(done?: () => void): void {
    this.done = done;
    this.progress = 0;
    this.speakers.forEach((speaker, i) => {
      speaker.x = places[i]!.outside;
      this.bubbles[i]!.active = false;
    });
    this.speak();
  }

  private get speakers(): Node[] {
    return [this.dialogue_first, this.dialogue_second];
  }

  private speak(): void {
    const at = this.progress;
    const speaker = this.speakers[at];
    if (!speaker) {
      this.close();
      return;
    }
    const { outside, inside } = places[at]!;
    // The index is held in at, since progress moves on only once the speaker is outside again.
    const leave = () => {
      this.bubbles[at]!.active = false;
      const next = call(() => {
        this.progress++;
        this.speak();
      });
      speaker.runAction(sequence(ease(moveTo(MOVE, outside, speaker.y), elasticIn(2)), next));
    };
    // Listens before the line is played, so that its end cannot be missed.
    this.lines[at]!.node.once('over', () => this.scheduleOnce(leave, READING));
    const say = call(() => {
      this.bubbles[at]!.active = true;
      this.lines[at]!.play();
    });
    speaker.runAction(sequence(ease(moveTo(MOVE, inside, speaker.y), quintIn), say));
  }

  private close(): void {
    const hub = gameContext.mainCity;
    // The city or either node may be absent or already destroyed, so each is checked before it is
    // hidden.
    for (const node of [hub?.focussing?.node, hub?.hollow_bg]) if (isValid(node)) node.active = false;
    this.node.destroy();
    this.done?.();
  }
}
