import { note, notes } from './kit/notes';
import { Track } from './kit/Track';
import { air, below, drum, horns, noise, struck } from './kit/voices';

/** What happens on the screens, by the names in the sound table. */
export default {
  effect_ui_click: () =>
    new Track(0.12)
      .add(0, struck('bar', 1150, 0.07))
      .add(0, drum(240, 0.05), 0.7)
      .finish({ peak: 0.4 }),

  effect_battle_win: () => {
    const track = new Track(2.2);
    for (const [i, pitch] of notes('D4 A4 D5').entries()) track.add(i * 0.14, horns(pitch, 0.03, 0.3));
    for (const pitch of notes('D4 F#4 A4 D5 F#5')) track.add(0.42, horns(pitch, 0.05, 1.4), 0.6);
    for (const at of [0, 0.14, 0.28, 0.42]) track.add(at, drum(70, 0.35), at < 0.4 ? 0.8 : 1.6);
    return track.finish({ room: 0.3, decay: 1.4, peak: 0.8 });
  },

  effect_battle_lose: () => {
    const track = new Track(2.2);
    for (const [i, pitch] of notes('D4 C4 Bb3').entries()) track.add(i * 0.3, horns(pitch, 0.08, 0.5));
    for (const pitch of notes('G3 D4 G4 Bb4')) track.add(0.9, horns(pitch, 0.12, 1.2), 0.5);
    return track.add(0.9, drum(52, 0.9), 1.2).finish({ room: 0.35, decay: 1.6, peak: 0.7 });
  },

  effect_get_award: () => {
    const track = new Track(1);
    for (const [i, pitch] of notes('A5 C#6 E6 A6').entries()) {
      track.add(i * 0.07, struck('bell', pitch, 0.6), 0.8 + i * 0.1);
    }
    return track.finish({ room: 0.25, decay: 0.8, peak: 0.6 });
  },

  effect_check_bag: () =>
    new Track(0.4)
      .add(0, air(900, 3800, 0.16, 0.7))
      .add(0.13, drum(130, 0.12), 0.8)
      .add(0.14, struck('steel', 2100, 0.08), 0.15)
      .finish({ peak: 0.5 }),

  effect_forge_equip: () => {
    const track = new Track(1.3);
    for (const [i, at] of [0, 0.24, 0.5].entries()) {
      track
        .add(at, struck('steel', 640 + i * 50, 0.5 + i * 0.25), 0.9)
        .add(at, drum(95, 0.12), 1.2)
        .add(
          at,
          below(noise(0.012, 7 + i), () => 5000),
          0.8,
        );
    }
    return track.finish({ room: 0.2, decay: 0.9, peak: 0.6 });
  },

  effect_open_gift: () => {
    const track = new Track(1.1).add(0, drum(170, 0.1), 1.2).add(0, air(500, 6000, 0.3), 0.4);
    for (const [i, pitch] of notes('D5 F#5 A5 D6 F#6 A6').entries()) {
      track.add(0.08 + i * 0.045, struck('string', pitch, 0.5), 0.7);
    }
    return track.add(0.36, struck('bell', note('D7'), 0.6), 0.3).finish({ room: 0.3, decay: 0.8, peak: 0.6 });
  },

  effect_open_func: () => {
    const track = new Track(1.7).add(0, air(180, 2600, 0.5), 0.9);
    for (const pitch of notes('D4 A4 E5 A5')) track.add(0.32, horns(pitch, 0.1, 1.2), 0.4);
    return track.add(0.42, struck('bell', note('E6'), 1), 0.5).finish({ room: 0.35, decay: 1.3, peak: 0.6 });
  },

  effect_power_up: () => {
    const track = new Track(0.3).add(0, air(700, 3600, 0.2), 0.25);
    for (const [i, pitch] of notes('D5 A5 D6').entries()) {
      track.add(i * 0.05, struck('string', pitch, 0.15), 0.6 + i * 0.2);
    }
    return track.finish({ peak: 0.4 });
  },
};
