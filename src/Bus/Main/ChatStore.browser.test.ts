import { expect, it, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Const/chatChannels';
import { Toast } from '#src/core/utils/Toast';
import { ChatStore } from './ChatStore';

const { nation, sect, team, friends } = chatChannelType;

const line = (time: number, chat_type: number = nation, msg_txt = '') =>
  vorlane_pt.Pt_ChatTxtContent.create({ time, chat_type, msg_txt });
const hear = (store: ChatStore, push: Partial<vorlane_pt.Sc_10070002>) =>
  store.upDateAndSaveChatMsgs(vorlane_pt.Sc_10070002.create(push));
const timesOf = (lines: readonly { readonly time: number }[] | undefined) => lines?.map(({ time }) => time);

it('files lines by their channel and time, and all of them as they came', () => {
  const store = new ChatStore();
  for (const time of [5, 9, 3, 9]) hear(store, { chat_txt: line(time, nation, `${time}`) });
  hear(store, { chat_txt: line(1, friends) });
  expect(timesOf(store.getChatTxtByType(nation))).toEqual([3, 5, 9, 9]);
  expect(timesOf(store.getTotalChanelTxt())).toEqual([5, 9, 3, 9, 1]);
  expect(store.getChatTxtByType(friends)).toEqual([]);
  store.forget(nation);
  expect([store.getChatTxtByType(nation), store.getTotalChanelTxt().length]).toEqual([[], 5]);
});

it('keeps 25 lines of a channel, or as many as its history had', () => {
  const store = new ChatStore();
  for (let time = 0; time < 26; time++) hear(store, { chat_txt: line(time, team) });
  expect(store.getChatTxtByType(team)).toHaveLength(25);
  const history = Array.from({ length: 40 }, (_, i) => line(40 - i, sect));
  store.ChatTxtInit(sect, history);
  hear(store, { chat_txt: line(50, sect) });
  expect(timesOf(store.getChatTxtByType(sect))?.slice(0, 2)).toEqual([2, 3]);
  expect(store.getChatTxtByType(sect)).toHaveLength(40);
  expect(store.getTotalChanelTxt()).toHaveLength(41);
  expect(store.getChatTxtByType(team)).toHaveLength(25);
});

it('has a system text run over the screen, stay, or both, with names as they are typed', () => {
  const rows: Record<number, object> = {
    1: { sys_msg: '$1来了$2', lamp: 1 },
    2: { sys_msg: '$1', system: 1 },
  };
  Object.assign(m, { st: { getChatSystemTxt: (id: number) => rows[id] } });
  const board = vi.spyOn(Toast, 'showPublicBoard').mockReturnValue();
  const store = new ChatStore();
  const announce = (txt_id: number, ...params: string[]) =>
    hear(store, { sys_txt: vorlane_pt.Pt_SystemTxtContent.create({ txt_id, params }) });
  announce(1, '<b>$2', '！');
  announce(3);
  expect(board.mock.calls).toEqual([['&lt;b&gt;&#36;2来了！', true]]);
  expect(store.getSystemChanelTxt()).toEqual([]);
  for (let i = 0; i < 27; i++) announce(2, String(i));
  expect(
    store
      .getSystemChanelTxt()
      .map(({ params }) => params[0])
      .slice(0, 2),
  ).toEqual(['1', '2']);
  expect(board).toHaveBeenCalledTimes(1);
});
