import LogPanel from '~/ui/kit/GameLog';

/** Who was lucky in an event, by the kind of its log. */
export default class GameLogPanel extends LogPanel {
  type = 0;

  init(kind: number): void {
    this.type = kind;
  }
}
