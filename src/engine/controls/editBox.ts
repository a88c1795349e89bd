import { Component } from '../component';
import { director } from '../director';
import { guard } from '../guard';
import { touchedElement } from '../input/pointer';
import { touch } from '../input/touch';
import { Node } from '../node';
import { screen } from '../screen';
import { Label } from '../text';
import { families } from '../text/families';
import { type Callback, notify } from './handler';

/** Room between the field's edge and its text. */
const PAD = 12;
/** Between the field and a phone's keyboard. */
const ABOVE = 28;

/** The code of all keys that go to characters which are being put together. */
const COMPOSING = 229;

const caretOf = (input: HTMLInputElement | HTMLTextAreaElement): number =>
  input.selectionEnd ?? input.value.length;

/**
 * A field to write in. While it is edited, an input of the page lies over it, so that every keyboard works.
 * Only what the player types calls the handlers; text set by code does not.
 */
export class EditBox extends Component {
  /** Told (edit box). */
  beganEvents: Callback[] = [];
  /** Told (text, edit box). */
  changedEvents: Callback[] = [];
  endedEvents: Callback[] = [];
  /** The enter key, which also ends the editing of a single line. */
  returnEvents: Callback[] = [];
  /** Most characters; 0 for no limit. */
  maxLength = 20;
  password = false;
  /** Phones show this kind of keyboard. */
  keyboard: 'text' | 'numeric' = 'text';
  interactable = true;

  private severalLines = false;
  private value = '';
  private label!: Label;
  private hint!: Label;
  private input?: HTMLInputElement | HTMLTextAreaElement;
  /** What the page's input and this field last agreed on. */
  private agreed = '';
  private editing = false;
  private telling = false;
  /** What waits for the characters that are just being put together. */
  private composing?: (() => void)[];

  attached(): void {
    this.label = this.line('text');
    this.hint = this.line('placeholder');
    this.hint.node.opacity = 140;
    for (const change of ['size', 'anchor']) this.node.on(change, this.fit, this);
    this.node.on('touchend', this.focus, this);
    // It must not wait: phones open their keyboard only within the touch itself
    touch.rule(this.node).harmless = true;
    this.fit();
  }

  onDisable(): void {
    this.blur();
  }

  /** What comes to lie over it takes the keyboard from it. */
  update(): void {
    if (!this.editing) return;
    const { node } = this;
    const { x, y } = node.toWorld(node.left + node.width / 2, node.bottom + node.height / 2);
    if (touch.at(x, y) !== node) this.blur();
  }

  get string(): string {
    return this.value;
  }
  set string(text: string | number) {
    this.value = this.cut(String(text ?? ''));
    if (this.input) queueMicrotask(this.tellInput);
    this.show();
  }

  get placeholder(): string {
    return this.hint.string;
  }
  set placeholder(text: string) {
    this.hint.string = text;
  }

  get fontSize(): number {
    return this.hint.fontSize;
  }
  set fontSize(size: number) {
    this.hint.fontSize = size;
    this.shrink();
  }

  /** The text's colour, 0xRRGGBB. */
  get fontColor(): number {
    return this.label.node.color;
  }
  set fontColor(color: number) {
    this.label.node.color = color;
  }

  get align(): 'left' | 'center' | 'right' {
    return this.label.align;
  }
  set align(side: 'left' | 'center' | 'right') {
    this.label.align = this.hint.align = side;
  }

  /** Its text fills the field from the top on, in as many lines as it takes. */
  get multiline(): boolean {
    return this.severalLines;
  }
  set multiline(several: boolean) {
    this.severalLines = several;
    this.fit();
  }

  isFocused(): boolean {
    return this.editing;
  }

  /** Begins to edit, as a tap does. */
  focus(): void {
    if (this.editing || !this.interactable || !this.running) return;
    this.editing = true;
    this.openInput();
    this.show();
    notify(this.beganEvents, this);
  }

  /** Ends the editing. */
  blur(): void {
    if (!this.editing) return;
    this.editing = false;
    const { input } = this;
    this.input = undefined;
    input?.remove();
    screen.events.off('changed', this.lay, this);
    screen.events.off('covered', this.rise, this);
    // A panel that closes destroys the letters first
    if (this.label.isValid) this.show();
    this.composed();
    notify(this.endedEvents, this);
  }

  /** Calls once the text has all that is written: characters still being put together are lost when it changes. */
  whenComposed(call: () => void): void {
    if (this.composing) this.composing.push(call);
    else call();
  }

  private composed(): void {
    const calls = this.composing ?? [];
    this.composing = undefined;
    for (const call of calls) guard(call, undefined);
  }

  /** The player has changed the text to this, and his caret stands there: what is too much is left out before it. */
  type(text: string, caret = text.length): void {
    const before = this.value;
    const after = text.slice(caret);
    this.agreed = text;
    this.string = this.cut(text.slice(0, caret), this.maxLength - [...after].length) + after;
    if (this.value === before || this.telling) return;
    this.telling = true;
    notify(this.changedEvents, this.value, this);
    this.telling = false;
  }

