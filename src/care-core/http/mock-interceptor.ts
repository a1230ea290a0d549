import { HttpInterceptorFn, HttpRequest } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Environment, SystemEnvironmentService } from '@front-end-library';
import { onLogOut } from '../store/log-out';
import { UrlService } from '../urls/url.service';
import { CareSessionStorageService, SessionStorageKey } from './care-session-storage.service';

const mockEnvironments = [Environment.LOCAL, Environment.DEV1, Environment.LUNOR];

const mockedAddresses = [
  '/dax/v1/user/profile',
  '/dax/v1/permittedObjects',
  '/services/emails',
  '/services/voxiloes',
  '/billing/invoices',
];

/** Where the back end answers with made-up customers, developers choose the one they want to be. */
export const mockInterceptor: HttpInterceptorFn = (request, next) =>
  mockEnvironments.includes(inject(SystemEnvironmentService).getSystemEnvironment())
    ? next(inject(MockHeaderService).addHeader(request))
    : next(request);

@Injectable({ providedIn: 'root' })
class MockHeaderService {
  private readonly urlService = inject(UrlService);
  private readonly sessionStorageService = inject(CareSessionStorageService);
  private mockedVcn?: string;

  constructor() {
    onLogOut(() => (this.mockedVcn = undefined));
  }

  addHeader<T>(request: HttpRequest<T>): HttpRequest<T> {
    const isMocked = mockedAddresses.some((address) => request.url.includes(address));
    return isMocked ? request.clone({ setHeaders: { 'mocked-vcn': this.getMockedVcn() } }) : request;
  }

  /** Chosen once for each log-in. */
  getMockedVcn(): string {
    return (this.mockedVcn ??= this.chooseVcn());
  }

  private chooseVcn(): string {
    const vcn =
      this.urlService.getParameterByNameFromCurrentUrl('mocked-vcn') ||
      this.sessionStorageService.getStringValue(SessionStorageKey.SELECTED_MOCK_VCN) ||
      '100';
    this.sessionStorageService.setValue(SessionStorageKey.SELECTED_MOCK_VCN, vcn);
    return vcn;
  }
}
