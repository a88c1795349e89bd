/*
 * Brings the tables together under their names and exports the set that the game is to use. Each
 * module builds its rows when it is imported, `cities` giving four tables and the others one each.
 * The choice between the usual set and the one in hundredths is made once, while this module
 * loads, from `game.unit`. A unit other than 1 must therefore be set before the first import; a
 * later change leaves `tables` as it was.
 */
import { game } from '~/data/lookups/game';
import type { TablesRecord } from '~/data/rows';
import ActivityDices from './ActivityDices';
import ActivityDiceTasks from './ActivityDiceTasks';
import ActivityElevens from './ActivityElevens';
import ActivityGrouponBoxs from './ActivityGrouponBoxs';
import ActivityGroupons from './ActivityGroupons';
import ActivityMergerServers from './ActivityMergerServers';
import ActivityNationalDays from './ActivityNationalDays';
import ActivityPermitCharges from './ActivityPermitCharges';
import ActivityPermits from './ActivityPermits';
import ActivityPermitTasks from './ActivityPermitTasks';
import Advertisings from './Advertisings';
import AltarLevels from './AltarLevels';
import Altars from './Altars';
import AltarTasks from './AltarTasks';
import ArenaRankAwards from './ArenaRankAwards';
import BossCommingStages from './BossCommingStages';
import BossCommings from './BossCommings';
import Bullets from './Bullets';
import Charges from './Charges';
import CoalitionInvadedAwards from './CoalitionInvadedAwards';
import Compounds from './Compounds';
import Configs from './Configs';
import ConsumeRanks from './ConsumeRanks';
import ConsumeRankWings from './ConsumeRankWings';
import CorpsBosss from './CorpsBosss';
import CorpsDonateRewards from './CorpsDonateRewards';
import CorpsDonates from './CorpsDonates';
import CorpsDungeons from './CorpsDungeons';
import CorpsLogs from './CorpsLogs';
import CorpsPositions from './CorpsPositions';
import CorpsShops from './CorpsShops';
import Corpss from './Corpss';
import CrossActivityBosss from './CrossActivityBosss';
import CrossActivityDailyRewards from './CrossActivityDailyRewards';
import CrossActivityLimitBuys from './CrossActivityLimitBuys';
import CrossActivityPriceGifts from './CrossActivityPriceGifts';
import CrossActivityPriceTaskBoxs from './CrossActivityPriceTaskBoxs';
import CrossActivityPriceTasks from './CrossActivityPriceTasks';
import CrossActivitys from './CrossActivitys';
import CrossWildBosss from './CrossWildBosss';
import { CityRanks, Citys, CrossCorpsBattleCityRanks, CrossCorpsBattleCitys } from './cities';
import DailyDungeons from './DailyDungeons';
import DailyDungeonTypes from './DailyDungeonTypes';
import Decomposes from './Decomposes';
import DeedEnhances from './DeedEnhances';
import Deeds from './Deeds';
import DiamondInvests from './DiamondInvests';
import DragonBallEnhances from './DragonBallEnhances';
import DragonBallLocations from './DragonBallLocations';
import DragonBalls from './DragonBalls';
import Effects from './Effects';
import EliteDungeons from './EliteDungeons';
import EmblemLevels from './EmblemLevels';
import EquipBreachs from './EquipBreachs';
import EquipEnchantMasters from './EquipEnchantMasters';
import EquipEnchantmentMasters from './EquipEnchantmentMasters';
import EquipEnchantments from './EquipEnchantments';
import EquipLVMasters from './EquipLVMasters';
import EquipmentStrengtheningCosts from './EquipmentStrengtheningCosts';
import EquipmentStrengthenings from './EquipmentStrengthenings';
import Equipments from './Equipments';
import EquipSuits from './EquipSuits';
import ExchangeActivitys from './ExchangeActivitys';
import Exchanges from './Exchanges';
import Experiences from './Experiences';
import FestivalBossBoxs from './FestivalBossBoxs';
import FestivalBossRanks from './FestivalBossRanks';
import FestivalBossShops from './FestivalBossShops';
import FestivalBosss from './FestivalBosss';
import FestivalWelfares from './FestivalWelfares';
import FeteMasters from './FeteMasters';
import Fetes from './Fetes';
import FieldGuides from './FieldGuides';
import FightFriends from './FightFriends';
import FlipCards from './FlipCards';
import FlipCardTasks from './FlipCardTasks';
import FlySkyGifts from './FlySkyGifts';
import FunctionOpens from './FunctionOpens';
import Gambles from './Gambles';
import GameLogs from './GameLogs';
import GemSouls from './GemSouls';
import Gems from './Gems';
import GeneralAideProps from './GeneralAideProps';
import GeneralAideSites from './GeneralAideSites';
import GeneralAwakens from './GeneralAwakens';
import GeneralIntensifys from './GeneralIntensifys';
import GeneralKingGifts from './GeneralKingGifts';
import GeneralKingRewards from './GeneralKingRewards';
import GeneralLevels from './GeneralLevels';
import GeneralShields from './GeneralShields';
import Generals from './Generals';
import GeneralTalents from './GeneralTalents';
import GloryTeamRankAwards from './GloryTeamRankAwards';
import GodsActivitys from './GodsActivitys';
import GoldenRoads from './GoldenRoads';
import GrowthFunds from './GrowthFunds';
import HelpBoxRewards from './HelpBoxRewards';
import HelpBoxTimesRewards from './HelpBoxTimesRewards';
import HeroKingComTittles from './HeroKingComTittles';
import HistoryDungeons from './HistoryDungeons';
import { inHundredths } from './hundredths';
import InnRewardActivitys from './InnRewardActivitys';
import InstanceCitys from './InstanceCitys';
import InstanceProps from './InstanceProps';
import ItemGetWays from './ItemGetWays';
import Items from './Items';
import KillGenerals from './KillGenerals';
import KindomBattleRankRewards from './KindomBattleRankRewards';
import Languages from './Languages';
import LegionNotices from './LegionNotices';
import LimitActivityConfigs from './LimitActivityConfigs';
import LookforShows from './LookforShows';
import Lookfors from './Lookfors';
import LoopGifts from './LoopGifts';
import LuckyRoulettes from './LuckyRoulettes';
import MagicShops from './MagicShops';
import MagicSkillLevels from './MagicSkillLevels';
import Magics from './Magics';
import MagicTrainPoints from './MagicTrainPoints';
import MagicTrains from './MagicTrains';
import MagicWeaponClears from './MagicWeaponClears';
import MagicWeaponEnhances from './MagicWeaponEnhances';
import MagicWeapons from './MagicWeapons';
import Mails from './Mails';
import MamonActivitys from './MamonActivitys';
import MatrixMasters from './MatrixMasters';
import MatrixStones from './MatrixStones';
import MineRankAwards from './MineRankAwards';
import MineShops from './MineShops';
import Mines from './Mines';
import Models from './Models';
import MsgTemplates from './MsgTemplates';
import Mysteriouss from './Mysteriouss';
import Names from './Names';
import NationaldayShares from './NationaldayShares';
import NationnaldayShops from './NationnaldayShops';
import NineGifts from './NineGifts';
import Occupations from './Occupations';
import OnhookMaps from './OnhookMaps';
import OnlineTurns from './OnlineTurns';
import OpenRankNamess from './OpenRankNamess';
import OpenRanks from './OpenRanks';
import Partners from './Partners';
import PetIntensifys from './PetIntensifys';
import PetLevels from './PetLevels';
import PetPartners from './PetPartners';
import Pets from './Pets';
import PlayerLevels from './PlayerLevels';
import PlayerTitles from './PlayerTitles';
import PoachHeros from './PoachHeros';
import PrizeClaws from './PrizeClaws';
import PuzzleActivityTasks from './PuzzleActivityTasks';
import RechargeActivitys from './RechargeActivitys';
import RechargeRanks from './RechargeRanks';
import RecruitActivityBoxs from './RecruitActivityBoxs';
import RecruitActivityDrops from './RecruitActivityDrops';
import RecruitActivityShops from './RecruitActivityShops';
import RecruitActivitys from './RecruitActivitys';
import Recruits from './Recruits';
import RelicEnhances from './RelicEnhances';
import Relics from './Relics';
import RevoltBossAwards from './RevoltBossAwards';
import RevoltDamageAwards from './RevoltDamageAwards';
import RevoltRankAwards from './RevoltRankAwards';
import Revolts from './Revolts';
import RevoltTasks from './RevoltTasks';
import RuneEnchantments from './RuneEnchantments';
import RuneEnhances from './RuneEnhances';
import RuneLevels from './RuneLevels';
import Runes from './Runes';
import RuneTreasures from './RuneTreasures';
import ScoreArenaDans from './ScoreArenaDans';
import ScoreArenaScores from './ScoreArenaScores';
import SecretAreaBuffs from './SecretAreaBuffs';
import SecretAreaRewards from './SecretAreaRewards';
import SecretAreas from './SecretAreas';
import SeeGenerals from './SeeGenerals';
import SevendayNames from './SevendayNames';
import Sevendays from './Sevendays';
import Shops from './Shops';
import SignInRewards from './SignInRewards';
import Skills from './Skills';
import SkyDragonTasks from './SkyDragonTasks';
import SlaveFightRanks from './SlaveFightRanks';
import SlaveFights from './SlaveFights';
import SpecialTurns from './SpecialTurns';
import SpecialTurnTasks from './SpecialTurnTasks';
import StarPowerNames from './StarPowerNames';
import StarPowers from './StarPowers';
import Strongers from './Strongers';
import Subscribes from './Subscribes';
import SuperFunds from './SuperFunds';
import SuperRechargeDays from './SuperRechargeDays';
import SuperStoneShops from './SuperStoneShops';
import TalentLevels from './TalentLevels';
import TalentRewards from './TalentRewards';
import Talents from './Talents';
import Tasks from './Tasks';
import TeamNPCs from './TeamNPCs';
import TeamRecommends from './TeamRecommends';
import ThreeCountriess from './ThreeCountriess';
import TimeLimitTasks from './TimeLimitTasks';
import TitleGifts from './TitleGifts';
import Titles from './Titles';
import TopBattlefieldRankAwards from './TopBattlefieldRankAwards';
import Vfxs from './Vfxs';
import VipLimitBuyDraws from './VipLimitBuyDraws';
import VipLimitBuys from './VipLimitBuys';
import VipSupplyGifts from './VipSupplyGifts';
import Vips from './Vips';
import WildBosss from './WildBosss';
import WorldBossRankAwards from './WorldBossRankAwards';
import WorldBosss from './WorldBosss';
import ZeroGifts from './ZeroGifts';

