/*
 * Takes steps of refining or breaking through back from a piece, one for each press, and shows
 * what the next one returns. initList serves both as the first drawing and as the one after a
 * step: it picks the way by typeNum, takes the piece as it is now and closes the panel once no
 * level is left. The callback waits until the panel has closed.
 */
import { backwards, growth, returnedBy } from '~/data/growth';
import stanceData from '~/data/stanceData';
import type EquipVo from '~/data/vo/EquipVo';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import type GrowthStep from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';
import { fresh, pieceFace, pieceLines } from './pieces';

/** What can be taken back, by the number that callers give. */
const ways = {
  1: { way: growth.refining, send: 'intensifyEquipmentBackSend' },
  2: { way: growth.breach, send: 'equipBreachReturn' },
} as const;

/** Takes back steps of refining or of breaking through, one after the other. */
export default class RefiningBackUI extends Component {
  step!: GrowthStep;
  equipVo!: EquipVo;
  typeNum: keyof typeof ways = 1;
  private callback?: (hasChanged: number) => void;

  init(equip: EquipVo, typeNum: keyof typeof ways, callback?: (hasChanged: number) => void): void {
    Object.assign(this, { equipVo: equip, typeNum, callback });
  }

  start(): void {
    this.initList();
  }

  initList(equip = fresh(this.equipVo)): void {
    const { way, send } = ways[this.typeNum];
    this.equipVo = equip;
    // From level 2 the first step back draws level 1, and the second finds 0 and closes.
    if (!way.level(equip)) {
      this.onClose();
      return;
    }
    this.step.price!.left = () => this.onClose();
    this.step.show({
      way: backwards(way),
      thing: equip,
      face: piece => pieceFace(piece, ' '),
      lines: pieceLines,
      returned: returnedBy(way, equip),
      caption: Lang[101146],
      dot: false,
      send: () => [send, { id: equip.id }],
      toasts: { [-2]: Lang[101134] },
      redraw: () => {
        this.initList();
        // The main panel is told even if initList has just closed this one.
        stanceData.newGeneralUI?.refreshMainPanel?.();
      },
    });
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
  afterClose(): void {
    // Gives 1 on any close, even if no step was taken back.
    this.callback?.(1);
  }
}
