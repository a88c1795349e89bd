import modelData from '~/data/modelData';
import { liveAmongPlayers } from '../folk';
import { emptyPlayer, type Player } from '../player';
import { HOME, inhabited as zones } from '../servers';
import { functionOpen, isSlotOpen } from '../wear';
import type { World } from '../world';
import { climbDungeons } from './ladders';
import { sampleLegions } from './legions';
import { nameOf } from './names';
import { accompany, dress, petOf, rowsOf, tame, team } from './outfit';
import { comeTo, formUp, keepPace, stageAt, starAt } from './pace';
import { sampleTalk } from './talk';
import { train } from './training';

const COUNT = 36;
/** How many people of the other servers have their like on each one: a ladder needs a crowd. */
const likes: Record<number, number> = { [HOME]: 2, [HOME - 1]: 1, [HOME - 2]: 1, [HOME - 4]: 1 };
const PARTNERS = 34;
/** By so much each one is more popular than the one before. */
const FAME = 7;

/** Other people on the road: each a little further than the one before, with a name, a team and its gear. */
export function populate(world: World): void {
  const heroes = rowsOf('Generals').filter(({ id }) => id < 100);
  for (let i = 0; i < COUNT; i++) {
    const me = emptyPlayer('', zones[i % zones.length], ++world.state.lastUser, world.seconds() - 3600 * i);
    const level = 20 + 4 * i;
    const star = starAt(level);
    Object.assign(me, {
      userName: nameOf(i),
      level,
      vipLv: i % 9,
      headIcon: 1 + (i % 24),
    });
    comeTo(me, stageAt(level));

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
      chosen.flatMap(({ id }, location) => (isSlotOpen(me, location) ? id : [])),
    );
    dress(me, star);
    tame(me, [petOf(i)], level);
    formUp(me);
    keepPace(me);
    // Who has come far is worth a look in every corner
    if (functionOpen(me, PARTNERS)) accompany(me);
    train(me, { starPower: i % 6, runeSeal: i % 12, gemSoul: i % 12, shield: 25 * (i % 12) });
    climbDungeons(me);
    me.own.fame = FAME * i;
    world.put(me);
  }
  crowd(world);
  sampleLegions(world);
  liveAmongPlayers(world);
  sampleTalk(world);
}

/** Fills the servers with people who are much like those of the others: that is far quicker than training them. */
function crowd(world: World): void {
  const models = world.players();
  let count = models.length;
  for (const zone of zones) {
    for (let round = 1; round <= likes[zone]; round++) {
      for (const model of models) {
        if (model.own.zone === zone) continue;
        const me = structuredClone(model);
        const i = count++;
        Object.assign(me, {
          userId: ++world.state.lastUser,
          userName: nameOf(i),
          level: me.level + round,
          vipLv: i % 9,
          headIcon: 1 + (i % 24),
        });
        me.own.zone = zone;
        comeTo(me, stageAt(me.level));
        leadWith(me, round);
        train(me, { heroLevel: me.level });
        world.put(me);
      }
    }
  }
}

/** Another hero of the formation comes first, with all that he wears; both stand where they stood. */
function leadWith(me: Player, location: number): void {
  const [first, other] = [me.stanceList[0], me.stanceList[location]];
  if (!other?.generalId) return;
  me.stanceList[0] = { ...other, location: 0 };
  me.stanceList[location] = { ...first, location };
}
