import type { Component, Prefab } from '~/engine';

/** Builds a block's prefab once for each way it can look; `look` holds plain values. */
export function perLook<Look extends object, C extends Component>(
  build: (look: Look) => Prefab<C>,
): (look: Look) => Prefab<C> {
  const made = new Map<string, Prefab<C>>();
  return look => {
    const key = JSON.stringify(look);
    const prefab = made.get(key) ?? build(look);
    made.set(key, prefab);
    return prefab;
  };
}
