/*
 * Puts the game's own modules through three trials: a fight, many changes of the map, and a walk
 * through the mounts. The first two take a snapshot with `held` once things have settled and
 * answer how far the counts rose above it. The third counts files fetched more than once. Frames
 * are drawn only by `run`, since the loop is stopped.
 */
import { stats3D, Vector3 } from '#d3';
import { Image, loader, stage } from '#engine';
import { UID3ModelShowComp } from '#src/Bus/Common/UID3ModelShowComp';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import { Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { startModules } from '../../startModules';
import { casts } from './casts';

declare global {
  interface Window {
    /** How many textures, meshes and programs come to the graphics memory. */
    growth: Readonly<Record<'skirmish' | 'sceneChanges', () => Promise<number>>>;
    /** Shows 30 mounts one after the other; answers how many files were fetched again. */
    chooseMounts: () => Promise<number>;
  }
}

const maps = ['outpost', 'scrapyard'];
const changes = 20;

loader.basePath = '/';
await stage.start();
stage.loop.stop();
await startModules(stage);

/**
 * The index wraps around: 0 is the outpost, 1 the scrapyard, 2 the outpost again.
 */
const showMap = (index: number): Promise<void> =>
  m.yd3Mgr.loadScene(
    MultiPlayerShowScene,
    m.yd3Mgr.getSceneUrl(maps[index % maps.length] ?? ''),
    [],
    undefined,
    true,
  );

/**
 * Rounds up to whole frames of 50 ms: 100 makes two frames, 333.3 makes seven.
 */
const run = (ms: number): void => {
  for (let passed = 0; passed < ms; passed += 50) stage.runFrame(50);
};

const held = (): number[] => [stats3D.textures, stats3D.geometries, stats3D.programs];

/**
 * Each count is taken alone and a fall doesn't offset a rise: from [10, 5, 3] to [12, 4, 3] the
 * growth is 2, not 1.
 */
const growthSince = (before: readonly number[]): number =>
  held().reduce((sum, count, i) => sum + Math.max(0, count - (before[i] ?? 0)), 0);

/** Loads a fight as the game does, and then has every class strike, cast, be hit and fall. */
async function skirmish(): Promise<number> {
  await showMap(0);
  const scene = m.yd3Mgr.getCurShowScene();
  const classes = Object.entries(casts).map(([id, flashes]) => ({
    url: m.st.GetHeroModelRes(Number(id)),
    flashes,
  }));
  const models = classes.flatMap(({ url }) => url ?? []);
  const effects = classes.flatMap(({ flashes }) =>
    flashes.map(({ efName }) => m.yd3Mgr.getEffectUrl(efName)),
  );
  await loader.load([...models, ...effects]);
  // Sprites are made ahead, before the snapshot, so that making them doesn't count as growth.
  m.yd3Mgr.preCreateD3Sprite(models, 2, Role3DSprite);
  m.yd3Mgr.preCreateD3Sprite(effects, 2, Effect3DSprite);
  const camera = scene?.getCamera();
  // A point 22 units in front of the camera, or the origin if there is no camera.
  const middle = camera?.position.clone().addScaledVector(camera.forward, 22) ?? new Vector3();
  const fighters = classes.flatMap(({ url, flashes }, i) => {
    const role = m.gPoolMgr.get<Role3DSprite>(url ?? '');
    if (!role) return [];
    scene?.addToScene(role.sp);
    // The five classes stand in a row from −2 to +2 around the middle. A class without a role
    // leaves its place empty.
    role.setPos(middle.x + i - 2, middle.y, middle.z);
    return [{ role, flashes }];
  });
  // Draws the fighters before the snapshot, so that what their first frames bring to the graphics
  // memory isn't counted.
  run(100);

  const before = held();
  for (const clip of ['run', 'attack', 'skill', 'hardHit', 'dead']) {
    for (const { role, flashes } of fighters) {
      role.playAnim(clip);
      // The latest flash begins at 600 and lasts 500, so it ends within the 1,500 ms of this clip
      // and the two after it.
      if (clip === 'skill') for (const flash of flashes) role.playModelEf({ ...flash, dur: 500 });
    }
    run(500);
  }
  const growth = growthSince(before);
  for (const { role } of fighters) m.gPoolMgr.free(role);
  return growth;
}

/** Goes from map to map, each time destroying the last one; the first two rounds fill what is kept. */
async function sceneChanges(): Promise<number> {
  let settled = held();
  for (let i = 0; i < changes; i++) {
    await showMap(i);
    run(50);
    // True at i = 3, when both maps have been shown twice. The other 16 changes are the ones that
    // count.
    if (i === 2 * maps.length - 1) settled = held();
  }
  return growthSince(settled);
}

const choices = 30;

/** Ten seconds in which the player goes through the garage, again and again. */
async function chooseMounts(): Promise<number> {
  // Forgets the fetches of earlier calls, so that a file is counted only if this call fetches it
  // twice or more.
  performance.clearResourceTimings();
  const image = new Image();
  const preview = image.addScript(UID3ModelShowComp);
  preview.renderTarget = image;
  stage.addChild(image);
  preview.show();
  const mounts = [...m.st.getAllRideItem().values()].map(({ ride_mode_id }) =>
    m.st.getModelRes(ride_mode_id),
  );
  for (let i = 0; i < choices; i++) {
    await gPromise<void>((done) => preview.showModel(mounts[i % mounts.length] ?? [], [], () => done()));
    run(10_000 / choices);
  }
  image.destroy();
  const fetched = performance.getEntriesByType('resource').map(({ name }) => name);
  // Three fetches of which two have the same name give 3 − 2 = 1.
  return fetched.length - new Set(fetched).size;
}

window.chooseMounts = chooseMounts;
window.growth = { skirmish, sceneChanges };
window.measurements = {};
