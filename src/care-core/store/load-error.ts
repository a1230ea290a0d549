/** Why something could not be loaded. Only an answer of the back end has a status. */
export interface LoadError {
  name: string;
  message: string;
  status?: number;
  statusText?: string;
}
