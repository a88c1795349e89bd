import { type AttrLine, attrLines, decimals } from '~/data/attr/lines';
import modelData from '~/data/modelData';
import type { EquipMasterRow } from '~/data/rows';
import { masterLevel } from '~/data/vo/BattleHeroVo';
import type EquipVo from '~/data/vo/EquipVo';
import Lang from '~/words/Lang';

/** The masters that six pieces make together: of strengthening, refining and enchantment. */

type Pieces = readonly (EquipVo | undefined)[];

export interface Master {
  title: string;
  /** Of a hero whose pieces these are, in the order of their places. */
  level(pieces: Pieces): number;
  /** What a level is called, and what it asks of all pieces. */
  name(level: number): string;
  range(level: number): string;
  /** The last level that is told as the next one. */
  last: number;
  /** The bonus of a level beside that of the next. */
  lines(level: number): readonly [now: AttrLine[], next: AttrLine[]];
}

const ROWS = 4;

/** The lowest of all; with an empty place there is no master. */
const weakest = (pieces: Pieces, of: (piece: EquipVo) => number): number =>
  Math.min(...pieces.map(piece => (piece ? of(piece) : 0)));

type Effect = EquipMasterRow['effect'];

const fixed = ({ phyAtk = 0, magAtk = 0, phyDef = 0, magDef = 0, hpMax = 0 }: Effect = {}): AttrLine[] =>
  [
    [Lang[100047], Math.max(phyAtk, magAtk)] as const,
    [Lang[100048], phyDef] as const,
    [Lang[100049], magDef] as const,
    [Lang[100050], hpMax] as const,
  ].map(([name, value]) => ({ name, value }));

const flat =
  (row: (level: number) => EquipMasterRow | undefined): Master['lines'] =>
  level => {
    const now = row(level)?.effect;
    return [fixed(level ? now : {}), fixed((row(level + 1) ?? row(level))?.effect)];
  };

const enchanter = (level: number) => modelData.getEquipEnchantmentMasterByLv(level);

export const masters: { readonly [tab: number]: Master } = {
  1: {
    title: Lang[101091],
    level: pieces =>
      masterLevel(
        weakest(pieces, ({ LV }) => LV),
        modelData.getAllEquipMasterModel(),
      ),
    name: level => Lang[101102] + level + Lang[101100],
    range: level => Lang[101103] + 10 * level + Lang[101101],
    last: 15,
    lines: flat(level => modelData.getEquipMasterModel(level)),
  },
  2: {
    title: Lang[101092],
    level: pieces =>
      masterLevel(
        weakest(pieces, ({ enchantLevel }) => enchantLevel),
        modelData.getAllEquipEnchanceMasterModel(),
      ),
    name: level => Lang[101097] + level + Lang[101100],
    range: level => Lang[101098] + level + Lang[101101],
    last: 20,
    lines: flat(level => modelData.getEquipEnchanceMasterModel(level)),
  },
  3: {
    title: Lang[103030],
    level(pieces) {
      const level = weakest(pieces, ({ enchantmentLv }) => enchantmentLv);
      return enchanter(level) ? level : 0;
    },
    name: level => Lang[103065] + level + Lang[101100],
    range: level => Lang[103066] + level + Lang[101101],
    last: 21,
    lines(level) {
      const has = enchanter(level)?.prop ?? {};
      const next = enchanter(level + 1)?.prop ?? has;
      const now = Object.fromEntries(Object.keys(next).map(name => [name, has[name] ?? 0]));
      return [now, next].map(prop =>
        attrLines(prop, { rate: decimals(0) })
          .map(({ name, value }) => ({ name: `${name}：`, value }))
          .slice(0, ROWS),
      ) as [AttrLine[], AttrLine[]];
    },
  },
};
