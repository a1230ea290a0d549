import { Component, computed, ElementRef, inject, input, output, signal, untracked } from '@angular/core';
import {
  CallForwardingCaseModel,
  CallForwardingCaseName,
  createPhoneNumberModel,
  getConfiguredCases,
  injectFocusAfterRender,
  QuickActionModel,
} from '@care-core';
import { CloseIconComponent, FadeAndHeightComponent, FieldHintComponent } from '@care-ui';
import { AriaSetFocusOnInitDirective, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { CASE_LABELS } from '../case-labels';
import { createForm, mapFormToCallForwardingCases } from './call-forwarding-config-form';
import { CallForwardingQuickActionComponent } from './call-forwarding-quick-action.component';
import { CheckboxVoxiloOptionComponent } from './checkbox-voxilo-option.component';
import { VoxiloOptionComponent } from './voxilo-option.component';

export interface CallForwardingChange {
  cases: CallForwardingCaseModel[];
  quickActionChecked: boolean;
}

/**
 * All calls to one target, or in advanced mode each case to its own. Its card does the saving: the form may be closed
 * before the answer comes.
 */
@Component({
  selector: 'care-call-forwarding-config',
  imports: [
    AriaSetFocusOnInitDirective,
    CallForwardingQuickActionComponent,
    CheckboxVoxiloOptionComponent,
    CloseIconComponent,
    FadeAndHeightComponent,
    FieldHintComponent,
    TrackingDirective,
    TranslatePipe,
    VoxiloOptionComponent,
  ],
  templateUrl: './mobile-call-forwarding-config.component.html',
  styleUrl: './mobile-call-forwarding-config.component.scss',
})
export class MobileCallForwardingConfigComponent {
  readonly phoneNumber = input.required<string>();
  /** One of each name. */
  readonly callForwardingCases = input.required<CallForwardingCaseModel[]>();
  readonly quickActionModel = input.required<QuickActionModel>();
  readonly onSave = output<CallForwardingChange>();
  readonly onCloseConfig = output<void>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly focusAfterRender = injectFocusAfterRender();

  protected readonly CASE_LABELS = CASE_LABELS;
  protected readonly conditionalCases = [
    { name: CallForwardingCaseName.BUSY, descriptionKey: 'VOXILO.OCCUPIED.DESCRIPTION' },
    { name: CallForwardingCaseName.NOREPLY, descriptionKey: 'VOXILO.NO_ANSWER.DESCRIPTION' },
    { name: CallForwardingCaseName.NOTREACHABLE, descriptionKey: 'VOXILO.UNAVAILABLE.DESCRIPTION' },
  ];

  /** Built once, from the first inputs. */
  protected readonly form = computed(() =>
    untracked(() =>
      createForm(
        this.callForwardingCases(),
        this.quickActionModel().isVisible,
        createPhoneNumberModel(this.phoneNumber()),
      ),
    ),
  );

  /** Unset until the customer changes the mode. */
  protected readonly wantsAdvanced = signal<boolean | undefined>(undefined);
  protected readonly isAdvancedConfigurationShown = computed(
    () =>
      this.wantsAdvanced() ??
      getConfiguredCases(this.callForwardingCases()).some(({ name }) => name !== CallForwardingCaseName.UNCONDITIONAL),
  );

  /** Said once the customer wants to save, until a box is ticked. */
  protected readonly asksForCase = signal(false);

  protected isCaseMissing(): boolean {
    const { controls } = this.form();
    return (
      this.isAdvancedConfigurationShown() &&
      !this.conditionalCases.some(({ name }) => controls[name].controls.isCaseActive.value)
    );
  }

  protected switchConfigView(): void {
    if (this.form().invalid) this.showErrors();
    else this.wantsAdvanced.set(!this.isAdvancedConfigurationShown());
  }

  protected onSaveAndActivate(event: Event): void {
    event.preventDefault();
    if (this.form().invalid) return this.showErrors();
    this.asksForCase.set(this.isCaseMissing());
    if (this.asksForCase()) return;

    const value = this.form().getRawValue();
    this.onSave.emit({
      cases: mapFormToCallForwardingCases(value, this.callForwardingCases(), !this.isAdvancedConfigurationShown()),
      quickActionChecked: value.quickActionChecked,
    });
  }

  /** The form is longer than a phone's screen: the wrong number may stand far above the button. */
  private showErrors(): void {
    this.form().markAllAsTouched();
    this.focusAfterRender(() => this.element.querySelector<HTMLElement>('input.number.invalid') ?? undefined);
  }
}
