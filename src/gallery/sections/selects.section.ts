import { Component, signal } from '@angular/core';
import { DropdownMenuComponent, DropdownOptionModel } from '@care-ui';
import { VynSelect, VynSelectOptgroup, VynSelectOption } from '@design-system';

@Component({
  selector: 'care-selects-section',
  imports: [DropdownMenuComponent, VynSelect, VynSelectOptgroup, VynSelectOption],
  template: `
    <div class="examples">
      <h3>Dropdown menu</h3>
      <care-dropdown-menu label="Rufnummer" [options]="numbers" (onItemSelect)="report($event)" />
      <care-dropdown-menu
        label="Vorlagen"
        [options]="templates"
        [allowMultiple]="true"
        (onItemSelect)="report($event)"
      />
      <care-dropdown-menu label="Gesperrte Rufnummer" [options]="numbers" [disabled]="true" />
      <p>Reported: {{ reported() }}</p>
    </div>
    <div class="examples">
      <h3>Select</h3>
      @for (select of selects; track select.label) {
        <vyn-select
          placeholder="Bitte wählen"
          [label]="select.label"
          [multiple]="!!select.multiple"
          [keyboardBehavior]="select.typing ?? 'focus'"
          [required]="!!select.error"
          [valid]="select.error ? false : undefined"
          [validationMessage]="select.error"
          [loading]="!!select.loading"
          [disabled]="!!select.disabled"
          [changeCallback]="report"
        >
          @for (region of regions; track region.name) {
            <vyn-select-optgroup [name]="region.name">
              @for (town of region.towns; track town) {
                <vyn-select-option [value]="town" [disabled]="town === 'Biel'">{{ town }}</vyn-select-option>
              }
            </vyn-select-optgroup>
          }
        </vyn-select>
      }
    </div>
  `,
})
export default class SelectsSection {
  protected readonly numbers: DropdownOptionModel[] = [
    { value: '1', label: '079 000 00 01', selected: true },
    { value: '2', label: '079 000 00 02', disabled: true },
    { value: '3', label: '079 000 00 03' },
  ];
  protected readonly templates = [
    'Sport',
    'Kinder',
    '<b>Meine</b> Sender',
    'Filme, Serien und Dokumentationen in HD',
  ].map((label) => ({ value: label, label }));
  protected readonly selects = [
    { label: 'Wohnort' },
    { label: 'Lieblingsorte', multiple: true, typing: 'filter' as const },
    { label: 'Ort suchen', typing: 'autocomplete' as const },
    { label: 'Lieferort', error: 'Bitte wählen Sie einen Ort.' },
    { label: 'Wird geladen', loading: true },
    { label: 'Nicht wählbar', disabled: true },
  ];
  protected readonly regions = [
    { name: 'Mittelland', towns: ['Bern', 'Biel', 'Münchenbuchsee bei Bern, Ortsteil Hofwil'] },
    { name: 'Zentralschweiz', towns: ['Luzern', 'Zug'] },
  ];

  protected readonly reported = signal('nothing');
  protected readonly report = (choice: unknown) => this.reported.set(JSON.stringify(choice));
}
