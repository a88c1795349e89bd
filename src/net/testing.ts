import { HandClock, useClock } from '~/engine/clock';
import { type CommandName, default as cmdConfig, replyMessage } from './cmdConfig';
import { decode, encode, type Fields } from './codec';
import { readRequest, writeReply } from './frame';

/** Stands in for the browser's WebSocket; a test plays the server. */
export class FakeSocket {
  static all: FakeSocket[] = [];
  static get last(): FakeSocket {
    return FakeSocket.all.at(-1)!;
  }

  binaryType = '';
  onopen?: (() => void) | null;
  onerror?: (() => void) | null;
  onclose?: (() => void) | null;
  onmessage?: ((event: { data: unknown }) => void) | null;
  /** The requests written so far, as the server reads them. */
  readonly sent: { name: CommandName; body: unknown }[] = [];
  isClosed = false;

  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }

  get names(): string[] {
    return this.sent.map(request => request.name);
  }

  send(frame: Uint8Array): void {
    const request = readRequest(frame)!;
    const name = cmdConfig[request.cmd]!;
    this.sent.push({ name, body: decode(name, request.body) });
  }

  close(): void {
    this.isClosed = true;
  }

  open(): void {
    this.onopen?.();
  }

  refuse(): void {
    this.onerror?.();
    this.onclose?.();
  }

  /** A reply or push; success unless told otherwise. */
  answer<M extends string>(name: CommandName, result = 1, body?: Fields<M>): void {
    const cmd = cmdConfig[name];
    this.bytes(writeReply(cmd, result, encode(replyMessage(cmd)!, body ?? {})));
  }

  bytes(frame: Uint8Array): void {
    this.onmessage?.({ data: frame.slice().buffer });
  }
}

let day = 1_700_000_000_000;

/** Puts a clock to turn by hand behind the game's; each starts a day later than the one before. */
export function takeClock(): HandClock {
  day += 86_400_000;
  const clock = new HandClock(day);
  useClock(clock);
  return clock;
}
