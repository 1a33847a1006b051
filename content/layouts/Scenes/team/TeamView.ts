import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  closeHint,
  color,
  comboBox,
  cover,
  emptyNote,
  fill,
  grid,
  hbox,
  heading,
  image,
  label,
  list,
  middle,
  node,
  number,
  numberInput,
  pagedList,
  pictureHead,
  plainButton,
  popup,
  primaryButton,
  redDot,
  tickBox,
  ui,
  view,
} from '../../kit';

const small = { labelStyle: { fontSize: 24 } } as const;

/** One of the view's windows, over a darkness of its own; its content lies in "contentBox". */
function part(
  ref: string,
  { width, height, ...named }: { title: string; width: number; height: number },
  children: readonly LayoutNode[],
): LayoutNode {
  const [close, mask, tips, title] = ['close', 'mask', 'tips', 'title'].map((name) => `${ref}_${name}`);
  const props = {
    closeBtn: { ref: close ?? '' },
    closeMask: { ref: mask ?? '' },
    closeTips: { ref: tips ?? '' },
    title: { ref: title ?? '' },
  };
  const scripts = [{ path: 'Bus/Common/PopUpWindowComp', props }];
  return box(ref, { ...fill, hit: 'through', visible: false, scripts }, [
    cover(mask ?? ''),
    popup('', { name: 'contentBg', width, height, close, titleRef: title, ...named }, [
      closeHint(tips),
      box('', { name: 'contentBox', ...fill, hit: 'through' }, children),
    ]),
  ]);
}

/** A place in the party: who stands there, and what can be done about it. */
const seat = box('', { width: 156, height: 504 }, [
  image('', 'uiRes/make-team/free.png', { name: 'emptyBg', centerX: 0, top: 96, hit: 'area' }),
  image('', '', { name: 'figure', centerX: 0, top: 62, width: 196, height: 280 }),
  image('', 'uiRes/common2/ty_icon_add.png', { name: 'add', centerX: 0, top: 186, hit: 'area' }),
  image('', ui.glass, { name: 'word', left: 2, right: 2, top: 4, height: 58, visible: false }, [
    label('', '', {
      name: 'text',
      left: 10,
      right: 8,
      top: 7,
      fontSize: 21,
      leading: 4,
      wordWrap: true,
      color: color.value,
    }),
  ]),
  box('', { name: 'bg', left: 2, right: 2, top: 340, height: 82 }, [image('', ui.glass, fill)]),
  image('', '', { name: 'icon', left: 10, top: 348, width: 34, height: 34, hit: 'area' }),
  label('', '', { name: 'name', left: 50, top: 352, fontSize: 22, bold: true, color: color.value }),
  caption('', '', { name: 'power', left: 12, top: 390, fontSize: 21 }),
  image('', 'uiRes/make-team/captain.png', { name: 'capFlag', centerX: 0, top: 318, width: 64, height: 30 }, [
    label('', '队长', { ...middle, fontSize: 21, color: color.gold }),
  ]),
  plainButton('', '', { name: 'cmdBtn', left: 2, right: 2, bottom: 0, width: 152, height: 72, ...small }),
]);

const teamRow = box('', { width: 638, height: 100 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  heading('', '', { name: 'capName', left: 24, top: 18, fontSize: 26 }),
  caption('', '', { name: 'capPower', left: 24, bottom: 18 }),
  label('', '', { name: 'memberNum', left: 350, centerY: 0, fontSize: 28, color: color.value }),
  node(
    'Button',
    '',
    {
      name: 'applyBtn',
      skin: ui.button.skin,
      grid: ui.button.grid,
      states: ui.button.states,
      right: 14,
      centerY: 0,
      width: 160,
      height: 74,
    },
    [label('', '申请加入', { name: 'btnL', ...middle, bold: true })],
  ),
]);

const inviteRow = box('', { width: 638, height: 116 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  plainButton('', '拒绝', { name: 'refuseBtn', right: 146, centerY: 0, width: 124, height: 76, ...small }),
  plainButton('', '同意', { name: 'agreeBtn', right: 14, centerY: 0, width: 124, height: 76, ...small }),
  image('', ui.pill, { name: 'copyBg', left: 244, top: 18, width: 108, height: 34 }),
  heading('', '', { name: 'capName', left: 24, top: 18, fontSize: 26 }),
  caption('', '', { name: 'capPower', left: 24, bottom: 18 }),
  label('', '', { name: 'memberNum', left: 256, bottom: 16, color: color.value }),
  label('', '', { name: 'copyName', left: 256, top: 23, fontSize: 20, color: color.gold }),
]);

