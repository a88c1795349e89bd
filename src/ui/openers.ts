/*
 * Describes as plain data which prefab a show function opens, which component gets the arguments,
 * and where the panel goes; nothing is opened here. The rows are made by two helpers: `panel`
 * fills in the defaults of a panel of its own, and `tab` those of a part that stands under a node
 * given by the caller. Both keep the component's name and the number of arguments as literal
 * types, from which `openerArgs` derives what callers must pass. A row's key, path, component and
 * count therefore have to agree with the panel's class, and `openers.test.ts` compares them with
 * the prefabs that exist.
 */
import type { Config } from '~/boot/config';

/**
 * Where a panel goes: the hub's panel stack (scaled to the screen or not), the canvas at a drawing order, the
 * hub's guide layer, or under the node given as argument k.
 */
export type Placement =
  | 'stack'
  | 'stack unscaled'
  | 'stack, or canvas 100 without main city'
  | 'guide'
  | `canvas ${number}`
  | `parent ${number}`
  | `parent ${number} or stack`
  | `parent ${number} or stack unscaled`
  | `other panel of ${number}`;

/** What one show function opens and how. */
export interface Opener {
  /** Path of the prefab. */
  path: string;
  /** The component on its root. */
  component: string;
  /** Arguments that the show function takes. */
  args: number;
  /** The method that gets them; where there are none, the component may lack it. */
  method: string;
  /** Which arguments it gets, counted from 1; without it all. */
  pass?: readonly number[];
  /** Fixed values that it gets instead. */
  values?: readonly (number | boolean)[];
  /**
   * The number after `canvas` is a drawing order; the rows use 80 to 300, and toasts stand at 100.
   * The number after `parent` is an argument's position, counted from 1 as in `pass`. The two
   * fields are set apart from each other: with `parent 2` and `pass: [1, 3]`, as in
   * `showChargeBaseGoldUI`, the second argument is the node and the component gets the first and
   * the third. Where the place names a parent but `pass` is missing, as in `showRoyaltReasureUI`,
   * the node is among the arguments that the component gets.
   */
  place: Placement;
  /** Hides the task hand while the panel is open. */
  hand: boolean;
  /** Does nothing while one of these switches is on. */
  unless?: readonly (keyof Config)[];
}

/**
 * What a row may change about its defaults. Path, component and count are left out because the
 * helpers take them as arguments of their own: the details are spread last, and a second value
 * there would override the first while the row's type still told of the old one.
 */
type Details = Partial<Omit<Opener, 'path' | 'component' | 'args'>>;

/** A row that remembers what its show function takes. */
export interface Row<C extends string, N extends number, D> extends Opener {
  /**
   * The literal name, not just `string`: `openerArgs` looks it up among the generated classes to
   * find the parameters of the panel's method and the type of the component. A name that isn't a
   * key there isn't refused; the arguments then become `any[]` and the component a plain
   * `Component`. So a misspelt name costs the callers their checks without an error at this place.
   */
  component: C;
  /**
   * The literal count, at which `First` stops taking parameters from the panel's method: with 2, a
   * method of four parameters gives a show function of two. If this widened to `number`, `First`
   * would stop before the first one, as its count of 0 already fits `number`, and the show
   * function would seem to take nothing. If the method has fewer parameters than the count says,
   * the callers see only those that it has.
   */
  args: N;
  /** Never there: only its type is read. */
  details?: D;
}

/** A panel of its own: by default on the stack, with all its arguments. */
function panel<const C extends string, const N extends number = 0, const D extends Details = object>(
  path: string,
  component: C,
  args = 0 as N,
  details?: D,
): Row<C, N, D> {
  // The details come last, so they win over the defaults: `showEmailTip` keeps `init` but goes to
  // `canvas 100` and sets `hand` to false. A detail that is given as `undefined` would wipe out
  // its default too. No `pass` is set here, which means that the component gets all arguments; a
  // row that wants fewer, or another order, says so itself, as `showReturnRelic` does with `[2,
  // 1]`. The `details` field of the row's type is never filled: the values are spread into the
  // row, and only the type parameter remembers them for `openerArgs`.
  return { path, component, args, method: 'init', place: 'stack', hand: true, ...details };
}

/** A part of another panel: stands under the node given first and gets the other arguments. */
function tab<const C extends string, const N extends number = 1>(
  path: string,
  component: C,
  args = 1 as N,
  details?: Details,
): Row<C, N, { pass: N extends 1 ? [] : [2] }> {
  // Leaves out argument 1, the parent node, and keeps the others in their order: `args` 1 gives an
  // empty list, 2 gives `[2]`, and 4 gives `[2, 3, 4]`. The return type is coarser and says `[2]`
  // for any count but 1. That is enough for `Given`, which looks only at the leading 2 and then
  // puts the node before all parameters of the panel's method. A change to the first position here
  // has to be made in that type and in `Given` too, or callers are checked against another order
  // than the one at run time.
  const pass = Array.from({ length: args - 1 }, (_, i) => i + 2);
  // Differs from `panel` in its defaults: it stands under the first argument, and `hand` is false.
  // The given details can override these, and even the computed `pass`, but unlike those of
  // `panel` they don't reach the row's type. A detail such as `unless` is harmless there, as in
  // `showlevelGiftUI`. One that changes `method`, `pass` or `values` would leave `openerArgs`
  // reading the old shape; a row that needs one of these is better written with `panel`, as
  // `showWeekMonthGiftUI` is with its `pass` of `[2, 3]`.
  return { path, component, args, method: 'init', place: 'parent 1', pass, hand: false, ...details };
}

