/*
 * Shows a cast with separate animations that start together: a face crossing the screen, a plate
 * that fades in and out, and the skill's name flying through. Attackers' faces and skill names
 * travel towards positive x, defenders' the other way. Running actions are stopped before new ones
 * start, and only the skill name's sequence reports the end through `done`.
 */
import modelData from '~/data/modelData';
import {
  type Action,
  call,
  delay,
  fadeIn,
  fadeOut,
  hide,
  type Label,
  moveTo,
  type Node,
  type Picture,
  place,
  type Sprite,
  screen,
  sequence,
  show,
  together,
} from '~/engine';
import type FightUnit from '../FightUnit';

const IN = 0.08;
const HOLD = 0.51;
const OUT = 0.1;

/** Parts of the overlay that tell who casts what. */
export interface SkillNodes {
  faceNode: Sprite;
  skillNode: Node;
  attSkillBgNode: Node;
  defSkillBgNode: Node;
  skillHeroName: Label;
  skillName: Label;
}

/** The large face sweeps across the screen, and the plate with both names flies through. */
export function showSkill(
  nodes: SkillNodes,
  faces: Readonly<Record<string, Picture | undefined>>,
  unit: FightUnit,
  skillId: number,
  done: () => void,
): void {
  const { faceNode, skillNode, attSkillBgNode, defSkillBgNode, skillHeroName, skillName } = nodes;
  const { isAttack, heroXmlInfo } = unit;
  const side = isAttack ? 1 : -1;
  const outside = screen.width / 2 + 400;
  const picture = faces[`Face/${heroXmlInfo?.face}`];
  const face = faceNode.node;
  // Without a picture the face stays hidden, but the names are shown and `done` is still called.
  face.active = !!picture;
  if (picture) {
    faceNode.ownSize = true;
    faceNode.show(picture);
    face.stopAllActions();
    face.setScale(-side, 1);
    face.opacity = 0;
    face.runAction(
      sequence(
        place(-side * outside, 0),
        together(moveTo(IN, 0, 0), fadeIn(IN)),
        moveTo(HOLD, side * 15, 0),
        together(moveTo(OUT, side * outside, 0), fadeOut(OUT)),
        hide(),
      ),
    );
  }
  skillNode.active = true;
  attSkillBgNode.active = isAttack;
  defSkillBgNode.active = !isAttack;
  skillHeroName.string = heroXmlInfo?.name ?? '';
  skillName.string = modelData.getSkillXmlInfo(skillId)?.name ?? '';
  // A function, so that each node gets an action of its own.
  const held = (): Action => sequence(fadeIn(IN), delay(HOLD), fadeOut(OUT));
  for (const node of [isAttack ? attSkillBgNode : defSkillBgNode, skillHeroName.node]) {
    node.stopAllActions();
    node.opacity = 0;
    node.runAction(held());
  }
  const { node } = skillName;
  // Heights of the name's slanted way: an attacker's goes from (-470, -85) through the middle to
  // (470, 86), a defender's takes the same way back.
  const [from, to] = isAttack ? [-85, 86] : [86, -85];
  node.stopAllActions();
  node.opacity = 0;
  node.runAction(
    sequence(
      show(),
      place(-side * 470, from),
      together(moveTo(IN, 0, 0), fadeIn(IN)),
      moveTo(HOLD, side * 15, side * 2),
      together(moveTo(IN, side * 470, to), fadeOut(IN)),
      delay(OUT),
      call(() => {
        // Reached after 0.08 + 0.51 + 0.08 + 0.1 = 0.77 seconds, while face and plate need 0.69,
        // so both have faded before this.
        skillNode.active = false;
        done();
      }),
    ),
  );
}
