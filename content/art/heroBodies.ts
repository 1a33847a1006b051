import type { Drawing } from './kit/Drawing';
import { arm, type Build, facet, figure, leather, limb, pad, shade, skin, trunk } from './kit/figure';
import { circle } from './kit/shapes';
import { color } from './palette';

const steel = '#8fa3b5';
const glow = '#7fe3ff';
const face = limb([0, -520, 56], [0, -450, 40], skin, 0.55);

function guard(): Drawing {
  const build: Build = { armor: '#4f7ca6', cloth: '#2b3a49', bulk: 1.3, clasp: color.amber };
  const helmet =
    limb([0, -536, 58], [0, -448, 70], build.armor, 0.5) +
    facet('-32,-500 32,-500 28,-486 -28,-486', color.ink) +
    facet('-26,-496 26,-496 24,-490 -24,-490', color.gold) +
    limb([40, -560, 4], [40, -500, 8], leather) +
    limb([38, -512, 16], [38, -480, 16], shade(build.armor, 0.3));
  const shield =
    facet('-196,-400 -60,-424 -52,-130 -122,-70 -192,-130', shade(build.armor, -0.45)) +
    facet('-186,-390 -122,-402 -122,-86 -182,-136', shade(build.armor, 0.3)) +
    facet('-122,-402 -68,-412 -62,-136 -122,-86', shade(build.armor, -0.12)) +
    facet('-184,-300 -66,-318 -65,-290 -184,-272', color.amber);
  return figure(
    arm([104, -412, 48], [124, -326, 40], [118, -238, 38], build) +
      trunk(build) +
      helmet +
      pad(96, 74, build) +
      pad(-96, 74, build) +
      shield,
  );
}

function assassin(): Drawing {
  const build: Build = { armor: '#8c4a3c', cloth: '#2a2f38', bulk: 0.98, clasp: color.amber };
  const blade = (x: number, lean: number) =>
    limb([x, -236, 10], [x + lean * 0.2, -214, 22], leather) +
    facet(`${x - 9},-212 ${x + 9},-212 ${x + lean + 2},-36 ${x + lean - 12},-64`, steel) +
    facet(`${x},-212 ${x + 9},-212 ${x + lean + 2},-36`, shade(steel, 0.5));
  const mask =
    limb([0, -528, 58], [0, -500, 62], build.cloth, 0.5) +
    limb([0, -488, 58], [0, -446, 46], build.armor, 0.5) +
    facet('-22,-496 -6,-493 -8,-488 -22,-491', color.ink) +
    facet('22,-496 6,-493 8,-488 22,-491', color.ink);
  const scarf =
    facet('20,-452 64,-440 150,-404 116,-380 50,-412', shade(build.armor, -0.25)) +
    limb([0, -458, 66], [0, -430, 78], shade(build.armor, 0.1));
  return figure(
    blade(124, 44) +
      blade(-124, -44) +
      arm([72, -412, 36], [106, -330, 30], [122, -246, 26], build) +
      trunk(build) +
      arm([-72, -412, 36], [-106, -330, 30], [-122, -246, 26], build) +
      face +
      mask +
      scarf +
      pad(-72, 46, build) +
      pad(72, 46, build),
  );
}

function controller(): Drawing {
  const build: Build = { armor: '#5f7d52', cloth: '#34402f', bulk: 1.05, clasp: color.amber };
  const coat =
    facet('-58,-330 0,-318 -14,-96 -92,-112', shade(build.cloth, 0.16)) +
    facet('58,-330 0,-318 14,-96 92,-112', shade(build.cloth, -0.25));
  const hood =
    facet('0,-566 -48,-520 -50,-446 -24,-440 -22,-508 0,-530', shade(build.armor, 0.18)) +
    facet('0,-566 48,-520 50,-446 24,-440 22,-508 0,-530', shade(build.armor, -0.3));
  const rotor = (x: number) => facet(`${x - 36},-548 ${x + 36},-548 ${x + 30},-541 ${x - 30},-541`, steel);
  const drone =
    `<g transform="translate(132,24)">${rotor(-38)}${rotor(38)}` +
    limb([-38, -541, 6], [-38, -520, 8], leather) +
    limb([38, -541, 6], [38, -520, 8], leather) +
    limb([0, -530, 92], [0, -488, 56], steel, 0.5) +
    circle(0, -508, 12, { fill: color.ink }) +
    circle(0, -508, 7, { fill: glow }) +
    '</g>';
  return figure(
    arm([74, -412, 40], [116, -350, 32], [148, -420, 28], build) +
      trunk(build) +
      coat +
      arm([-76, -412, 40], [-104, -324, 34], [-92, -240, 28], build) +
      facet('0,-532 -26,-508 -24,-444 24,-444 26,-508', color.ink) +
      limb([0, -500, 44], [0, -450, 32], shade(skin, -0.3), 0.55) +
      facet('-20,-492 20,-492 17,-482 -17,-482', glow) +
      hood +
      pad(-74, 50, build) +
      pad(74, 50, build) +
      drone,
  );
}

