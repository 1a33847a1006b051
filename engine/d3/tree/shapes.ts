import { BoxGeometry, type BufferGeometry, Mesh, PlaneGeometry, SphereGeometry } from 'three';
import { Renderer3D } from '../materials/Renderer3D';
import { topFirst } from '../materials/topFirst';
import { plainMaterial } from '../materials/UnlitMaterial';
import { LineSprite } from './LineSprite';
import { Sprite3D } from './Sprite3D';

export const emptySprite = (): Sprite3D => new Sprite3D();

export const boxSprite = (x: number, y: number, z: number): Sprite3D => shape(new BoxGeometry(x, y, z));

export const sphereSprite = (radius: number): Sprite3D => shape(new SphereGeometry(radius));

/** Lies on the ground and faces up; the top of its picture is at −z. */
export const planeSprite = (x: number, z: number): Sprite3D =>
  shape(new PlaneGeometry(x, z).rotateX(-Math.PI / 2));

export const lineSprite = (): LineSprite => new LineSprite();

function shape(geometry: BufferGeometry): Sprite3D {
  // a box has a group for each side, and groups are the passes here
  geometry.clearGroups();
  const mesh = new Mesh(topFirst(geometry));
  const sprite = new Sprite3D(mesh);
  sprite.renderer = new Renderer3D(sprite, mesh, plainMaterial);
  sprite.onEnd = () => geometry.dispose();
  return sprite;
}
