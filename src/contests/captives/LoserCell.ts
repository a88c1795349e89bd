/*
 * Lays out and fills the row that shows one player in the lists and rankings of captives.
 * `loserCell` builds the prefab, and the strings it gives to the parts are names of fields and
 * methods of the class, so the two have to be renamed together. Data comes in through `showTarget`
 * or directly through `show`, which writes what every row has and resets the lord's line, the luck
 * and the standing. Whatever sets these three must therefore run after `show`. Taps go out through
 * `look` on the picture and `act` on the button.
 */
import { type Label, type Node, type Prefab, prefab, type Sprite } from '~/engine';
import type { SimplePlayerVo, SlaveFightVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import { BETWEEN, button, column, flow, label, skin, sprite, tapArea } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import type PlaceMark from '~/ui/kit/PlaceMark';
import { placeMark } from '~/ui/kit/PlaceMark';
import viewCell from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';

/**
 * A missing id is looked up as 0. `show` hides the server's label when the name is empty.
 */
export const serverOf = (id: number | undefined): string => uiUtils.getServerInfoById(id ?? 0).name;

/** What a player is here: the word, its colour, the frame of the picture. */
const standings = {
  captive: [Lang[105388], ColorType.TAVRIN_GRAY, 'bg_hero_1_bg'],
  lord: [Lang[105390], ColorType.TAVRIN_YELLOW, 'bg_hero_6_bg'],
  free: [Lang[105383], ColorType.TAVRIN_GREEN, 'bg_hero_6_bg'],
} as const;
export type Standing = keyof typeof standings;

/**
 * Everything is optional, so `show` has a fallback for each value: 0 for numbers and the picture,
 * '' for the name.
 */
type Shown = Partial<Pick<SimplePlayerVo, 'userId' | 'name' | 'serverId' | 'head' | 'lv' | 'vipLv'>>;

/** A player on one of the lists. */
export default abstract class LoserCell extends viewCell {
  frame!: Sprite;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  crown!: Node;
  chains!: Node;
  luck!: Node;
  title!: Label;
  server!: Label;
  level!: Label;
  power!: Label;
  standing!: Label;
  master!: Label;
  /** The only button, and what stands on it. */
  action!: Node;
  /**
   * Exists only in cells built with a `text`; without one `loserCell` leaves out the whole button.
   */
  caption!: Label;
  /** In rankings. */
  place?: PlaceMark;
  protected player?: Shown;

  protected show(player: Shown, power: string): void {
    this.player = player;
    uiUtils.loadPlayerIcon(player.head ?? 0, this.head);
    addVipFrame(player.vipLv ?? 0, this.vipFrame, this.vipNumber);
    this.title.string = player.name ?? '';
    this.server.string = serverOf(player.serverId);
    this.server.node.active = !!this.server.string;
    this.level.string = format(Lang[105387], player.lv ?? 0);
    this.power.string = power;
    this.tellMaster('');
    this.luck.active = false;
    this.stand();
  }

  /** Nothing is said of who doesn't stand anywhere. */
  protected stand(as?: Standing): void {
    // Crown and chains lie on the same corner of the picture, so at most one of them may be
    // active; without a standing both are hidden.
    this.crown.active = as === 'lord';
    this.chains.active = as === 'captive';
    const [text, colour, frame] = as ? standings[as] : ['', undefined, 'bg_hero_6_bg'];
    this.standing.string = text;
    // The parent is the inset plate around the word. Hiding only the label would leave an empty
    // plate beside the name.
    this.standing.node.parent!.active = !!text;
    // Without a standing the old colour stays on the label, which doesn't show because its plate
    // is hidden.
    if (colour) this.standing.node.color = colour;
    this.frame.setFrame('tavrin_border_tiles', frame);
  }

  /**
   * An empty text hides the line too. `show` passes '' first, so a cell that is filled again
   * doesn't keep the lord of the player before.
   */
  private tellMaster(text: string): void {
    this.master.string = text;
    this.master.node.active = !!text;
  }

  /** A player who can be fought, with his lord if he has one. */
  protected showTarget({ slaver, master }: SlaveFightVo): void {
    const player = slaver?.player;
    if (!player) return;
    // Has to come before the lines below, because `show` switches off the luck and clears lord and
    // standing.
    this.show(player, powerText(player.capacity));
    this.luck.active = (slaver.isLucky ?? 0) > 0;
    if (master) this.tellMaster(format(Lang[105389], serverOf(master.serverId), master.name));
    // Having a lord counts first: a captive who holds captives himself is still shown in chains.
    // Only without a lord does `haveSlavers` decide between lord and free.
    this.stand(master ? 'captive' : slaver.haveSlavers ? 'lord' : 'free');
  }

  /** What the button does. */
  act(): void {}

  /**
   * Called by name from the tap area around the picture; a player without an id, or with id 0,
   * opens nothing.
   */
  look(): void {
    if (this.player?.userId) lookAtTeam({ userId: this.player.userId });
  }
}

export const powerText = (capacity = 0): string => format(Lang[105386], convertMainTopNum2Str(capacity, 9));

/**
 * Padding takes 16 + 12 of it, which leaves 580. Face, button and two gaps take 88 + 116 + 28, so
 * 348 remain for the texts, just enough for the lord's line of 340.
 */
export const WIDTH = 608;
/**
 * Height of the card alone; the cell adds `BETWEEN` to it as the distance to the next row. The
 * texts get 132 - 16 = 116, without the padding above and below.
 */
const HEIGHT = 132;
const FACE = 88;

/** The cell of such a list; a ranking has the place in front, and no button. */
export const loserCell = <C extends LoserCell>(
  type: new () => C,
  { text = '', ranked = false } = {},
): Prefab<C> =>
  prefab(
    type,
    column<LoserCell>(
      { w: WIDTH, h: HEIGHT + BETWEEN },
      skin(
        'card',
        { w: WIDTH, h: HEIGHT, dir: 'row', pad: [8, 16, 8, 12], gap: 14, align: 'center' },
        ranked && placeMark<LoserCell>('place'),
        tapArea(
          '',
          'look',
          { w: FACE, h: FACE, pressed: 0.94 },
          portrait('head', { size: FACE, ground: 'frame', vip: ['vipFrame', 'vipNumber'] }),
          sprite('@crown', 'icon/crown', { w: 40, h: 40, at: { left: -10, top: -14 } }),
          sprite('@chains', 'icon/slaver', { w: 40, h: 40, at: { left: -10, top: -14 } }),
          sprite('@luck', 'icon/lucky', { w: 36, h: 36, at: { right: -8, top: -12 } }),
        ),
        flow<LoserCell>(
          { dir: 'column', grow: 1, h: HEIGHT - 16, gap: 2, align: 'start' },
          flow(
            { h: 32, gap: 8, justify: 'start', align: 'center' },
            label('title', '', { size: 22 }),
            skin(
              'panelInset',
              { h: 30, pad: [0, 10], justify: 'center', align: 'center', w: 92 },
              label('standing', '', { size: 18, align: 'center' }),
            ),
          ),
          flow(
            { h: 26, gap: 12, justify: 'start', align: 'center' },
            label('server', '', { size: 18, color: ColorType.TAVRIN_GRAY }),
            label('level', '', { size: 18 }),
          ),
          label('power', '', { size: 20, h: 28, quality: 5 }),
          label('master', '', { size: 18, w: 340, h: 26, fit: true, color: ColorType.TAVRIN_GRAY }),
        ),
        !!text &&
          button('@action', text, 'act', {
            look: 'Blue',
            w: 116,
            minW: 116,
            size: 22,
            h: 56,
            caption: 'caption',
          }),
      ),
    ),
  ) as unknown as Prefab<C>;
