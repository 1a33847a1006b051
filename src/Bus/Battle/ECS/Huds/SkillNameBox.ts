import { Box, circularOut, Image, Label, type Node, set, tween } from '#engine';
import type { IPoolObj } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';

const pool = 'float-skill';
const plate = { width: 115, height: 39 };

/** The name of a skill, which rises from whoever casts it. */
export class SkillNameBox extends Box implements IPoolObj {
  private readonly skillImage = this.addChild(new Image());
  private readonly skillLabel = this.addChild(new Label());

  constructor() {
    super();
    this.name = 'skillNameBox';
    set<SkillNameBox>(this, { x: -4, y: 18, pivotX: 58, touchable: false });
    set(this.skillImage, { ...plate, skin: 'uiRes/common2/lad_combat_skill_frame.png', visible: false });
    this.skillImage.name = 'skillNameBg';
    set(this.skillLabel, {
      ...plate,
      align: 'center',
      valign: 'middle',
      fontSize: 22,
      color: '#ffffff',
      stroke: 1,
      strokeColor: '#4c6677',
      wordWrap: true,
      visible: false,
    });
    this.skillLabel.name = 'skillNameLabel';
  }

  onGet(name: string, font = 'Microsoft YaHei'): void {
    const isNamed = name.trim() !== '';
    set(this.skillLabel, { font, text: isNamed ? name : '', visible: isNamed });
    this.skillImage.visible = true;
    set<SkillNameBox>(this, { alpha: 1, visible: true });
  }

  getWidth = (): number => plate.width;
  getHeight = (): number => plate.height;

  /** Upwards by so much, then back to its pool. */
  fly(rise: number): void {
    tween.to<SkillNameBox>(this, { y: this.y - rise }, 1000, { delay: 100, ease: circularOut });
    tween.to<SkillNameBox>(this, { alpha: 0 }, 1000, { delay: 1100, onEnd: () => m.gPoolMgr.free(this) });
  }

  onFree(): void {
    tween.stop(this);
    set<SkillNameBox>(this, { alpha: 0, visible: false });
    this.skillLabel.visible = false;
    this.remove();
  }
}

/** The name of a skill rises over a head and goes with it. */
export function flySkillName(name: string, head: Node, rise: number, x = 0, y = 0): void {
  m.gPoolMgr.createByFunc(pool, () => new SkillNameBox());
  const label = m.gPoolMgr.get<SkillNameBox>(pool, name);
  if (!label) return;
  label.x = x;
  label.y = label.getHeight() + y;
  head.addChild(label);
  label.fly(rise);
}
