import type { Drawing } from './kit/Drawing';
import { arm, type Build, facet, figure, limb, shade, trunk } from './kit/figure';
import { circle } from './kit/shapes';

/** The one light that every monster carries. */
const sickly = '#c6ff5e';

function glow(x: number, y: number, radius: number): string {
  return circle(x, y, radius * 2.2, { fill: sickly, opacity: 0.2 }) + circle(x, y, radius, { fill: sickly });
}

function walker(): Drawing {
  const flesh = '#8b9a74';
  const build: Build = { armor: '#6f7a63', cloth: '#4a4238', bulk: 0.95, flesh };
  const torn = facet('-60,-300 -20,-310 -34,-236 -52,-252 -66,-220', shade(build.cloth, 0.2));
  const jaw =
    limb([-26, -486, 56], [-34, -440, 44], flesh, 0.5) +
    facet('-52,-462 -18,-462 -24,-448 -48,-448', '#1a120f');
  return figure(
    arm([64, -412, 34], [40, -340, 28], [-40, -356, 24], { armor: flesh, cloth: build.cloth }) +
      trunk(build) +
      torn +
      limb([-26, -524, 46], [-26, -480, 60], shade(flesh, 0.08), 0.5) +
      jaw +
      glow(-38, -484, 6) +
      arm([-66, -412, 36], [-110, -360, 30], [-150, -404, 24], { armor: flesh, cloth: build.cloth }),
  );
}

function hound(): Drawing {
  const hide = '#7a5148';
  const leg = (x: number, lean: number, color: string) =>
    limb([x, -190, 54], [x + lean, -96, 30], color) +
    limb([x + lean, -102, 26], [x + lean * 0.3, 0, 26], color);
  const spikes = [-70, -26, 18, 62]
    .map((x) => facet(`${x - 16},-262 ${x + 4},-318 ${x + 18},-260`, '#c9b79a'))
    .join('');
  return figure(
    '<g transform="scale(1.02,0.82)">' +
      leg(-84, 24, shade(hide, -0.35)) +
      leg(100, 30, shade(hide, -0.35)) +
      spikes +
      limb([-104, -216, 150], [120, -212, 96], hide, 0.55) +
      limb([116, -232, 26], [186, -290, 8], hide) +
      leg(-110, -10, hide) +
      leg(120, 22, hide) +
      limb([-96, -262, 84], [-150, -284, 70], shade(hide, 0.08), 0.5) +
      limb([-140, -290, 62], [-204, -262, 30], hide, 0.55) +
      facet('-204,-250 -152,-256 -160,-240 -196,-236', '#1a120f') +
      facet('-150,-318 -136,-362 -118,-312', shade(hide, -0.2)) +
      glow(-160, -292, 7) +
      '</g>',
  );
}

function brute(): Drawing {
  const flesh = '#7f9160';
  const build: Build = { armor: '#5d6b4c', cloth: '#3c3a30', bulk: 1.75, flesh };
  const thick = { armor: flesh, cloth: shade(flesh, -0.15) };
  const plate = (x: number) => limb([x, -470, 70], [x * 1.1, -382, 104], '#5a5650');
  return figure(
    arm([124, -410, 74], [164, -300, 68], [146, -170, 72], thick) +
      trunk(build) +
      arm([-124, -410, 74], [-164, -300, 68], [-146, -170, 72], thick) +
      limb([0, -500, 58], [0, -440, 74], flesh, 0.5) +
      facet('-26,-482 26,-482 22,-472 -22,-472', '#1a120f') +
      plate(-118) +
      plate(118) +
      glow(0, -372, 20),
  );
}

/** Monsters by the name of their model. */
export const monsterBodies = { walker: walker(), hound: hound(), brute: brute() };
