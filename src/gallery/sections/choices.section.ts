import { Component, signal } from '@angular/core';
import { VynInputGroup, VynInputItem } from '@design-system';

@Component({
  selector: 'care-choices-section',
  imports: [VynInputGroup, VynInputItem],
  template: `
    <div class="examples">
      <vyn-input-group label="Umleiten" [changeCallback]="choose">
        @for (option of options; track option) {
          <vyn-input-item [value]="option" [checked]="option === chosen()" [disabled]="!!option.disabled">
            {{ option.name }}
            @if (option.description) {
              <span slot="description">{{ option.description }}</span>
            }
          </vyn-input-item>
        }
      </vyn-input-group>
      <p>Gewählt: {{ chosen().name }}</p>
      <button type="button" class="button button--link" (click)="chosen.set(options[0])">Zurücksetzen</button>
      <div>
        <vyn-input-item type="checkbox" checked>Rechnung per E-Mail</vyn-input-item>
        <vyn-input-item type="checkbox">Rechnung per Post</vyn-input-item>
        <vyn-input-item type="checkbox" required [valid]="false" validationMessage="Bitte bestätigen Sie.">
          Ich habe verstanden, dass alle Nachrichten gelöscht werden.
        </vyn-input-item>
      </div>
      <vyn-input-group theme="container" label="Sperre">
        <vyn-input-item checked>Alle sperren</vyn-input-item>
        <vyn-input-item>Einzeln wählen</vyn-input-item>
        <vyn-input-item disabled>Alle erlauben</vyn-input-item>
      </vyn-input-group>
      <vyn-input-group theme="container" label="Gerät" inline>
        <vyn-input-item iconName="icon-smartphone" checked>Handy</vyn-input-item>
        <vyn-input-item iconName="icon-tablet">Tablet <span slot="description">Nur Daten</span></vyn-input-item>
      </vyn-input-group>
    </div>
  `,
})
export default class ChoicesSection {
  protected readonly options = [
    { name: 'Alle Anrufe' },
    { name: 'Nur aus dem Ausland', disabled: true },
    { name: 'Nur wenn besetzt', description: 'Nach 20 Sekunden an VOXILO' },
  ];
  protected readonly chosen = signal(this.options[0]);
  protected readonly choose = ([option]: typeof this.options) => this.chosen.set(option);
}
