let count = 0;

/** Another address of the same file: browsers answer further requests for one that is lost or held up from the first one. */
export function getOtherAddress(url: string): string {
  const address = new URL(url, location.href);
  address.searchParams.set('again', `${++count}`);
  return address.href;
}
