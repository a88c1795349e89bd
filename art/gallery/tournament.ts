/*
 * Fills the tournament blocks with fixed sample data. A page pairs a component with a layout;
 * names in the layout, such as 'tree' and 'bouts[]', match fields of the component, and start
 * calls show on the blocks it finds there. The fields must be filled before start runs, as it only
 * reads them.
 */
import type Bout from '~/contests/tournament/Bout';
import { bout } from '~/contests/tournament/Bout';
import type { Contender } from '~/contests/tournament/BoutSide';
import type Bracket from '~/contests/tournament/Bracket';
import { bracket } from '~/contests/tournament/Bracket';
import type NamePlate from '~/contests/tournament/NamePlate';
import { namePlate } from '~/contests/tournament/NamePlate';
import { isPaired } from '~/contests/tournament/tree';
import { Component, type Prefab, prefab } from '~/engine';
import { column, page } from '~/ui/kit';
import uicreator from '~/ui/uicreator';

// Sample pages of the two tournaments' blocks: /?blocks=bracket, four, bout and match

const names = ['云中行者', '洛川', '一个长名字啊', '北风', '青禾', '阿岚', '石头', '赤焰将军'];
/** Places 0 to 14 by number of the player, before the final. */
const standing = [0, 1, 4, 1, 3, 6, 4, 1, 2, 3, 5, 6, 7, 8, 4];

/**
 * The layouts pass 'stake' and 'replay' as strings that match these method names, so a rename has
 * to be made in both places.
 */
class Sample extends Component {
  onClose(): void {
    this.node.destroy();
  }
  stake(at: number): void {
    uicreator.showToast(`${at}`);
  }
  replay(at?: number): void {
    uicreator.showToast(`回放 ${at ?? ''}`);
  }
}

class Tree extends Sample {
  tree!: Bracket<NamePlate>;

  /**
   * Players count from 1 but names from 0: if first is 7, cell 3 reads standing[10], player 5, and
   * shows names[4] with 116.
   */
  start(): void {
    const { cells, first } = this.tree;
    cells.forEach((cell, i) => {
      const who = standing[first + i]!;
      cell.show(names[who - 1], 121 - who);
    });
    // Place 0 holds 0, no winner yet, so a stake can be offered there; the other places have a
    // winner and offer a replay if paired.
    this.tree.show(standing, bout => {
      if (!isPaired(standing, bout)) return undefined;
      return standing[bout] ? 'replay' : 'stake';
    });
  }
}

/**
 * The number must lie between 1 and 8 to find a name. `more` is spread last, so its fields win.
 * one(2) has server 120, capacity 49,000,000 and the line-up 2, 3, 0, 4, 5.
 */
const one = (at: number, more: Partial<Contender> = {}): Contender => ({
  userId: at,
  name: names[at - 1]!,
  serverId: 122 - at,
  capacity: 98_000_000 / at,
  head: at,
  vipLv: at,
  hero: at,
  lineUp: [at, at + 1, 0, at + 2, at + 3],
  notes: ['积分：1200', '+5.00%'],
  ...more,
});

class Bouts extends Sample {
  bouts: Bout[] = [];

  start(): void {
    // Relies on the blocks coming in the order of the layout. The match page has a single bout, so
    // the last three may be undefined and are shown with `?.`.
    const [open, backed, fought, told] = this.bouts;
    open!.show({
      title: '第 1 组 VS 第 2 组',
      sides: [
        one(1, { stakes: '3', share: 0.75, price: '铜钱:10000' }),
        one(3, { stakes: '1', share: 0.25, price: '铜钱:10000' }),
      ],
    });
    backed?.show({
      title: '第 3 组 VS 第 4 组',
      sides: [one(2, { backed: true, stakes: '4', share: 1 }), one(4, { tag: '我', share: 0 })],
    });
    fought?.show({
      title: '小组赛第一轮',
      sides: [one(5, { won: true, tag: '我' }), one(6, { won: false })],
      replay: true,
    });
    told?.show({ title: '第1场', sides: [one(7, { won: true }), one(8, { won: false })] });
  }
}

export const pages: Record<string, Prefab> = {
  bracket: prefab(
    Tree,
    page(
      '巅峰战场',
      {},
      bracket('tree', { form: 'eight', cell: namePlate, stake: 'stake', replay: 'replay' }),
    ),
  ) as Prefab,
  four: prefab(
    Tree,
    page(
      '巅峰战场',
      {},
      bracket('tree', { form: 'four', cell: namePlate, stake: 'stake', replay: 'replay' }),
    ),
  ) as Prefab,
  bout: prefab(
    Bouts,
    page(
      '押 注',
      { gap: 0 },
      bout('bouts[]', { titled: true, stake: 'stake' }),
      bout('bouts[]', { titled: true, stake: 'stake' }),
      bout('bouts[]', { titled: true, replay: 'replay' }),
      bout('bouts[]', { titled: true, faceless: true }),
    ),
  ) as Prefab,
  match: prefab(
    Bouts,
    page('巅峰战场', {}, column({ grow: 1 }, bout('bouts[]', { titled: true, lineUp: 5, stake: 'stake' }))),
  ) as Prefab,
};
