/*
 * Shows the running siege in one of two views, chosen in `init`: storming the guard at the current
 * post, or guarding one's own. `draw` fills the common part and the active view from
 * `imperialCityData`, then plans the next question to the server, so the panel keeps itself up to
 * date. If the siege is over or there is no guard to show, it gives way instead. Actions either
 * change the shared data and draw again, or ask the server anew.
 */
import { configured } from '~/data/configured';
import timeUtil from '~/data/timeUtil';
import type { Button, Label, Node, ProgressBar, Sprite } from '~/engine';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import { playBattle } from '~/ui/kit/playBattle';
import { showHero } from '~/ui/kit/showHero';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import type CoolButton from './CoolButton';
import type ImperialCityFightItemAtk from './ImperialCityFightItemAtk';
import type ImperialCityFightItemDef from './ImperialCityFightItemDef';
import { View } from './ImperialCityFightShowUI';
import imperialCityData, { JOINT } from './imperialCityData';
import SiegePanel from './SiegePanel';
import { lifeOf, posts, shareText } from './words';

/** Seconds between two questions to the server. */
const PACE = 5;
/** Seconds left of the rest with which one can already attack again. */
const READY = 60;
/** What it costs to attack again at once. */
const RESTED = 10_148;
/**
 * Like the number above, these are keys for `configured`, not amounts: seconds for this one and
 * the next, per cent for the third.
 */
const REFUSED = 10_149;
const INSPIRING = 10_150;
const INSPIRED = 10_151;
/** Of a guard's second and third skill. */
const ALONE = 60;
const BOSS = 1.2;

const OVER = '活动已经结束';
const COOLING = '技能冷却中';
/**
 * Indexed by the skill's number; the guards' skills begin at 1, so the first place is unused.
 */
const used = ['', '使用同仇敌忾技能成功', '使用城墙加固技能成功', '使用不屈热血 技能成功'];
/**
 * The result that tells that the joint skill has become active; 1 is a plain success.
 */
const JOINED = 2;

/**
 * The instant itself counts as past.
 */
const isPast = (until: number): boolean => until <= timeUtil.getCurTime();

/** The siege itself, for those who storm the city and for those who guard it. */
export default class ImperialCityFightUI extends SiegePanel {
  // The guard in sight
  hero!: Node;
  post!: Label;
  head!: Sprite;
  guardName!: Label;
  life!: ProgressBar;
  share!: Label;
  time!: TimeLine;

  // Who storms
  attackView!: Node;
  rank!: Label;
  damage!: Label;
  bonus: Label[] = [];
  inspiring!: CoolButton;
  attackButton!: Button;
  /** What is left of the rest, and the way to end it. */
  rest!: Node;
  restTime!: Label;
  ranking!: tableView<ImperialCityFightItemAtk>;
  unranked!: Node;

  // Who guards
  guardView!: Node;
  skills: CoolButton[] = [];
  guards!: tableView<ImperialCityFightItemDef>;

  private isGuarding = false;
  private stopResting?: () => void;

  init(hub?: ContestHub, view: number = View.ATTACK): void {
    super.init(hub);
    this.isGuarding = view === View.GUARD;
  }

  draw(): void {
    const { curLocation, endTime } = imperialCityData;
    // A guard sees his own entry and an attacker the post now under attack. Someone without a post
    // of his own therefore cannot stay in the guards' view.
    const guard = this.isGuarding ? imperialCityData.own : imperialCityData.guardOf(curLocation);
    if (!guard || !imperialCityData.isOn) {
      this.giveWay();
      return;
    }
    showHero(this.hero, guard.heroXmlId || guard.head, { size: BOSS });
    this.post.string = posts[guard.type] ?? '';
    uiUtils.loadPlayerIcon(guard.head, this.head);
    this.guardName.string = guard.userName;
    this.life.progress = lifeOf(guard);
    this.share.string = shareText(lifeOf(guard));
    this.time.until(endTime, () => this.askLater());
    this.drawBonus();
    this.attackView.active = !this.isGuarding;
    this.guardView.active = this.isGuarding;
    if (this.isGuarding) this.drawGuards();
    else this.drawAttack();
    // Planned at the end of a full draw; the early return above plans no further question.
    this.askLater(PACE);
  }

  private drawBonus(): void {
    for (const label of this.bonus) label.string = `${imperialCityData.atkAddDamage}%`;
  }

  // Who storms

