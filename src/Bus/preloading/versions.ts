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

/** The version file of the login part. One without a version in its name must not come from the browser's cache. */
export function loginVersionFile(): string {
  const { pubVer, pubTime } = m.env;
  if (pubVer && pubTime) return `version_login-${pubVer}-${pubTime}.json`;
  const file = 'version_login.json';
  if (!m.env.isEnv(EEnv.native)) {
    const address = `${loader.basePath}${file}?v=${Date.now()}`;
    loader.versions = { [file]: new URL(address, location.href).href };
  }
  return file;
}
