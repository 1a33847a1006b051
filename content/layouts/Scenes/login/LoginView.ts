import { login } from '../../../art/login';
import {
  box,
  check,
  clip,
  color,
  fill,
  iconButton,
  image,
  input,
  label,
  list,
  listRow,
  middle,
  node,
  plainButton,
  popup,
  primaryButton,
  ui,
  view,
} from '../../kit';

const advice =
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。';

/** Panels unfold from their middle. */
const folding = { centerX: 0, anchorX: 0.5, anchorY: 0.5 } as const;

/** Fields of the registration: key, name, prompt. */
const fields = [
  ['acc', '账　　号:', '至少6个字符，不含符号', 'text'],
  ['pass', '密　　码:', '6到16个字符', 'text'],
  ['passed', '密码确认:', '再输入一次密码', 'text'],
  ['email', '电子邮箱:', 'name@example.com', 'email'],
  ['phone', '手机号码:', '11位数字', 'tel'],
  ['sfz', '身份证号:', '15或18位', 'text'],
] as const;

const strengths = [
  ['低', color.loss],
  ['中', '#ffa500'],
  ['高', color.gain],
] as const;

export default view([
  box('', { name: 'bg', width: 750 }, [image('bg', '', { name: 'picture', ...middle })]),
  image('', ui.shade, fill),
  image('img_name', '', { centerX: 0, top: 104 }),
  selectAccount(),
  // the panels fold away above it
  chooseSev(),
  loginPanel(),
  regPanel(),
  iconButton('backBtn', '返回', login.back, { left: 24, top: 24 }),
  iconButton('btn_notice', '公告', login.notice, { right: 24, top: 24 }),
  iconButton('btn_taptap', '论坛', login.forum, { right: 136, top: 24 }),
  label('txt_tip', advice, {
    centerX: 0,
    bottom: 22,
    align: 'center',
    fontSize: 20,
    leading: 8,
    color: color.caption,
  }),
]);

function selectAccount() {
  return box('view_selectAccount', { ...folding, bottom: 130, width: 480, height: 190 }, [
    primaryButton('btn_openLogin', '账号登录', { left: 0, right: 0, top: 0, height: 92 }),
    plainButton('btn_openReg', '注册账号', { left: 0, width: 232, bottom: 0, height: 80 }),
    plainButton('btn_openPhone', '手机登录', { disabled: true, right: 0, width: 232, bottom: 0, height: 80 }),
  ]);
}

function loginPanel() {
  return popup(
    'loginPanel',
    { ...folding, centerY: null, bottom: 130, width: 640, height: 500, title: '账号登录', visible: false },
    [
      input('nameInput', '请输入你的账号/手机号码', { left: 32, right: 32, top: 104 }),
      input('pwdInput', '请输入你的密码', { left: 32, right: 32, top: 196, password: true }),
      check('', '已同意', { left: 32, top: 292, selected: true }),
      label('btn_xieyi', '用户协议', { left: 160, top: 300, color: color.caption }),
      label('', '忘记密码？', { right: 32, top: 300, color: color.caption }),
      plainButton('btn_regQuick', '快速注册', { left: 32, width: 276, bottom: 36, height: 84 }),
      primaryButton('btn_login', '登 录', { right: 32, width: 276, bottom: 36, height: 84 }),
      image('accountListBox', ui.row, { left: 32, right: 32, bottom: 402, visible: false, zOrder: 1 }, [
        list(
          'accountList',
          listRow({ width: 560, height: 72 }, [
            label('', '', { name: 'accountLabel', left: 20, width: 520, centerY: 0, overflow: 'ellipsis' }),
          ]),
          { left: 8, top: 8, bottom: 8 },
        ),
      ]),
    ],
  );
}

function regPanel() {
  return popup(
    'regPanel',
    { ...folding, centerY: null, bottom: 100, width: 680, height: 896, title: '注册账号', visible: false },
    [
      ...fields.flatMap((one, i) => field(one, 100 + i * 112)),
      ...strengths.flatMap(([name, tint], i) => [
        node('Shape', `img_pass_${i + 1}`, { color: tint, width: 90, height: 8, x: 176 + i * 150, y: 304 }),
        label(`txt_pass_${i + 1}`, name, { color: tint, fontSize: 20, x: 274 + i * 150, y: 296 }),
      ]),
      plainButton('btn_quick', '快速注册', { left: 32, width: 290, bottom: 30, height: 84 }),
      primaryButton('btn_reg', '注 册', { right: 32, width: 290, bottom: 30, height: 84 }),
    ],
  );
}

function field([key, name, prompt, keyboard]: (typeof fields)[number], top: number) {
  return [
    label('', name, { left: 32, top: top + 24 }),
    input(
      `txt_${key}`,
      prompt,
      { left: 166, right: 32, top, password: key.startsWith('pass'), keyboard },
      64,
    ),
    image(`img_ok_${key}`, login.tick, { right: 44, top: top + 16, visible: false }),
    ...(key === 'pass'
      ? []
      : [
          label(`txt_tip_${key}`, '', {
            left: 176,
            top: top + 76,
            fontSize: 20,
            color: '#ff6a5c',
            visible: false,
          }),
        ]),
  ];
}

function chooseSev() {
  const { skin, grid, states } = ui.tab;
  const button = { skin, grid, states };
  return box('chooseSev', { centerX: 0, bottom: 130, width: 560, height: 300, visible: false }, [
    node('Button', 'selectedSvrBox', { ...button, left: 0, right: 0, top: 0, height: 92 }, [
      clip('clip_state', login.lamp, { left: 16, centerY: 0 }),
      label('svrName', '请选择服务器', {
        left: 62,
        width: 310,
        centerY: 0,
        fontSize: 28,
        overflow: 'ellipsis',
      }),
      label('svrState', '', { right: 96, centerY: 0, fontSize: 22 }),
      node('Shape', '', { color: color.edge, right: 82, centerY: 0, width: 2, height: 44 }),
      label('', '换区', { right: 22, centerY: 0, fontSize: 22, color: color.gold }),
    ]),
    primaryButton('btn_enter', '进入游戏', { centerX: 0, width: 400, top: 108, height: 100 }),
    plainButton('btn_account', '切换账号', { centerX: 0, width: 220, bottom: 0 }),
  ]);
}
