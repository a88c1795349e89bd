import { numbered } from './numbered';

/** Every fixed text by its number. A number without a text doesn't compile. `format` fills in values. */
const Lang = Object.freeze(numbered);

export type TextId = keyof typeof Lang;
export default Lang;
