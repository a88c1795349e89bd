import { copyOf } from '~/data/kit/copyOf';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type HeroVo from '~/data/vo/HeroVo';

/** The place of a hero in its team, taken by a grown copy: for attributes after the next step. */
export const withHero = (place: BattleHeroVo, heroVo: HeroVo): BattleHeroVo =>
  Object.assign(copyOf(place), { heroVo });
