import { claimOf, ladder, type Rung } from '~/data/kit/ladder';
import { addPrefabs, Component, director, type Node, type Prefab, prefab } from '~/engine';
import { button, column, list, modal, page, row } from '~/ui/kit';
import type Attributes from '~/ui/kit/Attributes';
import { attributes } from '~/ui/kit/Attributes';
import type BoxBar from '~/ui/kit/BoxBar';
import { boxBar } from '~/ui/kit/BoxBar';
import type RewardRow from '~/ui/kit/RewardRow';
import { rewardRow } from '~/ui/kit/RewardRow';
import type SlotCell from '~/ui/kit/SlotCell';
import { slotCell } from '~/ui/kit/SlotCell';
import type TabStrip from '~/ui/kit/TabStrip';
import { tabStrip } from '~/ui/kit/TabStrip';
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
    const day = array[index] as typeof this.day;
    this.node.active = !!day;
    this.day = day;
    if (!day) return;
    const { award: rewards, state } = day;
    this.row.show({ text: `累计登录${day.days}天`, progress: [5, day.days], rewards, state });
  }
  claim(): void {
    uicreator.showToast(`${this.day!.days}`);
  }
}

/** Tabs over boxes and rewards. */
class EventPage extends Sample {
  tabs!: TabStrip;
  boxes!: BoxBar;
  list!: tableView;
  area!: Node;
  private points = 170;

  start(): void {
    const tabs = ['登录', '任务', '特惠', '兑换', '首领', '排行', '转盘'];
    const icons = ['gift', 'task', 'shop', 'exchange', 'boss', 'rank', 'wheel'];
    this.tabs.show(
      tabs.map((caption, type) => ({
        type,
        caption,
        icon: `icon/${icons[type]}`,
        dot: () => type < 2,
        locked: type === 6 ? '80级开启' : undefined,
      })),
    );
    const array = ladder(days, { reached: 5, needs: day => day.days, taken: '1|2|4' });
    this.list.initTableView(array.length, { array });
    this.fill();
  }
  private fill(): void {
    const boxes = [90, 160, 240, 320].map((at, i) => ({
      at,
      state: claimOf(this.points, at, i === 0),
      rewards: things[0],
    }));
    this.boxes.show(this.points, boxes);
  }
  open(): void {}
  claimBox(): void {
    this.points += 60;
    this.fill();
  }
}

const now = { 攻击: 12860, 物防: 6310, 法防: 5980, 生命: 88400 };

/** Places to fill, and what a step brings. */
class Strengthening extends Sample {
  slots: SlotCell[] = [];
  attributes!: Attributes;
  private level = 0;

  start(): void {
    const thing = { id: 20016, level: 12, grade: '+3' };
    const shown = [{ thing, chosen: true }, { thing, dot: true }, { dot: true }, {}, { locked: '30级' }];
    shown.forEach((state, i) => void this.slots[i]!.show(state));
    this.fill();
  }
  private fill(): void {
    const at = (level: number) =>
      Object.entries(now).map(([name, value]) => ({ name, value: Math.round(value * 1.08 ** level) }));
    this.attributes.show(at(this.level), at(this.level + 1), this.level > 0);
  }
  choose(chosen: SlotCell): void {
    for (const slot of this.slots) slot.choose(slot === chosen);
  }
  grow(): void {
    this.level++;
    this.fill();
  }
}

const cells = {
  'blocks/eventRow': prefab(EventRow, rewardRow('row', { claim: 'claim', go: 'claim' })),
};

const pages: Record<string, Prefab> = {
  event: prefab(
    EventPage,
    page(
      '节日庆典',
      {},
      tabStrip('tabs', 'open', { area: 'area' }),
      column({ name: 'area' }),
      boxBar('boxes', 'claimBox'),
      list('list', 'blocks/eventRow'),
    ),
  ) as Prefab,
  strengthening: prefab(
    Strengthening,
    modal(
      '强 化',
      {},
      row(
        { gap: 8, justify: 'center' },
        [0, 1, 2, 3, 4].map(arg => slotCell<Strengthening>('slots[]', 'choose', { size: 92, arg })),
      ),
      attributes('attributes', { w: 504 }),
      button('', '强 化', 'grow', { self: 'center' }),
    ),
  ) as Prefab,
};

export function showBlocks(name: string): void {
  addPrefabs(cells);
  const found = pages[name];
  if (found) director.canvas.addChild(found.instantiate());
  else console.error(`there is no page ${name}, but ${Object.keys(pages)}`);
}
