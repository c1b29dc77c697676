import type { TextProps } from 'react-native';

/** What makes a view a link to a web page. The target says in which browser tab; on phones it opens inside the app. */
export type LinkProps = (url: string, target?: string) => TextProps;
