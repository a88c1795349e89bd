import config from '~/boot/config';
import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import stanceData from '~/data/stanceData';
import type { Node, Picture, Point } from '~/engine';
import type FightPlayer from './FightPlayer';
import type FightUI from './FightUI';
import type FightUnit from './FightUnit';
import fightBuilder from './fightBuilder';
import { EffectPool } from './unit/effects';
import FightPlayerVo from './vo/FightPlayerVo';
import FightResultVo from './vo/FightResultVo';
import { HERO, PET } from './vo/FightUnitVo';
import RoundVo from './vo/RoundVo';
import type { BattleRecord } from './vo/records';

const USUAL_TIME = 30;
const NO_FACE = 'Face/heroine_body_610004';
const PET_TILE = 4;
const PET_ASIDE = 20;
/** How far the side behind rises while a pet shows its skill before it. */
const PET_RISE = 15;

/** What a screen lends to a battle: the battle scene, or the idle map. */
export interface FightScreen {
  attFightPlayer: FightPlayer;
  defFightPlayer: FightPlayer;
  fightUI: FightUI;
  /** Holds the units. */
  fightLayer: Node;
  /** Names of the atlases of the screen's marks and of its damage digits. */
  fightAtlas: string;
  fontAtlas: string;
  pausePlayRoundAction?(): void;
  resumePlayRoundAction?(): void;
  showFightResult?(): void;
  shake?(): void;
}

/** One battle: its record in playable form, and all that its pieces share. */
export default class FightContext {
  fightData!: BattleRecord;
  /** Seconds until time runs out. */
  gameTime = USUAL_TIME;
  fightType = 0;
  mapId = 0;
  wildBossLifeTime = 0;
  /** The scenery of the idle map. */
  isOnhook = false;
  /** The battle began by itself: it plays behind what the player has open. */
  isQuiet = false;
  attFightPlayerVo!: FightPlayerVo;
  defFightPlayerVo!: FightPlayerVo;
  roundList: RoundVo[] = [];
  /** The next round to play. */
  curRoundIndex = 0;
  curRound?: RoundVo;
  fightResult?: FightResultVo;
  /** Life of all defenders, as the bars above show it. */
  enemyHpMax = 0;
  curEnemyHp = 0;
  /** Special skills show the hero's face. */
  isNeedFaceAni = true;
  isHaveHeroShield = false;
  fightSkills = new Set<number>();
  fightSkillUnitIds = new Set<number>();
  /** Damages counted while the record was read. */
  damageCount = 0;
  /** Effect name → path of its figure, once it is loaded. */
  skillEffectResMap: Record<string, string | undefined> = {};
  readonly effects = new EffectPool();
  vsFaceSpriteFrame: Record<string, Picture | undefined> = {};
  vsAni?: Node;
  /** The reply that brought the record. */
  resultData?: unknown;

  fightScene!: FightScreen;
  attFightPlayer!: FightPlayer;
  defFightPlayer!: FightPlayer;
  fightUI!: FightUI;
  fightLayer!: Node;
  fightAtlas = '';
  fontAtlas = '';

  init(record: BattleRecord): void {
    this.fightData = record;
    this.gameTime = record.time || USUAL_TIME;
    this.wildBossLifeTime = record.wildBossLifeTime ?? 0;
    this.fightType = record.fightType ?? 0;
    this.mapId = record.mapId ?? 0;
    this.isOnhook = this.fightType === FightType.ONHOOK;
    this.attFightPlayerVo = new FightPlayerVo();
    this.attFightPlayerVo.init(record.attFightPlayerVo ?? {});
    this.defFightPlayerVo = new FightPlayerVo();
    this.defFightPlayerVo.init(record.defFightPlayerVo ?? {});
    this.roundList = (record.roundList ?? []).map(round => {
      const vo = new RoundVo();
      vo.init(round, this);
      return vo;
    });
    if (record.fightResult) {
      this.fightResult = new FightResultVo();
      this.fightResult.init(record.fightResult);
    }
    const { hp, hpMax } = this.defFightPlayerVo.getFightUnitTotalHp();
    this.enemyHpMax = hpMax;
    this.curEnemyHp = hp;
  }

  setFightInfo(screen: FightScreen): void {
    this.fightScene = screen;
    this.attFightPlayer = screen.attFightPlayer;
    this.defFightPlayer = screen.defFightPlayer;
    this.fightUI = screen.fightUI;
    this.fightLayer = screen.fightLayer;
    this.fightAtlas = screen.fightAtlas;
    this.fontAtlas = screen.fontAtlas;
  }