  private drawAttack(): void {
    const { myRank, myDamage, rankList, lastInspireTime } = imperialCityData;
    // A rank of 0 or less means unranked and shows a text instead.
    this.rank.string = myRank > 0 ? String(myRank) : Lang[100091];
    this.damage.string = String(myDamage);
    // Nothing has to run at the end of the rest, as the button lifts its veil by itself.
    this.inspiring.rest(lastInspireTime + configured(INSPIRING), () => {});
    this.ranking.renew({ array: rankList });
    this.unranked.active = !rankList.length;
    this.drawRest();
  }

  private drawRest(): void {
    const { cdEndTime } = imperialCityData;
    // `draw` comes here every few seconds, so the previous countdown is stopped before a new one
    // writes to the same nodes.
    this.stopResting?.();
    this.stopResting = countDown(this, cdEndTime, left => {
      this.rest.active = left > 0;
      this.restTime.string = timeUtil.second2Str(left);
      // With 61 seconds left the button is locked, with 60 it opens although the rest still shows.
      this.attackButton.interactable = left <= READY;
    });
  }

  inspire(): void {
    act(this, {
      check: () => (this.inspiring.isResting ? '技能正在冷却中' : undefined),
      send: ['kindomBattleSkill', { skill: 0 }],
      ok() {
        // Raised here at once, so the new bonus shows without waiting for the next answer.
        imperialCityData.atkAddDamage += configured(INSPIRED);
        imperialCityData.lastInspireTime = timeUtil.getCurTime();
        uicreator.showToast('使用鼓舞成功');
      },
      redraw: () => this.draw(),
      toasts: { [-1]: OVER, [-2]: 'CD中' },
    });
  }

  attack(): void {
    playBattle(this, {
      check: () =>
        imperialCityData.cdEndTime - timeUtil.getCurTime() >= configured(REFUSED) ? '攻击冷却中' : undefined,
      send: ['kindomBattleFight'],
      toasts: { [-1]: OVER },
      // The battle may outlast this panel, so the new state is asked for only if it still exists.
      ended: () => {
        if (this.isValid) this.ask();
      },
    });
  }

  endRest(): void {
    // A rest that is over must not cost diamonds, so this is checked before the paying panel
    // opens.
    if (isPast(imperialCityData.cdEndTime)) {
      uicreator.showToast('此时无需清除冷却');
      return;
    }
    uicreator.showImperialCityRefreshAtkPanel(() =>
      act(this, {
        diamonds: configured(RESTED),
        send: ['kindomRefreshFightCd'],
        ok() {
          // Ending the rest now on this side lets `drawRest` work without a new question to the
          // server.
          imperialCityData.cdEndTime = timeUtil.getCurTime();
        },
        redraw: () => this.drawRest(),
      }),
    );
  }

  // Who guards

  private drawGuards(): void {
    // The ends of the rests stand in the order of `skills`. The joint skill counts from its shared
    // activation, the other two from the guard's own last use: used at 1000, ready at 1060. A
    // missing time counts as 0 and so lies long in the past.
    const { own, skill1ActiveTime, defenderVoList } = imperialCityData;
    const rests = [
      skill1ActiveTime + JOINT.pause,
      (own?.lastSkill2Time ?? 0) + ALONE,
      (own?.lastSkill3Time ?? 0) + ALONE,
    ];
    this.skills.forEach((skill, i) => {
      skill.rest(rests[i]!, () => this.draw());
    });
    // `toSorted` makes a new array, so the order in the shared data stays as it was.
    this.guards.renew({ array: defenderVoList.toSorted((a, b) => a.type - b.type) });
  }

  /**
   * Skills are numbered from 1 but stored from 0, hence the `skill - 1` below.
   */
  useSkill(_touch: unknown, skill: number): void {
    const { own } = imperialCityData;
    act(
      this,
      {
        check: () => {
          // The rest is looked at first. A joint skill that has been called but not yet activated
          // may show no rest, so the second test is needed to stop a repeated call.
          if (this.skills[skill - 1]!.isResting) return COOLING;
          return skill === 1 && own && imperialCityData.hasCalled(own)
            ? '技能已经释放，请等待其他玩家'
            : undefined;
        },
        send: ['kindomBattleSkill', { skill }],
        good: [1, JOINED],
        // For skill 1 the result decides the text: 2 tells that it is now active, 1 that the call
        // was made.
        ok: (_, { head }) => {
          uicreator.showToast(head.result === JOINED ? '同仇敌忾技能激活成功' : used[skill]!);
          if (this.isValid) this.ask();
        },
        toasts: { [-1]: OVER, [-2]: COOLING },
      },
      skill,
    );
  }

  showLog(): void {
    uicreator.showImperialCityFightDailyUI();
  }
  showAwards(): void {
    uicreator.showImperialCityAtkRankAward();
  }
}
