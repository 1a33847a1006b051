import { set } from '#engine';
import { GuildTipDialogLayout } from '#layouts/Scenes/Guild/GuildTipDialog';
import type { vorlane_pt } from '#messages';
import { LayerType } from '#src/Const/LayerType';
import { shortestGuildName } from '#src/Const/nameLengths';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { CheckBoxComp } from '../../Common/CheckBoxComp';
import { PopupView } from '../../Common/pages/PopupView';
import { inputCheckMaskWord } from '../../Common/talk/maskWords';
import { GuildTip, Office, officeNames } from '../GuildConst';
import { guildPictures } from '../guildPictures';
import { type Upgrade, upgrades } from '../upgrades';

type Asked = Promise<Answer<unknown>>;

interface Task {
  readonly kind: GuildTip;
  /** Whom an office is for. */
  readonly member?: vorlane_pt.Pt_New_role | undefined;
}

const titles: Readonly<Record<GuildTip, string>> = {
  [GuildTip.create]: '创建兵团',
  [GuildTip.appoint]: '官职任命',
  [GuildTip.bulletin]: '公告编辑',
  [GuildTip.applySet]: '申请设置',
  [GuildTip.hallUp]: '大厅升级',
  [GuildTip.researchUp]: '研发中心升级',
  [GuildTip.shopUp]: '商店升级',
};

const duties: Readonly<Record<number, string>> = {
  [Office.leader]: '任命官员，建筑升级',
  [Office.deputy]: '任命官员，建筑升级',
  [Office.elder]: '入宗审批，踢出成员',
  [Office.member]: '兵团的基础成员',
};

const [full, free] = ['#E63232', '#62E643'];

/** Opens a small task of the guild; an office is for a member. */
export const showGuildTip = (kind: GuildTip, member?: vorlane_pt.Pt_New_role): void =>
  void openWith(GuildTipDialog, { kind, member });

