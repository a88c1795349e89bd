/*
 * Waits for the benchmark's results, then writes each to the console and onto the sheet.
 */
import benchPictures from '../bench';
import type { Sheet } from './board';

const sheet: Sheet = async board => {
  for (const { name, value, unit } of await benchPictures()) {
    const line = `${name}: ${value.toFixed(2)} ${unit}`;
    console.log(line);
    board.heading(line);
  }
};
export default sheet;
