/*
 * Turns a player's record into one team message by replacing ids with the records they stand for.
 * Slots without a hero are left out, and each remaining slot gathers its things from the player's
 * lists. Looked-up lists keep the order of their ids, but an id without a record drops out, so a
 * list may be shorter than its ids, and a single lookup then gives undefined.
 */
import type { TeamObj } from '~/net/messages.generated';
import type { Player } from './player';

/** A player's team with everything that its heroes wear, as others see it. */
export function teamOf(player: Player): TeamObj {
  /** The records of some ids; empty places are left out. */
  const pick = <T extends { id: number }>(list: readonly T[], ids: readonly number[]): T[] =>
    ids.flatMap(id => list.find(one => one.id === id) ?? []);
  const { userId: teamId, userName: name, headIcon: head, level: lv, title, playerTitle } = player;
  // Deeds of level 0 are dropped further down, and the pets also supply the ids of the dragon
  // balls. Partner places are the indexes of non-zero ids: [0, 7, 0, 9] gives [1, 3], which match
  // the partners found as long as each id has its record.
  const { heroFeteLv, equipFeteLv, talentList, deedList, petId, petList, petPartnerIds } = player;

  return {
    teamId,
    name,
    head,
    lv,
    title,
    playerTitle,
    heroFeteLv,
    equipFeteLv,
    battleGeneralObjList: player.stanceList
      .filter(slot => slot.generalId)
      .map(slot => ({
        generalVo: pick(player.generalList, [slot.generalId])[0],
        location: slot.location,
        formation: slot.formation,
        equipmentVoList: pick(player.equipmentList, slot.equipment),
        runeVoList: pick(player.runeList, slot.rune),
        gemVoList: pick(player.gemList, slot.gem),
        relic: pick(player.relicList, [slot.relic])[0],
        magicList: pick(player.magicList, slot.magic),
        magicWeapon: pick(player.magicWeaponList, [slot.magicWeapon])[0],
        gemSoulArray: slot.gemSoul,
        fightPartner: pick(player.generalList, slot.battlePartner),
        battlePartnerLocation: slot.battlePartner.flatMap((id, place) => (id ? place : [])),
      })),
    helpGeneralVoList: pick(player.generalList, player.helpBattleGeneralId),
    helpGeneralLocation: player.helpBattleGeneralId,
    aideHeroVoList: pick(player.generalList, player.aideHeroIdList),
    talentList,
    deedList: deedList.filter(deed => deed.level),
    petId,
    petList,
    petPartnerIds,
    dragonBallList: pick(
      player.dragonBallList,
      petList.flatMap(pet => pet.dragoBallList),
    ),
    matrixStoneList: pick(player.matrixStone, player.equipMatrixStone),
    matrixStonePositionId: player.equipMatrixStone,
    magicTrainInfo: player.own.training,
  };
}
