import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { UI_HIDED_EVENT_KEY } from './UIEvents';

/** Settles when a view is hidden; at once for one that doesn't show. */
export const untilHidden = (view: string): Promise<void> =>
  gPromise<void>((done) => {
    if (!m.uiMgr.sigUICache.get(view)?.isShow()) {
      done();
      return;
    }
    const onHide = ({ typeKey }: GlobalEvents[typeof UI_HIDED_EVENT_KEY]): void => {
      if (typeKey !== view) return;
      m.gEventMgr.off(UI_HIDED_EVENT_KEY, onHide, onHide);
      done();
    };
    m.gEventMgr.on(UI_HIDED_EVENT_KEY, onHide, onHide);
  });
