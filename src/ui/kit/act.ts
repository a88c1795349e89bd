import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import timeUtil from '~/data/timeUtil';
import { Component } from '~/engine';
import type { Body, Fields } from '~/net/codec';
import { forget, onConnectionLost } from '~/net/netEngine';
import type { Reply } from '~/net/SendData';
import type { bodyRequests, callbackRequests } from '~/net/schema.generated';
import serviceProxy from '~/net/serviceProxy';
import Lang from '~/words/Lang';
import uicreator from '../uicreator';
import { answered, awaitAnswer } from './awaited';

type WithFields = typeof bodyRequests;
type Bare = typeof callbackRequests;
/** The requests of `serviceProxy`: with the command's fields, or with nothing. */
export type Request = keyof WithFields | keyof Bare;
type Rest<R extends Request> = R extends keyof WithFields ? readonly [fields: Fields<WithFields[R]>] : [];
export type Answer<R extends Request> = R extends keyof WithFields
  ? Body<`${WithFields[R]}Back`>
  : R extends keyof Bare
    ? Body<`${Bare[R]}Back`>
    : never;

/** A request and its fields, as data. */
export type Sent = { [R in Request]: readonly [request: R, ...fields: Rest<R>] }[Request];

export interface Action<R extends Request> {
  /** What speaks against it, as the toast that tells so; '' stops it silently. */
  check?(): string | undefined;
  /** Its price in diamonds: without them the player is told where to get some. */
  diamonds?: number;
  /** The request and its fields. */
  send: readonly [request: R, ...fields: Rest<R>];
  /** Records the success; runs also when the panel has been closed meanwhile. */
  ok?(body: Answer<R>, reply: Reply<Answer<R>>): void;
  /** Any other result, also when the panel has been closed meanwhile. */
  failed?(result: number, body: Answer<R>): void;
  /** Draws the new state; only while the panel is there. */
  redraw?(): void;
  /** What is said after other results; `other` after those that aren't listed, also by their number. */
  toasts?: { readonly [result: number]: string; readonly other?: string | ((result: number) => string) };
  /** Seconds until it can be sent again; who presses earlier is asked to wait. */
  pause?: number;
  /** Results that mean success. */
  good?: readonly number[];
}

type Callback = (reply: Reply) => void;

/** On a panel's node: the requests whose answers its buttons wait for. */
export class Requests extends Component {
  private readonly open = new Map<string, Callback>();
  /** When those that were sent can be sent again. */
  readonly rests = new Map<string, number>();

  attached(): void {
    onConnectionLost(() => this.open.clear(), this);
  }
  /** The panel is shown anew: every button can be pressed, and what waits unsent is not sent any more. */
  onEnable(): void {
    for (const callback of this.open.values()) if (forget(callback)) answered(callback);
    this.open.clear();
  }

  isOpen(button: string): boolean {
    return this.open.has(button);
  }
  /** Something is awaited: for panels whose buttons all act on the same thing, which no request names. */
  get isBusy(): boolean {
    return this.open.size > 0;
  }
  begin(button: string, callback: Callback): void {
    this.open.set(button, callback);
  }
  /** An answer that comes late leaves a newer request alone. */
  end(button: string, callback: Callback): void {
    if (this.open.get(button) === callback) this.open.delete(button);
  }
}

/** The guard of a panel, made with its first request. */
export const requestsOf = (panel: Component): Requests =>
  panel.node.getComponent(Requests) ?? panel.node.addComponent(Requests);

/**
 * What a button of a panel does on the server: checks, sends, records, tells what went wrong. While the answer
 * is awaited, the same command isn't sent again; `button` tells several buttons with one command apart.
 * Answers whether it was sent.
 */
export function act<R extends Request>(
  panel: Component,
  action: Action<R>,
  button?: string | number,
): boolean {
  const [name, fields] = action.send as readonly unknown[] as [R, object?];
  const key = `${name} ${button ?? ''}`;
  const requests = requestsOf(panel);
  if (requests.isOpen(key)) return false;
  const now = timeUtil.getCurTime();
  const isEarly = now < (requests.rests.get(key) ?? 0);
  const objection = action.check?.() ?? (isEarly ? Lang[101465] : undefined);
  if (objection !== undefined) {
    if (objection) uicreator.showToast(objection);
    return false;
  }
  const { good = [1], toasts = {}, diamonds = 0, pause } = action;
  if (gameRoleDataManager.roleVo.gold < diamonds) {
    uicreator.showInsufficientPanel(ItemXmlId.GOLD);
    return false;
  }
  if (pause) requests.rests.set(key, now + pause);
  const callback: Callback = reply => {
    requests.end(key, callback);
    answered(callback);
    const { result } = reply.head;
    if (good.includes(result)) {
      action.ok?.(reply.body as Answer<R>, reply as Reply<Answer<R>>);
      if (panel.isValid) action.redraw?.();
      return;
    }
    action.failed?.(result, reply.body as Answer<R>);
    const text = (toasts[result] as string | undefined) ?? toasts.other;
    if (text) uicreator.showToast(typeof text === 'function' ? text(result) : text);
  };
  requests.begin(key, callback);
  awaitAnswer(name, callback, panel);
  const send = serviceProxy[name] as (...args: unknown[]) => void;
  if (fields) send(fields, callback);
  else send(callback);
  return true;
}
