import { ActivatedRoute, convertToParamMap, Router } from '@angular/router';
import { CareTrackingService } from '@care-core';
import { openCard } from '@front-end-library/testing';
import { of } from 'rxjs';
import { answerLineUps, channels, family, lineUpRequests, setUpTv, sport } from '../testing';
import { TvLineupsComponent } from './tv-lineups.component';

const card = 'care-lineup-card .body-section';
const createCard = 'care-lineup-create-card';

describe('care-tv-lineups', () => {
  const navigateByUrl = vi.fn(() => new Promise(() => undefined));
  const currentNavigation = vi.fn((): object | null => null);

  function open(list: object | number, defaultChannels: object | number = channels) {
    navigateByUrl.mockClear();
    setUpTv(
      { provide: ActivatedRoute, useValue: { paramMap: of(convertToParamMap({ tvDetailsId: 'T1' })) } },
      { provide: Router, useValue: { navigateByUrl, events: of(), url: '', currentNavigation } },
      { provide: CareTrackingService, useValue: { trackPage: vi.fn() } },
    );
    const page = openCard(TvLineupsComponent);
    answerLineUps('GET', list);
    answerLineUps('GET', defaultChannels, '/default');
    const press = (...names: string[]) => names.forEach((name) => page.press(name));
    return {
      ...page,
      press,
      choose: (choice: string) => press('Manage channel list', choice, 'Next'),
      create(name: string) {
        press(`${createCard} .button`);
        page.type('Name', name);
        press('Create');
      },
    };
  }

  it('previews the first channels that exist, and counts all', () => {
    const page = open([family, sport]);

    expect(page.text(card)).toContain('1. Città 2. Alpina The channel list contains 3 channels.');
    expect(page.text(`care-lineup-card + ${card}`)).toContain('1. Télé Lac The channel list contains 1 channel.');
  });

  it('tells that the list failed in place of offering a new one, and loads it again', () => {
    const page = open(500);
    expect(page.text(createCard)).toBe('Channel lists This information is unfortunately unavailable at the moment.');

    page.press('Close error message');
    answerLineUps('GET', [family]);

    expect(page.text('care-subpage')).toMatch(/Family .* Create new channel list You can create/);
  });

  it.each([
    ['', 'The channel name may not be empty.'],
    ['  ', 'The channel name may not be empty.'],
    ['SPORT', 'A channel list with this name already exists.'],
  ])('refuses the name "%s"', (name, message) => {
    const page = open([family, sport]);
    page.choose('Rename');
    page.type('Name', name);
    page.press('Save');

    expect([page.text('.input-field__hint'), lineUpRequests('PUT')]).toEqual([message, []]);
  });

  it('renames once, and reports success only with the answer', () => {
    const page = open([{ ...family, colour: 'red' }]);
    page.press('Manage channel list', 'Next');
    expect(page.text(card)).toContain('Please select an option.');
    page.press('Rename', 'Next');
    expect(page.find<HTMLInputElement>('input')).toMatchObject({ value: 'Family', maxLength: 25 });
    page.type('Name', 'FAMILY');
    page.press('Save', 'Save');
    expect(page.text(card)).toContain('Please wait...');

    expect(answerLineUps('PUT', {})).toEqual({ ...family, colour: 'red', name: 'FAMILY' });

    expect(page.text(card)).toBe('Your changes have been saved successfully. Name : FAMILY');
    expect(page.events().filter((event) => event.startsWith('button'))).toEqual([
      'button tile-tv-lineup lineups manage',
      'button tile-tv-lineup lineups',
      'button tile-tv-lineup lineups next:rename',
      'button tile-tv-lineup-rename lineups save',
    ]);
  });

  it('sends no name that has stayed the same', () => {
    const page = open([family]);
    page.choose('Rename');
    page.press('Save');

    expect([page.text(card), lineUpRequests('PUT')]).toEqual([expect.stringContaining('Manage channel list'), []]);
  });

  it('keeps a line-up whose deletion failed, and shows no old error on the next visit', () => {
    const page = open([family]);
    page.choose('Delete');
    page.press('Confirm order');
    answerLineUps('DELETE', 500, '/7');
    expect(page.text(card)).toContain('could not be executed');

    page.leave();

    const next = openCard(TvLineupsComponent);
    answerLineUps('GET', [family]);
    expect(next.text(card)).toContain('Manage channel list');
  });

  it.each(['before', 'after'])('does not bring back a line-up that is deleted %s the customer leaves', (when) => {
    const page = open([family, sport]);
    page.choose('Delete');
    page.press('Confirm order');

    if (when === 'before') answerLineUps('DELETE', {}, '/7');
    page.leave();
    if (when === 'after') answerLineUps('DELETE', {}, '/7');

    const next = openCard(TvLineupsComponent);
    answerLineUps('GET', [sport]);
    expect(next.text('care-lineup-card h2')).toBe('Sport');
  });

  it('creates a line-up of all channels, which it asks for again when they had failed, and opens the new one', () => {
    const page = open([family], 500);
    page.create('Sport');
    answerLineUps('GET', channels, '/default');

    expect(answerLineUps('POST', {})).toEqual({ name: 'Sport', channelIds: ['a', 'b', 'c', 'd'] });
    answerLineUps('GET', [family, sport]);

    expect(navigateByUrl).toHaveBeenCalledExactlyOnceWith('dashboard/tv/lineups/T1/8');
  });

  it('opens no new line-up in place of the page that the customer is on the way to', () => {
    const page = open([family]);
    page.create('Sport');
    currentNavigation.mockReturnValueOnce({});
    answerLineUps('POST', {});
    answerLineUps('GET', [family, sport]);

    expect(navigateByUrl).not.toHaveBeenCalled();
    expect(page.text(createCard)).toContain('You can create');
  });

  it('says that a new line-up will appear when the list after it fails, and keeps the others', () => {
    const page = open([family]);
    page.create('Sport');
    answerLineUps('POST', {});
    answerLineUps('GET', 500);
    answerLineUps('GET', 500);

    expect(page.text('care-subpage')).toMatch(/Family .* Create new channel list .*‘Sport’ has been created/);
  });

  it('offers no sixth line-up while the list lacks the fifth', () => {
    const page = open([1, 2, 3, 4].map((id) => ({ ...family, id, name: `List ${id}` })));
    page.create('Sport');
    answerLineUps('POST', {});
    answerLineUps('GET', 500);
    answerLineUps('GET', 500);

    expect(page.text(createCard)).toMatch(/‘Sport’ has been created .* individual needs\.$/);
  });
});
