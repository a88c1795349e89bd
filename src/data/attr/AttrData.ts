import { aides, slots } from '../bag/formation';
import { getEquipDragonBall, getOneEquipDragonBall } from '../bag/gearLists';
import { equips, gems, heroes, magicWeapons, relics, runes } from '../bag/stores';
import { stores } from '../callStore';
import gameRoleDataManager from '../gameRoleDataManager';
import { join } from '../kit/join';
import BattleHeroVo from '../vo/BattleHeroVo';
import type FightBeastVo from '../vo/FightBeastVo';
import type HeroContractVo from '../vo/HeroContractVo';
import type LawMasterVo from '../vo/LawMasterVo';
import type { MagicTrainRecord } from '../vo/records';
import type StanceVo from '../vo/StanceVo';
import type TalentTreeVo from '../vo/TalentTreeVo';
import TeamVo from '../vo/TeamVo';
import AttrBag, { isRateProp } from './AttrBag';
import * as gearSources from './gearSources';
import * as heroSources from './heroSources';
import * as petSources from './petSources';
import { getCountPower, getPower, petPower } from './power';
import * as teamSources from './teamSources';
import * as texts from './texts';
import { getAllAttr } from './total';

/** What other features keep of the player's team; a store that isn't there yet gives nothing. */
interface Stores {
  SummonData: { magicTrainData?: MagicTrainRecord };
  PlayerTitleData: { heroFeteLv: number; equipFeteLv: number };
  AssistantData: { helpBattleGeneralId: number[] };
  heroContractData: { heroContractList: HeroContractVo[] };
  fightBeastData: { petList: FightBeastVo[] };
  TalentTreeData: { talentList: TalentTreeVo[] };
  LawMasterData: { equipMatrixStone: number[]; findStoneVoById(id: number): LawMasterVo | undefined };
}

const storeOf = <Name extends keyof Stores>(name: Name): Partial<Stores[Name]> =>
  (stores.find(name) as Stores[Name] | undefined) ?? {};

/** The things of these ids; 0 is an empty place, and what isn't there is left out. */
const held = <Vo>(ids: readonly number[], store: { find(id: number): Vo | undefined }): Vo[] =>
  ids.flatMap(id => (id && store.find(id)) || []);

/** The hero of a slot with all that it wears. */
function battleHero(team: TeamVo, slot: StanceVo): BattleHeroVo | undefined {
  const heroVo = heroes.find(slot.generalId);
  if (!heroVo) return undefined;
  const hero = new BattleHeroVo(team, slot.location, slot.formation, heroVo);
  hero.relic = relics.find(slot.relice);
  hero.magicWeapon = magicWeapons.find(slot.magicWeapon);
  hero.equipmentVoList = held(slot.equipment, equips);
  hero.runeVoList = held(slot.rune, runes);
  hero.gemVoList = held(slot.gem, gems);
  hero.magicList = [...slot.magic];
  hero.gemSoulArray = [...slot.gemSoul];
  slot.friendList.forEach((id, place) => {
    const partner = heroes.find(id);
    if (partner) hero.addBattlePartner(partner, place);
  });
  return hero;
}

/** Attributes and combat power of the player's heroes, and of any other team. */
class Attributes {
  /** The last team that `buildTeamVo` made. */
  teamVo?: TeamVo;

  readonly isRateProp = isRateProp;
  readonly getAllAttr = getAllAttr;
  readonly getPower = getPower;
  readonly getCountPower = getCountPower;

  /** The player's own team as it stands now. */
  buildTeamVo(): TeamVo {
    const role = gameRoleDataManager.roleVo;
    const team = new TeamVo(role.userId ?? 0, role.title, role.level);
    team.playerTitle = role.playerTitle;
    team.petPartnerIds = role.petPartnerIds;
    team.magicTrainData = storeOf('SummonData').magicTrainData;
    const { heroFeteLv = 0, equipFeteLv = 0 } = storeOf('PlayerTitleData');
    Object.assign(team, { heroFeteLv, equipFeteLv });

    team.battleHeroList = slots.list.flatMap(slot => battleHero(team, slot) ?? []);
    team.helpHeroVoList = held(storeOf('AssistantData').helpBattleGeneralId ?? [], heroes);
    team.aideHeroVoList = aides.flatMap(aide => (typeof aide === 'object' ? aide : []));
    team.deedVoList = storeOf('heroContractData').heroContractList ?? [];
    team.petVoList = storeOf('fightBeastData').petList ?? [];
    team.talentVoList = [...(storeOf('TalentTreeData').talentList ?? [])];
    const stones = storeOf('LawMasterData');
    team.equipMatrixStoneVoArray = (stones.equipMatrixStone ?? []).map(id => stones.findStoneVoById?.(id));
    team.dragonBallList = getEquipDragonBall();
    this.teamVo = team;
    return team;
  }

  /** Power of a pet with the dragon balls that it wears. */
  getPetPower(pet: FightBeastVo): number {
    return petPower(pet, getOneEquipDragonBall(pet.dragoBallList));
  }
}

const AttrData = join(new Attributes(), heroSources, gearSources, teamSources, petSources, texts);

export type AttrData = typeof AttrData;
export { AttrBag };
export default AttrData;
