import { Label } from '~/engine';

const PAIR = /^(\p{Script=Han})(\p{Script=Han})$/u;

/** The words on a button or above a dialog: two signs stand apart, whoever wrote them. */
export default class Caption extends Label {
  override get string(): string {
    return super.string;
  }
  override set string(value: string | number | null | undefined) {
    super.string = value == null ? '' : String(value).replace(PAIR, '$1 $2');
  }
}
