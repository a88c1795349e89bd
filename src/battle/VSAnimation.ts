/*
 * Plays the versus scene before a battle and calls finished when it is over. init takes names,
 * levels and loaded faces from the context, then starts parallel actions on the two halves, their
 * after-images and the letters. Nothing waits for another: the actions fit together only through
 * their durations, and a last delay on the node itself outlasts them. The face paths stay in
 * fields so that onDestroy can release them.
 */
import config from '~/boot/config';
import gameLoader from '~/data/loading/gameLoader';
import {
  backOut,
  Component,
  call,
  delay,
  ease,
  fadeIn,
  fadeOut,
  type Label,
  moveBy,
  type Node,
  quadOut,
  Sprite,
  scaleTo,
  screen,
  sequence,
  together,
} from '~/engine';
import type FightContext from './FightContext';
import type FightPlayerVo from './vo/FightPlayerVo';

/**
 * Seconds that the scene stands still in effect. The letters, the drift, the after-images and the
 * final call all add it, so changing it keeps them in step.
 */
const HOLD = 0.95;

/** The two leaders meet: from the left and below the attacker, from the right and above the defender. */
export default class VSAnimation extends Component {
  /** The letters in the middle. */
  vsAni!: Node;
  attFace!: Node;
  defFace!: Node;
  attName!: Label;
  defName!: Label;
  attLevel!: Label;
  defLevel!: Label;
  attFaceResUrl = '';
  defFaceResUrl = '';

  init(context: FightContext, finished: () => void): void {
    // The defender's path comes first in this pair; swapping the names would swap the faces.
    const [defender, attacker] = context.findVsFaceUrls();
    this.attFaceResUrl = attacker;
    this.defFaceResUrl = defender;
    const { attFightPlayerVo: own, defFightPlayerVo: other, vsFaceSpriteFrame: faces } = context;
    // Weak phones leave out the after-images
    const shown = config.isQQMinigameAndorid ? ['Face'] : ['Face', 'Canying'];
    for (const name of shown) {
      show(this.attFace, `att${name}`, faces[attacker]);
      show(this.defFace, `def${name}`, faces[defender]);
      // They look at each other
      this.defFace.getChildByName(`def${name}`)!.scaleX = -1;
    }
    this.attName.string = own.nick;
    this.defName.string = other.nick;
    this.attLevel.string = levelOf(own);
    this.defLevel.string = levelOf(other);

    this.enter(this.attFace, -1);
    this.enter(this.defFace, 1);
    const { vsAni, node } = this;
    vsAni.opacity = 0;
    vsAni.scale = 3.2;
    vsAni.runAction(
      sequence(
        delay(0.28),
        together(fadeIn(0.08), ease(scaleTo(0.2, 1), backOut)),
        delay(HOLD),
        fadeOut(0.12),
      ),
    );
    // At 1.67 s this comes after the halves, gone at 0.22 + 1.21 + 0.16 = 1.59 s, and the letters,
    // gone at 1.55 s. Lengthening either beyond that would let finished cut them off.
    node.runAction(sequence(delay(0.5 + HOLD + 0.22), call(finished)));
  }

  onDestroy(): void {
    for (const face of [this.attFaceResUrl, this.defFaceResUrl]) gameLoader.releaseInstance(face);
  }

  /** A half comes in from its edge, drifts on a little and leaves the way it came. */
  private enter(half: Node, side: 1 | -1): void {
    // More than a screen's width, so a half starts out of sight. On a screen 640 wide far is 700:
    // the attacker's half starts 700 to the left, arrives, drifts 14 to the right and ends 686 to
    // the left of its place.
    const far = screen.width + 60;
    half.x += side * far;
    half.runAction(
      sequence(
        ease(moveBy(0.22, -side * far, 0), quadOut),
        moveBy(0.26 + HOLD, -side * 14, 0),
        moveBy(0.16, side * far, 0),
      ),
    );
    // The after-image is a child of the half, so its 34 units towards the outer edge add to the
    // half's own movement and it trails behind the face.
    const shadow = half.getChildByName(side < 0 ? 'attCanying' : 'defCanying');
    shadow?.runAction(moveBy(0.5 + HOLD, side * 34, 0));
  }
}

/**
 * A level of 0 or none leaves the label empty.
 */
const levelOf = ({ level }: FightPlayerVo) => (level ? `Lv.${level}` : '');

function show(half: Node, name: string, face: Parameters<Sprite['show']>[0]): void {
  half.getChildByName(name)?.getComponent(Sprite)?.show(face);
}
