import { inputBinding, outputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TrackingService } from '@front-end-library';
import { SwitchPlusComponent } from './switch-plus.component';

describe('care-switch-plus', () => {
  const trackEvent = vi.fn();
  const onToggle = vi.fn();
  const checked = signal<boolean | undefined>(undefined);
  const disabled = signal(false);

  async function create() {
    TestBed.configureTestingModule({ providers: [{ provide: TrackingService, useValue: { trackEvent } }] });
    const fixture = TestBed.createComponent(SwitchPlusComponent, {
      bindings: [
        inputBinding('checked', checked),
        inputBinding('disabled', disabled),
        inputBinding('srHint', () => 'Guest WLAN'),
        inputBinding('trackingAction', () => 'toggle-on'),
        inputBinding('trackingLabel', () => 'guest-wlan'),
        outputBinding('onToggle', onToggle),
      ],
    });
    await fixture.whenStable();
    const control = (): HTMLInputElement | null => fixture.nativeElement.querySelector('[role="switch"]');
    return { fixture, control };
  }

  afterEach(() => {
    vi.clearAllMocks();
    checked.set(undefined);
    disabled.set(false);
  });

  it('has a switch as soon as the state is known', async () => {
    const { fixture, control } = await create();
    expect(control()).toBeNull();

    checked.set(false);
    await fixture.whenStable();
    expect(control()?.checked).toBe(false);
    expect(control()?.labels?.[0].textContent.trim()).toBe('Guest WLAN');
  });

  it('asks for the other state, and again while the caller keeps the old one', async () => {
    checked.set(false);
    const { fixture, control } = await create();

    control()?.click();
    expect(control()?.checked).toBe(true);
    await fixture.whenStable();
    expect(control()?.checked).toBe(false);
    control()?.click();
    checked.set(true);
    await fixture.whenStable();
    expect(control()?.checked).toBe(true);
    control()?.click();

    expect(onToggle.mock.calls).toEqual([[true], [true], [false]]);
    expect(trackEvent).toHaveBeenCalledTimes(3);
    expect(trackEvent).toHaveBeenCalledWith(expect.objectContaining({ action: 'toggle-on', label: 'guest-wlan' }));
  });

  it.each([true, false])('stays moved while the order runs, and then shows its outcome (%s)', async (outcome) => {
    checked.set(false);
    const { fixture, control } = await create();

    control()?.click();
    disabled.set(true);
    await fixture.whenStable();
    control()?.click();
    expect(control()?.checked).toBe(true);

    checked.set(outcome);
    disabled.set(false);
    await fixture.whenStable();
    expect(control()?.checked).toBe(outcome);
  });

  it('does nothing while disabled', async () => {
    checked.set(true);
    disabled.set(true);
    const { control } = await create();

    control()?.click();

    expect(onToggle).not.toHaveBeenCalled();
    expect(trackEvent).not.toHaveBeenCalled();
  });
});
