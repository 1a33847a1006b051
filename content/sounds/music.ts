import { note, notes } from './kit/notes';
import { Track, type Voice } from './kit/Track';
import { below, drum, horns, noise, struck } from './kit/voices';

/** Strings from afar: slow to begin and slow to end. */
const strings = (pitch: number, seconds: number): Voice =>
  below(horns(pitch, seconds * 0.35, seconds), () => 1400);

/** Wind over open ground. */
function wind(seconds: number): Voice {
  const { sample } = below(
    noise(seconds, 21),
    (t) => 500 + 250 * Math.sin(t * 0.7) + 120 * Math.sin(t * 1.9),
  );
  return { seconds, sample: (t) => sample(t) * Math.sin((Math.PI * t) / seconds) };
}

/** A plucked string, and its answer from the walls. */
function pluck(track: Track, at: number, pitch: number, volume: number): void {
  track
    .add(at, struck('string', pitch, 2), volume)
    .add(at + 0.44, struck('string', pitch, 1.4), volume * 0.3);
}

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
};
