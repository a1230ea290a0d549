import { HttpClient, provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Environment, LocationRef, SYSTEM_ENVIRONMENT } from '@front-end-library';
import { provideStore } from '@ngrx/store';
import { mockInterceptor } from './mock-interceptor';

describe('mockInterceptor', () => {
  afterEach(() => sessionStorage.clear());

  it.each([
    { environment: Environment.LUNOR, query: '?mocked-vcn=42', stored: '7', vcn: '42' },
    { environment: Environment.DEV1, query: '', stored: '7', vcn: '7' },
    { environment: Environment.LOCAL, query: '', stored: '', vcn: '100' },
    { environment: Environment.PROD, query: '?mocked-vcn=42', stored: '7', vcn: null },
  ])('asks for customer $vcn in $environment with "$query" and "$stored"', ({ environment, query, stored, vcn }) => {
    sessionStorage.setItem('selectedMockVcn', stored);
    TestBed.configureTestingModule({
      providers: [
        { provide: SYSTEM_ENVIRONMENT, useValue: environment },
        { provide: LocationRef, useValue: { nativeLocation: { href: `https://app.example/${query}` } } },
        provideHttpClient(withInterceptors([mockInterceptor])),
        provideHttpClientTesting(),
        provideStore(),
      ],
    });
    TestBed.inject(HttpClient).get('/qox/dax/v1/user/profile').subscribe();
    TestBed.inject(HttpClient).get('/qox/products').subscribe();

    const http = TestBed.inject(HttpTestingController);
    expect(http.expectOne('/qox/dax/v1/user/profile').request.headers.get('mocked-vcn')).toBe(vcn);
    expect(http.expectOne('/qox/products').request.headers.has('mocked-vcn')).toBe(false);
    expect(sessionStorage.getItem('selectedMockVcn')).toBe(vcn ?? stored);
  });
});
