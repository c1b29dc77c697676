/** The browser's cookies for the app's own address. On phones there are none. */
export interface Cookies {
  get(name: string): string | null;
  set(name: string, value: string): void;
  remove(name: string): void;
}
