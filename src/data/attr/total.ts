import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type TeamVo from '~/data/vo/TeamVo';
import AttrBag, { type BaseAttr, baseAttrs, rateAttrs } from './AttrBag';
import * as gear from './gearSources';
import * as own from './heroSources';
import { getDragonBallAttr, getPetAttr } from './petSources';
import * as support from './teamSources';

/** Everything that a hero of a team has attributes from, each source by itself. */
export function attrSources(hero: BattleHeroVo, team: TeamVo) {
  const { heroVo } = hero;
  return {
    basic: own.getBasicAttr(heroVo),
    level: own.getLevelAttr(heroVo),
    intensify: own.getIntensifyAttr(heroVo),
    help: support.getHelpAttrObj(team),
    awaken: own.getAwakenAttr(heroVo),
    equipment: gear.getEquipAttr(hero),
    bond: support.getPartnerAttr(hero, team),
    skill: own.getSkillAttr(heroVo, team.title),
    title: support.getTitleAttr(team),
    gem: gear.getGemAttr(hero),
    rune: gear.getRuneAttr(hero.runeVoList),
    troop: own.getTroopAttr(heroVo),
    relic: gear.getRelicAttr(hero),
    contract: support.getDeedAttr(team.deedVoList),
    pet: getPetAttr(team.petVoList, team.petPartnerIds, team.dragonBallList),
    matrix: support.getMatrixAttr(team, hero),
    talent: support.getTalentAttr(team.talentVoList, heroVo),
    battlePartner: support.getBattlePartnertAttr(hero),
    starBead: own.geStarForceBeadAttr(team.lv, heroVo),
    aide: support.getAideAttr(team.aideHeroVoList),
    magic: gear.getMagicAttr(hero.magicList),
    dragonBall: getDragonBallAttr(team.dragonBallList),
    gemSoul: gear.getGemSoulAttr(hero.gemSoulArray),
    magicWeapon: gear.getMagicWeaponAttr(hero),
    playerTitle: support.getPlayerTitleAttr(hero),
    magicTrain: support.getMagicTrainAttr(team.magicTrainData),
    fete: support.getFeteAttr(team.heroFeteLv, team.equipFeteLv),
    feteMaster: support.getFeteMasterAttr(team.heroFeteLv, team.equipFeteLv),
  };
}

type Source = keyof ReturnType<typeof attrSources>;

/**
 * How a base attribute comes together, step by step from 0: sources that add their own value, and sources whose
 * percentages are summed and then raise all that is there.
 */
const steps: ({ add: Source[] } | { raise: Source[] })[] = [
  { add: ['level', 'intensify', 'skill', 'troop', 'starBead'] },
  { raise: ['intensify'] },
  { add: ['awaken'] },
  { raise: ['bond', 'awaken', 'battlePartner'] },
  {
    // biome-ignore format: names in rows
    add: [
      'equipment', 'rune', 'title', 'gem', 'pet', 'matrix', 'relic', 'talent', 'magic', 'gemSoul', 'magicWeapon',
    ],
  },
  { raise: ['help', 'pet', 'aide', 'feteMaster'] },
  { raise: ['rune'] },
  { raise: ['equipment', 'relic'] },
  {
    raise: ['gem', 'matrix', 'starBead', 'magic', 'dragonBall', 'gemSoul', 'magicWeapon', 'playerTitle'],
  },
  { raise: ['contract'] },
  { add: ['contract', 'magicTrain'] },
];

// biome-ignore format: names in rows
const rateSources: Source[] = [
  'basic', 'skill', 'awaken', 'equipment', 'rune', 'contract', 'relic', 'matrix', 'talent', 'starBead', 'magic',
  'magicWeapon', 'magicTrain', 'fete',
];
// biome-ignore format: names in rows
const rageSources: Source[] = [
  'basic', 'equipment', 'contract', 'relic', 'matrix', 'talent', 'gem', 'magic', 'magicTrain', 'fete',
];

const share = (bag: AttrBag, name: BaseAttr): number => bag.addPulEffectMap[name] || 0;

/** A hero's final attributes in a team: the five base attributes, the rates and rage. Nothing is rounded. */
export function getAllAttr(hero: BattleHeroVo, team: TeamVo): AttrBag {
  const sources = attrSources(hero, team);
  const total = new AttrBag();
  for (const step of steps) {
    for (const name of baseAttrs) {
      if ('add' in step) for (const source of step.add) total.attrCount(sources[source], name);
      else total[name] *= step.raise.reduce((sum, source) => sum + share(sources[source], name), 1);
    }
  }
  for (const source of rateSources) for (const name of rateAttrs) total.attrCount(sources[source], name);
  for (const source of rageSources) total.attrCount(sources[source], 'rage');
  return total;
}
