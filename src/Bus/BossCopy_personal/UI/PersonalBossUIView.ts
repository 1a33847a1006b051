import { PersonalbossViewLayout } from '#layouts/Scenes/BossCopy/PersonalbossView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_hero, IT_instanceBossPerson } from '#tables';
import { BossList } from '../../BossCommon/UI/BossList';
import { openItemsTip } from '../../Common/goods/detailTips';
import { itemThing } from '../../Common/goods/things';
import { showRules } from '../../Common/pages/showRules';
import { canPay, owned } from '../../Common/prices/purse';
import { paidTap } from '../../Common/touch/busy';
import { EnterType } from '../EnterType';

/** Bosses that are still closed and show all the same. */
const ahead = 2;
/** What the button says, and how the player stands with the boss. */
const texts: Readonly<Record<number, readonly [button: string, state: string]>> = {
  [EnterType.fight]: ['挑 战', '待挑战'],
  [EnterType.sweep]: ['扫 荡', '已击败'],
  [EnterType.goOn]: ['继 续', '还在等你'],
};

/** A ladder of bosses for each class. */
export class PersonalBossUIView extends BossList<PersonalbossViewLayout, IT_instanceBossPerson> {
  static readonly _name = 'PersonalBossUIView';
  static readonly layout = PersonalbossViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.percopy_m.changed, m.bag_m.item_num_change];
  private classes: readonly IT_hero[] = [];
  private curRoleId = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { role_sel_list, cost_item, rule_tips } = this.ui;
    const { PERSON_BOSS_RULE, PERSON_BOSS_RULE_DES_1 } = Language;
    rule_tips.on('click', () => showRules(PERSON_BOSS_RULE, PERSON_BOSS_RULE_DES_1), this);
    cost_item.on('click', () => void openItemsTip(this.chosen?.expend[0]?.[0] ?? 0), this);
    role_sel_list.pointerHandler = ({ kind }, index) => {
      const hero = this.classes[index];
      if (kind === 'click' && hero && hero.id !== this.curRoleId) void this.choose(hero.id);
    };
  }

  override afterShow(): void {
    // those who are in the squad stand first, in its order
    const placeOf = ({ id }: IT_hero): number => m.role_m.getMinIndexByRoleId(id) ?? Number.POSITIVE_INFINITY;
    this.classes = [...m.st.GetAllHeroData().values()]
      .filter(({ id }) => m.percopy_m.ladderOf(id).length > 0)
      .sort((one, other) => placeOf(one) - placeOf(other) || one.id - other.id);
    this.curRoleId = this.classes[0]?.id ?? 0;
    super.afterShow();
    this.openHighest();
  }

  protected override load(): Promise<Answer<unknown>> {
    return m.percopy_m.personalBossInfo(this.curRoleId);
  }

  protected override get rows() {
    const ladder = m.percopy_m.ladderOf(this.curRoleId);
    return ladder.slice(0, this.lastOpen + 1 + ahead);
  }

  protected override bossOf({ monster_id: [boss] }: IT_instanceBossPerson): number | undefined {
    return boss;
  }

  protected override drawRows(rows: readonly IT_instanceBossPerson[]): void {
    this.ui.role_sel_list.fill(
      this.classes.map(({ id, name }) => ({
        skin: m.st.getHeroClassIcon(undefined, id),
        h_name: name.length === 2 ? [...name].join(' ') : name,
        seclect: id === this.curRoleId,
        dot: m.percopy_m.getIfDot(id),
      })),
    );
    this.ui.bossList.fill(
      rows.map((row) => {
        const monster = m.st.getMoster(this.bossOf(row));
        const [heroes = 0, level = 0] = row.lv;
        return {
          bossIcon: m.st.getMonsterHeadIcon(monster?.id),
          name: row.name ?? '',
          bossLevel: monster?.lv ? `${monster.lv}级` : '',
          openTip: m.percopy_m.isOpen(row) ? '' : `${heroes}个角色达到${level}级开启`,
        };
      }),
    );
  }

  protected override drawDetails(row: IT_instanceBossPerson): void {
    const { ui } = this;
    const type = m.percopy_m.enterTypeOf(row);
    const [label, state] = texts[type ?? EnterType.fight] ?? [];
    ui.boss_time.text = `${row.time}秒`;
    ui.boss_won.text = (type && state) || '';
    ui.startBtn.label = label ?? '';
    ui.startBtn.grey = !m.role_m.ifHadRoleId(row.classify) || !m.percopy_m.isOpen(row);
    const [cost] = row.expend;
    ui.cost_item.visible = cost !== undefined && this.isPassNeeded(row);
    if (!cost) return;
    const [pass] = itemThing(cost);
    const color = canPay([cost]) ? '#7bcc25' : '#cc3a1d';
    const num = { text: `${owned(cost[0])}/${cost[1]}`, color };
    ui.cost_item.data = { frame: pass?.frame, icon: pass?.skin, num };
  }

  protected override fight(row: IT_instanceBossPerson): void {
    if (!m.role_m.ifHadRoleId(row.classify)) refuse('未获得此角色');
    else if (!m.percopy_m.isOpen(row)) refuse('等级不够');
    else if (this.isPassNeeded(row) && !canPay(row.expend)) refuse('道具不足');
    else void this.press(this.ui.startBtn, () => this.enter(row), paidTap);
  }

  private async enter(row: IT_instanceBossPerson): Promise<Answer<unknown>> {
    const { percopy_m } = m;
    const type = percopy_m.enterTypeOf(row);
    if (type === EnterType.sweep) return percopy_m.quickRewards(row.id);
    if (type === EnterType.fight) return percopy_m.challengeBoss(row.id);
    // a boss that waited may have gone meanwhile, and would take another pass
    const answer = await this.load();
    if (answer.ok && this.isPaid(row)) return percopy_m.challengeBoss(row.id);
    if (answer.ok && type === EnterType.goOn) refuse('首领没等到你，先走了');
    return answer;
  }

  /** Nobody knows it before the server has told how the player stands with the boss. */
  private isPassNeeded(row: IT_instanceBossPerson): boolean {
    return m.percopy_m.enterTypeOf(row) !== undefined && !this.isPaid(row);
  }

  /** A fight that was left goes on without another pass. */
  private isPaid(row: IT_instanceBossPerson): boolean {
    return m.percopy_m.enterTypeOf(row) === EnterType.goOn;
  }

  /** Place of the highest boss that can be fought; −1 for none. */
  private get lastOpen(): number {
    return m.percopy_m.ladderOf(this.curRoleId).findLastIndex((row) => m.percopy_m.isOpen(row));
  }

  private async choose(classId: number): Promise<void> {
    this.curRoleId = classId;
    this.openHighest();
    explain(await this.load());
  }

  /** Shows the class's ladder from the highest boss that can be fought, with those who come next. */
  private openHighest(): void {
    const index = Math.max(0, this.lastOpen);
    this.open(index);
    this.ui.bossList.scrollTo(index);
  }
}
