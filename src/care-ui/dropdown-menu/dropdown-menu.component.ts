import {
  afterRenderEffect,
  Component,
  computed,
  DoCheck,
  ElementRef,
  inject,
  input,
  OnDestroy,
  output,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Select } from '@design-system';
import { TranslateService } from '@ngx-translate/core';
import { DropdownOptionModel } from './dropdown-option';

/** A choice from a list. While no option is `selected`, it asks for one, and the choice can be taken back. */
@Component({
  selector: 'care-dropdown-menu',
  template: `
    <div class="select" [attr.aria-label]="label() || placeholder()">
      <select
        #select
        tabindex="0"
        [attr.id]="selectId()"
        [multiple]="allowMultiple()"
        [disabled]="disabled()"
        (change)="reportChoice()"
      >
        @if (!hasSelection()) {
          <option value="" selected disabled>{{ placeholder() }}</option>
        }
        @for (option of entries(); track option) {
          <option [value]="option.value" [disabled]="option.disabled" [attr.selected]="option.selected ? '' : null">
            {{ option.label }}
          </option>
        }
      </select>
    </div>
  `,
  styleUrl: '../../design-system/vyn/form/select.scss',
  encapsulation: ViewEncapsulation.None, // the widget draws the elements
  host: { '[attr.id]': 'null', style: 'display: block' },
})
export class DropdownMenuComponent implements DoCheck, OnDestroy {
  readonly id = input<string | null>();
  /** The name for screen readers. Callers show their own label. */
  readonly label = input<string | null>();
  /** Entries may also be added to the bound list, or taken out of it. */
  readonly options = input.required<readonly DropdownOptionModel[]>();
  readonly allowMultiple = input<boolean | null>();
  readonly disabled = input<boolean | null>();
  /** The chosen value, null when the choice was taken back; with `allowMultiple` all chosen values. */
  readonly onItemSelect = output<string | string[] | null>();

  protected readonly entries = signal<readonly DropdownOptionModel[]>([], { equal: haveSameEntries });
  protected readonly hasSelection = computed(() => this.entries().some(({ selected }) => selected));
  protected readonly selectId = computed(() => (this.id() ? `select-number-${this.id()}` : null));
  protected readonly placeholder = toSignal(inject(TranslateService).stream('DROPDOWN.DEFAULT_OPTION'));

  private readonly select = viewChild.required<ElementRef<HTMLSelectElement>>('select');
  private widget?: Select;
  private preset: HTMLOptionElement[] = [];
  private chosen: HTMLOptionElement[] = [];

  constructor() {
    afterRenderEffect(() => {
      this.entries();
      this.placeholder();
      this.restoreChoice();
      this.widget?.reload();
      this.widget ??= new Select(this.select().nativeElement);
      this.widget._updatePlaceholder(true);
    });
    afterRenderEffect(() => {
      const disabled = !!this.disabled();
      if (this.widget) this.widget.disabled = disabled;
    });
  }

  ngDoCheck(): void {
    this.entries.set([...this.options()]);
  }

  ngOnDestroy(): void {
    this.widget?.destroy();
  }

  protected reportChoice(): void {
    this.chosen = [...this.select().nativeElement.options].filter(({ selected }) => selected);
    this.onItemSelect.emit(this.widget?.value ?? null);
  }

  /**
   * While options come and go, the browser chooses the first one. The customer's choice holds instead, or what the list
   * says once that has changed or the chosen entry is gone.
   */
  private restoreChoice(): void {
    const options = [...this.select().nativeElement.options];
    const preset = options.filter(({ defaultSelected }) => defaultSelected);
    const outdated = !haveSameEntries(preset, this.preset) || this.chosen.some((option) => !options.includes(option));
    if (outdated) this.chosen = preset;
    this.preset = preset;
    for (const option of options) option.selected = this.chosen.includes(option);
  }
}

function haveSameEntries(a: readonly unknown[], b: readonly unknown[]): boolean {
  return a.length === b.length && a.every((entry, index) => entry === b[index]);
}
