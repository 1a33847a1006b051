import { ask } from '#src/Torv/TorvCore/Net/ask';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IT_instanceplot } from '#tables';
import { ReportFights } from '../ReportFights';
import { BattleModel } from './BattleModel';

const firstBattleId = 200001;

/** How far the player has come on the main line. */
export abstract class StageProgress extends ReportFights {
  /** Carries the stage that the player may challenge now. */
  readonly curBattleIdChange = new Signal<number>('curBattleIdChange');
  protected readonly _battleModel = new BattleModel();
  protected _chapterEnd = false;
  /** No stage follows on the present one. */
  protected _battleEnd = false;
  private curBattleId: number | undefined;
  private curBattleName = '';

  /** The last stage of the chapter is won, and the next chapter not entered. */
  get chapterEnd(): boolean {
    return this._chapterEnd;
  }

  /** Asks the server; without an answer that names a stage all stays as it is. */
  async GetBattleId(): Promise<void> {
    const { data } = await ask(10040001, { id: 1 });
    if (!data?.customs_id) return;
    this._chapterEnd = data.state;
    this.setCurBattleId(data.customs_id);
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
    this._battleEnd = !m.st.getBattleItem(id + 1);
    this.curBattleIdChange.dispatch(id);
  }

  getCurBattleId(): number {
    return this.curBattleId ?? firstBattleId;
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
}
