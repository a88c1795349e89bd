/*
 * Starts a whole world on a free port, with its state in a temporary folder, and tests it from
 * outside over WebSocket and HTTP. Peers sign in, ask commands and look at the result, the body
 * and the pushes that arrived; control works the switches, and world.world reaches straight into
 * the state. All tests share this world and its saved roles, so a later one meets what earlier
 * ones have done to the same login. The restart at the end closes the world and starts it again
 * from the same file.
 */
import { createHash } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import WebSocket from 'ws';
import modelData from '~/data/modelData';
import cmdConfig, { type CommandName } from '~/net/cmdConfig';
import type { getReadInfoBack, loginBack } from '~/net/messages.generated';
import { commands } from '~/net/schema.generated';
import { type Options, startWorld } from './main';
import { HOME } from './servers';
import { DIAMONDS } from './tables/kit';
import { exchange, Peer } from './testing';
import { payOne } from './things';

const folder = mkdtempSync(join(tmpdir(), 'world-'));
/**
 * Kept from before the world starts, so that afterAll can put back whatever tables were there.
 */
const tables = modelData.data;
/**
 * Replaced by each start. The helpers read world.port when they are called, so they also find the
 * world after a restart.
 */
let world: Awaited<ReturnType<typeof startWorld>>;

/**
 * Port 0 lets the system choose a free one. The file stays the same from start to start, which is
 * what lets a second start go on from the first.
 */
const start = async (options: Options = {}) => {
  world = await startWorld({ port: 0, file: join(folder, 'state.json'), ...options });
};
const signIn = (login: string, zone?: number) => Peer.signIn(world.port, login, zone);
const http = (path: string, init?: RequestInit) => fetch(`http://127.0.0.1:${world.port}${path}`, init);
/** Sends what `fetch` wouldn't: any header, and a body in pieces. Answers the status. */
const raw = (path: string, headers: object, ...pieces: Uint8Array[]) =>
  new Promise(done => {
    const options = { port: world.port, path, method: 'POST', headers: { ...headers } };
    // Reading the response to its end without using it frees the connection; only the status
    // matters.
    const call = request(options, response => done(response.resume().statusCode));
    // The pauses keep the pieces from being sent as one. Two pieces leave at 0 and 50 ms, and the
    // request ends at 100 ms.
    for (const [i, piece] of pieces.entries()) setTimeout(() => call.write(piece), 50 * i);
    setTimeout(() => call.end(), 50 * pieces.length);
  });
/** What who has the game's key signs a call with. */
const signature = (card = '') =>
  `key=${createHash('md5')
    .update((process.env.VITE_SIGNING_KEY ?? '') + card)
    .digest('hex')}`;
/**
 * The switches are worked by POST; a plain GET is answered with 404, as tested further down.
 */
const control = async (what: string) => (await http(`/control/${what}`, { method: 'POST' })).json();

// Begins from nothing, whatever the file may hold. The restart test leaves this option out.
beforeAll(() => start({ reset: true }));
// The world is closed before its folder is removed, so that it can't write to a place that is
// gone.
afterAll(async () => {
  await world.close();
  rmSync(folder, { recursive: true });
  modelData.data = tables;
});

