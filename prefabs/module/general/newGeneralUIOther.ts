/*
 * Shows the heroes of another player in the arrangement of newGeneralUI, but for looking: there
 * are no tabs, no otherNode for growth pages, and no buttons under the figure. The player's name
 * stands as the title.
 */
import { prefab } from '~/engine';
import type GeneralCommonUse from '~/heroes/GeneralCommonUse';
import { sheetFacts, sheetFigure, sheetGear, sheetGrounds } from '~/heroes/HeroSheet';
import { signsOfOthers } from '~/heroes/hubSigns';
import NewGeneralUIOther from '~/heroes/NewGeneralUIOther';
import { column, flow, page, row, use } from '~/ui/kit';
import { sign } from './hubSign';
import newGeneralEquipItem from './newGeneralEquipItem';
import topChoiceItem from './topChoiceItem';

/**
 * The two signs are given no red number, unlike their twins in newGeneralUI, but they keep the
 * press numbers 7 and 6, which reach this component's own btnHandler.
 */
export default prefab(
  NewGeneralUIOther,
  page<NewGeneralUIOther>(
    '',
    { title: 'playerName', pad: [10, 12, 16, 12], gap: 6, behind: sheetGrounds() },
    row(
      { h: 92, gap: 7 },
      ...[0, 1, 2, 3, 4].map(() =>
        use<NewGeneralUIOther, GeneralCommonUse>('topCells[]', () => topChoiceItem),
      ),
      sign({ press: 7, text: '阵型', icon: 'team' }),
      sign({ press: 6, text: '助战', icon: 'assistant' }),
    ),
    sheetGear(() => newGeneralEquipItem, sheetFigure()),
    column<NewGeneralUIOther>(
      { h: 244, gap: 8, pad: [10, 0, 0, 0], align: 'center' },
      flow<NewGeneralUIOther>({ name: 'signRow', gap: 6, h: 90 }, ...signsOfOthers.map(sign)),
      sheetFacts(),
    ),
  ),
);
