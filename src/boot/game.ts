/*
 * Runs the loading screen: `onLoad` fits the layout and chooses what is visible, then `start` sets
 * the bar moving and takes one of two ways to the login scene. Two editions first go through the
 * update check inherited from HotUpdate, which calls back into `enterLoginScene` or `checkFail`;
 * the others load the game package directly. While the scene lives, it also shows the package
 * loader's retry countdown.
 */
import { call, delay, forever, type Label, type Node, sequence } from '~/engine';
import { guard } from '~/engine/guard';
import ajustPhoneXUtil from './ajustPhoneXUtil';
import config, { inMiniGame } from './config';
import { HotUpdate } from './hotUpdate';
import { loadPackage, trouble } from './packages';
import { loadScene } from './scenes';

/** The first scene: fits the screen, brings the game in behind a moving bar and opens the login scene. */
export default class game extends HotUpdate {
  logo!: Node;
  companyT!: Label;
  refreshT!: Label;
  private count = 0;

  onLoad(): void {
    const hidesCompany = config.isAudit || config.vosk;
    if (hidesCompany) this.companyT.string = '';
    this.logo.active = config.showlogo && hidesCompany;
    ajustPhoneXUtil.resetWidget(this.node);
    ajustPhoneXUtil.shortHeightWidget(this.progressBar.node);
    const short = ajustPhoneXUtil.isShort();
    this.companyT.fontSize = short ? 10 : 14;
    this.companyT.lineHeight = short ? 14 : 20;
    this.refreshT.node.active = inMiniGame();
    this.refreshT.string = '如加载时间过长,请点击此处刷新';
  }

  start(): void {
    const turn = () => {
      // The bar doesn't measure loading: it runs from 0 to 100 and starts over, about two seconds
      // a round.
      this.count = this.count >= 100 ? 0 : this.count + 1;
      this.setProgress(this.progressBar, this.count, 100);
    };
    this.progressBar.node.runAction(forever(sequence(call(turn), delay(0.02))));
    trouble.tell = (_, seconds) => {
      // Rounded up, so 2.1 seconds left reads as 3 and 0 appears only when the time is over.
      this.loadingInfo.string = `网络不稳定，${Math.ceil(seconds)}秒后重试`;
    };
    if (config.evn === config.ostrelApp || config.evn === config.dorvGame) {
      this.loadingInfo.string = '脚本自检...';
      this.jianchaUpdate();
      // Without this return the login scene would load while the check is still running.
      return;
    }
    this.loadingInfo.string = '初始化游戏资源...';
    this.enterLoginScene();
  }

  onDestroy(): void {
    // `trouble` is shared and its callback holds this scene's label, so it must not outlast the
    // scene.
    trouble.tell = undefined;
  }

  enterLoginScene(): void {
    loadPackage('game', () => loadScene('login'));
  }

  setProgress(bar: { progress: number }, value: number, total: number): void {
    bar.progress = value / total;
  }

  checkFail(): void {
    this.loadingInfo.string = '更新失败，请检查您的网络退出游戏重试';
    this.progressBar.node.active = true;
    this.updateConfirm.active = false;
    // Ends the endless action from `start`; otherwise the bar would keep moving after the failure.
    this.progressBar.node.stopAllActions();
  }

  existGame(): void {
    window.close();
  }

  /** In a chat app: the next start fetches everything anew. */
  clearCache(): void {
    const app = inMiniGame() ? globalThis.gameHost?.runtime : undefined;
    guard(app?.removeOldAssets, app);
    guard(app?.exitMiniProgram, app);
  }
}
