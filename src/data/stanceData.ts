import type { Node } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import attrData from './attr/AttrData';
import { aides, heroAt, slots } from './bag/formation';
import { heroes } from './bag/stores';
import gameRoleDataManager from './gameRoleDataManager';
import * as dots from './growth/dots';
import { join } from './kit/join';
import type { GeneralAideSiteRow } from './rows';
import { assisting } from './sockets';
import { stores } from './stores';
import { flatLabels, rateLabels } from './vo/attributeLabels';
import type BattleHeroVo from './vo/BattleHeroVo';
import type HeroVo from './vo/HeroVo';
import type MagicVo from './vo/MagicVo';
import { owner } from './vo/owner';
import type { StanceRecord } from './vo/records';
import type StanceVo from './vo/StanceVo';
import TeamVo from './vo/TeamVo';

/** A page of growth that stands in the open hero panel. */
export interface HeroTab {
  /** Draws another hero. */
  initGeneral(id: number): void;
  /** Counts what has come by itself, such as the reward of a victory. */
  count(): void;
  /** What the guide's hand can point at. */
  readonly guide_btn_1?: Node;
  readonly guide_btn_5?: Node;
  readonly guide_btn_skillUp?: Node;
}

/** What the hero panel of the formation offers to the panels around it. */
export interface FormationPanel {
  /** Slot whose hero is shown. */
  readonly location: number;
  /** Red dots: 16 gems, 17 runes, 24 magic; the panels of those write them when they close. */
  readonly redList: readonly Node[];
  /** All of the shown slot. With -1 the dots of the other heroes stay as they are. */
  refreshMainPanel(flag?: number): void;
  /** The same of another slot. */
  refreshPanel(location: number, flag?: number): void;
  /** Numbers of the hero alone. */
  refreshHeroInfo(id: number): void;
  refreshRed(flag?: number): void;
  /** The six pieces alone. */
  refreshEquip(location: number): void;
  /** Points the guide's hand at a growth page's button: 1 level, 2 advancement, 3 skills. */
  refreshTwoGuird(action: unknown, tab: number): void;
  /** Lets a hero stand in a slot; `done` runs when it does. */
  changeHero(id: number, location: number, done?: () => void): void;
  /** Puts pieces on the hero of a slot, which is the shown one if none is named. */
  oneKeyEquipSend(ids: readonly number[], location?: number): void;
}

/** The open hero panel: that of the formation, or one hero of the bag alone, which knows neither dots nor guide. */
export interface HeroPanel extends Partial<FormationPanel> {
  readonly node: Node;
  /** The figure whose voice was heard last. */
  model?: number | string;
  /** The page of growth that stands in it. */
  otherUI?: HeroTab;
  /** Height of the lower ground, and the upper one with the place of its middle. */
  refreshBG(height: number, y: number, picture: string): void;
  close(): void;
}

/** A place in which a hero is: a slot of the formation, or as an assistant. */
export type HeroPlace = { type: 0; dataVo: StanceVo } | { type: 1; dataVo: HeroVo };

/** From this reincarnation on, heroes fight in the light of devils. */
const devilReincarnation = 4;

/** The player's formation, its aides, and who wears what. */
class Formation {
  readonly stanceList = slots.list;
  readonly aideHeroVoList = aides;
  /** The hero panel while it is open. */
  newGeneralUI?: HeroPanel;

  /** The same where it shows the formation. */
  get formationUI(): (HeroPanel & FormationPanel) | undefined {
    const panel = this.newGeneralUI;
    return panel?.node.name === 'newGeneralUI' ? (panel as HeroPanel & FormationPanel) : undefined;
  }

  /** Names of attributes shown as numbers. */
  get adIntDic() {
    return flatLabels();
  }

  /** Names of attributes shown as percentages. */
  get rateIntDic() {
    return rateLabels();
  }

  // The formation

  initStanceList(records: readonly StanceRecord[] = []): void {
    slots.fill();
    for (const record of records) this.addHeroData(record);
  }

  addHeroData(record: StanceRecord): void {
    if (slots.find(record.location)) console.warn(format(Lang[100083], record.location));
    else slots.add(record);
  }

  /** Brings the slots up to the server's records. */
  updateInfo(records: readonly StanceRecord[] = []): void {
    records.forEach(slots.add);
  }

  getFirstStanceVo(): StanceVo | undefined {
    return slots.list[0];
  }

  getstanceBylocation(location: number): StanceVo | undefined {
    return slots.find(location);
  }

  getAllStance(): ReadonlyMap<number, StanceVo> {
    return slots.dic;
  }

  /** A hero that is only shown has the id 0, like an empty slot: it stands nowhere. */
  getLocationByGeneralId(id: number): number | undefined {
    return id ? slots.list.find(slot => slot.generalId === id)?.location : undefined;
  }

