import { beforeEach, expect, test, vi } from 'vitest';
import { commands } from 'vitest/browser';
import { loader } from '#engine';
import { vorlane_pt } from '#messages';
import { frames, letPass } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { SocialModel } from '../SocialModel';
import { SocialChatWinView } from './SocialChatWinView';

const [own, friend, stranger] = [1, 2, 3];
let model: SocialModel;
/** Answers to what was sent, in its order. */
let answers: ((result: number) => void)[];
const sent = vi.fn();

beforeEach(async () => {
  await openViews();
  await loader.load(['fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2']);
  answers = [];
  sent.mockReset();
  const request = (id: number, payload: object, answer: (reply: object) => void) => {
    if (id !== 10360015) return;
    sent(payload);
    answers.push((result) => answer({ data: { res: { result } } }));
  };
  model = new SocialModel();
  Object.assign(m, {
    netMgr: { request },
    social_m: { model },
    YMain: { plyId: own },
    vip: { vipGrade: 1 },
    ueMgr: { show: vi.fn(), hide: vi.fn() },
    st: {
      GetHeroHeadRes: () => '',
      getMaskWord: () => '',
      errorCodeTips: () => '',
      getVipLVData: () => ({ talking: 'talking_1.png' }),
    },
  });
});

const line = (role_id: number, msg_txt: string) =>
  vorlane_pt.Pt_private_chat_txt.create({ role_id, msg_txt, nickname: '老兵', time: 1 });
const talk = (role_id: number, ...private_chat_txt: vorlane_pt.Pt_private_chat_txt[]) =>
  vorlane_pt.Sc_10360014.create({ role_id, role_name: '老兵', private_chat_txt });

async function open(...lines: vorlane_pt.Pt_private_chat_txt[]) {
  model.talk.set(talk(friend, ...lines));
  const view = await m.uiMgr.showUI(SocialChatWinView);
  if (!view) throw new Error('The talk does not show.');
  frames(20, 50);
  return view.ui;
}

test('lines show as typed, the own ones with the badge; each has room for itself', async () => {
  const { list } = await open(
    line(friend, '<b>[color=red]$1'),
    line(own, '话'.repeat(35)),
    line(friend, '好'),
  );
  const [typed, long, last] = list.cells;
  expect(typed?.getChildByName('chat_text').markup).toContain('&lt;b&gt;&#91;color=red&#93;&#36;1');
  const badges = list.cells.map((cell) => cell.getChildByName('box1').getChildByName('vip').visible);
  expect(badges).toEqual([false, true, false]);
  const head = long?.getChildByName('box1');
  const [name, time] = [head?.getChildByName('name'), head?.getChildByName('time')];
  expect(time?.toStage(0, 0).x).toBeGreaterThan(name?.toStage(name.width, 0).x ?? Infinity);
  expect((last?.y ?? 0) - (long?.y ?? 0)).toBeGreaterThan(105 + 36);
});

test('what is typed stays while lines arrive, also within an input method; others talk elsewhere', async () => {
  const { list, input_say } = await open();
  input_say.focus();
  await commands.keys('type', 'a');
  await commands.compose(['n', 'ni'], null);
  model.hear(talk(friend, line(friend, '在')));
  model.hear(talk(stranger, line(stranger, '喂')));
  frames(3);
  expect(list.cells.map((cell) => cell.getChildByName('chat_text').markup)).toEqual([
    expect.stringContaining('在'),
  ]);
  await commands.compose(['nihao'], '你好');
  expect(input_say.text).toBe('a你好');
});

test('a line leaves the field when it is sent, and comes back when it is refused', async () => {
  const { input_say, btn_send } = await open();
  const send = async (text: string, result: number) => {
    input_say.text = text;
    btn_send.emit('click');
    expect(input_say.text).toBe('');
    answers.pop()?.(result);
    await letPass(2000);
  };
  await send('有人吗？', 1);
  expect(input_say.text).toBe('');
  await send('在吗？', 5);
  expect(input_say.text).toBe('在吗？');
  expect(sent.mock.calls).toEqual([
    [{ role_id: friend, msg: '有人吗？' }],
    [{ role_id: friend, msg: '在吗？' }],
  ]);
});

test('blanks are no line, and two lines need a pause', async () => {
  const { input_say, btn_send } = await open();
  for (const text of ['   ', '一', '二']) {
    input_say.text = text;
    btn_send.emit('click');
    answers.pop()?.(1);
    await Promise.resolve();
    await Promise.resolve();
  }
  expect(sent).toHaveBeenCalledTimes(1);
  expect(input_say.text).toBe('二');
});
