export const englishVariants = [
  'English',
  'IndianEnglish',
  'British',
  'American',
  'Australian',
  'PakistaniEnglish',
] as const;

/** The languages that texts can be shown in; a text lookup in any other fails. */
export const interfaceLanguages = [
  ...englishVariants,
  'Norwegian',
  'NorwegianNN',
  'Italian',
  'Brazilian',
  'German',
  'Ukrainian',
  'Russian',
  'French',
  'Hindi',
  'Indonesian',
] as const;

export type InterfaceLanguage = (typeof interfaceLanguages)[number];

export const isInterfaceLanguage = (value: unknown): value is InterfaceLanguage =>
  interfaceLanguages.includes(value as InterfaceLanguage);
