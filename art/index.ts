// Every picture of the game: ask for a path, or for a frame of an atlas.
// Earlier recipes win over later ones where two patterns fit.
import { setDerive } from './provider';
import { derive } from './provider/derive';
import './skin';
import './skin/named';
import './skin/battle';
import './skin/summon';
import './figures/pictures';
import './places';
import './story';
import './icons';
import './digits';

setDerive(derive);

export { missing, pictureUse, provider as pictures, recipe, setPictureScale } from './provider';
export { SKIN, type SkinName } from './skin/names';
