import { midnight } from '~/data/kit/days';
import { climbPass } from '../events/pass';
import { emptyPlayer, type Player } from '../player';
import { standAt } from '../progress';
import { freeDares } from '../shared/arena';
import { sendLetter } from '../shared/letters';
import type { World } from '../world';
import { celebrate, drawSome, keepHolidays, spendMuch, takePart } from './eventful';
import { takeSeat } from './legions';
import { sampleLetters } from './letters';
import { meet } from './meet';
import { recipes } from './recipes';
import { samplePrivate } from './talk';

/** The row of `Mails` that greets a new role. */
const WELCOME = 1;

/** For how many days some have been there: events of new roles go by it. */
const ages = new Map([
  ['guide', 3],
  ['mid', 10],
  ['late', 60],
  ['max', 200],
]);

/** Makes the role of an account on a server: after its recipe or another one's, or a fresh one. */
export function newPlayer(world: World, login: string, zone: number, like = login): Player {
  const me = emptyPlayer(login, zone, ++world.state.lastUser, world.seconds());
  const recipe = Object.hasOwn(recipes, like) ? recipes[like] : recipes.new;
  recipe(me);
  // Somebody fights along against the bandits that were found
  const friend = world.players().find(({ own }) => !own.login && own.zone === zone);
  for (const { members } of me.own.finds) if (members.length && friend) members.push(friend.userId);
  standAt(me, me.instanceVo!.instanceCityId);
  me.own.day = world.day();
  me.playerCreateTime = midnight(world.seconds(), 1 - (ages.get(like) ?? 1));
  if (ages.has(like)) me.own.made = me.playerCreateTime;
  // Who begins here begins on a new server
  else me.newServerTime = world.seconds();
  me.playerLog!.arenaRemainDareTimes = freeDares();
  if (like === 'mid') takePart(me, world);
  // Halfway up the pass, and at its top with the last reward to take
  if (like === 'late') climbPass(me, world, 1500, 10);
  if (like === 'max') climbPass(me, world, 9999, 29);
  if (like === 'max') spendMuch(me, world);
  if (like === 'max') celebrate(me, world);
  if (like === 'max') keepHolidays(me, world);
  // The next draw of each pool needs a key
  if (like === 'late') drawSome(me, world, 0.5);
  world.put(me);
  takeSeat(world, me.userId, like);
  if (like === 'mid') meet(world, me.userId);
  sendLetter(world, me.userId, { mail: WELCOME, rewards: '10001_2000' });
  if (like === 'mid') {
    sampleLetters(world, me);
    samplePrivate(world, world.state.players[me.userId]);
  }
  return world.state.players[me.userId];
}
