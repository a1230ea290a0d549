/*
 * Drives the message page through its rendered rows, menus and dialogs, with a test double in
 * place of the back end. `setUp` opens the page and answers the mailbox list, `openWith` answers
 * the messages too, and `visit` opens the page once more over the same store, so what the store
 * has kept between two visits can be seen. Many tests turn on the order of answers: a change
 * counts as under way until its request is flushed, and the lists can be answered before or after
 * it, or with an outdated content.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { refreshed } from '@care-core';
import { AudioPlayerComponent } from '@care-ui';
import { failure, openCard } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { basicVoxilo, proVoxilo, providePageOf, setUpVoiceMailbox } from '../testing';
import { VoxiloMessagesComponent } from './messages.component';

/**
 * The caller equals the id, so that `groups` can name rows by it. The 125 seconds show up as
 * 02:05.
 */
const message = (id: string) => ({ id, caller: id, datetime: '2024-05-02T09:15:00', durationInSeconds: 125 });
const lists = {
  newMessages: [message('n1'), message('n2')],
  readMessages: [message('r1')],
  archivedMessages: [message('a1')],
};
const hint = 'Heard voice messages are deleted after 24 hours.';

describe('care-voxilo-messages', () => {
  // Some spies sit on `URL` and on the prototype of the anchor element, which the tests share.
  // Left in place they would reach into later tests.
  afterEach(() => vi.restoreAllMocks());

  function setUp(voxilo = proVoxilo) {
    const mailbox = setUpVoiceMailbox({ providers: providePageOf(voxilo) });
    const page = visit();
    mailbox.answerList([voxilo]);
    // Lets the page react to the answered mailbox list before a test looks for the request that
    // follows from it.
    TestBed.tick();
    return { ...mailbox, page };
  }

  function openWith(answer: object = lists) {
    const opened = setUp();
    opened.request('messages').flush(answer);
    return opened;
  }

  function visit() {
    const page = openCard(VoxiloMessagesComponent);
    // Ticks before each query, since an answer that was just flushed may not be rendered yet.
    const all = (selector: string) => (TestBed.tick(), page.fixture.debugElement.queryAll(By.css(selector)));
    const box = (id: string) =>
      all('care-voxilo-message-box').filter(({ componentInstance }) => componentInstance.message().id === id)[0];
    const entries = (id: string) => box(id).queryAll(By.css('vyn-menu-flyout-list-item'));
    return {
      ...page,
      entries,
      text: () => page.text('.column'),
      /** The callers of each group, new ones with a star. */
      groups: () =>
        all('ul').map((list) =>
          list
            .queryAll(By.css('.message'))
            .map((row) => row.query(By.css('.caller')).nativeElement.textContent + (row.classes['new'] ? '*' : ''))
            .join(' '),
        ),
      // Calls the handler of the player's output directly, so no sound has to be loaded or played.
      play: (id: string) => box(id).query(By.directive(AudioPlayerComponent)).triggerEventHandler('onPlaying'),
      choose: (id: string, entry: string) =>
        entries(id)
          .filter(({ nativeElement }) => nativeElement.textContent.includes(entry))[0]
          .nativeElement.click(),
    };
  }

  /** The newest question for the lists: earlier ones may still be open. */
  const askedLists = () => {
    // `match` also takes the requests it finds off the controller's open ones. Older list requests
    // can therefore not be answered after this call, and the result is undefined if there was
    // none.
    const requests = TestBed.inject(HttpTestingController).match(({ url }) => url.endsWith('/messages'));
    return requests[requests.length - 1];
  };

  const probes = () => TestBed.inject(HttpTestingController).match(({ url }) => url.includes('checkPermissionOnly'));

  it('keeps a heard message in its place, and shows it as read on the next visit, however late the back end is', () => {
    const { page, request } = openWith();
    expect(page.groups()).toEqual(['n1* n2* r1', 'a1']);
    expect(page.text()).toContain('02:05 n1 02.05.2024 09:15');

    // Four plays, but only n1 needs a request: its second play comes while the first is
    // unanswered, and r1 and a1 are not new. The `expectNone` at the end holds this.
    ['n1', 'n1', 'r1', 'a1'].forEach(page.play);
    request('message/n1/archive').flush('');
    // These lists still have n1 among the new messages. The page must go on showing it as read,
    // and in its first place.
    request('messages').flush(lists);
    expect(page.groups()).toEqual(['n1 n2* r1', 'a1']);

    page.leave();
    // A new visit sorts afresh: n1 now heads the read messages, where `markAsRead` has put it, and
    // so comes after n2.
    expect(visit().groups()).toEqual(['n2* n1 r1', 'a1']);
    TestBed.inject(HttpTestingController).expectNone(({ url }) => url.endsWith('/archive'));
  });

  it('puts what has arrived above the others, each in its place, also one that was heard elsewhere', () => {
    const { page, request } = openWith();
    page.play('n2');
    request('message/n2/archive').flush('');

    // n0 is unknown to the page and goes on top. n1 was heard elsewhere and loses its star, but it
    // stays before n2, though the answer has the two the other way round.
    request('messages').flush({
      ...lists,
      newMessages: [message('n0')],
      readMessages: [message('n2'), message('n1'), message('r1')],
    });
    expect(page.groups()).toEqual(['n0* n1 n2 r1', 'a1']);
  });

  it('carries out changes side by side, each once, even when one overtakes the other', () => {
    const { page, request } = openWith();
    page.play('n1');
    // The play of n1 is still unanswered here. Archiving is a change of its own and runs beside
    // it, whereas the second archiving of n1 is dropped.
    ['n1', 'n1', 'r1'].forEach((id) => page.choose(id, 'Archive'));
    request('message/r1/archive/unlimited').flush('');
    request('message/n1/archive/unlimited').flush('');
    // The answer to the play comes last and finds n1 archived already, so it must not bring it
    // back among the read ones.
    request('message/n1/archive').flush('');
    // Archived messages line up as their answers came in: r1 was answered before n1.
    expect(page.groups()).toEqual(['n2*', 'a1 r1 n1']);
    expect(page.entries('n1')).toHaveLength(2);

    page.choose('r1', 'Delete');
    page.press('Yes, delete');
    // Confirming twice must not lead to a second delete.
    page.press('Yes, delete');
    request('message/r1/delete').flush('');
    expect(page.groups()).toEqual(['n2*', 'a1 n1']);
    expect(page.events().slice(1)).toEqual([
      'button new-voice-messages voxilo-messages archive-message',
      'button archived-voice-messages voxilo-messages delete-archived-message',
    ]);
  });

  it('shows a failed change in the place of its row only, until it is closed or the lists show it done', () => {
    const { page, request } = openWith();
    page.choose('n2', 'Archive');
    request('message/n2/archive/unlimited').flush(...failure());
    // After the failure the lists are asked, to see whether the message was archived all the same.
    // They still have n2 among the new ones, so the failure stands and its text takes the place of
    // the row.
    askedLists().flush(lists);
    expect(page.groups()).toEqual(['n1* r1', 'a1']);
    expect(page.text()).toContain('The voice message from n2 could not be archived.');

    page.choose('r1', 'Delete');
    page.press('Yes, delete');
    request('message/r1/delete').flush(...failure());
    // Here the look at the lists fails as well, which leaves the failure of the delete standing.
    askedLists().flush(...failure());
    page.play('n1');
    // A change that succeeds for n1 leaves the failures of n2 and r1 alone.
    request('message/n1/archive').flush('');
    expect(page.text()).toContain('The voice message from n2 could not be archived.');
    expect(page.text()).toContain('The voice message from r1 could not be deleted.');

    // The first of the two error messages is that of n2. Its row returns, while r1 stays hidden
    // behind its own.
    page.press('Close error message');
    expect(page.groups()).toEqual(['n1 n2*', 'a1']);
    expect(page.text()).toContain('The voice message from r1 could not be deleted.');

    page.press('Close error message');
    page.choose('n2', 'Delete');
    page.press('No, keep');
    expect(page.groups()).toEqual(['n1 n2* r1', 'a1']);

    page.choose('n2', 'Archive');
    // This failure is shown on the next visit though no lists have been answered in between.
    request('message/n2/archive/unlimited').flush(...failure(403));
    page.leave();
    const next = visit();
    expect(next.text()).toContain('The voice message from n2 could not be archived.');

    TestBed.inject(Store).dispatch(refreshed());
    // The lists now have n2 among the archived ones, so the failure kept in the store is no longer
    // shown and nobody has to close it.
    askedLists().flush({ ...lists, newMessages: [message('n1')], archivedMessages: [message('a1'), message('n2')] });
    expect(next.groups()).toEqual(['n1 r1', 'a1 n2']);
  });

  it('plays on when the back end does not take a message as read, and tells it with the next play', () => {
    const { page, request } = openWith();
    page.play('n1');
    request('message/n1/archive').flush(...failure());
    // n1 looks heard on the open page although the store still has it as new. That is why the next
    // play sends the request again.
    expect(page.groups()).toEqual(['n1 n2* r1', 'a1']);
    expect(page.find('[role="alert"]')).toBeNull();

    page.play('n1');
    request('message/n1/archive').flush('');
    page.leave();
    expect(visit().groups()).toEqual(['n2* n1 r1', 'a1']);
  });

  it('marks a message as read by a download only when that succeeds', async () => {
    const { page, request } = openWith();
    const names: string[] = [];
    vi.spyOn(URL, 'createObjectURL').mockReturnValue('blob:sound');
    const revoke = vi.spyOn(URL, 'revokeObjectURL').mockReturnValue();
    vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
      names.push(this.download);
    });
    // More than one request can end in `n1/play`. The one of the download is told apart by its
    // wish for an array buffer.
    const download = () => {
      page.choose('n1', 'Download');
      const open = TestBed.inject(HttpTestingController).match(({ url }) => url.endsWith('n1/play'));
      return open.filter(({ request }) => request.responseType === 'arraybuffer')[0];
    };

    download().flush(...failure());
    expect([names, page.groups()[0]]).toEqual([[], 'n1* n2* r1']);

    download().flush(new ArrayBuffer(1));
    // Taken but not answered: the star has to go as soon as the download is there, without waiting
    // for this request.
    request('message/n1/archive');
    expect([names, page.groups()[0]]).toEqual([['voice_message_n1.mp3'], 'n1 n2* r1']);
    // The address of the blob is released some time after the click, hence the wait.
    await vi.waitFor(() => expect(revoke).toHaveBeenCalledWith('blob:sound'));
  });

  it('deletes a group only when all that goes elsewhere has left it, and nothing that arrives before or afterwards', () => {
    const { page, request } = openWith();
    page.choose('r1', 'Archive');
    page.press('[aria-describedby="messages-read"]');
    page.press('Yes, delete');
    // The question stays open after the confirmation, because the archiving of r1 is still under
    // way and the deletion waits for it.
    expect(page.find('dialog')?.textContent).toContain('Do you really want to delete all current');

    request('message/r1/archive/unlimited').flush('');
    // n3 arrives while the question is open. It appears on the page, but the question was asked
    // without it.
    const behindQuestion = [message('n3'), ...lists.newMessages];
    askedLists().flush({ ...lists, newMessages: behindQuestion });
    expect(page.groups()).toEqual(['n3* n1* n2*', 'a1 r1']);
    const newMessages = [message('n4'), ...behindQuestion];
    // The first round fails because of n3, which came after the question was asked. The second
    // fails because of n4, which comes only with the check itself. Both times `idsToDelete`
    // throws, so no request to delete goes out.
    for (const arrived of [behindQuestion, newMessages]) {
      page.press('Yes, delete');
      askedLists().flush({ ...lists, newMessages: arrived });
      expect(page.find('dialog')?.textContent).toContain('The current voice messages could not be deleted.');
      page.press('Close error message');
      // Asking again takes in the messages shown by now, so n3 is covered in the second round and
      // n4 in the last attempt.
      page.press('[aria-describedby="messages-read"]');
    }

    page.press('Yes, delete');
    askedLists().flush({ ...lists, newMessages });
    request('message/delete?status=new,read').flush('');
    expect(page.find('dialog')?.textContent).toContain('The current voice messages have been successfully deleted.');
    expect(page.text()).toContain('You have no current voice messages.');
    expect(page.events()).toContain('button new-voice-messages voxilo-messages delete-all-new-messages');

    // These lists lag behind and still hold the deleted messages. Only n5 may appear, as it was
    // not among the deleted ids.
    askedLists().flush({ ...lists, newMessages: [message('n5'), ...newMessages] });
    expect(page.groups()).toEqual(['n5*', 'a1 r1']);
  });

  it.each([
    ['read', false],
    ['archived', true],
  ])('asks on about a group (%s) only if the message that could not be archived is not in it', (group, asks) => {
    // When its archiving fails, r1 remains a read message. The question about the read group is
    // then withdrawn, while the one about the archived group never concerned r1 and stays.
    const { page, request } = openWith();
    page.choose('r1', 'Archive');
    page.press(`[aria-describedby="messages-${group}"]`);
    request('message/r1/archive/unlimited').flush(...failure());
    askedLists().flush(lists);
    expect(page.find('dialog') !== null).toBe(asks);
    expect(page.text()).toContain('The voice message from r1 could not be archived.');
  });

  it('has deleted all once the lists show it, though another message has come and the answer has not', () => {
    const { page, request } = openWith();
    page.press('Delete all');
    page.press('Yes, delete');
    // Answers the check before the deletion: n1, n2 and r1 were all shown, so the request may go.
    askedLists().flush(lists);
    request('message/delete?status=new,read');

    TestBed.inject(Store).dispatch(refreshed());
    // The deletion itself is never answered. Since none of n1, n2 and r1 is left in these lists it
    // counts as done, and n3 does not stand in the way.
    askedLists().flush({ ...lists, newMessages: [message('n3')], readMessages: [] });
    expect(page.find('dialog')?.textContent).toContain('The current voice messages have been successfully deleted.');
    expect(page.groups()).toEqual(['n3*', 'a1']);
  });

  it('tells of a failure to delete all, and once more on the next visit if nobody has closed it', () => {
    const { page, request } = openWith();
    const failureOf = ({ find }: typeof page) => find('dialog')?.textContent;
    page.press('Delete all');
    page.press('Yes, delete');
    expect(page.find('dialog care-loader')).not.toBeNull();
    page.leave();
    // The order goes on after the page was left: first the check of the lists, then the deletion,
    // then a second look that finds all messages still there.
    askedLists().flush(lists);
    request('message/delete?status=new,read').flush(...failure());
    askedLists().flush(lists);

    const next = visit();
    expect(failureOf(next)).toContain('The current voice messages could not be deleted.');
    expect(next.groups()).toEqual(['n1* n2* r1', 'a1']);
    next.press('Close error message');

    next.press('Delete all');
    next.press('Yes, delete');
    // This time the check itself fails, so nothing is sent to be deleted. The customer gets the
    // same text.
    askedLists().flush(...failure());
    expect(failureOf(next)).toContain('The current voice messages could not be deleted.');
    next.leave();
    expect(visit().groups()).toEqual(['n1* n2* r1', 'a1']);
  });

  it.each([
    ['play', [true, false, false]],
    ['archive', [false, true, false]],
    ['delete', [false, false, true]],
  ])('switches off what the back end refuses (%s), and nothing for other failures', (refused, disabled) => {
    const { page } = openWith();
    // The hint is missing until the probes are answered.
    expect(page.text()).not.toContain(hint);

    // Only the probe for the refused action on n1 gets a 403. The others get a 500, which must not
    // switch anything off.
    for (const probe of probes()) {
      probe.flush(...failure(probe.request.url.includes(`n1/${refused}`) ? 403 : 500));
    }

    // The probes asked about n1, yet the entries of r1 are switched off: what holds for one
    // message holds for the others. The flags follow the order of the menu, where the first entry
    // depends on the right to play.
    expect(page.entries('r1').map(({ nativeElement }) => nativeElement.disabled)).toEqual(disabled);
    expect(page.text().includes('Delete all')).toBe(refused !== 'delete');
    expect(page.text().includes('No authorisation')).toBe(refused === 'play');
    expect(page.text()).toContain(hint);
  });

  it('never takes a failed load for an empty mailbox, and gets over it on a refresh or by a second try', () => {
    const { page, request } = setUp();
    request('messages').flush(...failure());
    expect(page.text()).toContain('COMPONENT_STATUS_VISUALIZER.ERROR');
    page.press('PRODUCTS_LOAD_ERROR.BUTTON');
    // The text must be the loading state alone, without the former error or an empty mailbox
    // beside it.
    expect(page.text()).toBe('COMPONENT_STATUS_VISUALIZER.LOADING');
    request('messages').flush(...failure());

    TestBed.inject(Store).dispatch(refreshed());
    expect(page.text()).toBe('COMPONENT_STATUS_VISUALIZER.LOADING');
    request('messages').flush({ newMessages: [], readMessages: [], archivedMessages: [] });
    expect(page.text()).toMatch(`You have no voice messages. Archive voice messages ${hint}`);
    // Without a message there is nothing to probe with, so no probe goes out.
    expect(probes()).toEqual([]);
  });

  it('asks nothing for a basic mailbox', () => {
    const { page } = setUp(basicVoxilo);

    expect(page.text()).toMatch(/^Voice messages You can save 100 messages .* pro\.$/);
    // After the mailbox list was answered no request may be open: neither lists nor probes.
    TestBed.inject(HttpTestingController).verify();
  });
});
