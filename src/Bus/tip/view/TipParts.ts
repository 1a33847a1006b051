import { type Image, type Label, type Node, type RichText, set } from '#engine';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Pairs } from '#src/Its/Goods';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { convertAll } from '#src/Torv/TorvEngine/EngineUI/richText/tags';
import type { Thing } from '../../Common/goods/things';
import { setStars } from '../../Common/growth/setStars';
import type { ColoredLine, Line, TextBox } from './TextBox';
import { Const, TipColumn } from './TipColumn';

/** Colour of what a tip tells, where nothing gives another. */
const textColor = '#b2adad';

/** The head reaches further to both sides than the rest of the column. */
const headX = -12;
/** Texts begin below the titles of their groups. */
const indent = 20;
const textWidth = Const.ClipWidth - indent - 8;

/** What stands at the head of a tip. */
export interface Head {
  /** Quality, 0 to 8, which colours its ground and frame. */
  readonly rare: number;
  readonly icon: string;
  readonly name: Line;
  readonly type?: Line;
  readonly condition?: Line;
  /** Of a gene. */
  readonly stars?: number;
  /** In place of the frame of its quality. */
  readonly frame?: string;
}

/** Makes what tips are put together from; the caller queues it. */
export abstract class TipParts extends TipColumn {
  comp_HeadBox({ rare, icon, name, type = '', condition = '', stars = 0, frame }: Head): Node {
    const box = set(this.heads.take(), { x: headX });
    const quality = rareFrameSrc[rare] ?? '';
    box.data = {
      bg: quality.replace('.png', '_bg.png'),
      img_bg: frame ?? quality,
      img_fg: icon,
      _name: {
        ...(typeof name === 'string' ? { text: name } : name),
        // alone it stands beside the middle of the picture
        ...(!type && !condition && { top: 50 }),
      },
      _type: type,
      _condition: condition,
    };
    setStars(box.getChildByName('stars'), stars);
    return box;
  }

  /** Lines under a title; without lines the title heads what comes next. */
  comp_TextBox(title: string, lines: readonly Line[] = []): TextBox {
    const box = this.textBoxes.take();
    box.title.text = title;
    box.lines = lines;
    return box;
  }

  /** Takes the markup of tables, in which "[金币]" is a picture. */
  comp_RichText(text: string): RichText {
    const block = this.richTexts.take();
    set(block.style, { fontSize: Const.FontSize, color: textColor, leading: 12, width: textWidth });
    return set(block, { markup: convertAll(text), x: indent });
  }

  /** A picture in the middle of the clip. */
  comp_Image(skin: string): Image {
    return set(this.images.take(), { skin, centerX: 0 });
  }

  comp_Label(text: string): Label {
    return set(this.labels.take(), { text, fontSize: Const.FontSize, color: textColor, x: indent });
  }

  /** What else there is to see: in a box, or beside a gene. A tap tells about that in place of this. */
  comp_Things(things: readonly Thing[]): Node {
    const { comp_things } = this.ui;
    comp_things.fill(
      things.map(({ name: label, frame, skin, num }) => ({ cell: { frame, skin, num }, label })),
    );
    comp_things.renderHandler = (cell, index) => setStars(cell.getChildByName('stars'), things[index]?.stars);
    comp_things.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      this.clearPanel();
      things[index]?.tip?.();
    };
    return comp_things;
  }

  /** A line for each attribute that the tables hold. */
  attributeParse(attributes: Pairs = [], color = textColor): ColoredLine[] {
    return attributes.flatMap(([id, value]) => {
      const { name, val = value } = returnAttrValItem(id, value);
      return name ? { text: `${name}: ${val}`, color } : [];
    });
  }
}

/** A name in the colour of its quality; black ones get a bright edge. */
export const inQuality = (text: string, rare: number) => ({
  text,
  color: QualityColor[rare] ?? '#E5E5E5',
  stroke: rare === 7 ? 3 : 0,
  strokeColor: '#c9d6e2',
});