describe('signing in', () => {
  it.each([
    ['max', '走遍天下', 180, 12],
    ['mid', '半路人', 60, 2],
    ['guide', '小向导', 34, 0],
    ['new', '', 1, 0],
    ['somebody', '', 1, 0],
  ])('%s has a whole role', async (login, userName, level, vipLv) => {
    // The first three logins bring prepared roles. Any other name, like the last row, gives a
    // nameless one at level 1.
    const { role } = await signIn(login);
    expect(role).toMatchObject({ userName, level, vipLv });
    expect(role.playerLog).toBeDefined();
    expect(role.stanceList.map(slot => slot.location)).toEqual([0, 1, 2, 3, 4]);
    expect(role.capacity).toBeGreaterThan(0);
    expect(role.taskList.length).toBeGreaterThan(10);
  });

  it('tells how long the player has been there today', async () => {
    const { state } = world.world;
    // The distance from the real clock to today's noon. Starting there keeps the first 65 minutes
    // from running over midnight, whenever the test is run.
    const noon = new Date().setHours(12, 0, 0, 0) - Date.now();
    const later = (minutes: number) => {
      state.ahead = noon + 60_000 * minutes;
    };
    later(0);
    const first = await signIn('early');
    later(10);
    // Ends the first connection after 10 minutes; the 50 minutes until the next sign-in must not
    // count.
    await control('line?login=early&cut=1');
    later(60);
    const second = await signIn('early');
    later(65);
    const third = await signIn('early');
    later(24 * 60);
    // The line has been open since yesterday, but only the time from midnight to noon belongs to
    // today: 12 hours.
    const next = await signIn('early');
    // 0 at first, 10 after the cut, 15 with the five minutes from 60 to 65, then 720 on the new
    // day. todayOnlineTime is in seconds.
    const times = [first, second, third, next].map(({ role }) => Math.round(role.todayOnlineTime / 60));
    // Put back before the check, so that a failure doesn't leave a shifted clock to the tests that
    // follow.
    state.ahead = 0;
    expect(times).toEqual([0, 10, 15, 12 * 60]);
  });

  it('keeps roles apart by server, and out of closed ones', async () => {
    const home = await signIn('traveller', HOME);
    const away = await signIn('traveller', HOME - 1);
    expect(away.role.userId).not.toBe(home.role.userId);
    const secret = await exchange(world.port, 'traveller');
    const peer = await Peer.connect(world.port);
    // A closed server, a wrong secret and an empty body all get the same refusal. The connection
    // stays open but unsigned, which the next ask shows with -8000.
    for (const body of [{ secret, serverId: 118 }, { secret: 'wrong', serverId: HOME }, {}])
      expect((await peer.ask('login', body)).result).toBe(-1);
    expect((await peer.ask('getReadInfo', {})).result).toBe(-8000);
  });

  it('tells the first of two connections of a player, and leaves it open', async () => {
    const first = await signIn('max');
    const second = await signIn('max');
    // The push tells the older connection that it has been replaced. Its next ask hears the same
    // code once more, and after that it counts as not signed in.
    expect(await first.next('commonCode')).toMatchObject({ body: { code: -8001 } });
    expect((await first.ask('heart_beat', {})).result).toBe(-8001);
    expect((await first.ask('getReadInfo', {})).result).toBe(-8000);
    const again = { secret: await exchange(world.port, 'max'), serverId: HOME };
    // Signing in again on the same connection doesn't replace it.
    expect((await second.ask('login', again)).result).toBe(1);
    expect((await second.ask('heart_beat', {})).result).toBe(1);
  });
});

