import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import config, { addressAt } from '~/boot/config';
import { random, wallClock } from '~/engine';
import httpUtil, { type Answered, type Failed } from '~/net/httpUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { host } from './host';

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
  /** The random number stands before the signature. */
  isNumberFirst?: boolean;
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

export const digestOf = (text: string): string => bytesToHex(md5(utf8ToBytes(text)));

/** The call's address with its signature. */
export function signedAddress(
  { mod, op, cmd, signed = '', isNumberFirst, fields }: OpenCall,
  randnum: number,
  key = signingKey,
) {
  const digest = digestOf(`${cmd}${key}${signed}${randnum}`);
  const signature = isNumberFirst ? { randnum, key: digest } : { key: digest, randnum };
  const query = { mod, op, cmd, ...signature, ...fields };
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

const ATTEMPTS = 10;
const LONGEST_PAUSE = 8000;

/** Asks ten times, each time after a longer pause; then the player is told that nobody answers. */
export function askPatiently(ask: (failed: () => void) => void): void {
  let failures = 0;
  const next = () =>
    ask(() => {
      if (++failures === ATTEMPTS) uicreator.showToast(Lang[104323]);
      else wallClock.after(Math.min(LONGEST_PAUSE, 250 * 2 ** failures), next);
    });
  next();
}

const seconds = () => Math.floor(wallClock.now() / 1000);

/** Asks which number the channel has among all. */
export function askChannelNumber({ cch_id = '', app_id = '' }: ChannelIds, reply: Answered): void {
  const query = new URLSearchParams({
    tm: String(seconds()),
    cch_id: String(cch_id),
    app_id: String(app_id),
  });
  const service = host().settings?.channelService ?? 'channels.invalid';
  const address = addressAt('http', service, `common/GetLyId/index?${query}`);
  askPatiently(failed => httpUtil.get(address, '', reply, failed));
}

/** The player's account by the login server, which only the first step is told. */
let account: unknown;

/** Notes how far a new player has come. Nobody waits for the answer. */
export function recordStep(
  pf: number,
  {
    step = 1,
    accId,
    model = 'Unkown',
    time = seconds(),
  }: Partial<Record<'step' | 'time', number>> & {
    accId?: unknown;
    model?: string;
  },
): void {
  account = accId || account;
  const fields = { pf, step: 10_000 + step, device: String(account ?? ''), time, devicemodel: model };
  askOpenApi({ mod: 'mobilesync', op: 'loginRecord', cmd: 105_005, isNumberFirst: true, fields }, {});
}
