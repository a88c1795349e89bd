import { beastBody } from './beastClips';
import { beast } from './beasts';
import { lookOf } from './cast';
import type { Body } from './figure';
import { heroBody, heroParts } from './hero';
import { type HeroLook, inventLook, parseLook } from './look';
import { beastParts } from './parts/beast';
import type { Parts } from './sheet';

/** All it takes to show somebody. */
export interface Actor {
  body: Body;
  parts: () => Parts;
  /** Colour of the clothes or the coat, for backgrounds. */
  colour: string;
}

/** A hero's or foe's look by atlas name; an unknown name gets a steady look of its own. */
export const lookFor = (name: string): HeroLook =>
  name.includes(':') ? parseLook(name) : (lookOf(name) ?? inventLook(name));

/** Hero, foe, pet or beast by atlas name: an id ("07"), a key ("leishan") or a look in short form. */
export function actor(name: string): Actor {
  const animal = beast(name)?.look;
  if (animal) return { body: beastBody(animal), parts: () => beastParts(animal), colour: animal.coat };
  const look = lookFor(name);
  return { body: heroBody(look), parts: () => heroParts(look), colour: look.main };
}
