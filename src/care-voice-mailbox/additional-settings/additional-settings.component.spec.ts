import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { openCard } from '@front-end-library/testing';
import { proVoxilo, setUpVoiceMailbox } from '../testing';
import { VoxiloAdditionalSettingsComponent } from './additional-settings.component';

const open = (phoneNumber: string) =>
  openCard(VoxiloAdditionalSettingsComponent, { phoneNumber, trackingCategory: 'voxilo' });

describe('care-voxilo-additional-settings', () => {
  it('leads to the hub of a number that is a mailbox', () => {
    const { answerList } = setUpVoiceMailbox();
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    const card = open('+41790000001');
    answerList([proVoxilo]);
    expect(card.text()).toContain('DESCRIPTION_EDIT');

    card.press('qox-card-button button');

    expect(navigate).toHaveBeenCalledExactlyOnceWith(['/products', 'voxilo-listing', 'voxilo-hub', 'a1']);
    expect(card.events()).toEqual(['button tile-more-voxilo-settings voxilo edit-voxilo']);
  });

  it.each([
    ['another number', '41790000009', [proVoxilo]],
    ['a number without its country', '0790000001', [proVoxilo]],
    ['a failed list', '41790000001', null],
  ])('offers to link a mailbox for %s', (_, phoneNumber, list) => {
    const { answerList, openedUrls } = setUpVoiceMailbox();
    const card = open(phoneNumber);
    answerList(list);
    expect(card.text()).toContain('DESCRIPTION_ADD');

    card.press('qox-card-button button');

    expect(openedUrls).toEqual([expect.stringMatching(/VoxiloService\?mode=startActivation.*backlink=/)]);
    expect(card.events()).toEqual(['button tile-more-voxilo-settings voxilo add-voxilo']);
  });
});
