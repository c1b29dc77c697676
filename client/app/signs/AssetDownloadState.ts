/** As it is stored; only what has a value is there. */
export interface AssetDownloadRecord {
  hash?: string;
  msDownload?: number;
  msLastPlayFail?: number;
  downloadTryCount?: number;
}

/** What is known of one media file on the device. */
export class AssetDownloadState implements AssetDownloadRecord {
  /** From older builds; stands for a completed download. */
  hash?: string;
  /** When the last download was complete. */
  msDownload?: number;
  /** When the file last failed to show or play. */
  msLastPlayFail?: number;
  /** Downloads started since the last complete one. */
  downloadTryCount?: number;

  constructor({ hash, msDownload, msLastPlayFail, downloadTryCount }: AssetDownloadRecord) {
    if (hash) this.hash = hash;
    if (msDownload) this.msDownload = msDownload;
    if (msLastPlayFail) this.msLastPlayFail = msLastPlayFail;
    if (downloadTryCount) this.downloadTryCount = downloadTryCount;
  }

  setHash(hash: string): void {
    this.hash = hash;
  }

  setDownloadTryCount(count: number): void {
    this.downloadTryCount = count;
  }

  registerDownload(): void {
    this.msDownload = Date.now();
    delete this.downloadTryCount;
    // Only a later failure speaks of this copy, whatever the clock has been set to since.
    delete this.msLastPlayFail;
  }

  registerPlayError(): void {
    this.msLastPlayFail = Date.now();
  }

  /** Whether the copy on the device may be used. The file itself isn't looked at. */
  getIfAssumedValid(): boolean {
    if (!this.hash && !this.msDownload) return false;
    return !this.msLastPlayFail || (this.msDownload ?? 0) > this.msLastPlayFail;
  }
}
