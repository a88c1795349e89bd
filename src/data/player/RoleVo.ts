import config from '~/boot/config';
import { guard } from '~/engine/guard';
import type {
  FaithWingVo,
  loginBack,
  PlayerPropVo,
  syncPlayerInfo,
  updateFlySky,
  updateVipSupply,
} from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';
import { configured } from '../configured';
import ItemXmlId from '../ItemXmlId';
import { restore } from '../kit/restore';
import modelData from '../modelData';
import type { PlayerLevelRow, VipRow } from '../rows';
import { stores } from '../stores';
import activeData from '../stores/activeData';
import timeUtil from '../timeUtil';

/** Capacity of the emblem bag without any VIP level. */
const EMBLEM_BAG = 10164;
/** Seconds until a point of prestige comes back. */
const PRESTIGE_EVERY = 10165;
/** Activities that count what is spent, and their stores. */
const SPENDING = [
  [58, 'treasureData'],
  [66, 'TheGodsRaceData'],
  [76, 'MergeServerActivityData'],
] as const;

/** What the login tells under another name than the role's. */
export type RoleSource = Partial<loginBack> & { bindStatus?: number; bindCode?: string };

/** The player's own role, as the server last told. */
export default class RoleVo {
  userId?: number;
  /** Empty until the player names the role. */
  userName = '';
  headIcon: number | string = '';
  country = 0;
  level = 0;
  exp = 0;
  /** Officer title: opens functions. */
  title = 1;
  /** Combat power. */
  capacity = 0;
  vipLv = 0;
  totalRecharge = 0;
  serverDate: number | string = '';
  new = false;
  ip = '';
  playerCreateTime: number | string = 0;
  /** Instant of the last new level, once one was reached. */
  timeRoleUpgrade = 0;
  todayOnlineTime = 0;
  firstBattle = 0;
  /** Sharing is allowed. */
  share = false;
  isShowBarrage = true;
  realNameReward = true;
  subscribeIds: number[] = [];

  // Currencies
  money = 0;
  gold = 0;
  feats = 0;
  /** Pool of experience for heroes. */
  generalExp = 0;
  honor = 0;
  prestige = 0;
  lastRecoverPrestigeTime = 0;
  /** Liveness. */
  troops = 0;
  devil = 0;
  btPoint = 0;
  luckSource = 0;
  luckCoins = 0;
  militaryExploit = 0;
  emperorPoint = 0;
  kingPoint = 0;
  deedExp = 0;
  secretAreaScore = 0;
  scoreArenaCoins = 0;
  helpCoins = 0;
  beHelpCoins = 0;
  wangzheCoins = 0;
  gloryScore = 0;
  superStone = 0;

  // Legion
  corpsId = 0;
  corps = 0;
  corpsName: string = Lang[100112];
  corpsContribution = 0;

  // Pets and the title worn, 0 for none
  petId = 0;
  petPartnerIds: number[] = [];
  playerTitle = 0;

  // The server
  openDays = 0;
  serverOpenTime = 0;
  newServerTime = 0;
  /** Zones merged into the player's own. */
  subServerIds: number[] = [];

  // Offers and events
  flySkyRewardId = 0;
  flySkyEndTime = 0;
  vipSupplyRewardId = 0;
  vipSupplyStartTime = 0;
  vipSupplyEndTime = 0;
  faithWingInfo: FaithWingVo | 0 = 0;
  faithWingFlag = -1;
  generalKingGiftIds = '';
  generalKingGiftLogs = '';
  generalKingGiftStartTime = 0;
  heroKingEndTime = 0;
  diamondInvestDay = 0;
  diamondInvestlog = '';

  // Caught by another player; -1 for none
  beSlavedName = '';
  slaveLevyBuff = -1;
  slaveGoldenRoadBuff = -1;
  slaveLevelBuff = -1;
  slaveNotOnlineBuff = -1;
  slaveHaveSos = -1;

  // Account of the channel
  bind = 0;
  bindStatus?: number;
  bindCode?: string;

  /** Diamonds at the last look at what was spent. */
  lastGold = 0;
  private vipInfo?: VipRow;
  /** The level that `vipInfo` belongs to. */
  private saveVip?: number;
  private basCount?: number;

  /** Takes what the platform knows of the role; the login reply overwrites it. */
  setPlatformInfo(info: RoleSource = {}): void {
    this.take(info);
  }

  /** Takes the login reply. */
  setPlayerInfo(body: Partial<loginBack>): void {
    this.take(body);
    this.takeRecords(body);
    this.lastGold = this.gold;
    config.isAudit = config.evn === config.dorvGame && !this.share;
  }

