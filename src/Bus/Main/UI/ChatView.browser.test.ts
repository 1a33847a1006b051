import { beforeEach, expect, test, vi } from 'vitest';
import { loader } from '#engine';
import { vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Const/chatChannels';
import { Toast } from '#src/core/utils/Toast';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { frames, letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { ChatStore } from '../ChatStore';
import { ChatView } from './ChatView';

const request = vi.fn();

beforeEach(async () => {
  await openViews();
  await loader.load(['fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2']);
  const items: Record<number, object> = { 7: { name: '坠星长刀', rare: 5 } };
  Object.assign(m, {
    netMgr: { request: request.mockReset() },
    YMain: { chat: new ChatStore(), accountId: 1, isOpen: () => true },
    main_m: { chatChanelMap: new Map() },
    ueMgr: { show: vi.fn(), hide: vi.fn() },
    st: {
      GetItemData: (id: number) => items[id],
      GetHeroHeadRes: () => '',
      getMaskWord: () => '',
      getVipLVData: () => ({ talking: 'talking_1.png' }),
    },
  });
});

const say = (msg_txt: string, more: Partial<vorlane_pt.Pt_ChatTxtContent> = {}) =>
  m.YMain.chat.upDateAndSaveChatMsgs(
    vorlane_pt.Sc_10070002.create({
      chat_txt: vorlane_pt.Pt_ChatTxtContent.create({ chat_type: 1, account_id: 2, msg_txt, ...more }),
    }),
  );

async function open() {
  await openWith(ChatView, { chanel: chatChannelType.nation });
  frames(2);
  const view = m.uiMgr.getUI(ChatView);
  if (!view) throw new Error('The chat does not show.');
  return view.ui;
}

test('lines show as typed, long ones are higher, and the newest stands at the end', async () => {
  for (let i = 0; i < 12; i++) say('好', { vip_grade: 1 });
  say('<b>[color=red]$1');
  say('话'.repeat(35));
  const { list_content } = await open();
  const [typed, long] = list_content.cells.slice(-2);
  expect(typed?.getChildByName('chat_text').markup).toContain('&lt;b&gt;&#91;color=red&#93;&#36;1');
  expect(typed?.getChildByName('box1').getChildByName('vip').visible).toBe(false);
  expect([typed, long].map((cell) => cell?.getChildByName('chat_bg').height)).toEqual([73, 105]);
  expect(list_content.cells.at(-1)?.index).toBe(13);
  expect((long?.y ?? 0) + 147 - list_content.scrollBar.value).toBeCloseTo(list_content.height);
});

test('the field keeps what is typed while lines arrive, is emptied by sending, and then waits for 5 seconds', async () => {
  const toast = vi.spyOn(Toast, 'Show').mockReturnValue();
  const { input_say, btn_send } = await open();
  input_say.text = '有人吗？';
  say('有');
  frames(2);
  expect(input_say.text).toBe('有人吗？');

  request.mockReset().mockImplementation((_id, _payload, answer) => answer({ data: { res: { result: 1 } } }));
  btn_send.emit('click');
  const line = { chat_type: 1, type: 1, msg: '有人吗？', goods_id: [], fun_id: 0 };
  expect(request.mock.calls[0]?.slice(0, 2)).toEqual([10070001, line]);
  expect(input_say.text).toBe('');
  await Promise.resolve();
  input_say.text = '喂';
  await vi.waitFor(() => {
    btn_send.emit('click');
    expect(toast).toHaveBeenCalledWith('距离上次发言不足5秒');
  });
  expect(request).toHaveBeenCalledTimes(1);
});

test.each([
  ['', '有人吗？'],
  ['喂', '喂'],
])(
  'a refused line stands in the field again, unless there is another one by then: "%s"',
  async (typed, kept) => {
    const { input_say, btn_send } = await open();
    let refuse = (_reply: object): void => {};
    request.mockReset().mockImplementation((_id, _payload, answer) => {
      refuse = answer;
    });
    Object.assign(m.st, { errorCodeTips: () => '不行' });
    input_say.text = '有人吗？';
    btn_send.emit('click');
    input_say.text = typed;
    refuse({ data: { res: { result: 5 } } });
    await letPass(50);
    expect(input_say.text).toBe(kept);
  },
);

test('a tap on a shown item tells what it is', async () => {
  const showDetail = vi.fn();
  Object.assign(m, { tip_m: { showDetail } });
  say('坠星长刀', { goods_id: [7] });
  const { list_content } = await open();
  const { x, y } = list_content.cells[0]?.getChildByName('chat_text').toStage(10, 10) ?? { x: 0, y: 0 };
  await tap(x, y);
  await vi.waitFor(() => expect(showDetail).toHaveBeenCalled());
});

test('an item waits in the locked field and is sent by its id', async () => {
  const { input_say, btn_send } = await open();
  await openWith(ChatView, { chanel: chatChannelType.nation, itemId: 7 });
  frames(2);
  expect([input_say.text, input_say.color, input_say.editable]).toEqual(['坠星长刀', '#FD3F3F', false]);
  request.mockReset();
  btn_send.emit('click');
  expect(request.mock.calls[0]?.[1]).toMatchObject({ type: 2, goods_id: [7] });
});

test('who is in no guild reads so in place of its lines', async () => {
  const { lab_tip_1, list_content, input_say } = await open();
  const reply = { data: { res: { result: 1 }, chat_list: [1] } };
  request.mockImplementation((_id, _payload, answer) => answer(reply));
  m.uiMgr.updateUI(ChatView, { chanel: chatChannelType.sect });
  await vi.waitFor(() => {
    frames();
    expect(lab_tip_1.text).toBe('加入兵团才可以聊天哦');
  });
  expect([list_content.visible, input_say.editable]).toEqual([false, false]);
});