const guestRow = box('', { width: 570, height: 100 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', '', { name: 'icon', left: 16, centerY: 0, width: 76, height: 76 }),
  box('', { name: 'btn', right: 14, centerY: 0, width: 140, height: 74, hit: 'area' }, [
    image('', 'uiRes/common2/ty_btn _bule_plane.png', { name: 'invite', grid: '16,16,16,16', ...fill }),
    image('', 'uiRes/common2/ty_btn _gary_plane1.png', { name: 'invited', grid: '16,16,16,16', ...fill }),
    label('', '邀请', { name: 'btnL', ...middle, bold: true }),
  ]),
  heading('', '', { name: 'name', left: 110, top: 18, fontSize: 26 }),
  caption('', '', { name: 'power', left: 110, bottom: 18 }),
]);

const applicantRow = box('', { width: 570, height: 100 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  heading('', '', { name: 'name', left: 24, top: 18, fontSize: 26 }),
  caption('', '', { name: 'power', left: 24, bottom: 18 }),
  plainButton('', '拒绝', { name: 'refuseBtn', right: 134, centerY: 0, width: 112, height: 74, ...small }),
  plainButton('', '同意', { name: 'agreeBtn', right: 14, centerY: 0, width: 112, height: 74, ...small }),
]);

/** Somebody who is asked whether he is ready: his ring lights up when he agrees. */
const readyCell = box('', { width: 148, height: 268 }, [
  image('', 'uiRes/make-team/waits.png', { name: 'bg', left: 0, top: 0 }),
  image('', ui.heroFrame, { name: 'headFrame', left: 26, top: 26, width: 96, height: 96 }),
  image('', 'uiRes/make-team/ready.png', { name: 'sureFlag', left: 0, top: 0, visible: false }),
  image('', '', { name: 'icon', left: 29, top: 29, width: 90, height: 90 }),
  image('', 'uiRes/make-team/captain.png', { name: 'capFlag', centerX: 0, top: 112, width: 64, height: 30 }, [
    label('', '队长', { ...middle, fontSize: 21, color: color.gold }),
  ]),
  label('', '准备', {
    name: 'sureText',
    centerX: 0,
    top: 232,
    bold: true,
    color: color.gain,
    visible: false,
  }),
  label('', '', { name: 'name', centerX: 0, top: 154, fontSize: 22, bold: true, color: color.value }),
  caption('', '总战力:', { name: 'powerTitle', centerX: 0, top: 182, fontSize: 21 }),
  caption('', '', { name: 'power', centerX: 0, top: 204, fontSize: 21, color: color.text }),
]);

const bottomButton = (ref: string, text: string, left: number, children: readonly LayoutNode[] = []) =>
  plainButton(ref, text, { left, top: 0, width: 142, height: 80, ...small }, children);

