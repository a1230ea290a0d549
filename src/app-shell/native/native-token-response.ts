import { CustomerSegment } from '@front-end-library';

export enum NativeTokenStatus {
  LOGGED_IN = 0,
  LOGGED_OUT = 1,
  /** Expired. */
  NONE = 2,
}

export interface TokenAnswer {
  readonly status?: NativeTokenStatus;
  readonly token?: { readonly accessToken?: string; readonly idToken?: string };
  readonly representsOwnerVcn?: string;
  readonly customerSegment?: string;
}

export function parseNativeTokenResponse(json: string): NativeTokenResponse {
  try {
    return new NativeTokenResponse(JSON.parse(json));
  } catch {
    // The parser's own message would quote the tokens.
    throw new Error('The native app sent no readable tokens');
  }
}

/** Who is logged in, as the native app says it. */
export class NativeTokenResponse {
  constructor(private readonly answer: TokenAnswer) {}

  get accessToken(): string {
    return this.answer.token?.accessToken ?? '';
  }

  get idToken(): string {
    return this.answer.token?.idToken ?? '';
  }

  get representsOwnerVcn(): string | undefined {
    return this.answer.representsOwnerVcn;
  }

  /** Only valid tokens go to the back end. */
  get isValid(): boolean {
    return this.answer.status === NativeTokenStatus.LOGGED_IN;
  }

  /** Has no caller. */
  get isExpired(): boolean {
    return this.answer.status === NativeTokenStatus.NONE;
  }

  /** A customer with expired tokens counts as logged in. */
  get isLoggedIn(): boolean {
    return this.answer.status !== NativeTokenStatus.LOGGED_OUT;
  }

  /** The app serves residential customers only. */
  get isCustomerTypeSupported(): boolean {
    const { representsOwnerVcn, customerSegment } = this.answer;
    return (
      !!representsOwnerVcn &&
      representsOwnerVcn !== '0' &&
      customerSegment?.toUpperCase() === CustomerSegment.RES.toUpperCase()
    );
  }
}
