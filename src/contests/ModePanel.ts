import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import { onNewDay } from '~/data/server/newDay';
import timeUtil from '~/data/timeUtil';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { type Action, type Answer, act, type Request } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import uicreator from '~/ui/uicreator';
import type { ContestHub } from './contests';
import rankMainData from './rankMainData';

/** Seconds between two questions to the server about a moment that has passed: its clock may be behind. */
const PAUSE = 3;
const LEAST = 0.1;

/** What is the same in all modes, as data. */
export interface Mode {
  /**
   * The title of the city's bar while the panel is open; '' where the bar would be in the way. A dialog has none and
   * leaves it as it is.
   */
  title?: string;
  /** Its dot in the contest hub. */
  slot?: number;
  /** Its shop, by type. */
  shop?: number;
  /** Made by `state`; a mode without one is drawn at once. */
  state?: (panel: ModePanel) => void;
  /** Seconds after which it asks again by itself: an answer may be lost, and others play, too. */
  again?: number;
}

interface Failure {
  says?: string;
  closes?: boolean;
}

/** The request for a mode's state, who takes it in, and what happens when it is refused. */
export const state =
  <R extends Request>(
    send: Action<R>['send'],
    ok: (body: Answer<R>) => void,
    { says, closes }: Failure = {},
  ): Mode['state'] =>
  panel => {
    const failed = () => {
      if (closes && panel.isValid) gameContext.closePanel(panel.node);
    };
    act(panel, { send, ok, failed, redraw: () => panel.draw(), toasts: { other: says } }, 'state');
  };

/**
 * The panel of a mode. It fits the screen, asks for its state, draws, and asks again when a new day begins under it.
 * Once it is closed, whoever closed it, the contest hub and the city's dots are drawn anew. Who has more to do in a hook calls
 * the one here as well.
 */
export default abstract class ModePanel extends Component {
  /** A getter where it depends on what `init` was given. */
  abstract readonly mode: Mode;
  /** Draws all that the mode's state tells. */
  abstract draw(): void;

  /** From which it was opened. */
  protected hub?: ContestHub;
  private asked = 0;
  private stopAsking?: () => void;

  /** Takes the hub, or what is called once the panel has closed. */
  init(hub?: ContestHub | (() => void)): void {
    this.hub = typeof hub === 'function' ? { isValid: true, initList: hub } : hub;
  }

  onLoad(): void {
    ajustPhoneXUtil.resetWidget(this.node);
    onNewDay(this, () => this.ask());
  }
  start(): void {
    this.ask();
  }

  ask(): void {
    const { state, again } = this.mode;
    this.stopAsking?.();
    this.asked = timeUtil.getCurTime();
    if (again) this.askLater(again);
    if (state) state(this);
    else this.draw();
  }

  /**
   * Asks after so many seconds, such as when a phase is over: `this.askLater(endTime - now)`. Two questions are never
   * closer than a few seconds, and the newest call holds.
   */
  askLater(after = 0): void {
    const now = timeUtil.getCurTime();
    const pause = Math.max(LEAST, after, this.asked + PAUSE - now);
    this.stopAsking?.();
    // By the clock: a page that slept or draws slowly isn't late
    this.stopAsking = countDown(
      this,
      now + pause,
      () => {},
      () => this.ask(),
    );
  }

  get topBar(): string | undefined {
    return this.mode.title;
  }

  openShop(): void {
    uicreator.showShopping(this.mode.shop);
  }

  afterClose(): void {
    const { slot } = this.mode;
    if (slot !== undefined) rankMainData.refresh(slot, true);
    if (this.hub?.isValid) this.hub.initList();
  }
}
