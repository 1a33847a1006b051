import { expect, test, vi } from 'vitest';
import { letPass } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { EpithetMoudle } from './EpithetMoudle';

const minute = 60_000;

test('a title that runs out leaves the list and the leader, also when the server keeps silent', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await openViews();
  const request = vi.fn();
  const epithet_list = [
    { epithet_id: 101, view_flag: true, surplus_time: 60 },
    { epithet_id: 401, view_flag: true, surplus_time: -1 },
  ];
  request.mockImplementationOnce((_id, _payload, answer) =>
    answer({ data: { res: { result: 1 }, epithet_list, wear_show_id: 101, wear_title_id: 401 } }),
  );
  Object.assign(m, {
    netMgr: { request },
    st: { getTitlePath: (id: number) => (id ? `${id}.png` : undefined) },
    ecsCtrl: { getLeader: () => undefined, getFightLeader: () => undefined },
  });
  const epithet = new EpithetMoudle();
  const shown: number[] = [];
  epithet.afterStart();
  epithet.changed.add(() => shown.push(epithet.wear.displayid));
  await epithet.send_EpithetInfo();
  expect([epithet.timeLeft(101), epithet.timeLeft(401), epithet.displayRedDot()]).toEqual([60, -1, false]);

  vi.setSystemTime(Date.now() + minute);
  await letPass(minute, 1000);
  expect([shown, epithet.activatedEpithetId, epithet.wear.arrtributeid]).toEqual([[101, 0], [401], 401]);
  expect(request).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
