import { gameClock } from '#engine';
import { Hangouts_MainLayout } from '#layouts/Scenes/Hangouts/Hangouts_Main';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { format } from '#src/Torv/TorvCore/utils/format';
import type { IT_instanceZombie } from '#tables';
import { openItemsTip } from '../../Common/goods/detailTips';
import { showRewards } from '../../Common/goods/showRewards';
import { LiveView } from '../../Common/pages/LiveView';
import { showRules } from '../../Common/pages/showRules';
import { paidTap } from '../../Common/touch/busy';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import { stopsAt } from '../stops';
import { sweepOffer } from '../sweepOffer';

/** ms between two glimpses of the lights that go by. */
const passing = 3000;
/** Places of the challenge button: alone, and beside the sweep. */
const [alone, beside] = [248, 405];
/** Height for the texts of a side, as the window has it, and where what follows them stands. */
const [textHeight, heroesAt, groundHeight, windowHeight] = [81, 241, 425, 402];

/** The line below the outposts: who waits at this stop, what he leaves, and how far it is to the next find. */
export class HangoutsMain extends LiveView<Hangouts_MainLayout> {
  static readonly _name = 'HangoutsMain';
  static readonly layout = Hangouts_MainLayout;
  /** The stage of the models. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls', 'res/atlas/uiRes/expDungeon.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.hangouts_m.changed];
  private shown = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    const { hangouts_m } = m;
    ui.btn_challage.on(
      'click',
      () => void this.press(ui.btn_challage, () => hangouts_m.send_request_enter()),
      this,
    );
    ui.btn_clear.on(
      'click',
      () => void this.press(ui.btn_clear, () => hangouts_m.send_request_clear(), paidTap),
      this,
    );
    ui.btn_rank.on('click', () => void this.press(ui.btn_rank, () => hangouts_m.send_request_rank()), this);
    ui.rule_tips.on('click', () => showRules(Language.HANGOUTS_NOTICE, Language.HANGOUTS_RULE_DES), this);
    ui.look_variation.on('click', this.onLookVari, this);
    for (const way of [ui.win_close, ui.win_mask]) way.on('click', this.hideVariation, this);
    ui.unlock_icon.on('click', this.openFind, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.shown = 0;
    this.hideVariation();
    this.preview?.show();
    m.ueMgr.show(UE.UE_HANGOUT_SPIN, this.ui.spin);
    gameClock.loop(passing, this, () => void m.ueMgr.show(UE.UE_HUAPING, this.ui.huapin));
  }

  override afterHide(): void {
    gameClock.clearAll(this);
    m.ueMgr.hide(UE.UE_HANGOUT_SPIN, this.ui.spin);
    super.afterHide();
  }

  /** Sweeps are counted by the day, and one may have been made whose answer was lost. */
  protected override load() {
    return m.hangouts_m.send_request_base();
  }

  protected override draw(): void {
    const { ui, floor } = this;
    if (!floor) return;
    const { isLast } = this;
    ui.btn_challage.label = isLast ? '已通关' : m.st.getLanguage(Language.HANGOUTS_CHALLAGE);
    ui.btn_challage.disabled = isLast;
    const monster = floor.afk_monster[0]?.[0] ?? 0;
    ui.monsterName.text = m.st.getMosterName(monster) ?? '';
    ui.monsterLv.text = floor.level;
    ui.monsterSkill.text = floor.skill;
    ui.monsterRes.text = floor.fight;
    if (monster !== this.shown) this.preview?.showModel(m.st.getMonsterModelRes(monster) ?? '');
    this.shown = monster;
    this.drawFind();
    const write = (text: number) => m.st.getLanguage(text);
    ui.rule_tips.label = write(Language.HANGOUTS_NOTICE);
    ui._reward.text = write(Language.COM_PASS_REWARD);
    ui._passType.text = floor.name;
    ui._passnum.text = format(write(Language.COM_LEVEL), floor.instance_lv);
    ui._passRank.text = write(Language.COM_RANK);
    ui.monster_state.fill(stopsAt(floor.instance_lv + Number(isLast)));
    ui.look_variation.visible = floor.variation === 1;
    showRewards(ui.list_reward, m.st.getGiftAllItemsAndGenes(floor.award_drop_id[0]));
    this.drawSweep(floor);
  }

  private get isLast(): boolean {
    return m.hangouts_m.rowOf(m.hangouts_m.instanceid) === undefined;
  }

  /** The floor to fight for, or the last one when all are cleared. */
  private get floor(): IT_instanceZombie | undefined {
    const { instanceid } = m.hangouts_m;
    return m.hangouts_m.rowOf(instanceid) ?? m.hangouts_m.rowOf(instanceid - 1);
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.monster_model_show.getScript(UID3ModelShowComp);
  }

  private drawFind(): void {
    const { ui } = this;
    const next = m.hangouts_m.getUnlockCfg();
    const item = m.st.GetItemData(next?.item_unlock);
    for (const node of [ui.unlock_icon, ui.passState, ui.passUnlock, ui._passUnlock]) {
      node.visible = item !== undefined;
    }
    if (!next || !item) return;
    ui.unlock_icon.skin = item.src;
    ui.passState.markup = `通关<span color='#ffc332'>${next.name}${next.instance_lv}关</span>解锁`;
    ui._passUnlock.text = item.name;
  }

  private drawSweep(floor: IT_instanceZombie): void {
    const { btn_clear, btn_challage, btn_clear_lable, coin, coin_num } = this.ui;
    btn_clear.visible = Boolean(floor.mop_able);
    btn_challage.x = btn_clear.visible ? beside : alone;
    const { text, price } = sweepOffer(floor, m.hangouts_m.challenge_total);
    btn_clear_lable.markup = text;
    coin.visible = coin_num.visible = price !== undefined;
    if (!price) return;
    coin.skin = m.YMain.getCurrencyItemByType(price[0])?.icon ?? '';
    coin_num.text = String(price[1]);
  }

  /** Tells what is different on this floor. */
  private onLookVari(): void {
    const { ui, floor } = this;
    const tell = (skills: readonly number[] = []) =>
      skills.map((skill) => m.st.getSkillItem(skill)?.desc ?? '').join('\n');
    ui.variation_win.visible = ui.win_mask.visible = true;
    ui.monster_vari.text = tell(floor?.mon_variation);
    ui.hero_vari.text = tell(floor?.player_variation);
    const [monsters = 0, heroes = 0] = [ui.monster_vari, ui.hero_vari].map(({ height }) =>
      Math.max(0, height - textHeight),
    );
    ui.hero_attr.y = heroesAt + monsters;
    ui.win_bg.height = groundHeight + monsters + heroes;
    ui.variation_win.height = windowHeight + monsters + heroes;
  }

  private hideVariation(): void {
    this.ui.variation_win.visible = this.ui.win_mask.visible = false;
  }

  private openFind(): void {
    const item = m.hangouts_m.getUnlockCfg()?.item_unlock;
    if (item) void openItemsTip(item);
  }
}
