import { expect, it } from 'vitest';
import { maxChatLength } from '#src/Const/chatChannels';
import { answers, anyAnswers } from '../../content/people/answers';
import { cast } from '../../content/people/cast';
import { lines } from '../../content/people/lines';
import { ownWords } from '../../content/people/ownWords';
import { words } from '../../content/people/words';
import names from '../../content/tables/names';

it('no two lines are the same, all can be said, and each of the people has two of his own', () => {
  const own = cast.map(({ name }) => ownWords[name] ?? []);
  expect(own.filter(({ length }) => length !== 2)).toEqual([]);
  const all = [
    ...Object.values(words).flatMap((manners) => Object.values(manners)),
    ...own,
    ...Object.values(lines),
    ...answers.map(({ say }) => say),
    anyAnswers,
  ].flat();
  expect(all.filter((line, i) => all.indexOf(line) !== i)).toEqual([]);
  expect(all.filter(({ length }) => length > maxChatLength)).toEqual([]);
});

it('newcomers are offered none of their names', () => {
  const halves = Object.values(names.cfg_nameaccount);
  const offered = new Set(
    halves.flatMap(({ name_first }) => halves.map(({ name_last }) => name_first + name_last)),
  );
  expect(cast.filter(({ name }) => offered.has(name))).toEqual([]);
});
