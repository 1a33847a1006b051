import { BuffFuncType, GainType, OverlayType } from '#src/Bus/Battle/ECS/Const/buff-types';
import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import type { Rows, Written } from '#src/Its/tables';
import {
  attackRate,
  attackSpeed,
  defenseRate,
  dodge,
  iced,
  nowHp,
  shieldPoints,
  silenced,
  stunned,
  taunted,
} from './kit/attributes';
import { buffs } from './kit/buffs';

type Buff = Written<'cfg_stateV2'>;

/** Lasts for a while and leaves nothing behind, at its end or with its holder's. */
const lasting = {
  function_type: BuffFuncType.intervalTime,
  back_able: 1,
  death_able: 1,
} satisfies Partial<Buff>;

/** Something that its holder has to bear, of which there is one kind or another. */
const control = (state: number, { seconds }: { readonly seconds: number }) =>
  ({
    ...lasting,
    overlay_type: OverlayType.switch,
    gain_type: GainType.ctrl,
    duration: seconds,
    attribute_id: state,
    num: 1,
  }) satisfies Partial<Buff>;

/** Takes or gives health once a second. */
const everySecond = { ...lasting, interval: 1, attribute_id: nowHp } satisfies Partial<Buff>;

const { stun, burn, shield, smoke, slow, silence, taunt, poison, frost, regrowth, alarm, hurry, crust } =
  buffs;

export default {
  cfg_stateV2: {
    [stun.id]: {
      ...control(stunned, stun),
      state_name: '眩晕',
      effect_id: ['top', 'fx_state_stun'],
    },
    [silence.id]: {
      ...control(silenced, silence),
      state_name: '沉默',
      overlay_type: OverlayType.replace,
      effect_id: ['top', 'fx_state_silence'],
    },
    [taunt.id]: {
      ...control(taunted, taunt),
      state_name: '嘲讽',
      overlay_type: OverlayType.replace,
      effect_id: ['top', 'fx_state_taunt'],
    },
    [frost.id]: {
      ...control(iced, frost),
      state_name: '冰冻',
      atk_type: [HurtType.Frost],
      effect_id: ['origin', 'fx_state_frost'],
    },

    [burn.id]: {
      ...everySecond,
      state_name: '燃烧',
      overlay_type: OverlayType.overlayLayerTime,
      gain_type: GainType.hurt,
      duration: burn.seconds,
      atk_type: [HurtType.Fire],
      num: `-${burn.rate / 10000}*#A@attack#`,
      effect_id: ['mid', 'fx_state_burn'],
    },
    [poison.id]: {
      ...everySecond,
      state_name: '中毒',
      overlay_type: OverlayType.overlayLayer,
      layers: poison.layers,
      gain_type: GainType.hurt,
      duration: poison.seconds,
      atk_type: [HurtType.Poison],
      num: `-${poison.rate / 10000}*#A@attack#`,
      effect_id: ['origin', 'fx_state_poison'],
    },
    [regrowth.id]: {
      ...everySecond,
      state_name: '再生',
      overlay_type: OverlayType.replace,
      gain_type: GainType.cure,
      duration: regrowth.seconds,
      num: `${regrowth.rate / 10000}*#D@hp#`,
      effect_id: ['origin', 'fx_state_regrowth'],
    },

    [shield.id]: {
      ...lasting,
      state_name: '护盾',
      overlay_type: OverlayType.switch,
      gain_type: GainType.gain,
      duration: shield.seconds,
      attribute_id: shieldPoints,
      num: `${shield.rate / 10000}*#D@hp#`,
      effect_id: ['origin', 'fx_state_guard'],
    },
    [crust.id]: {
      ...lasting,
      state_name: '硬壳',
      overlay_type: OverlayType.replace,
      gain_type: GainType.gain,
      duration: crust.seconds,
      attribute_id: defenseRate,
      num: crust.rate,
      effect_id: ['origin', 'fx_state_crust'],
    },
    [smoke.id]: {
      ...lasting,
      state_name: '烟幕',
      overlay_type: OverlayType.replace,
      gain_type: GainType.gain,
      duration: smoke.seconds,
      attribute_id: dodge,
      num: smoke.rate,
      effect_id: ['origin', 'fx_state_smoke'],
    },
    [alarm.id]: {
      ...lasting,
      state_name: '警报',
      overlay_type: OverlayType.replace,
      gain_type: GainType.gain,
      duration: alarm.seconds,
      attribute_id: attackRate,
      num: alarm.rate,
      effect_id: ['origin', 'fx_state_power'],
    },
    [hurry.id]: {
      ...lasting,
      state_name: '赶时间',
      overlay_type: OverlayType.replace,
      gain_type: GainType.gain,
      duration: hurry.seconds,
      attribute_id: attackSpeed,
      num: hurry.points,
      effect_id: ['origin', 'fx_state_speed'],
    },
    [slow.id]: {
      ...lasting,
      state_name: '迟缓',
      overlay_type: OverlayType.replace,
      gain_type: GainType.slow,
      duration: slow.seconds,
      attribute_id: attackSpeed,
      num: -slow.points,
      effect_id: ['origin', 'fx_state_slow'],
    },
  },
} satisfies Rows;
