import { set } from '#engine';
import { NeutralCopySelectViewLayout } from '#layouts/Scenes/NeutralCopy/NeutralCopySelectView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { ECopy } from '#src/Const/ECopy';
import { LayerType } from '#src/Const/LayerType';
import { StringGroup } from '#src/Const/StringGroup';
import { Tools } from '#src/core/utils/Tools';
import type { IT_instanceBossDps } from '#tables';
import { LiveView } from '../../Common/pages/LiveView';
import { type BossGroup, bossGroups } from '../bossGroups';
import { BossCards } from './BossCards';

/** The row that opens by itself, counted from the end: two closed ones follow it. */
const fromEnd = 3;
/** Height of a card with the gap below it. */
const cardHeight = 338;

/** Where neutral bosses are found; the open row shows who waits there, and who is there already. */
export class NeutralCopySelectView extends LiveView<NeutralCopySelectViewLayout> {
  static readonly _name = 'NeutralCopySelectView';
  static readonly layout = NeutralCopySelectViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.headicon, ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.neutral_m.list.changed];
  private cards!: BossCards;
  private groups: readonly BossGroup[] = [];
  /** The boss whose row is to open. */
  private requested: number | undefined;
  /** No row has opened by itself since the list came up. */
  private isFresh = true;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_add, btn_vip, list_boss, combox, list_defails } = this.ui;
    const { entries } = m.neutral_m;
    btn_add.on('click', () => void m.neutral_m.popupBuyDialog(), this);
    btn_vip.visible = m.vip.hasVipFunc(ECopy.NeutralBoss);
    btn_vip.on('click', () => entries.choose(() => this.redraw()), this);
    set(list_boss, { combox, space: -4 });
    list_boss.judgeFunc = () => {
      this.redraw();
      return true;
    };
    this.cards = new BossCards(list_defails, (button, copy) =>
      this.press(button, () => m.neutral_m.challenge(copy)),
    );
  }

  override afterShow(): void {
    this.isFresh = true;
    super.afterShow();
    m.neutral_m.lookout.add(this);
  }

  override afterHide(): void {
    m.neutral_m.lookout.remove(this);
    this.requested = undefined;
    super.afterHide();
  }

  /** Opens the row of a boss, also when the list is there already. */
  override onUpdateUI({ selectCopyId }: { readonly selectCopyId: number }): void {
    this.requested = selectCopyId;
    if (m.neutral_m.list.value) this.openRow();
  }

  protected override load() {
    return m.neutral_m.lookout.look();
  }

  protected override draw(): void {
    const { ui } = this;
    const { value } = m.neutral_m.list;
    ui.txt_challenge_num.text = value ? `${value.surplus_num}/${value.total_num}` : '';
    ui.time_box.visible = Boolean(value?.surplus_time);
    ui.txt_time.text = Tools.formatSecondsToTime(value?.surplus_time ?? 0);
    // later it would jump away under the finger
    if (value && this.isFresh) this.openRow();
    else this.drawGroups();
  }

  private openRow(): void {
    this.isFresh = false;
    this.drawGroups();
    const { list_boss } = this.ui;
    const { groups, requested } = this;
    const place =
      requested === undefined
        ? Math.max(-1, groups.length - fromEnd)
        : groups.findIndex(({ first }) => first.id === requested);
    if (place !== list_boss.selectedIndex && (place >= 0 || requested === undefined)) {
      list_boss.forceSelect(place);
    }
    this.drawGroups();
  }

  private drawGroups(): void {
    const { list_boss, combox, list_defails } = this.ui;
    const rows = m.neutral_m.list.value?.boss_msg_list.flatMap(({ id }) => m.st.getNeutralCopyItem(id) ?? []);
    this.groups = bossGroups(rows ?? [], isMet);
    list_boss.fill(this.groups.map((group, i) => recordOf(group, i === list_boss.selectedIndex)));
    const open = this.groups[list_boss.selectedIndex];
    const copies = open?.copies ?? [];
    const height = copies.length * cardHeight;
    if (copies.length > 0 && combox.height !== height) {
      list_defails.height = height;
      list_boss.setComboxSize(combox.width, height);
    }
    this.cards.show(copies);
  }
}

const isMet = ({ lvl_limit: [heroes = 0, level = 0] }: IT_instanceBossDps): boolean =>
  m.YMain.isLimit(level, heroes) === true;

function recordOf({ first, isOpen }: BossGroup, isChosen: boolean) {
  const { src: icon, instance_name, lvl_limit, boss_id } = first;
  const [heroes = 0, level = 0] = lvl_limit;
  const { name: rank = '', rank_lvl = level } = m.st.GetRoleRankData(level) ?? {};
  const { ROLE_REACHED_MILITARY_RANK, LEVEL, LEVEL_MONSTER } = StringGroup;
  return {
    icon,
    icon_bg: { grey: !isOpen },
    roto: !isOpen,
    txt_task: { text: instance_name, color: isOpen ? Colors.WHITE : Colors.GRAY },
    txt_monster: {
      text: `(${m.st.getMoster(boss_id[0])?.lv ?? 0}${LEVEL_MONSTER})`,
      color: isOpen ? Colors.YELLOW : Colors.GRAY,
    },
    txt_condition: {
      visible: !isOpen,
      text: `${heroes}${ROLE_REACHED_MILITARY_RANK}${rank}${rank_lvl}${LEVEL}`,
    },
    btn_up: { rotation: isChosen ? 180 : 0 },
  };
}
