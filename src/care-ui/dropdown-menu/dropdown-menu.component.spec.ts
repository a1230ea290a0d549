import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { DropdownMenuComponent } from './dropdown-menu.component';
import { DropdownOptionModel } from './dropdown-option';

@Component({
  imports: [DropdownMenuComponent],
  template: `
    <care-dropdown-menu
      id="1"
      [options]="options()"
      [allowMultiple]="multiple"
      [disabled]="disabled()"
      (onItemSelect)="reported.push($event)"
    />
  `,
})
class FormComponent {
  readonly options = signal<DropdownOptionModel[]>([], { equal: () => false });
  readonly disabled = signal(false);
  readonly reported: unknown[] = [];
  multiple = false;
}

const entries = (selected?: string) =>
  ['Alpha', 'Beta'].map((label) => ({ value: label.toLowerCase(), label, selected: label === selected }));

async function create(options: DropdownOptionModel[], multiple = false) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const translate = TestBed.inject(TranslateService);
  translate.setTranslation('en', { DROPDOWN: { DEFAULT_OPTION: 'Please select' } });
  translate.use('en');
  const fixture = TestBed.createComponent(FormComponent);
  const form = fixture.componentInstance;
  form.options.set(options);
  form.multiple = multiple;
  await fixture.whenStable();

  const page: HTMLElement = fixture.nativeElement;
  const items = () => [...page.querySelectorAll<HTMLElement>('[role="option"]')];
  return {
    fixture,
    form,
    items,
    shown: () => page.querySelector('#select-number-1 .select__placeholder')?.textContent,
    choose(label: string) {
      items().forEach((item) => item.textContent === label && item.click());
      document.body.click(); // closes the list: only then the next choice counts
    },
  };
}

describe('care-dropdown-menu', () => {
  it.each([
    { clicks: [], reported: [], shown: 'Please select' },
    { clicks: ['Beta', 'Beta'], reported: ['beta', null], shown: 'Please select' },
    { selected: 'Beta', clicks: ['Beta'], reported: [], shown: 'Beta' },
    { selected: 'Beta', clicks: ['Alpha'], reported: ['alpha'], shown: 'Alpha' },
    { multiple: true, clicks: ['Beta', 'Alpha'], reported: [['beta'], ['alpha', 'beta']], shown: 'Alpha, Beta' },
  ])('reports $reported after $clicks', async ({ selected, multiple, clicks, ...expected }) => {
    const { form, choose, shown } = await create(entries(selected), multiple);

    clicks.forEach(choose);

    expect({ reported: form.reported, shown: shown() }).toEqual(expected);
  });

  it('follows entries that are added to the bound list, and a new list', async () => {
    const options: DropdownOptionModel[] = [];
    const { fixture, form, items, shown } = await create(options);

    options.push(...entries('Beta'), { value: 'c', label: '<img src="x">' });
    form.options.set(options);
    await fixture.whenStable();
    expect(items().map((item) => item.textContent)).toEqual(['Alpha', 'Beta', '<img src="x">']);
    expect(shown()).toBe('Beta');

    form.options.set(entries());
    await fixture.whenStable();
    expect(shown()).toBe('Please select');
    expect(form.reported).toEqual([]);
  });

  it('keeps the choice as long as its entry is in the list', async () => {
    const [alpha, beta] = entries();
    const { fixture, form, choose, shown } = await create([beta]);
    choose('Beta');

    form.options.set([alpha, beta]);
    await fixture.whenStable();
    expect(shown()).toBe('Beta');

    form.options.set([alpha]);
    await fixture.whenStable();
    expect(shown()).toBe('Please select');
  });

  it('reacts to nothing while it is disabled', async () => {
    const { fixture, form, choose } = await create(entries());

    for (const disabled of [true, false]) {
      form.disabled.set(disabled);
      await fixture.whenStable();
      choose(disabled ? 'Alpha' : 'Beta');
    }

    expect(form.reported).toEqual(['beta']);
  });
});
