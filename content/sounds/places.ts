import { note, notes } from './kit/notes';
import { Track } from './kit/Track';
import { air, below, drum, horns, noise, pluck, strings, struck, wind } from './kit/voices';

/** Where people wait for something. */
export default {
  /** The queue: feet that shuffle on the spot, and a chime after which nobody is called. */
  music_apron: () => {
    const beat = 60 / 88;
    const bar = beat * 4;
    const chords = ['D3 A3 F4', 'Bb2 F3 D4', 'G2 D3 Bb3', 'A2 E3 C#4'];
    const answers = ['A4 F4 D4', 'Bb4 F4 D4', 'G4 Bb4 D5', 'E5 C#5 A4'];
    const track = new Track(bar * 12 + 2).add(0, wind(bar * 12 + 2), 0.35);
    for (let i = 0; i < 12; i++) {
      const at = i * bar;
      const [root = 0, fifth = 0, third = 0] = notes(chords[i % 4] ?? '');
      for (const pitch of [root, fifth, third]) track.add(at, strings(pitch, bar * 1.3), 0.16);
      if (i % 4 === 0) {
        for (const [n, pitch] of notes('A5 F#5 D5').entries()) {
          track.add(at + n * 0.42, struck('bar', pitch, 2.2), 0.12 - n * 0.02);
        }
      }
      if (i === 0 || i === 11) continue;
      // left, right, and a pause where a step forward would be
      for (const step of [0, 1, 2]) {
        track.add(at + step * beat, drum(step === 0 ? 56 : 74, 0.4), step === 0 ? 0.55 : 0.36).add(
          at + step * beat + 0.05,
          below(noise(0.16, 3 + step), () => 2400),
          0.2,
        );
      }
      for (const step of [0, 1.5, 2, 3.5]) {
        track.add(at + step * beat, struck('string', step % 1 === 0 ? root : fifth, 0.6), 0.34);
      }
      if (i < 4) continue;
      for (const [n, pitch] of notes(answers[i % 4] ?? '').entries()) {
        pluck(track, at + n * beat * 1.33, pitch, 0.24);
      }
    }
    return track.finish({ room: 0.4, decay: 2.6, peak: 0.62 });
  },

  /** The garden: it hums, it drips, and something below it keeps time. */
  music_garden: () => {
    const beat = 60 / 100;
    const bar = beat * 3;
    const roots = ['E2', 'E2', 'F#2', 'D2'];
    const glass = ['B5 F#5 G#5', 'E5 A#5 F#5', 'C#6 G#5 E5', 'A5 E5 F#5'];
    const track = new Track(bar * 16 + 2);
    for (let i = 0; i < 16; i++) {
      const at = i * bar;
      const root = note(roots[i % 4] ?? 'E2');
      for (const times of [1, 3, 4.5]) track.add(at, strings(root * times, bar * 1.4), times > 1 ? 0.1 : 0.3);
      // wings
      if (i % 3 === 1) track.add(at + beat, air(5200, 3600, 0.5, 0.2), 0.05);
      for (let n = 0; n < 6; n++) {
        track.add(
          at + (n * beat) / 2,
          struck('bar', n % 3 === 0 ? 620 : 930, 0.09),
          n % 3 === 0 ? 0.16 : 0.07,
        );
      }
      for (const [n, pitch] of notes(glass[i % 4] ?? '').entries()) {
        if ((i + n) % 3 !== 2) track.add(at + n * beat * 0.75, struck('bell', pitch, 1.8), 0.035);
      }
      if (i < 2 || i === 15) continue;
      for (const step of [0, 1.5, 2])
        track.add(at + step * beat, drum(step === 0 ? 52 : 96, 0.4), step === 0 ? 0.6 : 0.3);
      for (const step of [0, 0.5, 1.5, 2.5])
        track.add(at + step * beat, struck('string', root * 2, 0.45), 0.32);
      if (i % 4 === 3) track.add(at, horns(root * 4, beat, bar), 0.12);
    }
    return track.finish({ room: 0.36, decay: 2.4, peak: 0.62 });
  },

  /** The yard in the morning: one beats the step, all answer. */
  music_yard: () => {
    const beat = 60 / 112;
    const bar = beat * 4;
    const chords = ['D3 A3 F#4', 'G2 D3 B3', 'D3 A3 F#4', 'A2 E3 C#4'];
    const calls = ['D4 F#4 A4', 'B4 A4 G4', 'A4 F#4 D4', 'E4 A4 C#5'];
    const track = new Track(bar * 14 + 1.5);
    for (let i = 0; i < 14; i++) {
      const at = i * bar;
      const [root = 0, fifth = 0, third = 0] = notes(chords[i % 4] ?? '');
      for (const pitch of [root, fifth, third]) track.add(at, strings(pitch, bar * 1.2), 0.12);
      if (i === 13) continue;
      for (const [n, step] of [0, 0.75, 1, 2, 2.5, 2.75, 3, 3.5].entries()) {
        track.add(
          at + step * beat,
          below(noise(0.1, 11 + n), () => 2800),
          n % 3 === 0 ? 0.26 : 0.12,
        );
      }
      for (const step of [0, 2]) track.add(at + step * beat, drum(60, 0.4), 0.55);
      if (i === 0) continue;
      for (const step of [0, 1, 2, 3]) {
        track.add(at + step * beat, struck('string', step % 2 === 0 ? root : fifth, 0.5), 0.34);
      }
      const call = notes(calls[i % 4] ?? '');
      for (const [n, pitch] of call.entries()) {
        const long = n === 2 ? 2 : 1;
        if (i % 2 === 1) track.add(at + n * beat, horns(pitch, beat * 0.2, beat * long), 0.15);
        else if (i > 3) pluck(track, at + n * beat, pitch, 0.26);
      }
    }
    return track.finish({ room: 0.24, decay: 1.4, peak: 0.62 });
  },
};
