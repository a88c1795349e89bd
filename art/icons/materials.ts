// What things are made of, told from their names, so that new things have colours of their own at once.

export interface Material {
  light: string;
  /**
   * Users append two hex digits of opacity to this colour, as the crests do with `${metal.mid}90`,
   * so it has to be written as # and six digits.
   */
  mid: string;
  dark: string;
  outline: string;
}

/**
 * The order is from light to dark with the outline last; four plain strings in another order would
 * still compile.
 */
const tones = (light: string, mid: string, dark: string, outline: string): Material => ({
  light,
  mid,
  dark,
  outline,
});

/**
 * These objects are shared, not copied: the test finds a material's name by comparing references.
 * `satisfies` checks the entries yet keeps their keys as literal types, from which Name is made.
 */
export const materials = {
  gold: tones('#fff3b0', '#ffc93c', '#c87a12', '#5a2e06'),
  copper: tones('#ffe2c4', '#e58a4a', '#93451c', '#3d1808'),
  steel: tones('#ffffff', '#c3cfe2', '#6f819f', '#1f2a40'),
  stone: tones('#f4efe6', '#bcb2a6', '#776c62', '#2a241f'),
  wood: tones('#f0c28a', '#b9773c', '#6d3c18', '#2d1607'),
  leather: tones('#ffd9a8', '#c98344', '#7a4218', '#331a07'),
  paper: tones('#fffbe9', '#f1dcae', '#b98f52', '#4d3110'),
  gem: tones('#ffd3e6', '#ff6fa8', '#b8245f', '#4a0d2b'),
  fire: tones('#fff0a0', '#ff9130', '#c93316', '#4a1004'),
  blood: tones('#ffc9b5', '#ef4b3a', '#9a1c1c', '#3d0909'),
  leaf: tones('#dcffc0', '#5fc94c', '#1f7a35', '#0b3316'),
  ice: tones('#dff6ff', '#4fb3f6', '#1f5fb0', '#0b2550'),
  magic: tones('#f1dcff', '#b072ee', '#5f2fa6', '#260f4a'),
} satisfies Record<string, Material>;

/**
 * A new key in `materials` widens this type, and the compiler then demands a list for it in
 * `named`; `asked` is partial and may go without.
 */
type Name = keyof typeof materials;

/**
 * By words of the path, whatever the symbol: "icon/gem/life-3". One of them may also stand before a symbol's name:
 * "icon/equip/golden-winged-sword".
 */
const asked: Partial<Record<Name, string>> = {
  gold: 'golden money coins physical thunder light honor contribution point luckycoin power',
  gem: 'gold diamond liveness',
  copper: 'copper prestige slaver',
  fire: 'fire flame rage',
  blood: 'attack blood red devil death redpacket',
  leaf: 'jade exp life poison lucky',
  ice: 'ice frost water heroexp superstone flask',
  magic: 'magic dark shadow warsoul secret dust stardust core',
  steel: 'steel silver military competitive',
  paper: 'paper bone',
  wood: 'wooden straw',
  leather: 'leather',
  stone: 'granite',
};

/**
 * By the symbol's name, or by its words: the first material that has one of them wins, so what burns or enchants
 * outshines iron and wood.
 */
const named: Record<Name, string> = {
  fire: 'fire flame flames flaming burning embers fireball torch firework inferno sun sunbeams solar lantern lamp meteor tiger fox celebration seed',
  ice: 'ice frozen snow snowflake snowing water wave droplets feather feathered feathers wing sea pegasus fish glass saphir whirlwind tornado lightning bolt energy zeus moon winged wingfoot world globe holosphere wireframe ringed spirit pearl winter kimono buoy',
  leaf: 'leaf herb herbs clover plant emerald forest poison turtle snake dragon healing vine gems linden elf wyvern hydra snail regeneration brute round-potion',
  magic:
    'magic spell wizard wand orb portal galaxy soul ghost amethyst vial shadow eclipse cursed evil daemon vampire smoking unstable crystal lunar fairy caduceus aura hypnotic ninja silence night rune secret relic resonance mask yarn robe mystic',
  gem: 'diamond rupee gem rose lotus flower peach sweet cake pie charm party star-altar present unicorn',
  blood:
    'glass-heart heart blood bleeding meat apple wine wax health potion mushroom bomb enrage revolt fist biceps lips toga cape cloak banner flag ensign drum brain ribbon life-tap bite roman skull',
  gold: 'sands gold coin coins money crown laurel laurels medal trophy cup chalice grail jewel jeweled pendant key bell ring rings star stars sparkles enlightenment trumpet scarab aztec astrolabe compass watch clock token honeypot wheat lion eagle hawk condor griffin priest mayan egyptian ankh horus lyre holy ophanim crook emblem teapot djed imperial queen megaphone angel topaz thor symbol lightning-trio necklace',
  copper: 'copper spyglass gears cog oil nails purse hand-bell minotaur barrel',
  paper:
    'scroll paper papers note notebook letter map ticket card book contract envelope passport quill calendar bones bone bread dumpling rice cloth horn portrait manual checklist rabbit cat ram panda fangs claw shell hands shaking fur bone mirror card-draw tabi',
  wood: 'wood wooden log chest crate box staff bow crossbow arrow arrows broom flute cartwheel wagon house village shop stamper totem owl deer horse bear puzzle jigsaw graduate podium',
  leather:
    'leather gloves hide boot boots sandal bag knapsack saddle rope vest bracer bracers hourglass tent chicken toolbox purse lamellar net',
  stone:
    'stone rock ore coal powder moai menhir tower castle wall bridge gate cave mountain mountains mountaintop elephant tablet cube cubes prism urns minerals bust',
  steel:
    'chest-armor mailed-fist sword swords blade dagger axe axes hammer mace spear spears halberd trident scythe helm helmet armor mail breastplate shield gauntlet iron steel metal anvil',
};

