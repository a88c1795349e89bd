import config from '~/boot/config';
import { type AttrLine, decimals } from '~/data/attr/lines';
import ShownHero from '~/data/attr/ShownHero';
import { growth } from '~/data/growth';
import { player } from '~/data/growth/player';
import modelData from '~/data/modelData';
import type { GeneralShieldRow } from '~/data/rows';
import type HeroVo from '~/data/vo/HeroVo';
import type TeamVo from '~/data/vo/TeamVo';
import { Component, type Digits, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import type Attributes from '~/ui/kit/Attributes';
import type GrowthStep from '~/ui/kit/GrowthStep';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type ShieldRing from './ShieldRing';
import { endingOf } from './ShieldRing';

const { shield } = growth;

/** From this level of the player on many steps are taken at once. */
const MANY_FROM = 100;
/** The offer of shards and cores in the panel of missing things, and the gift that holds them. */
const offers = { 20100: 18, 20101: 18 };
const GIFT = 7;
const RATE = 10_000;

const name = (text: string): string => text.replace('：', '');
const told = ({ maxValue, shieldRate }: GeneralShieldRow): AttrLine[] => [
  { name: name(Lang[102143]), value: maxValue },
  { name: name(Lang[102144]), value: decimals(2)(shieldRate / RATE) },
];

/** The shield of a hero: the player's own, which can be woken and raised, or another's to look at. */
export default class ShieldUI extends Component {
  ring!: ShieldRing;
  /** Behind the ring: before and after the shield has been woken. */
  grounds: Node[] = [];
  phase!: Digits;
  power!: Digits;
  rows!: Attributes;
  /** In place of values before the shield has been woken. */
  tip!: Node;
  step!: GrowthStep;
  maxNode!: Node;
  /** Said of another player's hero. */
  note!: Node;
  more!: Node;
  private team?: TeamVo;
  private location = 0;
  private callback?: () => void;

  init(team?: TeamVo, location = 0, callback?: () => void): void {
    Object.assign(this, { team, location, callback });
  }

  start(): void {
    this.step.price!.quick = offers;
    this.step.price!.left = () => gameContext.closePanel(this.node);
    this.draw();
  }

  private draw(hasGrown = false): void {
    const { team, location, ring, step } = this;
    const shown = team ? ShownHero.of(team, location) : ShownHero.standing(location);
    if (!shown) return;
    const { hero, power } = shown;
    const level = hero.shieldLv;
    const now = modelData.getGeneralShieldsById(level);
    if (!now) return;
    const next = modelData.getGeneralShieldsById(level + 1);
    const isAwake = level > 0;
    this.grounds.forEach((ground, i) => {
      ground.active = isAwake === !!i;
    });
    ring.show(now, next ?? now);
    this.phase.text = isAwake ? `${now.heroId}-` : '';
    this.power.text = `-${power}`;
    this.rows.node.active = isAwake;
    this.tip.active = !isAwake;
    const after = next ? told(next) : told(now).map(line => ({ ...line, value: 'MAX' }));
    this.rows.show(isAwake ? told(now) : [], team ? undefined : after, hasGrown);
    this.note.active = !!team;
    this.maxNode.active = !team && !next;
    this.more.active = !team && !config.isAudit;
    step.node.active = !team && !!next;
    if (!team && next) this.offer(hero, now, next);
  }

  private offer(hero: HeroVo, now: GeneralShieldRow, next: GeneralShieldRow): void {
    const { step } = this;
    const isAwake = hero.shieldLv > 0;
    const closes = isAwake && endingOf(now, next) === 'ring';
    step.show({
      way: shield,
      thing: hero,
      caption: isAwake ? (closes ? Lang[102141] : Lang[102140]) : Lang[101190],
      hasMany: isAwake && !closes && player.level >= MANY_FROM,
      send: many => ['generalShieldLevelUp', many ? { id: hero.id, type: 1 } : { id: hero.id }],
      toasts: { [-1]: Lang[101203], [-2]: Lang[102147] },
      // The new strength is told when the movement is over
      quiet: true,
      redraw: () => {
        const over = () => {
          if (!this.isValid) return;
          tellGrowth();
          this.draw(true);
        };
        if (isAwake) this.ring.run(now, next, over);
        else uicreator.showShieldActivateUI(over);
      },
    });
  }

  getMore(): void {
    uicreator.showActiveUI(41, () => this.isValid && this.draw(), 40, GIFT);
  }

  afterClose(): void {
    this.callback?.();
  }
}
