/*
 * Plays a wild boss's defeat as a fight scene in the city, only for a message whose `winResult` is
 * 0. The panel's `initList` runs first, even where the fight context or builder can't be found;
 * then `endFightHandler` is called before the new fight is flagged, built and put on the layer.
 */
import type { FightDataBack, wildBossFightBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { stores } from './callStore';
import FightType from './enums/FightType';

type Context = { resultData?: unknown; init(fight: FightDataBack): void };
type Builder = { buildFight(context: Context, onBuilt: (scene: Node) => void): void };
type Node = import('~/engine').Node;

/** Shows how a wild boss fell, when the server tells it unasked. */
export function playBossFall(body: wildBossFightBack): void {
  const hub = gameContext.mainCity;
  const { fightData } = body;
  if (!hub || fightData?.fightResult?.winResult !== 0) return;
  const panel = hub.moduleLayer?.getChildByName('wildbossUI')?.getComponent('WildBossUI');
  (panel as { initList?(): void } | undefined)?.initList?.();

  const FightContext = stores.find('FightContext') as (new () => Context) | undefined;
  const builder = stores.find('fightBuilder') as Builder | undefined;
  if (!FightContext || !builder) return;
  hub.endFightHandler?.();
  hub.isFighting = true;
  const fightType = FightType.FIGHT_TYPE_WILD_BOSS_SYS;
  Object.assign(fightData, { fightType });
  // `fightData` is the object inside `body`, so `resultData` carries this 1 too, and the same
  // message passed in again stops at the guard.
  fightData.fightResult.winResult = 1;
  const context = new FightContext();
  context.init(fightData);
  context.resultData = body;
  builder.buildFight(context, scene => {
    hub.enterFightHandler?.(fightType);
    scene.setPosition(0, 0);
    hub.fightLayer?.addChild(scene);
    gameContext.fight?.init?.(context, () => hub.endFightHandler?.());
  });
}
