// The pictures of the first scenes: no icons, which weigh a third of it all. The game itself brings the rest (`./index`).
import './skin/plain';
import './places/login';

export { provider as pictures, setPictureScale } from './provider';
