/*
 * Turns each request about the formation into one call of the shared wearing functions, which do
 * the work on the player. Only equipment is looked up here first, because its place has to be
 * derived from its type.
 */
import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import { refuse } from '../refusal';
import { aide, assist, befriend, deploy, setStone, slotAt, stand, wear } from '../wear';

/** Who stands in the formation, and what they wear. An id of 0 takes off. */
export const wearing: Handlers = {
  generalBattle(me, { id, location }) {
    deploy(me, location, id);
    return undefined;
  },

  changeFormation(me, { location, formation }) {
    // The request names a location, but stand takes the slot itself, so slotAt comes first.
    stand(me, slotAt(me, location), formation);
    return undefined;
  },

  /** Each piece goes to the place of its type. */
  equipEquipmentSend(me, { location, ids }) {
    // One request carries one to six pieces.
    if (!ids.length || ids.length > 6) refuse();
    for (const id of ids) {
      const piece = me.equipmentList.find(one => one.id === id) ?? refuse();
      const type = modelData.getEquipXmlInfo(piece.equipmentId)?.type ?? refuse();
      // Types count from 1 and places from 0, so a piece of type 1 goes to place 0. Two pieces of
      // one type are put on the same place in the order of ids.
      wear(me, location, 'equipment', id, type - 1);
    }
    return undefined;
  },

  equipGem(me, { stanceLocation, gemLocation, gemId }) {
    wear(me, stanceLocation, 'gem', gemId, gemLocation);
    return undefined;
  },
  equipRune(me, { stanceLocation, runeLocation, runeId }) {
    wear(me, stanceLocation, 'rune', runeId, runeLocation);
    return undefined;
  },
  equipMagic(me, { stanceLocation, magicLocation, magicId }) {
    wear(me, stanceLocation, 'magic', magicId, magicLocation);
    return undefined;
  },
  equipRelic(me, { location, relicId }) {
    // No place is passed: unlike gems, runes and magic, a relic is addressed by the location
    // alone.
    wear(me, location, 'relic', relicId);
    return undefined;
  },
  equipMagicWeapon(me, { location, id }) {
    wear(me, location, 'magicWeapon', id);
    return undefined;
  },

  /** A stone of the formation; one that stands elsewhere changes over. */
  equipMatrixStone(me, { formation, id }) {
    setStone(me, formation, id);
    return undefined;
  },

  changeHelpBattleGeneral(me, { location, generalId }) {
    assist(me, location, generalId);
    return undefined;
  },
  equipAide(me, { site, id }) {
    aide(me, site, id);
    return undefined;
  },
  equipBattlePartner(me, { generalId, battlePartnerId, location }) {
    // The partner's id goes last here, although the request names it before the location.
    befriend(me, generalId, location, battlePartnerId);
    return undefined;
  },
};
