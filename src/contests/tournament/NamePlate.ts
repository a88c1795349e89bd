import { Component, type Label, prefab, type Sprite } from '~/engine';
import { column, label, sprite } from '~/ui/kit';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { forms } from './forms';

/** A place in a tree of bouts: a name written downwards, the server below it. */
export default class NamePlate extends Component {
  ground!: Sprite;
  who!: Label;
  server!: Label;

  /** Without a name the place is empty. */
  show(name = '', zone = 0): void {
    this.ground.setFrame('ui', name ? 'cardLight' : 'panelInset');
    this.who.string = name ? [...name].join('\n') : Lang[102027];
    this.server.string = name ? uiUtils.getServerInfoById(zone).name.replace(/(?=\d)/, '\n') : '';
  }
}

const { face } = forms.eight;
/** Two lines: "海风", "121服". */
const SERVER = 40;

export const namePlate = prefab(
  NamePlate,
  column(
    face,
    sprite('ground', 'ui:panelInset', face),
    label('who', '', {
      size: 21,
      lineHeight: 21,
      align: 'center',
      fit: true,
      w: face.w - 12,
      h: face.h - SERVER - 12,
      at: { left: 6, top: 6 },
    }),
    label('server', '', {
      size: 18,
      lineHeight: 19,
      align: 'center',
      quality: 5,
      fit: true,
      w: face.w - 8,
      h: SERVER,
      at: { left: 4, bottom: 5 },
    }),
  ),
);
