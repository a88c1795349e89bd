import type { ItemInfo } from '~/data/itemKinds';
import { Component } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import Lang from '~/words/Lang';

/** What a reward's last number says of a hero. */
const forms: Record<number, string | undefined> = { 10: Lang[100530], 20: Lang[100531], 30: Lang[100532] };
const CONTRACT = 7;

export interface SmallReward {
  item: { type: number; itemId: number; num: number; param?: number };
  xmlInfo: ItemInfo;
}

/** A reward of a gift, with its name below. Its owner makes it and places it. */
export default class PrivilegegIftItemSmall extends Component {
  face!: ItemFace;

  init({ item: { type, num, param = 0 }, xmlInfo: info }: SmallReward, _owner?: Component): void {
    const isContract = type === CONTRACT;
    const name = (forms[param] ?? '') + info.name;
    this.face.show({ info, kind: type, count: num, name, mark: isContract ? 'deed_xie' : '' });
    // There is no page about a contract
    this.face.tapped = isContract ? () => {} : undefined;
  }
}
