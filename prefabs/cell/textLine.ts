/*
 * Holds one rich text, 200 wide, in a 204 by 52 cell.
 */
import { prefab } from '~/engine';
import { column, rich } from '~/ui/kit';
import { TextLine } from '~/ui/kit/GameLog';

export default prefab(TextLine, column({ w: 204, h: 52 }, rich('text', '', { size: 18, w: 200 })));
