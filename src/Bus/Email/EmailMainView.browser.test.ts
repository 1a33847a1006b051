import { beforeEach, expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { letPass, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { EmailModel } from './EmailModel';

/** Ids of the letters in the box, the latest last. */
let box: number[];
/** Requests that wait for their answer. */
let asked: { readonly question: readonly [id: number, mail_id: number]; readonly answer: () => void }[];

const replyTo = (id: number, mail_id: number): object => {
  if (id === 10260002) return vorlane_pt.Sc_10260002.create({ mail_id });
  const mail_list = box.map((id) => vorlane_pt.Pt_mail_basic_info.create({ id, send_time: id }));
  return { total_count: box.length, mail_list };
};

beforeEach(async () => {
  await openViews();
  box = [1, 2];
  asked = [];
  const request = (id: number, { mail_id = 0 }, answer: (reply: object) => void) =>
    asked.push({ question: [id, mail_id], answer: () => answer({ data: replyTo(id, mail_id) }) });
  Object.assign(m, {
    netMgr: { request },
    email: { model: new EmailModel(), onNewEmailRemind: vi.fn() },
    st: { getEmailData: () => undefined, generalCfg: () => 100 },
  });
});

async function open() {
  const { EmailMainView } = await import('./EmailMainView');
  const view = await m.uiMgr.showUI(EmailMainView);
  if (!view) throw new Error('The mailbox does not show.');
  await letPass(100);
  return view;
}

/** Answers the only question that waits. */
async function answer(...question: readonly [id: number, mail_id: number]): Promise<void> {
  expect(asked.map(({ question }) => question)).toEqual([question]);
  asked.pop()?.answer();
  await letPass(100);
}

test('the page opens the first letter that is in the box now, not the one of last time', async () => {
  const view = await open();
  await answer(10260001, 0);
  await answer(10260002, 2);
  view.onHide();
  box = [1, 3];
  await open();
  await answer(10260001, 0);
  await answer(10260002, 3);
});

test('while a chosen letter is on its way, the one before is not thrown away in its place', async () => {
  const { ui } = await open();
  await answer(10260001, 0);
  await answer(10260002, 2);
  const { x, y } = ui.list_mail.cells[1]?.toStage(300, 40) ?? { x: 0, y: 0 };
  await tap(x, y);
  ui.btn_delete.emit('click');
  await answer(10260002, 1);
  ui.btn_delete.emit('click');
  await answer(10260003, 1);
});
