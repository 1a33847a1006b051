import { pictures } from './kit/Drawing';
import { gem, gemHeap, glint } from './kit/gems';
import { letters } from './kit/lettering';
import { glow } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { color } from './palette';

/** Diamonds by the handful, the bag, and so on up to a whole store room. */
const [width, height] = [210, 150];

const ground = (reach: number) =>
  glow(105, 92, 84, '#4cc3e8', 0.4) +
  `<ellipse cx="105" cy="136" rx="${reach}" ry="9" fill="#05080c" fill-opacity="0.6"/>`;

const draw = (reach: number, svg: string) => drawing(width, height, ground(reach) + svg);

const edge = 'stroke="#0d131b" stroke-width="2.5" stroke-linejoin="round"';

/** On a rag. */
const handful =
  `<path d="M34,120L70,100L126,96L176,112L182,128L130,138L64,137Z" fill="#7d3a2a" ${edge}/>` +
  `<path d="M70,100L96,118L64,137M126,96L140,116L130,138" fill="none" stroke="#4f2119" stroke-width="3"/>` +
  gemHeap(106, 112, [70, 26], 34, 4) +
  glint(98, 84, 13);

const bag =
  `<path d="M62,74C44,94 36,118 46,132C60,142 150,142 164,132C174,118 166,94 148,74Z" fill="#8a6a45" ${edge}/>` +
  `<path d="M62,74C50,92 44,116 54,130C60,134 74,136 84,137C70,118 72,92 82,76Z" fill="#b08c5e"/>` +
  `<path d="M136,78C146,96 148,120 140,137" fill="none" stroke="#5f452a" stroke-width="4"/>` +
  gemHeap(105, 74, [92, 34], 32, 9) +
  `<path d="M56,70Q105,94 154,70L158,82Q105,106 52,82Z" fill="#a37f52" ${edge}/>` +
  `<path d="M60,92Q105,112 150,92" fill="none" stroke="#4a3018" stroke-width="4"/>` +
  glint(88, 42, 13);

const tin =
  `<path d="M46,84L58,36H166L160,84Z" fill="#324557" ${edge}/><path d="M62,42H158L154,78H54Z" fill="#1b2834"/>` +
  gemHeap(106, 88, [116, 38], 32, 14) +
  `<path d="M40,86H168V130Q168,136 160,136H48Q40,136 40,130Z" fill="#5b7287" ${edge}/>` +
  rect(42, 88, 124, 5, '#a9c0d3') +
  rect(52, 102, 104, 22, '#2a3c4e', 3) +
  gem(104, 112, 18) +
  glint(134, 56, 13);

const crate =
  `<path d="M32,74L48,22H178L174,74Z" fill="#38442f" ${edge}/><path d="M50,28H172L169,68H40Z" fill="#20281c"/>` +
  gemHeap(104, 82, [142, 42], 32, 21) +
  `<path d="M24,80H172V138H24Z" fill="#5d6b46" ${edge}/><path d="M172,80L190,68V122L172,138Z" fill="#38442f" ${edge}/>` +
  rect(26, 82, 144, 5, '#8b9a6c') +
  rect(26, 104, 144, 4, '#38442f') +
  rect(44, 80, 12, 58, '#38442f') +
  rect(140, 80, 12, 58, '#38442f') +
  letters('V-7', 98, 132, { size: 24, fill: color.bone, outline: '#2a331f' }, 'middle') +
  glint(66, 52, 14);

const wheel = (x: number) =>
  `<circle cx="${x}" cy="130" r="15" fill="#0d131b"/><circle cx="${x}" cy="130" r="11" fill="#6d8398"/><circle cx="${x}" cy="130" r="4" fill="#0d131b"/>`;
const cart =
  gemHeap(106, 70, [162, 58], 32, 33) +
  `<path d="M14,70H196L172,122H38Z" fill="#4d6072" ${edge}/>` +
  `<path d="M14,70H196L193,79H17Z" fill="#a9c0d3"/><path d="M70,79L78,122M140,79L132,122" stroke="#2a3947" stroke-width="5"/>` +
  rect(4, 141, 202, 5, '#7c5a3a') +
  wheel(66) +
  wheel(146) +
  glint(84, 18, 14) +
  glint(150, 42, 10);

const store =
  `<path d="M10,136V40Q10,8 42,8H168Q200,8 200,40V136Z" fill="#2f4358" ${edge}/>` +
  `<path d="M24,136V44Q24,22 46,22H164Q186,22 186,44V136Z" fill="#0b1620"/>` +
  glow(105, 84, 80, '#8fe6ff', 0.8) +
  [24, 34, 44].map((y) => rect(26, y, 158, 7, '#5e7f9e') + rect(26, y + 7, 158, 3, '#1b2834')).join('') +
  gemHeap(105, 130, [166, 74], 32, 47) +
  glint(62, 92, 13) +
  glint(132, 70, 15);

pictures('uiRes/shop', {
  diamonds_1: draw(78, handful),
  diamonds_2: draw(74, bag),
  diamonds_3: draw(78, tin),
  diamonds_4: draw(92, crate),
  diamonds_5: draw(96, cart),
  diamonds_6: draw(100, store),
});

/** What lies on the counter, under the quartermaster's lamp. */
pictures(
  'uiRes/shop',
  {
    diamond_pile: drawing(
      420,
      210,
      `<ellipse cx="210" cy="192" rx="196" ry="14" fill="#05080c" fill-opacity="0.65"/>` +
        glow(210, 120, 104, '#8fe6ff', 0.7) +
        gemHeap(210, 182, [350, 128], 50, 71) +
        glint(150, 84, 22) +
        glint(252, 60, 26) +
        glint(316, 126, 16),
    ),
  },
  { atlas: null },
);
