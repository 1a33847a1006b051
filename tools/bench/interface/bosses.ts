/*
 * Opens the view in which a boss is chosen and feeds it messages made from the boss table. The
 * list is set once before the view is loaded, so it opens with data. After that rest runs frames
 * with nothing new, while news sets a whole new message before each frame.
 */
import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { NeutralModule } from '#src/Bus/neutralbosscopy/NeutralModule_torv';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';

const pictures = 60;

await openStage();
await startModules(stage);
Object.assign(m, {
  netMgr: { request: () => {} },
  YMain: { isLimit: () => true, plyId: 1 },
  vip: { hasVipFunc: () => true },
});
const neutral = new NeutralModule();
Object.assign(m, { neutral_m: neutral });

/** What the server tells of all bosses in a second. */
const tell = (time: number): void =>
  neutral.list.set(
    vorlane_pt.Sc_10180001.create({
      surplus_num: 2,
      total_num: 3,
      surplus_time: 20_000 - time,
      boss_msg_list: [...m.st.table.cfg_instanceBossDps.rows.values()].map(({ id, boss_id: [boss_id] }) =>
        vorlane_pt.Pt_DpsBossMsg.create({
          id,
          boss_id,
          team_num: time % 7,
          boss_init_hp: 1000,
          boss_now_hp: 1000 - (time % 900),
        }),
      ),
    }),
  );
tell(0);
const { NeutralCopySelectView } = await import('#src/Bus/neutralbosscopy/view/NeutralCopySelectView');
await m.uiMgr.showUI(NeutralCopySelectView);
m.uiMgr.updateUI(NeutralCopySelectView, { selectCopyId: 224001 });
repeat(pictures, frame);

/**
 * Goes on counting over runs, so no message equals the one before. At 8 a boss has team_num 1 and
 * health 992 of 1000, and surplus_time is 19992.
 */
let time = 0;

window.measurements = {
  rest: () => repeat(pictures, frame),
  /** Each picture with the news of a second. */
  news: () =>
    repeat(pictures, () => {
      tell(++time);
      frame();
    }),
};
