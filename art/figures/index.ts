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
import type { FigureSource } from '~/engine/sources';
import { effect } from '../effects';
import { actor } from './actors';
import { Figure } from './figure';
import { takeSheet } from './sheet';

export const figures: FigureSource = {
  figure(path) {
    if (path.startsWith('vfx/')) {
      const { body, parts, sheet } = effect(path);
      return new Figure(body, takeSheet(sheet, parts));
    }
    const name = /^fight\/(?:spine|heros)\/(.+)$/.exec(path)?.[1];
    if (!name) return undefined;
    const { body, parts } = actor(name);
    return new Figure(body, takeSheet(name, parts));
  },
};
