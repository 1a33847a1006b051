import { realClock, set } from '#engine';
import { GuildBoxViewLayout } from '#layouts/Scenes/Guild/GuildBoxView';
import type { vorlane_pt } from '#messages';
import { Colors } from '#src/Const/Colors';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { ServerTime } from '#src/Sys/ServerTime';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { openItemsTip } from '../../Common/goods/detailTips';
import { PopupView } from '../../Common/pages/PopupView';
import { tapRows } from '../../Common/touch/tapRows';
import { comradeNote } from '../comradeNote';
import { hasStep } from '../dots';
import { guildPictures } from '../guildPictures';
import { BoxTrack } from './BoxTrack';

const [chosen, other] = ['uiRes/guild1/ty_btn_02.png', 'uiRes/guild1/ty_btn_02_bg.png'];
const second = 1000;
const noPoints = { treasure_integral: 0, integral_state: [], integral_list: [] };

const serverSeconds = (): number => Math.floor(ServerTime.serverTime / 1000);
const green = (text: string | number): string => `<span color="${Colors.FRONT_GREEN}">${text}</span>`;
const timeTo = (end: number): string => showHMS2(Math.max(0, end - serverSeconds()));
const isOpen = ({ end_time }: { readonly end_time: number }): boolean => end_time >= serverSeconds();

/** Boxes that members' luck has brought all, and what one's own have brought. */
export class GuildBoxView extends PopupView<GuildBoxViewLayout> {
  static readonly _name = 'GuildBoxView';
  static readonly layout = GuildBoxViewLayout;
  static readonly ress = guildPictures;
  protected override readonly follows = [m.guild_m.model.boxes.changed, m.guild_m.model.points.changed];
  private isAtPoints = false;
  private track: BoxTrack | undefined;
  private shown: readonly vorlane_pt.Pt_state_info[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { model } = m.guild_m;
    const { btn_box, btn_achievement, btn_get, list_box, list_achievement } = this.ui;
    btn_box.on('click', () => this.turn(false), this);
    btn_achievement.on('click', () => this.turn(true), this);
    btn_get.on(
      'click',
      () => {
        if (!this.isAtPoints) void this.press(btn_get, () => model.claimBoxes());
        // all steps may be claimed already
        else if (this.track?.hasLeft(this.points)) {
          const step = this.track.chosen + 1;
          void this.press(btn_get, () => this.claimStep(step));
        }
      },
      this,
    );
    tapRows(
      list_box,
      () => this.shown,
      ({ uuid, treasure_id }, target) => {
        if (target.name === 'btn_get') void this.press(target, () => model.claimBox(uuid));
        else if (target.name === 'box_icon') void openItemsTip(treasure_id);
      },
    );
    tapRows(
      list_achievement,
      () => this.given,
      ({ treasure_id }, target) => {
        if (target.name === 'box_icon') void openItemsTip(treasure_id);
      },
    );
  }

  override afterShow(): void {
    super.afterShow();
    this.turn(false);
    realClock.loop(second, this, this.redraw);
  }
  override afterHide(): void {
    realClock.clear(this, this.redraw);
    super.afterHide();
  }

  protected override load() {
    const { boxes, points } = m.guild_m.model;
    return [boxes.load(), points.load()];
  }

  private turn(isAtPoints: boolean): void {
    this.isAtPoints = isAtPoints;
    if (isAtPoints) this.track?.begin(this.points);
    this.redraw();
  }

  /** Goes on to the next step once one is claimed. */
  private async claimStep(step: number): Promise<Answer<unknown>> {
    const answer = await m.guild_m.model.claimStep(step);
    if (answer.ok) this.track?.begin(this.points);
    return answer;
  }

  private get points() {
    return m.guild_m.model.points.value ?? noPoints;
  }
  private get given() {
    return this.points.integral_list.filter(isOpen);
  }

  protected override draw(): void {
    const { ui, isAtPoints } = this;
    const { model } = m.guild_m;
    const { put_num = 0 } = model.boxes.value ?? {};
    ui.btn_box.skin = isAtPoints ? other : chosen;
    ui.btn_achievement.skin = isAtPoints ? chosen : other;
    ui.red_dot1.visible = put_num > 0;
    ui.red_dot2.visible = hasStep(model);
    ui.box_guild_box.visible = !isAtPoints;
    ui.box_achievement.visible = isAtPoints;
    ui.btn_get.label = isAtPoints ? '领取奖励' : '一键领取';
    const [, most = put_num] = m.st.getGuildLvInfo(m.guild_m.guildLv)?.box_num[0] ?? [];
    ui.box_num.text = isAtPoints ? '' : `宝箱数量：${put_num}/${most}`;
    set(
      ui.box_note,
      comradeNote(model.boxes.value?.latest, (item) => `请大家开${m.st.GetItemData(item)?.name ?? ''}`),
    );
    if (isAtPoints) this.drawPoints();
    else this.drawBoxes();
    ui.btn_get.visible = isAtPoints || this.shown.length > 0;
    ui.btn_get.disabled = isAtPoints && !this.track?.hasLeft(this.points);
  }

  private drawBoxes(): void {
    const boxes = m.guild_m.model.boxes.value;
    this.shown = (boxes?.state_list ?? []).filter(isOpen);
    this.ui.box_none.visible = boxes !== undefined && this.shown.length === 0;
    this.ui.list_box.fill(
      this.shown.map(({ treasure_id, end_time, state }, index) => ({
        ...thing(treasure_id, index % 2 === 0),
        box_time: `倒计时：${green(timeTo(end_time))}`,
        box_get: state === 1,
        btn_get: state !== 1,
      })),
    );
  }

  private drawPoints(): void {
    const { ui, points } = this;
    if (!this.track) {
      this.track = new BoxTrack(ui.panel_track, ui.box_track, ui.img_select, () => this.redraw());
      this.track.begin(points);
    }
    this.track.draw(points);
    const {
      integral_need = 0,
      award: [[item = 0, count = 0] = []] = [],
      award_describe = '',
    } = this.track.row ?? {};
    const name = m.st.GetItemData(item)?.name ?? '';
    ui.box_score.text = String(points.treasure_integral);
    ui.nextBox.markup = `宝箱积分达到${green(integral_need)}, 可领取${name} x${count}`;
    ui.achiScore.markup = award_describe;
    ui.list_achievement.fill(
      this.given.map(({ treasure_id, end_time, get_num, total_integral }, index) => ({
        ...thing(treasure_id, index % 2 === 1),
        box_time: `倒计时：${timeTo(end_time)}`,
        box_num: `已有${green(get_num)}人领取`,
        box_score: `累计获得${green(total_integral)}`,
      })),
    );
  }
}

function thing(item: number, isStriped: boolean) {
  const { name = '', src = '', rare = 0 } = m.st.GetItemData(item) ?? {};
  return { box_name: name, box_icon: src, box_frame: rareFrameSrc[rare], box_bg: isStriped };
}
