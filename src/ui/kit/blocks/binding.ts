import type { Component, Name, Node, Options, Part } from '~/engine';

// How the blocks of prefab files bind their parts: the first argument names the component's member; '' leaves it alone.

/** Options of a node that holds others, with its own binding. */
export type Holder<C> = Options & { name?: Name<C, Node> };

type Names = string | readonly string[];

export const plain = (names: unknown): Names => (names ?? '') as Names;

/** Plain names of a holder bind its node. */
export const held = (names: unknown): Names => {
  const list = typeof names === 'string' ? (names ? [names] : []) : ((names as readonly string[]) ?? []);
  return list.map(name => (/^[@#]/.test(name) ? name : `@${name}`));
};

/** What calls the owner's method of that name; nothing without a name. */
export function caller(owner: Component, method: string | undefined): ((...args: unknown[]) => void)[] {
  const methods = owner as unknown as Record<string, ((...args: unknown[]) => void) | undefined>;
  return method ? [(...args) => methods[method]?.(...args)] : [];
}

export const part = <T extends Component>(
  type: new () => T,
  setup?: (made: T, owner: Component) => void,
): Part => ({ type, setup }) as Part;
