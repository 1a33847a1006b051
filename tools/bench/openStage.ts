import { loader, realClock, stage } from '#engine';

/** Draws one picture. */
export const frame = (): void => stage.runFrame(16);

const fonts = ['fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2'];

/** Starts the stage, which from then on draws only what `frame` asks for; between two frames no time passes. */
export async function openStage(files: readonly string[] = []): Promise<void> {
  loader.basePath = '/';
  await Promise.all([stage.start(), loader.load(['fileconfig.json', ...fonts, ...files])]);
  loader.atlasMap = loader.get('fileconfig.json') ?? {};
  stage.loop.stop();
  realClock.sinceFrame = () => 0;
}
