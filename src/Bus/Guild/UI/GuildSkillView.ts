import { set } from '#engine';
import { GuildSkillViewLayout } from '#layouts/Scenes/Guild/GuildSkillView';
import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { showGains } from '../../Common/growth/showGains';
import type { PaidTask } from '../../Common/pages/LiveView';
import { PopupView } from '../../Common/pages/PopupView';
import { showRules } from '../../Common/pages/showRules';
import { canPay, isShort, owned } from '../../Common/prices/purse';
import { canLearn, canRaiseResearch, subjectPrice } from '../dots';
import { GuildTip, Office } from '../GuildConst';
import { guildPictures } from '../guildPictures';
import { subjectRow } from '../subjectRow';
import { showGuildTip } from './GuildTipDialog';

const [enough, short] = ['#FFFFFF', '#FD3F3F'];

/** A subject of the centre; the hero can't learn it before the centre is large enough. */
interface Slot {
  readonly id: number;
  readonly lv: number;
  readonly isOpen: boolean;
  /** Level of the centre that opens it. */
  readonly build_lv: number;
}

/** The research centre: what each hero learns there for himself. */
export class GuildSkillView extends PopupView<GuildSkillViewLayout> {
  static readonly _name = 'GuildSkillView';
  static readonly layout = GuildSkillViewLayout;
  static readonly ress = guildPictures;
  protected override readonly follows = [
    m.guild_m.model.research.changed,
    m.guild_m.model.system.changed,
    m.YMain.coinItemChange,
  ];
  private hid = 0;
  private chosen = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { model } = m.guild_m;
    const { list_skill, btn_up, btn_build, rule_tips } = this.ui;
    rule_tips.on('click', () => showRules(Language.GUILD_RULE, Language.CORPS_DES_1), this);
    list_skill.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      this.chosen = index;
      this.redraw();
    };
    btn_up.on('click', () => void this.climb(btn_up, () => this.learn()), this);
    btn_build.on(
      'click',
      () => {
        if (model.office > Office.deputy) refuse('权限不足');
        else if (model.research.value) showGuildTip(GuildTip.researchUp);
      },
      this,
    );
  }

  override afterShow(): void {
    super.afterShow();
    this.chosen = 0;
    const choose = (hid: number) => this.selectRole(hid);
    const hasDot = (hid: number) => canLearn(m.guild_m.model, hid);
    const place = { x: 0, y: 0 };
    void m.common_tab
      .showRoleListIn(this.ui.role_parent, choose, hasDot, undefined, undefined, place)
      .then(() => {
        if (this.isShow()) m.common_tab.selectRoleByHid(m.role_m.getRoleByIndex(0)?.h_id);
      });
  }

  selectRole(hid: number): void {
    this.hid = hid;
    this.redraw();
  }

  protected override load() {
    return m.guild_m.model.research.load();
  }

  private async learn(): ReturnType<PaidTask> {
    const slot = this.slots[this.chosen];
    const price = slot && subjectPrice(slot.id, slot.lv);
    if (!slot?.isOpen) refuse(lockText(slot));
    else if (!price) refuse('已满级');
    else if (!isShort(price)) return m.guild_m.model.learn(this.hid, slot.id);
    return undefined;
  }

  private get slots(): readonly Slot[] {
    const { hero_skill_list = [] } = m.guild_m.model.research.value ?? {};
    const learned = hero_skill_list.find(({ hero_id }) => hero_id === this.hid)?.skill_list ?? [];
    return [...m.st.table.cfg_sectTechnology.rows.values()].map(({ id: build_lv, techlogy_id }) => {
      const [id = 0] = techlogy_id;
      const subject = learned.find(({ skill_id }: vorlane_pt.Pt_skill_info) => skill_id === id);
      return { id, lv: subject?.skill_lv ?? 0, isOpen: subject !== undefined, build_lv };
    });
  }

  protected override draw(): void {
    const { ui, slots, chosen } = this;
    const { model } = m.guild_m;
    ui.build_lv.text = `Lv.${(model.research.value?.build_lv ?? 0) + 1}`;
    ui.build_dot.visible = canRaiseResearch(model);
    ui.pipe.value = (slots.filter(({ isOpen }) => isOpen).length - 1) / Math.max(1, slots.length - 1);
    ui.list_skill.fill(
      slots.map(({ id, lv, isOpen, build_lv }, index) => ({
        icon: isOpen && (subjectRow(m.st, id, lv)?.icon ?? ''),
        lock: !isOpen,
        lv_bg: { lv: isOpen ? `Lv.${lv}` : `${build_lv}级` },
        selectImg: index === chosen,
        dot: isOpen && canPay(subjectPrice(id, lv)),
      })),
    );
    m.common_tab.refreshRoleList();
    this.drawSubject(slots[chosen]);
  }

  private drawSubject(slot: Slot | undefined): void {
    const { ui } = this;
    const now = slot && subjectRow(m.st, slot.id, slot.lv);
    if (!slot || !now) return;
    const next = subjectRow(m.st, slot.id, slot.lv + 1);
    ui.skill_icon.skin = now.icon;
    ui.skill_name.text = `${now.name} Lv.${slot.lv}`;
    ui.skill_note.text = next ? '' : '已满级';
    showGains(ui.gains, now.attribute, next?.attribute);
    ui.lock_note.visible = !slot.isOpen;
    ui.lock_note.text = lockText(slot);
    ui.cost_box.visible = slot.isOpen;
    const [, contribution = 0] = now.contribution_cost[0] ?? [];
    const [, gold = 0] = now.gold_cost[0] ?? [];
    const has = owned(TopCoinType.guildCoin);
    set(ui.contribute_now, { text: numTranfer(has) ?? '', color: has >= contribution ? enough : short });
    ui.contribute_cost.text = `/${numTranfer(contribution)}`;
    const isRich = owned(TopCoinType.gold_coin) >= gold;
    set(ui.gold_cost, { text: numTranfer(gold) ?? '', color: isRich ? enough : short });
  }
}

const lockText = (slot: Slot | undefined): string => `研发中心${slot?.build_lv ?? ''}级解锁该科技`;
