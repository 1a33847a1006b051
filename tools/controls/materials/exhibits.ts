import type { MaterialExtras } from '#d3';
import { genePalettePath, type Paint } from '../../../content/kit/paint';
import {
  coat,
  glass,
  netting,
  type Pane,
  painted,
  radar,
  shownThrough,
  warning,
  water,
} from '../../../content/kit/panes';
import { emberPath, fadePath, noisePath, wispsPath } from '../../../content/kit/patterns';
import { at, ball, block, loft, pair, type Solid, turned } from '../../../content/kit/solids';
import { lightPath, polishPath, shinePath } from '../../../content/kit/sunlight';
import { dome, drum, floor, plane } from '../../../content/kit/surfaces';
import { beam, box, column } from '../../../content/maps/kit/solids';
import { barrels, crates } from '../../../content/maps/kit/things/clutter';
import type { MaterialName } from './materials';

const figure = { ...painted, _MatCapDiffTex: lightPath, _MatCapSpecTex: shinePath } as const;
const scenery = coat('Metal_NoMask', painted);

/** Plain things around what is shown. */
const set = (...shape: readonly Solid[]): Pane => ({ shape, material: scenery });
const base = (paint: Paint = 'steelDark', width = 1.7): Solid =>
  column(paint, width, 0.12, [0, 0, 0], width * 0.92, 'round');
const worn = (material: MaterialExtras): Pane => ({ shape: [block('steel', [0.01, 0.01, 0.01])], material });

const sword: Solid = at(
  [0, 1.05, 0],
  turned(
    [0, 0, 28],
    loft(
      'chrome',
      [
        [-0.28, 0.22, 0.07],
        [0.7, 0.27, 0.07],
        [1.04, 0.02, 0.02],
      ],
      'blade',
    ),
    at([0, -0.3, 0], block('amber', [0.5, 0.1, 0.16], 0.03)),
    loft(
      'leather',
      [
        [-0.72, 0.09, 0.09],
        [-0.35, 0.11, 0.11],
      ],
      'six',
    ),
    at([0, -0.78, 0], ball('amber', 0.17)),
  ),
);

