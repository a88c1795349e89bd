/**
 * The component of each panel that stands, under the name that its row in `openers.ts` gives: `uicreator` and `to`
 * take from here what its `init` asks for. Until a panel has its line, its opener takes anything.
 */
export interface PanelTypes {
  /**
   * An import type is erased when the code is compiled, so naming a panel here loads no module and
   * adds no cycle at run time, even where the panel itself imports `uicreator`. `default` in this
   * position means an instance of the exported class, so its `init` can be read straight from it.
   */
  AwardPanel: import('~/ui/items/AwardPanel').default;
  BroadcastUI: import('~/social/BroadcastUI').default;
  BrowseUI: import('~/draws/BrowseUI').default;
  /**
   * Its `init` asks for the kind and the count already bought; the callback and the dungeon id may
   * be left out.
   */
  BuyCountUI: import('~/ui/panels/BuyCountUI').default;
  ChoiceGeneral: import('~/heroes/ChoiceGeneral').default;
  ChoseHead: import('~/login/ChoseHead').default;
  /**
   * Its callback has to cope with no argument, which is what `afterClose` passes. `sureBtn` clears
   * the callback before telling the choice, so a confirmed pick isn't followed by an empty one.
   */
  CommonChoiceUI: import('~/ui/panels/CommonChoiceUI').default;
  /**
   * The callback comes first here, then title and text, whereas `ConfirmLayer` takes the message
   * first and the callback second.
   */
  CommonTipUI: import('~/ui/panels/CommonTipUI').default;
  /**
   * The fifth argument of `init` ties the question to a node: when that node is destroyed, the
   * panel closes without running the callback.
   */
  ConfirmLayer: import('~/ui/panels/ConfirmLayer').default;
  /**
   * Keys are case-sensitive, so the small first letter has to stay as the opener's row has it.
   */
  designationUI: import('~/city/designationUI').default;
  CongratulationsPanel: import('~/draws/CongratulationsPanel').default;
  EmailTip: import('~/net/EmailTip').default;
  FetterUI: import('~/heroes/FetterUI').default;
  FightPanel: import('~/battle/FightPanel').default;
  FightShowAttr: import('~/battle/FightShowAttr').default;
  FunctionOpenUI: import('~/city/FunctionOpenUI').default;
  FutureAward: import('~/ui/items/FutureAward').default;
  GameNotice: import('~/login/GameNotice').default;
  GeneralAdvanceEffect: import('~/heroes/GeneralAdvanceEffect').default;
  GeneralSkillMO: import('~/heroes/GeneralSkillMO').default;
  gemLuckyRankUI: import('~/draws/gemLuckyRankUI').default;
  gemSummonShopUI: import('~/draws/gemSummonShopUI').default;
  gemSummonUI: import('~/draws/gemSummonUI').default;
  rechargeTipUI: import('~/draws/rechargeTipUI').default;
  HedgingUI: import('~/campaign/story/HedgingUI').default;
  HeroContractShow: import('~/heroes/HeroContractShow').default;
  /**
   * Every argument of its `init` is optional, and an empty title or text falls back to the default
   * one just as a missing one does.
   */
  ImperialCityRefreshAtkPanel: import('~/ui/panels/ImperialCityRefreshAtkPanel').default;
  /**
   * `InsufficientItem` reads `needBuyId` and `needBuyNum` from this panel and calls its `leave`.
   */
  InsufficientPanel: import('~/ui/panels/InsufficientPanel').default;
  ItemInfoLayer: import('~/ui/items/ItemInfoLayer').default;
  JumpCopyAward: import('~/campaign/JumpCopyAward').default;
  JumpCopyUI: import('~/campaign/JumpCopyUI').default;
  JumpShowAward: import('~/campaign/JumpShowAward').default;
  JumpSureUI: import('~/campaign/JumpSureUI').default;
  MainArticleUI: import('~/campaign/MainArticleUI').default;
  MainCountryUI: import('~/city/MainCountryUI').default;
  MainHookOn: import('~/campaign/MainHookOn').default;
  MapRewardPanel: import('~/ui/items/MapRewardPanel').default;
  NewFightResult: import('~/battle/NewFightResult').default;
  NewFuncPanel: import('~/city/NewFuncPanel').default;
  NewGeneralAdvance: import('~/heroes/NewGeneralAdvance').default;
  NewGeneralDetailsUI: import('~/heroes/NewGeneralDetailsUI').default;
  NewGeneralLvUp: import('~/heroes/NewGeneralLvUp').default;
  NewGeneralSkill: import('~/heroes/NewGeneralSkill').default;
  NewGeneralSoldier: import('~/heroes/NewGeneralSoldier').default;
  NewGeneralUI: import('~/heroes/NewGeneralUI').default;
  newSelectSerUI: import('~/login/newSelectSerUI').default;
  RecordHighUI: import('~/campaign/RecordHighUI').default;
  reSetSurePanel: import('~/support/reSetSurePanel').default;
  selectNameUI: import('~/login/selectNameUI').default;
  SetUpPanel: import('~/login/SetUpPanel').default;
  ShowHowToPlay: import('~/ui/panels/ShowHowToPlay').default;
  ShowHowToPlay2: import('~/ui/panels/ShowHowToPlay2').default;
  ShowItemDetial: import('~/ui/items/ShowItemDetial').default;
  SmallPlotUI: import('~/campaign/story/SmallPlotUI').default;
  summonBoxShow: import('~/ui/items/summonBoxShow').default;
  TaskDetail: import('~/city/TaskDetail').default;
  TaskUI: import('~/city/TaskUI').default;
  ToStrongerUI: import('~/city/ToStrongerUI').default;
  Summon_zrtj: import('~/draws/Summon_zrtj').default;
  Summon_zrtj_DescUI: import('~/draws/Summon_zrtj_DescUI').default;
  SummonUI: import('~/draws/SummonUI').default;
  UpgradePanel: import('~/city/UpgradePanel').default;
}
