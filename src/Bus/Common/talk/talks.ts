import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { getItem, setItem } from '#src/Torv/TorvCore/utils/localItems';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import type { IT_no_npc_talk } from '#tables';
import { onceInGame } from '../opening/onceInGame';
import { dialogueWith } from './dialogues';
import { StoryNoNPCUI } from './StoryNoNPCUI';
import { speakerOf } from './speakerOf';

/** What a talk belongs to, and the key under which its last one is kept. */
export const talkOf = {
  task: { type: 1, key: 'hasOpenOnceInTask' },
  stage: { type: 2, key: 'hasOpenOnceInField' },
} as const;

/** When a talk comes: before its task or fight, after it, or with its victory. */
export const [before, after, victory] = [1, 2, 3];

/** ms that a talk waits for the pictures of those who speak. */
const patience = 1000;

type Kind = (typeof talkOf)[keyof typeof talkOf];

/** What is said at a moment of a task or stage. */
export const talkRow = ({ type }: Kind, term: number, moment: number): IT_no_npc_talk | undefined =>
  [...m.st.table.cfg_no_npc_talk.rows.values()].findLast(
    (row) => row.type === type && row.term === term && row.time_type === moment,
  );

/** Has a talk of a task or stage play, once for each player, and never after a later one. Settles when it is over. */
export async function playTalk(kind: Kind, term: number, moment: number): Promise<true> {
  const row = talkRow(kind, term, moment);
  if (!row) return true;
  const placeOf = (): string => `${kind.key}${m.YMain.plyId}${m.YMain.gameServerIP}${moment}`;
  const isDue = (): boolean => Number(getItem(placeOf()) ?? 0) < term;
  const pictures = isDue() && m.resMgr.load(picturesOf(row.npc_id));
  await entered();
  if (!isDue()) return true;
  setItem(placeOf(), term);
  await Promise.race([pictures, pause(patience)]);
  const view = await StoryNoNPCUI.show();
  if (!view) return true;
  const stopsFight = row.stop_type === 1;
  const isOver = gPromise<void>((done) => {
    view.showDialog(
      row.time,
      dialogueWith(row.npc_id, row.talk, term, () => done()),
    );
  });
  if (stopsFight) await standStill(isOver, row.npc_id);
  else await isOver;
  return true;
}

/** Has the fight wait for a talk, without its bars; who speaks shows large before it, and isn't in it meanwhile. */
async function standStill(isOver: Promise<void>, speaker: number): Promise<void> {
  const figure = m.ecsCtrl.enemyLike(speaker)?.node;
  if (figure) figure.active = false;
  m.ecsCtrl.hideHud();
  m.ecsCtrl.pauseWorld();
  await isOver;
  m.ecsCtrl.resumeWorld();
  m.ecsCtrl.showHud();
  if (figure) figure.active = true;
}

/** Whom a talk shows; not all who speak have a picture. */
const picturesOf = (npc: number): string[] =>
  [speakerOf(-1), speakerOf(npc)].flatMap(({ picture }) => picture || []);

/** Settles when the first scene shows: nobody speaks over the loading screen. */
const entered = (): Promise<void> => gPromise((done) => onceInGame(done));
