// Made by scripts/wire.ts from src/net/schema. After a change there run it again.
export interface login {
  /**
   * The login server's answer has a field of the same name, declared optional there and plain
   * here, so the first step of signing in has to deliver it before this message can be filled.
   */
  secret: string;
  platform: number;
  /**
   * `RoleInfo` has `serverId` and `roleId` with these same types. The role is text here, while
   * `userId` in `loginBack` is a number, so the two cannot be compared directly.
   */
  serverId: number;
  roleId: string;
  inviter: string;
  args: string;
  channelId: string;
}
/** `utcOffset` tells the seconds by which the server's clocks are ahead of UTC. It is a text: 0 would not be sent. */
export interface loginBack {
  /**
   * From here to the end of the interface the whole state of the role arrives in one reply. Many
   * of these fields have a counterpart among the `sync…` and `update…` messages further down,
   * which bring later changes, sometimes under another field name.
   */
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
  /**
   * A property may bear a reserved word, but destructuring it needs another variable name, as in
   * `{ new: isNew }`. Reading it as `reply.new` works as usual.
   */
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
  /**
   * `updateFlySky` carries this field and the next under the same names, so a later change can be
   * copied over one to one.
   */
  flySkyRewardId: number;
  flySkyEndTime: number;
  /**
   * These three fields form a group that `updateVipSupply` repeats with the same names and types.
   */
  vipSupplyRewardId: number;
  vipSupplyStartTime: number;
  vipSupplyEndTime: number;
  faithWingFlag: number;
  /**
   * Optional like the other single records in this interface, so check it before reading.
   * `updateFaithWing` brings the same record under the same name.
   */
  faithWingInfo?: FaithWingVo;
  /**
   * `updateGeneralKingGift` calls this value `giftIds`, and the start time below `startTime`. A
   * handler has to map the names and cannot spread the update over this record.
   */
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
  /**
   * `syncPlayerLog` has the same optional field, so both can go through one handler that first
   * checks whether the record is there.
   */
  playerLog?: PlayerLogVo;
  /**
   * The possessions come split by kind, one list with its own record type for each. `syncItemInfo`
   * later reports changes of the different kinds in a common list of `AbstractItemVo`, which must
   * be sorted back into these lists.
   */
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
  /**
   * `syncStanceInfo` sends the same record type, but under the name `stanceInfo`.
   */
  stanceList: StanceVo[];
  aideHeroIdList: number[];
  helpBattleGeneralId: number[];
  instanceVo?: InstanceVo;
  offlineLoot?: OfflineLootVo;
  taskList: TaskVo[];
  timeLimitTaskList: TaskVo[];
  /**
   * `updateActiviytConfigInfo` has the same four fields as one row of this list, with `type` as
   * the field to find the row by.
   */
  activityConfigList: ActivityConfigVo[];
  matrixStone: MatrixStoneVo[];
  /**
   * Bare numbers, in contrast to the full records of `matrixStone` above. A message type has the
   * same name as this field; the two are unrelated to the compiler.
   */
  equipMatrixStone: number[];
  talentList: TalentVo[];
  /**
   * A row has the same shape as the message `updateLoopGift`, so an update can take the place of
   * the row with its `type`.
   */
  loopGifts: LoopGiftVo[];
  /**
   * As text, "28800" means eight hours ahead (28800 / 3600 = 8) and "0" a server on UTC. Convert
   * it before calculating: `+` with a text joins and does not add.
   */
  utcOffset: string;
}
/** The answers to several other requests in one. */
export interface getReadInfoBack {
  /**
   * Each field bears the name of the reply type it holds, and each is optional. A reader can go
   * through them and pass on those present to the handlers of the single replies.
   */
  getRechargeActivityInfoBack?: getRechargeActivityInfoBack;
  getActivityDataBack?: getActivityDataBack;
  getWelfareRecordBack?: getWelfareRecordBack;
  getChatMessageBack?: getChatMessageBack;
  getBlacklistBack?: getBlacklistBack;
  getRequestFriendInfoBack?: getRequestFriendInfoBack;
  getFriendInfoBack?: getFriendInfoBack;
  getGameMessageBack?: getGameMessageBack;
}
/**
 * A request type holds the fields of the body. What names the command is the head, which
 * `SendData.init` takes as a separate argument.
 */
export interface changeName {
  name: string;
}
export interface changeHead {
  /**
   * Text in this request, while `head` is a number in records such as `SimplePlayerVo`, `RankVo`
   * and `FriendVo`. The value needs converting on the way.
   */
  head: string;
}
/**
 * Brings two independent lists, tasks and items. Both are plain arrays, so a reply without news is
 * an empty array to loop over and needs no check for absence.
 */
export interface promoteTitleBack {
  newTaskList: TaskVo[];
  itemVoList: AbstractItemVo[];
}
export interface equipPlayerTitle {
  /**
   * `PlayerTitleVo` has an `id` as well as an `xmlId`, and both are numbers. The compiler
   * therefore does not notice when the wrong one is put in here.
   */
  id: number;
}
export interface useCdk {
  cdk: string;
}
export interface putSubscribeMessage {
  /**
   * A list in spite of the singular name: a single template still has to be wrapped in an array.
   */
  templateId: string[];
}
export interface advertisingSend {
  type: number;
}
/**
 * Three lists of the same item type stand side by side. They differ by name alone, so a handler
 * that swaps them compiles.
 */
export interface advertisingSendBack {
  itemVoList: AbstractItemVo[];
  rewardList: AbstractItemVo[];
  extraRewardItemVoList: AbstractItemVo[];
  indexList: number[];
  id: number;
  score: number;
}
/**
 * From here to `putSubscribeMessageBack` the replies consist of one `itemVoList`. TypeScript
 * compares shapes, so a handler written for one of them accepts the others as well.
 */
export interface getSalaryBack {
  itemVoList: AbstractItemVo[];
}
export interface getRealNameRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getCollectionRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getCollectRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getReadGuideRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface useCdkBack {
  itemVoList: AbstractItemVo[];
}
export interface putSubscribeMessageBack {
  itemVoList: AbstractItemVo[];
}
/** Tasks. Type 3 in `rewardList` is equipment and 4 a hero. */
export interface getTaskReward {
  taskId: number;
}
/**
 * The rewards are called `rewardList` here and not `itemVoList`, so a shared reward handler has to
 * be given the list and not the reply.
 */
export interface getTaskRewardBack {
  rewardList: AbstractItemVo[];
  newTaskList: TaskVo[];
}
export interface getTimeLimitTaskReward {
  taskId: number;
}
/**
 * Same shape as `getTaskRewardBack`. The type does not show which of the two task lists
 * `newTaskList` belongs to; the message that arrived tells that.
 */
export interface getTimeLimitTaskRewardBack {
  rewardList: AbstractItemVo[];
  newTaskList: TaskVo[];
}
/** A log line: its template and the values for it, joined by "&". */
export interface GameLogVo {
  time: number;
  cid: number;
  /**
   * "fox&5" carries the two values `fox` and `5`. Splitting at "&" yields texts, so a value meant
   * as a number still has to be converted.
   */
  param: string;
}
export interface getGameLog {
  type: number;
}
/**
 * `getMineLogInfoBack` delivers its log in the same form, a list `logs` of `GameLogVo`, so one
 * view can serve both replies.
 */
export interface getGameLogBack {
  logs: GameLogVo[];
}
/**
 * `updateLimitActivity` has the same shape and also carries a list. One handler can take both.
 */
export interface getLimitActivityInfoBack {
  list: LimitActivityVo[];
}
/**
 * `updategetTitleGift` repeats `id`, `date` and `endTime` but not `buyLog`. When applying that
 * update, merge it instead of replacing this record, or the log is lost.
 */
export interface getTitleGiftInfoBack {
  id: number;
  date: number;
  endTime: number;
  buyLog: string;
}
export interface getTitleGiftReward {
  id: number;
}
export interface getTitleGiftRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * The purchases of further tries do not agree on a field name. It is `count` here and in the next
 * three, `times` in `buyCoalitionInvadedTimes`, and `num` in `buyMineTimes` and `buySlaveTimes`.
 */
export interface buyArenaCount {
  count: number;
}
export interface buyScoreArenaCount {
  count: number;
}
export interface buyTopBattlefieldCount {
  count: number;
}
export interface gloryTeamBuyCount {
  count: number;
}
/**
 * Both sides of a duel lie flat in one record, told apart by the endings A and B. `winUserId` and
 * `betOnUserId` are user ids like `userIdA` and `userIdB`, not the letters of the sides.
 */
export interface TopBattlefieldGuessRecordVo {
  round: number;
  winUserId: number;
  betOnUserId: number;
  userIdA: number;
  nameA: string;
  serverIdA: number;
  powerA: number;
  userIdB: number;
  nameB: string;
  serverIdB: number;
  powerB: number;
}
/**
 * The list carries finished rows without a position of their own, so the order of display is that
 * of the array unless the reader sorts by `round`.
 */
export interface getTopBattlefieldGuessRecordBack {
  recordList: TopBattlefieldGuessRecordVo[];
}
/**
 * Has a `type` besides the number, which the otherwise similar `buyMineTimes` lacks. Leaving it
 * out is an error the compiler reports for a plain object of this type.
 */
export interface buyCoalitionInvadedTimes {
  times: number;
  type: number;
}
export interface coalitionInvadedHelp {
  /**
   * `CoalitionInvadedPlayerVo` has an `enemyId` next to the user id inside its `playerVo`. They
   * are separate numbers, and this request is declared with the former name.
   */
  enemyId: number;
}
export interface buyMineTimes {
  num: number;
}
export interface getMineInfo {
  /**
   * The reply `getMineInfoBack` does not repeat the page, so the sender has to remember which one
   * it asked for.
   */
  page: number;
}
export interface getMineLogInfoBack {
  logs: GameLogVo[];
}
/**
 * The pair of `id` and `num` recurs in `shop_Buy`, `festivalBossShopBuy`, `exchangeActivity` and
 * `buyMagicShop`. The shapes are interchangeable, so the shop an `id` belongs to is settled by the
 * command alone.
 */
export interface mineShopBuy {
  id: number;
  num: number;
}
export interface mineShopBuyBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Same two kinds of field as `buyCoalitionInvadedTimes`, but the amount is `num` here and `times`
 * there.
 */
export interface buySlaveTimes {
  num: number;
  type: number;
}
/** The ladder. */
export interface ArenaPlayerVo {
  userId: number;
  rank: number;
  userName: string;
  vipLv: number;
  capacity: number;
  generalXmlId: number;
  /**
   * A number and not a boolean, unlike flags such as `CorpsVo.request`. Comparing it with `true`
   * does not compile.
   */
  canDare: number;
}
/**
 * `remainDareTimes` and `buyTimes` come with the list of opponents, so one reply is enough to draw
 * the ladder and the tries left.
 */
export interface getArenaInfoBack {
  rank: number;
  rankMax: number;
  remainDareTimes: number;
  buyTimes: number;
  arenaPlayerList: ArenaPlayerVo[];
}
/** `action` 1 fights `num` times at once. */
export interface arenaDare {
  hitUserId: number;
  targetRank: number;
  /**
   * With `action` 1 the two fields work together: `{ num: 5, action: 1 }` asks for five fights in
   * one request.
   */
  num: number;
  action: number;
}
export interface arenaDareBack {
  /**
   * The fight is optional, so the outcome must be readable without it. The place, its change and
   * the two reward lists stand outside for that.
   */
  fightData?: FightDataBack;
  rank: number;
  maxRank: number;
  rankChange: number;
  itemVoList: AbstractItemVo[];
  extraRewardList: AbstractItemVo[];
}
/**
 * Opponent and result lie flat in the row. There is no user id among the fields, so a row can be
 * shown but does not lead back to the player.
 */
export interface ArenaLogVo {
  time: number;
  type: number;
  rankChange: number;
  head: number;
  vipLv: number;
  name: string;
  power: number;
  rank: number;
}
export interface getArenaLogBack {
  record: ArenaLogVo[];
}
/** The season by points. */
export interface getScoreArenaInfoBack {
  beginTime: number;
  endTime: number;
  rank: number;
  count: number;
  lastRevertTime: number;
  /**
   * Optional, and of another type than the field with the same name in `crossCorpsBattleInfoBack`,
   * which holds a `CorpsVo`.
   */
  firstVo?: ArenaPlayerVo;
  /**
   * `danlog` and `scorelog` are lists of numbers. Several other logs in these messages are texts
   * that need splitting first, so check the type before reusing a helper.
   */
  danlog: number[];
  scorelog: number[];
  score: number;
  fightCount: number;
  buyCount: number;
}
/**
 * The next reply has the same shape. Which opponents the list holds follows from the message and
 * is not marked in the rows.
 */
export interface getScoreArenaRivalBack {
  rivalList: ArenaPlayerVo[];
}
export interface getScoreArenaRiseRivalBack {
  rivalList: ArenaPlayerVo[];
}
/**
 * A player is named by id and by place. `arenaDare` does the same, but calls the id `hitUserId`.
 */
export interface scoreArenaFight {
  targetUserId: number;
  targetRank: number;
}
/** `rank` is the new place when the fight changed it, else 0. */
export interface scoreArenaFightBack {
  fightData?: FightDataBack;
  rank: number;
  score: number;
}
/**
 * `type` and `id` together name the reward. An `id` without its `type` is not enough to tell two
 * rewards apart.
 */
export interface getScoreArenaReward {
  type: number;
  id: number;
}
export interface getScoreArenaRewardBack {
  rewardList: AbstractItemVo[];
}
/** The top battlefield: points by day, then rounds of 32 to 2. */
export interface TopBattlefieldTopVo {
  /**
   * The remaining fields match `HeroKingTopVo` in name and type. A value of this type can be
   * passed where that one is expected, but not the other way round, because `season` would be
   * missing.
   */
  season: number;
  serverId: number;
  userId: number;
  name: string;
  capacity: number;
  head: number;
  vipLv: number;
}
export interface getTopBattlefieldInfoBack {
  groupTime: number;
  count: number;
  buyCount: number;
  refreshTimes: number;
  score: number;
  starStone: number;
  scoreRank: number;
  topRank: number;
  dailyCount: number;
  taskLog: string;
  /**
   * Optional, so a battlefield without an earlier winner can be expressed.
   * `getTopBattlefieldTopInfoBack` sends the same record type as a list.
   */
  lastTopVo?: TopBattlefieldTopVo;
}
/**
 * Holds both `userName` and `name`, as `SimplePlayerVo` does. Both are texts, so the compiler
 * gives no hint which one a view should show.
 */
export interface TopBattlefieldRivalVo {
  userId: number;
  serverId: number;
  userName: string;
  name: string;
  vipLv: number;
  head: number;
  capacity: number;
  generalXmlId: number;
  status: number;
  score: number;
}
export interface getTopBattlefieldRivalBack {
  rivalList: TopBattlefieldRivalVo[];
}
/**
 * Same shape as the reply above, so the list on screen can be replaced as a whole after a refresh.
 */
export interface refreshTopBattlefieldRivalBack {
  rivalList: TopBattlefieldRivalVo[];
}
export interface topBattlefieldFight {
  targetUserId: number;
}
/**
 * The fight is optional, while `score` and `starStone` are plain numbers.
 * `getTopBattlefieldInfoBack` has fields of the same two names.
 */
export interface topBattlefieldFightBack {
  fightData?: FightDataBack;
  score: number;
  starStone: number;
}
/**
 * The player's own place travels beside the list. It can therefore be shown even when the list has
 * no row for the player.
 */
export interface getTopBattlefieldScoreRankBack {
  rankList: RankVo[];
  myRank: number;
}
/** 0 claims all. */
export interface getTopBattlefieldTaskReward {
  id: number;
}
export interface getTopBattlefieldTaskRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * A place in the knockout tree: `location` belongs to the line that holds the record, and
 * `betOnFlag` is stored with the player and not with the duel.
 */
export interface TopBattlefieldKnockoutUserVo {
  userId: number;
  userName: string;
  serverId: number;
  location: number;
  betOnFlag: boolean;
}
/**
 * The four stages are four fields and not one nested list. Code that walks through them needs
 * their names; an index will not do.
 */
export interface TopBattlefieldKnockoutGroupVo {
  groupId: number;
  line1: TopBattlefieldKnockoutUserVo[];
  line2: TopBattlefieldKnockoutUserVo[];
  line3: TopBattlefieldKnockoutUserVo[];
  line4: TopBattlefieldKnockoutUserVo[];
}
export interface getTopBattlefieldKnockoutInfoBack {
  groupInfo: TopBattlefieldKnockoutGroupVo[];
}
/**
 * Names a duel by `groupId` and `index`. `getTopBattlefieldBothInfo` calls the first of them
 * `group`, so the two requests cannot share one object.
 */
export interface getTopBattlefieldFightData {
  groupId: number;
  index: number;
}
export interface getTopBattlefieldFightDataBack {
  fightData?: FightDataBack;
}
/**
 * `left` says which side the formation stands on. Read it instead of relying on the order in
 * `voList`, which the type does not promise.
 */
export interface TopBattlefieldFormationVo {
  userId: number;
  name: string;
  serverId: number;
  left: boolean;
  wager: number;
  capacity: number;
  heroXmlId: number;
  formationHeroXmlId: number[];
}
/**
 * The two sides come back in one list, `voList`, and not as two fields, so the reader has to tell
 * them apart by their content.
 */
export interface getTopBattlefieldBothInfo {
  group: number;
  index: number;
}
export interface getTopBattlefieldBothInfoBack {
  voList: TopBattlefieldFormationVo[];
}
/**
 * `betOnTopBattlefield` says `betOnUserId`, whereas the guess record says `betOnUserId` next to
 * `winUserId`. The shared name makes a bet easy to find again by `round` and user.
 */
export interface betOnTopBattlefield {
  round: number;
  betOnUserId: number;
}
export interface getTopBattlefieldTopInfoBack {
  topVoList: TopBattlefieldTopVo[];
}
/** Teams of three; positions are 0 to 2. */
export interface GloryTeamPlayerVo {
  /**
   * The place of a player in the team, 0 to 2. `gloryTeamSelectTeammate` and `gloryTeamFightData`
   * call the same kind of value `position`. Since 0 is a valid place, a test for truth would lose
   * the first one.
   */
  location: number;
  playerVo?: SimplePlayerVo;
}
export interface getGloryTeamInfoBack {
  beginTiem: number;
  endTime: number;
  /**
   * Three lists of one type: the opponents, the chosen players and those who can be chosen. Later
   * replies bring single lists anew, so keep them apart in the state.
   */
  rivalList: GloryTeamPlayerVo[];
  teammateList: GloryTeamPlayerVo[];
  waitingTeammateList: GloryTeamPlayerVo[];
  fightCount: number;
  buyfightCount: number;
  lastRecoverFightCountTime: number;
  rivalCount: number;
  teammateCount: number;
  winCount: number;
  myRank: number;
  myFameRank: number;
  fame: number;
  /**
   * `gloryTeamFightBack` has the same field with the same type, so its list can take the place of
   * this one after a fight.
   */
  ourResult: number[];
}
/**
 * Brings just the waiting players. The other lists of `getGloryTeamInfoBack` are not part of the
 * reply and have to stay as they are.
 */
export interface gloryTeamRefreshTeammateBack {
  waitingTeammateList: GloryTeamPlayerVo[];
}
/**
 * `teammateId` comes with a `serverId`: the player is named by both, so pass them on together.
 */
export interface gloryTeamSelectTeammate {
  teammateId: number;
  serverId: number;
  position: number;
}
/**
 * The counterpart of `gloryTeamRefreshTeammateBack` for the opponents. It holds `rivalList` alone.
 */
export interface gloryTeamMatchRivalBack {
  rivalList: GloryTeamPlayerVo[];
}
/**
 * The rewards are called `rewardInfo` here, a third name beside `itemVoList` and `rewardList` for
 * a list of the same type.
 */
export interface gloryTeamFightBack {
  ourResult: number[];
  rewardInfo: AbstractItemVo[];
}
/**
 * Asks for the record of one place in the team. The reply does not repeat `position`, so the
 * sender must remember it.
 */
export interface gloryTeamFightData {
  position: number;
}
export interface gloryTeamFightDataBack {
  fightData?: FightDataBack;
}
export interface GloryTeamRankVo {
  rank: number;
  head: number;
  name: string;
  serverId: number;
  vipLv: number;
  capacity: number;
  rankValue: number;
}
/**
 * The reply has no `type` field. If two rankings are asked for in quick succession, the one a
 * reply belongs to must come from the request.
 */
export interface gloryTeamRankInfo {
  type: number;
}
export interface gloryTeamRankInfoBack {
  myRank: number;
  myRankValue: number;
  rankInfo: GloryTeamRankVo[];
}
/** The tournament of the hero king. */
export interface HeroKingPlayerVo {
  /**
   * Optional in the type, so even a name has to be read with a check. The tournament figures
   * around it are plain numbers.
   */
  playerVo?: SimplePlayerVo;
  groupId: number;
  rank: number;
  score: number;
  prop: number;
  riseStatus: number;
  likeNum: number;
}
/**
 * `atk` and `def` are optional, which leaves room for a duel whose players are not settled. Stakes
 * and odds are kept per side in fields of the duel, not in the player records.
 */
export interface HeroKingFightInfo {
  status: number;
  atk?: HeroKingPlayerVo;
  def?: HeroKingPlayerVo;
  winResult: number;
  /**
   * The number to send in `getHeroKingVideo`. The fight itself is not part of this record and is
   * fetched on demand.
   */
  videoId: number;
  atkBetOnNum: number;
  defBetOnNum: number;
  atkOdds: number;
  defOdds: number;
}
/**
 * A group names its first player in a field of its own, besides the fights that list both players
 * of a duel.
 */
export interface HeroKingGroupInfo {
  groupId: number;
  firstPlayerVo?: HeroKingPlayerVo;
  sameServerNum: number;
  fightInfoList: HeroKingFightInfo[];
}
export interface getHeroKingInfoBack {
  status: number;
  nextStatusTime: number;
  lastCheerTime: number;
  groupId: number;
  rank: number;
  score: number;
  riseStatus: number;
  seasonId: number;
  seasonEndTime: number;
  alreadyLikeNum: number;
  /**
   * `betOnLogs` and `sameServerLogs` are texts, in contrast to the two lists of records below.
   */
  betOnLogs: string;
  sameServerLogs: string;
  groupInfoList: HeroKingGroupInfo[];
  /**
   * The fights of the final stage stand outside the groups. Code that collects the fights of the
   * tournament must go through `groupInfoList` and through this list.
   */
  outStageFightInfoList: HeroKingFightInfo[];
}
/**
 * Same list as `groupInfoList` in `getHeroKingInfoBack`, asked for by group and `status`. The
 * reply repeats neither of the two at its top level, but the groups carry their `groupId`.
 */
