import { attrOfId } from './AttrBag';

/** Keeps what was worked out of a table row for as long as there is the row. */
export function perRow<Row extends object, Value>(work: (row: Row) => Value): (row: Row) => Value {
  const known = new WeakMap<Row, Value>();
  return row => {
    let value = known.get(row);
    if (value === undefined) {
      value = work(row);
      known.set(row, value);
    }
    return value;
  };
}

/** The numbers of a text such as "12,0.5". */
export const numbers = (list: string | number | undefined): number[] =>
  `${list ?? ''}`.split(',').map(piece => Number(piece) || 0);

/** Attributes by number and their values, two lists beside each other. Numbers that name nothing are left out. */
export function attrPairs(
  ids: string | number | undefined,
  values: string | number | undefined,
): [name: string, value: number][] {
  const amounts = numbers(values);
  return `${ids ?? ''}`.split(',').flatMap((id, at) => {
    const name = attrOfId(id.trim());
    return name ? [[name, amounts[at] ?? 0] as [string, number]] : [];
  });
}
