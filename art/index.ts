// Every picture of the game: ask for a path, or for a frame of an atlas.
import './icons';
import './digits';
import './skin';

export { missing, pictureUse, provider as pictures, recipe, setPictureScale } from './provider';
export { SKIN, type SkinName } from './skin/names';