/** What each material is shown on, by its name in 3D files. A model wears the first piece. */
export const pieces: Readonly<Record<MaterialName, readonly Pane[]>> = {
  MatCapPBR: [
    worn(coat('MatCapPBR', { ...figure, ...shownThrough })),
    set(
      at([0, 0, 0.95], box('concrete', [1.7, 0.7, 0.28]), box('concreteDark', [1.8, 0.1, 0.36], [0, 0.7, 0])),
    ),
  ],
  MatCapPBR_Transparent: [
    worn(coat('MatCapPBR_Transparent', { ...figure, _Color: [0.7, 1.3, 1.6, 0.45] })),
    set(base()),
  ],
  MatCapPBR_UIEffectChange: [
    worn(
      coat('MatCapPBR_UIEffectChange', {
        ...figure,
        _SecondTex: genePalettePath,
        _MetalRough2: [0.6, 0, 0, 0],
        _LineColor: [0.75, 1, 0.95, 1],
      }),
    ),
    set(base()),
  ],
  MatCap_TwoCap: [
    {
      shape: [sword],
      material: coat('MatCap_TwoCap', {
        ...painted,
        _MatCapDiffTex: lightPath,
        _MatCapSpecTex: polishPath,
        _SpecPower: 1.5,
      }),
    },
    set(base()),
  ],
  Metal_NoMask: [set(...crates.solids)],
  Metal: [
    {
      shape: barrels.solids,
      material: coat('Metal', {
        ...painted,
        _DisappearTex: noisePath,
        _RampTex: emberPath,
        _RampPower: 1.2,
        _HLightColor: [0.5, 0.42, 0.3, 1],
      }),
    },
  ],
  Metal_Transparent: [
    set(
      base('steelDark', 1.5),
      column('steel', 1.3, 0.12, [0, 1.75, 0], 1.1, 'round'),
      at([0, 0.85, 0], ball('glowGreen', 0.5, 0.7, 'six')),
    ),
    {
      shape: [column('chrome', 1.2, 1.63, [0, 0.12, 0], 1.2, 'round')],
      material: glass(),
    },
  ],
  Metal_Transparent_Low: [
    set(
      box('steelDark', [2, 0.16, 0.5]),
      ...[-0.95, 0.95].map((x) => box('steel', [0.12, 1.6, 0.14], [x, 0.16, 0])),
      box('steel', [2.02, 0.1, 0.14], [0, 1.76, 0]),
      at([0.3, 0.45, -0.5], block('olive', [0.6, 0.9, 0.4], 0.04)),
    ),
    {
      shape: [box('teal', [1.78, 1.6, 0.05], [0, 0.16, 0])],
      material: coat('Metal_Transparent_Low', {
        ...painted,
        _Color: [0.9, 1.3, 1.3, 0.4],
        _HLightColor: [0.5, 0.6, 0.65, 1],
      }),
    },
  ],
  EngineWater: [
    set(
      ...Array.from({ length: 9 }, (_, i) =>
        turned(
          [0, i * 40, 0],
          at([0, 0.08, 0.88], turned([0, i * 13, 0], block('rock', [0.6, 0.3, 0.34], 0.08))),
        ),
      ),
    ),
    {
      shape: [column('teal', 1.8, 0.02, [0, 0.08, 0], 1.8, 'round')],
      material: water(2.6),
    },
  ],
  ShadowRec: [
    set(column('dustLight', 2.3, 0.08, [0, 0, 0], 2.2, 'round')),
    { shape: floor(1.7), material: coat('ShadowRec', { _Color: [0, 0, 0, 0.6] }), at: [0, 0.1, 0] },
    set(
      at(
        [0, 1.15, 0],
        ball('steelLight', 0.6, 0.42),
        at([0, 0, 0.28], ball('glowAmber', 0.16)),
        pair(
          beam('steelDark', [0.2, 0, 0], [0.75, 0.1, 0], 0.08),
          column('steel', 0.5, 0.1, [0.75, 0.1, 0], 0.5, 'round'),
        ),
      ),
    ),
  ],
  Unlit_CutOut: [
    set(
      ...[-1.05, 1.05].map((x) => box('iron', [0.1, 1.8, 0.1], [x, 0, 0])),
      box('iron', [2.2, 0.08, 0.08], [0, 1.74, 0]),
      at([-0.2, 0, -0.55], box('rust', [0.7, 0.9, 0.6])),
    ),
    {
      shape: plane(2, 1.6),
      material: netting(10, 8),
      at: [0, 0.9, 0],
    },
  ],
  EngineT3M_FakeSpecMask: [
    set(
      ...[-0.7, 0.7].map((x) => box('iron', [0.1, 1.8, 0.1], [x, 0, -0.08])),
      box('steelDark', [2.2, 1.16, 0.08], [0, 0.72, -0.05]),
    ),
    {
      shape: plane(2.1, 1.05),
      material: warning,
      at: [0, 1.3, 0.01],
    },
  ],
  AdditiveEffect: [
    set(base(), column('steelLight', 0.5, 1.3, [0, 0.12, 0], 0.4)),
    {
      shape: drum(0.55, 1.7, 0.25),
      material: coat('AdditiveEffect', {
        _MainTex: wispsPath,
        _MainTex_ST: [2, 1, 0, 0],
        _Color: [1, 0.56, 0.16, 0.9],
        _FlowDir: [0.1, -0.7, 0, 0],
      }),
      at: [0, 0.12, 0],
    },
  ],
  AlphaBlendEffect: [
    set(base(), column('steelLight', 0.5, 1.3, [0, 0.12, 0], 0.4)),
    {
      shape: drum(0.55, 1.7, 0.25),
      material: coat('AlphaBlendEffect', {
        _MainTex: wispsPath,
        _MainTex_ST: [2, 1, 0, 0],
        _Color: [0.42, 0.5, 0.2, 0.95],
        _FlowDir: [0.1, -0.35, 0, 0],
      }),
      at: [0, 0.12, 0],
    },
  ],
  Additive_Mask: [
    set(base()),
    {
      shape: drum(0.7, 1.8),
      material: coat('Additive_Mask', {
        _MainTex: wispsPath,
        _MainTex_ST: [3, 1, 0, 0],
        _Color: [0.35, 0.85, 1, 1],
        _MaskTex: fadePath,
        _MaskTex_ST: [1, 4, 0, 0],
        _Use_TimeFlow: true,
        _TimeFlow: [0.15, 0, 0, -0.8],
      }),
      at: [0, 0.12, 0],
    },
  ],
  AlphaBlend_Mask: [
    set(base(), column('bone', 0.5, 1.3, [0, 0.12, 0], 0.4)),
    {
      shape: drum(0.7, 1.8),
      material: coat('AlphaBlend_Mask', {
        _MainTex: wispsPath,
        _MainTex_ST: [3, 1, 0, 0],
        _Color: [0.6, 0.12, 0.1, 1],
        _MaskTex: fadePath,
        _Use_TimeFlow: true,
        _TimeFlow: [0.15, 0.25, 0, 0],
      }),
      at: [0, 0.12, 0],
    },
  ],
  'Alpha Blended_TestOff': [
    {
      shape: [
        at([0, 0.45, 0], ball('glowAmber', 0.3, 0.3, 'six')),
        loft(
          'glowAmber',
          [
            [0.72, 0.16, 0.16],
            [1.4, 0.36, 0.36],
            [1.5, 0.24, 0.24],
          ],
          'six',
        ),
      ],
      material: coat('Alpha Blended_TestOff', { ...painted, _TintColor: [1, 1, 1, 0.7] }),
    },
    set(box('steel', [1.4, 1.5, 1.4]), box('steelDark', [1.5, 0.12, 1.5], [0, 1.46, 0])),
  ],
  ImageSequenceAnimation: [
    set(box('steelDark', [1.8, 0.3, 0.7]), at([0, 1.08, -0.1], block('steel', [1.9, 1.6, 0.14], 0.05))),
    {
      shape: plane(1.5),
      material: radar,
      at: [0, 1.08, 0.01],
    },
  ],
  UVSmokeEffect: [
    set(
      at(
        [0, 0, 0],
        column('rustDark', 0.7, 0.8, [0, 0, 0], 0.75, 'round'),
        column('glowAmber', 0.55, 0.02, [0, 0.8, 0], 0.55, 'round'),
      ),
    ),
    {
      shape: plane(1.8, 2.2),
      material: coat('UVSmokeEffect', {
        _MainTex: noisePath,
        _MainTex_ST: [0.7, 0.5, 0, 0],
        _Color: [0.62, 0.55, 0.5, 0.9],
        _FlowDir: [0.02, -0.16, -0.04, -0.24],
      }),
      at: [0, 1.5, 0.3],
    },
  ],
  AlphaBlend_Fresnel: [
    set(base(), column('steel', 0.7, 0.5, [0, 0.12, 0], 0.5), at([0, 0.85, 0], ball('glowCyan', 0.3))),
    {
      shape: dome(0.98, 1.3),
      material: coat('AlphaBlend_Fresnel', {
        _Color: [0.3, 0.8, 1, 0.9],
        _MainTex: noisePath,
        _MainTex_ST: [3, 1, 0, 0],
        _FlowDir: [0.05, 0.1, 0, 0],
      }),
      at: [0, 0.12, 0],
    },
  ],
  MotionBlur: [
    {
      shape: plane(2.3),
      material: coat('MotionBlur', { _BufferRadius: 0.4 }),
      at: [0, 1, 0],
      // as the plane stands that the blur of skills puts before the camera
      turn: [0, 0, 180],
    },
  ],
};
