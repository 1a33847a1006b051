const steps: Readonly<Record<string, number>> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** Frequency in Hz of a note, such as "A4" (440) or "Bb3". */
export function note(name: string): number {
  const [, letter = 'A', sign = '', octave = '4'] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  const halfTone = { '#': 1, b: -1 }[sign] ?? 0;
  return 440 * 2 ** (((steps[letter] ?? 9) + halfTone - 9) / 12 + Number(octave) - 4);
}

/** The notes of a chord or phrase, "D3 F3 A3". */
export function notes(names: string): number[] {
  return names.split(' ').map(note);
}
