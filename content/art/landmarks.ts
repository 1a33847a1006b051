import { around } from './kit/light';
import { limb, polygon } from './kit/silhouette';

/** Something huge on the horizon: its parts, as data of paths, and lights that still burn. It stands on y = 0. */
export interface Landmark {
  readonly parts: readonly string[];
  readonly lights: readonly { readonly x: number; readonly y: number; readonly width: number }[];
}

/** A war machine as high as the towers around it, dead for decades, but for its eye. One arm is gone. */
export const colossus: Landmark = {
  parts: [
    // Legs, hip.
    polygon('-160,0 -150,-120 -122,-214 -52,-214 -62,-116 -70,0'),
    polygon('64,0 58,-112 50,-214 118,-218 150,-124 166,0'),
    polygon('-118,-200 120,-204 96,-272 -94,-268'),
    // Chimneys and a mast on its back.
    polygon('84,-480 104,-480 102,-566 86,-566') + polygon('112,-470 126,-470 124,-534 114,-534'),
    polygon('-96,-470 -92,-470 -93,-600 -95,-600') +
      polygon('-108,-574 -80,-574 -80,-571 -108,-571') +
      polygon('-104,-550 -84,-550 -84,-547 -104,-547'),
    // Trunk with open ribs.
    polygon('-92,-262 -172,-376 -154,-446 -62,-488 74,-490 162,-440 176,-368 96,-262') +
      polygon('58,-352 124,-372 116,-340 62,-326') +
      polygon('62,-314 112,-326 100,-298 64,-290') +
      polygon('-36,-300 24,-300 20,-284 -32,-284'),
    polygon('-132,-392 -30,-356 -34,-312 -84,-318') + polygon('-20,-354 44,-356 40,-316 -18,-314'),
    // Head, bent forward.
    polygon('-40,-452 -34,-506 -12,-526 30,-524 50,-500 52,-448 8,-428'),
    // Arm that hangs down, with its claws.
    polygon('-238,-356 -176,-356 -182,-244 -232,-240'),
    polygon('-262,-384 -250,-454 -200,-494 -146,-478 -130,-404 -164,-354 -228,-346'),
    polygon('-256,-250 -164,-254 -154,-136 -178,-86 -238,-84 -266,-136'),
    polygon('-258,-96 -238,-96 -240,-30 -256,-2 -264,-40') +
      polygon('-222,-92 -200,-92 -204,-22 -214,4 -226,-30') +
      polygon('-186,-96 -164,-100 -160,-40 -174,-8 -184,-42'),
    // What is left of the other one.
    polygon('134,-400 148,-476 200,-490 244,-450 236,-410 214,-416 206,-380 188,-392 176,-352'),
    limb([206, -400, 4], [238, -340, 3], [232, -296, 2]) +
      limb([190, -392, 3], [204, -330, 2], [198, -262, 1.5]),
  ],
  lights: [{ x: 14, y: -482, width: 40 }],
};

/** A station that fell from its orbit and came down on edge. */
export const ring: Landmark = {
  parts: [
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17]
      .filter((i) => ![3, 4, 12].includes(i))
      .map((i) => segment(-104 + i * 11.6, 11, 300, 348)),
    segment(-106, 24, 284, 294) + segment(-62, 46, 284, 294) + segment(10, 88, 284, 294),
    // Spokes, the hub.
    ...[-78, -40, 24, 62].map((angle) => {
      const [from, to] = [around(0, -190, angle, 60), around(0, -190, angle, 300)];
      return limb([...from, 7], [...to, 4]);
    }),
    polygon('-66,-190 -46,-236 0,-256 46,-236 66,-190 46,-144 0,-124 -46,-144') +
      polygon('-30,-190 0,-220 30,-190 0,-160'),
  ],
  lights: [{ x: 0, y: -240, width: 24 }],
};

/** A freighter in a harbour without water. */
export const freighter: Landmark = {
  parts: [
    polygon('-330,0 -372,-150 -420,-318 -372,-326 -330,-282 150,-214 380,-196 352,0'),
    polygon('-372,-326 -366,-352 -318,-306 -330,-282'),
    polygon('-348,-60 -364,-130 360,-78 354,-20'),
    // The bridge, its funnel and masts.
    polygon('168,-208 176,-400 318,-388 330,-194'),
    polygon('158,-400 162,-432 334,-418 332,-386'),
    polygon('228,-424 234,-500 286,-496 288,-420'),
    polygon('196,-428 200,-428 202,-540 198,-540') + polygon('180,-520 220,-517 220,-513 180,-516'),
    // Cranes and what is left of the cargo.
    polygon('-196,-260 -184,-262 -176,-408 -186,-408') +
      polygon('-186,-408 -180,-416 -60,-344 -62,-338') +
      limb([-62, -340, 1.2], [-64, -290, 1.2]),
    polygon('-300,-274 -220,-263 -218,-302 -298,-312') + polygon('-140,-252 -66,-242 -64,-280 -138,-290'),
    polygon('-40,-238 40,-226 44,-304 -34,-316') + polygon('60,-224 136,-213 138,-252 62,-262'),
  ],
  lights: [{ x: 246, y: -409, width: 60 }],
};

/** A piece of a ring around the hub; degrees clockwise from the top. */
function segment(from: number, length: number, inner: number, outer: number): string {
  const at = (angle: number, radius: number) =>
    around(0, -190, angle, radius).map((value) => value.toFixed(1));
  const to = from + length;
  return `M${at(from, outer)}A${outer},${outer} 0 0 1 ${at(to, outer)}L${at(to, inner)}A${inner},${inner} 0 0 0 ${at(from, inner)}Z`;
}
