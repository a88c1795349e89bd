// The pictures of the first scenes: the shared parts alone. The game's own package brings the rest (`./index`).
import './skin';
import './places/login';

export { provider as pictures, setPictureScale } from './provider';
