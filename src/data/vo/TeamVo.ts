import { heroes } from '~/data/bag/stores';
import { type Known, maker } from '~/data/kit/maker';
import BattleHeroVo from './BattleHeroVo';
import DragonBallVo from './DragonBallVo';
import EquipVo from './EquipVo';
import FightBeastVo from './FightBeastVo';
import GemVo from './GemVo';
import HeroContractVo from './HeroContractVo';
import HeroVo from './HeroVo';
import LawMasterVo from './LawMasterVo';
import MagicVo from './MagicVo';
import MagicWeaponVo from './MagicWeaponVo';
import { owner } from './owner';
import RelicVo from './RelicVo';
import RuneVo from './RuneVo';
import type {
  BattleGeneralRecord,
  EquipmentRecord,
  MagicTrainRecord,
  MagicWeaponRecord,
  RelicRecord,
  TeamRecord,
} from './records';
import TalentTreeVo from './TalentTreeVo';

/** A value object of the kind, filled from its record. */
function preview<Vo extends { init(record: Data): void }, Data>(Kind: new () => Vo, record: Data): Vo {
  const vo = new Kind();
  vo.init(record);
  return vo;
}

/** The same of another player, who may have what this page doesn't know yet: that is left out. */
const made = <Vo extends Known<Data>, Data>(Kind: new () => Vo, record: Data | undefined): Vo | undefined =>
  record && maker(Kind)(record);

const madeAll = <Vo extends Known<Data>, Data>(Kind: new () => Vo, records: readonly Data[] = []): Vo[] =>
  records.flatMap(record => made(Kind, record) ?? []);

/** A team with all that counts towards its heroes' attributes. */
export default class TeamVo {
  /** The sum of its heroes' power, once it was computed. */
  countPower = 0;
  battleHeroList: BattleHeroVo[] = [];
  /** Assistants. */
  helpHeroVoList: HeroVo[] = [];
  talentVoList: TalentTreeVo[] = [];
  deedVoList: HeroContractVo[] = [];
  petVoList: FightBeastVo[] = [];
  petPartnerIds: number[] = [];
  /** By place of the matrix. */
  equipMatrixStoneVoArray: (LawMasterVo | undefined)[] = [];
  aideHeroVoList: HeroVo[] = [];
  /** The dragon balls that pets wear. */
  dragonBallList: DragonBallVo[] = [];
  /** The title that the player wears. */
  playerTitle = 0;
  magicTrainData?: MagicTrainRecord;
  /** Sacrifice levels. */
  heroFeteLv = 0;
  equipFeteLv = 0;
  /** On another player's team: assistants' ids by place. */
  helpGeneralLocation: number[] = [];

  constructor(
    /** The player's id. */
    public teamId: number,
    /** The player's rank. */
    public title: number,
    /** The player's level. */
    public lv = 1,
  ) {}

  getLocatonByHeroId(id: number): number | undefined {
    return this.battleHeroList.find(hero => hero.heroVo.id === id)?.location;
  }

  /** The hero's cell of the battle grid, from 0; -1 when it isn't in the team. */
  getFromationByHero(heroVo: HeroVo): number {
    const hero = this.battleHeroList.find(({ heroVo: { id } }) => id === heroVo.id);
    return hero ? hero.formation - 1 : -1;
  }

  getBattelHeroVo(location: number): BattleHeroVo | undefined {
    return this.battleHeroList.find(hero => hero.location === location);
  }

  getPetVo(petId: number): FightBeastVo | undefined {
    return this.petVoList.find(pet => pet.petId === petId);
  }

  getAllHeroVoList(): HeroVo[] {
    return [...this.battleHeroList.map(hero => hero.heroVo), ...this.helpHeroVoList];
  }

  /** A hero straight from the tables, as a team of the player. */
  static buildPreviewHeroTeamVo(xmlId: number): TeamVo {
    return TeamVo.buildNoStanceHeroVoTeamVo(new HeroVo(xmlId));
  }

  /** A hero of the bag alone; an id that the bag lacks gives a team without heroes. */
  static buildNoStanceHeroTeamVo(id: number): TeamVo {
    return TeamVo.buildNoStanceHeroVoTeamVo(heroes.find(id));
  }

  static buildNoStanceHeroVoTeamVo(heroVo: HeroVo | undefined): TeamVo {
    const role = owner.role?.();
    const team = new TeamVo(role?.userId ?? 0, role?.title ?? 0, role?.level);
    if (heroVo?.xmlInfo) team.battleHeroList.push(new BattleHeroVo(team, 0, 0, heroVo));
    return team;
  }

  static buildPreviewEquipTeamVo(record: EquipmentRecord): EquipVo {
    return preview(EquipVo, record);
  }

  static buildPreviewRelicTeamVo(record: RelicRecord): RelicVo {
    return preview(RelicVo, record);
  }

  static buildPreviewMagicTeamVo(record: MagicWeaponRecord): MagicWeaponVo {
    return preview(MagicWeaponVo, record);
  }

  /** Another player's team from the server's record. */
  static coverTeamObj2TeamVo(record: TeamRecord): TeamVo {
    const team = new TeamVo(record.teamId ?? 0, record.title ?? 0, record.lv);
    team.heroFeteLv = record.heroFeteLv ?? 0;
    team.equipFeteLv = record.equipFeteLv ?? 0;
    team.battleHeroList = (record.battleGeneralObjList ?? []).flatMap(hero => battleHero(team, hero) ?? []);
    team.helpHeroVoList = madeAll(HeroVo, record.helpGeneralVoList);
    team.helpGeneralLocation = [...(record.helpGeneralLocation ?? [])];
    team.aideHeroVoList = madeAll(HeroVo, record.aideHeroVoList);
    team.talentVoList = madeAll(TalentTreeVo, record.talentList);
    team.deedVoList = madeAll(HeroContractVo, record.deedList);
    team.petVoList = madeAll(FightBeastVo, record.petList);
    team.petPartnerIds = [...(record.petPartnerIds ?? [])];
    const stones = madeAll(LawMasterVo, record.matrixStoneList);
    team.equipMatrixStoneVoArray = (record.matrixStonePositionId ?? []).map(id =>
      stones.find(stone => stone.id === id),
    );
    team.dragonBallList = madeAll(DragonBallVo, record.dragonBallList);
    team.playerTitle = record.playerTitle ?? 0;
    team.magicTrainData = record.magicTrainInfo;
    return team;
  }
}

function battleHero(team: TeamVo, record: BattleGeneralRecord): BattleHeroVo | undefined {
  const heroVo = made(HeroVo, record.generalVo);
  if (!heroVo) return undefined;
  const hero = new BattleHeroVo(team, record.location ?? 0, record.formation ?? 0, heroVo);
  hero.equipmentVoList = madeAll(EquipVo, record.equipmentVoList);
  hero.runeVoList = madeAll(RuneVo, record.runeVoList);
  hero.gemVoList = madeAll(GemVo, record.gemVoList);
  hero.relic = made(RelicVo, record.relic);
  const partners = (record.fightPartner ?? []).map(one => made(HeroVo, one));
  hero.fightPartner = partners.flatMap(one => one ?? []);
  hero.battlePartnerLocation = (record.battlePartnerLocation ?? []).filter((_, i) => partners[i]);
  hero.magicList = madeAll(MagicVo, record.magicList);
  hero.gemSoulArray = [...(record.gemSoulArray ?? [])];
  hero.magicWeapon = made(MagicWeaponVo, record.magicWeapon);
  return hero;
}
