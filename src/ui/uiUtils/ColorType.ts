/**
 * The colours of the game's texts. Plain names colour a node, `RICH_` names stand in the markup of rich texts
 * just as they are written here.
 */
class ColorType {
  /** Display version: picks the font of styled labels. */
  _VersionType = 1;

  // Common texts: grey at rest, white as a rule, its dark outline, then the colours of quality 2 to 7.
  TAVRIN_GRAY = 0xb5b4af;
  RICH_TAVRIN_GRAY = '#B5B4AF';
  TAVRIN_WHITE = 0xe7e5dd;
  RICH_TAVRIN_WHITE = '#E7E5DD';
  TAVRIN_BORDER = 0x280f0f;
  RICH_TAVRIN_BORDER = '#280F0F';
  TAVRIN_GREEN = 0x64ed88;
  RICH_TAVRIN_GREEN = '#64ED88';
  TAVRIN_BLUE = 0x67f6fe;
  RICH_TAVRIN_BLUE = '#67F6Fe';
  TAVRIN_PINK = 0xd268ec;
  RICH_TAVRIN_PINK = '#D268EC';
  TAVRIN_YELLOW = 0xeabf58;
  RICH_TAVRIN_YELLOW = '#EABF58';
  TAVRIN_ORANGE = 0xf07757;
  RICH_TAVRIN_ORANGE = '#F07757';
  TAVRIN_RED = 0xee4545;
  RICH_TAVRIN_RED = '#EE4545';

  // Fixed roles: tabs, buttons, titles.
  SPECIAL_TOGGLE_LIGHT = 0xfbfffe;
  RICH_SPECIAL_TOGGLE_LIGHT = '#FBFFFE';
  SPECIAL_TOGGLE_LIGHT_BORDER = 0xb67726;
  RICH_SPECIAL_TOGGLE_LIGHT_BORDER = '#B67726';
  SPECIAL_TOGGLE_DARK = 0xc0b3ac;
  RICH_SPECIAL_TOGGLE_DARK = '#C0B3AC';
  SPECIAL_TOGGLE_DARK_BORDER = 0x51320b;
  RICH_SPECIAL_TOGGLE_DARK_BORDER = '#51320B';
  SPECIAL_GREEN = 0x16801b;
  RICH_SPECIAL_GREEN = '#16801B';
  SPECIAL_GRAY = 0xb5b4af;
  RICH_SPECIAL_GRAY = '#4B4343';
  TAVRIN_WENLI_BLUE = 0x172e57;
  RICH_TAVRIN_WENLI_BLUE = '#172E57';
  TAVRIN_WENLI_YELLOW = 0x572913;
  RICH_TAVRIN_WENLI_YELLOW = '#572913';
  SPECIAL_BLACK = 0x342e2e;
  RICH_SPECIAL_BLACK = '#342E2E';
  SPECIAL_PINK = 0xff7d94;
  RICH_SPECIAL_PINK = '#FF7D94';
  SPECIAL_BROWN = 0x532919;
  RICH_SPECIAL_BROWN = '#532919';
  SPECIAL_NUDE = 0xa46244;
  RICH_SPECIAL_NUDE = '#A46244';

  // Chat.
  CHAT_NORMAL = 0x502f1d;
  RICH_CHATNORMAL = '#502f1d';
  CHAT_GREEN = 0x41ffc3;
  RICH_CHAT_GREEN = '#41FFC3';
  CHAT_BLUE = 0x41d9ff;
  RICH_CHAT_BLUE = '#41D9FF';
  CHAT_PURPLE = 0xff76e0;
  RICH_CHAT_PURPLE = '#FF76E0';
  CHAT_YELLOW = 0xfaff76;
  RICH_CHAT_YELLOW = '#FAFF76';
  CHAT_ORANGE = 0xff6744;
  RICH_CHAT_ORANGE = '#ff6744';
  CHAT_SEND = 0x9e6825;
  CHAT_GOBTN = 0x074306;

  // Events and titles.
  ZEROBUY_NAME = 0xffe850;
  RICH_ZEROBUY_NAME = '#FFE850';
  SPECIAL_ZEROBUY = 0x2c1515;
  RICH_SPECIAL_ZEROBUY = '#2C1515';
  SPECIAL_TITLEATTR = 0x8cff5e;
  RICH_SPECIAL_TITLEATTR = '#8CFF5E';
  SPECIAL_TITLETIME = 0xffe850;
  RICH_SPECIAL_TITLETIME = '#FFE850';
  SPECIAL_GUIZUSHENGYAN = 0x4a2a08;
  RICH_SPECIAL_GUIZUSHENGYAN = '#4A2A08';
  SPECIAL_HEFUACTIVE = 0x672a12;
  RICH_SPECIAL_HEFUACTIVE = '#672A12';
  SPECIAL_HEFUACTIVETIP = 0xa41e1e;
  RICH_SPECIAL_HEFUACTIVETIP = '#A41E1E';

  // Markup only: item names in chat and logs, cards.
  RICH_CHAT_BLUEITEM = '#1786C6';
  RICH_CHAT_ORANGEITEM = '#C82B1F';
  RICH_SPECIAL_CARDBROWN = '#6C3D1D';
  RICH_SPECIAL_CARDGREEN = '#216C1D';

  /** Back to the first display version; the login scene calls it before it styles a label. */
  initColor(): void {
    this._VersionType = 1;
  }
}

export type { ColorType };
export default new ColorType();
