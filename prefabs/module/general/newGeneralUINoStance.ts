import { prefab } from '~/engine';
import { sheetFacts, sheetFigure, sheetGrounds } from '~/heroes/HeroSheet';
import NewGeneralUINoStance from '~/heroes/NewGeneralUINoStance';
import { column, page, tabs } from '~/ui/kit';
import Lang from '~/words/Lang';

const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

export default prefab(
  NewGeneralUINoStance,
  page<NewGeneralUINoStance>(
    '',
    { underBar: true, close: 'close', pad: [10, 12, 0, 12], gap: 6, behind: sheetGrounds() },
    // The pages of growth are made for the room that the formation's hero panel gives them
    column({ h: 92 }),
    column<NewGeneralUINoStance>(
      { grow: 1 },
      column<NewGeneralUINoStance>(
        { name: 'showNode', ...full },
        // The figure stands on the ground's ring
        sheetFigure(column({ h: 90 })),
        column({ h: 150, pad: [10, 0, 0, 0], align: 'center' }, sheetFacts()),
      ),
      column<NewGeneralUINoStance>({ name: 'otherNode', ...full }),
    ),
    tabs('tabs', [Lang[101396], Lang[101151], Lang[101397], Lang[101398], Lang[101399]], 'btnHandler'),
  ),
);
