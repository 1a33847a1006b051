/*
 * Opens the guild's view for 25 members and plays news of all of them into it, then the same news
 * with the view hidden. Listeners that the guild module registers are kept in a map, and news
 * calls one of them directly as if a message had come. The state and the first roll are set before
 * the view is shown. The order of the measurements matters: close hides the view for good, so open
 * has to run before it and closed after it.
 */
import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';

const pictures = 60;
const members = 25;

await openStage();
await startModules(stage);
const nothing = (): void => {};
/** What the client hears of each id. */
const heard = new Map<number, (message: { readonly data: object }) => void>();
// A map's set takes an id and a listener just as on does; a second listener for one id would
// replace the first. guild_m is looked up when a button is updated, so it may be made further
// down.
Object.assign(m, {
  netMgr: { request: nothing, on: heard.set.bind(heard) },
  main_m: { updateBtnById: () => m.guild_m.showGuildDot() },
  YMain: {
    coinItemChange: new Signal('coinItemChange'),
    plyId: 1,
    isOpen: () => true,
    get_is_open: () => true,
    getCoinById: () => 0,
    showChangeWait: nothing,
    hideChangeWait: nothing,
  },
});
const { GuildModule } = await import('#src/Bus/Guild/GuildModule_torv');
const guild = new GuildModule(new TorvApp());
Object.assign(m, { guild_m: guild });
guild.afterStart();
m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id: 391_901 });

/**
 * Only the first member has position 1. At time 1 he has combat 10000 and is_online 1, while the
 * last has 250000 and (24 + 1) % 25 = 0.
 */
const roll = (time: number) =>
  Array.from({ length: members }, (_, i) =>
    vorlane_pt.Pt_New_role.create({
      faction_role_id: i + 1,
      faction_role_name: `老兵${i + 1}`,
      position: i ? 4 : 1,
      role_combat: 10_000 * (i + time),
      contribution_value: 80 * time,
      is_online: (i + time) % members,
    }),
  );
guild.model.state.set(vorlane_pt.Sc_10200017.create({ faction_id: 1, faction_lv: 3, position: 1 }));
guild.model.info.set(
  vorlane_pt.Sc_10200016.create({
    bassinfo_list: [vorlane_pt.Pt_Bass_info.create({ faction_name: '七号灯塔', faction_lv: 3 })],
    role_list: roll(0),
  }),
);

/**
 * Runs on through open and closed, so each roll differs from the one before.
 */
let time = 0;
/** Each picture with news of all members. */
const news = (): number =>
  repeat(pictures, () => {
    const push = {
      res: vorlane_pt.ResData.create({ result: 1 }),
      role_list: roll(++time),
      master_name: '老兵1',
    };
    heard.get(10200021)?.({ data: vorlane_pt.Sc_10200021.create(push) });
    frame();
  });
const { GuildInfoView } = await import('#src/Bus/Guild/UI/GuildInfoView');
await m.uiMgr.showUI(GuildInfoView);
repeat(pictures, frame);

window.measurements = {
  open: news,
  close() {
    m.uiMgr.hideUI(GuildInfoView);
    return repeat(pictures, frame);
  },
  closed: news,
  // The view is still shown if this runs before close, and hidden if after.
  rest: () => repeat(pictures, frame),
};
