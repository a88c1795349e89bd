import { director, findPrefab, timers } from '~/engine';
import ajustPhoneXUtil from './ajustPhoneXUtil';

/** Ends the running scene with the next step and starts the one of that name. */
export function loadScene(name: string, loaded?: () => void): void {
  const scene = findPrefab(`scene/${name}`);
  if (!scene) {
    console.error(`no scene: ${name}`);
    return;
  }
  timers.nextStep(loadScene, () => {
    ajustPhoneXUtil.checkPhoneX();
    director.setScene(scene.instantiate());
    loaded?.();
  });
}