/**
 * Turns the lists round, from material → words to word → material. The rank is the material's
 * place in the object, so moving an entry changes which one wins in `first`. A word listed twice
 * keeps its last entry, as a Map does: "purse" stands under copper and leather and ends as
 * leather.
 */
const table = (words: Partial<Record<Name, string>>): Map<string, [rank: number, name: Name]> =>
  new Map(
    Object.entries(words).flatMap(([name, list], rank) =>
      list.split(' ').map(word => [word, [rank, name as Name]] as const),
    ),
  );
/**
 * The two tables may disagree on a word: "gold" in a path gives gem here, while a symbol called
 * "gold" gives gold in the table below.
 */
const byWord = table(asked);
const byName = table(named);

/** Signs that say nothing of a stuff take turns, so that neighbours differ. */
const turns: Record<string, readonly Name[]> = {
  rune: ['fire', 'stone', 'ice', 'leaf', 'steel', 'gold', 'magic', 'copper'],
  stone: ['steel', 'blood', 'ice', 'leaf', 'gold', 'magic', 'fire', 'gem'],
  dragonball: ['blood', 'leaf', 'gold', 'ice', 'fire', 'ice', 'gem', 'steel'],
};

/**
 * The lowest rank wins, not the earliest word: for winged and sword in `byName`, winged is ice
 * with rank 1 and sword is steel with rank 12, so the result is ice. Unknown words drop out, and
 * undefined comes back if none is left, which lets the caller go on to its next source.
 */
const first = (words: readonly string[], known: typeof byName): Name | undefined =>
  words
    .map(word => known.get(word))
    .filter(found => !!found)
    .sort(([a], [b]) => a - b)[0]?.[1];

/** What the n-th of a family is made of, or a thing by its words and its symbol. Without a hint it is steel. */
export function materialOf(folder: string, words: readonly string[], symbol: string, n = 0): Material {
  // Undefined for a folder that takes no turns; its number then has no say in the material.
  const turn = turns[folder];
  // From the strongest hint to the weakest. A number counts first, but 0 and the NaN that
  // `stuffOf` passes for a name without digits are falsy and fall through; rune 11 takes turn (11
  // - 1) % 8 = 2, ice. The leading word is asked alone before the rest, so "ice-golden-ring" stays
  // ice although golden ranks higher. The whole symbol goes before its parts: "chest-armor" is
  // listed as steel, while its part "chest" would make it wood.
  const name =
    (n && turn ? turn[(n - 1) % turn.length] : undefined) ??
    first(words.slice(0, 1), byWord) ??
    first(words, byWord) ??
    first([symbol], byName) ??
    first(symbol.split('-'), byName) ??
    'steel';
  return materials[name];
}

/** Whether the word names a stuff by itself. */
export const isMade = (word: string) => byWord.has(word);

/** "golden-winged-sword" → winged-sword. */
export function withoutStuff(name: string): string {
  // Without a dash this is -1, which Math.max below turns into 0; otherwise slice(0, -1) would
  // test the name less its last letter.
  const dash = name.indexOf('-');
  // Takes off one stuff at most. `knownSymbol` calls again with the shorter name, and stops when
  // the name comes back unchanged.
  return isMade(name.slice(0, Math.max(0, dash))) ? name.slice(dash + 1) : name;
}
