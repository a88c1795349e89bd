/*
 * Draws the details of one hero of a team, in one pass when the component starts. init only stores
 * the team, the slot and a callback, so it has to run before start, which turns them into a
 * ShownHero and hands that to the private draw methods. Bonds are added last, one cell each.
 * afterClose removes an info layer that is still open and runs the callback.
 */
import attrData from '~/data/attr/AttrData';
import { exact, nearest } from '~/data/attr/numbers';
import ShownHero from '~/data/attr/ShownHero';
import modelData from '~/data/modelData';
import TeamVo from '~/data/vo/TeamVo';
import { Component, director, findPrefab, type Label, type Node, type RichText } from '~/engine';
import type HeroHeader from '~/ui/kit/HeroHeader';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import FertterOfItem from './FertterOfItem';
import fetter from './Fetter';
import { titleOf } from './NewGeneralSkillItem';
import type SkillItem from './SkillItem';

const PHYSICAL = 1;
/**
 * Indexed by type2 - 1, so type2 counts from 1; a value outside 1 to 3 adds no text.
 */
const rows = [Lang[105521], Lang[105522], Lang[105523]];

/** A share in percent, with at most two decimals. */
const rate = (share = 0): number => nearest(1e4 * share) / 100;
const short = (value: number): string => convertMoneyNum2Str(Math.floor(exact(value)));

/** All about one hero of a team, the player's own or another's. */
export default class NewGeneralDetailsUI extends Component {
  header!: HeroHeader;
  level!: Label;
  power!: Label;
  position!: Label;
  /** Twelve attributes. */
  numbers: Label[] = [];
  bonus!: RichText;
  skills: SkillItem[] = [];
  bonds!: Node;
  private teamVo?: TeamVo;
  private location = 0;
  private callback?: () => void;

  init(team: TeamVo, location = 0, callback?: () => void): void {
    this.teamVo = team;
    this.location = location;
    this.callback = callback;
  }

  start(): void {
    const { teamVo, location } = this;
    // Anything but a TeamVo, as when init was not called, leaves this undefined; the error is
    // logged and nothing is drawn.
    const shown = teamVo instanceof TeamVo ? ShownHero.of(teamVo, location) : undefined;
    if (!shown) {
      console.error(Lang[101110]);
      return;
    }
    this.drawHero(shown);
    this.drawNumbers(shown);
    this.drawBonus(shown);
    this.drawSkills(shown);
    // No old cells are cleared first, so a second run would list each bond twice.
    for (const bond of fetter.getBattleHeroFetterWhtiTeamVo(location, shown.team)) {
      const cell = this.bonds.addChild(findPrefab('module/equipment/fetterOfItem')!.instantiate());
      cell.getComponent(FertterOfItem)!.init(bond, shown.hero.reincarnateLevel > 0);
    }
  }

  private drawHero({ hero, power }: ShownHero): void {
    const { type1, type2 } = hero.xmlInfo;
    this.header.show(hero);
    this.level.string = format(Lang[101088], hero.LV);
    this.power.string = format(Lang[101043], short(power));
    this.position.string = (type1 === PHYSICAL ? Lang[105519] : Lang[105520]) + (rows[type2 - 1] ?? '');
  }

  private drawNumbers({ attributes, numbers }: ShownHero): void {
    // This order differs from that of the texts: life is the fourth number but the second line.
    const [attack, phyDef, magDef, life] = numbers;
    const { crtRat, atcRat, hitRat, evdRat, addDmg, subDmg, speed = 0, rage = 0 } = attributes;
    const texts = [
      format(Lang[100051], short(attack)),
      format(Lang[101113], short(life)),
      format(Lang[101111], short(phyDef)),
      format(Lang[101112], short(magDef)),
      format(Lang[101114], rate(crtRat)),
      format(Lang[101115], rate(atcRat)),
      format(Lang[101116], rate(hitRat)),
      format(Lang[101117], rate(evdRat)),
      format(Lang[101118], rate(addDmg)),
      format(Lang[101119], rate(subDmg)),
      format(Lang[101120], speed),
      format(Lang[101121], rage),
    ];
    // Labels and texts match by index alone, so the labels must keep the order of the texts and
    // may not outnumber them.
    this.numbers.forEach((label, i) => {
      label.string = texts[i]!;
    });
  }

  /** What raises all attributes at once, by where it comes from. */
  private drawBonus({ place, team }: ShownHero): void {
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_GREEN: green } = ColorType;
    const parts: [caption: string, share: number | undefined][] = [
      [Lang[104330], attrData.getEquipAttr(place).allAttr],
      [Lang[104331], attrData.getHelpAttr(team)],
      [Lang[104332], attrData.getGemAttr(place).allAttr],
      [Lang[104333], attrData.getMagicAttr(place.magicList).allAttr],
    ];
    // Whole percents here, unlike rate: a share of 0.1234 reads +12% here and 12.34 there. A
    // missing share counts as 0 and still gets its entry.
    const text = parts.map(
      ([caption, share = 0]) => `<color=${white}>${caption}</c><color=${green}>+${nearest(100 * share)}%</c>`,
    );
    uiUtils.isLinkBoldRichText(this.bonus, text.join(`<color=${green}>、</c>`));
  }

  private drawSkills({ hero, team: { title } }: ShownHero): void {
    // Empty ids and ids without a row are dropped, but slot still counts from the full list, so
    // title and level stay with their skill. With ids [7, 0, 9] the last skill moves up to the
    // second cell and keeps the title and level of slot 2.
    const born = hero.xmlInfo.inbornSkillId.flatMap((id, slot) => {
      const xmlInfo = id ? modelData.getSkillXmlInfo(id) : undefined;
      const skillLevel = hero.skillLevel[slot] ?? 0;
      return xmlInfo ? { xmlInfo, levelLimit: titleOf(slot), title, skillLevel } : [];
    });
    this.skills.forEach((cell, i) => {
      cell.init(born[i], i);
    });
  }

  afterClose(): void {
    director.canvas.getChildByName('itemInfoLayer')?.destroy();
    this.callback?.();
  }
}
