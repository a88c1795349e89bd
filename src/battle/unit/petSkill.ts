/*
 * Stages a pet's skill in two halves that share `petAppearPos`. The first pauses the round, masks
 * the field, brings the pet to its home place and then calls `strike`. The second sends it back,
 * fades it out and undoes the mask, the hidden health bars, the drawing order and the pause.
 */
import { call, delay, ease, easeIn, fadeOut, moveTo, sequence, together } from '~/engine';
import type FightUnit from '../FightUnit';
import { ABOVE, playEffect } from './effects';

const GATHERING = 2001;
const ENTRY_HEIGHT = 200;
const PET_Z = 20;

const sideOf = ({ fightContext: context, fightUnitVo }: FightUnit) =>
  context.findFightPlayer(fightUnitVo.playerId);

/** A pet leaps in from beside the field, while the battle holds its breath. */
export function showPetSkill(unit: FightUnit, strike: () => void): void {
  const { fightContext: context, node, sourcePosition: home } = unit;
  const side = sideOf(unit);
  context.sortUnitLocalZOrder();
  node.zIndex = PET_Z;
  side.showOrHideUnitHp(false);
  context.setUnitZOrderOnPetSkill(side, true);
  context.fightUI.showSkillMask(true);
  context.fightScene.pausePlayRoundAction?.();
  // Noted before the actions move the node, since `leavePetSkill` returns here and does nothing
  // without it.
  unit.petAppearPos = { x: node.x, y: node.y };
  node.opacity = 255;
  // The hop takes 0.15 s, the landing 0.3 s and the wait 0.4 s, so `strike` comes about 0.85 s
  // after the call.
  node.runAction(
    sequence(
      moveTo(0.15, (home.x + node.x) / 2, ENTRY_HEIGHT),
      ease(moveTo(0.3, home.x, home.y), easeIn(0.5)),
      call(() => playEffect(unit, GATHERING, ABOVE)),
      delay(0.4),
      call(strike),
    ),
  );
}

/** It goes the way that it came, and the battle goes on. */
export function leavePetSkill(unit: FightUnit): void {
  const { petAppearPos: from, node, fightContext: context } = unit;
  if (!from) return;
  const side = sideOf(unit);
  node.runAction(
    sequence(
      delay(0.3),
      together(ease(moveTo(0.2, from.x, from.y), easeIn(3)), fadeOut(0.2)),
      call(() => {
        // Comes last, about 0.5 s after the call, so the field stays masked until the pet has
        // faded.
        context.fightUI.hideSkillMask();
        side.showOrHideUnitHp(true);
        context.setUnitZOrderOnPetSkill(side, false);
        context.fightScene.resumePlayRoundAction?.();
        unit.playAction('idle');
      }),
    ),
  );
}