  /** Brings the role to a newer login reply; what is on the screen follows. */
  matchLogin(body: Partial<loginBack>): void {
    const { level, totalRecharge, capacity: power, vipLv, corpsId, corpsName } = body;
    // What is displayed at once may be in trouble
    guard(this.syncPlayerInfo, this, { level, totalRecharge, power, vipLv, corpsId, corpsName });
    const amounts = Object.entries(currencies).flatMap(([itemId, field]) => {
      if (!field) return [];
      const num = body[sentAs[field] ?? (field as keyof loginBack)] as number | undefined;
      return num === undefined || num === this[field] ? [] : { itemId: Number(itemId), num };
    });
    guard(this.syncPlayerAttr, this, amounts);
    this.take(body, true);
    this.takeRecords(body);
    this.corpsName ||= Lang[100112];
  }

  /** Records that the server has nothing to tell of are missing. */
  private takeRecords({ faithWingInfo, playerLog }: Partial<loginBack>): void {
    this.faithWingInfo = faithWingInfo ?? 0;
    this.realNameReward = !!playerLog?.realNameReward;
  }

  /** Takes every field that the source has; some keep their value where it has 0 or nothing, unless all are wanted. */
  private take(source: RoleSource, isWhole = false): void {
    const role = this as unknown as Record<string, unknown>;
    for (const field of Object.keys(this)) {
      const value = source[sentAs[field] ?? (field as keyof RoleSource)];
      if (value || (value !== undefined && (isWhole || !keptAtZero.has(field)))) role[field] = value;
    }
    this.headIcon ||= 38;
    this.playerCreateTime ||= '0';
    for (const field of minusOneForNone) this[field] ||= -1;
    // Who skips the opening story has no first battle ahead
    if (config.isExploitMode) this.firstBattle = 0;
  }

  /** Takes new amounts of currencies. */
  syncPlayerAttr(list: readonly Partial<PlayerPropVo>[]): void {
    const hub = gameContext.mainCity;
    let isHeroRed = false;
    for (const { itemId = 0, num = 0 } of list) {
      const field = currencies[itemId];
      if (!field) continue;
      this[field] = num;
      if (field === 'money') hub?.refreshRoleMoney?.();
      if (field === 'exp') hub?.refreshRoleLv?.();
      if (field === 'gold') {
        hub?.refreshRoleGold?.();
        this.RefreshConsume();
      }
      isHeroRed ||= field === 'money' || field === 'exp' || field === 'generalExp';
    }
    if (isHeroRed) hub?.refreshGeneralRed?.();
  }

  /** How much the role has of a currency; nothing for ids that are kept in the bag. */
  amountOf(itemId: number): number | undefined {
    const field = currencies[itemId];
    return field === 'prestige' ? this.getPrestige().count : field && this[field];
  }

  syncPlayerInfo(info: Partial<syncPlayerInfo>): void {
    const { level, totalRecharge = 0, power, vipLv = 0, corpsId, corpsName, corpsPost } = info;
    const hub = gameContext.mainCity;
    // What there was no room for before a new level doesn't come with it
    this.getPrestige();
    if (level) this.level = level;
    this.totalRecharge = totalRecharge;
    if (power !== undefined && power !== this.capacity) {
      this.capacity = power;
      hub?.refreshCapacity?.();
    }
    if (vipLv !== this.vipLv) {
      this.vipLv = vipLv;
      hub?.refreshVip?.();
    }
    if (corpsName !== undefined) this.corpsName = corpsName || Lang[100112];
    if (corpsId !== undefined && corpsId !== this.corpsId) {
      this.corpsId = corpsId;
      stores.legionData?.moved?.(corpsId);
    } else if (corpsPost) stores.legionData?.promoted?.(corpsPost);
  }

  syncFlySky({ flySkyRewardId = 0, flySkyEndTime = 0 }: Partial<updateFlySky>): void {
    Object.assign(this, { flySkyRewardId, flySkyEndTime });
    gameContext.mainCity?.controlAllActive?.refreshFlySky?.();
  }

  syncVipSupply(body: Partial<updateVipSupply>): void {
    const { vipSupplyRewardId = 0, vipSupplyStartTime = 0, vipSupplyEndTime = 0 } = body;
    Object.assign(this, { vipSupplyRewardId, vipSupplyStartTime, vipSupplyEndTime });
    stores.CustomVipGiftData?.setInit?.(body);
    if (gameContext.mainCity) gameContext.mainCity.vipSupplyTuiSong = true;
  }

