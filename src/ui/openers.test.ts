/*
 * Holds the table of openers against the prefabs that exist. The prefabs are gathered while the
 * module loads, since the tests made from them need the list at once, and are registered with the
 * layout and the pictures before the first test runs. Some tests build node trees and look for
 * missing cells, warnings, components or methods; others compare types or sizes. Rows whose prefab
 * can't be found are passed over by the checks on rows, so a panel may be listed before it is
 * made.
 */
import { beforeAll, expect, expectTypeOf, test, vi } from 'vitest';
import { to } from '~/data/routes';
import { addPrefabs, DESIGN, findPrefab, loadLayout, type Node, type Prefab, usePictures } from '~/engine';
import classes from '~/modules.generated.ts?raw';
import type EmailTip from '~/net/EmailTip';
import { missing, pictures } from '~art/index';
import { HIGHEST } from './kit';
import tableView from './list/tableView';
import PanelInAndOut from './motion/PanelInAndOut';
import type { OpenerArgs } from './openerArgs';
import { type Opener, openers } from './openers';
import type ShowHowToPlay from './panels/ShowHowToPlay';

/**
 * Loaded eagerly: `test.each` below needs the whole list while tests are collected, before
 * `beforeAll` has run.
 */
const files = import.meta.glob<{ default: Prefab }>('../../prefabs/**/*.ts', { eager: true });
/**
 * Cuts the folder and `.ts` off, which leaves the form that the rows use:
 * `../../prefabs/panel/awardLayer.ts` becomes `panel/awardLayer`.
 */
const prefabs = Object.entries(files).map(
  ([path, file]) => [path.slice('../../prefabs/'.length, -3), file.default] as const,
);
/**
 * The spy still lets warnings through to the console; it also records them for the test that
 * builds each prefab.
 */
const warn = vi.spyOn(console, 'warn');

beforeAll(async () => {
  await loadLayout();
  usePictures(pictures);
  // All are registered before any is built, because a list in one prefab can name another as its
  // cell.
  addPrefabs(Object.fromEntries(prefabs));
});

/** What a tree of nodes asks for by name that nobody made. */
function lacking(node: Node): string[] {
  // A node without a table gets an empty object, so both checks below are skipped and only its
  // children count.
  const { cell, ScrollModel: runs } = node.getComponent(tableView) ?? {};
  const own: string[] = [];
  // The missing cell is reported first, as its width would say little. One unit of excess is
  // allowed: in a list 600 wide a cell of 601 passes and one of 602 is reported.
  if (cell && !findPrefab(cell.path)) own.push(`no cell: ${cell.path}`);
  else if (cell && runs && cell.width > node.width + 1)
    own.push(`${cell.path} is ${cell.width} wide, its list ${node.width}`);
  return [...own, ...node.children.flatMap(lacking)];
}

test.each(prefabs)('%s can be built', (_, prefab) => {
  // Forgets the warnings of the prefab built before, which would otherwise be blamed on this one.
  warn.mockClear();
  // The order inside the array matters: the prefab is built first, and only then are the warnings
  // read that the building caused. Missing cells and warnings land in one list, so a failure
  // prints them together.
  expect([...lacking(prefab.instantiate()), ...warn.mock.calls.flat()]).toEqual([]);
});

test('each picture that they name has a recipe', () =>
  expect(missing(), 'a sign needs its word in art/icons/words.ts, other pictures a recipe in art').toEqual(
    [],
  ));

test('panels that exist carry the component and the method that their opener calls', () => {
  // A row is wrong if its prefab exists but its root lacks the component, or if the row takes
  // arguments and the component lacks the method. With `args` 0 the method may be absent.
  const wrong = Object.values<Opener>(openers).filter(({ path, component, method, args }) => {
    const panel = findPrefab(path)?.instantiate().getComponent(component);
    return findPrefab(path) && !(panel && (!method || !args || method in panel));
  });
  expect(wrong).toEqual([]);
});

test("their callers are checked: a file of the component's name says what it takes", () => {
  // The generated module is searched as text. The line break, the two spaces and the colon make
  // the whole key match: `BagUI` isn't found inside a longer name that ends the same way. For a
  // component that is no key there, `Taken` falls back to `any[]` and its callers go unchecked.
  const unknown = Object.values<Opener>(openers).filter(
    ({ path, component }) => findPrefab(path) && !classes.includes(`\n  ${component}: `),
  );
  expect(unknown).toEqual([]);
});

test('their openers take what `init` asks for, and where they stand', () => {
  // These are claims for the type checker; at run time they do nothing.
  expectTypeOf<OpenerArgs<'showHowToPlay'>>().toEqualTypeOf<Parameters<ShowHowToPlay['init']>>();
  // Its row has an empty `pass`: the caller gives the parent node, and the panel's method gets
  // nothing.
  expectTypeOf<OpenerArgs<'showMainCountryUI'>>().toEqualTypeOf<[place: Node]>();
  expectTypeOf<OpenerArgs<'showSmallSquadUI'>>().toEqualTypeOf<[]>();
  // Positions count from 0. The fourth parameter of `to` matches the third of `init`, so the
  // panel's arguments stand one place later there.
  expectTypeOf(to<'showEmailTip'>)
    .parameter(3)
    .toEqualTypeOf<Parameters<EmailTip['init']>[2]>();
});

test("dialogs over the city fit the screen and leave its row of buttons free: they aren't higher than HIGHEST", () => {
  // Only places that begin with `stack` are measured; a row such as `parent 2 or stack` isn't.
  // Panels without a `PanelInAndOut` in their tree are left out as well, and a dialog exactly as
  // large as the limits passes.
  const large = Object.values<Opener>(openers).filter(({ path, place }) => {
    const dialog = findPrefab(path)?.instantiate().getComponentInChildren(PanelInAndOut);
    if (!dialog || !place.startsWith('stack')) return false;
    return dialog.node.height > HIGHEST || dialog.node.width > DESIGN.width;
  });
  // Compares the paths alone, so a failure names the prefabs that are too large.
  expect(large.map(({ path }) => path)).toEqual([]);
});
