import './glyphPipe';

export { Label, type Overflow } from './label';
export { measure } from './measure';
export type { Align, Outline } from './textComponent';
