import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CUSTOMER_BACK } from '@front-end-library';
import { Subject } from 'rxjs';
import { sideAnswer } from './side-answer';

it('sideAnswer never shows the answer to another question, and outlives a failure', () => {
  const answers = [new Subject<string>(), new Subject<string>(), new Subject<string>()];
  const customerBack = new Subject<void>();
  TestBed.configureTestingModule({ providers: [{ provide: CUSTOMER_BACK, useValue: customerBack }] });
  const question = signal(0);
  const answer = TestBed.runInInjectionContext(() => sideAnswer(question, (index) => answers[index]));
  const ask = (index: number) => (question.set(index), TestBed.tick());

  ask(0);
  answers[0].next('first');
  expect(answer()).toBe('first');

  ask(1);
  answers[0].next('late');
  answers[1].error(new Error('failed'));
  expect(answer()).toBeUndefined();
  answers[1] = new Subject<string>();
  customerBack.next();
  answers[1].next('second');
  expect(answer()).toBe('second');

  ask(2);
  answers[2].next('third');
  expect(answer()).toBe('third');
});
