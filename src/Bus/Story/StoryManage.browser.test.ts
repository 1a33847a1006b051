import { beforeEach, expect, test, vi } from 'vitest';
import { gameClock } from '#engine';
import { HUDSystem } from '#src/Bus/Battle/ECS/Systems/HUDSystem';
import { NodeID, type StoryConfig, type StoryNode } from '#src/Its/StoryFile';
import { RuntimeMgr } from '#src/Sys/RuntimeMgr';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import { serve } from '../../../test/files';
import { emptyScene, load3D } from '../../../test/files3D';
import { openFights } from '../../../test/openFights';
import { letPass } from '../../../test/stage';
import { PreviewScene } from './PreviewScene';
import { StoryManage } from './StoryManage';
import { StoryUI } from './UI/StoryUI';

const [speaker, here] = [9, 1];
const stories: Record<number, { config_name: string; type: number }> = {
  2: { config_name: 'lost', type: 1 },
};
/** What a story has come to, in order. */
let reached: unknown[];

beforeEach(async () => {
  reached = [];
  stories[here] = { config_name: `story${Math.random()}`, type: 1 };
  const close = await openFights(
    {
      cfg_story: stories,
      cfg_monster: { [speaker]: { monstername: '小周', monstertype: 4, profession: 1 } },
    },
    {},
  );
  const { ecsCtrl } = m;
  const people = { showLeader: vi.fn(), initMapNPC: vi.fn() };
  Object.assign(ecsCtrl, people);
  const rtMgr = new RuntimeMgr(new TorvApp());
  rtMgr.start();
  Object.assign(m, { rtMgr, story_m: new StoryManage(new TorvApp()) });
  Object.assign(m.main_m, { hideMainView() {} });
  await load3D('field.ls', emptyScene);
  await m.yd3Mgr.loadScene(PreviewScene, 'field.ls');
  return close;
});

/** Notes that the story has come so far. */
const mark = (what: string, ...child: StoryNode[]): StoryNode => ({
  type: NodeID.VARIABLES,
  props: {
    get [what]() {
      return what;
    },
  },
  child,
});
const wait = (time: number, ...child: StoryNode[]): StoryNode => ({
  type: NodeID.TIME,
  props: { time },
  child,
});
const end: StoryNode = { type: NodeID.END, props: { isDestroy: true } };

async function play(data: StoryNode, more: Omit<StoryConfig, 'data'> = {}): Promise<void> {
  serve(`gameConfigs/story/${stories[here]?.config_name}.json`, { data, ...more });
  const variables = m.story_m.getNode(NodeID.VARIABLES);
  const { receive } = variables;
  variables.receive = (node) => {
    reached.push(...Object.keys(node.props));
    receive.call(variables, node);
  };
  expect(await m.story_m.startup(here)).toBe(true);
}

const view = () => m.uiMgr.getUI(StoryUI)?.ui;

test('what follows begins together and ends by itself; the end stops what still runs', async () => {
  await play(
    wait(0, wait(0.2, mark('late')), wait(0.1, mark('early', wait(0.3, end))), wait(5, mark('never'))),
  );
  const over = vi.fn();
  for (let waiting = 0; waiting < 2; waiting++) void m.story_m.finish().then(over);
  await letPass(300);
  expect([reached, over.mock.calls.length]).toEqual([['early', 'late'], 0]);
  await letPass(200);
  expect([m.story_m.playing, over.mock.calls.length]).toEqual([false, 2]);
  await letPass(6000);
  expect(reached).toEqual(['early', 'late']);
});

test('while somebody speaks the world stands still; at the end the clock runs as ever', async () => {
  const text = '有人吗？';
  await play({
    type: NodeID.TIMESCALE,
    props: { timeScale: 0.1, lastTime: 0.05 },
    child: [
      {
        type: NodeID.DIALOG,
        props: { mon_id: speaker, text, duration: 60 },
        child: [{ type: NodeID.TIMESCALE, props: { timeScale: 0.5, lastTime: 60 } }, wait(0.1, end)],
      },
    ],
  });
  await letPass(200);
  expect([gameClock.paused, gameClock.scale]).toEqual([true, 1]);
  const box = view()?.dialog;
  // the first tap completes the line
  box?.emit('click');
  box?.emit('click');
  await letPass(50);
  expect([gameClock.paused, gameClock.scale]).toEqual([false, 0.5]);
  await letPass(1000);
  expect([m.story_m.playing, gameClock.scale]).toEqual([false, 1]);
});