/** Every panel of the game by the function that shows it. */
export const openers = {
  // fight
  showFightShowAttrUI: panel('fight/fightShowAttr', 'FightShowAttr', 1, { place: 'canvas 100' }),
  // module
  showCommonChoiceUI: panel('module/commonChoiceUI', 'CommonChoiceUI', 2, { place: 'stack unscaled' }),
  // module/assistant
  showAssistant: panel('module/assistant/assistant', 'AssistantUI', 2),
  showAssistantPanel: panel('module/assistant/assistantPanel', 'AssistantPanel', 4),
  showHeroAideChoice: panel('module/assistant/heroAideChoice', 'HeroAideChoice', 4, {
    place: 'stack unscaled',
  }),
  showHeroAidePanel: panel('module/assistant/heroAidePanel', 'HeroAidePanel', 0, { place: 'stack unscaled' }),
  showHeroAideUI: panel('module/assistant/heroAideUI', 'HeroAideUI', 1),
  // module/bag
  createBag: panel('module/bag/newBagUI', 'BagUI', 1, { place: 'stack unscaled' }),
  showChoseGodCird: panel('module/bag/choseGodCird', 'ChoseGodCird', 2),
  showEquipBreachUI: panel('module/bag/equipBreachUI', 'EquipBreachUI', 1),
  // module/broadcast
  showBroadcast: panel('module/broadcast/brocast', 'BroadcastUI', 2, { place: 'canvas 100', hand: false }),
  // module/chat
  showChatUI: panel('module/chat/chatUI', 'ChatUI', 2, { place: 'stack unscaled' }),
  // module/collectMap
  showCollectMapUI: panel('module/collectMap/collectMapUI', 'CollectMapUI'),
  // module/collectWeCharGame
  showCollectWeCharGameUI: panel('module/collectWeCharGame/collectWeCharGameUI', 'CollectWeCharGameUI'),
  // module/compound
  showComponundAll: panel('module/compound/compoundAll', 'CompoundAll', 1),
  showComponundUI: panel('module/compound/compoundUI', 'Compound', 1),
  showResolveUI: panel('module/compound/resolveUI', 'ResolveUI', 1),
  // module/CustomsPass
  showEveryDayInstance: panel('module/CustomsPass/everydayinstance', 'EveryDayInstance'),
  showFightPanel: panel('module/CustomsPass/fightPanel', 'FightPanel'),
  showFightResultUI: panel('module/CustomsPass/fightResult', 'NewFightResult', 5, {
    place: 'canvas 100',
    hand: false,
  }),
  showMainArticleUI: panel('module/CustomsPass/mainArticleUI', 'MainArticleUI', 0, { place: 'canvas 100' }),
  showMainHookOn: panel('module/CustomsPass/mainHookOn', 'MainHookOn', 0, { place: 'canvas 100' }),
  showRecordHighUI: panel('module/CustomsPass/recordHigh', 'RecordHighUI', 1, {
    place: 'canvas 100',
    hand: false,
  }),
  // module/designation
  showDesignationUI: panel('module/designation/designationUI', 'designationUI'),
  // module/equipment
  createEquipment: panel('module/equipment/strengtheningNewUI', 'NewStrengtheningUI', 3),
  showChoseRunePanel: panel('module/equipment/choseRunePanel', 'ChoseRunePanel', 2),
  showEnchantmentEffect: panel('module/equipment/enchantmentEffect', 'EnchantmentEffect', 1),
  showEnchantmentUI: panel('module/equipment/enchantmentUI', 'EnchantmentUI', 2),
  showEquipDetailsUI: panel('module/equipment/equipDetailsUI', 'NewEquipDetailsUI', 1),
  showItemInfoLayer: panel('module/equipment/itemInfoLayer', 'ItemInfoLayer', 2, {
    place: 'canvas 100',
    hand: false,
  }),
  showNewEquipMasterUI: panel('module/equipment/newEquipMasterUI', 'NewEquipMasterUI', 3),
  showNewGeneralDetailsUI: panel('module/equipment/newBagGeneralUI', 'NewGeneralDetailsUI', 3),
  showRefiningBackUI: panel('module/equipment/refiningBackUI', 'RefiningBackUI', 3),
  showRunesCultivateUI: panel('module/equipment/runesCultivateUI', 'RunesCultivateUI', 3),
  showRunesSealCutting: panel('module/equipment/runesSealCutting', 'RunesSealCutting', 2, {
    place: 'other panel of 2',
    hand: false,
  }),
  showRuneSublime: panel('module/equipment/runeSublime', 'RuneSublime', 3, { place: 'canvas 100' }),
  showRuneUI: panel('module/equipment/runeUI', 'RuneUI', 3),
  // module/fetter
  showdoubtful: panel('module/fetter/doubtful', 'Doubtful', 3),
  showfetterUI: panel('module/fetter/fetterUI', 'FetterUI', 2, { place: 'canvas 100', hand: false }),
  // module/fightingBeast
  dragonBallRefining: panel('module/fightingBeast/dragonBallRefiningUI', 'dragonBallRefiningUI', 3),
  shoChoiceDragonBall: panel('module/fightingBeast/choiceDragonBall', 'choiceDragonBall', 4),
  showBeastAttrUI: panel('module/fightingBeast/beastAttrUI', 'BeastAttrUI', 2),
  showBeastInfo: panel('module/fightingBeast/beastInfo', 'BeastInfo', 1, { place: 'other panel of 1' }),
  showBeastMaps: panel('module/fightingBeast/beastMap', 'BeastMaps', 1, { place: 'other panel of 1' }),
  showBeastMapSuccess: panel('module/fightingBeast/beastMapSuccess', 'BeastMapSuccess', 2),
  showBeastSkillUI: panel('module/fightingBeast/beastSkillUI', 'BeastSkillUI', 2),
  showBeastStar: panel('module/fightingBeast/beastStar', 'BeastStar', 1, { place: 'other panel of 1' }),
  showBeastStarSuccess: panel('module/fightingBeast/beastStarSuccess', 'BeastStarSuccess', 5),
  showBeastUp: panel('module/fightingBeast/beastUp', 'BeastUp', 2, { place: 'other panel of 1' }),
  showBeastUpLevel: panel('module/fightingBeast/beastUpLevel', 'BeastUpLevel', 1, {
    place: 'other panel of 1',
  }),
  showDragonBallRefiningBackUI: panel(
    'module/fightingBeast/dragonBallRefiningBackUI',
    'dragonBallRefiningBackUI',
    3,
  ),
  showFightingBeastUI: panel('module/fightingBeast/fightingBeastUI', 'FightingBeastUI', 2),
  // module/follow
  showFollowUI: panel('module/follow/followUI', 'FollowUI', 0, { place: 'stack unscaled' }),
  // module/friend
  showFriendDetial: panel('module/friend/friendShowDetial', 'FriendShowDetial', 4),
  showFriendUI: panel('module/friend/friendUI', 'FriendUI'),
  showFriendUISmall: panel('module/friend/friendUISmall', 'FriendUISmall', 2),
  // module/general
  createChoiceGeneral: panel('module/general/choiceGeneral', 'ChoiceGeneral', 7),
  createNewGeneral: panel('module/general/newGeneralUI', 'NewGeneralUI', 5, { place: 'stack unscaled' }),
  createNewGeneralAdvance: tab('module/general/generalAdvance', 'NewGeneralAdvance', 3),
  createNewGeneralLvUp: tab('module/general/generalLvUp', 'NewGeneralLvUp', 4),
  createNewGeneralSkill: tab('module/general/generalSkill', 'NewGeneralSkill', 4),
  createNewGeneralSoldier: tab('module/general/generalSoldier', 'NewGeneralSoldier', 2),
  showBackGeneral: panel('module/general/backGeneral', 'BackGeneral', 2),
  showChoiceFightFriend: panel('module/general/choiceFightFriend', 'ChoiceFightFriend', 4),
  showChoiceRelic: panel('module/general/choiceRelic', 'ChoiceRelic', 5),
  showFightFriendUI: panel('module/general/fightFriendUI', 'FightFriendUI', 2),
  showGeneralAdvanceEffect: panel('module/general/generalAdvanceEffect', 'GeneralAdvanceEffect', 1, {
    place: 'canvas 100',
    hand: false,
  }),
  showGeneralAwark: panel('module/general/generalAwake', 'GeneralAwake', 1),
  showGeneralAwarkReturn: panel('module/general/generalAwakeReturn', 'GeneralAwakeReturn', 2),
  showGeneralGemCompound: panel('module/general/gemCompound', 'generalGemCompound', 2),
  showGeneralGemSoulUI: panel('module/general/gemSoulUI', 'GemSoulUI', 2),
  showGeneralGemUI: panel('module/general/gemUI', 'GeneralGemUI', 4),
  showGeneralMagicUI: panel('module/general/magicUI', 'MagicUI', 3),
  showGeneralSkillMO: panel('module/general/generalSkillMO', 'GeneralSkillMO', 2),
  showGeneralSoldierResolve: panel('module/general/generalSoldierResolve', 'GeneralSoldierResolve'),
  showGeneralSoldierReturn: panel('module/general/generalSoldierReturn', 'GeneralSoldierReturn', 2),
  showMagicCompound: panel('module/general/magicCompound', 'MagicCompound', 2),
  showNewGeneralUINoStance: panel('module/general/newGeneralUINoStance', 'NewGeneralUINoStance', 4, {
    place: 'stack unscaled',
  }),
  showOtherGeneralUI: panel('module/general/newGeneralUIOther', 'NewGeneralUIOther', 2, {
    place: 'parent 2 or stack unscaled',
  }),
  showReliceDetial: panel('module/general/reliceDetial', 'ReliceDetial', 2),
  showReliceJinJie: panel('module/general/reliceJinJie', 'ReliceJinJie', 2),
  ShowReliceJinJieReturn: panel('module/general/reliceJinJieReturn', 'ReliceJinJieReturn', 2),
  showReliceLvUp: panel('module/general/reliceLvUp', 'ReliceLvUp', 2),
  showReturnGeneral: panel('module/general/returnGeneral', 'ReturnGeneral', 2),
  showReturnRelic: panel('module/general/returnRelic', 'ReturnRelic', 2, { pass: [2, 1] }),
  // module/heroComing
  showHeroComing: panel('module/heroComing/heroComingUI', 'heroComingUI'),
  // module/heroContract
  showHeroContractLvUp: panel('module/heroContract/heroContractLvUp', 'HeroContractLvUp', 2),
  showHeroContractResolve: panel('module/heroContract/heroContractResolve', 'HeroContractResolve', 2),
  showHeroContractShow: panel('module/heroContract/heroContractShow', 'HeroContractShow', 1, {
    place: 'canvas 80',
    hand: false,
  }),
  showHeroContractUI: panel('module/heroContract/heroContractUI', 'HeroContractUI', 1),
  // module/jumpCopy
  showJumpCopyAward: panel('module/jumpCopy/jumpCopyAward', 'JumpCopyAward'),
  showJumpCopyUI: panel('module/jumpCopy/jumpCopyUI', 'JumpCopyUI'),
  showJumpShowAward: panel('module/jumpCopy/jumpShowAward', 'JumpShowAward'),
  showJumpSureUI: panel('module/jumpCopy/jumpSureUI', 'JumpSureUI'),
  // module/loginServer
  showGameNotice: panel('module/loginServer/notice', 'GameNotice', 2, { place: 'canvas 100', hand: false }),
  // module/magicSchool
  showMagicLevelUI: panel('module/magicSchool/magicLevelUI', 'magicLevelUI', 3),
  showMagicPointLevelUpUI: panel('module/magicSchool/magicPointLevelUpUI', 'magicPointLevelUpUI', 5),
  showMagicPointUI: panel('module/magicSchool/magicPointUI', 'magicPointUI', 2),
  showMagicSchoolUI: panel('module/magicSchool/magicSchoolUI', 'magicSchoolUI'),
  showReSetSurePanel: panel('module/magicSchool/reSetSurePanel', 'reSetSurePanel', 2),
  // module/magicWeapon
  choiceMagicWeapon: panel('module/magicWeapon/choiceMagicWeapon', 'ChoiceMagicWeapon', 6),
  showMagicWeaponClear: panel('module/magicWeapon/magicWeaponClear', 'MagicWeaponClear', 2),
  showMagicWeaponInfo: panel('module/magicWeapon/magicWeaponInfo', 'MagicWeaponInfo', 2),
  showMagicWeaponJJ: panel('module/magicWeapon/magicWeaponJJ', 'MagicWeaponJJ', 1),
  showMagicWeaponReturn: panel('module/magicWeapon/magicWeaponJJReturn', 'MagicWeaponReturn', 2),
  showMagicWeaponWash: panel('module/magicWeapon/magicWeaponWash', 'MagicWeaponWash', 1),
  // module/mail
  showEmailTip: panel('module/mail/emailTip', 'EmailTip', 3, { place: 'canvas 100', hand: false }),
  showEmailUI: panel('module/mail/emailUI', 'EmailUI'),
  // module/meridians
  showMeridiansCompound: panel('module/meridians/meridiansCompound', 'MeridiansCompound', 2),
  showMeridiansUI: panel('module/meridians/meridiansUI', 'MeridiansUI', 2),
  showStoneMelt: panel('module/meridians/stoneMelt', 'StoneMelt', 2, { place: 'stack unscaled' }),
  showTalentTreeUI: panel('module/meridians/talentTreeUI', 'TalentTreeUI', 3),
  // module/newGeneral
  showNewSeeHeroUI: panel('module/newGeneral/newSeeHeroUI', 'NewSeeHeroUI'),
  // module/newOfficer
  showDayAward: panel('module/newOfficer/showDayAward', 'ShowDayAward', 2),
  showFightSpriteUI: tab('module/newOfficer/fightSprite', 'FightSprite', 2),
  showHowToPlay: panel('module/newOfficer/showHowToPlay', 'ShowHowToPlay', 2),
  showHowToPlay2: panel('module/newOfficer/showHowToPlay2', 'ShowHowToPlay2', 2),
  showNewOfficer: panel('module/newOfficer/newOfficer', 'NewOfficer', 1),
  showNewOfficerOpen: panel('module/newOfficer/newOfficerOpen', 'NewOfficerOpen'),
  showNewOfficerRewardUI: panel('module/newOfficer/NewOfficerReward', 'NewOfficerReward', 1),
  showXunFangPanelOne: panel('module/newOfficer/xunfangPanelTypeOne', 'XunFangPanelTypeOne', 2),
  showXunFangPanelThree: panel('module/newOfficer/xunfangPanelTypeThree', 'XunFangPanelTypeThree', 3),
  showXunFangPanelTwo: panel('module/newOfficer/xunfangPanelTypeTwo', 'XunFangPanelTypeTwo', 3),
  showXunFangSuccessPanel: panel('module/newOfficer/xunfangSuccessPanel', 'XunFangSuccessPanel', 1),
  showXunFangUI: tab('module/newOfficer/xunfangUI', 'XunFangUI', 2),
  showZhaoXiangLogUI: panel('module/newOfficer/zhaoxiangLogUI', 'ZhaoXiangLogUI', 2),
  showZhaoXiangPlayDescPanel: panel('module/newOfficer/zhaoxiangPlaydesc', 'ZhaoXiangPlayDesc', 1),
  showZhaoXiangUI: tab('module/newOfficer/zhaoxiangUI', 'ZhaoXiangUI', 2),
  // module/outLine
  showOutLineRewardUI: panel('module/outLine/outLineUI', 'OutLineUI', 1, { unless: ['isCloseCharge'] }),
  // module/realName
  showRealNameUI: panel('module/realName/realNameUI', 'RealNameUI'),
  // module/rebirth
  showRebirth: panel('module/rebirth/rebirthMainUI', 'rebirthMain', 1, { place: 'stack unscaled' }),
  // module/selectName
  showSelectNameUI: panel('module/selectName/selectNameUI', 'selectNameUI', 0, {
    place: 'canvas 100',
    hand: false,
  }),
  // module/selectSer
  showSelectSerUI: panel('module/selectSer/newSelectSerUI', 'newSelectSerUI', 1, {
    place: 'parent 1',
    hand: false,
  }),
  // module/shield
  showShieldActivateUI: panel('module/shield/shieldActivateUI', 'ShieldActivateUI', 1),
  showShieldUI: panel('module/shield/shieldUI', 'ShieldUI', 3),
  // module/smallPlot
  showHedgingUI: panel('module/smallPlot/hedgingUI', 'HedgingUI', 1, { place: 'canvas 100', hand: false }),
  showSmallDialogueUI: panel('module/smallPlot/smallDialogueUI', 'SmallPlotUI', 0, {
    method: 'initSmallDialogueUI',
    place: 'canvas 100',
    hand: false,
  }),
  showSmallSquadUI: panel('module/smallPlot/smallSquadUI', 'SmallPlotUI', 0, {
    method: 'initSmallSquadUI',
    place: 'canvas 100',
    hand: false,
  }),
  // module/starPower
  showStarPowerUI: panel('module/starPower/starPowerUI', 'StarPowerUI', 3),
  // module/summon
  showBrowse: panel('module/summon/browseUI', 'BrowseUI', 1),
  showBrowse_zrtj: panel('module/summon/summon_zrtj', 'Summon_zrtj'),
  showCongratulationsPanel: panel('module/summon/CongratulationPanel', 'CongratulationsPanel', 6, {
    place: 'guide',
  }),
  showGetItemPanel: panel('module/summon/CongratulationPanel', 'CongratulationsPanel', 3, {
    method: 'init2',
    place: 'guide',
  }),
  showSummon: panel('module/summon/summonUI', 'SummonUI', 1),
  showSummon_zrtj_DescUI: panel('module/summon/Summon_zrtj_DescUI', 'Summon_zrtj_DescUI', 1),
  // module/task
  showFunctionOpenUI: panel('module/task/functionOpenUI', 'FunctionOpenUI', 1),
  showTaskDetails: panel('module/task/taskDetail', 'TaskDetail', 1),
  showTaskUI: panel('module/task/taskUI', 'TaskUI', 1),
  // module/toStronger
  showToStrongerUI: panel('module/toStronger/toStrongerUI', 'ToStrongerUI', 1),
  // module/worldMap
  showMapRewardPanel: panel('module/worldMap/mapRewardPanel', 'MapRewardPanel', 4, {
    place: 'parent 4 or stack',
  }),
  showNewWorldMapUI: panel('module/worldMap/worldMapUI', 'NewWorldMapUI', 1, { place: 'canvas 100' }),
  // panel
  showAwardLayer: panel('panel/awardLayer', 'AwardPanel', 3, { place: 'canvas 100', hand: false }),
  showChoseHead: panel('panel/choseHead', 'ChoseHead', 2),
  showChoseName: panel('panel/choseName', 'ChoseName', 1),
  showConfirmLayer: panel('panel/confirmLayer', 'ConfirmLayer', 5, {
    place: 'stack, or canvas 100 without main city',
  }),
  // Asks about the lost connection: also over a battle, which goes on behind it
  showDoneLayer: panel('panel/confirmLayer', 'ConfirmLayer', 4, { place: 'canvas 300' }),
  showEquipSuit: tab('panel/equipSuit', 'EquipSuit', 2),
  showEvaluateGiftUI: panel('panel/evaluateGiftUI', 'FinshCheckpoint', 0, { values: [10178] }),
  showFinshCheckpointItemUI: panel('panel/finshCheckpointItem', 'FinshCheckpointItem', 3),
  showFinshCheckpointUI: panel('panel/finshCheckpoint', 'FinshCheckpoint', 0, { values: [10186] }),
  showFutureAward: panel('panel/futureAward', 'FutureAward', 6),
  showInsufficientPanel: panel('panel/insufficientPanel', 'InsufficientPanel', 5, {
    unless: ['isCloseCharge'],
  }),
  showItemDetial: panel('panel/showItemDetial', 'ShowItemDetial', 4, { place: 'canvas 101', hand: false }),
  showMainCountryUI: panel('panel/mainCountryNode', 'MainCountryUI', 1, { pass: [], place: 'parent 1' }),
  showMiniOldGetGold: panel('panel/miniOldGetGold', 'MiniOldGetGold', 0, {
    place: 'canvas 100',
    hand: false,
  }),
  showNewFuncPanel: panel('panel/newFuncPanel', 'NewFuncPanel', 2),
  showSetUpPanel: panel('panel/setUpPanel', 'SetUpPanel', 0, { place: 'canvas 100', hand: false }),
  showUpgraderPanle: panel('panel/newUpgrade', 'UpgradePanel', 2, { place: 'canvas 200' }),
  // module/activeShop
  showActiveShopUI: panel('module/activeShop/activeShopUI', 'ActiveShopUI', 1),
  // module/altar
  showAltarAwardUI: panel('module/altar/altarAwardUI', 'AltarAwardUI', 1),
  showAltarChangeTitle: panel('module/altar/changePanel', 'altarChangeTitle', 1, { hand: false }),
  showAltarRewardPanel: panel('module/altar/boxAward', 'altarRewardPanel', 4, { hand: false }),
  showAltarTaskUI: panel('module/altar/altarTask', 'AltarTask', 1),
  showAltarUI: panel('module/altar/altarUI', 'AltarUI'),
  // module/armyGroupFirst
  showArmyGroupFirst: panel('module/armyGroupFirst/armyGroupFirstUI', 'armyGroupFirstUI'),
  // module/catchLoser
  showCatchLoserAwardUI: panel('module/catchLoser/catchLoserAwardUI', 'CatchLoserAwardUI'),
  showCatchLoserBaiJiangUI: panel('module/catchLoser/catchLoserBaiJiangUI', 'CatchLoserBaiJiangUI', 2),
  showCatchLoserCatchLogUI: panel('module/catchLoser/catchLoserCatchLogUI', 'CatchLoserCatchLogUI'),
  showCatchLoserCatchUI: panel('module/catchLoser/catchLoserCatchUI', 'CatchLoserCatchUI', 2),
  showCatchLoserDuoDiUI: panel('module/catchLoser/catchLoserDuoDiUI', 'CatchLoserDuoDiUI', 2),
  showCatchLoserQiuZhuUI: panel('module/catchLoser/catchLoserQiuZhuUI', 'CatchLoserQiuZhuUI', 2),
  showCatchLoserRankUI: panel('module/catchLoser/catchLoserRankUI', 'CatchLoserRankUI'),
  showCatchLoserSaveNuLiUI: panel('module/catchLoser/catchLoserSaveNuliUI', 'CatchLoserSaveNuliUI', 2),
  showCatchLoserTanBeiZhuaUI: panel('module/catchLoser/catchLoserTanBeiZhuaUI', 'CatchLoserTanBeiZhuaUI', 2, {
    place: 'canvas 100',
  }),
  showCatchLoserUI: panel('module/catchLoser/catchLoserUI', 'CatchLoserUI', 3),
  // module/crossDayTask
  showCrossDayTaskUI: panel('module/crossDayTask/crossDayTaskUI', 'CrossDayTaskUI'),
  // module/crossMine
  showCrossMineFightUI: panel('module/crossMine/crossMineFightUI', 'CrossMineFightUI', 3, {
    place: 'stack unscaled',
  }),
  showCrossMineLogUI: panel('module/crossMine/crossMineLogUI', 'CrossMineLogUI', 1),
  showCrossMineScoreRankUI: panel('module/crossMine/crossMineScoreRankUI', 'CrossMineScoreRankUI', 2),
  showCrossMineShoppingPanel: panel('module/crossMine/crossMineShoppingPanel', 'crossMineShoppingPanel', 2),
  showCrossMineShopUI: panel('module/crossMine/crossMineShopUI', 'CrossMineShopUI', 1),
  showCrossMineSureBuyUI: panel('module/crossMine/crossMineSureBuyUI', 'CrossMineSureBuyUI', 2, {
    place: 'stack unscaled',
  }),
  showCrossMineSureUI: panel('module/crossMine/crossMineSureUI', 'CrossMineSureUI', 2, {
    place: 'stack unscaled',
  }),
  showCrossMineUI: panel('module/crossMine/crossMineUI', 'CrossMineUI', 1, { place: 'stack unscaled' }),
  // module/crossServerWildboss
  showCrossServerWildbossPanel: panel(
    'module/crossServerWildboss/crossServerWildbossPanel',
    'CrossServerWildbossPanel',
    2,
  ),
  showCrossServerWildbossUI: panel(
    'module/crossServerWildboss/crossServerWildbossUI',
    'CrossServerWildbossUI',
    1,
  ),
  // module/customVipGift
  showCustomVipGiftUI: panel('module/customVipGift/customVipGiftUI', 'CustomVipGiftUI', 0, {
    unless: ['isAudit', 'isCloseCharge'],
  }),
  // module/doubleEleven
  showDoubleElevenBoxUI: panel('module/doubleEleven/doubleElevenBoxUI', 'doubleElevenBoxUI', 2),
  showDoubleElevenUI: tab('module/doubleEleven/doubleElevenUI', 'doubleElevenUI', 2),
  // module/eliteCopy
  showEliteCopyRankUI: panel('module/eliteCopy/eliteCopyRankUI', 'EliteCopyRankUI', 2),
  showEliteCopyUI: panel('module/eliteCopy/eliteCopyUI', 'EliteCopyUI', 1),
  // module/empowerment
  ResourceContentionDetail: panel(
    'module/empowerment/resourceContentionDetail',
    'ResourceContentionDetail',
    1,
  ),
  showBuyPanel: panel('module/empowerment/buyPanel', 'BuyPanel', 2),
  showEmpowerment: panel('module/empowerment/empowerment', 'Empowerment', 2, { place: 'stack unscaled' }),
  showEmpowermentScore: panel('module/empowerment/empowermentScore', 'Empowerment', 2, {
    place: 'stack unscaled',
  }),
  showHangUpUI: panel('module/empowerment/hangUpUI', 'HangUp', 1),
  showImperialCityAtkRankAward: panel(
    'module/empowerment/imperialCityAtkRankAward',
    'ImperialCityAtkRankAward',
    2,
  ),
  showImperialCityBigAward: panel('module/empowerment/imperialCityBigAward', 'ImperialCityBigAward'),
  showImperialCityFightDailyUI: panel(
    'module/empowerment/imperialCityFightDailyUI',
    'ImperialCityFightDailyUI',
  ),
  showImperialCityFightRankAwardUI: panel(
    'module/empowerment/imperialCityFightRankAwardUI',
    'ImperialCityFightRankAwardUI',
    2,
  ),
  showImperialCityFightShowUI: panel(
    'module/empowerment/imperialCityFightShowUI',
    'ImperialCityFightShowUI',
    1,
  ),
  showImperialCityFightUI: panel('module/empowerment/imperialCityFightUI', 'ImperialCityFightUI', 2),
  showImperialCityInfoUI: panel('module/empowerment/imperialCityInfoUI', 'ImperialCityInfoUI'),
  showImperialCityLockAward: panel('module/empowerment/imperialCityLockAward', 'ImperialCityLockAward'),
  showImperialCityLockUI: panel('module/empowerment/imperialCityLockUI', 'ImperialCityLockUI', 1),
  showImperialCityRefreshAtkPanel: panel(
    'module/empowerment/imperialCityRefreshAtkPanel',
    'ImperialCityRefreshAtkPanel',
    3,
  ),
  showKillGeneral: panel('module/empowerment/killGeneral', 'KillGeneral', 2, { place: 'stack unscaled' }),
  showKillGeneralAwardUI: panel('module/empowerment/killGeneralAwardUI', 'KillGeneralAwardUI', 2),
  showKillGeneralChallenge: panel('module/empowerment/killGeneralChallenge', 'KillGeneralChallenge', 2),
  showKillGeneralChoice: panel('module/empowerment/killGeneralChoice', 'KillGeneralChoice', 1),
  showKillGeneralPanel: panel('module/empowerment/killGeneralPanel', 'KillGeneralPanel', 2),
  showKillGeneralRank: panel('module/empowerment/killGeneralRank', 'KillGeneralRank', 1),
  showKillGeneralSurePanel: panel('module/empowerment/killGeneralSurePanel', 'KillGeneralSurePanel', 5),
  showLevy: panel('module/empowerment/levy', 'Levy', 1, { place: 'stack unscaled' }),
  showResourceContentionSure: panel('module/empowerment/resourceContentionSure', 'ResourceContentionSure', 1),
  showResourceContentionUI: panel('module/empowerment/resourceContentionUI', 'ResourceContentionUI', 1),
  showRevoltAwardUI: panel('module/empowerment/revoltAwardUI', 'RevoltAwardUI', 2),
  showRevoltBoxAward: panel('module/empowerment/revoltBoxAward', 'RevoltBoxAward', 3),
  showRevoltUI: panel('module/empowerment/revoltUI', 'RevoltUI', 1, { place: 'stack unscaled' }),
  showRuneRobReicvePanel: panel('module/empowerment/runeRobReicvePanel', 'RuneRobReicvePanel', 2),
  showRuneRobUI: panel('module/empowerment/runeRobUI', 'RuneRobUI', 1, { place: 'stack unscaled' }),
  showWorldBossAliveUI: panel('module/empowerment/worldBossAliveUI', 'WorldBossAliveUI', 2),
  showWorldBossAwardUI: panel('module/empowerment/worldBossAwardUI', 'WorldBossAwardUI', 1),
  showWorldBossUI: panel('module/empowerment/worldBossUI', 'WorldBossUI', 1, { place: 'stack unscaled' }),
  // module/extremeGift
  showExtremeGift: panel('module/extremeGift/extremeGiftUI', 'extremeGiftUI'),
  // module/fairyDead
  showChoseCaiLiaoUI: panel('module/fairyDead/choseCaiLiaoUI', 'choseCaiLiaoUI', 2),
  showFairyDeadUI: panel('module/fairyDead/fairyDeadUI', 'fairyDeadUI'),
  showHeroAndEquiDeadUI: panel('module/fairyDead/heroAndEquiDeadUI', 'heroAndEquiDeadUI', 3),
  // module/flySky
  showBuyGifts: panel('module/flySky/buyGifts', 'BuyGifts', 1, {
    place: 'stack unscaled',
    unless: ['isAudit', 'isCloseCharge'],
  }),
  // module/gloryTeam
  showGloryTeamAwardUI: panel('module/gloryTeam/gloryTeamAwardUI', 'GloryTeamAwardUI', 1),
  showGloryTeamRankUI: panel('module/gloryTeam/gloryTeamRankUI', 'GloryTeamRankUI', 1),
  showGloryTeamSelectFriendUI: panel(
    'module/gloryTeam/gloryTeamSelectFriendUI',
    'GloryTeamSelectFriendUI',
    2,
  ),
  showGloryTeamUI: panel('module/gloryTeam/gloryTeamUI', 'GloryTeamUI', 1, { place: 'stack unscaled' }),
  // module/goldLoad
  showChoseShipUI: panel('module/goldLoad/choseShipUI', 'choseShipUI', 1),
  showGoldLoadUI: panel('module/goldLoad/goldLoadUI', 'goldLoadUI', 1, { place: 'stack unscaled' }),
  showSeaFightLogUI: panel('module/goldLoad/seaFightLogUI', 'SeaFightLogUI', 1, { place: 'stack unscaled' }),
  showThreeConcatOneUI: panel('module/goldLoad/threeConcatOneUI', 'threeConcatOneUI', 3, {
    place: 'stack unscaled',
  }),
  // module/heroKing
  showHeroKingCommonBiSaiUI: panel('module/heroKing/heroKingCommonBiSaiUI', 'HeroKingCommonBiSaiUI', 2),
  showHeroKingHistoryFirstPlayerUI: panel(
    'module/heroKing/heroKingHistoryFirstPlayerUI',
    'HeroKingHistoryFirstPlayerUI',
    2,
  ),
  showHeroKingRankAwardUI: panel('module/heroKing/heroKingRankAwardUI', 'HeroKingRankAwardUI', 2),
  showHeroKingRankUI: panel('module/heroKing/heroKingRankUI', 'HeroKingRankUI', 2),
  showHeroKingTanChuangUI: panel('module/heroKing/heroKingTanChuangUI', 'HeroKingTanChuangUI', 2),
  showHeroKingUI: panel('module/heroKing/heroKingUI', 'HeroKingUI', 2),
  showHeroKingXiaoZuSaiPreLuXiangUI: panel(
    'module/heroKing/heroKingXiaoZuSaiPreLuXiangUI',
    'HeroKingXiaoZuSaiPreLuXiangUI',
    3,
  ),
  showHeroKingXiaoZuSaiRankUI: panel('module/heroKing/heroKingXiaoZuSaiRankUI', 'HeroKingXiaoZuSaiRankUI', 3),
  showHeroKingXiaoZuSaiUI: panel('module/heroKing/heroKingXiaoZuSaiUI', 'HeroKingXiaoZuSaiUI', 2),
  showHeroKingYaZhuUI: panel('module/heroKing/heroKingYaZhuUI', 'HeroKingYaZhuUI', 2),
  // module/integralArena
  showIntegralArenaAwardUI: panel('module/integralArena/integralArenaAwardUI', 'IntegralArenaAwardUI', 1),
  showIntegralArenaBattleLogUI: panel(
    'module/integralArena/integralArenaBattleLogUI',
    'IntegralArenaBattleLogUI',
    0,
  ),
  showIntegralArenaChallengeSuccessUI: panel(
    'module/integralArena/integralArenaChallengeSuccessUI',
    'IntegralArenaChallengeSuccessUI',
    1,
  ),
  showIntegralArenaChallengeUI: panel(
    'module/integralArena/integralArenaChallengeUI',
    'IntegralArenaChallengeUI',
    1,
  ),
  showIntegralArenaRankUpUI: panel('module/integralArena/integralArenaRankUpUI', 'IntegralArenaRankUpUI'),
  showIntegralArenaUI: panel('module/integralArena/integralArenaUI', 'IntegralArenaUI', 1, {
    place: 'stack unscaled',
  }),
  // module/leagueInvade
  showLeagueBattleUI: panel('module/leagueInvade/leagueBattleUI', 'LeagueBattleUI', 2),
  showLeagueInvadeUI: panel('module/leagueInvade/leagueInvadeUI', 'LeagueInvadeUI', 1),
  showLeagueList: panel('module/leagueInvade/leagueListUI', 'LeagueListUI'),
  showLeagueMemberUI: panel('module/leagueInvade/leagueMemberUI', 'LeagueMemberUI', 4),
  showLeagueRankRewardUI: panel('module/leagueInvade/leagueRankRewardUI', 'LeagueRankRewardUI', 1),
  showLeagueScoreRewardUI: panel('module/leagueInvade/leagueScoreRewardUI', 'LeagueScoreRewardUI', 2),
  showLeagueTipUI: panel('module/leagueInvade/leagueTipUI', 'LeagueTipUI', 1),
  // module/legend
  showCheckpointByStarRunk: panel('module/legend/CheckpointByStarRunk', 'CheckpointByStarRunk', 2),
  showLegendCityInfoUI: panel('module/legend/legendCityInfoUI', 'legendCityInfoUI', 2),
  showLegendShopUI: panel('module/legend/legendShopUI', 'legendShopUI', 1),
  showLegendUI: panel('module/legend/legendUI', 'legendUI', 1, { place: 'stack unscaled' }),
  // module/legion
  showAmendCorpsNoticePanel: panel('module/legion/amendCorpsNoticePanel', 'AmendCorpsNoticePanel', 1),
  showCountryWarCityInfo: panel('module/legion/countryWarCityInfo', 'CountryWarCityInfo', 3),
  showCountryWarRankUI: panel('module/legion/countryWarRankUI', 'CountryWarRankUI', 2),
  showCountryWarRewordRankUI: panel('module/legion/countryWarRewordRankUI', 'CountryWarRewordRankUI', 2),
  showCountryWarUI: panel('module/legion/countryWarUI', 'CountryWarUI', 1, { place: 'stack unscaled' }),
  showLegionAdminUI: panel('module/legion/legionAdminUI', 'LegionAdminUI', 1),
  showLegionApplyForUI: panel('module/legion/legionApplyForUI', 'LegionApplyForUI'),
  showLegionBosssUI: panel('module/legion/legionBosssUI', 'LegionBosssUI', 1),
  showlegionCopyUI: panel('module/legion/legionCopyUI', 'LegionCopy'),
  showLegionCreatePanel: panel('module/legion/legionCreatePanel', 'LegionCreatePanel', 1),
  showLegionCrossServerShopUI: panel('module/legion/legionCrossServerShopUI', 'LegionCrossServerShopUI', 2),
  showLegionCrossServerUI: panel('module/legion/legionCrossServerUI', 'LegionCrossServerUI', 1),
  showLegionCrossWarUI: panel('module/legion/legionCrossWarUI', 'LegionCrossWarUI', 2, {
    place: 'stack unscaled',
    hand: false,
  }),
  showlegionDonateDetailsUI: panel('module/legion/legionDonateDetails', 'DonateDetails', 3),
  showlegionDonateUI: panel('module/legion/legionDonate', 'LegionDonate', 1),
  showLegionInUI: panel('module/legion/legionInUI', 'LegionInUI'),
  showLegionLogUI: panel('module/legion/legionLogUI', 'LegionLogUI'),
  showLegionNoticeUI: panel('module/legion/legionNotice', 'LegionNotice', 2),
  showLegionRankUI: panel('module/legion/legionRankUI', 'LegionRankUI', 1),
  showLegionReNamePanel: panel('module/legion/legionReNamePanel', 'LegionReNamePanel', 1),
  showLegionSupportUI: panel('module/legion/legionSupportUI', 'LegionSupportUI'),
  showLegionWelfarePanel: panel('module/legion/legionWelfarePanel', 'LegionWelfarePanel', 3),
  showlegionWelfareUI: panel('module/legion/legionWelfareUI', 'LegionWelfareUI', 1),
  showOtherLegionMemberInfo: panel('module/legion/otherLegionMemberInfo', 'OtherLegionMemberInfo', 3),
  showPartitionListUI: panel('module/legion/partitionListUI', 'PartitionListUI', 1, { hand: false }),
  showSetCorpsJoinWayPanel: panel('module/legion/setCorpsJoinWayPanel', 'SetCorpsJoinWayPanel', 1),
  showwelfareDetailUI: panel('module/legion/welfareDetailUI', 'WelfareDetailUI', 1),
  // module/limitActivities
  showLimitActivitiesUI: panel('module/limitActivities/limitActivitiesUI', 'LimitActivitiesUI'),
  // module/materialCopy
  showMaterialCopyTypeUI: panel('module/materialCopy/materialCopyTypeUI', 'MaterialCopyTypeUI', 2, {
    place: 'stack unscaled',
  }),
  showMaterialCopyUI: panel('module/materialCopy/materialCopyUI', 'MaterialCopyUI', 1, {
    place: 'stack unscaled',
  }),
  showSweepingUI: panel('module/materialCopy/sweepingUI', 'SweepingUI', 2),
  // module/mysteriou
  showMysteriousUI: panel('module/mysteriou/mysteriouUI', 'MysteriousUI', 1, { place: 'stack unscaled' }),
  // module/newYearActivity
  showNewYearActivityUI: panel('module/newYearActivity/newYearActivityUI', 'NewYearActivityUI', 1),
  showNianAnimalAwardUI: panel('module/newYearActivity/nianAnimalAwardUI', 'NianAnimalAwardUI', 1),
  showNianAnimalBoxUI: panel('module/newYearActivity/nianAnimalBoxUI', 'NianAnimalBoxUI', 3),
  showNianAnimalRankUI: panel('module/newYearActivity/nianAnimalRankUI', 'NianAnimalRankUI', 3),
  showNianAnimalShopUI: panel('module/newYearActivity/nianAnimalShopUI', 'NianAnimalShopUI', 3),
  showNianAnimalUI: tab('module/newYearActivity/nianAnimalUI', 'NianAnimalUI', 2),
  showPuzzlePigUI: tab('module/newYearActivity/puzzlePigUI', 'PuzzlePigUI', 2),
  // module/openser_competitionNew
  openSerComprtitionUI: panel(
    'module/openser_competitionNew/newopenserCompetitionUI',
    'newopenserCompetitionUI',
  ),
  // module/peakBattle
  showPeakBattleHistoryFirstPlayerUI: panel(
    'module/peakBattle/peakBattleHistoryFirstPlayerUI',
    'PeakBattleHistoryFirstPlayerUI',
    2,
  ),
  showPeakBattlePeakAwardUI: panel('module/peakBattle/peakBattlePeakAwardUI', 'PeakBattlePeakAwardUI', 2),
  showPeakBattlePeakGuessLogUI: panel(
    'module/peakBattle/peakBattlePeakGuessLogUI',
    'PeakBattlePeakGuessLogUI',
    2,
  ),
  showPeakBattlePeakSelectGuessUI: panel(
    'module/peakBattle/peakBattlePeakSelectGuessUI',
    'PeakBattlePeakSelectGuessUI',
    3,
  ),
  showPeakBattlePeakUI: panel('module/peakBattle/peakBattlePeakUI', 'PeakBattlePeakUI', 2, {
    place: 'stack unscaled',
  }),
  showPeakBattleScoreChallengeBattleLogUI: panel(
    'module/peakBattle/peakBattleScoreChallengeBattleLogUI',
    'PeakBattleScoreChallengeBattleLogUI',
    2,
  ),
  showPeakBattleScoreChallengeRankUI: panel(
    'module/peakBattle/peakBattleScoreChallengeRankUI',
    'PeakBattleScoreChallengeRankUI',
    2,
  ),
  showPeakBattleScoreChallengeTaskUI: panel(
    'module/peakBattle/peakBattleScoreChallengeTaskUI',
    'PeakBattleScoreChallengeTaskUI',
    2,
  ),
  showPeakBattleScoreChallengeUI: panel(
    'module/peakBattle/peakBattleScoreChallengeUI',
    'PeakBattleScoreChallengeUI',
    2,
  ),
  showPeakBattleUI: panel('module/peakBattle/peakBattleUI', 'PeakBattleUI', 1, { place: 'stack unscaled' }),
  // module/recharge
  showFirstRechargePanel: panel('module/recharge/firstRrchargePanel', 'FirstRrchargePanel', 3),
  showFirstRechargeUI: panel('module/recharge/firstRecharge2', 'FristRecharge2', 2, {
    pass: [1],
    unless: ['isAudit', 'isCloseCharge'],
  }),
  showRechargeUI: panel('module/recharge/rechargeUI', 'RechargeUI', 2, { pass: [1] }),
  // module/secret
  showSecretAddPanel: panel('module/secret/secretAddPanel', 'SecretAddPanel', 4),
  showSecretChoosePanel: panel('module/secret/secretChoosePanel', 'SecretChoosePanel', 2),
  showSecretRankUI: panel('module/secret/secretRankUI', 'SecretRankUI', 3),
  showSecretShopUI: panel('module/secret/secretShopUI', 'SecretShopUI', 1),
  showSecretTakeLookUI: panel('module/secret/secretTakeLookUI', 'SecretTakeLookUI', 2),
  showSecretUI: panel('module/secret/secretUI', 'SecretUI', 1),
  // module/shopping
  showBuyCountUI: panel('module/shopping/buyCountUI', 'BuyCountUI', 4),
  showShopping: panel('module/shopping/shoppingUI', 'ShoppingUI', 3, { place: 'stack unscaled' }),
  showShoppingPanel: panel('module/shopping/shoppingPanel', 'ShoppingPanel', 6),
  showVipUI: panel('module/shopping/vipUI', 'VipUI'),
  // module/svip
  showSvipUI: panel('module/svip/svipUI', 'SvipUI', 2),
  // module/thefirstinword
  showArenaInfoUI: panel('module/thefirstinword/arenaInfoUI', 'ArenaInfoUI', 2),
  showNewArena: panel('module/thefirstinword/newArenaUI', 'NewArenaUI', 2, { place: 'stack unscaled' }),
  showNewArenaOneKey: panel('module/thefirstinword/newArenaOneKey', 'NewArenaOneKey', 3, {
    place: 'stack unscaled',
  }),
  showNewArenaShow: panel('module/thefirstinword/newArenaShow', 'NewArenaShow', 3, {
    place: 'stack unscaled',
  }),
  showRankMain: panel('module/thefirstinword/rankMainUI', 'RankMainUI', 2, { place: 'parent 2 or stack' }),
  showWishUI: panel('module/thefirstinword/wishUI', 'WishUI', 1, { place: 'canvas 100' }),
  // module/Type_TotalRecharge
  showType_TotalRechargeUI: panel(
    'module/Type_TotalRecharge/Type_TotalRechargeUI',
    'Type_TotalRechargeUI',
    5,
    { place: 'stack unscaled' },
  ),
  // module/welfare
  dailySignInUI: tab('module/welfare/dailySignInUI', 'dailySignInUI', 1),
  showCopperCashUI: tab('module/welfare/copperCash', 'CopperCashUI', 1),
  showExpCashUI: tab('module/welfare/expCash', 'ExpCashUI', 1),
  showMagicMaterialUI: tab('module/welfare/MagicMaterialUI', 'MagicMaterialUI', 1),
  showSignInBox: panel('module/welfare/signInAwardShow', 'signInAwardShow', 3),
  // module/wildboss
  showWildBossPanel: panel('module/wildboss/wildbossPanel', 'WildBossPanel', 2),
  showWildBossUI: panel('module/wildboss/wildbossUI', 'WildBossUI', 1),
  // module/zeroBuyGift
  showZeroBuyGiftUI: panel('module/zeroBuyGift/zeroBuyGiftUI', 'ZeroBuyGiftUI'),
  // module/activity/accumulate
  showAccumulateUI: panel('module/activity/accumulate/accumulateUI', 'AccumulateUI'),
  // module/activity/active
  showActiveUI: panel('module/activity/active/activeUI', 'ActiveUI', 5, { place: 'stack unscaled' }),
  // module/activity/alwayscharge
  showAlwaysChargeUI: tab('module/activity/alwayscharge/alwayschargeUI', 'AlwaysCharge', 3),
  // module/activity/bottomLine
  showBottomLineUI: panel('module/activity/bottomLine/bottomLineUI', 'BottomLine', 2, {
    pass: [2],
    place: 'parent 1 or stack',
    hand: false,
  }),
  // module/activity/breakEgg
  showBreakEggUI: tab('module/activity/breakEgg/breakEggUI', 'breakEggUI', 1),
  // module/activity/chargeBaseGold
  showChargeBaseGoldUI: panel('module/activity/chargeBaseGold/chargeBaseGoldUI', 'ChargeBaseGoldUI', 3, {
    pass: [1, 3],
    place: 'parent 2',
  }),
  showChargeBasePreAwardUI: panel(
    'module/activity/chargeBaseGold/chargeBasePreAwardIUI',
    'chargeBasePreAwardUI',
    2,
  ),
  // module/activity/childActive
  showChildActiveUI: panel('module/activity/childActive/childActiveUI', 'ChildActiveUI'),
  // module/activity/consumeFeedBack
  consumeFeedBack: tab('module/activity/consumeFeedBack/consumeFeedBackUI', 'consumeFeedBackUI', 2, {
    unless: ['isCloseCharge'],
  }),
  // module/activity/crossActivity
  showCommonTipUI: panel('module/activity/crossActivity/commonTipUI', 'CommonTipUI', 3),
  showCrossActivityBuyUI: panel('module/activity/crossActivity/crossActivityBuyUI', 'CrossActivityBuyUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showCrossActivityLogin: panel('module/activity/crossActivity/crossLoginUI', 'CrossLoginUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showCrossActivityVipBossUI: panel(
    'module/activity/crossActivity/crossActivityVipBossUI',
    'CrossActivityVipBossUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  showCrossBattleGiftUI: panel('module/activity/crossActivity/crossBattleGiftUI', 'CrossBattleGiftUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  // module/activity/dailyRecharge
  showDailyRechargeUI: tab('module/activity/dailyRecharge/dailyRechargeUI', 'DailyRechargeUI', 2),
  // module/activity/diamondCarnival
  showDiamondCarnivalShopUI: panel(
    'module/activity/diamondCarnival/diamondCarnivalShopUI',
    'DiamondCarnivalShopUI',
    2,
  ),
  showDiamondCarnivalUI: panel('module/activity/diamondCarnival/diamondCarnivalUI', 'DiamondCarnivalUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showLogGetUI: panel('module/activity/diamondCarnival/rewardLogpanel', 'DiamondRewardLog', 1),
  // module/activity/diamondInvest
  showDiamongInvestUI: panel('module/activity/diamondInvest/diamondInvestUI', 'DiamondInvestUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  // module/activity/dracoSendPo
  showDracoSendPoUI: tab('module/activity/dracoSendPo/dracoSendPoMain', 'dracoSendPoMain', 2),
  showSendPoLogGetUI: panel('module/activity/dracoSendPo/rewardLogpanel', 'rewardLog', 1),
  showSendPoTaskGetUI: panel('module/activity/dracoSendPo/taskGetPanel', 'taskGetPanel', 1),
  // module/activity/Emperorfeast
  createEmperorfeastUI: tab('module/activity/Emperorfeast/emperorfeastUI', 'EmperorfeastUI', 1),
  // module/activity/everydayCharge
  showEverydayChargeUI: panel('module/activity/everydayCharge/everydayChargeUI', 'EverydayChargeUI'),
  // module/activity/everydayGifts
  showEverydayGiftsUI: panel('module/activity/everydayGifts/everydayGiftsUI', 'everydayGiftsUI', 0, {
    place: 'stack unscaled',
  }),
  // module/activity/feedRank
  showConsumeRankUI: panel('module/activity/feedRank/feedRankUI', 'feedRankUI', 0, { hand: false }),
  showExchangeUI: tab('module/activity/feedRank/exchangeUI', 'exchangeUI', 2),
  showSprintWelUI: tab('module/activity/feedRank/springWel', 'springWelUI', 2),
  showTotalRechUI: tab('module/activity/feedRank/totalRechUI', 'totalRechUI', 2),
  // module/activity/flashsale
  showFlashSaleUI: panel('module/activity/flashsale/flashsaleUI', 'FlashSale', 1, {
    place: 'parent 1 or stack',
  }),
  // module/activity/forHelp
  showFirstforhelpUI: panel('module/activity/forHelp/firstforhelpUI', 'FirstforhelpUI'),
  showForHelpFunctionTestUI: panel('module/activity/forHelp/forHelpFunctionTest', 'ForHelpFunctionTest'),
  showForhelpShopUI: panel('module/activity/forHelp/forHelpShopUI', 'ForHelpShopUI', 2),
  // module/activity/gatePass
  showSecretOrderBuyUI: panel('module/activity/gatePass/gatePassBuyUI', 'GatePassBuyUI', 1),
  showSecretOrderUI: panel('module/activity/gatePass/gatePassUI', 'GatePassUI'),
  // module/activity/gemSummon
  showGemSummonUI: panel('module/activity/gemSummon/gemSummonUI', 'gemSummonUI', 1),
  showLuckyRunkUI: panel('module/activity/gemSummon/luckyRunk', 'gemLuckyRankUI'),
  showRachargeTip: tab('module/activity/gemSummon/rechargeTipUI', 'rechargeTipUI', 2),
  showSummonBox: panel('module/activity/gemSummon/summonBoxShow', 'summonBoxShow', 1),
  showSummonShopUI: panel('module/activity/gemSummon/gemSummonShopUI', 'gemSummonShopUI', 2),
  // module/activity/groupShop
  showGroupShoppingUI: tab('module/activity/groupShop/groupShoppingUI', 'groupShopping', 2),
  // module/activity/growthfund
  showGrowFund: panel('module/activity/growthfund/growthfundUI', 'GrowthFundUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  // module/activity/halfMonth
  showHalfMonthUI: panel('module/activity/halfMonth/halfMonthUI', 'halfMonthUI'),
  // module/activity/heroKingGift
  showHeroKingGiftUI: panel('module/activity/heroKingGift/heroKingGiftUI', 'HeroKingGiftUI'),
  showNewHeroKingGiftUI: panel('module/activity/heroKingGift/heroKingGiftUI', 'HeroKingGiftUI', 2, {
    place: 'parent 1',
    hand: false,
  }),
  // module/activity/holidayAcivity
  showHolidayAcivityUI: panel('module/activity/holidayAcivity/holidayActivityUI', 'HolidayActivityUI', 0, {
    values: [0],
  }),
  showHolidayBuyUI: panel('module/activity/holidayAcivity/holidayBuyUI', 'HolidayBuyUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayConsumeUI: panel('module/activity/holidayAcivity/holidayConsumeUI', 'HolidayConsumeUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayExchangeShopUI: panel(
    'module/activity/holidayAcivity/holidayExchangeShopUI',
    'HolidayExchangeShopUI',
    1,
  ),
  showHolidayExchangeUI: panel('module/activity/holidayAcivity/holidayExchangeUI', 'HolidayExchangeUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayFirstLoginUI: panel('module/activity/holidayAcivity/holidayFirstLoginUI', 'HolidayFirstLoginUI'),
  showHolidayLimitBuyGiftUI: panel(
    'module/activity/holidayAcivity/holidayLimitBuyGiftUI',
    'HolidayLimitBuyGiftUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  showHolidayLimitGiftUI: panel(
    'module/activity/holidayAcivity/holidayLimitGiftUI',
    'HolidayLimitGiftUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  // No button leads to it
  showHolidayLoginUI: panel('module/activity/holidayAcivity/holidayLoginUI', 'HolidayLoginUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayLoginUI2: panel('module/activity/holidayAcivity/holidayLoginUI2', 'HolidayLoginUI2', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayLotteryShopUI: panel(
    'module/activity/holidayAcivity/holidayLotteryShopUI',
    'HolidayLotteryShopUI',
    2,
  ),
  showHolidayLotteryUI: panel('module/activity/holidayAcivity/holidayLotteryUI', 'HolidayLotteryUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayMagicDragonUI: panel(
    'module/activity/holidayAcivity/holidayMagicDragonUI',
    'holidayMagicDragonUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  showHolidayRechargeUI: panel('module/activity/holidayAcivity/holidayRechargeUI', 'HolidayRechargeUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayShareUI: panel('module/activity/holidayAcivity/holidayShareUI', 'HolidayShareUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHolidayTaskUI: panel('module/activity/holidayAcivity/holidayBattleTaskUI', 'HolidayBattleTaskUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  // module/activity/holyStoneCard
  showHolyStoneCardUI: tab('module/activity/holyStoneCard/holyStoneCardUI', 'HolyStoneCardUI', 1),
  // module/activity/holyStoneShop
  showHolyStoneShopUI: tab('module/activity/holyStoneShop/holyStoneShopUI', 'HolyStoneShopUI', 2),
  // module/activity/initMagicShop
  showInitMagicShopUI: tab('module/activity/initMagicShop/initMagicShopUI', 'initMagicShopUI', 3),
  // module/activity/kingtreasure
  showKingTreasureUI: tab('module/activity/kingtreasure/kingtreasureUI', 'KingTreasureUI', 3),
  // module/activity/LevelGift
  showlevelGiftUI: tab('module/activity/LevelGift/levelGiftUI', 'LevelGift', 3, {
    unless: ['isAudit', 'isCloseCharge'],
  }),
  // module/activity/luckyBox
  showLuckyBoxUI: tab('module/activity/luckyBox/luckyBoxUI', 'LuckyBoxUI', 2),
  // module/activity/LuckyDrawing
  showluckyDrawingUI: tab('module/activity/LuckyDrawing/luckyDrawingUI', 'LuckyDrawing', 2),
  // module/activity/mergeServerAcivity
  showLotteryShopUI: panel('module/activity/mergeServerAcivity/lotteryShopUI', 'LotteryShopUI', 2),
  showMergeAcivitiesUI: panel(
    'module/activity/mergeServerAcivity/mergeServerActivityUI',
    'MergeServerActivityUI',
    0,
    { values: [1] },
  ),
  showMergeConsumeUI: panel(
    'module/activity/mergeServerAcivity/mergeServerConsumeUI',
    'MergeServerConsumeUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  // No button leads to it
  showMergeLoginUI: panel('module/activity/mergeServerAcivity/mergeServerLoginUI', 'MergeServerLoginUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showMergeLoginUI2: panel(
    'module/activity/mergeServerAcivity/mergeServerLoginUI2',
    'MergeServerLoginUI2',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  showMergeLotteryUI: panel(
    'module/activity/mergeServerAcivity/mergeServerLotteryUI',
    'MergeServerLotteryUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  showMergeRechargeUI: panel(
    'module/activity/mergeServerAcivity/mergeServerRechargeUI',
    'MergeServerRechargeUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  showMergeServerBuyUI: panel('module/activity/mergeServerAcivity/mergeServerBuyUI', 'MergeServerBuyUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showMergeTaskUI: panel(
    'module/activity/mergeServerAcivity/mergeServerBattleTaskUI',
    'MergeServerBattleTaskUI',
    2,
    { pass: [2], place: 'parent 1' },
  ),
  // module/activity/MoneyWings
  showMoneyWingsClickAwakeUI: panel(
    'module/activity/MoneyWings/moneyWingsClickAwakeUI',
    'MoneyWingsClickAwakeUI',
    2,
  ),
  showMoneyWingsGetOrAwakeUI: panel(
    'module/activity/MoneyWings/moneyWingsGetOrAwakeUI',
    'MoneyWingsGetOrAwakeUI',
    2,
    { place: 'canvas 100' },
  ),
  showMoneyWingsShowFirstUI: panel(
    'module/activity/MoneyWings/moneyWingsShowFirstUI',
    'MoneyWingsShowFirstUI',
    2,
  ),
  showMoneyWingsTimeDownUI: panel(
    'module/activity/MoneyWings/moneyWingsTimeDownUI',
    'MoneyWingsTimeDownUI',
    2,
    { place: 'canvas 90' },
  ),
  showMoneyWingsUI: panel('module/activity/MoneyWings/moneyWingsUI', 'MoneyWingsUI'),
  // module/activity/monthcard
  showMonthCardUI: tab('module/activity/monthcard/MonthCard', 'MonthCard', 1),
  // module/activity/nagaGold
  showNagaGoldUI: tab('module/activity/nagaGold/nagaGoldUI', 'NagaGoldUI', 2),
  // module/activity/nationTreasure
  showNationLogUI: panel('module/activity/nationTreasure/logUI', 'logUI'),
  showNationOpenRewardUI: panel('module/activity/nationTreasure/totalOpenRewardUI', 'totalOpenRewardUI'),
  showNationTreasure: panel('module/activity/nationTreasure/nationTreasureUI', 'nationTreasureUI'),
  showtotalRechargeRewardUI: panel(
    'module/activity/nationTreasure/totalRechargeRewardUI',
    'totalRechargeRewardUI',
  ),
  // module/activity/oneRMB
  showOneRMBUI: panel('module/activity/oneRMB/oneRMBUI', 'oneRMBUI', 0, { unless: ['isAudit'] }),
  // module/activity/onlineGifts
  showOnlineGiftsUI: panel('module/activity/onlineGifts/onlineGiftsUI', 'OnlineGiftsUI', 0, {
    place: 'stack unscaled',
  }),
  // module/activity/overflowTotalCharge
  showOverfolwTotalChargeUI: tab(
    'module/activity/overflowTotalCharge/overflowTotalChargeUI',
    'OverflowTotalChargeUI',
    2,
  ),
  // module/activity/plutusCat
  showplutusCatUI: tab('module/activity/plutusCat/plutusCatUI', 'PlutusCatUI', 2),
  // module/activity/privilegegift
  showPrivilegegiftUI: tab('module/activity/privilegegift/privilegegiftUI', 'PrivilegegiftUI', 1),
  // module/activity/rechargeRank
  showRechargeRankUI: panel('module/activity/rechargeRank/rechargeRankUI', 'rechargeRankUI'),
  // module/activity/rollingDraw
  showRollingDrawBoxUI: panel('module/activity/rollingDraw/rollingDrawBoxUI', 'RollingDrawBoxUI', 2),
  showRollingDrawShopUI: panel('module/activity/rollingDraw/rollingDrawShopUI', 'RollingDrawShopUI', 2),
  showRollingDrawUI: panel('module/activity/rollingDraw/rollingDrawUI', 'RollingDrawUI'),
  // module/activity/RotaryTable
  createRotaryTableUI: panel('module/activity/RotaryTable/rotaryTableUI', 'RotaryTableUI', 1, {
    pass: [],
    place: 'parent 1',
  }),
  showRotaryTableSmall: panel('module/activity/RotaryTable/rotaryTableSmall', 'RotaryTableSmall', 1),
  // module/activity/RoyaltReasure
  showRoyaltReasureUI: panel('module/activity/RoyaltReasure/royaltReasure', 'RoyaltReasure', 2, {
    place: 'parent 1',
    hand: false,
  }),
  // module/activity/sevenCarnival
  showSevenCamicalUI: panel('module/activity/sevenCarnival/sevenCamivalUI', 'sevenCamivalUI'),
  // module/activity/shootArrow
  showShootArrowGetPanel: panel('module/activity/shootArrow/shootArrowGetPanel', 'ShootArrowGetPanel', 1),
  showShootArrowRewardUI: panel('module/activity/shootArrow/shootArrowRewardUI', 'ShootArrowRewardUI', 1),
  showShootArrowUI: tab('module/activity/shootArrow/shootArrowUI', 'ShootArrowUI', 2),
  // module/activity/sixStar
  showSixBoxPanelUI: panel('module/activity/sixStar/sixBoxPanel', 'SixBoxPanel', 2),
  showSixBoxRewardUI: panel('module/activity/sixStar/sixBoxRewardUI', 'SixBoxRewardUI', 2),
  showSixStarUI: tab('module/activity/sixStar/sixStarUI', 'SixStarUI', 2),
  // module/activity/specialGifts
  showSpecialGiftsFirstUI: panel(
    'module/activity/specialGifts/specialGiftsFirstUI',
    'specialGiftsFirstUI',
    0,
    { unless: ['isAudit'] },
  ),
  showSpecialGiftsUI: panel('module/activity/specialGifts/specialGiftsUI', 'specialGiftsUI', 2, {
    place: 'parent 1',
    hand: false,
    unless: ['isAudit'],
  }),
  // module/activity/stepToHeight
  showStepAwardUI: panel('module/activity/stepToHeight/stepAwardUI', 'lookStepRewardUI'),
  showStepGetPanelUI: panel('module/activity/stepToHeight/getPanel', 'getPanelUI', 1),
  stepToheightUI: tab('module/activity/stepToHeight/stepToHeightUI', 'stepToHeightUI', 2),
  // module/activity/summonrebate
  showSummonRebateUI: panel('module/activity/summonrebate/summonrebateUI', 'SummonRebateUI', 1),
  // module/activity/superLotto
  showGameLogUI: panel('module/activity/superLotto/gameLogPanel', 'GameLogPanel', 1),
  showSuperLottoUI: panel('module/activity/superLotto/superLottoUI', 'SuperLottoUI', 1),
  // module/activity/talentAward
  showTalentAwardUI: tab('module/activity/talentAward/talentAwardUI', 'TalentAwardUI', 2),
  showTalentBuy: panel('module/activity/talentAward/talentBuy', 'TalentBuy', 4, { place: 'stack unscaled' }),
  showTalentSeeUI: panel('module/activity/talentAward/talentSeeUI', 'TalentSeeUI', 1, {
    place: 'stack unscaled',
  }),
  // module/activity/thanksFeedBack
  showThanksFeedBackUI: tab('module/activity/thanksFeedBack/thanksFeedBackUI', 'ThanksFeedBackUI', 2),
  showThanksFeedGetUI: panel('module/activity/thanksFeedBack/thanksFeedGetUI', 'ThanksFeedGetUI', 2),
  // module/activity/theGodsRace
  lookBuyGiftRewardUI: panel('module/activity/theGodsRace/lookGiftRewardUI', 'LookGiftRewardUI'),
  showBuyGiftRewardUI: panel('module/activity/theGodsRace/buyGiftUI', 'BuyGiftUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHangUpActiveUI: panel('module/activity/theGodsRace/hangUpActiveUI', 'HangUpActiveUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showHangUpExchangeShopUI: panel(
    'module/activity/theGodsRace/hangUpExchangeShopUI',
    'HangUpExchangeShopUI',
    1,
  ),
  showPointRankUI: tab('module/activity/theGodsRace/pointRankUI', 'PointRankUI', 2),
  showPointRewardUI: tab('module/activity/theGodsRace/pointRewardUI', 'PointRewardUI', 2),
  showPointShopUI: tab('module/activity/theGodsRace/pointShopUI', 'PointShopUI', 2),
  showRaceConsumeUI: tab('module/activity/theGodsRace/raceConsumeUI', 'RaceConsumeUI', 2),
  showRaceRechargeUI: tab('module/activity/theGodsRace/raceRechargeUI', 'RaceRechargeUI', 2),
  showRaceShopBuyUI: panel('module/activity/theGodsRace/raceShopBuyUI', 'RaceShopBuyUI', 2),
  showSelectBoxUI: panel('module/activity/theGodsRace/selectBoxUI', 'SelectBoxUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showSelectRewardUI: panel('module/activity/theGodsRace/selectRewardUI', 'SelectRewardUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  showTheGodsRaceUI: panel('module/activity/theGodsRace/theGodsRaceUI', 'TheGodsRaceUI', 1),
  showTheGoldsBuyUI: panel('module/activity/theGodsRace/theGoldsBuyUI', 'theGoldsBuyUI', 2, {
    pass: [2],
    place: 'parent 1',
  }),
  // module/activity/threeKindomsTreasure
  showThreeKindomsTreasureLogUI: panel(
    'module/activity/threeKindomsTreasure/threeKindomsTreasureLogUI',
    'ThreeKindomsTreasureLogUI',
    1,
    { place: 'stack unscaled' },
  ),
  showThreeKindomsTreasureUI: panel(
    'module/activity/threeKindomsTreasure/threeKindomsTreasureUI',
    'ThreeKindomsTreasureUI',
    2,
    { place: 'parent 1', hand: false },
  ),
  // module/activity/Todayspecial
  showTodaySpecialUI: panel('module/activity/Todayspecial/todayspecialUI', 'TodaySpecial'),
  // module/activity/totalRecharge
  showTotalRechargeUI: panel('module/activity/totalRecharge/totalRechargeUI', 'TotalRechargeUI'),
  // module/activity/turnoverCard
  showGetPanelUI: panel('module/activity/turnoverCard/getPanel', 'getPanel', 1),
  showlookRewardUI: panel('module/activity/turnoverCard/lookReward', 'lookRewardUI', 1),
  showTurnOverCard: tab('module/activity/turnoverCard/turnoverCardUI', 'turnoverCardUI', 2),
  // module/activity/vipEverydayGifts
  showVipEverydayGiftsUI: panel(
    'module/activity/vipEverydayGifts/vipEverydayGiftsUI',
    'vipEverydayGiftsUI',
    2,
    { place: 'parent 1', hand: false },
  ),
  // module/activity/vipLimitShop
  showChoujiangUI: panel('module/activity/vipLimitShop/choujiangUI', 'choujiangUI', 2),
  showVipLimitShopUI: panel('module/activity/vipLimitShop/vipLimitShopUI', 'vipLimitShopUI', 1),
  // module/activity/weeklyShop
  showWeeklyShopUI: tab('module/activity/weeklyShop/weeklyShopMain', 'weeklyShopMain', 2),
  // module/activity/weekMonthGift
  showWeekMonthGiftUI: panel('module/activity/weekMonthGift/weekMonthGiftUI', 'WeekMonthGiftUI', 3, {
    pass: [2, 3],
    place: 'parent 1',
  }),
  // module/activity/welfare
  WelfareUI: panel('module/activity/welfare/welfareUI', 'WelfareUI', 3, {
    place: 'parent 3 or stack unscaled',
  }),
  // module/activity/zeroBuy
  showZeroBuyUI: panel('module/activity/zeroBuy/zeroBuyUI', 'ZeroBuyUI', 2, {
    unless: ['isAudit', 'isCloseCharge'],
  }),
} satisfies Record<string, Opener>;

/**
 * The union of the table's own keys. It stays that narrow because the table is checked with
 * `satisfies`; annotated as a record, its keys would widen to `string`, and the literal names and
 * counts of the rows would be lost with them. Renaming or removing a row therefore shows up as a
 * type error wherever the old name is used through this type, as with `OpenerArgs` and `PanelOf`.
 */
export type OpenerName = keyof typeof openers;
