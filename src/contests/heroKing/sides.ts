import FightType from '~/data/enums/FightType';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { Component } from '~/engine';
import type { HeroKingFightInfo, HeroKingPlayerVo } from '~/net/messages.generated';
import { replayBattle } from '~/ui/kit/replayBattle';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { BoutText } from '../tournament/Bout';
import { type Contender, ownTag } from '../tournament/BoutSide';

const PRICE = 10_262;

/** What a stake costs. */
export function stakePrice(): { id: number; num: number; name: string } {
  const [{ id, num } = { id: 0, num: 0 }] = readItems(modelData.getConfigById(PRICE)?.value);
  return { id, num, name: modelData.getItemXmlInfo(id)?.name ?? '' };
}

/** What charms add to a player's strength: "+5.00%", or nothing. */
export const bonusText = (share: number): string => (share > 0 ? `+${(100 * share).toFixed(2)}%` : '');

/** One side of a bout as the tournament's lists show it. */
export function contenderOf(one: HeroKingPlayerVo | undefined, winner = 0): Contender | undefined {
  const player = one?.playerVo;
  if (!player) return undefined;
  return {
    ...player,
    notes: [format(Lang[105160], one.score), bonusText(one.prop)],
    tag: ownTag(player.userId),
    won: winner > 0 ? player.userId === winner : undefined,
  };
}

export const boutText = ({ atk, def, winResult, videoId }: HeroKingFightInfo): BoutText => ({
  sides: [contenderOf(atk, winResult), contenderOf(def, winResult)],
  replay: winResult > 0 && videoId > 0,
});

/** Plays a bout that was fought, over the city; afterwards the panels are as they were. */
export const watch = (panel: Component, videoId: number): boolean =>
  replayBattle(panel, FightType.HERO_PLAYBACK, ['getHeroKingVideo', { videoId }]);
