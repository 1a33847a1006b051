import { Env } from './Env';
import { EBuildType, type EnvDescriptor } from './EnvDescriptor';
import { H5Env } from './H5Env';
import { loadInPageConsole } from './inPageConsole';
import { findShell } from './NativeShell';
import { showFailure } from './page';
import { persist } from './persist';

/** Prepares the page, publishes where the client runs, and starts the login part. */
async function boot(): Promise<void> {
  const shell = findShell();
  shell?.setOrientation?.('sensor_portrait');
  const env: EnvDescriptor = Reflect.get(globalThis, 'env') ?? (shell ? new Env(shell) : describePage());
  const pubVer = import.meta.env.VORLANE_PUB_VER;
  const pubTime = import.meta.env.VORLANE_PUB_TIME;
  Object.assign(globalThis, { env, pubVer, pubTime });

  if (shell) {
    history.replaceState(null, '', `?token=${import.meta.env.VORLANE_BOOT_TOKEN}`);
  } else if (import.meta.env.DEV && matchMedia('(pointer: coarse)').matches) {
    await loadInPageConsole();
  }
  const { started } = await persist(() => import('../src/AppLogin'));
  await started;
}

function describePage(): EnvDescriptor {
  return Object.assign(new H5Env(), {
    httpUrl: import.meta.env.VORLANE_HTTP_URL,
    game_channel_id: 1,
    channel_id: 1,
    buildType: import.meta.env.PROD ? EBuildType.release : EBuildType.debug,
  });
}

boot().catch((error: unknown) => {
  reportError(error);
  showFailure();
});
