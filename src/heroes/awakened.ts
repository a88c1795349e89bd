import { exact, percent } from '~/data/attr/numbers';
import type { GeneralAwakenRow } from '~/data/rows';
import Lang from '~/words/Lang';

type Grade = Pick<GeneralAwakenRow, 'type' | 'value' | 'allEffect'>;

/** Attributes that awakening raises, by the ids of the tables; of the others nothing is told. */
const flats: { readonly [id: string]: string | undefined } = {
  10022: Lang[100019],
  10028: Lang[100019],
  10025: Lang[100020],
  10031: Lang[100021],
  10041: Lang[100093],
};
const rates: { readonly [id: string]: string | undefined } = {
  10039: Lang[100023],
  10040: Lang[100024],
  10037: Lang[100025],
  10036: Lang[100026],
  10034: Lang[100027],
  10035: Lang[100028],
};

const GAP = '     ';

/** A grade holds what all grades so far give together: what it adds to the one before, by attribute. */
function* risesOf(grade: Grade, before?: Grade): Generator<[id: string, rise: number]> {
  const valuesOf = ({ type, value }: Grade): [string, number][] => {
    const values = value.split(',').map(Number);
    return type.split(',').map((id, i) => [id, values[i] ?? 0]);
  };
  const held = new Map(before && valuesOf(before));
  for (const [id, value] of valuesOf(grade)) {
    const rise = exact(value - (held.get(id) ?? 0));
    if (rise > 0) yield [id, rise];
  }
}

/** What all attributes rise by; the first grade's share isn't told. */
const allRise = (grade: Grade, before?: Grade): number =>
  before ? Math.max(0, exact(grade.allEffect - before.allEffect)) : 0;

/** "攻击 + 150     命中 + 1.50%     全属性 + 2.00%". */
export function gainText(grade: Grade, before?: Grade): string {
  let text = '';
  for (const [id, rise] of risesOf(grade, before)) {
    if (flats[id]) text += `${flats[id]} + ${rise}${GAP}`;
    else if (rates[id]) text += `${rates[id]} + ${percent(rise, 2)}%${GAP}`;
  }
  const all = allRise(grade, before);
  return all ? `${text}${Lang[101334].trimEnd()} ${percent(all, 2)}%` : text;
}

/** So many losses leave room beside them. */
const FITTING = 3;
const cutPercent = (share: number): number => Math.floor(exact(10_000 * share)) / 100;

/** What giving the grade up takes away: "攻击 - 150     命中：-1.5%". */
export function lossText(grade: Grade, before?: Grade): string {
  const losses = [...risesOf(grade, before)].flatMap(([id, rise]) => {
    if (flats[id]) return `${flats[id]} - ${rise}`;
    return rates[id] ? `${rates[id]}：-${cutPercent(rise)}%` : [];
  });
  const all = allRise(grade, before);
  const parts = [losses.join(GAP), all ? `${Lang[101336]}${cutPercent(all)}%` : ''].filter(Boolean);
  return parts.join(losses.length > FITTING ? '\n' : GAP);
}

const FIRST_GRADES = 10;

/** The grades beyond the tenth are shown once the tenth is reached. */
export const shownGrades = <Row>(grades: readonly Row[], reached: number): readonly Row[] =>
  reached < FIRST_GRADES ? grades.slice(0, FIRST_GRADES) : grades;
