/*
 * Builds the card of a bout and fills it with two players. `bout` reduces its options to a look of
 * flags and a number, from which the heights and the nodes follow; each side is a prefab of its
 * own, mirrored by `right`. Data goes down from `show` on the card to `show` on its sides, while
 * taps go up through call lists that `bout` ties to methods of the owner. The order of `sides` is
 * left, then right, and a stake is reported by that index.
 */
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import {
  bar,
  button,
  column,
  flow,
  label,
  row,
  skin,
  sprite,
  tapArea,
  title as titleText,
  use,
} from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { portrait } from '~/ui/kit/faces';
import { perLook } from '~/ui/kit/perLook';
import { BETWEEN } from '~/ui/kit/places';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';
import BoutSide, { type Contender } from './BoutSide';

/** Who stakes too late is told so. */
export const DECIDED = '本场比赛已结束';

/** A bout as it is told. */
export interface BoutText {
  /**
   * Left out, it empties the caption, so a card that is filled again keeps no old title.
   */
  title?: string;
  /** Left and right. */
  sides: readonly [Contender | undefined, Contender | undefined];
  /** It was fought, and can be watched. */
  replay?: boolean;
}

/** Two players against each other. */
export default class Bout extends Component {
  caption?: Label;
  sides: BoutSide[] = [];
  versus!: Node;
  replayButton?: Node;
  /**
   * Empty until `bout` fills it, and then a tap on the button reaches the owner with this bout.
   */
  replayCalls: ((bout: Bout) => void)[] = [];

  show({ title = '', sides, replay }: BoutText): void {
    if (this.caption) this.caption.string = title;
    // An undefined contender hides his side, while the card keeps its size.
    sides.forEach((side, i) => void this.sides[i]!.show(side));
    // Needs both a fought bout and a card built with the button. Without the button "VS" stays,
    // even if `replay` is true; otherwise the two take turns in the same place.
    const isSeen = !!replay && !!this.replayButton;
    this.versus.active = !isSeen;
    if (this.replayButton) this.replayButton.active = isSeen;
  }

  replay(): void {
    for (const call of this.replayCalls) call(this);
  }
}

interface Look {
  /** It has a line of its own above both sides. */
  titled?: boolean;
  /** Sides without a picture. */
  faceless?: boolean;
  /** Both heroes stand there, with their line-ups below: so many places. */
  lineUp?: number;
  /** Stakes on both sides can be seen. */
  stakes?: boolean;
  /**
   * Besides adding price and button, this moves the `backed` stamp from the side's picture to the
   * block of stakes.
   */
  stake?: boolean;
  replay?: boolean;
}

const WIDTH = 608;
const TITLE = 34;
/** Heights of a side, and of what is told of stakes below it. */
const FLAT = 116;
/**
 * The stacked parts of `tall`, 210, 28, 24, 28, 26 and 48, make 384 with five gaps of 4. That
 * leaves 20 to spare; larger parts need a larger number here.
 */
const TALL = 404;
/**
 * A flat side with stakes and a button takes 116 + 34 + 90 = 240.
 */
const sideHeight = ({ lineUp, stakes, stake }: Look): number =>
  (lineUp ? TALL : FLAT) + (stakes ? 34 : 0) + (stake ? 90 : 0);
/**
 * The 24 is the card's padding above and below, and `TITLE` is the caption's 28 with the gap of 6.
 * With a title, the side of 240 gives a card of 298.
 */
const heightOf = (look: Look): number => 24 + (look.titled ? TITLE : 0) + sideHeight(look);
const SIDE = 264;
const FACE = 80;
const LINE_UP = 48;
const TINTS = [0xffb4a6, 0xa9c9ff];

const mark = (name: 'won' | 'lost', text: string, at: Options['at']) =>
  stamp<BoutSide>(text, { name, isOut: name === 'lost', hidden: true, w: 52, h: 38, z: 4, at });

/**
 * Both share one place, as `BoutSide.show` reveals at most one of them, and neither while the bout
 * is undecided.
 */
const marks = (at: Options['at']) => [mark('won', '胜', at), mark('lost', '败', at)];

const tag = (at: Options['at']) =>
  skin<BoutSide>(
    'tag',
    {
      name: 'tag',
      hidden: true,
      w: 50,
      h: 30,
      pad: [0, 12, 3, 4],
      justify: 'center',
      align: 'center',
      z: 4,
      at,
    },
    label('tagText', '', { size: 18, align: 'center' }),
  );

