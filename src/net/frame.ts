/**
 * The two kinds of frames, all integers big-endian:
 * requests: command (2 bytes), time (4), length of the body (4), body;
 * replies and pushes: command (2), time (4), result (2, signed), length of the body (4), body.
 */
const REQUEST_HEAD = 10;
const REPLY_HEAD = 12;

export interface RequestFrame {
  cmd: number;
  /** Clock of the sender in milliseconds, modulo 2^32. */
  sendTime: number;
  body: Uint8Array;
}

export interface ReplyFrame extends RequestFrame {
  result: number;
}

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);

export function writeRequest(cmd: number, body: Uint8Array, time = Date.now()): Uint8Array<ArrayBuffer> {
  const frame = new Uint8Array(REQUEST_HEAD + body.length);
  const view = viewOf(frame);
  view.setUint16(0, cmd);
  view.setUint32(2, time % 2 ** 32);
  view.setUint32(6, body.length);
  frame.set(body, REQUEST_HEAD);
  return frame;
}

export function writeReply(
  cmd: number,
  result: number,
  body: Uint8Array,
  time = Date.now(),
): Uint8Array<ArrayBuffer> {
  const frame = new Uint8Array(REPLY_HEAD + body.length);
  const view = viewOf(frame);
  view.setUint16(0, cmd);
  view.setUint32(2, time % 2 ** 32);
  view.setInt16(6, result);
  view.setUint32(8, body.length);
  frame.set(body, REPLY_HEAD);
  return frame;
}

/** The body of a frame; nothing when fewer bytes came than it announces. Bytes behind it are ignored. */
function bodyOf(frame: Uint8Array, head: number): Uint8Array | undefined {
  const length = viewOf(frame).getUint32(head - 4);
  return length <= frame.length - head ? frame.subarray(head, head + length) : undefined;
}

/** Reads a request; nothing when it is cut short. */
export function readRequest(frame: Uint8Array): RequestFrame | undefined {
  if (frame.length < REQUEST_HEAD) return undefined;
  const body = bodyOf(frame, REQUEST_HEAD);
  const view = viewOf(frame);
  return body && { cmd: view.getUint16(0), sendTime: view.getUint32(2), body };
}

/** Reads a reply or push; nothing without a whole head, and no body when that is cut short. */
export function readReply(frame: Uint8Array): (Omit<ReplyFrame, 'body'> & { body?: Uint8Array }) | undefined {
  if (frame.length < REPLY_HEAD) return undefined;
  const view = viewOf(frame);
  return {
    cmd: view.getUint16(0),
    sendTime: view.getUint32(2),
    result: view.getInt16(6),
    body: bodyOf(frame, REPLY_HEAD),
  };
}
