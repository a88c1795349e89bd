import type {
  BulletRow,
  EffectRow,
  InstanceCityRow,
  InstanceConditionRow,
  InstancePropRow,
  ModelRow,
  OccupationRow,
  OnhookMapRow,
  SkillRow,
  TeamNPCRow,
  VfxRow,
} from './rows/battle';
import type {
  ActivityConfigRow,
  ActivityDiceRow,
  ActivityDiceTaskRow,
  ActivityElevenRow,
  ActivityGrouponBoxRow,
  ActivityGrouponRow,
  ActivityMergerServerRow,
  ActivityNationalDayRow,
  ActivityPermitChargeRow,
  ActivityPermitRow,
  ActivityPermitTaskRow,
  BossCommingRow,
  BossCommingStageRow,
  ConsumeRankRow,
  ConsumeRankWingRow,
  CrossActivityBossRow,
  CrossActivityDailyRewardRow,
  CrossActivityLimitBuyRow,
  CrossActivityPriceGiftRow,
  CrossActivityPriceTaskBoxRow,
  CrossActivityPriceTaskRow,
  CrossActivityRow,
  DiamondInvestRow,
  ExchangeActivityRow,
  ExchangeRow,
  FestivalBossBoxRow,
  FestivalBossRankRow,
  FestivalBossRow,
  FestivalBossShopRow,
  FestivalWelfareRow,
  FlipCardRow,
  FlipCardTaskRow,
  FlySkyGiftRow,
  GambleRow,
  GeneralKingGiftRow,
  GeneralKingRewardRow,
  GodsActivityRow,
  GrowthFundRow,
  HeroKingComTittleRow,
  InnRewardActivityRow,
  LevelGiftRow,
  LimitActivityConfigRow,
  LookforRow,
  LookforShowRow,
  LoopGiftRow,
  LuckyRouletteRow,
  MagicShopRow,
  MamonActivityRow,
  NationaldayShareRow,
  NationnaldayShopRow,
  NineGiftRow,
  OnlineTurnRow,
  OpenRankNamesRow,
  OpenRankRow,
  PrizeClawRow,
  PuzzleActivityTaskRow,
  RechargeActivityRow,
  RechargeRankRow,
  RecruitActivityBoxRow,
  RecruitActivityDropRow,
  RecruitActivityRow,
  RecruitActivityShopRow,
  SevendayNameRow,
  SevendayRow,
  SignInRewardRow,
  SkyDragonTaskRow,
  SpecialTurnRow,
  SpecialTurnTaskRow,
  SuperFundRow,
  SuperRechargeDayRow,
  SuperStoneShopRow,
  TalentRewardRow,
  ThreeCountriesRow,
  TitleGiftRow,
  VipLimitBuyDrawRow,
  VipLimitBuyRow,
  VipSupplyGiftRow,
  ZeroGiftRow,
} from './rows/events';
import type {
  CompoundRow,
  DecomposeRow,
  DragonBallEnhanceRow,
  DragonBallLocationRow,
  DragonBallRow,
  EquipBreachRow,
  EquipEnchantmentMasterRow,
  EquipEnchantmentRow,
  EquipMasterRow,
  EquipmentRow,
  EquipmentStrengtheningCostRow,
  EquipmentStrengtheningRow,
  EquipSuitRow,
  GemRow,
  GemSoulRow,
  ItemRow,
  MagicRow,
  MagicWeaponClearRow,
  MagicWeaponEnhanceRow,
  MagicWeaponRow,
  MatrixMasterRow,
  MatrixStoneRow,
  RelicEnhanceRow,
  RelicRow,
  RuneEnchantmentRow,
  RuneEnhanceRow,
  RuneLevelRow,
  RuneRow,
} from './rows/gear';
import type {
  EmblemLevelRow,
  FightFriendRow,
  GeneralAidePropRow,
  GeneralAideSiteRow,
  GeneralAwakenRow,
  GeneralIntensifyRow,
  GeneralLevelRow,
  GeneralRow,
  GeneralShieldRow,
  GeneralTalentRow,
  MagicSkillLevelRow,
  PartnerRow,
  SeeGeneralRow,
  StarPowerNameRow,
  StarPowerRow,
  TroopEquipRow,
  TroopRow,
  TroopTypeRow,
} from './rows/heroes';
import type {
  CityGiftRow,
  CityRankRow,
  CityRow,
  CoalitionInvadedAwardRow,
  CorpsBossRow,
  CorpsDonateRewardRow,
  CorpsDonateRow,
  CorpsDungeonRow,
  CorpsLogRow,
  CorpsPositionRow,
  CorpsRow,
  CorpsShopRow,
  CrossCorpsBattleCityRankRow,
  CrossCorpsBattleCityRow,
  LegionNoticeRow,
  PoachHeroRow,
} from './rows/legion';
import type {
  AltarLevelRow,
  AltarRow,
  AltarTaskRow,
  ArenaRankAwardRow,
  CrossWildBossRow,
  DailyDungeonRow,
  DailyDungeonTypeRow,
  EliteDungeonRow,
  GloryTeamRankAwardRow,
  GoldenRoadRow,
  HelpBoxRewardRow,
  HelpBoxTimesRewardRow,
  HistoryDungeonRow,
  KillGeneralRow,
  KillGeneralTypeRow,
  KindomBattleRankRewardRow,
  MaterialsInstanceRow,
  MineRankAwardRow,
  MineRow,
  MineShopRow,
  MysteriousRow,
  RevoltBossAwardRow,
  RevoltDamageAwardRow,
  RevoltRankAwardRow,
  RevoltRow,
  RevoltTaskRow,
  RuneTreasureRow,
  ScoreArenaDanRow,
  ScoreArenaScoreRow,
  SecretAreaBuffRow,
  SecretAreaRewardRow,
  SecretAreaRow,
  SlaveFightRankRow,
  SlaveFightRow,
  SpriteRefiningRow,
  SpriteRow,
  SpriteUpLvRow,
  TopBattlefieldRankAwardRow,
  WildBossRow,
  WorldBossRankAwardRow,
  WorldBossRow,
} from './rows/modes';
import type {
  AdvertisingRow,
  ChargeRow,
  ConfigRow,
  ExperienceRow,
  FieldGuideRow,
  FunctionOpenRow,
  GameLogRow,
  ItemGetWayRow,
  LanguageRow,
  MailRow,
  MsgTemplateRow,
  NameRow,
  PlayerLevelRow,
  PlayerTitleRow,
  RecruitRow,
  ShopRow,
  StrongerRow,
  SubscribeRow,
  TaskRow,
  TeamRecommendRow,
  TimeLimitTaskRow,
  TitleRow,
  VipRow,
} from './rows/role';
import type {
  DeedEnhanceRow,
  DeedRow,
  FeteMasterRow,
  FeteRow,
  MagicTrainPointRow,
  MagicTrainRow,
  PetIntensifyRow,
  PetLevelRow,
  PetPartnerRow,
  PetRow,
  TalentLevelRow,
  TalentRow,
} from './rows/support';

