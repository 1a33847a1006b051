/** A crowd of fighters of whom one is hit in every other frame: 28 numbers fly at any time. */
export const huds = { count: 25, framesPerHit: 2, health: 5000 } as const;

/** Frames that a number takes. */
export const flight = 56;

export const nameOf = (index: number): string => `游尸${index + 1}号`;

/** Everybody sways about his place. */
export function placeOf(index: number, frame: number): { readonly x: number; readonly y: number } {
  const sway = Math.sin((frame + index * 7) / 20) * 30;
  return { x: 75 + (index % 5) * 150 + sway, y: 300 + Math.floor(index / 5) * 170 + sway / 2 };
}

export const hitOf = (frame: number): number => 100 + ((frame * 37) % 800);
