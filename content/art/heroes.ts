import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { color } from './palette';

const head = (name: string) => icon(name, color.bone, 88);

pictures('uiRes/headicon', {
  ...each(
    {
      head_tanke: 'light-helm',
      head_cike: 'ninja-head',
      head_kongzhizhe: 'hood',
      head_leiting: 'robot-helmet',
      head_nvqiangshou: 'vr-headset',
    },
    head,
  ),
  ...each(
    {
      head_walker: 'mummy-head',
      head_hound: 'wolf-head',
      head_brute: 'golem-head',
      head_stinger: 'scorpion',
      head_sentry: 'robot-antennas',
      head_commander: 'captain-hat-profile',
      head_mechanic: 'beard',
      head_medic: 'nurse-female',
      head_trooper: 'brodie-helmet',
    },
    head,
  ),
});

/** Classes. */
pictures(
  'uiRes/common1',
  each(
    {
      cj_icon_tanke: 'riot-shield',
      cj_icon_cike: 'daggers',
      cj_icon_kongzhizhe: 'delivery-drone',
      cj_icon_leiting: 'tesla-coil',
      cj_icon_nvqiangshou: 'winchester-rifle',
    },
    (name) => icon(name, color.gold, 48),
  ),
);
