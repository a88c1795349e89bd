/**
 * Fills the places marked `%s` in order. A value without a place follows the text after a blank ("经验值： 35"),
 * a place without a value stays. Values are never searched for places themselves.
 */
export function format(text: string, ...values: (string | number)[]): string {
  const [start, ...rest] = text.split('%s');
  const filled = rest.map((piece, at) => `${at < values.length ? values[at] : '%s'}${piece}`);
  return [start + filled.join(''), ...values.slice(rest.length)].join(' ');
}