describe('commands', () => {
  it('answers every command there is, and numbers that are none', async () => {
    const peer = await signIn('asker');
    // Catches console.error, so that the test can check that nothing was reported there while all
    // the commands ran.
    const quiet = vi.spyOn(console, 'error').mockImplementation(() => {});
    for (const name of Object.keys(commands) as CommandName[]) {
      if (name === 'login') continue;
      const { result } = await peer.ask(name, {});
      // With an empty body most commands may well refuse, and any such code will do. Excluded are
      // 0 and the codes that concern the connection itself.
      expect([-8000, -8001, -8002, 0], name).not.toContain(result);
    }
    expect(quiet).not.toHaveBeenCalled();
    quiet.mockRestore();
    // Written directly, because ask takes only names. The answer to an unknown number is that
    // number made negative, and it arrives without a name.
    peer.write(9999, new Uint8Array());
    expect((await peer.next(undefined)).result).toBe(-9999);
  });

  it('pushes level and power, then things, then the formation, then answers', async () => {
    const peer = await signIn('mid');
    const row = (id: number) => modelData.getHeroXmlInfo(id)?.type2;
    const { generalList, stanceList } = peer.role;
    const last = generalList.find(hero => hero.id === stanceList[4].generalId)!;
    // The replacement must be free and of the same type2 as the hero in the last place.
    const { id } = generalList.find(
      hero => !hero.status && row(hero.generalXmlId) === row(last.generalXmlId),
    )!;
    expect((await peer.ask('generalBattle', { id, location: 4 })).result).toBe(1);
    const order = ['syncPlayerInfo', 'syncItemInfo', 'syncStanceInfo', 'generalBattle'];
    // The order is what is tested, so the names are compared as a list. syncTriggerTask is left
    // out, as its place isn't fixed.
    expect(peer.names.filter(name => name !== 'syncTriggerTask')).toEqual(order);
  });

  it('tells of what is owned for the first time, and leaves counting to the game', async () => {
    const peer = await signIn('collector');
    await control('money?login=collector&id=20806&num=1');
    const { itemVoList } = (await peer.ask('useItemSend', { itemId: 20806, num: 1 })).body;
    const push = peer.received.find(one => one.name === 'syncPlayerLog')!.body as Pick<
      loginBack,
      'playerLog'
    >;
    // Everything but the list must be as it was at the sign-in. The game does its own counting,
    // and a changed number here would be counted twice.
    const { generalLogList, ...counts } = peer.role.playerLog!;
    expect(push.playerLog).toEqual({
      ...counts,
      generalLogList: [...generalLogList, itemVoList[0].itemId],
    });
  });

  it('changes all players from within a command of one of them', async () => {
    const peers = [await signIn('giver'), await signIn('taker')];
    const { world: all } = world;
    const [giver, taker] = peers.map(({ role }) => role.userId);
    // The giver is edited again within his own edit, and both must work on the same role: 1 + 5 =
    // 6, doubled 12. Had the inner one worked on a copy, the 5 would be lost.
    all.edit(giver, me => {
      me.coins = 1;
      for (const userId of [giver, taker])
        all.edit(userId, them => {
          them.coins += 5;
        });
      me.coins *= 2;
    });
    // The next push for each already holds the final number, not one from the middle of the
    // change.
    for (const [i, coins] of [12, peers[1].role.coins + 5].entries())
      expect((await peers[i].next('syncItemInfo')).body).toMatchObject({ propList: [{ num: coins }] });
  });

  it('tells what was left before diamonds came back, so that the game counts them as spent', async () => {
    const peer = await signIn('max');
    const { role } = peer;
    // In sum the role gains 100, which alone would hide that 500 were spent. The push therefore
    // lists the low point first and the end after it.
    world.world.edit(role.userId, me => {
      payOne(me, DIAMONDS, 500);
      me.diamond += 600;
    });
    const nums = [role.diamond - 500, role.diamond + 100];
    const { body } = await peer.next('syncItemInfo');
    expect(body).toMatchObject({ propList: nums.map(num => ({ itemId: DIAMONDS, num })) });
  });

  // The command, the list of pieces in the login answer, the field of the slot, and how to build
  // the body for an id. An id of 0 takes off.
  type Wear = [name: CommandName, list: keyof loginBack, field: string, on: (id: number) => object];
  it.each<Wear>([
    ['equipGem', 'gemList', 'gem', id => ({ stanceLocation: 0, gemLocation: 0, gemId: id })],
    ['equipRune', 'runeList', 'rune', id => ({ stanceLocation: 0, runeLocation: 0, runeId: id })],
    ['equipMagic', 'magicList', 'magic', id => ({ stanceLocation: 0, magicLocation: 0, magicId: id })],
    ['equipRelic', 'relicList', 'relic', id => ({ location: 0, relicId: id })],
    ['equipMagicWeapon', 'magicWeaponList', 'magicWeapon', id => ({ location: 0, id })],
  ])('%s takes off, and puts one of a stack on', async (name, list, field, on) => {
    const peer = await signIn('max');
    const slot = () => {
      const push = peer.received.find(one => one.name === 'syncStanceInfo')?.body as {
        stanceInfo: Record<string, number | number[]>[];
      };
      // Some fields hold one id, others a list of places; flattening lets both be read in the same
      // way.
      return [push.stanceInfo[0][field]].flat()[0];
    };
    const pieces = peer.role[list] as { id: number; xmlId: number; num: number; status: number }[];
    const worn = [peer.role.stanceList[0][field as 'gem']].flat()[0];
    // The piece worn at the start tells which kind fits the place, and a stack of that kind is
    // looked for below.
    const like = pieces.find(piece => piece.id === worn)!;

    expect((await peer.ask(name, on(0))).result).toBe(1);
    expect(slot()).toBe(0);
    const stack = pieces.find(piece => piece.xmlId === like.xmlId && piece.num > 1 && !piece.status)!;
    expect((await peer.ask(name, on(stack.id))).result).toBe(1);
    expect(slot()).toBe(stack.id);
    const { changeList } = peer.received.find(one => one.name === 'syncItemInfo')!.body as {
      changeList: { id: number; num: number; status: number }[];
    };
    // The piece put on keeps the id of the stack. From a stack of 5, that id now stands for 1
    // piece in use, and the other 4 move to a new, higher id.
    expect(changeList).toContainEqual(expect.objectContaining({ id: stack.id, num: 1, status: 1 }));
    const rest = changeList.find(one => one.num === stack.num - 1 && !one.status);
    expect(rest?.id).toBeGreaterThan(stack.id);
  });

  it('gives equipment that another hero wears to the one who asks, and refuses what is not owned', async () => {
    const peer = await signIn('max');
    const [first, second] = peer.role.stanceList;
    const ids = [first.equipment[0], first.equipment[3]];
    expect((await peer.ask('equipEquipmentSend', { location: 1, ids })).result).toBe(1);
    const { stanceInfo } = peer.received.find(one => one.name === 'syncStanceInfo')!.body as {
      stanceInfo: typeof peer.role.stanceList;
    };
    // What the second hero takes leaves a 0 in the same place of the first; all other places stay
    // as they were.
    expect(stanceInfo[0].equipment).toEqual(first.equipment.map(id => (ids.includes(id) ? 0 : id)));
    expect(stanceInfo[1].equipment).toEqual(second.equipment.with(0, ids[0]).with(3, ids[1]));
    // A piece that nobody owns, places beyond either end of the row, and an empty body. The exact
    // code is left open, as long as it isn't success.
    for (const body of [{ location: 1, ids: [999_999] }, { location: 9, ids }, { location: -1, ids }, {}])
      expect((await peer.ask('equipEquipmentSend', body)).result).not.toBe(1);
  });

  it('raises what can be paid for, and stops where the means end', async () => {
    await signIn('max');
    for (const id of [20110, 20112, 20180]) await control(`money?login=max&id=${id}&num=5000`);
    // Signs in once more so that the lists read below include what the switches have just added.
    const peer = await signIn('max');
    const hero = peer.role.stanceList[0].generalId;
    const relic = peer.role.stanceList[0].relic;
    const rune = peer.role.runeList.find(one => !one.status && one.num > 1)!;
    const piece = peer.role.equipmentList.find(one => one.id === peer.role.stanceList[2].equipment[0])!;
    // Has to be a second, unworn copy of the same equipment, since it is used up.
    const food = peer.role.equipmentList.find(one => !one.status && one.equipmentId === piece.equipmentId)!;
    expect((await peer.ask('generalLevelUp', { id: hero, level: 5 })).result).toBe(1);
    expect((await peer.ask('relicLevelUp', { id: relic, level: 1 })).result).toBe(1);
    expect((await peer.ask('intensifyEquipmentSend', { id: piece.id, consumeId: food.id })).result).toBe(1);
    const other = peer.role.runeList.find(one => !one.status && one.id !== rune.id)!;
    const eaten = { id: rune.id, consumeItems: [{ itemId: 20180, num: 1 }], consumeRuneIds: [other.id] };
    expect((await peer.ask('runeLevelUp', eaten)).result).toBe(1);
    // A rune can't eat itself, nor things that are no food
    expect((await peer.ask('runeLevelUp', { id: rune.id, consumeRuneIds: [rune.id] })).result).toBe(-1);
    // The bag may hold coins enough, but they are not accepted as food for a rune.
    const coins = { id: rune.id, consumeItems: [{ itemId: 10001, num: 5 }] };
    expect((await peer.ask('runeLevelUp', coins)).result).toBe(-1);

    // A new sign-in shows what the world has really kept, not just what the answers said.
    const { role } = await signIn('max');
    const find = <T extends { id: number }>(list: T[], id: number) => list.find(one => one.id === id);
    expect(find(role.generalList, hero)?.level).toBe(165);
    expect(find(role.relicList, relic)?.level).toBe(2);
    expect(find(role.equipmentList, piece.id)?.enchantLevel).toBe(piece.enchantLevel + 1);
    // What was eaten may show as experience or as a level gained, so the two are added: a rune at
    // level 1 without experience would give exactly 1.
    expect(find(role.runeList, rune.id)!.exp + find(role.runeList, rune.id)!.level).toBeGreaterThan(1);
  });

  it.each([
    ['', -5000],
    ['七个字的名字呀', -2],
    ['a&b', -99],
    ['a|b', -99],
    ['<b>', -99],
    ['a b', -99],
    ['云\u202e舟', -99],
    ['走遍天下', -1],
    ['小石头', 1],
    ['大石头', -1000],
  ])('names a role "%s": %i', async (name, result) => {
    const peer = await signIn('named');
    expect((await peer.ask('changeName', { name })).result).toBe(result);
  });

  it('sells turns at rising prices up to the limit of the day', async () => {
    const peer = await signIn('max');
    expect((await peer.ask('buyArenaCount', { count: 3 })).result).toBe(1);
    const { propList } = peer.received.find(one => one.name === 'syncItemInfo')!.body as {
      propList: { itemId: number; num: number }[];
    };
    // Three turns cost 20 + 20 + 30 = 70 diamonds, told in a single push with what is left.
    expect(propList).toMatchObject([{ itemId: 10002, num: peer.role.diamond - 20 - 20 - 30 }]);
    // None, fewer than none, and more than the day allows are all refused alike.
    for (const count of [0, -1, 11]) expect((await peer.ask('buyArenaCount', { count })).result).toBe(-1);
  });

  it('pays a task once and opens the next', async () => {
    const peer = await signIn('guide');
    const gift = peer.role.taskList.find(task => task.status === 1)!;
    expect((await peer.ask('getTaskReward', { taskId: gift.taskId })).result).toBe(1);
    // The second claim gets a code of its own and no second payment.
    expect((await peer.ask('getTaskReward', { taskId: gift.taskId })).result).toBe(-2);
    const { equipment } = peer.role.stanceList[0];
    // Raising one piece by a level fulfils task 1007, whose claim then names its successor.
    await peer.ask('equipmentLvUpSend', { ids: [equipment[0]], nums: [1] });
    expect((await peer.ask('getTaskReward', { taskId: 1007 })).body.newTaskList[0].taskId).toBe(1008);
  });

  it('books a test purchase, and shows the team of others', async () => {
    const peer = await signIn('buyer');
    const { body } = await peer.ask('recharge', { id: 1 });
    expect(body.itemVoList[0]).toMatchObject({ itemId: 10002, num: 240 });
    // The level comes with the sum paid, in the push that precedes all others.
    expect(peer.received[0]).toMatchObject({ name: 'syncPlayerInfo', body: { totalRecharge: 6, level: 1 } });
    const info = (await peer.ask('getReadInfo', {})).body as getReadInfoBack;
    expect(info.getRechargeActivityInfoBack).toMatchObject({ first: 1, rechargeLog: '1' });
    // A player of the world's own, whom nobody plays by signing in. His team has to be complete
    // all the same.
    const other = world.world.players().find(one => !one.own.login)!;
    const { teamInfo } = (await peer.ask('getTeamInfo', { userId: other.userId })).body;
    expect(teamInfo?.battleGeneralObjList[0].equipmentVoList).toHaveLength(6);
  });
});