/**
 * Each side must have exactly one of these: here in the layout if there is no stake button,
 * otherwise in `stakes`.
 */
const backed = (at: Options['at']) =>
  stamp<BoutSide>('已押', { name: 'backed', hidden: true, w: 110, h: 50, z: 5, at });

/** Its picture at the outer edge, words beside it. */
const flat = ({ faceless, stake }: Look, right: boolean): Tree<BoutSide> => {
  const justify = right ? 'end' : 'start';
  const align = right ? 'right' : 'left';
  // Measured from the edge away from the opponent: -6 on the right side gives `right: -6`, a
  // little outside it.
  const outer = (distance: number): Options['at'] => ({ [right ? 'right' : 'left']: distance, top: -8 });
  // Beside a picture 264 - 92 = 172 is left for words, without one 256. The width is fixed, so
  // long names have to fit into it.
  const line = (name: 'who' | 'server' | 'notes', size: number, quality?: number) =>
    label<BoutSide>(name, '', {
      size,
      quality,
      align,
      w: SIDE - (faceless ? 8 : FACE + 12),
      h: size + 6,
      fit: true,
    });
  const face =
    !faceless &&
    tapArea<BoutSide>(
      '',
      'look',
      { pressed: 0.94 },
      portrait('head', { size: FACE, vip: ['vipFrame', 'vipNumber'] }),
    );
  const words = column<BoutSide>(
    { grow: 1, gap: 1 },
    line('who', 21),
    line('server', 18),
    flow(
      { h: 28, gap: 4, justify, align: 'center', self: right ? 'end' : 'start' },
      sprite('', 'icon/power', { w: 26, h: 26 }),
      label('power', '', { size: 20, quality: 5 }),
    ),
    line('notes', 18, 6),
  );
  // The order of picture and words is reversed on the right. Marks of the result go to the inner
  // edge, the tag to the outer one.
  return row(
    { w: SIDE, h: 112, gap: 12, align: 'center' },
    ...(right ? [words, face] : [face, words]),
    marks({ [right ? 'left' : 'right']: 14, top: 12 }),
    tag(outer(-6)),
    !stake && backed({ [right ? 'left' : 'right']: 0, top: 64 }),
  );
};

/** Its hero above, words and line-up below. */
const tall = ({ lineUp = 0, stake }: Look, right: boolean): Tree<BoutSide> => {
  const line = (name: 'who' | 'server', size: number) =>
    label<BoutSide>(name, '', { size, align: 'center', w: SIDE, h: size + 6, fit: true });
  // The outer top corner; `backed` takes the inner one.
  const at = right ? { right: 0, top: 0 } : { left: 0, top: 0 };
  return column(
    { w: SIDE, gap: 4, align: 'center' },
    tapArea(
      '',
      'look',
      { w: SIDE, h: 210 },
      sprite('', 'ui:glow', { w: 240, h: 110, color: TINTS[right ? 1 : 0], at: { left: 12, top: 140 } }),
      column({ name: 'hero', w: 0, h: 0, at: { left: SIDE / 2, top: 195 } }),
    ),
    line('who', 22),
    line('server', 18),
    flow(
      { h: 28, gap: 4, align: 'center' },
      sprite('', 'icon/power', { w: 26, h: 26 }),
      label('power', '', { size: 20, quality: 5 }),
    ),
    label('', Lang[102011], { size: 18, h: 26, align: 'center' }),
    row(
      { gap: 5, h: LINE_UP },
      Array.from({ length: lineUp }, () =>
        portrait<BoutSide>('faces[]', { size: LINE_UP, ground: 'grounds[]' }),
      ),
    ),
    marks(at),
    tag(at),
    !stake && backed(right ? { left: 0, top: 0 } : { right: 0, top: 0 }),
  );
};