export interface getHeroKingGroupInfo {
  groupId: number;
  status: number;
}
export interface getHeroKingGroupInfoBack {
  groupInfoList: HeroKingGroupInfo[];
}
export interface getHeroKingVideo {
  videoId: number;
}
export interface getHeroKingVideoBack {
  fightData?: FightDataBack;
}
/**
 * A bet names the duel by `status` and the attacker's id, since `HeroKingFightInfo` has no id of
 * its own apart from `videoId`.
 */
export interface betOnHeroKing {
  status: number;
  atkUserId: number;
  betOnUserId: number;
}
export interface heroKingLike {
  likeUserId: number;
}
export interface getMyHeroKingGameInfoBack {
  fightInfoList: HeroKingFightInfo[];
}
export interface getMyServerHeroKingPlayerInfoBack {
  playerInfoList: HeroKingPlayerVo[];
}
/**
 * One request serves for two questions: `status` and `sameServerUserId` are both numbers that must
 * be present, and the type does not tell when the second one counts.
 */
export interface getHeroKingReward {
  status: number;
  sameServerUserId: number;
}
export interface getHeroKingRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface heroKingCheerBack {
  itemVoList: AbstractItemVo[];
}
export interface heroKingLikeBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Lacks the `season` of `TopBattlefieldTopVo` and is otherwise alike, so a view written for this
 * type can show both.
 */
export interface HeroKingTopVo {
  serverId: number;
  userId: number;
  name: string;
  capacity: number;
  head: number;
  vipLv: number;
}
export interface getHeroKingTopInfoBack {
  topVoList: HeroKingTopVo[];
}
/** The invasion of the leagues. */
export interface CoalitionInvadedCoalitionVo {
  id: number;
  rank: number;
  score: number;
  maxScore: number;
  userNum: number;
  serverIds: number[];
}
/**
 * Holds the state of three kinds of tries: the plain ones, those for help and those for revenge.
 * Each has a counter and a counter of purchases, but `lastRecoverTime` exists once.
 */
export interface getCoalitionInvadedInfoBack {
  beginTime: number;
  endTime: number;
  coalitionList: CoalitionInvadedCoalitionVo[];
  myCoalitionId: number;
  rank: number;
  fixScore: number;
  flowScore: number;
  plunderScore: number;
  maxScore: number;
  /**
   * A list of numbers, and not a text as `rewardLog` is in `getActivityDiceInfoBack` and
   * `getActivityFestivalBossInfoBack`.
   */
  rewardLog: number[];
  times: number;
  buyTimes: number;
  lastRecoverTime: number;
  helpTimes: number;
  helpBuyTimes: number;
  revengeTimes: number;
  revengeBuyTimes: number;
}
/** `playerVo` attacks, or is a member; `helpPlayerVo` asked for help against it. */
export interface CoalitionInvadedPlayerVo {
  enemyId: number;
  playerVo?: SimplePlayerVo;
  helpPlayerVo?: SimplePlayerVo;
  canPlunderScore: number;
  /**
   * `score` and `canPlunderScore` are separate amounts of the same player: what the record counts
   * and what a raid can take from it.
   */
  score: number;
  rank: number;
}
export interface getCoalitionInvadedCoalitionInfo {
  id: number;
  /**
   * Members are fetched in portions from this index on. No size goes along, so the next request
   * can start at the number of rows received so far.
   */
  beginIndex: number;
}
export interface getCoalitionInvadedCoalitionInfoBack {
  playerList: CoalitionInvadedPlayerVo[];
}
export interface coalitionInvadedPlunder {
  targetId: number;
  /**
   * The kind of raid is a bare number. The same applies to the `type` of the two requests below,
   * and the three are not the same scale merely because the names agree.
   */
  type: number;
}
export interface coalitionInvadedPlunderBack {
  fightData?: FightDataBack;
  score: number;
}
export interface getCoalitionInvadedRankInfo {
  type: number;
}
/**
 * The ranking uses `CoalitionInvadedPlayerVo` and not the general `RankVo`. The name therefore
 * lies one level deeper, in the optional `playerVo`.
 */
export interface getCoalitionInvadedRankInfoBack {
  personRankList: CoalitionInvadedPlayerVo[];
  myRank: number;
  myScore: number;
}
export interface getCoalitionInvadedReward {
  rewardId: number;
}
export interface getCoalitionInvadedRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getCoalitionInvadedEnemy {
  type: number;
}
/**
 * The reply does not repeat the `type` asked for. `enemyList` has the row type of `personRankList`
 * and `playerList`, so one row view can show the three.
 */
export interface getCoalitionInvadedEnemyBack {
  enemyList: CoalitionInvadedPlayerVo[];
}
/** Mines held across servers. */
export interface MineOccupyInfoVO {
  /**
   * A place in a mine can be without a player record, so check this before reading a name.
   * `percent` is there in either case.
   */
  playerVo?: SimplePlayerVo;
  percent: number;
}
/**
 * A mine belongs to a server and is held by several players at once: one `occupyServerId`, but a
 * list in `occupyInfo`.
 */
export interface MineInfoVO {
  mineId: number;
  status: number;
  occupyServerId: number;
  occupyInfo: MineOccupyInfoVO[];
  lineAdd: number;
}
export interface getMineInfoBack {
  times: number;
  buyTimes: number;
  lastRecoverTime: number;
  score: number;
  scoreSum: number;
  myRank: number;
  serverScore: number;
  serverRank: number;
  shopLog: string;
  /**
   * The mine the player holds, as a number to look up in `mineList`. The list answers a request
   * for one page, so the look-up can come back empty.
   */
  myMineId: number;
  mineList: MineInfoVO[];
}
export interface mineFight {
  mineId: number;
}
export interface mineFightBack {
  fightData?: FightDataBack;
  /**
   * Brings the mine after the fight. It can replace the row of `mineList` with the same `mineId`,
   * which saves asking for the page again.
   */
  mineInfo?: MineInfoVO;
}
/**
 * `MineServerScoreRankVo` has the same rank and score with a `serverId` in place of the player. A
 * shared row view must distinguish the two.
 */
export interface MineScoreRankVo {
  rank: number;
  score: number;
  playerVo?: SimplePlayerVo;
}
export interface MineServerScoreRankVo {
  rank: number;
  score: number;
  serverId: number;
}
export interface getMineScoreRankBack {
  rankList: MineScoreRankVo[];
}
export interface getMineServerScoreRankBack {
  rankList: MineServerScoreRankVo[];
}
/** Catching players and working for them. */
export interface CrossSlaveFightVo {
  player?: SimplePlayerVo;
  /**
   * `isLucky` is a number, while `isSlave` in `CrossSlaveRankVo` is a boolean. A helper for one
   * does not fit the other.
   */
  isLucky: number;
  startTime: number;
  getScore: number;
  protectEndTime: number;
  haveSlavers: number;
}
export interface SlaveFightVo {
  /**
   * One record of `CrossSlaveFightVo`. In `CrossSlaveRankVo` the same name stands for a list of
   * `SimplePlayerVo`.
   */
  slaver?: CrossSlaveFightVo;
  master?: SimplePlayerVo;
}
export interface CrossSlaveRankVo {
  master?: SimplePlayerVo;
  power: number;
  isSlave: boolean;
  slaver: SimplePlayerVo[];
}
/**
 * The whole state of the feature in one reply. Fights and revolts have the same set of three
 * fields: the count, the purchases and a time for the refresh.
 */
export interface getMySlaveInfoBack {
  functionEndTime: number;
  fightTimes: number;
  buyFightCount: number;
  freshFightTime: number;
  revoltTimes: number;
  buyRevoltCount: number;
  freshRevoltTime: number;
  interatTimes: number;
  saveTimes: number;
  sosTimes: number;
  todayScore: number;
  scoreLimit: number;
  isLucky: number;
  /**
   * Optional, so a player without a master can be expressed. `masterIsLucky` is a plain number
   * beside it and says nothing about whether there is a master.
   */
  master?: SimplePlayerVo;
  masterIsLucky: number;
  myStartTime: number;
  slaves: CrossSlaveFightVo[];
  /**
   * `getSlaveRankInfoBack` sends this list alone under the same name, so the ranking can be
   * renewed without the rest of the state.
   */
  rankInfo: CrossSlaveRankVo[];
  newestLog?: GameLogVo;
  fightBuff: number;
  userFightBuff: number;
  hadFreeFightBuff: number;
  refreshFightBuffTimes: number;
}
export interface getSlaveRankInfoBack {
  rankInfo: CrossSlaveRankVo[];
}
/**
 * This reply and the three below carry the same row type under four names: `slaves`, `loserList`,
 * `winerList` and `helpList`. Hand the list and not the reply to a common view.
 */
export interface getSlaveListBack {
  slaves: SlaveFightVo[];
}
export interface getSlaveMyLoserListBack {
  loserList: SlaveFightVo[];
}
export interface getSlaveMyWinerListBack {
  winerList: SlaveFightVo[];
}
export interface getToMeSosSlaveListBack {
  helpList: SlaveFightVo[];
}
/**
 * The four requests from here on have the same shape. Mixing them up compiles, and the command
 * sent with the body decides what happens to the player named.
 */
export interface huntSlave {
  slaveUserId: number;
}
export interface saveSlave {
  slaveUserId: number;
}
export interface interactSlave {
  slaveUserId: number;
}
export interface pressSlave {
  slaveUserId: number;
}
export interface huntSlaveBack {
  fightData?: FightDataBack;
  /**
   * The one field that `huntSlaveBack` has beyond `slaveFightBack` and `saveSlaveBack`. A handler
   * that plays the fight alone can take the three of them.
   */
  slaveLuckyWin: number;
}
export interface slaveFightBack {
  fightData?: FightDataBack;
}
export interface saveSlaveBack {
  fightData?: FightDataBack;
}
export interface interactSlaveBack {
  /**
   * A single `GameLogVo`, optional, with its values joined in `param` as in the lists of logs.
   */
  log?: GameLogVo;
  score: number;
  protectEndTime: number;
}
export interface pressSlaveBack {
  itemVoList: AbstractItemVo[];
}
/** `helpUseId` is the player who is asked; `param` tells until when not again. */
export interface sosSlave {
  helpUseId: number;
}
export interface SimpleCommonVo {
  id: number;
  param: number;
}
export interface getMySosSlaveListBack {
  /**
   * `getToMeSosSlaveListBack` has a field of the same name, but with full records. Here the rows
   * hold an id and a number, so names have to come from somewhere else.
   */
  helpList: SimpleCommonVo[];
}
export interface refreshFightBuffBack {
  id: number;
}
export interface switchFightBuff {
  /**
   * A number in the place of a flag, so a boolean has to be converted before it is sent.
   */
  use: number;
}
/** Some replies carry the record in a field, in others it is the reply itself. */
export interface FightDataBack {
  time: number;
  fightType: number;
  mapId: number;
  wildBossLifeTime: number;
  /**
   * Both sides are optional. Code that plays a fight must cope with a missing side or turn the
   * record down before it starts.
   */
  attFightPlayerVo?: FightPlayerVO;
  defFightPlayerVo?: FightPlayerVO;
  roundList: RoundVO[];
  fightResult?: FightResultVO;
  /**
   * The rewards lie inside the fight record. Replies such as `arenaDareBack` have further lists
   * outside it, which are separate fields to be read as well.
   */
  rewardItemList: AbstractItemVo[];
}
export interface FightPlayerVO {
  playerId: number;
  nick: string;
  head: number;
  level: number;
  /**
   * Tells the side of the player. The name is also that of a message, but here it is a plain
   * boolean.
   */
  attack: boolean;
  fightUnitVos: FightUnitVO[];
}
/** `pos` is the tile, 0 to 8, as text. */
export interface FightUnitVO {
  id: number;
  unitType: number;
  /**
   * A text such as "4" is not equal to the number 4 under `===`. Convert it once when the units
   * are placed, before it is used as an index.
   */
  pos: string;
  heroId: number;
  petId: number;
  /**
   * The state at the start comes in pairs, `hp` with `hpMax` and `sp` with `spMax`. What happens
   * later is told by the actions as changes.
   */
  hp: number;
  hpMax: number;
  sp: number;
  spMax: number;
  lv: number;
}
/**
 * The actions of a round stand in the order in which they are to be played, and the rounds
 * likewise. Keep both orders, because amounts of damage apply to what came before.
 */
export interface RoundVO {
  roundIndex: number;
  fightActions: FightAction[];
}
/** `type`: run, skill, spChange, damage, addBuff or clearBuff. */
export interface FightAction {
  /**
   * One record serves for the different kinds of action, and the type requires its fields for each
   * of them. Switch on this text before reading `damages`, `effects` or `clearBuffs`; a loop over
   * an empty list does nothing.
   */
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
  /**
   * Subtracting covers both cases: a unit with 100 that gets 30 ends at 70, and one that gets -30
   * ends at 100 - (-30) = 130, to be capped at its `hpMax`.
   */
  hp: number;
  spSub: number;
  /**
   * Damage thrown back goes to another unit than `unitId`. It has its own three fields: the
   * amount, the unit hit by it and whether that unit fell.
   */
  reflect: number;
  refUnitId: number;
  refDead: boolean;
}
/**
 * One effect with several targets, so the effect is shown once for each id in `tarIds`.
 */
export interface EffectVO {
  id: number;
  tarIds: number[];
}
/** `winResult` 0: the attacker won. */
export interface FightResultVO {
  /**
   * 0 is the good result for the attacker, so a plain test for truth reads this field the wrong
   * way round. Compare with 0.
   */
  winResult: number;
  /**
   * Exists for the attacking side alone; the defender has no such list, although the other amounts
   * come for both.
   */
  atkResidueHpList: AtkResidueHp[];
  atkAwardExp: number;
  atkAwardGeneralExp: number;
  atkCureRatio: number;
  /**
   * The keys are texts even where they stand for numbers. A key that is not in the map yields
   * `undefined`, so give such a look-up a default of 0.
   */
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
/**
 * The first nine fields repeat `FightDataBack`, so the reply itself can be passed to code that
 * plays such a record. The three after them are specific to the main road.
 */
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
  /**
   * A number that is present in the type for each reply. `info` below is optional, and its
   * presence marks the case in which the server corrects the client's progress.
   */
  jumpInstance: number;
  info?: InstanceVo;
  instanceGold: number;
}
/**
 * The fight is wrapped in a field here, while `attackBack` is a fight record itself. Unwrap it
 * before passing it on.
 */
export interface firstBattleFightDataBack {
  fightData?: FightDataBack;
}
/** The server finds the unclaimed box itself; the stage that callers pass stays behind. */
export type getInstanceReward = object;
export interface getInstancePropBack {
  /**
   * Same name and type as `prop` in `InstanceVo`, so the text can be put into that record as it
   * is.
   */
  prop: string;
}
/**
 * Carries the progress as an optional record, like `info` in `attackBack`. Keep the old progress
 * when it is absent.
 */
export interface gotoNextInstanceBack {
  instanceVo?: InstanceVo;
}
export interface getFieldGuideReward {
  id: number;
}
export interface levySend {
  /**
   * A bare number that selects what the request does. It is not the amount; buying tries goes
   * through `buyLevy` with a `count`.
   */
  action: number;
}
export interface buyLevy {
  count: number;
}
/**
 * The six replies from here to `buyLevyBack` hold an `itemVoList` and nothing else. New counters
 * are not part of them and must arrive by another message.
 */
export interface getInstanceRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getOnHookRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface moppingBack {
  itemVoList: AbstractItemVo[];
}
export interface getFieldGuideRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface levySendBack {
  itemVoList: AbstractItemVo[];
}
export interface buyLevyBack {
  itemVoList: AbstractItemVo[];
}
/** Searches: an event, who found it and who joined. */
export interface LookForVo {
  /**
   * `id` names the event and `cid` is a second number beside it. The requests below send `id`
   * together with the user id of the player it belongs to.
   */
  id: number;
  cid: number;
  endTime: number;
  /**
   * The players who joined come as short records and not as ids, so they can be shown without a
   * further request.
   */
  joinKillBanditUserList: SimplePlayerVo[];
}
/**
 * `getLookForReward` has the same shape. The pair is needed because an event can be another
 * player's, not just the sender's.
 */
export interface getLookForInfo {
  id: number;
  targetUserId: number;
}
export interface getLookForInfoBack {
  list: LookForVo[];
}
export interface lookFor {
  type: number;
}
export interface lookForBack {
  /**
   * Optional: a search can end with items and no event. Read `itemVoList` in either case.
   */
  info?: LookForVo;
  itemVoList: AbstractItemVo[];
}
export interface getLookForReward {
  id: number;
  targetUserId: number;
}
export interface getLookForRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface lookForSeekHelp {
  id: number;
}
/** The travelling merchant; `id` 0: none is waiting. */
export interface getMysteriousInfoBack {
  id: number;
  count: number;
  power: number;
  endTime: number;
}
/**
 * Repeats the four fields of `getMysteriousInfoBack`, so the merchant on screen can be replaced by
 * this reply.
 */
export interface nextMysteriousBack {
  id: number;
  count: number;
  power: number;
  endTime: number;
}
/**
 * The state and the reward in one. The first four fields again match `getMysteriousInfoBack`, and
 * `id` 0 has to be handled here as there.
 */
export interface getMysteriousRewardBack {
  id: number;
  count: number;
  power: number;
  endTime: number;
  itemVoList: AbstractItemVo[];
}
export interface BreakEggVo {
  /**
   * `breakEgg` sends the same name, so the place in the row is what identifies an egg, and not the
   * item inside.
   */
  location: number;
  itemId: number;
  num: number;
}
export interface breakEgg {
  location: number;
}
export interface breakEggBack {
  itemVoList: AbstractItemVo[];
}
export interface ElevenVo {
  id: number;
  /**
   * A number and not a boolean, so the compiler rejects a comparison with `true`.
   */
  canGet: number;
  people: number;
}
export interface getActivityElevenInfoBack {
  info: ElevenVo[];
}
/**
 * `activityDiceBack` brings `floor`, `index` and `diceTimes` again, but not `totalRecharge` and
 * `rewardLog`. Merge it into the state instead of replacing the whole.
 */
export interface getActivityDiceInfoBack {
  floor: number;
  index: number;
  totalRecharge: number;
  diceTimes: number;
  rewardLog: string;
}
export interface activityDiceBack {
  diceTimes: number;
  /**
   * The throw is decided by the server. The client shows this number and then moves to the `floor`
   * and `index` that follow it.
   */
  randomNum: number;
  floor: number;
  index: number;
  itemVoList: AbstractItemVo[];
}
export interface getActivityDiceReward {
  id: number;
}
/**
 * Both logs are texts in this reply. After a turned card, `flipCardActivityBack` brings an index
 * and the items, but no new log.
 */
export interface getActivityFlipCardInfoBack {
  flipLog: string;
  recharge: number;
  rewardLog: string;
}
export interface flipCardActivity {
  pos: number;
}
/**
 * `shootArrowActivityBack` and `dropBoxActivityBack` have this same shape, so the three games can
 * share the code that shows a win.
 */
export interface flipCardActivityBack {
  rewardIndex: number;
  itemVoList: AbstractItemVo[];
}
export interface getActivityFlipCardReward {
  id: number;
}
export interface shootArrowActivityBack {
  rewardIndex: number;
  itemVoList: AbstractItemVo[];
}
export interface getActivityShootArrowReward {
  id: number;
}
/**
 * Has a `type` besides the place, unlike `flipCardActivity`. The request for its reward below
 * carries a `type` as well.
 */
export interface dropBoxActivity {
  type: number;
  pos: number;
}
export interface dropBoxActivityBack {
  rewardIndex: number;
  itemVoList: AbstractItemVo[];
}
export interface getActivityDropBoxReward {
  id: number;
  type: number;
}
/**
 * The four replies from here on are lists of items alone. Whether a reward counts as taken has to
 * be noted by the client or read from the info reply.
 */
export interface getActivityDiceRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityFlipCardRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityShootArrowRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityDropBoxRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Says who won what and when. `item` is optional and of the short type `SimpleItemVo`, which has
 * no `type` to tell the kind.
 */
export interface ActivityRecruitLogVo {
  userName: string;
  time: number;
  item?: SimpleItemVo;
}
export interface getActivityRecruitInfo {
  type: number;
}
/**
 * Does not repeat the `type` of the request, so a reply can be matched to its kind of draw through
 * the request alone.
 */
export interface getActivityRecruitInfoBack {
  curIndex: number;
  boxLog: string;
  exchangeLog: string;
  freeTimes: number;
  logList: ActivityRecruitLogVo[];
  score: number;
  diamongPrize: number;
}
export interface activityRecruitLuckDraw {
  type: number;
  /**
   * A number where a flag might be expected. Convert a boolean before it is put in.
   */
  ten: number;
}
/**
 * Two lists that come together: the items won and numbers for the display. The type does not tie
 * their lengths, so do not index one by the other without a check.
 */
export interface activityRecruitLuckDrawBack {
  itemVoList: AbstractItemVo[];
  indexList: number[];
}
export interface activityRecruitShopExchange {
  id: number;
}
export interface getActivityRecruitBoxReward {
  id: number;
}
export interface activityRecruitShopExchangeBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityRecruitBoxRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * `myBuyTimes` counts for this player and `AllBuyTimes` for the whole group. The second one starts
 * with a capital letter, and property names are case-sensitive.
 */
export interface ActivityGrouponVo {
  id: number;
  myBuyTimes: number;
  AllBuyTimes: number;
}
export interface getActivityGrouponInfoBack {
  boxLog: string;
  grouponList: ActivityGrouponVo[];
}
export interface buyActivityGroupon {
  id: number;
}
export interface getActivityGrouponBox {
  id: number;
}
export interface buyActivityGrouponBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityGrouponBoxBack {
  itemVoList: AbstractItemVo[];
}
/**
 * The puzzle runs on the general `TaskVo`, and `updateActivityPuzzleTask` sends a single one of
 * them. Replace the row with the same `taskId`.
 */
