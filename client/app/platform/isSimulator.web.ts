/** A browser counts as a real device. */
export const isSimulator: boolean = false;
