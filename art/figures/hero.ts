/*
 * Builds what a `Figure` needs for a human look: joints and clips on one side, drawn parts on the
 * other. Rig and clips are kept in a table and shared between looks, so a change to one would show
 * in others; the scale is added afterwards because it differs from look to look.
 */
import type { Body } from './figure';
import { heroClips, heroRig } from './heroClips';
import type { HeroLook } from './look';
import { bodyParts } from './parts/body';
import { headParts } from './parts/head';
import { strokePart } from './parts/strokes';
import { shieldPart, weaponArt, weaponPart } from './parts/weapons';
import type { Parts } from './sheet';

const bodies = new Map<string, Omit<Body, 'scale'>>();

/** Joints and clips of a look; looks with the same kind of weapon share them. */
export function heroBody(look: HeroLook): Body {
  const { style, turn } = weaponArt(look.weapon);
  const pair = style === 'stab' && !look.shield;
  // Whatever shapes the rig or the clips has to be in the key: a shield beside a stabbing weapon
  // changes the second argument of `heroRig`.
  const key = `${style}${turn}${pair}`;
  let body = bodies.get(key);
  if (!body) {
    const rig = heroRig(turn, pair ? -turn - 20 : -20);
    body = { rig, clips: heroClips(rig, style), width: 120, height: 220 };
    bodies.set(key, body);
  }
  return { ...body, scale: look.size };
}

export function heroParts(look: HeroLook): Parts {
  const { style } = weaponArt(look.weapon);
  const weapon = weaponPart(look);
  const stroke = strokePart(look, style);
  const offhand = shieldPart(look) ?? (style === 'stab' ? weapon : undefined);
  return {
    ...bodyParts(look),
    ...headParts(look),
    weapon,
    ...(offhand && { offhand }),
    ...(stroke && { fx: stroke }),
  };
}
