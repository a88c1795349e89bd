import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { FieldBossRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { WildBossVO } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import type { Returns } from '../returningTurns';

/** How a boss fares; the two first ones live. */
export enum Fate {
  Held = 0,
  Free = 1,
  Killed = 2,
  Gone = 3,
}

/** Seconds for which a wild boss has to be held. */
export const HOLD = 180;
/** Seconds between two comings of the wild bosses, and those after which they run away. */
const EVERY = 1800;
const STAY = 600;
/** Turns for the wild bosses. */
export const wildBossReturns: Returns = { most: 10_171, every: 10_172 };
/** Emblem places that must be free for what drops. */
const ROOM = 8;

export interface Listed {
  boss: WildBossVO;
  row: FieldBossRow;
}

/** Bosses that can be fought stand in front, free ones first; of those that are still closed, only the next is shown. */
export function listOf(
  bosses: readonly WildBossVO[],
  rowOf: (id: number) => FieldBossRow | undefined,
  level: number,
): Listed[] {
  const known = bosses.flatMap(boss => {
    const row = rowOf(boss.bossId);
    return row ? [{ boss, row }] : [];
  });
  const open = known
    .filter(({ row }) => row.openLevel <= level)
    .sort((a, b) => b.boss.bossHPMax - a.boss.bossHPMax);
  const next = known.find(({ row }) => row.openLevel > level);
  const withFate = (...fates: Fate[]) => open.filter(({ boss }) => fates.includes(boss.status));
  return [
    ...withFate(Fate.Free),
    ...withFate(Fate.Held),
    ...(next ? [next] : []),
    ...withFate(Fate.Killed, Fate.Gone),
  ];
}

type Held = Pick<WildBossVO, 'status' | 'occupyTime' | 'ranawayTime'>;

/** What has become of a wild boss by now: held for long enough, or away before that. */
export function fateOf({ status, occupyTime, ranawayTime }: Held, now: number): Fate {
  if (status > Fate.Free) return status;
  const killed = occupyTime > 0 ? occupyTime + HOLD : Number.POSITIVE_INFINITY;
  const gone = ranawayTime || Number.POSITIVE_INFINITY;
  if (now < Math.min(killed, gone)) return status;
  return killed <= gone ? Fate.Killed : Fate.Gone;
}

function isForPlayer(bossId: number): boolean {
  const { level, vipLv } = gameRoleDataManager.roleVo;
  const row = modelData.getWildBosssById(bossId);
  return !!row && level >= row.openLevel && vipLv >= row.vip;
}

/** No wild boss is here that the player could fight. Those that have come since are known by their rhythm alone. */
export const isPause = (bosses: readonly WildBossVO[], now: number): boolean =>
  !!bosses.length &&
  bosses.every(
    boss =>
      !isForPlayer(boss.bossId) ||
      (now < boss.nextTime ? fateOf(boss, now) > Fate.Free : (now - boss.nextTime) % EVERY >= STAY),
  );

/** Why a boss can't be challenged, as far as the game knows; '' where a question was asked instead. */
export function objectionTo(status: Fate, full: string): string | undefined {
  if (packageData.getGadListCount() >= gameRoleDataManager.roleVo.getVipEmblemBackpack() - ROOM) {
    const text = `<color=${ColorType.RICH_TAVRIN_WHITE}>${full}</c>`;
    uicreator.showImperialCityRefreshAtkPanel(() => uicreator.showGeneralSoldierResolve(), '前往分解', text);
    return '';
  }
  if (status === Fate.Gone) return 'Boss已逃跑';
  return status === Fate.Killed ? 'Boss已被击杀' : undefined;
}

/** What is said to a refused challenge. */
export const challengeToasts = (holdsAnother: string, rests: string) => ({
  [-1]: 'Boss已被击杀或逃跑',
  [-2]: 'Boss已被其他玩家占领',
  [-3]: '次数不足',
  [-4]: '等级不够',
  [-5]: holdsAnother,
  [-6]: rests,
});

export const isForVip = ({ name }: FieldBossRow): boolean => name.includes('VIP');

export const titleOf = ({ name, openLevel }: FieldBossRow): string => format('%s (%s级)', name, openLevel);

/** A time that counts down, as these panels write it. */
export const clockText = (left: number): string => timeUtil.second2Str(left);
/** Where the caption doesn't say that it counts down: it could be a time of day. */
export const inText = (left: number): string => `${clockText(left)}后`;
