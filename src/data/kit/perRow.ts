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
