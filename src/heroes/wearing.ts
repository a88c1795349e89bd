import type { Place, Sockets } from '~/data/kit/socket';
import modelData from '~/data/modelData';
import { gemSockets, magicSockets, runeSockets } from '~/data/sockets';
import type { Owned } from '~/ui/kit/Chooser';
import type SlotCell from '~/ui/kit/SlotCell';
import { socketSlot } from '~/ui/kit/SlotCell';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';

/** Gear that the player puts in by its chooser. */
interface Worn<Piece> {
  sockets: Sockets<Piece>;
  choose(place: Place, worn: number, changed: () => void): void;
}

const worn = {
  gem: {
    sockets: gemSockets,
    choose: ({ location, position }, id, changed) =>
      uicreator.createChoiceGeneral(12, { index_stance: location, index_gem: position }, changed, id),
  } as Worn<Owned>,
  rune: {
    sockets: runeSockets,
    choose: ({ location, position }, id, changed) =>
      uicreator.createChoiceGeneral(15, { stanceIndex: location, posIndex: position }, changed, id),
  } as Worn<Owned>,
  magic: {
    sockets: magicSockets,
    choose: ({ location, position }, id, changed) =>
      uicreator.createChoiceGeneral(40, { stance: location, index: position }, changed, id),
  } as Worn<Owned>,
};

/**
 * Shows what a hero wears in a place, or what opens it. A tap lets the player choose for it; `changed` follows, for
 * what else the panel tells.
 */
export function showWorn(slot: SlotCell, kind: keyof typeof worn, place: Place, changed = () => {}): void {
  const { sockets, choose } = worn[kind];
  const draw = () => {
    if (slot.isValid) slot.show(socketSlot(sockets, place));
  };
  draw();
  slot.taps = [
    () => {
      const title = sockets.isOpen(place) ? undefined : modelData.getTitlesById(sockets.title?.(place) ?? 0);
      if (title) uicreator.showToast(Lang[101337] + title.name + Lang[101338]);
      else if (!sockets.isOpen(place)) uicreator.showToast(Lang[100246]);
      else {
        const piece = sockets.worn(place);
        choose(place, piece && 'id' in piece ? piece.id : 0, () => {
          draw();
          changed();
        });
      }
    },
  ];
}
