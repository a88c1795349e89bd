/*
 * Shows another player's card and lets the viewer befriend, block or write to him, or look at his
 * team. init only stores what the opener knows; start draws that at once and asks the server for
 * the rest if the heroes are missing. The buttons depend on friendData, so update draws them again
 * whenever its change counter moves. Each press looks the relation or the block up anew, instead
 * of trusting what a button says.
 */
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import friendData, { Relation } from '~/data/stores/friendData';
import { Component, type Digits, type Label, type Node, type Sprite } from '~/engine';
import { decode } from '~/net/codec';
import { good } from '~/net/good';
import type { FriendVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import type TitleBadge from '~/officer/TitleBadge';
import { addVipFrame } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import { fillGrid } from '~/ui/kit/grid';
import type tableView from '~/ui/list/tableView';
import { lookAtTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import type FriendShowItem from './FriendShowItem';
import { agreeTo, askPlayers, blockPlayer, removeFriends, unblockPlayer } from './playerActions';

const NOTHING = new Uint8Array();
/**
 * The channel that btn_chat opens, whether by callBack or by a new chat.
 */
const PRIVATE = 3;
const HEROES = 5;
/** Signs of a power in digits. */
const POWER_SIGNS = 9;

/** What the opener knows of a player: the id is enough, and the name may be called either way. */
export type KnownPlayer = Partial<FriendVo> & { userId: number; name?: string };

/** Another player's card. It finds out by itself what it isn't told, and what the player is to us. */
export default class FriendShowDetial extends Component {
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  nameT!: Label;
  levelT!: Label;
  legionT!: Label;
  power!: Digits;
  rank!: Node;
  badge!: TitleBadge;
  designation!: Sprite;
  heroes!: tableView<FriendShowItem>;
  main!: Node;
  mainT!: Label;
  /** In its place for a friend: ends the friendship. */
  part!: Node;
  chat!: Node;
  block!: Node;
  blockT!: Label;
  dataVo!: FriendVo;
  /**
   * Only asked whether it still exists, so anything with isValid can open the card.
   */
  private opener?: { readonly isValid: boolean };
  private callBack?: (channel: number, userId: number) => void;
  /** The state of the player's lists that the buttons show. */
  private shown = -1;

  /** The chat that opens it takes the player over by `callBack`, if it is still there. */
  init(
    player: KnownPlayer,
    opener?: { readonly isValid: boolean },
    _type?: number,
    callBack?: (channel: number, userId: number) => void,
  ): void {
    // Later parts win: the decoded empty message gives a base for what is unknown, then name
    // serves as userName, then the player's own fields cover both. With { userId: 7, name: 'Ann' }
    // userName is 'Ann'; a userName passed along would replace it.
    this.dataVo = { ...decode('FriendVo', NOTHING), userName: player.name ?? '', ...player };
    this.opener = opener;
    this.callBack = callBack;
  }

  /**
   * Needs init to have run, since dataVo is read at once.
   */
  start(): void {
    this.draw();
    // The heroes tell whether the player is known in full; a card opened with them sends no
    // request.
    if (this.dataVo.generalList.length) return;
    serviceProxy.findUser(
      { id: this.dataVo.userId },
      good(({ strangerList: [player] }) => {
        // The card may be closed by the time the answer comes. If no player was found, the first
        // drawing stays.
        if (!player || !this.isValid) return;
        this.dataVo = player;
        this.draw();
      }),
    );
  }

  update(): void {
    if (this.shown !== friendData.changes) this.refreshBtnT();
  }

  private draw(): void {
    const { userName, head, lv, vipLv, corps, capacity, playerTitle, generalList } = this.dataVo;
    if (head) uiUtils.loadPlayerIcon(head, this.head);
    addVipFrame(vipLv, this.vipFrame, this.vipNumber);
    this.nameT.string = format(Lang[101232], userName);
    // An unknown level is 0 and leaves its place blank instead of showing a 0.
    this.levelT.string = format(Lang[101231], lv || '');
    this.legionT.string = corps ? format(Lang[101219], corps) : Lang[101233];
    this.power.text = convertMainTopNum2Str(capacity, POWER_SIGNS);
    this.drawRank();
    this.designation.node.active = !!playerTitle;
    if (playerTitle) playerTitleData.loadTitleImg(playerTitle, this.designation);
    fillGrid(this.heroes, { array: generalList }, [HEROES, 1]);
    this.refreshBtnT();
  }

  private drawRank(): void {
    const { title, heroKingEndTime: kingUntil } = this.dataVo;
    // A title without a row in the model data hides the rank, and the badge isn't touched then.
    const row = modelData.getTitlesById(title);
    this.rank.active = !!row;
    if (row) this.badge.show(row, { kingUntil });
  }

  private get relation(): Relation {
    return friendData.relationTo(this.dataVo.userId);
  }

  /**
   * Chat and block go away on one's own card, and so do the other two buttons. A friend gets the
   * part button; a stranger or one who is asking gets the main one, with a text for each. Whether
   * he is blocked is read from the black list, apart from the relation.
   */
  refreshBtnT(): void {
    this.shown = friendData.changes;
    const { relation } = this;
    for (const button of [this.chat, this.block]) button.active = relation !== Relation.Self;
    this.part.active = relation === Relation.Friend;
    this.main.active = relation === Relation.Stranger || relation === Relation.Asking;
    this.mainT.string = relation === Relation.Asking ? Lang[101236] : Lang[101235];
    const isBlocked = friendData.judgeIdIsInfriendBlackList(this.dataVo.userId);
    this.blockT.string = isBlocked ? Lang[101237] : Lang[101238];
  }

  /**
   * One handler for three cases: it ends a friendship, accepts a request or sends one. The first
   * two close the card when they redraw, while asking leaves it open.
   */
  btn_remove(): void {
    const ids = [this.dataVo.userId];
    const close = () => gameContext.closePanel(this.node);
    if (this.relation === Relation.Friend) removeFriends(this, ids, { said: Lang[101239], redraw: close });
    else if (this.relation === Relation.Asking) agreeTo(this, ids, { said: Lang[101241], redraw: close });
    else askPlayers(this, ids, { said: Lang[101240] });
  }

  btn_chat(): void {
    const { userId } = this.dataVo;
    gameContext.closePanel(this.node);
    // Without a callBack, or when the opener is gone, a new chat is opened for this player.
    if (this.callBack && this.opener?.isValid) this.callBack(PRIVATE, userId);
    else {
      // The chat takes the place of all that is open
      if (gameContext.mainCity) gameContext.mainCity.isEndBtn = true;
      uicreator.showChatUI(PRIVATE, userId);
    }
  }

  btn_pingbi(): void {
    const { dataVo } = this;
    // Unblocking needs just the id, while blocking passes on the whole player.
    if (friendData.judgeIdIsInfriendBlackList(dataVo.userId))
      unblockPlayer(this, dataVo.userId, { said: Lang[101242] });
    else blockPlayer(this, dataVo, { said: Lang[101244] });
  }

  btn_checkDetial(): void {
    // The card closes by a callback, and may itself be gone when that runs.
    lookAtTeam(this.dataVo, undefined, () => this.isValid && gameContext.closePanel(this.node));
  }
}