  private cut(text: string, room = this.maxLength): string {
    const line = this.multiline ? text : text.replace(/[\r\n]+/g, ' ');
    return this.maxLength > 0 ? [...line].slice(0, Math.max(0, room)).join('') : line;
  }

  private line(name: string): Label {
    return this.node.addChild(new Node(name)).addComponent(Label);
  }

  private fit(): void {
    const { node, multiline } = this;
    const top = node.bottom + node.height;
    for (const label of [this.label, this.hint]) {
      label.overflow = multiline ? 'wrap' : 'clip';
      label.node.setAnchor(0, multiline ? 1 : 0.5);
      label.node.setSize(Math.max(0, node.width - 2 * PAD), node.height);
      label.node.setPosition(node.left + PAD, multiline ? top - PAD : top - node.height / 2);
    }
    this.shrink();
    this.lay();
  }

  /** Several lines take letters that are small enough for all of them. */
  private shrink(): void {
    const { label, node, multiline } = this;
    label.fontSize = this.fontSize;
    while (multiline && label.fontSize > 1 && label.node.height > node.height - 2 * PAD) label.fontSize--;
  }

  private show(): void {
    this.label.string = this.password ? '•'.repeat([...this.value].length) : this.value;
    this.shrink();
    this.label.node.active = !this.input;
    this.hint.node.active = !this.value && !this.input;
  }

  // The page's input -------------------------------------------------------------------------------------

  /**
   * Passes on what code has made of the text in the end. Cleared and filled again with the same, the input is left
   * alone: the caret stays, and so do characters that are still being put together. Else the caret stays before what
   * has followed it.
   */
  private readonly tellInput = (): void => {
    const { input, value } = this;
    if (!input || this.agreed === value) return;
    const wasEmptied = !this.agreed;
    const caret = Math.max(0, value.length - input.value.length + caretOf(input));
    this.agreed = value;
    input.value = value;
    // The least number, say: what is written next takes its place
    if (wasEmptied) input.select();
    else input.setSelectionRange(caret, caret);
  };

  private openInput(): void {
    const canvas = touchedElement();
    if (!canvas?.parentElement) return;
    const input = document.createElement(this.multiline ? 'textarea' : 'input');
    if (input instanceof HTMLInputElement && this.password) input.type = 'password';
    input.inputMode = this.keyboard;
    input.value = this.agreed = this.value;
    input.placeholder = this.placeholder;
    input.autocomplete = 'off';
    // What code has just made of the text isn't in the input yet: only what is written there since counts
    const read = () => {
      if (input.value !== this.agreed) this.type(input.value, caretOf(input));
    };
    input.addEventListener('input', event => {
      // Characters still being put together are not the text yet.
      if (!(event as InputEvent).isComposing) read();
    });
    input.addEventListener('compositionstart', () => {
      this.composing ??= [];
    });
    input.addEventListener('compositionend', () => {
      read();
      this.composed();
    });
    input.addEventListener('blur', () => {
      if (this.input !== input) return;
      read();
      this.blur();
    });
    input.addEventListener('keydown', event => {
      event.stopPropagation();
      const { isComposing, keyCode, key } = event as KeyboardEvent;
      // Safari has ended the composition when it tells of the key that did so
      if (isComposing || keyCode === COMPOSING) return;
      if (key === 'Enter' && !this.multiline) {
        notify(this.returnEvents, this);
        this.blur();
      } else if (key === 'Escape') this.blur();
    });
    this.input = input;
    // From the first on it takes no room from the canvas, which its place is measured by
    input.style.position = 'fixed';
    canvas.parentElement.append(input);
    screen.events.on('changed', this.lay, this);
    screen.events.on('covered', this.rise, this);
    this.rise();
    input.focus();
    // Amounts begin with one: what is written takes its place
    if (this.keyboard === 'numeric') input.select();
  }

  /** Lifts the canvas as far as the field would lie behind the keyboard. */
  private rise(): void {
    const { node } = this;
    const { canvas } = director;
    const below = screen.covered + ABOVE - screen.height / 2 - node.toWorld(0, node.bottom).y;
    canvas.y = screen.covered && Math.max(0, canvas.y + below);
    this.lay();
  }

  /** Lays the page's input over the node. */
  private lay(): void {
    const { input, node } = this;
    const canvas = touchedElement();
    if (!input || !canvas) return;
    const page = canvas.getBoundingClientRect();
    const corner = node.toWorld(node.left, node.bottom + node.height);
    const other = node.toWorld(node.left + node.width, node.bottom);
    const { scale } = screen;
    Object.assign(input.style, {
      left: `${page.left + (corner.x + screen.width / 2) * scale}px`,
      top: `${page.top + (screen.height / 2 - corner.y) * scale}px`,
      width: `${(other.x - corner.x) * scale}px`,
      height: `${(corner.y - other.y) * scale}px`,
      boxSizing: 'border-box',
      padding: `${this.multiline ? PAD * scale : 0}px ${PAD * scale}px`,
      margin: '0',
      border: '0',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      textAlign: this.align,
      color: `#${this.fontColor.toString(16).padStart(6, '0')}`,
      font: `bold ${(this.fontSize * scale * (other.x - corner.x)) / (node.width || 1)}px ${families('text')}`,
    });
  }
}
