import config from '~/boot/config';
import { isOnQQ } from '~/channels/platformHelper';
import globalManager from '~/data/globalManager';
import summonVo from '~/data/player/SummonVo';
import { type Button, Component, fadeIn, type Node, type RichText, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';

/** Where the chat apps open the game from the player's own list, as they number it. */
const OWN_LIST = { wx: [1104, 1089], qq: [1022] };
const GIFT = 500;

/** A gift for keeping the game in the chat app's list: it is taken by who comes from there. */
export default class CollectWeCharGameUI extends Component {
  picture!: Sprite;
  tip!: RichText;
  claimBtn!: Button;
  red!: Node;
  mask!: Node;

  start(): void {
    const isQQ = isOnQQ();
    const product = globalThis.gameHost?.settings?.product ?? 'game';
    const name = config.vosk ? 'wx_zu' : `${isQQ ? 'qq' : 'wx'}_${product}`;
    this.picture.setPicture(`bg/addMiniGame/${name}`);
    this.picture.node.opacity = 0;
    this.picture.node.runAction(fadeIn(0.1));
    uiUtils.isLinkBoldRichText(this.tip, `收藏到我的小程序 , 获得<color=#ffdf86>${GIFT}</c>`);
    const canClaim = OWN_LIST[isQQ ? 'qq' : 'wx'].includes(Number(globalThis.onShowArgs?.scene));
    this.claimBtn.interactable = this.red.active = canClaim;
    this.mask.active = !canClaim;
  }

  tellWay(): void {
    uicreator.showToast(Lang[100772]);
  }

  claim(): void {
    act(this, {
      send: ['getCollectReward'],
      ok: ({ itemVoList = [] }) => {
        summonVo.collectTime = 1;
        globalManager.receiveAndShow(itemVoList);
        gameContext.mainCity?.controlAllActive?.init?.();
      },
      redraw: () => gameContext.closePanel(this.node),
    });
  }
}
