import { Component, type Label, type Node } from '~/engine';
import type { FaithWingVo } from '~/net/messages.generated';
import { showOwner } from './wingsOwner';

/** Whose wings shine over the server, and what everybody has of them. */
export default class MoneyWingsShowFirstUI extends Component {
  hero!: Node;
  server!: Label;
  who!: Label;
  private wings?: FaithWingVo | 0;

  init(wings?: FaithWingVo | 0, _parent?: unknown): void {
    this.wings = wings;
  }
  start(): void {
    if (this.wings) this.server.string = showOwner(this.wings, this);
  }
}
