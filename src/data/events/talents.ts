import type { Amount } from '../kit/costs';
import { readItems } from '../kit/textLists';
import modelData from '../modelData';
import type { TalentRewardRow } from '../rows';

/** Shots at a goal: each hits a pattern, which multiplies what the event gives. */

/** A shot takes one. */
export const CARD = 20_165;
const PRICE = 10_217;
/** What a shot gives, by the group of rewards that runs. */
const bases = [10_218, 10_227, 10_228, 10_254, 10_255];

const config = (id = 0): Amount | undefined => readItems(String(modelData.getConfigById(id)?.value ?? ''))[0];

/** Diamonds for a card. */
export const cardPrice = (): number => config(PRICE)?.num ?? 0;
export const baseOf = (group: number): Amount | undefined => config(bases[group - 1]);
/** The patterns of a group, the finest first. */
export const patternsOf = (group: number): TalentRewardRow[] =>
  modelData.getTalentRewardByDate(group).toReversed();
