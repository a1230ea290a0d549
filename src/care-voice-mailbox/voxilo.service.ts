/*
 * Reads and changes a voice mailbox through the back end, with the number in each address. Changes
 * of settings go out through change(), and after a success write() notes them in the shared
 * Written store. getSettings() lays these notes over each later answer, so a back end that lags
 * behind doesn't show the old state. Changes of greetings wait for each other in one queue.
 * Requests for a single message are built on subscription, so a missing id ends as an error of the
 * observable.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { createTurns, required } from '@care-core';
import { answerKey, backEndAddress, Written } from '@front-end-library';
import { defer, map, Observable, of, switchMap } from 'rxjs';
import {
  DefaultGreetingUpdateModel,
  GreetingsAnswer,
  GreetingSettingsModel,
  GreetingType,
  mapToGreetingSettings,
  PersonalGreetingUpdateModel,
} from './greetings/greeting.model';
import { mapToMessages, MessagesAnswer, VoxiloMessagesModel, VoxiloMessageState } from './messages/message.model';
import {
  VoxiloDirectAccessSettings,
  VoxiloEmailForwardingSettings,
  VoxiloMenuSettings,
  VoxiloSmsNotificationSettings,
} from './settings/settings.model';

/** By their address below that of the mailbox. */
interface Settings {
  'settings/menu': VoxiloMenuSettings;
  'settings/sms': VoxiloSmsNotificationSettings;
  'settings/emailforwarding': VoxiloEmailForwardingSettings;
  'settings/directaccess': VoxiloDirectAccessSettings;
}

/**
 * Reading and writing have to use the same key, or a saved change would never be found again. The
 * path also fixes the type of the record.
 */
const settingsOf = <Path extends keyof Settings>(msisdn: string, path: Path) =>
  answerKey<Settings[Path]>('mailbox', msisdn, path);

