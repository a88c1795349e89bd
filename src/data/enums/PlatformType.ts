const numbers = {
  /** Sign-in by an id alone, for development. */
  local: 0,
  wanba: 1,
  miniGame: 11,
  ostrelH5: 9,
  miniprogram: 20,
  ostrelApp: 10,
  dorvGame: 22,
  rIrid: 12,
  p_7vb: 13,
} as const;

/** The channels: a name gives its number, a number its name, which rows of charges carry too. */
const PlatformType = {
  ...numbers,
  ...Object.fromEntries(Object.entries(numbers).map(([name, number]) => [number, name])),
} as typeof numbers & { readonly [number: number]: keyof typeof numbers | undefined };

export default PlatformType;