describe('switches', () => {
  it('silences one command, cuts and delays the line', async () => {
    const peer = await signIn('mid');
    await control('line?login=mid&silent=getReadInfo&delay=60');
    // Written without waiting, since no answer is to come. The heart_beat after it shows that the
    // line itself still works.
    peer.write(cmdConfig.getReadInfo, new Uint8Array());
    const begin = performance.now();
    await peer.ask('heart_beat', {});
    // Ten less than the delay set, to allow for timers that are not exact.
    expect(performance.now() - begin).toBeGreaterThan(50);
    expect(peer.names).not.toContain('getReadInfo');
    // Listens before the line is cut, so that the event can't slip by unheard.
    const closed = new Promise(resolve => peer.socket.once('close', resolve));
    await control('line?login=mid&cut=1');
    await closed;
  });

  it('sets level and money, sends any push, and forgets an account', async () => {
    const peer = await signIn('mid');
    await control('level?login=mid&level=77');
    expect(await peer.next('syncPlayerInfo')).toMatchObject({ body: { level: 77, vipLv: 2 } });
    expect(await peer.next('syncItemInfo')).toMatchObject({
      body: { propList: [{ itemId: 10003, num: 0 }] },
    });
    // Clears what has come so far; otherwise the wait below could find the earlier syncItemInfo.
    peer.received.length = 0;
    await control('money?login=mid&id=10002&num=5');
    expect(await peer.next('syncItemInfo')).toMatchObject({
      body: { propList: [{ itemId: 10002, num: 5 }] },
    });
    await control(`push?login=mid&name=updateSosSlave&body=${encodeURIComponent('{"name":"云舟"}')}`);
    expect(await peer.next('updateSosSlave')).toMatchObject({ body: { name: '云舟' } });
    // A push that doesn't exist is answered with an error instead of being sent.
    expect(await control('push?login=mid&name=nothing')).toHaveProperty('error');
    await control('event?type=51&days=2&param=3');
    expect(await peer.next('updateActiviytConfigInfo')).toMatchObject({ body: { type: 51, param: 3 } });
    await control('reset?login=mid');
    const { role } = await signIn('mid');
    // The role is back at its level of 60, while the event remains: it belongs to the world, not
    // to the account.
    expect(role).toMatchObject({
      level: 60,
      activityConfigList: expect.arrayContaining([expect.objectContaining({ type: 51 })]),
    });
  });

  it('begins a new day by the clock', async () => {
    const peer = await signIn('max');
    await control('day?day=30');
    await peer.ask('heart_beat', {});
    // Read after a heart_beat on the open connection: the role has passed into day 30, and the
    // purchases counted for the old day are gone.
    expect(world.world.state.players[peer.role.userId].own).toMatchObject({ day: 30, bought: {} });
    expect((await signIn('max')).role.openDays).toBe(30);
  });

  it.each(['midnight?left', 'day?day', 'age?day', 'event?days', 'event?left', 'offer?left', 'phase?left'])(
    '%s leads nowhere out of the calendar',
    async what => {
      // As a number of days, 1e12 lies far outside what a Date can hold. The switch has to name
      // its limit instead of setting such a time.
      expect(await control(`${what}=1e12`)).toEqual({ error: expect.stringMatching(/goes up to/) });
    },
  );
});

