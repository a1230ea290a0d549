import { IconName } from '@design-system';
import { isObservable, Observable } from 'rxjs';
import { AgentIconType } from '../agents/agent-icon-type';

/** An address, a stream that brings it after the tap, or what to do in place of opening one. */
export type LinkTarget = string | Observable<string> | (() => void);

/** One entry of a link list. */
export interface LinkModel {
  labelKey: string;
  trackingLabel: string;
  trackingProductCategory: string;
  trackingLocation: string;
  url: LinkTarget;
  openInNewTab?: boolean;
  hasError?: boolean;
  /** Everybody may use it unless given. */
  agentIconType?: AgentIconType;
  icon?: IconName;
}

export function isAsync(link: LinkModel): link is LinkModel & { url: Observable<string> } {
  return isObservable(link.url);
}
