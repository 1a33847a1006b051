/*
 * Sets up the data and the connection for the core measurements inside a page. Messages are
 * compared with JSON, and table rows with JSON.parse, on the same content. The requests go to a
 * local socket server whose port comes with the page's address.
 */
import { vorlane_pt } from '#messages';
import { type StoredRows, TableRows } from '#src/Bus/Store/TableRows';
import { CalMapTrans } from '#src/Its/CalMapTrans';
import { LWSNet } from '#src/Torv/TorvEngine/Net/LWSNet';
import { repeat } from '../measure';

const attributes = [1, 2, 3].map((attr_id) => ({ attr_id, attr_val: attr_id * 137 }));
const bag = {
  bag_msg: Array.from({ length: 200 }, (_, i) => ({
    id: 7_000_000 + i,
    base_id: 200_001 + i,
    num: (i * 7) % 99,
    valid_time: 0,
    score: i * 31,
    refine_attr: attributes,
    high_arr: attributes,
  })),
};

const cells = Object.keys(CalMapTrans.cfg_item ?? {});
/**
 * Every third cell is text, the others are numbers: the row under key 3 holds 2 * 4 = 8 in cell 4,
 * and a text in cell 3.
 */
const stored: StoredRows = Object.fromEntries(
  Array.from({ length: 5000 }, (_, id) => [
    id + 1,
    Object.fromEntries(cells.map((key, i) => [key, i % 3 ? id * i : `item ${id} ${key}`])),
  ]),
);
const storedText = JSON.stringify(stored);

const net = new LWSNet({
  10000005: { id: 10000005, encoder: vorlane_pt.Cs_10000005, decoder: vorlane_pt.Sc_10000005 },
});
const { port } = Object.fromEntries(new URLSearchParams(location.search));
// Until the socket is open no measurements are set, and Bench.open waits for those.
await new Promise((opened) => net.connect('127.0.0.1', port, opened));

window.measurements = {
  bagAsMessage: () =>
    repeat(500, () => vorlane_pt.Sc_10030001.decode(vorlane_pt.Sc_10030001.encode(bag).finish())),
  bagAsJson: () => repeat(500, () => JSON.parse(JSON.stringify(bag))),
  // A new TableRows for each step, so that none finds rows read by the step before.
  firstRead: () => repeat(20, () => new TableRows('cfg_item', stored).rows),
  parse: () => repeat(20, () => JSON.parse(storedText)),
  requests: async () => {
    const count = 10_000;
    for (let i = 0; i < count; i += 100) {
      // At most 100 requests are open at a time; the next hundred waits for all the answers.
      const answers = Array.from(
        { length: 100 },
        () => new Promise((heard) => net.request(10000005, { id: 0 }, heard)),
      );
      await Promise.all(answers);
    }
    return count;
  },
};
