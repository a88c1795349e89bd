type Both<Parts extends readonly object[]> = Parts extends readonly [
  infer First,
  ...infer Rest extends object[],
]
  ? First & Both<Rest>
  : unknown;

/** Puts the members of all parts onto the first. `Object.assign` forgets the type beyond four parts. */
export const join = <const Parts extends readonly [object, ...object[]]>(...parts: Parts): Both<Parts> =>
  Object.assign(...(parts as unknown as [object])) as Both<Parts>;
