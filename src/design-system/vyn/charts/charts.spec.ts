/*
 * Builds small pieces of markup, lets the charts draw into them and reads the result back from the
 * page. Most checks compare texts, classes and sizes as a user or a screen reader would meet them,
 * and the expected numbers follow from the scales and minimums of the charts.
 */
import { all, place, texts, usePage } from '../page.testing';
import { BarChartHorizontal } from './bar-chart-horizontal';
import { BarChartVertical } from './bar-chart-vertical';
import { PieChart } from './pie-chart';

usePage();

/**
 * Titles run from a to c, so more than three values would leave an item without one.
 */
const items = (...values: number[]) => values.map((value, index) => ({ title: 'abc'[index], value, color: 'iris' }));

describe('the pie', () => {
  const markup = (attributes = '', data = '') => `<div data-unit="GB" ${attributes}>${data}<div class="js-chart"></div>
    <p class="meta"><b class="title"></b><b class="subtitle"></b></p><ul class="js-legend"></ul></div>`;

  it('draws small items at three percent, and names each segment by its true share', () => {
    new PieChart(place(markup()), items(1, 1, 98));

    const arcs = all('circle').map((circle) => parseFloat(circle.getAttribute('stroke-dasharray') ?? ''));
    // The two shares of 0.01 rise by 0.02 each, and the large one pays for both: 0.98 becomes
    // 0.94. The 3 is the gap taken off each arc.
    expect(arcs).toEqual([0.03, 0.03, 0.94].map((share) => expect.closeTo(share * 32 * Math.PI - 3)));
    // Turns the two ids of the attribute into one selector, such as #title-1, #desc-1.
    const name = (svg: Element) => texts(`#${svg.getAttribute('aria-labelledby')?.replace(' ', ', #')}`).join(', ');
    expect(all('svg').map(name).slice(1)).toEqual(['Pie chart segment 1%, b: 1', 'Pie chart segment 98%, c: 98']);
    expect(texts('.meta b')).toEqual(['98 GB', 'c']);
  });

  it.each([
    { attributes: '', legend: [] },
    { attributes: 'data-always-show-legend', legend: ['<img>'] },
  ])('shows one item of the page as text, with the legend $legend', ({ attributes, legend }) => {
    // If the title were inserted as markup, there would be a picture in the page and no text to
    // find.
    new PieChart(place(markup(attributes, '<i class="js-data" data-value="2" data-color="#123">&lt;img></i>')));

    expect([texts('li'), texts('.subtitle'), all('circle[stroke="#123"]').length]).toEqual([legend, ['<img>'], 1]);
  });

  it('refuses a title that is no text', () => {
    // The item before it matters: a single item would skip the legend, and with it the check of
    // the title.
    const data = [...items(1), { title: 7 as never, value: 1 }];

    expect(() => new PieChart(place(markup()), data)).toThrow('Expected HTML string');
  });
});

describe('the horizontal bar', () => {
  // The legend lies outside the chart and already holds a foreign entry, which has to survive.
  const markup = (variant: string) => `<div class="bar-chart-horizontal--${variant}" data-unit="GB" data-max="10"
    data-precision="1" data-legend="ul"><p class="detail-right"></p><p class="detail-bottom"></p>
    <div class="bar-chart__progress"></div></div><ul><li>other</li></ul>`;

  it.each([
    { variant: 'normal', values: [2.5, 0, 1], figures: ['2.5 GB.0 GB', ''], legend: ['other', 'a', 'b'] },
    { variant: 'unlimited', values: [3], figures: ['+3.0 GB', ''], legend: ['other'] },
    { variant: 'unlimited', values: [3, 4], figures: ['+4.0 GB', ''], legend: ['other'] },
    { variant: 'limited', values: [2.6], figures: ['', '310.0 GB'], legend: ['other'] },
  ])('reads $figures when it is $variant with $values', ({ variant, values, figures, legend }) => {
    // The second update shows that drawing again replaces figures and entries instead of doubling
    // them.
    new BarChartHorizontal(place(markup(variant)), items(...values)).update();
    // Just past the 500 ms of a step, so that the counting figure has come to its end: 310.0 is a
    // 3 followed by 10.0.
    vi.advanceTimersByTime(520);

    expect([texts('p'), texts('li')]).toEqual([figures, legend]);
  });

  it('draws two parts, lists all in the tooltip, and takes only its own away', () => {
    const chart = new BarChartHorizontal(place(markup('normal')), items(2.5, 5, 1));
    // The third item has no part, yet the tooltip below names it.
    expect(all('.indicator-wrapper').map(({ style }) => style.width)).toEqual(['25%', '50%']);
    expect(all('.tooltip')[0].getAttribute('aria-label')).toBe('a: 2.5 GB\nb: 5 GB\nc: 1 GB');

    chart.destroy();
    expect([all('.indicator, .value'), texts('li')]).toEqual([[], ['other']]);
  });
});

it('stacks the vertical bars by category, with tooltips that open towards the middle', () => {
  const element = place(`<div data-unit="GB"><div class="js-data-list">
    <i class="js-category" data-color="iris">Video</i><i class="js-category" data-color="pink">Music</i>
    <i class="js-data" data-value="10,20" data-class="past">May</i><i class="js-data" data-value="0">June</i>
    </div><ul class="js-chart"></ul><ul class="bar-chart__legend"></ul></div>`);
  // The scale needs a known height: 200 px over the default maximum of 100 makes 2 px per unit. It
  // must be set before the constructor draws.
  vi.spyOn(all('.js-chart')[0], 'offsetHeight', 'get').mockReturnValue(200);

  new BarChartVertical(element);

  // The second class is the colour of a bar, or the mark of an empty one. June has one value and
  // therefore one bar.
  const bars = all('.indicator').map(({ classList, style }) => `${classList[1]} ${style.height}`);
  expect(bars).toEqual(['iris 20px', 'pink 40px', 'empty 0px']);
  expect(all('.tooltip').map((stack) => [[...stack.classList].slice(2), stack.getAttribute('aria-label')])).toEqual([
    [['tooltip--right', 'tooltip--multiline'], 'Video: 10 GB\nMusic: 20 GB'],
    [['tooltip--left'], 'Video: 0 GB'],
  ]);
  expect(texts('.past .axis-x-label, .bar-chart__legend li')).toEqual(['May', 'Video', 'Music']);
});
