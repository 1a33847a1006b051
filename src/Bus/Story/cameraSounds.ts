/** What is heard while the camera plays a clip. */
export const cameraSounds: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  [
    ['kongzhizhe', 'caozong'],
    ['cike', 'cike'],
    ['nvqiangshou', 'yingyan'],
    ['tanke', 'tiewei'],
    ['leiting', 'leiting'],
  ].flatMap(([clip, sound]) => [
    [`createshowcam_${clip}`, `effect_model_cj_${sound}_select`],
    [`createshowbackcam_${clip}`, `effect_model_cj_${sound}_back`],
    [`createkickdoorcam_${clip}`, `effect_model_cj_${sound}_confirm`],
  ]),
);
