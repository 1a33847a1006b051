import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';

const states = [
  { btn_apply: { skin: 'uiRes/common2/ty_btn _gary_plane1.png', label: '申 请' } },
  { btn_apply: { label: '申 请' } },
  { btn_apply: { label: '撤 销' } },
];

const guild = (name: string, lv: number, people: string, limit: number, state = 1) => ({
  item_name: name,
  item_lv: `Lv.${lv}`,
  item_num: people,
  item_limit: { text: limit ? `${limit}万` : '无限制', color: state ? '#FFFFFF' : '#FD3F3F' },
  ...states[state],
});

const guilds = [
  guild('北风灯塔', 9, '58/65', 15, 0),
  guild('荒原邮局', 8, '41/60', 8, 2),
  guild('断桥食堂', 8, '37/60', 5),
  guild('长夜收音机', 6, '24/50', 3),
  guild('余火车队', 5, '19/45', 0),
  guild('铁轨第七哨', 3, '11/35', 0),
  guild('远山食堂', 2, '6/30', 0),
];

/** As somebody sees it who belongs to none yet. */
export default (): Promise<Node> =>
  inFrame('Scenes/Guild/GuildListView.scene', '兵团列表', [['兵团列表', 'guild1/icon_sys_zongmenliebiao']], {
    list_guild: guilds.map((row, i) => ({
      ...row,
      item_rank: String(i + 1),
      item_bg:
        i < 3
          ? { skin: `uiRes/guild/lab_sects_list_0${i + 1}.png` }
          : { skin: 'uiRes/common2/ty_lab_carve.png', alpha: i % 2 ? 0 : 0.5 },
    })),
  });
