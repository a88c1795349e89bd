/*
 * Gives each rune from star 5 eleven rows, grades 0 to 10, with the id 100 × rune id + grade. The
 * added value is a quarter of the rune's initial value per grade, so grade 10 adds 2.5 times that
 * value. Only star 7 also raises allAttr.
 */
import type { RuneEnhanceRow } from '~/data/rows';
import { COINS, items, range, share, table } from './kit';
import Runes from './Runes';

/**
 * The row of this grade has no next one, so it consumes 0 and costs an empty string. Before it,
 * consume is 1 for grades 0 to 3, 2 for 4 to 7 and 3 for 8 and 9.
 */
const TOP = 10;

/** Grades of runes from star 5, from 0; `consume` and `cost` are those of the next grade. */
export default table<RuneEnhanceRow>(
  Object.values(Runes)
    .filter(({ star }) => star >= 5)
    .flatMap(({ id, star, initValue }) =>
      range(0, TOP).map(grade => ({
        id: 100 * id + grade,
        xmlId: id,
        grade,
        consume: grade < TOP ? 1 + Math.floor(grade / 4) : 0,
        cost: grade < TOP ? items([COINS, 10_000 * star * (grade + 1)]) : '',
        value: initValue
          .split(',')
          .map(value => share(0.25 * Number(value) * grade))
          .join(','),
        allAttr: star === 7 ? share(0.001 * grade) : 0,
      })),
    ),
);
