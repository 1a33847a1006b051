import { note, notes } from './kit/notes';
import { Track } from './kit/Track';
import { drum, horns, noise, pluck, strings, struck, wind } from './kit/voices';

/** Pieces that begin and end in near silence, so that nobody hears where they begin again. */
export default {
  /** Dusk over the ruins. */
  music_loading: () => {
    const bar = 3.5;
    const chords = ['D3 A3 D4 F4', 'Bb2 F3 D4 F4', 'G2 D3 Bb3 D4', 'A2 E3 A3 C#4'];
    const melody = ['A4 D5 F5 E5', 'D5 F5 A5 G5', 'Bb4 D5 G5 F5', 'E5 C#5 A4 E4'];
    const track = new Track(bar * 8 + 1.5).add(0, wind(bar * 8 + 1.5), 0.7);
    for (let i = 0; i < 8; i++) {
      const at = i * bar;
      for (const pitch of notes(chords[i % 4] ?? '')) track.add(at, strings(pitch, bar * 1.25), 0.2);
      if (i % 2 === 1) track.add(at, struck('steel', note('D4'), 2.4), 0.04).add(at, drum(55, 1.2), 0.35);
      for (const [n, pitch] of notes(melody[i % 4] ?? '').entries()) {
        const isRest = i === 0 || (i + n) % 5 === 4;
        if (!isRest) pluck(track, at + (n * bar) / 4, pitch, 0.34);
      }
    }
    return track.finish({ room: 0.35, decay: 2.4, peak: 0.6 });
  },

  /** An evening at home: somebody plays by the fire, and a lamp hums. */
  music_city: () => {
    const beat = 60 / 66;
    const bar = beat * 4;
    const chords = ['D3 A3 F#4', 'B2 F#3 D4', 'G2 D3 B3', 'A2 E3 C#4'];
    const melody = ['F#5 E5 D5', 'D5 C#5 B4', 'B4 D5 G5', 'E5 C#5 A4'];
    const track = new Track(bar * 12 + 2);
    for (let i = 0; i < 12; i++) {
      const at = i * bar;
      const [root = 0, fifth = 0, third = 0] = notes(chords[i % 4] ?? '');
      for (const pitch of [root, fifth]) track.add(at, strings(pitch, bar * 1.3), 0.13);
      for (const [n, pitch] of [root, fifth, third, fifth * 2, third, fifth].entries()) {
        track.add(at + (n * bar) / 6, struck('string', pitch, 1.8), n === 0 ? 0.34 : 0.2);
      }
      if (i % 4 === 3) track.add(at + beat * 2, struck('bell', note('A5'), 3), 0.03);
      if (i < 2 || i % 3 === 2) continue;
      for (const [n, pitch] of notes(melody[i % 4] ?? '').entries()) {
        pluck(track, at + n * beat * 1.33, pitch, 0.24);
      }
    }
    return track.finish({ room: 0.3, decay: 2, peak: 0.55 });
  },

  /** On the march. */
  music_field: () => {
    const beat = 60 / 96;
    const bar = beat * 4;
    const chords = ['D3 A3 F4', 'D3 A3 F4', 'Bb2 F3 D4', 'C3 G3 E4'];
    const steps = [0, 0.75, 1.5, 2, 2.75, 3.5];
    const track = new Track(bar * 10 + 1);
    for (let i = 0; i < 10; i++) {
      const at = i * bar;
      const [root = 0, fifth = 0, third = 0] = notes(chords[i % 4] ?? '');
      for (const pitch of [root, fifth, third, fifth * 2]) track.add(at, strings(pitch, bar * 1.2), 0.14);
      if (i === 0 || i === 9) continue;
      for (const [n, step] of steps.entries()) {
        track.add(at + step * beat, struck('string', n % 3 === 2 ? fifth : root, 0.6), 0.4);
      }
      for (const step of [0, 1.5, 2]) track.add(at + step * beat, drum(step === 2 ? 110 : 70, 0.35), 0.5);
      for (let n = 0; n < 8; n++) {
        track.add(at + (n * beat) / 2, struck('steel', 5200, 0.05), n % 2 === 1 ? 0.07 : 0.03);
      }
      if (i < 3) continue;
      for (const [n, step] of [4, 6, 4, 3].entries()) {
        if ((n + i) % 3 !== 0) pluck(track, at + n * beat, (root * step) / 2, 0.26);
      }
    }
    return track.finish({ room: 0.22, decay: 1.3, peak: 0.65 });
  },
  /** Below the ground: a train that hums, a clock that ticks on the spot, and steps that come nearer. */
  music_station: () => {
    const beat = 60 / 92;
    const bar = beat * 4;
    const roots = ['D2', 'D2', 'Eb2', 'C2'];
    const answers = ['A4 Bb4', 'D5 A4', 'G4 Bb4', 'F4 E4'];
    const track = new Track(bar * 10 + 1);
    for (let i = 0; i < 10; i++) {
      const at = i * bar;
      const root = note(roots[i % 4] ?? 'D2');
      track.add(at, strings(root, bar * 1.3), 0.3).add(at, strings(root * 3, bar * 1.3), 0.08);
      for (let n = 0; n < 8; n++) {
        track.add(at + (n * beat) / 2, struck('bar', n % 2 === 0 ? 1900 : 1520, 0.06), 0.1);
      }
      if (i === 0 || i === 9) continue;
      for (const step of [0, 0.5, 2, 2.5, 3.25]) {
        track.add(at + step * beat, drum(step % 1 === 0 ? 58 : 82, 0.3), 0.5);
      }
      for (const step of [0, 0.75, 1.5, 2.25, 3]) {
        track.add(at + step * beat, struck('string', root * 2, 0.4), 0.34);
      }
      if (i % 2 === 0) track.add(at + beat * 3, struck('steel', note('D3'), 1.8), 0.07);
      if (i < 3) continue;
      for (const [n, pitch] of notes(answers[i % 4] ?? '').entries()) {
        pluck(track, at + (1 + n * 1.5) * beat, pitch, 0.2);
      }
    }
    return track.finish({ room: 0.42, decay: 2.2, peak: 0.62 });
  },

  /** The ring: drums of all who sit around it, and a horn for each side. */
  music_quarry: () => {
    const beat = 60 / 112;
    const bar = beat * 4;
    const calls = ['D4 F4 A4', 'C4 E4 G4'];
    const track = new Track(bar * 12 + 1);
    for (let i = 0; i < 12; i++) {
      const at = i * bar;
      const root = note(i % 4 < 2 ? 'D2' : i % 4 === 2 ? 'Bb1' : 'C2');
      track.add(at, strings(root * 2, bar * 1.2), 0.16).add(at, strings(root * 3, bar * 1.2), 0.1);
      for (const [n, step] of [0, 0.75, 1.5, 2, 2.5, 3, 3.5].entries()) {
        const isLoud = n === 0 || n === 3;
        track.add(at + step * beat, drum(isLoud ? 62 : 128, isLoud ? 0.45 : 0.2), isLoud ? 0.62 : 0.3);
      }
      // hands on stone
      for (const step of [1, 3]) track.add(at + step * beat, noise(0.05, 7 + i), 0.16);
      if (i === 0 || i === 11) continue;
      for (const step of [0, 1.5, 3]) track.add(at + step * beat, struck('string', root * 2, 0.5), 0.4);
      if (i % 2 === 0) continue;
      for (const [n, pitch] of notes(calls[i % 4 === 1 ? 0 : 1] ?? '').entries()) {
        track.add(at + n * beat, horns(pitch, beat * 0.3, beat * (n === 2 ? 2 : 1)), 0.14);
      }
    }
    return track.finish({ room: 0.3, decay: 1.5, peak: 0.65 });
  },

  /** Where the sea was: wind, a buoy that still strikes, and a long march. */
  music_flats: () => {
    const beat = 60 / 84;
    const bar = beat * 4;
    const chords = ['A2 E3 C4', 'F2 C3 A3', 'G2 D3 B3', 'E2 B2 G3'];
    const melody = ['E5 C5 B4', 'A4 C5 F5', 'D5 B4 G4', 'B4 E5 G4'];
    const track = new Track(bar * 9 + 1.5).add(0, wind(bar * 9 + 1.5), 0.5);
    for (let i = 0; i < 9; i++) {
      const at = i * bar;
      const [root = 0, fifth = 0, third = 0] = notes(chords[i % 4] ?? '');
      for (const pitch of [root, fifth, third]) track.add(at, strings(pitch, bar * 1.3), 0.16);
      track.add(at + beat * (i % 3), struck('bell', note('E5'), 3), 0.05);
      if (i === 0 || i === 8) continue;
      for (const step of [0, 1, 2, 2.5, 3]) {
        track.add(at + step * beat, drum(step === 0 ? 55 : 90, 0.4), step === 0 ? 0.55 : 0.3);
      }
      for (const step of [0, 0.5, 1.5, 2, 3]) {
        track.add(at + step * beat, struck('string', step % 1 === 0 ? root : fifth, 0.7), 0.32);
      }
      if (i < 2) continue;
      for (const [n, pitch] of notes(melody[i % 4] ?? '').entries()) {
        pluck(track, at + n * beat * 1.25, pitch, 0.26);
      }
    }
    return track.finish({ room: 0.34, decay: 2.2, peak: 0.62 });
  },
};
