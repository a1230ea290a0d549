import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { CUSTOMER_BACK } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { Subject } from 'rxjs';
import { AudioPlayerComponent } from './audio-player.component';

function open(inputs = {}) {
  TestBed.configureTestingModule({ providers: [provideCardSurroundings()] });
  const element = HTMLMediaElement.prototype;
  const play = vi.spyOn(element, 'play').mockResolvedValue();
  const pause = vi.spyOn(element, 'pause').mockReturnValue();
  vi.spyOn(element, 'load').mockReturnValue();
  vi.spyOn(URL, 'createObjectURL').mockReturnValue('blob:sound');
  const revoke = vi.spyOn(URL, 'revokeObjectURL').mockReturnValue();

  const hints = { playSRHint: 'Play', pauseSRHint: 'Pause', trackingLocation: 'row', trackingProductCategory: 'box' };
  const card = openCard(AudioPlayerComponent, { audioSrc: '/sound', ...hints, ...inputs });
  const started = vi.fn();
  (card.fixture.componentInstance as AudioPlayerComponent).onPlaying.subscribe(started);
  const backEnd = TestBed.inject(HttpTestingController);
  const report = (event: string) => card.find('audio')?.dispatchEvent(new Event(event));

  function receive(duration = 3): void {
    backEnd.expectOne('/sound').flush(new Blob());
    vi.spyOn(element, 'duration', 'get').mockReturnValue(duration);
    ['loadedmetadata', 'canplay'].forEach(report);
  }

  const offer = () => card.find('button:enabled')?.getAttribute('aria-label');
  return { ...card, backEnd, play, pause, revoke, started, report, receive, offer };
}

describe('care-audio-player', () => {
  afterEach(() => vi.restoreAllMocks());

  it.each([
    [59.6, '01:00'],
    [7507, '125:07'],
    [0, ''],
    [Infinity, ''],
  ])('shows %d seconds as "%s"', (seconds, shown) => {
    const { receive, text } = open();
    receive(seconds);
    expect(text('.duration')).toBe(shown);
  });

  it('asks for nothing while it is disabled, and stays off when the sound does not come', () => {
    const { backEnd, setInputs, offer } = open({ disabled: true });
    backEnd.expectNone('/sound');

    setInputs({ disabled: false });
    backEnd.expectOne('/sound').error(new ProgressEvent('error'));

    expect(offer()).toBeUndefined();
  });

  it('plays to the end, plays again and pauses', async () => {
    const { receive, press, report, pause, started, events } = open();
    receive();

    press('Play');
    report('ended');
    press('Play');
    await vi.waitFor(() => expect(started).toHaveBeenCalledTimes(2));
    press('Pause');

    expect(pause).toHaveBeenCalledOnce();
    expect(events()).toEqual(['button row box play', 'button row box play', 'button row box pause']);
  });

  it('stops another sound of the page when it begins', () => {
    const { receive, press, pause } = open();
    const other = document.body.appendChild(document.createElement('audio'));
    receive();

    press('Play');
    other.remove();

    expect(pause.mock.contexts).toEqual([other]);
  });

  it('neither shows nor reports a refused start as playing', async () => {
    const { receive, play, press, offer, started } = open();
    receive();
    play.mockRejectedValue(new DOMException('', 'NotAllowedError'));

    press('Play');

    await vi.waitFor(() => expect(offer()).toBe('Play'));
    expect(started).not.toHaveBeenCalled();
  });

  it('asks again when the customer is back: for a sound that has failed, and for one that may have changed', () => {
    const customerBack = new Subject<void>();
    TestBed.configureTestingModule({ providers: [{ provide: CUSTOMER_BACK, useValue: customerBack }] });
    const { receive, backEnd, offer, revoke, setInputs } = open();
    backEnd.expectOne('/sound').error(new ProgressEvent('error'));
    customerBack.next();
    receive();
    customerBack.next();
    backEnd.expectNone('/sound');

    setInputs({ mayChange: true });
    customerBack.next();
    backEnd.expectOne('/sound').error(new ProgressEvent('error'));
    expect([offer(), revoke.mock.calls]).toEqual(['Play', []]);

    customerBack.next();
    backEnd.expectOne('/sound').flush(new Blob());
    expect([offer(), revoke.mock.calls]).toEqual(['Play', [['blob:sound']]]);
  });

  it.each(['leaves', 'gets another sound'])('stops and releases its sound when it %s', (what) => {
    const { receive, press, leave, setInputs, pause, revoke } = open();
    receive();
    press('Play');

    if (what === 'leaves') leave();
    else setInputs({ audioSrc: '/other' });

    expect(pause).toHaveBeenCalledOnce();
    expect(revoke).toHaveBeenCalledWith('blob:sound');
  });
});
