// What pictures cost: a bag of 200 different icons, each on its quality frame. Runs in a browser page.
import { pictures, pictureUse } from '~art/index';
import { icons } from './icons/icons.generated';
import { paintWaiting } from './provider/pages';

export interface BenchRow {
  name: string;
  value: number;
  unit: string;
}

const COUNT = 200;

/** Script time of asking for every picture of the bag. */
function openBag(names: string[]): number {
  const start = performance.now();
  names.forEach((name, i) => {
    pictures.frame('ui', `quality${1 + (i % 10)}`);
    pictures.picture(`icon/item/${name}`);
  });
  paintWaiting();
  return performance.now() - start;
}

export default async function benchPictures(): Promise<BenchRow[]> {
  const names = Object.keys(icons).slice(0, COUNT);
  const before = pictureUse();
  const first = openBag(names);
  const second = openBag(names);
  const after = pictureUse();
  const row = (name: string, value: number, unit: string): BenchRow => ({ name, value, unit });
  return [
    row(`bag of ${COUNT} icons, first time`, first, 'ms'),
    row(`bag of ${COUNT} icons, again`, second, 'ms'),
    row('pages for them', after.pages - before.pages, 'pages'),
    row('memory of these pages', (after.pageBytes - before.pageBytes) / 2 ** 20, 'MB'),
  ];
}
