import { loader } from '#engine';
import { EEnv } from '../../../boot/EnvDescriptor';
import { loadNeeded } from './loadNeeded';

/** Takes the names over that the files have in this version of the game. */
export function enableVersions(file: string, onRead: () => void): void {
  loadNeeded([file], () => {
    loader.versions = loader.get<Readonly<Record<string, string>>>(file) ?? {};
    onRead();
  });
}

/** The version file of the login part. */
export function loginVersionFile(): string {
  const { pubVer, pubTime } = m.env;
  return pubVer && pubTime ? `version_login-${pubVer}-${pubTime}.json` : 'version_login.json';
}

/** Has a file without a version in its name come from the server, not from the browser's cache. */
export function askFreshly(file: string): void {
  const { pubVer, pubTime } = m.env;
  if ((pubVer && pubTime) || m.env.isEnv(EEnv.native)) return;
  const address = `${loader.basePath}${file}?v=${Date.now()}`;
  loader.versions = { [file]: new URL(address, location.href).href };
}

/** Whether the server has another release by now: the files of this one have gone with its version file. */
export async function isReplaced(): Promise<boolean> {
  const { pubVer, pubTime } = m.env;
  if (!pubVer || !pubTime) return false;
  const address = new URL(loader.basePath + loginVersionFile(), location.href);
  try {
    return (await fetch(address, { method: 'HEAD', cache: 'no-store' })).status === 404;
  } catch {
    return false;
  }
}
