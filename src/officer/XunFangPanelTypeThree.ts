/*
 * Shows a raid that three players fill, and tells of the victory when the party is full. init
 * seats those the find already lists; later the seats change through seek, which a timer repeats,
 * and through joinit, which seats the player. Both lead back to draw, which looks whether the
 * party is complete and schedules celebrate. The find itself is left as it came, since the finder
 * and the raid's id are read from it throughout.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import summonVo from '~/data/player/SummonVo';
import type { LookforRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { Label, Node, Sprite } from '~/engine';
import type { LookForVo, SimplePlayerVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import FindPanel from './FindPanel';
import type { Explorer } from './finds';
import { isNews } from './wonRaids';

const seats = [0, 1, 2] as const;
const PARTY = seats.length;
const MOST_REWARDS = 5;
const GONE = -1;
/**
 * Read it by request: on joining, -3 gives the same text as the check for members, while on
 * calling for help -3 has another text.
 */
const JOINED = -3;
/** Seconds before the victory is told, and until friends can be called again. */
const VICTORY = 0.6;
const PAUSE = 9;
/** Seconds after which it is asked whether somebody has come. */
const LOOK_EVERY = 5;

type Member = Pick<SimplePlayerVo, 'userId' | 'userName' | 'head' | 'vipLv'>;

/** The player as one of the party. */
function myself(): Member {
  const { userId, userName, headIcon, vipLv } = gameRoleDataManager.roleVo;
  // The ids are compared with === against numbers from the server, so the role's own id has to be
  // made a number first.
  return { userId: Number(userId), userName, head: Number(headIcon), vipLv };
}

/** Bandits, whom three players beat together. */
export default class XunFangPanelTypeThree extends FindPanel {
  rewards!: RewardStrip;
  count!: Label;
  joinSprite!: Sprite[];
  vip_headbg!: Sprite[];
  vipNode!: Node[];
  username!: Label[];
  /** On the places that are free. */
  free!: Node[];
  askBtn!: Node;
  askText!: Label;
  private find!: LookForVo;
  private explorer?: Explorer;
  /** By their places. */
  private members: (Member | undefined)[] = [];
  private isResting = false;
  /** The day's rewards when this opened, and whether the raid was won by then. */
  private taken = 0;
  private wasWon = false;

  init(row: LookforRow, find: LookForVo, explorer?: Explorer): void {
    Object.assign(this, { find, explorer });
    this.tell(row);
    this.rewards.show(row.rewards);
    this.taken = summonVo.killBanditTimes;
    // Rewards left today: 3 taken leaves 2, and anything above 5 still shows 0.
    this.count.string = format(Lang[101939], Math.max(0, MOST_REWARDS - this.taken));
    // slice makes a copy, so seating somebody later doesn't alter the find's own list, whose first
    // entry names the finder.
    this.members = find.joinKillBanditUserList.slice(0, PARTY);
    // Must be noted before anybody else is seated, as celebrate uses it to tell an old victory
    // from a new one.
    this.wasWon = this.isFull;
    this.draw();
    this.schedule(this.look, LOOK_EVERY);
  }

  private get isFull(): boolean {
    // Counts the taken seats, not the length: a player who takes the third seat beside a lone
    // finder makes the length 3 with only 2 members.
    return this.members.filter(Boolean).length >= PARTY;
  }

  /** Others come while the player waits; each takes the first place that is free. */
  private readonly look = (): void => this.seek();

  private seek(gone?: () => void): void {
    if (this.isFull) return;
    act(this, {
      send: ['getLookForInfo', { targetUserId: this.finder, id: this.find.id }],
      ok: ({ list: [find] }) => {
        for (const one of find?.joinKillBanditUserList ?? []) {
          // Those already seated keep their places, wherever the server lists them.
          if (this.members.some(member => member?.userId === one.userId)) continue;
          const free = seats.find(seat => !this.members[seat]);
          if (free !== undefined) this.members[free] = one;
        }
      },
      failed: gone,
      redraw: () => this.draw(),
    });
  }

  private get isMember(): boolean {
    return this.members.some(member => member?.userId === myself().userId);
  }
  private get finder(): number {
    // The first in the find's list counts as the finder; an empty list gives 0.
    return this.find.joinKillBanditUserList[0]?.userId ?? 0;
  }

  private draw(): void {
    for (const seat of seats) {
      const member = this.members[seat];
      this.free[seat]!.active = !member;
      this.username[seat]!.string = member?.userName ?? '';
      if (member) uiUtils.loadPlayerIcon(member.head, this.joinSprite[seat]);
      else this.joinSprite[seat]!.setPicture('');
      // Called for a free seat too, with level 0, so that no frame of a former member is relied
      // upon.
      addVipFrame(member?.vipLv ?? 0, this.vip_headbg[seat], this.vipNode[seat]);
    }
    const { isFull } = this;
    this.askBtn.active = !isFull && this.finder === myself().userId;
    // draw runs again and again, so isNews is asked last, and only about a full party that the
    // player belongs to.
    if (isFull && this.isMember && isNews(this.finder, this.find.id))
      this.scheduleOnce(() => this.celebrate(), VICTORY);
  }

  private celebrate(): void {
    // Judged by the count at opening. If that was 2, the party filled while the panel was open and
    // the count is still 2, it is raised to 3 here; a count that has already moved is left alone.
    // From 5 on there is a toast but no success panel.
    if (this.taken < MOST_REWARDS) {
      // A server that counts has told of it by now
      if (!this.wasWon && summonVo.killBanditTimes === this.taken) summonVo.killBanditTimes++;
      uicreator.showToast(Lang[101554]);
      uicreator.showXunFangSuccessPanel();
    } else uicreator.showToast(Lang[100169]);
    gameContext.closePanel(this.node);
  }

  joinit(_touch: unknown, seat: number): void {
    // The check yields undefined only for a free seat tapped by somebody outside the party.
    act(this, {
      check: () => (this.isMember ? Lang[101940] : this.members[seat] ? '' : undefined),
      send: ['getLookForReward', { targetUserId: this.finder, id: this.find.id }],
      redraw: () => {
        // Seated at once without waiting for the next look; as the third member this makes draw
        // schedule the victory.
        this.members[seat] = myself();
        this.draw();
      },
      toasts: { [JOINED]: Lang[101940], other: Lang[100169] },
    });
  }

  lookforhelp(): void {
    act(this, {
      check: () => (this.isResting ? '' : undefined),
      send: ['lookForSeekHelp', { id: this.find.id }],
      ok: () => uicreator.showToast(Lang[101945]),
      redraw: () => this.rest(),
      // Or the last helper has just come
      failed: result => {
        // Looks at the party again before giving up; the toast is handed on for the case that this
        // request fails as well.
        if (result === GONE) this.seek(() => uicreator.showToast(Lang[101947]));
      },
      toasts: { [-2]: Lang[101948], [-3]: Lang[101949] },
    });
  }

  /** Friends can't be called again at once. */
  private rest(): void {
    const write = (left: number) => {
      // The same seconds lock the button and fill its text, so both are released together when 0
      // is written.
      this.isResting = left > 0;
      this.askText.string = left ? format(Lang[101747], left) : Lang[101938];
    };
    countDown(this, timeUtil.getCurTime() + PAUSE, write);
  }

  afterClose(): void {
    this.explorer?.refresh();
  }
}
