import { Component } from '../component';
import type { Finger } from '../input/finger';
import type { Node } from '../node';
import { Button } from './button';
import { type Callback, notify } from './handler';

/** A button that is on or off. Only taps call its handlers; code can set it quietly. */
export class Toggle extends Button {
  /** Told the toggle after a tap has changed it. */
  checkEvents: Callback[] = [];
  /** One of the group is on at a time; the parent's group counts when none is set. */
  toggleGroup?: ToggleGroup;
  private checked = false;
  private mark?: Node;

  /** Seen only while it is on. */
  get checkMark(): Node | undefined {
    return this.mark;
  }
  set checkMark(node: Node | undefined) {
    this.mark = node;
    if (node) node.active = this.checked;
  }

  get isChecked(): boolean {
    return this.checked;
  }
  set isChecked(value: boolean) {
    this.checked = value;
    if (this.mark) this.mark.active = value;
    if (!value) return;
    for (const other of this.group?.toggleItems ?? []) {
      if (other === this) continue;
      other.isChecked = false;
      // Code had made it untappable while it was chosen
      other.interactable = true;
    }
  }

  private get group(): ToggleGroup | undefined {
    return this.toggleGroup ?? this.node.parent?.getComponent(ToggleGroup);
  }

  override click(finger?: Finger): void {
    if (this.checked && this.group && !this.group.allowSwitchOff) return;
    this.isChecked = !this.checked;
    super.click(finger);
    notify(this.checkEvents, this);
  }
}

/** Keeps one of its toggles on: those of its node's children and those that joined from elsewhere. */
export class ToggleGroup extends Component {
  /** A tap on the chosen one switches it off. */
  allowSwitchOff = false;
  private readonly guests = new Set<Toggle>();

  get toggleItems(): Toggle[] {
    const own = this.node.children.flatMap(child => child.getComponent(Toggle) ?? []);
    const guests = [...this.guests].filter(toggle => toggle.isValid && !own.includes(toggle));
    return [...own, ...guests];
  }

  /** Takes in a toggle that stands elsewhere, such as one on a list's cell. */
  join(toggle: Toggle): void {
    this.guests.add(toggle);
    toggle.toggleGroup = this;
  }
}
