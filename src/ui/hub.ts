import type { Node } from '~/engine';

/**
 * What the rest of the game asks of the main city. Every member is optional: stores and panels also run
 * without a city, and a feature that is not there yet stays quiet. A feature that needs another member adds
 * its line here.
 */
export interface Hub {
  // Panels
  addModule?(panel: Node, scaled?: boolean): void;
  removeModule?(panel: Node): void;
  removeOneModule?(): void;
  removeAllModule?(): void;
  refreshReduceHand?(): void;
  refreshHand?(): void;
  /** The hand hidden last comes back when this panel, which stands outside the stack, is destroyed. */
  holdHand?(panel: Node): void;
  /** The next panel closes all that are open. */
  isEndBtn?: boolean;
  showBackSelect?(shown?: boolean, mode?: 1 | 2): void;
  downSelect?(index: number, shown: boolean): void;
  mainInfoFadeOutAndIn?(shown?: boolean): void;
  hideOrShowFightUnit?(hidden: boolean): void;
  refreshCountry?(shown: boolean): void;
  isCountry?: boolean;
  guideLayer?: Node;
  moduleLayer?: Node;
  common_topLayer?: Node;
  /** Holds the battle scene. */
  fightLayer?: Node;
  /** Bar title: a frame of "tavrin_common". */
  setTopTitle?(frame: string): void;

  // Battles
  isFighting?: boolean;
  isCanFight?: boolean;
  isAutoFight?: boolean;
  checkIsFighting?(): boolean;
  fight?(record: object, ended?: () => void): unknown;
  enterFightHandler?(type?: number): void;
  endFightHandler?(): void;
  enterCopyFilter?(): void;
  killMonsterHandler?(count?: number): void;
  checkCanFight?(): void;
  setAutoHandler?(event?: unknown, data?: string | number): void;
  stopDelayAutoFightAction?(): void;
  showFireEffect?(): void;
  playBgMusic?(delay?: number): void;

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

  // Activities and red dots
  refresh?(): void;
  refreshRed?(): void;
  refreshEmail?(): void;
  refreshBagRed?(): void;
  refreshGeneralRed?(state?: 1 | 2): void;
  refreshCompoundRed?(): void;
  refreshFairyDead?(): void;
  /** Dots of heroes, compounding and sacrifice; active while shown. */
  red_general?: Node;
  red_compound?: Node;
  red_fairyDead?: Node;
  refreshSummonRed?(): void;
  refreshPetRed?(): void;
  refreshNewYearRed?(): void;
  refreshWelfare?(): void;
  refreshActive?(): void;
  refreshRechargeActive?(): void;
  refreshCollectMapRed?(): void;
  refreshHeroDeed?(): void;
  refreshSoldierBagRed?(state?: boolean): void;
  refreshExperienceRedAll?(): void;
  refreshTaskIcon?(): void;
  refreshMysterious?(): void;
  refreshMysteriousCount?(count: number): void;
  setMysteriousNodeVisible?(shown: boolean): void;
  functionOpenRed?(): void;
  hangUpRed?(): void;
  /** The one-coin offer stands among the buttons. */
  hasOneRMBOffer?(): boolean;
  showFlySky?(): void;
  /** The row of activity buttons. */
  controlAllActive?: {
    init?(): void;
    refreshFlySky?(): void;
    refreshMoneyWingsBtn?(): void;
    refreshLimitActivity?(changed: boolean, list: object[]): void;
    freshZeroBuy?(): void;
    totalRechargeRed?(): void;
  };
  isFlySky?: boolean;
  vipSupplyTuiSong?: boolean;
  updateZeroMoneyBuy?: boolean;
  requestOutLineReword?(): void;
  removeMinBg?(): void;
  clickBtnHandler?(event: unknown, code: string | number): void;
}
