/** How a pet or a beast looks; pure data. */
export interface BeastLook {
  /**
   * Goes together with `wings`: in the rows below a 'bird' has 'feathers' and a 'flyer' has
   * 'skin', while walkers and turtles have none. The type does not tie the two fields, so a new
   * row can break this pattern without an error.
   */
  build: 'walker' | 'flyer' | 'bird' | 'turtle';
  /**
   * Colours here are written with the leading `#`, unlike those in the short looks of `cast.ts`.
   * Being plain strings, they are not checked by the compiler.
   */
  coat: string;
  belly: string;
  /** Ornaments: mane, wings, flames, shell. */
  accent: string;
  ears?: 'point' | 'round' | 'leaf';
  horns?: 'two' | 'antlers' | 'one' | 'crest';
  tail: 'bushy' | 'thin' | 'stub' | 'spike' | 'plumes' | 'fan';
  wings?: 'feathers' | 'skin';
  marks?: 'stripes' | 'spots' | 'cheeks' | 'plates';
  mane?: boolean;
  tusks?: boolean;
  /**
   * Runs from 0.95 for the raven to 1.85 for the abyssDragon. No range is checked here, while
   * `parseLook` takes a hero's size only from 0.5 to 2.
   */
  size: number;
}

export interface Beast {
  /**
   * Pets take 201 to 208, wild ones 301 to 305 and evolved ones 404 to 406. Changed heroes of
   * `cast.ts` get 400 plus the hero's id, so forms of heroes 4, 5 or 6 would collide with the
   * evolved ones in paths such as "fight/spine/404".
   */
  id: number;
  key: string;
  name: string;
  look: BeastLook;
}

/** Pets of the sample world. */
// biome-ignore format: one row a pet
export const pets: readonly Beast[] = [
  { id: 201, key: 'fireFox', name: '赤焰狐', look: { build: 'walker', coat: '#f07a2e', belly: '#fff1d8', accent: '#ffcf4a', ears: 'point', tail: 'bushy', marks: 'cheeks', size: 1 } },
  { id: 202, key: 'snowWolf', name: '霜牙狼', look: { build: 'walker', coat: '#9fb4d8', belly: '#f6faff', accent: '#5f83c8', ears: 'point', tail: 'bushy', marks: 'cheeks', mane: true, size: 1.08 } },
  { id: 203, key: 'tigerCub', name: '啸风虎', look: { build: 'walker', coat: '#ffb63c', belly: '#fff4dc', accent: '#5a2f1f', ears: 'round', tail: 'thin', marks: 'stripes', size: 1.08 } },
  { id: 204, key: 'phoenix', name: '朱羽凤', look: { build: 'bird', coat: '#e8432e', belly: '#ffcf5a', accent: '#ffb02e', horns: 'crest', tail: 'plumes', wings: 'feathers', size: 1.05 } },
  { id: 205, key: 'dragonling', name: '青鳞龙', look: { build: 'flyer', coat: '#2fae9a', belly: '#ffe9b0', accent: '#f2a93b', horns: 'two', tail: 'spike', wings: 'skin', marks: 'plates', size: 1.15 } },
  { id: 206, key: 'stoneTurtle', name: '玄岩龟', look: { build: 'turtle', coat: '#8cc06a', belly: '#f3e7b8', accent: '#7a5a3c', tail: 'stub', size: 1.1 } },
  { id: 207, key: 'spiritDeer', name: '灵角鹿', look: { build: 'walker', coat: '#c98f5a', belly: '#fff2dc', accent: '#6fd6b0', ears: 'leaf', horns: 'antlers', tail: 'stub', marks: 'spots', size: 1.1 } },
  { id: 208, key: 'moonOwl', name: '月影枭', look: { build: 'bird', coat: '#5566b8', belly: '#e9e4ff', accent: '#ffd86a', ears: 'point', tail: 'fan', wings: 'feathers', marks: 'spots', size: 1 } },
];

/** What the rarest pets grow into. */
// biome-ignore format: one row a pet
export const evolved: readonly Beast[] = [
  { id: 404, key: 'sunPhoenix', name: '圣·朱羽凤', look: { build: 'bird', coat: '#ffb52e', belly: '#fff3c4', accent: '#e8432e', horns: 'crest', tail: 'plumes', wings: 'feathers', marks: 'cheeks', size: 1.3 } },
  { id: 405, key: 'jadeDragon', name: '圣·青鳞龙', look: { build: 'flyer', coat: '#1f7fd0', belly: '#fff1b8', accent: '#ffd24a', horns: 'antlers', tail: 'spike', wings: 'skin', marks: 'plates', mane: true, size: 1.45 } },
  { id: 406, key: 'abyssDragon', name: '圣·渊龙', look: { build: 'flyer', coat: '#7a2440', belly: '#ffc27a', accent: '#ff8a2e', horns: 'antlers', tail: 'spike', wings: 'skin', marks: 'stripes', mane: true, size: 1.85 } },
];

/** Wild ones. */
// biome-ignore format: one row a beast
export const beasts: readonly Beast[] = [
  { id: 301, key: 'boar', name: '獠牙野猪', look: { build: 'walker', coat: '#7a5140', belly: '#b98d70', accent: '#3f2a2a', ears: 'point', tail: 'thin', mane: true, tusks: true, size: 1.15 } },
  { id: 302, key: 'wolf', name: '灰背狼', look: { build: 'walker', coat: '#6f7488', belly: '#c9cddb', accent: '#434960', ears: 'point', tail: 'bushy', mane: true, marks: 'cheeks', size: 1.1 } },
  { id: 303, key: 'bear', name: '黑掌熊', look: { build: 'walker', coat: '#4d3a3c', belly: '#c79a6e', accent: '#2f2430', ears: 'round', tail: 'stub', size: 1.4 } },
  { id: 304, key: 'raven', name: '夜鸦', look: { build: 'bird', coat: '#3a3358', belly: '#6a5f94', accent: '#d8506a', tail: 'fan', wings: 'feathers', size: 0.95 } },
  { id: 305, key: 'darkDragon', name: '渊龙', look: { build: 'flyer', coat: '#5b3f8a', belly: '#e7b8c8', accent: '#e0455a', horns: 'two', tail: 'spike', wings: 'skin', marks: 'plates', size: 1.7 } },
];

/**
 * Holds every row twice, under its id as text and under its key, so '201' and 'fireFox' lead to
 * the same object. Ids and keys must be unique across the three lists: a Map keeps the last of
 * equal keys, so a wild beast would silently hide a pet.
 */
const all = new Map(
  [...pets, ...evolved, ...beasts].flatMap(
    one =>
      [
        [String(one.id), one],
        [one.key, one],
      ] as const,
  ),
);

/**
 * Looks for the exact text: an unknown name gives undefined, and leading zeros are not dropped as
 * `member` does, so '0201' finds nothing.
 */
export const beast = (name: string) => all.get(name);
