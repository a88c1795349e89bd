import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import type { Player } from '../player';
import { dress, gather, team } from './outfit';

/** Counts that show whether numbers fit their places. */
const counts = [1, 12_345, 1_234_567_890];

const ids = (table: keyof TablesRecord): number[] => Object.keys(modelData.data?.[table] ?? {}).map(Number);

/** How each sample account is made. */
export const recipes: Record<string, (me: Player) => void> = {
  /** Level 1, without a name. */
  new(me) {
    Object.assign(me, { coins: 5000, diamond: 100, generalExp: 1000, new: true });
    gather(me, [1], 1);
    team(me, [1], 1);
  },

  /** In the middle of being shown around. */
  guide(me) {
    Object.assign(me, { userName: '小向导', level: 34, title: 3, coins: 200_000, diamond: 800 });
    Object.assign(me, { generalExp: 50_000, firstBattle: 1 });
    gather(me, [1, 2, 3, 4, 6, 10], 1);
    team(me, [1, 2, 3, 6], 30);
    dress(me, 4, 20);
  },

  /** Short of diamonds: shortages and locks show. */
  mid(me) {
    Object.assign(me, { userName: '半路人', level: 60, title: 10, vipLv: 2, coins: 350_000, diamond: 15 });
    Object.assign(me, { generalExp: 20_000, firstBattle: 1, totalRecharge: 320 });
    gather(me, [1, 2, 6, 7, 8, 12, 14, 17, 19], 1);
    gather(
      me,
      ids('Runes').filter(id => id < 80_500),
      1,
    );
    gather(me, [20_016, 20_112, 20_102, 60_003, 61_003, 62_003, 63_003, 52_003], 3);
    team(me, [8, 17, 19, 7, 12], 58);
    dress(me, 5, 50);
  },

  /** Everything is open, and there is plenty of all. */
  max(me) {
    Object.assign(me, { userName: '走遍天下', level: 180, title: 45, vipLv: 12, firstBattle: 1 });
    Object.assign(me, { coins: counts[2], diamond: counts[2], generalExp: counts[2], exp: 12_345 });
    Object.assign(me, { totalRecharge: 1_234_567, honor: 12_345, prestige: 500, feats: 12_345 });
    gather(
      me,
      ids('Generals').filter(id => id < 1000),
      2,
    );
    const things = ['Equipments', 'Runes', 'Gems', 'Relics', 'Magics', 'DragonBalls'] as const;
    for (const table of [...things, 'MagicWeapons', 'MatrixStones', 'Deeds'] as const)
      gather(me, ids(table), 2);
    const items = ids('Items').filter(id => id > 20_000);
    for (const [i, id] of items.entries()) gather(me, [id], counts[i % 3]);
    team(me, [22, 24, 9, 16, 8], 180, 30);
    dress(me, 7, 150);
  },
};
