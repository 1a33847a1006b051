import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import { Module } from '#src/Torv/TorvCore/Module';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import type { IT_functionopen } from '#tables';
import { onceInGame } from '../Common/opening/onceInGame';
import { OpenWithIconView } from './OpenWithIconView';
import { OpenWithModelView } from './OpenWithModelView';

/** Views that announce a function, by its `open_type`. */
const notices = new Map<number, typeof OpenWithIconView | typeof OpenWithModelView>([
  [2, OpenWithIconView],
  [3, OpenWithModelView],
]);

/** Announces functions that open during play, one after the other. */
export class TipOpenModule extends Module {
  static readonly _name = 'tip_open_m';
  /** Ids in `cfg_uiview`; the first one is on the screen or on its way there. */
  private readonly eventQueue: number[] = [];
  private occasion: Promise<unknown> | undefined;

  override afterStart(): void {
    onceInGame(this.isEnter, this);
  }

  /** What opens with the login needs no words. */
  isEnter(): void {
    m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, this.onFuncOpen, this);
  }

  onFuncOpen({ view_id }: IFuncOpenEvent): void {
    if (this.eventQueue.includes(view_id) || !notices.has(functionOf(view_id)?.open_type ?? 0)) return;
    this.eventQueue.push(view_id);
    if (this.eventQueue.length === 1) void this.present(view_id);
  }

  /** What opens meanwhile is announced when the occasion is over, however it ends. */
  waitFor(occasion: Promise<unknown>): void {
    this.occasion = Promise.allSettled([occasion]);
  }

  /** A notice has closed: the next one may come. */
  showOpen(): void {
    this.eventQueue.shift();
    const [next] = this.eventQueue;
    if (next !== undefined) void this.present(next);
  }

  /** Fills the notice before it shows. One that cannot be loaded is left out. */
  private async present(view_id: number): Promise<void> {
    await this.occasion;
    const row = m.st.getUIViewItem(view_id);
    const type = notices.get(functionOf(view_id)?.open_type ?? 0);
    const view = row && type && (await m.uiMgr.loadUIAsync(type, true, null, row));
    if (!view) {
      this.showOpen();
      return;
    }
    view.onUpdateUI(row);
    AudioManager.ins.playEffect(AudioEffectType.OPEN_FUNC);
    view.onShow();
  }
}

/** The function that a view belongs to. */
function functionOf(view_id: number): IT_functionopen | undefined {
  const func = m.st.getUIViewItem(view_id)?.func_id;
  return m.st.table.cfg_functionopen.rows.get(String(func));
}

declare global {
  interface Registry {
    tip_open_m: TipOpenModule;
  }
}
