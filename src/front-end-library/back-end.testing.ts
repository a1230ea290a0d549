import { HttpRequest } from '@angular/common/http';
import { HttpTestingController, TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

/** The back end that the test answers for. */
export const backEnd = () => TestBed.inject(HttpTestingController);

/** The one open request whose "METHOD /path?query" holds the text. */
export function requestTo(piece: string): TestRequest {
  TestBed.tick();
  return backEnd().expectOne(holds(piece), piece);
}

export function requestsTo(piece: string): TestRequest[] {
  TestBed.tick();
  return backEnd().match(holds(piece));
}

/** Answers a request, or the one that `requestTo` finds, and gives what was sent. A number is a failure's status. */
export function answer(asked: TestRequest | string, body: object | string | number) {
  const open = typeof asked === 'string' ? requestTo(asked) : asked;
  if (typeof body === 'number') open.flush(...failure(body));
  else open.flush(body);
  TestBed.tick();
  return open.request;
}

/** The arguments for `flush`. */
export const failure = (status = 500) => [null, { status, statusText: 'Failed' }] as const;

const holds =
  (piece: string) =>
  ({ method, urlWithParams }: HttpRequest<unknown>) =>
    `${method} ${urlWithParams}`.includes(piece);
