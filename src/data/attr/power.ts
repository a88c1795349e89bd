import { logOnce } from '~/data/kit/logOnce';
import { perRow } from '~/data/kit/perRow';
import modelData from '~/data/modelData';
import type { ConfigRow } from '~/data/rows';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import type TeamVo from '~/data/vo/TeamVo';
import { whole } from './numbers';
import { getPetVoAttr } from './petSources';
import { getAllAttr } from './total';

const WEIGHTS = 10045;

const parse = perRow((row: ConfigRow) => row.value.split('|').map(Number));

/** What attack, life, defence, accuracy, criticals, damage and skills count for. */
function weights(): number[] | undefined {
  const row = modelData.getConfigById(WEIGHTS);
  if (row?.value) return parse(row);
  logOnce(`config model is null,id:${WEIGHTS}`);
  return undefined;
}

/** Power of one hero in its team; also noted in the hero. */
export function getPower(team: TeamVo, hero: BattleHeroVo): number {
  const attr = getAllAttr(hero, team);
  const weight = weights();
  if (!weight) return 0;
  const [atk = 0, hp = 0, def = 0, accuracy = 0, critical = 0, damage = 0, skills = 0] = weight;
  const { heroVo } = hero;
  const shield = heroVo.shieldLv > 0 ? (modelData.getGeneralShieldsById(heroVo.shieldLv)?.maxValue ?? 0) : 0;
  const strength = attr.getAtk() * atk + (attr.hpMax + shield) * hp + (attr.phyDef + attr.magDef) * def;
  const rates =
    1 +
    (attr.hitRat + attr.evdRat + attr.parryRat + attr.refRat - 1) * accuracy +
    (attr.crtRat + attr.atcRat + attr.crtDmg + attr.crtSubDmg) * critical;
  const more = 1 + (attr.addDmg + attr.subDmg + attr.skillAddDmg + attr.skillSubDmg) * damage;
  const learned = heroVo.getSkillLevelArray(team.title).reduce((sum, level) => sum + level, 0);
  hero.power = whole(strength * rates * more + learned * skills);
  return hero.power;
}

/** Power of a whole team; also noted in the team. */
export function getCountPower(team: TeamVo): number {
  if (!team.battleHeroList.length) return 0;
  team.countPower = team.battleHeroList.reduce((sum, hero) => sum + getPower(team, hero), 0);
  return team.countPower;
}

/** Power of a pet with the dragon balls that it wears; also noted in the pet. */
export function petPower(pet: FightBeastVo, balls: readonly DragonBallVo[]): number {
  const attr = getPetVoAttr(pet, balls);
  const weight = weights();
  if (!weight) return 0;
  const [atk = 0, hp = 0, def = 0] = weight;
  pet.power = whole(attr.getAtk() * atk + attr.hpMax * hp + (attr.phyDef + attr.magDef) * def);
  return pet.power;
}

/** The hero whom a team would send to help: the strongest, of equals the first. */
export function strongestHero(team: TeamVo): BattleHeroVo | undefined {
  const powers = team.battleHeroList.map(hero => getPower(team, hero));
  return team.battleHeroList[powers.indexOf(Math.max(...powers))];
}
