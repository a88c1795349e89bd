import type { Place, Sockets } from '~/data/kit/socket';
import modelData from '~/data/modelData';
import { gemSockets, magicSockets, runeSockets } from '~/data/sockets';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type { Owned } from '~/ui/kit/Chooser';
import type SlotCell from '~/ui/kit/SlotCell';
import { socketSlot } from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Gear that the player puts in by its chooser. */
interface Worn<Piece> {
  sockets: Sockets<Piece>;
  choose(place: Place, worn: number, changed: () => void): void;
  /** The same of another player's hero, by position. */
  ofOther(hero: BattleHeroVo): readonly (Piece | 0 | undefined)[];
}

const worn = {
  gem: {
    sockets: gemSockets,
    choose: ({ location, position }, id, changed) =>
      uicreator.createChoiceGeneral(12, { index_stance: location, index_gem: position }, changed, id),
    ofOther: hero => hero.gemVoList,
  } as Worn<Owned>,
  rune: {
    sockets: runeSockets,
    choose: ({ location, position }, id, changed) =>
      uicreator.createChoiceGeneral(15, { stanceIndex: location, posIndex: position }, changed, id),
    ofOther: hero => hero.runeVoList,
  } as Worn<Owned>,
  magic: {
    sockets: magicSockets,
    choose: ({ location, position }, id, changed) =>
      uicreator.createChoiceGeneral(40, { stance: location, index: position }, changed, id),
    ofOther: hero => hero.magicList,
  } as Worn<Owned>,
};

export type WornKind = keyof typeof worn;

/**
 * Shows what a hero wears in a place, or what opens it. A tap lets the player choose for it; `changed` follows, for
 * what else the panel tells.
 */
export function showWorn(slot: SlotCell, kind: WornKind, place: Place, changed = () => {}): void {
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

/** Shows what another player's hero wears in a place, to look at. */
export function showOthers(slot: SlotCell, kind: WornKind, hero: BattleHeroVo, position: number): void {
  const { sockets, ofOther } = worn[kind];
  const opens = sockets.title?.({ location: hero.location, position }) ?? 0;
  const piece = ofOther(hero)[position];
  slot.taps = [];
  if (opens > hero.teamVo.title) slot.show({ locked: modelData.getTitlesById(opens)?.name ?? Lang[105265] });
  else slot.show({ thing: piece ? ownedThing(piece) : undefined, closed: true });
}
