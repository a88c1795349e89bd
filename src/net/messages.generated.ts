// Made by scripts/wire.ts from src/net/schema. After a change there run it again.
export interface login {
  secret: string;
  platform: number;
  serverId: number;
  roleId: string;
  inviter: string;
  args: string;
  channelId: string;
}
export interface loginBack {
  sid: string;
  userId: number;
  feats: number;
  serverDate: number;
  userName: string;
  headIcon: number;
  country: number;
  level: number;
  exp: number;
  generalExp: number;
  capacity: number;
  vipLv: number;
  title: number;
  coins: number;
  diamond: number;
  honor: number;
  prestige: number;
  troops: number;
  devil: number;
  btPoint: number;
  luckSource: number;
  luckCoins: number;
  emperorPoint: number;
  kingPoint: number;
  militaryExploit: number;
  deedExp: number;
  secretAreaScore: number;
  scoreArenaCoins: number;
  helpCoins: number;
  beHelpCoins: number;
  wangzheCoins: number;
  gloryScore: number;
  superStone: number;
  totalRecharge: number;
  payFlag: number;
  payLevel: number;
  payVipLv: number;
  new: boolean;
  share: boolean;
  firstBattle: number;
  bind: number;
  ip: string;
  playerCreateTime: number;
  lastLoginTime: number;
  todayOnlineTime: number;
  openDays: number;
  serverOpenTime: number;
  newServerTime: number;
  subServerIds: number[];
  lastRecoverPrestigeTime: number;
  corpsId: number;
  corpsName: string;
  corpsContribution: number;
  petId: number;
  petPartnerIds: number[];
  playerTitle: number;
  heroFeteLv: number;
  equipFeteLv: number;
  canGetReward: boolean;
  lastWorkingTimes: number;
  flySkyRewardId: number;
  flySkyEndTime: number;
  vipSupplyRewardId: number;
  vipSupplyStartTime: number;
  vipSupplyEndTime: number;
  faithWingFlag: number;
  faithWingInfo?: FaithWingVo;
  generalKingGiftIds: string;
  generalKingGiftLogs: string;
  generalKingGiftStartTime: number;
  heroKingEndTime: number;
  diamondInvestDay: number;
  diamondInvestlog: string;
  subscribeIds: number[];
  beSlavedName: string;
  slaveLevyBuff: number;
  slaveGoldenRoadBuff: number;
  slaveLevelBuff: number;
  slaveNotOnlineBuff: number;
  slaveHaveSos: number;
  playerLog?: PlayerLogVo;
  backpackList: BackpackItemVo[];
  equipmentList: EquipmentVo[];
  generalList: GeneralVo[];
  runeList: RuneVo[];
  gemList: GemVo[];
  relicList: RelicVo[];
  magicList: MagicVo[];
  dragonBallList: DragonBallVo[];
  magicWeaponList: MagicWeaponVo[];
  deedList: DeedVo[];
  petList: PetVo[];
  playerTitles: PlayerTitleVo[];
  stanceList: StanceVo[];
  aideHeroIdList: number[];
  helpBattleGeneralId: number[];
  instanceVo?: InstanceVo;
  offlineLoot?: OfflineLootVo;
  taskList: TaskVo[];
  timeLimitTaskList: TaskVo[];
  activityConfigList: ActivityConfigVo[];
  matrixStone: MatrixStoneVo[];
  equipMatrixStone: number[];
  talentList: TalentVo[];
  loopGifts: LoopGiftVo[];
}
export interface changeName {
  name: string;
}
export interface changeHead {
  head: number;
}
/** Some replies carry the record in a field, in others it is the reply itself. */
export interface FightDataBack {
  time: number;
  fightType: number;
  mapId: number;
  wildBossLifeTime: number;
  attFightPlayerVo?: FightPlayerVO;
  defFightPlayerVo?: FightPlayerVO;
  roundList: RoundVO[];
  fightResult?: FightResultVO;
  rewardItemList: AbstractItemVo[];
}
export interface FightPlayerVO {
  playerId: number;
  nick: string;
  head: number;
  level: number;
  attack: boolean;
  fightUnitVos: FightUnitVO[];
}
/** `pos` is the tile, 0 to 8, as text. */
export interface FightUnitVO {
  id: number;
  unitType: number;
  pos: string;
  heroId: number;
  petId: number;
  hp: number;
  hpMax: number;
  sp: number;
  spMax: number;
  lv: number;
}
export interface RoundVO {
  roundIndex: number;
  fightActions: FightAction[];
}
/** `type`: run, skill, spChange, damage, addBuff or clearBuff. */
export interface FightAction {
  type: string;
  attId: number;
  skillId: number;
  tarId: number;
  sp: number;
  damages: AttackResultVO[];
  effects: EffectVO[];
  clearBuffs: number[];
}
/** `hp` is what the unit loses; healing is negative. */
export interface AttackResultVO {
  unitId: number;
  effectId: number;
  isDead: boolean;
  miss: boolean;
  crit: boolean;
  hp: number;
  spSub: number;
  reflect: number;
  refUnitId: number;
  refDead: boolean;
}
export interface EffectVO {
  id: number;
  tarIds: number[];
}
/** `winResult` 0: the attacker won. */
export interface FightResultVO {
  winResult: number;
  atkResidueHpList: AtkResidueHp[];
  atkAwardExp: number;
  atkAwardGeneralExp: number;
  atkCureRatio: number;
  atkInjurySoldierMap: Record<string, number>;
  defAwardExp: number;
  defAwardGeneralExp: number;
  defCureRatio: number;
  defInjurySoldierMap: Record<string, number>;
}
export interface AtkResidueHp {
  unitId: number;
  residueHp: number;
}
/** A won main stage may jump ahead to `jumpInstance`; a refused one brings the true progress in `info`. */
export interface attack {
  fightType: number;
  hitUserId: number;
}
export interface attackBack {
  time: number;
  fightType: number;
  mapId: number;
  wildBossLifeTime: number;
  attFightPlayerVo?: FightPlayerVO;
  defFightPlayerVo?: FightPlayerVO;
  roundList: RoundVO[];
  fightResult?: FightResultVO;
  rewardItemList: AbstractItemVo[];
  jumpInstance: number;
  info?: InstanceVo;
}
export interface firstBattleFightDataBack {
  fightData?: FightDataBack;
}
export interface syncPlayerLog {
  playerLog?: PlayerLogVo;
}
export interface syncPlayerInfo {
  level: number;
  totalRecharge: number;
  power: number;
  vipLv: number;
}
/** All five slots in the order of the login. */
export interface syncStanceInfo {
  stanceInfo: StanceVo[];
}
/** Whole records with their new counts. */
export interface syncItemInfo {
  changeList: AbstractItemVo[];
  delList: AbstractItemVo[];
  propList: PlayerPropVo[];
}
export interface syncFriendInfo {
  syncFriendVoList: SyncFriendVo[];
}
/** `type`: 0 general, 1 seven days, 2 altar, 3 event boss, 4 time-limited, 5 cross-server, 6 holiday. */
export interface syncTriggerTask {
  type: number;
  taskList: TaskVo[];
}
export interface updateTimeLimitTask {
  taskVo: TaskVo[];
}
export interface updateAlterTask {
  taskVo?: TaskVo;
}
export interface updateSevenDayTaskBack {
  taskVo?: TaskVo;
  consumeSum: number;
  consumeRechargeSum: number;
}
export interface updateConsumeActivity {
  consumeSum: number;
  consumeRechargeSum: number;
}
export interface updateRechargeActivity {
  type: number;
  total: number;
  days: number;
  singleLog: string;
}
export interface updateChatInfo {
  msgList: ChatInfoVo[];
}
export interface updateActiviytConfigInfo {
  type: number;
  beginTime: number;
  endTime: number;
  param: number;
}
export interface updateActivityPuzzleTask {
  taskVo?: TaskVo;
}
export interface updateTaskInfo {
  taskVo?: TaskVo;
}
/** -8001: the account was taken over by a login elsewhere. */
export interface commonCode {
  code: number;
}
export interface updateFlySky {
  flySkyRewardId: number;
  flySkyEndTime: number;
}
export interface updateVipSupply {
  vipSupplyRewardId: number;
  vipSupplyStartTime: number;
  vipSupplyEndTime: number;
}
export interface updateFaithWing {
  faithWingInfo?: FaithWingVo;
}
export interface updateLoopGift {
  type: number;
  giftId: number;
  giftEndTime: number;
}
export interface updateTypeValue {
  type: number;
  value: number;
}
export interface updateZeroMoneyBuy {
  zeroMoneyBuyEndTime: number;
  zeroMoneyBuyLog: string;
  zeroMoneyBuyCityId: number;
}
export interface updateGeneralKingGift {
  giftIds: string;
  startTime: number;
}
export interface updateLimitActivity {
  list: LimitActivityVo[];
}
export interface updatePlayerTitle {
  playerTitle: number;
  playerTitles: PlayerTitleVo[];
}
export interface updateActivityVipLimitBuy {
  endTime: number;
}
export interface updategetTitleGift {
  id: number;
  date: number;
  endTime: number;
}
export interface updateCrossActivityTask {
  taskVo?: TaskVo;
}
export interface updateCrossSlave {
  name: string;
}
export interface updateSosSlave {
  name: string;
}
export interface updateActivityPermitTask {
  taskVo?: TaskVo;
}
export interface updatePlayerLevelUp {
  level: number;
}
/** A thing of any kind: rewards, and changes of the bag. `type` is the kind: 1 and 2 items, 3 equipment, 4 heroes, 5 runes, 6 gems, 7 contracts, 9 relics, 10 matrix stones, 11 magic, 12 dragon balls, 13 magic weapons. */
export interface AbstractItemVo {
  type: number;
  itemId: number;
  num: number;
  id: number;
  equipmentId: number;
  generalXmlId: number;
  xmlId: number;
  level: number;
  exp: number;
  status: number;
  gainTime: number;
  enchantLevel: number;
  intensifyLevel: number;
  reincarnateLevel: number;
  skillLevel: number[];
  awakenLevel: number;
  troopEquipLevel: number[];
  talentLevel: number;
  shieldLv: number;
  starForceBead: number[];
  magicSkillLv: number;
  breachLevel: number;
  cost: number;
  enchantmentLv: number;
  enchantmentExp: number;
  enhanceLevel: number;
  secondaryAttr1: number;
  magicWeaponPropAttr: string;
}
export interface SimpleItemVo {
  itemId: number;
  num: number;
}
/** A currency or counter of the role with its new amount. */
export interface PlayerPropVo {
  itemId: number;
  num: number;
}
/** What the bag holds; `status` 0 is free. */
export interface BackpackItemVo {
  itemId: number;
  num: number;
  gainTime: number;
}
export interface EquipmentVo {
  id: number;
  equipmentId: number;
  level: number;
  status: number;
  num: number;
  breachLevel: number;
  enchantLevel: number;
  cost: number;
  enchantmentLv: number;
  enchantmentExp: number;
}
export interface GeneralVo {
  id: number;
  generalXmlId: number;
  level: number;
  status: number;
  num: number;
  exp: number;
  intensifyLevel: number;
  reincarnateLevel: number;
  skillLevel: number[];
  awakenLevel: number;
  troopEquipLevel: number[];
  talentLevel: number;
  shieldLv: number;
  starForceBead: number[];
  magicSkillLv: number;
}
export interface RuneVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
  level: number;
  exp: number;
  enhanceLevel: number;
  enchantmentLv: number;
  enchantmentExp: number;
}
export interface GemVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
}
export interface RelicVo {
  id: number;
  xmlId: number;
  status: number;
  num: number;
  level: number;
  enchantLevel: number;
}
export interface MagicVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
}
export interface DragonBallVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
  enhanceLevel: number;
}
export interface MagicWeaponVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
  level: number;
  enhanceLevel: number;
  magicWeaponPropAttr: string;
}
export interface MatrixStoneVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
  secondaryAttr1: number;
}
export interface DeedVo {
  xmlId: number;
  level: number;
  num: number;
  enhanceLevel: number;
  status: number;
}
export interface PetVo {
  petId: number;
  level: number;
  exp: number;
  intensifyLevel: number;
  evoLevel: number;
  dragoBallList: number[];
}
export interface TalentVo {
  talentId: number;
  level: number;
}
/** One slot of the formation; 0 in a list is an empty place. */
export interface StanceVo {
  location: number;
  generalId: number;
  formation: number;
  equipment: number[];
  gem: number[];
  rune: number[];
  relic: number;
  battlePartner: number[];
  magic: number[];
  gemSoul: number[];
  magicWeapon: number;
}
/** Another player's team with everything its heroes wear. */
export interface TeamObj {
  teamId: number;
  name: string;
  head: number;
  lv: number;
  title: number;
  playerTitle: number;
  heroFeteLv: number;
  equipFeteLv: number;
  battleGeneralObjList: BattleGeneralObj[];
  helpGeneralVoList: GeneralVo[];
  helpGeneralLocation: number[];
  aideHeroVoList: GeneralVo[];
  talentList: TalentVo[];
  deedList: DeedVo[];
  petId: number;
  petList: PetVo[];
  petPartnerIds: number[];
  dragonBallList: DragonBallVo[];
  matrixStoneList: MatrixStoneVo[];
  matrixStonePositionId: number[];
  magicTrainInfo?: MagicTrainInfo;
}
export interface BattleGeneralObj {
  generalVo?: GeneralVo;
  location: number;
  formation: number;
  equipmentVoList: EquipmentVo[];
  runeVoList: RuneVo[];
  gemVoList: GemVo[];
  relic?: RelicVo;
  magicList: MagicVo[];
  magicWeapon?: MagicWeaponVo;
  gemSoulArray: number[];
  fightPartner: GeneralVo[];
  battlePartnerLocation: number[];
}
export interface MagicTrainInfo {
  lowLevel: number;
  middleLevel: number;
  highLevel: number;
  point: number;
  medal: string;
}
export interface TaskVo {
  taskId: number;
  status: number;
  curValue: number;
  beginTime: number;
}
export interface ActivityConfigVo {
  type: number;
  beginTime: number;
  endTime: number;
  param: number;
}
export interface PlayerTitleVo {
  xmlId: number;
  id: number;
  endTime: number;
}
export interface LoopGiftVo {
  type: number;
  giftId: number;
  giftEndTime: number;
}
export interface FaithWingVo {
  userId: number;
  serverId: number;
  name: string;
  generalXmlId: number;
  status: number;
}
export interface LimitActivityVo {
  id: number;
  status: number;
  nextTime: number;
}
/** Progress on the main road: the highest stage passed and the bonuses earned from chapters ("type_value,…"). */
export interface InstanceVo {
  instanceCityId: number;
  prop: string;
  propCityId: number;
  rewardCityId: number;
}
export interface OfflineLootVo {
  itemVoList: AbstractItemVo[];
  time: number;
}
/** The role's counters and logs of many features; always sent whole. */
export interface PlayerLogVo {
  recruitGeneralFreeTimes: number;
  recruitGeneralTimes: number;
  recruitEquipmentFreeTimes: number;
  recruitEquipmentTimes: number;
  levyNum: number;
  lastLevyNumRecoverTime: number;
  levyBuyNum: number;
  arenaRemainDareTimes: number;
  arenaRank: number;
  getSalaryLog: number;
  rankWorshipLogList: number[];
  dailyDungeonList: DailyDungeonVo[];
  moppingTimes: number;
  mysteriousCount: number;
  historyDungeonStar: number;
  lastShareTime: number;
  lastCollectionTime: number;
  collectTime: number;
  readGuideTime: number;
  lookForTimes: number;
  lastLookForRecoverTime: number;
  lastLookForSeekHelpTime: number;
  killBanditTimes: number;
  generalLogList: number[];
  equipLogList: number[];
  relicLogList: number[];
  magicWeaponLogList: number[];
  fieldGuideLogList: number[];
  realNameReward: boolean;
}
export interface DailyDungeonVo {
  id: number;
  logList: number[];
  residueTimes: number;
  buyCount: number;
  firstRewardLogList: number[];
}
export interface FriendVo {
  userId: number;
  userName: string;
  headIcon: number;
  level: number;
}
/** `type` says what to do with the friend or, when one is removed, with the id. */
export interface SyncFriendVo {
  type: number;
  friendVo?: FriendVo;
  deleteId: number;
}
export interface ChatInfoVo {
  id: number;
  channel: number;
  userId: number;
  name: string;
  head: number;
  title: number;
  vipLv: number;
  playerTitle: number;
  serverId: number;
  time: number;
  type: number;
  tpId: number;
  msg: string;
  param1: string;
  param2: string;
}

