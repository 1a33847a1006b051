import { ballSize } from '../../content/kit/sunlight';
import type { Bitmap } from '../art/Bitmap';

type Light = readonly [red: number, green: number, blue: number];

/** A picture that tells for each direction, as on a ball seen from the front, how much light there is. */
export function ballPicture(lightOn: (normal: Light) => Light): Bitmap {
  const data = new Uint8Array(ballSize * ballSize * 4);
  for (let i = 0; i < ballSize * ballSize; i++) {
    let x = (((i % ballSize) + 0.5) / ballSize) * 2 - 1;
    let y = 1 - ((Math.floor(i / ballSize) + 0.5) / ballSize) * 2;
    // the corners go on as the edge is
    const length = Math.max(1, Math.hypot(x, y));
    x /= length;
    y /= length;
    const light = lightOn([x, y, Math.sqrt(Math.max(0, 1 - x * x - y * y))]);
    data.set([...light.map((value) => Math.max(0, Math.min(255, Math.round(value * 255)))), 255], i * 4);
  }
  return { width: ballSize, height: ballSize, data };
}