function thunder(): Drawing {
  const build: Build = { armor: '#6c5a94', cloth: '#2c2b3d', bulk: 1.18, clasp: color.amber };
  const coil = (x: number) => {
    const rings = [0, 1, 2, 3].map((i) =>
      limb([x, -456 - i * 20, 44 - i * 5], [x, -445 - i * 20, 44 - i * 5], '#b9793a'),
    );
    return limb([x, -530, 14], [x, -400, 20], leather) + rings.join('') + circle(x, -538, 14, { fill: glow });
  };
  const arc = (points: string) =>
    `<path d="${points}" fill="none" stroke="${glow}" stroke-width="9" stroke-opacity="0.3"/>` +
    `<path d="${points}" fill="none" stroke="#e8fbff" stroke-width="3"/>`;
  const helmet =
    limb([0, -530, 62], [0, -450, 56], build.armor, 0.5) +
    facet('-28,-502 28,-502 22,-478 0,-470 -22,-478', color.ink) +
    facet('-23,-498 23,-498 18,-484 -18,-484', glow);
  return figure(
    coil(-88) +
      coil(88) +
      arc('M-88,-538L-56,-556L-22,-544L14,-562L50,-542L88,-538') +
      limb([0, -440, 170], [0, -330, 140], leather) +
      arm([92, -412, 46], [126, -332, 42], [122, -240, 50], build) +
      trunk(build) +
      arm([-92, -412, 46], [-126, -332, 42], [-122, -240, 50], build) +
      helmet +
      pad(-88, 64, build) +
      pad(88, 64, build) +
      arc('M-140,-232L-158,-196L-132,-180L-150,-140') +
      arc('M140,-232L158,-196L132,-180L150,-140'),
  );
}

function gunner(): Drawing {
  const build: Build = { armor: '#a08a4f', cloth: '#3a3631', bulk: 0.92, clasp: color.amber };
  const hair = '#5b2f22';
  const tail = facet('14,-530 46,-520 78,-440 64,-372 44,-450', shade(hair, -0.15));
  const fringe =
    facet('-32,-498 -30,-532 0,-548 30,-532 32,-498 10,-516', hair) +
    facet('-30,-532 0,-548 4,-520 -32,-498', shade(hair, 0.2));
  const goggles =
    facet('-30,-500 30,-500 28,-482 4,-480 0,-486 -4,-480 -28,-482', color.ink) +
    facet('-25,-496 -5,-496 -7,-485 -23,-485', color.amber) +
    facet('25,-496 5,-496 7,-485 23,-485', shade(color.amber, -0.2));
  const rifle =
    '<g transform="translate(-8,-316) rotate(-38)">' +
    limb([-130, 8, 34], [-60, 2, 26], '#6a4630') +
    limb([-66, 0, 30], [60, 0, 26], '#39434e') +
    limb([56, -2, 12], [236, -2, 9], steel) +
    limb([226, -2, 16], [246, -2, 16], '#39434e') +
    limb([-30, -24, 14], [40, -24, 14], '#222a33') +
    limb([10, 12, 18], [2, 44, 14], '#222a33') +
    '</g>';
  return figure(
    tail +
      trunk(build) +
      arm([66, -412, 34], [98, -346, 28], [52, -352, 24], build) +
      face +
      fringe +
      goggles +
      rifle +
      arm([-66, -412, 34], [-98, -326, 30], [-54, -286, 24], build) +
      pad(-66, 44, build) +
      pad(66, 44, build),
  );
}

/** The five classes, standing, as wide and high as each other. */
export const heroBodies = {
  tanke: guard(),
  cike: assassin(),
  kongzhizhe: controller(),
  leiting: thunder(),
  nvqiangshou: gunner(),
};
