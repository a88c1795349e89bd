/*
 * Builds the main page of the captives contest, with a plea for rescue that can cover it. The page
 * has a fixed head of standing, turns and bonuses; below it, the ladder view and the work view
 * share one area, along with a season-over notice. The work view and the plea start hidden, so
 * CatchLoserUI opens on the ladder and switches between them by showing and hiding. Small builders
 * make the repeated counter lines, and the lists fetch their rows from other prefabs by path.
 */
import { captiveSlot } from '~/contests/captives/CaptiveSlot';
import CatchLoserUI from '~/contests/captives/CatchLoserUI';
import { seasonOver } from '~/contests/seasonOver';
import { prefab, type Tree } from '~/engine';
import {
  button,
  clip,
  column,
  dot,
  flow,
  gap,
  iconButton,
  label,
  list,
  modal,
  page,
  rich,
  row,
  skin,
} from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * A bare set of edges, to be passed as `at` rather than spread.
 */
const full = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * Height of a plain counter line; lines with a buy button are 6 higher.
 */
const LINE = 30;

/** A caption, its value, and what stands beside it. */
const count = (caption: string, name: 'orders' | 'rescues' | 'score' | 'bonuses[]') =>
  flow<CatchLoserUI>(
    { w: 284, h: LINE, justify: 'start', align: 'center', gap: 2 },
    label('', caption, { size: 18 }),
    label(name, '', { size: 18, quality: 2 }),
  );
/**
 * A counter of turns with a buy button and a timer. Both counters share the 'buy' handler, and
 * `arg` tells it which kind is wanted, so it must match the names beside it: 'fight' goes with
 * 'fightTimes' and 'fightLeft'.
 */
const turns = (
  caption: string,
  name: 'fightTimes' | 'revoltTimes',
  left: 'fightLeft' | 'revoltLeft',
  arg: 'fight' | 'revolt',
) =>
  flow<CatchLoserUI>(
    { w: 284, h: LINE + 6, justify: 'start', align: 'center', gap: 4 },
    label('', caption, { size: 18 }),
    label(name, '', { size: 18, quality: 2 }),
    iconButton('', 'ui:btnPlus', 'buy', { arg }),
    timeLine(left, '', { size: 18 }),
  );

/**
 * Shared look of the foot buttons. They grow to split the row evenly; the two spirit buttons
 * override that with `grow: 0`, which works because it comes after the spread.
 */
const small = { size: 22, minW: 100, h: 56, grow: 1, look: 'Blue' as const };

/** The page and the question lie over each other, both as large as the panel. */
const filling = (made: Tree<CatchLoserUI>): Tree<CatchLoserUI> => {
  // Changes the given tree itself and returns the same one, so pass a freshly built tree, not one
  // used elsewhere.
  made.box.grow = 1;
  return made;
};

/**
 * The 'bonuses[]' name is used four times, and its order is the order of the calls: Lang[105374],
 * 105375, 105376, 105377. Reordering the rows would put values under the wrong captions. The same
 * holds for 'captives[]', which leaves the master slot out under its own name. Both views have a
 * button captioned Lang[105378], but with different handlers, 'goCatching' and 'showTargets'. In
 * the plea, closing the modal calls 'refuse' just as the cancel button does, so there is no way
 * out without an answer; `z: 20` lifts it over the page.
 */
export default prefab(
  CatchLoserUI,
  column(
    {},
    filling(
      page(
        '',
        { underBar: true, ground: 'bg/catchLoserBg/catchBg', close: 'back', gap: 10 },
        row(
          { h: 48, gap: 12, align: 'center' },
          skin(
            'sign',
            { h: 48, w: 190, justify: 'center', align: 'center' },
            label('standing', '', { size: 24, align: 'center' }),
          ),
          iconButton('@luck', 'icon/lucky', 'showLuck', { w: 48, h: 48 }),
          gap(),
          column(
            { w: 64, h: 64 },
            iconButton(
              '@letter',
              'icon/letter',
              'readLetter',
              { w: 64, h: 64 },
              skin('dot', { at: { top: -4, right: -4 } }),
            ),
          ),
          iconButton('', 'ui:btnHelp', 'showRules'),
        ),
        skin(
          'panel',
          { pad: [10, 16], gap: 0 },
          row(
            { gap: 8 },
            turns(Lang[105370], 'fightTimes', 'fightLeft', 'fight'),
            turns('今日反抗次数：', 'revoltTimes', 'revoltLeft', 'revolt'),
          ),
          row({ gap: 8 }, count(Lang[105371], 'orders'), count(Lang[105372], 'rescues')),
          row({ gap: 8 }, count(Lang[105374], 'bonuses[]'), count(Lang[105375], 'bonuses[]')),
          row({ gap: 8 }, count(Lang[105376], 'bonuses[]'), count(Lang[105377], 'bonuses[]')),
          count(Lang[105373], 'score'),
        ),
        column(
          { grow: 1 },
          column(
            { name: 'home', at: full, gap: 10 },
            list('ladder', 'module/catchLoser/catchLoserContentItem', { across: true }),
            skin(
              'panelInset',
              { h: 76, dir: 'row', pad: [0, 12, 0, 8], gap: 12, align: 'center' },
              itemFace('spirit', { size: 60 }),
              label('spiritName', '', { size: 22, quality: 5, grow: 1 }),
              button('', '刷新', 'refreshSpirit', { ...small, grow: 0 }),
              button('switchButton', '', 'switchSpirit', { ...small, grow: 0, caption: 'switchText' }),
            ),
            flow(
              { h: 116, gap: 10, self: 'center' },
              captiveSlot('master', 'toWork'),
              captiveSlot('captives[]', 'toWork'),
              captiveSlot('captives[]', 'toWork'),
            ),
            row(
              { h: 60, gap: 8, align: 'center' },
              button('', '商店', 'openShop', small),
              button('', '日志', 'showLog', small),
              button('', '奖励', 'showAwards', small),
              button('', '排行', 'showRanking', small),
              button('', Lang[105378], 'goCatching', { w: 150 }),
            ),
          ),
          column(
            { name: 'work', at: full, gap: 10, hidden: true },
            skin(
              'panelInset',
              { h: 64, pad: [4, 12], justify: 'center' },
              clip({ h: 56, justify: 'center' }, rich('log', '', { size: 18, w: 584 })),
            ),
            list('rows', 'module/catchLoser/catchLoserItem'),
            row(
              { h: 60, gap: 8, align: 'center' },
              button('', '解救苦工', 'showRescues', small, dot('sosDot')),
              button('', '手下败将', 'showBeaten', small),
              button('', '抢夺者', 'showRobbers', small),
              button('', Lang[105378], 'showTargets', { w: 150 }),
            ),
          ),
          seasonOver('over', `${Lang[101458]}\n${Lang[105397]}`, 'sign/catch'),
        ),
      ),
    ),
    column(
      { name: 'asking', at: full, hidden: true, z: 20 },
      filling(
        modal(
          '求救',
          { close: 'refuse', gap: 24 },
          label('', '领主大人，有苦工向您求救，是否前往解救？', {
            size: 22,
            w: 440,
            wrap: true,
            align: 'center',
            self: 'center',
          }),
          row(
            { gap: 40, justify: 'center' },
            button('', '取消', 'refuse', { look: 'Blue', w: 180 }),
            button('', '解救', 'rescue', { w: 180 }),
          ),
        ),
      ),
    ),
  ),
);
