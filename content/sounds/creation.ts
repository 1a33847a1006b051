import { Track } from './kit/Track';
import { air, below, drum, horns, noise, struck } from './kit/voices';

/** What each class carries, heard at a pitch. */
const tools: Readonly<Record<string, (track: Track, at: number, pitch: number) => void>> = {
  /** The bolt of the long rifle. */
  yingyan: (track, at, pitch) =>
    track
      .add(
        at,
        below(noise(0.02, 3), () => 6000),
        2,
      )
      .add(at, struck('steel', pitch * 3, 0.14)),
  /** A blade that is drawn. */
  cike: (track, at, pitch) =>
    track.add(at, air(pitch * 3, pitch * 9, 0.2, 0.25)).add(at + 0.1, struck('steel', pitch * 5, 0.45), 0.3),
  /** The radio on the back. */
  caozong: (track, at, pitch) =>
    track.add(at, horns(pitch / 2, 0.02, 0.4)).add(at, horns(pitch * 0.515, 0.02, 0.4)),
  /** The shield that is set down. */
  tiewei: (track, at, pitch) =>
    track.add(at, drum(pitch / 4, 0.3), 1.4).add(at + 0.02, struck('steel', pitch, 0.5), 0.5),
  /** The coils that discharge. */
  leiting: (track, at, pitch) =>
    track.add(at, air(pitch * 8, pitch * 2, 0.16, 0.5)).add(at, horns(pitch / 4, 0.01, 0.25), 0.8),
};

/** The moves of a choice as pitches: looked at, chosen, left. */
const moves: Readonly<Record<string, readonly number[]>> = {
  select: [294, 440],
  confirm: [294, 440, 587],
  back: [440, 294],
};

/** Sounds of the creation screen: "effect_model_cj_", the class, and what the player does with it. */
export default Object.fromEntries(
  Object.entries(tools).flatMap(([hero, play]) =>
    Object.entries(moves).map(([move, pitches]) => [
      `effect_model_cj_${hero}_${move}`,
      () => {
        const track = new Track(0.9);
        for (const [i, pitch] of pitches.entries()) play(track, i * 0.13, pitch);
        if (move === 'confirm') track.add(0.26, drum(80, 0.4), 1.2);
        return track.finish({ room: 0.25, decay: 0.8, peak: 0.6 });
      },
    ]),
  ),
);
