import { loader, stage } from '#engine';

/** Draws one picture. */
export const frame = (): void => stage.runFrame(16);

/** Starts the stage, which from then on draws only what `frame` asks for. */
export async function openStage(): Promise<void> {
  loader.basePath = '/';
  await Promise.all([
    stage.start(),
    loader.load(['fileconfig.json', 'fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2']),
  ]);
  loader.atlasMap = loader.get('fileconfig.json') ?? {};
  stage.loop.stop();
}
