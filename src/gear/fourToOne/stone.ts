/*
 * Describes the formation's stones to the joining panel, with one kind for each title and a single
 * line for what a stone gives.
 */
import { attrLines, cut, decimals } from '~/data/attr/lines';
import modelData from '~/data/modelData';
import lawMasterData, { TITLES } from '~/data/stores/LawMasterData';
import Lang from '~/words/Lang';
import type { Joining } from './FourToOne';

/** The titles of the formation's stones, in the order of the panels. */
const titles = TITLES.map(id => Lang[id] as string);

export const stoneJoining: Joining = {
  type: 10,
  title: '阵法石合成',
  kinds: titles,
  // The first stone of a title is only material, so it is left out; an unknown title gives an
  // empty list.
  products: kind =>
    (modelData.getMatrixStoneSep().dic[titles[kind] ?? ''] ?? []).slice(1).map(({ id }) => id),
  held: lawMasterData.getNumByStatusAndxmlId.bind(lawMasterData),
  tell(id) {
    const [first] = attrLines(modelData.getMatrixStoneById(id)?.prop ?? {}, { flat: cut, rate: decimals(2) });
    return first ? [`${first.name}：${first.value}`] : [];
  },
  short: Lang[101832],
};
