/*
 * Shows sample pages that set the kit's blocks beside one another, filled with made-up data.
 * showBlocks registers the row prefabs, looks a page up by name and hangs a new instance of it on
 * the canvas. A page pairs a component with a tree of blocks, and the names given to the blocks
 * match the fields and methods of that component. Its start or onLoad hands data to the blocks;
 * rows of a list fill themselves in init from the array given to the list. Claims and purchases
 * change only values held here, after which the blocks are shown again.
 */
import { claimOf, ladder, type Rung } from '~/data/kit/ladder';
import { offerState, Sale, shopOrder } from '~/data/kit/offer';
import timeUtil from '~/data/timeUtil';
import { drawnOf } from '~/draws/drawn';
import type Reveal from '~/draws/Reveal';
import { reveal } from '~/draws/Reveal';
import { addPrefabs, Component, director, type Label, type Node, type Prefab, prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import { button, column, list, modal, page, row } from '~/ui/kit';
import type Attributes from '~/ui/kit/Attributes';
import { attributes } from '~/ui/kit/Attributes';
import type BoxBar from '~/ui/kit/BoxBar';
import { boxBar } from '~/ui/kit/BoxBar';
import { type GameLog, gameLog } from '~/ui/kit/GameLog';
import type GoodsCell from '~/ui/kit/GoodsCell';
import { goodsCell } from '~/ui/kit/GoodsCell';
import { nothing } from '~/ui/kit/nothing';
import type PlayerRow from '~/ui/kit/PlayerRow';
import { playerRow } from '~/ui/kit/PlayerRow';
import type Podium from '~/ui/kit/Podium';
import { podium } from '~/ui/kit/Podium';
import type RankAwards from '~/ui/kit/RankAwards';
import { rankAwards } from '~/ui/kit/RankAwards';
import { type RankHolderItem, rankHolders } from '~/ui/kit/RankHolders';
import type RewardRow from '~/ui/kit/RewardRow';
import { rewardRow } from '~/ui/kit/RewardRow';
import type RingDraw from '~/ui/kit/RingDraw';
import { ringDraw } from '~/ui/kit/RingDraw';
import type SlotCell from '~/ui/kit/SlotCell';
import { slotCell } from '~/ui/kit/SlotCell';
import type TabStrip from '~/ui/kit/TabStrip';
import { tabStrip } from '~/ui/kit/TabStrip';
import type TimeLine from '~/ui/kit/TimeLine';
import { timeLine } from '~/ui/kit/TimeLine';
import type Wheel from '~/ui/kit/Wheel';
import { wheel } from '~/ui/kit/Wheel';
import tableView from '~/ui/list/tableView';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import { pages as tournament } from './tournament';

// Sample pages made of the kit's blocks, to look at them beside one another: /?blocks=event

class Sample extends Component {
  /**
   * Takes the whole page away, not just a block of it. The empty page also names this method as
   * the target of its button.
   */
  onClose(): void {
    this.node.destroy();
  }
}

/**
 * Rewards as text: id and amount joined by an underscore, pairs parted by commas. Most samples
 * pick an entry with i % 3, so lists of different lengths can share these three.
 */
const things = [
  '10001_50000,20016_3,20003_15',
  '10002_200,20016_10',
  '20031_1,20003_40,20016_2,10001_800000',
];
/**
 * Nine days counted from 1; the rewards repeat after three, so day 4 earns the same as day 1.
 */
const days = Array.from({ length: 9 }, (_, i) => ({ id: i + 1, days: i + 1, award: things[i % 3]! }));

class EventRow extends viewCell {
  row!: RewardRow;
  private day?: Rung<(typeof days)[0]>;

  /**
   * An index without an entry hides the row. Setting active both ways lets a hidden row come back
   * once it gets a day, and the early return keeps undefined from being taken apart below.
   */
  init(index: number, { array }: ListData): void {
    const day = array[index] as typeof this.day;
    this.node.active = !!day;
    this.day = day;
    if (!day) return;
    const { award: rewards, state } = day;
    // The 5 is the count of days reached that EventPage gives to ladder. Change both together, or
    // the progress and the state of a row will disagree.
    this.row.show({ text: `累计登录${day.days}天`, progress: [5, day.days], rewards, state });
  }
  /**
   * Shows the day's number and leaves the state alone. It relies on init having stored a day,
   * which a hidden row lacks.
   */
  claim(): void {
    uicreator.showToast(`${this.day!.days}`);
  }
}

/** What the places of a ranking earn. */
class Awards extends Sample {
  awards!: RankAwards;

  start(): void {
    // A place is a single number, a range such as '4:10', or '1001:-' with no upper end.
    const places = ['1', '2', '3:3', '4:10', '11:50', '51:1000', '1001:-'];
    // The player's own rank of 12 lies within '11:50', the fifth of these ranges.
    this.awards.show(
      places.map((ranking, i) => ({ ranking, award: things[i % 3]! })),
      { rank: 12, value: '总伤害：3亿' },
    );
  }
}

/** Places, what they earn and who holds them. */
class Holders extends Sample {
  ranks!: tableView<RankHolderItem>;

  start(): void {
    // Entries without head and value stand for places that nobody holds; there, who carries the
    // condition for getting the place. A ranking may be a number or a range as text.
    const holders = [
      { ranking: 1, who: '云中行者', value: '消耗: 128,000', head: 5 },
      { ranking: 2, who: '一个名字特别长的玩家啊', value: '消耗: 96,500', head: 12 },
      { ranking: 3, who: '至少消耗50,000钻石' },
      { ranking: '4:10', who: '北风', value: '消耗: 8,000', head: 8 },
      { ranking: '11:50', who: '至少消耗5,000钻石' },
    ];
    this.ranks.show({ array: holders.map((one, i) => ({ ...one, award: things[i % 3]! })) });
  }
}

/** Lines of the game's log. */
class Log extends Sample {
  log!: GameLog;

  start(): void {
    const at = timeUtil.getCurTime();
    // Times step back by 4000 a line, so the newest line comes first.
    const lines = Array.from({ length: 12 }, (_, i) => ({
      time: at - 4000 * i,
      cid: 1001,
      param: '甲&乙&丙',
    }));
    // True for one line in three: 4000 leaves 1 when divided by 3, so the remainder shifts by one
    // from each line to the next.
    this.log.show(lines, ({ time }) => time % 3 < 1);
  }
}

/** Tabs over a page of boxes and rewards; in the game these are an `EventHub` and a `TabPage`. */
class EventPage extends Sample {
  heading!: Label;
  time!: TimeLine;
  tabs!: TabStrip;
  boxes!: BoxBar;
  list!: tableView;
  area!: Node;
  /**
   * Shared by fill and claimBox. At the start it lies past the boxes at 90 and 160 and short of
   * those at 240 and 320.
   */
  private points = 170;

  start(): void {
    const tabs = ['登录', '任务', '特惠', '兑换', '首领', '排行', '转盘'];
    // Paired with the captions by index, so both lists need the same order and length. The index
    // also serves as the tab's type: types 0 and 1 get a dot, and type 6, the last, is locked.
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
    this.time.until(timeUtil.getCurTime() + 222_222);
    // Five days are reached and 1, 2 and 4 are taken, which leaves 3 and 5 to claim and 6 to 9
    // still ahead.
    const array = ladder(days, { reached: 5, needs: day => day.days, taken: '1|2|4' });
    this.list.show({ array });
    this.fill();
  }
  /**
   * Works out the state of all boxes afresh from the points, so it has to run after each change to
   * them.
   */
  private fill(): void {
    const boxes = [90, 160, 240, 320].map((at, i) => ({
      at,
      state: claimOf(this.points, at, i === 0),
      rewards: things[0],
    }));
    this.boxes.show(this.points, boxes);
  }
  /**
   * The tab strip names this as its handler. The sample has one page for all its tabs, so there is
   * nothing to switch.
   */
  open(): void {}
  showRules(): void {}
  /**
   * Adds points instead of handing out a box: 170 becomes 230, then 290, which passes the box at
   * 240, then 350, which passes the one at 320.
   */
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
    // One state for each of the five slots that the page builds. A sixth state would find no slot
    // and fail in the loop below.
    const shown = [{ thing, chosen: true }, { thing, dot: true }, { dot: true }, {}, { locked: '30级' }];
    shown.forEach((state, i) => void this.slots[i]!.show(state));
    this.fill();
  }
  private fill(): void {
    // Grows from the base values rather than from the last result, so rounding doesn't add up over
    // the levels. 12860 at level 1 is 13888.8, shown as 13889.
    const at = (level: number) =>
      Object.entries(now).map(([name, value]) => ({ name, value: Math.round(value * 1.08 ** level) }));
    // The present level beside the next one; the last argument is false for the first showing and
    // true once a step has been made.
    this.attributes.show(at(this.level), at(this.level + 1), this.level > 0);
  }
  /**
   * Tells each slot yes or no, so the one chosen before is cleared in the same pass.
   */
  choose(chosen: SlotCell): void {
    for (const slot of this.slots) slot.choose(slot === chosen);
  }
  grow(): void {
    this.level++;
    this.fill();
  }
}

