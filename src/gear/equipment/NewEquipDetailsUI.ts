/*
 * Draws the details of one piece of equipment: its base attributes in the pane, its description
 * and, where a row is found for its suit, the pieces of that suit and the bonuses they bring. init
 * only stores the piece and start draws from it, so init has to come first. The bonus texts are
 * built apart from the nodes, from the suit row and the number of pieces worn, and are then laid
 * over the rows that the panel already holds.
 */
import attrData from '~/data/attr/AttrData';
import { readLine } from '~/data/attr/lines';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { EquipSuitRow } from '~/data/rows';
import type EquipVo from '~/data/vo/EquipVo';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import { fillGrid } from '~/ui/kit/grid';
import type ThingPane from '~/ui/kit/ThingPane';
import { ownedThing } from '~/ui/kit/things';
import type tableView from '~/ui/list/tableView';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type EquipDetailsItem from './EquipDetailsItem';

/** Attributes of a bonus beside one another. */
const BESIDE = 2;

interface Bonus {
  text: string;
  /** Enough of the suit is worn. */
  works: boolean;
}

/** The bonuses of a suit in lines, each with the pieces that it needs. */
export function bonusLines({ effect }: EquipSuitRow, worn: number): Bonus[] {
  return effect.flatMap(([pieces, attributes]) => {
    const told = uiUtils.returnShowAttr(attributes, 1, 0, true, 1, true).map(({ key, value }) => key + value);
    // Two attributes share a line, so three make ceil(3 / 2) = 2 lines, and both repeat the count
    // of pieces. At least 1 keeps a bonus without attributes in the list, as a line with the count
    // alone.
    const lines = Math.max(1, Math.ceil(told.length / BESIDE));
    return Array.from({ length: lines }, (_, i) => ({
      text: [format(Lang[101090], pieces), ...told.slice(i * BESIDE, (i + 1) * BESIDE)].join('   '),
      works: worn >= pieces,
    }));
  });
}

/** All about one piece of equipment: what it gives as it is, and the suit that it belongs to. */
export default class NewEquipDetailsUI extends Component {
  pane!: ThingPane;
  descT!: Label;
  /** Everything about the suit. */
  suit!: Node;
  suitName!: Label;
  pieces!: tableView<EquipDetailsItem>;
  bonuses: Node[] = [];
  marks: Sprite[] = [];
  bonusTexts: Label[] = [];
  private dataVo!: EquipVo;

  init(equip: EquipVo): void {
    this.dataVo = equip;
  }

  start(): void {
    const { dataVo: equip } = this;
    const { name, star, desc, suitId } = equip.xmlInfo;
    const told = attrData.converAttr2DescStr(attrData.getEquipBaseAttr([equip]), true).flatMap(readLine);
    // Without base attributes the pane still gets one line, with 0%.
    const lines = told.length ? told : [{ name: Lang[100119], value: '0%' }];
    this.pane.show(ownedThing(equip), { name, stars: star, lines });
    this.descT.string = desc;
    const suit = modelData.getEquipSuitsById(suitId);
    this.suit.active = !!suit;
    if (suit) this.drawSuit(suit);
  }

  private drawSuit(suit: EquipSuitRow): void {
    const array = packageData.getFetter(this.dataVo);
    // The grid gets the whole array, but only entries with a state count towards the bonuses.
    const worn = array.filter(({ state }) => state).length;
    this.suitName.string = suit.name;
    fillGrid(this.pieces, { array }, [3, 2]);
    const lines = bonusLines(suit, worn);
    // Goes over the rows, not the lines, so that rows left over are hidden. Marks and texts run
    // parallel to the rows and need an entry at the same index.
    this.bonuses.forEach((row, i) => {
      const line = lines[i];
      row.active = !!line;
      if (!line) return;
      this.marks[i]!.setFrame('ui', line.works ? 'star' : 'starOff');
      this.bonusTexts[i]!.string = line.text;
      this.bonusTexts[i]!.node.color = line.works ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    });
  }
}
