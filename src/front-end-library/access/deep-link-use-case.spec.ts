/*
 * Counts the deep links, then counts them again with duplicate values dropped.
 */
import { DeepLinkUseCase } from './deep-link-use-case';

it('leads each deep link to a card of its own', () => {
  const useCases = Object.values(DeepLinkUseCase);

  expect(useCases).toHaveLength(41);
  expect(new Set(useCases).size).toBe(41);
});
