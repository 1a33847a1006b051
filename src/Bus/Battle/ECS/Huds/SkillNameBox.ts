import { Box, Image, Label, set, type Timeline } from '#engine';
import type { IPoolObj } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';

const plate = { width: 115, height: 39 };

/** The name of a skill, which rises from whoever casts it. */
export class SkillNameBox extends Box implements IPoolObj {
  /** Its flight, which ends with it. */
  flight: Timeline | null = null;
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

  onFree(): void {
    this.flight?.stop();
    this.flight = null;
    set<SkillNameBox>(this, { alpha: 0, visible: false });
    this.skillLabel.visible = false;
    this.remove();
  }
}
