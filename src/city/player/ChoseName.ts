/*
 * Lets the player write or roll a new name and sends it once the local checks and the platform's
 * check of words have passed. The price comes from the configuration and serves here for display
 * and for the check against the role's gold. An accepted name is stored in the role and kept until
 * the panel closes, when the opener is told.
 */
import { inMiniGame } from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { Catcher, Component, type EditBox, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** A role takes another name, for a price. */
export default class ChoseName extends Component {
  newName!: EditBox;
  costNumT!: Label;
  /** Over everything while the name is written: a touch ends the writing. */
  inputMask!: Node;
  /** The accepted name. */
  new?: string;
  callBack?: (name?: string) => void;
  /**
   * Stands if the configuration has no price: the renaming then shows 0 and no role is too poor
   * for it.
   */
  private cost = { id: ItemXmlId.GOLD as number, num: 0 };

  init(callBack?: (name?: string) => void): void {
    this.inputMask.active = false;
    this.inputMask.addComponent(Catcher).swallow = false;
    this.inputMask.on('touchend', this.hideKeyboard, this);
    this.callBack = callBack;
    this.newName.string = uiUtils.newNameChange(gameRoleDataManager.roleVo.userName);
    const [cost] = readItems(modelData.getConfigById(ItemXmlId.CHANGE_NAME)?.value);
    if (cost) this.cost = cost;
    this.costNumT.string = String(this.cost.num);
  }

  /** The dice. */
  changeRandomName(): void {
    // Without a table of names the result is empty, and the text that is already there stays.
    const name = Object.keys(modelData.getNames() ?? {}).length ? uiUtils.changeRandomName() : '';
    this.newName.string = uiUtils.newNameChange(name || this.newName.string);
  }

  newNameChange(): void {
    const { string } = this.newName;
    const plain = uiUtils.newNameChange(string);
    // Written back only if something changed, so a plain text is left alone while it is typed.
    if (plain !== string) this.newName.string = plain;
  }
  editingDidBegan(): void {
    this.inputMask.active = inMiniGame();
  }
  editingDidEnded(): void {
    this.inputMask.active = false;
    platformHelper.inputMsg();
  }
  hideKeyboard(): void {
    this.inputMask.active = false;
    platformHelper.hideKeyboard();
  }

  /**
   * The first objection wins: the same name, then a space, then the price. A poor player who
   * writes a space therefore hears of the space. Empty or overlong names are not checked here but
   * go on to the platform and the server.
   */
  request(): void {
    const name = this.newName.string;
    const { roleVo } = gameRoleDataManager;
    if (name === roleVo.userName) uicreator.showToast(Lang[100213]);
    else if (name.includes(' ')) {
      uicreator.showToast(Lang[100214]);
      this.newName.string = roleVo.userName;
    } else if (roleVo.gold < this.cost.num) {
      uicreator.showInsufficientPanel(this.cost.id, () => this.isValid && gameContext.closePanel(this.node));
    } else
      platformHelper.checkWord(name, isAllowed => {
        // The answer comes through a callback, and the panel may be closed by then. A refusal is
        // still told, but nothing is sent for a closed panel.
        if (!isAllowed) uicreator.showToast(Lang[100221]);
        else if (this.isValid) this.send(name);
      });
  }

  private send(name: string): void {
    act(this, {
      send: ['changeName', { name }],
      ok: body => {
        const { roleVo } = gameRoleDataManager;
        // Kept before the role is overwritten, since the platform's report needs the old name as
        // well.
        const former = roleVo.userName;
        uicreator.showToast(Lang[100215]);
        this.new = roleVo.userName = name;
        gameContext.mainCity?.refreshUserName?.();
        platformHelper.reportInfo('update', former, body);
      },
      redraw: () => gameContext.closePanel(this.node),
      toasts: {
        [-5000]: Lang[100216],
        [-1]: Lang[100217],
        [-2]: Lang[100218],
        [-99]: Lang[100221],
        [-1000]: Lang[100219],
        // Any result without a text of its own is put into a general one.
        other: result => format(Lang[100220], result),
      },
    });
  }

  afterClose(): void {
    // Runs on closing without a new name too, and then passes undefined.
    this.callBack?.(this.new);
  }
}
