import { type Button, type Node, set } from '#engine';
import { BattleDataStatLayout } from '#layouts/Scenes/battle/BattleDataStat';
import { openSkillTip } from '#src/Bus/Common/goods/detailTips';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { RoleInfoComp } from '../../ECS/Comps/RoleInfoComp';
import type { ISkillStatusItem } from '../../ECS/Comps/SkillState';
import { EAFCompType } from '../../ECS/Const/CompType';
import type { IBattleStat } from '../../FightRecords';

const { atlas } = ResConfig.engineUIRes;
const nothing: IBattleStat = { hurt: 0, bear: 0, heal: 0 };
const barWidth = 200;
const normalAttack = 0;

/** What is known of a fighter when the fight is over. */
interface Line {
  readonly name: string;
  readonly skin: string;
  readonly lv: string;
  readonly rank_bg: string;
  readonly stat: IBattleStat;
  readonly skills: readonly ISkillStatusItem[];
}

/** Who did how much in the fight that has just ended. */
export class BattleDataStat extends UIPanel<BattleDataStatLayout> {
  static readonly _name = 'battleDateStat';
  static readonly layout = BattleDataStatLayout;
  static readonly ress = [atlas.headicon, atlas.common1];
  override layerType = LayerType.PopUpUILayer;
  private own: readonly Line[] = [];
  private enemies: readonly Line[] = [];
  private callback: (() => void) | undefined;

  /** `callback` runs when the player has closed it. */
  static show(callback?: () => void): Promise<void> {
    return openWith(BattleDataStat, callback);
  }

  override afterInit(): void {
    const { btn_hurt, btn_baer, btn_healing, btn_closeDetail, box_detail } = this.ui;
    btn_hurt.on('click', () => this.choose('hurt', btn_hurt), this);
    btn_baer.on('click', () => this.choose('bear', btn_baer), this);
    btn_healing.on('click', () => this.choose('heal', btn_healing), this);
    btn_closeDetail.on('click', () => set(box_detail, { visible: false }), this);
  }

  override onUpdateUI(callback?: () => void): void {
    this.callback = callback;
    this.own = m.ecsCtrl.getSelfTeam().map(lineOf);
    this.enemies = m.ecsCtrl.getEnemys().map(lineOf);
    this.ui.box_detail.visible = false;
    this.choose('hurt', this.ui.btn_hurt);
  }

  override onClickMask(): void {
    const { callback } = this;
    this.callback = undefined;
    this.onHide();
    m.battle_m.records.clearBattleStat();
    callback?.();
  }

  private choose(kind: keyof IBattleStat, button: Button): void {
    const { ui } = this;
    for (const one of [ui.btn_hurt, ui.btn_baer, ui.btn_healing]) {
      one.skin = `uiRes/common2/ty_btn_paging${one === button ? '' : '2'}.png`;
    }
    this.fill(ui.list_self, this.own, kind);
    this.fill(ui.list_emeny, this.enemies, kind);
  }

  private fill(
    list: BattleDataStatLayout['list_self'],
    lines: readonly Line[],
    kind: keyof IBattleStat,
  ): void {
    const most = Math.max(1, ...lines.map(({ stat }) => stat[kind]));
    list.fill(
      lines.map(({ name, skin, lv, rank_bg, stat }) => ({
        name,
        head: { heroBox: { skin, lv, rank_bg } },
        fg: { width: (barWidth * stat[kind]) / most },
        value: String(stat[kind]),
      })),
    );
    list.pointerHandler = ({ kind: event }, index) => {
      const line = lines[index];
      if (event === 'click' && line) this.showDetail(line);
    };
  }

  private showDetail({ skin, name: roleName, skills }: Line): void {
    const { box_detail, detail_bg, detail_who, list_gene, detail_none } = this.ui;
    box_detail.visible = true;
    detail_who.data = { skin, roleName };
    list_gene.fill(skills.map(({ icon = '' }) => ({ skin: icon })));
    list_gene.visible = skills.length > 0;
    detail_none.visible = skills.length === 0;
    const shown: Node = skills.length > 0 ? list_gene : detail_none;
    detail_bg.height = 220 + shown.height;
    list_gene.pointerHandler = ({ kind }, index) => {
      const skill = skills[index];
      if (kind === 'click' && skill) void openSkillTip(skill.id, true, { descParams: [1, skill.lvl] });
    };
  }
}

function lineOf(entity: IEntity): Line {
  const { [EAFCompType.RoleInfoComp]: role, [EAFCompType.Fighter]: fighter } = entity;
  const hero = RoleInfoComp.getHeroInfo(entity);
  const shown = role?.info;
  const clasId = hero?.clasId ?? (shown && 'clasId' in shown ? shown.clasId : 0);
  const { rank = 0, rank_lvl = '' } = m.st.GetRoleRankData(shown?.lvl) ?? {};
  const { skillStateItems = [], skillStateItems_passive = [] } = fighter?.skillState ?? {};
  return {
    name: shown?.nickName ?? '',
    skin: m.st.GetHeroHeadRes(clasId) ?? '',
    lv: String(rank_lvl),
    rank_bg: ResConfig.militRank[rank] ?? '',
    stat: m.battle_m.records.getStatByEntityId(entity.id) ?? nothing,
    skills: [...skillStateItems, ...skillStateItems_passive].filter(
      ({ skill_type }) => skill_type !== normalAttack,
    ),
  };
}
