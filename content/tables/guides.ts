import type { Rows, Written } from '#src/Its/tables';
import { guides } from './kit/guidance';

type Step = NonNullable<Written<'cfg_guide'>['steps']>[number];

/** Points at a node of a view. */
const tap = (view: string, path: string, desc: string): Step => ({
  desc,
  cmd: 'finger',
  args: ['0', view, path],
});

/** Points at a cell of a list, or at something in it. */
const tapCell = (view: string, path: string, cell: number, desc: string): Step => ({
  desc,
  cmd: 'finger',
  args: ['1', view, path, 0, String(cell)],
});

/** Points at a button of the main screen, wherever it stands. */
const tapButton = (id: number, desc: string): Step => tap('TopFrameUIView', String(id), desc);

const back = tap('ETabUIView', 'goback', '好了，回去');
const toStage = [
  tap('TopFrameUIView', 'goChallenge', '前面还有领地'),
  tap('MatchDetailsUIView', 'challenge_sure', '准备好就出发'),
];

const guide = (name: string, ...steps: Step[]) => ({ name, ship_delay: 0, steps });

export default {
  cfg_guide: {
    17: guide('变强', tapButton(902, '输了？看看缺什么')),
    23: guide(
      '下一章',
      tap('TopFrameUIView', 'goChallenge', '这里走完了，往前走'),
      tap('map_world', 'btn_go', '路通了，过去看看'),
    ),
    [guides.wear]: guide(
      '第一件武器',
      tapButton(101, '捡到装备了，看看'),
      tap('EquipUIView', 'btn2', '点这里，穿上它'),
      back,
      ...toStage,
    ),
    [guides.grow]: guide(
      '第二名队员',
      tap('TopFrameUIView', 'nextHero', '这里还能站一个人'),
      tapButton(1100, '经验攒够了，分一分'),
      tapCell('ExpPoolUIView', 'list_hero/btn', 0, '点这里，升一级'),
    ),
    [guides.chest]: guide(
      '新兵补给箱',
      tap('EasyUseUIView', 'use_sure', '军需官给的，打开它'),
      tapButton(101, '有把好刀，去换上'),
      tap('EquipUIView', 'btn2', '点这里，穿上它'),
    ),
    [guides.strengthen]: guide(
      '拧紧螺丝',
      tapButton(400, '合金别放着，去锻造'),
      tap('ForgeMain', 'btn_strong', '点这里，强化它'),
    ),
    [guides.promote]: guide(
      '换新肩章',
      tapButton(310, '更多功能在这里'),
      tapButton(310, '你该换肩章了'),
      tap('MilitaryRankView', 'accept', '办完手续就晋升'),
    ),
    [guides.talents]: guide('石磊的课', tapButton(407, '更多功能在这里'), tapButton(407, '石磊等着教你')),
    [guides.tactics]: guide('排好队形', tapButton(317, '更多功能在这里'), tapButton(317, '站对地方，少挨打')),
  },
} satisfies Rows;
