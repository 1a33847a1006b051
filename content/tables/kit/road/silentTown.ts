import { region } from './Region';

/** Nobody there has a radio. */
export const silentTown = region({
  name: '无波镇',
  detail: '镇上没有一台收音机。有人说，这样大家都能睡。',
  places: ['停钟街', '隔音墙', '录音室'],
  map: 401011,
  walker: ['搬运机', 'loader'],
  hound: ['变异犬', 'hound'],
  elite: ['熄灯人', 'lightsOut'],
  lines: [
    '镇上的钟都停在同一分钟。',
    '脚步轻点，街上只有你。',
    '狗张着嘴，没有声音。',
    '窗户蒙了三层棉被。',
    '墙后的人不说话，只写字。',
    '纸条上写着：请回去睡觉。',
    '收音机堆成了一座山。',
    '小周的耳机第一次没了声音。',
    '录音室亮着红灯，别敲门。',
    '她没有关门，也没有回头。',
  ],
  boss: 'wenDi',
  bosses: {
    2: ['敲钟人', '不敲了。', 'bellRinger'],
    4: ['棉花匠', '再加一层。', 'cottonFluffer'],
    6: ['打更人', '都睡了。', 'nightWatch'],
    8: ['调音师', '高了半音。', 'tuner'],
    10: ['温笛', '你听，多安静。'],
  },
});
