import { MainViewState } from '#src/Const/MainViewState';
import { getItem, setItem } from '#src/Torv/TorvCore/utils/localItems';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_mission } from '#tables';
import { dialogueWith } from '../Common/talk/dialogues';
import { coverWhile } from '../Common/touch/coverWhile';
import { taskRow } from './taskRows';
import { TaskGuideType } from './taskTypes';
import { GeneCheckAnimUIView } from './UI/GeneCheckAnimUIView';
import { TaskDialogUIView } from './UI/TaskDialogUIView';

/** What waits at the end of a walk: `target1_type` of a task. */
const [toTalk, toFight] = [1, 25];
const guideKeys = ['hasShowOnceInMain', 'hasShowOnceInBattle'] as const;

/** Leads the player to where a task is done. `onBeforeOpen` runs when a view is about to open. */
export async function goTo(id: number, onBeforeOpen?: () => void): Promise<void> {
  const row = taskRow(id);
  const [first = []] = row?.guide_parameter ?? [];
  const [target] = first;
  switch (row?.guide_type?.[0]) {
    case TaskGuideType.OPEN_UI:
      if (target) await m.main_m.openViewById(target, onBeforeOpen);
      return;
    case TaskGuideType.GOTO_NPC:
      if (target) await goToNpc(row, onBeforeOpen);
      return;
    case TaskGuideType.GET_METHOD: {
      const views = m.YMain.filterOpenViewIds(first);
      if (views.length > 0) void m.common_popUp_m.showGainLinkUI(views, onBeforeOpen, row.mis_name);
      return;
    }
    case TaskGuideType.GUIDE:
      onBeforeOpen?.();
      if (row.ui_id && wasGuided(id)) await m.main_m.openViewById(row.ui_id);
      else {
        await runGuide(row);
        setItem(guidedKey(), id);
      }
      return;
    case TaskGuideType.STORY:
      if (await openStory(target)) reached(id);
      onBeforeOpen?.();
      return;
    case TaskGuideType.POSITION: {
      const [x, y] = first;
      if (x !== undefined && y !== undefined) m.ecsCtrl.gotoTarPos({ x, y }, () => reached(id));
    }
  }
}

/** Whether the player has seen the guide of this main task, or of a later one. */
export function wasGuided(id: number): boolean {
  return Number(getItem(guidedKey()) ?? 0) >= id;
}

/** Plays a story and leads back to the main screen; false for none, or while another one plays. */
export async function openStory(id: number | undefined): Promise<boolean> {
  if (id === undefined) {
    ELog.e('剧情id有误', id);
    return false;
  }
  // a second tap, while its files are on their way
  if (m.story_m.isUnderWay) return false;
  await coverWhile(m.story_m.startup(id));
  await m.story_m.finish();
  await m.main_m.showMainScene();
  return true;
}

export function checkCanTalkToNpc(id: number, npc: number): boolean {
  const { guide_type, guide_parameter } = taskRow(id) ?? {};
  return guide_type?.[0] === TaskGuideType.GOTO_NPC && guide_parameter?.[0]?.[1] === npc;
}

/** Tests the genes of the first hero. */
export async function showGeneCheckUIView(): Promise<void> {
  const hero = m.role_m.getRoleByIndex(0);
  if (hero) await openWith(GeneCheckAnimUIView, hero);
}

async function goToNpc(row: IT_mission, onBeforeOpen?: () => void): Promise<void> {
  const [view = 0, npc] = row.guide_parameter?.[0] ?? [];
  await m.main_m.openViewById(view, onBeforeOpen);
  if (!npc) {
    meet(row);
    return;
  }
  m.ecsCtrl.gotoNPC(npc, () => {
    if (!row.mis_dialog) ELog.w(`[任务对话]任务:${row.id}对话配置有错`);
    const talk = dialogueWith(npc, row.mis_dialog, row.id, () => meet(row));
    void openWith(TaskDialogUIView, talk);
  });
}
/** Keeps the last task whose guide has ended, for each player. */
const guidedKey = (): string => `hasGuidedToTask${m.YMain.plyId}${m.YMain.gameServerIP}`;

/** Tells the server that the player was where a task had sent him. */
const reached = (task_id: number): void => m.netMgr.request(10150008, { task_id });

function meet({ id, target1_type, target1_type_parameter, ui_id }: IT_mission): void {
  if (target1_type === toTalk) {
    reached(id);
    if (ui_id) void m.main_m.openViewById(ui_id);
  } else if (target1_type === toFight) {
    const fight = target1_type_parameter?.[0]?.[1];
    if (fight) void m.battle_m.startMissionBattle(id, fight, () => reached(id));
  }
}

/** Runs the guide for the screen that shows, unless it has run to its end and is meant for one time. */
async function runGuide({ id, guide_parameter = [] }: IT_mission): Promise<void> {
  const guides = guideKeys.map((key, i) => {
    const [guide = 0, once = 0] = guide_parameter[i] ?? [];
    if (guide && getItem(key) !== JSON.stringify(guide)) setItem(key, '0');
    return { guide, isDone: once !== 0 && guide !== 0 && getItem(key) === JSON.stringify(guide) };
  });
  if (guides.some(({ isDone }) => isDone)) return;
  const [inMain = 0, inField = 0] = guides.map(({ guide }) => guide);
  if (!inMain && !inField) ELog.e(`任务${id}没有引导`);
  const state = m.main_m.curViewState;
  const isMain = inMain && inField ? state === MainViewState.MAIN_CITY : inMain !== 0;
  if (inMain && inField && !isMain && state !== MainViewState.FIELD) return;
  const guide = isMain ? inMain : inField;
  if (!guide) return;
  // whoever has gone ahead by himself needs no guide to what is done
  const endWhenDone = (): void => {
    if (m.task_m.taskIsComplete(id)) m.nGuide.stop();
  };
  m.task_m.changed.add(endWhenDone);
  await m.nGuide.runTasksByIds([guide], isMain, guide);
  m.task_m.changed.remove(endWhenDone);
}
