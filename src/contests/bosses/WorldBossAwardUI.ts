/*
 * Lists what the tiers of the damage ranking earn, built from the table of all world boss rank
 * awards, and hands over the player's own rank and shortened total damage beside them.
 */
import { tierAwards } from '~/data/kit/brackets';
import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type RankAwards from '~/ui/kit/RankAwards';
import { format } from '~/words/format';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type { WorldBoss } from './worldBoss';

/** What the places of the damage ranking earn. */
export default class WorldBossAwardUI extends Component {
  awards!: RankAwards;

  init({ rank, damage }: Pick<WorldBoss, 'rank' | 'damage'>): void {
    const rows = tierAwards(modelData.getAllWorldBossRankAwards());
    this.awards.show(rows, { rank, value: format('总伤害：%s', convertMoneyNum2Str(damage)) });
  }
}