const wares = [
  { thing: { id: 20016, count: 10 }, price: 80, old: 160, limit: 5, tag: '5折' },
  { thing: { id: 20003 }, price: 120, limit: 3 },
  { thing: { id: 10002, count: 50 }, price: 99_999_999 },
  { thing: { id: 20031, count: 2 }, price: 200, limit: 2, vip: 9 },
  { thing: { id: 10001, count: 500_000 }, price: 20, limit: 1 },
];
/**
 * Ids bought so far, one entry a purchase: 20016 twice, 10001 once. The list belongs to the
 * module, so purchases outlast a page that is closed and opened again.
 */
const log = [20016, 20016, 10001];
/**
 * A function and not a constant, because the state of an offer depends on the log. Call it again
 * after a purchase; an array made earlier keeps the old states. A ware without a limit passes 0.
 */
const stock = () =>
  shopOrder(
    wares.map(ware => ({
      ...ware,
      ...offerState({ id: ware.thing.id, limit: ware.limit ?? 0, vip: ware.vip }, { vipLv: 5 }, log, 1),
    })),
  );

class Ware extends viewCell {
  goods!: GoodsCell;
  private shown?: ReturnType<typeof stock>[0];

  init(index: number, { array }: ListData): void {
    const shown = array[index] as typeof this.shown;
    this.node.active = !!shown;
    this.shown = shown;
    if (!shown) return;
    const { price: num, old: oldPrice, limit, left } = shown;
    // Left blank for a ware without a limit, where a count of what is left would mean nothing.
    const times = limit ? `${left}/${limit}` : '';
    const rewards = things[index % 3];
    // The spread has to come first: price and limit are plain numbers in the ware, and the keys
    // after it replace them with a price in item 10002 and with the text made above.
    this.goods.show({ ...shown, price: { id: 10002, num }, oldPrice, limit: times, rewards });
  }
  /**
   * Only an open offer is logged, but the lists are reloaded either way. Tiles and packs show the
   * same wares, so the loop goes through all children of the parent they share and skips those
   * that hold no table.
   */
  buy(): void {
    if (this.shown!.sale === Sale.Open) log.push(this.shown!.thing.id);
    for (const list of this.tableView!.node.parent!.children)
      list.getComponent(tableView)?.reload({ array: stock() });
  }
}

