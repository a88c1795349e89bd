import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import config from '~/boot/config';
import { random } from '~/engine';
import httpUtil, { type Answered, type Failed } from '~/net/httpUtil';

/** The publisher's shared key comes with the build: VITE_SIGNING_KEY. */
const signingKey: string = import.meta.env?.VITE_SIGNING_KEY ?? '';

/** The publisher's numbers of the app and of the channel that it came through. */
export interface ChannelIds {
  app_id?: number | string;
  cch_id?: number | string;
}

export interface OpenCall {
  mod: string;
  op: string;
  cmd: number;
  /** What the call adds to the signed text. */
  signed?: string;
  /** What follows the signature, in this order. */
  fields: Record<string, string | number | undefined>;
}

export interface Answers {
  reply?: Answered;
  failed?: Failed;
}

/** App and channel as one number. */
export function channelCode({ app_id, cch_id }: ChannelIds, appId: number, channelId: number): number {
  return (Number(app_id || appId) % 10_000) * 1000 + Number(cch_id || channelId);
}

/** The call's address with its signature. */
export function signedAddress(
  { mod, op, cmd, signed = '', fields }: OpenCall,
  randnum: number,
  key = signingKey,
) {
  const digest = bytesToHex(md5(utf8ToBytes(`${cmd}${key}${signed}${randnum}`)));
  const query = { mod, op, cmd, key: digest, randnum, ...fields };
  const texts = Object.entries(query).map(([name, value]) => [name, String(value ?? '')]);
  return `${config.nalApiServer}?${new URLSearchParams(texts)}`;
}

/** Asks the publisher's open interface. */
export function askOpenApi(call: OpenCall, { reply, failed }: Answers): void {
  httpUtil.get(signedAddress(call, 100_000 + Math.floor(random() * 900_000)), '', reply, failed);
}

/** The notice board of a channel. */
export function askNotice(pf: number, answers: Answers): void {
  askOpenApi({ mod: 'bulletinboard', op: 'bulletinboard', cmd: 101_002, fields: { pf } }, answers);
}
