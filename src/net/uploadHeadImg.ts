/*
 * Packs a picture and a record about it into one binary frame and sends it over a short-lived
 * WebSocket. The upload first checks the configured address, then builds the frame, opens the
 * socket and writes the frame in pieces once it is open. The first message, an error or the
 * time-out ends the connection, and only an answer that parses as JSON reaches the callback.
 */
import config from '~/boot/config';
import { wallClock } from '~/engine/clock';
import { guard } from '~/engine/guard';
import { isSafe, shown } from './address';

export interface HeadImage {
  buffer: ArrayBuffer | Uint8Array;
  width: number;
  height: number;
}

const START = 0xaa;
const END = 0xdd;
const PIECE = 4096;
const TIME_OUT = 15_000;

/** Start byte, length and text of the record, length and bytes of the picture, end byte. */
export function headImageFrame(
  player: { playerId: number; sid: string },
  image: HeadImage,
): Uint8Array<ArrayBuffer> {
  // An ArrayBuffer is viewed in place, while a Uint8Array is copied; either way the length counts
  // bytes.
  const picture = new Uint8Array(image.buffer);
  const record = {
    head: { userId: player.playerId, userKey: player.sid },
    body: { channel: 'MQQ', type: 'png', size: picture.length, width: image.width, height: image.height },
  };
  const text = new TextEncoder().encode(encodeURI(JSON.stringify(record)));
  // The ten are two marker bytes and two lengths of four bytes. With 200 bytes of text and 300 of
  // picture the frame has 510, and the picture starts at 209. DataView writes the lengths
  // big-endian.
  const frame = new Uint8Array(10 + text.length + picture.length);
  const view = new DataView(frame.buffer);
  view.setUint8(0, START);
  view.setUint32(1, text.length);
  frame.set(text, 5);
  view.setUint32(5 + text.length, picture.length);
  frame.set(picture, 9 + text.length);
  view.setUint8(frame.length - 1, END);
  return frame;
}

/** Sends a head image over a connection of its own and hands on the answer. */
export default function uploadHeadImg(
  player: { playerId: number; sid: string },
  image: HeadImage,
  callback: (reply: unknown) => void,
): void {
  const address = config.uploadImg ?? '';
  if (!isSafe(address)) {
    console.error(`no secure address for head images: "${shown(address)}"`);
    return;
  }
  const frame = headImageFrame(player, image);
  const socket = new WebSocket(address);
  // Counted from the creation of the socket, so connecting and sending use up the same 15 seconds.
  const cancel = wallClock.after(TIME_OUT, () => socket.close());
  const end = () => {
    cancel();
    // Taken off before closing, so a second message can't call back again.
    socket.onmessage = null;
    socket.close();
  };
  socket.onopen = () => {
    // slice stops at the end of the frame, so the last piece may be short: 4097 bytes go as 4096
    // and 1.
    for (let at = 0; at < frame.length; at += PIECE) socket.send(frame.slice(at, at + PIECE));
  };
  socket.onerror = end;
  // A close without an answer only stops the timer; the callback is not told.
  socket.onclose = cancel;
  socket.onmessage = ({ data }) => {
    // Comes before parsing, so that a broken answer also closes the connection.
    end();
    try {
      const reply = JSON.parse(String(data));
      guard(callback, undefined, reply);
    } catch {
      console.error('the answer to a head image is no record');
    }
  };
}
