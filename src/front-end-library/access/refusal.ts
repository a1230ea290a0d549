/** The back end has understood, and says no. */
export const isRefusal = (error: { status?: number } | null | undefined) =>
  error?.status === 401 || error?.status === 403;
