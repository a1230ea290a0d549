import { inject } from '@angular/core';
import { EXTERNAL_SITES, keyedSlice } from '@care-core';
import { map } from 'rxjs';
import { LineupService, TvChannel } from './lineup.service';

export const defaultChannelsSlice = keyedSlice({
  name: 'tv.defaultChannels',
  fields: { key: 'accountNumber', data: 'channels' },
  types: {
    request: '[TV Lineups] Request Default Channels',
    load: '[TV Lineups] Load Default Channels',
    success: '[TV Lineups] Load Default Channels Success',
    error: '[TV Lineups] Load Default Channels Error',
  },
  load: ({ accountNumber }: { accountNumber: string }) => {
    const { channelImages } = inject(EXTERNAL_SITES);
    return inject(LineupService)
      .loadDefaultChannels(accountNumber)
      .pipe(map((channels) => addChannelLogoUrls(channels, channelImages)));
  },
});

/** In the order of the ids. An id that names no channel is left out. */
export function pickChannels(channels: TvChannel[], channelIds: string[]): TvChannel[] {
  const byId = new Map(channels.map((channel) => [channel.identifier, channel]));
  return channelIds.flatMap((id) => byId.get(id) ?? []);
}

const addChannelLogoUrls = (channels: TvChannel[], host: string): TvChannel[] =>
  channels.map((channel) => ({ ...channel, channelLogoUrl: channelLogoUrlOf(channel, host) }));

const channelLogoUrlOf = ({ guid }: TvChannel, host: string) =>
  `${host}/content/images/tv/channel/${encodeURIComponent(guid)}_image_5_W90.png`;
