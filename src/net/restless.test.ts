import { afterAll, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import { HandClock, useClock, wallClock } from '~/engine/clock';
import { seeded } from '~/engine/random';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { Line } from '../../world/line';
import { answer } from '../../world/requests';
import { giveOne } from '../../world/things';
import { readRequest, writeReply } from './frame';
import netEngine from './netEngine';
import serviceProxy from './serviceProxy';

const ROUNDS = 150;
const TICKET = 20_016;

const chance = seeded(4);
/**
 * Both ends are included: a draw of 0.5 makes upTo(4) floor(2.5) = 2, and a draw just below 1
 * gives 4.
 */
const upTo = (most: number) => Math.floor(chance() * (most + 1));
const clock = new HandClock(Date.now());
/** Time passes in steps, as it does for a page: promises settle between them. */
async function pass(ms: number): Promise<void> {
  // Time is rounded up to whole steps: pass(12) advances 15 ms, and pass(0) neither advances nor
  // yields.
  for (let gone = 0; gone < ms; gone += 5) {
    clock.advance(5);
    await Promise.resolve();
  }
}

afterAll(() => {
  netEngine.close();
  globalManager.stopHeartBeat();
  gameContext.mainCity = undefined;
  useClock();
  vi.unstubAllGlobals();
});

it('after whatever happened to the line, the game holds what the world holds', async () => {
  const { world, me } = await enter('mid');
  const { userId } = me();
  const open = new Set<Socket>();

  /** A line on which frames take their time, and are lost when it breaks: with a word to the game, or without. */
  class Socket {
    onopen?: () => void;
    onclose?: () => void;
    onmessage?: (event: { data: ArrayBuffer }) => void;
    private readonly line = new Line(
      ({ cmd, result, body }) =>
        this.carry(() => this.onmessage?.({ data: writeReply(cmd, result, body).slice().buffer })),
      () => {},
    );
    private last = 0;

    constructor() {
      open.add(this);
      this.carry(() => this.onopen?.());
    }
    private carry(deliver: () => void): void {
      // Frames keep their order in both directions, since each is due at least 6 ms after the one
      // before. With the last due at 1000, now 900 and a draw of 50, the next is due at 1006, not
      // 950.
      this.last = Math.max(this.last + 6, clock.now() + upTo(900));
      // Whether the socket is still open is asked at delivery, so a cut also loses what was
      // already on its way.
      wallClock.after(this.last - clock.now(), () => open.has(this) && deliver());
    }
    send(frame: Uint8Array): void {
      const { cmd, body } = readRequest(frame)!;
      // The world acts only when the frame arrives. A cut before that loses the request; a cut
      // after it loses just the answer, and the world has changed without the game knowing.
      this.carry(() => answer(world, this.line, cmd, body));
    }
    close(): void {
      open.delete(this);
    }
  }

  netEngine.close();
  gameContext.mainCity = undefined;
  useClock(clock);
  vi.stubGlobal('WebSocket', Socket);
  const notice = vi.spyOn(uicreator, 'showEmailTip').mockImplementation(() => {});
  for (const name of ['showWaiting', 'hideWaiting', 'showToast'] as const)
    vi.spyOn(uicreator, name).mockImplementation(() => {});

  const enterCity = () => {
    if (gameContext.mainCity) return;
    gameContext.mainCity = {};
    globalManager.heartbeat();
    if (netEngine.hasNews) globalManager.reLogin();
  };
  const cut = (isTold: boolean) => {
    for (const socket of open) {
      // Taking the socket out of the set is what breaks the line; without the call to onclose the
      // game has to find out by itself.
      open.delete(socket);
      if (isTold) socket.onclose?.();
    }
  };
  const events = [
    () => cut(true),
    () => cut(false),
    async () => {
      // Another page is looked at for a while
      globalManager.stopHeartBeat();
      await pass(upTo(4000));
      globalManager.reLogin();
    },
    () => {
      gameContext.mainCity = undefined;
    },
    enterCity,
    () => world.edit(userId, player => void giveOne(player, TICKET, 1)),
    () => serviceProxy.equipRelic({ location: upTo(4), relicId: 0 }, () => {}),
    () => serviceProxy.equipRelic({ location: upTo(4), relicId: me().relicList[0]!.id }, () => {}),
  ];
  // The entries must stand in the same order as those of the world below, as the two lists are
  // compared position by position.
  const game = () => [
    gameRoleDataManager.roleVo.capacity,
    packageData.getItemNumByXmlId(TICKET),
    stanceData.stanceList.map(slot => slot.relice),
  ];
  const there = () => [
    me().capacity,
    me().backpackList.find(item => item.itemId === TICKET)?.num,
    me().stanceList.map(slot => slot.relic),
  ];

  for (let round = 0; round < ROUNDS; round++) {
    // One to seven events a round, since the count runs down to 0 inclusive.
    for (let i = upTo(6); i >= 0; i--) {
      await events[upTo(events.length - 1)]!();
      // About half the pauses are shorter than many deliveries, so the next event often falls
      // between a request and its answer.
      await pass(upTo(1) ? upTo(200) : upTo(4000));
    }
    // The last event may have left the city, and coming back is what starts the heartbeat and a
    // needed login again.
    enterCity();
    await pass(25_000);
    expect(game(), `round ${round}`).toEqual(there());
    // Reconnecting must not leave a second socket behind.
    expect(open.size).toBe(1);
  }
  expect(notice).not.toHaveBeenCalled();
  // Much is computed here: a busy machine takes its time
}, 120_000);
