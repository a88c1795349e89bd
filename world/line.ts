import cmdConfig, { type CommandName, replyMessage } from '~/net/cmdConfig';
import { encode } from '~/net/codec';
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

  constructor(readonly send: (frame: Frame) => void) {}

  /** Sends a message unasked. */
  push(name: CommandName, body: object): void {
    const cmd = cmdConfig[name];
    this.send({ cmd, result: OK, body: encode(replyMessage(cmd)!, body) });
  }
}
