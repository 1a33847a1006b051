import { note, notes } from './kit/notes';
import { Track, type Voice } from './kit/Track';
import { air, below, drum, horns, noise, struck } from './kit/voices';

/** Two dozen fighters may sound at once: blows stay short and soft, skills stand out. */
const blow = { peak: 0.32 };
const skill = { room: 0.2, decay: 0.6, peak: 0.62 };
const monster = { peak: 0.24 };

/** Noise that dies at once, dull or sharp. */
const bang = (pitch: number, seconds: number, seed = 3): Voice => {
  const { sample } = below(noise(seconds, seed), (t) => pitch * (1 - (0.8 * t) / seconds));
  return { seconds, sample: (t) => sample(t) * (1 - t / seconds) ** 3 };
};

/** A throat: a tone that shakes, from one pitch to the other. */
const throat = (from: number, to: number, seconds: number, shakes: number): Voice => {
  const rough = below(noise(seconds, from), () => from * 6);
  return {
    seconds,
    sample: (t) => {
      const share = t / seconds;
      const turns = from * t + ((to - from) * t * share) / 2;
      const tone = Math.sin(turns * 2 * Math.PI) + 0.5 * Math.sin(turns * 4 * Math.PI + 1);
      const shake = 0.65 + 0.35 * Math.sin(t * shakes * 2 * Math.PI);
      return (
        (tone * 0.6 + rough.sample(t) * 1.6) * shake * Math.sin(Math.PI * Math.min(1, share * 1.02)) ** 0.6
      );
    },
  };
};

/** A current that jumps: bursts of buzzing. */
const crackle = (seconds: number, pitch: number): Voice => {
  const { sample } = noise(seconds, pitch);
  return {
    seconds,
    sample: (t) => {
      const open = Math.sin(t * 173) + Math.sin(t * 61) > 0.5 ? 1 : 0.08;
      return (Math.sign(Math.sin(t * pitch * 6.28)) * 0.5 + sample(t) * 0.7) * open * (1 - t / seconds);
    },
  };
};