/** Everything around a party: those that are open, one's own before the gate, and whether all are ready. */
export default view([
  part('teamListPopView', { title: '队伍列表', width: 702, height: 980 }, [
    pagedList(
      'ctrlList',
      grid(
        '',
        box('', { width: 190, height: 72 }, [
          image('', ui.row, fill),
          label('', '', { name: 'name', ...middle }),
        ]),
        {
          repeatX: 3,
          repeatY: 1,
          gapX: 10,
          width: 590,
          height: 72,
        },
      ),
      { left: 56, top: 100, width: 590, height: 72 },
    ),
    image('select', 'uiRes/common2/ty_clip_select_01.png', {
      grid: '18,18,18,18',
      width: 210,
      height: 72,
      visible: false,
    }),
    caption('', '队长战力', { left: 56, top: 224 }),
    caption('', '队伍人数', { left: 362, top: 224 }),
    caption('', '操作', { right: 104, top: 224 }),
    list('teamList', teamRow, { left: 32, top: 258, width: 638, height: 580 }),
    emptyNote('noTeams', '暂时没有可加入的队伍', { centerY: 60 }),
    plainButton('refreshBtn', '', { left: 32, bottom: 32, width: 240, height: 80 }),
    label('refreshBtnL', '刷新', { left: 104, bottom: 58, fontSize: 28, bold: true, touchable: false }),
    primaryButton('createTeamBtn', '创建队伍', { right: 32, bottom: 32, width: 290, height: 80 }),
  ]),
  part('inviteTeamPopView', { title: '组队邀请', width: 702, height: 760 }, [
    list('inviteList', inviteRow, { name: 'teamList', left: 32, top: 108, width: 638, height: 610 }),
    emptyNote('noInvitations', '没有别的邀请了', { centerY: 30 }),
  ]),
  part('teamPopView', { title: '队伍', width: 702, height: 856 }, [
    pictureHead('uiRes/make-team/gate.jpg', { left: 24, right: 24, top: 96, height: 430 }),
    grid('memberList', seat, {
      left: 24,
      top: 100,
      width: 654,
      height: 504,
      repeatX: 4,
      repeatY: 1,
      gapX: 10,
    }),
    caption('', '目标副本：', { left: 32, top: 650, fontSize: 24 }),
    comboBox('ECombox', { left: 150, top: 626, width: 260 }),
    plainButton('vipBtn', 'VIP功能', { right: 32, top: 626, width: 170, height: 72, ...small }),
    label('noCmdTips', '队长才能进行进入操作', { centerX: 0, bottom: 62, color: color.caption }),
    box('bottomBtnBox', { left: 24, right: 24, bottom: 36, height: 80 }, [
      bottomButton('showApplyBtn', '申请列表', 0, [redDot('dot')]),
      bottomButton('sendToWorldBtn', '世界喊话', 150),
      bottomButton('sendToGuildBtn', '宗门喊话', 300),
      primaryButton('startSureBtn', '进入副本', { right: 0, top: 0, width: 204, height: 80 }),
    ]),
  ]),
  part('invitePlayerPopView', { title: '邀请入队', width: 634, height: 760 }, [
    list('playerList', guestRow, { left: 32, top: 108, width: 570, height: 610 }),
    emptyNote('noGuests', '现在没有人可以邀请', { centerY: 30 }),
  ]),
  part('applyPlayerPopView', { title: '申请列表', width: 634, height: 800 }, [
    list('applyList', applicantRow, { name: 'playerList', left: 32, top: 108, width: 570, height: 560 }),
    emptyNote('noApplicants', '暂时没有人申请', { centerY: -10 }),
    tickBox('checkBox', { left: 32, bottom: 32 }),
    label('', '战力≥', { left: 112, bottom: 54 }),
    numberInput('numInputBox', { left: 188, bottom: 32, width: 150 }),
    label('', '万自动同意申请', { left: 352, bottom: 54 }),
  ]),
  part('surePopView', { title: '确认进入', width: 702, height: 620 }, [
    box('', { name: 'content', ...fill, hit: 'through' }, [
      hbox('tipsBox', { centerX: 0, top: 108, height: 34, gap: 4 }, [
        label('', '队长发起进入', { centerY: 0 }),
        label('copyNameL', '', { centerY: 0, bold: true, color: color.gold }),
        label('', '副本，是否同意？', { centerY: 0 }),
      ]),
      grid('sureList', readyCell, {
        name: 'memberList',
        centerX: 0,
        top: 162,
        width: 634,
        height: 268,
        repeatX: 4,
        repeatY: 1,
        gapX: 14,
      }),
      caption('', '倒计时:', { left: 300, bottom: 140, fontSize: 24 }),
      number('cdNum', '', { left: 384, bottom: 136, fontSize: 30, color: color.gold }),
      box('btnBox', { left: 52, right: 52, bottom: 36, height: 84 }, [
        plainButton('refuse', '', { left: 0, top: 0, width: 280, height: 84 }),
        primaryButton('agree', '', { right: 0, top: 0, width: 290, height: 84 }),
        plainButton('refuseMiddle', '', { centerX: 0, top: 0, width: 280, height: 84, visible: false }),
        label('', '拒绝', { left: 110, centerY: 0, fontSize: 30, bold: true, touchable: false }),
        label('', '同意', {
          right: 115,
          centerY: 0,
          fontSize: 30,
          bold: true,
          color: color.onAmber,
          touchable: false,
        }),
        label('', '拒绝', {
          ...middle,
          fontSize: 30,
          bold: true,
          visible: false,
          touchable: false,
        }),
      ]),
    ]),
  ]),
]);
