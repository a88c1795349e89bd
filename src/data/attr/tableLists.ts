import { attrOfId } from './AttrBag';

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
