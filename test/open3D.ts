import { YD3Mgr } from '../src/Bus/D3/YD3Mgr';
import { TorvApp } from '../src/Torv/TorvCore/TorvApp';
import { openViews } from './views';

/** An empty stage with its layers, and the 3D manager. */
export async function open3D(): Promise<void> {
  await openViews();
  Object.assign(m, { yd3Mgr: new YD3Mgr(new TorvApp()), setting_m: { receiveShadow: true } });
}