/**
 * The imported names serve as keys, and `checkTables` and `inHundredths` find tables by them, so
 * renaming an import here renames its table. A new table needs both an import and an entry.
 * `satisfies` checks the rows against their types yet keeps the exact set of keys, so a table
 * listed here is known to be present, where `TablesRecord` alone would not promise it. That is
 * also why the result of `inHundredths` is cast back below. It works on a structured clone, so
 * these rows stay unscaled, and they must hold plain data: a function in a row would make the
 * cloning throw.
 */
const usual = {
  ActivityGrouponBoxs,
  ActivityGroupons,
  ActivityDices,
  ActivityDiceTasks,
  ActivityMergerServers,
  ActivityNationalDays,
  ActivityPermitCharges,
  ActivityPermits,
  ActivityPermitTasks,
  Advertisings,
  ArenaRankAwards,
  BossCommings,
  BossCommingStages,
  Bullets,
  Charges,
  CoalitionInvadedAwards,
  Compounds,
  Configs,
  CorpsDonateRewards,
  CorpsDonates,
  CorpsLogs,
  CorpsPositions,
  DailyDungeonTypes,
  DailyDungeons,
  Decomposes,
  ConsumeRanks,
  ConsumeRankWings,
  CorpsShops,
  Altars,
  AltarLevels,
  AltarTasks,
  Citys,
  CityRanks,
  CrossCorpsBattleCitys,
  CrossCorpsBattleCityRanks,
  CorpsBosss,
  CorpsDungeons,
  Corpss,
  TeamNPCs,
  DeedEnhances,
  Deeds,
  DiamondInvests,
  DragonBallEnhances,
  DragonBallLocations,
  DragonBalls,
  Effects,
  EliteDungeons,
  EmblemLevels,
  EquipBreachs,
  EquipEnchantMasters,
  EquipEnchantmentMasters,
  EquipEnchantments,
  EquipLVMasters,
  EquipSuits,
  EquipmentStrengtheningCosts,
  EquipmentStrengthenings,
  Equipments,
  ExchangeActivitys,
  Exchanges,
  Experiences,
  FeteMasters,
  Fetes,
  FieldGuides,
  FightFriends,
  FlipCardTasks,
  FlipCards,
  FlySkyGifts,
  FunctionOpens,
  Gambles,
  GameLogs,
  GemSouls,
  Gems,
  GeneralAideProps,
  GeneralAideSites,
  GeneralAwakens,
  GeneralIntensifys,
  GeneralKingGifts,
  GeneralKingRewards,
  GeneralLevels,
  GeneralShields,
  GeneralTalents,
  GloryTeamRankAwards,
  GodsActivitys,
  Generals,
  GrowthFunds,
  HelpBoxRewards,
  HelpBoxTimesRewards,
  HeroKingComTittles,
  GoldenRoads,
  HistoryDungeons,
  InnRewardActivitys,
  InstanceCitys,
  InstanceProps,
  ItemGetWays,
  Items,
  KillGenerals,
  KindomBattleRankRewards,
  Languages,
  LegionNotices,
  LimitActivityConfigs,
  Lookfors,
  LookforShows,
  LoopGifts,
  LuckyRoulettes,
  MagicSkillLevels,
  MagicTrainPoints,
  MagicTrains,
  MagicWeaponClears,
  MagicWeaponEnhances,
  MagicWeapons,
  MagicShops,
  Magics,
  Mails,
  MamonActivitys,
  MatrixMasters,
  MatrixStones,
  MineRankAwards,
  MineShops,
  Mines,
  Models,
  MsgTemplates,
  Mysteriouss,
  Names,
  NationaldayShares,
  NationnaldayShops,
  NineGifts,
  Occupations,
  OnhookMaps,
  OnlineTurns,
  OpenRankNamess,
  OpenRanks,
  Partners,
  PetIntensifys,
  PetLevels,
  PetPartners,
  Pets,
  PlayerLevels,
  PlayerTitles,
  PoachHeros,
  PrizeClaws,
  RechargeActivitys,
  RechargeRanks,
  RecruitActivityBoxs,
  RecruitActivityDrops,
  RecruitActivityShops,
  RecruitActivitys,
  Recruits,
  RelicEnhances,
  Relics,
  RuneEnchantments,
  RuneEnhances,
  RuneLevels,
  Runes,
  RuneTreasures,
  SecretAreaBuffs,
  SecretAreaRewards,
  SecretAreas,
  ScoreArenaDans,
  ScoreArenaScores,
  SeeGenerals,
  SevendayNames,
  Sevendays,
  Shops,
  SignInRewards,
  Skills,
  SkyDragonTasks,
  SlaveFightRanks,
  SlaveFights,
  SpecialTurns,
  SpecialTurnTasks,
  StarPowerNames,
  StarPowers,
  Strongers,
  Subscribes,
  SuperFunds,
  SuperRechargeDays,
  SuperStoneShops,
  TalentLevels,
  TalentRewards,
  Talents,
  Tasks,
  TeamRecommends,
  ThreeCountriess,
  TimeLimitTasks,
  TitleGifts,
  Titles,
  TopBattlefieldRankAwards,
  Vfxs,
  Vips,
  VipLimitBuyDraws,
  VipLimitBuys,
  VipSupplyGifts,
  ActivityElevens,
  CrossActivityBosss,
  CrossActivityDailyRewards,
  CrossActivityLimitBuys,
  CrossActivityPriceGifts,
  CrossActivityPriceTaskBoxs,
  CrossActivityPriceTasks,
  CrossActivitys,
  FestivalBossBoxs,
  FestivalBossRanks,
  FestivalBossShops,
  FestivalBosss,
  FestivalWelfares,
  PuzzleActivityTasks,
  ZeroGifts,
  WildBosss,
  CrossWildBosss,
  WorldBosss,
  WorldBossRankAwards,
  Revolts,
  RevoltBossAwards,
  RevoltRankAwards,
  RevoltDamageAwards,
  RevoltTasks,
} satisfies TablesRecord;

/** The sample world's tables by name. Tables that are not here are empty in the game. */
export const tables = game.unit === 1 ? usual : (inHundredths(usual) as typeof usual);
