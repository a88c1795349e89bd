import type { threeCountriesInfoActivityBack } from '~/net/messages.generated';
import { configured } from '../configured';
import { Claim, claimOf } from '../kit/ladder';
import modelData from '../modelData';
import type { ThreeCountriesRow } from '../rows';

/** Draws for who spends diamonds: twelve prizes, and boxes for the points that each draw brings. */

/** Places of the ring. */
const PRIZES = 12;
/** Their boxes follow, by the number of the first. */
export const FIRST_BOX = 13;

const rows = (): ThreeCountriesRow[] => Object.values(modelData.getAllThreeKindomItem() ?? {});
export const treasurePrizes = (): ThreeCountriesRow[] => rows().filter(({ id }) => id <= PRIZES);
export const treasureBoxes = (): ThreeCountriesRow[] => rows().filter(({ type }) => type === 2);

/** Diamonds spent on a day for a draw, points of a draw, and the most draws of the event. */
export const perDraw = (): number => configured(10_222);
export const pointsOf = (): number => configured(10_223);
export const mostDraws = (): number => configured(10_224);

type Told = Partial<Pick<threeCountriesInfoActivityBack, 'score' | 'box' | 'nums'>>;

/** How each box stands. */
export const boxStates = ({ score = 0, box = [] }: Told): Claim[] =>
  treasureBoxes().map(({ scorc }, i) => claimOf(score, scorc, box[i] === 1));

/** A draw or a box waits. */
export const hasTreasure = (told: Told): boolean =>
  (told.nums ?? 0) > 0 || boxStates(told).includes(Claim.Ready);
