import { heroAt } from '~/data/bag/formation';
import type { GemSocket } from '~/data/bag/gemLists';
import { heroQuality } from '~/data/bag/orders';
import { isFree, pieces } from '~/data/bag/pieces';
import { magics } from '~/data/bag/stores';
import type { Place, Sockets } from '~/data/kit/socket';
import packageData from '~/data/packageData';
import runeData from '~/data/player/RuneData';
import { gemSockets, magicSockets, runeSockets } from '~/data/sockets';
import stanceData from '~/data/stanceData';
import lawMasterData from '~/data/stores/LawMasterData';
import type EquipVo from '~/data/vo/EquipVo';
import type GemVo from '~/data/vo/GemVo';
import type HeroVo from '~/data/vo/HeroVo';
import type LawMasterVo from '~/data/vo/LawMasterVo';
import type MagicVo from '~/data/vo/MagicVo';
import type RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';
import {
  tellEquip,
  tellGem,
  tellHero,
  tellMagic,
  tellRelic,
  tellRune,
  tellStone,
} from '~/gear/choiceDetails';
import type { Sent } from '~/ui/kit/act';
import type { Owned, Told } from '~/ui/kit/Chooser';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** All that the player can be asked to choose of the bag, by the number that panels ask with. */

export interface RuneSocket {
  stanceIndex: number;
  posIndex: number;
}
export interface MagicSocket {
  stance: number;
  index: number;
}

type Ask<Type extends number, Vo, Slot = undefined, Current = undefined, Picked extends unknown[] = []> = [
  type: Type,
  /** What is to be filled. */
  position?: Slot,
  /** Told the choice; gems, stones and magic have been put in by then. */
  callback?: (...picked: Picked) => void,
  /** Id of what is there now, or what was chosen before. */
  Id?: Current,
  /** Runs whenever the panel closes. */
  callback2?: () => void,
  /** What can be chosen, where the panel that asks knows it. */
  list?: readonly Vo[],
  /** Only equipment of this rarity. */
  rarity?: number,
];
type Material = [id: number, position: number];

export type Asking =
  /** A hero for a slot of the formation, or without one to be reborn. */
  | Ask<1, HeroVo, number, undefined, Material>
  /** A spare hero for the step of another; the slot is its star. */
  | Ask<2, HeroVo, number, number, Material>
  /** A piece for one of a hero's six places, or without one to be reborn. */
  | Ask<3, EquipVo, number, number, Material>
  /** Material of a star, besides what was chosen before; then material of any. */
  | Ask<4, HeroVo, number, readonly number[], Material>
  | Ask<6, EquipVo, number, readonly number[], Material>
  | Ask<5, EquipVo, unknown, unknown, Material>
  | Ask<7, HeroVo, unknown, unknown, Material>
  | Ask<10 | 11, GemVo>
  | Ask<12 | 13, GemVo, GemSocket, number>
  | Ask<15 | 16, RuneVo, RuneSocket, number, [id: number]>
  | Ask<17, RuneVo, readonly RuneVo[], unknown, [id: number]>
  /** With true also those that are worn. */
  | Ask<18, RuneVo, readonly RuneVo[], boolean, [id: number]>
  | Ask<20 | 21, LawMasterVo>
  | Ask<22 | 23, LawMasterVo, number, number>
  | Ask<24 | 25, LawMasterVo, undefined, number, [stone: LawMasterVo]>
  | Ask<29, RelicVo, readonly RelicVo[], undefined, [id: number]>
  | Ask<40 | 41, MagicVo, MagicSocket, number>
  | Ask<42 | 43, MagicVo>;

export type ChoiceType = Asking[0];

export interface Asked<Slot = unknown, Current = unknown> {
  position: Slot;
  Id: Current;
  rarity?: number;
}

/** How something is put in by the chooser itself. */
interface Wearing<Vo, Slot> {
  send(position: Slot, id: number): Sent;
  /** What speaks against it. */
  check?(choice: Vo, worn: number): string | undefined;
  /** Said when a hero wears too many of the kind. */
  limit: string;
  /** After a success, before the panel that asked is told. */
  done(position: Slot, id: number): void;
  /** On the button: for an empty place, for what is worn there, for anything else. */
  words: readonly [on: string, off: string, change: string];
}

