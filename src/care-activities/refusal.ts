/** The back end has understood, and says no. */
export const isRefusal = ({ status }: { status?: number }) => status === 401 || status === 403;
