/*
 * Checks the bar with all its parts and with none, by setting its properties and reading the text
 * and width that result.
 */
import { place, the, usePage } from '../page.testing';
import { LoaderBar } from './loader-bar';

usePage();

it('shows name, size and progress together, as text', () => {
  const bar = new LoaderBar(
    place(
      '<div><i class="indicator"></i><p class="detail"><b class="name"></b><b class="progress"><b class="file-size"></b></b></p></div>',
    ),
  );
  // The size starts inside the percentage and must outlive the text written there. 0.125 is
  // rounded to 13% as text, while the width keeps 12.5%.
  Object.assign(bar, { filename: '<img>.pdf ', fileSize: ' 2 MB', progress: 0.125 });

  expect([bar.innerText, the('.indicator').style.width]).toEqual(['<img>.pdf 13% 2 MB', '12.5%']);
});

it('fills itself when it has no parts, and refuses a name', () => {
  const bar = new LoaderBar(place('<div></div>'));
  bar.progress = 0.5;

  expect([bar.element.style.width, bar.filename]).toEqual(['50%', undefined]);
  expect(() => (bar.filename = 'a')).toThrow('Cannot set the filename, missing detail element');
});
