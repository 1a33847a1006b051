import type { Page } from 'playwright';

/** Waits until the client has drawn so many more pictures, however long the machine takes for them. */
export const framesPass = (page: Page, count: number): Promise<void> =>
  page.evaluate(
    (count) =>
      new Promise((settle) => {
        let frames = 0;
        const counter = {
          onLoop() {
            if (++frames < count) return;
            m.rtMgr.remove(counter);
            settle();
          },
        };
        m.rtMgr.add(counter);
      }),
    count,
  );
