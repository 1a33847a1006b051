import { realClock } from '#engine';
import { WorldBossResultViewLayout } from '#layouts/Scenes/BossCommon/WorldBossResultView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import type { Pairs } from '#src/Its/Goods';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showRewards } from '../Common/goods/showRewards';
import { tellOnTap } from '../Common/goods/tellOnTap';
import { geneThing } from '../Common/goods/things';
import { setStars } from '../Common/growth/setStars';
import { WarRes } from '../const/warResults';

/** ms after which the player is led on. */
const patience = 15_000;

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
    this.isDone = false;
    realClock.clear(this, this.goOn);
    realClock.once(patience, this, this.goOn);
    const { BATTLE_VIC, BATTLE_FAIL } = AudioEffectType;
    AudioManager.ins.playEffect(m.WarResult_m.war_res === WarRes.lost ? BATTLE_FAIL : BATTLE_VIC);
    this.draw();
  }

  override afterHide(): void {
    super.afterHide();
    this.goOn();
  }

  private draw(): void {
    const { ui } = this;
    const { war_res, fallen } = m.WarResult_m;
    const items: Pairs = m.WarResult_m.getGainGood().map(({ base_id, num }) => [base_id, num]);
    ui.vitory_wb.visible = war_res === WarRes.won;
    ui.lose_wb.visible = war_res === WarRes.lost;
    ui.vitory_rad.visible = war_res === WarRes.wonInJungle;
    ui.pass_box.visible = fallen !== undefined;
    ui.boss_head.skin = m.st.getMonsterHeadIcon(fallen?.monster) ?? '';
    ui.boss_name.text = m.st.getMoster(fallen?.monster)?.monstername ?? '';
    ui.pass_owner.text = fallen?.owner ?? '';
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
    realClock.clear(this, this.goOn);
    void m.WarResult_m.GainGoodsCloseCb();
  }
}
