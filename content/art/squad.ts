import { flow, limb, part, polygon } from './kit/silhouette';

const cloth = '#10161d';
const leather = '#1a1715';
const glow = '#8fe9ff';

/** A small light on a figure, with its shine. */
function light(x: number, y: number, radius: number, color: string): string {
  const id = `light${color.slice(1)}`;
  return (
    `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="0.7"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
    `<circle cx="${x}" cy="${y}" r="${radius * 5}" fill="url(#${id})"/><circle cx="${x}" cy="${y}" r="${radius}" fill="#f4fdff"/>`
  );
}

/** Trousers and boots of somebody who is seen from behind. */
function legs(
  armor: string,
  hips: number,
  left: readonly [number, number],
  right: readonly [number, number],
  bulk: number,
): string {
  const leg = ([knee, foot]: readonly [number, number], side: 1 | -1) => {
    const b = bulk;
    return (
      part(cloth, limb([side * hips, -222, 25 * b], [knee, -124, 17 * b], [foot, -40, 11 * b])) +
      part(
        armor,
        polygon(
          `${knee - 15 * b},-146 ${knee + 15 * b},-146 ${knee + 18 * b},-124 ${knee + 11 * b},-104 ${knee - 11 * b},-104 ${knee - 18 * b},-124`,
        ),
      ) +
      part(
        armor,
        polygon(`${foot - 15 * b},-86 ${foot + 15 * b},-86 ${foot + 13 * b},-24 ${foot - 13 * b},-24`),
      ) +
      part(
        leather,
        polygon(
          `${foot - 13 * b},-30 ${foot + 13 * b},-30 ${foot + 17 * b + side * 5},0 ${foot - 17 * b + side * 5},0`,
        ),
      )
    );
  };
  return leg(left, -1) + leg(right, 1);
}

function guard(): string {
  const armor = '#182430';
  const bright = '#1f303f';
  return (
    legs(armor, 26, [-42, -54], [42, 56], 1.28) +
    part(cloth, limb([92, -346, 24], [114, -270, 21], [104, -204, 18])) +
    part(armor, polygon('92,-262 130,-268 126,-206 96,-200')) +
    part(leather, limb([106, -200, 19], [104, -184, 17])) +
    part(cloth, polygon('-50,-280 50,-280 58,-214 -58,-214')) +
    part(armor, polygon('-58,-250 -8,-246 -14,-190 -52,-176 -68,-206')) +
    part(armor, polygon('58,-250 8,-246 14,-190 52,-176 68,-206')) +
    part(leather, polygon('-56,-268 56,-268 58,-246 -58,-246')) +
    part(armor, polygon('-54,-276 54,-276 84,-376 64,-410 -64,-410 -84,-376')) +
    part(bright, polygon('-62,-400 62,-400 58,-322 34,-286 -34,-286 -58,-322')) +
    part(armor, polygon('-22,-396 22,-396 18,-296 -18,-296')) +
    part(cloth, limb([-92, -346, 24], [-120, -286, 20], [-112, -236, 17])) +
    part(armor, polygon('-42,-414 -30,-432 30,-432 42,-414 36,-396 -36,-396')) +
    part(
      bright,
      flow([-27, -424], [-33, -452], [-20, -478], [0, -485], [20, -478], [33, -452], [27, -424], [0, -418]),
    ) +
    part(armor, polygon('-33,-452 33,-452 32,-440 -32,-440')) +
    part(armor, polygon('28,-462 40,-460 40,-432 29,-432')) +
    part(leather, polygon('36,-520 38.5,-520 39,-460 35,-460')) +
    part(armor, polygon('62,-340 112,-330 108,-292 70,-300')) +
    part(bright, polygon('44,-414 88,-412 118,-372 114,-326 60,-334')) +
    part(armor, polygon('-62,-340 -112,-330 -108,-292 -70,-300')) +
    part(bright, polygon('-44,-414 -88,-412 -118,-372 -114,-326 -60,-334')) +
    light(0, -350, 4, '#ffb347') +
    part(armor, polygon('-182,-330 -166,-352 -92,-360 -78,-342 -78,-26 -94,0 -162,-8 -182,-34')) +
    part(bright, polygon('-172,-322 -160,-340 -98,-347 -90,-336 -90,-34 -100,-14 -158,-20 -172,-40')) +
    part(armor, polygon('-164,-316 -98,-324 -98,-270 -164,-262')) +
    `<path d="${polygon('-157,-308 -105,-315 -105,-278 -157,-271')}" fill="#f3b468" fill-opacity="0.85"/>` +
    part(
      armor,
      polygon('-174,-222 -88,-228 -88,-206 -174,-200'),
      polygon('-174,-118 -88,-122 -88,-104 -174,-100'),
    ) +
    `<path d="${polygon('-166,-72 -152,-73 -140,-52 -154,-51')}${polygon('-142,-74 -128,-75 -116,-54 -130,-53')}${polygon('-118,-76 -104,-77 -94,-58 -106,-55')}" fill="#c9832e" fill-opacity="0.8"/>` +
    part(leather, limb([-136, -236, 17], [-112, -232, 15]))
  );
}

function gunner(): string {
  const armor = '#2b2820';
  const bright = '#3a3527';
  return (
    legs(armor, 17, [-26, -22], [30, 46], 0.92) +
    part(cloth, polygon('-34,-262 34,-262 42,-204 0,-190 -42,-204')) +
    part(armor, polygon('-37,-254 37,-254 31,-292 52,-360 38,-384 -38,-384 -52,-360 -31,-292')) +
    part(leather, polygon('-40,-264 40,-264 43,-246 -43,-246')) +
    part(leather, polygon('24,-256 48,-254 50,-212 28,-214')) +
    part(cloth, limb([-50, -362, 15], [-92, -298, 12], [-46, -250, 10])) +
    part(cloth, limb([50, -362, 15], [70, -290, 12], [66, -228, 10])) +
    part(armor, polygon('56,-290 84,-290 78,-232 58,-232')) +
    part(bright, polygon('-36,-386 -60,-378 -68,-350 -44,-338')) +
    part(bright, polygon('36,-386 60,-378 68,-350 44,-338')) +
    part(cloth, limb([0, -400, 11], [0, -380, 13])) +
    part('#241a17', flow([-20, -412], [-24, -436], [0, -456], [24, -436], [20, -410], [0, -400])) +
    // The rifle on her back, taller than she is.
    '<g transform="translate(4,-316) rotate(28)">' +
    part(leather, polygon('-9,118 9,112 12,56 -8,56')) +
    part(bright, polygon('-10,62 12,62 12,-52 -8,-52')) +
    part(armor, polygon('12,20 24,24 22,54 12,50')) +
    part(armor, polygon('-20,-8 -10,-8 -10,-70 -20,-70')) +
    part(armor, polygon('-5,-52 6,-52 4,-204 -3,-204')) +
    part(bright, polygon('-7,-204 8,-204 8,-232 -7,-232')) +
    '</g>' +
    part(
      '#2c1f1a',
      flow(
        [-9, -440],
        [6, -450],
        [24, -444],
        [44, -418],
        [66, -396],
        [100, -384],
        [128, -392],
        [104, -368],
        [66, -368],
        [38, -386],
        [18, -412],
      ),
    )
  );
}

function assassin(): string {
  const armor = '#33201d';
  const bright = '#42251f';
  const blade = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x},${y}) rotate(${turn})">` +
    part('#53616c', polygon('-7,0 6,0 9,70 4,150 -6,176 -9,80')) +
    part(leather, polygon('-13,-4 13,-4 13,3 -13,3'), polygon('-5,-30 5,-30 5,0 -5,0')) +
    '</g>';
  return (
    blade(-118, -216, 38) +
    blade(122, -226, -42) +
    legs(armor, 20, [-66, -72], [58, 66], 0.98) +
    part(cloth, polygon('-36,-258 36,-258 44,-204 0,-186 -44,-204')) +
    part(armor, polygon('-40,-250 40,-250 36,-290 58,-350 42,-374 -42,-374 -58,-350 -36,-290')) +
    part(bright, polygon('-8,-368 8,-368 34,-288 20,-276 0,-330 -20,-276 -34,-288')) +
    part(leather, polygon('-42,-258 42,-258 44,-240 -44,-240')) +
    part(cloth, limb([-54, -352, 16], [-96, -290, 13], [-118, -232, 11])) +
    part(cloth, limb([54, -352, 16], [98, -298, 13], [122, -242, 11])) +
    part(
      armor,
      polygon('-90,-292 -114,-284 -128,-238 -108,-232'),
      polygon('92,-298 116,-292 132,-246 112,-240'),
    ) +
    part(bright, polygon('-38,-378 -66,-370 -76,-340 -48,-328')) +
    part(bright, polygon('38,-378 66,-370 76,-340 48,-328')) +
    part(cloth, flow([-22, -398], [-25, -424], [0, -444], [25, -424], [22, -398], [0, -388])) +
    part('#5a2a20', flow([-34, -392], [0, -404], [34, -392], [36, -374], [0, -368], [-36, -374])) +
    part(
      '#5a2a20',
      flow(
        [20, -392],
        [64, -400],
        [112, -380],
        [158, -392],
        [196, -372],
        [150, -368],
        [104, -356],
        [56, -374],
      ),
    ) +
    part(
      '#4a231b',
      flow([18, -384], [54, -376], [92, -346], [134, -346], [160, -322], [118, -324], [76, -330], [36, -360]),
    )
  );
}

function thunder(): string {
  const armor = '#211f2e';
  const bright = '#2c283d';
  const coil = (x: number) =>
    part('#2a2320', polygon(`${x - 5},-560 ${x + 5},-560 ${x + 7},-420 ${x - 7},-420`)) +
    [0, 1, 2, 3, 4]
      .map((i) =>
        part(
          '#7a4d2a',
          polygon(
            `${x - 19 + i * 2},${-444 - i * 20} ${x + 19 - i * 2},${-444 - i * 20} ${x + 18 - i * 2},${-434 - i * 20} ${x - 18 + i * 2},${-434 - i * 20}`,
          ),
        ),
      )
      .join('') +
    light(x, -566, 6, glow);
  const arc = (points: string) =>
    `<path d="${points}" fill="none" stroke="${glow}" stroke-width="7" stroke-opacity="0.28" stroke-linejoin="round"/>` +
    `<path d="${points}" fill="none" stroke="#f0fdff" stroke-width="2" stroke-linejoin="round"/>`;
  return (
    legs(armor, 24, [-38, -46], [36, 50], 1.16) +
    part(cloth, polygon('-46,-272 46,-272 54,-208 0,-194 -54,-208')) +
    part(cloth, limb([-84, -348, 21], [-108, -280, 18], [-104, -220, 16])) +
    part(cloth, limb([84, -348, 21], [108, -280, 18], [104, -220, 16])) +
    part(bright, polygon('-86,-272 -128,-272 -130,-206 -118,-184 -92,-184 -84,-206')) +
    part(bright, polygon('86,-272 128,-272 130,-206 118,-184 92,-184 84,-206')) +
    part(armor, polygon('-50,-250 50,-250 46,-290 74,-366 56,-398 -56,-398 -74,-366 -46,-290')) +
    part(leather, polygon('-50,-266 50,-266 52,-244 -52,-244')) +
    part(bright, polygon('-42,-402 -80,-398 -102,-366 -98,-330 -56,-336')) +
    part(bright, polygon('42,-402 80,-398 102,-366 98,-330 56,-336')) +
    part(armor, polygon('-24,-406 -27,-434 -18,-458 0,-464 18,-458 27,-434 24,-406')) +
    coil(-40) +
    coil(40) +
    part(bright, polygon('-60,-428 60,-428 66,-412 62,-300 46,-280 -46,-280 -62,-300 -66,-412')) +
    part(armor, polygon('-46,-410 46,-410 44,-352 -44,-352')) +
    part(armor, polygon('-40,-340 -6,-340 -6,-296 -34,-296'), polygon('40,-340 6,-340 6,-296 34,-296')) +
    light(-28, -382, 3.4, glow) +
    light(0, -382, 3.4, glow) +
    light(28, -382, 3.4, glow) +
    arc('M-40,-566L-24,-584L-10,-572L6,-592L22,-574L40,-566') +
    arc('M-40,-566L-58,-590L-52,-606L-66,-624')
  );
}

function controller(): string {
  const armor = '#1f2b22';
  const bright = '#2a3a2c';
  return (
    legs(armor, 18, [-24, -26], [26, 34], 0.98) +
    part(cloth, limb([58, -356, 17], [104, -352, 14], [116, -418, 11])) +
    part(armor, polygon('100,-372 122,-364 128,-412 108,-416')) +
    part(cloth, limb([116, -418, 10], [122, -438, 7])) +
    part(
      armor,
      flow(
        [-50, -372],
        [0, -388],
        [50, -372],
        [52, -290],
        [74, -190],
        [124, -104],
        [150, -84],
        [92, -70],
        [30, -84],
        [-20, -66],
        [-66, -86],
        [-58, -190],
        [-46, -290],
      ),
    ) +
    part(bright, flow([2, -300], [16, -240], [40, -150], [78, -82], [34, -84], [6, -160])) +
    part(leather, polygon('-50,-278 52,-278 56,-260 -52,-260')) +
    part(cloth, limb([-56, -356, 17], [-80, -288, 14], [-70, -224, 11])) +
    part(armor, polygon('-94,-292 -68,-292 -60,-232 -82,-228')) +
    part(
      bright,
      flow([-64, -372], [-34, -402], [0, -408], [34, -402], [64, -372], [44, -346], [0, -336], [-44, -346]),
    ) +
    part(bright, flow([-30, -398], [-32, -436], [-8, -470], [12, -464], [32, -434], [30, -396], [0, -386])) +
    part(armor, flow([-6, -398], [-10, -436], [2, -466], [8, -436], [6, -398])) +
    // The drone over his hand.
    '<g transform="translate(122,-510)">' +
    part('#4a5a66', polygon('-74,-24 -18,-24 -20,-19 -72,-19'), polygon('18,-24 74,-24 72,-19 20,-19')) +
    part(armor, polygon('-49,-24 -43,-24 -42,-4 -50,-4'), polygon('43,-24 49,-24 50,-4 42,-4')) +
    part('#2c3a45', polygon('-54,-8 54,-8 44,8 24,22 -24,22 -44,8')) +
    light(0, 8, 5, glow) +
    '</g>'
  );
}

/** The five classes from behind, against the light. Feet stand on y = 0; they are as high as each other. */
export const squad = {
  tanke: guard(),
  nvqiangshou: gunner(),
  cike: assassin(),
  leiting: thunder(),
  kongzhizhe: controller(),
};
