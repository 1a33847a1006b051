import type { Rows } from '#src/Its/tables';
import { orderSlip, trainingTicket } from './kit/goods';
import { items } from './kit/items';

/** A pass for the personal bosses of a class. */
const pass = (hero: string, icon: string, des1: string) => ({
  name: `${hero}通行证`,
  type: 11,
  rare: 3,
  icon,
  des1,
  open_ui: 391102,
  from: ['idle' as const],
});

export default {
  cfg_item: items({
    [trainingTicket]: {
      name: '战力训练挑战券',
      type: 11,
      rare: 4,
      icon: 'ticket',
      des1: '多打一次战力训练。副券撕给司仪。',
      open_ui: 391801,
      from: ['daily', 'mystery', 'hunt'],
    },
    22001: pass('铁卫', 'pass_guard', '照片上的人站得很直。挑战铁卫的个人Boss。'),
    22002: pass('刺客', 'pass_blades', '照片是糊的，他没等快门。挑战刺客的个人Boss。'),
    22003: pass('控制者', 'pass_drones', '无人机拍的，角度很好。挑战控制者的个人Boss。'),
    22004: pass('雷霆', 'pass_coil', '边角有点焦。挑战雷霆的个人Boss。'),
    22005: pass('狙击手', 'pass_rifle', '照片只拍到背影，很远。挑战狙击手的个人Boss。'),
    22006: {
      name: '丛林挑战券',
      type: 11,
      rare: 3,
      icon: 'jungle_ticket',
      des1: '背面写着：别摸叶子。进入辐射丛林时用。',
      open_ui: 391103,
      from: ['idle'],
    },
    550001: {
      name: '探索券',
      type: 11,
      rare: 4,
      icon: 'hunt_ticket',
      des1: '矿工的饭票，背面画着矿道。可以撬开一扇舱门。',
      open_ui: 391010,
      from: ['hunt', 'daily'],
    },
    [orderSlip]: {
      name: '订货单',
      type: 11,
      rare: 3,
      icon: 'order_slip',
      des1: '写什么，骆叔就开车去找什么。换一批货时用。',
      open_ui: 390903,
      from: ['signIn'],
    },
  }),
} satisfies Rows;