export interface Choice<Vo extends Owned = Owned, Slot = unknown, Current = unknown> {
  title: string;
  list(asked: Asked<Slot, Current>): readonly Vo[];
  tell(choice: Vo): Told;
  /** Said when there is nothing to choose. */
  none: string;
  /** What `Id` names is there now: it is chosen at first. Else the first free thing is. */
  isThere?: boolean;
  /** The best one is chosen at first, free or not. */
  fromTop?: boolean;
  /** The same choice with only free things, or with all again. */
  twin?: ChoiceType;
  /** On the box that changes to it, where it isn't "without what is worn". */
  twinText?: string;
  /** Place of the one with the red dot. */
  dot?(list: readonly Vo[], asked: Asked<Slot, Current>, first: number): number;
  wears?: Wearing<Vo, Slot>;
  /** Only to look at: the button leads to where several make a better one. */
  joins?(panel: object, back: () => void): void;
  /** On the button, where it isn't "put in". */
  word?: string;
  /** Where the chosen thing grows; `back` follows. */
  raises?(choice: Vo, back: () => void): void;
}

const choice = <Vo extends Owned, Slot = undefined, Current = undefined>(
  made: Choice<Vo, Slot, Current>,
): Choice => made as unknown as Choice;

/** A choice with its twin: all, and only free things. */
const twins = <Vo extends Owned, Slot = undefined, Current = undefined>(
  [all, free]: readonly [ChoiceType, ChoiceType],
  made: Omit<Choice<Vo, Slot, Current>, 'list'> & {
    list(asked: Asked<Slot, Current>, freeOnly: boolean): readonly Vo[];
  },
) => ({
  [all]: choice<Vo, Slot, Current>({ ...made, list: asked => made.list(asked, false), twin: free }),
  [free]: choice<Vo, Slot, Current>({ ...made, list: asked => made.list(asked, true), twin: all }),
});

/** The list without one piece for each id. */
function without<Vo extends { id: number }>(list: readonly Vo[], ids: readonly number[] = []): Vo[] {
  const left = [...list];
  for (const id of ids) {
    const at = left.findIndex(vo => vo.id === id);
    if (at >= 0) left.splice(at, 1);
  }
  return left;
}

const { generalRank, listHero, listEquip, getGodEquiplistByRarity } = packageData;

const ofRarity = (list: EquipVo[], rarity?: number): EquipVo[] =>
  rarity ? getGodEquiplistByRarity(rarity, generalRank(list)) : generalRank(list);

/** The first free thing that beats what is worn, or any where nothing is. */
const better =
  <Vo extends Owned & { status: number }, Slot>(
    worn: (position: Slot) => Vo | undefined,
    beats: (choice: Vo, worn: Vo) => boolean,
  ) =>
  (list: readonly Vo[], { position }: Asked<Slot, number>): number => {
    const now = worn(position);
    return list.findIndex(vo => isFree(vo) && (!now || beats(vo, now)));
  };

const putOn = [Lang[101299], Lang[101300], Lang[101281]] as const;

const inSocket = <Vo, Slot>(
  sockets: Sockets<Vo>,
  placeOf: (position: Slot) => Place,
  limit: string,
): Wearing<Vo, Slot> => ({
  send: (position, id) => sockets.request(placeOf(position), id),
  limit,
  done: () => uicreator.showfetterUI(),
  words: putOn,
});

const gemPlace = ({ index_stance, index_gem }: GemSocket): Place => ({
  location: index_stance,
  position: index_gem,
});
const runePlace = ({ stanceIndex, posIndex }: RuneSocket): Place => ({
  location: stanceIndex,
  position: posIndex,
});
const magicPlace = ({ stance, index }: MagicSocket): Place => ({ location: stance, position: index });

const hero = { title: '选择英雄', tell: tellHero, none: Lang[101279] };
const equip = { title: '选择装备', tell: tellEquip, none: Lang[101288] };
const rune = { title: '选择符文', tell: tellRune };
const stone = { title: '选择阵法石', tell: tellStone, twinText: Lang[101287] };

const tooManyStones = Lang[101308];

