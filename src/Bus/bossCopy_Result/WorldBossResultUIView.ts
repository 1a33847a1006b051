import { WorldBossResultViewLayout } from '#layouts/Scenes/BossCommon/WorldBossResultView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { WarRes } from '#src/Const/warResults';
import type { Pairs } from '#src/Its/Goods';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showRewards } from '../Common/goods/showRewards';
import { tellOnTap } from '../Common/goods/tellOnTap';
import { geneThing } from '../Common/goods/things';
import { setStars } from '../Common/growth/setStars';
import { countOn } from '../Common/touch/countOn';
import { beSeen } from '../Common/touch/outlastTap';

/** Seconds after which the player is led on. */
const patience = 15;

/** How a fight for a boss has ended, and what it has left. */
export class WorldBossResultUIView extends UIPanel<WorldBossResultViewLayout> {
  static readonly _name = 'WorldBossResultUIView';
  static readonly layout = WorldBossResultViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.PopUpUILayer;
  /** What follows has begun. */
  private isDone = true;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const node of [this.ui.black, this.ui.btn_sure]) node.on('click', this.onHide, this);
  }

  override onShow(): void {
    super.onShow();
    beSeen();
    this.isDone = false;
    this.count();
    const { BATTLE_VIC, BATTLE_FAIL } = AudioEffectType;
    AudioManager.ins.playEffect(m.WarResult_m.war_res === WarRes.lost ? BATTLE_FAIL : BATTLE_VIC);
    this.draw();
  }

  override afterHide(): void {
    super.afterHide();
    this.goOn();
  }

  /** Says how long the player may look; as long as he likes where nothing follows. */
  private count(): void {
    const { btn_sure } = this.ui;
    const confirm = m.st.getLanguage(Language.COM_CONFIRM);
    DateUtil.countdownClearAll(this);
    btn_sure.label = confirm;
    if (m.WarResult_m.leadsOn) countOn(this, btn_sure, confirm, patience, () => this.goOn());
  }

  private draw(): void {
    const { ui } = this;
    const { war_res, fallen } = m.WarResult_m;
    const items: Pairs = m.WarResult_m.getGainGood().map(({ base_id, num }) => [base_id, num]);
    ui.no_spoils.visible = war_res !== WarRes.lost && items.length + m.WarResult_m.getGeneGood().length === 0;
    ui.vitory_wb.visible = war_res === WarRes.won;
    ui.lose_wb.visible = war_res === WarRes.lost;
    ui.vitory_rad.visible = war_res === WarRes.wonInJungle;
    ui.pass_box.visible = fallen !== undefined;
    ui.boss_head.skin = m.st.getMonsterHeadIcon(fallen?.monster) ?? '';
    ui.boss_name.text = m.st.getMoster(fallen?.monster)?.monstername ?? '';
    ui.pass_owner.text = fallen?.owner || '无人';
    showRewards(war_res === WarRes.wonInJungle ? ui.item_list_rad : ui.item_list, { items });
    this.drawGenes();
  }

  private drawGenes(): void {
    const { gene_list } = this.ui;
    const genes = m.WarResult_m.getGeneGood().flatMap(({ base_id, star_rank, strg_rank, limit_id }) =>
      geneThing([base_id, star_rank, strg_rank, 1, limit_id]),
    );
    this.ui.gene_box.visible = genes.length > 0;
    gene_list.fill(genes.map(({ frame, skin, role_skin, name }) => ({ frame, skin, role_skin, name })));
    gene_list.renderHandler = (cell, index) => setStars(cell.getChildByName('stars'), genes[index]?.stars);
    tellOnTap(gene_list, genes);
  }

  /** Runs what follows, once for each showing. */
  private goOn(): void {
    if (this.isDone) return;
    this.isDone = true;
    DateUtil.countdownClearAll(this);
    void m.WarResult_m.GainGoodsCloseCb();
  }
}
