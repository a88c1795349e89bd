import { drawUnitsAhead } from '~/battle/unit/figure';
import { HERO } from '~/battle/vo/FightUnitVo';
import { heroAt, slots } from '~/data/bag/formation';
import { readIds } from '~/data/kit/textLists';
import instanceData from '~/data/stores/InstanceData';
import { drawPictureAhead, picture } from '~/engine';
import { roadRow } from './idle/roadRow';

/** Draws the road on which the city begins and all who fight there, while the game is still loading. */
export default function* roadAhead(): Generator<unknown> {
  const road = roadRow(instanceData.getInstancesCity()?.onhookMapId ?? 0);
  const ground = road && picture(`fight/field/${road.mapName}`);
  if (ground) yield* drawPictureAhead(ground);
  const own = slots.list.flatMap(({ location }) => heroAt(location)?.xmlId ?? []);
  const ids = [...own, ...readIds(road?.monsterIds, ','), ...readIds(road?.seniorMonsterIds, ',')];
  yield* drawUnitsAhead(ids.map(heroId => ({ unitType: HERO, heroId })));
}