it('sends the gift of a code by letter, once to each role', async () => {
  const { role } = await signIn('redeemer');
  const redeem = async (card: string, userid: number | string) =>
    (await http(`/openapi.php?mod=gift&card=${card}&userid=${userid}&${signature(card)}`)).json();
  const answers = [];
  // One after the other, because the second 'hello' has to meet the first already redeemed.
  // 'constructor' is a name that every plain object inherits, and it must count as an unknown
  // code.
  for (const card of ['hello', 'hello', 'constructor']) answers.push((await redeem(card, role.userId)).ret);
  expect([...answers, (await redeem('hello', 'nobody')).ret]).toEqual([0, 20_032, 20_030, 20_030]);
  // The signature covers the code, so one made for another code is refused, before anything is
  // given.
  const forged = await http(`/openapi.php?mod=gift&card=hello&userid=${role.userId}&${signature('other')}`);
  expect((await forged.json()).ret).toBe(10_001);
  const { letters } = world.world.state.players[role.userId].own;
  // Exactly one letter with the gift, although the code was sent three times for this role.
  expect(letters.filter(({ rewards }) => rewards.includes('10002'))).toHaveLength(1);
});

it('reads a sign that arrives in two pieces', async () => {
  const body = Buffer.from(JSON.stringify({ body: { openid: '云' } }));
  // The character takes three bytes, and the cut falls after the first of them. Decoding each
  // piece on its own would spoil it; the pieces have to be joined first.
  const half = body.indexOf('云') + 1;
  await raw('/login/loginGame', {}, body.subarray(0, half), body.subarray(half));
  expect(world.world.state.accounts.at(-1)!.login).toBe('云');
});

