import type { Location } from '#src/Bus/Bag/Inventory';

/**
 * Offers what players do to the client most often. It runs in a page that plays already, and knows nothing but the
 * client's globals.
 */
export async function offerFigures(): Promise<void> {
  const bag: Location.bag = 1;
  const { drawFrame, goOn, letPass, openView } = await play;
  const items = [...m.st.getAllItem().keys()];
  const [like] = [...(m.bag_m.bagNumByIdMap?.values() ?? [])];
  /** So many stacks in the bag, all of them others than before. */
  const take = (count: number, num: number): void => {
    const goods = Array.from({ length: count }, (_, i) =>
      Object.assign(Object.create(like ?? null), {
        id: i + 1,
        base_id: Number(items[i % items.length]),
        num,
      }),
    );
    m.bag_m.gainAllItems(goods, bag);
  };
  const repeat = (steps: number, step: (index: number) => void): number => {
    for (let i = 0; i < steps; i++) step(i);
    return steps;
  };
  const [task] = m.st.table.cfg_missionDaily?.rows.values() ?? [];

  window.measurements = {
    rest: () => repeat(60, drawFrame),
    /** One more of something in the bag. */
    gain: () =>
      repeat(60, (i) => {
        take(1, 1 + (i % 2));
        drawFrame();
      }),
    /** As much news as a bag can bring. */
    fill: () =>
      repeat(10, (i) => {
        take(1000, 1 + (i % 2));
        drawFrame();
      }),
    /** A daily task has moved on. */
    task: () =>
      repeat(30, (i) => {
        m.dailyTask_m.updataDailyTaskData(task?.mis_id ?? 0, i);
        drawFrame();
      }),
    /** From one page of the genes to the next. */
    visits: async () => {
      for (let i = 0; i < 5; i++) {
        await m.gene_m.showGeneUnlock();
        drawFrame();
        await m.gene_m.showGeneStrong();
        drawFrame();
      }
      return 10;
    },
  };
  window.visit = async (view) => {
    goOn();
    await openView(view);
    letPass(2000);
  };
}

declare global {
  interface Window {
    /** Opens a view, and lets its movements come to their end. */
    visit(view: string): Promise<void>;
  }
}