/** Tiles for single things, rows for packs. */
class Shop extends Sample {
  tiles!: tableView;
  packs!: tableView;

  start(): void {
    const array = stock();
    for (const list of [this.tiles, this.packs]) list.show({ array });
  }
}

const players = ['云中行者', '洛川', '一个名字特别长的玩家啊', '北风', '青禾', '阿岚', '石头'];

class Rival extends viewCell {
  player!: PlayerRow;

  init(index: number, { array }: ListData): void {
    const name = array[index] as string | undefined;
    this.node.active = !!name;
    if (!name) return;
    // The first five rows take places 1 to 5; rows six and seven jump to 200 and 240, to show wide
    // numbers. Power falls with the place, so place 200 has 49,000.
    const place = index < 5 ? index + 1 : index * 40;
    this.player.show({
      place,
      head: 1 + index,
      vip: index * 2,
      name,
      under: '凌云公会',
      power: Math.round(9_800_000 / place),
    });
  }
  visit(): void {}
}

class Ranking extends Sample {
  podium!: Podium;
  list!: tableView;
  own!: PlayerRow;

  start(): void {
    this.list.show({ array: players });
    // The podium takes the first three names, and only the first of them gets a reborn value above
    // 0.
    this.podium.show(
      players.slice(0, 3).map((name, i) => ({ name, hero: 5 + i, reborn: i ? 0 : 2, value: '980万' })),
    );
    this.own.show({ place: 0, head: 12, name: '我', under: '未加入公会', value: '积分: 1200' });
  }
  visit(): void {}
}

/** Ten draws from twelve things. */
class Draw extends Sample {
  ring!: RingDraw;
  time!: TimeLine;

