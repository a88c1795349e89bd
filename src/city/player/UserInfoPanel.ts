/*
 * Shows the player's own data and opens the panels that change them. Everything is drawn from the
 * local role in one go, so a change is shown by drawing again: renaming redraws the whole profile,
 * a new picture only the head. The callbacks from those panels may come after this one was closed
 * and check for that first.
 */
import config from '~/boot/config';
import { isOnIos } from '~/channels/host';
import platformHelper from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import type { GeneralRow } from '~/data/rows';
import { stores } from '~/data/stores';
import timeUtil from '~/data/timeUtil';
import {
  type Button,
  Component,
  type Digits,
  type Label,
  type Node,
  type ProgressBar,
  Sprite,
} from '~/engine';
import { addVipFrame } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { headImage } from './headImage';

/** The player's own profile, and the way to all that can be changed about it. */
export default class UserInfoPanel extends Component {
  headIcon!: Sprite;
  vipFrame!: Sprite;
  vipNode!: Node;
  nameT!: Label;
  renameBtn!: Node;
  idT!: Label;
  capacity!: Digits;
  levelT!: Label;
  expBar!: ProgressBar;
  expT!: Label;
  rankT!: Label;
  corpsT!: Label;
  goldT!: Label;
  prestigeT!: Label;
  moneyT!: Label;
  /** The worn title, which leads to them all as the button does. */
  titleImg!: Button;
  titleBtn!: Node;
  exitBtn!: Node;

  /** The present picture, by its hero. */
  initId = 0;
  myvipLv = 0;
  /** The title that is worn, and whether it still runs. */
  selfTitleId = 0;
  haveTitle = false;

  onLoad(): void {
    this.renameBtn.active = !config.isOstrelWebsite;
    // Apps don't end themselves on iOS
    this.exitBtn.active = config.evn === config.ostrelApp && !isOnIos();
    this.draw();
  }

  private draw(): void {
    const role = gameRoleDataManager.roleVo;
    this.initId = Number(role.headIcon);
    this.myvipLv = role.vipLv;
    this.showHead();
    addVipFrame(role.vipLv, this.vipFrame, this.vipNode);
    // Here one reads it at any level
    this.vipNode.active = true;
    this.nameT.string = role.userName;
    this.idT.string = String(role.userId ?? '');
    this.levelT.string = format(Lang[100165], role.level);
    this.corpsT.string = role.corpsName;
    this.rankT.string = modelData.getTitlesById(role.title)?.name2 ?? '';
    this.capacity.text = `-${convertMoneyNum2Str(role.capacity)}`;
    this.goldT.string = format(Lang[100300], role.gold);
    this.prestigeT.string = format(Lang[100301], role.getPrestige().count);
    this.moneyT.string = format(Lang[100302], role.money);
    // Without a row for the level the need counts as 0, and the bar stays empty instead of
    // dividing by zero. With 30 of 120 the text is "30/120" and the bar stands at 0.25.
    const needed = modelData.getLvUpXmlInfo(role.level)?.levelUpExp ?? 0;
    this.expT.string = `${role.exp}/${needed}`;
    this.expBar.progress = needed ? role.exp / needed : 0;
    this.showTitle(role.playerTitle);
  }

  private showTitle(id: number): void {
    const now = timeUtil.getCurTime();
    this.selfTitleId = id;
    // A title counts only if the player's list holds it with an end later than now; one that ends
    // at this very moment is over. The time is read when drawing, so a title that runs out
    // meanwhile stays until the next draw.
    this.haveTitle = playerTitleData.PlayerTitleList.some(title => title.id === id && title.endTime > now);
    const isWorn = !!id && this.haveTitle;
    this.titleImg.node.active = isWorn;
    // Exactly one of the two shows, so there is a way to the titles with or without a worn one.
    this.titleBtn.active = !isWorn;
    if (isWorn) playerTitleData.loadTitleImg(id, this.titleImg.node.getComponent(Sprite));
  }

  private showHead(): void {
    const image = headImage(this.initId);
    if (image) uiUtils.loadItemIcon(image, this.headIcon);
  }

  chooseHead(): void {
    // ChoseHead has already stored the new picture in the role when it calls back, so only the
    // copy and the image here have to follow.
    uicreator.showChoseHead(this.initId, (hero?: GeneralRow) => {
      if (!hero || !this.isValid) return;
      this.initId = hero.id;
      this.showHead();
    });
  }

  rename(): void {
    // ChoseName calls back whenever it closes, with or without a new name. All is drawn again,
    // because the diamonds may have changed along with the name.
    uicreator.showChoseName(() => this.isValid && this.draw());
  }

  copy(): void {
    platformHelper.setClipboardData(this.idT.string);
  }
  openSettings(): void {
    uicreator.showSetUpPanel();
  }
  refreshAccount(): void {
    platformHelper.logout();
  }
  openTitles(): void {
    uicreator.showDesignationUI();
    // The titles replace the profile, whereas the settings open without closing it.
    this.onClose();
  }
  exit(): void {
    // Does nothing where the store or its method is missing.
    stores.ostrelGameNative?.exitGame?.();
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
