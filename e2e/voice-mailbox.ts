import { createHash } from 'node:crypto';

/** The pages of a mailbox, customer 100's unless another number is given. Its hash stands in their addresses. */
export const mailboxPage = (page: string, number = '41790000001') => `/dashboard/voxilo/${page}/${hashOf(number)}`;

export const mailboxHub = (number = '41790000001') => `/products/voxilo-listing/voxilo-hub/${hashOf(number)}`;

export const hashOf = (number: string) => createHash('sha256').update(number).digest('hex');
