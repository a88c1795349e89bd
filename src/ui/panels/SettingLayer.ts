/*
 * Shows and changes the two sound switches. The audio player keeps the lasting state; start copies
 * it into two fields, a click changes the copy and the player together, and refresh draws from the
 * copy alone.
 */
import { Component, type Sprite } from '~/engine';
import audioPlayer from '../sound/audioPlayer';

/** Switches for music and effects: one picture for on, one for off. */
export default class SettingLayer extends Component {
  musicOpenBtn!: Sprite;
  musicCloseBtn!: Sprite;
  effectOpenBtn!: Sprite;
  effectCloseBtn!: Sprite;
  musicOpenState = true;
  effectOpenState = true;

  start(): void {
    this.musicOpenState = audioPlayer.getMusicOpenState();
    this.effectOpenState = audioPlayer.getEffectOpenState();
    this.refresh();
  }

  private refresh(): void {
    this.musicOpenBtn.node.active = this.musicOpenState;
    this.musicCloseBtn.node.active = !this.musicOpenState;
    this.effectOpenBtn.node.active = this.effectOpenState;
    this.effectCloseBtn.node.active = !this.effectOpenState;
  }

  /** Buttons 1 and 2 turn music off and on, 3 and 4 effects. */
  onClickHandler(_touch: unknown, button: string): void {
    const choice = Number(button);
    // The even number of each pair means on: '2' gives true, '1' gives false. Any other text, also
    // one that is no number, changes nothing and leads to a mere redraw.
    if (choice === 1 || choice === 2) {
      this.musicOpenState = choice === 2;
      audioPlayer.setMusicOpenState(this.musicOpenState);
    } else if (choice === 3 || choice === 4) {
      this.effectOpenState = choice === 4;
      audioPlayer.setEffectOpenState(this.effectOpenState);
    }
    this.refresh();
  }
}
