/** How a hero or a foe of human shape looks. Pure data: tables and the local world read it too. */
export interface HeroLook {
  head: Headgear;
  hair: Hair;
  hairColor: string;
  skin: string;
  /** Colour of the clothes. */
  main: string;
  /** Colour of trims, pads and the headgear's ornament. */
  second: string;
  /** Colour of the headgear; the second colour when left out. */
  hat?: string;
  cape?: string;
  weapon: Weapon;
  shield?: Shield;
  dress: Dress;
  /** Features of the face besides eyes and mouth. */
  face: Face;
  /** Scale of the whole figure. */
  size: number;
}

const headgears = [
  'none',
  'crest',
  'horns',
  'wings',
  'greathelm',
  'dragon',
  'hood',
  'ninja',
  'band',
  'wizard',
  'scholar',
  'straw',
  'turban',
  'feather',
  'fur',
  'wolf',
  'goggles',
  'shell',
  'ice',
  'phoenix',
  'halo',
  'flower',
  'bandana',
  'bone',
  'crown',
] as const;
const hairs = ['none', 'short', 'long', 'wavy', 'pony', 'buns', 'spiky', 'braid', 'bob'] as const;
const weapons = [
  'none',
  'sword',
  'greatsword',
  'katana',
  'axe',
  'hammer',
  'mace',
  'spear',
  'glaive',
  'daggers',
  'claws',
  'bow',
  'crossbow',
  'gun',
  'fan',
  'chakram',
  'swirl',
  'orb',
  'crystal',
  'lantern',
  'leaf',
  'star',
  'brush',
  'harp',
  'lute',
  'club',
  'scythe',
  'saber',
] as const;
const shields = ['round', 'tower', 'book'] as const;
const dresses = ['armor', 'robe', 'gown', 'leather', 'monk'] as const;
const faces = [
  'plain',
  'soft',
  'stern',
  'beard',
  'mustache',
  'tusks',
  'stone',
  'ghost',
  'mask',
  'patch',
] as const;

export type Headgear = (typeof headgears)[number];
export type Hair = (typeof hairs)[number];
export type Weapon = (typeof weapons)[number];
export type Shield = (typeof shields)[number];
export type Dress = (typeof dresses)[number];
export type Face = (typeof faces)[number];

const kinds = { head: headgears, hair: hairs, weapon: weapons, shield: shields, dress: dresses, face: faces };
const colours = ['hairColor', 'skin', 'main', 'second', 'hat', 'cape'] as const;

const plain: HeroLook = {
  head: 'none',
  hair: 'short',
  hairColor: '#6b3a22',
  skin: '#f6cfa4',
  main: '#2158a8',
  second: '#e8bd4e',
  weapon: 'sword',
  dress: 'armor',
  face: 'plain',
  size: 1,
};

/** Reads the short form "head:crest;hair:short;main:2158a8;weapon:sword"; what it leaves out is plain. */
export function parseLook(text: string): HeroLook {
  const look: Record<string, string | number | undefined> = { ...plain };
  for (const part of text.split(';')) {
    const [key = '', value = ''] = part.split(':').map(word => word.trim());
    if (key in kinds) {
      if ((kinds[key as keyof typeof kinds] as readonly string[]).includes(value)) look[key] = value;
    } else if ((colours as readonly string[]).includes(key)) {
      if (/^#?[0-9a-f]{6}$/i.test(value)) look[key] = `#${value.replace('#', '').toLowerCase()}`;
    } else if (key === 'size') {
      const size = Number(value);
      if (size >= 0.5 && size <= 2) look.size = size;
    }
  }
  return look as unknown as HeroLook;
}

/** A steady look for any name, so that a hero without an own one still looks like somebody. */
export function inventLook(name: string): HeroLook {
  let seed = 2166136261;
  for (let i = 0; i < name.length; i++) seed = Math.imul(seed ^ name.charCodeAt(i), 16777619);
  const pick = <T>(list: readonly T[], skip = 0): T => {
    seed = Math.imul(seed ^ (seed >>> 13), 1540483477);
    return list[skip + ((seed >>> 8) % (list.length - skip))]!;
  };
  const look: HeroLook = {
    ...plain,
    head: pick(headgears),
    hair: pick(hairs, 1),
    hairColor: pick(['#6b3a22', '#2d2540', '#e8b04a', '#a8341f', '#dfe3ee', '#4b7a6a']),
    main: pick(['#2158a8', '#8a2f93', '#2f7d3b', '#a8341f', '#b3661a', '#31706f', '#56489e']),
    weapon: pick(weapons, 1),
    dress: pick(dresses),
  };
  if (pick([true, false])) look.cape = pick(['#8f2230', '#2d3a72', '#3d6b3f', '#5b2f7a']);
  return look;
}
