import ModePanel from '~/contests/ModePanel';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { LEGION_SHOP } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import legionData from '~/data/stores/legionData';
import timeUtil from '~/data/timeUtil';
import type { Digits, Label, Node, ProgressBar } from '~/engine';
import type LegionFlag from '~/legion/LegionFlag';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

/** Experience of a level that no row tells. */
const USUAL_EXP = 150;
const BOSS_LEVEL = 2;

/** The hall of the own legion, with the ways to all that its members do together. */
export default class LegionInUI extends ModePanel {
  readonly mode = { title: 'common_legion', state: () => this.askLegion() };
  flag!: LegionFlag;
  T_name!: Label;
  T_lv!: Label;
  T_leader!: Label;
  T_member!: Label;
  T_notice!: Label;
  T_fightNum!: Digits;
  T_exp!: Label;
  progressBar!: ProgressBar;
  build_red!: Node;
  managerRed!: Node;
  luckyBag_red!: Node;

  onLoad(): void {
    super.onLoad();
    legionData.onPromotion(this, () => this.ask());
  }

  /** One question after the other. On a slow line the last answer takes seconds, so the hall is there with the first. */
  private askLegion(): void {
    legionData.ask(
      this,
      () => this.askContests(),
      () => this.drawHall(),
    );
  }
  private askContests(): void {
    act(this, {
      send: ['getCorpsDungeonInfo'],
      ok: body => {
        legionData.corpsDungeonInfo = body;
      },
      redraw: () => legionData.getCrossCorpsBattleInfo(() => this.isValid && this.draw()),
      toasts: { other: Lang[100100] },
    });
  }

  draw(): void {
    this.drawHall();
    legionData.getCorpsRequestInfoRequest(() => {
      if (this.isValid) this.managerRed.active = legionData.hasApplications;
    });
  }

  private drawHall(): void {
    const vo = legionData.corpsVo;
    const { groupExp, memberCount = 0 } = modelData.getCorpsByLevel(vo.level) ?? {};
    const need = groupExp || USUAL_EXP;
    this.flag.show(vo);
    this.T_name.string = vo.name;
    this.T_lv.string = `${vo.level}${Lang[101100]}`;
    this.progressBar.progress = vo.exp / need;
    this.T_exp.string = `${vo.exp}/${need}`;
    this.T_notice.string = vo.notice || '会长还没有写下公告。';
    this.T_fightNum.text = convertMoneyNum2Str(vo.power);
    this.T_member.string = `${Lang[101605]}${vo.memberNum}/${memberCount}`;
    this.T_leader.string = Lang[101604] + (legionData.getLeaderInfo()?.userName ?? '');
    this.build_red.active = !legionData.corpsAll.donate;
    this.changeLuckyRed(1);
  }

  /** Lit while a lucky bag can be guessed at or taken; with 2 the player has just made his guess. */
  changeLuckyRed(mode: number): void {
    const { corpsAll } = legionData;
    if (mode === 2) corpsAll.lastGuessTime = Math.floor(timeUtil.getCurTime());
    this.luckyBag_red.active = legionData.canGuess || legionData.hasOpenBag;
  }

  clickHandler(_touch: unknown, place: number): void {
    this.ways[place]?.();
  }

  /** What has changed in there is asked for anew; who has left the legion sees all of it close. */
  private readonly back = (): void => {
    if (this.isValid && gameRoleDataManager.roleVo.corpsId) this.ask();
  };
  initList(): void {
    this.back();
  }

  /** By the numbers of the buttons. */
  private readonly ways: { readonly [place: number]: () => void } = {
    1: () => uicreator.showHowToPlay(Lang[101724]),
    2: () => uicreator.showlegionDonateUI(this.back),
    3: () =>
      legionData.corpsVo.level < BOSS_LEVEL
        ? uicreator.showToast(Lang[101722])
        : uicreator.showLegionBosssUI(this.back),
    4: () =>
      legionData.isQualified
        ? uicreator.showLegionCrossServerUI(this.back)
        : uicreator.showToast(Lang[101723]),
    5: () => uicreator.showCountryWarUI(this.back),
    6: () => uicreator.showLegionSupportUI(),
    7: () => uicreator.showlegionCopyUI(),
    8: () => uicreator.showLegionAdminUI(this.back),
    9: () => uicreator.showLegionLogUI(),
    10: () => uicreator.showLegionRankUI(),
    11: () => uicreator.showlegionWelfareUI(this),
    12: () => uicreator.showShopping(LEGION_SHOP),
    13: () => uicreator.showArmyGroupFirst(),
  };
}