export interface Messages {
  login: login;
  loginBack: loginBack;
  changeName: changeName;
  changeHead: changeHead;
  FightDataBack: FightDataBack;
  FightPlayerVO: FightPlayerVO;
  FightUnitVO: FightUnitVO;
  RoundVO: RoundVO;
  FightAction: FightAction;
  AttackResultVO: AttackResultVO;
  EffectVO: EffectVO;
  FightResultVO: FightResultVO;
  AtkResidueHp: AtkResidueHp;
  attack: attack;
  attackBack: attackBack;
  firstBattleFightDataBack: firstBattleFightDataBack;
  syncPlayerLog: syncPlayerLog;
  syncPlayerInfo: syncPlayerInfo;
  syncStanceInfo: syncStanceInfo;
  syncItemInfo: syncItemInfo;
  syncFriendInfo: syncFriendInfo;
  syncTriggerTask: syncTriggerTask;
  updateTimeLimitTask: updateTimeLimitTask;
  updateAlterTask: updateAlterTask;
  updateSevenDayTaskBack: updateSevenDayTaskBack;
  updateConsumeActivity: updateConsumeActivity;
  updateRechargeActivity: updateRechargeActivity;
  updateChatInfo: updateChatInfo;
  updateActiviytConfigInfo: updateActiviytConfigInfo;
  updateActivityPuzzleTask: updateActivityPuzzleTask;
  updateTaskInfo: updateTaskInfo;
  commonCode: commonCode;
  updateFlySky: updateFlySky;
  updateVipSupply: updateVipSupply;
  updateFaithWing: updateFaithWing;
  updateLoopGift: updateLoopGift;
  updateTypeValue: updateTypeValue;
  updateZeroMoneyBuy: updateZeroMoneyBuy;
  updateGeneralKingGift: updateGeneralKingGift;
  updateLimitActivity: updateLimitActivity;
  updatePlayerTitle: updatePlayerTitle;
  updateActivityVipLimitBuy: updateActivityVipLimitBuy;
  updategetTitleGift: updategetTitleGift;
  updateCrossActivityTask: updateCrossActivityTask;
  updateCrossSlave: updateCrossSlave;
  updateSosSlave: updateSosSlave;
  updateActivityPermitTask: updateActivityPermitTask;
  updatePlayerLevelUp: updatePlayerLevelUp;
  AbstractItemVo: AbstractItemVo;
  SimpleItemVo: SimpleItemVo;
  PlayerPropVo: PlayerPropVo;
  BackpackItemVo: BackpackItemVo;
  EquipmentVo: EquipmentVo;
  GeneralVo: GeneralVo;
  RuneVo: RuneVo;
  GemVo: GemVo;
  RelicVo: RelicVo;
  MagicVo: MagicVo;
  DragonBallVo: DragonBallVo;
  MagicWeaponVo: MagicWeaponVo;
  MatrixStoneVo: MatrixStoneVo;
  DeedVo: DeedVo;
  PetVo: PetVo;
  TalentVo: TalentVo;
  StanceVo: StanceVo;
  TeamObj: TeamObj;
  BattleGeneralObj: BattleGeneralObj;
  MagicTrainInfo: MagicTrainInfo;
  TaskVo: TaskVo;
  ActivityConfigVo: ActivityConfigVo;
  PlayerTitleVo: PlayerTitleVo;
  LoopGiftVo: LoopGiftVo;
  FaithWingVo: FaithWingVo;
  LimitActivityVo: LimitActivityVo;
  InstanceVo: InstanceVo;
  OfflineLootVo: OfflineLootVo;
  PlayerLogVo: PlayerLogVo;
  DailyDungeonVo: DailyDungeonVo;
  FriendVo: FriendVo;
  SyncFriendVo: SyncFriendVo;
  ChatInfoVo: ChatInfoVo;
}
