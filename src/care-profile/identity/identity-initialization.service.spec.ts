import { HttpTestingController } from '@angular/common/http/testing';
import { ErrorHandler, PlatformRef } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { setUpProfile } from '../testing';
import { IDENTITY_ORIGIN, IdentityInitializationService } from './identity-initialization.service';

const noName = 'error while loading name of latest identity web components package!; cause: ';
const notLoaded = 'identity web components could not be loaded!; cause: ';
const code = '/* the module */';

describe('IdentityInitializationService', () => {
  function start(name: string, { origin = 'https://api.example', answer = async () => new Response(code) } = {}) {
    const reports: string[] = [];
    setUpProfile(
      {},
      { provide: IDENTITY_ORIGIN, useValue: origin },
      { provide: ErrorHandler, useValue: { handleError: ({ message }: Error) => reports.push(message) } },
    );
    const download = vi.spyOn(globalThis, 'fetch').mockImplementation(answer);
    const append = vi.spyOn(document.head, 'append').mockImplementation(() => undefined);
    const service = TestBed.inject(IdentityInitializationService);
    const results = Promise.all([service.initialize(), service.initialize()]);
    TestBed.inject(HttpTestingController).expectOne('/qox/rir/v1/identity/ui/latestPackageName').flush(name);
    return { results, reports, download, append };
  }

  afterEach(() => {
    vi.restoreAllMocks();
    delete window.bootstrapCareIdentityModule;
    delete window.careIdentityDependencies;
  });

  it('runs the package of the back end once, on the platform of the app', async () => {
    window.bootstrapCareIdentityModule = vi.fn();
    const { results, download, append } = start('%2e%2e.js');

    expect(await results).toEqual([true, true]);
    expect(download.mock.calls.map(([url, options]) => [String(url), options])).toEqual([
      ['https://api.example/qox/rir/v1/identity/ui/%252e%252e.js', { redirect: 'error' }],
    ]);
    expect(append.mock.calls.map(([script]) => (script as Element).outerHTML)).toEqual([`<script>${code}</script>`]);
    expect(window.bootstrapCareIdentityModule).toHaveBeenCalledOnce();
    expect(window.careIdentityDependencies?.platformBrowser.platformBrowser()).toBe(TestBed.inject(PlatformRef));
  });

  it.each(['', 'a/b.js', 'a\\b.js', 'data:a', 'a.js?b', 'a.js#b', 'a..js'])(
    'fetches nothing for "%s"',
    async (name) => {
      const { results, reports, download } = start(name);
      expect(await results).toEqual([false, true]);
      expect(reports).toEqual([expect.stringContaining(noName)]);
      expect(download).not.toHaveBeenCalled();
    },
  );

  it.each([
    ['over HTTP', { origin: 'http://api.example' }],
    ['with an error', { answer: async () => new Response(code, { status: 404 }) }],
    ['in part', { answer: async () => new Response(code, { status: 206 }) }],
    ['by a redirect', { answer: () => Promise.reject(new TypeError('Failed to fetch')) }],
  ])('runs nothing that comes %s', async (_, options) => {
    const { results, reports, append } = start('identity.js', options);
    expect(await results).toEqual([false, true]);
    expect(reports).toEqual([expect.stringContaining(notLoaded)]);
    expect(append).not.toHaveBeenCalled();
  });

  it('reports a package that cannot be started', async () => {
    const { results, reports } = start('identity.js');
    expect(await results).toEqual([false, true]);
    expect(reports).toEqual([expect.stringContaining('error while bootstrapping identity components!; cause: ')]);
  });
});