  // What is to be loaded -----------------------------------------------------------------------------------

  /** Effects that must be there when the battle begins. */
  findNormalAttackSkillEffects(): string[] {
    const shield = this.isHaveHeroShield ? ['hudun100', 'hudun200'] : [];
    const names = [
      'effect_damage',
      ...shield,
      ...this.findSpecialSkillEffects(1),
      ...this.findSpecialSkillEffects(6),
    ];
    return [...new Set(names)];
  }

  /** Effects of the skills of one type that are not loaded yet. */
  findSpecialSkillEffects(skillType: number): string[] {
    const ids = [...this.fightSkills].flatMap(id => {
      const skill = modelData.getSkillXmlInfo(id);
      if (skill?.type !== skillType) return [];
      const effects = skill.effects ? readIds(String(skill.effects), ',') : [];
      return [skill.atk_up, skill.atk_down, ...effects.flatMap(vfxOfEffect)];
    });
    const paths = ids.flatMap(id => (id && modelData.getVfxXmlInfoById(id)?.path) || []);
    const missing = [...new Set(paths)].filter(path => !this.skillEffectResMap[path]);
    return missing.length ? [...missing, 'attack01'] : [];
  }

  /** Faces of the versus scene, the defender's first. Who attacks in a replay may be somebody else. */
  findVsFaceUrls(): [defender: string, attacker: string] {
    if (!config.isNeedFaceAni) return [NO_FACE, 'Face/attack'];
    const faceOf = ({ head }: FightPlayerVo) => {
      const face = modelData.getHeroXmlInfo(head || 1)?.face;
      return face ? `Face/${face}` : NO_FACE;
    };
    const { attFightPlayerVo: attacker, defFightPlayerVo: defender } = this;
    const isOther = attacker.playerId > 0 && attacker.playerId !== gameRoleDataManager.roleVo.userId;
    return [faceOf(defender), isOther ? faceOf(attacker) : stanceData.getMyVsFace()];
  }

  // Units --------------------------------------------------------------------------------------------------

  /** The living of both sides. */
  get units(): FightUnit[] {
    return [...this.attFightPlayer.getAllFightUnits(), ...this.defFightPlayer.getAllFightUnits()];
  }

  findFightPlayer(playerId: number): FightPlayer {
    return playerId === this.attFightPlayerVo.playerId ? this.attFightPlayer : this.defFightPlayer;
  }

  findFightUnitOnlyByUnitId(unitId: number): FightUnit | undefined {
    return this.attFightPlayer.findFightUnitById(unitId) ?? this.defFightPlayer.findFightUnitById(unitId);
  }

  /** Where a unit is at home. */
  getPositionByIndex({ fightUnitVo: { unitType, pos } }: FightUnit, isAttack: boolean): Point {
    if (unitType === HERO) return fightBuilder.tile2coor(Number.parseInt(pos, 10) || 0, isAttack);
    if (unitType !== PET) return { x: 0, y: 0 };
    const { x, y } = fightBuilder.tile2coor(PET_TILE, isAttack);
    return { x: isAttack ? x - PET_ASIDE : x + PET_ASIDE, y };
  }

  /** Whoever stands lower on the screen is drawn before the others. */
  sortUnitLocalZOrder(): void {
    // Those who show a skill, and whom it strikes, stay above the dark
    if (this.fightUI.skillMask?.active) return;
    const units = this.units.sort((a, b) => a.node.y - b.node.y);
    units.forEach((unit, i) => {
      unit.sourceLocalZOrder = units.length - i;
      unit.node.zIndex = unit.sourceLocalZOrder;
    });
  }

  setUnitZOrderOnPetSkill(side: FightPlayer, isRaised: boolean): void {
    const other = side === this.attFightPlayer ? this.defFightPlayer : this.attFightPlayer;
    for (const { node } of other.getAllFightUnits()) node.zIndex += isRaised ? PET_RISE : -PET_RISE;
  }
}

function vfxOfEffect(id: number): number[] {
  const row = modelData.getEffectsById(id);
  if (!row) return [];
  const bullet = row.bullet > 0 ? modelData.getBulletXmlInfoById(row.bullet)?.resId : 0;
  return [row.ani_up, row.ani_down, bullet ?? 0];
}
