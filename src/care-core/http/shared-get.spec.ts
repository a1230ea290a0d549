import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { SESSION_END } from '@front-end-library';
import { Subject } from 'rxjs';
import { FIRST_LOAD, injectSharedGet } from './shared-get';

it('one answer serves those who ask at the same moment, later only a first load, and never the next customer', () => {
  vi.useFakeTimers();
  const sessionEnd = new Subject<void>();
  TestBed.configureTestingModule({
    providers: [provideHttpClient(), provideHttpClientTesting(), { provide: SESSION_END, useValue: sessionEnd }],
  });
  const get = TestBed.runInInjectionContext(injectSharedGet);
  const backEnd = TestBed.inject(HttpTestingController);
  const answers: unknown[] = [];
  const ask = (address: string, age?: number) => get(address, age).subscribe((answer) => answers.push(answer));

  ['/mailboxes', '/lines', '/mailboxes'].forEach((address) => ask(address));
  vi.advanceTimersByTime(50);
  ask('/mailboxes');

  const [shared, later] = backEnd.match('/mailboxes');
  shared.flush('old');
  later.flush('new');
  backEnd.expectOne('/lines').flush('lines');
  ask('/mailboxes', FIRST_LOAD);
  expect(answers).toEqual(['old', 'old', 'new', 'lines', 'new']);
  backEnd.verify();

  sessionEnd.next();
  ask('/mailboxes', FIRST_LOAD);
  backEnd.expectOne('/mailboxes');
  vi.useRealTimers();
});
