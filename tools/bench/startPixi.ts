import { Application, type ApplicationOptions } from 'pixi.js';

/** PixiJS alone, on a canvas of the stage's size; frames are drawn when a measurement asks. */
export async function startPixi(options: Partial<ApplicationOptions>): Promise<Application> {
  const app = new Application();
  await app.init({
    width: 750,
    height: 1334,
    autoStart: false,
    antialias: true,
    preference: 'webgl',
    ...options,
  });
  document.body.append(app.canvas);
  return app;
}
