import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { Component, type Label, type Node, type ProgressBar, type Sprite } from '~/engine';
import { addVipFrame, showheroHeadAndLabel } from '~/ui/badges';
import { showHero } from '~/ui/kit/showHero';
import { lookAtTeam } from '~/ui/otherTeam';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';

/** Colours of names: the player's own, his server's people, all others. */
const OWN = 2;
const NEAR = 3;
const FAR = 5;

/** A player in a bout. What isn't told isn't shown. */
export interface Contender {
  userId: number;
  name: string;
  /** Zone of the server. */
  serverId: number;
  capacity: number;
  /** The power in words, where it isn't written whole. */
  power?: string;
  head?: number;
  vipLv?: number;
  /** Below the power: "积分：1200", "+5.00%". */
  notes?: readonly (string | undefined)[];
  /** Says who it is: "我". */
  tag?: string;
  /** How the bout ended for him; nothing while it is undecided. */
  won?: boolean;
  /** The hero who stands for him, and the line-up: ids of heroes by their place, 0 for an empty one. */
  hero?: number;
  lineUp?: readonly number[];
  /** Stakes on him: what is written, and their share of both sides'. */
  stakes?: string;
  share?: number;
  /** What a stake costs, or nothing where none can be placed. */
  price?: string;
  /** The player has backed him. */
  backed?: boolean;
}

/** One side of a bout. */
export default class BoutSide extends Component {
  head?: Sprite;
  vipFrame?: Sprite;
  vipNumber?: Node;
  who!: Label;
  server!: Label;
  power!: Label;
  notes?: Label;
  tag!: Node;
  tagText!: Label;
  won!: Node;
  lost!: Node;
  backed!: Node;
  hero?: Node;
  faces: Sprite[] = [];
  grounds: Sprite[] = [];
  stakes?: Label;
  share?: ProgressBar;
  price?: Label;
  stakeButton?: Node;
  stakeCalls: (() => void)[] = [];
  private userId = 0;

  show(one: Contender | undefined): void {
    this.node.active = !!one;
    if (!one) return;
    const { userId, name, serverId, capacity, notes = [], tag, won, price, hero, lineUp = [] } = one;
    this.userId = userId;
    if (this.head) uiUtils.loadPlayerIcon(one.head ?? 0, this.head);
    addVipFrame(one.vipLv ?? 0, this.vipFrame, this.vipNumber);
    this.who.string = name;
    uiUtils.getLabelColor(this.who, nearness(userId, serverId));
    this.server.string = uiUtils.getServerInfoById(serverId).name;
    this.power.string = one.power ?? convertMainTopNum2Str(capacity, 9);
    if (this.notes) this.notes.string = notes.filter(Boolean).join('  ');
    this.tag.active = !!tag;
    this.tagText.string = tag ?? '';
    this.won.active = won === true;
    this.lost.active = won === false;
    this.backed.active = !!one.backed;
    if (this.hero) showHero(this.hero, hero);
    this.faces.forEach((face, place) => void this.showInLine(lineUp[place] ?? 0, face, this.grounds[place]!));
    if (this.stakes) this.stakes.string = one.stakes ?? '';
    if (this.share && one.share !== undefined) this.share.progress = one.share;
    if (this.price) this.price.string = price ?? '';
    if (this.stakeButton) this.stakeButton.active = price !== undefined;
  }

  private showInLine(id: number, face: Sprite, ground: Sprite): void {
    face.node.active = id > 0;
    if (id > 0) uiUtils.loadPlayerIcon(id, face);
    showheroHeadAndLabel(modelData.getHeroXmlInfo(id)?.generalRank, undefined, 0, ground);
  }

  look(): void {
    if (this.userId) lookAtTeam({ userId: this.userId });
  }
  stake(): void {
    for (const call of this.stakeCalls) call();
  }
}

/** The colour of a contender's name. */
export function nearness(userId: number, serverId: number): number {
  if (userId === gameRoleDataManager.roleVo.userId) return OWN;
  return gameRoleDataManager.getIsSameServer(serverId) ? NEAR : FAR;
}

/** The tag of the player's own side. */
export const ownTag = (userId: number): string | undefined =>
  userId === gameRoleDataManager.roleVo.userId ? Lang[105161] : undefined;
