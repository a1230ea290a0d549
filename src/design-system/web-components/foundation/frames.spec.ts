import { inside, place } from './place.testing';

it('goes on drawing after a frame was asked for under a clock that has been put away', async () => {
  const icon = await place<{ srHint: string }>('<vyn-icon></vyn-icon>');

  vi.useFakeTimers();
  icon.srHint = 'Löschen';
  vi.useRealTimers();

  await vi.waitFor(() => expect(inside(icon, '.sr-only').textContent).toBe('Löschen'));
});
