/*
 * Gives the specs of this feature a logged-in customer, sample activities and a way to open a
 * detail. Calling setUp comes first, as it configures the test module; openDetail then builds on
 * activity and viewsLoaded.
 */
import { Provider } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { DocumentService, NavigationService } from '@app-shell';
import {
  ActivitiesTamsaInteractionService,
  Activity,
  ActivityDetailsTemplate,
  ActivityStatus,
  ActivityType,
  ErrorService,
  ScrollService,
} from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { backEnd, openCard, provideCardSurroundings, requestTo } from '@front-end-library/testing';
import { of } from 'rxjs';
import { vi } from 'vitest';
import { ActivitiesGroupComponent } from './group/activities-group.component';
import texts from './texts/en.json';

/** Customer 100 is logged in; what would leave the feature is recorded. */
export function setUp(...providers: Provider[]) {
  // Created anew on each call, so recorded calls do not carry over from one test to the next.
  const outside = {
    setWarning: vi.fn(),
    setError: vi.fn(),
    animate: vi.fn(),
    rebuildPage: vi.fn(),
    openDocument: vi.fn(),
    postActivitiesTamsaInteraction: vi.fn(() => of({})),
  };
  // One object stands in for these services together, so a test can check any of its spies without
  // knowing which service was injected.
  const recorded = [ErrorService, ScrollService, NavigationService, DocumentService, ActivitiesTamsaInteractionService];
  // The caller's providers come last because the later provider of a token wins: a test can
  // replace whatever is set up before them.
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts),
      provideRouter([]),
      recorded.map((provide) => ({ provide, useValue: outside })),
      providers,
    ],
  });
  logIn({ vcn: '100' });
  return outside;
}

/**
 * activity('A') has the title 'A', the interaction 'INT-A' and the details address '/details/A'.
 * The differences are spread last and override these, but openDetail counts on the address and on
 * the id 'A'.
 */
export function activity(integrationId: string, differences: Partial<Activity> = {}): Activity {
  return {
    integrationId,
    interactionId: `INT-${integrationId}`,
    title: integrationId,
    type: ActivityType.ORDER,
    creationDate: '2030-01-15',
    numberOfDocuments: 0,
    numberOfMessages: 0,
    activityDetails: `/details/${integrationId}`,
    activityDetailsTemplate: ActivityDetailsTemplate.SERVICE_REQUEST,
    ...differences,
  };
}

/** A list of one open activity, unfolded, whose detail has arrived. */
export async function openDetail(answer: object, differences: Partial<Activity> = {}, inputs: object = {}) {
  const group = openCard(ActivitiesGroupComponent, {
    activities: [activity('A', differences)],
    activityStatus: ActivityStatus.OPEN,
    portInSignature: true,
    ...inputs,
  });
  // Opening the row is what asks for the detail, so the press must come before the request can be
  // answered.
  group.press('#header_A');
  requestTo('GET /details/A').flush(answer);
  await viewsLoaded();
  return { ...group, text: (selector = 'care-activity-detail') => group.text(selector) };
}

/** The views of the details are loaded when the first row opens, and their forms after them. */
export async function viewsLoaded(): Promise<void> {
  // Each round lets change detection start the imports and then waits for them. The second is
  // needed because the forms are requested only once the detail views are there.
  for (let round = 0; round < 2; round++) {
    TestBed.tick();
    await vi.dynamicImportSettled();
  }
}

export const expectNoRequest = () => backEnd().verify();

export const pair = (label: string, value: string) => ({ label, value });

/**
 * The en dash and the time exercise the shortening: getTitle leaves 'Confirmation ' and
 * getEstimatedDate leaves '15.01.2030'.
 */
export const orderConfirmation = { title: 'Confirmation – 4711', receivedDate: pair('Received', '15.01.2030 09:30') };
