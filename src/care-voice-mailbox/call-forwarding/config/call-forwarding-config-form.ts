import { AbstractControl, FormControl, FormGroup, ValidationErrors, Validators } from '@angular/forms';
import {
  createPhoneNumberFromCountryCodeAndNationalNumber,
  createPhoneNumberModel,
  PhoneNumberModel,
} from '@care-core';
import { CallForwardingCaseModel, CallForwardingCaseName, getConfiguredCases } from '../call-forwarding.model';

type CallForwardingForm = ReturnType<typeof createForm>;
export type CaseGroup = CallForwardingForm['controls'][CallForwardingCaseName];
export type PhoneNumberGroup = ReturnType<typeof createPhoneNumberGroup>;

/** A case without a valid target starts with the line's mailbox. */
export function createForm(cases: CallForwardingCaseModel[], quickActionChecked: boolean, mailbox: string | null) {
  const configuredNames = getConfiguredCases(cases).map(({ name }) => name);
  const createCaseGroup = (name: CallForwardingCaseName) =>
    new FormGroup({
      isCaseActive: new FormControl(configuredNames.includes(name), { nonNullable: true }),
      phoneNumberGroup: createPhoneNumberGroup(findCase(cases, name)?.phoneNumber, mailbox),
    });

  return new FormGroup({
    quickActionChecked: new FormControl(quickActionChecked, { nonNullable: true }),
    unconditional: createCaseGroup(CallForwardingCaseName.UNCONDITIONAL),
    busy: createCaseGroup(CallForwardingCaseName.BUSY),
    noReply: createCaseGroup(CallForwardingCaseName.NOREPLY),
    notReachable: createCaseGroup(CallForwardingCaseName.NOTREACHABLE),
  });
}

/** The mode decides which cases count, so changing it leaves the boxes and the targets as they are. */
export function mapFormToCallForwardingCases(
  value: ReturnType<CallForwardingForm['getRawValue']>,
  loadedCases: CallForwardingCaseModel[],
  isSimple: boolean,
): CallForwardingCaseModel[] {
  return Object.values(CallForwardingCaseName).map((name) => ({
    name,
    isActive: name === CallForwardingCaseName.UNCONDITIONAL ? isSimple : !isSimple && value[name].isCaseActive,
    phoneNumber: readPhoneNumber(value[name].phoneNumberGroup).apiFormat ?? '',
    wasActive: findCase(loadedCases, name)?.wasActive ?? false,
  }));
}

export const readPhoneNumber = ({ countryCode, phoneNumber }: PhoneNumberEntry) =>
  createPhoneNumberFromCountryCodeAndNationalNumber(countryCode, phoneNumber);

export const toEntry = ({ countryCode, nationalFormatWithoutLeadingZero }: PhoneNumberModel): PhoneNumberEntry => ({
  countryCode: countryCode ?? '',
  phoneNumber: nationalFormatWithoutLeadingZero ?? '',
});

interface PhoneNumberEntry {
  countryCode: string;
  /** The national number. */
  phoneNumber: string;
}

function createPhoneNumberGroup(target: string | undefined, mailbox: string | null) {
  const targetNumber = createPhoneNumberModel(target);
  const { countryCode, phoneNumber } = toEntry(targetNumber.isValid ? targetNumber : createPhoneNumberModel(mailbox));
  return new FormGroup(
    { countryCode: createField(countryCode, 4), phoneNumber: createField(phoneNumber, 20) },
    validatePhoneNumber,
  );
}

const createField = (value: string, maxLength: number) =>
  new FormControl(value, { nonNullable: true, validators: [Validators.required, Validators.maxLength(maxLength)] });

function validatePhoneNumber({ value }: AbstractControl<PhoneNumberEntry>): ValidationErrors | null {
  const { countryCode, phoneNumber } = value;
  if (!countryCode || !phoneNumber || readPhoneNumber(value).isValid) return null;
  return { invalidPhoneNumber: { value: `${countryCode} ${phoneNumber}` } };
}

const findCase = (cases: CallForwardingCaseModel[], wanted: CallForwardingCaseName) =>
  cases.find(({ name }) => name === wanted);
