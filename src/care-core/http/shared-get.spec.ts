import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { injectSharedGet } from './shared-get';

it('one answer serves those who ask at the same moment, and nobody later', () => {
  vi.useFakeTimers();
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
  const get = TestBed.runInInjectionContext(injectSharedGet);
  const backEnd = TestBed.inject(HttpTestingController);
  const answers: unknown[] = [];
  const ask = (address: string) => get(address).subscribe((answer) => answers.push(answer));

  ['/mailboxes', '/lines', '/mailboxes'].forEach(ask);
  vi.advanceTimersByTime(50);
  ask('/mailboxes');

  const [shared, later] = backEnd.match('/mailboxes');
  shared.flush('old');
  later.flush('new');
  backEnd.expectOne('/lines').flush('lines');
  expect(answers).toEqual(['old', 'old', 'new', 'lines']);
  backEnd.verify();
  vi.useRealTimers();
});
