import { ballSize } from '../../content/kit/sunlight';
import type { Bitmap } from '../art/Bitmap';

type Light = readonly [red: number, green: number, blue: number];
type Color = readonly [red: number, green: number, blue: number, opacity?: number];

/** A square picture whose colours follow from the place; coordinates and colours run from 0 to 1. */
export function picture(size: number, colorAt: (x: number, y: number) => Color): Bitmap {
  const data = new Uint8Array(size * size * 4);
  for (let i = 0; i < size * size; i++) {
    const color = colorAt(((i % size) + 0.5) / size, (Math.floor(i / size) + 0.5) / size);
    const [red, green, blue, opacity = 1] = color;
    data.set(
      [red, green, blue, opacity].map((value) => Math.max(0, Math.min(255, Math.round(value * 255)))),
      i * 4,
    );
  }
  return { width: size, height: size, data };
}

/** A picture that tells for each direction, as on a ball seen from the front, how much light there is. */
export const ballPicture = (lightOn: (normal: Light) => Light): Bitmap =>
  picture(ballSize, (across, down) => {
    const [right, up] = [across * 2 - 1, 1 - down * 2];
    // the corners go on as the edge is
    const length = Math.max(1, Math.hypot(right, up));
    const [x, y] = [right / length, up / length];
    return lightOn([x, y, Math.sqrt(Math.max(0, 1 - x * x - y * y))]);
  });
