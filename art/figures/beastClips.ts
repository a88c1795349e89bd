/*
 * Turns the look of a beast into a body that can be animated: a rig placed by its build and a set
 * of clips. Moves are tables of text tracks, keyed by joint and property, with "time:value" pairs
 * in seconds. The shared moves are joined with idle and run for either ground or air, and flying
 * builds also get wing beats where a move has none. The result is kept per build and reused, and
 * just the size comes from the single beast.
 */
import type { BeastLook } from './beasts';
import type { Body } from './figure';
import { type Motion, Rig } from './rig';

/**
 * Event times are seconds from the start of the move and lie within its length. Here action_over
 * comes 0.02 to 0.04 s before the end, so shortening a move means moving its events too.
 */
type Moves = Record<string, readonly [seconds: number, motion: Motion, events?: Record<string, number>]>;

/** Joints of all beasts; each build uses those it has parts for. */
function beastRig(build: BeastLook['build']): Rig {
  // Up is negative y, so flying builds hang at -74 instead of -46.
  const air = build === 'bird' || build === 'flyer';
  // Sets how far apart the legs stand: legFB and legFF come to -4 and 10 for a bird, -8 and 14 for
  // a flyer, and -26 and 18 for the rest.
  const spread = build === 'bird' ? 8 : build === 'flyer' ? 12 : 26;
  // Parents are given by name and may come later in the list, as body does after wingB and tail,
  // so the list is not sorted by parent.
  return new Rig([
    { name: 'shadow', x: 0, y: 0 },
    { name: 'root', x: 0, y: air ? -74 : -46 },
    { name: 'wingB', parent: 'body', x: build === 'bird' ? -2 : 2, y: -20, turn: 24 },
    { name: 'tail', parent: 'body', x: build === 'bird' || build === 'flyer' ? -18 : -34, y: air ? 14 : -6 },
    { name: 'legBB', parent: 'root', x: -16, y: 16 },
    { name: 'legBF', parent: 'root', x: spread + 6, y: 16 },
    { name: 'body', parent: 'root', x: 0, y: 0 },
    { name: 'legFB', parent: 'root', x: air ? -spread + 4 : -spread, y: air ? 28 : 18 },
    { name: 'legFF', parent: 'root', x: air ? spread + 2 : spread - 8, y: air ? 28 : 18 },
    {
      name: 'head',
      parent: 'body',
      x: build === 'turtle' ? 44 : air ? 6 : 26,
      y: build === 'turtle' ? -2 : air ? -26 : -18,
    },
    { name: 'lids', parent: 'head', x: 0, y: 0, alpha: 0 },
    { name: 'wingF', parent: 'body', x: build === 'bird' ? -10 : -12, y: -14, turn: 0 },
    { name: 'fx', parent: 'root', x: 84, y: -14, alpha: 0 },
  ]);
}

/**
 * The blow is timed by hand: attack lunges to 46 at 0.28 s and reports hp at 0.3, while skill
 * reaches 60 at 0.56 and reports hp at that moment. Changing root.x or the fx tracks means moving
 * these events along.
 */
const shared: Moves = {
  hit: [
    0.4,
    {
      'root.x': '0:0 .07:-14 .2:-8 .4:0',
      'root.turn': '0:0 .07:-12 .2:-6 .4:0',
      'head.turn': '0:0 .08:-18 .22:8 .4:0',
      'lids.alpha': '0:0 .03:1 .28:1 .32:0',
    },
    { action_over: 0.38 },
  ],
  ok: [
    0.9,
    {
      'root.y': '0:0 .1:6 .26:-28 .42:0 .5:4 .64:-20 .8:0',
      'root.sy': '0:1 .1:.9 .24:1.06 .42:1 .5:.92 .62:1.04 .8:1',
      'head.turn': '0:0 .26:-14 .5:4 .64:-12 .9:0',
      'tail.turn': '0:0 .15:20 .3:-16 .45:20 .6:-16 .75:14 .9:0',
      'lids.alpha': '.2:0 .24:1 .74:1 .78:0',
    },
    { action_over: 0.86 },
  ],
  jump: [
    0.62,
    { 'root.y': '0:0 .1:8 .32:-54 .54:0 .57:5 .62:0', 'root.sy': '0:1 .1:.88 .24:1.08 .5:1 .56:.9 .62:1' },
    { action_over: 0.6 },
  ],
  ready: [
    0.5,
    { 'root.y': '0:0 .25:6 .5:5', 'body.turn': '0:0 .25:5 .5:4', 'head.turn': '0:0 .25:4 .5:2' },
    { action_over: 0.48 },
  ],
  start: [
    0.7,
    {
      'root.y': '0:-160 .28:0 .36:8 .5:0',
      'root.alpha': '0:0 .12:1',
      'root.sy': '.26:1 .36:.84 .5:1.04 .62:1',
    },
    { action_over: 0.68 },
  ],
  die: [
    0.9,
    {
      'root.x': '0:0 .3:-22 .9:-26',
      'root.y': '0:0 .12:-12 .38:18 .5:16',
      'root.turn': '0:0 .38:-96 .5:-90',
      'root.alpha': '.6:1 .9:0',
      'lids.alpha': '0:0 .05:1',
    },
    { action_over: 0.88 },
  ],
  attack: [
    0.62,
    {
      'root.x': '0:0 .16:-16 .28:46 .4:40 .62:0',
      'root.y': '0:0 .16:6 .22:-16 .3:0 .62:0',
      'root.turn': '0:0 .16:-10 .28:12 .42:6 .62:0',
      'head.turn': '0:0 .16:-14 .28:12 .62:0',
      'tail.turn': '0:0 .16:-14 .3:22 .62:0',
      'fx.alpha': '.22:0 .27:1 .36:.9 .46:0',
      'fx.sx': '.22:.6 .3:1 .46:1.1',
      'fx.sy': '.22:.6 .3:1 .46:1.1',
    },
    { effect: 0.18, hp: 0.3, action_over: 0.58 },
  ],
  skill: [
    0.86,
    {
      'root.y': '0:0 .14:8 .34:-52 .46:-44 .56:2 .66:0',
      'root.x': '0:0 .14:-14 .34:6 .46:16 .56:60 .7:48 .86:0',
      'root.turn': '0:0 .3:-20 .46:-18 .56:18 .7:8 .86:0',
      'root.sy': '0:1 .14:.88 .3:1.05 .56:.92 .68:1',
      'head.turn': '0:0 .3:-16 .56:14 .86:0',
      'tail.turn': '0:0 .3:-20 .56:28 .86:0',
      'fx.alpha': '.48:0 .54:1 .64:.9 .76:0',
      'fx.sx': '.48:.8 .6:1.7 .76:1.9',
      'fx.sy': '.48:.8 .6:1.7 .76:1.9',
    },
    { effect: 0.36, hp: 0.56, action_over: 0.82 },
  ],
};

