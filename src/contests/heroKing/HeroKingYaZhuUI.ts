/*
 * Lists the bouts open to stakes and takes a stake in two steps: back asks with price and odds,
 * and place checks again and sends once the player has agreed. Time passes between the two, so the
 * bout is compared with the live status both before sending and after a failure. A stake that went
 * through is written into the shared record, from which the list is then drawn again.
 */
import packageData from '~/data/packageData';
import { escapeMarkup, type Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { DECIDED } from '../tournament/Bout';
import { idOf, type OpenBout } from './finals';
import heroKingData from './HeroKingData';
import type HeroKingYaZhuItem from './HeroKingYaZhuItem';
import KingPanel, { type Below } from './KingPanel';
import { stakePrice } from './sides';

/** The bouts of the finals that are decided next, and a stake on each. */
export default class HeroKingYaZhuUI extends KingPanel {
  bouts!: tableView<HeroKingYaZhuItem>;
  empty!: Node;

  init(_data?: undefined, fatherUI?: Below): void {
    this.cover(fatherUI?.content);
  }

  start(): void {
    this.endWithStage();
    const array = heroKingData.getAllYaZhuInfo();
    this.bouts.show({ array, fatherUI: this });
    this.empty.active = !array.length;
  }

  /** Where it stands, the list stays. */
  draw(): void {
    this.bouts.reload({ array: heroKingData.getAllYaZhuInfo(), fatherUI: this });
  }

  /** Asks before a stake on one side, 0 or 1. */
  back(bout: OpenBout, side: number): void {
    const { id, num, name } = stakePrice();
    const [one, odds] = side ? [bout.def, bout.defOdds] : [bout.atk, bout.atkOdds];
    // Odds are cut to two decimals without trailing zeros, so 1.50 reads 1.5. Odds of 0 or less
    // are shown as 1.
    const shown = odds > 0 ? Number(odds.toFixed(2)) : 1;
    const held = packageData.getItemNumByXmlId(id);
    // The name is chosen by a player and goes into a text with markup, so its special characters
    // are escaped.
    const who = escapeMarkup(one?.playerVo?.name ?? '');
    const text = format(Lang[105190]!, name, num, who, shown, name, held);
    uicreator.showImperialCityRefreshAtkPanel(() => this.place(bout, side), Lang[105218], text);
  }

  /** The bout may have been decided while the player was asked. Its attacker then stands in the next one, at other odds. */
  private place(bout: OpenBout, side: number): void {
    const { id, num, name } = stakePrice();
    // A bout carries the status that follows its decision: one with status 6 takes stakes while
    // the tournament is at 5.
    const status = bout.status - 1;
    // A function, not a value, because it has to be asked again after the request has failed.
    const isDecided = () => heroKingData._data.status !== status || heroKingData.getTimeDown() <= 0;
    const [atkUserId, betOnUserId] = [idOf(bout.atk), idOf(side ? bout.def : bout.atk)];
    act(
      this,
      {
        check: () => {
          if (isDecided()) return DECIDED;
          return packageData.getItemNumByXmlId(id) < num ? format(Lang[105189], name) : undefined;
        },
        send: ['betOnHeroKing', { status, atkUserId, betOnUserId }],
        ok() {
          const { _data } = heroKingData;
          const entry = `${status}_${atkUserId}|${betOnUserId}`;
          // Entries are joined by commas: status 5, attacker 12 and a stake on 34 add "5_12|34".
          // The filter keeps an empty log from leaving a comma in front.
          _data.betOnLogs = [_data.betOnLogs, entry].filter(Boolean).join();
          bout[side ? 'defBetOnNum' : 'atkBetOnNum']++;
        },
        redraw: () => this.draw(),
        failed: () => isDecided() && uicreator.showToast(DECIDED),
      },
      atkUserId,
    );
  }
}
