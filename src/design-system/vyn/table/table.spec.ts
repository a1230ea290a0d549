import { all, place, texts, the, usePage } from '../page.testing';
import { Table } from './table';

usePage();

function create() {
  place(`<table>
    <thead><tr><th data-type="number">Number</th><th data-type="text"><b>Text</b></th><th>Plain</th></tr></thead>
    <tbody>
      <tr><td>10</td><td>10</td></tr>
      <tr><td>9</td><td>9</td></tr>
      <tr><td data-value="100">one hundred</td><td data-value="">100</td></tr>
    </tbody></table>`);
  const table = new Table(the('table'));
  const headers = all('th');
  const order = () => texts('td + td').join();
  return { table, headers, order, marks: () => headers.map(({ className }) => className) };
}

it('sorts by the type of the pressed column, up and down in turn, until it is destroyed', () => {
  const { table, headers, order, marks } = create();

  headers[0].click();
  expect(order()).toBe('9,10,100');
  headers[0].click();
  expect([order(), marks()]).toEqual(['100,10,9', ['js-descending', '', '']]);
  headers[1].querySelector('b')?.click();
  headers[2].click();
  table.destroy();
  headers[0].click();
  expect([order(), marks()]).toEqual(['10,100,9', ['', 'js-ascending', '']]);
});

it('takes a direction and a comparer, while the mark alternates all the same', () => {
  const { table, headers, order, marks } = create();

  table.sort(headers[1], -1, (a, b) => a.length - b.length);

  expect([order(), marks()]).toEqual(['100,10,9', ['', 'js-ascending', '']]);
});

it('changes nothing when it refuses', () => {
  const { table, headers, order, marks } = create();

  expect(() => table.sort(headers[0], 2)).toThrow("'direction' with value '2' must be either -1, 1 or undefined");
  expect(() => table.sort(document.querySelector('td'))).toThrow('must be a valid column header node');
  expect([order(), marks()]).toEqual(['10,9,100', ['', '', '']]);
});
