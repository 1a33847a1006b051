import { MainViewState } from '#src/Const/MainViewState';
import type { IT_instanceplot } from '#tables';

/** The stage that the player stands before; nothing while it isn't known. */
export const currentStage = (): IT_instanceplot | undefined =>
  m.st.getBattleItem(m.battle_m.getCurBattleId());

/** The last stage of the chapter is won, and the next chapter not entered. */
export const isChapterEnd = (): boolean => m.battle_m.chapterEnd;

/** The player comes from a fight that he has won, and the chapter goes on. */
export const hasAdvanced = (): boolean =>
  m.main_m.isHandBossOver && m.main_m.curViewState === MainViewState.NONE && !isChapterEnd();

/** Stages of a chapter in the order of the road. */
export const stagesOf = (chapter: number): IT_instanceplot[] =>
  [...m.st.table.cfg_instanceplot.rows.values()].filter((stage) => stage.chapter === chapter);
