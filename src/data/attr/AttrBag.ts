/** Attributes in the groups in which they are summed and listed. The order matters to lists. */
export const baseAttrs = ['phyAtk', 'magAtk', 'phyDef', 'magDef', 'hpMax'] as const;
export const rateAttrs = [
  'hitRat',
  'evdRat',
  'crtRat',
  'atcRat',
  'addDmg',
  'subDmg',
  'skillAddDmg',
  'skillSubDmg',
  'crtDmg',
  'crtSubDmg',
  'parryRat',
  'refRat',
] as const;
/** All that a hero's row, a pet or a dragon ball can give. */
export const allAttrs = [...baseAttrs, ...rateAttrs, 'rage'] as const;

export type BaseAttr = (typeof baseAttrs)[number];
export type Attr = (typeof allAttrs)[number];

const bases: ReadonlySet<string> = new Set(baseAttrs);
const rates: ReadonlySet<string> = new Set(rateAttrs);
/** Percentage → the base attribute that it raises. */
const raised = new Map(baseAttrs.map(name => [`${name}_R`, name]));

export const isBaseAttr = (name: string): name is BaseAttr => bases.has(name);
export const isRateProp = (name: string): boolean => rates.has(name);

/** The attributes that tables name by number. */
const byId: { [id: string]: string | undefined } = {
  10021: 'rage',
  10022: 'phyAtk',
  10024: 'phyAtk_R',
  10025: 'phyDef',
  10027: 'phyDef_R',
  10028: 'magAtk',
  10030: 'magAtk_R',
  10031: 'magDef',
  10033: 'magDef_R',
  10034: 'addDmg',
  10035: 'subDmg',
  10036: 'atcRat',
  10037: 'crtRat',
  10038: 'crtDmg',
  10039: 'hitRat',
  10040: 'evdRat',
  10041: 'hpMax',
  10044: 'healerR',
  10045: 'hpMax_R',
  10047: 'skillAddDmg',
  10048: 'skillSubDmg',
  10049: 'crtSubDmg',
  10050: 'parryRat',
  10051: 'refRat',
  20000: 'allAttr',
};

/** The field of an attribute number; one that no attribute has names nothing. */
export const attrOfId = (id: number | string): string | undefined => byId[id];

type Fields = Record<string, number | undefined>;

/** Attributes of one source, or a hero's totals. Rates and percentages are fractions: 0.05 is 5 %. */
export default class AttrBag {
  phyAtk = 0;
  magAtk = 0;
  phyDef = 0;
  magDef = 0;
  hpMax = 0;
  hitRat = 0;
  evdRat = 0;
  crtRat = 0;
  atcRat = 0;
  addDmg = 0;
  subDmg = 0;
  speed = 0;
  rage = 0;
  skillAddDmg = 0;
  skillSubDmg = 0;
  crtDmg = 0;
  crtSubDmg = 0;
  parryRat = 0;
  refRat = 0;
  phyAtk_R = 0;
  phyDef_R = 0;
  magAtk_R = 0;
  magDef_R = 0;
  hpMax_R = 0;
  /** A percentage on all base attributes, kept to be shown: it is in their own percentages already. */
  allAttr = 0;
  /** Base attribute → its percentage, for those that have got one. */
  readonly addPulEffectMap: { [base: string]: number | undefined } = {};

  set(name: string, value: number): void {
    (this as unknown as Fields)[name] = value;
    const base = raised.get(name);
    if (base) this.addPulEffectMap[base] = value;
  }

  /** Adds to a field, or multiplies it. A share for all attributes raises each of them. */
  add(name: string, value: number, multiply = false): void {
    if (name === 'addPulEffectMap') return;
    if (name === 'allAttr') this.raiseAll(value);
    const held = (this as unknown as Fields)[name] ?? 0;
    this.set(name, multiply ? held * value : held + value);
  }

  /** Raises the percentage of a base attribute. */
  addPul(name: string, value: number): void {
    const field = `${name}_R`;
    this.set(field, ((this as unknown as Fields)[field] ?? 0) + value);
  }

  raiseAll(value: number): void {
    for (const name of baseAttrs) this.addPul(name, value);
  }

  /** Adds every entry of a table's attributes. */
  addEach(attributes: { readonly [name: string]: number | undefined } | undefined, times = 1): void {
    for (const name in attributes) this.add(name, (Number(attributes[name]) || 0) * times);
  }

  /** Adds another record's field. */
  attrCount(source: AttrBag, name: Attr): void {
    const value = source[name];
    if (value) this[name] += value;
  }

  getAtk(): number {
    return Math.max(this.phyAtk, this.magAtk);
  }

  getDef(): number {
    return this.phyAtk > this.magAtk ? this.phyDef : this.magDef;
  }

  isRateProp(name: string): boolean {
    return isRateProp(name);
  }
}
