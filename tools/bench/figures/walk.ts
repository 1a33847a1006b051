import { placeOf } from '../models/scene';

/** Units to both sides of where a figure begins. */
const reach = 3;
/** Units a second. */
export const speed = 2;

export const startOf = (index: number): { readonly x: number; readonly y: number } => {
  const [x, , y] = placeOf(index);
  return { x, y };
};

/** The end of its way to which a figure goes from where it is. */
export function goalOf(index: number, at: number): { readonly x: number; readonly y: number } {
  const { x, y } = startOf(index);
  return { x: at > x ? x - reach : x + reach, y };
}

export const nameOf = (index: number): string => `行者${index + 1}号`;
/** What is left of its health, or of its energy. */
export const shareOf = (index: number): number => ((index % 9) + 1) / 10;
