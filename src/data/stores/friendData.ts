import type { FriendVo, SyncFriendVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import gameRoleDataManager from '../gameRoleDataManager';
import { down, order, up } from '../kit/order';
import { Store } from '../kit/store';
import { stores, write } from '../stores';

/** So many friends, and so many blocked players, at most. */
export const MOST = 100;

/** What another player is to us. */
export enum Relation {
  Self,
  Friend,
  Stranger,
  /** Has asked to be a friend. */
  Asking,
}

/** What has changed between two players. */
enum Change {
  Friend = 1,
  Parted,
  Asks,
  Answered,
}

type Players = readonly FriendVo[];
type Ids = readonly number[];

const playerStore = () =>
  new Store<FriendVo, FriendVo>({
    key: ({ userId }) => userId,
    keyOf: ({ userId }) => userId,
    make: player => player,
    change: Object.assign,
  });

/** Who can both be given something and has given comes first, then who can be given something, then who has given. */
const byGifts = order<FriendVo>(
  down(({ give, receive }) => give && receive),
  down(({ give }) => give),
  down(({ receive }) => receive),
  down(({ lv }) => lv),
);
/** Who is away longest comes first. */
const byAbsence = order<FriendVo>(
  down(({ logoutTime }) => logoutTime > 0),
  up(({ logoutTime }) => logoutTime),
);

/** The player's friends, who would like to be one, and who is blocked: nobody stands in a list twice. */
class FriendData {
  private readonly friends = playerStore();
  private readonly asking = playerStore();
  private readonly blocked = playerStore();
  /** Grows with every change: an open panel compares it each frame. */
  changes = 0;
  /** The friends that are ticked, to be removed. */
  removeFriendIdList: number[] = [];

  get friendList(): Players {
    return this.friends.list;
  }
  get friendApplyList(): Players {
    return this.asking.list;
  }
  get friendBlackList(): Players {
    return this.blocked.list;
  }

  // What the server tells. Without a list the old one stays

  initFriendList(players?: Players): void {
    if (players) this.change(() => this.friends.fill(players));
  }
  initFriendApplyList(players?: Players): void {
    if (players) this.change(() => this.asking.fill(players));
  }
  initFriendBlackList(players?: Players): void {
    if (players) this.change(() => this.blocked.fill(players));
  }

  /** Adds new friends; those that are known stay as they are. */
  addfriendList(players: Players): void {
    this.updateFriendInfo(players.filter(({ userId }) => !this.judgeIdIsHave(userId)));
  }
  addfriendApplyList(players: Players): void {
    this.change(() => players.forEach(this.asking.add));
  }

  syncFriendInfo(changes: readonly SyncFriendVo[] = []): void {
    for (const { type, friendVo, deleteId } of changes) {
      if (type === Change.Friend && friendVo) this.updateFriendInfo([friendVo]);
      if (type === Change.Parted) this.removeFriendsByIds([deleteId]);
      if (type === Change.Asks && friendVo) this.addfriendApplyList([friendVo]);
      if (type === Change.Answered) this.refuseApplyByIds([deleteId]);
    }
  }

  // Friends

  relationTo(id: number): Relation {
    if (id === gameRoleDataManager.roleVo.userId) return Relation.Self;
    if (this.judgeIdIsHave(id)) return Relation.Friend;
    return this.judgeIdIsInApply(id) ? Relation.Asking : Relation.Stranger;
  }

  judgeIdIsHave(id: number): boolean {
    return !!this.friends.find(id);
  }
  getOneFriendInfoById(id: number): FriendVo | undefined {
    return this.friends.find(id);
  }
  addFriendInfo(players: Players): void {
    this.updateFriendInfo(players);
  }
  updateFriendInfo(players: Players): void {
    this.change(() => players.forEach(this.friends.add));
  }
  removeFriendsByIds(ids: Ids): void {
    this.change(() => ids.forEach(this.friends.remove));
  }

  getAllCanGiveIds(): number[] {
    return this.friends.list.filter(({ give }) => give).map(({ userId }) => userId);
  }
  getAllCanGetIds(): number[] {
    return this.friends.list.filter(({ receive }) => receive).map(({ userId }) => userId);
  }
  changeGiveByIds(ids: Ids): void {
    this.change(() => {
      for (const id of ids) write(this.friends.find(id), { give: false });
    });
  }
  changeReceiveByIds(ids: Ids): void {
    this.change(() => {
      for (const id of ids) write(this.friends.find(id), { receive: false });
    });
  }

  rankFriendListforUI(): FriendVo[] {
    return this.friends.list.toSorted(byGifts);
  }
  rankFriendList(): FriendVo[] {
    return this.friends.list.toSorted(byAbsence);
  }

  // Who asks to be a friend

  getAllApplyId(): number[] {
    return this.asking.list.map(({ userId }) => userId);
  }
  judgeIdIsInApply(id: number): FriendVo | undefined {
    return this.asking.find(id);
  }
  /** They were answered, one way or the other. */
  refuseApplyByIds(ids: Ids): void {
    this.change(() => ids.forEach(this.asking.remove));
  }

  // Who is blocked: the chat hides what they wrote

  addfriendBlack(player: FriendVo): void {
    this.change(() => this.blocked.add(player));
    this.refreshChat();
  }
  removefriendBlackById(id: number): void {
    this.change(() => this.blocked.remove(id));
    this.refreshChat();
  }
  judgeIdIsInfriendBlackList(id: number): boolean {
    return !!this.blocked.find(id);
  }
  private refreshChat(): void {
    write(stores.chatData, { chatUIDoInit: true });
    gameContext.mainCity?.mainChatPanel?.init?.();
  }

  // Who is to be removed

  addRemoveFriendIdList(id: number): void {
    if (!this.judgeIdIsInremoveFriendIdList(id)) this.removeFriendIdList.push(id);
  }
  removeRemoveFriendIdList(id: number): void {
    this.removeFriendIdList = this.removeFriendIdList.filter(ticked => ticked !== id);
  }
  judgeIdIsInremoveFriendIdList(id: number): boolean {
    return this.removeFriendIdList.includes(id);
  }

  // Red dots

  judgeRedApply(): boolean {
    return this.asking.list.length > 0;
  }
  judgeRedGet(): boolean {
    return this.friends.list.some(({ receive }) => receive);
  }
  judgeRedSend(): boolean {
    return this.friends.list.some(({ give }) => give);
  }
  judgeRedAll(): boolean {
    return this.judgeRedApply() || this.judgeRedGet() || this.judgeRedSend();
  }

  private change(make: () => void): void {
    make();
    this.changes++;
    gameContext.mainCity?.refreshFriendRed?.();
  }
}

export default new FriendData();
