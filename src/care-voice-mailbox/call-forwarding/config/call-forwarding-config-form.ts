import { AbstractControl, FormControl, FormGroup, ValidationErrors, Validators } from '@angular/forms';
import {
  CallForwardingCaseModel,
  CallForwardingCaseName,
  createPhoneNumberFromCountryCodeAndNationalNumber,
  createPhoneNumberModel,
  getConfiguredCases,
  PhoneNumberModel,
} from '@care-core';

type CallForwardingForm = ReturnType<typeof createForm>;
export type CaseGroup = CallForwardingForm['controls'][CallForwardingCaseName];
export type PhoneNumberGroup = ReturnType<typeof createPhoneNumberGroup>;

/** A case without a valid target starts with the line's mailbox. A line can't forward to itself. */
export function createForm(cases: CallForwardingCaseModel[], quickActionChecked: boolean, line: PhoneNumberModel) {
  const configuredNames = getConfiguredCases(cases).map(({ name }) => name);
  const createCaseGroup = (name: CallForwardingCaseName) =>
    new FormGroup({
      isCaseActive: new FormControl(configuredNames.includes(name), { nonNullable: true }),
      phoneNumberGroup: createPhoneNumberGroup(findCase(cases, name)?.phoneNumber, line),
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

function createPhoneNumberGroup(savedTarget: string | undefined, line: PhoneNumberModel) {
  const saved = createPhoneNumberModel(savedTarget);
  const isTarget = saved.isValid && saved.apiFormat !== line.apiFormat;
  const target = isTarget ? saved : createPhoneNumberModel(line.voxiloPhoneNumber);
  const { countryCode, phoneNumber } = toEntry(target);
  return new FormGroup(
    { countryCode: createField(countryCode, 4), phoneNumber: createField(phoneNumber, 20) },
    validateTarget(line),
  );
}

const createField = (value: string, maxLength: number) =>
  new FormControl(value, { nonNullable: true, validators: [Validators.required, Validators.maxLength(maxLength)] });

function validateTarget(line: PhoneNumberModel) {
  return ({ value }: AbstractControl<PhoneNumberEntry>): ValidationErrors | null => {
    const { countryCode, phoneNumber } = value;
    if (!countryCode || !phoneNumber) return null;

    const target = readPhoneNumber(value);
    if (!target.isValid) return { invalidPhoneNumber: { value: `${countryCode} ${phoneNumber}` } };
    return target.apiFormat === line.apiFormat ? { samePhoneNumberError: { valid: false } } : null;
  };
}

const findCase = (cases: CallForwardingCaseModel[], wanted: CallForwardingCaseName) =>
  cases.find(({ name }) => name === wanted);
