import type { Rows, Written } from '#src/Its/tables';
import {
  attackRate,
  attackSpeed,
  defenseRate,
  iced,
  nowHp,
  shieldPoints,
  silenced,
  stunned,
  taunted,
} from './kit/attributes';
import { buffs } from './kit/buffs';
import { hurt } from './kit/skills';

type Buff = Written<'cfg_stateV2'>;

/** What a second one does to the one that is there: begins it anew, adds a layer or its time, or nothing. */
const [anew, layer, longer, nothing] = [1, 2, 3, 4];
const [harms, helps, , slows, controls, heals] = [1, 2, 3, 4, 5, 6];

/** Lasts for a while and leaves nothing behind, at its end or with its holder's. */
const lasting = { function_type: 2, back_able: 1, death_able: 1 } satisfies Partial<Buff>;

/** Something that its holder has to bear, of which there is one kind or another. */
const control = (state: number, { seconds }: { readonly seconds: number }) =>
  ({
    ...lasting,
    overlay_type: nothing,
    gain_type: controls,
    duration: seconds,
    attribute_id: state,
    num: 1,
  }) satisfies Partial<Buff>;

/** Takes or gives health once a second. */
const everySecond = { ...lasting, interval: 1, attribute_id: nowHp } satisfies Partial<Buff>;

const { stun, burn, shield, momentum, slow, silence, taunt, poison, frost, regrowth, alarm, hurry, crust } =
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
      overlay_type: anew,
      effect_id: ['top', 'fx_state_silence'],
    },
    [taunt.id]: {
      ...control(taunted, taunt),
      state_name: '嘲讽',
      overlay_type: anew,
      effect_id: ['top', 'fx_state_taunt'],
    },
    [frost.id]: {
      ...control(iced, frost),
      state_name: '冰冻',
      atk_type: [hurt.frost],
      effect_id: ['origin', 'fx_state_frost'],
    },

    [burn.id]: {
      ...everySecond,
      state_name: '燃烧',
      overlay_type: longer,
      gain_type: harms,
      duration: burn.seconds,
      atk_type: [hurt.fire],
      num: `-${burn.rate / 10000}*#A@attack#`,
      effect_id: ['mid', 'fx_state_burn'],
    },
    [poison.id]: {
      ...everySecond,
      state_name: '中毒',
      overlay_type: layer,
      layers: poison.layers,
      gain_type: harms,
      duration: poison.seconds,
      atk_type: [hurt.poison],
      num: `-${poison.rate / 10000}*#A@attack#`,
      effect_id: ['origin', 'fx_state_poison'],
    },
    [regrowth.id]: {
      ...everySecond,
      state_name: '再生',
      overlay_type: anew,
      gain_type: heals,
      duration: regrowth.seconds,
      num: `${regrowth.rate / 10000}*#D@hp#`,
      effect_id: ['origin', 'fx_state_regrowth'],
    },

    [shield.id]: {
      ...lasting,
      state_name: '护盾',
      overlay_type: nothing,
      gain_type: helps,
      duration: shield.seconds,
      attribute_id: shieldPoints,
      num: `${shield.rate / 10000}*#D@hp#`,
      effect_id: ['origin', 'fx_state_guard'],
    },
    [crust.id]: {
      ...lasting,
      state_name: '硬壳',
      overlay_type: anew,
      gain_type: helps,
      duration: crust.seconds,
      attribute_id: defenseRate,
      num: crust.rate,
      effect_id: ['origin', 'fx_state_crust'],
    },
    [momentum.id]: {
      ...lasting,
      state_name: '手热',
      overlay_type: layer,
      layers: momentum.layers,
      gain_type: helps,
      duration: momentum.seconds,
      attribute_id: attackRate,
      num: momentum.rate,
      effect_id: ['origin', 'fx_state_power'],
    },
    [alarm.id]: {
      ...lasting,
      state_name: '警报',
      overlay_type: anew,
      gain_type: helps,
      duration: alarm.seconds,
      attribute_id: attackRate,
      num: alarm.rate,
      effect_id: ['origin', 'fx_state_power'],
    },
    [hurry.id]: {
      ...lasting,
      state_name: '赶时间',
      overlay_type: anew,
      gain_type: helps,
      duration: hurry.seconds,
      attribute_id: attackSpeed,
      num: hurry.points,
      effect_id: ['origin', 'fx_state_speed'],
    },
    [slow.id]: {
      ...lasting,
      state_name: '迟缓',
      overlay_type: anew,
      gain_type: slows,
      duration: slow.seconds,
      attribute_id: attackSpeed,
      num: -slow.points,
      effect_id: ['origin', 'fx_state_slow'],
    },
  },
} satisfies Rows;
