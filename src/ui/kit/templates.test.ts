/*
 * Builds dialogs with `modal`, lets `stand` put them on the canvas, and drives them with simulated
 * touches and steps of the clock.
 */
import { beforeAll, expect, test } from 'vitest';
import { Component, director, type Label, loadLayout, touch } from '~/engine';
import { modal } from './templates';
import { stand } from './testing';

class Dialog extends Component {
  title!: Label;
  closed = 0;

  afterClose(): void {
    this.closed++;
  }
}

beforeAll(loadLayout);

test('a dialog without a word about closing is closed by a tap beside it, not by one on its title', () => {
  const tree = modal<Dialog>('强化', { h: 400, title: 'title' });
  const dialog = stand(Dialog, tree);
  director.run(0.5);
  const { x, y } = dialog.title.node.toWorld(0, 10);
  // The count adds up: the tap on the title leaves it at 0, the one 100 units higher makes it 1.
  const closed = [y, y + 100].map(height => {
    touch.begin(1, x, height);
    touch.end(1);
    director.run(0.2);
    return dialog.closed;
  });
  expect(closed).toEqual([0, 1]);
});

test('a method that the panel lacks is told when it is built', () => {
  const tree = modal<Dialog>('强化', { close: 'leave' as 'afterClose' });
  expect(() => stand(Dialog, tree)).toThrow('Dialog has no method leave');
});
