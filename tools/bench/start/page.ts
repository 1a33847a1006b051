import { Application, Assets, Sprite, type Texture } from 'pixi.js';

/** The least that a page can show: one picture. */
const app = new Application();
await app.init({ width: 750, height: 1334, preference: 'webgl' });
document.body.append(app.canvas);
app.stage.addChild(new Sprite(await Assets.load<Texture>('/picture.jpg')));
app.render();
document.body.id = 'shown';
