/*
 * Asks a new role for its name and carries on in the city once the name is taken. The edit box
 * holds the proposal: the dice or, on QQ, the earlier name fill it, and `submit` reads it back.
 * From there the name passes the word check and the server before `named` stores it, reports it
 * and closes the panel.
 */
import config, { inMiniGame } from '~/boot/config';
import platformHelper, { isOnQQ } from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Catcher, Component, type EditBox, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';

/** Seconds that the city is seen before the question comes. */
const PAUSE = 0.8;

/** A new role gets its name. */
export default class selectNameUI extends Component {
  content!: Node;
  nameEdit!: EditBox;
  /** Over everything while the name is written: a touch ends the writing. */
  mask!: Node;

  init(): void {
    this.content.active = this.mask.active = false;
  }

  onLoad(): void {
    this.scheduleOnce(() => (this.content.active = true), PAUSE);
  }

  start(): void {
    platformHelper.loginRecord(5);
    this.mask.addComponent(Catcher).swallow = false;
    this.mask.on('touchend', this.hideKeyboard, this);
    if (isOnQQ()) this.fill(gameRoleDataManager.compatibleName ?? '');
    else this.changeRandomName();
  }

  /** The dice. */
  changeRandomName(): void {
    this.fill(uiUtils.changeRandomName());
  }

  private fill(name: string): void {
    this.nameEdit.string = uiUtils.newNameChange(name);
  }

  beganEditing(): void {
    // The mask is raised only in mini games, where a touch on it has to take the keyboard away.
    this.mask.active = inMiniGame();
  }
  endedEditing(): void {
    this.mask.active = false;
    platformHelper.inputMsg();
  }
  private hideKeyboard(): void {
    this.mask.active = false;
    platformHelper.hideKeyboard();
  }

  submit(): void {
    // The server took the name, and its answer was lost
    const { userName } = gameRoleDataManager.roleVo;
    if (userName) {
      // The name is already on the role, so what now stands in the box is ignored and nothing is
      // asked of the server; the reply that is passed on is empty.
      this.named(userName, {});
      return;
    }
    const name = this.nameEdit.string;
    platformHelper.checkWord(name, isAllowed => {
      // The word check answers later, when the panel may be gone; then no name is sent.
      if (!this.isValid) return;
      if (isAllowed) this.send(name);
      else uicreator.showToast(Lang[100221]);
    });
  }

  private send(name: string): void {
    act(this, {
      send: ['changeName', { name }],
      good: [1, -1000],
      ok: body => this.named(name, body),
      toasts: {
        [-5000]: Lang[100216],
        [-99]: Lang[102136],
        [-2]: Lang[102137],
        [-1]: Lang[102138],
        other: code => Lang[100121] + code,
      },
    });
  }

  /**
   * Name and reports are due even if the panel has been destroyed meanwhile; only closing needs
   * it.
   */
  private named(name: string, reply: object): void {
    gameRoleDataManager.roleVo.userName = name;
    gameContext.mainCity?.refreshUserName?.();
    // On QQ an update is reported only if the name differs from the earlier one.
    const former = gameRoleDataManager.compatibleName;
    if (!isOnQQ()) platformHelper.reportInfo('create', undefined, reply);
    else if (name !== former) platformHelper.reportInfo('update', former);
    platformHelper.loginRecord(6);
    if (this.isValid) this.close();
  }

  private close(): void {
    this.node.destroy();
    gameContext.mainCity?.showBackSelect?.();
    if (!config.isExploitMode) uicreator.showSmallSquadUI();
  }
}
