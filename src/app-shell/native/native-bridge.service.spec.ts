/*
 * Runs the service against a stubbed `window.nativeBridge` that records what is sent. The test
 * itself decides when the answer arrives.
 */
import { NativeAction } from './native-action';
import { NativeBridgeService } from './native-bridge.service';

describe('NativeBridgeService', () => {
  let answer: (text: string) => void;
  // Keeps the success callback instead of calling it, since the real bridge never answers during
  // the call either.
  const exec = vi.fn((success: typeof answer) => void (answer = success));

  beforeEach(() => void vi.stubGlobal('nativeBridge', { exec }));
  afterEach(() => exec.mockClear());

  it('sends an action once, whether or not somebody wants the answer', () => {
    const early = vi.fn();
    const late = vi.fn();
    const answers = new NativeBridgeService().call(NativeAction.GET_SETTING, ['language']);
    answers.subscribe(early);
    answer('de');
    // The subject replays nothing: a late subscriber sees only the completion, hence one call
    // without arguments.
    answers.subscribe({ next: late, complete: late });

    expect(exec).toHaveBeenCalledExactlyOnceWith(expect.anything(), expect.anything(), 'QOXSettingsPlugin', 'getItem', [
      'language',
    ]);
    expect(early).toHaveBeenCalledExactlyOnceWith('de');
    expect(late).toHaveBeenCalledExactlyOnceWith();
  });
});
