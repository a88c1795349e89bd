import attrData from '~/data/attr/AttrData';
import { type AttrLine, readLine } from '~/data/attr/lines';
import ShownHero from '~/data/attr/ShownHero';
import { isFree, pieces } from '~/data/bag/pieces';
import { heroes, runes } from '~/data/bag/stores';
import { order, up } from '~/data/kit/order';
import packageData from '~/data/packageData';
import runeData from '~/data/player/RuneData';
import stanceData from '~/data/stanceData';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import type ItemVo from '~/data/vo/ItemVo';
import type RuneVo from '~/data/vo/RuneVo';
import type { Told } from '~/ui/kit/ThingPane';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

export type BagThing = ItemVo | HeroVo | EquipVo | RuneVo;

/** What a tab of the bag holds, and what it tells of the thing that is chosen. */
interface Tab<Vo extends BagThing = BagThing> {
  caption: string;
  /** Piece by piece, in order; for things that are worn also only those that are free. */
  list(onlyFree: boolean): Vo[];
  tell(thing: Vo): Omit<Told, 'name'>;
  /** In place of that where the tab is empty: how to get such things. */
  none: string;
  /** Its things can be worn. */
  isWorn?: boolean;
}

const tab = <Vo extends BagThing>(made: Tab<Vo>): Tab => made as unknown as Tab;

const wornBy = (hero: number | false): string =>
  hero ? `${Lang[100698]}${packageData.getGeneralName(hero)}${Lang[100699]}` : '';

/** Things without a place in the order come last. */
const shownOrder = order(up((item: ItemVo) => item.xmlInfo.showOrder || Number.POSITIVE_INFINITY));

const heroLines = (hero: HeroVo): AttrLine[] =>
  (ShownHero.held(hero.id)?.lines ?? []).map(({ name, value }) => ({
    name,
    value: convertMoneyNum2Str(value),
  }));

/** By the number of the tab. */
export const bagTabs: { readonly [number: number]: Tab } = {
  1: tab<ItemVo>({
    caption: Lang[100696],
    list: () =>
      packageData
        .getNoOverdueItem()
        .filter(({ num }) => num)
        .sort(shownOrder),
    tell: ({ xmlInfo }) => ({
      text: xmlInfo.validity ? `${xmlInfo.desc}(VIP${xmlInfo.needVipLv}${Lang[100697]}` : xmlInfo.desc,
    }),
    none: '包里空空的，路上多留意吧',
  }),
  2: tab<HeroVo>({
    caption: Lang[100603],
    list: () => packageData.generalRank(pieces(heroes.list)),
    tell: hero => ({ stars: hero.xmlInfo.star, lines: heroLines(hero) }),
    none: '还没有英雄，去召唤一位吧',
  }),
  3: tab<EquipVo>({
    caption: Lang[100604],
    list: onlyFree => packageData.generalRank(packageData.getAllEquipList(onlyFree ? 0 : undefined)),
    tell: equip => ({
      stars: equip.xmlInfo.star,
      lines: attrData
        .converAttr2DescStr(attrData.getEquipBaseAttr([equip]))
        .slice(0, 2)
        .flatMap(readLine),
      note: wornBy(stanceData.getWearInfoByEquipId(equip.id)),
    }),
    none: '这里没有装备，去寻宝看看吧',
    isWorn: true,
  }),
  4: tab<RuneVo>({
    caption: Lang[100606],
    list: onlyFree => pieces(runeData.rankRuneList(onlyFree ? runes.list.filter(isFree) : [...runes.list])),
    tell: rune => {
      const told = attrData.converAttr2DescStr(attrData.getRuneAttr([rune]));
      return {
        stars: rune.xmlInfo.star,
        lines: readLine(runeData.getMainAttrAndAllAttr(told, rune.xmlInfo.attribute)),
        note: wornBy(stanceData.getWearInfoByRuneId(rune.id)),
      };
    },
    none: '这里没有符文，去符文抢夺看看吧',
    isWorn: true,
  }),
};
