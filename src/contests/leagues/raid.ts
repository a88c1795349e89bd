import type { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { playBattle } from '~/ui/kit/playBattle';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import leagueInvadeData from './leagueInvadeData';
import type { Raid } from './rules';

/** What the server answers to who comes too late or from elsewhere. */
export const closedToasts = { [-100]: Lang[104309], [-101]: Lang[104310] };

const toasts = {
  ...closedToasts,
  [-1]: Lang[104314],
  [-2]: Lang[104313],
  [-10]: Lang[104311],
  [-11]: Lang[104302],
  [-12]: Lang[104312],
};

/** Seconds between two looks whether a raid still goes on. */
const LOOK = 1;

/** Closes a panel with the end of the raid. Nobody is interrupted: a battle that runs is shown to its end. */
export function closesWithRaid(panel: Component): void {
  panel.schedule(() => {
    if (!leagueInvadeData.functionOpen() && !gameContext.mainCity?.isFighting)
      gameContext.closePanel(panel.node);
  }, LOOK);
}

/** Attacks somebody for his points. Afterwards, won, lost or refused, `ended` runs with the state told anew, while the raid is on. */
export function raid(panel: Component, targetId: number, type: Raid, ended: () => void): void {
  const renew = () =>
    leagueInvadeData.initData(() => {
      if (panel.isValid && leagueInvadeData.functionOpen()) ended();
    });
  playBattle(panel, {
    send: ['coalitionInvadedPlunder', { targetId, type }],
    toasts,
    // Somebody else was faster, or the time is over
    failed: renew,
    ended({ score }) {
      renew();
      if (score > 0) uicreator.showToast(format(Lang[104316], score));
    },
  });
}
