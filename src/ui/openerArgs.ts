import type { Component, Node } from '~/engine';
import type { Classes } from '~/modules.generated';
import type { OpenerName, openers, Row } from './openers';

/** What a panel's method takes; anything while the panel is still to come. */
type Taken<C, D> = C extends keyof Classes
  ? Classes[C][(D extends { method: infer M } ? M : 'init') & keyof Classes[C]] extends (
      ...args: infer A
    ) => unknown
    ? A
    : []
  : // biome-ignore lint/suspicious/noExplicitAny: nobody knows yet
    any[];

/** As many of them as the show function hands on. */
type First<A extends unknown[], N, Done extends unknown[] = [], Count extends 0[] = []> = A extends []
  ? Done
  : Count['length'] extends N
    ? Done
    : A extends [infer One, ...infer More]
      ? First<More, N, [...Done, One], [...Count, 0]>
      : A extends [(infer One)?, ...infer More]
        ? First<More, N, [...Done, One?], [...Count, 0]>
        : never;

/** The same with the node in which the panel stands, in the show function's own order. */
type Given<A extends unknown[], N, D> = D extends { values: unknown }
  ? []
  : D extends { pass: readonly [] }
    ? [place: Node]
    : D extends { pass: readonly [2, 1] }
      ? [A[1], A[0]]
      : D extends { pass: readonly [1, 3] }
        ? [A[0], place: Node, A[1]]
        : D extends { pass: readonly [2, ...unknown[]] }
          ? [place: Node, ...A]
          : First<A, N>;

/** The arguments of a show function: what its panel's `init` asks for. */
export type OpenerArgs<K extends OpenerName> =
  (typeof openers)[K] extends Row<infer C, infer N, infer D> ? Given<Taken<C, D>, N, D> : never;

/** The component of the panel that a show function opens. */
export type PanelOf<K extends OpenerName> = (typeof openers)[K]['component'] extends infer C extends
  keyof Classes
  ? Classes[C]
  : Component;
