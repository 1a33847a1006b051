import type { Page } from 'playwright';

/**
 * Plays with one finger: finds things by what is written on them, or by their names in the layouts. Of several alike
 * it takes the uppermost; "itemBox#3" is the third of them.
 */
export class Player {
  constructor(readonly page: Page) {}

  /** Taps a thing as soon as it shows and stands still. */
  async tap(thing: string): Promise<void> {
    const { x, y } = await this.find(thing);
    await this.page.touchscreen.tap(x, y);
  }

  async type(field: string, text: string): Promise<void> {
    await this.tap(field);
    await this.page.keyboard.insertText(text);
  }

  /** Waits until a thing shows; the result is its place on the page. */
  async find(thing: string): Promise<{ x: number; y: number }> {
    const [, name = thing, place] = /^(.+)#(\d+)$/.exec(thing) ?? [];
    const found = this.page.waitForFunction(
      ([wanted, place]) => {
        const root = 'm' in globalThis && m.gLayerMgr?.root;
        const canvas = document.querySelector('canvas');
        if (!root || !canvas) return null;
        const shown = [root];
        for (const node of shown) {
          const isStill = ({ visible, scaleX, scaleY }: typeof node) =>
            visible && scaleX === 1 && scaleY === 1;
          shown.push(...node.children.filter(isStill));
        }
        const isWanted = (node: typeof root) =>
          [node.name, Reflect.get(node, 'text'), Reflect.get(node, 'label')].includes(wanted) ||
          String(Reflect.get(node, 'markup')).includes(wanted);
        const alike = shown.filter(isWanted);
        const node = place ? alike[place - 1] : alike.at(-1);
        if (!node) return null;
        const middle = node.toStage(node.width / 2, node.height / 2);
        const { left, top, width } = canvas.getBoundingClientRect();
        const scale = width / root.width;
        return { x: left + middle.x * scale, y: top + middle.y * scale };
      },
      [name, Number(place ?? 0)] as const,
    );
    const point = await found.then((handle) => handle.jsonValue()).catch(() => null);
    if (!point) throw new Error(`"${thing}" doesn't show.`);
    return point;
  }
}
