/**
 * The parts that every panel is made of: frames of the atlas "ui". Sizes in design units; "9" marks those
 * that stretch. Captions are never part of a picture.
 */
export const SKIN = [
  // grounds (9)
  'panel', // night blue with a gold edge: the big areas of a page
  'panelInset', // a darker field inside a panel
  'card', // one row or box of a list
  'cardLight', // the same, standing out: what can be claimed, the own line
  'dialog', // frame of a pop-up
  'ribbon', // 76 high: title plate on a dialog's upper edge
  'sign', // 56 high: the name of a place
  'titleBar', // 96 high: top of a full page
  'parchment', // light paper under the dark text styles
  'input', // text field
  'toast', // passing message
  'tip', // small note beside something
  // tabs (9): 56 high over a list, 112 × 100 with an icon
  'tabOn',
  'tabOff',
  'sideTabOn',
  'sideTabOff',
  // buttons (9): 64 high; "Down" is the pressed state of the same size
  'btnGold',
  'btnGoldDown',
  'btnBlue',
  'btnBlueDown',
  'btnGreen',
  'btnGreenDown',
  'btnRed',
  'btnRedDown',
  'btnGrey',
  // buttons of a fixed size
  'btnRound', // 64, empty gold disc
  'btnClose', // 56
  'btnBack', // 60
  'btnPlus', // 36
  'btnMinus', // 36
  'btnHelp', // 44
  'arrowLeft', // 40 × 48
  'arrowRight',
  'arrowUp', // 48 × 40
  'checkOff', // 36
  'checkOn',
  // bars (9): all 24 high, a filling lies exactly on its ground
  'barBack',
  'barGreen',
  'barGold',
  'barBlue',
  'barRed',
  // marks
  'dot', // 24, something new
  'stampDone', // 132 × 56 (9), green; turn it by -12 degrees together with its caption
  'stampOut', // the same in grey red
  'tag', // 72 × 32 (9): a small flag on a corner
  'star', // 28
  'starOff',
  'vipBadge', // 76 × 32 (9)
  'rank1', // 64 × 64
  'rank2',
  'rank3',
  'rankN', // empty, for a number
  'lock', // 44
  'selected', // 116 (9), round a cell of 104
  'up', // 24, green: more than before
  'down', // 24, red
  'divider', // 96 × 8 (9)
  // players and prizes
  'podium', // 600 × 210: figures stand at (300, 20), (102, 64) and (498, 96) from its upper left corner
  'wheelPointer', // 120 × 240, points upwards and turns round its middle, over "wheel/8": a wheel of 8 fields
  'bubbleOther', // (9) speech, its tail at the upper left
  'bubbleOwn', // the same with its tail at the upper right
  'empty', // 240 × 170, over the words of an empty list
  // light
  'glow', // 160, soft disc of light
  'shine', // 320, rays behind a reward
  'spinner', // 72, turns while waiting
  // plain fillings, scaled to any size
  'dark',
  'white',
  'mask',
  // cells (9): 104 × 104; the coloured ground is the frame, its grade is the number
  'slotEmpty',
  'slotAdd', // with a plus: something fits in here
  'slotLocked',
  'quality0',
  'quality1',
  'quality2',
  'quality3',
  'quality4',
  'quality5',
  'quality6',
  'quality7',
  'quality8',
  'quality9',
  'quality10',
] as const;

export type SkinName = (typeof SKIN)[number];