describe('strangers', () => {
  it('survives broken, long and senseless frames', async () => {
    const quiet = vi.spyOn(console, 'error').mockImplementation(() => {});
    const peer = await signIn('hostile');
    // A fixed start gives the same frames in each run, so a failure can be repeated. The products
    // stay below 2^53 and are therefore exact.
    let seed = 1;
    const random = (below: number) => {
      seed = (seed * 48_271) % 2_147_483_647;
      return seed % below;
    };
    for (let i = 0; i < 2000; i++) {
      const bytes = Uint8Array.from({ length: random(40) }, () => random(256));
      // Half of them name a real command, and some announce the right length
      if (bytes.length >= 10 && i % 2)
        bytes.set([0, 105 + random(150), 0, 0, 0, 0, 0, 0, 0, bytes.length - 10]);
      peer.socket.send(bytes);
    }
    // A frame of text where bytes are expected.
    peer.socket.send('{"head":{"cmd":"login"}}');
    // The same connection, after all those frames, still gets a proper answer.
    expect((await peer.ask('heart_beat', {})).result).toBe(1);

    const closed = new Promise(resolve => peer.socket.once('close', resolve));
    // Too long a frame costs the sender his connection, but not his role, as the sign-in after it
    // shows.
    peer.socket.send(new Uint8Array(2_000_000));
    await closed;
    expect((await signIn('hostile')).role.level).toBe(1);
    quiet.mockRestore();
  });

  it('refuses foreign pages, bad bodies and odd login ids', async () => {
    const origin = 'https://elsewhere.example';
    expect((await http('/gameServer', { headers: { origin } })).status).toBe(403);
    expect((await http('/control/reset?login=nobody')).status).toBe(404);
    expect((await http(`/openapi.php?mod=constructor&${signature()}`)).status).toBe(404);
    // Sent through raw, since fetch doesn't let a caller choose the host header.
    expect(await raw('/gameServer', { host: 'elsewhere.example' })).toBe(403);
    const socket = new WebSocket(`ws://127.0.0.1:${world.port}/websocket`, { origin });
    // The handshake is refused, so the socket reports an error and never opens.
    await new Promise(resolve => socket.once('error', resolve));
    const quiet = vi.spyOn(console, 'error').mockImplementation(() => {});
    expect((await http('/login/loginGame', { method: 'POST', body: '{' })).status).toBe(400);
    quiet.mockRestore();
    for (const openid of ['', 'x'.repeat(100)]) expect(await exchange(world.port, openid)).toBeUndefined();
    // Both are names that plain objects already know. As logins they must lead to ordinary new
    // roles.
    for (const openid of ['__proto__', 'constructor']) expect((await signIn(openid)).role.level).toBe(1);
    // Outside development a bare login id is no longer exchanged for a secret. The switch is put
    // back at once, as the tests below sign in that way.
    world.world.isDevelopment = false;
    expect(await exchange(world.port, 'max')).toBeUndefined();
    world.world.isDevelopment = true;
  });
});

