/*
 * Lays out the finals page: tabs on top, a middle part where the brackets and the single bout lie
 * over one another, and a countdown below. Only the bracket of eight starts visible; the component
 * picks what to show by hiding and showing named nodes.
 */
import PeakBattlePeakUI from '~/contests/peakBattle/PeakBattlePeakUI';
import { bout } from '~/contests/tournament/Bout';
import { bracket } from '~/contests/tournament/Bracket';
import { namePlate } from '~/contests/tournament/NamePlate';
import { prefab } from '~/engine';
import { button, column, label, list, page, row, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Shared by both brackets, so that stakes and replays reach the same two methods whichever is
 * shown.
 */
const tree = { cell: namePlate, stake: 'btn_guess', replay: 'btn_vedio' } as const;
/**
 * Lets each view fill the middle part and centre its content, without pushing the others down.
 */
const middle = { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' } as const;

/**
 * The guess log and line-up buttons have the same place, left 224, and both start hidden, so
 * showing one must go with hiding the other.
 */
export default prefab(
  PeakBattlePeakUI,
  page(
    '',
    { underBar: true, ground: 'bg/peakBattle/peak22_bg', pad: [8, 16], gap: 6 },
    row(
      { h: 52, justify: 'center' },
      list('tabs', 'module/peakBattle/peakBattlePeakTittleItem', { across: true }),
    ),
    column(
      { grow: 1 },
      column(middle, bracket('eight', { form: 'eight', ...tree })),
      column(middle, bracket('four', { form: 'four', hidden: true, ...tree })),
      column({ name: 'boutPage', hidden: true, ...middle }, bout('bout', { lineUp: 5, stakes: true })),
      nothing('nobody', Lang[102072], { icon: 'sign/fight' }),
      row(
        { at: { left: 0, right: 0, bottom: 8 }, h: 60, justify: 'center' },
        button('@guessLog', Lang[102009], 'btn_myGuessLog', {
          look: 'Blue',
          hidden: true,
          at: { left: 224, top: 0 },
          w: 160,
        }),
        button('@lineUpButton', '更新阵容', 'btn_exchangeZhenRong', {
          look: 'Blue',
          hidden: true,
          at: { left: 224, top: 0 },
          w: 160,
        }),
      ),
    ),
    skin(
      'panelInset',
      { h: 56, align: 'center', justify: 'center' },
      label('', Lang[102023], { size: 18, align: 'center' }),
      row({ w: 250, h: 28 }, timeLine('time', Lang[102024], { size: 18 })),
    ),
  ),
);
