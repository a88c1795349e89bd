import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import config from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import LocationType from '~/data/enums/LocationType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import gameLoader from '~/data/loading/gameLoader';
import type RoleVo from '~/data/player/RoleVo';
import { go } from '~/data/routes';
import stanceData from '~/data/stanceData';
import { stores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import instanceData from '~/data/stores/InstanceData';
import taskData from '~/data/stores/TaskData';
import { findPrefab, type Node, type Prefab } from '~/engine';
import { guard } from '~/engine/guard';
import { isPaidEvent } from '~/events/hub/tabs';
import type { getMysteriousInfoBack } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import serviceProxy from '~/net/serviceProxy';
import * as badges from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';
import { holdTouches } from '~/ui/kit/holdTouches';
import uiLoader from '~/ui/loading/uiLoader';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import CityBattles from './CityBattles';
import CityDots from './CityDots';
import CityHeader from './CityHeader';
import CityNodes from './CityNodes';
import CityPanels from './CityPanels';
import { cityButtons, unknownButton } from './cityButtons';
import type { ButtonName } from './functionButtons';
import MainTimeManager from './MainTimeManager';
import OfferLine from './OfferLine';
import { rehearseOnce } from './rehearse';

/** Seconds until the city has settled. */
const REHEARSAL = 1;
const IDLE_MAP = 'map/onhookMap';
const EARNINGS = 'module/CustomsPass/earningsItem';
const ATLASES = [
  'tavrin_mainCity',
  'font',
  'tavrin_common',
  'tavrin_officer',
  'tavrin_border_tiles',
  'tavrin_hand',
];
/** Offers of the start need this level. */
const OFFERS_FROM = 30;
const HOLIDAY_FROM = 16;
/** Seconds until a player hears who has caught him. */
const NEWS_WAIT = 2.5;
const TIDY_EVERY = 60;

/** The main city: the place after the login, through which all features reach the screen. */
export default class MainCityNew extends CityNodes implements Hub {
  roleVo: RoleVo = gameRoleDataManager.roleVo;

  readonly panels = new CityPanels(this);
  readonly header = new CityHeader(this);
  readonly battles = new CityBattles(this);
  readonly dots = new CityDots(this);
  private readonly offers = new OfferLine(this);
  readonly MainTimeManager = new MainTimeManager(this);

  // What others ask for and tell

  /** The country view is shown instead of the road. */
  isCountry = false;
  isCanFight = true;
  isAutoFight = false;
  /** Combat power that was last told. */
  lastFight?: number;
  /** Runs when the present battle is over. */
  fightCall?: () => void;
  /** The bond panel that is up. */
  lastNode?: Node;
  mysteriousInfo?: Partial<getMysteriousInfoBack>;
  /** Step of the guide; any button ends it. */
  curGuide = 0;

  // Atlases that panels borrow
  readonly tavrin_mainCity = 'tavrin_mainCity';
  readonly font = 'font';
  readonly tavrin_common = 'tavrin_common';
  readonly tavrin_officer = 'tavrin_officer';
  readonly tavrin_border_tiles = 'tavrin_border_tiles';
  readonly tavrin_hand = 'tavrin_hand';
  readonly tavrin_recharge = 'tavrin_recharge';
  readonly tavrin_todayPreferential = 'tavrin_todayPreferential';
  readonly officerAtlas = 'officerAtlas';
  /** The cell of a reward line, of which panels make their own. */
  get earningsItem(): Prefab | undefined {
    return findPrefab(EARNINGS);
  }

  // Painters that panels borrow
  readonly showheroHeadAndLabel = badges.showheroHeadAndLabel;
  readonly addVipFrame = badges.addVipFrame;
  readonly showFont = badges.showFont;
  readonly enchatmentNode = badges.enchatmentNode;
  readonly magicWeaLevel = badges.magicWeaLevel;
  readonly officerWang = badges.officerWang;

  // What the city's objects do is reached through the city

  readonly addModule = this.panels.addModule;
  readonly removeModule = this.panels.removeModule;
  readonly removeOneModule = this.panels.removeOneModule;
  readonly removeAllModule = this.panels.removeAllModule;
  readonly refreshReduceHand = this.panels.refreshReduceHand;
  readonly refreshHand = this.panels.refreshHand;
  readonly holdHand = this.panels.holdHand;
  readonly hideOrShowFightUnit = this.panels.hideOrShowFightUnit;
  readonly showBackSelect = this.panels.showBackSelect;
  readonly tellFunctions = this.panels.tellFunctions;
  readonly refreshCountry = this.panels.refreshCountry;
  get moduleList(): readonly Node[] {
    return this.panels.stack.moduleList;
  }
  get isEndBtn(): boolean {
    return this.panels.stack.isEndBtn;
  }
  set isEndBtn(value: boolean) {
    this.panels.stack.isEndBtn = value;
  }

  readonly refreshRoleMoney = this.header.refreshRoleMoney;
  readonly refreshRoleGold = this.header.refreshRoleGold;
  readonly refreshCapacity = this.header.refreshCapacity;
  readonly refreshVip = this.header.refreshVip;
  readonly refreshUserName = this.header.refreshUserName;
  readonly refreshHeadIcon = this.header.refreshHeadIcon;
  readonly refreshMainOfficer = this.header.refreshMainOfficer;
  readonly refreshExp = this.header.refreshExp;
  readonly refreshRoleLv = this.header.refreshRoleLv;
  readonly refreshUserInfo = this.header.refreshUserInfo;
  readonly levelTrigger = this.header.levelTrigger;
  readonly rechageActiveTrigger = this.header.rechageActiveTrigger;
  readonly openCharge = this.header.openCharge;

  readonly checkIsFighting = this.battles.checkIsFighting;
  readonly fight = this.battles.fight;
  readonly whenLeft = this.battles.whenLeft;
  readonly enterFightHandler = this.battles.enterFightHandler;
  readonly endFightHandler = this.battles.endFightHandler;
  readonly killMonsterHandler = this.battles.killMonsterHandler;
  readonly showFireEffect = this.battles.showFireEffect;
  readonly setAutoHandler = this.battles.setAutoHandler;
  readonly checkCanFight = this.battles.checkCanFight;
  readonly stopDelayAutoFightAction = this.battles.stopDelayAutoFightAction;
  readonly enterCopyFilter = this.battles.enterCopyFilter;
  readonly playBgMusic = this.battles.playBgMusic;
  readonly addFireEffect = this.battles.showFireEffect;
  get isFighting(): boolean {
    return this.battles.isFighting;
  }
  set isFighting(on: boolean) {
    this.battles.isFighting = on;
  }
  get isFightBehind(): boolean {
    return this.battles.isBehind;
  }
  get isFightCovered(): boolean {
    return this.battles.isCovered;
  }

  readonly refreshRed = this.dots.refreshRed;
  readonly refreshFriendRed = this.dots.refreshFriendRed;
  readonly refreshActive = this.dots.refreshActive;
  readonly refreshRechargeActive = this.dots.refreshRechargeActive;
  readonly refreshNewYearRed = this.dots.refreshNewYearRed;
  readonly refreshEveryDayCharge = this.dots.refreshEveryDayCharge;
  readonly refreshSummonHeroRebate = this.dots.refreshSummonHeroRebate;
  readonly refreshSummonEquipRebate = this.dots.refreshSummonEquipRebate;
  readonly refreshForHelp = this.dots.refreshForHelp;
  readonly refreshWelfare = this.dots.refreshWelfare;
  readonly refreshGeneralRed = this.dots.refreshGeneralRed;
  readonly refreshRankRed = this.dots.refreshRankRed;
  readonly refreshOfficerRed = this.dots.refreshOfficerRed;
  readonly refreshCompoundRed = this.dots.refreshCompoundRed;
  readonly refreshSummonRed = this.dots.refreshSummonRed;
  readonly refreshShop = this.dots.refreshShop;
  readonly refreshDayTaskRed = this.dots.refreshDayTaskRed;
  readonly refreshTaskIcon = this.dots.refreshTaskIcon;
  readonly refreshSoldierBagRed = this.dots.refreshSoldierBagRed;
  readonly refreshCollectMapRed = this.dots.refreshCollectMapRed;
  readonly refreshPetRed = this.dots.refreshPetRed;
  readonly refreshHeroDeed = this.dots.refreshHeroDeed;
  readonly refreshMagicTrain = this.dots.refreshMagicTrain;
  readonly refreshFairyDead = this.dots.refreshFairyDead;
  readonly refreshEmail = this.dots.refreshEmail;
  readonly refreshSevenRed = this.dots.refreshSevenRed;
  readonly refreshBagRed = this.dots.refreshBagRed;
  readonly refreshAltarsRed = this.dots.refreshAltarsRed;
  readonly refreshExperienceRed = this.dots.refreshExperienceRed;
  readonly refreshExperienceRedAll = this.dots.refreshExperienceRedAll;

  onLoad(): void {
    gameContext.mainCity = this;
    this.roleVo = gameRoleDataManager.roleVo;
    ajustPhoneXUtil.checkPhoneX();
    netEngine.setLoaction(LocationType.mainCity);
    ajustPhoneXUtil.resetWidget(this.node);
    this.panels.build();
    this.battles.watch();
    this.bindGuide();
    // Without the opening story nothing has to be lit up
    const isStory = !config.isExploitMode && (!this.roleVo.userName || !!this.roleVo.firstBattle);
    this.hollow_bg.active = this.focussing.node.active = isStory;
  }

  /** What the pointing hand can show. */
  private bindGuide(): void {
    const { newTask, handHint, buttom } = this;
    const below = (n: number) => buttom.getChildByName(`button${n}`);
    newTask.guide = handHint;
    newTask.hand = handHint.node;
    newTask.returnNode = below(1);
    newTask.generalNode = below(3);
    newTask.bagNode = below(4);
    newTask.summonNode = below(5);
    newTask.fightNode = this.fubenNode;
    newTask.officerNode = this.functionNode('btn_officer');
  }

  onDestroy(): void {
    if (gameContext.mainCity === this) gameContext.mainCity = undefined;
  }

  /** Each step by itself: a feature in trouble doesn't keep the others from the player. */
  start(): void {
    const steps: (() => void)[] = [
      () => this.focussing.init(),
      () => {
        for (const atlas of ATLASES) gameLoader.retainSpriteAtlas(atlas);
      },
      () => this.loginMainCitySuccess(),
      () => globalManager.heartbeat(),
      () => globalManager.nextDayHandler(),
      () => {
        // The connection was lost on the way here
        if (netEngine.hasNews) globalManager.reLogin();
      },
      () => platformHelper.loginRecord(4),
      () => this.playBgMusic(),
      () => this.header.showEveryDayGifts(),
      () => this.showSpecialGifts(),
      () => this.showMoneyWings(),
      () => this.scheduleOnce(this.showCatchLoserTanChuang, NEWS_WAIT),
      () => this.schedule(this.tidyUp, TIDY_EVERY),
      () => this.nameRole(),
      () => this.scheduleOnce(rehearseOnce, REHEARSAL),
    ];
    for (const step of steps) guard(step, this);
  }

  private tidyUp = (): void => platformHelper.triggerGC();

  loginMainCitySuccess(): void {
    const steps: (() => void)[] = [
      () => this.askModes(),
      () => this.header.draw(),
      () => this.refreshEmail(),
      () => this.initOnhookMap(),
      () => this.mainChatPanel.init(),
      () => this.showTask(),
      () => this.requestOutLineReword(),
      () => instanceData.claimOpenBox(),
      () => this.refreshTaskIcon(),
      () => this.refresh(),
      () => this.refreshRed(),
      () => this.panels.downSelect(0, true),
    ];
    for (const step of steps) guard(step, this);
  }

  /** What the city itself asks for. */
  askModes(): void {
    this.MainTimeManager.init();
    this.refreshMysterious();
  }

  /**
   * The server has done what nobody here has heard of, and all is being asked for again. What is open shows what was:
   * nothing can be touched until all is known, and then only the road or the country is there. A battle is seen to its
   * end first. The opening story has nothing to sell and leads on by itself.
   */
  startAnew(): void {
    if (!this.roleVo.userName || this.roleVo.firstBattle) return;
    const free = holdTouches(this, true);
    uicreator.showWaiting(free);
    netEngine.whenAnswered(() => {
      free();
      uicreator.hideWaiting(free);
      this.whenLeft(() => {
        if (this.panels.leaveAll()) uicreator.showToast(Lang[100231]);
        this.refreshRed();
        this.showTask();
        if (!this.isFighting) instanceData.claimOpenBox();
      });
    });
  }

  /** A new player names the role; a named one may still stand before the first battle. */
  private nameRole(): void {
    if (!this.roleVo.userName) uicreator.showSelectNameUI();
    else if (this.roleVo.firstBattle) gameContext.notToWatch = true;
  }

  /** The road on which the heroes fight by themselves. */
  initOnhookMap(): void {
    const map = findPrefab(IDLE_MAP)?.instantiate();
    if (!map) return;
    this.mapLayer.addChild(map);
    gameContext.onhookMap?.initData?.();
    const faces = config.isNeedFaceAni
      ? [stanceData.getMyVsFace()]
      : ['Face/attack', 'Face/heroine_body_610004'];
    uiLoader.daemonLoad(['fight/VS', 'fight/fight', ...faces]);
  }

  showTask(): void {
    this.newTask.refreshGuide();
  }

  /** What the heroes earned while the player was away. */
  requestOutLineReword(): void {
    const loot = instanceData.offlineLoot;
    const { userName, firstBattle } = this.roleVo;
    if (userName && !firstBattle && loot?.itemVoList?.length) uicreator.showOutLineRewardUI(loot);
  }

  // Offers

  /** What opens by itself when the player has time for it. */
  readonly offer = this.offers.add;

  // Those that have just come
  set isFlySky(isNew: boolean) {
    if (isNew) this.offer('flySky', () => uicreator.showFlySky());
  }
  set vipSupplyTuiSong(isNew: boolean) {
    const open = () => stores.CustomVipGiftData?.giftData?.price && uicreator.showCustomVipGiftUI();
    if (isNew) this.offer('vipSupply', open);
  }
  set updateZeroMoneyBuy(isNew: boolean) {
    if (isNew) this.offer('zeroMoney', () => uicreator.showZeroBuyUI(undefined, true));
  }

  // Those of the start

  showSpecialGifts(): void {
    const { totalSpecialId, totalSpecialReward } = activeData.serverData;
    const isOffered = isPaidEvent(61) && totalSpecialId && !totalSpecialReward;
    if (isOffered && this.roleVo.level >= OFFERS_FROM && taskData.judgeIsFirstInGame())
      this.offer('specialGift', () => uicreator.showSpecialGiftsFirstUI());
  }

  private showMoneyWings(): void {
    const { faithWingFlag, level } = this.roleVo;
    if (faithWingFlag === 1 && level >= OFFERS_FROM)
      this.offer('wings', () => uicreator.showMoneyWingsGetOrAwakeUI(this.roleVo));
  }

  showCatchLoserTanChuang = (): void => {
    const { beSlavedName } = this.roleVo;
    if (beSlavedName) this.offer('caught', () => uicreator.showCatchLoserTanBeiZhuaUI(beSlavedName));
  };

  /** The day's reward of the holiday, for who comes for the first time. The start of the city leaves it out. */
  showHolidayLogin(): void {
    const isOpen = activeData.judgeActiveOnByType(78) && !config.isCloseCharge && !config.isAudit;
    const isNew = this.roleVo.level >= HOLIDAY_FROM && taskData.judgeIsFirstInGame();
    if (isOpen && isNew && stores.HolidayActivityData?.getStateByType(0))
      this.offer('holidayLogin', () => uicreator.showHolidayFirstLoginUI());
  }

  // Buttons

  clickBtnHandler(_event: unknown, code: string | number): void {
    this.curGuide = 0;
    go(cityButtons[Number.parseInt(String(code), 10)] ?? unknownButton);
  }

  functionNode(name: ButtonName | string): Node | undefined {
    return this.functionNodes.find(node => node.name === name);
  }

  /** Stages are challenged by themselves from a title on. */
  showAuto(isOpen: boolean): void {
    this.auto_btn.active = isOpen;
  }

  functionOpenRed(): void {
    this.MainFunctionOpen.init();
  }
  hangUpRed(): void {
    this.hangUp.init();
    this.dots.refreshSweep();
  }

  hasOneRMBOffer(): boolean {
    return !!this.controlAllActive?.isShown('oneRMBBtn');
  }

  /** Looks at all activities again. */
  refresh(): void {
    this.header.refreshCharging();
    this.controlAllActive?.init();
  }

  // The mystery chest

  refreshMysterious(): void {
    serviceProxy.getMysteriousInfo(({ head, body }) => {
      if (head.result !== 1 || !this.isValid) return;
      this.setMysteriousNodeVisible(!!body.id);
      if (!body.id) return;
      this.mysteriousInfo = body;
      this.refreshMysteriousCount(body.count);
    });
  }
  setMysteriousNodeVisible(shown: boolean): void {
    this.mysteriousNode.active = shown;
  }
  refreshMysteriousCount(count: number): void {
    this.mysteriousCountT.text = count;
  }
  checkMysteriousCount(): void {}
}
