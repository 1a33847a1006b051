import { beforeEach, expect, test } from 'vitest';
import { Box, Label } from '#engine';
import { openStage } from '../../test/stage';

beforeEach(openStage);

test('the box around a label has the new width in the next statement', () => {
  const box = new Box();
  const label = box.addChild(new Label());
  label.text = 'abc';
  const { width } = box;
  expect(width).toBeGreaterThan(20);
  label.text = 'abcabc';
  expect(box.width).toBeCloseTo(width * 2);
});
