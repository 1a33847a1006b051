import type { HeardId, ReceivedOn } from './INet';
import { NetReturnCode } from './NetReturnCode';
import { resultCode } from './resultCode';

/** Hears what the server tells by itself, from now on; returns what ends it. A push that reports a fault is left out. */
export function hear<Id extends HeardId>(id: Id, heard: (push: ReceivedOn<Id>) => void): () => void {
  return m.netMgr.on(id, ({ data }) => {
    if (data && resultCode(data) === NetReturnCode.SUCCES) heard(data);
  });
}
