import type { Rows } from '#src/Its/tables';

/** What may be left out, and then is 0. */
const free = '随机数字';

/** What the panel of game masters offers. */
export default {
  cfg_gms: {
    1: { name: '获得道具', gm: 'get_item', desofparams: ['道具ID', '数量'] },
    2: { name: '获得基因', gm: 'get_gene', desofparams: ['基因ID,星级,等级', '数量'] },
    3: { name: '金币总数', gm: 'set:assets.2', desofparams: [free, '金币'] },
    4: { name: '钻石总数', gm: 'set:assets.1', desofparams: [free, '钻石'] },
    5: { name: '经验池', gm: 'set:exper_pool', desofparams: [free, '经验'] },
    6: { name: '队长等级', gm: 'set:heroes.0.grade', desofparams: [free, '等级，刷新后生效'] },
    7: { name: '当前关卡', gm: 'set:customs_id', desofparams: [free, '关卡ID，刷新后生效'] },
    9: { name: '开关活动', gm: 'campaign', desofparams: ['活动ID', '1开启，0关闭'] },
    8: { name: 'VIP等级', gm: 'set:vip_grade', desofparams: [free, '等级，刷新后生效'] },
  },
} satisfies Rows;
