/**
 * What the native app's `native-bridge.js`, which lies beside the page, has to offer.
 *
 * The native app also raises these events:
 * - on the document: "deviceready" (once the page's scripts have run), "onTabButtonTapped" (`detail.pageId`),
 *   "refresh", "resume", "online", "offline";
 * - on the window: "viewDidAppear".
 *
 * After a log-in, a log-out and the onboarding it loads the page anew.
 */
interface NativeBridge {
  /** Calls a function of a native plugin. The answer comes later, never during the call. */
  exec(
    success: (answer: string | null) => void,
    failure: (error: unknown) => void,
    pluginName: string,
    functionName: string,
    args?: unknown[],
  ): void;

  /** Fetches and installs newer pages of this app, where the native app can do so. */
  syncLiveUpdate?(): void;
}

interface Window {
  nativeBridge: NativeBridge;
}
