/*
 * Changes the running world by named switches, for development. `control` finds the switch in the
 * table `switches`, runs its `turn` on the world and the query, and answers either the result or
 * the message of what was thrown. `page` draws a form for each entry of the same table, and its
 * script posts the fields back under the switch's name. Turns that concern one role find it by
 * login and zone and mostly change it inside `world.edit`; those that touch the world's state
 * directly call `world.save` themselves.
 */
import { infoOf } from '~/data/itemKinds';
import { DAY, midnight } from '~/data/kit/days';
import { amountOf } from '~/data/kit/money';
import { Post } from '~/data/legions';
import cmdConfig, { type CommandName } from '~/net/cmdConfig';
import { newPlayer } from './accounts';
import { book, payOrder, payUnordered } from './commands/paying';
import { monthOf } from './events/altar';
import { woundBeast } from './events/beast';
import { noteSpent } from './events/ledger';
import { offerLoopGift } from './events/loopGifts';
import { known, openEvents, periodOf, setEvent } from './events/schedule';
import { leaveStock } from './events/stock';
import { openVipShop } from './events/vipShop';
import { liveAmongPlayers } from './folk';
import { followGuide, Walker } from './guide';
import type { Line } from './line';
import { playerOf } from './login';
import { modes } from './modes';
import type { Player } from './player';
import { rowNamed } from './rows';
import { HOME } from './servers';
import { countPrestige } from './settle';
import { arenaLadder } from './shared/arena';
import { forget } from './shared/forget';
import { askToBeFriends, befriend } from './shared/friends';
import { daysOf, lentBy, openBag, PLACES, reachStage } from './shared/legionDays';
import { admit, legionsOn, memberOf, setPost, takeOut, weekOf } from './shared/legions';
import { sendLetter } from './shared/letters';
import { channels, circles, say } from './shared/messages';
import { setPhase } from './shared/phases';
import { setHours } from './shared/voyages';
import { giveWings } from './shared/wings';
import { PRESTIGE } from './tables/kit';
import { currencies, giveOne } from './things';
import type { World } from './world';

/** The hours of the golden road are told by the clock alone. */
const ROAD_MODE = 'goldenRoad';
/** So many days at most lie between now and whatever is set: no event or season is planned for ever. */
const MOST_DAYS = 10 * 365;
/**
 * Counted in seconds. The clock of the world is moved in milliseconds, so the switch "clock"
 * multiplies this by 1000.
 */
const MOST_SECONDS = DAY * MOST_DAYS;

/** Switches for development: `/control/<name>?login=max&zone=121&…`. */

interface Wish {
  world: World;
  query: URLSearchParams;
  /** What was posted along. */
  body: object;
}

interface Switch {
  /** What it does, and its fields with an example. */
  says: string;
  /**
   * The keys are the names of the query's parameters and of the inputs on the page. The examples
   * only fill those inputs: a call that leaves a parameter out gets the default written in `turn`,
   * which may differ, as with the 3 and the 1 of "friend".
   */
  fields: Record<string, string>;
  /**
   * It may throw to refuse, and `control` makes the message its answer. It is not awaited, so its
   * work has to be done when it returns; a promise that failed later would not be caught.
   */
  turn: (wish: Wish) => unknown;
}

/**
 * Reads a parameter as a number between -most and most, or throws. `other` stands in only where
 * the parameter is absent: an empty one, as the page sends for an empty input, is read as 0. So
 * `days=` means 0 days, and no `days` at all means 3.
 */
const number = (query: URLSearchParams, name: string, other = 0, most = Number.MAX_VALUE): number => {
  const value = Number(query.get(name) ?? other);
  // Turns away text that is no number, and also Infinity, before it can get into the saved state.
  if (!Number.isFinite(value)) throw new Error(`${name} is no number`);
  if (Math.abs(value) > most) throw new Error(`${name} goes up to ${most}`);
  return value;
};

/**
 * An empty login falls back to "max" like a missing one, whereas an empty zone is read as 0 and
 * not as HOME.
 */
const player = ({ world, query }: Wish): Player =>
  playerOf(world, query.get('login') || 'max', number(query, 'zone', HOME));
/**
 * For switches that make no sense without a connection. Others push with `?.` instead and simply
 * tell nobody when the player is away.
 */
const lineOf = (wish: Wish): Line => {
  const line = wish.world.lines.get(player(wish).userId);
  if (!line) throw new Error('the player is not signed in');
  return line;
};

