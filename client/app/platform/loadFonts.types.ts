/** Makes the six font families known by the names that styles use. */
export type LoadFonts = () => Promise<void>;
