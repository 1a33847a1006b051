import { rect } from './shapes';

/** Light and dark side of a ribbon. */
export const ribbons = {
  red: ['#c9462f', '#8a2b1d'],
  blue: ['#3f8fc4', '#215a82'],
  green: ['#6f9f4a', '#42662b'],
} as const;

/** A crate with a ribbon, 146 × 150, on its shadow. */
export function parcel([light, dark]: readonly [string, string]): string {
  const edge = '#33190f';
  return (
    `<ellipse cx="95" cy="160" rx="78" ry="10" fill="#05080c" fill-opacity="0.7"/>` +
    '<path d="M22,66L46,42H168L146,66Z" fill="#a07a4c"/><path d="M146,66L168,42V132L146,158Z" fill="#4b3520"/>' +
    rect(22, 66, 124, 92, '#79583a') +
    '<path d="M22,90H146M22,134H146" stroke="#4b3520" stroke-width="4"/>' +
    `<path d="M70,66L93,42H117L95,66ZM70,66H95V158H70Z" fill="${light}"/><path d="M90,66H95V158H90Z" fill="${dark}"/>` +
    `<path d="M22,100H146V122H22ZM146,100L168,75V96L146,122Z" fill="${light}"/><path d="M22,116H146V122H22Z" fill="${dark}"/>` +
    `<path d="M94,52C70,52 52,40 58,24C64,10 86,24 94,48C102,24 126,10 132,24C138,40 118,52 94,52Z" fill="${light}" stroke="${edge}" stroke-width="3"/>` +
    `<circle cx="94" cy="48" r="9" fill="${light}" stroke="${edge}" stroke-width="3"/>`
  );
}
