/*
 * Turns attribute keys into words, with one set for plain numbers and one for percentages. Both
 * sets are functions, so Lang is read at each call and not when the module loads.
 */
import Lang, { type TextId } from '~/words/Lang';

/** Names of attributes, by their key. */
export interface AttributeLabels {
  /**
   * A key outside the set gives undefined, which the reader has to allow for.
   */
  dic: { readonly [attribute: string]: string | undefined };
}

/**
 * Swaps each text id for its text: phyAtk with 100019 becomes phyAtk with Lang[100019].
 */
const named = (texts: { [attribute: string]: TextId }): AttributeLabels => ({
  dic: Object.fromEntries(Object.entries(texts).map(([attribute, text]) => [attribute, Lang[text]])),
});

/** Attributes shown as plain numbers. */
export const flatLabels = (): AttributeLabels =>
  named({
    phyAtk: 100019,
    phyDef: 100020,
    magDef: 100021,
    hpMax: 100093,
    rage: 100029,
    subSp: 104157,
    subRage: 104157,
  });

/** Attributes shown as percentages. */
export const rateLabels = (): AttributeLabels =>
  named({
    hitRat: 100023,
    evdRat: 100024,
    crtRat: 100025,
    atcRat: 100026,
    addDmg: 100027,
    subDmg: 100028,
    phyAtk_R: 100122,
    phyDef_R: 100123,
    magDef_R: 100125,
    crtDmg: 100126,
    hpMax_R: 100127,
    allAttr: 100128,
    skillAddDmg: 104238,
    skillSubDmg: 104239,
  });
