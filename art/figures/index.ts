/**
 * Jointed figures. Paths that the game asks for:
 * - "fight/spine/<atlas>": heroes, foes and pets in battles, on the idle map and in panels; `atlas` is the
 *   model row's, an id of `cast.ts` ("07"), its key ("leishan") or a look in short form ("head:crest;…")
 * - "fight/heros/<atlas>": the same as frame animation
 * - "vfx/<name>", "vfx/<name>/<name>": effects
 * Pictures drawn from the same looks:
 * - "head/<atlas>": square portrait of hero rows (`image`), also the player's
 * - "general/<atlas>": bust
 * - "Face/<face>": large figure of the versus scene and of special skills; "Face/attack" and
 *   "Face/heroine_body_610004" stand in when a hero has none
 */
import type { FigureSource, FigureView } from '~/engine/sources';
import { lookOf } from './cast';
import { Figure } from './figure';
import { heroBody, heroParts } from './hero';
import { type HeroLook, inventLook, parseLook } from './look';
import { takeSheet } from './sheet';

/** The look behind an atlas name; an unknown one gets a steady look of its own. */
export const lookFor = (name: string): HeroLook =>
  name.includes(':') ? parseLook(name) : (lookOf(name) ?? inventLook(name));

function person(name: string): FigureView {
  const look = lookFor(name);
  return new Figure(
    heroBody(look),
    takeSheet(name, () => heroParts(look)),
  );
}

export const figures: FigureSource = {
  figure(path) {
    const [, name] = path.match(/^fight\/(?:spine|heros)\/(.+)$/) ?? [];
    return name ? person(name) : undefined;
  },
};
