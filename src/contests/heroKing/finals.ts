import type { getHeroKingInfoBack, HeroKingFightInfo, HeroKingPlayerVo } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import { meet, type Standing } from '../tournament/tree';

// What the finals tell, read off the tournament's record alone.

export type Tournament = getHeroKingInfoBack;
type Bouts = readonly HeroKingFightInfo[];

/** Stages of the season: bouts of a stage have the number of the next one, and are decided when it begins. */
export const Stage = { NONE: 0, DRAWN: 1, FINALS: 28, QUARTERS: 29, SEMIS: 30, OVER: 31 } as const;
export const GROUPS = 8;
/** Whose winners stand at the places from 7 on: 1 and 2 meet, 5 and 6 on the same side. */
const places = [1, 2, 5, 6, 3, 4, 7, 8];
/** The bouts of the tree by the number of their replay, from 1. */
const slots = [3, 5, 4, 6, 1, 2, 0];
export const slotOf = (bout: number): number => slots.indexOf(bout) + 1;
export const placeOf = (group: number): number => 7 + places.indexOf(group);

/** In place of a replay that isn't there. */
export const NO_VIDEO = 'no';

export const idOf = (one: HeroKingPlayerVo | undefined): number => one?.playerVo?.userId ?? 0;
const isDecided = ({ winResult }: HeroKingFightInfo): boolean => winResult > 0;

/** Who has won a decided bout, and who has lost it. */
export function outcome({ atk, def, winResult }: HeroKingFightInfo): {
  winner?: HeroKingPlayerVo;
  loser?: HeroKingPlayerVo;
} {
  return idOf(atk) === winResult ? { winner: atk, loser: def } : { winner: def, loser: atk };
}

/** The groups whose players can meet in the bout of a replay. */
const reach: { readonly [slot: number]: readonly [status: number, ...groups: number[]] | undefined } = {
  1: [Stage.QUARTERS, 1, 2],
  2: [Stage.QUARTERS, 3, 4],
  3: [Stage.QUARTERS, 5, 6],
  4: [Stage.QUARTERS, 7, 8],
  5: [Stage.SEMIS, 1, 2, 5, 6],
  6: [Stage.SEMIS, 3, 4, 7, 8],
};

/** The replay of a place in the finals: 1 to 4 the first bouts, 5 and 6 the next ones, 7 the final. */
export function videoOf(bouts: Bouts, slot: number): number | typeof NO_VIDEO {
  const decided = bouts.filter(isDecided);
  if (slot === 7) return decided.find(({ status }) => status === Stage.OVER)?.videoId ?? NO_VIDEO;
  const [at, ...groups] = reach[slot] ?? [];
  const found = decided.findLast(({ status, atk }) => status === at && groups.includes(atk?.groupId ?? 0));
  return found?.videoId ?? NO_VIDEO;
}

/** The last eight: the king, who lost the final, then those who went before. */
export function lastEight(bouts: Bouts): HeroKingPlayerVo[] {
  const at = (stage: number) => bouts.filter(({ status }) => status === stage);
  const final = at(Stage.OVER).slice(0, 1).map(outcome);
  const others = [Stage.SEMIS, Stage.QUARTERS].flatMap(at).map(outcome);
  return [
    ...final.flatMap(({ winner, loser }) => [winner, loser]),
    ...others.map(({ loser }) => loser),
  ].filter(one => !!one);
}

/** A bout that is open to stakes, and the side that the player has backed. */
export type OpenBout = HeroKingFightInfo & { yaZhuName: 'no' | 'atk' | 'def' };

/** The bouts that the present stage decides. Stakes are noted as "stage_attacker|backed". */
export function openBouts({ status, betOnLogs, outStageFightInfoList }: Tournament): OpenBout[] {
  const stakes = betOnLogs.split(',').flatMap(entry => {
    const [stage, atk, on] = entry.split(/[_|]/).map(Number);
    return stage === status ? { atk, on } : [];
  });
  return outStageFightInfoList
    .filter(bout => bout.status === status + 1)
    .map(bout => {
      const stake = stakes.find(({ atk }) => atk === idOf(bout.atk));
      const yaZhuName = !stake ? 'no' : stake.on === idOf(bout.atk) ? 'atk' : 'def';
      return Object.assign(bout, { yaZhuName } as const);
    });
}

/** Who stands at each place of the tree of the last eight. */
export function standingOf(bouts: Bouts): Standing {
  const standing: number[] = Array(15).fill(0);
  for (const one of bouts
    .filter(({ status }) => status === Stage.QUARTERS)
    .flatMap(({ atk, def }) => [atk, def]))
    if (one) standing[placeOf(one.groupId)] = idOf(one);
  for (let bout = 6; bout >= 0; bout--) {
    const status = bout > 2 ? Stage.QUARTERS : bout ? Stage.SEMIS : Stage.OVER;
    const rivals = meet(bout).map(place => standing[place]);
    const winner = bouts.findLast(
      one => one.status === status && isDecided(one) && rivals.includes(one.winResult),
    );
    standing[bout] = winner?.winResult ?? 0;
  }
  return standing;
}

const rounds: { readonly [status: number]: string | undefined } = {
  [Stage.QUARTERS]: Lang[105170],
  [Stage.SEMIS]: Lang[105169],
  [Stage.OVER]: Lang[105193],
};

/** How far somebody came who has lost in the finals: "八强", "四强", "二强". */
export function reached(bouts: Bouts, userId: number): string {
  const lost = bouts.findLast(bout => isDecided(bout) && idOf(outcome(bout).loser) === userId);
  return rounds[lost?.status ?? 0] ?? '';
}

/** One of the eight cells: a group with its leader, or one of the last eight. */
export interface KingCell {
  /** Number of the group. */
  group: number;
  player?: HeroKingPlayerVo;
  /** The group can be looked into; otherwise the player's team. */
  isGroup: boolean;
  isMe: boolean;
  /** People of the player's server in the group. */
  near: number;
  /** Where the player went. */
  out: string;
}

export function cellsOf(record: Tournament, me: number): KingCell[] {
  const { status, groupId, riseStatus, groupInfoList, outStageFightInfoList: bouts } = record;
  const isGroup = status < Stage.FINALS;
  return Array.from({ length: GROUPS }, (_, i): KingCell => {
    const group = i + 1;
    const cell = { group, isGroup, isMe: false, near: 0, out: '' };
    if (status <= Stage.DRAWN) return cell;
    if (isGroup) {
      const info = groupInfoList.find(one => one.groupId === group);
      const isMe = !!info && groupId === group && riseStatus === status;
      return { ...cell, isMe, player: info?.firstPlayerVo, near: info?.sameServerNum ?? 0 };
    }
    const players = bouts.flatMap(({ atk, def }) => [atk, def]);
    const player = players.find(one => one?.groupId === group);
    const out = reached(bouts, idOf(player));
    return { ...cell, player, isMe: !!player && idOf(player) === me && !out, out };
  });
}
