/*
 * Sends a picture from the shooter to its target and reports the hit through a callback. init must
 * come first, as emitBullet reads the units and the context from there. Where the bullet's data,
 * its loaded effect or the shooter's layer is missing, the callback runs before emitBullet
 * returns; otherwise it runs at the end of the flight, so callers must cope with both.
 */
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import { call, Figure, moveTo, Node, removeSelf, sequence } from '~/engine';
import type FightContext from './FightContext';
import type FightUnit from './FightUnit';

/** Points a second. */
const SPEED = { battle: 1100, onMap: 1500 };
const FLYING_Z = 100;

/** What flies from a unit to its target; the target is hurt when it arrives. */
export default class BulletUnit {
  effectId = 0;
  bulletId = 0;
  fightUnit!: FightUnit;
  hurtUnit!: FightUnit;
  fightContext!: FightContext;

  init(
    effectId: number,
    bulletId: number,
    shooter: FightUnit,
    target: FightUnit,
    context: FightContext,
  ): void {
    this.effectId = effectId;
    this.bulletId = bulletId;
    this.fightUnit = shooter;
    this.hurtUnit = target;
    this.fightContext = context;
  }

  /** One that nobody can see hits at once. */
  emitBullet(hit: (bullet: BulletUnit) => void): void {
    const { fightUnit: shooter, hurtUnit: target, fightContext: context } = this;
    const bullet = modelData.getBulletXmlInfoById(this.bulletId);
    const vfx = bullet && modelData.getVfxXmlInfoById(bullet.resId);
    const path = vfx && context.skillEffectResMap[vfx.path];
    const layer = shooter.node.parent;
    if (!bullet || !vfx || !path || !layer) {
      hit(this);
      return;
    }
    const isOnMap = context.fightType === FightType.ONHOOK;
    // The start is a text such as "30,80", relative to the shooter; a missing second part counts
    // as 0.
    const [dx = 0, dy = 0] = String(bullet.initPos).split(',').map(Number);
    // Goes through world coordinates because the bullet hangs in the layer, not in the shooter.
    const from = layer.toLocal(shooter.node.toWorld(dx, dy));
    // On the map it flies level, elsewhere to half the target's height. The goal is fixed here, so
    // a target that moves later isn't followed.
    const to = { x: target.node.x, y: isOnMap ? from.y : target.node.y + target.height / 2 };

    const node = new Node(vfx.path);
    const figure = node.addComponent(Figure);
    figure.load(path);
    figure.play(vfx.aniName, !!vfx.isLoop);
    node.setPosition(from.x, from.y);
    // atan2 counts counterclockwise and is negated for the node: a flight 100 right and 100 up
    // gives -45.
    if (!isOnMap) node.rotation = (-Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
    layer.addChild(node, FLYING_Z);
    // The time follows from the distance, which keeps the speed even: 550 points in battle take
    // half a second.
    const distance = Math.hypot(to.x - from.x, to.y - from.y);
    node.runAction(
      sequence(
        moveTo(distance / (isOnMap ? SPEED.onMap : SPEED.battle), to.x, to.y),
        call(() => hit(this)),
        removeSelf(),
      ),
    );
  }
}
