import { onPlan, plan } from '#src/Const/yardPlan';
import { blurred, gradient, shine } from './kit/atmosphere';
import { progress } from './kit/controls';
import { pictures } from './kit/Drawing';
import { each, freeIcon, glyph, icon } from './kit/icons';
import { letters, word } from './kit/lettering';
import { lot } from './kit/light';
import { drawing, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** Marks of the nine exams, and the sheet on which they stand. */

const size = 148;

/** A mark on its plate: the better, the warmer. */
const grade = (letter: string, rim: string, ground: string, face: string) => {
  const corners = Array.from({ length: 8 }, (_, i) => {
    const angle = ((i + 0.5) / 8) * Math.PI * 2;
    return [Math.cos(angle), Math.sin(angle)] as const;
  });
  const plate = (radius: number) =>
    `M${corners.map(([x, y]) => `${(size / 2 + x * radius).toFixed(1)},${(size / 2 + y * radius).toFixed(1)}`).join('L')}Z`;
  return drawing(
    size,
    size,
    `${shine(size / 2, size / 2, 74, 74, [
      [0.6, rim, 0.5],
      [1, rim, 0],
    ])}<path d="${plate(64)}" fill="${ground}" stroke="${rim}" stroke-width="5"/><path d="${plate(54)}" fill="none" stroke="${rim}" stroke-opacity="0.4" stroke-width="2"/>${letters(
      letter,
      size / 2,
      size / 2 + 32,
      { size: 88, fill: face, outline: '#0d131b' },
      'middle',
    )}`,
  );
};

const marks = {
  S: grade('S', '#ffc332', '#4a2f0c', paint('gold')),
  A: grade('A', '#f08a28', '#43230f', paint('brass')),
  B: grade('B', '#a65cf0', '#2a1b42', '#e2c6ff'),
  C: grade('C', '#4797f9', '#142a47', '#cfe4ff'),
  D: grade('D', '#7d8b99', '#232c36', paint('steelLight')),
};

pictures('uiRes/teamTrial', {
  img_trial_b: marks.S,
  img_trial_d: marks.A,
  img_trial_e: marks.B,
  img_trial_f: marks.C,
  img_trial_g: marks.D,
  /** The same over the yard. */
  img_trial_i: marks.A,
  img_trial_j: marks.B,
  img_trial_k: marks.C,
  img_trial_a: word('考试通过', { size: 72, fill: paint('gold'), outline: '#5a2503' }),
  img_trial_c: word('下次再来', { size: 72, fill: paint('steelLight'), outline: '#1f2d3d' }),
  ...progress('progress_team_b', paint('danger')),
  ...progress('m_jy', paint('life')),
  fighting: icon('crossed-swords', color.gold, 28),
  /** Where one of the party is, on the small map. */
  mate: drawing(
    26,
    26,
    `<circle cx="13" cy="13" r="12" fill="${color.gain}" fill-opacity="0.3"/><circle cx="13" cy="13" r="7" fill="${color.gain}" stroke="${color.ink}" stroke-width="2"/>`,
  ),
  goal: drawing(
    30,
    30,
    `<path d="M15,2L28,15L15,28L2,15Z" fill="#bf1f1f" stroke="#ffb0a0" stroke-width="2"/><path d="M9,9L21,21M21,9L9,21" stroke="#fff" stroke-width="3"/>`,
  ),
  goal_done: drawing(
    30,
    30,
    `<path d="M15,2L28,15L15,28L2,15Z" fill="#24402a" stroke="${color.gain}" stroke-width="2"/><path d="M9,15L14,20L22,10" fill="none" stroke="${color.gain}" stroke-width="3.4"/>`,
  ),
  ...each(
    {
      exam_1: 'notebook',
      exam_2: 'weight-lifting-up',
      exam_3: 'archery-target',
      exam_4: 'first-aid-kit',
      exam_5: 'land-mine',
      exam_6: 'flashlight',
      exam_7: 'three-friends',
      exam_8: 'defensive-wall',
      exam_9: 'lantern-flame',
    },
    (name) => icon(name, color.bone),
  ),
});

/** Where the exams stand in the yard, and the ring. */
const stations = [-18, -6, 6, 18].map((x) => [x, 0]).concat([24, 12, 0, -12, -24].map((x) => [x, 17]));

/** The yard from above, with the way from exam to exam. */
const smallMap = () => {
  const { width: w, height: h } = plan;
  const point = ([x = 0, y = 0]: readonly number[]) => onPlan(x, y).map(Math.round).join(',');
  const way = `M${[
    [-18, -5],
    [18, -5],
    [27, 6],
    [24, 12],
    [-24, 12],
  ]
    .map(point)
    .join('L')}`;
  const places = stations.map((place) => {
    const [x, y] = onPlan(place[0] ?? 0, (place[1] ?? 0) + 3);
    return `<rect x="${x - 13}" y="${y - 9}" width="26" height="14" fill="#2b3846" stroke="#5e7f9e" stroke-opacity="0.6"/>`;
  });
  const [x, y] = onPlan(0, -18);
  const ring = `<ellipse cx="${x}" cy="${y}" rx="24" ry="15" fill="none" stroke="#5e7f9e" stroke-opacity="0.8" stroke-width="2"/>`;
  return drawing(
    w,
    h,
    `<path d="M14,0H${w}V${h - 14}L${w - 14},${h}H0V14Z" fill="#121a22" fill-opacity="0.82" stroke="#5e7f9e" stroke-opacity="0.6" stroke-width="2"/><path d="${way}" fill="none" stroke="#c09468" stroke-opacity="0.35" stroke-width="12" stroke-linejoin="round" stroke-linecap="round"/><path d="${way}" fill="none" stroke="#e8bd8c" stroke-opacity="0.6" stroke-width="2" stroke-dasharray="2 7"/>${places.join('')}${ring}`,
  );
};

pictures('uiRes/teamTrial', { small_map: smallMap() });

/** Switches automatic play: on, and off. */
pictures('uiRes/headicon', {
  btn_automatic_1: freeIcon('clockwork', 'brass'),
  btn_automatic_2: freeIcon('clockwork', 'bone'),
});

const [wide, high] = [590, 360];

/** A sheet on a clipboard, and beside it a bowl that is still hot. */
const sheet = () => {
  const wood = Array.from({ length: 6 }, (_, i) => {
    const tint = ['#5f452f', '#664b33', '#59402b'][i % 3];
    return `<rect y="${i * 62}" width="${wide}" height="61" fill="${tint}"/><rect y="${i * 62 + 58}" width="${wide}" height="3" fill="#0d0a08" fill-opacity="0.6"/>`;
  });
  const lines = [138, 178, 218, 258, 298].map(
    (y) => `<rect x="52" y="${y}" width="322" height="2" fill="#6d6350" fill-opacity="0.3"/>`,
  );
  const bowl =
    `<ellipse cx="498" cy="300" rx="78" ry="26" fill="#000" fill-opacity="0.45"/>` +
    `<path d="M424,256Q428,312 476,320H508Q556,312 560,256Z" fill="#6d8296"/><path d="M424,256Q428,312 476,320H486Q446,306 444,256Z" fill="#fff" fill-opacity="0.16"/>` +
    `<ellipse cx="492" cy="256" rx="68" ry="22" fill="#93a9bb"/><ellipse cx="492" cy="258" rx="58" ry="16" fill="#b0602c"/>` +
    [
      [468, 256, '#e8b04c'],
      [500, 252, '#d8c69a'],
      [516, 262, '#7d9a48'],
      [484, 265, '#c8502c'],
    ]
      .map(([x, y, tint]) => `<ellipse cx="${x}" cy="${y}" rx="8" ry="4.4" fill="${tint}"/>`)
      .join('') +
    `<path d="M536,250L584,196" stroke="#c3d0da" stroke-width="7" stroke-linecap="round"/>` +
    blurred(
      [470, 494, 516]
        .map(
          (x, i) =>
            `<path d="M${x},238q${14 - i * 4},-24 ${-2},-46t${10 + lot(i) * 10},-48" fill="none" stroke="#fff" stroke-opacity="0.42" stroke-width="9" stroke-linecap="round"/>`,
        )
        .join(''),
      4,
    );
  return [
    ...wood,
    shine(470, 60, 420, 320, [
      [0, '#ffcf85', 0.55],
      [0.6, '#e09a52', 0.16],
      [1, '#e09a52', 0],
    ]),
    '<g transform="rotate(-1.4 210 190)"><rect x="30" y="38" width="380" height="340" rx="8" fill="#000" fill-opacity="0.4"/><rect x="22" y="28" width="382" height="350" rx="8" fill="#7a5334"/>',
    `${gradient('paper', [
      [0, '#f8efd6'],
      [1, '#dccba2'],
    ])}<rect x="36" y="50" width="354" height="330" fill="url(#paper)"/>`,
    ...lines,
    '<path d="M150,22H276V50L262,64H164L150,50Z" fill="#8aa2b7"/><path d="M150,22H276V30H150Z" fill="#fff" fill-opacity="0.4"/><circle cx="213" cy="30" r="9" fill="#39434d"/></g>',
    bowl,
    glyph('steelwing-emblem', 56, 74, 40, '#c8701c'),
  ].join('');
};

pictures('uiRes/teamTrial', { 'sheet.jpg': drawing(wide, high, sheet()) }, { atlas: null });

/** Ground of an exam that automatic play knows. */
pictures('uiRes/teamTrial', {
  exam_on: sliced(
    60,
    60,
    '18,18,18,18',
    `<path d="M14,1H59V46L46,59H1V14Z" fill="#33240f" stroke="${color.amber}" stroke-width="2"/>`,
  ),
});
