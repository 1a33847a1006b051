import { type Node, type PointerInfo, set } from '#engine';
import { AttributeGroupLayout } from '#layouts/prefab/attributeGroup';
import { AttributeRestLayout } from '#layouts/prefab/attributeRest';
import { RoleDetailsViewLayout } from '#layouts/Scenes/login/RoleDetailsView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { returnValOfType } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import type { IT_attribute } from '#tables';

/** Groups of attributes, in the order in which they stand. */
export const attrClassType = { basicAttr: 1, specialAttr: 2, advancedAttr: 3 } as const;
const attrClassStr = { 1: '基础属性', 2: '特殊属性', 3: '高级属性' } as const;

/** Where the first group stands, and from one to the next. */
const left = 22;
const gap = 20;
const titleHeight = 60;
/** From one line to the next: of what the hero has, and of what he lacks. */
const [lineHeight, restHeight] = [58, 38];

interface Group {
  readonly box: AttributeGroupLayout | AttributeRestLayout;
  readonly attributes: readonly IT_attribute[];
  /** Those that stand in it now. */
  shown: readonly IT_attribute[];
}

/** Every attribute of the shown hero, with what it does: first what he has, then what he lacks. */
export class RoleDetailsUIView extends UIPanel<RoleDetailsViewLayout> {
  static readonly _name = 'RoleDetailsUIView';
  static readonly layout = RoleDetailsViewLayout;
  /** With the signs of the attributes. */
  static readonly ress = [
    ...AttributeGroupLayout.files,
    ...AttributeRestLayout.files,
    ResConfig.engineUIRes.atlas.createRole,
  ];
  override layerType = LayerType.PopUpUILayer;
  private readonly groups: Group[] = [];
  private rest: Group | undefined;
  /** Whose values the groups show, by attribute. */
  private hid: number | undefined;
  private readonly values = new Map<number, number>();
  /** The attribute under the finger. */
  private pressed: Node | null = null;

  override afterInit(): void {
    this.ui.btn_close.on('click', this.goBack, this);
    this.ui.btn_UImask.on('click', this.goBack, this);
    this.ui.detail_panel.scrollBar.on('change', this.release, this);
    for (const type of Object.values(attrClassType)) {
      const attributes = m.st.getRoleAttrByClass(type).sort((a, b) => placeOf(a) - placeOf(b));
      const box = set(new AttributeGroupLayout(), { name: `box_${type}` });
      if (attributes.length > 0) this.groups.push(this.addGroup(box, attrClassStr[type], attributes));
    }
    this.rest = this.addGroup(new AttributeRestLayout(), '尚未拥有', []);
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.detail_panel.scrollBar.value = 0;
    popIn(this.ui.wrap_box);
    void this.showRoleDetail();
  }

  override afterHide(): void {
    this.release();
    super.afterHide();
  }

  private async showRoleDetail(): Promise<void> {
    const hid = m.role_m.getCurHid();
    const { h_name = '', h_power = 0, role_id } = m.role_m.getRoleById(hid) ?? {};
    this.ui.r_name.text = h_name;
    this.ui.r_power.text = h_power;
    this.ui.figure.skin = (role_id && m.st.getHeroBodyPic(role_id)) || '';
    // the values of another hero must not stand under this one's name
    if (hid !== this.hid) this.values.clear();
    this.hid = hid;
    this.fill();
    // before it is known what he has, nothing can stand first
    this.ui.detail_panel.visible = this.values.size > 0;
    const attributes = await m.role_m.getRoleDetails();
    if (hid !== this.hid || !attributes) return;
    for (const [id, { att_value }] of attributes) this.values.set(id, att_value);
    this.fill();
    this.ui.detail_panel.visible = true;
  }

  private addGroup(box: Group['box'], title: string, attributes: readonly IT_attribute[]): Group {
    const group: Group = { box, attributes, shown: [] };
    box.title.text = title;
    box.attributes.pointerHandler = (event, index) => this.point(event, group.shown[index]);
    this.ui.detail_panel.addChild(box);
    return group;
  }

  private fill(): void {
    const has = ({ id }: IT_attribute) => this.values.size === 0 || Boolean(this.values.get(id));
    let y = 0;
    for (const group of this.groups) y = this.fillGroup(group, group.attributes.filter(has), y);
    const lacking = this.groups.flatMap(({ attributes }) => attributes).filter((each) => !has(each));
    if (this.rest) this.fillGroup(this.rest, lacking, y);
  }

  /** Tells where the next group stands. */
  private fillGroup(group: Group, attributes: readonly IT_attribute[], y: number): number {
    const { box } = group;
    const line = group === this.rest ? restHeight : lineHeight;
    group.shown = attributes;
    box.attributes.height = line * Math.ceil(attributes.length / box.attributes.repeatX);
    const height = box.attributes.height + titleHeight;
    set(box, { x: left, y, height, visible: attributes.length > 0 });
    box.attributes.fill(
      attributes.map(({ id, att_icon = '', display_name = '', display_rule }) => ({
        icon: att_icon,
        name: display_name,
        val: returnValOfType(this.values.get(id) ?? 0, display_rule) ?? '',
      })),
    );
    return attributes.length > 0 ? y + height + gap : y;
  }

  /** Explains an attribute while a finger rests on it. */
  private point({ kind, node }: PointerInfo, attribute: IT_attribute | undefined): void {
    if (kind === 'down' && attribute) this.explain(node, attribute.dec ?? '');
    else this.release();
  }

  private explain(cell: Node, text: string): void {
    const { tips, txt_tips, wrap_box } = this.ui;
    this.pressed = cell;
    this.light(true);
    txt_tips.text = text;
    const width = txt_tips.width + 2 * txt_tips.x;
    const height = txt_tips.height + 2 * txt_tips.y;
    const corner = cell.toStage(0, 0);
    const { x, y } = wrap_box.fromStage(corner.x, corner.y);
    set(tips, { x: Math.min(x, wrap_box.width - width), y: y - height, width, height, visible: text !== '' });
  }

  private release(): void {
    this.light(false);
    this.pressed = null;
    this.ui.tips.visible = false;
  }

  private light(isOn: boolean): void {
    const bg = this.pressed?.getChildByName('bg');
    if (bg) bg.visible = isOn;
  }

  private goBack(): void {
    m.uiMgr.hideUI(RoleDetailsUIView);
  }
}

function placeOf({ id }: IT_attribute): number {
  return m.st.getRoleAttr(id)?.sort ?? 0;
}
