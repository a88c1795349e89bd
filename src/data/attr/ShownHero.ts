import { withHero } from '~/data/growth/preview';
import { copyOf } from '~/data/kit/copyOf';
import stanceData from '~/data/stanceData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import TeamVo from '~/data/vo/TeamVo';
import Lang from '~/words/Lang';
import type AttrBag from './AttrBag';
import attrData from './AttrData';
import type { AttrLine } from './lines';

/**
 * A hero as panels show it: in the formation, alone from the bag, or in another player's team. It tells what holds
 * now: make a new one with each redraw.
 */
export default class ShownHero {
  private bag?: AttrBag;

  constructor(
    readonly team: TeamVo,
    /** The hero with all that it wears. */
    readonly place: BattleHeroVo,
    /** The player may change it. */
    readonly own = true,
  ) {}

  /** A hero of the player: in the formation where it stands there, else alone. */
  static held(id: number): ShownHero | undefined {
    const location = stanceData.getLocationByGeneralId(id);
    if (location !== undefined) return ShownHero.standing(location);
    return ShownHero.of(TeamVo.buildNoStanceHeroTeamVo(id), 0, true);
  }

  /** The hero of a slot of the formation. */
  static standing(location: number): ShownHero | undefined {
    return ShownHero.of(attrData.buildTeamVo(), location, true);
  }

  /** A hero of another player's team. */
  static of(team: TeamVo, location: number, own = false): ShownHero | undefined {
    const place = team.getBattelHeroVo(location);
    return place && new ShownHero(team, place, own);
  }

  get hero(): HeroVo {
    return this.place.heroVo;
  }
  get power(): number {
    return attrData.getPower(this.team, this.place);
  }
  get attributes(): AttrBag {
    this.bag ??= attrData.getAllAttr(this.place, this.team);
    return this.bag;
  }

  /** Attack, both defences and life, as whole numbers. */
  get numbers(): readonly [attack: number, phyDef: number, magDef: number, life: number] {
    const { phyDef, magDef, hpMax } = this.attributes;
    return [Math.floor(this.attributes.getAtk()), Math.floor(phyDef), Math.floor(magDef), Math.floor(hpMax)];
  }

  /** The same with their names. */
  get lines(): AttrLine[] {
    const names = [Lang[100047], Lang[100048], Lang[100049], Lang[100050]];
    return this.numbers.map((value, i) => ({ name: names[i]!.replace('：', ''), value }));
  }

  /** The same hero with these pieces, each in place of the one of its type. */
  wearing(pieces: readonly EquipVo[]): ShownHero {
    const byType = new Map([...this.place.equipmentVoList, ...pieces].map(one => [one.xmlInfo.type, one]));
    const equipmentVoList = [...byType.values()];
    return new ShownHero(this.team, Object.assign(copyOf(this.place), { equipmentVoList }), this.own);
  }

  /** The same hero grown, as `next` of a record of growth gives it: what the step will bring. */
  after(grown: HeroVo): ShownHero {
    return new ShownHero(this.team, withHero(this.place, grown), this.own);
  }
}
