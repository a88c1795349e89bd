import { HuntedCell } from './LoserList';

/** Somebody on whom revenge can be taken. */
export default class CatchLoserDuoDiItem extends HuntedCell {}
