import { chances } from '~/data/events/odds';
import { baseOf, CARD, cardPrice, patternsOf } from '~/data/events/talents';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { infoOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import type DrawButton from '~/draws/DrawButton';
import { type Digits, type Label, type Node, sineOut, type Toggle } from '~/engine';
import { random } from '~/engine/random';
import { act } from '~/ui/kit/act';
import type ItemFace from '~/ui/kit/ItemFace';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import { playScenes } from './scenes';
import { showWon } from './showWon';

const EVENT = 57;
const LOG = 12;
/** Where the ball can go: to the right of the middle, and up. */
const corners = [
  [-170, 178],
  [0, 200],
  [170, 178],
] as const;
const FLIGHT = 0.5;
const LOOK = 0.4;

/** Shots at a goal: what they hit multiplies the reward. */
export default class TalentAwardUI extends TabPage {
  /** What one shot and a tenfold one give before they are multiplied. */
  rewards: ItemFace[] = [];
  one!: DrawButton;
  ten!: DrawButton;
  price!: Label;
  buys!: Toggle;
  ball!: Node;
  multiple!: Digits;

  protected draw(): void {
    const base = baseOf(activeData.talentRewardGroup);
    this.showTime(EVENT);
    this.price.string = format(Lang[102279], cardPrice());
    this.rewards.forEach(
      (face, i) => void face.show(base && { id: base.id, count: base.num * (i ? 10 : 1) }),
    );
    this.tellCards();
  }

  private tellCards(): void {
    const held = packageData.getItemNumByXmlId(CARD);
    this.one.show(Lang[105046], { id: CARD, num: 1 }, false, held);
    this.ten.show(Lang[105047], { id: CARD, num: 10 }, false, held);
    this.buys.isChecked = activeData.isTalentAward;
  }

  btn_toggle(): void {
    activeData.isTalentAward = this.buys.isChecked;
  }

  shootOne(): void {
    this.btn_doAction(1);
  }
  shootTen(): void {
    this.btn_doAction(10);
  }

  private btn_doAction(times: number): void {
    act(this, {
      check: () => (isPlaying(this) ? '' : this.lack(times)),
      send: ['talentRewardActivity', { times }],
      ok: ({ itemVoList, index }) =>
        playThen(
          this,
          done => this.shoot(modelData.getTalentRewardById(index)?.multiple ?? 1, done),
          () => {
            showWon(itemVoList, times);
            if (this.isValid) this.draw();
          },
        ),
      toasts: { [-3]: Lang[100077], [-1000]: Lang[100011] },
    });
  }

  /** What speaks against a shot: missing cards are bought along where the player wants it, else he is offered some. */
  private lack(times: number): string | undefined {
    const missing = times - packageData.getItemNumByXmlId(CARD);
    if (missing <= 0) return undefined;
    if (activeData.isTalentAward)
      return gameRoleDataManager.roleVo.gold < missing * cardPrice() ? Lang[100011] : undefined;
    const redraw = () => {
      if (this.isValid) this.tellCards();
    };
    uicreator.showTalentBuy(infoOf(CARD), cardPrice(), redraw, missing);
    return '';
  }

  private shoot(multiple: number, done: () => void): void {
    const { ball, multiple: digits } = this;
    const [toX, toY] = corners[Math.floor(random() * corners.length)]!;
    const { x, y } = ball;
    const fly = (share: number) => {
      ball.setPosition(x + toX * share, y + toY * sineOut(share));
      ball.scale = 1 - 0.5 * share;
      ball.rotation = 720 * share;
    };
    const tell = (share: number) => {
      digits.text = `x${multiple}`;
      digits.node.scale = 1 + 0.6 * sineOut(Math.min(1, 3 * share));
    };
    playScenes(
      ball,
      [
        [FLIGHT, fly, 'flip'],
        [LOOK, tell, 'rise'],
      ],
      () => {
        digits.text = '';
        ball.setPosition(x, y);
        ball.scale = 1;
        ball.rotation = 0;
        done();
      },
    );
  }

  btn_see(): void {
    uicreator.showTalentSeeUI(patternsOf(activeData.talentRewardGroup));
  }
  btn_rank(): void {
    uicreator.showPeakBattleScoreChallengeBattleLogUI(LOG);
  }

  override showRules(): void {
    const odds = chances(patternsOf(activeData.talentRewardGroup)).toReversed();
    uicreator.showHowToPlay2(
      [
        '1. 每次射门消耗1张射门卡，十倍射门消耗10张，奖励也是十倍。',
        '2. 每次射门都有一个倍率，奖励按它翻倍：',
        ...odds.map(({ multiple, chance }) => `${multiple}倍　${chance}%`),
      ].join('\n'),
    );
  }
}
