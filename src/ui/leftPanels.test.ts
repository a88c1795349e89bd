/*
 * Plays one scenario on seven panels that sell or raise something: read the price, press, leave
 * before the answer is there, open the panel again and press once more. What a panel says must be
 * what the world takes, also when the price has changed through the first press. `ways` tells for
 * each panel how to open, leave, read and press it and where its cost is counted; the test at the
 * end walks through these steps and steers the clock against the delay of the answers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import WorldBossUI from '~/contests/bosses/WorldBossUI';
import ItemXmlId from '~/data/ItemXmlId';
import summonVo from '~/data/player/SummonVo';
import activeData from '~/data/stores/activeData';
import SummonUI from '~/draws/SummonUI';
import { Button, type Component, type ComponentClass, director, Node } from '~/engine';
import LuckyDrawing from '~/events/wheels/LuckyDrawing';
import TalentTreeUI from '~/gear/talents/TalentTreeUI';
import NewGeneralLvUp from '~/heroes/NewGeneralLvUp';
import BuyPanel from '~/shop/BuyPanel';
import { buttonsIn, enter, tap, textsIn } from '~/testing';
import { worldBoss } from '../../world/commands/worldBoss';
import { openEvents, setEvent } from '../../world/events/schedule';
import { setPhase } from '../../world/shared/phases';
import { countOf, giveOne } from '../../world/things';
import { TabCell } from './kit/TabStrip';
import BuyCountUI from './panels/BuyCountUI';
import uicreator from './uicreator';

/** Seconds by which answers come late, as on a bad line. */
const LATE = 1.5;
/** Until a player taps what has come up. */
const LOOK = 0.4;
const EVENT = 7;
const TALENT_PAGES = 20_134;

type Game = Awaited<ReturnType<typeof enter>>;

// With these four emptied, an answer that calls them puts nothing on the canvas that could take
// the next tap.
beforeEach(() => {
  for (const name of [
    'showAwardLayer',
    'showObtainList',
    'showCongratulationsPanel',
    'showfetterUI',
  ] as const)
    vi.spyOn(uicreator, name).mockImplementation(() => {});
});

/**
 * Undefined means that no such panel is on the canvas, which the test uses to tell whether one is
 * open.
 */
const find = <C extends Component>(type: ComponentClass<C>): C | undefined =>
  director.canvas.getComponentInChildren(type);

/** In a corner above everything: a tap there opens the panel. */
function door(open: () => void): Node {
  const node = director.canvas.addChild(new Node('door', 40, 40).setPosition(300, -540), 900);
  node.addComponent(Button).clickEvents.push(open);
  return node;
}
/**
 * Climbs from the panel to its parents and searches all buttons below each, so a cross that lies
 * beside the panel's own node is found too, the nearest first.
 */
const cross = (panel: Component): Node => {
  for (let node: Node | undefined = panel.node; node; node = node.parent) {
    const found = buttonsIn(node).find(button => button.node.name === 'close');
    if (found) return found.node;
  }
  throw new Error('no way back');
};
/**
 * Searches depth first and takes the first live tab that fits. A type of 0 counts as a tab, as
 * only undefined is passed over.
 */
const tab = (isChosen: (type: number) => boolean): Node => {
  const search = (node: Node): Node | undefined => {
    const type = node.getComponent(TabCell)?.face?.type;
    if (type !== undefined && node.live && isChosen(type)) return node;
    for (const child of node.children) {
      const found = search(child);
      if (found) return found;
    }
    return undefined;
  };
  return search(director.canvas)!;
};

interface Way {
  type: ComponentClass;
  /** What opens it, first and again. */
  enter(): Node;
  leave?(panel: Component): Node;
  /**
   * `never` lets ways of different panels stand in one record; `way` checks each against its own
   * panel before the cast.
   */
  says(panel: never): string;
  press(panel: never): Node;
  purse(game: Game): number;
}
const way = <P extends Component>(
  made: Omit<Way, 'type' | 'says' | 'press'> & {
    type: ComponentClass<P>;
    says(panel: P): string;
    press(panel: P): Node;
  },
): Way => made as unknown as Way;
/** A draw may also bring some. */
const diamonds = (game: Game): number =>
  -Object.values(game.me().own.ledger.at(-1)?.spent ?? {}).reduce((a, b) => a + b, 0);

