/*
 * Shows one place of the support stage, either with a lent hero, his owner and his power, or with
 * a button to lend one. The owner of the place sets `tapped` and calls `show` with a helper, or
 * with nothing to empty it. The tap area is the `noHero` node itself, so a taken place has nothing
 * to tap. `supportPlace` puts the prefab into another panel's tree.
 */
import modelData from '~/data/modelData';
import { Component, type Label, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { column, label, skin, sprite, tapArea, use } from '~/ui/kit';
import { showHero } from '~/ui/kit/showHero';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

export interface Helper {
  generalXmlId: number;
  power: number;
  name: string;
}

const W = 190;
const H = 250;
const SIZE = 0.8;

/** A place on the stage: somebody's hero, or room for one. */
export default class SupportPlace extends Component {
  heronode!: Node;
  noHero!: Node;
  nameMask!: Node;
  playerName!: Label;
  fightNum!: Label;
  tapped?: () => void;
  private helper?: Helper;

  show(helper?: Helper): void {
    // Kept for `shows`, which lets the panel find a hero who already stands somewhere.
    this.helper = helper;
    showHero(this.heronode, helper?.generalXmlId, { size: SIZE });
    this.noHero.active = !helper;
    this.nameMask.active = !!helper;
    // The labels keep their old text on an empty place, but they lie inside `nameMask`, which is
    // hidden by now.
    if (!helper) return;
    // A hero id without a row leaves the brackets empty instead of failing.
    const hero = modelData.getHeroXmlInfo(helper.generalXmlId)?.name ?? '';
    this.playerName.string = `${helper.name}(${hero})`;
    this.fightNum.string = convertMoneyNum2Str(helper.power);
  }

  /** Whether that hero of that player stands here. */
  shows(hero: number, player: string): boolean {
    // On an empty place the first comparison is already false, so the name is not read from a
    // missing helper.
    return this.helper?.generalXmlId === hero && this.helper.name === player;
  }

  putHero(): void {
    this.tapped?.();
  }
}

/**
 * The names in this tree are those of the fields above and have to change together with them. Each
 * left offset centres its part: 104 wide in 190 gives 43.
 */
const place = prefab(
  SupportPlace,
  column(
    { w: W, h: H },
    sprite('', 'ui:glow', { w: 170, h: 60, at: { left: (W - 170) / 2, top: 146 } }),
    column({ name: 'heronode', w: 0, h: 0, at: { left: W / 2, top: 176 } }),
    tapArea(
      '@noHero',
      'putHero',
      { w: 104, h: 104, at: { left: (W - 104) / 2, top: 66 }, pressed: 0.94 },
      sprite('', 'ui:slotAdd', { w: 104, h: 104 }),
    ),
    skin(
      'panelInset',
      { name: 'nameMask', w: W - 8, h: 62, at: { left: 4, top: 186 }, pad: [4, 6], align: 'center' },
      label('playerName', '', { size: 18, w: W - 20, h: 26, fit: true, align: 'center' }),
      label('fightNum', '', { size: 20, quality: 5, align: 'center' }),
    ),
  ),
);

/** `this.places[0].show(helper)`; `tapped` is called where there is room. */
export const supportPlace = <C>(name: Name<C, SupportPlace>, options: Options = {}): Tree<C> =>
  use<C, SupportPlace>(name, () => place, options);
