import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import { foes } from '../battle';
import { notesOf } from '../events/notes';
import { periodOf } from '../events/schedule';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { levelOfStage } from '../tables/BossCommingStages';
import { HOLIDAY_BOSS } from '../tables/BossCommings';
import { give } from '../things';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

/** A single hero who is as strong as a team would have little to fear from it. */
const EASE = 0.6;

const HERO_COMING = 17;
const LAST = 10;

const stages = () => ({ beaten: 0 });

/** The hero who is in the land now, and how many of his stages the player has beaten. */
function comingOf(me: Player, world: World): { group: number; beaten: number } {
  const event = periodOf(world, HERO_COMING);
  const groups = Object.keys(modelData.data?.BossCommings ?? {}).filter(
    id => Number(id) < HOLIDAY_BOSS,
  ).length;
  if (!event || !groups) return { group: 0, beaten: 0 };
  return { group: event.param || 1 + (event.turn % groups), beaten: notesOf(me, event, stages).beaten };
}

/** The same as the game is told of it. */
export function comingHero(me: Player, world: World) {
  const { group, beaten } = comingOf(me, world);
  return { bossCommingGroup: group, bossCommingStage: 100 * group + beaten };
}

export const bosses: Handlers = {
  /** Challenges the next stage of the hero who is in the land. */
  bossCommingFight(me, { stageId }, world) {
    const { group, beaten } = comingOf(me, world);
    const row = modelData.getHeroItemByGroupAndStage(group, beaten + 1);
    if (!functionOpen(me, 61) || beaten >= LAST || row?.id !== stageId) refuse();
    const hero = modelData.getBossCommingsByGroup(group)!.show;
    const side = foes([hero], levelOfStage(beaten + 1), EASE, true);
    const record = battle(me, side, FightType.FIGHT_TYPE_HEROES_COME);
    if (record.fightResult.winResult) return record;
    notesOf(me, periodOf(world, HERO_COMING)!, stages).beaten++;
    return { ...record, rewardItemList: give(me, row!.bossReward) };
  },
};
