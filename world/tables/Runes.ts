/*
 * Crosses every star with eight signs to make the runes. The sign decides the attributes and the
 * first share, the star scales that share through worth. RuneEnhances and RuneEnchantments build
 * their own rows from these, reading the id, star and comma-separated lists, so a change here
 * carries over to both.
 */
import type { RuneRow } from '~/data/rows';
import { ATK, HP, MAG_DEF, neat, PHY_DEF, share, stars, table, things, worth } from './kit';

/** Name of the sign, attributes, share at level 0. A level adds a tenth of it. */
const signs: [sign: string, attribute: string, first: number][] = [
  ['炎', ATK, 0.04],
  ['岩', PHY_DEF, 0.04],
  ['潮', MAG_DEF, 0.04],
  ['木', HP, 0.04],
  ['镜', '10036', 0.01],
  ['雷', '10037', 0.01],
  ['星', '10039', 0.01],
  ['风', '10040', 0.01],
];
/**
 * Indexed by star; the two blanks keep the first name at star 2.
 */
const grades = ['', '', '粗刻', '精刻', '秘刻', '古刻', '圣刻', '神刻'];

/** Runes raise attributes by shares: id 80000 + 100 × star + sign. */
export default table<RuneRow>(
  stars.flatMap(star =>
    signs.map(([sign, attribute, first], i) => {
      // Growth is a tenth of this already rounded share, not of the raw product.
      const value = share(first * worth(star));
      // Repeats one number for each attribute id, so that initValue and grow stay as long as
      // attribute. The enchantments pair ids with growth by index and would get NaN from a shorter
      // list.
      const list = (one: number) => attribute.split(',').fill(String(one)).join(',');
      // The third sign at star 5 has id 80503. Decomposition doubles with each star, 2⁴ = 16 at
      // star 5, while offerExp grows 2.5 times, both before neat.
      return {
        id: 80_001 + 100 * star + i,
        name: `${grades[star]}·${sign}`,
        star,
        rarity: 0,
        icon: `icon/rune/${i + 1}`,
        attribute,
        initValue: list(value),
        grow: list(share(value / 10)),
        allAttrBase: star === 7 ? 0.01 : 0,
        allAttrGrow: star === 7 ? 0.0005 : 0,
        offerExp: neat(20 * 2.5 ** (star - 2)),
        desc: `石头上刻着“${sign}”字，贴近耳边能听见声音。`,
        decompose: things([2, 20179, neat(2 ** (star - 1))]),
      };
    }),
  ),
);
