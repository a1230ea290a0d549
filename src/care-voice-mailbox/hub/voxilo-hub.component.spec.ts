import { HubNavigationService, ViewStateStoreService } from '@care-core';
import { openCard } from '@front-end-library/testing';
import { basicVoxilo, proVoxilo, setUpVoiceMailbox } from '../testing';
import { VoxiloHubComponent } from './voxilo-hub.component';

function open() {
  const navigateByUrl = vi.fn();
  const { request } = setUpVoiceMailbox({
    providers: [
      { provide: HubNavigationService, useValue: { navigateByUrl } },
      { provide: ViewStateStoreService, useValue: {} },
    ],
  });
  const hub = openCard(VoxiloHubComponent, { voxiloProduct: proVoxilo });
  const links = () => [...(hub.find('.hub-links')?.querySelectorAll('a') ?? [])].map((a) => a.getAttribute('href'));
  return { ...hub, request, navigateByUrl, links };
}

describe('care-voxilo-hub', () => {
  it('offers what the mailbox has, and follows it to another one', () => {
    const hub = open();
    hub.request('messages/unread/count').flush({});
    expect(hub.text('care-voxilo-unread-messages')).toContain('Number of new voice messages: 0');
    expect(hub.links()).toEqual(
      ['messages', 'greetings', 'settings', 'fax'].map((page) => `dashboard/voxilo/${page}/a1`),
    );

    hub.press('care-voxilo-unread-messages a');
    expect(hub.navigateByUrl).toHaveBeenCalledExactlyOnceWith('dashboard/voxilo/messages/a1');
    expect(hub.events()).toEqual(['link tile-new-voice-messages voxilo-hub go-to-voice-messages']);

    hub.setInputs({ voxiloProduct: basicVoxilo });
    expect(hub.find('care-voxilo-unread-messages')).toBeNull();
    expect(hub.links()).toEqual(['dashboard/voxilo/greetings/b2', 'dashboard/voxilo/settings/b2']);
  });

  it.each([
    [true, true, 'Active greetings Default greeting, International message'],
    [false, true, 'Active greeting International message'],
    [false, false, 'Active greeting'],
  ])('names the default (%s) and the international greeting (%s): %s', (standard, international, text) => {
    const hub = open();
    hub
      .request('greetings')
      .flush({ defaultGreeting: { active: standard }, internationalGreeting: { active: international } });

    expect(hub.text('care-voxilo-active-greetings')).toBe(text);
  });
});
