import { elasticOut, Label, type Node, set, Timeline } from '#engine';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';

/** Lets a gain or loss of experience rise from the middle of a node. */
export function floatChange(node: Node, change: number): void {
  if (!change) return;
  const [sign, font] = change < 0 ? ['-', 'exppool1'] : ['+', 'exppool'];
  const label = set(node.addChild(new Label()), {
    text: `${sign}${numTranfer(Math.abs(change), 0)}`,
    font,
    anchorX: 0.5,
    anchorY: 0.5,
    x: node.width / 2,
    y: node.height / 2,
    scaleX: 0.8,
    scaleY: 0.8,
    touchable: false,
  });
  new Timeline()
    .to(label, { y: label.y - 100 }, 500, { ease: elasticOut })
    .to(label, { scaleX: 1, scaleY: 1 }, 100, { offset: -500 })
    .to(label, { scaleX: 0.8, scaleY: 0.8 }, 50)
    .wait(200)
    .to(label, { y: label.y - 90, alpha: 0 }, 450)
    .play(() => label.destroy());
}
