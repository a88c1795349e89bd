/*
 * Lists a hero's skills, with the talent and the magic skill beside them, and raises them for
 * coins. The talent is entry 0 of inbornSkillId and is only shown, while the cells take the
 * entries from 1 on and send their own requests. drawAll sets up the one button that asks for all
 * of them through the slot ALL. Both kinds of step end in initGeneral for the same hero; the magic
 * skill has a panel of its own.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { growth, isPaid } from '~/data/growth';
import { player } from '~/data/growth/player';
import modelData from '~/data/modelData';
import stanceData from '~/data/stanceData';
import type { Label, Node, Sprite } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type HeroHeader from '~/ui/kit/HeroHeader';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import HubTab, { type Ground } from './HubTab';
import type NewGeneralSkillItem from './NewGeneralSkillItem';
import { coinsFor, lackOfCoins, refusals, titleOf } from './NewGeneralSkillItem';

/** From here on the dot is left to the overview: there is always some skill to raise. */
const EXPERIENCED = 60;
const MAGIC_REBIRTH = 4;
const ALL = -1;
const NOT_ENOUGH = -1000;

/** Raises a hero's skills for coins, one at a time or all at once. */
export default class NewGeneralSkill extends HubTab {
  header!: HeroHeader;
  /** The skill that the hero was born with. */
  talent!: Node;
  talentIcon!: Sprite;
  talentName!: Label;
  magic!: Node;
  magicIcon!: Sprite;
  magicName!: Label;
  red_skill2!: Node;
  skills: NewGeneralSkillItem[] = [];
  step!: GrowthStep;

  get guide_btn_skillUp(): Node {
    return this.step.grow.node;
  }

  protected ground(): Ground {
    return [752, 232.3, 'bg/general/tavrin_general_lv'];
  }

  protected draw(): void {
    this.header.show(this.heroInfo);
    this.drawTalent();
    this.refreshSkill2();
    const redraw = () => this.initGeneral(this.generalId);
    this.skills.forEach((skill, i) => {
      skill.show(this.heroInfo, i + 1, this.closeHub, redraw);
    });
    this.drawAll();
    stanceData.formationUI?.refreshTwoGuird(() => this.step.press(), 3);
  }

  private drawTalent(): void {
    const { star, inbornSkillId } = this.heroInfo.xmlInfo;
    const row = modelData.getSkillXmlInfo(inbornSkillId[0] ?? 0);
    // Hidden for heroes of four stars or fewer, and when the id has no row.
    this.talent.active = star > 4 && !!row;
    if (!row) return;
    uiUtils.loadSkillIcon(row.icon, this.talentIcon);
    this.talentName.string = row.name;
  }

  showSkillInfoDetial(): void {
    const xmlInfo = modelData.getSkillXmlInfo(this.heroInfo.xmlInfo.inbornSkillId[0] ?? 0);
    if (xmlInfo) uicreator.showItemInfoLayer({ xmlInfo }, this.talent);
  }

  /** One press for as many levels as the coins pay for. */
  private drawAll(): void {
    const { heroInfo: hero } = this;
    const { title } = gameRoleDataManager.roleVo;
    // Slots count from 1, as 0 is the talent. A slot without a title gets Infinity from titleOf
    // and so is never open.
    const open = this.skills
      .map((_, i) => ({ hero, slot: i + 1 }))
      .filter(({ slot }) => title >= titleOf(slot));
    const [cheapest] = open.sort((a, b) => coinsFor(a) - coinsFor(b));
    const panel = stanceData.formationUI;
    this.step.show({
      way: growth.skill,
      thing: cheapest ?? { hero, slot: 1 },
      caption: Lang[101382],
      dot: !!panel && player.level < EXPERIENCED && stanceData.getOneGeneralSkill(panel.location),
      // The cheapest open skill decides: at prices of 300 and 500, 400 coins are enough to send
      // the request.
      check: () => lackOfCoins(cheapest ? coinsFor(cheapest) : 0, this.closeHub),
      send: () => ['generalSkillLevelUp', { id: hero.id, skillLocation: ALL }],
      toasts: refusals,
      failed: result => {
        // No finite sum reaches Infinity, so the way to coins opens even if the local count seemed
        // to suffice.
        if (result === NOT_ENOUGH) lackOfCoins(Infinity, this.closeHub);
      },
      redraw: () => {
        this.initGeneral(this.generalId);
        for (const skill of this.skills) skill.shine();
      },
    });
  }

  // Magic

  refreshSkill2(): void {
    const { heroInfo: hero } = this;
    const hasMagic = (hero.xmlInfo.rarity ?? 0) >= 1;
    this.magic.active = hasMagic;
    if (!hasMagic) return;
    const price = growth.magicSkill.price(hero);
    this.magicIcon.grey = hero.reincarnateLevel < MAGIC_REBIRTH;
    // Magic level 0 shows the name of level 1, so the icon has a caption before the first step.
    this.magicName.string = modelData.getMagicSkillLevel(hero.magicSkillLv || 1)?.name ?? '';
    this.red_skill2.active = !!price && isPaid(price, player);
  }

  showSkill2Panel(): void {
    // The limit is the one that greys the icon; below it a tap only gives a message.
    if (this.heroInfo.reincarnateLevel >= MAGIC_REBIRTH) uicreator.showGeneralSkillMO(this.heroInfo, this);
    else uicreator.showToast(Lang[105368]);
  }
}
