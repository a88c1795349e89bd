/*
 * Offers to end the rest after an attack on the world boss for diamonds. The price is fixed in
 * init, which has to run before start writes it into the text. The dialog closes on whichever
 * comes first: the answer to the purchase or, if a panel was passed, the end of the rest.
 */
import { priceAfter, readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import { Component, type RichText } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import ColorType from '~/ui/uiUtils/ColorType';
import type WorldBossUI from './WorldBossUI';
import { readyAt } from './worldBoss';

/** Asks whether the next attack is worth some diamonds. */
export default class WorldBossAliveUI extends Component {
  text!: RichText;
  private panel?: WorldBossUI;
  private price = 0;

  init(panel: WorldBossUI | undefined, times: number): void {
    this.panel = panel;
    this.price = priceAfter(readPrices(modelData.getConfigById(10_069)?.value), times);
  }

  start(): void {
    const { RICH_TAVRIN_WHITE: white, RICH_SPECIAL_PINK: pink } = ColorType;
    this.text.string = `<color=${white}>是否花费</c><color=${pink}>${this.price}</c><color=${white}>钻石立即复活</c>`;
    // Who has rested attacks for nothing
    if (!this.panel) return;
    const rested = readyAt(this.panel.body, timeUtil.getCurTime());
    const close = () => this.close();
    countDown(this, rested, () => {}, close);
  }

  sure(): void {
    act(this, {
      diamonds: this.price,
      send: ['reviveWorldBoss'],
      ok: () => {
        if (this.panel?.isValid) this.panel.revived();
        this.close();
      },
      failed: () => this.close(),
    });
  }

  private close(): void {
    // The countdown and the answer can both get here, so the later call must find nothing left to
    // close.
    if (this.isValid) gameContext.closePanel(this.node);
  }
}
