/*
 * Builds the layout that jackpot pages have in common, so a page only brings its class, its title
 * and what stands on the stage. Fields and handlers are tied by name, such as `list`, `drawOne` or
 * `showRules`, so renaming one in the page class means renaming it here too. What is passed as
 * `more` follows the two draw buttons in the same line.
 */
import { drawButton } from '~/draws/DrawButton';
import { type Kids, type Prefab, prefab, type Tree } from '~/engine';
import { button, column, flow, iconButton, list, page, row, sprite } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';
import type JackpotPage from './JackpotPage';

/**
 * Shared by both text buttons of the top row; `as const` keeps 'Blue' a literal type instead of
 * any string.
 */
const small = { look: 'Blue', size: 20, w: 104, minW: 0, h: 48 } as const;
/** Room of the show. */
export const STAGE = { w: 608, h: 420 };

/** The prefab of a `JackpotPage`: its show on a stage, all prizes below, and both ways to draw. */
export const jackpotPage = <C extends JackpotPage>(
  type: new () => C,
  title: string,
  stage: Kids<C>,
  ...more: Kids<C>
): Prefab<C> =>
  prefab(
    type,
    page<JackpotPage>(
      title,
      {},
      row(
        { h: 52, align: 'center' },
        timeLine('time', Lang[100346]),
        row(
          { at: { right: 0, top: 0, bottom: 0 }, gap: 10, align: 'center' },
          button('', Lang[102280], 'showLuckyRank', small),
          button('', Lang[100349], 'charge', small),
          iconButton('', 'ui:btnHelp', 'showRules'),
        ),
      ),
      column(STAGE, sprite('', 'show/cabinet', { at: { left: 0, top: 0 } }), ...(stage as Kids<JackpotPage>)),
      list('list', 'module/activity/superLotto/superLottoItem'),
      flow(
        { h: 98, gap: 40, align: 'end', justify: 'center' },
        drawButton('one', 'drawOne', { w: 200 }),
        drawButton('ten', 'drawTen', { w: 200, look: 'Blue' }),
        ...(more as Kids<JackpotPage>),
      ),
    ) as Tree<C>,
  );
