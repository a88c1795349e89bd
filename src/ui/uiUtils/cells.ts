import TeamVo from '~/data/vo/TeamVo';
import { findPrefab, type Node } from '~/engine';
import type { Shown, ShownList } from '../items/itemShowComp_smallNum';
import type { CellPrefab } from '../list/tableView';
import { convertStr2Item } from '../tools/commonUtil/items';
import { getItemInfoByXmlId } from './rewards';

interface RewardCell {
  init(index: number, data: ShownList): void;
}

const REWARD_CELL = 'cell/newItem';
const DAYS_A_ROW = 5;

function read(text: string, isShowName: boolean, gailvList: readonly number[]): Shown {
  const { type, itemId, num, param } = convertStr2Item(text);
  const graded = param !== undefined && (type === 3 || type === 4);
  const shown = { xmlInfo: getItemInfoByXmlId(itemId), num, isShowName, gailvList };
  return graded ? { ...shown, type, steps: param } : shown;
}

/** What a reward text stands for, as its cells take it. */
export const getShowList = (text: string, isShowName = true, gailvList: readonly number[] = []): Shown[] =>
  text
    .split(',')
    .filter(Boolean)
    .map(entry => read(entry, isShowName, gailvList));

/**
 * Fills a holder, which lays out its children itself, with the cells of a reward text. In a row of daily
 * rewards (`isChargeBase`) each tells its day, and cells that are there already are filled anew.
 */
export function showItems(
  parent: Node,
  text: string,
  prefab: CellPrefab | undefined = findPrefab(REWARD_CELL),
  isShowName = true,
  scale = 0.9,
  clear = true,
  gailvList: readonly number[] = [],
  dayIndex = -1,
  isChargeBase = false,
): void {
  const array = getShowList(text, isShowName, gailvList);
  if (clear) parent.clear();
  const there = isChargeBase ? parent.children.slice() : [];
  array.forEach((_, i) => {
    if (there.length && !there[i]) return;
    const cell = there[i] ?? prefab?.instantiate();
    if (!cell) return;
    const day = isChargeBase ? { isChargeBase, chargeBaseDay: DAYS_A_ROW * dayIndex + i + 1 } : {};
    (cell.getComponent('itemShowComp_smallNum') as unknown as RewardCell)?.init(i, { array, ...day });
    if (there[i]) return;
    cell.scale = scale;
    parent.addChild(cell);
  });
}

/** The player's team with one hero of the bag: for that hero's attributes. */
export const buildTeamVo = (heroId: number): TeamVo => TeamVo.buildNoStanceHeroTeamVo(heroId);
