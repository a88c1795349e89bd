/*
 * Shows a fox animation and then the news about the wings, in a panel that closes by itself unless
 * the wings are the player's own. Control passes back and forth: start hands the panel to the fox,
 * whose run ends in moveMoneyFox, and the flight up ends, through the fox again, in initList. The
 * texts are filled in only there.
 */
import moneyWingsData from '~/data/stores/moneyWingsData';
import { Component, type Label, linear, type Node } from '~/engine';
import type { FaithWingVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { glide } from '~/ui/motion/feel';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type MoneyWingsFox from './MoneyWingsFox';
import { showOwner } from './wingsOwner';

/** Seconds after which it closes for all but the wings' owner. */
const SHOWN = 7;
/** How the fox leaves. */
const FLIES = 1.8;
const HIGH = 1200;

/** Slow, fast, slow. */
const leap = (share: number): number =>
  share < 0.5 ? 2 ** (20 * share - 10) / 2 : 1 - 2 ** (10 - 20 * share) / 2;

/** Tells the whole server that somebody has won the wings, or has let them shine. */
export default class MoneyWingsGetOrAwakeUI extends Component {
  fox!: MoneyWingsFox;
  /** What is told once the fox has gone. */
  news!: Node;
  hero!: Node;
  who!: Label;
  heading!: Label;
  lines: Label[] = [];
  sure!: Node;
  rest!: Label;
  private wings: FaithWingVo | 0 = 0;
  private left = SHOWN;

  init({ faithWingInfo }: { faithWingInfo?: FaithWingVo | 0 } = {}, _parent?: unknown): void {
    this.wings = faithWingInfo ?? 0;
  }

  start(): void {
    this.fox.init(this);
  }

  moveMoneyFox(): void {
    const { node } = this.fox;
    glide(
      node,
      FLIES,
      share => {
        // Linear easing leaves the shaping to leap: about 0.6 at the start, 600 at half time,
        // nearly 1200 at the end.
        node.y = HIGH * leap(share);
      },
      { easing: linear, reveals: true, done: () => this.fox.initListThis() },
    );
  }

  initList(): void {
    const { wings } = this;
    this.fox.node.active = false;
    this.news.active = true;
    if (!wings) return;
    const server = showOwner(wings, this);
    // Status 0 is won but not yet activated; any other status tells of an activation.
    const isWon = !wings.status;
    this.heading.string = isWon ? format(Lang[104072], server) : `${server} 激发了信仰之翼`;
    const lines = isWon
      ? [format(Lang[104074], server), `${Lang[104075]} ${Lang[104073]}`, `${Lang[104076]} ${Lang[104077]}`]
      : [format(Lang[104078], server), Lang[104077], ''];
    this.lines.forEach((line, i) => {
      line.string = lines[i]!;
    });
    const isOwner = moneyWingsData.isMyWings();
    this.sure.active = isOwner;
    this.rest.node.active = !isOwner;
    if (isOwner) return;
    // The direct call shows 6 at once instead of a second later; the scheduled ones go down to 0,
    // and the one after seven seconds closes the panel.
    this.count();
    this.schedule(this.count, 1);
  }

  private count = (): void => {
    this.left--;
    this.rest.string = format(Lang[104079], this.left);
    if (this.left < 0) this.onClose();
  };

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