const switches: Record<string, Switch> = {
  level: {
    says: 'Sets the level of the role, its officer title and VIP level.',
    fields: { level: '60', title: '', vip: '' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        // Comes before the level changes, so that it still finds the old one.
        countPrestige(me, wish.world.seconds());
        // Level 0 or an empty field keeps the level that the role has.
        me.level = number(wish.query, 'level') || me.level;
        // Here the text is tested and not the number, so "0" does set the title to 0 and only an
        // empty field leaves it. The same holds for the VIP level.
        if (wish.query.get('title')) me.title = number(wish.query, 'title');
        if (wish.query.get('vip')) me.vipLv = number(wish.query, 'vip');
        // Also when just the title or the VIP level was given.
        me.exp = 0;
      }),
  },
  task: {
    says: 'Makes the role anew, standing at a task of the first guide (1001 to 1013) with what those before it gave.',
    fields: { id: '1005' },
    turn: wish => {
      const { world, query } = wish;
      // Login and zone are read from the old role before it is forgotten; the new one takes them
      // over, but has a userId of its own.
      const { userId: old, own } = player(wish);
      forget(world, old);
      const { userId } = newPlayer(world, own.login, own.zone, 'new');
      // From here on the new userId counts. The walker first gives the role its name and clears
      // the marks of a beginner, then is led to the wanted task.
      const walker = new Walker(world, userId);
      walker.edit(me => Object.assign(me, { userName: own.login, new: false, firstBattle: 0 }));
      followGuide(walker, number(query, 'id', 1001));
    },
  },
  money: {
    says: 'Sets a currency (10001 coins, 10002 diamonds …), or gives so many of any other thing.',
    fields: { id: '10002', num: '5000' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        const id = number(wish.query, 'id');
        const num = number(wish.query, 'num');
        // The number means two things: 5000 for a currency makes the balance 5000, whatever it
        // was, while for any other thing it adds 5000. A currency can therefore be set to 0, but 0
        // of another thing ends in the error below.
        const currency = currencies[id as keyof typeof currencies];
        if (currency) me[currency] = num;
        else if (infoOf(id) && num > 0) giveOne(me, id, num);
        else throw new Error(`there is no thing ${id}`);
        // Prestige is not told otherwise
        if (id === PRESTIGE)
          wish.world.lines.get(me.userId)?.push('syncItemInfo', { propList: [{ itemId: id, num }] });
      }),
  },
  clock: {
    says: 'Moves the clock of the world by hours, or sets it right with 0.',
    fields: { hours: '1' },
    turn: ({ world, query }) => {
      const hours = number(query, 'hours');
      // Hours add up over several calls: 1 and then 2 put the clock three hours ahead, and a
      // negative number moves it back. 0 drops the whole difference.
      const ahead = hours ? world.state.ahead + hours * 3_600_000 : 0;
      // The sum is checked and not the step, and before it is stored, so many small steps cannot
      // pass the limit and a refusal leaves the clock alone.
      if (Math.abs(ahead) > 1000 * MOST_SECONDS) throw new Error('that is more than ten years from now');
      world.state.ahead = ahead;
      liveAmongPlayers(world);
      world.save();
      return new Date(world.now()).toString();
    },
  },
  midnight: {
    says: 'Lets the day end in so many seconds, for pages that are loaded from now on.',
    fields: { left: '60' },
    turn: ({ world, query }) => {
      const midnight = new Date(world.now()).setHours(24, 0, 0, 0);
      // Adds the time until the coming midnight less what shall be left, in milliseconds. At 22:00
      // with 60 seconds left this is 7,200,000 - 60,000, which puts the clock at 23:59. With more
      // left than the day still has, the clock goes back.
      world.state.ahead += midnight - world.now() - 1000 * number(query, 'left', 60, DAY);
      world.save();
      return new Date(world.now()).toString();
    },
  },
  day: {
    says: 'Says which day after the opening of the servers it is. One that opened with a role goes by its age.',
    fields: { day: '8' },
    turn: ({ world, query }) => world.setDay(number(query, 'day', 1, MOST_DAYS)),
  },
  event: {
    says:
      'Opens an event, or "all", for some days, for everybody, or lets one end in so many seconds; 0 days close it at the ' +
      'next login. Afterwards the schedule holds again.',
    fields: { type: '51', days: '3', left: '', param: '0' },
    turn: ({ world, query }) => {
      // "all" has to be caught as text, since `number` would refuse it.
      const types = query.get('type') === 'all' ? known : [number(query, 'type')];
      // Read before the loop, so that a wrong number is refused before any event has been changed.
      const [days, left, param] = [
        number(query, 'days', 3, MOST_DAYS),
        number(query, 'left', 0, MOST_SECONDS),
        number(query, 'param'),
      ];
      for (const type of types) setEvent(world, type, { days, left, param });
      // Tells those who are signed in, each by the events that are open for that very role. An
      // event that was just closed is not among them and so is not pushed; the page hears of it at
      // the next login.
      for (const [userId, line] of world.lines)
        for (const event of openEvents(world, world.state.players[userId]))
          if (types.includes(event.type)) line.push('updateActiviytConfigInfo', event);
      return openEvents(world);
    },
  },
  stock: {
    says: "Lets others buy an event's good up to so many that are left for everybody; it needs the good's whole stock.",
    fields: { type: '66', id: '1', stock: '100', left: '1' },
    turn: ({ world, query }) => {
      const [type, id, stock, left] = ['type', 'id', 'stock', 'left'].map(name => number(query, name));
      const period = periodOf(world, type!);
      // Stock belongs to a period of the event, and without one there is nothing to count it for.
      if (!period) throw new Error('the event is closed');
      return leaveStock(world, period, { id: id!, stock: stock! }, left!);
    },
  },
  beast: {
    says: "Leaves the festival's beast so many hundredths of its life; with 0 it has just been killed.",
    fields: { life: '1' },
    // Hundredths become a share of the whole: 1 is passed on as 0.01.
    turn: ({ world, query }) => woundBeast(world, number(query, 'life') / 100),
  },
  pay: {
    says: 'Lets the role have paid so much for diamonds today, or for something else (kind 2 are cards), without getting it.',
    fields: { num: '98', kind: '1' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me =>
        book(me, amountOf(number(wish.query, 'num')), number(wish.query, 'kind', 1), wish.world),
      ),
  },
  wings: {
    says: 'Gives the wings of faith to the role: won (status 0), activated once (1), or used up (2).',
    fields: { status: '0' },
    turn: wish => giveWings(wish.world, player(wish), number(wish.query, 'status')),
  },
  paid: {
    says:
      'Lets the channel report that an order is paid, the last one of the role without a number, with a delay of the ' +
      'line also later. An amount that is not the price buys nothing.',
    fields: { order: '', amount: '' },
    turn: wish => {
      const { world, query } = wish;
      // Three kinds of order are told apart: "role|charge" without any stored order, the number of
      // a stored order, or nothing, which means the latest order of the role given by login and
      // zone.
      const wanted = query.get('order');
      // One channel orders by itself, in the name of the role and the charge
      const [role, charge] = wanted?.split('|') ?? [];
      // "12|3" pays charge 3 for the role 12. Without a bar `charge` is undefined and the search
      // for a stored order follows.
      if (charge) {
        const report = world.edit(Number(role), me => payUnordered(me, Number(charge), world));
        world.lines.get(Number(role))?.push('recharge', report);
        return report.cpOrder;
      }
      // `parseInt` stops at the first character that is no digit, so this relies on order numbers
      // that begin with the userId of their owner and go on with something else.
      const owner = wanted ? world.state.players[Number.parseInt(wanted, 10)] : player(wish);
      // Searched from the end, where the newest order stands; with no number wanted the first one
      // met is taken.
      const order = owner?.own.orders.findLast(({ id }) => !wanted || id === wanted);
      // An owner who does not exist ends here too, as there is no order then; that is why `owner!`
      // holds below.
      if (!order) throw new Error('nothing is ordered');
      // Compared before anything is paid, so a wrong amount leaves the order as it was. Without an
      // amount the price is not checked.
      if (query.get('amount') && number(query, 'amount') !== rowNamed('Charges', order.charge).price)
        throw new Error('that is not its price');
      const { userId } = owner!;
      const report = world.edit(userId, me => payOrder(me, order.id, world));
      // The order is paid whether or not the role is signed in; only the message needs a line. It
      // is sent even if there is no report, then with an empty body.
      world.lines.get(userId)?.push('recharge', report ?? {});
      return order;
    },
  },
  review: {
    says: 'Lets the role share the game (share 1) or not (0), from the next entry on: without, the regional edition is the one that stores review.',
    fields: { share: '0' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        me.share = number(wish.query, 'share') > 0;
      }),
  },
  spend: {
    says: 'Lets the role have spent so many diamonds today, without losing them.',
    fields: { num: '500' },
    turn: wish => wish.world.edit(player(wish).userId, me => noteSpent(me, number(wish.query, 'num'))),
  },
  age: {
    says:
      "Says which day of the role's life it is, and of its server's that opened with it, for pages that are loaded from " +
      'now on: events of new roles and of new servers go by it.',
    fields: { day: '1' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        // The first day is today, so the offset is one less than the day: day 1 gives 0, and day 8
        // gives -7.
        me.playerCreateTime = midnight(wish.world.seconds(), 1 - number(wish.query, 'day', 1, MOST_DAYS));
        // A role whose server did not open with it has no such time and must not get one here.
        if (me.newServerTime) me.newServerTime = me.playerCreateTime;
      }),
  },
  phase: {
    says:
      'Puts a timed mode into a phase, with so many seconds left of it; an empty phase sets its clock right. The phases ' +
      'double and single of "goldenRoad" move the clock of the world, for pages that are loaded from now on.',
    fields: { mode: 'worldBoss', phase: 'fight', left: '' },
    turn: ({ world, query }) => {
      const [wanted, phase] = [query.get('mode'), query.get('phase')];
      const left = number(query, 'left', 0, MOST_SECONDS);
      // Has to come before the search, because this mode is not in `modes` and would be reported
      // as unknown.
      if (wanted === ROAD_MODE) return setHours(world, phase, left);
      const mode = modes.find(({ name }) => name === wanted);
      // The golden road is added by hand, so that the message names all that can be asked for.
      const names = [...modes.map(({ name }) => name), ROAD_MODE];
      if (!mode) throw new Error(`these modes have phases: ${names.join(', ')}`);
      return setPhase(world, mode, phase, left);
    },
  },
  place: {
    says: "Puts the role on a place of its server's arena; the first five may be chosen to guard the imperial city.",
    fields: { place: '1' },
    turn: wish => {
      const { userId, own } = player(wish);
      const ladder = arenaLadder(wish.world, own.zone);
      // The role is taken out first, or it would stand on the ladder twice.
      const others = ladder.filter(id => id !== userId);
      // Empties and refills the same array, so that whoever holds it sees the new order. Places
      // count from 1 and indexes from 0: on the ladder 7, 8, 9 the role 9 put on place 2 gives 7,
      // 9, 8. A place beyond the end makes it the last.
      ladder.splice(0, ladder.length, ...others.toSpliced(number(wish.query, 'place', 1) - 1, 0, userId));
      wish.world.save();
    },
  },
  offer: {
    says: 'Offers a gift to the role for so many seconds: "supply", "flySky" or "loop", id 1 or 2; or the shop "vip".',
    fields: { kind: 'supply', id: '1', left: '3600' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        const rewardId = number(wish.query, 'id', 1);
        const now = wish.world.seconds();
        // A moment and not a length. The two functions below want a length and get `endTime -
        // now`, while the fields of the role store the moment itself.
        const endTime = now + number(wish.query, 'left', 3600, MOST_SECONDS);
        const kind = wish.query.get('kind');
        // Any other kind, also a missing one, falls through to the supply gift.
        if (kind === 'vip') openVipShop(me, now, endTime - now);
        else if (kind === 'loop') offerLoopGift(me, rewardId === 2 ? 2 : 1, now, endTime - now);
        else if (kind === 'flySky') Object.assign(me, { flySkyRewardId: rewardId, flySkyEndTime: endTime });
        else
          Object.assign(me, {
            vipSupplyRewardId: rewardId,
            vipSupplyStartTime: now,
            vipSupplyEndTime: endTime,
          });
      }),
  },
  letter: {
    says: 'Sends letters with things in them.',
    fields: { title: '一封信', text: '路上小心。', rewards: '10002_100,20016_2', num: '1' },
    turn: wish => {
      // What is missing becomes empty text, so a letter can go out without rewards. The rewards
      // are handed on unread.
      const [title, text, rewards] = ['title', 'text', 'rewards'].map(name => wish.query.get(name) ?? '');
      for (let i = 0; i < number(wish.query, 'num', 1); i++)
        sendLetter(wish.world, player(wish).userId, { title, text, rewards });
    },
  },
  legion: {
    says:
      'Puts the role into a legion of its server by its name, at a post (1 leads, 2 helps, 3); without a name it is ' +
      "taken out of its own. Level, experience, the gifts of the week, the dungeon's stage, the lucky bag and how many " +
      'have lent a hero where they are given.',
    fields: { name: '凌云公会', post: '3', level: '', exp: '', donate: '', stage: '', bag: '', lent: '' },
    turn: wish => {
      const { world, query } = wish;
      const { userId, own } = player(wish);
      const name = query.get('name');
      const found = legionsOn(world, own.zone).find(one => one.name === name);
      // Thrown before anything changes: a misspelt name must not cost the role its present legion.
      if (name && !found) throw new Error('there is no such legion');
      // A member stays as it is. Anybody else leaves the old legion first and is then admitted, in
      // this order, so as not to be in two at once.
      if (found && !memberOf(found, userId)) {
        takeOut(world, userId);
        admit(world, found, userId);
      } else if (!found) takeOut(world, userId);
      if (!found) return;
      // Without the parameter the post is that of a plain member, also for a role that led this
      // legion before. To keep another post it has to be given again.
      const post = number(query, 'post', Post.MEMBER);
      if (post !== memberOf(found, userId)!.post) setPost(world, found, userId, post);
      found.level = number(query, 'level') || found.level;
      if (query.get('exp')) found.exp = number(query, 'exp');
      // The gifts are stored together with the present week, which says what week they count for.
      if (query.get('donate'))
        Object.assign(found, { donate: number(query, 'donate'), week: weekOf(world.seconds()) });
      const days = daysOf(world, found);
      if (query.get('stage')) reachStage(world, found, number(query, 'stage'));
      if (query.get('bag')) openBag(world, found, number(query, 'bag'));
      // Takes the other members in their order, as many as wanted but at most PLACES - 1. Members
      // without a player are dropped before the cut and those who have nothing to lend after it,
      // so fewer may come out than were asked for.
      if (query.get('lent'))
        days.lent = found.members
          .flatMap(({ id }) => (id === userId ? [] : (world.state.players[id] ?? [])))
          .slice(0, Math.min(PLACES - 1, number(query, 'lent')))
          .flatMap((one, place) => lentBy(one, place) ?? []);
      world.save();
    },
  },
  altar: {
    says: 'Sets the level of the altar that the role builds this month, and its building value.',
    fields: { level: '3', exp: '90' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        const [level, exp] = [number(wish.query, 'level', 1), number(wish.query, 'exp')];
        // The present month is written along with the level, and the list of boxes starts empty
        // again.
        Object.assign(me.own.altar, { month: monthOf(wish.world.seconds()), level, exp, boxes: [] });
      }),
  },
  friend: {
    says: 'Lets some of the other players of a server ask to be friends, or be friends at once.',
    fields: { num: '3', agreed: '' },
    turn: wish => {
      const { userId, own } = player(wish);
      // Whoever already asks, is blocked or is a friend is passed over, so that repeated calls
      // reach new players. The name hides the imported list of events within this switch.
      const known = new Set([...own.asking, ...own.blocked, ...own.friends.map(({ id }) => id)]);
      // Players with a login are left out, and with them the role itself, as it was found by one.
      const others = wish.world.players().filter(one => !one.own.login && !known.has(one.userId));
      // Takes fewer if there are not enough. Any text in `agreed` makes friends at once, even "0";
      // only an empty or missing one merely asks.
      for (const one of others.slice(0, number(wish.query, 'num', 1)))
        (wish.query.get('agreed') ? befriend : askToBeFriends)(wish.world, one.userId, userId);
    },
  },
  message: {
    says: 'Lets another player say something to the role, to its server (channel 1) or to all servers (6).',
    fields: { channel: '1', text: '大家好！', num: '1' },
    turn: wish => {
      const { userId, own } = player(wish);
      const channel = number(wish.query, 'channel', channels.world);
      const speakers = wish.world.players().filter(one => !one.own.login && one.own.zone === own.zone);
      for (let i = 0; i < number(wish.query, 'num', 1); i++) {
        // The speakers take turns: with three of them the fourth message comes from the first
        // again.
        const speaker = speakers[i % speakers.length].userId;
        // Picks the circle by the channel: private talk goes to the pair, the channel of all
        // servers to everybody. Any other channel finds nothing here and falls back to the circle
        // of the role's own server.
        const circle = {
          [channels.private]: circles.pair(userId, speaker),
          [channels.servers]: circles.everybody,
        }[channel];
        const msg = wish.query.get('text') ?? '';
        say(wish.world, circle ?? circles.server(own.zone), { channel, userId: speaker, msg });
      }
    },
  },
  push: {
    says: 'Sends any message unasked, with a body in JSON.',
    fields: {
      name: 'syncPlayerInfo',
      body: '{"level":60,"power":12345,"vipLv":3,"corpsId":1,"corpsName":"凌云公会"}',
    },
    turn: wish => {
      const name = wish.query.get('name') as CommandName;
      // Refuses names that have no command number, before the line is looked for.
      if (typeof cmdConfig[name] !== 'number') throw new Error(`there is no message ${name}`);
      // The posted body is spread last and wins where both have a field. Text that is no JSON
      // throws and comes back as the error.
      lineOf(wish).push(name, { ...JSON.parse(wish.query.get('body') || '{}'), ...wish.body });
    },
  },
  line: {
    says: 'Cuts, delays (ms) or silences the connection: "all" or some commands. It lasts until the next connection.',
    fields: { cut: '', delay: '0', silent: '' },
    turn: wish => {
      const line = lineOf(wish);
      // Delay and silence are written on every call, so leaving one out clears it: a call without
      // parameters makes the line normal again.
      line.delay = number(wish.query, 'delay');
      // Splitting empty text gives one empty name, which the filter removes.
      line.silent = (wish.query.get('silent') ?? '').split(',').filter(Boolean);
      if (wish.query.get('cut')) line.cut();
    },
  },
  reset: {
    says: 'Forgets the roles of an account; the next login makes them anew.',
    fields: {},
    turn: ({ world, query }) => {
      const login = query.get('login') || 'max';
      // Goes through the roles of the login in all zones; the zone of the query is not looked at.
      for (const { userId, own } of world.players()) if (own.login === login) forget(world, userId);
    },
  },
};

