/*
 * Lists the friends and legion members whom the player can ask for help. `start` first loads the
 * members if the player is in a legion and the store has none. `initList` then asks whom he has
 * asked already, and `helpers` takes those out, together with the lord and the player. On closing,
 * the hub is sent to its page of work.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import friendData from '~/data/stores/friendData';
import legionData from '~/data/stores/legionData';
import timeUtil from '~/data/timeUtil';
import { Component, type Node } from '~/engine';
import type { CorpsPlayerVo, FriendVo, SimpleCommonVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type CatchLoserQiuZhuItem from './CatchLoserQiuZhuItem';
import catchLoserData, { Filled, type OpenHub } from './catchLoserData';

export type Helper = FriendVo | CorpsPlayerVo;

/** Who can be asked now: neither the lord nor the player, and nobody who was asked a moment ago. */
export function helpers(
  known: readonly Helper[],
  asked: readonly SimpleCommonVo[],
  now: number,
  ...others: readonly (number | undefined)[]
): Helper[] {
  // `param` is the time up to which somebody can't be asked again: at 1000 an entry with 1001
  // keeps him out, while one with 1000 lets him in.
  const waiting = asked.filter(({ param }) => param > now).map(({ id }) => id);
  // Keyed by id, so a friend who is also in the legion is listed once: at the friend's place in
  // the order, but with the later entry, that of the legion.
  const left = new Map(known.map(one => [one.userId, one]));
  // An id that is undefined, as without a lord, counts as 0.
  for (const id of [...waiting, ...others]) left.delete(id ?? 0);
  return [...left.values()];
}

/** Friends and members of the legion whom a captive can ask for help. */
export default class CatchLoserQiuZhuUI extends Component {
  list!: tableView<CatchLoserQiuZhuItem>;
  empty!: Node;
  hub?: OpenHub;

  init(_data?: undefined, hub?: OpenHub): void {
    this.hub = hub;
  }

  start(): void {
    const isMember = gameRoleDataManager.roleVo.corpsId > 0;
    if (!isMember || legionData.getCorpsMemberInfo.length) {
      this.initList();
      return;
    }
    // Runs after success and failure alike, so the friends are listed even when the members can't
    // be loaded.
    const next = () => this.isValid && this.initList();
    act(this, {
      send: ['getCorpsMemberInfo'],
      ok: ({ memberList }) => {
        legionData.getCorpsMemberInfo = memberList;
        next();
      },
      failed: next,
    });
  }

  initList(): void {
    act(this, {
      send: ['getMySosSlaveList'],
      ok: ({ helpList }) => {
        if (!this.isValid) return;
        const array = helpers(
          [...friendData.friendList, ...legionData.getCorpsMemberInfo],
          helpList,
          timeUtil.getCurTime(),
          catchLoserData.data?.master?.userId,
          gameRoleDataManager.roleVo.userId,
        );
        this.list.show({ array, fatherUI: this });
        this.empty.active = !array.length;
        if (!array.length) uicreator.showToast(Lang[105441]);
      },
    });
  }

  afterClose(): void {
    if (this.hub?.isValid) this.hub.changeToContent(Filled.WORK);
  }
}
