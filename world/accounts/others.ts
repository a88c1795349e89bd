import modelData from '~/data/modelData';
import { emptyPlayer } from '../player';
import { standAt } from '../progress';
import { HOME } from '../servers';
import type { World } from '../world';
import { dress, rowsOf, tame, team } from './outfit';

const COUNT = 36;
const zones = [HOME, HOME - 1, HOME - 2, HOME - 4];

/** Other people on the road: each a little further than the one before, with a name, a team and its gear. */
export function populate(world: World): void {
  const names = Object.values(modelData.data?.Names ?? {});
  const heroes = rowsOf('Generals').filter(({ id }) => id < 100);
  for (let i = 0; i < COUNT; i++) {
    const me = emptyPlayer('', zones[i % zones.length], ++world.state.lastUser, world.seconds() - 3600 * i);
    const level = 20 + 4 * i;
    const star = Math.min(7, 2 + Math.floor(i / 6));
    const part = (at: number) => names[at % (names.length - 1)];
    const userName = part(i).f + part(5 * i).m + part(3 * i + Math.floor(i / (names.length - 1))).l;
    Object.assign(me, {
      userName,
      level,
      title: 4 + i,
      vipLv: i % 9,
      headIcon: 1 + (i % 24),
    });
    standAt(me, 400_120 + 95 * i);

    // The best that a player of this level may have, two of a row
    const rows: Record<number, number> = {};
    const able = heroes.filter(hero => hero.star! <= star && hero.star! >= star - 2);
    const chosen = [...able.slice(i % able.length), ...able.slice(0, i % able.length)].filter(({ id }) => {
      const row = modelData.getHeroXmlInfo(id)?.type2 ?? 0;
      rows[row] = (rows[row] ?? 0) + 1;
      return rows[row] <= 2;
    });
    team(
      me,
      chosen.slice(0, 5).map(({ id }) => id),
      level,
      i,
    );
    dress(me, star, level);
    if (level > 50) tame(me, [1 + (i % 13)], level);
    world.put(me);
  }
}
