import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';

/** The hero whom a row of `TeamNPCs` names first. */
export const bossOf = (team: number): number => readIds(modelData.getTeamNPCsInfoById(team)?.npc)[0] ?? 0;
