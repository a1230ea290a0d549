import { inject, Injectable } from '@angular/core';
import { AuthService, LanguageService } from '@app-shell';
import { injectChosenLanguage, loggedOut, NotificationsStoreService, ProactiveHintStoreService } from '@care-core';
import { Actions, ofType } from '@ngrx/effects';
import { distinctUntilChanged, filter, map, skip, startWith } from 'rxjs';
import { BillsStoreService } from './bills-data/bills-store.service';

/** Asks for what the home page and the bills pages show. They only read it. */
@Injectable({ providedIn: 'root' })
export class PreworldBootstrapService {
  private readonly actions = inject(Actions);
  private readonly authService = inject(AuthService);
  private readonly languageService = inject(LanguageService);
  private readonly language = injectChosenLanguage();
  private readonly notificationsStoreService = inject(NotificationsStoreService);
  private readonly proactiveHintStoreService = inject(ProactiveHintStoreService);
  private readonly billsStoreService = inject(BillsStoreService);

  /** Once for each run of the app. */
  init(): void {
    // The stores wait for their customer, so what is asked at a log-out is for whoever comes next.
    this.actions.pipe(ofType(loggedOut), startWith(null)).subscribe(() => {
      this.notificationsStoreService.loadNotifications();
      this.billsStoreService.dispatchLoadInvoiceResidential();
      this.proactiveHintStoreService.loadProactiveHint();
    });

    // The first texts may come after this, in the language that has been asked in already.
    this.languageService
      .onLanguageChange()
      .pipe(
        map(({ lang }) => lang),
        startWith(this.language()),
        distinctUntilChanged(),
        skip(1),
        filter(() => this.authService.isLoggedIn()),
      )
      .subscribe(() => {
        this.proactiveHintStoreService.loadProactiveHint();
        this.billsStoreService.dispatchLoadInvoiceResidential();
        this.notificationsStoreService.loadNotifications();
      });
  }
}
