import { _IdGenerator } from '@angular/cdk/a11y';
import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { getValidationClass } from '@care-core';
import { CloseIconComponent, DropdownMenuComponent, FieldHintComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { TrackerDirective, TrackingDirective } from '@front-end-library';
import { map, startWith, switchMap, timer } from 'rxjs';
import { Router } from '../../device/router';
import { getWlanProfileIds, Wlan, WlanEncryptionChange } from '../../device/wlan';
import { fromString, WlanEncryptionType } from '../../device/wlan-encryption-type';
import { injectTexts } from '../../texts/texts';
import { WlanNameComponent } from '../wlan-name.component';
import { WlanPasswordHintComponent } from './wlan-password-hint.component';
import { WlanPasswordValidators } from './wlan-password-validators';

/** Nobody is told of a difference while still typing. */
const MISMATCH_DELAY = 500;

const RULES = [
  { text: 'NUMBERS', error: 'noNumber', selector: 'password-number-hint' },
  { text: 'UPPERCASE', error: 'noUpperCase', selector: 'password-upper-case-hint' },
  { text: 'LOWERCASE', error: 'noLowerCase', selector: 'password-lower-case-hint' },
  { text: 'SPECIAL_CHARS', error: 'noSpecialChar', selector: 'password-special-char-hint' },
] as const;

@Component({
  selector: 'care-wlan-password-edit',
  imports: [
    CloseIconComponent,
    DropdownMenuComponent,
    FieldHintComponent,
    ReactiveFormsModule,
    TrackingDirective,
    WlanNameComponent,
    WlanPasswordHintComponent,
    VynIcon,
  ],
  templateUrl: './wlan-password-edit.component.html',
  styleUrl: './wlan-password-edit.component.scss',
})
export class WlanPasswordEditComponent {
  readonly wlan = input.required<Wlan>();
  readonly internetRouter = input<Router>();
  readonly onPasswordChange = output<WlanEncryptionChange>();
  readonly onCloseConfig = output<void>();

  private readonly tracker = inject(TrackerDirective).qoxTracker;
  /** An encryption that the app doesn't know could not be sent back by its name. */
  private readonly supportedTypes = computed(() =>
    (this.internetRouter()?.supportedWlanEncryptionTypes ?? []).filter((type) => type !== WlanEncryptionType.UNKNOWN),
  );
  private readonly presetType = computed(() =>
    this.supportedTypes().find((type) => type === this.wlan().encryptionType),
  );

  protected readonly t = injectTexts('WLAN_SUBPAGE.WLAN_PASSWORD');
  protected readonly rules = RULES;
  protected readonly getValidationClass = getValidationClass;
  /** Two WLANs may have the same name. */
  protected readonly formId = inject(_IdGenerator).getId('wlan-password-');

  protected readonly encryptionType = linkedSignal<WlanEncryptionType | undefined>(this.presetType);
  protected readonly isOpenWlan = computed(() => this.encryptionType() === WlanEncryptionType.NONE);
  protected readonly encryptionOptions = computed(() =>
    this.supportedTypes().map((type) => ({ value: type, label: type, selected: type === this.presetType() })),
  );

  protected readonly revealPassword = signal(false);
  protected readonly newPassword = new FormControl('', { nonNullable: true, validators: WlanPasswordValidators });
  protected readonly newPasswordConfirmation = new FormControl('', { nonNullable: true });
  protected readonly form = new FormGroup({
    newPassword: this.newPassword,
    newPasswordConfirmation: this.newPasswordConfirmation,
  });
  protected readonly mismatch = toSignal(
    this.form.valueChanges.pipe(
      switchMap(() =>
        timer(MISMATCH_DELAY).pipe(
          map(() => !this.isConfirmed()),
          startWith(false),
        ),
      ),
    ),
  );

  protected chooseEncryption(value: string | string[] | null): void {
    this.encryptionType.set(value && typeof value === 'string' ? fromString(value) : undefined);
  }

  protected hasWrongLength(): boolean {
    return ['required', 'minlength', 'maxlength'].some((error) => this.newPassword.hasError(error));
  }

  protected canSave(): boolean {
    return this.isOpenWlan() || (!!this.encryptionType() && this.newPassword.valid && this.isConfirmed());
  }

  protected save(): void {
    const encryptionType = this.encryptionType();
    if (!encryptionType || !this.canSave()) return;

    const isNewType = encryptionType !== this.wlan().encryptionType;
    this.tracker().track('save-button', `new-wpa:${isNewType ? 'y' : 'n'},new-pw:y,conf-new-pw:y`);
    this.onPasswordChange.emit({
      encryptionType,
      newPassword: this.newPassword.value,
      wlanProfileIds: getWlanProfileIds(this.wlan()),
    });
  }

  private isConfirmed(): boolean {
    return this.newPassword.value === this.newPasswordConfirmation.value;
  }
}
