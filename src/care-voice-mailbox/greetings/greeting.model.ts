import { required } from '@care-core';
import { VoxiloLanguage } from '../mailboxes/voxilo.model';

/** Callers hear one of these: activating it ends the one before. */
export type MainGreetingType = 'DEFAULT' | 'PRIMARY' | 'SECONDARY';
/** The international greeting is for callers from abroad, and stands beside the main one. */
export type PersonalGreetingType = 'PRIMARY' | 'SECONDARY' | 'INTERNATIONAL';
export type GreetingType = MainGreetingType | PersonalGreetingType;

/** All greetings of one mailbox. */
export class GreetingSettingsModel {
  constructor(
    readonly defaultGreeting: DefaultGreetingModel,
    readonly primaryGreeting: PersonalGreetingModel | null,
    readonly secondaryGreeting: PersonalGreetingModel | null = null,
    readonly internationalGreeting: PersonalGreetingModel | null = null,
  ) {}

  getActiveGreetingType(): MainGreetingType | undefined {
    if (this.defaultGreeting.active) return 'DEFAULT';
    if (this.primaryGreeting?.active) return 'PRIMARY';
    if (this.secondaryGreeting?.active) return 'SECONDARY';
    return undefined;
  }

  /** What the back end makes of a change: a main greeting that is activated ends the one before. */
  withGreeting(type: GreetingType, update: { active: boolean }): GreetingSettingsModel {
    const endsOthers = update.active && type !== 'INTERNATIONAL';
    const change = <Greeting extends { active: boolean } | null>(
      itsType: GreetingType,
      greeting: Greeting,
    ): Greeting => {
      if (!greeting) return greeting;
      if (itsType === type) return { ...greeting, ...update };
      return endsOthers && itsType !== 'INTERNATIONAL' ? { ...greeting, active: false } : greeting;
    };
    return new GreetingSettingsModel(
      change('DEFAULT', this.defaultGreeting),
      change('PRIMARY', this.primaryGreeting),
      change('SECONDARY', this.secondaryGreeting),
      change('INTERNATIONAL', this.internationalGreeting),
    );
  }

  /** The network speaks its greeting in the language of the menu. */
  withLanguage(language: VoxiloLanguage): GreetingSettingsModel {
    const { defaultGreeting, primaryGreeting, secondaryGreeting, internationalGreeting } = this;
    return new GreetingSettingsModel(
      { ...defaultGreeting, language },
      primaryGreeting,
      secondaryGreeting,
      internationalGreeting,
    );
  }
}

/** The greeting that the network speaks. */
export interface DefaultGreetingModel {
  language: VoxiloLanguage | undefined;
  withPhoneNumber: boolean;
  active: boolean;
}

/** A greeting that the customer records by phone. */
export interface PersonalGreetingModel {
  recorded: boolean;
  /** Callers may leave a message after it. */
  allowVoxiloMessage: boolean;
  active: boolean;
  greetingType: PersonalGreetingType;
}

export type DefaultGreetingUpdateModel = Omit<DefaultGreetingModel, 'language'>;
export type PersonalGreetingUpdateModel = Omit<PersonalGreetingModel, 'recorded'>;

export interface GreetingsAnswer {
  defaultGreeting?: (Omit<DefaultGreetingModel, 'language'> & { language?: string }) | null;
  primaryGreeting?: PersonalGreetingAnswer | null;
  secondaryGreeting?: PersonalGreetingAnswer | null;
  internationalGreeting?: PersonalGreetingAnswer | null;
}

type PersonalGreetingAnswer = Omit<PersonalGreetingModel, 'greetingType'>;

export function mapToGreetingSettings(answer: GreetingsAnswer | null): GreetingSettingsModel {
  const { defaultGreeting, primaryGreeting, secondaryGreeting, internationalGreeting } = answer ?? {};
  const { language, withPhoneNumber, active } = required(defaultGreeting, 'no default greeting');
  return new GreetingSettingsModel(
    {
      language: Object.values(VoxiloLanguage).find((known: string) => known === language),
      withPhoneNumber,
      active: required(active, 'no state of the default greeting'),
    },
    mapToPersonalGreeting(primaryGreeting, 'PRIMARY'),
    mapToPersonalGreeting(secondaryGreeting, 'SECONDARY'),
    mapToPersonalGreeting(internationalGreeting, 'INTERNATIONAL'),
  );
}

function mapToPersonalGreeting(
  answer: PersonalGreetingAnswer | null | undefined,
  greetingType: PersonalGreetingType,
): PersonalGreetingModel | null {
  if (!answer) return null;
  const { recorded, allowVoxiloMessage, active } = answer;
  return { recorded, allowVoxiloMessage, active, greetingType };
}
