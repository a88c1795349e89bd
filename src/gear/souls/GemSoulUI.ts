/*
 * Shows the gem souls of one place of the formation and lets the player wake or raise the chosen
 * one. A tap changes the chosen position and draws everything again. Drawing reads the souls anew
 * from the slots, decides whether the chosen one waits, can take a step or is at its top, and
 * hands a possible step to the shared step control. Once that step succeeds the panel is drawn
 * again, so the next offer is built from the new soul id.
 */
import { type AttrLine, attrLines, cut, readLine, upward } from '~/data/attr/lines';
import { slots } from '~/data/bag/formation';
import { canGrow, growth } from '~/data/growth';
import type { GemSoul } from '~/data/growth/gear';
import { player } from '~/data/growth/player';
import modelData from '~/data/modelData';
import type { GemSoulRow } from '~/data/rows';
import stanceData from '~/data/stanceData';
import { Component, call, delay, fadeOut, moveTo, type Node, sequence } from '~/engine';
import { closePanel } from '~/ui/kit';
import type Attributes from '~/ui/kit/Attributes';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type { Thing } from '~/ui/kit/ItemFace';
import type SlotCell from '~/ui/kit/SlotCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const { gemSoul } = growth;

/** Names by position, with and without a level, and the colour of the ground. */
const kinds = [
  { levelled: Lang[104145], plain: Lang[104149], borderColor: 7 },
  { levelled: Lang[104146], plain: Lang[104150], borderColor: 5 },
  { levelled: Lang[104147], plain: Lang[104151], borderColor: 3 },
  { levelled: Lang[104148], plain: Lang[104152], borderColor: 2 },
];

const linesOf = ({ level, prop }: GemSoulRow): AttrLine[] => [
  ...readLine(format(Lang[104153], level)),
  ...attrLines(prop, { flat: cut, rate: upward }),
];

/** The souls of the gems that a place of the formation has, one of each kind. */
export default class GemSoulUI extends Component {
  /**
   * The index is the soul's position, the same as in kinds and in the slot's gemSoul.
   */
  souls: SlotCell[] = [];
  rows!: Attributes;
  step!: GrowthStep;
  /** What a soul waits for that can't be woken yet. */
  waits!: Node;
  maxNode!: Node;
  /** Rises when a soul wakes. */
  woken!: Node;
  private location = 0;
  private chosen = 0;
  private fatherUI?: { refreshCount(): void };

  /** The panel below shows what has changed once this one closes. */
  init(fatherUI: { refreshCount(): void } | undefined, location = 0): void {
    Object.assign(this, { fatherUI, location });
  }

  start(): void {
    this.souls.forEach((slot, position) => {
      slot.taps = [
        () => {
          this.chosen = position;
          this.draw();
        },
      ];
    });
    this.step.price!.left = () => closePanel(this);
    this.draw();
  }

  /**
   * An id of -1 stands for a soul not yet woken, and also for a place without a slot. Any id from
   * 0 up counts as awake.
   */
  private soulAt = (position: number): GemSoul => ({
    position,
    id: slots.find(this.location)?.gemSoul[position] ?? -1,
  });

  /**
   * stanceData counts the souls from 1, so position 3 asks for 4.
   */
  private canWake = ({ id, position }: GemSoul): boolean =>
    id < 0 && stanceData.getGemSoulActive(position + 1);

  /**
   * The name carries a level only above 0; a dormant soul, or one without a row, gets the plain
   * name. Grey goes with border colour 0, whatever the kind.
   */
  private faceOf({ id, position }: GemSoul): Thing {
    const { levelled, plain, borderColor } = kinds[position]!;
    const level = modelData.getGemSoulById(id)?.level ?? 0;
    const icon = `tavrin_gem/gemSoulItem_${position + 1}`;
    const grey = id < 0;
    const soul = level > 0 ? format(levelled, level) : plain;
    return { info: { id: 0, name: soul, icon, borderColor: grey ? 0 : borderColor }, grey };
  }

  private draw(hasGrown = false): void {
    this.souls.forEach((slot, position) => {
      const soul = this.soulAt(position);
      slot.show({
        thing: this.faceOf(soul),
        chosen: position === this.chosen,
        dot: this.canWake(soul) || (soul.id >= 0 && canGrow(gemSoul, soul, player)),
      });
    });
    const soul = this.soulAt(this.chosen);
    const isAwake = soul.id >= 0;
    // A dormant soul has no id to look up, so its row is found by position.
    const row = isAwake ? modelData.getGemSoulById(soul.id) : modelData.getGemSoulByPos(this.chosen, 0);
    // No row under nextLevelId means the top is reached. A dormant soul has no next either, so
    // only its own values are shown.
    const next = isAwake ? modelData.getGemSoulById(row?.nextLevelId ?? 0) : undefined;
    this.rows.show(row ? linesOf(row) : [], next ? linesOf(next) : undefined, hasGrown);
    // Just one of the three nodes is active: waits for a dormant soul that can't be woken, maxNode
    // for an awake one without a next row, and the step in all other cases.
    this.waits.active = !isAwake && !this.canWake(soul);
    this.maxNode.active = isAwake && !next;
    this.step.node.active = this.canWake(soul) || !!next;
    if (this.step.node.active) this.offer(soul, isAwake);
  }

  /**
   * Waking passes an empty list as its price, while raising leaves the price undefined. The dot is
   * set just for waking.
   */
  private offer(soul: GemSoul, isAwake: boolean): void {
    this.step.show({
      way: gemSoul,
      thing: soul,
      price: isAwake ? undefined : { items: [] },
      caption: isAwake ? Lang[104136] : Lang[104137],
      dot: !isAwake,
      send: () => ['gemSoulLevelUp', { stanceLocation: this.location, gemSoulLocation: soul.position }],
      toasts: { [-1]: Lang[104138], [-2]: Lang[104139], [-3]: Lang[104140], [-4]: Lang[104141] },
      // isAwake is the state before the press, so false here means that the soul has just been
      // woken. draw(true) comes first and replaces this offer with one for the new id.
      redraw: () => {
        this.draw(true);
        if (!isAwake) this.rise();
      },
    });
  }

  private rise(): void {
    const { woken } = this;
    // A rise still running from another soul would hide the node in the middle of this one.
    woken.stopAllActions();
    woken.setPosition(0, 80);
    // The last fadeOut left the node transparent, so being active alone would not show it.
    Object.assign(woken, { active: true, opacity: 255 });
    const over = () => {
      woken.active = false;
    };
    // Lasts 0.5 + 0.3 + 1 = 1.8 seconds and hides the node at the end.
    woken.runAction(sequence(moveTo(0.5, 0, 160), delay(0.3), fadeOut(1), call(over)));
  }

  afterClose(): void {
    this.fatherUI?.refreshCount();
  }
}
