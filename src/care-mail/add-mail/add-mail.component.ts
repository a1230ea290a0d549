import { HttpErrorResponse } from '@angular/common/http';
import { Component, inject, input, output, signal, ViewEncapsulation } from '@angular/core';
import { EXTERNAL_SITES } from '@care-core';
import { CloseIconComponent, FadeAndHeightComponent, LoaderComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { tap } from 'rxjs';
import { MailStoreService } from '../messaging-service/mail-store.service';
import { MailService } from '../messaging-service/mail.service';
import { injectTexts } from '../texts/texts';
import { AddMailStep } from './add-mail-step';
import { ConfirmMailComponent } from './confirm-mail.component';
import { NewMailComponent } from './new-mail.component';
import { NewPasswordComponent } from './new-password.component';

/** Creates a mailbox: address, password, confirmation. The card around it shows the outcome and names the tracker. */
@Component({
  selector: 'care-add-mail',
  imports: [
    CloseIconComponent,
    ConfirmMailComponent,
    FadeAndHeightComponent,
    LoaderComponent,
    NewMailComponent,
    NewPasswordComponent,
  ],
  templateUrl: './add-mail.component.html',
  styles: `
    qox-card[data-state='DEFAULT']:has(care-confirm-mail) {
      --way: 67%;
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export class AddMailComponent {
  readonly accountNumber = input.required<string>();
  readonly msgCfsId = input.required<string>();
  readonly onSuccess = output<string>();
  readonly onError = output<HttpErrorResponse>();
  readonly onCancel = output<false>();
  readonly onFlipOver = output<void>();
  readonly onFlipBack = output<void>();

  private readonly mailService = inject(MailService);
  private readonly mailDomain = inject(EXTERNAL_SITES).mail.mailDomain;
  private readonly mailStoreService = inject(MailStoreService);
  private readonly t = injectTexts('MAIL.ADD_MAIL.CONFIRM');
  private readonly walk = cardWalk({ subject: this.accountNumber });
  private password = '';

  protected readonly isLoading = this.walk.isBusy;
  protected readonly currentStep = this.walk.ownStep<AddMailStep>('MAIL');
  protected readonly showMailUnavailableError = signal(false);
  protected readonly mail = signal('');

  protected checkMailAvailability(localPart: string): void {
    const address = `${localPart}@${this.mailDomain}`;
    this.showMailUnavailableError.set(false);
    this.walk.ask({
      send: () => this.mailService.checkMailAvailability(address),
      done: ({ available }) => {
        if (!available) return this.showMailUnavailableError.set(true);
        this.mail.set(address);
        this.currentStep.set('PASSWORD');
      },
      failed: (error) => this.onError.emit(error),
    });
  }

  /** Another address is typed: what is known, or about to be answered, is about the one before. */
  protected forgetAddress(): void {
    this.showMailUnavailableError.set(false);
    this.walk.close();
  }

  protected gotoConfirmation(password: string): void {
    this.password = password;
    this.currentStep.set('CONFIRMATION');
    this.onFlipOver.emit();
  }

  protected confirm(): void {
    const [accountNumber, mail] = [this.accountNumber(), this.mail()];
    this.walk.order({
      title: this.t('CREATE_NEW_MAIL'),
      send: () =>
        this.mailService
          .createMailbox(this.msgCfsId(), mail, this.password)
          .pipe(tap(() => this.mailStoreService.moveMailbox(accountNumber, mail, 'mailboxes'))),
      done: () => this.onSuccess.emit(mail),
      failed: (error) => this.onError.emit(error),
    });
  }

  protected back(): void {
    if (this.isLoading()) return;
    this.password = '';
    this.currentStep.set('MAIL');
    this.onFlipBack.emit();
  }
}
