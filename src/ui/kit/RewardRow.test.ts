/*
 * Puts two rows through three claim states, one whose owner has a method to go on and one without,
 * and reads which button or mark is active. Then it calls the buttons' methods directly to see
 * whose callbacks run.
 */
import { beforeAll, expect, test } from 'vitest';
import { Claim } from '~/data/kit/ladder';
import { Component, loadLayout } from '~/engine';
import type RewardRow from './RewardRow';
import { rewardRow } from './RewardRow';
import { stand } from './testing';

class Cell extends Component {
  row!: RewardRow;
  called: string[] = [];

  claim(): void {
    this.called.push('claim');
  }
  go(): void {
    this.called.push('go');
  }
}

beforeAll(loadLayout);

test('a row offers the one thing that can be done about it', () => {
  const seen = ({ row }: Cell, state: Claim) => {
    row.show({ text: '登录', progress: [1, 3], state });
    const { claimButton, goButton, below, taken } = row;
    return Object.entries({ claimButton, goButton, below, taken }).flatMap(([name, node]) =>
      node.active ? name : [],
    );
  };
  const cell = stand(Cell, rewardRow<Cell>('row', { claim: 'claim', go: 'go' }));
  // Without `go` its `goes` stays empty, so in `Claim.Below` the word stands where the other row
  // has its button.
  const bare = stand(Cell, rewardRow<Cell>('row', { claim: 'claim' }));
  const states = [Claim.Below, Claim.Ready, Claim.Taken];
  expect(states.map(state => [seen(cell, state), seen(bare, state)].flat())).toEqual([
    ['goButton', 'below'],
    ['claimButton', 'claimButton'],
    ['taken', 'taken'],
  ]);
  cell.row.claim();
  // In a list of nothing else the item says what is done
  bare.row.show({ text: '', state: Claim.Below, go: () => bare.called.push('on') });
  // The callback handed to `show` is enough for the button, though no method of the owner is
  // bound.
  bare.row.go();
  expect([cell.called, bare.called, bare.row.goButton.active]).toEqual([['claim'], ['on'], true]);
});
