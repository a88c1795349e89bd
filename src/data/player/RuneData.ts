import Lang, { type TextId } from '~/words/Lang';
import { slots } from '../bag/formation';
import { leastTrained, runeRank } from '../bag/orders';
import { copies, isFree } from '../bag/pieces';
import { apartRune, type Tagged } from '../bag/runeLists';
import { items, runes } from '../bag/stores';
import { down, order } from '../kit/order';
import type ItemVo from '../vo/ItemVo';
import type RuneVo from '../vo/RuneVo';

const runeExperience = 2;
const foodRank = order<RuneVo>(
  down(rune => rune.xmlInfo.star),
  ...leastTrained,
);

/** How a rune's main attribute is called in its description. */
const mainLabels: { [attribute: string]: TextId | undefined } = {
  '10022,10028': 100047,
  10025: 100048,
  10031: 100049,
  10041: 100114,
  10036: 100115,
  10037: 100116,
  10039: 100117,
  10040: 100118,
};

/** Lists of runes for the rune panels. */
class RuneData {
  rankRuneList(list: RuneVo[]): RuneVo[] {
    return list.sort(runeRank);
  }

  /** The attributes of the runes in a slot of the formation, leaving one rune out. */
  getBetterRuneList(location: number, leaveOut = 0): string[] {
    const worn = slots.find(location)?.rune ?? [];
    return worn.flatMap(id => (id === leaveOut ? [] : (runes.find(id)?.xmlInfo.attribute ?? [])));
  }

  /**
   * The runes offered for a slot that wears the attributes `taken`, piece by piece. The rune being replaced
   * makes room for its own attribute. With `status` 1 or `freeOnly` only free ones are offered.
   */
  getRuneListByFilter(taken: readonly string[], status = 0, replaced = 0, freeOnly = false): RuneVo[] {
    const own = runes.find(replaced)?.xmlInfo.attribute;
    const fits = (rune: RuneVo) => {
      const { attribute } = rune.xmlInfo;
      return attribute === own || (!taken.includes(attribute) && (!status || rune.status !== status));
    };
    const all = !freeOnly && status !== 1;
    return runes.list.flatMap(rune =>
      (all || isFree(rune)) && (!taken.length || fits(rune)) ? copies(rune, rune.num) : [],
    );
  }

  /** Kind 1: the runes that nobody wears; else all. */
  getDataList(kind: number): RuneVo[] {
    return this.rankRuneList(kind === 1 ? this.getNotWearRuneFromArray(runes.list) : [...runes.list]);
  }

  /** What can be fed to a rune, piece by piece: items first, then plain runes, of a star's the trained ones last. */
  reverseRuneEXPList(fed?: number): Tagged<ItemVo | RuneVo>[] {
    const food = items.list
      .filter(item => item.xmlInfo.useEffect === runeExperience)
      .sort(order(down(item => item.xmlInfo.borderColor)));
    const plain = runes.list
      .filter(rune => rune.id !== fed && isFree(rune) && rune.xmlInfo.offerExp && !rune.enhanceLevel)
      .sort(foodRank);
    return apartRune<ItemVo | RuneVo>([...food, ...plain], true);
  }

  getNotWearRuneFromArray(list: readonly RuneVo[]): RuneVo[] {
    return list.filter(isFree);
  }

  /** The line of a description that tells the main attribute; on request the one of all attributes before it. */
  getMainAttrAndAllAttr(
    lines: readonly string[],
    attribute: string,
    joined?: true,
    withAll?: boolean,
  ): string;
  getMainAttrAndAllAttr(
    lines: readonly string[],
    attribute: string,
    joined: false,
    withAll?: boolean,
  ): [all: string, main: string];
  getMainAttrAndAllAttr(
    lines: readonly string[],
    attribute: string,
    joined = true,
    withAll = false,
  ): string | [string, string] {
    const label = mainLabels[attribute];
    const line = (name: string) => lines.findLast(each => each.split('：')[0] === name) ?? '';
    const main = label ? line(Lang[label].replace('：', '')) : '';
    const all = withAll ? line(Lang[100119]) : '';
    return joined ? `${all} ${main}` : [all, main];
  }
}

export type { RuneData };
export default new RuneData();
