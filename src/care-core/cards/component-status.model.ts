import { IconName } from '@design-system';

/** What a box shows in place of its content; the keys are translation keys. */
export interface ComponentStatusModel {
  iconClass: IconName;
  descriptionKey: string;
  /** The shorter text for phones. */
  descriptionMobileKey: string;
  buttonLabelKey?: string;
  buttonUrl?: string;
}

export function createLoadingStatusModel(): ComponentStatusModel {
  return {
    iconClass: 'icon-hourglass',
    descriptionKey: 'STATUS.COMPONENT.LOADING',
    descriptionMobileKey: 'STATUS.COMPONENT.LOADING_MOBILE',
  };
}

export function createErrorStatusModel(): ComponentStatusModel {
  return {
    iconClass: 'icon-exclamation-mark-circle',
    descriptionKey: 'STATUS.COMPONENT.ERROR',
    descriptionMobileKey: 'STATUS.COMPONENT.ERROR_MOBILE',
  };
}

export function createNotAuthorizedStatusModel(): ComponentStatusModel {
  return {
    iconClass: 'icon-lock',
    descriptionKey: 'STATUS.COMPONENT.NOT_AUTHORIZED.DESCRIPTION',
    descriptionMobileKey: 'STATUS.COMPONENT.NOT_AUTHORIZED.MOBILE',
  };
}

const actions: Partial<Record<string, string>> = {
  RequiredAuthLevel: 'STATUS.COMPONENT.NOT_AUTHORIZED.LOGIN',
  RequiredRegLevel: 'STATUS.COMPONENT.NOT_AUTHORIZED.STEP_UP',
};

/** The button leads to what is missing: a log-in, or a check of the identity. Has no caller. */
export function createNotAuthorizedWithAction(buttonUrl: string, reason = 'RequiredAuthLevel'): ComponentStatusModel {
  const key = actions[reason];
  return {
    iconClass: 'icon-lock',
    descriptionKey: key ? `${key}.TEXT` : '',
    descriptionMobileKey: key ? `${key}.MOBILE` : '',
    buttonLabelKey: key ? `${key}.BUTTON` : '',
    buttonUrl,
  };
}
