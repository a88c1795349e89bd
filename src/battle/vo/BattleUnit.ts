import { AttrBag, getAllAttr } from '~/data/attr';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type TeamVo from '~/data/vo/TeamVo';

/** A hero with all that it brings into a battle. */
export default class BattleUnit {
  readonly attr: AttrBag;

  constructor(hero?: BattleHeroVo, team?: TeamVo) {
    this.attr = hero && team ? getAllAttr(hero, team) : new AttrBag();
  }
}
