import { fitList } from './list-position';

it.each([
  { top: 100, below: 324, direction: 'bottom', maxHeight: '' },
  { top: 500, below: 100, direction: 'top', maxHeight: '' },
  { top: 150, below: 100, direction: 'top', maxHeight: '126px' },
  { top: 100, below: 100, direction: 'bottom', maxHeight: '76px' },
  { top: 100, below: 400, limit: '300', direction: 'bottom', maxHeight: '300px' },
  { top: 100, below: 400, limit: '20em', direction: 'bottom', maxHeight: '20em' },
  { top: 340, below: 100, pageTop: 50, direction: 'top', maxHeight: '266px' },
])(
  'opens a list of 300 px with $top above and $below below to the $direction',
  ({ top, below, limit, pageTop = 0, ...expected }) => {
    const page = document.body.appendChild(document.createElement('div'));
    onTestFinished(() => page.remove());
    const select = page.appendChild(document.createElement('div'));
    page.style.overflowY = 'auto';
    vi.spyOn(page, 'getBoundingClientRect').mockReturnValue({ top: pageTop, bottom: window.innerHeight } as DOMRect);
    const [list, header] = [document.createElement('div'), document.createElement('div')];
    vi.spyOn(list, 'offsetHeight', 'get').mockReturnValue(300);
    vi.spyOn(header, 'getBoundingClientRect').mockReturnValue({ top, bottom: window.innerHeight - below } as DOMRect);

    const direction = fitList(select, list, header, limit);

    expect({ direction, maxHeight: list.style.maxHeight }).toEqual(expected);
  },
);