export interface getActivityPuzzleInfoBack {
  taskList: TaskVo[];
}
export interface getActivityPuzzleTaskReward {
  taskId: number;
}
export interface getActivityPuzzleTaskRewardBack {
  itemVoList: AbstractItemVo[];
}
/** `open`: 0 not yet, 1 now, 2 over for today. */
export interface getActivityFestivalBossInfoBack {
  /**
   * Three states, so a test for truth is not enough: it would treat 2, over for today, like 1.
   */
  open: number;
  openTime: number;
  endTime: number;
  reviveTime: number;
  hp: number;
  hpMax: number;
  killScore: number;
  /**
   * The player's own damage and place come beside `rankList`, so they can be shown without a row
   * in the list.
   */
  damage: number;
  myRank: number;
  rankList: RankVo[];
  rewardLog: string;
  shopLog: string;
}
export interface festivalBossFight {
  type: number;
}
/**
 * Has no fight record. The reply gives the damage and the boss's remaining `hp`, which matches the
 * field of `getActivityFestivalBossInfoBack`.
 */
export interface festivalBossFightBack {
  damage: number;
  hp: number;
  killScore: number;
  itemVoList: AbstractItemVo[];
}
export interface getFestivalBossReward {
  id: number;
}
export interface festivalBossShopBuy {
  id: number;
  num: number;
}
export interface getFestivalBossRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface festivalBossShopBuyBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Names the opponent by its stage. `nationalDayBossFight` has the same shape and a reply of the
 * same shape.
 */
export interface bossCommingFight {
  stageId: number;
}
/**
 * The fields are those of `FightDataBack`, in the same order and not wrapped in a `fightData`
 * field. Pass the reply itself to what plays a fight.
 */