  /** Every place in which a hero is. */
  WhetherFightOrBattle(id: number): HeroPlace[] {
    const inSlots = slots.list.filter(slot => id && slot.generalId === id);
    const helping = assisting().filter(hero => hero.id === id);
    return [
      ...inSlots.map(dataVo => ({ type: 0 as const, dataVo })),
      ...helping.map(dataVo => ({ type: 1 as const, dataVo })),
    ];
  }

  // Who wears it. Each gives the hero's id or false; with `clear` the place is emptied at once.

  getWearInfoByEquipId(id: number, clear = false): number | false {
    return wearer(slot => slot.equipment, id, clear);
  }

  getWearInfoByRuneId(id: number, clear = false): number | false {
    return wearer(slot => slot.rune, id, clear);
  }

  getWearInfoByGemId(id: number, clear = false): number | false {
    return wearer(slot => slot.gem, id, clear);
  }

  getWearInfoByMagicId(id: number, clear = false): number | false {
    return wearer(slot => slot.magic, id, clear);
  }

  getReliceOwner(id: number): string | undefined {
    return nameIn(slots.list.find(slot => slot.relice === id));
  }

  getMagicWeaOwner(id: number): string | undefined {
    return nameIn(slots.list.find(slot => slot.magicWeapon === id));
  }

  isInEquipMasterUI(location: number): boolean {
    return !!slots.find(location)?.equipment.some(id => id);
  }

  /** Is there a hero at this place of the formation, or of the list given? */
  isStanceHero(location: number, list?: readonly unknown[]): boolean {
    if (location < 0 || location > 4) return false;
    return list ? !!list[location] : !!slots.find(location)?.generalId;
  }

  // Aides

  initAideHeroVoList(ids: readonly number[] = []): void {
    aides.length = 0;
    for (const [site, id] of ids.entries()) this.addAideData(id, site);
  }

  /** Places a hero at a site, or none with id 0. */
  addAideData(id: number, site: number): void {
    while (aides.length < site) aides.push(0);
    if (aides[site] !== -1) aides[site] = heroes.find(id) ?? 0;
  }

  /** Do all conditions of an aide site hold? */
  aideIsOpen(site: GeneralAideSiteRow): { status: boolean } {
    const status = site.condition.every(({ c, p1, p2 = 0 }) =>
      c === 1 ? (role()?.level ?? 0) >= p1 : (stores.SummonVo?.judgeHeroStarCount(7, p1) ?? 0) >= p2,
    );
    return { status };
  }

  // Figures of the team

  /** The picture that stands for the player before a battle. */
  getMyVsFace(): string {
    const face = slots.list.map(slot => heroAt(slot.location)?.xmlInfo.face).find(Boolean);
    return `Face/${face || 'attack'}`;
  }

  /** Does a hero of the player's side fight in the light of devils? */
  isDevil(xmlId: number, unitType: number): boolean {
    const reborn = (hero?: HeroVo) => hero?.xmlId === xmlId && hero.reincarnateLevel >= devilReincarnation;
    return unitType === 1 && slots.list.some(slot => reborn(heroAt(slot.location)));
  }

  /** Advancement of each hero of the formation, or of the team given. */
  getUpInsLvList(team?: readonly (BattleHeroVo | undefined)[]): number[] {
    const list = team ? team.map(hero => hero?.heroVo) : slots.list.map(({ location }) => heroAt(location));
    return list.flatMap(hero => (hero ? hero.getCountIntensifyLevel() : []));
  }

  buildTeamVo(id: number): TeamVo {
    return TeamVo.buildNoStanceHeroTeamVo(id);
  }

  getMaxHero(): { fightNum: number; battleHero?: BattleHeroVo } {
    let best: { fightNum: number; battleHero?: BattleHeroVo } = { fightNum: 0 };
    const team = attrData.buildTeamVo();
    for (const battleHero of team.battleHeroList) {
      const fightNum = attrData.getPower(team, battleHero);
      if (fightNum > best.fightNum) best = { fightNum, battleHero };
    }
    return best;
  }

  refreshnewGeneralUI(location: number): void {
    this.newGeneralUI?.refreshPanel?.(location);
  }
}

const role = () => gameRoleDataManager.roleVo;

const nameIn = (slot?: StanceVo): string | undefined => slot && heroAt(slot.location)?.xmlInfo.name;

/** The hero of the first slot in which a place holds the id. */
function wearer(
  places: (slot: StanceVo) => (number | MagicVo)[],
  id: number,
  clear: boolean,
): number | false {
  if (!id) return false;
  for (const slot of slots.list) {
    const list = places(slot);
    const at = list.findIndex(worn => (typeof worn === 'object' ? worn.id : worn) === id);
    if (at < 0) continue;
    if (clear) list[at] = 0;
    return slot.generalId;
  }
  return false;
}

const stanceData = join(new Formation(), dots);
owner.formation = stanceData;

export type StanceData = typeof stanceData;
export default stanceData;
