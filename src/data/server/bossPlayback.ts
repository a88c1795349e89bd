import type { wildBossFightBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import FightType from '../enums/FightType';

/** Shows how a wild boss fell, when the server tells it unasked. It waits for the end of another battle. */
export function playBossFall(body: wildBossFightBack): void {
  const hub = gameContext.mainCity;
  const { fightData } = body;
  if (!hub?.fight || fightData?.fightResult?.winResult !== 0) return;
  const panel = hub.moduleLayer?.getChildByName('wildbossUI')?.getComponent('WildBossUI');
  (panel as { initList?(): void } | undefined)?.initList?.();

  fightData.fightType = FightType.FIGHT_TYPE_WILD_BOSS_SYS;
  fightData.fightResult.winResult = 1;
  hub.whenLeft?.(() => {
    const context = hub.fight?.(fightData) as { resultData?: unknown } | undefined;
    if (context) context.resultData = body;
  }, true);
}