const ways: Record<string, (game: Game) => Way> = {
  'the desk with a free draw'() {
    const opens = door(() => uicreator.showSummon());
    return way({
      type: SummonUI,
      enter: () => opens,
      says: desk => desk.one.price.string,
      press: desk => desk.one.press,
      purse: diamonds,
    });
  },
  'tokens that cost more each time'() {
    const opens = door(() => uicreator.showBuyPanel(ItemXmlId.XUYUAN));
    return way({
      type: BuyPanel,
      enter: () => opens,
      // The text reads held/needed; everything up to the last slash is dropped, which leaves the
      // price.
      says: panel => textsIn(panel.price.node).replace(/.*\//, ''),
      press: panel => buttonsIn(panel.node).find(({ node }) => /购\s*买/.test(textsIn(node)))!.node,
      purse: diamonds,
    });
  },
  'turns in the arena'(game) {
    const arena = game.open('showNewArena');
    const opens = door(() => arena.bugBtn());
    return way({
      type: BuyCountUI,
      enter: () => opens,
      says: panel => panel.picNum.string,
      press: panel => buttonsIn(panel.node).find(({ node }) => /兑\s*换/.test(textsIn(node)))!.node,
      purse: diamonds,
    });
  },
  'cheers against the boss of all'(game) {
    // The phase is set before the door is used, so that the panel opens on a fight.
    setPhase(game.world, worldBoss, 'fight');
    const opens = door(() => uicreator.showWorldBossUI());
    return way({
      type: WorldBossUI,
      enter: () => opens,
      says: panel => panel.price.string,
      press: panel => panel.inspire.node,
      purse: diamonds,
    });
  },
  'a hero who learns'() {
    const opens = door(() => uicreator.createNewGeneral(0, 1));
    return way({
      type: NewGeneralLvUp,
      enter: () => opens,
      says: page => page.step.note!.string,
      press: page => page.step.grow.node,
      purse: game => game.me().generalExp,
    });
  },
  'a talent'() {
    const opens = door(() => uicreator.showTalentTreeUI());
    return way({
      type: TalentTreeUI,
      enter: () => opens,
      says: tree => textsIn(tree.price.node).replace(/.*\//, ''),
      press: tree => buttonsIn(tree.raising).find(({ node }) => /升\s*级/.test(textsIn(node)))!.node,
      purse: game => countOf(game.me(), TALENT_PAGES),
    });
  },
  'a roll, from tab to tab'(game) {
    // This opens the page at once, so the test finds it there and skips the first tap. Later it is
    // left by choosing another tab, not by a cross.
    game.open('showActiveUI', EVENT);
    return way({
      type: LuckyDrawing,
      enter: () => tab(type => type === EVENT),
      leave: () => tab(type => type !== EVENT),
      says: page => page.costgold.text,
      press: page => page.rollbtn.node,
      purse: diamonds,
    });
  },
};

// Each pair is the price read before a press and the amount that this press took. A price may
// stand twice before it rises, as in 10, 10, 20.
test.each<[string, ...[said: string, taken: number][]]>([
  ['the desk with a free draw', ['免费一次', 0], ['198', 198]],
  ['tokens that cost more each time', ['10', 10], ['10', 10], ['20', 20]],
  ['turns in the arena', ['20', 20], ['20', 20], ['30', 30]],
  ['cheers against the boss of all', ['20', 20], ['40', 40]],
  ['a hero who learns', ['270万', 2_700_000], ['280万', 2_800_000]],
  ['a talent', ['8', 8], ['9', 9]],
  ['a roll, from tab to tab', ['100', 100], ['200', 200]],
])('%s: pressed, left and opened anew on a slow line, it takes what it says', async (name, ...told) => {
  const game = await enter('late');
  setEvent(game.world, EVENT, { days: 3 });
  activeData.initDataList(openEvents(game.world));
  activeData.askServerData();
  game.world.edit(game.me().userId, me => {
    giveOne(me, ItemXmlId.GOLD, 10_000);
    giveOne(me, TALENT_PAGES, 100);
  });
  summonVo.summonFalgs = true;
  const { type, enter: opens, leave = cross, says, press, purse } = ways[name]!(game);
  const look = () => director.run(LOOK);

  // The first opening still has quick answers; the delay starts after it and holds for all that
  // follows.
  if (!find(type)) tap(opens());
  director.run(1);
  game.late(LATE);
  // The first round only presses. Each later one leaves 0.4 seconds after the last press and opens
  // anew after 0.8, while the answer needs 1.5.
  const got = told.map((_, i) => {
    if (i) {
      // It comes only when the answer is there
      look();
      tap(leave(find(type)!));
      look();
      expect(!!find(type), 'left').toBe(false);
      tap(opens());
      director.run(0.05);
      expect(!!find(type), 'too soon').toBe(false);
      // Long enough for the late answers, so that the panel is up with its new price before it is
      // read.
      director.run(3);
    }
    const panel = find(type) as never;
    // Both are read before the tap, as the press may change them.
    const [said, had] = [says(panel), purse(game)];
    tap(press(panel));
    // No time passes between press and count: the world takes its price at once, and only its
    // answer is late.
    return [said, had - purse(game)];
  });
  expect(got).toEqual(told);
});
