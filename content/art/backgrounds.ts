import { afterglow, dusk, dust } from './daylight';
import { keyPicture } from './keyPicture';
import { pictures } from './kit/Drawing';
import { colossus, freighter, ring } from './landmarks';

/** Behind the login. */
pictures(
  'uiRes',
  {
    'loginBg1.jpg': keyPicture({
      seed: 4,
      light: dusk,
      sun: [452, 790],
      landmark: colossus,
      at: [232, 1020, 0.92],
      people: [
        ['kongzhizhe', 84, 1206, 0.74],
        ['nvqiangshou', 208, 1200, 0.78],
        ['leiting', 536, 1226, 0.8],
        ['tanke', 392, 1250, 0.86],
        ['cike', 640, 1248, 0.8],
      ],
    }),
    'loginBg2.jpg': keyPicture({
      seed: 11,
      light: afterglow,
      sun: [330, 800],
      landmark: ring,
      at: [452, 1000, 0.94],
      people: [
        ['kongzhizhe', 262, 1202, 0.76],
        ['nvqiangshou', 528, 1204, 0.8],
        ['cike', 112, 1236, 0.8],
        ['leiting', 650, 1234, 0.82],
        ['tanke', 408, 1254, 0.86],
      ],
    }),
    'loginBg3.jpg': keyPicture({
      seed: 23,
      light: dust,
      sun: [560, 760],
      landmark: freighter,
      at: [392, 972, 0.84],
      people: [
        ['leiting', 160, 1214, 0.8],
        ['nvqiangshou', 300, 1200, 0.78],
        ['cike', 640, 1232, 0.8],
        ['kongzhizhe', 520, 1216, 0.76],
        ['tanke', 420, 1252, 0.86],
      ],
    }),
  },
  { atlas: null },
);
