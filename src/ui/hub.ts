import type { Component, Node } from '~/engine';
import type { Classes } from '~/modules.generated';

/** What others tell and ask the activity buttons. */
type Activities = Omit<Classes['ControlAllActive'], keyof Component>;

/** 1 or true lights a red dot, 2 or false puts it out; without one the city asks the feature itself. */
export type DotState = number | boolean;

/**
 * What the rest of the game asks of the main city. Every member is optional: stores and panels also run
 * without a city, and a feature that is not there yet stays quiet. A feature that needs another member adds
 * its line here.
 */
export interface Hub {
  // Panels
  addModule?(panel: Node, scaled?: boolean): void;
  removeModule?(panel: Node): void;
  /** The open panels, the oldest first. */
  readonly moduleList?: readonly Node[];
  removeOneModule?(): void;
  removeAllModule?(): void;
  refreshReduceHand?(): void;
  refreshHand?(): void;
  /** The hand hidden last comes back when this panel, which stands outside the stack, is destroyed. */
  holdHand?(panel: Node): void;
  /** The next panel closes all that are open. */
  isEndBtn?: boolean;
  showBackSelect?(shown?: boolean): void;
  hideOrShowFightUnit?(hidden: boolean): void;
  refreshCountry?(shown: boolean): void;
  isCountry?: boolean;
  guideLayer?: Node;
  moduleLayer?: Node;
  /** Name, power and riches; hidden under full panels. */
  topInfoLayer?: Node;
  /** The row of buttons below. */
  buttom?: Node;
  /** Holds the battle scene. */
  fightLayer?: Node;

  /** Tells of functions that have just opened, once the player has eyes for it. */
  tellFunctions?(): void;

  /** Something else follows the finger: the city stays where it is. */
  isMoving?: boolean;

  // Battles
  isFighting?: boolean;
  isCanFight?: boolean;
  isAutoFight?: boolean;
  /** The battle that plays began by itself and leaves the player free to go elsewhere. */
  readonly isFightBehind?: boolean;
  /** The same, and panels or the country lie over it. */
  readonly isFightCovered?: boolean;
  checkIsFighting?(): boolean;
  fight?(record: object, ended?: () => void): unknown;
  /** Calls once no battle covers the panels or is about to; with true once none is at play at all. */
  whenLeft?(call: () => void, isBattle?: boolean): void;
  enterFightHandler?(type?: number): void;
  endFightHandler?(): void;
  enterCopyFilter?(): void;
  killMonsterHandler?(count?: number): void;
  checkCanFight?(): void;
  setAutoHandler?(event?: unknown, data?: string | number): void;
  stopDelayAutoFightAction?(): void;
  showFireEffect?(): void;
  playBgMusic?(delay?: number): void;

  /** Before the first battle: the light on the first thing to do, and what keeps all else from being touched. */
  focussing?: { readonly node: Node; focussAction?(): void };
  hollow_bg?: Node;
  /** The fire that calls to the next stage, and the button before it. */
  effectFire?: Node;
  fubenNode?: Node;

  // Header
  refreshUserInfo?(heroes?: boolean): void;
  refreshRoleLv?(level?: string, quiet?: number): void;
  refreshExp?(level?: string, quiet?: number): void;
  refreshRoleMoney?(): void;
  refreshRoleGold?(): void;
  refreshCapacity?(): void;
  refreshVip?(): void;
  refreshUserName?(): void;
  refreshHeadIcon?(id: number): void;
  refreshMainOfficer?(): void;
  /** Cities that the player holds or has lost. */
  showOccupyCityInfo?(): void;
  refreshZhanLingCityInfo?(): void;
  refreshCityInfo?(city: object): void;
  levelTrigger?(from: number): void;
  openCharge?(from: number): void;
  rechageActiveTrigger?(from: number): void;
  lastFight?: number;
  /** The bond panel that is up. */
  lastNode?: Node;

  // After answers were lost, or on a new day
  askModes?(): void;
  startAnew?(): void;

  // Activities and red dots
  refresh?(): void;
  refreshRed?(): void;
  /** Tells who caught the player while he was away. */
  showCatchLoserTanChuang?(): void;
  refreshEmail?(): void;
  /** With true the hint on many chests stays away. */
  refreshBagRed?(quiet?: boolean): void;
  refreshGeneralRed?(state?: number): void;
  refreshCompoundRed?(): void;
  refreshFairyDead?(): void;
  /** Dots of heroes, compounding and sacrifice; active while shown. */
  red_general?: Node;
  red_compound?: Node;
  red_fairyDead?: Node;
  refreshSummonRed?(): void;
  refreshPetRed?(): void;
  refreshNewYearRed?(state?: DotState): void;
  refreshWelfare?(state?: DotState): void;
  refreshActive?(state?: DotState): void;
  refreshRechargeActive?(state?: DotState): void;
  refreshCollectMapRed?(): void;
  refreshHeroDeed?(): void;
  refreshSoldierBagRed?(state?: boolean): void;
  refreshExperienceRedAll?(group?: number): void;
  refreshRankRed?(): void;
  refreshOfficerRed?(): void;
  refreshShop?(): void;
  refreshExperienceRed?(): void;
  refreshFriendRed?(state?: DotState): void;
  /** Draws the bar of the main line anew. */
  showTask?(): void;
  refreshDayTaskRed?(): void;
  refreshAltarsRed?(): void;
  refreshEveryDayCharge?(state?: DotState): void;
  refreshSummonHeroRebate?(state?: DotState): void;
  refreshSummonEquipRebate?(state?: DotState): void;
  refreshForHelp?(state?: DotState): void;
  refreshMagicTrain?(): void;
  refreshSevenRed?(): void;
  refreshTaskIcon?(): void;
  refreshMysterious?(): void;
  refreshMysteriousCount?(count: number): void;
  setMysteriousNodeVisible?(shown: boolean): void;
  functionOpenRed?(): void;
  hangUpRed?(): void;
  /** The one-coin offer stands among the buttons. */
  hasOneRMBOffer?(): boolean;
  /** Lines up a panel that opens by itself once the player has time for it, once under each name. */
  offer?(name: string, open: () => void): void;
  /** The row of activity buttons. */
  controlAllActive?: Partial<Activities>;
  /** The newest lines of the chat. */
  mainChatPanel?: { init?(): void };
  /** The counts and times of the contest modes. */
  MainTimeManager?: Partial<Classes['MainTimeManager']>;
  /** The country view, once it was opened. */
  MainCountryUI?: { refreshRed?(): void; refreshRedByIndex?(group: number, shown: boolean): void };
  isFlySky?: boolean;
  vipSupplyTuiSong?: boolean;
  updateZeroMoneyBuy?: boolean;
  requestOutLineReword?(): void;
  clickBtnHandler?(event: unknown, code: string | number): void;
  /** A button beside the road, by its name. */
  functionNode?(name: string): Node | undefined;
  /** Stages may be challenged by themselves. */
  showAuto?(isOpen: boolean): void;
  /** The mystery chest beside the road; active while there is one. */
  readonly mysteriousNode?: Node;
  /** What the server last told of the mystery chest. */
  mysteriousInfo?: object;
}
