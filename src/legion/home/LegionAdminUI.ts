/*
 * Runs a panel with two tabs, members and applicants, on top of the shared legionData. Opening the
 * panel, switching tabs and the callback of a member row all pass through lookAgain, which draws
 * the stored data before it asks for news. load is the question itself, given to the base class
 * through mode: it fetches the legion, then the applications, and draws after each. The requests
 * of the officers write their outcome into legionData once they succeed, and the drawing methods
 * read it from there rather than from the replies.
 */
import config from '~/boot/config';
import ModePanel from '~/contests/ModePanel';
import PlatformType from '~/data/enums/PlatformType';
import ItemXmlId from '~/data/ItemXmlId';
import { Post, Right } from '~/data/legions';
import modelData from '~/data/modelData';
import legionData from '~/data/stores/legionData';
import type { Label, Node, ToggleGroup } from '~/engine';
import type LegionFlag from '~/legion/LegionFlag';
import type { CorpsPlayerVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type LegionAdminItem from './LegionAdminItem';
import type { Named } from './LegionNaming';
import type LegionOtherAdminItem from './LegionOtherAdminItem';
import { askToLeave } from './leaving';
import { inOrder } from './members';
import type { JoinTerms } from './SetCorpsJoinWayPanel';

const MEMBERS = 1;
const APPLICATIONS = 2;
/** Below this level one channel has no notices of the player's own. */
const OWN_WORDS = 3;

/** Too few diamonds. */
const SHORT = -1000;

/** Ready words only, as long as the legion is small there. */
export const needsReadyWords = (): boolean =>
  config.platform === PlatformType.rIrid && legionData.corpsVo.level < OWN_WORDS;

/** Members, those who would like to be some, and what an officer can change. */
export default class LegionAdminUI extends ModePanel {
  // Players come and go
  readonly mode = { title: 'legion_admin', state: () => this.load(), again: 15 };
  flag!: LegionFlag;
  nameT!: Label;
  levelT!: Label;
  leaderT!: Label;
  memberT!: Label;
  noticeT!: Label;
  tabs!: ToggleGroup;
  /** The dots of the tabs. */
  reds: Node[] = [];
  members!: tableView<LegionAdminItem>;
  applications!: tableView<LegionOtherAdminItem>;
  noMumber!: Node;
  /** What the own post allows. */
  rename!: Node;
  notice!: Node;
  joinWay!: Node;
  /** The buttons below the list, for each tab. */
  groups: Node[] = [];
  /**
   * The open tab, MEMBERS or APPLICATIONS. The toggle handler sets it, and draw derives from it
   * which list, which group of buttons and which hint are visible.
   */
  currentType = MEMBERS;

  start(): void {
    // Both lists are set up empty here, because draw reloads just the one that belongs to the open
    // tab.
    for (const list of [this.members, this.applications]) list.show({ array: [], fatherUI: this });
    // A promotion can change what the player is allowed to do, so the buttons are worked out again
    // by a full draw.
    legionData.onPromotion(this, () => this.draw());
    this.lookAgain();
  }

  onClickToggleHandler(_toggle: unknown, type: number): void {
    this.currentType = type;
    this.lookAgain();
  }

  /** Shows what is known, and asks how it stands by now. */
  readonly lookAgain = (): void => {
    // This function is handed out as a callback and may run after the panel has been closed, when
    // its nodes can no longer be drawn. Being an arrow field, it keeps its this when passed on
    // without the panel.
    if (!this.isValid) return;
    this.draw();
    this.ask();
  };

  private load(): void {
    // The two questions run one after the other, so the members appear without waiting for the
    // applications. The second answer checks isValid because the panel may have been closed in the
    // meantime.
    legionData.ask(this, () => {
      this.draw();
      legionData.getCorpsRequestInfoRequest(() => this.isValid && this.draw());
    });
  }

  draw(): void {
    const { currentType: type } = this;
    const { getCorpsMemberInfo: members, getCorpsRequestInfo: asking } = legionData;
    // Both must hold: the player has an entry of his own in the legion data, and that entry's
    // rights allow the action. While the entry is missing, the buttons stay hidden.
    const may = (right: number) =>
      !!legionData.legionInfoByUserId() && !!legionData.checkThePermissionsByType(right);
    commonUtil.resetToggleState(2, this.tabs, type);
    this.reds[1]!.active = legionData.hasApplications;
    // One right governs both the name and the notice, so these two buttons appear and vanish
    // together.
    this.rename.active = this.notice.active = may(Right.RENAME);
    this.joinWay.active = may(Right.SET_JOIN);
    this.members.node.active = type === MEMBERS;
    this.applications.node.active = type === APPLICATIONS;
    if (type === MEMBERS) this.members.reload({ array: inOrder(members), fatherUI: this });
    else this.applications.reload({ array: asking, fatherUI: this });
    // The hint for an empty list belongs to the applications alone; the member tab never shows it.
    this.noMumber.active = type === APPLICATIONS && !asking.length;
    // Groups count from 0 and tabs from 1, so group 0 goes with MEMBERS and group 1 with
    // APPLICATIONS. The order of the groups must match the tabs.
    for (const [i, group] of this.groups.entries()) group.active = i + 1 === type;
    this.normalInfo();
  }

  /** What everybody sees of the legion. */
  normalInfo(): void {
    const { corpsVo, getCorpsMemberInfo: members } = legionData;
    // A level without a row gives a limit of 0, so 12 members would then read as 12/0.
    const most = modelData.getCorpsByLevel(corpsVo.level)?.memberCount ?? 0;
    this.flag.show(corpsVo);
    this.nameT.string = corpsVo.name;
    this.levelT.string = `${corpsVo.level}${Lang[101100]}`;
    this.leaderT.string = Lang[101604] + (legionData.getLeaderInfo()?.userName ?? '');
    this.memberT.string = `${Lang[101632]}${members.length}/${most}`;
    this.noticeT.string = corpsVo.notice;
  }

  // Buttons

  leave(): void {
    askToLeave(this.node);
  }

  showRename(): void {
    uicreator.showLegionReNamePanel(this.corpsRenameRequest);
  }
  showNotice(): void {
    if (needsReadyWords()) uicreator.showLegionNoticeUI(this.amendCorpsNoticeRequest, 1);
    else uicreator.showAmendCorpsNoticePanel(this.amendCorpsNoticeRequest);
  }
  showJoinWay(): void {
    const me = legionData.legionInfoByUserId();
    // The button's visibility follows a right, but the tap checks the post itself. Whoever has the
    // right without being leader gets a toast instead of the panel.
    if (me && me.post === Post.LEADER) uicreator.showSetCorpsJoinWayPanel(this.setCorpsJoinWayRequest);
    else uicreator.showToast(Lang[101637]);
  }

  // Requests

  private corpsRenameRequest = ({ name, icon, iconTitle }: Named): void => {
    act(this, {
      send: ['corpsRename', { name, icon, iconTitle }],
      // The shared object is changed in place, so others who read legionData.corpsVo see the new
      // name and flag without asking again. The cost that Named also carries is neither sent nor
      // stored.
      ok: () => Object.assign(legionData.corpsVo, { name, icon, iconTitle }),
      redraw: () => this.draw(),
      toasts: {
        [-1]: Lang[100100],
        [-2]: Lang[101595],
        [-3]: Lang[101638],
        [-4]: Lang[101639],
        [SHORT]: '',
        other: Lang[101640],
      },
      // A lack of diamonds leads to the panel for getting more; the other failures are told by the
      // toasts alone.
      failed: result => {
        if (result === SHORT) uicreator.showInsufficientPanel(ItemXmlId.GOLD);
      },
    });
  };

  private amendCorpsNoticeRequest = (notice: string): void => {
    act(this, {
      send: ['amendCorpsNotice', { notice }],
      ok: () => {
        // Stored before the redraw, since normalInfo takes the notice from corpsVo and not from
        // what was typed.
        legionData.corpsVo.notice = notice;
        uicreator.showToast(needsReadyWords() ? Lang[104052] : Lang[101641]);
      },
      redraw: () => this.normalInfo(),
      toasts: { [-1]: Lang[100100], [-2]: Lang[101595] },
    });
  };

  private setCorpsJoinWayRequest = (terms: JoinTerms): void => {
    act(this, {
      send: ['setCorpsJoinWay', terms],
      ok: () => {
        Object.assign(legionData.corpsVo, terms);
        uicreator.showToast(Lang[101641]);
      },
      redraw: () => this.normalInfo(),
      toasts: { [-1]: Lang[100100], [-2]: Lang[101595] },
    });
  };

  rejectJoinCorpsRequest(): void {
    // The ids are collected when the button is pressed, and one request turns down all of these
    // applicants. With no ids, check returns a text as its objection; undefined lets the request
    // go ahead.
    const ids = legionData.getCorpsRequestInfo.map(({ userId }) => userId);
    act(this, {
      check: () => (ids.length ? undefined : Lang[101642]),
      send: ['rejectJoinCorps', { ids }],
      ok: () => {
        legionData.getCorpsRequestInfo = [];
      },
      redraw: () => this.draw(),
      failed: this.lookAgain,
      toasts: { [-1]: Lang[100100], [-2]: Lang[101643], [-5000]: Lang[101642] },
    });
  }

  agreeJoinCorpsRequest({ userId }: CorpsPlayerVo): void {
    act(
      this,
      {
        send: ['agreeJoinCorps', { ids: [userId] }],
        // joinList holds those who came in, which need not include the one asked for. Each leaves
        // the applications and joins the members, and memberNum is set from the list's length to
        // keep the two in step: 29 members and one newcomer give 30.
        ok: ({ joinList }) => {
          const { getCorpsMemberInfo: members, corpsVo } = legionData;
          for (const one of joinList) legionData.removeOneCorpsRequestInfo(one.userId);
          members.push(...joinList);
          corpsVo.memberNum = members.length;
          if (joinList.length) return;
          // An accepted request may still bring nobody in. The toast then depends on the room
          // left: 30 members with a limit of 30 count as full, 29 do not. A level without a row
          // has the limit 0 and counts as full.
          const isFull = members.length >= (modelData.getCorpsByLevel(corpsVo.level)?.memberCount ?? 0);
          uicreator.showToast(isFull ? Lang[101726] : Lang[101727]);
        },
        // Whoever has found another legion doesn't ask any more
        redraw: this.lookAgain,
        failed: this.lookAgain,
        toasts: { [-1]: Lang[100100], other: Lang[101728] },
      },
      userId,
    );
  }
}
