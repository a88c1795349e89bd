import config from '~/boot/config';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { FESTIVAL, Tab } from './events/festival';
import gameRoleDataManager from './gameRoleDataManager';
import modelData from './modelData';
import rechargeInfo from './player/RechargeInfo';
import { go, heroButton, heroTab, type Route, sold, soon, to, type Way } from './routes';
import { stores } from './stores';
import activeData from './stores/activeData';
import fightBeastData from './stores/fightBeastData';
import summonData from './stores/SummonData';
import { isFromDay } from './stores/welfareData';
import timeUtil from './timeUtil';

/** What a shop is asked for on the way. */
export interface Wish {
  needBuyId: number;
  needBuyNum: number;
}

/** The way to the shop; it offers the wished item at once. */
const SHOP = 5;
const HELP_BUTTON = 71;
const MYSTERY_BUTTON = 36;

const role = () => gameRoleDataManager.roleVo;
const hub = () => gameContext.mainCity;

const reviewed = (way: Route): Route => ({ ...way, unless: ['isAudit'] });

const shop =
  (type: number): Way =>
  () => ({ needs: modelData.shopFunction(type), ...to('showShopping', type) });
const welfare = (tab: number) => reviewed(to('WelfareUI', tab));
/** Modes by their entry: in the list of trials and dungeons, or in that of contests. */
const mode =
  (way: Route, entry: number): Way =>
  () => ({ needs: modelData.getExperiencesInfoById(entry)?.functionOpenId, ...way });
const trial = (entry: number) => mode(to('showEmpowerment', 1, entry), entry);
const contest = (entry: number) => mode(to('showEmpowermentScore', 2, entry), entry);
/** The hero panel, where what was looked for is still to come. */
const notAmongHeroes: Route = {
  open() {
    uicreator.createNewGeneral(0);
    uicreator.showToast(Lang[100246]);
  },
};
const contracts: Route = { needs: 26, ...to('showHeroContractUI') };

const resolve =
  (tab?: number): Way =>
  () =>
    role().level < 80 ? { says: Lang[100249] } : to('showResolveUI', tab);

const pets =
  (tab: number): Way =>
  () => {
    const isAny = tab === 4 || fightBeastData.petList.some(({ level }) => level > 0);
    return { needs: 29, ...to('showFightingBeastUI', undefined, isAny ? tab : 1) };
  };

/** A tab of the shop of events, while the city shows it. */
const eventShop =
  (tab: number): Way =>
  () =>
    hub()?.controlAllActive?.isActiveShopShow?.(false, tab) ? reviewed(to('showActiveShopUI', tab)) : soon;

const legionWar: Way = () => {
  if (!role().corpsId) return { says: Lang[100100] };
  return stores.legionData?.isQualified ? to('showLegionCrossServerUI') : { says: Lang[101723] };
};

/** The cards that bring holy stones: a tab of the activities, no event. */
const stoneCards: Way = () => (isFromDay(41) ? reviewed(to('showActiveUI', 12)) : soon);

/** A tab of the festival: there, where it is open already. */
const festival =
  (tab: number): Way =>
  () => {
    if (!activeData.judgeActiveOnByType(FESTIVAL)) return soon;
    const open = () => {
      const { activeUI } = activeData;
      if (activeUI?.initlist) activeUI.initlist(tab);
      else uicreator.showNewYearActivityUI(tab);
    };
    return { open };
  };

const cityButton = (button: number): Route => ({
  open: () => hub()?.clickBtnHandler?.(undefined, button),
});

/** Where things come from and where one grows stronger. The ids are those of the ways to get an item. */
const ways: Readonly<Record<number, Way>> = {
  1: to('showSummon', 2),
  2: sold({ open: () => rechargeInfo.choseRecharge() }),
  3: {},
  4: sold({ ...to('showHangUpUI'), title: 10288 }),
  6: shop(2),
  7: to('showSummon', 1),
  8: trial(2),
  9: welfare(4),
  10: welfare(5),
  11: to('showNewWorldMapUI'),
  12: contest(4),
  13: resolve(),
  14: shop(6),
  15: contest(5),
  16: contest(8),
  17: trial(6),
  18: to('showTaskUI'),
  19: trial(3),
  20: trial(7),
  21: to('showFightPanel'),
  22: contest(11),
  23: contest(17),
  24: welfare(12),
  25: shop(3),
  26: shop(5),
  27: shop(4),
  28: shop(8),
  31: () => to(role().corpsId ? 'showLegionInUI' : 'showLegionApplyForUI'),
  32: festival(Tab.PUZZLE),
  33: sold(festival(Tab.PAID)),
  35: trial(14),
  36: contest(15),
  37: contest(12),
  38: contest(16),
  39: contest(17),
  40: contest(18),
  41: shop(11),
  42: resolve(),
  43: contest(19),
  44: shop(31),
  45: shop(25),
  46: to('showFriendUI'),
  47: legionWar,
  48: contracts,
  49: sold(stoneCards),
  50: sold(() => (summonData.judgeMianIcon() ? to('showEverydayGiftsUI') : soon)),
  51: to('showComponundUI', 1),
  52: heroTab(1),
  53: heroTab(3),
  54: heroTab(2),
  55: heroButton(18, 12),
  56: heroButton(9, 19),
  57: () => (timeUtil.functionOpen(40).isOpen ? heroButton(40, 20) : notAmongHeroes),
  58: heroButton(34, 17),
  59: to('showComponundUI', 2),
  60: heroButton(0, 13),
  61: { needs: 5, ...to('showGeneralGemCompound') },
  62: heroButton(13, 9),
  63: heroButton(13, 9),
  64: pets(2),
  65: pets(3),
  66: pets(4),
  67: heroButton(0, 21),
  68: heroButton(0, 21),
  69: { needs: 16, ...heroTab(4) },
  70: heroButton(27, 16),
  71: heroButton(37, 18),
  72: { needs: 32, ...to('showMeridiansUI') },
  73: { needs: 21, ...to('showTalentTreeUI') },
  74: contracts,
  75: contracts,
  76: trial(1),
  77: trial(13),
  78: () => (hub()?.mysteriousNode?.active ? cityButton(MYSTERY_BUTTON) : soon),
  79: trial(9),
  80: () => (activeData.judgeActiveOnByType(13) ? reviewed(to('showGemSummonUI', 13)) : soon),
  81: () => {
    if (config.evn !== config.minigame || !role().share) return soon;
    return reviewed(cityButton(HELP_BUTTON));
  },
  82: trial(7),
  83: contest(18),
  ...Object.fromEntries([84, 85, 86, 88, 89, 90, 91].map(id => [id, trial(3)])),
  92: resolve(1),
  93: resolve(2),
  94: resolve(3),
  95: resolve(4),
  96: contracts,
  97: eventShop(8),
  98: sold(reviewed(to('showActiveUI', 41, undefined, 40))),
  99: contest(23),
  100: eventShop(81),
};

/** Leads to where a thing can be had, or where one grows stronger. */
class ToStrongerData {
  /** `goodbye` closes what the player comes from, unless something keeps him there. */
  Jump(id: number, wish?: Wish, goodbye?: () => void): void {
    go(id === SHOP ? to('showShopping', 1, undefined, wish) : (ways[id] ?? soon), undefined, goodbye);
  }
}

export type { ToStrongerData };
export default new ToStrongerData();
