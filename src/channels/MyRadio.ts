/*
 * Builds a checkbox through which a player agrees to one kind of message from the chat app. The
 * owner calls init with the kind, a tap asks the app, and the answer sets the tick and the role's
 * list of agreed kinds. Only an accepted request is also sent to the game server, which may answer
 * with rewards.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { Component, type Label, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { act } from '~/ui/kit/act';
import { flow, label, skin, tapArea, use } from '~/ui/kit/blocks';
import uicreator from '~/ui/uicreator';
import platformHelper from './platformHelper';

/** What a chat app can send to a player, by the game's numbers. */
export const messages = { offline: 1, newServer: 2, offer: 3 } as const;

/** Seconds after which a chat app that says nothing can be asked again. */
const PATIENCE = 8;

/**
 * Undefined stands for an answer that is none of the three; it clears the tick but leaves the list
 * alone.
 */
type Answer = 'accept' | 'reject' | 'ban' | undefined;

/** Lets the chat app send messages of one kind. Hidden where the build has none of it. */
export default class MyRadio extends Component {
  sureBtn!: Node;
  T_desc!: Label;
  private type = 0;
  private isAsking = false;

  init(type: number): void {
    this.type = type;
    this.isAsking = false;
    this.node.active = config.showSubscribe;
    this.sureBtn.active = gameRoleDataManager.roleVo.subscribeIds.includes(type);
  }

  clicked(): void {
    const { templateId } = modelData.getSubscribeById(this.type) ?? {};
    const platform = globalThis.gameHost?.sdkConfig?.platform ?? 'wx';
    // A tap does nothing while a request is open, without a template or an open id, or on a
    // platform other than wx, which is assumed if the host names none.
    if (this.isAsking || !templateId || !gameRoleDataManager.openid || platform !== 'wx') return;
    this.isAsking = true;
    const free = () => {
      this.isAsking = false;
    };
    this.scheduleOnce(free, PATIENCE);
    platformHelper.subscribe(templateId, answer => {
      // The timer has to go with the answer, or it could later unlock the box in the middle of the
      // next request.
      this.unschedule(free);
      free();
      // The answer may come after the box has been destroyed.
      if (this.isValid) this.answered(answer as Answer, templateId);
    });
  }

  private answered(answer: Answer, templateId: string): void {
    const { roleVo } = gameRoleDataManager;
    // Taking the kind out first keeps it from being listed twice: with [1, 3] and kind 3 the
    // others are [1], and accepting gives [1, 3] again.
    const others = roleVo.subscribeIds.filter(type => type !== this.type);
    this.sureBtn.active = answer === 'accept';
    if (answer === 'ban') uicreator.showToast('订阅异常,后台被封禁');
    if (answer === 'reject') roleVo.subscribeIds = others;
    if (answer !== 'accept') return;
    roleVo.subscribeIds = [...others, this.type];
    act(this, {
      send: ['putSubscribeMessage', { templateId: [templateId] }],
      ok: ({ itemVoList }) => globalManager.receiveAndShow(itemVoList),
      toasts: { [-2]: '每日首次订阅奖励已领取' },
    });
  }
}

/**
 * The tick lies inside the empty box and is named sureBtn, so switching that node on or off is all
 * it takes to show the state.
 */
const radio = prefab(
  MyRadio,
  tapArea(
    '',
    'clicked',
    { w: 170, h: 40 },
    flow(
      { w: 170, h: 40, gap: 10, justify: 'center', align: 'center' },
      skin('checkOff', { w: 36, h: 36 }, skin('checkOn', { name: 'sureBtn', at: { left: 0, top: 0 } })),
      label('T_desc', '订阅消息推送', { size: 20 }),
    ),
  ),
);

/** `this.radio.init(messages.offer)` tells which messages. */
export const subscribing = <C>(name: Name<C, MyRadio>, options: Options = {}): Tree<C> =>
  use<C, MyRadio>(name, () => radio, options);
