import { Animator, instantiate, type Sprite3D } from '#d3';
import { paints, sharesOf } from '../../../content/kit/paint';
import { loadModel } from './loadFile';
import type { Shot } from './main';
import { pngOf } from './pngOf';
import { type Figure, hold, photograph, type View } from './Wall';

const floors = ['dust', 'dustLight', 'concrete', 'asphalt', 'mud', 'grass'] as const;
const grey = sharesOf('#59626b');
/** Degrees that the game's camera looks down, and how many stage units it makes of one unit. */
const gamePitch = 39.4;
const gameScale = 111;

/** Pictures of a model from all sides, on all floors, in all its moves, and as a silhouette. */
export async function modelShots(name: string): Promise<Shot[]> {
  const model = await loadModel(name);
  const animator = model.find('d3Model')?.getScript(Animator);
  const clips = [...(animator?.states.values() ?? [])];
  const clip = animator?.defaultState?.name ?? '';
  const size = Math.max(1, sizeOf(model) / 1.9);

  const at = (yaw: number): Figure => ({ clip, share: 0, yaw });
  const around = [0, 45, 90, 135, 180, 225, 270, 315].map(at);
  const wide: View = { columns: 4, cell: 187, span: 2.3 * size, pitch: 14, ground: grey };
  const above: View = { columns: 3, cell: 250, span: 250 / gameScale, pitch: gamePitch, ground: grey };
  const turns = [25, -20, 110, 200, 155, 290];
  const shots: Shot[] = [
    { name, png: await pngOf(photograph(model, around, wide)) },
    {
      name: 'as on cards',
      png: await pngOf(photograph(model, [at(20), at(200)], { ...wide, columns: 2, cell: 374, pitch: 4 })),
    },
    {
      name: 'as on maps',
      png: await pngOf(
        photograph(
          model,
          floors.map((floor, i) => ({ clip, share: 0, yaw: turns[i] ?? 0, floor: sharesOf(paints[floor]) })),
          { ...above, span: above.span * size },
        ),
      ),
    },
    { name: '60 px', png: await pngOf(silhouettes(model, clip, size)) },
  ];
  const atOnce = 10;
  for (let i = 0; i < clips.length; i += atOnce) {
    const shown = clips.slice(i, i + atOnce);
    const figures = shown.flatMap(({ name, loop }) =>
      (loop ? [0, 0.25, 0.5, 0.75] : [0.15, 0.35, 0.6, 0.95]).map((share) => ({
        clip: name,
        share,
        yaw: 50,
      })),
    );
    const small: View = { ...wide, columns: 8, cell: 93, span: 2.2 * size };
    const png = await pngOf(photograph(model, figures, small));
    shots.push({ name: shown.map((state) => state.name).join(', '), png });
  }
  const together = await inUse(model);
  if (together) {
    const near: View = { ...wide, span: 2.3 * Math.max(1, size * 0.9) };
    shots.push({
      name: 'in use',
      png: await pngOf(photograph(await loadModel(together.under), together.figures, near)),
    });
  }
  return shots;
}

interface Together {
  /** Model that carries the other. */
  readonly under: string;
  readonly figures: readonly Figure[];
}

/** A mount with riders, or a thing on somebody's back; null for what is used alone. */
async function inUse(model: Sprite3D): Promise<Together | null> {
  const heroes = ['tanke', 'cike', 'kongzhizhe', 'leiting', 'nvqiangshou'];
  if (model.find('d3Model/root/body/Point Ass')) {
    const riders = await Promise.all(heroes.map(loadModel));
    const figures = [35, 125, 215, 305, 35, 60, 90, 150].map((yaw, i): Figure => {
      const clip = i < 4 ? 'idle' : 'run';
      const sit = (mount: Sprite3D) => {
        const rider = riders[i % riders.length];
        const seat = mount.find('d3Model/root/body/Point Ass');
        const way = mount.find('d3Model/root/body/helm') ? 'sit' : 'ride';
        if (rider && seat) hold(instantiate(rider, seat), `${way}${clip}`, i / 8);
      };
      return { clip, share: i / 8, yaw, dress: sit };
    });
    return { under: model.name, figures };
  }
  if (!model.find('d3Model/root/wing_L')) return null;
  const wear = (hero: Sprite3D) => {
    const back = hero.find('d3Model/root/hips/spine/chest/back');
    if (back) hold(instantiate(model, back), 'idle');
  };
  const sides = [0, 45, 90, 135, 180, 225, 270, 315];
  return { under: 'cike', figures: sides.map((yaw) => ({ clip: 'idle', share: 0, yaw, dress: wear })) };
}

/** The largest extent of what it shows. */
function sizeOf(model: Sprite3D): number {
  const sizes = model
    .renderers()
    .map(({ bounds: { min, max } }) => [max.x - min.x, max.y - min.y, max.z - min.z]);
  return Math.max(0, ...sizes.flat());
}

function withoutShadow(model: Sprite3D): void {
  const shadow = model.find('d3Model/contact');
  if (shadow) shadow.active = false;
}

/** Dark on light, 60 pixels high, and the same enlarged. */
function silhouettes(model: Sprite3D, clip: string, size: number): OffscreenCanvas {
  const turns = [25, -25, 115, 205];
  const view: View = { columns: 4, cell: 187, span: 2.3 * size, pitch: gamePitch, ground: [1, 0, 1] };
  const large = photograph(
    model,
    turns.map((yaw) => ({ clip, share: 0, yaw, dress: withoutShadow })),
    view,
  );
  const context = large.getContext('2d');
  const small = 80;
  const picture = new OffscreenCanvas(small * 4 * 2, small * 3);
  const target = picture.getContext('2d');
  if (!context || !target) return picture;
  const pixels = context.getImageData(0, 0, large.width, large.height);
  for (let i = 0; i < pixels.data.length; i += 4) {
    const [red = 0, green = 0, blue = 0] = pixels.data.subarray(i, i + 3);
    pixels.data.set(red > 200 && blue > 200 && green < 60 ? [176, 160, 134] : [24, 26, 30], i);
  }
  context.putImageData(pixels, 0, 0);
  target.imageSmoothingQuality = 'high';
  target.drawImage(large, 0, 0, small * 4, small);
  target.imageSmoothingEnabled = false;
  target.drawImage(picture, 0, 0, small * 4, small, 0, small, small * 8, small * 2);
  return picture;
}
