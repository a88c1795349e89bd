/*
 * Melts two stones of equal level into one and breaks such a stone up again. `secondaryAttr1`
 * carries the state: 0 or none for a plain stone, otherwise the `xmlId` of the stone melted in,
 * which is what breaking gives back. Both handlers start from `free`, so a stone with a `status`
 * can't be used.
 */
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { type Handlers, RESULT } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { rowNamed } from '../rows';
import { countOf, giveOne, payOne, remove, single } from '../things';

const STONE = 10;
const AGENT = 8;
const FAILED = 2;
/** How often a broken stone brings something besides. */
const FOUND = 0.3;

const Unfit = { MAIN: -1, SECOND: -2, AGENT: -3, LEVELS: -5, COUNT: -6 };

const free = (me: Player, id: number) =>
  me.matrixStone.find(stone => stone.id === id && !stone.status) ?? refuse(Unfit.COUNT);
const rowOf = (xmlId: number) => rowNamed('MatrixStones', xmlId);

/** Stones of the formation: two are melted into one, and that is broken into the two again. */
export const stones: Handlers = {
  /** Whether it succeeds or not, the second stone and the agent are used up. */
  meltMatrixStone(me, { firstMeltMatrixStoneId: first, secondMeltMatrixStoneId: second, meltCardId }) {
    const [main, other] = [free(me, first), free(me, second)];
    if (main.secondaryAttr1) refuse(Unfit.MAIN);
    if (other.secondaryAttr1) refuse(Unfit.SECOND);
    // Both ids may name the same stack, which must then hold two stones.
    if (main === other && main.num < 2) refuse(Unfit.COUNT);
    const { level } = rowOf(main.xmlId);
    if (rowOf(other.xmlId).level !== level) refuse(Unfit.LEVELS);
    const agent = meltCardId ? modelData.getItemXmlInfo(meltCardId) : undefined;
    if (meltCardId) {
      if (agent?.useEffect !== AGENT || !countOf(me, meltCardId)) refuse(Unfit.AGENT);
      payOne(me, meltCardId, 1);
    }
    // Read before `remove`, which may change the stack it comes from.
    const { xmlId } = other;
    remove(me, STONE, second);
    const rate = Number(modelData.getStoneSuccessRate(level, agent && { xmlInfo: agent }));
    // The draw runs from 0 to just under 100, so a rate of 100 can't fail and one of 0 can't
    // succeed.
    if (100 * Math.random() >= rate) return { [RESULT]: FAILED };
    Object.assign(single(me, STONE, first)!, { secondaryAttr1: xmlId });
    return {};
  },

  breakDownMatrixStone(me, { matrixStoneId }) {
    const stone = free(me, matrixStoneId);
    // Taken out first, because `secondaryAttr1` is set to 0 before the second stone is given back.
    const { secondaryAttr1: second, xmlId } = stone;
    if (!second) refuse();
    Object.assign(single(me, STONE, matrixStoneId)!, { secondaryAttr1: 0 });
    const itemVoList = [giveOne(me, second, 1)];
    if (Math.random() < FOUND)
      for (const { id, num } of readItems(rowOf(xmlId).show)) if (id) itemVoList.push(giveOne(me, id, num));
    return { itemVoList };
  },
};
