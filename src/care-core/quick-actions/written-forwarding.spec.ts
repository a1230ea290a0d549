/*
 * Checks how using the hub's switch changes the cases that the page of the call forwarding reads
 * afterwards. Each row gives the switch's new state, the old cases and the forwarding expected to
 * be active.
 */
import { TestBed } from '@angular/core/testing';
import { CallForwardingCaseName } from './call-forwarding-case';
import { QuickActionOption } from './quick-action';
import { WrittenForwarding } from './written-forwarding';

const { UNCONDITIONAL, BUSY } = CallForwardingCaseName;
const aCase = (name: CallForwardingCaseName, state?: 'on' | 'remembered', phoneNumber = '') => ({
  name,
  phoneNumber,
  isActive: state === 'on',
  wasActive: state === 'remembered',
});

// A remembered case comes back with its own number. With nothing remembered, the unconditional
// case goes to the line's mailbox, as `subDescription` is empty. Switching off leaves no active
// case.
it.each([
  ['on', [aCase(UNCONDITIONAL), aCase(BUSY, 'remembered', '41443334455')], 'busy to 41443334455'],
  ['on', [aCase(UNCONDITIONAL), aCase(BUSY)], 'unconditional to 41860790000001'],
  ['off', [aCase(UNCONDITIONAL), aCase(BUSY, 'on', '41443334455')], ''],
])('a hub that switches the forwarding %s changes the old cases %o to "%s"', (state, oldCases, expected) => {
  const forwarding = TestBed.inject(WrittenForwarding);
  const option = { checked: state === 'on', description: 'ALL_ON_VOXILO', subDescription: '' } as QuickActionOption;
  // Written with plus and spaces but read in API form: both must lead to the same key.
  forwarding.setSwitch('+41 79 000 00 01', option);

  const cases = forwarding.over('cases', '41790000001', oldCases).filter(({ isActive }) => isActive);
  expect(cases.map(({ name, phoneNumber }) => `${name} to ${phoneNumber}`).join()).toBe(expected);
});