/** Messages, greetings and settings of one voice mailbox. `msisdn` is its number in the back end's form. */
@Injectable({ providedIn: 'root' })
export class VoxiloService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);
  /** Activating a greeting ends another one: the customer's last wish has to arrive last. */
  private readonly inTurn = createTurns();

  getVoxiloUnreadMessages(msisdn: string): Observable<{ numberOfMessages?: number | null } | null> {
    return this.http.get(`${mailbox(msisdn)}/messages/unread/count`);
  }

  /**
   * A list that is missing makes the mapping fail, rather than pass for an empty mailbox.
   */
  getVoxiloMessages(msisdn: string): Observable<VoxiloMessagesModel> {
    return this.http.get<MessagesAnswer | null>(`${mailbox(msisdn)}/messages`).pipe(map(mapToMessages));
  }

  /**
   * The address is built inside defer() because message() throws without an id. This way the
   * subscriber gets the error, and the call itself never throws. The other methods for one message
   * do the same.
   */
  getMessageDownload(msisdn: string, messageId: string): Observable<ArrayBuffer> {
    return defer(() => this.http.get(getMessageAudioUrl(msisdn, messageId), AS_BYTES));
  }

  canPlayVoxiloMessage(msisdn: string, messageId: string): Observable<unknown> {
    return defer(() => this.http.get(`${getMessageAudioUrl(msisdn, messageId)}?${PROBE}`, AS_BYTES));
  }

  canArchiveVoxiloMessage(msisdn: string, messageId: string): Observable<unknown> {
    return defer(() => this.http.put(`${message(msisdn, messageId)}/archive?${PROBE}`, {}));
  }

  canDeleteVoxiloMessages(msisdn: string, messageId: string): Observable<unknown> {
    return defer(() => this.http.delete(`${message(msisdn, messageId)}/delete?${PROBE}`));
  }

  /**
   * The longer address is what sets this apart from marking as read, which uses plain "archive".
   */
  archiveVoxiloMessage(msisdn: string, messageId: string): Observable<unknown> {
    return defer(() => this.http.put(`${message(msisdn, messageId)}/archive/unlimited`, {}, AS_TEXT));
  }

  /** To the back end, a message that was heard is archived for a day. */
  markVoxiloMessageAsRead(msisdn: string, messageId: string): Observable<unknown> {
    return defer(() => this.http.put(`${message(msisdn, messageId)}/archive`, {}, AS_TEXT));
  }

  deleteVoxiloMessage(msisdn: string, messageId: string): Observable<unknown> {
    return defer(() => this.http.delete(`${message(msisdn, messageId)}/delete`, AS_TEXT));
  }

  /**
   * NEW and READ go out as "status=new,read". No message id is involved, so this needs no defer().
   */
  deleteMessagesBulk(msisdn: string, states: VoxiloMessageState[]): Observable<unknown> {
    return this.http.delete(`${mailbox(msisdn)}/message/delete?status=${states.join(',')}`, AS_TEXT);
  }

  /**
   * A greeting that the answer lacks becomes null, but an answer without any greeting is an error.
   */
  getVoxiloGreetingSettings(msisdn: string): Observable<GreetingSettingsModel> {
    return this.http.get<GreetingsAnswer | null>(`${mailbox(msisdn)}/greetings`).pipe(map(mapToGreetingSettings));
  }

  updateDefaultGreeting(msisdn: string, { active, withPhoneNumber }: DefaultGreetingUpdateModel): Observable<unknown> {
    // Shares its queue with updatePersonalGreeting(), so a default greeting chosen after a
    // personal one is sent only when that request has ended, even if it failed. Two separate
    // queues would let them overtake each other.
    return this.inTurn(() =>
      this.http.put(`${mailbox(msisdn)}/greeting/default`, { active, withPhoneNumber }, AS_TEXT),
    );
  }

  updatePersonalGreeting(msisdn: string, update: PersonalGreetingUpdateModel): Observable<unknown> {
    // The back end calls the greeting's type "type", so the field is renamed here. Only these
    // three fields are sent, whatever else the update holds.
    const { greetingType: type, active, allowVoxiloMessage } = update;
    return this.inTurn(() =>
      this.http.put(`${mailbox(msisdn)}/greeting/personal`, { type, active, allowVoxiloMessage }, AS_TEXT),
    );
  }

  setNewVoxiloPin(msisdn: string, newVoxiloPin: string, vcn: string): Observable<unknown> {
    // Goes through change() without write(), so the PIN is not kept in the store.
    return this.change(msisdn, vcn, 'settings/pin', { newVoxiloPin });
  }

  getVoxiloMenuSettings(msisdn: string): Observable<VoxiloMenuSettings> {
    return this.getSettings(msisdn, 'settings/menu', 'voxiloLanguage');
  }

  saveVoxiloMenuSettings(msisdn: string, vcn: string, settings: VoxiloMenuSettings): Observable<unknown> {
    return this.saveSettings(msisdn, vcn, 'settings/menu', settings);
  }

  getVoxiloSmsNotificationSettings(msisdn: string): Observable<VoxiloSmsNotificationSettings> {
    return this.getSettings(msisdn, 'settings/sms', 'smsNotificationsEnabled');
  }

  saveVoxiloSmsNotificationSettings(
    msisdn: string,
    vcn: string,
    settings: VoxiloSmsNotificationSettings,
  ): Observable<unknown> {
    return this.saveSettings(msisdn, vcn, 'settings/sms', settings);
  }

  getVoxiloEmailForwardingSettings(msisdn: string): Observable<VoxiloEmailForwardingSettings> {
    return this.getSettings(msisdn, 'settings/emailforwarding', 'emailForwardingEnabled');
  }

  saveVoxiloEmailForwardingSettings(
    msisdn: string,
    vcn: string,
    settings: VoxiloEmailForwardingSettings,
  ): Observable<unknown> {
    return this.saveSettings(msisdn, vcn, 'settings/emailforwarding', settings);
  }

  toggleVoxiloEmailForwardingSettings(
    msisdn: string,
    vcn: string,
    { emailForwardingEnabled }: VoxiloEmailForwardingSettings,
  ): Observable<unknown> {
    // The new state is part of the address, so sending it twice does no harm, unlike the toggle
    // for direct access. Only the switch is noted: addresses saved before stay as they are.
    return this.change(msisdn, vcn, `settings/emailforwarding/toggle/${emailForwardingEnabled ? 'on' : 'off'}`).pipe(
      this.write(msisdn, 'settings/emailforwarding', { emailForwardingEnabled }),
    );
  }

  getVoxiloDirectAccessSettings(msisdn: string): Observable<VoxiloDirectAccessSettings> {
    return this.getSettings(msisdn, 'settings/directaccess', 'directAccessEnabled');
  }

  /** The request only toggles, so it goes out only if the mailbox isn't as wished already. */
  toggleVoxiloDirectAccessSettings(
    msisdn: string,
    vcn: string,
    { directAccessEnabled }: VoxiloDirectAccessSettings,
  ): Observable<unknown> {
    // Nothing is sent yet. The request starts only if switchMap() below subscribes to it.
    const toggled = this.change(msisdn, vcn, 'settings/directaccess/toggle').pipe(
      this.write(msisdn, 'settings/directaccess', { directAccessEnabled }),
    );
    // Reads through getSettings(), so a toggle that was just saved counts even if the back end
    // still gives the old value. Example: the wish is true, the answer still says false, but true
    // was noted; then the settings are returned and no second request flips it back.
    return this.getVoxiloDirectAccessSettings(msisdn).pipe(
      switchMap((settings) => (settings.directAccessEnabled === directAccessEnabled ? of(settings) : toggled)),
    );
  }

  saveVoxiloDirectAccessSettings(
    msisdn: string,
    vcn: string,
    settings: VoxiloDirectAccessSettings,
  ): Observable<unknown> {
    return this.saveSettings(msisdn, vcn, 'settings/directaccess', settings);
  }

  /** Takes the mailbox out of the customer's account. It goes on working by phone. */
  revokeVoxilo(msisdn: string, vcn: string): Observable<unknown> {
    return this.change(msisdn, vcn, 'self-access/revoke');
  }

  /** The record as it comes, with what was saved. One that lacks the thing that its card would state is a failure. */
  private getSettings<Path extends keyof Settings>(
    msisdn: string,
    path: Path,
    stated: keyof Settings[Path] & string,
  ): Observable<Settings[Path]> {
    return this.http.get<Settings[Path] | null>(`${mailbox(msisdn)}/${path}`).pipe(
      map((answer) => {
        const settings = required(answer, 'no settings');
        // Looks at the bare answer, before the notes are laid over it, so a note can't hide an
        // incomplete record. A value of false passes; only a missing one fails.
        required(settings[stated], `no ${stated}`);
        return this.written.over(settingsOf(msisdn, path), settings);
      }),
    );
  }

  private saveSettings<Path extends keyof Settings>(
    msisdn: string,
    vcn: string,
    path: Path,
    settings: Settings[Path],
  ): Observable<unknown> {
    // The note is tied to the request by onceSaved(), so getSettings() can show the change on the
    // next read.
    return this.change(msisdn, vcn, path, settings).pipe(this.write(msisdn, path, settings));
  }

  /**
   * The changes come last in the merge and win. A save gives the whole record, a toggle just one
   * field, and fields not named keep what they had.
   */
  private write<Path extends keyof Settings>(msisdn: string, path: Path, changes: Partial<Settings[Path]>) {
    return this.written.onceSaved(settingsOf(msisdn, path), (settings: Settings[Path]) => ({
      ...settings,
      ...changes,
    }));
  }

  /**
   * All changes that need the vcn pass here. It is encoded into the query, and without a body an
   * empty object is sent. The answer is read as text, so an empty one is a success too.
   */
  private change(msisdn: string, vcn: string, path: string, body = {}): Observable<unknown> {
    return this.http.put(`${mailbox(msisdn)}/${path}${backEndAddress`?vcn=${vcn}`}`, body, AS_TEXT);
  }
}

