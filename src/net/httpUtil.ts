import { wallClock } from '~/engine/clock';
import { guard } from '~/engine/guard';
import { secured, shown } from './address';

const TIME_OUT = 15_000;

// biome-ignore lint/suspicious/noExplicitAny: each server has its own answers, which their callers check
export type Answered = (reply: any) => void;
/** The status of a failed request; 0 when there was no answer. */
export type Failed = (request: { status: number }) => void;

type Rest = [
  url: string,
  body?: string,
  onReply?: Answered,
  onFailure?: Failed,
  headers?: Record<string, string>,
];

class HttpUtil {
  /** Hands on the answer as a record. Anything else, an empty or broken body too, is a failure. */
  request(
    method: string,
    url: string,
    body?: string,
    onReply?: Answered,
    onFailure?: Failed,
    headers: Record<string, string> = {},
  ): void {
    const abort = new AbortController();
    const request = { status: 0 };
    let over = false;
    const settle = (end: () => void) => {
      if (over) return;
      over = true;
      cancel();
      console.info(`http ${method} ${shown(url)} ${request.status}`);
      end();
    };
    const fail = () => settle(() => guard(onFailure, undefined, request));
    const cancel = wallClock.after(TIME_OUT, () => {
      fail();
      abort.abort();
    });

    const ask = async () => {
      const answer = await fetch(secured(url), {
        method,
        headers,
        body: body || undefined,
        signal: abort.signal,
      });
      request.status = answer.status;
      const reply: unknown = answer.ok ? await answer.json() : undefined;
      if (!reply || typeof reply !== 'object') throw new Error('no record');
      return reply;
    };
    ask().then(reply => settle(() => guard(onReply, undefined, reply)), fail);
  }

  get(...rest: Rest): void {
    this.request('GET', ...rest);
  }
  post(...rest: Rest): void {
    this.request('POST', ...rest);
  }
  put(...rest: Rest): void {
    this.request('PUT', ...rest);
  }
}

export type { HttpUtil };
export default new HttpUtil();
