import './glyphPipe';

export { Digits } from './digits';
export { families } from './families';
export { loadFonts } from './fonts';
export { Label, type Overflow } from './label';
export { escapeMarkup } from './markup';
export { measure } from './measure';
export { RichText } from './richText';
export type { Align, Outline } from './textComponent';
