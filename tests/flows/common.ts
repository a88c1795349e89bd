import type { Flow } from '../play';

/** Shares of the way from the screen's middle to its edges. */
const edges = { left: [-1, 0.2], right: [1, -0.2], above: [0.4, 1], below: [-0.4, -1] };
/** The day's first four attempts at the arena cost 20, 20, 30 and 30. */
const FOUR = 100;

interface Cell {
  name: string;
  width: number;
  height: number;
  setPosition(x: number, y: number): void;
  components: [{ init(index: null, shown: unknown): void }];
}
interface Game {
  director: { canvas: Cell & { addChild(cell: Cell, z: number): void } };
  getModule(name: 'gameLoader'): {
    loadRes(path: string, kind: string, done: (_: unknown, cell: Cell) => void): void;
  };
  getModule(name: 'uiUtils'): { getShowList(rewards: string): unknown };
}

/** Runs in the page: puts an item's cell at each edge of the screen. */
function putItems(places: Record<string, number[]>): void {
  const { director, getModule } = globalThis as unknown as Game;
  const { canvas } = director;
  for (const [name, [right = 0, up = 0]] of Object.entries(places))
    getModule('gameLoader').loadRes('cell/newItem', 'prefab', (_, cell) => {
      cell.name = name;
      cell.setPosition((right * (canvas.width - cell.width)) / 2, (up * (canvas.height - cell.height)) / 2);
      canvas.addChild(cell, 99);
      cell.components[0].init(null, getModule('uiUtils').getShowList('20112_5'));
    });
}

/** What every feature uses: notes on items, ways to what is missing, further attempts, awards. */
const common: Flow = async play => {
  await play.signIn('max');
  await play.see('挑战');
  const diamonds = () => play.value('gameRoleDataManager', 'roleVo.gold') as Promise<number>;

  await play.page.evaluate(putItems, edges);
  for (const edge of Object.keys(edges)) {
    await play.tap(edge);
    const { x, y, width, height } = await play.see('showItemDetial');
    if (Math.abs(x - 320) + width / 2 > 320 || Math.abs(y - 568) + height / 2 > 568)
      throw new Error(`the note at the edge ${edge} leaves the screen`);
  }

  await play.call('uicreator', 'showInsufficientPanel', 20_112);
  await play.see('insufficientPanel/分解装备');
  await play.tap('insufficientPanel/前往');
  await play.gone('insufficientPanel');

  const before = await diamonds();
  await play.call('uicreator', 'showBuyCountUI', 2, 0);
  // An emptied field holds the least number; what is typed then takes its place
  await play.tap('buyCountUI/editBox');
  await play.page.locator('#game input').fill('');
  await play.page.keyboard.type('4');
  await play.page.keyboard.press('Enter');
  await play.see(`buyCountUI/${FOUR}`);
  await play.tap('buyCountUI/兑换');
  await play.see('购买成功');
  await play.gone('buyCountUI');
  await play.until('the price is paid', async () => before - (await diamonds()) === FOUR);

  await play.call('globalManager', 'receiveAndShow', [{ type: 2, itemId: 20_112, num: 5 }]);
  await play.call('globalManager', 'receiveAndShow', [{ type: 1, itemId: 10_002, num: 5 }]);
  for (const name of ['精炼石', '钻石']) {
    await play.see(`awardLayer/${name}`);
    await play.tap('awardLayer/确定');
  }
  await play.gone('awardLayer');
};

export default common;
