/*
 * Turns documents in the form of the back end into the model that the views draw: `date` becomes
 * `documentDate`, and the media type yields the icon and the text key.
 */
import { IconName } from '@design-system';

/** An SMS, an e-mail or a letter that was sent to the customer. */
export interface ActivityDocument {
  id: string;
  icon: IconName;
  mediaType: string;
  documentDate?: string;
  subject?: string;
  sentTo?: string;
  url?: string;
  /** The key of the text of its link. */
  urlText: string;
  /**
   * Null if the answer had no such list; an empty list stays empty.
   */
  attachments: DocumentAttachment[] | null;
}

interface DocumentAttachment {
  icon: IconName;
  subject: string;
  url: string;
}

export interface WireDocument extends Pick<ActivityDocument, 'id' | 'mediaType' | 'subject' | 'sentTo' | 'url'> {
  date?: string;
  attachments?: { mediaType: string; subject: string; url: string }[];
}

/**
 * A type that is not listed here gets an empty icon and an empty text key, and so no link.
 */
const media: Partial<Record<string, Pick<ActivityDocument, 'icon' | 'urlText'>>> = {
  sms: { icon: 'icon-sms', urlText: 'ACTIVITIES.ORDER_DETAIL.SMS_URL_LABEL' },
  email: { icon: 'icon-message', urlText: 'ACTIVITIES.ORDER_DETAIL.EMAIL_URL_LABEL' },
  letter: { icon: 'icon-message', urlText: 'ACTIVITIES.ORDER_DETAIL.LETTER_URL_LABEL' },
};

export function getOrderDocuments(documentList?: { documents?: WireDocument[] }): ActivityDocument[] | null {
  // Null stands for a missing list, at either level.
  return documentList?.documents?.map(buildDocumentModel) ?? null;
}

export function buildDocumentModel(document: WireDocument): ActivityDocument {
  const { id, mediaType, date, subject, sentTo, url } = document;
  const { icon = '', urlText = '' } = media[mediaType] ?? {};
  // An attachment that is not a letter gets no icon but keeps its link.
  const attachments = document.attachments?.map(({ mediaType, subject, url }): DocumentAttachment => ({
    icon: mediaType === 'letter' ? 'icon-document-pdf' : '',
    subject,
    url,
  }));
  return { id, icon, mediaType, documentDate: date, subject, sentTo, url, urlText, attachments: attachments ?? null };
}

export const isSms = ({ mediaType }: ActivityDocument) => mediaType === 'sms';
