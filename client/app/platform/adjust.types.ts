/** The library of the attribution service; it exists on phones only. */
export type LoadAdjust = () => Promise<typeof import('react-native-adjust') | null>;
