import { DrawType } from '~/data/draws';
import FightType from '~/data/enums/FightType';
import type { CommandName } from '~/net/cmdConfig';
import { type Body, decode, encode, type Fields } from '~/net/codec';
import { handlers } from './commands';
import type { Handler } from './handler';
import type { Player } from './player';
import { Refusal } from './refusal';
import { BEFORE_FIRST, PER_CHAPTER } from './tables/road';
import type { World } from './world';

/** A role that does by itself what its player would do. */
export class Walker {
  /** Commands that were refused, with their results, and battles lost. */
  readonly failures: unknown[] = [];

  constructor(
    private readonly world: World,
    private readonly userId: number,
  ) {}

  get me(): Player {
    return this.world.state.players[this.userId];
  }

  edit(change: (me: Player) => void): void {
    this.world.edit(this.userId, change);
  }

  ask<N extends CommandName>(name: N, body?: Fields<N>): void {
    const handler = handlers[name] as Handler<N>;
    const request = decode(name, encode(name, (body ?? {}) as Fields<N>)) as Body<N>;
    try {
      this.edit(me => {
        const answer = handler(me, request, this.world) as { fightResult?: { winResult: number } };
        if (answer?.fightResult?.winResult) this.failures.push([name, body]);
      });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      this.failures.push([name, body, error.result]);
    }
  }
}

const MOST_BATTLES = 100;

/** Challenges stages until that one is won. */
function win(walker: Walker, stage: number): void {
  for (let battle = 0; battle < MOST_BATTLES; battle++) {
    const next = Math.max(walker.me.instanceVo!.instanceCityId, BEFORE_FIRST) + 1;
    if (next > BEFORE_FIRST + stage) return;
    walker.ask('attack', { fightType: FightType.ZHUXIAN, hitUserId: next });
    if ((next - BEFORE_FIRST) % PER_CHAPTER === 0) walker.ask('getInstanceReward');
  }
  throw new Error(`stage ${stage} is too hard`);
}

/** Raises the first hero to a level, as far as the role's own allows. */
function raise(walker: Walker, level: number): void {
  const { id, level: now } = walker.me.generalList[0];
  if (now < level) walker.ask('generalLevelUp', { id, level: level - now });
}

/** The first draws are free. */
const draw = (walker: Walker, type: DrawType) => walker.ask('recruitSend', { type, num: 1 });

/** What the hand shows at each task of the first guide. */
export const steps: Record<number, (walker: Walker) => void> = {
  1001: walker => draw(walker, DrawType.HeroDiamonds),
  1002: walker =>
    walker.ask('generalBattle', { id: walker.me.generalList.find(({ status }) => !status)!.id, location: 2 }),
  1003: walker => win(walker, 1),
  1004: walker => draw(walker, DrawType.GearDiamonds),
  1005: walker =>
    walker.ask('equipEquipmentSend', { location: 0, ids: walker.me.equipmentList.map(({ id }) => id) }),
  1006: walker => win(walker, 3),
  1007: walker => walker.ask('equipmentLvUpSend', { ids: [walker.me.equipmentList[0].id], nums: [1] }),
  1008: walker => win(walker, 5),
  1009: walker => raise(walker, 5),
  1010: walker => win(walker, 8),
  1011(walker) {
    if (!walker.me.title) walker.ask('promoteTitle');
    raise(walker, 6);
    draw(walker, DrawType.HeroDiamonds);
    for (const taskId of [42_001, 42_002, 42_003]) walker.ask('getTaskReward', { taskId });
    walker.ask('promoteTitle');
  },
  1012: walker => win(walker, 10),
};

/** Does what the hand shows, up to a task, and takes the rewards. */
export function followGuide(walker: Walker, upTo: number): void {
  for (let taskId = 1001; taskId < upTo && steps[taskId]; taskId++) {
    steps[taskId](walker);
    walker.ask('getTaskReward', { taskId });
  }
}