test('of several things to tap only one goes on', async () => {
  const prompt = (name: string): StoryNode => ({
    type: NodeID.MOUSE,
    props: { icon_name: name, position: [0, 0], duration: 0 },
    child: [mark(name)],
  });
  await play(wait(0, prompt('left'), prompt('right')));
  await letPass(100);
  view()?.findDeep('right')?.emit('click');
  await letPass(100);
  expect([reached, view()?.findDeep('left')]).toEqual([['right'], null]);
});

test('a fade goes on while a line beside it is read away', async () => {
  const times = { fadeInTime: 0.2, waitTime: 0, fadeOutTime: 0.2 };
  await play(
    wait(
      0,
      { type: NodeID.TRANSITION, props: { ...times, stopUntilFadeOut: true }, child: [mark('bright')] },
      { type: NodeID.DIALOG, props: { mon_id: speaker, text: '嗯', duration: 1 }, child: [mark('read')] },
    ),
  );
  await letPass(100);
  // it counts as read after a second
  await letPass(1600);
  expect(reached).toEqual(['read', 'bright']);
});

test('a story that can not play holds nobody up', async () => {
  const started = m.story_m.startup(2);
  await m.story_m.finish();
  expect([await started, m.story_m.playing]).toEqual([false, false]);
  await m.story_m.finish();
});

test.each([
  ['large speaks for himself', 4, false],
  ['small leaves the scene while his picture shows', -30, true],
])('whoever stands there %s', async (_how, z, hasPicture) => {
  const scene = m.yd3Mgr.getCurShowScene();
  if (!scene) throw new Error('There is no scene.');
  m.ecsCtrl.world?.disableSys(HUDSystem);
  m.ecsCtrl.startECS(scene);
  await play({
    type: NodeID.MODEL,
    props: { mon_id: speaker, coordinate: [0, 0, z], towards_coordinate: [0, 0, 0] },
    child: [
      wait(0.3, {
        type: NodeID.DIALOG,
        props: { mon_id: speaker, text: '', duration: 1 },
        child: [wait(1, end)],
      }),
    ],
  });
  await letPass(500);
  const figure = m.story_m.getIEntities(speaker)[0]?.node;
  expect([view()?.role.visible, figure?.active]).toEqual([hasPicture, !hasPicture]);
  view()?.dialog.emit('click');
  expect(figure?.active).toBe(true);
  await letPass(1200);
  expect(m.story_m.playing).toBe(false);
});

test('a camera that follows an actor shakes too; afterwards it follows whom it did before', async () => {
  const scene = m.yd3Mgr.getCurShowScene();
  const camera = scene?.getCamera();
  if (!scene || !camera) throw new Error('There is no camera.');
  m.ecsCtrl.world?.disableSys(HUDSystem);
  m.ecsCtrl.startECS(scene);
  const follow = addCompTo(camera, CameraFollowScript);
  const leader = m.yd3Mgr.createBox(1, 1, 1);
  scene.addToScene(leader);
  follow.follow_bind(leader);
  const before = camera.position.toArray();
  const place = { coordinate: [-5, 0, 5], towards_coordinate: [0, 0, 0] } as const;
  await play({
    type: NodeID.MODEL,
    props: { mon_id: speaker, ...place },
    child: [
      { type: NodeID.CAMERA, props: { follow: true, followID: speaker, relativePos: [0, 9, 9] } },
      { type: NodeID.VIBRATE, props: { strength: 0.5, lastTime: 60 } },
      wait(1, end),
    ],
  });
  await letPass(500);
  // beside the offset from the actor
  expect(camera.position.x).not.toBe(5);
  expect(Math.abs(camera.position.x - 5)).toBeLessThan(0.6);
  await letPass(600);
  expect([follow.target, camera.position.toArray()]).toEqual([leader, before]);
});

test('an actor plays what he was told before his model came', async () => {
  const scene = m.yd3Mgr.getCurShowScene();
  if (!scene) throw new Error('There is no scene.');
  m.ecsCtrl.world?.disableSys(HUDSystem);
  m.ecsCtrl.startECS(scene);
  const place = { coordinate: [0, 0, 0], towards_coordinate: [0, 0, 0] } as const;
  await play({
    type: NodeID.MODEL,
    props: { mon_id: speaker, ...place },
    child: [
      { type: NodeID.ANIMATOR, props: { mon_id: speaker, clipname: 'dead', loop: false } },
      wait(1, end),
    ],
  });
  await letPass(500);
  const [actor] = m.story_m.getIEntities(speaker);
  expect(actor?.node?.isAnimPlaying('dead')).toBe(true);
});
