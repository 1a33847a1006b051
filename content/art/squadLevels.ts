import { squadNames } from '../tables/kit/squadNames';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { letters } from './kit/lettering';
import { cut, drawing } from './kit/shapes';
import { color, paint, rarity } from './palette';

/** The emblem of every squad: a lamp that somebody keeps. */
const emblem = drawing(
  200,
  200,
  `<path d="M100,4L188,40V112C188,158 148,184 100,197C52,184 12,158 12,112V40Z" fill="${paint('cell')}" stroke="${color.edgeBright}" stroke-width="5"/>` +
    `<path d="M100,18L174,48V112C174,148 140,170 100,182C60,170 26,148 26,112V48Z" fill="none" stroke="${color.edge}" stroke-width="2"/>` +
    glyph('old-lantern', 44, 36, 112, paint('steelLight')),
);

/** Name of a level on a ribbon, under as many lamps as the squad has members. */
function ribbon(level: number) {
  const [width, height] = [240, 84];
  const tint = rarity[level] ?? color.gold;
  const lamps = squadNames.map((_, i) => {
    const x = width / 2 + (i - 2) * 26;
    const isLit = i < level;
    return `<path d="M${x},4L${x + 9},13L${x},22L${x - 9},13Z" fill="${isLit ? paint('gold') : '#0b1118'}" stroke="${isLit ? '#5a2503' : color.edge}" stroke-width="2"/>`;
  });
  return drawing(
    width,
    height,
    lamps.join('') +
      cut([4, 30, width - 8, 50, 14], { fill: '#121b26', line: tint, lineWidth: 3 }) +
      letters(
        squadNames[level - 1] ?? '',
        width / 2,
        66,
        { size: 30, fill: paint('gold'), outline: '#5a2503' },
        'middle',
      ),
  );
}

pictures(
  'uiRes/team-task',
  {
    'icon_Silver team': emblem,
    img_team_rank0: ribbon(1),
    img_team_rank: ribbon(2),
    img_team_rank2: ribbon(3),
    img_team_rank3: ribbon(4),
    img_team_rank4: ribbon(5),
  },
  { atlas: 'res/atlas/uiRes/team.atlas' },
);
