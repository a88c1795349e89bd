/*
 * Lets the player send a greeting to the first of the ranking shown in the panel that opened it.
 * The text starts as a random greeting and loses its pictures while it is edited. Once the server
 * agrees, the shared log and the first one's fame are updated, then the panel behind is redrawn.
 */
import globalManager from '~/data/globalManager';
import summonVo from '~/data/player/SummonVo';
import { Component, type EditBox, random } from '~/engine';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type RankMainUI from './RankMainUI';
import { rankingTabs } from './rankingTabs';

const greetings = [Lang[102249], Lang[102250], Lang[102251], `${Lang[102252]}${Lang[102253]}`];
const pictures = /[\u{1f300}-\u{1f3ff}\u{1f400}-\u{1f64f}]/gu;

/** What the world gives for it. */
const THANKS = '10001_100000';

/** Honours the first of a ranking with a few words. */
export default class WishUI extends Component {
  message!: EditBox;
  reward!: RewardStrip;
  fatherUI!: RankMainUI;

  init(ranking: RankMainUI): void {
    this.reward.show(THANKS);
    this.fatherUI = ranking;
    this.message.string = greetings[Math.floor(greetings.length * random())]!;
  }

  msgChange(): void {
    const text = this.message.string;
    // Text without pictures comes out equal and ends here, so neither the box is rewritten nor a
    // toast shown.
    const plain = text.replace(pictures, '');
    if (plain === text) return;
    this.message.string = plain;
    uicreator.showToast(Lang[102254]);
  }

  wishBtn(): void {
    const ranking = this.fatherUI;
    // Taken before sending, so the fame goes to the entry honoured even if the panel changes its
    // ranking meanwhile.
    const { index, firstInfo } = ranking;
    act(this, {
      send: ['worship', { type: rankingTabs[index]!.type, message: this.message.string }],
      ok: ({ itemVoList, addFame }) => {
        globalManager.receiveAndShow(itemVoList);
        // Keeps a tab from being logged twice.
        if (!summonVo.judgeIsWorship(index)) summonVo.rankWorshipLogList.push(index);
        if (firstInfo) firstInfo.fame += addFame;
        // The data above is updated even when the panel has been closed; only its redrawing needs
        // it alive.
        if (!ranking.isValid) return;
        ranking.refreshPeopleCount();
        ranking.refershRed();
      },
      failed: () => this.close(),
      redraw: () => this.close(),
    });
  }

  close(): void {
    if (this.isValid) this.node.destroy();
  }
}
