import { Animator, Camera3D, instantiate, type Scene3D, Vector3 } from '#d3';
import { stage } from '#engine';
import { raycastUtil } from '../../../src/Bus/D3/RaycastUtil';
import {
  getClientPosByMapPos,
  idsOf,
  type MapFile,
  mapPath,
  wallId,
} from '../../../src/Torv/TorvEngine/Map/MapFile';
import { getHitResult } from '../../../src/Torv/TorvEngine/utils/HitResult';
import { loadFile, loadModel } from './loadFile';
import type { Shot } from './main';
import { pngOf } from './pngOf';

type Draw = (context: OffscreenCanvasRenderingContext2D, width: number, height: number) => void;

/** Stands at each point, so that one sees how large things are. */
const figure = 'nvqiangshou';
const eyeHeight = 1.6;
/** Length of a cell in the view from above. */
const cell = 22;

/** The view that a player has at each point of a map, and its grid over the scene from above. */
export async function mapShots(id: string): Promise<Shot[]> {
  const file = await loadFile<MapFile>(mapPath(Number(id)));
  const scene = await loadFile<Scene3D>(file.mapUrl);
  stage.removeChildren();
  stage.addChild(scene);
  const shots: Shot[] = [];
  const hero = instantiate(await loadModel(figure), scene.world);
  hero.find('d3Model')?.getScript(Animator)?.play('idle');
  const [camera] = scene.cameras;
  // maps may share a scene
  scene.fog.on = true;
  if (camera) {
    camera.active = true;
    const offset = offsetOf(camera);
    for (const point of idsOf(file)) {
      const [place] = point === wallId ? [] : (file.itemData[point] ?? []);
      if (!place) continue;
      const { x, y } = getClientPosByMapPos(place);
      hero.position = new Vector3(x, heightAt(scene, x, y), y);
      hero.rotation = new Vector3(0, Number(place.euler ?? 0), 0);
      camera.position = new Vector3(x, 0, y).add(offset);
      camera.lookAt(new Vector3(x, eyeHeight, y));
      shots.push({ name: `${point}`, png: await pictureOf(500, 889, draw(stage.width, stage.height)) });
    }
    camera.active = false;
  }
  hero.destroy();
  shots.push({ name: `${file.mapUrl} from above`, png: await fromAbove(scene, file) });
  return shots;
}

/** From who the camera follows to the camera, which looks at his head. */
function offsetOf({ object, position }: Camera3D): Vector3 {
  const view = object.getWorldDirection(new Vector3());
  return view.multiplyScalar((position.y - eyeHeight) / view.y).setY(position.y);
}

function heightAt(scene: Scene3D, x: number, y: number): number {
  const hit = getHitResult();
  raycastUtil.raycastFromTo(scene, new Vector3(x, 50, y), new Vector3(x, -20, y), hit);
  return hit.point.y;
}

/** Draws the middle of the stage over the whole picture. */
const draw =
  (width: number, height: number): Draw =>
  (context, right, bottom) => {
    const canvas = stage.host.querySelector('canvas');
    if (!canvas) return;
    const take = (): void => {
      const scale = stage.pixelScale;
      const [left, top] = [((stage.width - width) / 2) * scale, ((stage.height - height) / 2) * scale];
      context.drawImage(canvas, left, top, width * scale, height * scale, 0, 0, right, bottom);
    };
    stage.once('afterDraw', take, take);
    stage.runFrame(20);
  };

/** The scene in pieces as large as the stage, then walls and points over it. */
async function fromAbove(scene: Scene3D, { mapWidth, mapHeight, itemData }: MapFile): Promise<string> {
  const camera = new Camera3D();
  scene.world.addChild(camera);
  scene.fog.on = false;
  camera.orthographic = true;
  const piece = Math.floor(stage.width / cell);
  camera.verticalSize = stage.height / cell;
  camera.near = 1;
  camera.far = 100;
  const png = await pictureOf(mapWidth * cell, mapHeight * cell, (context) => {
    for (let x = 0; x < mapWidth; x += piece) {
      for (let y = 0; y < mapHeight; y += piece) {
        const middle = new Vector3(-x - piece / 2, 60, y + piece / 2);
        camera.position = middle;
        // seen from below the ground's columns would run the other way: x to the right, y down
        camera.lookAt(middle.clone().setY(0), new Vector3(0, 0, -1));
        context.save();
        context.translate(x * cell, y * cell);
        context.beginPath();
        context.rect(0, 0, piece * cell, piece * cell);
        context.clip();
        context.translate(piece * cell, 0);
        context.scale(-1, 1);
        draw(piece * cell, piece * cell)(context, piece * cell, piece * cell);
        context.restore();
      }
    }
    for (const [id, cells] of Object.entries(itemData)) {
      const isWall = Number(id) === wallId;
      for (const { x, y } of cells) {
        context.fillStyle = isWall ? '#ff200030' : '#40ff60c0';
        context.fillRect(x * cell + 1, y * cell + 1, cell - 2, cell - 2);
        if (isWall) continue;
        context.fillStyle = '#ffffff';
        context.font = 'bold 16px sans-serif';
        context.fillText(id, (x + 1) * cell, (y + 1) * cell);
      }
    }
  });
  camera.destroy();
  return png;
}

function pictureOf(width: number, height: number, paint: Draw): Promise<string> {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('no canvas');
  context.imageSmoothingQuality = 'high';
  paint(context, width, height);
  return pngOf(canvas);
}
