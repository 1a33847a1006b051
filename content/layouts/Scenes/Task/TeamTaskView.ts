import {
  box,
  caption,
  color,
  divider,
  grid,
  hbox,
  heading,
  image,
  label,
  list,
  middle,
  offerRow,
  page,
  pagedList,
  panel,
  plainButton,
  primaryButton,
  progressBar,
  richText,
  ui,
  vbox,
} from '../../kit';

const width = 702;

/** A level by its emblem and its name. */
const level = (emblem: string, name: string, x: number) => [
  image(emblem, '', { x, top: 22, width: 132, height: 132 }),
  image(name, '', { x: x - 44, top: 152, width: 220, height: 77 }),
];

const progress = (ref: string, place: object) =>
  box(ref, { height: 30, ...place }, [
    progressBar(`${ref}_bar`, 'amber', { left: 0, right: 84, centerY: 0 }),
    label(`${ref}_num`, '', { right: 0, centerY: 0, color: color.value }),
  ]);

/** A task, what it gives, and how far the squad is with it. */
const task = offerRow(
  { width, height: 132 },
  { take: 'finishBtn', go: 'accept', taken: 'finish', closed: 'tips' },
  [
    image('', ui.emptyCell, { name: 'award', left: 18, centerY: 0, width: 96, height: 96 }, [
      image('', '', { name: 'skin', ...middle, width: 64, height: 64 }),
      image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle }),
    ]),
    heading('', '', { name: 'desc', left: 134, top: 28, fontSize: 26 }),
    hbox('', { name: 'line', left: 134, top: 72, height: 32, gap: 10 }, [
      label('', '', { name: 'progL', centerY: 0, fontSize: 22 }),
      caption('', '', { name: 'awardNameL', centerY: 0 }),
      label('', '', { name: 'awardNumL', centerY: 0, fontSize: 22, color: color.value }),
    ]),
  ],
);

/** Somebody of the squad, who stands close to the next. */
const member = box('', { width: 252, height: 372 }, [
  image('', '', { name: 'skin', left: 0, top: 0, width: 252, height: 360 }),
]);

const upgrade = box('upgradePage', { left: 24, right: 24, top: 112, bottom: 136, hit: 'through' }, [
  panel('', { left: 0, right: 0, top: 0, height: 386 }, [
    ...level('cur_badge', 'cur_badge_name', 96),
    image('arrow', 'uiRes/common2/ty_btn_arrow_01.png', { centerX: 0, top: 96, width: 28, height: 44 }),
    box('next', { left: 0, right: 0, top: 0, height: 240, hit: 'through' }, [
      ...level('badge', 'badge_name', 474),
    ]),
    box('max', { left: 356, right: 32, top: 0, height: 240, hit: 'through' }, [
      heading('', '最高一级', { left: 0, top: 92, color: color.gold }),
      caption('', '五个人，一个不少', { left: 0, top: 138, fontSize: 24 }),
    ]),
    divider({ left: 32, right: 32, top: 242 }),
    heading('privilegeL', '', { left: 32, top: 262, fontSize: 26, color: color.gold }),
    label('awardsL', '', { left: 32, top: 304 }),
    richText('awards_desc', '', { left: 280, top: 262, width: 400, style: { fontSize: 22, leading: 8 } }),
  ]),
  image('', ui.panel, { left: 0, right: 0, top: 398, height: 92 }, [
    vbox('', { left: 28, right: 28, centerY: 0, gap: 8 }, [
      label('prog_tips_label', ''),
      progress('task_progress', { left: 0, right: 0 }),
    ]),
  ]),
  list('taskList', task, { left: 0, top: 502, width, bottom: 0, gapY: 10 }),
  box('photo', { left: 14, top: 498, width, height: 600, scaleX: 0.96, scaleY: 0.96, touchable: false }, [
    image('', 'uiRes/team-task/photo.png'),
    grid('members', member, {
      left: 22,
      top: 128,
      width: 658,
      height: 372,
      repeatX: 5,
      repeatY: 1,
      gapX: -134,
    }),
    image('', 'uiRes/team-task/lantern.png', { centerX: 0, top: 390, width: 140, height: 140 }),
    heading('', '灯亮着，人都在。', { centerX: 0, top: 536, fontSize: 34, color: '#4a3a2c' }),
  ]),
  primaryButton('teamUpgradeBtn', '升 级', { centerX: 0, top: 640, width: 320, height: 88, visible: false }),
]);

const privilege = box('', { width: 654, height: 640 }, [
  image('', '', { name: 'emblem', centerX: 0, top: 20, width: 200, height: 200 }),
  image('', '', { name: 'ribbon', centerX: 0, top: 214, width: 240, height: 84 }),
  richText('', '', {
    name: 'awards_desc',
    centerX: 0,
    top: 360,
    width: 520,
    style: { align: 'center', leading: 18 },
  }),
]);

const preview = box('previewPage', { left: 24, right: 24, top: 112, bottom: 136, hit: 'through' }, [
  panel('', { left: 0, right: 0, top: 0, height: 830 }, [
    heading('pagePrivilegeL', '', { centerX: 0, top: 32, color: color.gold }),
    pagedList('privilegeList', privilege, { left: 24, top: 90, width: 654, height: 640 }),
  ]),
  image('toUpgrade', ui.panel, { left: 0, right: 0, top: 846, height: 108 }, [
    progress('team_progress', { left: 28, width: 380, centerY: 0 }),
    plainButton('gotoUpgradeView', '去升级', { right: 24, centerY: 0 }),
  ]),
]);

/** The level of the squad with its tasks, and what each level brings. */
export default page([upgrade, preview]);
