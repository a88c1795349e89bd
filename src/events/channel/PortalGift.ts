import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';

/** Seconds after which a host that says nothing can be asked again. */
const PATIENCE = 8;
export const GOOD = 1;

/** A gift for something that the player does on the portal's own pages. */
export default abstract class PortalGift extends Component {
  rewards!: RewardStrip;
  private isAsking = false;
  private isClaimed = false;

  /** The row of `Configs` with the gift. */
  protected abstract readonly gift: number;
  protected abstract ask(answered: (result: unknown) => void): void;
  protected abstract answered(result: unknown): void;

  start(): void {
    this.rewards.show(String(modelData.getConfigById(this.gift)?.value ?? ''));
  }

  press(): void {
    if (this.isAsking) return;
    this.isAsking = true;
    const free = () => {
      this.isAsking = false;
    };
    this.scheduleOnce(free, PATIENCE);
    this.ask(result => {
      if (!this.isValid || this.isClaimed) return;
      this.unschedule(free);
      free();
      this.answered(result);
    });
  }

  /** Takes the gift; `note` keeps that it was taken. */
  protected claim(request: 'getRealNameReward' | 'getCollectionReward', note: () => void): void {
    this.isClaimed = true;
    act(this, {
      send: [request],
      ok: ({ itemVoList }) => {
        note();
        globalManager.receiveAndShow(itemVoList);
        gameContext.mainCity?.controlAllActive?.init?.();
      },
      redraw: () => gameContext.closePanel(this.node),
      failed: () => {
        this.isClaimed = false;
      },
    });
  }
}
