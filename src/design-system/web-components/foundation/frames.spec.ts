import { inside, place } from './place.testing';

it('goes on drawing after a frame was asked for under a clock that has been put away', async () => {
  const spinner = await place<{ srHint: string }>('<vyn-loading-spinner></vyn-loading-spinner>');

  vi.useFakeTimers();
  spinner.srHint = 'Lädt';
  vi.useRealTimers();

  await vi.waitFor(() => expect(inside(spinner, '.sr-only').textContent).toBe('Lädt'));
});