export interface bossCommingFightBack {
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
/**
 * `getExchangeActivityInfoBack` has the same two fields. `groupId` is a number that selects the
 * offers, and the log is a text.
 */
export interface getTimeLimitActivityInfoBack {
  groupId: number;
  exchangeLog: string;
}
export interface buyTimeLimitActivity {
  id: number;
}
/**
 * `num` lets several exchanges go in one request, whereas `buyTimeLimitActivity` above has an `id`
 * alone and stands for one purchase.
 */
export interface exchangeActivity {
  id: number;
  num: number;
}
/**
 * The field is a count and not an id, unlike in the requests around it. Both are numbers, so a
 * mix-up compiles.
 */
export interface talentRewardActivity {
  times: number;
}
export interface openServerActivity {
  id: number;
}
export interface bugGeneralKingGift {
  id: number;
}
export interface buyTimeLimitActivityBack {
  itemVoList: AbstractItemVo[];
}
export interface exchangeActivityBack {
  itemVoList: AbstractItemVo[];
}
/**
 * `index` is a single number here, while `activityRecruitLuckDrawBack` gives a list for its draws.
 */
export interface talentRewardActivityBack {
  itemVoList: AbstractItemVo[];
  index: number;
}
export interface openServerActivityBack {
  itemVoList: AbstractItemVo[];
}
export interface bugGeneralKingGiftBack {
  itemVoList: AbstractItemVo[];
}
/**
 * `score`, `nums` and `times` come again in `threeCountriesLuckActivityBack`, but `box` does not.
 * Keep the old list when a draw is booked.
 */
export interface threeCountriesInfoActivityBack {
  score: number;
  box: number[];
  nums: number;
  times: number;
}
export interface threeCountriesLuckActivityBack {
  score: number;
  nums: number;
  times: number;
  itemVoList: AbstractItemVo[];
  id: number;
}
export interface threeCountriesBoxActivity {
  /**
   * Called `boxId`, where most reward requests nearby say `id`. An object literal with the other
   * name does not compile.
   */
  boxId: number;
}
export interface threeCountriesBoxActivityBack {
  itemVoList: AbstractItemVo[];
}
/**
 * These tasks have a record of their own with `id` and `param`, and not the general `TaskVo` with
 * `taskId` and `curValue`. Code for the general tasks does not fit.
 */
export interface SkyDragonVo {
  id: number;
  status: number;
  param: number;
}
export interface skyDragonInfoActivityBack {
  tasks: SkyDragonVo[];
  allDiadomns: number;
}
export interface skyDragonTaskActivity {
  id: number;
}
export interface skyDragonTaskActivityBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Repeats `allDiadomns` from the info reply, so the amount shown can be renewed from the answer to
 * a draw.
 */
export interface skyDragonActivityBack {
  itemVoList: AbstractItemVo[];
  allDiadomns: number;
}
/**
 * `task` and `turn` are texts, although the neighbouring fields are numbers. The task is claimed
 * by a numeric `id`, so the text has to be taken apart first.
 */
export interface activitySpecialTurnInfoBack {
  money: number;
  task: string;
  times: number;
  date: number;
  turn: string;
}
export interface activitySpecialTurnBack {
  index: number;
  itemVoList: AbstractItemVo[];
}
export interface activitySpecialTurnTask {
  id: number;
}
export interface activitySpecialTurnTaskBack {
  itemVoList: AbstractItemVo[];
}
/** The merge of servers, the holiday and the race of gods run on the same records. */
export interface getMergerServerInfoBack {
  /**
   * The fields of this interface come back in `getNationalDayInfoBack` with the same names and
   * types. Code for the common part can be typed with this one and accept both.
   */
  taskList: TaskVo[];
  totalRecharge: number;
  totalRechargeLog: string;
  sevenDays: number;
  sevenDaysTime: number;
  itemList: SimpleItemVo[];
}
/**
 * `getNationalDayReward` is the same pair. The `type` tells which list an `id` belongs to, so send
 * both.
 */
export interface getMergerServerReward {
  type: number;
  id: number;
}
/**
 * The reply for the holiday below has the same shape, so a single ranking view serves for both.
 */
export interface getMergerServerRankInfoBack {
  myScore: number;
  myRank: number;
  rankList: RankVo[];
}
export interface getNationalDayInfoBack {
  taskList: TaskVo[];
  totalRecharge: number;
  totalRechargeLog: string;
  sevenDays: number;
  sevenDaysTime: number;
  /**
   * From here to `rechargeLog` are the five fields that the reply for the merged servers does not
   * have. Shared code must not read them.
   */
  days: number;
  bossStage: number;
  shareTimes: number;
  shopLog: string;
  rechargeLog: string;
  itemList: SimpleItemVo[];
}
export interface getNationalDayReward {
  type: number;
  id: number;
}
export interface getNationalDayRankInfoBack {
  myScore: number;
  myRank: number;
  rankList: RankVo[];
}
export interface exchnageNationalDay {
  id: number;
}
export interface nationalDayBossFight {
  stageId: number;
}
/**
 * A fight record without a wrapper, like `bossCommingFightBack`: the nine fields are those of
 * `FightDataBack`.
 */
export interface nationalDayBossFightBack {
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
/**
 * The four replies from here on bring items alone, so the logs of the info replies do not change
 * through them.
 */
export interface getMergerServerRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getNationalDayRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface exchnageNationalDayBack {
  itemVoList: AbstractItemVo[];
}
export interface getNationalDayShareRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * The amount is called `itemNum` here and `num` in `SimpleItemVo`. A list of one type cannot be
 * passed as the other; the name has to be mapped.
 */
export interface GodsItemVo {
  itemId: number;
  itemNum: number;
}
export interface getGodsActivity {
  type: number;
}
/**
 * The same reply type answers for the different values of `type` and does not repeat the one asked
 * for. The caller decides which of the fields matter.
 */
export interface getGodsActivityBack {
  param: number;
  log: string;
  date: number;
  days: number;
  itemList: GodsItemVo[];
  /**
   * A list of numbers, while the logs around it are texts. `nineGiftChooser` also sends its choice
   * as a list of numbers.
   */
  chooseIds: number[];
  chooseRewardLog: string;
  taskLog: string;
  totalCharge: number;
  buyGiftTimes: number;
  buyGiftLog: string;
  shopLog: string;
}
export interface getGodsRankActivity {
  type: number;
  id: number;
}
export interface godsBuySendGiftBox {
  id: number;
}
/**
 * Called a ranking, but it holds items and no rows. The general `RankVo` does not occur in it.
 */
export interface getGodsRankActivityBack {
  itemVoList: AbstractItemVo[];
}
export interface godsBuySendGiftBoxBack {
  itemVoList: AbstractItemVo[];
}
export interface nineGiftChooser {
  ids: number[];
}
export interface nineGiftDraw {
  index: number;
}
/**
 * `idIndex` is a position and not an id. The items themselves are in the list beside it.
 */
export interface nineGiftDrawBack {
  idIndex: number;
  itemVoList: AbstractItemVo[];
}
/** How many all players have bought, and how many this one. */
export interface CrossActivityLimitBuyVo {
  id: number;
  buyNum: number;
  myBuyNum: number;
}
/**
 * Several parts of one event lie side by side: the login days, the tasks, the prices, the boss and
 * the limited goods. The logs are texts, whereas the tasks and goods are lists of records.
 */
export interface getActivityCrossInfoBack {
  groupId: number;
  loginDays: number;
  loginRewardLog: string;
  taskList: TaskVo[];
  priceScore: number;
  priceBoxLog: string;
  priceLog: string;
  bossIndex: number;
  rechargeSum: number;
  hp: number;
  hpMax: number;
  /**
   * The rows count the purchases of all players and of this one. A limit has to be checked against
   * the fitting one of the two numbers.
   */
  limitItems: CrossActivityLimitBuyVo[];
  total3: number;
  total3Log: string;
  shopLog: string;
}
/**
 * The five requests from here on consist of an `id`. The numbers come from different lists, and
 * nothing but the command tells which.
 */
export interface getActivityCrossDailyReward {
  id: number;
}
export interface getActivityCrossTaskReward {
  id: number;
}
export interface getActivityCrossTaskBoxReward {
  id: number;
}
export interface buyActivityCrossLimit {
  id: number;
}
export interface buyActivityCrossPriceGiftReward {
  id: number;
}
/**
 * Five replies with the same single list follow. They need one handler, not five.
 */
export interface getActivityCrossDailyRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityCrossTaskRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityCrossTaskBoxRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface buyActivityCrossLimitBack {
  itemVoList: AbstractItemVo[];
}
export interface buyActivityCrossPriceGiftRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface activityCrossBossFight {
  bossId: number;
}
/**
 * `damage` and `percent` stand outside the optional fight, so the result can be shown when no
 * record came along. `corpsDungeonFightBack`, `kindomBattleFightBack` and `revoltFightBack` have
 * the same shape.
 */
export interface activityCrossBossFightBack {
  fightData?: FightDataBack;
  damage: number;
  percent: number;
}
/** Columns taken of a level: 0 for everybody, 1 for who has paid. */
export interface PermitLogVo {
  level: number;
  /**
   * `{ level: 3, log: [0] }` means that the free column of level 3 is taken and the paid one is
   * not; `[0, 1]` means both. The entries are columns, not counts.
   */
  log: number[];
}
export interface getPermitInfoBack {
  level: number;
  exp: number;
  /**
   * Tells whether the paid column is open. This is a boolean, although the same reply gives the
   * charge as plain numbers.
   */
  isVip: boolean;
  log: PermitLogVo[];
  taskList: TaskVo[];
  chargeMoney: number;
  chargeId: number;
}
/** All that waits with level -1. */
export interface getPermitReward {
  level: number;
  /**
   * The column of the level, as in `PermitLogVo.log`, so 0 is a valid value and must not be taken
   * for a missing one.
   */
  index: number;
}
export interface getPermitTaskReward {
  id: number;
}
export interface getPermitRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * No items here: the reward of a task is progress. The two fields match `level` and `exp` in
 * `getPermitInfoBack` and can be copied there.
 */
export interface getPermitTaskRewardBack {
  level: number;
  exp: number;
}
export interface getPermitChargeRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * `getActivityDataBack` has the same two amounts as `mamonCount` and `mamonRecharge`. Both places
 * have to be kept in step on the client.
 */
export interface getMamonActivityInfoBack {
  count: number;
  recharge: number;
}
export interface mamonActivityBack {
  itemVoList: AbstractItemVo[];
}
export interface getExchangeActivityInfoBack {
  groupId: number;
  exchangeLog: string;
}
export interface getWeeklyShopActivityBack {
  /**
   * A list in spite of the singular name, as `templateId` is in `putSubscribeMessage`.
   */
  taskId: number[];
  exchangeLog: string;
}
export interface buyConnectedCoins {
  /**
   * `nums` is one amount here, but a list in `equipmentLvUpSend`.
   */
  nums: number;
}
export interface buyConnectedCoinsBack {
  itemVoList: AbstractItemVo[];
}
/**
 * This ranking and the two after it share `myRank` and `rankList`. The player's own sum is
 * `rechargeSum` here and `consumeSum` there, and the last one has no `groupId`.
 */
export interface getRechargeRankActivityInfoBack {
  groupId: number;
  rechargeSum: number;
  myRank: number;
  rankList: RankVo[];
}
export interface getConsumeRankActivityInfoBack {
  groupId: number;
  consumeSum: number;
  myRank: number;
  rankList: RankVo[];
}
export interface getSwingConsumeRankActivityInfoBack {
  consumeSum: number;
  myRank: number;
  rankList: RankVo[];
}
/**
 * A player of another server is named by both numbers. `getGloryTeamInfoBack` and the choice of a
 * teammate follow the same rule with `serverId`.
 */
export interface swingConsumeRankCheer {
  userId: number;
  serverId: number;
}
/** `jackpot` is what the pool still holds. */
export interface getGambleActivityInfo {
  type: number;
}
export interface getGambleActivityInfoBack {
  date: number;
  /**
   * The pool is a list of things and not an amount. `gambleActivityBack` brings it again after a
   * draw, under the same name and type, so it can be replaced as a whole.
   */
  jackpot: GodsItemVo[];
}
export interface gambleActivity {
  type: number;
  /**
   * One request can stand for several draws, and the items won come back in one list.
   */
  times: number;
}
export interface gambleActivityBack {
  itemVoList: AbstractItemVo[];
  jackpot: GodsItemVo[];
}
export interface getActivityVipLimitBuyInfoBack {
  endTime: number;
  buyLog: string;
  totalMoney: number;
  drawId: number;
  drawLog: string;
  totalHadDraw: number;
}
/**
 * `drawId` and `drawLog` are fields of the info reply above too and can be taken over from here.
 * The total amounts are not repeated.
 */
export interface activityVipLimitBuyDrawBack {
  drawId: number;
  drawIndex: number;
  drawLog: string;
  itemVoList: AbstractItemVo[];
}
/** Boxes that friends help to open. */
export interface HelpBoxFriendVo {
  friendId: number;
  lv: number;
  head: number;
  userName: string;
  rewardLog: string;
  showOrder: number;
}
/**
 * Payments of friends, linked to the friends by `friendId`. The list is separate from
 * `friendList`, so a row without a friend in that list must not break the display.
 */
export interface HelpBoxRechargeLogVo {
  friendId: number;
  value: number;
}
export interface getHelpBoxInfoBack {
  /**
   * `sumTimes`, `dailyTimes` and `cdTime` come again in `getHelpBoxShareRewardBack`. The friends
   * do not, so they have to survive that update.
   */
  sumTimes: number;
  dailyTimes: number;
  cdTime: number;
  helpNum: number;
  timesRewardLog: string;
  friendList: HelpBoxFriendVo[];
  backList: HelpBoxRechargeLogVo[];
}
/**
 * `type` decides which reward is meant, and `friendId` and `times` qualify it. Both have to be
 * filled, since neither is optional in the type.
 */
export interface getHelpBoxShareReward {
  type: number;
  friendId: number;
  times: number;
}
export interface getHelpBoxShareRewardBack {
  sumTimes: number;
  dailyTimes: number;
  cdTime: number;
  itemVoList: AbstractItemVo[];
}
/**
 * Puts several pieces on in one request, while the gems, runes and magic below go one at a time.
 * The ids are those of the pieces and not of their kinds in `equipmentId`.
 */
export interface equipEquipmentSend {
  location: number;
  ids: number[];
}
export interface equipGem {
  /**
   * Two places are needed: the slot of the formation and the place within it. `StanceVo.gem` is a
   * list for the same reason.
   */
  stanceLocation: number;
  gemLocation: number;
  gemId: number;
}
/**
 * Without a `gemLocation`, in contrast to `equipGem`. An object made for `equipGem` would still
 * fit this type when passed as a variable.
 */
export interface equipRageGem {
  stanceLocation: number;
  gemId: number;
}
/**
 * The same pattern as `equipGem`: slot, place within the slot, and the piece. `StanceVo.rune`
 * holds the result as a list of ids.
 */
export interface equipRune {
  stanceLocation: number;
  runeLocation: number;
  runeId: number;
}
/**
 * One location is enough, since `StanceVo` has a single number for `relic` and not a list.
 */
export interface equipRelic {
  location: number;
  relicId: number;
}
export interface equipMagic {
  stanceLocation: number;
  magicLocation: number;
  magicId: number;
}
/**
 * As with relics, one piece for each slot. The slot is `location`, and the piece is a bare `id`.
 */
export interface equipMagicWeapon {
  location: number;
  id: number;
}
/**
 * Goes by `formation` and not by a slot. `loginBack` has a field with the name of this message, a
 * list of numbers.
 */
export interface equipMatrixStone {
  formation: number;
  id: number;
}
/**
 * A dragon ball belongs to a pet and not to a slot of the formation: `PetVo.dragoBallList` is the
 * list in which `location` points.
 */
export interface equipDragonBall {
  petId: number;
  location: number;
  dragonBallId: number;
}
/**
 * `consumeId` names what is given up for the step. It is a required number, so a step without a
 * sacrifice has to send some value too.
 */
export interface intensifyEquipmentSend {
  id: number;
  consumeId: number;
}
/**
 * The word in the middle is part of the name of the request. Its reply is therefore
 * `intensifyEquipmentBackSendBack`, not to be confused with `intensifyEquipmentSendBack`.
 */
export interface intensifyEquipmentBackSend {
  id: number;
}
export interface equipmentLvUpSend {
  /**
   * `ids` and `nums` belong together by position: the second number goes with the second piece.
   * The type does not enforce equal lengths, so build both in the same loop.
   */
  ids: number[];
  nums: number[];
}
/**
 * Returns whole equipment records, which can replace the ones held by `id`. The second list holds
 * plain numbers about the steps.
 */
export interface equipmentLvUpSendBack {
  equipmentList: EquipmentVo[];
  crtLog: number[];
}
/**
 * `costIds` are the pieces that are used up. They must not contain the piece that is improved,
 * which the type cannot rule out.
 */
export interface equipBreach {
  id: number;
  costIds: number[];
}
/**
 * Two lists of the same type with opposite sense: what is gained and what was used up. Booking
 * both as gains would compile.
 */
export interface equipBreachBack {
  itemVoList: AbstractItemVo[];
  consumeItemList: AbstractItemVo[];
}
export interface equipBreachReturn {
  id: number;
}
export interface equipEnchantment {
  id: number;
}
/**
 * Goes by two places and not by an id, because `StanceVo.gemSoul` is a plain list of numbers.
 */
export interface gemSoulLevelUp {
  stanceLocation: number;
  gemSoulLocation: number;
}
/**
 * The number to put at the place named in the request. The reply does not repeat the place, so the
 * sender has to keep it.
 */
export interface gemSoulLevelUpBack {
  afterGemSoulId: number;
}
/**
 * Sends whole item records in the request, besides runes given by their ids. `runeEnhance` below
 * gets by with ids.
 */
export interface runeLevelUp {
  id: number;
  consumeItems: AbstractItemVo[];
  consumeRuneIds: number[];
}
export interface runeEnhance {
  id: number;
  costIds: number[];
}
export interface runeEnchantment {
  id: number;
}
/**
 * Raising has a `level` in the request, while the way back in `relicLevelUpReturn` goes by the
 * `id` alone.
 */
export interface relicLevelUp {
  id: number;
  level: number;
}
export interface relicLevelUpReturn {
  id: number;
}
export interface relicEnhance {
  id: number;
  costIds: number[];
}
export interface relicEnhanceReturn {
  id: number;
}
/**
 * `index` and `type` narrow the change down to a part of the weapon; the other requests on these
 * weapons concern the whole piece and send an `id`.
 */
export interface clearMagicWeapon {
  id: number;
  index: number;
  type: number;
}
export interface levelUpMagicWeapon {
  id: number;
}
export interface levelDownMagicWeapon {
  id: number;
}
export interface breakDownMagicWeapon {
  id: number;
}
export interface reLifeMagicWeapon {
  id: number;
}
/**
 * Two stones and a card go into one step. The three ids are plain numbers, so their order in a
 * helper's arguments is easily confused; pass an object with names.
 */
export interface meltMatrixStone {
  firstMeltMatrixStoneId: number;
  secondMeltMatrixStoneId: number;
  meltCardId: number;
}
export interface breakDownMatrixStone {
  matrixStoneId: number;
}
export interface dragonBallEnhance {
  id: number;
}
export interface dragonBallEnhanceReturn {
  id: number;
}
/**
 * From here to `dragonBallEnhanceReturnBack` the replies are a bare `itemVoList`. The new state of
 * the improved piece is not in a field of its own.
 */
export interface intensifyEquipmentSendBack {
  itemVoList: AbstractItemVo[];
}
export interface intensifyEquipmentBackSendBack {
  itemVoList: AbstractItemVo[];
}
export interface equipBreachReturnBack {
  itemVoList: AbstractItemVo[];
}
export interface runeEnhanceBack {
  itemVoList: AbstractItemVo[];
}
export interface relicLevelUpBack {
  itemVoList: AbstractItemVo[];
}
export interface relicLevelUpReturnBack {
  itemVoList: AbstractItemVo[];
}
export interface relicEnhanceBack {
  itemVoList: AbstractItemVo[];
}
export interface relicEnhanceReturnBack {
  itemVoList: AbstractItemVo[];
}
export interface levelDownMagicWeaponBack {
  itemVoList: AbstractItemVo[];
}
export interface breakDownMagicWeaponBack {
  itemVoList: AbstractItemVo[];
}
export interface reLifeMagicWeaponBack {
  itemVoList: AbstractItemVo[];
}
export interface breakDownMatrixStoneBack {
  itemVoList: AbstractItemVo[];
}
export interface dragonBallEnhanceReturnBack {
  itemVoList: AbstractItemVo[];
}
/** `action` 1 makes `num` of one kind from `star`, 0 uses the pieces in `ids`. */
export interface compoundSend {
  action: number;
  /**
   * The kind to be made, as a number. With `action` 1 it works together with `star` and `num`, and
   * with 0 the list `ids` says which pieces are used.
   */
  type: number;
  star: number;
  num: number;
  ids: number[];
}
/**
 * The items made and plain numbers in `ids`, besides a numeric flag. The flag stands for the whole
 * reply, so it cannot be tied to one of several items.
 */
export interface compoundSendBack {
  itemVoList: AbstractItemVo[];
  critFlag: number;
  ids: number[];
}
/**
 * Same shape as `discardItem`. Passing one for the other compiles, though the effect is quite
 * different, so choose the command with care.
 */
export interface useItemSend {
  itemId: number;
  num: number;
}
export interface discardItem {
  itemId: number;
  num: number;
}
export interface useItemSendBack {
  itemVoList: AbstractItemVo[];
}
/**
 * What was used up comes in the short form `SimpleItemVo`, and what was gained in the long form.
 * That makes the two lists hard to mix up.
 */
export interface useEmblemFragmentsBack {
  useItemList: SimpleItemVo[];
  itemVoList: AbstractItemVo[];
}
/**
 * The hero goes by `id`, the number of the single hero, and not by `generalXmlId`, which stands
 * for its kind in `GeneralVo`.
 */
export interface generalBattle {
  id: number;
  location: number;
}
/**
 * Both fields have a counterpart with the same name in `StanceVo`, so the slot to update can be
 * found by `location`.
 */
export interface changeFormation {
  location: number;
  formation: number;
}
export interface generalLevelUp {
  /**
   * The target of the request is given by both fields. `GeneralVo` has `id` and `level` too, so a
   * whole record would be accepted here as well.
   */
  id: number;
  level: number;
}
/** `id2` is the hero or item given for it. */
export interface generalIntensify {
  id: number;
  id2: number;
}
export interface generalRebirth {
  id: number;
}
export interface generalDegeneration {
  id: number;
}
/**
 * `skillLocation` points to a place in `GeneralVo.skillLevel`, which is a list of levels without
 * ids.
 */
export interface generalSkillLevelUp {
  id: number;
  skillLocation: number;
}
export interface generalTalenLevelUp {
  id: number;
}
export interface generalTalentReturn {
  id: number;
}
/**
 * `costIds` names heroes that are given up. The reply then holds whole hero records and items in
 * two lists.
 */
export interface generalAwaken {
  id: number;
  costIds: number[];
}
export interface generalAwakenBack {
  generalList: GeneralVo[];
  itemVoList: AbstractItemVo[];
}
export interface generalAwakenReturn {
  id: number;
}
/**
 * Same shape as `generalAwakenBack`, so both directions of the step can be booked by the same
 * code.
 */
export interface generalAwakenReturnBack {
  generalList: GeneralVo[];
  itemVoList: AbstractItemVo[];
}
export interface generalShieldLevelUp {
  id: number;
  type: number;
}
/**
 * `equipIndex` belongs to the list `troopEquipLevel` of the hero. 0 is a valid index, so do not
 * test it for truth.
 */
export interface troopEquipLevelUp {
  id: number;
  equipIndex: number;
}
export interface troopUp {
  id: number;
}
export interface troopReturn {
  id: number;
}
export interface magicSkillLevelUp {
  id: number;
}
/**
 * `GeneralVo.starForceBead` is a list of numbers, which is why the bead is named by the hero and a
 * place and has no id.
 */
export interface levelUpStarForceBead {
  generalId: number;
  location: number;
}
/**
 * Names two heroes and a place. Both ids are of the same type, and exchanging them would turn
 * partner and owner round without an error from the compiler.
 */
export interface equipBattlePartner {
  generalId: number;
  battlePartnerId: number;
  location: number;
}
/**
 * `loginBack.helpBattleGeneralId` is a list of ids, in which the position takes the part of
 * `location`.
 */
export interface changeHelpBattleGeneral {
  location: number;
  generalId: number;
}
export interface equipAide {
  /**
   * The place is called `site` here, whereas the neighbouring requests say `location`.
   */
  site: number;
  id: number;
}
/**
 * Takes a list of ids, while `rebirth` takes one `id`. `decompose` has the same two fields as this
 * request in the other order, which makes no difference to the type.
 */
export interface fete {
  type: number;
  ids: number[];
}
export interface rebirth {
  type: number;
  id: number;
}
export interface decompose {
  ids: number[];
  type: number;
}
/**
 * The ten replies from here to `decomposeBack` have the same single list. Changes to the hero
 * itself do not come in a field of their own.
 */
export interface generalIntensifyBack {
  itemVoList: AbstractItemVo[];
}
export interface generalRebirthBack {
  itemVoList: AbstractItemVo[];
}
export interface generalDegenerationBack {
  itemVoList: AbstractItemVo[];
}
export interface generalTalentReturnBack {
  itemVoList: AbstractItemVo[];
}
export interface troopEquipLevelUpBack {
  itemVoList: AbstractItemVo[];
}
export interface troopUpBack {
  itemVoList: AbstractItemVo[];
}
export interface troopReturnBack {
  itemVoList: AbstractItemVo[];
}
export interface feteBack {
  itemVoList: AbstractItemVo[];
}
export interface rebirthBack {
  itemVoList: AbstractItemVo[];
}
export interface decomposeBack {
  itemVoList: AbstractItemVo[];
}
export interface getTeamInfo {
  userId: number;
}
export interface getTeamInfoBack {
  /**
   * Optional, so asking for a player can yield no team. The record inside is complete and needs no
   * further request.
   */
  teamInfo?: TeamObj;
}
/**
 * `singleLog` is a list with one entry per claim, but `rewardLog` is a single number. They need
 * different tests.
 */
export interface TeamRecommendLogVo {
  teamId: number;
  singleLog: number[];
  rewardLog: number;
}
export interface getTeamRecommendLogBack {
  log: TeamRecommendLogVo[];
}
export interface getTeamRecommendReward {
  /**
   * Names the team, and within it a hero by its kind. The claims come back in
   * `TeamRecommendLogVo`.
   */
  teamId: number;
  generalXmlId: number;
}
export interface getTeamRecommendRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getTalentInfoBack {
  talentList: TalentVo[];
}
export interface talentLevelUp {
  id: number;
}
/**
 * Same shape as `getTalentInfoBack`: the list of talents comes back after a step too, so it can be
 * replaced without merging.
 */
export interface talentLevelUpBack {
  talentList: TalentVo[];
}
export interface deedLevelUp {
  /**
   * A deed goes by its kind: `DeedVo` has an `xmlId` but no `id`. The request below calls its
   * number `id` all the same.
   */
  xmlId: number;
  levelUp: number;
}
export interface deedEnhance {
  id: number;
}
/**
 * The yield is experience and not a list of items, so the usual reward display has nothing to
 * show.
 */
export interface decomposeDeedBack {
  exp: number;
}
/** The magic school; `medal` joins the levels of the skills by "|". */
export interface magicTrainInfoBack {
  lowLevel: number;
  middleLevel: number;
  highLevel: number;
  point: number;
  /**
   * "2|0|5" gives three skills the levels 2, 0 and 5. Splitting an empty text still yields one
   * empty entry, so handle that case before converting.
   */
  medal: string;
}
export interface magicTrain {
  id: number;
}
/**
 * The state as in `magicTrainInfoBack`, with the items on top. The first five fields can be taken
 * over as they are.
 */
export interface magicTrainBack {
  lowLevel: number;
  middleLevel: number;
  highLevel: number;
  point: number;
  medal: string;
  itemVoList: AbstractItemVo[];
}
export interface magicTrainMedal {
  id: number;
}
/**
 * This reply, the one below and the record `MagicTrainInfo` have the same five fields, so one
 * function can apply them.
 */
export interface magicTrainMedalBack {
  lowLevel: number;
  middleLevel: number;
  highLevel: number;
  point: number;
  medal: string;
}
export interface magicTrainMedalResetBack {
  lowLevel: number;
  middleLevel: number;
  highLevel: number;
  point: number;
  medal: string;
}
/** Drawing heroes and equipment. */
export interface recruitSend {
  type: number;
  num: number;
}
/**
 * The main gain and the extra gain come apart. `advertisingSendBack` uses the same two field
 * names.
 */
export interface recruitSendBack {
  rewardList: AbstractItemVo[];
  extraRewardItemVoList: AbstractItemVo[];
}
export interface PoachHeroVo {
  /**
   * `id` names the offer and is what `poachHero` sends. `cid` is a second number and not
   * interchangeable with it, although the types agree.
   */
  id: number;
  cid: number;
  awayTime: number;
}
export interface getPoachHeroInfoBack {
  list: PoachHeroVo[];
}
export interface poachHero {
  id: number;
}
export interface poachHeroBack {
  itemVoList: AbstractItemVo[];
}
/** Pets go by their kind. */
export interface petActivate {
  petId: number;
}
export interface petLevelUp {
  /**
   * Carries both an `id` and a `petId`, unlike the other pet requests, which have no `id`. The two
   * mean different things, so neither can be left out.
   */
  id: number;
  petId: number;
}
export interface petStarUp {
  petId: number;
}
export interface petEvoUp {
  petId: number;
}
/**
 * `type` says what is to happen, and `petId` which pet it concerns.
 */
export interface petSetBattle {
  petId: number;
  type: number;
}
export interface petPartnerActivate {
  partnerId: number;
}
/**
 * The four replies on pets share this shape: the new state of the pet, which is optional, and
 * items. Check `petVo` before replacing the old record.
 */
export interface petActivateBack {
  petVo?: PetVo;
  itemVoList: AbstractItemVo[];
}
export interface petLevelUpBack {
  petVo?: PetVo;
  itemVoList: AbstractItemVo[];
}
export interface petStarUpBack {
  petVo?: PetVo;
  itemVoList: AbstractItemVo[];
}
export interface petEvoUpBack {
  petVo?: PetVo;
  itemVoList: AbstractItemVo[];
}
export interface spriteUnlock {
  id: number;
}
/** The whole record, as the legion's own page shows it. */
export interface CorpsVo {
  corpsId: number;
  name: string;
  icon: number;
  iconTitle: string;
  level: number;
  exp: number;
  notice: string;
  manifesto: string;
  joinWay: number;
  lvLimit: number;
  /**
   * `request` is a flag of the record and not a message to be sent.
   */
  request: boolean;
  memberNum: number;
  power: number;
  donate: number;
  waves: number;
  lowerLimit: number;
  upperLimit: number;
  serverId: number;
  /**
   * The leader is an optional short record. `CorpsRankVo` has a plain `leaderName` instead, so a
   * name can be found in either, but in different ways.
   */
  leadPlayerVo?: SimplePlayerVo;
}
/**
 * Lists the member's standing in the legion next to facts about the player. `post` is a number
 * like the one sent in `giveCorpsPost`.
 */
export interface CorpsPlayerVo {
  userId: number;
  userName: string;
  post: number;
  lv: number;
  vipLv: number;
  head: number;
  capacity: number;
  contribution: number;
  contributionToday: number;
  logoutTime: number;
  heroKingEndTime: number;
}
export interface findCorps {
  name: string;
}
export interface findCorpsBack {
  corpsVoList: CorpsVo[];
}
export interface getCorpsInfoBack {
  /**
   * Optional: check it before opening the legion's page. The `donate` beside it is a field of the
   * reply and not the one inside `CorpsVo`.
   */
  corpsVo?: CorpsVo;
  donate: number;
  donateRewardLog: number[];
  lastGuessTime: number;
  guessReward: number;
  lastHeroStageTime: number;
  lastHeroStageRequestSupportTime: number;
}
/**
 * Members, applicants and accepted players have the same record type, but the lists are called
 * `memberList`, `requestList` and `joinList`.
 */
export interface getCorpsMemberInfoBack {
  memberList: CorpsPlayerVo[];
}
export interface getCorpsRequestInfoBack {
  requestList: CorpsPlayerVo[];
}
/**
 * `corpsRename` takes the same three fields. A new name thus comes with icon and title, and the
 * current ones must be sent along to keep them.
 */
export interface createCorps {
  name: string;
  icon: number;
  iconTitle: string;
}
export interface corpsRename {
  name: string;
  icon: number;
  iconTitle: string;
}
export interface amendCorpsNotice {
  notice: string;
}
/**
 * Several applicants can be answered at once. Accepting returns `joinList`, which may differ from
 * the ids sent, so add those players and not the ones asked for.
 */
export interface agreeJoinCorps {
  ids: number[];
}
export interface rejectJoinCorps {
  ids: number[];
}
export interface agreeJoinCorpsBack {
  joinList: CorpsPlayerVo[];
}
/**
 * The three fields have the same names and types as in `CorpsVo`. After success they can be copied
 * into that record.
 */
export interface setCorpsJoinWay {
  joinWay: number;
  lvLimit: number;
  manifesto: string;
}
export interface kickOutCorps {
  kickUserId: number;
}
export interface giveCorpsPost {
  /**
   * The player is `receiveUserId` here and `kickUserId` in `kickOutCorps`, although both are user
   * ids of members.
   */
  receiveUserId: number;
  post: number;
}
export interface joinCorps {
  corpsId: number;
}
export interface CorpsRankVo {
  rank: number;
  corpsId: number;
  icon: number;
  iconTitle: string;
  name: string;
  leaderName: string;
  /**
   * One number whose sense depends on the `type` asked for. The reply does not repeat that `type`,
   * so the heading of the column must come from the request.
   */
  rankValue: number;
  memberNum: number;
  memberLimit: number;
}
export interface getCorpsRank {
  type: number;
}
export interface getCorpsRankBack {
  rankList: CorpsRankVo[];
  myRank: number;
}
/**
 * The log of a legion has a `type` where `GameLogVo` has a `cid`. The two are therefore not
 * interchangeable, even though `time` and `param` agree.
 */
export interface CorpsLogVo {
  time: number;
  type: number;
  param: string;
}
export interface getCorpsLogBack {
  logList: CorpsLogVo[];
}
export interface corpsDonate {
  type: number;
}
export interface getCorpsDonateReward {
  type: number;
}
/**
 * Two lists of numbers: what is offered and what was bought. `buyCorpsShop` sends a `location` and
 * not the number of a good, so the order of `goods` matters.
 */
export interface getCorpsShopInfoBack {
  goods: number[];
  buyLogs: number[];
}
/**
 * Same shape as the info reply. Both lists are replaced together, because old purchases do not fit
 * new goods.
 */
export interface refreshCorpsShopBack {
  goods: number[];
  buyLogs: number[];
}
export interface buyCorpsShop {
  location: number;
}
export interface CorpsFortuneBagLogVo {
  userId: number;
  userName: string;
  lv: number;
  vipLv: number;
  head: number;
  /**
   * A guess as sent in `guessCorpsFortune`. The limits beside it are stored with the guess, so the
   * log shows the range of that moment.
   */
  digital: number;
  lowerLimit: number;
  upperLimit: number;
  waves: number;
}
export interface guessCorpsFortune {
  digital: number;
}
export interface guessCorpsFortuneBack {
  /**
   * On a miss the limits tell the range that is left. `lowerLimit`, `upperLimit` and `waves` are
   * also fields of `CorpsVo` and have to be renewed there.
   */
  hit: boolean;
  lowerLimit: number;
  upperLimit: number;
  waves: number;
}
export interface getCorpsFortuneLogBack {
  voList: CorpsFortuneBagLogVo[];
}
/**
 * The place is what `corpsHeroStage` sends. The hero stands in the record by its kind, next to the
 * name and strength to be shown.
 */
export interface HeroStageVo {
  location: number;
  generalXmlId: number;
  power: number;
  name: string;
}
export interface getCorpsHeroStageInfoBack {
  voList: HeroStageVo[];
}
export interface corpsHeroStage {
  location: number;
}
export interface CorpsDungeonVo {
  id: number;
  maxDamageUserName: string;
}
/**
 * `id` is the current dungeon, while `dungeonVoList` has a row for the best player of single
 * dungeons. The remaining strength comes as a percentage and not as points.
 */
export interface getCorpsDungeonInfoBack {
  id: number;
  hpPercent: number;
  count: number;
  rewardLog: number[];
  dungeonVoList: CorpsDungeonVo[];
}
/**
 * The fight is wrapped and optional, in contrast to `corpsBossFightBack` below, which is a fight
 * record itself. The two need different code to reach the rounds.
 */
export interface corpsDungeonFightBack {
  fightData?: FightDataBack;
  damage: number;
  percent: number;
}
export interface getCorpsDungeonReward {
  id: number;
}
/**
 * The fields of `FightDataBack` without a wrapper. Progress is not part of the reply; it is found
 * in `getCorpsBossInfoBack`.
 */
export interface corpsBossFightBack {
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
export interface CorpsBossFirstVo {
  userId: number;
  userName: string;
  head: number;
  lv: number;
  vipLv: number;
  capacity: number;
}
/**
 * The player's progress and that of the legion are separate numbers. `firstPlayerVoList` holds
 * those who come first, with enough data to show them.
 */
export interface getCorpsBossInfoBack {
  myProgress: number;
  corpsProgress: number;
  firstPlayerVoList: CorpsBossFirstVo[];
}
export interface CorpsOverlordVo {
  corpsId: number;
  corpsName: string;
  corpsLeaderName: string;
  heroXmlId: number;
}
export interface getCorpsOverlordInfoBack {
  corpsOverlordWorshipTimes: number;
  worship: number;
  worshipDays: number;
  /**
   * Optional, so a server can be without an overlord. The counters for worship exist in either
   * case.
   */
  overlordVo?: CorpsOverlordVo;
}
/**
 * Six replies follow that hold items alone. Donations, purchases and claims are thus shown by the
 * same reward code.
 */
export interface corpsDonateBack {
  itemVoList: AbstractItemVo[];
}
export interface getCorpsDonateRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface buyCorpsShopBack {
  itemVoList: AbstractItemVo[];
}
export interface getCorpsFortuneRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getCorpsDungeonRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface worshipCorpsOverlordBack {
  itemVoList: AbstractItemVo[];
}
export interface CorpsBattleCityVo {
  cityId: number;
  percent: number;
  curHp: number;
  /**
   * A city can be without an owner: legion and leader are both optional, and each needs its own
   * check. The strength of the city is there all the same.
   */
  corpsVo?: CorpsVo;
  corpsLeaderInfo?: SimplePlayerVo;
  maxHp: number;
}
/**
 * The link runs from the legion to its cities. To mark a city on the map, search the lists for its
 * id.
 */
export interface CorpsBattleCorpsTargetVo {
  corpsId: number;
  icon: number;
  iconTitle: string;
  name: string;
  targetCityList: number[];
}
export interface getCorpsBattleInfoBack {
  cityVoList: CorpsBattleCityVo[];
  corpsTargetCityVoList: CorpsBattleCorpsTargetVo[];
  /**
   * A list of numbers for rewards taken, kept apart from the cities, which do not show whether
   * their reward was claimed.
   */
  breakRewardLog: number[];
  count: number;
  buyCount: number;
  cityLv: number;
  beginTime: number;
  endTime: number;
}
/**
 * The request across servers has the same two fields. The type and the city together select the
 * list; the reply repeats neither.
 */
export interface getCorpsBattleRank {
  type: number;
  cityId: number;
}
export interface crossCorpsBattleRankInfo {
  type: number;
  cityId: number;
}
/**
 * Serves for players and for legions, with `userId`, `corpsId` and `icon` in one row. The `type`
 * of the request decides which of them to show.
 */
export interface CorpsBattleRankVo {
  rank: number;
  corpsId: number;
  userId: number;
  serverId: number;
  name: string;
  head: number;
  icon: number;
  iconTitle: string;
  rankValue: number;
  percent: number;
  lv: number;
  vipLv: number;
  breakCityNum: number;
}
export interface getCorpsBattleRankBack {
  rankList: CorpsBattleRankVo[];
  myRank: number;
  myRankValue: number;
  /**
   * The number of cities broken by the player's side, beside place and value. It is `breakCityNum`
   * in the rows of the list.
   */
  myBreakNum: number;
}
export interface crossCorpsBattleRankInfoBack {
  rankList: CorpsBattleRankVo[];
  myRank: number;
  myRankValue: number;
  myBreakNum: number;
}
export interface buyCorpsBattleCount {
  count: number;
}
export interface buyCrossCorpsBattleCount {
  count: number;
}
export interface KindomDefenderVo {
  type: number;
  userId: number;
  userName: string;
  head: number;
  heroXmlId: number;
  vipLv: number;
  curHp: number;
  maxHp: number;
  /**
   * The three skills have numbered fields and not a list. The number in the name is part of the
   * key, so a loop has to build it.
   */
  lastSkill1Time: number;
  lastSkill2Time: number;
  lastSkill3Time: number;
}
export interface KindomAttackerRankVo {
  rank: number;
  head: number;
  vipLv: number;
  userName: string;
  rankValue: number;
}
/**
 * The whole battle in one reply: defenders, ranking, own damage and the times of its phases.
 * `status` is the number to branch on before reading the times.
 */
export interface getKindomBattleInfoBack {
  status: number;
  selectDefenderTime: number;
  beginTime: number;
  endTime: number;
  defenderVoList: KindomDefenderVo[];
  curLocation: number;
  atkAddDamage: number;
  lastInspireTime: number;
  cdEndTime: number;
  rankList: KindomAttackerRankVo[];
  myRank: number;
  myDamage: number;
  skill1BeginTime: number;
  skill1ActiveTime: number;
  lastSeasonResult: number;
  /**
   * A list of players, although the name is singular.
   */
  candidateVo: SimplePlayerVo[];
}
export interface kindomBattleFightBack {
  fightData?: FightDataBack;
  damage: number;
  percent: number;
}
export interface kindomBattleSkill {
  skill: number;
}
/**
 * Three logs of the same row type, separated by field. They must be shown apart, since a row does
 * not tell which log it came from.
 */
export interface getKindomBattleLogBack {
  outerLogs: GameLogVo[];
  innerLogs: GameLogVo[];
  kingLogs: GameLogVo[];
}
export interface getAltarInfoBack {
  type: number;
  level: number;
  exp: number;
  /**
   * Each box has a number of its own. `getAltarBoxReward` names the box by `type`, so the link
   * between field and number lies in the calling code.
   */
  box1: number;
  box2: number;
  sacrifice: number;
  changeFlag: number;
  isOpen: boolean;
  taskIndex: number;
  /**
   * General task records. `updateAlterTask` and a `syncTriggerTask` of type 2 concern the altar
   * too, so match their rows by `taskId`.
   */
  taskList: TaskVo[];
}
export interface changeAltarType {
  type: number;
}
/**
 * `recoverAltarTask` has the same shape, so a mix-up of claiming and recovering is not caught by
 * the compiler.
 */
export interface getAltarTaskReward {
  taskId: number;
}
export interface recoverAltarTask {
  taskId: number;
}
export interface getAltarBoxReward {
  type: number;
}
export interface castAltarDailyBack {
  itemVoList: AbstractItemVo[];
}
export interface getAltarBoxRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * One request can stand for several fights. The reply brings `useTimes` as its own count, along
 * with one optional fight record.
 */
export interface corpsBattleFight {
  cityId: number;
  times: number;
}
export interface crossCorpsBattleFight {
  cityId: number;
  times: number;
}
/**
 * The reply across servers below has the same four fields, so both battles can share their result
 * view.
 */
export interface corpsBattleFightBack {
  fightData?: FightDataBack;
  damage: number;
  percent: number;
  useTimes: number;
}
export interface crossCorpsBattleFightBack {
  fightData?: FightDataBack;
  damage: number;
  percent: number;
  useTimes: number;
}
export interface getCorpsBattleReward {
  cityId: number;
}
export interface getCrossCorpsBattleReward {
  cityId: number;
}
export interface getCorpsBattleRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getCrossCorpsBattleRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Has the fields of `getCorpsBattleInfoBack` except the begin and end times. These come from
 * `crossCorpsBattleInfoBack`, so both replies are needed for the full picture.
 */
export interface crossCorpsBattleCityInfoBack {
  cityVoList: CorpsBattleCityVo[];
  corpsTargetCityVoList: CorpsBattleCorpsTargetVo[];
  breakRewardLog: number[];
  count: number;
  buyCount: number;
  cityLv: number;
}
/** `firstVo` won the last cycle; `groupTime` is 0 for a server without a qualified legion. */
export interface crossCorpsBattleInfoBack {
  groupTime: number;
  beginTime: number;
  endTime: number;
  firstVo?: CorpsVo;
  /**
   * Short records with id, server and name. `firstVo` above is the long form, so the two cannot be
   * shown by the same code without mapping.
   */
  joinCorpsVoList: SimpleCorpsVo[];
}
export interface SimpleCorpsVo {
  corpsId: number;
  serverId: number;
  name: string;
}
/**
 * The dungeon and its grade together name the goal. `getDailyDungeonReward` has the same pair.
 */
export interface dailyDungeon {
  id: number;
  degree: number;
}
/** `flg` 0: the grade is now passed. */
export interface dailyDungeonBack {
  /**
   * The good result is 0, so test with `=== 0`. A check for truth would announce the opposite.
   */
  flg: number;
  /**
   * Several fights in one reply, where other replies carry one. They stand in a list, so play them
   * in turn.
   */
  fightDataList: FightDataBack[];
  itemVoList: AbstractItemVo[];
}
export interface buyDailyDungeonCount {
  id: number;
  count: number;
}
export interface getDailyDungeonReward {
  id: number;
  degree: number;
}
export interface getEliteDungeonInfoBack {
  curDungeonId: number;
  rewardLogList: number[];
}
/**
 * Again the nine fields of `FightDataBack` without a wrapper. The new stage is not in the reply.
 */
export interface eliteDungeonFightBack {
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
export interface getEliteDungeonBoxReward {
  id: number;
}
export interface getDailyDungeonRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getEliteDungeonBoxRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Stars per dungeon. A dungeon that is not in the list has no record, so treat a failed look-up as
 * no stars.
 */
export interface HistoryDungeonVo {
  id: number;
  star: number;
}
export interface hdGetInfoBack {
  info: HistoryDungeonVo[];
}
export interface hdFight {
  id: number;
}
/**
 * A fight record itself; neither `id` nor stars are repeated. The sender has to remember which
 * dungeon it fought in.
 */
export interface hdFightBack {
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
export interface KillGeneralVo {
  type: number;
  layer: number;
  maxLayer: number;
  resetCount: number;
}
/**
 * `killGeneral`, `moppingKillGeneral` and `resetKillGeneral` also consist of a `type`. The type
 * selects one of several towers, each with its own layer and resets.
 */
export interface getKillGeneralInfo {
  type: number;
}
/**
 * The first four fields are those of `KillGeneralVo`, laid flat into the reply. It can be stored
 * as such a record after the ranking is read.
 */
export interface getKillGeneralInfoBack {
  type: number;
  layer: number;
  maxLayer: number;
  resetCount: number;
  rankList: RankVo[];
}
export interface killGeneral {
  type: number;
}
/**
 * Unlike the replies around it, this one has no `type` and no layer. It is a fight record, and the
 * progress has to be worked out or asked for.
 */
export interface killGeneralBack {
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
export interface moppingKillGeneral {
  type: number;
}
/**
 * Repeats the four fields of `KillGeneralVo` with the items on top, so the new layer can be stored
 * together with the reward.
 */
export interface moppingKillGeneralBack {
  type: number;
  layer: number;
  maxLayer: number;
  resetCount: number;
  itemVoList: AbstractItemVo[];
}
export interface resetKillGeneral {
  type: number;
}
/**
 * Same fields as `KillGeneralVo`. The values replace the old ones for the given `type` and leave
 * the other towers alone.
 */
export interface resetKillGeneralBack {
  type: number;
  layer: number;
  maxLayer: number;
  resetCount: number;
}
/** Players to rob, and how often. */
export interface PVPPlayerVo {
  userId: number;
  userName: string;
  capacity: number;
  vipLv: number;
  head: number;
  status: number;
}
/**
 * `btRefreshBack` repeats these five fields and adds items, so code written for this type can take
 * both replies.
 */
export interface btGetInfoBack {
  buyCount: number;
  count: number;
  enemyList: PVPPlayerVo[];
  lastTime: number;
  rewardLogList: number[];
}
export interface btRefreshBack {
  buyCount: number;
  count: number;
  enemyList: PVPPlayerVo[];
  lastTime: number;
  rewardLogList: number[];
  itemVoList: AbstractItemVo[];
}
/**
 * `robRuneFight` has the same shape. The field is called `target`, while other fights say
 * `targetUserId` or `hitUserId`.
 */
export interface btFight {
  target: number;
}
export interface btFightBack {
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
export interface btBuyCount {
  count: number;
}
export interface btGetReward {
  /**
   * A position and not an id, so 0 can be a valid value. `getRuneReward` names its reward by `id`
   * instead.
   */
  rewardIndex: number;
}
export interface btGetRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * The five fields of `btGetInfoBack` and `totalRobTimes`. A reader of the smaller type accepts
 * this one too.
 */
export interface getRobRuneInfoBack {
  buyCount: number;
  count: number;
  enemyList: PVPPlayerVo[];
  lastTime: number;
  rewardLogList: number[];
  totalRobTimes: number;
}
/**
 * The same six fields as the info reply, so a refresh can replace the whole state.
 */
export interface refreshRobRuneBack {
  buyCount: number;
  count: number;
  enemyList: PVPPlayerVo[];
  lastTime: number;
  rewardLogList: number[];
  totalRobTimes: number;
}
export interface robRuneFight {
  target: number;
}
/**
 * The rewards come in three lists of one type outside the fight record. `showList` is separate
 * from the two gains, so do not book it as a third gain without need.
 */
export interface robRuneFightBack {
  fightData?: FightDataBack;
  fixedReward: AbstractItemVo[];
  rewardList: AbstractItemVo[];
  showList: AbstractItemVo[];
}
export interface buyRobRuneTimes {
  count: number;
}
export interface getRuneReward {
  id: number;
}
export interface getRuneRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getRevoltInfoBack {
  /**
   * The boss, the tries and the player's place share one reply. `curHP` and `maxHP` are written
   * with capitals here, while `getActivityFestivalBossInfoBack` says `hp` and `hpMax`.
   */
  bossId: number;
  curHP: number;
  maxHP: number;
  closeTime: number;
  revoltTimes: number;
  revertTime: number;
  buyTimes: number;
  rank: number;
  damangeSum: number;
  rankList: RankVo[];
  /**
   * Two logs for two kinds of reward, claimed through two different requests. Both are lists of
   * numbers that look alike.
   */
  bossRewardLogs: number[];
  damangeRewardLogs: number[];
  revoltTaskList: TaskVo[];
}
export interface revoltFight {
  times: number;
}
/**
 * `damage` and `percent` are outside the optional fight. The sum in the info reply is called
 * `damangeSum`, so the names do not match when adding.
 */
export interface revoltFightBack {
  fightData?: FightDataBack;
  damage: number;
  percent: number;
}
export interface getRevoltBossReward {
  id: number;
}
export interface getRevoltDamageReward {
  id: number;
}
export interface getRevoltTaskReward {
  id: number;
}
export interface getRevoltBossRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getRevoltDamageRewardBack {
  itemVoList: AbstractItemVo[];
}
/**
 * Besides the items, this reply can bring tasks that the claim set off. The two replies before it
 * have no such list.
 */
export interface getRevoltTaskRewardBack {
  itemVoList: AbstractItemVo[];
  triggerTaskList: TaskVo[];
}
export interface buyRevoltTimes {
  num: number;
}
/**
 * `activityTime` and `nextTime` concern the event, and `lastFightTime` the player's own last
 * attack. A countdown has to pick the right one.
 */
export interface getWorldBossInfoBack {
  bossId: number;
  activityTime: number;
  nextTime: number;
  curHP: number;
  maxHP: number;
  lastFightTime: number;
  inspireTimes: number;
  times: number;
  rewardFlag: number;
  rank: number;
  damage: number;
  rankList: RankVo[];
}
/**
 * The same fields as `revoltFightBack` in another order, which TypeScript does not distinguish.
 */
export interface worldBossFightBack {
  fightData?: FightDataBack;
  percent: number;
  damage: number;
}
export interface getWorldBossRewradBack {
  itemVoList: AbstractItemVo[];
}
export interface WildBossVO {
  bossId: number;
  status: number;
  bossHP: number;
  bossHPMax: number;
  /**
   * Holder, server and remaining strength of the holder lie flat in the boss record. They are
   * plain fields and not optional, so a boss without a holder must be recognised by its values.
   */
  occupyUserId: number;
  occupyUserName: string;
  occupyServerId: number;
  occupyHpPercent: number;
  occupyTime: number;
  ranawayTime: number;
  nextTime: number;
}
export interface getWildBossInfoBack {
  times: number;
  buyTimes: number;
  /**
   * The tries grow back over time, and this is the moment to count from. The reply across servers
   * below has no such field.
   */
  lastRecoverTime: number;
  bossList: WildBossVO[];
}
export interface wildBossFight {
  bossId: number;
  targetUserId: number;
}
/** Sent to the defender as well. */
export interface wildBossFightBack {
  fightData?: FightDataBack;
  /**
   * The new state of the boss, optional. Replace the row with the same `bossId` when it is there.
   */
  bossInfo?: WildBossVO;
  damage: number;
  percent: number;
}
export interface buyWildBossTimes {
  num: number;
}
export interface getCrossWildBossInfoBack {
  times: number;
  buyTimes: number;
  bossList: WildBossVO[];
}
/**
 * Same shape as `wildBossFight`. The holder is named along with the boss, so the server can tell
 * whom the attack was meant for.
 */
export interface crossWildBossFight {
  bossId: number;
  targetUserId: number;
}
/**
 * Brings no boss record, in contrast to `wildBossFightBack`, so the list cannot be renewed from
 * this reply.
 */
export interface crossWildBossFightBack {
  fightData?: FightDataBack;
  percent: number;
}
export interface buyCrossWildBossTimes {
  num: number;
}
export interface SecretAreaInstanceVo {
  instanceId: number;
  curStar: number;
}
export interface getSecretAreaInfoBack {
  resetCount: number;
  maxStar: number;
  curStar: number;
  /**
   * `curStar`, `maxStar` and `usableStar` are three separate counts. What can be spent is the last
   * one.
   */
  usableStar: number;
  curInstanceId: number;
  /**
   * A map here, but a text in `InstanceVo`, where the same name stands for pairs joined by "_".
   * The keys are texts.
   */
  prop: Record<string, number>;
  buffIds: number[];
  instanceVoList: SecretAreaInstanceVo[];
}
export interface secretAreaFight {
  difficulty: number;
}
/**
 * The rewards are outside the fight record. `fightData.rewardItemList` is a second list, and
 * reading the wrong one shows nothing or too much.
 */
export interface secretAreaFightBack {
  fightData?: FightDataBack;
  rewardList: AbstractItemVo[];
}
export interface buySecretAreaBuff {
  buffId: number;
}
/**
 * Repeats the stage, both star counts, the stages and the bonuses, but neither `maxStar` nor
 * `buffIds`. Merge it into the state.
 */
export interface moppingSecretAreaBack {
  rewardList: AbstractItemVo[];
  curInstanceId: number;
  curStar: number;
  usableStar: number;
  instanceVoList: SecretAreaInstanceVo[];
  prop: Record<string, number>;
}
/**
 * The ship of another player, who is optional in the type. `endTime` tells until when it is on the
 * way.
 */
export interface GoldenRoadShipVo {
  playerVo?: SimplePlayerVo;
  endTime: number;
  quality: number;
  bePlunderingTimes: number;
}
/**
 * The player's own journey lies flat in the reply, and the ships of others are in the list.
 * `isWorking` is the flag to test before the end time is read.
 */
export interface goldenRoadInfoBack {
  lastWorkingTimes: number;
  lastPlunderTimes: number;
  isWorking: boolean;
  endWorkingTime: number;
  shipId: number;
  bePlunderingTimes: number;
  itemVoList: AbstractItemVo[];
  goldenRoadShipVoList: GoldenRoadShipVo[];
}
export interface goldenRoadBattle {
  /**
   * A number that selects the kind of fight. The opponent is given by user id alone, without a
   * server.
   */
  battleType: number;
  enemyUserId: number;
}
export interface goldenRoadBattleBack {
  /**
   * Fight and items come side by side, and the fight is optional.
   */
  fightData?: FightDataBack;
  itemVoList: AbstractItemVo[];
}
export interface goldenRoadCrossPlayerInfo {
  enemyUserId: number;
}
export interface goldenRoadCrossPlayerInfoBack {
  simplePlayerVo?: SimplePlayerVo;
}
export interface GoldenRoadFightLogVo {
  fightLogid: number;
  fightTime: number;
  isAttacker: number;
  /**
   * A bare number here. In `FightDataBack` the field of the same name is a whole record with
   * `winResult` inside.
   */
  fightResult: number;
  enemyName: string;
  enemyUserId: number;
  shipId: number;
  bePlunderingTimes: number;
  bePlunderingRewardId: number;
}
export interface goldenRoadFightLogBack {
  fightLogList: GoldenRoadFightLogVo[];
}
/**
 * This reply and the next hold the items of the journey and no state. Whether the ship is free
 * again has to be noted by the client.
 */
export interface goldenRoadGetRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface goldenRoadQuicklyWorkedBack {
  itemVoList: AbstractItemVo[];
}
export interface syncPlayerLog {
  /**
   * The counters arrive whole, so the old record can be replaced instead of merged, once it is
   * known to be there.
   */
  playerLog?: PlayerLogVo;
}
export interface syncPlayerInfo {
  level: number;
  totalRecharge: number;
  /**
   * The strength is called `power` in this message and `capacity` in `loginBack`, so it has to be
   * mapped. Level, payment total, VIP level, legion id and legion name agree by name.
   */
  power: number;
  vipLv: number;
  corpsId: number;
  corpsName: string;
  corpsPost: number;
}
/** All five slots in the order of the login. */
export interface syncStanceInfo {
  stanceInfo: StanceVo[];
}
/** Whole records with their new counts. */
export interface syncItemInfo {
  /**
   * Rows hold the new totals: if the bag had 5 and 3 were added, `num` is 8. Set the value; adding
   * it to the old one would give 13.
   */
  changeList: AbstractItemVo[];
  /**
   * Things that are gone come in a list of their own. Take the kind from `type` first, because the
   * field with the identity differs between kinds.
   */
  delList: AbstractItemVo[];
  /**
   * Currencies and counters have a short record and do not lie in the bag, so this list goes to
   * the role's own values.
   */
  propList: PlayerPropVo[];
}
export interface syncFriendInfo {
  /**
   * A batch of changes, each with its own `type`. Apply them in order, since a later one can
   * concern the same player.
   */
  syncFriendVoList: SyncFriendVo[];
}
/** `type`: 0 general, 1 seven days, 2 altar, 3 event boss, 4 time-limited, 5 cross-server, 6 holiday. */
export interface syncTriggerTask {
  type: number;
  taskList: TaskVo[];
}
export interface updateTimeLimitTask {
  /**
   * A list under a singular name. The similar messages below have one optional task under the same
   * name, so their handlers differ.
   */
  taskVo: TaskVo[];
}
/**
 * `updateTaskInfo`, `updateActivityPuzzleTask`, `updateCrossActivityTask` and
 * `updateActivityPermitTask` have this shape as well. The message and not the record tells which
 * list of tasks is meant.
 */
export interface updateAlterTask {
  taskVo?: TaskVo;
}
/**
 * Task and spending in one. The two sums match `updateConsumeActivity`, so that part can be passed
 * to the same handler.
 */
export interface updateSevenDayTaskBack {
  taskVo?: TaskVo;
  consumeSum: number;
  consumeRechargeSum: number;
}
/**
 * Both fields have counterparts of the same name in `getActivityDataBack`.
 */
export interface updateConsumeActivity {
  consumeSum: number;
  consumeRechargeSum: number;
}
/**
 * `type` selects the event to which total, days and log belong. Applying the numbers without
 * looking at it would mix up the totals.
 */
export interface updateRechargeActivity {
  type: number;
  total: number;
  days: number;
  singleLog: string;
}
/**
 * Same shape as `getChatMessageBack`, but this one brings news. Append it, where the other one
 * fills the list.
 */
export interface updateChatInfo {
  msgList: ChatInfoVo[];
}
/**
 * One row in the form of `ActivityConfigVo`. It replaces the row with the same `type`, or is added
 * if there is none.
 */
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
  /**
   * Codes arrive by themselves and not as the answer to a request. -8001 ends the session, so no
   * new attempt must follow by itself.
   */
  code: number;
}
/**
 * Both fields are named as in `loginBack` and can be copied over that state.
 */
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
/**
 * Has the fields of a `LoopGiftVo`, so it can be stored as one, in place of the row with the same
 * `type`.
 */
export interface updateLoopGift {
  type: number;
  giftId: number;
  giftEndTime: number;
}
/**
 * A general message for single values: what `value` means depends on `type` alone.
 */
export interface updateTypeValue {
  type: number;
  value: number;
}
/**
 * The three fields match `getActivityDataBack` by name and type, so a spread over that state
 * renews exactly these.
 */
export interface updateZeroMoneyBuy {
  zeroMoneyBuyEndTime: number;
  zeroMoneyBuyLog: string;
  zeroMoneyBuyCityId: number;
}
/**
 * The names lack the prefix that `loginBack` gives them, so a spread would add new fields instead
 * of replacing the old ones.
 */
export interface updateGeneralKingGift {
  giftIds: string;
  startTime: number;
}
/**
 * Carries a list, like `getLimitActivityInfoBack`. Match the rows by `id`.
 */
export interface updateLimitActivity {
  list: LimitActivityVo[];
}
/**
 * The title worn and the titles owned come together, under the names they have in `loginBack`.
 */
export interface updatePlayerTitle {
  playerTitle: number;
  playerTitles: PlayerTitleVo[];
}
export interface updateActivityVipLimitBuy {
  endTime: number;
}
/**
 * Lacks the `buyLog` of `getTitleGiftInfoBack`. Keep the old log when the fields are taken over.
 */
export interface updategetTitleGift {
  id: number;
  date: number;
  endTime: number;
}
export interface updateCrossActivityTask {
  taskVo?: TaskVo;
}
/**
 * `updateSosSlave` has the same shape: the name of a player for a message. There is no id, so
 * nothing can be looked up from it.
 */
export interface updateCrossSlave {
  name: string;
}
export interface updateSosSlave {
  name: string;
}
export interface updateActivityPermitTask {
  taskVo?: TaskVo;
}
/**
 * Brings a `time` with the level, unlike `syncPlayerInfo`, which has the level among other values.
 */
export interface updatePlayerLevelUp {
  level: number;
  time: number;
}
export interface getRechargeActivityInfoBack {
  /**
   * `first` is a number, and so are the flags further down. The logs beginning with
   * `totalRechargeLog` are texts, apart from `firstRechargeRewardLog`, which is a number.
   */
  first: number;
  totalRecharge: number;
  totalRechargeLog: string;
  rechargeLog: string;
  rechargeDoubleLog: string;
  firstRechargeRewardLog: number;
  firstRechargeGiftOpen: number;
  firstRechargeGiftLog: string;
  growthFundFlag: number;
  growthFundLog: string;
  /**
   * The cards are numbered fields: an end time and a daily flag for each of the four. Pair them by
   * the digit in the name.
   */
  monthcard1EndTime: number;
  monthcard2EndTime: number;
  monthcard3EndTime: number;
  monthcard4EndTime: number;
  monthcard1DailyFlag: number;
  monthcard2DailyFlag: number;
  monthcard3DailyFlag: number;
  monthcard4DailyFlag: number;
  dailyRechargeRMB: number;
  dailyRechargeLog: string;
  guardianGeniusEndTime: number;
  /**
   * The two funds have three fields each: end time, daily flag and days. `getSuperFundReward`
   * names the fund by `type`.
   */
  superFund1EndTime: number;
  superFund2EndTime: number;
  superFund1DailyFlag: number;
  superFund2DailyFlag: number;
  superFund1Days: number;
  superFund2Days: number;
  weeklyGiftLog: string;
  monthGiftLog: string;
  superRechargeId: number;
  superRechargeEndTime: number;
  /**
   * A text, although the other end times in this interface are numbers. Take it apart before
   * comparing it with a time.
   */
  resGiftEndTime: string;
  resGiftLog: string;
  instanceGold: number;
  instanceGoldSum: number;
  resGiftFirstLog: string;
}
export interface getActivityDataBack {
  /**
   * The reply to another request nested inside this one, and optional. The figures below it are
   * valid without it.
   */
  rechargeInfo?: getRechargeActivityInfoBack;
  /**
   * The fields follow a pattern: an amount, a log of what was claimed and, for some events, a
   * `ModelIndex` or `Index` that selects the set of rewards. They have to be read together.
   */
  mamonRecharge: number;
  mamonCount: number;
  singleLog: string;
  singleRewardLog: string;
  singleModelIndex: number;
  continuityDays: number;
  continuityLog: string;
  total: number;
  totalLog: string;
  totalModelIndex: number;
  total2: number;
  total2Log: string;
  diceRecharge: number;
  diceRewardLog: string;
  flipCardRecharge: number;
  flipCardRewardLog: string;
  hasBreakEggNum: number;
  canGetBreakEggNum: number;
  /**
   * Plain numbers, in contrast to `BreakEggVo`, which has a place, an item and an amount.
   */
  breakEggList: number[];
  shootArrowRecharge: number;
  shootArrowRewardLog: string;
  totalSpecialId: number;
  totalSpecialSum: number;
  totalSpecialReward: number;
  godsRankDate: number;
  specialTurnCanOpen: boolean;
  dailyTotal2: number;
  dailyTotal2Index: number;
  dailyTotal2Log: string;
  innHeroTimes: number;
  innHeroLog: string;
  innEquipTimes: number;
  innEquipLog: string;
  /**
   * `updateConsumeActivity` renews this field and the next. The log below them stays untouched by
   * that message.
   */
  consumeSum: number;
  consumeRechargeSum: number;
  consumeLog: string;
  bossCommingGroup: number;
  bossCommingStage: number;
  talentRewardGroup: number;
  activityVipLimitBuyEndTime: number;
  activityVipLimitBuyDrawOpen: number;
  activityVipLimitBuyTotalMoney: number;
  activityVipLimitBuyDrawId: number;
  activityVipLimitBuyHadDraw: number;
  /**
   * This field and the next two are the group that `updateZeroMoneyBuy` brings.
   */
  zeroMoneyBuyEndTime: number;
  zeroMoneyBuyLog: string;
  zeroMoneyBuyCityId: number;
  turnOnNumberOfTimes: number;
  turnOnList: number[];
  turnOnLastTime: number;
  godsMoney: number;
  godsMoneyLog: string;
  godsCost: number;
  godsCostLog: string;
  godsNineTaskLog: string;
  shootArrowModelIndex: number;
  shootArrowLog: string;
  swingConsumeRankCheerTimes: number;
}
/**
 * A second set of figures with the same kind of triples: amount, reward log and index.
 * `weeklyGiftLog`, `monthGiftLog` and `dailyRechargeLog` also exist in
 * `getRechargeActivityInfoBack`, so keep the two states apart.
 */
export interface getActivityData2Back {
  weeklyGiftLog: string;
  monthGiftLog: string;
  magicShopLog: string;
  sixstarBoxRecharge: number;
  sixstarBoxRewardLog: string;
  luckBoxRecharge: number;
  luckBoxRewardLog: string;
  dragonBoxRecharge: number;
  dragonBoxRewardLog: string;
  superTotal: number;
  superTotalLog: string;
  superTotalIndex: number;
  superTotalDays: number;
  superTotalDaysLog: string;
  moneycatTotal: number;
  moneycatLog: string;
  moneycatIndex: number;
  moneycatCollect: number;
  /**
   * A text here, while comparable amounts such as `superTotal` are numbers. Adding to it without
   * converting would join digits.
   */
  dailyRechargeSum: string;
  dailyRechargeLog: string;
  dailyRechargeIndex: number;
  sixstarBoxIndex: number;
  sixstarBoxLog: string;
  luckBoxIndex: number;
  luckBoxLog: string;
  dragonBoxIndex: number;
  dragonBoxLog: string;
}
/**
 * The reply does not repeat the `type`, so the answer must be matched to the event through its
 * request.
 */
export interface getTotalRechargeActivityInfo {
  type: number;
}
export interface getTotalRechargeActivityInfoBack {
  total: number;
  totalLog: string;
  dailyModelId: number;
  dailyFlag: number;
}
/**
 * The spending itself is called `total` here and `consumeSum` in `updateConsumeActivity`.
 * `consumeRechargeSum` has the same name in both.
 */
export interface getConsumeActivityInfoBack {
  total: number;
  consumeRechargeSum: number;
  totalLog: string;
}
/**
 * Most of the requests from here on are an `id` and nothing else. `getTotalRecharge2Reward` and
 * `getInnActivity` need a `type` as well, and `getSuperFundReward` a `type` alone.
 */
export interface getGrowthFundReward {
  id: number;
}
export interface getActivityRechargeContinuityReward {
  id: number;
}
export interface getActivityRechargeSingleReward {
  id: number;
}
export interface getTotalRechargeActivityReward {
  id: number;
}
export interface getTotalRecharge2Reward {
  type: number;
  id: number;
}
export interface getSuperTotalDaysReward {
  id: number;
}
export interface getConsumeActivityReward {
  id: number;
}
export interface getMonthCardReward {
  id: number;
}
export interface getResGiftsReward {
  id: number;
}
export interface getResGiftsFirstReward {
  id: number;
}
export interface getSuperFundReward {
  type: number;
}
export interface activityFirstRechargeGift {
  /**
   * The day of the gift and not an id. Whether counting starts at 0 or 1 is not visible in the
   * type.
   */
  day: number;
}
export interface getInnActivity {
  id: number;
  type: number;
}
/**
 * Thirteen replies follow with one `itemVoList` each. The logs in the state do not change through
 * them, so mark the claim separately.
 */
export interface getGrowthFundRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityRechargeContinuityRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getActivityRechargeSingleRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getTotalRechargeActivityRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getTotalRecharge2RewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getSuperTotalDaysRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getConsumeActivityRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getMonthCardRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getResGiftsRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getResGiftsFirstRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getSuperFundRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface activityFirstRechargeGiftBack {
  itemVoList: AbstractItemVo[];
}
export interface getInnActivityBack {
  itemVoList: AbstractItemVo[];
}
/** A thing of any kind: rewards, and changes of the bag. `type` is the kind: 1 and 2 items, 3 equipment, 4 heroes, 5 runes, 6 gems, 7 contracts, 9 relics, 10 matrix stones, 11 magic, 12 dragon balls, 13 magic weapons. */
export interface AbstractItemVo {
  /**
   * Read this first: it tells which of the fields below have a meaning. The type declares them as
   * present for each kind, so the compiler does not warn when the level of a plain item is read.
   */
  type: number;
  /**
   * The kind of thing has several keys: `itemId`, `equipmentId`, `generalXmlId` and `xmlId`. `id`
   * is the number of a single piece.
   */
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
  /**
   * The lists follow the same names as in `GeneralVo`. Every field of that record is present here,
   * so an entry for a hero can be used as a `GeneralVo` without copying.
   */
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
/**
 * `PlayerPropVo` has the same two fields, though its number is a new total of a currency. The
 * compiler takes one for the other, so keep the lists apart by name.
 */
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
  /**
   * Goes by the kind: there is no `id` of a single piece, so equal items are counted in one row
   * and changes are matched by `itemId`.
   */
  itemId: number;
  num: number;
  gainTime: number;
}
/**
 * `id` is the single piece and `equipmentId` its kind. Two pieces of one kind differ in `id` and
 * may have different levels.
 */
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
/**
 * `id` is the single hero and `generalXmlId` the kind. Requests that act on one hero need the
 * former, and looking up its fixed data the latter.
 */
export interface GeneralVo {
  id: number;
  generalXmlId: number;
  level: number;
  status: number;
  num: number;
  exp: number;
  intensifyLevel: number;
  reincarnateLevel: number;
  /**
   * Places in the list stand for skills, so the order must be kept. `generalSkillLevelUp` names
   * the place with `skillLocation`.
   */
  skillLevel: number[];
  awakenLevel: number;
  troopEquipLevel: number[];
  talentLevel: number;
  shieldLv: number;
  starForceBead: number[];
  magicSkillLv: number;
}
/**
 * Has a `type` of its own. `AbstractItemVo` also has a `type`, where 5 marks a rune, so copying
 * such an entry in here carries over the kind of thing.
 */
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
/**
 * `MagicVo` has the same five fields. A gem passes for magic in the compiler's eyes, so name
 * variables clearly.
 */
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
  /**
   * The relic's second step is `enchantLevel`, whereas runes, dragon balls and magic weapons have
   * an `enhanceLevel`.
   */
  enchantLevel: number;
}
export interface MagicVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
}
/**
 * The fields of `GemVo` and an `enhanceLevel`. A pet refers to dragon balls from its own list of
 * numbers.
 */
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
  /**
   * A text with the attributes, under the same name as in `AbstractItemVo`, and so it can be
   * copied unchanged from a reward.
   */
  magicWeaponPropAttr: string;
}
export interface MatrixStoneVo {
  id: number;
  xmlId: number;
  type: number;
  status: number;
  num: number;
  /**
   * One attribute as a number, in contrast to the text of the magic weapons above.
   */
  secondaryAttr1: number;
}
/**
 * Without an `id`: a deed is identified by its kind, and `num` counts how many there are.
 */
export interface DeedVo {
  xmlId: number;
  level: number;
  num: number;
  enhanceLevel: number;
  status: number;
}
/**
 * Identified by `petId` alone. Replies that bring a `PetVo` therefore replace the entry with the
 * same `petId`.
 */
export interface PetVo {
  petId: number;
  level: number;
  exp: number;
  intensifyLevel: number;
  evoLevel: number;
  /**
   * Places for dragon balls as plain numbers. `equipDragonBall` names the pet and the place.
   */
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
  /**
   * `[12, 0, 7]` means that the second place is empty. Keep the zeros when copying, because
   * dropping them would move 7 to the second place.
   */
  equipment: number[];
  gem: number[];
  rune: number[];
  /**
   * One number, as with `magicWeapon` at the end, because a slot holds one of each. The requests
   * to equip them need no second location for that reason.
   */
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
  /**
   * One entry per hero in the team, with its equipment as whole records. The player's own team
   * comes as ids in `StanceVo` instead, so the two need different look-ups.
   */
  battleGeneralObjList: BattleGeneralObj[];
  helpGeneralVoList: GeneralVo[];
  /**
   * Places for the helpers in `helpGeneralVoList`. The two lists travel separately, so keep their
   * order.
   */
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
  /**
   * Optional, with the same five fields as the reply `magicTrainInfoBack`.
   */
  magicTrainInfo?: MagicTrainInfo;
}
/**
 * The counterpart of `StanceVo` with records in place of ids. Some names differ: `gemSoul` is
 * `gemSoulArray` here, and the partners are in `fightPartner`.
 */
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
  /**
   * Partners without places: those stand in `battlePartnerLocation`. The type does not tie the
   * lengths of the two lists.
   */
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
/**
 * Progress without a goal: `curValue` is what was reached, and what is needed has to come from the
 * fixed data found by `taskId`.
 */
export interface TaskVo {
  taskId: number;
  status: number;
  curValue: number;
  beginTime: number;
}
/**
 * `param` is one number whose sense depends on `type`. `updateActiviytConfigInfo` has the same
 * four fields.
 */
export interface ActivityConfigVo {
  type: number;
  beginTime: number;
  endTime: number;
  param: number;
}
/**
 * Two numbers identify a title: `id` for the entry and `xmlId` for its kind. `endTime` limits how
 * long it lasts.
 */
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
/**
 * The player shown with the feature, named by id and server. `generalXmlId` is a kind of hero and
 * not one of the player's own.
 */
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
  /**
   * "3_10,4_5" stands for two bonuses: type 3 with value 10 and type 4 with value 5. Split at the
   * comma first and then at "_"; an empty text means no pair, so skip it.
   */
  prop: string;
  propCityId: number;
  rewardCityId: number;
}
/**
 * Gains and a `time` belong together. The record is optional in `loginBack`, so nothing is shown
 * without it.
 */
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
  /**
   * `getArenaInfoBack` calls the same kind of value `remainDareTimes`. Both have to be kept in
   * step after a fight.
   */
  arenaRemainDareTimes: number;
  arenaRank: number;
  getSalaryLog: number;
  rankWorshipLogList: number[];
  /**
   * Nested records, while the other logs are numbers or lists of numbers.
   */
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
  /**
   * A boolean among numbers: claims such as `collectTime` are stored as times, this one as a flag.
   */
  realNameReward: boolean;
}
/**
 * Has two logs: `logList` and `firstRewardLogList`. The request for a reward names the dungeon and
 * the grade, so look up the record by `id` first.
 */
export interface DailyDungeonVo {
  id: number;
  logList: number[];
  residueTimes: number;
  buyCount: number;
  firstRewardLogList: number[];
}
/** A player as friend, applicant, stranger or on the black list; `give` and `receive` are about prestige. */
export interface FriendVo {
  userId: number;
  userName: string;
  head: number;
  lv: number;
  vipLv: number;
  title: number;
  playerTitle: number;
  capacity: number;
  corps: string;
  logoutTime: number;
  heroKingEndTime: number;
  give: boolean;
  receive: boolean;
  /**
   * Whole hero records, so a friend's heroes can be shown or borrowed without a further request.
   */
  generalList: GeneralVo[];
}
/** `type` says what to do with the friend or, when one is removed, with the id. */
export interface SyncFriendVo {
  type: number;
  /**
   * Absent when a friend is removed. `deleteId` is a plain number and therefore present in the
   * type even when nothing is removed, so go by `type` and not by its value.
   */
  friendVo?: FriendVo;
  deleteId: number;
}
export interface ChatInfoVo {
  id: number;
  /**
   * The channel is stored with each message, so a mixed list can be sorted into channels. The
   * reply itself does not name one.
   */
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
  /**
   * Two free texts that go with `type`. They are texts even for numbers and have to be converted.
   */
  param1: string;
  param2: string;
  heroKingEndTime: number;
}
export interface shop_Buy {
  id: number;
  num: number;
}
/**
 * The last purchase is stored with the count. `goodId` is the number sent as `id` in a purchase.
 */
export interface ShopRecordVo {
  goodId: number;
  num: number;
  lastBuyTime: number;
}
/**
 * The reply has no `shopType`, so an answer can be matched to its shop through the request alone.
 */
export interface getShopRecord {
  shopType: number;
}
export interface getShopRecordBack {
  recordList: ShopRecordVo[];
}
/** `id` is the row of the charge. The reply also comes unasked, when a payment is booked; `money` is in cents. */
export interface recharge {
  id: number;
}
export interface rechargeBack {
  /**
   * Names the charge even when the reply comes unasked, so the handler must find the row by this
   * number and not by the last request.
   */
  chargeId: number;
  /**
   * 600 stands for 6.00. Divide by 100 for display and compare in cents, so that no rounding gets
   * in between.
   */
  money: number;
  cpOrder: string;
  itemVoList: AbstractItemVo[];
}
export interface rechargeOrder {
  id: number;
  mdId: string;
  serverName: string;
  accessToken: string;
  appId: string;
}
/**
 * Both fields are texts. `orderInfo` is handed on as it is; the type says nothing of its content.
 */
export interface rechargeOrderBack {
  orderId: string;
  orderInfo: string;
}
/**
 * The seven requests from here to `getDiamondInvestReward` belong to different offers.
 * `buyMagicShop` alone takes an amount, `buySuperKac` calls its number `kacId`, and the last one
 * counts in days.
 */
export interface superStoneShopBuy {
  id: number;
}
export interface buyMagicShop {
  id: number;
  num: number;
}
export interface weeklyShopActivity {
  id: number;
}
export interface buySuperKac {
  kacId: number;
}
export interface buyZeroGift {
  id: number;
}
export interface buyLevelGift {
  id: number;
}
export interface getDiamondInvestReward {
  day: number;
}
/**
 * Eight replies with a single `itemVoList` follow. The counters of purchases are not in them.
 */
export interface shop_BuyBack {
  itemVoList: AbstractItemVo[];
}
export interface superStoneShopBuyBack {
  itemVoList: AbstractItemVo[];
}
export interface buyMagicShopBack {
  itemVoList: AbstractItemVo[];
}
export interface weeklyShopActivityBack {
  itemVoList: AbstractItemVo[];
}
export interface buySuperKacBack {
  itemVoList: AbstractItemVo[];
}
export interface buyZeroGiftBack {
  itemVoList: AbstractItemVo[];
}
export interface buyLevelGiftBack {
  itemVoList: AbstractItemVo[];
}
export interface getDiamondInvestRewardBack {
  itemVoList: AbstractItemVo[];
}
/** Another player in a few words. */
export interface SimplePlayerVo {
  userId: number;
  userName: string;
  /**
   * Stands beside `userName`, and both are plain texts. `RankVo` and `TopBattlefieldRivalVo` have
   * the same pair, so a view should settle on one for all its rows.
   */
  name: string;
  serverId: number;
  head: number;
  heroXmlId: number;
  vipLv: number;
  lv: number;
  capacity: number;
  /**
   * The legion comes by name alone. Without an id it can be shown but not opened.
   */
  corpsName: string;
}
export interface findUser {
  id: number;
}
/**
 * Search results are full `FriendVo` records, the same type as friends and applicants, so one row
 * view can show them.
 */
export interface findUserBack {
  strangerList: FriendVo[];
}
/**
 * The requests from here to `receivePrestige` take a list of ids. A single player is sent as a
 * list with one entry.
 */
export interface requestFriend {
  ids: number[];
}
export interface agreeRequestFriend {
  ids: number[];
}
export interface rejectRequestFriend {
  ids: number[];
}
export interface removeFriend {
  ids: number[];
}
export interface givePrestige {
  ids: number[];
}
export interface receivePrestige {
  ids: number[];
}
/**
 * This reply and the three below hold `FriendVo` lists under four names. After accepting, move the
 * players of `agreeFriendList` from the applicants to the friends.
 */
export interface agreeRequestFriendBack {
  agreeFriendList: FriendVo[];
}
export interface getRequestFriendInfoBack {
  requestFriendList: FriendVo[];
}
export interface getFriendInfoBack {
  friendList: FriendVo[];
}
export interface getBlacklistBack {
  blacklist: FriendVo[];
}
/**
 * Four requests with one `targetId` follow, which undo each other in pairs. The lists do not come
 * back with them, so the client has to move the player itself.
 */
export interface addBlacklist {
  targetId: number;
}
export interface removeBlacklist {
  targetId: number;
}
export interface topFriend {
  targetId: number;
}
export interface cancelTopFriend {
  targetId: number;
}
/**
 * Brings items and not the changed friends. The flags `give` and `receive` in `FriendVo` have to
 * be set by the client or by `syncFriendInfo`.
 */
export interface givePrestigeBack {
  itemVoList: AbstractItemVo[];
}
export interface receivePrestigeBack {
  itemVoList: AbstractItemVo[];
}
/** `rewards` is a JSON list; `status` 2: collected. */
export interface GameMessageVo {
  id: number;
  title: string;
  content: string;
  sendTime: number;
  status: number;
  /**
   * Has to go through `JSON.parse` first, which throws on an empty text, so check for that case in
   * mails without rewards.
   */
  rewards: string;
}
export interface getGameMessageBack {
  messageList: GameMessageVo[];
}
/** -1 stands for all mails. */
export interface getGameRessageReward {
  messageId: number;
}
/**
 * With -1 sent, the items of several mails arrive in this one list. It does not say which mail
 * they came from.
 */
export interface getGameRessageRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface readGameMessage {
  messageId: number;
}
export interface deleteGameMessage {
  /**
   * Deleting takes a list, while reading takes one `messageId`.
   */
  ids: number[];
}
export interface chatSend {
  channel: number;
  /**
   * A user id for messages to one player. The type requires the field for the other channels too.
   */
  receiver: number;
  msg: string;
}
export interface getChatMessage {
  channel: number;
}
/**
 * Same shape as `updateChatInfo`. This reply does not name the channel, but each message in it
 * does.
 */
export interface getChatMessageBack {
  msgList: ChatInfoVo[];
}
/** A place of a ranking. `score` and `userName` are for contests by points, `generalXmlId` is who stands for the player. */
export interface RankVo {
  rank: number;
  userId: number;
  serverId: number;
  name: string;
  head: number;
  vipLv: number;
  title: number;
  playerTitle: number;
  /**
   * The strength appears as `power` and as `capacity`, and the name as `name` and `userName`. One
   * row type serves for several rankings, so read the field that fits the list at hand.
   */
  power: number;
  rankValue: number;
  generalXmlId: number;
  generalIntensifyLevel: number;
  petId: number;
  fame: number;
  heroKingEndTime: number;
  userName: string;
  capacity: number;
  score: number;
}
export interface getRankInfo {
  type: number;
}
/**
 * The `type` of the request is not repeated. The player's place and value stand beside the list
 * and do not depend on a row in it.
 */
export interface getRankInfoBack {
  rankList: RankVo[];
  myRank: number;
  myRankValue: number;
}
export interface worship {
  type: number;
  message: string;
}
export interface worshipBack {
  itemVoList: AbstractItemVo[];
  /**
   * The fame gained is a difference and has to be added to the old value, unlike the totals in
   * `syncItemInfo`.
   */
  addFame: number;
}
export interface getWelfareRecordBack {
  lastEmperorFeastTime: number;
  lastNormalTunFreeTime: number;
  lastSuperTunFreeTime: number;
  luckRouletteSourceRewardLogList: number[];
  signInToday: boolean;
  signInDays: number;
  totalSighInRewardLog: number[];
  superKacLog: number[];
  /**
   * A text, although the other times in this interface are numbers.
   */
  levelEndTime: string;
  levelGiftLog: string;
  coinsExchangeFreeCount: number;
  /**
   * `getRechargeActivityInfoBack` has a field of this name as well. The log of the same fund is a
   * list of numbers here and a text there, so the two cannot share a reader.
   */
  growthFundFlag: number;
  growthFundLogList: number[];
  superStoneDailyShopIndex: number;
  superStoneDailyShopLog: string;
  superStoneWeekShopIndex: number;
  superStoneWeekShopLog: string;
  vipDailyGiftLog: string;
  zeroGiftLogs: number[];
  advertising: string;
}
export interface BazaarExchangeVo {
  type: number;
  count: number;
}
export interface getBazaarExchangeInfoBack {
  /**
   * One counter per kind of exchange. A kind without a row has to be read as not yet used.
   */
  bazaarExchangeVoList: BazaarExchangeVo[];
}
export interface bazaarExchange {
  type: number;
  num: number;
}
/**
 * Items and a list of numbers about the single exchanges, since one request can stand for `num` of
 * them.
 */
export interface bazaarExchangeBack {
  itemVoList: AbstractItemVo[];
  critList: number[];
}
export interface getTotalSignInReward {
  day: number;
}
export interface luckRoulette {
  type: number;
}
/**
 * `id` is the field on the wheel where it has to stop, and the items are what it brings.
 */
export interface luckRouletteBack {
  id: number;
  itemVoList: AbstractItemVo[];
}
export interface getLuckRouletteScoreReward {
  id: number;
}
export interface getVipDailyGift {
  id: number;
}
/**
 * The position on the wheel is called `onlineTurnItemIndex` here and is an index, while
 * `luckRouletteBack` has an `id`.
 */
export interface onlineTurnBack {
  itemVoList: AbstractItemVo[];
  onlineTurnItemIndex: number;
}
/**
 * The seven replies from here to `getShareRewardBack` hold items alone, and the dates in
 * `getWelfareRecordBack` have to be renewed apart from them.
 */
export interface signInBack {
  itemVoList: AbstractItemVo[];
}
export interface getTotalSignInRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface emperorFeastBack {
  itemVoList: AbstractItemVo[];
}
export interface getLuckRouletteScoreRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getVipDailyGiftBack {
  itemVoList: AbstractItemVo[];
}
export interface getInstanceGoldRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getShareRewardBack {
  itemVoList: AbstractItemVo[];
}
export interface getSevenDayInfoBack {
  /**
   * Test this before using `days` and the tasks, which the type declares as present in either
   * case.
   */
  isOpen: boolean;
  days: number;
  taskList: TaskVo[];
}
export interface getSevenDayTaskReward {
  id: number;
}
/**
 * The list is called `rewardList`, as in the replies for general tasks, and not `itemVoList`.
 */
export interface getSevenDayTaskRewardBack {
  rewardList: AbstractItemVo[];
}
/** Without `type` the current day's. */
export interface getOpenRank {
  type: number;
}
export interface getOpenRankBack {
  days: number;
  /**
   * The reply names its `type`, which other rankings here do not do. That matters because the
   * server can choose the day itself.
   */
  type: number;
  /**
   * The player's own row as a whole record, optional, where `getRankInfoBack` gives two plain
   * numbers.
   */
  myRankVo?: RankVo;
  rankList: RankVo[];
}

/**
 * Ties the name of a message, as text, to its type, so that helpers such as `Fields<'login'>` and
 * `Body<'loginBack'>` can be checked by name. An interface leaves nothing behind at run time:
 * these keys can be used in types but not looped over.
 */
export interface Messages {
  login: login;
  loginBack: loginBack;
  getReadInfoBack: getReadInfoBack;
  changeName: changeName;
  changeHead: changeHead;
  promoteTitleBack: promoteTitleBack;
  equipPlayerTitle: equipPlayerTitle;
  useCdk: useCdk;
  putSubscribeMessage: putSubscribeMessage;
  advertisingSend: advertisingSend;
  advertisingSendBack: advertisingSendBack;
  getSalaryBack: getSalaryBack;
  getRealNameRewardBack: getRealNameRewardBack;
  getCollectionRewardBack: getCollectionRewardBack;
  getCollectRewardBack: getCollectRewardBack;
  getReadGuideRewardBack: getReadGuideRewardBack;
  useCdkBack: useCdkBack;
  putSubscribeMessageBack: putSubscribeMessageBack;
  getTaskReward: getTaskReward;
  getTaskRewardBack: getTaskRewardBack;
  getTimeLimitTaskReward: getTimeLimitTaskReward;
  getTimeLimitTaskRewardBack: getTimeLimitTaskRewardBack;
  /**
   * Records that are parts of other messages are listed as well, so the presence of a key does not
   * mean that it is a command.
   */
  GameLogVo: GameLogVo;
  getGameLog: getGameLog;
  getGameLogBack: getGameLogBack;
  getLimitActivityInfoBack: getLimitActivityInfoBack;
  getTitleGiftInfoBack: getTitleGiftInfoBack;
  getTitleGiftReward: getTitleGiftReward;
  getTitleGiftRewardBack: getTitleGiftRewardBack;
  buyArenaCount: buyArenaCount;
  buyScoreArenaCount: buyScoreArenaCount;
  buyTopBattlefieldCount: buyTopBattlefieldCount;
  gloryTeamBuyCount: gloryTeamBuyCount;
  TopBattlefieldGuessRecordVo: TopBattlefieldGuessRecordVo;
  getTopBattlefieldGuessRecordBack: getTopBattlefieldGuessRecordBack;
  buyCoalitionInvadedTimes: buyCoalitionInvadedTimes;
  coalitionInvadedHelp: coalitionInvadedHelp;
  buyMineTimes: buyMineTimes;
  getMineInfo: getMineInfo;
  getMineLogInfoBack: getMineLogInfoBack;
  mineShopBuy: mineShopBuy;
  mineShopBuyBack: mineShopBuyBack;
  buySlaveTimes: buySlaveTimes;
  ArenaPlayerVo: ArenaPlayerVo;
  getArenaInfoBack: getArenaInfoBack;
  arenaDare: arenaDare;
  arenaDareBack: arenaDareBack;
  ArenaLogVo: ArenaLogVo;
  getArenaLogBack: getArenaLogBack;
  getScoreArenaInfoBack: getScoreArenaInfoBack;
  getScoreArenaRivalBack: getScoreArenaRivalBack;
  getScoreArenaRiseRivalBack: getScoreArenaRiseRivalBack;
  scoreArenaFight: scoreArenaFight;
  scoreArenaFightBack: scoreArenaFightBack;
  getScoreArenaReward: getScoreArenaReward;
  getScoreArenaRewardBack: getScoreArenaRewardBack;
  TopBattlefieldTopVo: TopBattlefieldTopVo;
  getTopBattlefieldInfoBack: getTopBattlefieldInfoBack;
  TopBattlefieldRivalVo: TopBattlefieldRivalVo;
  getTopBattlefieldRivalBack: getTopBattlefieldRivalBack;
  refreshTopBattlefieldRivalBack: refreshTopBattlefieldRivalBack;
  topBattlefieldFight: topBattlefieldFight;
  topBattlefieldFightBack: topBattlefieldFightBack;
  getTopBattlefieldScoreRankBack: getTopBattlefieldScoreRankBack;
  getTopBattlefieldTaskReward: getTopBattlefieldTaskReward;
  getTopBattlefieldTaskRewardBack: getTopBattlefieldTaskRewardBack;
  TopBattlefieldKnockoutUserVo: TopBattlefieldKnockoutUserVo;
  TopBattlefieldKnockoutGroupVo: TopBattlefieldKnockoutGroupVo;
  getTopBattlefieldKnockoutInfoBack: getTopBattlefieldKnockoutInfoBack;
  getTopBattlefieldFightData: getTopBattlefieldFightData;
  getTopBattlefieldFightDataBack: getTopBattlefieldFightDataBack;
  TopBattlefieldFormationVo: TopBattlefieldFormationVo;
  getTopBattlefieldBothInfo: getTopBattlefieldBothInfo;
  getTopBattlefieldBothInfoBack: getTopBattlefieldBothInfoBack;
  betOnTopBattlefield: betOnTopBattlefield;
  getTopBattlefieldTopInfoBack: getTopBattlefieldTopInfoBack;
  GloryTeamPlayerVo: GloryTeamPlayerVo;
  getGloryTeamInfoBack: getGloryTeamInfoBack;
  gloryTeamRefreshTeammateBack: gloryTeamRefreshTeammateBack;
  gloryTeamSelectTeammate: gloryTeamSelectTeammate;
  gloryTeamMatchRivalBack: gloryTeamMatchRivalBack;
  gloryTeamFightBack: gloryTeamFightBack;
  gloryTeamFightData: gloryTeamFightData;
  gloryTeamFightDataBack: gloryTeamFightDataBack;
  GloryTeamRankVo: GloryTeamRankVo;
  gloryTeamRankInfo: gloryTeamRankInfo;
  gloryTeamRankInfoBack: gloryTeamRankInfoBack;
  HeroKingPlayerVo: HeroKingPlayerVo;
  HeroKingFightInfo: HeroKingFightInfo;
  HeroKingGroupInfo: HeroKingGroupInfo;
  getHeroKingInfoBack: getHeroKingInfoBack;
  getHeroKingGroupInfo: getHeroKingGroupInfo;
  getHeroKingGroupInfoBack: getHeroKingGroupInfoBack;
  getHeroKingVideo: getHeroKingVideo;
  getHeroKingVideoBack: getHeroKingVideoBack;
  betOnHeroKing: betOnHeroKing;
  heroKingLike: heroKingLike;
  getMyHeroKingGameInfoBack: getMyHeroKingGameInfoBack;
  getMyServerHeroKingPlayerInfoBack: getMyServerHeroKingPlayerInfoBack;
  getHeroKingReward: getHeroKingReward;
  getHeroKingRewardBack: getHeroKingRewardBack;
  heroKingCheerBack: heroKingCheerBack;
  heroKingLikeBack: heroKingLikeBack;
  HeroKingTopVo: HeroKingTopVo;
  getHeroKingTopInfoBack: getHeroKingTopInfoBack;
  CoalitionInvadedCoalitionVo: CoalitionInvadedCoalitionVo;
  getCoalitionInvadedInfoBack: getCoalitionInvadedInfoBack;
  CoalitionInvadedPlayerVo: CoalitionInvadedPlayerVo;
  getCoalitionInvadedCoalitionInfo: getCoalitionInvadedCoalitionInfo;
  getCoalitionInvadedCoalitionInfoBack: getCoalitionInvadedCoalitionInfoBack;
  coalitionInvadedPlunder: coalitionInvadedPlunder;
  coalitionInvadedPlunderBack: coalitionInvadedPlunderBack;
  getCoalitionInvadedRankInfo: getCoalitionInvadedRankInfo;
  getCoalitionInvadedRankInfoBack: getCoalitionInvadedRankInfoBack;
  getCoalitionInvadedReward: getCoalitionInvadedReward;
  getCoalitionInvadedRewardBack: getCoalitionInvadedRewardBack;
  getCoalitionInvadedEnemy: getCoalitionInvadedEnemy;
  getCoalitionInvadedEnemyBack: getCoalitionInvadedEnemyBack;
  MineOccupyInfoVO: MineOccupyInfoVO;
  MineInfoVO: MineInfoVO;
  getMineInfoBack: getMineInfoBack;
  mineFight: mineFight;
  mineFightBack: mineFightBack;
  MineScoreRankVo: MineScoreRankVo;
  MineServerScoreRankVo: MineServerScoreRankVo;
  getMineScoreRankBack: getMineScoreRankBack;
  getMineServerScoreRankBack: getMineServerScoreRankBack;
  CrossSlaveFightVo: CrossSlaveFightVo;
  SlaveFightVo: SlaveFightVo;
  CrossSlaveRankVo: CrossSlaveRankVo;
  getMySlaveInfoBack: getMySlaveInfoBack;
  getSlaveRankInfoBack: getSlaveRankInfoBack;
  getSlaveListBack: getSlaveListBack;
  getSlaveMyLoserListBack: getSlaveMyLoserListBack;
  getSlaveMyWinerListBack: getSlaveMyWinerListBack;
  getToMeSosSlaveListBack: getToMeSosSlaveListBack;
  huntSlave: huntSlave;
  saveSlave: saveSlave;
  interactSlave: interactSlave;
  pressSlave: pressSlave;
  huntSlaveBack: huntSlaveBack;
  slaveFightBack: slaveFightBack;
  saveSlaveBack: saveSlaveBack;
  interactSlaveBack: interactSlaveBack;
  pressSlaveBack: pressSlaveBack;
  sosSlave: sosSlave;
  SimpleCommonVo: SimpleCommonVo;
  getMySosSlaveListBack: getMySosSlaveListBack;
  refreshFightBuffBack: refreshFightBuffBack;
  switchFightBuff: switchFightBuff;
  /**
   * Both a part of other replies and the shape that several replies have themselves. A change to
   * it in the schema therefore does not reach those replies that repeat its fields.
   */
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
  /**
   * Its type is `object` and not an interface with fields. A look-up by this key accepts whatever
   * object is passed, and misspelt fields go unnoticed.
   */
  getInstanceReward: getInstanceReward;
  getInstancePropBack: getInstancePropBack;
  gotoNextInstanceBack: gotoNextInstanceBack;
  getFieldGuideReward: getFieldGuideReward;
  levySend: levySend;
  buyLevy: buyLevy;
  getInstanceRewardBack: getInstanceRewardBack;
  getOnHookRewardBack: getOnHookRewardBack;
  moppingBack: moppingBack;
  getFieldGuideRewardBack: getFieldGuideRewardBack;
  levySendBack: levySendBack;
  buyLevyBack: buyLevyBack;
  LookForVo: LookForVo;
  getLookForInfo: getLookForInfo;
  getLookForInfoBack: getLookForInfoBack;
  lookFor: lookFor;
  lookForBack: lookForBack;
  getLookForReward: getLookForReward;
  getLookForRewardBack: getLookForRewardBack;
  lookForSeekHelp: lookForSeekHelp;
  getMysteriousInfoBack: getMysteriousInfoBack;
  nextMysteriousBack: nextMysteriousBack;
  getMysteriousRewardBack: getMysteriousRewardBack;
  BreakEggVo: BreakEggVo;
  breakEgg: breakEgg;
  breakEggBack: breakEggBack;
  ElevenVo: ElevenVo;
  getActivityElevenInfoBack: getActivityElevenInfoBack;
  getActivityDiceInfoBack: getActivityDiceInfoBack;
  activityDiceBack: activityDiceBack;
  getActivityDiceReward: getActivityDiceReward;
  getActivityFlipCardInfoBack: getActivityFlipCardInfoBack;
  flipCardActivity: flipCardActivity;
  flipCardActivityBack: flipCardActivityBack;
  getActivityFlipCardReward: getActivityFlipCardReward;
  shootArrowActivityBack: shootArrowActivityBack;
  getActivityShootArrowReward: getActivityShootArrowReward;
  dropBoxActivity: dropBoxActivity;
  dropBoxActivityBack: dropBoxActivityBack;
  getActivityDropBoxReward: getActivityDropBoxReward;
  getActivityDiceRewardBack: getActivityDiceRewardBack;
  getActivityFlipCardRewardBack: getActivityFlipCardRewardBack;
  getActivityShootArrowRewardBack: getActivityShootArrowRewardBack;
  getActivityDropBoxRewardBack: getActivityDropBoxRewardBack;
  ActivityRecruitLogVo: ActivityRecruitLogVo;
  getActivityRecruitInfo: getActivityRecruitInfo;
  getActivityRecruitInfoBack: getActivityRecruitInfoBack;
  activityRecruitLuckDraw: activityRecruitLuckDraw;
  activityRecruitLuckDrawBack: activityRecruitLuckDrawBack;
  activityRecruitShopExchange: activityRecruitShopExchange;
  getActivityRecruitBoxReward: getActivityRecruitBoxReward;
  activityRecruitShopExchangeBack: activityRecruitShopExchangeBack;
  getActivityRecruitBoxRewardBack: getActivityRecruitBoxRewardBack;
  ActivityGrouponVo: ActivityGrouponVo;
  getActivityGrouponInfoBack: getActivityGrouponInfoBack;
  buyActivityGroupon: buyActivityGroupon;
  getActivityGrouponBox: getActivityGrouponBox;
  buyActivityGrouponBack: buyActivityGrouponBack;
  getActivityGrouponBoxBack: getActivityGrouponBoxBack;
  getActivityPuzzleInfoBack: getActivityPuzzleInfoBack;
  getActivityPuzzleTaskReward: getActivityPuzzleTaskReward;
  getActivityPuzzleTaskRewardBack: getActivityPuzzleTaskRewardBack;
  getActivityFestivalBossInfoBack: getActivityFestivalBossInfoBack;
  festivalBossFight: festivalBossFight;
  festivalBossFightBack: festivalBossFightBack;
  getFestivalBossReward: getFestivalBossReward;
  festivalBossShopBuy: festivalBossShopBuy;
  getFestivalBossRewardBack: getFestivalBossRewardBack;
  festivalBossShopBuyBack: festivalBossShopBuyBack;
  bossCommingFight: bossCommingFight;
  bossCommingFightBack: bossCommingFightBack;
  getTimeLimitActivityInfoBack: getTimeLimitActivityInfoBack;
  buyTimeLimitActivity: buyTimeLimitActivity;
  exchangeActivity: exchangeActivity;
  talentRewardActivity: talentRewardActivity;
  openServerActivity: openServerActivity;
  bugGeneralKingGift: bugGeneralKingGift;
  buyTimeLimitActivityBack: buyTimeLimitActivityBack;
  exchangeActivityBack: exchangeActivityBack;
  talentRewardActivityBack: talentRewardActivityBack;
  openServerActivityBack: openServerActivityBack;
  bugGeneralKingGiftBack: bugGeneralKingGiftBack;
  threeCountriesInfoActivityBack: threeCountriesInfoActivityBack;
  threeCountriesLuckActivityBack: threeCountriesLuckActivityBack;
  threeCountriesBoxActivity: threeCountriesBoxActivity;
  threeCountriesBoxActivityBack: threeCountriesBoxActivityBack;
  SkyDragonVo: SkyDragonVo;
  skyDragonInfoActivityBack: skyDragonInfoActivityBack;
  skyDragonTaskActivity: skyDragonTaskActivity;
  skyDragonTaskActivityBack: skyDragonTaskActivityBack;
  skyDragonActivityBack: skyDragonActivityBack;
  activitySpecialTurnInfoBack: activitySpecialTurnInfoBack;
  activitySpecialTurnBack: activitySpecialTurnBack;
  activitySpecialTurnTask: activitySpecialTurnTask;
  activitySpecialTurnTaskBack: activitySpecialTurnTaskBack;
  getMergerServerInfoBack: getMergerServerInfoBack;
  getMergerServerReward: getMergerServerReward;
  getMergerServerRankInfoBack: getMergerServerRankInfoBack;
  getNationalDayInfoBack: getNationalDayInfoBack;
  getNationalDayReward: getNationalDayReward;
  getNationalDayRankInfoBack: getNationalDayRankInfoBack;
  exchnageNationalDay: exchnageNationalDay;
  nationalDayBossFight: nationalDayBossFight;
  nationalDayBossFightBack: nationalDayBossFightBack;
  getMergerServerRewardBack: getMergerServerRewardBack;
  getNationalDayRewardBack: getNationalDayRewardBack;
  exchnageNationalDayBack: exchnageNationalDayBack;
  getNationalDayShareRewardBack: getNationalDayShareRewardBack;
  GodsItemVo: GodsItemVo;
  getGodsActivity: getGodsActivity;
  getGodsActivityBack: getGodsActivityBack;
  getGodsRankActivity: getGodsRankActivity;
  godsBuySendGiftBox: godsBuySendGiftBox;
  getGodsRankActivityBack: getGodsRankActivityBack;
  godsBuySendGiftBoxBack: godsBuySendGiftBoxBack;
  nineGiftChooser: nineGiftChooser;
  nineGiftDraw: nineGiftDraw;
  nineGiftDrawBack: nineGiftDrawBack;
  CrossActivityLimitBuyVo: CrossActivityLimitBuyVo;
  getActivityCrossInfoBack: getActivityCrossInfoBack;
  getActivityCrossDailyReward: getActivityCrossDailyReward;
  getActivityCrossTaskReward: getActivityCrossTaskReward;
  getActivityCrossTaskBoxReward: getActivityCrossTaskBoxReward;
  buyActivityCrossLimit: buyActivityCrossLimit;
  buyActivityCrossPriceGiftReward: buyActivityCrossPriceGiftReward;
  getActivityCrossDailyRewardBack: getActivityCrossDailyRewardBack;
  getActivityCrossTaskRewardBack: getActivityCrossTaskRewardBack;
  getActivityCrossTaskBoxRewardBack: getActivityCrossTaskBoxRewardBack;
  buyActivityCrossLimitBack: buyActivityCrossLimitBack;
  buyActivityCrossPriceGiftRewardBack: buyActivityCrossPriceGiftRewardBack;
  activityCrossBossFight: activityCrossBossFight;
  activityCrossBossFightBack: activityCrossBossFightBack;
  PermitLogVo: PermitLogVo;
  getPermitInfoBack: getPermitInfoBack;
  getPermitReward: getPermitReward;
  getPermitTaskReward: getPermitTaskReward;
  getPermitRewardBack: getPermitRewardBack;
  getPermitTaskRewardBack: getPermitTaskRewardBack;
  getPermitChargeRewardBack: getPermitChargeRewardBack;
  getMamonActivityInfoBack: getMamonActivityInfoBack;
  mamonActivityBack: mamonActivityBack;
  getExchangeActivityInfoBack: getExchangeActivityInfoBack;
  getWeeklyShopActivityBack: getWeeklyShopActivityBack;
  buyConnectedCoins: buyConnectedCoins;
  buyConnectedCoinsBack: buyConnectedCoinsBack;
  getRechargeRankActivityInfoBack: getRechargeRankActivityInfoBack;
  getConsumeRankActivityInfoBack: getConsumeRankActivityInfoBack;
  getSwingConsumeRankActivityInfoBack: getSwingConsumeRankActivityInfoBack;
  swingConsumeRankCheer: swingConsumeRankCheer;
  getGambleActivityInfo: getGambleActivityInfo;
  getGambleActivityInfoBack: getGambleActivityInfoBack;
  gambleActivity: gambleActivity;
  gambleActivityBack: gambleActivityBack;
  getActivityVipLimitBuyInfoBack: getActivityVipLimitBuyInfoBack;
  activityVipLimitBuyDrawBack: activityVipLimitBuyDrawBack;
  HelpBoxFriendVo: HelpBoxFriendVo;
  HelpBoxRechargeLogVo: HelpBoxRechargeLogVo;
  getHelpBoxInfoBack: getHelpBoxInfoBack;
  getHelpBoxShareReward: getHelpBoxShareReward;
  getHelpBoxShareRewardBack: getHelpBoxShareRewardBack;
  equipEquipmentSend: equipEquipmentSend;
  equipGem: equipGem;
  equipRageGem: equipRageGem;
  equipRune: equipRune;
  equipRelic: equipRelic;
  equipMagic: equipMagic;
  equipMagicWeapon: equipMagicWeapon;
  equipMatrixStone: equipMatrixStone;
  equipDragonBall: equipDragonBall;
  intensifyEquipmentSend: intensifyEquipmentSend;
  /**
   * Four similar keys have to be told apart: `intensifyEquipmentSend`,
   * `intensifyEquipmentBackSend` and the reply of each, which has one more `Back` at the end.
   */
  intensifyEquipmentBackSend: intensifyEquipmentBackSend;
  equipmentLvUpSend: equipmentLvUpSend;
  equipmentLvUpSendBack: equipmentLvUpSendBack;
  equipBreach: equipBreach;
  equipBreachBack: equipBreachBack;
  equipBreachReturn: equipBreachReturn;
  equipEnchantment: equipEnchantment;
  gemSoulLevelUp: gemSoulLevelUp;
  gemSoulLevelUpBack: gemSoulLevelUpBack;
  runeLevelUp: runeLevelUp;
  runeEnhance: runeEnhance;
  runeEnchantment: runeEnchantment;
  relicLevelUp: relicLevelUp;
  relicLevelUpReturn: relicLevelUpReturn;
  relicEnhance: relicEnhance;
  relicEnhanceReturn: relicEnhanceReturn;
  clearMagicWeapon: clearMagicWeapon;
  levelUpMagicWeapon: levelUpMagicWeapon;
  levelDownMagicWeapon: levelDownMagicWeapon;
  breakDownMagicWeapon: breakDownMagicWeapon;
  reLifeMagicWeapon: reLifeMagicWeapon;
  meltMatrixStone: meltMatrixStone;
  breakDownMatrixStone: breakDownMatrixStone;
  dragonBallEnhance: dragonBallEnhance;
  dragonBallEnhanceReturn: dragonBallEnhanceReturn;
  intensifyEquipmentSendBack: intensifyEquipmentSendBack;
  intensifyEquipmentBackSendBack: intensifyEquipmentBackSendBack;
  equipBreachReturnBack: equipBreachReturnBack;
  runeEnhanceBack: runeEnhanceBack;
  relicLevelUpBack: relicLevelUpBack;
  relicLevelUpReturnBack: relicLevelUpReturnBack;
  relicEnhanceBack: relicEnhanceBack;
  relicEnhanceReturnBack: relicEnhanceReturnBack;
  levelDownMagicWeaponBack: levelDownMagicWeaponBack;
  breakDownMagicWeaponBack: breakDownMagicWeaponBack;
  reLifeMagicWeaponBack: reLifeMagicWeaponBack;
  breakDownMatrixStoneBack: breakDownMatrixStoneBack;
  dragonBallEnhanceReturnBack: dragonBallEnhanceReturnBack;
  compoundSend: compoundSend;
  compoundSendBack: compoundSendBack;
  useItemSend: useItemSend;
  discardItem: discardItem;
  useItemSendBack: useItemSendBack;
  useEmblemFragmentsBack: useEmblemFragmentsBack;
  generalBattle: generalBattle;
  changeFormation: changeFormation;
  generalLevelUp: generalLevelUp;
  generalIntensify: generalIntensify;
  generalRebirth: generalRebirth;
  generalDegeneration: generalDegeneration;
  generalSkillLevelUp: generalSkillLevelUp;
  generalTalenLevelUp: generalTalenLevelUp;
  generalTalentReturn: generalTalentReturn;
  generalAwaken: generalAwaken;
  generalAwakenBack: generalAwakenBack;
  generalAwakenReturn: generalAwakenReturn;
  generalAwakenReturnBack: generalAwakenReturnBack;
  generalShieldLevelUp: generalShieldLevelUp;
  troopEquipLevelUp: troopEquipLevelUp;
  troopUp: troopUp;
  troopReturn: troopReturn;
  magicSkillLevelUp: magicSkillLevelUp;
  levelUpStarForceBead: levelUpStarForceBead;
  equipBattlePartner: equipBattlePartner;
  changeHelpBattleGeneral: changeHelpBattleGeneral;
  equipAide: equipAide;
  fete: fete;
  rebirth: rebirth;
  decompose: decompose;
  generalIntensifyBack: generalIntensifyBack;
  generalRebirthBack: generalRebirthBack;
  generalDegenerationBack: generalDegenerationBack;
  generalTalentReturnBack: generalTalentReturnBack;
  troopEquipLevelUpBack: troopEquipLevelUpBack;
  troopUpBack: troopUpBack;
  troopReturnBack: troopReturnBack;
  feteBack: feteBack;
  rebirthBack: rebirthBack;
  decomposeBack: decomposeBack;
  getTeamInfo: getTeamInfo;
  getTeamInfoBack: getTeamInfoBack;
  TeamRecommendLogVo: TeamRecommendLogVo;
  getTeamRecommendLogBack: getTeamRecommendLogBack;
  getTeamRecommendReward: getTeamRecommendReward;
  getTeamRecommendRewardBack: getTeamRecommendRewardBack;
  getTalentInfoBack: getTalentInfoBack;
  talentLevelUp: talentLevelUp;
  talentLevelUpBack: talentLevelUpBack;
  deedLevelUp: deedLevelUp;
  deedEnhance: deedEnhance;
  decomposeDeedBack: decomposeDeedBack;
  magicTrainInfoBack: magicTrainInfoBack;
  magicTrain: magicTrain;
  magicTrainBack: magicTrainBack;
  magicTrainMedal: magicTrainMedal;
  magicTrainMedalBack: magicTrainMedalBack;
  magicTrainMedalResetBack: magicTrainMedalResetBack;
  recruitSend: recruitSend;
  recruitSendBack: recruitSendBack;
  PoachHeroVo: PoachHeroVo;
  getPoachHeroInfoBack: getPoachHeroInfoBack;
  poachHero: poachHero;
  poachHeroBack: poachHeroBack;
  petActivate: petActivate;
  petLevelUp: petLevelUp;
  petStarUp: petStarUp;
  petEvoUp: petEvoUp;
  petSetBattle: petSetBattle;
  petPartnerActivate: petPartnerActivate;
  petActivateBack: petActivateBack;
  petLevelUpBack: petLevelUpBack;
  petStarUpBack: petStarUpBack;
  petEvoUpBack: petEvoUpBack;
  spriteUnlock: spriteUnlock;
  CorpsVo: CorpsVo;
  CorpsPlayerVo: CorpsPlayerVo;
  findCorps: findCorps;
  findCorpsBack: findCorpsBack;
  getCorpsInfoBack: getCorpsInfoBack;
  getCorpsMemberInfoBack: getCorpsMemberInfoBack;
  getCorpsRequestInfoBack: getCorpsRequestInfoBack;
  createCorps: createCorps;
  corpsRename: corpsRename;
  amendCorpsNotice: amendCorpsNotice;
  agreeJoinCorps: agreeJoinCorps;
  rejectJoinCorps: rejectJoinCorps;
  agreeJoinCorpsBack: agreeJoinCorpsBack;
  setCorpsJoinWay: setCorpsJoinWay;
  kickOutCorps: kickOutCorps;
  giveCorpsPost: giveCorpsPost;
  joinCorps: joinCorps;
  CorpsRankVo: CorpsRankVo;
  getCorpsRank: getCorpsRank;
  getCorpsRankBack: getCorpsRankBack;
  CorpsLogVo: CorpsLogVo;
  getCorpsLogBack: getCorpsLogBack;
  corpsDonate: corpsDonate;
  getCorpsDonateReward: getCorpsDonateReward;
  getCorpsShopInfoBack: getCorpsShopInfoBack;
  refreshCorpsShopBack: refreshCorpsShopBack;
  buyCorpsShop: buyCorpsShop;
  CorpsFortuneBagLogVo: CorpsFortuneBagLogVo;
  guessCorpsFortune: guessCorpsFortune;
  guessCorpsFortuneBack: guessCorpsFortuneBack;
  getCorpsFortuneLogBack: getCorpsFortuneLogBack;
  HeroStageVo: HeroStageVo;
  getCorpsHeroStageInfoBack: getCorpsHeroStageInfoBack;
  corpsHeroStage: corpsHeroStage;
  CorpsDungeonVo: CorpsDungeonVo;
  getCorpsDungeonInfoBack: getCorpsDungeonInfoBack;
  corpsDungeonFightBack: corpsDungeonFightBack;
  getCorpsDungeonReward: getCorpsDungeonReward;
  corpsBossFightBack: corpsBossFightBack;
  CorpsBossFirstVo: CorpsBossFirstVo;
  getCorpsBossInfoBack: getCorpsBossInfoBack;
  CorpsOverlordVo: CorpsOverlordVo;
  getCorpsOverlordInfoBack: getCorpsOverlordInfoBack;
  corpsDonateBack: corpsDonateBack;
  getCorpsDonateRewardBack: getCorpsDonateRewardBack;
  buyCorpsShopBack: buyCorpsShopBack;
  getCorpsFortuneRewardBack: getCorpsFortuneRewardBack;
  getCorpsDungeonRewardBack: getCorpsDungeonRewardBack;
  worshipCorpsOverlordBack: worshipCorpsOverlordBack;
  CorpsBattleCityVo: CorpsBattleCityVo;
  CorpsBattleCorpsTargetVo: CorpsBattleCorpsTargetVo;
  getCorpsBattleInfoBack: getCorpsBattleInfoBack;
  getCorpsBattleRank: getCorpsBattleRank;
  crossCorpsBattleRankInfo: crossCorpsBattleRankInfo;
  CorpsBattleRankVo: CorpsBattleRankVo;
  getCorpsBattleRankBack: getCorpsBattleRankBack;
  crossCorpsBattleRankInfoBack: crossCorpsBattleRankInfoBack;
  buyCorpsBattleCount: buyCorpsBattleCount;
  buyCrossCorpsBattleCount: buyCrossCorpsBattleCount;
  KindomDefenderVo: KindomDefenderVo;
  KindomAttackerRankVo: KindomAttackerRankVo;
  getKindomBattleInfoBack: getKindomBattleInfoBack;
  kindomBattleFightBack: kindomBattleFightBack;
  kindomBattleSkill: kindomBattleSkill;
  getKindomBattleLogBack: getKindomBattleLogBack;
  getAltarInfoBack: getAltarInfoBack;
  changeAltarType: changeAltarType;
  getAltarTaskReward: getAltarTaskReward;
  recoverAltarTask: recoverAltarTask;
  getAltarBoxReward: getAltarBoxReward;
  castAltarDailyBack: castAltarDailyBack;
  getAltarBoxRewardBack: getAltarBoxRewardBack;
  corpsBattleFight: corpsBattleFight;
  crossCorpsBattleFight: crossCorpsBattleFight;
  corpsBattleFightBack: corpsBattleFightBack;
  crossCorpsBattleFightBack: crossCorpsBattleFightBack;
  getCorpsBattleReward: getCorpsBattleReward;
  getCrossCorpsBattleReward: getCrossCorpsBattleReward;
  getCorpsBattleRewardBack: getCorpsBattleRewardBack;
  getCrossCorpsBattleRewardBack: getCrossCorpsBattleRewardBack;
  crossCorpsBattleCityInfoBack: crossCorpsBattleCityInfoBack;
  crossCorpsBattleInfoBack: crossCorpsBattleInfoBack;
  SimpleCorpsVo: SimpleCorpsVo;
  dailyDungeon: dailyDungeon;
  dailyDungeonBack: dailyDungeonBack;
  buyDailyDungeonCount: buyDailyDungeonCount;
  getDailyDungeonReward: getDailyDungeonReward;
  getEliteDungeonInfoBack: getEliteDungeonInfoBack;
  eliteDungeonFightBack: eliteDungeonFightBack;
  getEliteDungeonBoxReward: getEliteDungeonBoxReward;
  getDailyDungeonRewardBack: getDailyDungeonRewardBack;
  getEliteDungeonBoxRewardBack: getEliteDungeonBoxRewardBack;
  HistoryDungeonVo: HistoryDungeonVo;
  hdGetInfoBack: hdGetInfoBack;
  hdFight: hdFight;
  hdFightBack: hdFightBack;
  KillGeneralVo: KillGeneralVo;
  getKillGeneralInfo: getKillGeneralInfo;
  getKillGeneralInfoBack: getKillGeneralInfoBack;
  killGeneral: killGeneral;
  killGeneralBack: killGeneralBack;
  moppingKillGeneral: moppingKillGeneral;
  moppingKillGeneralBack: moppingKillGeneralBack;
  resetKillGeneral: resetKillGeneral;
  resetKillGeneralBack: resetKillGeneralBack;
  PVPPlayerVo: PVPPlayerVo;
  btGetInfoBack: btGetInfoBack;
  btRefreshBack: btRefreshBack;
  btFight: btFight;
  btFightBack: btFightBack;
  btBuyCount: btBuyCount;
  btGetReward: btGetReward;
  btGetRewardBack: btGetRewardBack;
  getRobRuneInfoBack: getRobRuneInfoBack;
  refreshRobRuneBack: refreshRobRuneBack;
  robRuneFight: robRuneFight;
  robRuneFightBack: robRuneFightBack;
  buyRobRuneTimes: buyRobRuneTimes;
  getRuneReward: getRuneReward;
  getRuneRewardBack: getRuneRewardBack;
  getRevoltInfoBack: getRevoltInfoBack;
  revoltFight: revoltFight;
  revoltFightBack: revoltFightBack;
  getRevoltBossReward: getRevoltBossReward;
  getRevoltDamageReward: getRevoltDamageReward;
  getRevoltTaskReward: getRevoltTaskReward;
  getRevoltBossRewardBack: getRevoltBossRewardBack;
  getRevoltDamageRewardBack: getRevoltDamageRewardBack;
  getRevoltTaskRewardBack: getRevoltTaskRewardBack;
  buyRevoltTimes: buyRevoltTimes;
  getWorldBossInfoBack: getWorldBossInfoBack;
  worldBossFightBack: worldBossFightBack;
  getWorldBossRewradBack: getWorldBossRewradBack;
  WildBossVO: WildBossVO;
  getWildBossInfoBack: getWildBossInfoBack;
  wildBossFight: wildBossFight;
  wildBossFightBack: wildBossFightBack;
  buyWildBossTimes: buyWildBossTimes;
  getCrossWildBossInfoBack: getCrossWildBossInfoBack;
  crossWildBossFight: crossWildBossFight;
  crossWildBossFightBack: crossWildBossFightBack;
  buyCrossWildBossTimes: buyCrossWildBossTimes;
  SecretAreaInstanceVo: SecretAreaInstanceVo;
  getSecretAreaInfoBack: getSecretAreaInfoBack;
  secretAreaFight: secretAreaFight;
  secretAreaFightBack: secretAreaFightBack;
  buySecretAreaBuff: buySecretAreaBuff;
  moppingSecretAreaBack: moppingSecretAreaBack;
  GoldenRoadShipVo: GoldenRoadShipVo;
  goldenRoadInfoBack: goldenRoadInfoBack;
  goldenRoadBattle: goldenRoadBattle;
  goldenRoadBattleBack: goldenRoadBattleBack;
  goldenRoadCrossPlayerInfo: goldenRoadCrossPlayerInfo;
  goldenRoadCrossPlayerInfoBack: goldenRoadCrossPlayerInfoBack;
  GoldenRoadFightLogVo: GoldenRoadFightLogVo;
  goldenRoadFightLogBack: goldenRoadFightLogBack;
  goldenRoadGetRewardBack: goldenRoadGetRewardBack;
  goldenRoadQuicklyWorkedBack: goldenRoadQuicklyWorkedBack;
  /**
   * The `sync…` and most `update…` keys stand for news from the server. They have no `Back` at the
   * end, so a rule that finds replies by that ending misses them.
   */
  syncPlayerLog: syncPlayerLog;
  syncPlayerInfo: syncPlayerInfo;
  syncStanceInfo: syncStanceInfo;
  syncItemInfo: syncItemInfo;
  syncFriendInfo: syncFriendInfo;
  syncTriggerTask: syncTriggerTask;
  updateTimeLimitTask: updateTimeLimitTask;
  updateAlterTask: updateAlterTask;
  /**
   * Ends like a reply but stands among the updates; go by the key and not by the ending when
   * choosing a handler.
   */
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
  getRechargeActivityInfoBack: getRechargeActivityInfoBack;
  getActivityDataBack: getActivityDataBack;
  getActivityData2Back: getActivityData2Back;
  getTotalRechargeActivityInfo: getTotalRechargeActivityInfo;
  getTotalRechargeActivityInfoBack: getTotalRechargeActivityInfoBack;
  getConsumeActivityInfoBack: getConsumeActivityInfoBack;
  getGrowthFundReward: getGrowthFundReward;
  getActivityRechargeContinuityReward: getActivityRechargeContinuityReward;
  getActivityRechargeSingleReward: getActivityRechargeSingleReward;
  getTotalRechargeActivityReward: getTotalRechargeActivityReward;
  getTotalRecharge2Reward: getTotalRecharge2Reward;
  getSuperTotalDaysReward: getSuperTotalDaysReward;
  getConsumeActivityReward: getConsumeActivityReward;
  getMonthCardReward: getMonthCardReward;
  getResGiftsReward: getResGiftsReward;
  getResGiftsFirstReward: getResGiftsFirstReward;
  getSuperFundReward: getSuperFundReward;
  activityFirstRechargeGift: activityFirstRechargeGift;
  getInnActivity: getInnActivity;
  getGrowthFundRewardBack: getGrowthFundRewardBack;
  getActivityRechargeContinuityRewardBack: getActivityRechargeContinuityRewardBack;
  getActivityRechargeSingleRewardBack: getActivityRechargeSingleRewardBack;
  getTotalRechargeActivityRewardBack: getTotalRechargeActivityRewardBack;
  getTotalRecharge2RewardBack: getTotalRecharge2RewardBack;
  getSuperTotalDaysRewardBack: getSuperTotalDaysRewardBack;
  getConsumeActivityRewardBack: getConsumeActivityRewardBack;
  getMonthCardRewardBack: getMonthCardRewardBack;
  getResGiftsRewardBack: getResGiftsRewardBack;
  getResGiftsFirstRewardBack: getResGiftsFirstRewardBack;
  getSuperFundRewardBack: getSuperFundRewardBack;
  activityFirstRechargeGiftBack: activityFirstRechargeGiftBack;
  getInnActivityBack: getInnActivityBack;
  /**
   * Referred to by a large share of the replies, so a new field in the schema shows up in their
   * rewards at once.
   */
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
  /**
   * The one pair with an underscore, this key and `shop_BuyBack`. Code that derives names from a
   * pattern has to keep it.
   */
  shop_Buy: shop_Buy;
  ShopRecordVo: ShopRecordVo;
  getShopRecord: getShopRecord;
  getShopRecordBack: getShopRecordBack;
  recharge: recharge;
  rechargeBack: rechargeBack;
  rechargeOrder: rechargeOrder;
  rechargeOrderBack: rechargeOrderBack;
  superStoneShopBuy: superStoneShopBuy;
  buyMagicShop: buyMagicShop;
  weeklyShopActivity: weeklyShopActivity;
  buySuperKac: buySuperKac;
  buyZeroGift: buyZeroGift;
  buyLevelGift: buyLevelGift;
  getDiamondInvestReward: getDiamondInvestReward;
  shop_BuyBack: shop_BuyBack;
  superStoneShopBuyBack: superStoneShopBuyBack;
  buyMagicShopBack: buyMagicShopBack;
  weeklyShopActivityBack: weeklyShopActivityBack;
  buySuperKacBack: buySuperKacBack;
  buyZeroGiftBack: buyZeroGiftBack;
  buyLevelGiftBack: buyLevelGiftBack;
  getDiamondInvestRewardBack: getDiamondInvestRewardBack;
  SimplePlayerVo: SimplePlayerVo;
  findUser: findUser;
  findUserBack: findUserBack;
  requestFriend: requestFriend;
  agreeRequestFriend: agreeRequestFriend;
  rejectRequestFriend: rejectRequestFriend;
  removeFriend: removeFriend;
  givePrestige: givePrestige;
  receivePrestige: receivePrestige;
  agreeRequestFriendBack: agreeRequestFriendBack;
  getRequestFriendInfoBack: getRequestFriendInfoBack;
  getFriendInfoBack: getFriendInfoBack;
  getBlacklistBack: getBlacklistBack;
  addBlacklist: addBlacklist;
  removeBlacklist: removeBlacklist;
  topFriend: topFriend;
  cancelTopFriend: cancelTopFriend;
  givePrestigeBack: givePrestigeBack;
  receivePrestigeBack: receivePrestigeBack;
  GameMessageVo: GameMessageVo;
  getGameMessageBack: getGameMessageBack;
  /**
   * Spelt differently from `readGameMessage` and `deleteGameMessage`. The key has to be written
   * exactly like this, or the look-up does not compile.
   */
  getGameRessageReward: getGameRessageReward;
  getGameRessageRewardBack: getGameRessageRewardBack;
  readGameMessage: readGameMessage;
  deleteGameMessage: deleteGameMessage;
  chatSend: chatSend;
  getChatMessage: getChatMessage;
  getChatMessageBack: getChatMessageBack;
  RankVo: RankVo;
  getRankInfo: getRankInfo;
  getRankInfoBack: getRankInfoBack;
  worship: worship;
  worshipBack: worshipBack;
  getWelfareRecordBack: getWelfareRecordBack;
  BazaarExchangeVo: BazaarExchangeVo;
  getBazaarExchangeInfoBack: getBazaarExchangeInfoBack;
  bazaarExchange: bazaarExchange;
  bazaarExchangeBack: bazaarExchangeBack;
  getTotalSignInReward: getTotalSignInReward;
  luckRoulette: luckRoulette;
  luckRouletteBack: luckRouletteBack;
  getLuckRouletteScoreReward: getLuckRouletteScoreReward;
  getVipDailyGift: getVipDailyGift;
  onlineTurnBack: onlineTurnBack;
  signInBack: signInBack;
  getTotalSignInRewardBack: getTotalSignInRewardBack;
  emperorFeastBack: emperorFeastBack;
  getLuckRouletteScoreRewardBack: getLuckRouletteScoreRewardBack;
  getVipDailyGiftBack: getVipDailyGiftBack;
  getInstanceGoldRewardBack: getInstanceGoldRewardBack;
  getShareRewardBack: getShareRewardBack;
  getSevenDayInfoBack: getSevenDayInfoBack;
  getSevenDayTaskReward: getSevenDayTaskReward;
  getSevenDayTaskRewardBack: getSevenDayTaskRewardBack;
  getOpenRank: getOpenRank;
  getOpenRankBack: getOpenRankBack;
}
