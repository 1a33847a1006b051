import { beforeEach, expect, test, vi } from 'vitest';
import { commands, page } from 'vitest/browser';
import { Box, Shape, set, stage, TextInput } from '#engine';
import { frames, openStage, tap } from '../../test/stage';

let box: Box;
let input: TextInput;
let log: string[];

beforeEach(async () => {
  await openStage();
  box = stage.addChild(new Box());
  input = box.addChild(new TextInput());
  set(input, { x: 50, y: 50, width: 300, height: 60, valign: 'middle' });
  log = [];
  for (const kind of ['focus', 'blur', 'enter']) input.on(kind, () => log.push(kind), log);
  input.on('input', () => log.push(input.text), log);
});

const focus = () => tap(100, 80);

test('each edit is told, a text written by code is not', async () => {
  input.text = 'x';
  await focus();
  await commands.keys('type', 'ab');
  input.text = '';
  await commands.keys('type', 'c');
  await commands.keys('press', 'Enter');
  expect(log).toEqual(['focus', 'xa', 'xab', 'c', 'enter']);
});

test('typing replaces a number, and Enter gives the keyboard back where nobody waits for it', async () => {
  set(input, { text: '1', keyboard: 'numeric' });
  input.offAll('enter');
  await focus();
  await commands.keys('type', '25');
  await commands.keys('press', 'Enter');
  expect(log).toEqual(['focus', '2', '25', 'blur']);
});

test('Tab leads from field to field, past hidden ones', async () => {
  const hidden = box.addChild(new TextInput());
  const password = box.addChild(new Box()).addChild(new TextInput());
  hidden.visible = false;
  await focus();
  await commands.keys('press', 'Tab');
  await commands.keys('type', 'a');
  await commands.keys('press', 'Shift+Tab');
  await commands.keys('type', 'b');
  expect([input.text, hidden.text, password.text]).toEqual(['b', '', 'a']);
});

test('an input method reports once, when the player has chosen', async () => {
  await focus();
  await commands.compose(['n', 'ni', 'nih', 'nihao'], '你好');
  expect(log).toEqual(['focus', '你好']);
});

test('the key that ends an input method sends nothing, also where the browser tells of it late', async () => {
  await focus();
  const field = document.activeElement;
  field?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode: 229 }));
  field?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode: 13 }));
  expect(log).toEqual(['focus', 'enter']);
});

test('a handler may rewrite the text, and typing goes on behind it', async () => {
  const tidy = () => {
    input.text = input.text.replaceAll(' ', '').toUpperCase();
  };
  input.on('input', tidy, input);
  await focus();
  await commands.keys('type', 'a b');
  await commands.compose(['ni'], '你');
  expect(input.text).toBe('AB你');
});

test('the limit holds for an input method too, and halves no character', async () => {
  input.maxLength = 4;
  await focus();
  await commands.keys('type', 'abc');
  await commands.compose(['x'], '𠀀𠀀');
  expect(input.text).toBe('abc');
});

test('a press elsewhere takes the focus before anybody hears of it, with what was being composed', async () => {
  const send = stage.addChild(new Shape());
  set(send, { x: 400, y: 50, width: 100, height: 60 });
  send.on('down', () => log.push('down'), log);
  send.on('click', () => log.push('click'), log);
  await focus();
  await commands.compose(['ni'], null);
  expect(stage.typing).toBe(true);
  await tap(450, 80);
  expect(log).toEqual(['focus', 'ni', 'blur', 'down', 'click']);
  expect(stage.typing).toBe(false);
});

test.each([
  ['leaves the stage', () => box.remove()],
  ['is hidden', () => set(box, { visible: false })],
  ['is closed to editing', () => set(input, { editable: false })],
])('an input that %s gives the keyboard back', async (_, change) => {
  await focus();
  change();
  frames();
  await commands.keys('type', 'a');
  expect(log).toEqual(['focus', 'blur']);
  frames();
  expect(stage.host.querySelectorAll('input')).toHaveLength(0);
});

test('the on-screen keyboard covers no field and leaves the stage its size', async () => {
  const touchDevice = vi.spyOn(MediaQueryList.prototype, 'matches', 'get').mockReturnValue(true);
  const resized = vi.fn();
  stage.on('resize', resized, input);
  input.y = 1200;
  await tap(100, 1230);
  await page.viewport(750, 600);
  await vi.waitFor(() => expect(window.innerHeight).toBe(600));
  frames();
  const covered = () => stage.host.querySelector('input')?.getBoundingClientRect().bottom;
  await vi.waitFor(() => expect(covered()).toBeLessThan(600));
  input.blur();
  await page.viewport(750, 1334);
  await vi.waitFor(() => expect(window.innerHeight).toBe(1334));
  frames(30);
  await vi.waitFor(() => expect(stage.host.getBoundingClientRect().top).toBe(0));
  expect(resized).not.toHaveBeenCalled();
  touchDevice.mockRestore();
});
