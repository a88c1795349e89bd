/*
 * Draws one row of the ship table for the choice before a voyage: picture, name, rewards, and a
 * mark on the ship the player has now. The mark and the pay are read from `goldLoadData` while
 * drawing, so a cell shows a change only after the list is drawn again.
 */
import type { GoldenRoadRow } from '~/data/rows';
import type { Label, Node, Sprite } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { getLabelColor } from '~/ui/uiUtils/labels';
import goldLoadData from './goldLoadData';
import { payOf, shipNames } from './ships';

/** A ship of some quality, and what a voyage with it pays now. */
export default class choseShipItem extends viewCell {
  ship!: Sprite;
  title!: Label;
  chosen!: Node;
  rewards!: RewardStrip;

  init(index: number, { array }: ListData<GoldenRoadRow>): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    this.ship.setPicture(`goldLoad/ship_${row.quality}`);
    this.title.string = shipNames[row.quality] ?? '';
    // Colours are counted one further than qualities: quality 1 takes colour 2.
    getLabelColor(this.title, row.quality + 1);
    this.chosen.active = row.id === goldLoadData.shipId;
    this.rewards.show(payOf(row, goldLoadData.judgeIsInTime(), 'reward', 0));
  }
}