export type * from './rows/base';
export type * from './rows/battle';
export type * from './rows/events';
export type * from './rows/gear';
export type * from './rows/heroes';
export type * from './rows/legion';
export type * from './rows/modes';
export type * from './rows/role';
export type * from './rows/support';

/** Table name → type of its rows. */
export interface Tables {
  ActivityConfigs: ActivityConfigRow;
  ActivityDiceTasks: ActivityDiceTaskRow;
  ActivityDices: ActivityDiceRow;
  ActivityElevens: ActivityElevenRow;
  ActivityGrouponBoxs: ActivityGrouponBoxRow;
  ActivityGroupons: ActivityGrouponRow;
  ActivityMergerServers: ActivityMergerServerRow;
  ActivityNationalDays: ActivityNationalDayRow;
  ActivityPermitCharges: ActivityPermitChargeRow;
  ActivityPermitTasks: ActivityPermitTaskRow;
  ActivityPermits: ActivityPermitRow;
  Advertisings: AdvertisingRow;
  AltarLevels: AltarLevelRow;
  AltarTasks: AltarTaskRow;
  Altars: AltarRow;
  ArenaRankAwards: ArenaRankAwardRow;
  BossCommingStages: BossCommingStageRow;
  BossCommings: BossCommingRow;
  Bullets: BulletRow;
  Charges: ChargeRow;
  CityGifts: CityGiftRow;
  CityRanks: CityRankRow;
  Citys: CityRow;
  CoalitionInvadedAwards: CoalitionInvadedAwardRow;
  Compounds: CompoundRow;
  Configs: ConfigRow;
  ConsumeRankWings: ConsumeRankWingRow;
  ConsumeRanks: ConsumeRankRow;
  CorpsBosss: CorpsBossRow;
  CorpsDonateRewards: CorpsDonateRewardRow;
  CorpsDonates: CorpsDonateRow;
  CorpsDungeons: CorpsDungeonRow;
  CorpsLogs: CorpsLogRow;
  CorpsPositions: CorpsPositionRow;
  CorpsShops: CorpsShopRow;
  Corpss: CorpsRow;
  CrossActivityBosss: CrossActivityBossRow;
  CrossActivityDailyRewards: CrossActivityDailyRewardRow;
  CrossActivityLimitBuys: CrossActivityLimitBuyRow;
  CrossActivityPriceGifts: CrossActivityPriceGiftRow;
  CrossActivityPriceTaskBoxs: CrossActivityPriceTaskBoxRow;
  CrossActivityPriceTasks: CrossActivityPriceTaskRow;
  CrossActivitys: CrossActivityRow;
  CrossCorpsBattleCityRanks: CrossCorpsBattleCityRankRow;
  CrossCorpsBattleCitys: CrossCorpsBattleCityRow;
  CrossWildBosss: CrossWildBossRow;
  DailyDungeonTypes: DailyDungeonTypeRow;
  DailyDungeons: DailyDungeonRow;
  Decomposes: DecomposeRow;
  DeedEnhances: DeedEnhanceRow;
  Deeds: DeedRow;
  DiamondInvests: DiamondInvestRow;
  DragonBallEnhances: DragonBallEnhanceRow;
  DragonBallLocations: DragonBallLocationRow;
  DragonBalls: DragonBallRow;
  Effects: EffectRow;
  EliteDungeons: EliteDungeonRow;
  EmblemLevels: EmblemLevelRow;
  EquipBreachs: EquipBreachRow;
  EquipEnchantMasters: EquipMasterRow;
  EquipEnchantmentMasters: EquipEnchantmentMasterRow;
  EquipEnchantments: EquipEnchantmentRow;
  EquipLVMasters: EquipMasterRow;
  EquipSuits: EquipSuitRow;
  EquipmentStrengtheningCosts: EquipmentStrengtheningCostRow;
  EquipmentStrengthenings: EquipmentStrengtheningRow;
  Equipments: EquipmentRow;
  ExchangeActivitys: ExchangeActivityRow;
  Exchanges: ExchangeRow;
  Experiences: ExperienceRow;
  FestivalBossBoxs: FestivalBossBoxRow;
  FestivalBossRanks: FestivalBossRankRow;
  FestivalBossShops: FestivalBossShopRow;
  FestivalBosss: FestivalBossRow;
  FestivalWelfares: FestivalWelfareRow;
  FeteMasters: FeteMasterRow;
  Fetes: FeteRow;
  FieldGuides: FieldGuideRow;
  FightFriends: FightFriendRow;
  FlipCardTasks: FlipCardTaskRow;
  FlipCards: FlipCardRow;
  FlySkyGifts: FlySkyGiftRow;
  FunctionOpens: FunctionOpenRow;
  Gambles: GambleRow;
  GameLogs: GameLogRow;
  GemSouls: GemSoulRow;
  Gems: GemRow;
  GeneralAideProps: GeneralAidePropRow;
  GeneralAideSites: GeneralAideSiteRow;
  GeneralAwakens: GeneralAwakenRow;
  GeneralIntensifys: GeneralIntensifyRow;
  GeneralKingGifts: GeneralKingGiftRow;
  GeneralKingRewards: GeneralKingRewardRow;
  GeneralLevels: GeneralLevelRow;
  GeneralShields: GeneralShieldRow;
  GeneralTalents: GeneralTalentRow;
  Generals: GeneralRow;
  GloryTeamRankAwards: GloryTeamRankAwardRow;
  GodsActivitys: GodsActivityRow;
  GoldenRoads: GoldenRoadRow;
  GrowthFunds: GrowthFundRow;
  HelpBoxRewards: HelpBoxRewardRow;
  HelpBoxTimesRewards: HelpBoxTimesRewardRow;
  HeroKingComTittles: HeroKingComTittleRow;
  HistoryDungeons: HistoryDungeonRow;
  InnRewardActivitys: InnRewardActivityRow;
  InstanceCitys: InstanceCityRow;
  InstanceConditions: InstanceConditionRow;
  InstanceProps: InstancePropRow;
  ItemGetWays: ItemGetWayRow;
  Items: ItemRow;
  KillGeneralTypes: KillGeneralTypeRow;
  KillGenerals: KillGeneralRow;
  KindomBattleRankRewards: KindomBattleRankRewardRow;
  Languages: LanguageRow;
  LegionNotices: LegionNoticeRow;
  LevelGifts: LevelGiftRow;
  LimitActivityConfigs: LimitActivityConfigRow;
  LookforShows: LookforShowRow;
  Lookfors: LookforRow;
  LoopGifts: LoopGiftRow;
  LuckyRoulettes: LuckyRouletteRow;
  MagicShops: MagicShopRow;
  MagicSkillLevels: MagicSkillLevelRow;
  MagicTrainPoints: MagicTrainPointRow;
  MagicTrains: MagicTrainRow;
  MagicWeaponClears: MagicWeaponClearRow;
  MagicWeaponEnhances: MagicWeaponEnhanceRow;
  MagicWeapons: MagicWeaponRow;
  Magics: MagicRow;
  Mails: MailRow;
  MamonActivitys: MamonActivityRow;
  MaterialsInstances: MaterialsInstanceRow;
  MatrixMasters: MatrixMasterRow;
  MatrixStones: MatrixStoneRow;
  MineRankAwards: MineRankAwardRow;
  MineShops: MineShopRow;
  Mines: MineRow;
  Models: ModelRow;
  MsgTemplates: MsgTemplateRow;
  Mysteriouss: MysteriousRow;
  Names: NameRow;
  NationaldayShares: NationaldayShareRow;
  NationnaldayShops: NationnaldayShopRow;
  NineGifts: NineGiftRow;
  Occupations: OccupationRow;
  OnhookMaps: OnhookMapRow;
  OnlineTurns: OnlineTurnRow;
  OpenRankNamess: OpenRankNamesRow;
  OpenRanks: OpenRankRow;
  Partners: PartnerRow;
  PetIntensifys: PetIntensifyRow;
  PetLevels: PetLevelRow;
  PetPartners: PetPartnerRow;
  Pets: PetRow;
  PlayerLevels: PlayerLevelRow;
  PlayerTitles: PlayerTitleRow;
  PoachHeros: PoachHeroRow;
  PrizeClaws: PrizeClawRow;
  PuzzleActivityTasks: PuzzleActivityTaskRow;
  RechargeActivitys: RechargeActivityRow;
  RechargeRanks: RechargeRankRow;
  RecruitActivityBoxs: RecruitActivityBoxRow;
  RecruitActivityDrops: RecruitActivityDropRow;
  RecruitActivityShops: RecruitActivityShopRow;
  RecruitActivitys: RecruitActivityRow;
  Recruits: RecruitRow;
  RelicEnhances: RelicEnhanceRow;
  Relics: RelicRow;
  RevoltBossAwards: RevoltBossAwardRow;
  RevoltDamageAwards: RevoltDamageAwardRow;
  RevoltRankAwards: RevoltRankAwardRow;
  RevoltTasks: RevoltTaskRow;
  Revolts: RevoltRow;
  RuneEnchantments: RuneEnchantmentRow;
  RuneEnhances: RuneEnhanceRow;
  RuneLevels: RuneLevelRow;
  RuneTreasures: RuneTreasureRow;
  Runes: RuneRow;
  ScoreArenaDans: ScoreArenaDanRow;
  ScoreArenaScores: ScoreArenaScoreRow;
  SecretAreaBuffs: SecretAreaBuffRow;
  SecretAreaRewards: SecretAreaRewardRow;
  SecretAreas: SecretAreaRow;
  SeeGenerals: SeeGeneralRow;
  SevendayNames: SevendayNameRow;
  Sevendays: SevendayRow;
  Shops: ShopRow;
  SignInRewards: SignInRewardRow;
  Skills: SkillRow;
  SkyDragonTasks: SkyDragonTaskRow;
  SlaveFightRanks: SlaveFightRankRow;
  SlaveFights: SlaveFightRow;
  SpecialTurnTasks: SpecialTurnTaskRow;
  SpecialTurns: SpecialTurnRow;
  SpriteRefinings: SpriteRefiningRow;
  SpriteUpLvs: SpriteUpLvRow;
  Sprites: SpriteRow;
  StarPowerNames: StarPowerNameRow;
  StarPowers: StarPowerRow;
  Strongers: StrongerRow;
  Subscribes: SubscribeRow;
  SuperFunds: SuperFundRow;
  SuperRechargeDays: SuperRechargeDayRow;
  SuperStoneShops: SuperStoneShopRow;
  TalentLevels: TalentLevelRow;
  TalentRewards: TalentRewardRow;
  Talents: TalentRow;
  Tasks: TaskRow;
  TeamNPCs: TeamNPCRow;
  TeamRecommends: TeamRecommendRow;
  ThreeCountriess: ThreeCountriesRow;
  TimeLimitTasks: TimeLimitTaskRow;
  TitleGifts: TitleGiftRow;
  Titles: TitleRow;
  TopBattlefieldRankAwards: TopBattlefieldRankAwardRow;
  TroopEquips: TroopEquipRow;
  TroopTypes: TroopTypeRow;
  Troops: TroopRow;
  Vfxs: VfxRow;
  VipLimitBuyDraws: VipLimitBuyDrawRow;
  VipLimitBuys: VipLimitBuyRow;
  VipSupplyGifts: VipSupplyGiftRow;
  Vips: VipRow;
  WildBosss: WildBossRow;
  WorldBossRankAwards: WorldBossRankAwardRow;
  WorldBosss: WorldBossRow;
  ZeroGifts: ZeroGiftRow;
}

export type TableName = keyof Tables;
/** A table: rows keyed by id, whole-number keys first. */
export type Table<R> = Record<string | number, R>;
/** All tables as they come out of the archive; a table that is not there is absent. */
export type TablesRecord = { [N in TableName]?: Table<Tables[N]> };
