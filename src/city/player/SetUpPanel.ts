/*
 * Shows the player's server and id and gathers the settings around them: sound, notices, gift
 * codes and the ways out to the login or the user centre. The labels and switches are filled once
 * in init(), and the buttons mostly pass straight on to the platform. While the panel exists it
 * holds the city still. A gift code locks its button until the answer or the failure arrives.
 */
import config from '~/boot/config';
import ostrelGameNative from '~/channels/ostrelGameNative';
import platformHelper from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { type Button, Component, type EditBox, type Label, type Node, type Toggle } from '~/engine';
import gameContext from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { showNotice } from './notice';

const LONGEST_CODE = 10;

/** What is said about a gift code, by "ret type" of the answer. */
const giftTexts: Record<string, string | undefined> = {
  '0 1': Lang[104055],
  '20032 -1': Lang[100290],
  '20031 -1': Lang[104056],
  '20030 -1': Lang[100291],
  '20027 -1': Lang[104057],
  '20047 -1': Lang[104058],
  '20057 -1': Lang[104059],
  '20060 -1': Lang[104060],
  '20061 -1': Lang[104061],
  '20062 -1': Lang[104062],
  '20063 -1': Lang[104063],
  '20064 -1': Lang[104064],
};

/** Server, id, gift codes, notices and sound. */
export default class SetUpPanel extends Component {
  T_welcome!: Label;
  serverT!: Label;
  idT!: Label;
  musicToggle!: Toggle;
  /** The row of the gift code. */
  setup1!: Node;
  codeEdit!: EditBox;
  exchangeBtn!: Button;
  userCenterBtn!: Node;
  roleVo = gameRoleDataManager.roleVo;

  init(): void {
    this.roleVo = gameRoleDataManager.roleVo;
    this.T_welcome.string = `${Lang[100286]}  ${this.roleVo.userName}`;
    // An empty name falls back to the general text just as a missing one does.
    this.serverT.string = gameRoleDataManager.serverInfo?.name || Lang[100287];
    this.idT.string = String(this.roleVo.userId ?? '');
    this.userCenterBtn.active = config.evn === config.dorvGame && !config.isAudit;
    // The gift code's row disappears if either flag is set.
    this.setup1.active = !config.isAudit && !config.isCloseCharge;
    this.codeEdit.maxLength = LONGEST_CODE;
    // The one switch stands for music and effects, but its first state is read from the music.
    this.musicToggle.isChecked = audioPlayer.getMusicOpenState();
  }

  onLoad(): void {
    // Paired with onDestroy(), which releases the city however the panel goes away.
    this.holdCity(true);
  }
  onDestroy(): void {
    this.holdCity(false);
  }
  /** The city does not follow the finger meanwhile. */
  private holdCity(isHeld: boolean): void {
    // Without a city there is nothing to hold.
    if (gameContext.mainCity) gameContext.mainCity.isMoving = isHeld;
  }

  copy(): void {
    platformHelper.setClipboardData(this.idT.string);
  }

  /** Back to the login, where another server can be chosen. */
  switchServer(): void {
    platformHelper.logout();
  }

  openNotice(): void {
    showNotice();
  }

  changeMusic(): void {
    const isOn = this.musicToggle.isChecked;
    audioPlayer.setMusicOpenState(isOn);
    audioPlayer.setEffectOpenState(isOn);
  }

  enterUserCenter(): void {
    platformHelper.enterUserCenter();
  }

  exchange(): void {
    const code = this.codeEdit.string.trim();
    // While a code is on its way, further presses end here, so the same code is not sent twice.
    if (!this.exchangeBtn.interactable) return;
    if (!code) {
      uicreator.showToast(Lang[104356]);
      return;
    }
    // Locked only after the check for an empty code; otherwise that early return would leave the
    // button locked with no answer to free it.
    this.exchangeBtn.interactable = false;
    const answered = (text?: string) => {
      // The panel may be gone when the answer comes. The button is then left alone, but the text
      // is still shown.
      if (this.isValid) this.exchangeBtn.interactable = true;
      if (text) uicreator.showToast(text);
    };
    // The two numbers of the answer form the key: ret 20032 with type -1 looks up '20032 -1'. A
    // pair that is not in the table frees the button without a toast.
    ostrelGameNative.gift(
      code,
      ({ ret, type }) => answered(giftTexts[`${ret} ${type}`]),
      () => answered(Lang[100004]),
    );
  }
}
