import { type Node, type PointerInfo, set } from '#engine';
import { AttributeGroupLayout } from '#layouts/prefab/attributeGroup';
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
const lineHeight = 32;
interface Group {
  readonly box: AttributeGroupLayout;
  readonly attributes: readonly IT_attribute[];
}

/** Every attribute of the shown hero, with what it does. */
export class RoleDetailsUIView extends UIPanel<RoleDetailsViewLayout> {
  static readonly _name = 'RoleDetailsUIView';
  static readonly layout = RoleDetailsViewLayout;
  /** With the signs of the attributes. */
  static readonly ress = [...AttributeGroupLayout.files, ResConfig.engineUIRes.atlas.createRole];
  override layerType = LayerType.PopUpUILayer;
  private readonly groups: Group[] = [];
  /** Whose values the groups show, by attribute. */
  private hid: number | undefined;
  private readonly values = new Map<number, number>();
  /** The attribute under the finger. */
  private pressed: Node | null = null;

  override afterInit(): void {
    this.ui.btn_close.on('click', this.goBack, this);
    this.ui.btn_UImask.on('click', this.goBack, this);
    this.ui.detail_panel.scrollBar.on('change', this.release, this);
    let y = 0;
    for (const type of Object.values(attrClassType)) {
      const attributes = m.st.getRoleAttrByClass(type).sort((a, b) => placeOf(a) - placeOf(b));
      if (attributes.length > 0) y += this.addGroup(type, attributes, y).height + gap;
    }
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
    const { h_name = '', h_power = 0 } = m.role_m.getRoleById(hid) ?? {};
    this.ui.r_name.text = h_name;
    this.ui.r_power.text = h_power;
    // the values of another hero must not stand under this one's name
    if (hid !== this.hid) this.values.clear();
    this.hid = hid;
    this.fill();
    const attributes = await m.role_m.getRoleDetails();
    if (!attributes || hid !== this.hid) return;
    for (const [id, { att_value }] of attributes) this.values.set(id, att_value);
    this.fill();
  }

  private addGroup(
    type: keyof typeof attrClassStr,
    attributes: readonly IT_attribute[],
    y: number,
  ): AttributeGroupLayout {
    const height = lineHeight * Math.ceil(attributes.length / 2);
    const box = set(new AttributeGroupLayout(), {
      name: `box_${type}`,
      x: left,
      y,
      height: height + titleHeight,
    });
    box.title.text = attrClassStr[type];
    box.attributes.height = height;
    box.attributes.pointerHandler = (event, index) => this.point(event, attributes[index]);
    this.ui.detail_panel.addChild(box);
    this.groups.push({ box, attributes });
    return box;
  }

  private fill(): void {
    for (const { box, attributes } of this.groups) {
      box.attributes.fill(
        attributes.map(({ id, att_icon = '', display_name = '', display_rule }) => ({
          icon: att_icon,
          name: display_name,
          val: returnValOfType(this.values.get(id) ?? 0, display_rule) ?? '',
        })),
      );
    }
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
