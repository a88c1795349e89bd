declare global {
  /** How the mini-game platform started the game; the query comes from whoever made the link. */
  var onShowArgs: { scene?: number; query?: Record<string, unknown> } | undefined;
}

const LONGEST_QUERY = 1000;

/** What a login tells of the launch: who invited the player and, for a new account, the whole query. */
export function launchFields(isNew: boolean): { inviter: string; args: string } {
  const query = globalThis.onShowArgs?.query;
  const inviter = String(query?.sharePlayerId ?? '');
  const args = isNew && query ? JSON.stringify(query) : '';
  return {
    inviter: /^\d{1,15}$/.test(inviter) ? inviter : '',
    args: args.length <= LONGEST_QUERY ? args : '',
  };
}
