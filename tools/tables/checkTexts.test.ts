import { describe, expect, it } from 'vitest';
import type { Report } from '../build/Step';
import { checkTexts } from './checkTexts';
import { collectRows } from './collectRows';
import * as content from './content';

function listErrors(check: (report: Report) => void): string[] {
  const errors: string[] = [];
  check({ error: (where, what) => errors.push(`${where}: ${what}`), missing: () => {} });
  return errors;
}

describe('checkTexts', () => {
  const use = {
    Language: { PRICE: 1, PARTS: 2 },
    valuesOfText: { PRICE: 2 },
    entriesOfText: { PARTS: 3 },
  };
  const fitting = { 1: { zh: '{1}个{0}', us: '{1} for {0} and {0}' }, 2: { zh: '头,手,脚' } };

  it.each([
    ['texts that fit', {}, []],
    ['no text', { 1: {} }, ['cfg_language 1: PRICE has no text']],
    ['a place too few', { 1: { zh: '{0}' } }, ['cfg_language 1 zh: PRICE takes {0} {1}, but has {0}']],
    [
      'a wrong place in another language',
      { 1: { zh: '{0}{1}', us: '{1}{2}' } },
      [/^cfg_language 1 us: PRICE/],
    ],
    ['a place that nothing fills', { 2: { zh: '头{0},手,脚' } }, [/PARTS takes no values, but has {0}/]],
    ['a list too short', { 2: { zh: '头,手' } }, ['cfg_language 2 zh: PARTS is a list of 3, but has 2']],
    ['a text without a name', { 3: { zh: '?' } }, [/^cfg_language 3: /]],
  ])('names %s', (_, changed, expected) => {
    const errors = listErrors((report) => checkTexts({ ...fitting, ...changed }, use, report));
    expect(errors).toEqual(
      expected.map((line) => (line instanceof RegExp ? expect.stringMatching(line) : line)),
    );
  });

  it('finds a fitting text for every name', () => {
    const { cfg_language = {} } = collectRows(content, { error: () => {}, missing: () => {} });
    expect(listErrors((report) => checkTexts(cfg_language, content, report))).toEqual([]);
  });
});
