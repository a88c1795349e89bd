/*
 * Builds a TeamVo from the player's formation, bag and feature stores, and joins the calculations
 * of attributes and power to it in one exported object. buildTeamVo goes through the slots and has
 * battleHero turn the ids of each into a hero with its gear and partners; the remaining lists come
 * from stores that may be absent and then count as empty. The finished team is returned and also
 * kept in teamVo.
 */
import { aides, slots } from '../bag/formation';
import { getEquipDragonBall, getOneEquipDragonBall } from '../bag/gearLists';
import { equips, gems, heroes, magicWeapons, relics, runes } from '../bag/stores';
import gameRoleDataManager from '../gameRoleDataManager';
import { join } from '../kit/join';
import { stores } from '../stores';
import BattleHeroVo from '../vo/BattleHeroVo';
import type FightBeastVo from '../vo/FightBeastVo';
import type StanceVo from '../vo/StanceVo';
import TeamVo from '../vo/TeamVo';
import AttrBag, { isRateProp } from './AttrBag';
import * as gearSources from './gearSources';
import * as heroSources from './heroSources';
import * as petSources from './petSources';
import { getCountPower, getPower, petPower } from './power';
import * as teamSources from './teamSources';
import * as texts from './texts';
import { getAllAttr } from './total';

/** The things of these ids; 0 is an empty place, and what isn't there is left out. */
const held = <Vo>(ids: readonly number[], store: { find(id: number): Vo | undefined }): Vo[] =>
  ids.flatMap(id => (id && store.find(id)) || []);

/** The hero of a slot with all that it wears. */
function battleHero(team: TeamVo, slot: StanceVo): BattleHeroVo | undefined {
  // The hero decides whether the slot counts at all: without one the result is undefined, and
  // buildTeamVo leaves the slot out.
  const heroVo = heroes.find(slot.generalId);
  if (!heroVo) return undefined;
  const hero = new BattleHeroVo(team, slot.location, slot.formation, heroVo);
  hero.relic = relics.find(slot.relice);
  hero.magicWeapon = magicWeapons.find(slot.magicWeapon);
  // held closes gaps, so an index in these three lists is not the place in the slot: ids 0, 7 and
  // 8 give two things, with 7 first.
  hero.equipmentVoList = held(slot.equipment, equips);
  hero.runeVoList = held(slot.rune, runes);
  hero.gemVoList = held(slot.gem, gems);
  // Copies, so that a change to the hero's lists doesn't reach the slot. They keep empty places,
  // unlike the lists above.
  hero.magicList = [...slot.magic];
  hero.gemSoulArray = [...slot.gemSoul];
  // The partner's place is its index in friendList, counted before unknown ids are skipped. If
  // just the second id is found, that partner still gets place 1.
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
    team.magicTrainData = stores.SummonData?.magicTrainData;
    const { heroFeteLv = 0, equipFeteLv = 0 } = stores.PlayerTitleData ?? {};
    Object.assign(team, { heroFeteLv, equipFeteLv });

    // The heroes are given the team itself, so they hold a reference to it while its later fields
    // are still unfilled.
    team.battleHeroList = slots.list.flatMap(slot => battleHero(team, slot) ?? []);
    team.helpHeroVoList = held(stores.AssistantData?.helpBattleGeneralId ?? [], heroes);
    team.aideHeroVoList = aides.flatMap(aide => (typeof aide === 'object' ? aide : []));
    team.deedVoList = stores.heroContractData?.heroContractList ?? [];
    team.petVoList = stores.fightBeastData?.petList ?? [];
    // The talent list is copied, whereas the contract and pet lists above stay shared with their
    // stores.
    team.talentVoList = [...(stores.TalentTreeData?.talentList ?? [])];
    const stones = stores.LawMasterData;
    // Positions are kept here: a stone that isn't found leaves undefined in its place. Without the
    // store the list is empty and the callback doesn't run.
    team.equipMatrixStoneVoArray = (stones?.equipMatrixStone ?? []).map(id => stones?.findStoneVoById(id));
    team.dragonBallList = getEquipDragonBall();
    // Replaces the team of the previous call; an earlier TeamVo is not updated.
    this.teamVo = team;
    return team;
  }

  /** Power of a pet with the dragon balls that it wears. */
  getPetPower(pet: FightBeastVo): number {
    // Worked out from the pet and its own balls alone, without needing a team to be built first.
    return petPower(pet, getOneEquipDragonBall(pet.dragoBallList));
  }
}

const AttrData = join(new Attributes(), heroSources, gearSources, teamSources, petSources, texts);

export type AttrData = typeof AttrData;
export { AttrBag };
export default AttrData;
