import type { Drawing } from './kit/Drawing';
import { drawing } from './kit/shapes';
import { limb, plate } from './kit/silhouette';

const cloth = '#0d131a';
const armor = '#151f2a';
const steel = '#1d2a37';

/** A part of a figure; the light behind draws its edge. */
const part = (color: string, ...paths: string[]) =>
  `<path d="${paths.join('')}" fill="${color}" filter="url(#rim)"/>`;

/** Legs seen from behind, apart by `stance`. */
function legs(stance: number, bulk: number): string {
  const leg = (side: number) => {
    const foot = side * stance;
    const hip = side * 17 * bulk;
    const knee = (hip + foot) / 2 + side * 2;
    return (
      part(cloth, limb([hip, -196, 21 * bulk], [knee, -104, 14 * bulk], [foot, -30, 10 * bulk])) +
      part(
        armor,
        plate(
          `${foot - 13 * bulk},-74 ${foot + 13 * bulk},-74 ${foot + 11 * bulk},-14 ${foot + 16 * bulk},0 ${foot - 16 * bulk},0 ${foot - 11 * bulk},-14`,
        ),
      )
    );
  };
  return leg(-1) + leg(1);
}

function guard(): string {
  return (
    legs(40, 1.3) +
    part(armor, plate('-52,-330 52,-330 40,-226 44,-188 -44,-188 -40,-226')) +
    part(steel, plate('-34,-334 34,-334 26,-250 -26,-250')) +
    part(cloth, limb([66, -318, 20], [82, -254, 17], [74, -196, 15])) +
    part(steel, plate('36,-348 78,-342 94,-306 86,-282 46,-296')) +
    part(steel, plate('-36,-348 -78,-342 -94,-306 -86,-282 -46,-296')) +
    part(armor, plate('-20,-384 -8,-394 8,-394 20,-384 22,-350 12,-338 -12,-338 -22,-350')) +
    part(steel, plate('-138,-300 -70,-322 -52,-300 -52,-40 -70,-8 -122,-22 -138,-60'))
  );
}

export const guardSheet: Drawing = drawing(
  400,
  460,
  `<rect width="400" height="460" fill="#c98d52"/><filter id="rim" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">
  <feOffset in="SourceAlpha" dx="-2" dy="1.6" result="moved"/><feComposite in="SourceAlpha" in2="moved" operator="out"/><feGaussianBlur stdDeviation="0.6" result="edge"/>
  <feFlood flood-color="#ffcf8c"/><feComposite in2="edge" operator="in"/><feComposite in2="SourceAlpha" operator="in" result="light"/>
  <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="light"/></feMerge></filter>
  <g transform="translate(200,430)">${guard()}</g>`,
);