/** What is staked on a side, and the button for one's own stake. */
const stakes = ({ stake, lineUp }: Look, right: boolean): Tree<BoutSide> =>
  column(
    { w: SIDE, gap: 6, align: 'center', margin: [6, 0, 0, 0] },
    !lineUp && bar('share', right ? 'Blue' : 'Red', { w: SIDE }),
    label('stakes', '', { size: 18, align: 'center', ...(lineUp ? {} : { at: { left: SIDE / 2, top: 0 } }) }),
    !!stake && label('price', '', { size: 18, h: 24, align: 'center' }),
    !!stake && button('@stakeButton', Lang[105218], 'stake', { w: 150, h: 54, size: 22 }),
    !!stake && backed({ left: (SIDE - 110) / 2, bottom: 24 }),
  );

/**
 * `BoutSide.show` writes names, power, tag, result and `backed` without asking whether they exist,
 * so both layouts must provide those nodes. Picture, notes, hero and stakes may be missing, as
 * they are checked there.
 */
const sidePrefab = perLook(({ right, ...look }: Look & { right: boolean }) =>
  prefab(
    BoutSide,
    column(
      { w: SIDE, h: sideHeight(look), align: 'center' },
      look.lineUp ? tall(look, right) : flat(look, right),
      !!look.stakes && stakes(look, right),
    ),
  ),
);

/**
 * False comes first, so `sides[0]` is the left one, as `show` and the stake calls expect. The
 * middle column lies over the row: on a plain card of 140 its top at 42 and height of 56 put its
 * centre at 70, half-way down.
 */
const boutPrefab = perLook((look: Look) =>
  prefab(
    Bout,
    skin(
      'card',
      { w: WIDTH, h: heightOf(look), pad: [12, 14], gap: 6 },
      !!look.titled && label('caption', '', { size: 20, h: 28, quality: 5, self: 'center', align: 'center' }),
      row(
        { justify: 'between' },
        [false, true].map(right => use<Bout, BoutSide>('sides[]', () => sidePrefab({ ...look, right }))),
      ),
      column(
        {
          at: { left: (WIDTH - 76) / 2, top: (look.titled ? TITLE : 0) + (look.lineUp ? 100 : 42) },
          w: 76,
          h: 56,
        },
        titleText('@versus', 'VS', { size: 32, w: 76, h: 40, align: 'center', at: { left: 0, top: 8 } }),
        !!look.replay &&
          button('@replayButton', '回放', 'replay', {
            look: 'Blue',
            w: 76,
            minW: 76,
            h: 52,
            size: 20,
            pad: [0, 4, 5, 4],
            at: { left: 0, top: 0 },
          }),
      ),
    ),
  ),
);

/** One player as in a bout, alone: `this.player.show(contender)`. */
export const contender = <C>(name: Name<C, BoutSide>, options: Options = {}): Tree<C> =>
  use<C, BoutSide>(name, () => sidePrefab({ right: false }), options);

/**
 * `stake` and `replay` are left out of the look's flags because here they name the owner's
 * methods; `bout` turns them into booleans for the look.
 */
export interface BoutOptions<C> extends Options, Omit<Look, 'stake' | 'replay'> {
  /** Called with (side, 0 or 1) by the button below a side. */
  stake?: Method<C>;
  /** Called with the bout by the button between both. */
  replay?: Method<C>;
}

/**
 * A bout, with the space to the next one below: `this.bout.show({ sides: [one, other] })`. A tap on a player shows the
 * team. With `lineUp: 5` the heroes stand there.
 */
export function bout<C>(
  name: Name<C, Bout>,
  { titled, faceless, lineUp, stakes, stake, replay, ...box }: BoutOptions<C> = {},
): Tree<C> {
  // A stake button brings the stakes with it. With `stake` alone neither layout nor `stakes` would
  // make the `backed` node, and `BoutSide.show` would fail on it.
  const look = { titled, faceless, lineUp, stakes: stakes || !!stake, stake: !!stake, replay: !!replay };
  // The box is higher than the card by `BETWEEN`, which spaces bouts in a list. Options come last,
  // so a width or height given by the caller wins.
  return column<C>(
    { w: WIDTH, h: heightOf(look) + BETWEEN, ...box },
    use<C, Bout>(
      name,
      () => boutPrefab(look),
      {},
      (made, owner) => {
        made.replayCalls = caller(owner, replay);
        const calls = caller(owner, stake);
        // Binds the index into each call, for a side doesn't know which one it is: the button on
        // the right calls the owner with 1.
        made.sides.forEach((side, i) => {
          side.stakeCalls = calls.map(call => () => call(i));
        });
      },
    ),
  );
}
