/*
 * Builds one mail of the mailbox list: a heading line, the wrapped text, the attachments at the
 * bottom left and the actions at the bottom right. The attachments and actions are placed from the
 * card's edges, so a long text doesn't push them down but can run under them. The script MailItem
 * gets four reward cells under the one name 'rewards[]'.
 */
import { prefab } from '~/engine';
import MailItem from '~/social/mailItem';
import { button, column, flow, label, row, skin, use } from '~/ui/kit';
import { BETWEEN } from '~/ui/kit/places';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';
import reward from '../../cell/emailItemItem';

/**
 * Height of the card itself. The outer column adds BETWEEN to it, which gives the space to the
 * next mail.
 */
const HEIGHT = 236;
/**
 * One entry for each reward cell; the values aren't used, just their number.
 */
const REWARDS = [0, 1, 2, 3];
/**
 * Size shared by both buttons. Delete spans 14 to 66 from the bottom (14 + 52) and award starts at
 * 72, so a taller button would close the 6 between them.
 */
const action = { w: 132, h: 52, size: 24 } as const;

/**
 * The stamp takes the same corner as the award button, so the two are meant to be shown in turn.
 */
export default prefab(
  MailItem,
  column(
    { w: 608, h: HEIGHT + BETWEEN },
    skin(
      'card',
      { h: HEIGHT, pad: [12, 16], gap: 2 },
      row(
        { h: 30, align: 'center' },
        flow(
          { grow: 1, justify: 'start', gap: 10, align: 'center' },
          label('title', '', { size: 22, quality: 5 }),
          label('under', '', { size: 18, quality: 3 }),
          skin(
            'tag',
            { name: 'newicon', w: 48, h: 26, justify: 'center', align: 'center' },
            label('', '新', { size: 16 }),
          ),
        ),
        label('time', '', { size: 18, color: 0xb5c0dd, align: 'right' }),
      ),
      label('text', '', { size: 20, wrap: true, w: 576, anchor: [0, 1] }),
      row(
        { name: 'attachments', at: { left: 16, bottom: 10 }, align: 'center' },
        label('', Lang[101815], { size: 18, margin: [0, 0, 12, 0] }),
        REWARDS.map(() => use('rewards[]', () => reward)),
      ),
      button('@award', Lang[100350], 'btn_Award', { ...action, at: { right: 16, bottom: 72 } }),
      stamp('已领取', { name: 'yilingqu', at: { right: 16, bottom: 72 } }),
      button('', Lang[101816], 'btn_Delete', { ...action, look: 'Blue', at: { right: 16, bottom: 14 } }),
    ),
  ),
);