export const choices: { readonly [type: number]: Choice | undefined } = {
  1: choice<HeroVo, number | undefined>({
    ...hero,
    list: ({ position = 0 }) => packageData.listHeroStance(position),
    dot([first], { position }) {
      if (position === undefined || !first) return -1;
      const now = heroAt(position);
      return !now || heroQuality.beats(first, now) ? 0 : -1;
    },
  }),
  2: choice<HeroVo, number, number>({
    ...hero,
    list: ({ position, Id }) => generalRank(without(listHero(0, position, 2), [Id])),
  }),
  4: choice<HeroVo, number, readonly number[]>({
    ...hero,
    list: ({ position, Id }) => generalRank(without(listHero(0, position, 2), Id)),
  }),
  7: choice<HeroVo>({
    ...hero,
    list: () => generalRank(listHero(0, 0, 2).filter(({ xmlInfo }) => xmlInfo.star < 7)),
  }),

  3: choice<EquipVo, number, number>({
    ...equip,
    isThere: true,
    list: ({ position }) => generalRank(packageData.listSortedEquip(position + 1)),
  }),
  5: choice<EquipVo>({
    ...equip,
    list: ({ rarity }) =>
      ofRarity(
        listEquip().filter(({ enchantLevel, xmlInfo }) => !enchantLevel && (rarity || xmlInfo.star < 7)),
        rarity,
      ),
  }),
  6: choice<EquipVo, number, readonly number[]>({
    ...equip,
    list: ({ position, Id, rarity }) => ofRarity(without(listEquip(position, true), Id), rarity),
  }),

  ...twins<GemVo>([10, 11], {
    title: '宝石背包',
    tell: tellGem,
    none: Lang[101289],
    list: (_, freeOnly) => packageData.getGemVoAll(freeOnly ? 0 : undefined),
    joins: (panel, back) => uicreator.showGeneralGemCompound(panel, back),
  }),
  ...twins<GemVo, GemSocket, number>([12, 13], {
    title: '选择宝石',
    tell: tellGem,
    none: Lang[101289],
    list: ({ position }, freeOnly) => packageData.getGemVoAll(freeOnly ? 0 : undefined, position),
    dot: better(position => gemSockets.worn(gemPlace(position)), gemSockets.isBetter),
    wears: inSocket(gemSockets, gemPlace, Lang[101306]),
  }),

  ...twins<RuneVo, RuneSocket, number>([15, 16], {
    ...rune,
    none: Lang[101290],
    list({ position, Id }, freeOnly) {
      const taken = runeData.getBetterRuneList(position.stanceIndex, Id);
      return runeData.rankRuneList(runeData.getRuneListByFilter(taken, freeOnly ? 1 : 0, Id, freeOnly));
    },
    wears: inSocket(runeSockets, runePlace, Lang[101309]),
    raises: (vo, back) => uicreator.showRunesCultivateUI(vo, back, true),
  }),
  17: choice<RuneVo, readonly RuneVo[]>({ ...rune, none: Lang[101291], list: ({ position }) => position }),
  18: choice<RuneVo, readonly RuneVo[], boolean>({
    ...rune,
    none: Lang[101292],
    list: ({ position, Id }) => (Id ? position : position.filter(isFree)),
    twin: 18,
    fromTop: true,
    word: Lang[101281],
  }),

  ...twins<LawMasterVo>([20, 21], {
    ...stone,
    title: '阵法石背包',
    none: Lang[101293],
    list: (_, freeOnly) => lawMasterData.getStoneList(freeOnly),
    joins: (panel, back) => uicreator.showMeridiansCompound(panel, back),
  }),
  ...twins<LawMasterVo, number, number>([22, 23], {
    ...stone,
    none: Lang[101293],
    list: ({ position }, freeOnly) => lawMasterData.replaceableStoneList(position, freeOnly),
    dot: (list, { Id }, first) =>
      list.findIndex((vo, at) => at !== first && lawMasterData.isHaveBatterStone(Id, vo)),
    wears: {
      send: (formation, id) => ['equipMatrixStone', { formation, id }],
      check({ id, xmlInfo }, worn) {
        const now = lawMasterData.findStoneVoById(worn);
        const fits = id === worn || lawMasterData.getCanEquipStoneTitle(now).includes(xmlInfo.title);
        return fits ? undefined : tooManyStones;
      },
      limit: tooManyStones,
      // No message tells of it. The new power is told by the panel that asked
      done: (slot, id) => lawMasterData.setStone(slot, id),
      words: [Lang[101302], Lang[101303], Lang[101281]],
    },
  }),
  24: choice<LawMasterVo>({ ...stone, none: Lang[101294], list: () => [] }),
  25: choice<LawMasterVo>({ ...stone, none: Lang[101295], list: () => [] }),

  29: choice<RelicVo, readonly RelicVo[]>({
    title: Lang[101311],
    tell: tellRelic,
    none: Lang[101313],
    list: ({ position }) => position,
  }),

  ...twins<MagicVo, MagicSocket, number>([40, 41], {
    title: '选择魔纹',
    tell: tellMagic,
    none: Lang[104024],
    list: ({ position: { stance, index } }, freeOnly) =>
      packageData.getCanUseMagic(
        stanceData.getstanceBylocation(stance)?.magic ?? [],
        index,
        true,
        true,
        freeOnly ? 0 : 2,
      ),
    dot: better(
      position => magicSockets.worn(magicPlace(position)),
      (vo, now) => vo.xmlInfo.level > now.xmlInfo.level,
    ),
    wears: inSocket(magicSockets, magicPlace, Lang[104025]),
  }),
  ...twins<MagicVo>([42, 43], {
    title: '魔纹背包',
    tell: tellMagic,
    none: Lang[104024],
    list: (_, freeOnly) =>
      packageData.rankMagicList(pieces(magics.list.filter(magic => !freeOnly || isFree(magic)))),
    joins: (panel, back) => uicreator.showMagicCompound(panel, back),
  }),
};
