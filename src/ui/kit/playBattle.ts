import type { Component } from '~/engine';
import type { FightDataBack } from '~/net/messages.generated';
import { onConnectionLost } from '~/net/netEngine';
import gameContext from '../gameContext';
import uicreator from '../uicreator';
import { type Action, type Answer, act, type Request } from './act';

type Challenge<R extends Request> = Pick<Action<R>, 'check' | 'send' | 'toasts' | 'good' | 'failed'>;

/** How a mode challenges somebody, and what it makes of the outcome. */
export interface BattleAction<R extends Request> extends Challenge<R> {
  /** Where the answer has the record of the battle; its `fightData`, or the answer itself, when not given. */
  record?(body: Answer<R>): FightDataBack | undefined;
  /** Fields that the record must have for this mode, such as another `fightType`. */
  as?(body: Answer<R>): Partial<FightDataBack>;
  /** Takes in what the answer tells, before anything is played. */
  ok?(body: Answer<R>, isWon: boolean): void;
  /** True leads straight to the result. */
  skips?(body: Answer<R>): boolean;
  /** The battle was left, skipped, or could not be played: time to refresh the panel. */
  ended?(body: Answer<R>, isWon: boolean): void;
}

function recordIn(body: object): FightDataBack | undefined {
  if ('fightData' in body) return body.fightData as FightDataBack | undefined;
  return 'roundList' in body ? (body as FightDataBack) : undefined;
}

/**
 * The one way into a battle for the button of a panel. The city counts as fighting from before the challenge is sent
 * until the battle is left; a refusal, an answer without a battle and a lost connection set it free again. Answers
 * whether the challenge was sent.
 */
export function playBattle<R extends Request>(panel: Component, battle: BattleAction<R>): boolean {
  const hub = gameContext.mainCity;
  if (hub?.checkIsFighting?.()) return false;
  const { check, send, toasts, good } = battle;

  let isAsked = false;
  const release = () => {
    stop();
    if (isAsked && hub) hub.isFighting = false;
    isAsked = false;
  };
  const stop = onConnectionLost(release);

  const play = (body: Answer<R>) => {
    const found = battle.record ? battle.record(body) : recordIn(body);
    const record = found && { ...found, ...battle.as?.(body) };
    const flag = record?.fightResult?.winResult ?? 1;
    const isWon = flag === 0;
    battle.ok?.(body, isWon);
    const ended = () => battle.ended?.(body, isWon);
    if (!record || !hub?.fight || battle.skips?.(body)) {
      release();
      const context = { fightData: record, resultData: body };
      if (record) uicreator.showFightResultUI(record, context, record.fightType, undefined, flag);
      ended();
      return;
    }
    stop();
    const context = hub.fight(record, ended) as { resultData?: unknown } | undefined;
    if (context) context.resultData = body;
  };

  const isSent = act<R>(panel, {
    check: () => {
      const objection = check?.();
      // From here on nobody else begins a battle
      if (objection === undefined && hub) isAsked = hub.isFighting = true;
      return objection;
    },
    send,
    toasts,
    good,
    ok: play,
    failed: (result, body) => {
      release();
      battle.failed?.(result, body);
    },
  });
  if (!isSent) release();
  return isSent;
}
