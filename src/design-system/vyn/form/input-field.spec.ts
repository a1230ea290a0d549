/*
 * Covers the marks an input gets for being filled or wrong, and the calendar that its parent's
 * class brings. The date tests go through the real calendar and destroy the field afterwards,
 * since the calendar is an element in the page.
 */
import { place, the, usePage } from '../page.testing';
import { InputField } from './input-field';

usePage();

const input = () => the<HTMLInputElement>('input');

it('marks a password that the browser has filled in, until it is emptied', () => {
  place('<div><input type="password"></div>');
  new InputField(input());

  // A plain event has no `animationName`, so it is assigned. The value stays empty, which shows
  // that the animation alone sets the mark.
  input().dispatchEvent(Object.assign(new Event('animationstart'), { animationName: 'onAutoFillStart' }));
  expect(input().className).toBe('is-fixed');
  input().dispatchEvent(new Event('input'));
  expect(input().className).toBe('');
});

it('shows one error at a time, as markup', () => {
  const container = place('<div><input></div>');
  const field = new InputField(input());

  field.showError('First');
  field.showError('<b>Second</b>');
  // The exact text proves that the second message replaced the first and that its tags were
  // parsed.
  expect([container.textContent, input().className]).toEqual(['Second', 'invalid']);
  field.showError('');
  expect([container.children.length, input().className]).toEqual([1, '']);
});

it.each([
  ['{"dateFormat":"Y/m/d"}', /^\d{4}\/\d\d\/\d\d$/, 0],
  ['{broken', /^\d\d\.\d\d\.\d{4}$/, 1],
])('writes dates by the options %s', (options, written, warnings) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  place(`<div class="flatpickr" data-options='${options}'><input data-input></div>`);
  const field = new InputField(input());

  the('.flatpickr-day.today').click();
  expect(input().value).toMatch(written);
  expect(warn).toHaveBeenCalledTimes(warnings);
  field.destroy();
  expect(document.querySelector('.flatpickr-calendar')).toBeNull();
});

it.each([
  ['28.2.2026', '28.02.2026'],
  ['31.02.2026', ''],
  ['28.2.', `28.02.${new Date().getFullYear()}`],
])('takes the typed %s for "%s"', (typed, date) => {
  place('<div class="flatpickr"><input data-input></div>');
  const field = new InputField(input());

  input().value = typed;
  input().dispatchEvent(new Event('blur'));

  expect(input().value).toBe(date);
  field.destroy();
});