it('plays over plain HTTP, with pushes on the reply', async () => {
  // Without a socket the session has to travel along: sid comes from the answer to the login and
  // goes into the head of each later request.
  const post = async (cmd: string, body: object, sid = '') =>
    (await http('/game/', { method: 'POST', body: JSON.stringify({ head: { cmd, sid }, body }) })).json();
  const secret = await exchange(world.port, 'guide');
  const { body: role } = await post('login', { secret, serverId: HOME });
  const reply = await post('generalLevelUp', { id: role.stanceList[0].generalId, level: 1 }, role.sid);
  expect(reply).toMatchObject({ head: { cmd: 'generalLevelUp', result: 1 } });
  // Pushes can't come by themselves here, so they lie in the list rl of the reply, each with its
  // own head and body.
  expect(reply.body.rl[0]).toMatchObject({ head: { cmd: 'syncPlayerInfo' }, body: { level: 34 } });
  expect((await post('heart_beat', {}, 'wrong')).head.result).toBe(-8000);
});

it('goes on after a restart where it was, with the old secrets and from an older file', async () => {
  // Fetched before the restart and used after it, to show that secrets survive.
  const secret = await exchange(world.port, 'max');
  const before = await signIn('max');
  await before.ask('changeFormation', { location: 0, formation: 1 });
  // The file is read only after closing, when the state has been written.
  await world.close();
  const file = join(folder, 'state.json');
  // Takes away the events, and below two more fields, so that the file looks like one saved before
  // they existed. The start has to fill them in.
  const { events: _, ...state } = JSON.parse(readFileSync(file, 'utf8'));
  const saved = state.players[before.role.userId];
  delete saved.own.recharge;
  delete saved.playerLog.fieldGuideLogList;
  // Heroes of the back and the middle who stood in each other's rows
  Object.assign(saved.stanceList[1], { formation: 5 });
  // Slot 1 now holds 5 and slot 3 holds 8, each the other's position.
  Object.assign(saved.stanceList[3], { formation: 8 });
  writeFileSync(file, JSON.stringify(state));
  await start();
  const peer = await Peer.connect(world.port);
  const { body } = await peer.ask('login', { secret, serverId: HOME });
  // The 1 was chosen before the restart and is kept. The swapped 5 and 8 have been put back into
  // their own rows.
  expect(body.stanceList.map((slot: { formation: number }) => slot.formation)).toEqual([1, 8, 2, 5, 3]);
  expect(body.generalList).toEqual(before.role.generalList);
  // Both commands read fields that were taken out of the file: the first needs the recharge data,
  // the second the log of field guides.
  expect((await peer.ask('getReadInfo', {})).result).toBe(1);
  expect((await peer.ask('getFieldGuideReward', { id: 100 })).result).toBe(1);
});
