import globalManager from '~/data/globalManager';
import { readIds } from '~/data/kit/textLists';
import type { TeamRecommendRow } from '~/data/rows';
import summonData from '~/data/stores/SummonData';
import type { Component } from '~/engine';
import { act } from '~/ui/kit/act';

/** The recommended lineups by their numbers. */
export const lineupTexts: Readonly<Record<number, readonly [name: string, motto: string]>> = {
  1: ['初露锋芒', '牛刀小试，攻守兼资'],
  2: ['百战精锐', '身经百战，所向披靡'],
  3: ['巅峰王者', '傲视巅峰，王者无敌'],
  4: ['无双战神', '群雄逐鹿，谁能与敌'],
};

export const heroesOf = (row: TeamRecommendRow): number[] => readIds(String(row.generalId), ',');
export const textsOf = (texts: string | readonly string[]): readonly string[] =>
  typeof texts === 'string' ? texts.split('|') : texts;

/** A hero counts while the player has it, and for good once its reward is taken. */
export const counts = (lineup: number, hero: number): boolean =>
  summonData.checkIdforbag(hero) || !summonData.isReceive(lineup, hero);

/** Claims the reward for a hero, or with 0 for all five. */
export function claim(panel: Component, teamId: number, hero: number, redraw: () => void): void {
  act(
    panel,
    {
      send: ['getTeamRecommendReward', { teamId, generalXmlId: hero || -1 }],
      ok: ({ itemVoList }) => {
        const log = summonData.receiveList.find(one => one.teamId === teamId);
        const taken = log ?? { teamId, singleLog: [], rewardLog: 0 };
        if (!log) summonData.receiveList = [...summonData.receiveList, taken];
        if (hero) taken.singleLog = [...taken.singleLog, hero];
        else taken.rewardLog = 1;
        globalManager.receiveAndShow(itemVoList);
      },
      redraw,
    },
    `${teamId} ${hero}`,
  );
}
