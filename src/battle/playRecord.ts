import { director, isValid, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import FightContext from './FightContext';
import fightBuilder from './fightBuilder';
import type { BattleRecord } from './vo/records';

/**
 * Plays a finished battle over the city, or over an empty page where there is none. `ended` is called once, also
 * when the battle can't be shown.
 */
export function playRecord(record: BattleRecord, ended?: () => void): FightContext {
  const hub = gameContext.mainCity;
  if (hub?.fight) return hub.fight(record, ended) as FightContext;
  const context = new FightContext();
  context.init(record);
  let scene: Node | undefined;
  const over = () => {
    if (isValid(scene)) scene.destroy();
    ended?.();
  };
  fightBuilder.buildFight(
    context,
    node => {
      scene = node;
      (hub?.fightLayer ?? director.canvas).addChild(node, 60);
      gameContext.fight?.init?.(context, over);
    },
    over,
  );
  return context;
}
