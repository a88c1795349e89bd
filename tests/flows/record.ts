import type { Flow } from '../play';

/** Runs in the page: what the game holds of the player, and the power that it counts itself. */
function held() {
  const { getModule } = globalThis as unknown as { getModule(name: string): never };
  const { roleVo } = getModule('gameRoleDataManager') as { roleVo: { userId: number; capacity: number } };
  const attr = getModule('AttrData') as { getCountPower(team: object): number; buildTeamVo(): object };
  const { stanceList } = getModule('stanceData') as { stanceList: { relice: number }[] };
  return {
    userId: roleVo.userId,
    power: [roleVo.capacity, attr.getCountPower(attr.buildTeamVo())],
    relics: stanceList.map(slot => slot.relice),
  };
}

/** Runs in the page: takes off a relic. */
function takeOff(location: number): void {
  const { getModule } = globalThis as unknown as { getModule(name: string): never };
  const proxy = getModule('serviceProxy') as { equipRelic(body: object, done: () => void): void };
  proxy.equipRelic({ location, relicId: 0 }, () => {});
}

/** The game holds what the world holds, also after the line broke between a command and its pushes. */
const record: Flow = async (play, { world }) => {
  await play.signIn('max');
  await play.see('挑战');
  const { userId } = await play.page.evaluate(held);
  const isEqual = async () => {
    const { power, relics } = await play.page.evaluate(held);
    const { capacity, stanceList } = world.state.players[userId];
    return (
      power.every(one => one === capacity) && relics.every((relic, at) => relic === stanceList[at].relic)
    );
  };
  const agree = async (when: string) => {
    const end = Date.now() + 30_000;
    while (!(await isEqual())) {
      if (Date.now() > end) throw new Error(`${when} the game and the world differ`);
      await play.page.waitForTimeout(100);
    }
  };
  await agree('after the login');
  await play.page.evaluate(takeOff, 0);
  await agree('after taking off a relic');

  const line = world.lines.get(userId)!;
  line.silent = ['all'];
  await play.page.evaluate(takeOff, 1);
  while (world.state.players[userId].stanceList[1].relic) await play.page.waitForTimeout(20);
  if (await isEqual()) throw new Error('the game heard of it all the same');
  line.cut();
  await agree('after the line broke');
};

export default record;
