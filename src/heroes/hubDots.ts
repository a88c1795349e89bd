import { listHeroUnOpen } from '~/data/bag/heroLists';
import stanceData from '~/data/stanceData';
import assistantData from '~/data/stores/AssistantData';

const SLOTS = 25;
/** What makes the overview's own dot: all of these together. */
const OVERVIEW = [6, 14, 15, 16, 17, 18];

/** The dots of the hero panel, by their slots in `redList`. `stays` leaves those of the formation as they are. */
export function dotsOf(location: number, stays = false): (boolean | undefined)[] {
  const dots: (boolean | undefined)[] = Array(SLOTS).fill(false);
  const free = listHeroUnOpen(0);
  for (let slot = 0; slot < 5; slot++) dots[slot] = stays ? undefined : stanceData.getOneGeneral(slot, free);
  dots[22] = !assistantData.judgeAssistant();
  dots[23] = stanceData.getAideRed();
  dots[5] = dots[22] || dots[23];
  dots[6] = stanceData.getOneGeneralEquipsJudge(location);
  dots[8] = stanceData.getOneGeneralLV(location);
  dots[9] = stanceData.getOneGeneralAdvance(location);
  dots[10] = stanceData.getOneGeneralSkill(location);
  dots[11] = stanceData.getOneGeneralGad(location);
  dots[14] = stanceData.getOneGeneralBest(location);
  dots[15] = stanceData.getOneGeneralEquipMaster(location);
  dots[16] = stanceData.getOneGeneralGemBest(location);
  dots[17] = stanceData.getOneGeneralRuneBest(location);
  dots[18] = stanceData.getOneGeneralAwake(location);
  dots[19] = stanceData.getOneGeneralShield(location);
  dots[20] = stanceData.getDoubtfulRed();
  dots[21] = stanceData.getStarPowerRed(location);
  dots[24] = stanceData.getOneMagicBest(location);
  dots[7] = OVERVIEW.every(slot => dots[slot]);
  return dots;
}
