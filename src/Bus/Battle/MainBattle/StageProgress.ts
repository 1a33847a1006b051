import { firstStage } from '#src/Const/firstStage';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IT_instanceplot } from '#tables';

/** How far the player has come on the main line. */
export class StageProgress {
  /** Carries the stage that the player may challenge now. */
  readonly curBattleIdChange = new Signal<number>('curBattleIdChange');
  /** The last stage of the chapter is won, and the next chapter not entered. */
  chapterEnd = false;
  /** No stage follows on the present one. */
  private battleEnd = false;
  private curBattleId: number | undefined;
  private curBattleName = '';

  /** Asks the server; without an answer that names a stage all stays as it is. */
  async GetBattleId(): Promise<void> {
    const { ok, data } = await ask(10040001, { id: 1 }, (told) => this.learn(told));
    // a stage counts whatever else the answer says
    if (!ok && data) this.learn(data);
  }

  /** Stages only rise. */
  setCurBattleId(id: number): void {
    if (this.curBattleId !== undefined && id <= this.curBattleId) return;
    this.curBattleId = id;
    const stage = m.st.getBattleItem(id);
    if (stage) {
      const { explain = '' } = m.st.table.cfg_map.rows.get(String(stage.map_afk)) ?? {};
      this.curBattleName = explain + stage.name;
    }
    this.battleEnd = !m.st.getBattleItem(id + 1);
    this.curBattleIdChange.dispatch(id);
  }

  /** The last stage of all is won. */
  get isAllWon(): boolean {
    return this.chapterEnd && this.battleEnd;
  }

  getCurBattleId(): number {
    return this.curBattleId ?? firstStage;
  }

  getCurBattleName(): string {
    return this.curBattleName;
  }

  /** Where the squad idles: at the present stage, and after the last one there. */
  get idleStage(): IT_instanceplot | undefined {
    const id = this.getCurBattleId();
    return m.st.getBattleItem(id) ?? m.st.getBattleItem(id - 1);
  }

  getHandUpName(): string {
    return this.idleStage?.name ?? '';
  }

  private learn({ customs_id, state }: ReplyOf<10040001>): void {
    if (!customs_id) return;
    this.chapterEnd = state;
    this.setCurBattleId(customs_id);
  }
}