/**
 * Throws at once if the id is missing, so a caller outside this service has to have an id before
 * asking for the address.
 */
export const getMessageAudioUrl = (msisdn: string, messageId: string) => `${message(msisdn, messageId)}/play`;
export const getGreetingAudioUrl = (msisdn: string, type: GreetingType) => `${mailbox(msisdn)}/greeting/${type}/play`;

/** Asks whether the request would be allowed, and changes nothing. */
const PROBE = 'checkPermissionOnly=true';
/** A change may be answered with anything, or with nothing. */
const AS_TEXT = { responseType: 'text' } as const;
const AS_BYTES = { responseType: 'arraybuffer' } as const;

/**
 * The tag encodes what is put in, so a slash or question mark in a value can't change the path. As
 * a constant below the class it is ready in time, because the methods run only after the module
 * has loaded.
 */
const mailbox = (msisdn: string) => backEndAddress`/qox/rir/voxilo/v1/${msisdn}`;

/** Without an id, the address that deletes one message could pass for the one that deletes all. */
function message(msisdn: string, messageId: string): string {
  // Catches null and undefined as well as empty text. With an empty id the path would end in
  // "/message//delete", close to the "/message/delete" of deleteMessagesBulk().
  if (String(messageId ?? '') === '') throw new Error('no message id');
  return mailbox(msisdn) + backEndAddress`/message/${messageId}`;
}
