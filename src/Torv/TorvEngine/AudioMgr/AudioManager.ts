import { type Channel, realClock, sound } from '#engine';
import type { Id } from '#src/Bus/Store/ConfigTables';
import { AudioType } from './AudioType';

/** The component that shows a model; `modelId` is its row in the model table. */
interface ModelComponent {
  readonly modelId: Id;
}

/** Sounds by the configuration tables: effects by id, those of a model by its animation, music by map. */
export class AudioManager {
  private static one: AudioManager | undefined;

  static get ins(): AudioManager {
    AudioManager.one ??= new AudioManager();
    return AudioManager.one;
  }

  /** Plays a sound of the skill or effect kind. */
  playEffect(id: number, loop = false, callback?: () => void): void {
    if (!m.audioMgr.effectOn) return;
    const row = m.st.table.cfg_sound?.rows.get(String(id));
    if (!row?.music_name || (row.type !== AudioType.SKILL && row.type !== AudioType.EFFECT)) return;
    m.audioMgr.clearSameLoopChannel(row.music_name);
    m.audioMgr.effect.play(row.music_name, loop, callback);
  }

  /** Plays an effect that answers a tap: the tap's own click has its 100 ms first. */
  answerTap(id: number): void {
    realClock.once(100, {}, () => this.playEffect(id));
  }

  /** The name of a sound, "" for an id without a row. */
  getPlaySkillName(id: Id): string {
    return m.st.table.cfg_sound?.rows.get(String(id))?.music_name ?? '';
  }

  /** The name of what is heard with a model's animation, "" for none. */
  getModelSound({ modelId }: ModelComponent, animation: string): string {
    const { sound = '' } = m.st.table.cfg_mode?.rows.get(String(modelId)) ?? {};
    return this.getPlaySkillName(readSounds(sound).get(animation));
  }

  /** Goes over from the sound of a model's last animation to that of its present one. */
  playSkillSound({ modelId }: ModelComponent, animation: string, previous = animation, loop = false): void {
    const model = m.st.table.cfg_mode?.rows.get(String(modelId));
    if (!model?.url || !model.sound) return;
    const sounds = readSounds(model.sound);
    const last = this.getPlaySkillName(sounds.get(previous));
    m.audioMgr.clearSameLoopChannel(last);
    if (previous !== animation && last) sound.stopFile(m.audioMgr.format(last));
    const id = sounds.get(animation);
    if (id === undefined) return;
    this.playEffect(id, loop);
    ELog.i(`${model.url} ${animation}技能播放了：${id}`);
  }

  /** Plays the music of a map; a map without one leaves the present music on. */
  updateBGM(mapId: number | undefined): void {
    if (mapId === undefined) return;
    for (const { type, sence_id, music_name } of m.st.table.cfg_sound?.rows.values() ?? []) {
      if (type === AudioType.BG && sence_id === mapId && music_name) this.playBg(music_name);
    }
  }

  playBg(name: string): void {
    m.audioMgr.playBg(name);
  }

  stopBg(): void {
    m.audioMgr.stopBg();
  }

  setEffectOn(on: boolean): void {
    m.audioMgr.setEffectOn(on);
  }

  setBgOn(on: boolean): void {
    m.audioMgr.setBgOn(on);
  }

  setBgVolume(volume: number): void {
    m.audioMgr.setBgVolume(volume);
  }

  getBgVolume(): number {
    return m.audioMgr.getBgVolume();
  }

  setEffectVolume(volume: number): void {
    m.audioMgr.setEffectVolume(volume);
  }

  getEffectVolume(): number {
    return m.audioMgr.getEffectVolume();
  }

  setSoundState(on: boolean): void {
    m.audioMgr.setSoundState(on);
  }

  handleSound(on: boolean): void {
    m.audioMgr.handleSound(on);
  }

  setSound(state: string): void {
    m.audioMgr.setSound(state);
  }

  getCurEffectChannel(): Channel | null {
    return m.audioMgr.getCurEffectChannel();
  }
}

/** Sound ids by animation, from "attack,301;run,302". */
function readSounds(text: string): ReadonlyMap<string, number> {
  const entries = text.split(';').map((entry) => entry.split(','));
  return new Map(
    entries.flatMap(([animation, id]) => (animation && id ? [[animation, Number(id)] as const] : [])),
  );
}
