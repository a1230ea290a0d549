import { Component, signal } from '@angular/core';
import { VynInput, VynSearch } from '@design-system';

@Component({
  selector: 'care-fields-section',
  imports: [VynInput, VynSearch],
  template: `
    <div class="examples">
      <vyn-input label="Name des WLAN" required placeholder="Höchstens 32 Zeichen" />
      <vyn-input label="Neuer Name" value="Bergblick" [valid]="true" />
      <vyn-input
        label="E-Mail-Adresse"
        type="email"
        value="anna.muster@mail"
        [valid]="false"
        validationMessage="Bitte geben Sie eine gültige E-Mail-Adresse ein."
      />
      <vyn-input label="Kundennummer" value="9100000001" disabled />
      <vyn-input label="Anzahl" type="number" value="2" min="1" max="5" />
      <vyn-input label="Mitteilung" type="textarea" />
      <vyn-input label="Umzugsdatum" type="date" [value]="date()" [changeCallback]="setDate" />
      <p>Umzug am {{ date() }}</p>
      <vyn-search role="search" placeholder="Name, Nummer usw." value="079" />
    </div>
  `,
})
export default class FieldsSection {
  protected readonly date = signal('05.11.2021');
  protected readonly setDate = (date: string) => this.date.set(date);
}
