/*
 * Fills the nodes of one ranking entry. The tab decides whether the picture is a hero, a pet or
 * the player himself, and whether a text or an officer's emblem tells what is counted. The same
 * face can be filled again with another entry, so show also resets what the entry before may have
 * left. A tap goes through look to the callbacks set from outside.
 */
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import timeUtil from '~/data/timeUtil';
import { Component, type Digits, type Label, type Node, type Sprite } from '~/engine';
import type { RankVo } from '~/net/messages.generated';
import { addVipFrame, showheroHeadAndLabel } from '~/ui/badges';
import uiUtils from '~/ui/uiUtils';
import { awakened, type RankingTab } from './rankingTabs';

/** What an entry of a ranking shows, large or in a line: face, name, title, and what is counted. */
export default class RankFace extends Component {
  head!: Sprite;
  frame!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  /** A title of honour over the name. */
  designation!: Sprite;
  userName!: Label;
  /** Under the name of a hero: whose it is. */
  owner!: Label;
  value!: Label;
  /**
   * Stands in place of the value on a tab that has no text for it.
   */
  officer!: Node;
  rank!: Sprite;
  stars!: Digits;
  looks: (() => void)[] = [];
  /** Where a name stands that is alone. */
  private middle?: number;

  /**
   * With a hero, userName takes the hero's name and owner the player's; with a pet the player's
   * name stays in userName.
   */
  show(entry: RankVo, tab: RankingTab, isFirst = false): void {
    const { name, head, vipLv, playerTitle, generalXmlId, generalIntensifyLevel, petId } = entry;
    const { shows } = tab;
    const hero = shows === 'hero' ? modelData.getHeroXmlInfo(generalXmlId) : undefined;
    const pet = shows === 'pet' ? modelData.getPetById(petId) : undefined;

    if (hero) showheroHeadAndLabel(hero.rarity, undefined, hero.generalRank || hero.star, this.frame);
    else if (pet) showheroHeadAndLabel(0, undefined, pet.star, this.frame);
    else this.frame.setFrame('ui', 'slotEmpty');
    // Without a hero or pet, or without an image for it, the player's own picture is used.
    const image = (hero ?? pet)?.image;
    if (image) uiUtils.loadItemIcon(image, this.head);
    else uiUtils.loadPlayerIcon(head || generalXmlId, this.head);
    addVipFrame(shows ? 0 : vipLv, this.vipFrame, this.vipNumber);

    this.userName.string = hero ? awakened(hero.name, generalIntensifyLevel) : name;
    this.owner.string = hero ? name : '';
    const isHonoured = !!playerTitle && !hero;
    this.designation.node.active = isHonoured;
    if (isHonoured) playerTitleData.loadTitleImg(playerTitle, this.designation);

    // Remembered at the first call only. Adding to the current height instead would move the name
    // further with each entry: 14, then 28 for two heroes in a row.
    this.middle ??= this.userName.node.y;
    this.userName.node.y = this.middle + (hero ? 14 : isHonoured ? -18 : 0);

    // The first place falls back to the common text where the tab has no words of its own for it.
    const write = (isFirst && tab.first) || tab.value;
    this.value.string = write?.(entry) ?? '';
    this.officer.active = !write;
    if (!write) this.showOfficer(entry);
  }

  /**
   * A rank value without a row hides the emblem again, after show has switched it on.
   */
  private showOfficer({ rankValue, title, heroKingEndTime }: RankVo): void {
    const row = modelData.getTitlesById(rankValue);
    this.officer.active = !!row;
    if (!row) return;
    const isKing = timeUtil.judgeIsHeroKingTime(heroKingEndTime, title);
    uiUtils.loadOfficerNameIcon(isKing ? `${row.icon}s` : row.icon, this.rank);
    this.stars.prefix = `officerNum-${isKing ? 'r' : 'z'}_`;
    // No stars are written as nothing, not as a 0.
    this.stars.text = row.starNum || '';
  }

  look(): void {
    for (const call of this.looks) call();
  }
}