/** A blow, a shot or a cry that goes with a fighter's clip; each lands when the clip does. */
export default {
  fight_steps: () =>
    new Track(0.66)
      .add(0.02, bang(900, 0.07))
      .add(0.35, bang(760, 0.07, 5))
      .finish({ peak: 0.12 }),
  fight_fall: () =>
    new Track(0.95)
      .add(0.3, bang(700, 0.14))
      .add(0.56, drum(85, 0.22), 1.2)
      .add(0.57, bang(1200, 0.2, 9), 0.8)
      .finish({ peak: 0.34 }),

  fight_shield: () =>
    new Track(0.62)
      .add(0.12, air(300, 900, 0.18), 0.4)
      .add(0.28, drum(130, 0.16), 1.2)
      .add(0.28, struck('steel', 420, 0.28), 0.5)
      .finish(blow),
  fight_maul: () =>
    new Track(0.66)
      .add(0.12, air(260, 1100, 0.2), 0.6)
      .add(0.28, drum(95, 0.22), 1.4)
      .add(0.28, struck('steel', 640, 0.3), 0.4)
      .finish(blow),
  fight_quake: () =>
    new Track(1.3)
      .add(0.05, air(160, 700, 0.36), 0.5)
      .add(0.4, drum(52, 0.7), 1.8)
      .add(0.4, bang(1800, 0.5), 1.4)
      .add(0.41, struck('steel', 240, 0.6), 0.4)
      .finish(skill),

  fight_blades: () =>
    new Track(0.6)
      .add(0.16, air(1200, 4200, 0.14), 0.9)
      .add(0.34, air(1600, 5200, 0.12), 0.8)
      .add(0.29, struck('steel', 2300, 0.12), 0.12)
      .finish(blow),
  fight_thrust: () =>
    new Track(0.6)
      .add(0.2, air(3800, 1500, 0.1), 0.9)
      .add(0.36, air(4400, 1800, 0.1), 0.9)
      .add(0.26, drum(260, 0.06), 0.4)
      .finish(blow),
  fight_backstab: () =>
    new Track(1)
      .add(0, air(3000, 300, 0.3), 0.5)
      .add(0.34, air(900, 6000, 0.12), 1)
      .add(0.38, struck('steel', 1750, 0.4), 0.35)
      .add(0.58, air(1200, 6500, 0.1), 1)
      .add(0.6, drum(150, 0.2), 1)
      .finish(skill),

  fight_sting: () =>
    new Track(0.55)
      .add(0.06, struck('bar', 1480, 0.08), 0.4)
      .add(0.28, air(2600, 1200, 0.16), 0.6)
      .add(0.34, struck('bar', 880, 0.14), 0.7)
      .finish(blow),
  fight_saw: () =>
    new Track(0.6)
      .add(0.24, crackle(0.26, 420), 0.5)
      .add(0.26, air(1800, 3600, 0.2), 0.6)
      .finish(blow),
  fight_repair: () => {
    const track = new Track(1.3).add(0, air(400, 1800, 0.35), 0.3);
    for (const [i, pitch] of notes('E5 A5 C#6 E6').entries())
      track.add(0.36 + i * 0.09, struck('bar', pitch, 0.5), 0.7);
    return track.finish({ ...skill, peak: 0.5 });
  },

  fight_spark: () =>
    new Track(0.55).add(0.24, crackle(0.2, 190), 0.8).add(0.28, drum(140, 0.12), 0.9).finish(blow),
  fight_thunder: () =>
    new Track(1.6)
      .add(0.02, crackle(0.36, 120), 0.3)
      .add(0.4, crackle(0.3, 260), 0.9)
      .add(0.42, bang(5200, 0.4), 1.6)
      .add(0.46, drum(46, 1), 1.6)
      .finish({ ...skill, decay: 1.2 }),

  fight_shot: () =>
    new Track(0.62)
      .add(0.27, bang(5200, 0.16), 1.4)
      .add(0.27, drum(170, 0.1), 1)
      .finish({ ...blow, room: 0.12, decay: 0.4 }),
  fight_double_shot: () => {
    const track = new Track(0.66);
    for (const at of [0.19, 0.31]) track.add(at, bang(5600, 0.12), 1.2).add(at, drum(190, 0.08), 0.8);
    return track.finish({ ...blow, room: 0.12, decay: 0.4 });
  },
  fight_snipe: () =>
    new Track(1.9)
      .add(0.26, struck('steel', 2600, 0.06), 0.1)
      .add(0.66, bang(7000, 0.34), 2)
      .add(0.66, drum(80, 0.4), 1.6)
      .finish({ ...skill, room: 0.35, decay: 1.4 }),

  fight_claw: () =>
    new Track(0.5)
      .add(0.1, throat(150, 110, 0.24, 24), 0.6)
      .add(0.28, air(900, 2200, 0.12), 0.7)
      .finish(monster),
  fight_moan: () => new Track(0.9).add(0, throat(130, 78, 0.85, 11)).finish(monster),
  fight_snap: () =>
    new Track(0.45)
      .add(0.04, throat(210, 160, 0.2, 30), 0.6)
      .add(0.28, struck('bar', 620, 0.05), 0.9)
      .add(0.28, bang(2200, 0.08), 0.8)
      .finish(monster),
  fight_howl: () => new Track(0.85).add(0, throat(320, 170, 0.8, 9)).finish(monster),
  fight_squeal: () =>
    new Track(0.36)
      .add(0.02, throat(980, 1350, 0.16, 40), 0.5)
      .add(0.24, bang(3000, 0.06), 0.8)
      .finish(monster),
  fight_clack: () =>
    new Track(0.5)
      .add(0.18, struck('bar', 380, 0.05), 0.6)
      .add(0.29, struck('bar', 300, 0.08), 1)
      .add(0.29, bang(1600, 0.08), 0.7)
      .finish(monster),
  fight_hiss: () => new Track(0.6).add(0.04, air(4200, 1300, 0.5, 0.9)).finish(monster),
  fight_stomp: () =>
    new Track(0.8)
      .add(0.1, throat(90, 70, 0.3, 16), 0.5)
      .add(0.38, drum(64, 0.34), 1.6)
      .add(0.38, bang(1100, 0.22), 1)
      .finish({ peak: 0.36 }),
  fight_roar: () =>
    new Track(1.1)
      .add(0, throat(105, 62, 1, 14))
      .add(0.1, throat(158, 92, 0.8, 17), 0.5)
      .finish({
        room: 0.2,
        decay: 0.7,
        peak: 0.42,
      }),
  fight_bolts: () => {
    const track = new Track(0.6);
    for (const at of [0.27, 0.36]) track.add(at, air(5200, 900, 0.12), 0.9).add(at, drum(320, 0.05), 0.5);
    return track.finish(monster);
  },
  fight_alarm: () => {
    const track = new Track(1);
    for (const [i, pitch] of [620, 830, 620, 830].entries())
      track.add(0.05 + i * 0.2, horns(pitch, 0.02, 0.2), 0.6);
    return track.finish({ room: 0.2, decay: 0.5, peak: 0.34 });
  },
  fight_scrape: () =>
    new Track(0.6)
      .add(0.14, air(700, 1700, 0.34, 0.2), 0.9)
      .add(0.28, struck('steel', 510, 0.2), 0.5)
      .finish(monster),
  fight_breakdown: () =>
    new Track(1)
      .add(0, air(2600, 90, 0.6, 0.3), 0.8)
      .add(0.1, crackle(0.3, 90), 0.4)
      .add(0.48, drum(90, 0.2), 1.2)
      .add(0.48, struck('steel', 330, 0.4), 0.5)
      .finish({ peak: 0.34 }),

  /** The shift begins, or ends: what all bosses were called by. */
  fight_shift_bell: () => {
    const track = new Track(1.5);
    for (let i = 0; i < 6; i++) track.add(i * 0.06, struck('bell', note('E5'), 0.7), 0.6);
    return track
      .add(0.42, drum(50, 0.6), 1.8)
      .add(0.42, bang(1500, 0.4), 1)
      .finish({ ...skill, decay: 1 });
  },
} satisfies Record<string, () => Float32Array>;
