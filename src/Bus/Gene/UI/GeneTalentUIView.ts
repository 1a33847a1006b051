import { GeneTalentViewLayout } from '#layouts/Scenes/Gene/GeneTalentView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import { PopupView } from '../../Common/pages/PopupView';

const defaultIcon = 'uiRes/headicon/head_icon.png';

/** What the class of the shown hero learns with its slots. */
export class GeneTalentUIView extends PopupView<GeneTalentViewLayout> {
  static readonly _name = 'GeneTalentUIView';
  static readonly layout = GeneTalentViewLayout;
  static readonly ress = ['res/atlas/uiRes/skill.atlas', ResConfig.engineUIRes.atlas.createRole];
  protected override readonly follows = [m.gene_m.changed];

  protected override draw(): void {
    const { ui } = this;
    const classId = m.role_m.getCurRoleId() ?? 0;
    const tier = m.gene_m.getRoleGene(m.role_m.getCurHid() ?? 0)?.talent_lv ?? 0;
    const { attack_type = '', style = '', role_feature = '' } = m.st.GetHeroData(classId) ?? {};
    ui.talent_skin.skin = m.st.getGeneUnlockItem(classId, tier)?.icon ?? defaultIcon;
    ui.talent_name.text = attack_type;
    ui.talent_dec.text = style;
    ui.attack_order.text = role_feature;

    const tiers = m.st.getAllTalentSkills(classId);
    ui.skill_list.fill(
      tiers.flatMap(({ lv, skill = [] }) =>
        skill.flatMap((id) => {
          const row = m.st.getSkillItem(id);
          if (!row) return [];
          const isActive = tier >= lv;
          return {
            skin: row.icon ?? '',
            name: row.name,
            unlock_lv: `解锁阶数：${lv}阶`,
            active_flag: {
              text: isActive ? '(已激活)' : '(未激活)',
              color: isActive ? Colors.GAIN : Colors.LOSS,
            },
            dec: { markup: convertSkillDesByLv(row.desc, 1, 1) },
          };
        }),
      ),
    );
  }
}
