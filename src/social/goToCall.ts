/*
 * Recognises chat messages that call for help and opens what answers them. A legion call opens the
 * support panel at once, while a raid is first looked up on the server by the message's two
 * parameters. Messages of other types do nothing.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Call } from '~/data/talk';
import type ChatVo from '~/data/vo/ChatVo';
import type { Component } from '~/engine';
import { showFind } from '~/officer/finds';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

const RAIDS_FROM = 36;

export const isCall = ({ type }: ChatVo): boolean => type === Call.Legion || type === Call.Raid;

/** Goes to where the sender of a message asks for help. */
export function goToCall(owner: Component, { type, param1, param2 }: ChatVo): void {
  if (type === Call.Legion) uicreator.showLegionSupportUI();
  if (type !== Call.Raid) return;
  act(owner, {
    // Level 35 still gets the text, level 36 passes.
    check: () => (gameRoleDataManager.roleVo.level < RAIDS_FROM ? Lang[100168] : undefined),
    send: ['getLookForInfo', { targetUserId: Number(param1), id: Number(param2) }],
    // An empty list leaves raid undefined, and nothing opens.
    ok: ({ list: [raid] }) => {
      if (raid) showFind(raid);
    },
    toasts: { [-1]: Lang[100169] },
  });
}
