import type { Node } from '~/engine';
import type { getTeamInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { onConnectionLost } from '~/net/waiting';
import Lang from '~/words/Lang';
import uicreator from './uicreator';

const OTHER_SERVER = -1;

/** The player whose team has been asked for: a second tap on the same face waits with the first. */
let asked = 0;
onConnectionLost(() => {
  asked = 0;
});

/** Asks for a player's team; that of another server may be refused. */
export function askForTeam(userId: number, good: (body: getTeamInfoBack) => void): void {
  if (asked === userId) return;
  asked = userId;
  serviceProxy.getTeamInfo({ userId }, ({ head: { result }, body }) => {
    if (asked === userId) asked = 0;
    if (result === 1) good(body);
    else if (result === OTHER_SERVER) uicreator.showToast(Lang[104131]);
  });
}

/**
 * Shows the team of the player whom a face or a name stands for. With a parent the panel stands there and goes with it.
 * `known` comes before it.
 */
export function lookAtTeam({ userId }: { readonly userId: number }, parent?: Node, known?: () => void): void {
  askForTeam(userId, body => {
    known?.();
    uicreator.showOtherGeneralUI(body, parent);
  });
}
