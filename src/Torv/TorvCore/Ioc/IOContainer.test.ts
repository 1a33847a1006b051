/*
 * Checks that an injected field holds one object of the registered class.
 */
import { expect, it } from 'vitest';
import { Inject, Injectable } from './IOContainer';

it('shares one injected object between all instances', () => {
  // Registration must come first: `Inject` fetches the object while `Guide` is being defined.
  @Injectable()
  class Locator {}

  class Guide {
    @Inject(Locator) readonly locator!: Locator;
  }

  expect(new Guide().locator).toBeInstanceOf(Locator);
  expect(new Guide().locator).toBe(new Guide().locator);
});
