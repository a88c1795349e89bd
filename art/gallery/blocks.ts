import { ladder, type Rung } from '~/data/kit/ladder';
import { addPrefabs, Component, director, type Prefab, prefab } from '~/engine';
import { list, page } from '~/ui/kit';
import type RewardRow from '~/ui/kit/RewardRow';
import { rewardRow } from '~/ui/kit/RewardRow';
import type tableView from '~/ui/list/tableView';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';

// Sample pages made of the kit's blocks, to look at them beside one another: /?blocks=event

class Sample extends Component {
  onClose(): void {
    this.node.destroy();
  }
}

const things = [
  '10001_50000,20016_3,20003_15',
  '10002_200,20016_10',
  '20031_1,20003_40,20016_2,10001_800000',
];
const days = Array.from({ length: 9 }, (_, i) => ({ id: i + 1, days: i + 1, award: things[i % 3]! }));

class EventRow extends viewCell {
  row!: RewardRow;
  private day?: Rung<(typeof days)[0]>;

  init(index: number, { array }: ListData): void {
    const day = array[index] as Rung<(typeof days)[0]> | undefined;
    this.node.active = !!day;
    this.day = day;
    if (day)
      this.row.show({
        text: `累计登录${day.days}天`,
        progress: [5, day.days],
        rewards: day.award,
        state: day.state,
      });
  }
  claim(): void {
    uicreator.showToast(`${this.day!.days}`);
  }
}

class EventPage extends Sample {
  list!: tableView;

  start(): void {
    const array = ladder(days, { reached: 5, needs: day => day.days, taken: '1|2|4' });
    this.list.initTableView(array.length, { array });
  }
}

const cells = {
  'blocks/eventRow': prefab(EventRow, rewardRow('row', { claim: 'claim', go: 'claim' })),
};

const pages: Record<string, Prefab> = {
  event: prefab(EventPage, page('节日庆典', {}, list('list', 'blocks/eventRow'))) as Prefab,
};

export function showBlocks(name: string): void {
  addPrefabs(cells);
  const found = pages[name];
  if (found) director.canvas.addChild(found.instantiate());
  else console.error(`there is no page ${name}, but ${Object.keys(pages)}`);
}
