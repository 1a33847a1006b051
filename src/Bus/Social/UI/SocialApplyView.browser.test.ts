import { expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { finger, letPass } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { SocialModel } from '../SocialModel';

test('a finger accepts whom it has touched, though somebody else asks before it goes up', async () => {
  await openViews();
  const model = new SocialModel();
  const request = vi.fn();
  const setIsRead = vi.fn();
  Object.assign(m, {
    netMgr: { request },
    social_m: { model, setIsRead, reqApply: () => new Promise(() => {}) },
    st: { GetHeroHeadRes: () => '' },
  });
  const hear = async (...ids: number[]): Promise<void> => {
    const apply_info_list = ids.map((id) =>
      vorlane_pt.Pt_apply_info_list.create({ role_id: id, apply_time: id }),
    );
    model.applications.set(vorlane_pt.Sc_10360004.create({ apply_info_list }));
    await letPass(100);
  };
  const { SocialApplyView } = await import('./SocialApplyView');
  const view = await m.uiMgr.showUI(SocialApplyView);
  await hear(1);
  const button = view?.ui.list.cells[0]?.getChildByName('btn_yes');
  const { x, y } = button?.toStage(20, 20) ?? { x: 0, y: 0 };
  await finger('down', x, y);
  await hear(1, 2);
  await finger('up', x, y);
  expect(request.mock.calls.map(([id, payload]) => [id, payload])).toEqual([
    [10360005, { flag: 1, role_id: 1 }],
  ]);
});
