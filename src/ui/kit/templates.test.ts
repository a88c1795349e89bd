import { beforeAll, expect, test } from 'vitest';
import { Component, director, type Label, loadLayout, touch } from '~/engine';
import { modal } from './templates';
import { stand } from './testing';

class Dialog extends Component {
  title!: Label;
  closed = 0;

  onClose(): void {
    this.closed++;
  }
}

beforeAll(loadLayout);

test('a tap beside a dialog closes it, one on its title does not', () => {
  const tree = modal<Dialog>('强化', { h: 400, title: 'title' });
  const dialog = stand(Dialog, tree);
  director.run(0.5);
  const { x, y } = dialog.title.node.toWorld(0, 10);
  const closed = [y, y + 100].map(height => {
    touch.begin(1, x, height);
    touch.end(1);
    director.run(0.2);
    return dialog.closed;
  });
  expect(closed).toEqual([0, 1]);
});