/**
 * Answers an object in either case and lets no error of a turn through. What a turn had changed
 * before it threw is not taken back here.
 */
export function control(name: string, wish: Wish): object {
  // Asks for own keys only, as names like "toString" would otherwise be found on every object.
  if (!Object.hasOwn(switches, name)) return { error: `there is no switch ${name}` };
  try {
    return { done: name, result: switches[name].turn(wish) };
  } catch (error) {
    return { error: error instanceof Error ? error.message : String(error) };
  }
}

/**
 * The example stands between double quotes, so its own have to be escaped; the JSON example of
 * "push" would end the attribute at its first quote.
 */
const field = ([name, example]: [string, string]) =>
  `<label>${name} <input name="${name}" value="${example.replaceAll('"', '&quot;')}"></label>`;

/** The same switches to click. */
export const page = (): string => `<!doctype html>
<meta charset="utf-8">
<title>World</title>
<style>
  body { font: 15px system-ui; max-width: 760px; margin: 24px auto; padding: 0 12px; }
  form { border-top: 1px solid #ccc; padding: 10px 0; }
  p { margin: 0 0 6px; } input { width: 9em; } [name=body] { width: 26em; }
  output { position: sticky; bottom: 0; display: block; max-height: 30vh; overflow: auto; background: #eee; }
  output { padding: 8px; white-space: pre-wrap; }
</style>
<label>login <input id="login" value="max" list="logins"></label>
<label>zone <input id="zone" value="${HOME}"></label>
<datalist id="logins"><option>guide<option>new<option>mid<option>late<option>max</datalist>
${Object.entries(switches)
  .map(
    ([name, { says, fields }]) =>
      `<form data-name="${name}"><p>${says}</p>${Object.entries(fields).map(field).join(' ')} <button>${name}</button></form>`,
  )
  .join('\n')}
<output></output>
<script>
  document.onsubmit = async event => {
    event.preventDefault();
    const query = new URLSearchParams(new FormData(event.target));
    query.set('login', login.value);
    query.set('zone', zone.value);
    const answer = await fetch('/control/' + event.target.dataset.name + '?' + query, { method: 'POST' });
    document.querySelector('output').textContent = JSON.stringify(await answer.json(), null, 1);
  };
</script>
`;
