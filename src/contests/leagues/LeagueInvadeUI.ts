import type LeagueInvadeItem from './LeagueInvadeItem';
import leagueInvadeData from './leagueInvadeData';
import RaidPanel from './RaidPanel';

/** The raid of the leagues: each of them leads to its players. */
export default class LeagueInvadeUI extends RaidPanel {
  leagues: LeagueInvadeItem[] = [];

  draw(): void {
    super.draw();
    this.leagues.forEach((cell, i) => {
      cell.init(i, leagueInvadeData.leagueList[i], this);
    });
  }
}
