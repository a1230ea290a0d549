import { inside, place } from '../foundation/place.testing';
import { toSegments } from './segments';

it.each([
  { values: [60, 40], gap: 3, widths: [57.319, 37.212], rotations: [10.743, 226.743] },
  { values: [98, 2], gap: 3, widths: [94.531, 0], rotations: [10.743, 360] },
  { values: [30, 70], gap: 0, widths: [30.159, 70.372], rotations: [0, 108] },
  { values: [0, 0], gap: 0, widths: [0, 0], rotations: [0, 0] },
])('lays out $values with a gap of $gap', ({ values, gap, widths, rotations }) => {
  expect(toSegments(values, gap)).toEqual(
    widths.map((width, index) => ({ width: expect.closeTo(width), rotation: expect.closeTo(rotations[index]) })),
  );
});

it('draws a JSON text, keeps it when the next is none, and shrinks to the first item on a track', async () => {
  const data = JSON.stringify([{ value: 1, color: 'iris', label: 'Video' }, { value: 1, color: 'mud' }, { value: 1 }]);
  const chart = await place('<vyn-pie-chart></vyn-pie-chart>', { data, size: 'medium' });
  const strokes = () =>
    [...inside(chart, '.chart').querySelectorAll('circle')].map((arc) => arc.getAttribute('stroke'));
  expect(strokes()).toEqual(['#5944c6', null, 'rgba(0, 0, 0, .1)']);

  Object.assign(chart, { data: '[{', size: 'small' });

  await vi.waitFor(() => expect(strokes()).toEqual(['rgba(0, 0, 0, .1)', '#5944c6']));
  expect(inside(chart, '.legend.sr-only').textContent).toBe(' Video');
});
