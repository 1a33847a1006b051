import { Env } from './Env';
import { EBuildType, type EnvDescriptor } from './EnvDescriptor';
import { H5Env } from './H5Env';
import { loadInPageConsole } from './inPageConsole';
import { findShell } from './NativeShell';
import { forgetRestarts, has3D, isNewEnough, showFailure } from './page';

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
    // the console can't load where a browser keeps nothing; the game can
    await loadInPageConsole().catch(reportError);
  }
  if (!isNewEnough()) {
    showFailure('这个浏览器太旧了，请更新系统，或者换一个浏览器。');
    return;
  }
  if (!has3D()) {
    showFailure('这个浏览器显示不了3D画面，请换一个浏览器，或者更新系统。');
    return;
  }
  const login = await import('../src/AppLogin').catch((error: unknown) => {
    reportError(error);
    return startAgain();
  });
  await login?.started.finally(forgetRestarts);
}

function describePage(): EnvDescriptor {
  return Object.assign(new H5Env(), {
    httpUrl: import.meta.env.VORLANE_HTTP_URL,
    game_channel_id: 1,
    channel_id: 1,
    buildType: import.meta.env.PROD ? EBuildType.release : EBuildType.debug,
  });
}

declare global {
  /** Loads the page anew, for a script that was lost; after several times it tells the player instead. */
  function startAgain(): Promise<void>;
}

boot().catch((error: unknown) => {
  reportError(error);
  showFailure();
});
