/*
 * Gathers what the player owns into one TeamVo and joins the calculations of attributes and power
 * to it in a single exported object. buildTeamVo reads the role, the formation and the bag
 * directly, lets fillTeam work through the slots, and takes the rest from feature stores by name
 * through storeOf. The finished team is returned and also kept in teamVo.
 */
import AttrBag, { isRateProp } from './attr/AttrBag';
import * as gearSources from './attr/gearSources';
import * as heroSources from './attr/heroSources';
import * as petSources from './attr/petSources';
import { getCountPower, getPower, petPower } from './attr/power';
import { fillTeam } from './attr/team';
import * as teamSources from './attr/teamSources';
import * as texts from './attr/texts';
import { getAllAttr } from './attr/total';
import { aides, slots } from './bag/formation';
import { getEquipDragonBall, getOneEquipDragonBall } from './bag/gearLists';
import { equips, gems, heroes, magicWeapons, relics, runes } from './bag/stores';
import { stores } from './callStore';
import gameRoleDataManager from './gameRoleDataManager';
import { join } from './kit/join';
import type FightBeastVo from './vo/FightBeastVo';
import type HeroContractVo from './vo/HeroContractVo';
import type LawMasterVo from './vo/LawMasterVo';
import type { MagicTrainRecord } from './vo/records';
import type TalentTreeVo from './vo/TalentTreeVo';
import TeamVo from './vo/TeamVo';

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

/**
 * The cast is unchecked: the name alone decides the type. A missing store comes back as {}, and
 * Partial makes callers reckon with undefined in every field.
 */
const storeOf = <Name extends keyof Stores>(name: Name): Partial<Stores[Name]> =>
  (stores.find(name) as Stores[Name] | undefined) ?? {};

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

    // Slots hold ids, so fillTeam gets the find functions along with them. These are passed
    // detached from their stores and must work without their own this. The map copies each slot
    // and adds relic and partners, which slots call relice and friendList.
    fillTeam(
      team,
      slots.list.map(slot => ({ ...slot, relic: slot.relice, partners: slot.friendList })),
      {
        hero: heroes.find,
        equip: equips.find,
        rune: runes.find,
        gem: gems.find,
        relic: relics.find,
        magicWeapon: magicWeapons.find,
      },
    );
    // An id without a hero drops out: of ids 5 and 9 with only 9 in the bag, one entry remains.
    team.helpHeroVoList = (storeOf('AssistantData').helpBattleGeneralId ?? []).flatMap(
      id => heroes.find(id) ?? [],
    );
    team.aideHeroVoList = aides.flatMap(aide => (typeof aide === 'object' ? aide : []));
    team.deedVoList = storeOf('heroContractData').heroContractList ?? [];
    team.petVoList = storeOf('fightBeastData').petList ?? [];
    // Copied, so that sorting or adding in the team leaves the talent store's list alone; the
    // contract and pet lists above are the stores' own arrays.
    team.talentVoList = [...(storeOf('TalentTreeData').talentList ?? [])];
    const stones = storeOf('LawMasterData');
    // Unlike the helpers above, map keeps positions: an unknown stone leaves undefined in its
    // place instead of moving later ones up.
    team.equipMatrixStoneVoArray = (stones.equipMatrixStone ?? []).map(id => stones.findStoneVoById?.(id));
    team.dragonBallList = getEquipDragonBall();
    // Set last, when the team is filled; each call replaces the former team with a new object.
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