/**
 * Each track ends on the value it starts with, so that a repeat joins without a jump; lids are
 * open at both ends.
 */
const ground: Moves = {
  idle: [
    2.4,
    {
      'body.y': '0:0 .6:1.6 1.2:0 1.8:1.6 2.4:0',
      'head.y': '0:0 .7:1.6 1.3:0 1.9:1.6 2.4:0',
      'head.turn': '0:0 1.2:-3 2.4:0',
      'tail.turn': '0:-5 .6:9 1.2:-5 1.8:9 2.4:-5',
      'lids.alpha': '1.5:0 1.55:1 1.63:1 1.68:0',
    },
  ],
  run: [
    0.48,
    {
      'root.y': '0:0 .12:-12 .24:0 .36:-4 .48:0',
      'root.turn': '0:-6 .12:0 .24:7 .36:0 .48:-6',
      'legFF.turn': '0:-44 .24:36 .48:-44',
      'legBF.turn': '0:-30 .24:44 .48:-30',
      'legFB.turn': '0:40 .24:-36 .48:40',
      'legBB.turn': '0:30 .24:-44 .48:30',
      'head.turn': '0:5 .24:-5 .48:5',
      'tail.turn': '0:14 .24:26 .48:14',
    },
  ],
};

/**
 * Writes a wing track of beats of 0.4 s: out to far after 0.18 s and back to -10 at the end. So
 * beat(0.4, 58) gives "0:-10 0.18:58 0.4:-10".
 */
const beat = (seconds: number, far: number): string => {
  let text = '0:-10';
  // The margin of 0.01 keeps rounding in the summed t from adding a beat at the very end. A length
  // that is no multiple of 0.4 gets keys beyond it: 0.62 starts a second beat that closes at 0.8.
  for (let t = 0; t < seconds - 0.01; t += 0.4) text += ` ${t + 0.18}:${far} ${t + 0.4}:-10`;
  return text;
};

/** Wings beat in every clip. */
const air: Moves = {
  idle: [
    2.4,
    {
      'root.y': '0:0 .6:-7 1.2:0 1.8:-7 2.4:0',
      'wingF.turn': beat(2.4, 44),
      'wingB.turn': beat(2.4, 40),
      'tail.turn': '0:-5 .6:7 1.2:-5 1.8:7 2.4:-5',
      'legFF.turn': '0:8 1.2:14 2.4:8',
      'legFB.turn': '0:10 1.2:16 2.4:10',
      'head.y': '0:0 .7:1.6 1.3:0 1.9:1.6 2.4:0',
      'lids.alpha': '1.5:0 1.55:1 1.63:1 1.68:0',
    },
  ],
  run: [
    0.4,
    {
      'root.y': '0:0 .18:-10 .4:0',
      'root.turn': '0:14 .2:10 .4:14',
      'head.turn': '0:-12 .4:-12',
      'wingF.turn': beat(0.4, 58),
      'wingB.turn': beat(0.4, 54),
      'legFF.turn': '0:44 .4:44',
      'legFB.turn': '0:48 .4:48',
      'tail.turn': '0:-8 .2:4 .4:-8',
    },
  ],
};

/**
 * Keyed by build, without scale, since beasts of one build can differ in size.
 */
const bodies = new Map<string, Omit<Body, 'scale'>>();

export function beastBody({ build, size }: BeastLook): Body {
  let body = bodies.get(build);
  if (!body) {
    const rig = beastRig(build);
    const flies = build === 'bird' || build === 'flyer';
    // The later spread would win if both tables had a move of the same name.
    const clips: Body['clips'] = Object.fromEntries(
      Object.entries({ ...shared, ...(flies ? air : ground) }).map(([name, [seconds, motion, events]]) => {
        // Moves that steer wingF themselves keep their own beat, and die gets none, so the wings
        // rest while the beast falls. The others get beats fitted to their length.
        const wings = flies && !motion['wingF.turn'] && name !== 'die';
        const flaps: Motion = wings
          ? { 'wingF.turn': beat(seconds, 48), 'wingB.turn': beat(seconds, 44) }
          : {};
        return [name, rig.clip(seconds, { ...motion, ...flaps }, events)];
      }),
    );
    body = { rig, clips, width: 130, height: flies ? 170 : 140 };
    bodies.set(build, body);
  }
  // The copy carries its own scale, but rig and clips are the same objects for all beasts of this
  // build, so changing them for one would change them for all.
  return { ...body, scale: size };
}
