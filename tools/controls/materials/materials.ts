interface Shown {
  /** Name of the material in 3D files. */
  readonly type: string;
  readonly title: string;
  /** A model that wears it. */
  readonly model?: string;
  /** Its front stays to the viewer. */
  readonly still?: true;
}

/** Every material of the game, in the order in which the page shows them. */
export const materials = [
  { type: 'MatCapPBR', title: '角色', model: 'tanke', still: true },
  { type: 'MatCapPBR_Transparent', title: '全息角色', model: 'nvqiangshou' },
  { type: 'MatCapPBR_UIEffectChange', title: '基因变换', model: 'leiting' },
  { type: 'MatCap_TwoCap', title: '展示道具' },
  { type: 'Metal_NoMask', title: '场景' },
  { type: 'Metal', title: '燃尽' },
  { type: 'Metal_Transparent', title: '玻璃' },
  { type: 'Metal_Transparent_Low', title: '防弹板' },
  { type: 'EngineWater', title: '水面' },
  { type: 'ShadowRec', title: '影子' },
  { type: 'Unlit_CutOut', title: '铁丝网' },
  { type: 'EngineT3M_FakeSpecMask', title: '告示牌', still: true },
  { type: 'AdditiveEffect', title: '叠加' },
  { type: 'AlphaBlendEffect', title: '覆盖' },
  { type: 'Additive_Mask', title: '叠加遮罩' },
  { type: 'AlphaBlend_Mask', title: '覆盖遮罩' },
  { type: 'Alpha Blended_TestOff', title: '透视标记' },
  { type: 'ImageSequenceAnimation', title: '序列帧', still: true },
  { type: 'UVSmokeEffect', title: '烟雾', still: true },
  { type: 'AlphaBlend_Fresnel', title: '护盾' },
  { type: 'MotionBlur', title: '径向模糊', still: true },
] as const satisfies readonly Shown[];

export type MaterialName = (typeof materials)[number]['type'];
