import { Texture } from 'pixi.js';
import modelData from '~/data/modelData';
import { addPrefabs, director, loadLayout, Node, storage, useFigures, usePictures } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { figures } from '~art/figures';
import fight from '~prefabs/fight/fight';
import fightUnit from '~prefabs/fight/fightUnit';
import fightUnitUI from '~prefabs/fight/fightUnitUI';
import versus from '~prefabs/fight/VS';
import { tables } from '../../world/tables';
import type FightContext from './FightContext';
import type FightScene from './FightScene';
import { playRecord } from './playRecord';
import type { BattleRecord } from './vo/records';

/** Makes everything ready for battles in plain Node. */
export async function prepareBattles(): Promise<void> {
  await loadLayout();
  modelData.addData(structuredClone(tables));
  useFigures(figures);
  const blank = () => ({ texture: Texture.EMPTY, width: 64, height: 64 });
  usePictures({ picture: blank, frame: blank });
  addPrefabs({
    'fight/fight': fight,
    'fight/fightUnit': fightUnit,
    'fight/fightUnitUI': fightUnitUI,
    'fight/VS': versus,
  });
  // Nobody looks at the result
  uicreator.showFightResultUI = () => (gameContext.fight as FightScene).onFightOverHandler();
}

export interface Played {
  context: FightContext;
  scene: FightScene;
  /** The caller was told of the end. */
  ended: () => boolean;
  /** Health of each unit. */
  left: () => Record<number, number>;
  /** Lets game time pass until the result is due, two minutes at most; `look` runs every tenth of a second. */
  toTheEnd: (look?: () => void) => void;
}

/** Begins a battle on an empty screen; game time passes by `director.run`. */
export function beginBattle(record: BattleRecord, speed: 1 | 2 = 1): Played {
  director.setScene(new Node('test'));
  gameContext.mainCity = undefined;
  storage.set('fightSpeed', String(speed));
  let isOver = false;
  const left: Record<number, number> = {};
  const context = playRecord(record, () => {
    isOver = true;
  });
  director.run(1);
  const scene = gameContext.fight as FightScene;
  const note = () => {
    for (const side of [context.attFightPlayerVo, context.defFightPlayerVo]) {
      for (const { id, hp } of side.fightUnitVos) left[id] = hp;
    }
    return left;
  };
  return {
    context,
    scene,
    ended: () => isOver,
    left: note,
    toTheEnd: look => {
      for (let tenths = 0; !isOver && tenths < 1200; tenths++) {
        look?.();
        director.run(0.1);
      }
    },
  };
}
