/** One entry of the in-app event log. */
export interface LogEntry {
  typeOfThing: string;
  id?: string;
  comment?: string;
  params?: Record<string, unknown>;
  when?: Date;
  ms?: number;
  page?: string;
  [more: string]: unknown;
}
