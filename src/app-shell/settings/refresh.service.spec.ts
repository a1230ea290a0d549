/*
 * Sends `online` and `resume` events to the document under a fake clock and counts what
 * `hasRefreshed` emits. The steps share one service and build on the time of its last refresh, so
 * their order matters.
 */
import { TestBed } from '@angular/core/testing';
import { AuthService } from '../auth/auth.service';
import { RefreshService } from './refresh.service';

describe('RefreshService', () => {
  const refreshed = vi.fn();
  const onLine = vi.spyOn(navigator, 'onLine', 'get');

  beforeEach(() => {
    vi.useFakeTimers();
    onLine.mockReturnValue(true);
    refreshed.mockReset();
    TestBed.configureTestingModule({
      providers: [{ provide: AuthService, useValue: { isLoggedIn: () => true } }],
    });
    const service = TestBed.inject(RefreshService);
    service.init();
    service.hasRefreshed.subscribe(refreshed);
  });

  afterEach(() => void vi.useRealTimers());
  afterAll(() => onLine.mockRestore());

  it('refreshes at most once a minute, and only online', () => {
    const comeBack = (event: string, later: number) => {
      vi.advanceTimersByTime(later);
      document.dispatchEvent(new Event(event));
      return refreshed.mock.calls.length;
    };
    // Holds for one reading only. The offline attempt doesn't count as a refresh, so the `resume`
    // at the same moment gets through.
    onLine.mockReturnValueOnce(false);
    expect(comeBack('online', 0)).toBe(0);
    expect(comeBack('resume', 0)).toBe(1);
    expect(comeBack('online', 30_000)).toBe(1);
    // Now exactly 60,000 ms have passed, which is still too early; one more millisecond lets the
    // next refresh through.
    expect(comeBack('resume', 30_000)).toBe(1);
    expect(comeBack('resume', 1)).toBe(2);
    expect(refreshed).toHaveBeenLastCalledWith(true);
  });
});
