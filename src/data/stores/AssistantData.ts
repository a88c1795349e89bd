import type { Classes } from '~/modules.generated';
import { heroAt, slots, standing } from '../bag/formation';
import { judgeHeroUnOn } from '../bag/heroLists';
import { isVariant } from '../bag/orders';
import { isFree } from '../bag/pieces';
import { equips, heroes } from '../bag/stores';
import gameRoleDataManager from '../gameRoleDataManager';
import modelData from '../modelData';
import type { GeneralRow, PartnerRow } from '../rows';
import { assistantOpens, assistantSockets } from '../sockets';
import stanceData from '../stanceData';
import timeUtil from '../timeUtil';
import type EquipVo from '../vo/EquipVo';
import type HeroVo from '../vo/HeroVo';

/** A bond, and the hero who completes it. */
export interface Fetter {
  heroVo: GeneralRow;
  fetterVo: PartnerRow;
}

type Worn = readonly (EquipVo | 0 | undefined)[];
type Help = readonly (number | HeroVo | 0)[];

const ASSISTANTS = 9;
/** A hero's first bonds are with heroes, the others with equipment. */
const HERO_BONDS = 4;

/** Heroes that help from outside the formation, and the bonds that they and the formation complete. */
class Assistants {
  /** Hero ids by slot, 0 for an empty one. */
  helpBattleGeneralId: number[] = [];
  /** The bonds that `getAllFetter` found last. */
  isshowjiban: Fetter[] = [];
  /** The main panel while it is open. */
  AssistantUI?: Classes['AssistantUI'];

  inithelpBattleGenera(ids: readonly number[]): void {
    this.helpBattleGeneralId = [...ids];
  }

  /**
   * The bonds that are complete: of the player's formation, or of other heroes. With `equipment`, a list for each
   * hero, the help list holds heroes instead of ids.
   */
  getAllFetter(field: readonly HeroVo[] = standing(), help?: Help, equipment?: readonly Worn[]): Fetter[] {
    const helpers = (help ?? this.helpBattleGeneralId).flatMap(
      helper => (typeof helper === 'object' ? helper : heroes.find(helper)) ?? [],
    );
    const worn =
      equipment ??
      slots.list.filter(slot => heroAt(slot.location)).map(slot => slot.equipment.map(equips.find));
    const team = [...field, ...helpers];
    this.isshowjiban = field.flatMap(({ xmlInfo, reincarnateLevel }, at) =>
      xmlInfo.partner.flatMap((id, place) => {
        const fetterVo = id && modelData.getPartnersById(id);
        if (!fetterVo) return [];
        if (place < HERO_BONDS) {
          const partner = team.find(hero => hero.srcId === fetterVo.partner);
          return partner ? { heroVo: partner.xmlInfo, fetterVo } : [];
        }
        const isWorn = worn[at]?.some(piece => piece && piece.srcId === fetterVo.partner);
        return reincarnateLevel > 0 && isWorn ? { heroVo: xmlInfo, fetterVo } : [];
      }),
    );
    return this.isshowjiban;
  }

  /** All bonds of one hero, and which are complete. */
  getOneHeroAssistant(
    xmlId: number,
    ...team: Parameters<Assistants['getAllFetter']>
  ): { fetterVo: PartnerRow; isActive: boolean }[] {
    const complete = new Set(this.getAllFetter(...team).map(({ fetterVo }) => fetterVo.id));
    return (modelData.getHeroXmlInfo(xmlId)?.partner ?? []).flatMap(id => {
      const fetterVo = id && modelData.getPartnersById(id);
      return fetterVo ? { fetterVo, isActive: complete.has(fetterVo.id) } : [];
    });
  }

  /** The bonds of the formation that a kind of hero completes. */
  getHelpHeroList(srcId: number): Fetter[] {
    return standing().flatMap(({ xmlInfo }) =>
      xmlInfo.partner.flatMap(id => {
        const fetterVo = id && modelData.getPartnersById(id);
        return fetterVo && fetterVo.partner === srcId ? { heroVo: xmlInfo, fetterVo } : [];
      }),
    );
  }

  /** The free heroes for a slot: of plain copies only the first, and no kind of those that are left out. */
  critprocessing(all: readonly HeroVo[], leftOut: readonly HeroVo[]): HeroVo[] {
    const out = new Set(leftOut.map(hero => hero.srcId));
    const seen = new Set<number>();
    return all.filter(hero => {
      if (!isFree(hero) || out.has(hero.srcId)) return false;
      const isOwn = hero.intensifyLevel > 0 || hero.reincarnateLevel > 0 || isVariant(hero);
      const isFirst = !seen.has(hero.srcId);
      if (isFirst || isOwn) seen.add(hero.srcId);
      return isFirst || isOwn;
    });
  }

  judgeOneIsOpen(slot: number, title: number, levels: readonly number[]): boolean {
    return assistantOpens(slot, title, levels);
  }

  /** False when an open slot is empty that a free hero could fill. */
  judgeAssistant(): boolean {
    if (!timeUtil.functionOpen(ASSISTANTS).isOpen || !judgeHeroUnOn()) return true;
    const { title } = gameRoleDataManager.roleVo;
    const levels = stanceData.getUpInsLvList();
    const held = this.helpBattleGeneralId;
    return Array.from({ length: assistantSockets.positions }).every(
      (_, slot) => held[slot] || !assistantOpens(slot, title, levels),
    );
  }
}

export type { Assistants as AssistantData };
export default new Assistants();