/** One small task of the guild at a time: a name, an office, a text, conditions, or a building's next level. */
export class GuildTipDialog extends PopupView<GuildTipDialogLayout> {
  static readonly _name = 'GuildTipDialog';
  static readonly layout = GuildTipDialogLayout;
  static readonly ress = guildPictures;
  override layerType = LayerType.TipsUILayer;
  protected override readonly follows = m.guild_m.model.yard.map(({ changed }) => changed);
  private task: Task = { kind: GuildTip.create };

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_sure, input_bulletin } = this.ui;
    btn_sure.on('click', () => void this.press(btn_sure, () => this.run()), this);
    // a bulletin is one line
    input_bulletin.on(
      'input',
      () => {
        if (/[\r\n]/.test(input_bulletin.text))
          input_bulletin.text = input_bulletin.text.replace(/[\r\n]/g, '');
      },
      this,
    );
  }

  private get check(): CheckBoxComp | null {
    return this.ui.check_auto.getScript(CheckBoxComp);
  }

  /** The fields are filled once: what others change meanwhile leaves them alone. */
  override onUpdateUI(task: Task): void {
    const { ui } = this;
    const { model } = m.guild_m;
    this.task = task;
    const { kind } = task;
    ui.input_name.text = '';
    ui.input_bulletin.text = model.info.value?.announcement ?? '';
    const { combat = 0, auto_examine = 0 } = model.applications.value ?? {};
    ui.input_combat.text = combat > 0 ? String(combat) : '';
    this.check?.setCheckShow(auto_examine === 1);
    ui.appoint_group.selectedIndex = -1;
    ui.box_create.visible = kind === GuildTip.create;
    ui.create_cost.visible = kind === GuildTip.create;
    ui.box_appoint.visible = kind === GuildTip.appoint;
    ui.box_bulletin.visible = kind === GuildTip.bulletin;
    ui.box_apply.visible = kind === GuildTip.applySet;
    ui.box_up.visible = kind in upgrades;
  }

  protected override draw(): void {
    const { ui } = this;
    const { kind } = this.task;
    const upgrade = upgrades[kind]?.look();
    const [, cost = 0] = m.st.getGuildLvInfo(1)?.create_cost[0] ?? [];
    ui.title.text = titles[kind];
    ui.cost_num.text = String(cost);
    const label = kind === GuildTip.appoint ? '任 命' : '确 认';
    ui.btn_sure.label = kind === GuildTip.create ? '' : upgrade ? (upgrade.next ? '升 级' : '已满级') : label;
    if (kind === GuildTip.appoint) this.drawOffices();
    if (upgrade) this.drawUpgrade(upgrade);
  }

  /** Offices that the player can give, with how many have them. */
  private get offices(): readonly Office[] {
    const { leader, deputy, elder, member } = Office;
    return m.guild_m.model.office === leader ? [leader, deputy, elder, member] : [elder, member];
  }

  private drawOffices(): void {
    const { deputy = 0, elder = 0, bassinfo_list = [] } = m.guild_m.model.info.value ?? {};
    const row = m.st.getGuildLvInfo(bassinfo_list[0]?.faction_lv);
    const counts: Readonly<Record<number, readonly [count: number, most: number]>> = {
      [Office.leader]: [1, row?.master_num ?? 1],
      [Office.deputy]: [deputy, row?.deputy_master_num ?? 0],
      [Office.elder]: [elder, row?.elder_num ?? 0],
    };
    const lines = this.offices.map((office) => {
      const [count, most] = counts[office] ?? [];
      const color = (count ?? 0) >= (most ?? 1) ? full : free;
      const taken = count === undefined ? '' : `<span color="${color}">(${count}/${most})</span>`;
      return `${officeNames[office]}${taken}<span color="#7897C2">：${duties[office]}</span>`;
    });
    this.ui.appoint_text.markup = lines.join('<br/>');
    this.ui.appoint_group.count = lines.length;
  }

  private drawUpgrade({ picture, level, next, bonus, nextBonus, need, funds, share }: Upgrade): void {
    const { ui } = this;
    ui.up_picture.skin = picture;
    ui.up_lv.text = level;
    set(ui.up_next_lv, { text: next ?? '', visible: next !== undefined });
    ui.up_bonus.text = bonus;
    set(ui.up_next_bonus, { text: nextBonus ?? '', visible: next !== undefined });
    ui.up_arrow1.visible = next !== undefined;
    ui.up_arrow2.visible = next !== undefined && nextBonus !== undefined;
    set(ui.up_need, need);
    set(ui.up_funds, { ...funds, visible: next !== undefined });
    ui.up_bar.value = share;
  }

  /** Nothing comes back when something has to be filled in first. */
  private async run(): Promise<Answer<unknown> | undefined> {
    const { model } = m.guild_m;
    const { kind } = this.task;
    const upgrade = upgrades[kind];
    if (upgrade) return upgrade.run();
    const asked: { readonly [kind: number]: () => Promise<Answer<unknown> | undefined> | undefined } = {
      [GuildTip.create]: () => this.found(),
      [GuildTip.appoint]: () => this.appoint(),
      [GuildTip.bulletin]: () => this.writeBulletin(),
      [GuildTip.applySet]: () => {
        const power = Math.max(0, Number.parseInt(this.ui.input_combat.text, 10) || 0);
        return model.setConditions(power, this.check?.isCheck ?? false);
      },
    };
    const answer = await asked[kind]?.();
    // a refused office is chosen anew, from the member's menu
    if (answer?.ok || (kind === GuildTip.appoint && answer?.timedOut === false)) this.onHide();
    return answer;
  }

  private async found(): Promise<Answer<unknown> | undefined> {
    const name = this.ui.input_name.text.trim();
    if (name.length < shortestGuildName) refuse('兵团名称不规范');
    if (name.length < shortestGuildName || !inputCheckMaskWord(name)) return undefined;
    const answer = await m.guild_m.model.create(name);
    if (answer.ok) await m.guild_m.moveIn();
    return answer;
  }

  private appoint(): Asked | undefined {
    const { member } = this.task;
    const office = this.offices[this.ui.appoint_group.selectedIndex];
    if (office === undefined) refuse('请选择您的操作');
    return office && member && m.guild_m.model.appoint(member.faction_role_id, office);
  }

  private writeBulletin(): Asked | undefined {
    const { text } = this.ui.input_bulletin;
    return inputCheckMaskWord(text) ? m.guild_m.model.setBulletin(text) : undefined;
  }
}
