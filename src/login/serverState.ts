import type { ServerInfo } from '~/data/gameRoleDataManager';
import type { Sprite } from '~/engine';
import Lang from '~/words/Lang';

/** How busy a server is: the lamp of each state, and the text beside it. */
const states: Record<number, { lamp: string; text: 103002 | 103003 | 103004 } | undefined> = {
  1: { lamp: 'green', text: 103002 },
  2: { lamp: 'red', text: 103003 },
  3: { lamp: 'green', text: 103002 },
  4: { lamp: 'grep', text: 103004 },
};

export const showState = (lamp: Sprite, { state }: ServerInfo): void =>
  lamp.setFrame('selectSer', states[state]?.lamp ?? '');

/** Closed servers have no text. */
export function stateText({ state }: ServerInfo): string {
  const { text } = states[state] ?? {};
  return text ? Lang[text].trim() : '';
}
