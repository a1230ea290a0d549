/*
 * Builds the surroundings in which pages of the shell are tested, with a fake phone instead of the
 * native bridge. The code under test and phone() get the same TestPhone, so a test can prepare
 * settings and read the calls made.
 */
import { provideLocationMocks } from '@angular/common/testing';
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Routes } from '@angular/router';
import { provideCustomerAndBackEnd } from '@care-core/testing';
import { provideCardSurroundings } from '@front-end-library/testing';
import { Observable, of } from 'rxjs';
import { TEXTS } from './language/language.service';
import { NativeAction } from './native/native-action';
import { NativeBridgeService } from './native/native-bridge.service';
import english from './texts/en.json';

/** What a page of the shell has around it: store, router, English texts and a phone that the test can ask. */
export const provideShell = (routes: Routes = []) => [
  provideCustomerAndBackEnd(),
  provideCardSurroundings(english),
  provideRouter(routes),
  provideLocationMocks(),
  { provide: TEXTS, useValue: () => Promise.resolve(english) },
  { provide: NativeBridgeService, useExisting: TestPhone },
];

/**
 * TestPhone is declared further down. That works because both functions read it only when they are
 * called.
 */
export const phone = () => TestBed.inject(TestPhone);

/**
 * TestBed builds a new injector for each test, so the settings and calls start empty.
 */
@Injectable({ providedIn: 'root' })
class TestPhone {
  readonly settings = new Map<unknown, string>();
  private readonly calls: { action: NativeAction; args: unknown[] }[] = [];

  call(action: NativeAction, args: unknown[] = []): Observable<string | null> {
    this.calls.push({ action, args });
    // Values are kept as text: a setting of true is read back as "true".
    if (action === NativeAction.SET_SETTING) this.settings.set(args[0], String(args[1]));
    // Answers at once and completes. Only GET_SETTING can bring a value; an unknown setting, an
    // empty one and the other actions give null.
    return of((action === NativeAction.GET_SETTING && this.settings.get(args[0])) || null);
  }

  /** The arguments of each call, oldest first. */
  asked(action: NativeAction): unknown[][] {
    return this.calls.filter((call) => call.action === action).map(({ args }) => args);
  }
}
