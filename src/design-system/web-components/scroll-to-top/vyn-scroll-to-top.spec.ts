import { place } from '../foundation/place.testing';

function scrollWindowTo(offset: number): void {
  vi.stubGlobal('scrollY', offset);
  window.dispatchEvent(new Event('scroll'));
}

afterEach(() => vi.unstubAllGlobals());

it('is there beyond one height of the window, and leads to the top', async () => {
  const scrollTo = vi.fn();
  vi.stubGlobal('scrollTo', scrollTo);
  const button = await place('<vyn-scroll-to-top></vyn-scroll-to-top>');

  scrollWindowTo(innerHeight + 1);
  expect(button.style).toMatchObject({ display: 'block', position: 'fixed', opacity: '1' });
  button.click();
  expect(scrollTo).toHaveBeenCalledExactlyOnceWith({ top: 0, behavior: 'smooth' });

  scrollWindowTo(innerHeight);
  await vi.waitFor(() => expect(button.style.display).toBe('none'));
});