  addPrestige(amount: number | string): void {
    this.getPrestige();
    this.prestige += Number(amount) || 0;
  }

  /** Prestige by now, and the seconds until the next point. */
  getPrestige(): { count: number; left: number; most: number } {
    const most = this.getLvUpXmlInfo()?.prestigeMax ?? 0;
    const every = configured(PRESTIGE_EVERY);
    const now = Math.floor(timeUtil.getCurTime());
    const { count, since, left } = restore(this.prestige, this.lastRecoverPrestigeTime, most, every, now);
    this.prestige = count;
    this.lastRecoverPrestigeTime = since;
    return { count, left, most };
  }

  /** What the present level needs. */
  getLvUpXmlInfo(): PlayerLevelRow | undefined {
    return modelData.getLvUpXmlInfo(this.level);
  }

  getVipInfo(): VipRow | undefined {
    if (!this.vipInfo || this.saveVip !== this.vipLv) {
      this.vipInfo = modelData.getVipItemByVipLv(this.vipLv);
      this.saveVip = this.vipLv;
    }
    return this.vipInfo;
  }

  getVipEmblemBackpack(): number {
    this.basCount ??= configured(EMBLEM_BAG);
    return this.basCount + (this.getVipInfo()?.emblemBackpack ?? 0);
  }

  /** Tells the spending activities how many diamonds have gone. */
  RefreshConsume(): void {
    const spent = this.lastGold - this.gold;
    this.lastGold = this.gold;
    if (spent <= 0) return;
    for (const [type, store] of SPENDING)
      if (activeData.judgeActiveOnByType(type)) stores[store]?.updateConsumeTotal?.(spent);
  }
}

/** What the server calls by another name. */
const sentAs: { [field: string]: 'coins' | 'diamond' | undefined } = { money: 'coins', gold: 'diamond' };

/** Where the server's 0 or empty text means that it has nothing to tell. */
const keptAtZero = new Set([
  'prestige',
  'vipLv',
  'corpsId',
  'corpsName',
  'corpsContribution',
  'militaryExploit',
  'emperorPoint',
  'kingPoint',
  'lastRecoverPrestigeTime',
  'serverOpenTime',
  'deedExp',
  'secretAreaScore',
  'scoreArenaCoins',
  'helpCoins',
  'beHelpCoins',
  'superStone',
]);

const minusOneForNone = [
  'faithWingFlag',
  'slaveLevyBuff',
  'slaveGoldenRoadBuff',
  'slaveLevelBuff',
  'slaveNotOnlineBuff',
  'slaveHaveSos',
] as const;

/** The field that holds each currency. */
const currencies = {
  [ItemXmlId.MONEY]: 'money',
  [ItemXmlId.GOLD]: 'gold',
  [ItemXmlId.EXP]: 'exp',
  [ItemXmlId.HERO_EXP]: 'generalExp',
  [ItemXmlId.FEATS]: 'feats',
  [ItemXmlId.HONOR]: 'honor',
  [ItemXmlId.LIVENESS]: 'troops',
  [ItemXmlId.PRESTIGE]: 'prestige',
  [ItemXmlId.DEVIL]: 'devil',
  [ItemXmlId.BTPOINT]: 'btPoint',
  [ItemXmlId.EMPERORPOINT]: 'emperorPoint',
  [ItemXmlId.KINGPOINT]: 'kingPoint',
  [ItemXmlId.LUCKYGOLD]: 'luckCoins',
  [ItemXmlId.LUCKYSCORE]: 'luckSource',
  [ItemXmlId.CORPSCONTRIBUTION]: 'corpsContribution',
  [ItemXmlId.KINGGOLD]: 'wangzheCoins',
  [ItemXmlId.MLITARY]: 'militaryExploit',
  [ItemXmlId.CONTRACTEXP]: 'deedExp',
  [ItemXmlId.SECRET_SCORE]: 'secretAreaScore',
  [ItemXmlId.COMPETITIVE_SCORE]: 'scoreArenaCoins',
  [ItemXmlId.HELPSCORE]: 'helpCoins',
  [ItemXmlId.HELPGOLD]: 'beHelpCoins',
  [ItemXmlId.GLORYSCORE]: 'gloryScore',
  [ItemXmlId.SUPERSTONE]: 'superStone',
} as const satisfies { [id: number]: keyof RoleVo } as { [id: number]: Currency | undefined };

type Currency = {
  [K in keyof RoleVo]: number extends RoleVo[K] ? (RoleVo[K] extends number ? K : never) : never;
}[keyof RoleVo];
