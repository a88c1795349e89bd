import type { InstanceData } from '~/campaign/InstanceData';
import type { TaskData } from '~/city/TaskData';
import type { ActiveData } from '~/events/framework/activeData';
import type { LawMasterData } from '~/gear/LawMasterData';
import type { TalentTreeData } from '~/gear/TalentTreeData';
import type { OstrelGameNative } from '~/login/ostrelGameNative';
import type { PlatformHelper } from '~/login/platformHelper';
import type { getActivityDataBack, updateRechargeActivity } from '~/net/messages.generated';
import type { FightBeastData } from '~/pets/fightBeastData';
import type { SummonData } from '~/pets/SummonData';
import type { AssistantData } from '~/support/AssistantData';
import type { HeroContractData } from '~/support/heroContractData';
import type { PackageData } from './packageData';
import type { ConsumeData } from './player/ConsumeData';
import type { PlayerTitleData } from './player/PlayerTitleData';
import type { RechargeInfo } from './player/RechargeInfo';
import type { SummonVo } from './player/SummonVo';
import type { StanceData } from './stanceData';

/** Dots of the events that reward recharging, by activity. */
type RechargeDot = `refresh_${number}`;

/** What the store of events is still to get. */
interface EventsToCome extends Partial<Record<RechargeDot, () => void>> {
  consumeSum?: number;
  consumeRechargeSum?: number;
  isEveryDayPre?: boolean;
  initServerData?(body: Partial<getActivityDataBack>): void;
  /** Offers the first recharge; answers whether it may be offered when only asked. */
  requestFirstChargeUI?(onlyAsks?: boolean): boolean;
  updataSummonRebate?(body: updateRechargeActivity): void;
}

/** What the native app's adapter is still to get. */
interface AppToCome {
  switchUser?(): void;
  exitGame?(): void;
}

/** The stores that exist, by the names of their modules. With its line here a store's calls by name are checked. */
export interface Stores {
  AssistantData: AssistantData;
  ConsumeData: ConsumeData;
  InstanceData: InstanceData;
  LawMasterData: LawMasterData;
  PlayerTitleData: PlayerTitleData;
  RechargeInfo: RechargeInfo;
  SummonData: SummonData;
  SummonVo: SummonVo;
  TalentTreeData: TalentTreeData;
  TaskData: TaskData;
  activeData: ActiveData & EventsToCome;
  fightBeastData: FightBeastData;
  heroContractData: HeroContractData;
  ostrelGameNative: OstrelGameNative & AppToCome;
  packageData: PackageData;
  platformHelper: PlatformHelper;
  stanceData: StanceData;
}
