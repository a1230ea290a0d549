import { computed, Signal } from '@angular/core';
import { TvChannel } from '../lineups/store/lineup.service';
import { injectTexts } from '../texts/texts';

/** What a row says about its channel beside the name, and all of it as one text for screen readers. */
export function injectChannelDetails(channel: Signal<TvChannel>) {
  const t = injectTexts('TV_SUBPAGES.LINEUPS.HEADERS');

  return computed(() => {
    const { name, languages, shape } = channel();
    const language = languages?.join(', ') ?? '';
    const quality = shape?.toUpperCase() ?? '';
    return {
      language,
      quality,
      spoken: `${name}, ${t('CHANNEL_LANGUAGE')} ${language}, ${t('CHANNEL_QUALITY')} ${quality}`,
    };
  });
}
