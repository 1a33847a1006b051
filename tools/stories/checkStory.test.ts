import { expect, test } from 'vitest';
import { end, enter, film, hero, say } from '../../content/stories/kit/actions';
import { story } from '../../content/stories/kit/story';
import { checkStory, checkTalk } from './checkStory';

const known = { isActor: (id: number) => id === 1, cameraTracks: {}, objectTracks: {} };
const spot = { x: 0, z: 0 };

test('a story that plays has no faults', () => {
  expect(checkStory(story({}, [enter(1, spot), say(hero, '走。'), end()]), known)).toEqual([]);
});

test('what would go wrong is named', () => {
  const faulty = story({}, [enter(2, spot), film('nowhere'), say(1, '好'.repeat(31))]);
  expect(checkStory(faulty, known)).toEqual([
    'it never ends',
    'there is no actor 2',
    'there is no track "nowhere"',
    `too long: "${'好'.repeat(31)}"`,
  ]);
});

test('the mark of the speaker is no part of a line', () => {
  expect(checkTalk(`[P]${'好'.repeat(30)};走。`)).toEqual([]);
  expect(checkTalk(`走。;${'好'.repeat(31)}`)).toHaveLength(1);
});
