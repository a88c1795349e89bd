/*
 * Loads a battle's scene, then its skill effects, its faces and its versus picture, each step
 * starting from the callback of the one before. Only a missing scene ends the chain early;
 * whatever else fails to load is passed over, so the battle still begins. One shared instance is
 * exported, which is why cached effects and tile positions outlast a single battle.
 */
import config from '~/boot/config';
import gameLoader from '~/data/loading/gameLoader';
import modelData from '~/data/modelData';
import type { Node, Picture, Point } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type FightContext from './FightContext';

const SCENE = 'fight/fight';
const VERSUS = 'fight/VS';
const LEFT_TILES = 10081;
const RIGHT_TILES = 10082;

/**
 * A row's value lists points as "x,y" parted by bars: "10,20|30,40" becomes two points, and a
 * tile's number is the index in that list.
 */
const readTiles = (row: number): Point[] =>
  (modelData.getConfigById(row)?.value ?? '').split('|').map(tile => {
    const [x = 0, y = 0] = tile.split(',').map(Number);
    return { x, y };
  });

/** Loads what a battle needs and makes its screen. */
class FightBuilder {
  /** Effects that stay loaded from one battle to the next: name → path. */
  cacheEffect: Record<string, string | undefined> = config.isMiniGameIOS
    ? {}
    : { effect_damage: undefined, hudun100: undefined, hudun200: undefined, attack01: undefined };
  leftSide?: Point[];
  rightSide?: Point[];

  /** Hands out the battle's screen. When it can't be made, nobody is left waiting, and `failed` is told. */
  buildFight(context: FightContext, ready: (scene: Node) => void, failed?: () => void): void {
    const hub = gameContext.mainCity;
    if (hub) hub.isFighting = true;
    const effects = context.findNormalAttackSkillEffects();
    if (!context.isQuiet) uicreator.showWaiting(context);
    gameLoader.loadRes(SCENE, 'prefab', (error, scene) => {
      if (error || !scene) {
        uicreator.hideWaiting(context);
        uicreator.showToast(`${Lang[101172]}${SCENE}`);
        // A caller that passes `failed` takes over what happens next; the hub's own handler is
        // called only without it.
        if (failed) failed();
        else hub?.endFightHandler?.();
        return;
      }
      gameLoader.setAutoRelease(scene, SCENE);
      this.loadSkillEffects(effects, context, () => {
        this.loadFaces(context.findVsFaceUrls(), context, () => {
          gameLoader.loadRes(VERSUS, 'prefab', (_, versus) => {
            context.vsAni = versus ?? undefined;
            gameLoader.setAutoRelease(context.vsAni, VERSUS);
            uicreator.hideWaiting(context);
            ready(scene);
          });
        });
      });
    });
  }

  /** One effect after the other; the list is used up. */
  loadSkillEffects(names: string[], context: FightContext, done: () => void): void {
    // This is the context's own map, so what is filled in here is what the battle finds later and
    // what releaseEffects goes through.
    const { skillEffectResMap: loaded } = context;
    const name = names.shift();
    if (name === undefined) {
      done();
      return;
    }
    const next = () => this.loadSkillEffects(names, context, done);
    // An effect kept from an earlier battle is taken over without loading. A name that the cache
    // doesn't list stays undefined here and is loaded below.
    loaded[name] ??= this.cacheEffect[name];
    if (loaded[name]) {
      next();
      return;
    }
    const path = `vfx/${name}/${name}`;
    gameLoader.loadRes<string>(path, 'figure', (error, figure) => {
      if (error || !figure) console.warn(`load fail:${path}`);
      else {
        loaded[name] = figure;
        // The cache's keys are fixed from the start and decide what is kept. On iOS mini games
        // there are none, so each battle loads its effects again.
        if (name in this.cacheEffect) this.cacheEffect[name] = figure;
      }
      next();
    });
  }

  /**
   * Calls itself with the rest of the paths once the first has been answered. Unlike
   * loadSkillEffects it leaves the caller's list as it was.
   */
  private loadFaces([path, ...rest]: readonly string[], context: FightContext, done: () => void): void {
    if (!path) {
      done();
      return;
    }
    gameLoader.loadRes<Picture>(path, 'picture', (_, picture) => {
      if (picture) context.vsFaceSpriteFrame[path] = picture;
      this.loadFaces(rest, context, done);
    });
  }

  /** Effects that this battle alone needed. */
  releaseEffects({ skillEffectResMap }: FightContext): void {
    // Tests the same keys as the loading does: an effect that the cache holds must not be
    // released, or the next battle would take over a figure that is gone.
    for (const name of Object.keys(skillEffectResMap)) {
      if (!(name in this.cacheEffect)) gameLoader.releaseInstance(`vfx/${name}/${name}`);
    }
  }

  /**
   * Both lists are read at the first call and then kept, so the configuration must be loaded by
   * then. A tile outside the list gives the origin.
   */
  tile2coor(tile: number, isAttack: boolean): Point {
    this.leftSide ??= readTiles(LEFT_TILES);
    this.rightSide ??= readTiles(RIGHT_TILES);
    return (isAttack ? this.leftSide : this.rightSide)[tile] ?? { x: 0, y: 0 };
  }
}

export type { FightBuilder };
export default new FightBuilder();
