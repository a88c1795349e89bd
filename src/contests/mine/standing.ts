import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { MineRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import type { MineInfoVO } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import { type Returns, returningTurns } from '../returningTurns';
import { isAwake, roomIn } from './rules';

/** Whose a mine is, seen by the player. */
export const Holder = { Nobody: 0, Own: 1, Mates: 2, Others: 3 } as const;
export type Holder = (typeof Holder)[keyof typeof Holder];

export const isHeld = (mine: MineInfoVO | undefined): boolean => mine?.status === 1;

export function holderOf(mine: MineInfoVO | undefined): Holder {
  if (!mine || !isHeld(mine)) return Holder.Nobody;
  const { userId } = gameRoleDataManager.roleVo;
  if (mine.occupyInfo.some(({ playerVo }) => playerVo?.userId === userId)) return Holder.Own;
  return gameRoleDataManager.getIsSameServer(mine.occupyServerId) ? Holder.Mates : Holder.Others;
}

/** He digs in another mine, which he loses with the next one. */
export const digsElsewhere = (id: number): boolean => {
  const { myMineId } = wildBossData.mineData;
  return !!myMineId && myMineId !== id;
};

/** What a press on a mine does: its button, where there is one, and what follows. */
export function attempt(
  { type }: Pick<MineRow, 'type'>,
  mine: MineInfoVO,
  now = timeUtil.getCurTime(),
): { button?: string; follows: string } {
  const holder = holderOf(mine);
  if (holder === Holder.Own) return { follows: '采矿中，积分每分钟都在增加' };
  if (!isAwake(now)) return { follows: Lang[100923] };
  const loss = digsElsewhere(mine.mineId) ? '，但会失去现在的矿山' : '';
  const standing = mine.occupyInfo.filter(({ percent }) => percent > 0).length;
  if (holder === Holder.Others)
    return {
      button: Lang[100809],
      follows:
        standing > 1 ? `每次迎战一名矿工，还需击败${standing}名` : `击败最后一名矿工，即可占据该矿山${loss}`,
    };
  if (mine.occupyInfo.length >= roomIn(type)) return { follows: '矿山已满员' };
  return { button: Lang[100811], follows: `同服玩家的矿山，无需战斗即可加入${loss}` };
}

const returns: Returns = { most: 10_200, every: 10_201 };
export const mineTurns = () => returningTurns(wildBossData.mineData, returns);
export const mineReturns = returns;

/** The mines of the page that was told last. */
export const mineOf = (id: number): MineInfoVO | undefined =>
  wildBossData.mineData.mineList?.find(({ mineId }) => mineId === id);
