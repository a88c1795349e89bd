import gameLoader from '~/data/loading/gameLoader';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import {
  Component,
  type Label,
  Layout,
  type Name,
  type Node,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { showheroHeadAndLabel } from '../badges';
import audioPlayer from '../sound/audioPlayer';
import { magicExplicit } from '../tools/commonUtil/heroEffects';
import { column, flow, label, sprite, use } from './blocks';
import { perLook } from './perLook';

interface Look {
  /** Frames of the row in which the hero fights: "main_site_front", "site_position_front", "big_front". */
  badge?: 'main_site_' | 'site_position_' | 'big_';
  /** Size of the figure. */
  size?: number;
  /** Heard when the hero panel shows another hero than before, each time, or not at all. */
  voice?: 'new' | 'always' | 'never';
}

const ROWS = ['', 'front', 'middle', 'back'];
const NAME = 34;
/** Height of a figure's middle. */
const MIDDLE = 80;

/** Who a panel is about: name, rank, the row it fights in, and the figure with its voice. */
export default class HeroHeader extends Component {
  heroName!: Label;
  rank!: Sprite;
  site!: Sprite;
  /** Row, name and rank; it gets smaller where it is too long. */
  title!: Node;
  /** The figure stands on it. */
  heroIcon!: Node;
  look: Look = {};
  private figure = '';
  private voice?: number;

  show(hero: HeroVo): void {
    const { badge = 'main_site_' } = this.look;
    const { name, generalRank, rarity, type2 } = hero.xmlInfo;
    const { intensifyLevel, reincarnateLevel } = hero;
    // By its own levels: the id of another player's hero may be that of one in the bag
    this.heroName.string = packageData.getGeneralName(name, undefined, intensifyLevel, reincarnateLevel);
    showheroHeadAndLabel(rarity, this.heroName, generalRank);
    this.rank.setFrame('newGeneralAtlas', `generalRank_${generalRank}`);
    this.site.setFrame('newGeneralAtlas', badge + (ROWS[type2] ?? ''));
    this.fit();
    this.showFigure(hero);
  }

  private fit(): void {
    const { title, node } = this;
    const layout = title.getComponent(Layout)!;
    layout.resize = true;
    layout.updateNow();
    title.scale = Math.min(1, node.width / title.width);
  }

  /** The figure stays while it would look the same. */
  private showFigure(hero: HeroVo): void {
    const figure = `${hero.xmlInfo.model} ${Math.min(4, hero.reincarnateLevel)}`;
    if (figure === this.figure) return;
    this.figure = figure;
    this.hush();
    magicExplicit(hero, this.heroIcon, () => this.speak(hero.xmlInfo.model), false, this.look.size);
  }

  private speak(model: number | string): void {
    const { voice = 'new' } = this.look;
    const panel = stanceData.newGeneralUI;
    if (!this.running) {
      // Drawn ahead: whoever opens the panel sees the figure come, and is greeted
      this.figure = '';
      return;
    }
    if (voice === 'never') return;
    if (voice === 'new' && (!panel || panel.model === model)) return;
    if (panel) panel.model = model;
    const sound = modelData.getModelXmlInfo(Number(model))?.Sound;
    if (sound)
      audioPlayer.loadSound(`Sound/${sound}`, clip => {
        this.voice = audioPlayer.playEffect(clip);
      });
  }

  private hush(): void {
    audioPlayer.stopEffect(this.voice);
    this.voice = undefined;
  }

  /** Light round the figure, for a step that succeeded. One that still plays goes on. */
  shine(effect = 'effect_heroLvUp'): void {
    if (this.node.getChildByName(effect)) return;
    gameLoader.loadSpine(`vfx/${effect}`, this.node, true, 9, '', false, true, light => {
      light.setPosition(this.heroIcon.x, this.heroIcon.y + MIDDLE);
    });
  }

  onDisable(): void {
    this.hush();
    this.heroIcon.clear();
    this.figure = '';
  }
}

const headerPrefab = perLook(({ w, h }: { w: number; h: number }) =>
  prefab(
    HeroHeader,
    column(
      { w, h },
      column({ name: 'heroIcon', w: 0, h: 0, at: { left: w / 2, top: h - 24 } }),
      flow(
        { name: 'title', gap: 8, h: NAME, justify: 'center', at: { left: 0, right: 0, top: 0 } },
        sprite('site', ''),
        label('heroName', '', { size: 26 }),
        sprite('rank', ''),
      ),
    ),
  ),
);

/**
 * A hero in its place, with the feet near the lower edge: `this.header.show(hero)`.
 */
export function heroHeader<C>(
  name: Name<C, HeroHeader>,
  {
    w = 360,
    h = 260,
    badge,
    size,
    voice,
    ...box
  }: Omit<Options, 'w' | 'h'> & Look & { w?: number; h?: number } = {},
): Tree<C> {
  return use<C, HeroHeader>(
    name,
    () => headerPrefab({ w, h }),
    box,
    made => {
      made.look = { badge, size, voice };
    },
  );
}