  start(): void {
    // join() sets commas between the entries, the same sign that parts the rewards within them, so
    // the result reads as one long list.
    this.ring.show(things.concat(things).join());
    this.time.until(timeUtil.getCurTime() + 100_000);
  }
  draw(): void {
    // Ten separate picks from 0 to 11, so the same place can come up more than once. The toast is
    // left to the callback given to play.
    const won = Array.from({ length: 10 }, () => Math.floor(Math.random() * 12));
    this.ring.play(won, () => uicreator.showToast(won.join()));
  }
}

class Spin extends Sample {
  wheel!: Wheel;

  start(): void {
    this.wheel.show(things.join());
  }
  /**
   * Picks a place from 0 to 7 before the wheel turns; the turn itself has no say in the result.
   */
  spin(): void {
    this.wheel.turn(Math.floor(Math.random() * 8), () => uicreator.showToast('停'));
  }
}

class Empty extends Sample {
  empty!: Node;

  /**
   * No list stands behind this page, so the notice is switched on directly.
   */
  start(): void {
    this.empty.active = true;
  }
}

/**
 * Rows under the names by which the lists of the pages ask for them. Tiles and packs share the
 * Ware component and differ only in how their goods cell is built.
 */
const cells = {
  'blocks/ware': prefab(Ware, goodsCell('goods', 'buy')),
  'blocks/pack': prefab(Ware, goodsCell('goods', 'buy', { isPack: true })),
  'blocks/rival': prefab(Rival, playerRow('player', { text: '挑 战', on: 'visit', look: 'visit' })),
  'blocks/eventRow': prefab(EventRow, rewardRow('row', { claim: 'claim', go: 'claim' })),
};

/** Heroes of each rank, from C to the finest. */
const ranks = [13, 4, 1, 6, 17, 8];

class Cards extends Sample {
  reveal!: Reveal;

  /**
   * Keeps the order of `ranks`, giving one card with a count of one for each hero.
   */
  onLoad(): void {
    this.reveal.show(ranks.map(itemId => drawnOf({ itemId, type: 4, num: 1 }, 2)));
  }
}

/**
 * The keys are the names that showBlocks takes. The tournament's pages are spread first, so a page
 * below with the same key would replace theirs.
 */
const pages: Record<string, Prefab> = {
  ...tournament,
  cards: prefab(
    Cards,
    page('召 唤', {}, column({ grow: 1, justify: 'center', align: 'center' }, reveal('reveal'))),
  ) as Prefab,
  shop: prefab(Shop, page('商 店', {}, list('tiles', 'blocks/ware'), list('packs', 'blocks/pack'))) as Prefab,
  ranking: prefab(
    Ranking,
    page(
      '排 行',
      { gap: 0 },
      podium('podium', 'visit'),
      list('list', 'blocks/rival'),
      playerRow('own', { own: true }),
    ),
  ) as Prefab,
  awards: prefab(Awards, modal('奖 励', { h: 800 }, rankAwards('awards'))) as Prefab,
  holders: prefab(Holders, page('消费排行', {}, rankHolders('ranks'))) as Prefab,
  log: prefab(Log, modal('战斗记录', { h: 800 }, gameLog('log'))) as Prefab,
  draw: prefab(
    Draw,
    modal(
      '幸运转盘',
      {},
      timeLine('time'),
      ringDraw('ring', { self: 'center' }, button('', '抽 取', 'draw')),
    ),
  ) as Prefab,
  wheel: prefab(
    Spin,
    modal(
      '感恩转盘',
      {},
      wheel('wheel', { self: 'center' }),
      button('', '开 始', 'spin', { self: 'center' }),
    ),
  ) as Prefab,
  empty: prefab(
    Empty,
    page('背 包', {}, nothing('empty', '还没有符文，打败符文守卫可以得到', { way: ['前 往', 'onClose'] })),
  ) as Prefab,
  event: prefab(
    EventPage,
    page(
      '节日庆典',
      {},
      tabStrip('tabs', 'open', { area: 'area' }),
      column({ name: 'area' }),
      tabHead({ title: '登录有礼', text: '每日登录领取节日好礼', help: true }),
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

/**
 * An unknown name throws nothing: it logs the names there are and leaves the canvas as it was.
 * Pages already open stay, and a new one is added after them.
 */
export function showBlocks(name: string): void {
  addPrefabs(cells);
  const found = pages[name];
  if (found) director.canvas.addChild(found.instantiate());
  else console.error(`there is no page ${name}, but ${Object.keys(pages)}`);
}
