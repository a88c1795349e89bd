import { beforeAll, expect, test, vi } from 'vitest';
import { addPrefabs, DESIGN, findPrefab, loadLayout, type Node, type Prefab, usePictures } from '~/engine';
import { missing, pictures } from '~art/index';
import { HIGHEST } from './kit';
import tableView from './list/tableView';
import PanelInAndOut from './motion/PanelInAndOut';
import { type Opener, openers } from './openers';

const files = import.meta.glob<{ default: Prefab }>('../../prefabs/**/*.ts', { eager: true });
const prefabs = Object.entries(files).map(
  ([path, file]) => [path.slice('../../prefabs/'.length, -3), file.default] as const,
);
const warn = vi.spyOn(console, 'warn');

beforeAll(async () => {
  await loadLayout();
  usePictures(pictures);
  addPrefabs(Object.fromEntries(prefabs));
});

/** What a tree of nodes asks for by name that nobody made. */
function lacking(node: Node): string[] {
  const cell = node.getComponent(tableView)?.cell;
  const own = cell && !findPrefab(cell.path) ? [`no cell: ${cell.path}`] : [];
  return [...own, ...node.children.flatMap(lacking)];
}

test.each(prefabs)('%s can be built', (_, prefab) => {
  warn.mockClear();
  expect([...lacking(prefab.instantiate()), ...warn.mock.calls.flat()]).toEqual([]);
});

test('each picture that they name has a recipe', () => expect(missing()).toEqual([]));

test('panels that exist carry the component and the method that their opener calls', () => {
  const wrong = Object.values<Opener>(openers).filter(({ path, component, method, args }) => {
    const panel = findPrefab(path)?.instantiate().getComponent(component);
    return findPrefab(path) && !(panel && (!method || !args || method in panel));
  });
  expect(wrong).toEqual([]);
});

test("dialogs over the city fit the screen and leave its row of buttons free: they aren't higher than HIGHEST", () => {
  const large = Object.values<Opener>(openers).filter(({ path, place }) => {
    const dialog = findPrefab(path)?.instantiate().getComponentInChildren(PanelInAndOut);
    if (!dialog || !place.startsWith('stack')) return false;
    return dialog.node.height > HIGHEST || dialog.node.width > DESIGN.width;
  });
  expect(large.map(({ path }) => path)).toEqual([]);
});
