import { expect, test } from 'vitest';
import { Image, Label } from '#engine';
import { frames, openStage } from '../../../../test/stage';
import { DialogueTeller } from './DialogueTeller';

test('shows who speaks, types what he says, and knows when all is said', async () => {
  await openStage();
  const parts = { me: new Image(), other: new Image(), name: new Label(), words: new Label() };
  const teller = new DialogueTeller(parts, {
    meBodyPic: '',
    npcBodyPic: '',
    dialogueStrs: ['Soup?', '[P]Yes.'],
    playerName: 'Lin',
    npcName: 'Cook',
    taskId: 1,
  });
  const shown = () => [parts.name.text, parts.words.text, parts.me.visible, parts.other.visible];

  expect(teller.next()).toBe(true);
  expect(shown()).toEqual(['Cook', 'S', false, true]);
  expect(teller.finish()).toBe(true);
  expect(shown()).toEqual(['Cook', 'Soup?', false, true]);
  expect(teller.finish()).toBe(false);

  expect(teller.next()).toBe(true);
  frames(10, 100);
  expect(shown()).toEqual(['Lin', 'Yes.', true, false]);
  expect([teller.finish(), teller.next()]).toEqual([false, false]);
});
