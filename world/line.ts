import cmdConfig, { type CommandName, type ReplyMessage, replyMessage } from '~/net/cmdConfig';
import { encode, type Fields } from '~/net/codec';
import { OK } from './refusal';

/** One frame on its way to a player. */
export interface Frame {
  cmd: number;
  result: number;
  body: Uint8Array;
}

/** A player's connection, whatever carries it. */
export class Line {
  userId?: number;
  /** Somebody signed in to the same role elsewhere. */
  isTakenOver = false;
  /** Commands that get no answer any more; "all" silences the whole line. */
  silent: readonly string[] = [];
  /** Milliseconds that every frame is held back. */
  delay = 0;
  /** When the last frame that was held back goes out, by a clock that nobody sets. */
  private due = 0;

  constructor(
    private readonly write: (frame: Frame) => void,
    readonly cut: () => void,
  ) {}

  send(frame: Frame): void {
    if (this.silent.includes('all') || this.silent.includes(cmdConfig[frame.cmd] ?? '')) return;
    const now = performance.now();
    this.due = Math.max(this.due, now + this.delay);
    if (this.due > now) setTimeout(this.write, this.due - now, frame);
    else this.write(frame);
  }

  /** Sends a message unasked. */
  push<N extends CommandName>(name: N, body: Fields<ReplyMessage<N>>): void {
    const cmd = cmdConfig[name];
    this.send({ cmd, result: OK, body: encode(replyMessage(cmd)!, body) });
  }
}
