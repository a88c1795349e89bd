import modelData from '~/data/modelData';
import BattleHeroVo from '~/data/vo/BattleHeroVo';
import DragonBallVo from '~/data/vo/DragonBallVo';
import EquipVo from '~/data/vo/EquipVo';
import FightBeastVo from '~/data/vo/FightBeastVo';
import GemVo from '~/data/vo/GemVo';
import HeroContractVo from '~/data/vo/HeroContractVo';
import HeroVo from '~/data/vo/HeroVo';
import LawMasterVo from '~/data/vo/LawMasterVo';
import MagicVo from '~/data/vo/MagicVo';
import MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import RelicVo from '~/data/vo/RelicVo';
import RuneVo from '~/data/vo/RuneVo';
import type { MagicTrainRecord, PetRecord } from '~/data/vo/records';
import TalentTreeVo from '~/data/vo/TalentTreeVo';
import TeamVo from '~/data/vo/TeamVo';
import type { loginBack } from '~/net/messages.generated';

type Find<Vo> = (id: number) => Vo | 0 | undefined;

/** One slot of the formation as ids; the client's slots hold magic as objects. */
export interface Slot {
  location: number;
  formation: number;
  generalId: number;
  equipment: readonly number[];
  rune: readonly number[];
  gem: readonly number[];
  gemSoul: readonly number[];
  relic: number;
  magicWeapon: number;
  partners: readonly number[];
  magic: readonly (MagicVo | 0 | undefined)[];
}

/** Where the things of a player are found by their ids: the client's bag, or a record of the server. */
export interface Belongings {
  hero: Find<HeroVo>;
  equip: Find<EquipVo>;
  rune: Find<RuneVo>;
  gem: Find<GemVo>;
  relic: Find<RelicVo>;
  magicWeapon: Find<MagicWeaponVo>;
}

/** The things of these ids; 0 is an empty place, and what isn't there is left out. */
const all = <Vo>(ids: readonly number[], find: Find<Vo>): Vo[] => ids.flatMap(id => (id && find(id)) || []);

const one = <Vo>(id: number, find: Find<Vo>): Vo | undefined => (id && find(id)) || undefined;

/** Puts the heroes of the formation into a team, with all that they wear. */
export function fillTeam(team: TeamVo, slots: readonly Slot[], own: Belongings): void {
  for (const slot of slots) {
    const heroVo = one(slot.generalId, own.hero);
    if (!heroVo) continue;
    const hero = new BattleHeroVo(team, slot.location, slot.formation, heroVo);
    hero.relic = one(slot.relic, own.relic);
    hero.magicWeapon = one(slot.magicWeapon, own.magicWeapon);
    hero.equipmentVoList = all(slot.equipment, own.equip);
    hero.runeVoList = all(slot.rune, own.rune);
    hero.gemVoList = all(slot.gem, own.gem);
    slot.partners.forEach((id, place) => {
      const partner = one(id, own.hero);
      if (partner) hero.addBattlePartner(partner, place);
    });
    hero.magicList = slot.magic.map(magic => magic || 0);
    hero.gemSoulArray = [...slot.gemSoul];
    team.battleHeroList.push(hero);
  }
}

/** A list of records as value objects, made when they are asked for. */
function finder<Vo extends { init(record: Data): void }, Data extends { id: number }>(
  Kind: new () => Vo,
  records: readonly Data[] = [],
): Find<Vo> {
  return id => {
    const record = records.find(held => held.id === id);
    return record && made(Kind, record);
  };
}

function made<Vo extends { init(record: Data): void }, Data>(Kind: new () => Vo, record: Data): Vo {
  const vo = new Kind();
  vo.init(record);
  return vo;
}

/** The player's pets, and one of level 0 for each kind that the player lacks: bonds ask for those too. */
function everyPet(records: readonly PetRecord[] = []): FightBeastVo[] {
  const owned = new Set(records.map(({ petId }) => petId));
  const lacking = modelData.getAllPets().filter(({ id }) => !owned.has(id));
  return [...records, ...lacking.map(({ id }) => ({ petId: id }))].map(record => made(FightBeastVo, record));
}

/** A player's records, as the login answers with them. */
export type PlayerRecords = Partial<loginBack>;

/** A player's own team straight from the records, without the client's stores. */
export function teamOf(player: PlayerRecords, training?: MagicTrainRecord): TeamVo {
  const team = new TeamVo(player.userId ?? 0, player.title ?? 0, player.level);
  const hero = finder(HeroVo, player.generalList);
  const magic = finder(MagicVo, player.magicList);
  const stone = finder(LawMasterVo, player.matrixStone);
  fillTeam(
    team,
    (player.stanceList ?? []).map(slot => ({
      ...slot,
      partners: slot.battlePartner,
      magic: slot.magic.map(id => one(id, magic)),
    })),
    {
      hero,
      equip: finder(EquipVo, player.equipmentList),
      rune: finder(RuneVo, player.runeList),
      gem: finder(GemVo, player.gemList),
      relic: finder(RelicVo, player.relicList),
      magicWeapon: finder(MagicWeaponVo, player.magicWeaponList),
    },
  );
  team.playerTitle = player.playerTitle ?? 0;
  team.magicTrainData = training;
  team.heroFeteLv = player.heroFeteLv ?? 0;
  team.equipFeteLv = player.equipFeteLv ?? 0;
  team.helpHeroVoList = all(player.helpBattleGeneralId ?? [], hero);
  team.aideHeroVoList = all(player.aideHeroIdList?.filter(id => id > 0) ?? [], hero);
  team.deedVoList = (player.deedList ?? []).map(record => made(HeroContractVo, record));
  team.petVoList = everyPet(player.petList);
  team.petPartnerIds = [...(player.petPartnerIds ?? [])];
  team.talentVoList = (player.talentList ?? []).map(record => made(TalentTreeVo, record));
  team.equipMatrixStoneVoArray = (player.equipMatrixStone ?? []).map(id => one(id, stone));
  team.dragonBallList = (player.dragonBallList ?? [])
    .filter(ball => ball.status === 1)
    .map(record => made(DragonBallVo, record));
  return team;
}
