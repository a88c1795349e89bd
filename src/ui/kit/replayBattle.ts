import type { Component } from '~/engine';
import type { Action, Request } from './act';
import { playBattle } from './playBattle';

/**
 * Shows a battle that was fought before: `send` asks for its record, `fightType` is one of the `…_PLAYBACK` types,
 * which end without a result. Answers whether it was asked for.
 */
export const replayBattle = <R extends Request>(
  panel: Component,
  fightType: number,
  send: Action<R>['send'],
  toasts?: Action<R>['toasts'],
): boolean => playBattle<R>(panel, { send, toasts, as: () => ({ fightType }) });
