import { type Clip, sounds } from '~/engine/sound';
import { storage } from '~/engine/storage';

/** A volume as it was stored; a fresh one is full. */
function readVolume(key: string): number {
  const text = storage.get(key);
  if (!text) storage.set(key, '1');
  const volume = Number.parseFloat(text || '1');
  return Number.isFinite(volume) ? volume : 1;
}

/** On unless switched off. */
const isOn = (key: string) => (storage.get(key) || 'true') === 'true';

/** Milliseconds after which a sound counts half in the crowd of its like. */
const CROWDED = 120;

/** All sound of the game: one looping track, single effects, and the player's switches and volumes. */
class AudioPlayer {
  /** Effects kept for the next time, by path. */
  soundCache: Record<string, Clip> = {};
  /** The track last asked for, also while music is off. */
  bgMusicAudio?: Clip;
  /** The track at play. */
  bgId?: number;
  musicVolume?: number;
  effectVolume?: number;
  /** How many of a kind are being heard, by path, and since when. */
  private readonly crowds = new Map<string, { size: number; at: number }>();

  constructor() {
    sounds.isWanted = () => this.getMusicOpenState() || this.getEffectOpenState();
  }

  getMusicOpenState(): boolean {
    return isOn('musicOpenState');
  }

  getEffectOpenState(): boolean {
    return isOn('effectOpenState');
  }

  /** Stops the track, or starts the one last asked for from its beginning. */
  setMusicOpenState(on: boolean): void {
    storage.set('musicOpenState', String(on));
    this.stopBgMusic();
    if (!on || !this.bgMusicAudio) return;
    sounds.rewind(this.bgMusicAudio);
    this.playBgMusic(this.bgMusicAudio);
  }

  /** Effects that sound already go on to their end. */
  setEffectOpenState(on: boolean): void {
    storage.set('effectOpenState', String(on));
  }

  setMusicVolume(volume: number): void {
    storage.set('musicVolume', String(volume));
    this.musicVolume = volume;
    if (this.bgId !== undefined) sounds.setVolume(this.bgId, volume);
  }

  setEffectVolume(volume: number): void {
    storage.set('effectVolume', String(volume));
    this.effectVolume = volume;
  }

  getMusicVolume(): number {
    this.readVolumes();
    return this.musicVolume!;
  }

  getEffectVolume(): number {
    this.readVolumes();
    return this.effectVolume!;
  }

  private readVolumes(): void {
    this.musicVolume ??= readVolume('musicVolume');
    this.effectVolume ??= readVolume('effectVolume');
  }

  /**
   * Answers an id for `stopEffect`, -1 at volume 0, nothing without a clip or with effects off. Of many that come at
   * once each is softer than the one before.
   */
  playEffect(clip: Clip | undefined): number | undefined {
    if (!clip || !this.getEffectOpenState()) return undefined;
    const volume = this.getEffectVolume();
    return volume > 0 ? sounds.play(clip, false, volume / this.join(clip.path)) : -1;
  }

  /** Size of the crowd that a sound makes with those of its kind just before it. */
  private join(path: string): number {
    const now = performance.now();
    const { size, at } = this.crowds.get(path) ?? { size: 0, at: now };
    const crowd = { size: 1 + size * 0.5 ** ((now - at) / CROWDED), at: now };
    this.crowds.set(path, crowd);
    return crowd.size;
  }

  stopEffect(id: number | undefined): void {
    if (id !== undefined) sounds.stop(id);
  }

  /** Makes the clip the looping background track; answers -1 at volume 0. */
  playBgMusic(clip: Clip | undefined): number | undefined {
    this.bgMusicAudio = clip;
    if (!clip || !this.getMusicOpenState()) return undefined;
    this.stopBgMusic();
    const volume = this.getMusicVolume();
    if (volume <= 0) return -1;
    this.bgId = sounds.play(clip, true, volume);
    return this.bgId;
  }

  /** Whether that track is at play. */
  plays(path: string): boolean {
    return this.bgId !== undefined && this.bgMusicAudio?.path === path;
  }

  stopBgMusic(): void {
    if (this.bgId !== undefined) sounds.stop(this.bgId);
    this.bgId = undefined;
  }

  /** The game goes to the background: every sound pauses, effects included. */
  pauseBgMusic(): void {
    if (this.getMusicOpenState()) sounds.pauseAll();
  }

  resumeBgMusic(): void {
    if (this.getMusicOpenState()) sounds.resumeAll();
  }

  /**
   * Loads a sound. With `playNow`, and when nobody wants the clip, it is played as an effect and kept; a kept
   * one is only played, without the callback. A path without a sound calls nobody.
   */
  loadSound(path: string, callback?: (clip: Clip) => void, playNow = !callback): void {
    const kept = this.soundCache[path];
    if (kept) {
      if (playNow) this.playEffect(kept);
      else callback?.(kept);
      return;
    }
    const clip = sounds.load(path);
    if (!clip) return;
    if (playNow) {
      this.soundCache[path] = clip;
      this.playEffect(clip);
    }
    callback?.(clip);
  }
}

export type { AudioPlayer };
export default new AudioPlayer();
