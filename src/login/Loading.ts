import config from '~/boot/config';
import { getModule, loadPackage, trouble } from '~/boot/packages';
import { loadScene } from '~/boot/scenes';
import platformHelper, { isOnQQ } from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import gameLoader from '~/data/loading/gameLoader';
import modelData from '~/data/modelData';
import { askAll } from '~/data/server/information';
import { Component, doPieces, type Label, loadFonts, type ProgressBar, random } from '~/engine';
import type { loginBack } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { onConnectionLost } from '~/net/waiting';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import loadingLines from './loadingLines';

/** The game's code, its settings, its tables, the letters of all players' names. */
const STEPS = 4;
/** Of each step for painting ahead; slow frames have several. */
const SHARE_MS = 10;

/** From the server's answer to the first scene of the game, behind two bars that show what is really done. */
export default class Loading extends Component {
  T_line!: Label;
  /** Moves while something is on its way. */
  smallBar!: ProgressBar;
  /** Steps that are done. */
  bigBar!: ProgressBar;
  T_progress!: Label;

  isLoadData = false;
  isLoadRes = false;
  private isDrawn = false;
  private loadTexts = [...loadingLines];
  private step = 0;
  private handMessagesOn = () => {};

  onDestroy(): void {
    trouble.tell = undefined;
  }

  begin(reply: Reply<loginBack>): void {
    this.handMessagesOn = globalManager.holdMessages();
    trouble.tell = (path, seconds) => {
      this.T_line.string = `数据加载失败，${Math.ceil(seconds)}秒后重试`;
      console.warn(`${path} failed`);
    };
    this.schedule(this.turnSmallBar, 0.02);
    this.next();
    loadPackage('module', () => {
      const { sid, feats, userId } = reply.body;
      Object.assign(serviceProxy, { sid, feats, playerId: Number(userId) });
      this.next();
      gameLoader.loadConfigZip(() => {
        this.next();
        gameLoader.loadData('data.pack', this, (_, tables) => this.dataLoaded(reply, tables));
      });
    });
  }

  private dataLoaded(reply: Reply<loginBack>, tables: Parameters<typeof modelData.addData>[0]): void {
    this.next();
    modelData.addData(tables);
    gameRoleDataManager.initUserData(reply);
    this.handMessagesOn();
    const pieces = getModule<() => Generator>('roadAhead')?.();
    this.schedule(() => this.drawRoad(pieces));
    platformHelper.shareByMenu();
    if (!isOnQQ()) {
      platformHelper.getCity(0);
      platformHelper.reportInfo('enter');
      platformHelper.setOutLineEnable();
    }
    allFonts().then(() => {
      this.isLoadRes = true;
      this.changeScene();
    });
    onConnectionLost(() => {
      if (!this.isLoadData) this.schedule(this.askAgain, 1);
    }, this);
    this.ask();
  }

  /** The city appears whole: what it begins with is painted while the bars move, once the letters are there. */
  private drawRoad(pieces?: Generator): void {
    if (!this.isLoadRes || this.isDrawn || (pieces && !doPieces(pieces, SHARE_MS))) return;
    this.isDrawn = true;
    this.changeScene();
  }

  private ask(): void {
    askAll(() => {
      this.isLoadData = true;
      this.changeScene();
    });
  }

  /** The answers were lost with the connection; it comes back by itself or by the player's wish. */
  private askAgain = (): void => {
    if (netEngine.getIsConnected()) {
      this.unschedule(this.askAgain);
      this.ask();
    } else if (!netEngine.isConnecting && !globalManager.is8001) {
      // There is no other way on for a player who has closed the question
      netEngine.requestNetworkReconnect();
    }
  };

  private turnSmallBar = (): void => {
    this.smallBar.progress = this.smallBar.progress >= 1 ? 0 : this.smallBar.progress + 0.03;
  };

  /** The next step begins. */
  private next(): void {
    const share = this.step++ / STEPS;
    const at = Math.floor(random() * this.loadTexts.length);
    const [line] = this.loadTexts.splice(at, 1);
    if (line) this.T_line.string = line + '.'.repeat(this.step);
    this.bigBar.progress = share;
    this.T_progress.string = format(Lang[100161], Math.floor(share * 100));
  }

  private changeScene(): void {
    if (!this.isLoadData || !this.isLoadRes || !this.isDrawn || globalManager.is8001) return;
    this.unschedule(this.turnSmallBar);
    this.bigBar.progress = this.smallBar.progress = 1;
    this.T_progress.string = Lang[100157];
    const isNamed = !!gameRoleDataManager.roleVo.userName;
    loadScene(isNamed || config.isExploitMode ? 'mainCityNew' : 'plot');
  }
}

/** Every character; a font that did not come is asked for again by the next call. */
export const allFonts = () => loadFonts('all').catch(() => console.warn('the large font is missing'));
