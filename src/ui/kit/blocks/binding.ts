import type { Component, Method, Name, Node, Options, Part } from '~/engine';
import gameContext from '~/ui/gameContext';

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

/** What a tap does: the component's method of that name, something like `closePanel`, or '' for nothing. */
export type Tap<C> = Method<C> | '' | ((owner: Component) => void);

/** For the cross and for plain buttons: closes the panel, by its own `onClose` where it has one. */
export function closePanel(owner: Component & { onClose?(): void }): void {
  if (owner.onClose) owner.onClose();
  else gameContext.closePanel(owner.node);
}

/** What calls that; a method that the component lacks is told at once, not by a button that does nothing. */
export function caller(
  owner: Component,
  tap: string | ((owner: Component) => void) | undefined,
): ((...args: unknown[]) => void)[] {
  if (!tap) return [];
  if (typeof tap === 'function') return [() => tap(owner)];
  const methods = owner as unknown as Record<string, (...args: unknown[]) => void>;
  if (typeof methods?.[tap] !== 'function')
    throw new Error(`${owner?.constructor.name} has no method ${tap}`);
  return [(...args) => methods[tap]!(...args)];
}

export const part = <T extends Component>(
  type: new () => T,
  setup?: (made: T, owner: Component) => void,
): Part => ({ type, setup }) as Part;
