import modelData from '~/data/modelData';
import type { PartnerRow } from '~/data/rows';
import type TeamVo from '~/data/vo/TeamVo';

/** A bond of a hero, and whether it is complete. */
export interface Bond {
  fetterVo: PartnerRow;
  isActive: boolean;
}

/** Type of the bonds with another hero; the others are with equipment. */
export const WITH_HERO = 1;
const WITH_EQUIPMENT = 2;
/** Bonds with equipment wait for the first rebirth. */
const REBORN = 10;

/** The bonds of a hero with the others of any team, and with what it wears. */
class Fetter {
  /** Heroes and equipment by the source ids that changed forms share. */
  getHeroFetter(
    srcId: number,
    advancement: number,
    companions: readonly number[],
    equipment: readonly number[],
  ): Bond[] {
    return (modelData.getHeroXmlInfo(srcId)?.partner ?? []).flatMap(id => {
      const fetterVo = modelData.getPartnersById(Number(id));
      if (!fetterVo) return [];
      const { type, partner } = fetterVo;
      const isActive =
        (type === WITH_HERO && companions.includes(partner)) ||
        (type === WITH_EQUIPMENT && advancement >= REBORN && equipment.includes(partner));
      return { fetterVo, isActive };
    });
  }

  getBattleHeroFetterWhtiTeamVo(location: number, team: TeamVo): Bond[] {
    const hero = team.getBattelHeroVo(location);
    if (!hero) return [];
    const { heroVo, equipmentVoList } = hero;
    const companions = team.getAllHeroVoList().map(({ srcId }) => srcId);
    return this.getHeroFetter(
      heroVo.srcId,
      heroVo.getCountIntensifyLevel(),
      companions.filter(srcId => srcId !== heroVo.srcId),
      equipmentVoList.map(({ srcId }) => srcId),
    );
  }
}

export type { Fetter };
export default new Fetter();
