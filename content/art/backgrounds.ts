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
        ['kongzhizhe', 84, 1168, 0.74],
        ['nvqiangshou', 208, 1162, 0.78],
        ['leiting', 536, 1188, 0.8],
        ['tanke', 392, 1212, 0.86],
        ['cike', 640, 1210, 0.8],
      ],
    }),
    'loginBg2.jpg': keyPicture({
      seed: 11,
      light: afterglow,
      sun: [330, 800],
      landmark: ring,
      at: [452, 1000, 0.94],
      people: [
        ['kongzhizhe', 262, 1164, 0.76],
        ['nvqiangshou', 528, 1166, 0.8],
        ['cike', 112, 1198, 0.8],
        ['leiting', 650, 1196, 0.82],
        ['tanke', 408, 1216, 0.86],
      ],
    }),
    'loginBg3.jpg': keyPicture({
      seed: 23,
      light: dust,
      sun: [560, 760],
      landmark: freighter,
      at: [392, 972, 0.84],
      people: [
        ['leiting', 160, 1176, 0.8],
        ['nvqiangshou', 300, 1162, 0.78],
        ['cike', 640, 1194, 0.8],
        ['kongzhizhe', 520, 1178, 0.76],
        ['tanke', 420, 1214, 0.86],
      ],
    }),
  },
  { atlas: null },
);
